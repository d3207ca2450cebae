import QtQuick
import Tavello

/// A section that is still being built.
Item {
    Label {
        anchors.centerIn: parent
        width: Math.min(implicitWidth, parent.width - 48)
        horizontalAlignment: Text.AlignHCenter
        text: qsTr("Esta sección todavía no está disponible.")
        size: 15
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
        // So that a screen reader says it.
        focus: true
        Accessible.focusable: true
    }
}
