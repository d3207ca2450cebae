pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// A question of a forum as a conversation, with the composer below it.
FocusScope {
    id: view

    required property string topicId
    /// Shown until the conversation is there.
    property string courseName
    /// As the opener knows it. Otherwise one can write before the conversation is there.
    property bool closed: false
    property bool hasBack: false
    /// Offers the way to the forum of the course.
    property bool leadsToForum: false

    readonly property forumThread thread: conversation.thread
    readonly property forumQuestion question: thread.question
    readonly property bool shown: conversation.reading.loaded && thread.reason === ""
    readonly property bool writable: conversation.reading.loaded ? conversation.canReply : !closed && !conversation.reading.failure

    signal backRequested
    /// The person changed something: lists of questions are read again.
    signal acted
    signal deleted
    signal courseForumRequested

    ForumThreadState {
        id: conversation
        topicId: view.topicId
        onActed: view.acted()
        onDeleted: view.deleted()
    }
    FileDownloads {
        id: files
    }
    Component {
        id: editor

        ForumPostEditor {
            onSaved: {
                conversation.reload();
                view.acted();
            }
        }
    }

    Item {
        id: header
        width: parent.width
        height: Math.max(titles.height, buttons.height) + 20

        IconButton {
            x: 8
            anchors.verticalCenter: parent.verticalCenter
            visible: view.hasBack
            icon.name: "arrow-left"
            text: qsTr("Volver")
            onClicked: view.backRequested()
        }
        Column {
            id: titles
            x: view.hasBack ? 52 : 16
            anchors.verticalCenter: parent.verticalCenter
            width: buttons.x - x - 12
            spacing: 4

            Label {
                width: parent.width
                text: view.thread.courseName || view.courseName || qsTr("Foro")
                size: 15
                weight: Font.Bold
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.role: Accessible.Heading
            }
            Flow {
                width: parent.width
                visible: view.shown
                spacing: 8

                Badge {
                    visible: view.question.isResolved || view.question.isClosed
                    kind: "question"
                    code: view.question.isResolved ? "resolved" : "closed"
                }
                Badge {
                    visible: text !== ""
                    text: view.question.category
                    tone: Theme.mutedTextColor
                }
                Label {
                    visible: view.thread.replyCount > 0
                    topPadding: 2
                    text: qsTr("%n mensajes más", "", view.thread.replyCount)
                    size: 12
                    color: Theme.mutedTextColor
                }
            }
        }
        Row {
            id: buttons
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            spacing: 4

            Button {
                visible: view.shown && (view.question.canResolve || view.question.canReopen)
                waiting: conversation.managing.busy
                kind: Button.Outlined
                size: 12.5
                icon.name: view.question.canResolve ? "check" : "rotate-ccw"
                text: view.question.canResolve ? qsTr("Marcar como resuelta") : qsTr("Reabrir")
                onClicked: conversation.setResolved(view.question.canResolve)
            }
            IconButton {
                visible: view.shown && view.leadsToForum
                icon.name: "messages-square"
                text: qsTr("Abrir en el foro del curso")
                onClicked: view.courseForumRequested()
            }
            IconButton {
                waiting: conversation.reading.busy
                icon.name: "refresh-cw"
                text: qsTr("Actualizar")
                onClicked: conversation.reload()
            }
        }
    }
    Divider {
        id: line
        y: header.height
    }
    LoadFailureNotice {
        id: failure
        x: 16
        y: line.y + 12
        width: parent.width - 32
        reading: conversation.reading
        onRetryRequested: conversation.reload()
    }
    Notice {
        id: missing
        x: 16
        y: line.y + 12
        width: parent.width - 32
        visible: view.thread.lacksFiles && !failure.visible
        kind: Notice.Warning
        text: qsTr("No se pudieron cargar los archivos de los mensajes.")
    }
    Label {
        id: latest
        y: failure.visible ? failure.y + failure.height : missing.visible ? missing.y + missing.height : line.y + 1
        width: parent.width
        height: visible ? implicitHeight : 0
        visible: view.thread.replyCount > view.question.replies.length
        topPadding: 8
        bottomPadding: 8
        horizontalAlignment: Text.AlignHCenter
        text: qsTr("Se muestran las últimas %n respuestas.", "", view.question.replies.length)
        size: 12
        color: Theme.mutedTextColor
    }
    LoadingArea {
        y: latest.y + latest.height
        width: parent.width
        height: footer.y - y
        reading: conversation.reading
        empty: view.thread.reason !== ""
        skeleton: SkeletonListRows { count: 5; rowHeight: 72 }
        emptyView: EmptyState {
            iconName: ({no_access: "lock", disabled: "ban"})[view.thread.reason] ?? "search-x"
            title: ({
                no_access: qsTr("No tenés acceso a esta consulta"),
                disabled: qsTr("El foro de este curso está desactivado")
            })[view.thread.reason] ?? qsTr("No encontramos esta consulta")
        }

        ListView {
            id: list

            /// The newest message stays in sight until the person scrolls away from it.
            property bool following: true
            property bool placing: false
            property real grown: Date.now()
            /// What comes from now on is new.
            property bool settled: false

            function follow() {
                if (!following || count === 0)
                    return;
                placing = true;
                positionViewAtEnd(); // which leaves out the margin
                contentY = Math.max(originY - topMargin, originY + contentHeight + bottomMargin - height);
                placing = false;
            }

            x: 16
            width: parent.width - 16
            height: parent.height
            topMargin: 16
            bottomMargin: 16
            spacing: 12
            cacheBuffer: 4000
            model: conversation.messages
            onContentHeightChanged: {
                grown = Date.now();
                follow();
            }
            onHeightChanged: follow()
            onCountChanged: Qt.callLater(follow)
            onContentYChanged: {
                // While messages get their heights the list moves by itself.
                if (!placing && Date.now() - grown > 100)
                    following = contentY + height >= originY + contentHeight + bottomMargin - 4;
            }
            delegate: ForumBubble {
                id: bubble

                readonly property date now: PastTime.now

                width: list.width - 16
                downloads: files
                failure: row.isOutgoing ? conversation.outbox?.failure ?? "" : ""
                editable: !row.isOutgoing && row.post.isMine && now && row.post.isEditable()
                deletable: row.isQuestion && view.question.canDelete
                waiting: conversation.managing.busy
                onEditRequested: Dialogs.showAppDialog(view, editor, {post: row.post, courseId: view.thread.courseId, libraryVideos: view.thread.isTeacher})
                onDeletionRequested: ForumDeletion.ask(view, row.post.body, () => conversation.deleteQuestion())
                onRetryRequested: conversation.outbox.sendAgain()
                ListView.onAdd: {
                    if (list.settled)
                        bubble.enter();
                }
            }
            Timer {
                running: conversation.reading.loaded
                interval: 500
                onTriggered: list.settled = true
            }
        }
        ProgressBar {
            width: parent.width
            height: 2
            visible: conversation.reading.busy && conversation.reading.loaded
            indeterminate: true
        }
    }
    Item {
        id: footer
        anchors.bottom: parent.bottom
        width: parent.width
        height: composer.needed ? composer.height + 20 : view.shown ? note.height + 24 : 0

        ForumReplyComposer {
            id: composer

            readonly property bool needed: view.writable || view.shown && outbox?.draft.isEmpty === false

            x: 16
            y: 4
            width: parent.width - 32
            visible: needed
            closed: !view.writable
            focus: true
            kind: "thread"
            minimumHeight: 46
            growsUpwards: true
            maximumResizedHeight: Window.height * 0.35
            topicId: view.topicId
            courseId: view.thread.courseId
            question: view.question
            libraryVideos: view.thread.isTeacher
            onSendRequested: list.following = true
        }
        Label {
            id: note
            x: 16
            y: 8
            width: parent.width - 32
            visible: view.shown && !composer.needed
            horizontalAlignment: Text.AlignHCenter
            text: view.question.isResolved ? qsTr("Esta consulta está resuelta.")
                : view.question.isClosed ? qsTr("Esta consulta está cerrada.")
                : view.question.post.isHidden ? qsTr("Esta consulta está oculta: nadie la puede responder.") : qsTr("El foro de este curso está desactivado.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
}
