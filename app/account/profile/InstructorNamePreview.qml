import QtQuick
import Tavello
import Tavello.Account

/// How students see an instructor's name in the course's window, while it is edited.
Rectangle {
    id: preview

    required property InstructorProfileEditorState editor
    property string photo

    readonly property string titleState: editor.windowTitleState
    /// It may have been corrected since the editor was read.
    readonly property string name: CurrentProfileStore.profile.fullName || editor.stored.name

    implicitHeight: row.height + 24
    radius: Theme.radius
    color: Theme.subtleOverlayColor

    Row {
        id: row
        x: 12
        y: 12
        width: parent.width - 24
        spacing: 12

        UserAvatar {
            source: preview.photo
            name: preview.name
        }
        Column {
            width: parent.width - 52
            spacing: 2

            Row {
                width: parent.width
                spacing: 5

                Label {
                    width: Math.min(implicitWidth, parent.width - 20)
                    text: preview.name || qsTr("Tu nombre")
                    weight: Font.Bold
                    elide: Text.ElideRight
                }
                VerifiedTitleSeal {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: preview.titleState === "verified"
                }
            }
            Label {
                width: parent.width
                visible: text !== "" && preview.titleState !== "rejected"
                text: preview.editor.windowTitle.trim()
                size: 12
                elide: Text.ElideRight
            }
            Label {
                width: parent.width
                text: {
                    const videos = qsTr("%n videos", "", preview.editor.stored.publishedVideos);
                    return preview.editor.savedHandle ? "@" + preview.editor.savedHandle + " · " + videos : videos;
                }
                size: 12
                color: Theme.mutedTextColor
                elide: Text.ElideRight
            }
        }
    }
}
