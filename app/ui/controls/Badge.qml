import QtQuick
import Tavello

/// A state or kind in a tinted pill: `Badge { text: qsTr("Activa"); tone: Theme.successColor }`.
Rectangle {
    id: badge

    property string text
    property string iconName
    property real size: 11
    property color tone: Theme.accentColor
    /// Can be read on a picture.
    property bool solid: false
    readonly property color textColor: solid ? Appearance.readableOn("white", tone) : Theme.readable(tone)

    implicitWidth: row.implicitWidth + 18
    implicitHeight: row.implicitHeight + 6
    radius: height / 2
    color: solid ? "#F2FFFFFF" : Theme.withAlpha(tone, 0.13)
    border.width: solid ? 0 : 1
    border.color: Theme.withAlpha(tone, 0.4)

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 5

        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            visible: name !== ""
            size: badge.size + 2
            name: badge.iconName
            color: badge.textColor
        }
        Label {
            text: badge.text
            size: badge.size
            weight: Font.Bold
            color: badge.textColor
        }
    }
}
