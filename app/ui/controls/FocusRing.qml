import QtQuick
import QtQuick.Templates as T
import Tavello

/// Shows where the keyboard is. It stands around a control's background.
Rectangle {
    required property T.Control control
    property real gap: 2
    property bool here: control?.activeFocus ?? false

    anchors.fill: parent
    anchors.margins: -gap - border.width
    radius: ((parent as Rectangle)?.radius ?? 0) + gap + border.width
    visible: here && KeyboardUse.active
    color: "transparent"
    border.width: 2
    border.color: Theme.accentTextColor
}
