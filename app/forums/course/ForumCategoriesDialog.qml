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

    maximumWidth: 480
    iconName: "tag"
    title: qsTr("Categorías")

    Label {
        width: parent?.width
        visible: dialog.page.forum.categories.length === 0
        text: qsTr("Todavía no hay categorías: todas las preguntas son generales.")
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent?.width

        Repeater {
            model: dialog.page.forum.categories

            Item {
                id: entry

                required property forumCategory modelData

                width: parent?.width ?? 0
                height: Math.max(52, texts.height + 12)

                Column {
                    id: texts
                    anchors.verticalCenter: parent.verticalCenter
                    width: buttons.x - 12
                    spacing: 2

                    Label {
                        width: parent.width
                        text: entry.modelData.name
                        weight: Font.Medium
                        elide: Text.ElideRight
                    }
                    Label {
                        text: qsTr("%n preguntas", "", entry.modelData.questionCount)
                        size: 12
                        color: Theme.mutedTextColor
                    }
                }
                Row {
                    id: buttons
                    anchors.right: parent.right
                    anchors.verticalCenter: parent.verticalCenter
                    enabled: !dialog.page.managing.busy

                    IconButton {
                        icon.name: "edit-2"
                        text: qsTr("Cambiar el nombre de %1").arg(entry.modelData.name)
                        onClicked: dialog.renameRequested(entry.modelData)
                    }
                    IconButton {
                        icon.name: "trash-2"
                        text: qsTr("Eliminar %1").arg(entry.modelData.name)
                        onClicked: dialog.deletionRequested(entry.modelData)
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
        enabled: !dialog.page.managing.busy
        onClicked: dialog.newCategoryRequested()
    }
}
