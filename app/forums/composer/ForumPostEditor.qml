import QtQuick
import Tavello
import Tavello.Forums

/// Changes a message as long as its author may:
/// `Dialogs.showAppDialog(this, editor, {post: row.post, courseId: thread.courseId})`.
Dialog {
    id: dialog

    required property forumPost post
    required property string courseId
    property bool libraryVideos: false
    readonly property date now: PastTime.now
    readonly property bool expired: now && !post.isEditable()
    property bool edited: false

    signal saved

    maximumWidth: 680
    iconName: "edit-2"
    title: qsTr("Editar mensaje")
    acceptText: qsTr("Guardar")
    acceptEnabled: !expired
    closeOnAccept: false
    unsaved: edited
    busy: state.saving.busy
    onAccepted: state.save()
    onOpened: composer.takeFocus()
    Component.onCompleted: state.start(post, courseId)

    ForumPostEditorState {
        id: state
        onSaved: {
            dialog.saved();
            dialog.close();
        }
    }
    Connections {
        target: state.draft
        enabled: dialog.opened
        function onChanged() {
            dialog.edited = true;
        }
    }
    ForumComposer {
        id: composer
        width: parent.width
        draft: state.draft
        kind: "edit"
        sendText: ""
        takesFiles: false
        libraryVideos: dialog.libraryVideos
        writable: !dialog.expired && !state.saving.busy
        minimumHeight: 120
        maximumHeight: 360
        maximumResizedHeight: 520
        growsUpwards: false
        onSendRequested: dialog.tryAccept()
    }
    Label {
        width: parent.width
        visible: text !== ""
        size: 12
        text: dialog.expired ? qsTr("Ya pasó el tiempo para editar este mensaje.")
            : isNaN(dialog.post.editableUntil) ? "" : qsTr("Podés editarlo hasta las %1.").arg(Qt.formatTime(dialog.post.editableUntil, "HH:mm"))
        color: dialog.expired ? Theme.errorTextColor : Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    ErrorLine {
        width: parent.width
        text: state.saving.failure
    }
}
