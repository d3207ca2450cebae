pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// Makes, renames and deletes the categories of a course's forum.
Dialog {
    id: dialog

    required property CourseForumState page

    signal newCategoryRequested
    signal renameRequested(category: forumCategory)
    signal deletionRequested(category: forumCategory)

    maximumWidth: 560
    iconName: "tag"
    title: qsTr("Categorías")

    Label {
        width: parent?.width
        visible: entries.count === 0
        text: qsTr("Todavía no hay categorías: todas las consultas son generales.")
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent?.width

        Repeater {
            id: entries
            model: dialog.page.categories

            Item {
                id: entry

                required property forumCategory row

                width: parent?.width ?? 0
                height: Math.max(52, texts.height + 12)

                Column {
                    id: texts
                    anchors.verticalCenter: parent.verticalCenter
                    width: buttons.x - 12
                    spacing: 2

                    Label {
                        width: parent.width
                        text: entry.row.name
                        weight: Font.Medium
                        elide: Text.ElideRight
                    }
                    Label {
                        text: qsTr("%n consultas", "", entry.row.questionCount)
                        size: 12
                        color: Theme.mutedTextColor
                    }
                }
                Row {
                    id: buttons
                    anchors.right: parent.right
                    anchors.verticalCenter: parent.verticalCenter

                    IconButton {
                        icon.name: "edit-2"
                        text: qsTr("Cambiar el nombre de %1").arg(entry.row.name)
                        waiting: dialog.page.managing.busy
                        onClicked: dialog.renameRequested(entry.row)
                    }
                    IconButton {
                        icon.name: "trash-2"
                        text: qsTr("Eliminar %1").arg(entry.row.name)
                        waiting: dialog.page.managing.busy
                        onClicked: dialog.deletionRequested(entry.row)
                    }
                }
                Divider {
                    anchors.bottom: parent.bottom
                    width: parent.width
                }
            }
        }
    }
    Button {
        kind: Button.Tonal
        size: 13
        icon.name: "plus"
        text: qsTr("Nueva categoría")
        waiting: dialog.page.managing.busy
        onClicked: dialog.newCategoryRequested()
    }
}
