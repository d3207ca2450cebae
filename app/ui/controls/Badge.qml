import QtQuick
import Tavello

/// How something stands, in a tinted pill: `Badge { kind: "order"; code: row.status }` has word, colour and icon from the
/// program's table of states. Without a kind it says `text`.
Rectangle {
    id: badge

    property string kind
    property string code
    readonly property shownState look: States.of(kind, code)
    property string text: look.text
    property string iconName: look.iconName
    property real size: 11
    property color tone: Theme.stateColors[look.tone]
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
