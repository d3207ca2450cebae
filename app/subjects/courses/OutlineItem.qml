import QtQuick
import Tavello

/// A chapter or step in the list of a course's content.
ItemDelegate {
    required property outlineRow row
    readonly property var look: StepTypes.look(row.type)

    width: ListView.view?.width ?? 0
    implicitHeight: row.isChapter ? 44 : 36
    rightPadding: 8
    size: row.isChapter ? 14 : 13
    font.weight: row.isChapter ? Font.DemiBold : highlighted ? Font.Medium : Font.Normal
    icon.name: row.isChapter ? "" : look.icon
    icon.width: 16
}
