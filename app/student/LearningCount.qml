import QtQuick
import Tavello

/// How many of something the student takes.
Rectangle {
    id: card

    property string iconName
    property string label
    property int value

    implicitHeight: texts.height + 32
    radius: Theme.radiusLarge
    color: Theme.surfaceColor
    border.color: Theme.borderColor
    Accessible.role: Accessible.StaticText
    Accessible.name: label + ": " + value

    Rectangle {
        id: circle
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        width: 44
        height: 44
        radius: 22
        color: Theme.withAlpha(Theme.accentColor, 0.12)

        SvgIcon {
            anchors.centerIn: parent
            size: 22
            name: card.iconName
            color: Theme.accentTextColor
        }
    }
    Column {
        id: texts
        x: 74
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x - 12

        Label {
            text: card.value
            size: 24
            weight: Font.Bold
            Accessible.ignored: true
        }
        Label {
            width: parent.width
            text: card.label
            size: 13
            color: Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
}
