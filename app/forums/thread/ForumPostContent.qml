import QtQuick
import Tavello
import Tavello.Forums

/// What a post says, with its pictures and files.
Column {
    id: content

    required property forumPost post
    /// Shared by all posts of a screen.
    required property FileDownloads downloads
    property real size: 13.5
    /// The pictures of a message that isn't sent yet, by their slot.
    property var localImages: ({})
    /// Whoever may read it still sees what a hidden post says.
    property bool showsHidden: false

    spacing: 8

    RichTextArea {
        width: parent.width
        visible: !content.post.isHidden
        readOnly: true
        size: content.size
        lineHeight: 1.45
        localImages: content.localImages
        plainText: content.post.isHidden ? "" : content.post.body
        delta: content.post.isHidden ? [] : content.post.document
    }
    Label {
        width: parent.width
        visible: content.post.isHidden
        text: qsTr("Este mensaje está oculto.")
        size: content.size
        font.italic: true
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        visible: content.showsHidden && content.post.isHidden && text !== ""
        opacity: 0.7
        text: content.post.isHidden ? content.post.body : ""
        size: content.size
        font.strikeout: true
        wrapMode: Text.Wrap
    }
    ForumPostFiles {
        width: parent.width
        visible: !content.post.isHidden && content.post.files.length > 0
        files: content.post.isHidden ? [] : content.post.files
        downloads: content.downloads
    }
}
