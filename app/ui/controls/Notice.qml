import QtQuick
import Tavello

/// A message that stays in the page. Written into it: what the person can do about it. Beside one sentence that stands in the
/// same line, where there is room.
Rectangle {
    id: notice

    enum Kind { Info, Success, Warning, Error }

    property int kind: Notice.Info
    property string title
    property string text
    property string iconName: ["info", "check-circle-2", "alert-triangle", "alert-circle"][kind]
    property color tone: [Theme.movingColor, Theme.successColor, Theme.warningColor, Theme.errorColor][kind]
    default property alias actions: row.data

    readonly property color toneText: Theme.readable(tone)
    readonly property bool acts: row.implicitWidth > 0
    readonly property bool oneLine: acts && (title === "" || text === "") && 42 + heading.implicitWidth + sentence.implicitWidth + 16 + row.implicitWidth + 8 <= width

    implicitWidth: parent?.width ?? 0
    implicitHeight: oneLine ? Math.max(column.height + 24, row.height + 12) : column.height + (acts ? row.height + 10 : 0) + 24
    radius: Theme.radius
    color: Theme.withAlpha(tone, Theme.light ? 0.08 : 0.13)
    border.width: 1
    border.color: Theme.withAlpha(tone, 0.3)
    Accessible.role: Accessible.StaticText
    Accessible.name: [title.replace(/\.$/, ""), text].filter(part => part).join(". ").replace(/([:?!])\. /, "$1 ")

    Spoken {}
    SvgIcon {
        x: 14
        y: column.y + Math.max(0, (Theme.textSize(13) * 1.25 - height) / 2)
        size: 18
        name: notice.iconName
        color: notice.toneText
    }
    Column {
        id: column
        x: 42
        y: notice.oneLine ? Math.round((notice.height - height) / 2) : 12
        width: parent.width - x - 14
        spacing: 4

        Label {
            id: heading
            width: parent.width
            visible: text !== ""
            text: notice.title
            size: 14
            weight: Font.Bold
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        Label {
            id: sentence
            width: parent.width
            visible: text !== ""
            text: notice.text
            size: 13
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
    }
    Row {
        id: row
        x: notice.oneLine ? notice.width - width - 8 : column.x
        y: notice.oneLine ? Math.round((notice.height - height) / 2) : column.y + column.height + 10
        spacing: 8
    }
}
