import QtQuick
import Tavello

/// Shows where the keyboard is. It stands around a control's background.
Rectangle {
    required property Item control
    property real gap: 2
    property bool here: control?.activeFocus ?? false

    anchors.fill: parent
    anchors.margins: -gap - border.width
    radius: ((parent as Rectangle)?.radius ?? 0) + gap + border.width
    visible: KeyboardUse.active && here
    color: "transparent"
    border.width: 2
    border.color: Theme.accentTextColor
}
