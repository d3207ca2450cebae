// qmllint disable unqualified
import QtQuick
import Tavello
import Tavello.Forums

/// A row in the list of a course's forum, with its piece of the card behind it. The list gives its current row the keyboard
/// whenever others come: here that stays with what has it within.
FocusScope {
    id: part

    required property courseForumRow row
    required property CourseForumState page
    required property FileDownloads downloads
    /// The question that the forum was opened for.
    property bool highlighted: false
    /// The person came to answer it, and the keyboard waits in the list.
    property bool awaited: false
    /// The person has just pressed "Responder".
    property bool takesFocus: false

    readonly property bool begins: row.part === "question"
    readonly property bool ends: row.part === "end"
    readonly property forumQuestion question: row.question
    readonly property bool open: question.id !== "" && question.isOpen()
    readonly property bool filesQuestion: question.id !== "" && (page.forum.isTeacher || question.post.isMine)
    readonly property bool managing: page.managing.busy

    /// Its height has changed after it was shown, such as by a picture that came.
    signal grown
    signal replyRequested
    signal editRequested
    signal deletionRequested
    signal newCategoryRequested

    property bool settled: false

    function settle() {
        settled = true;
    }

    height: content.y + Math.ceil(content.height) + (ends ? 12 + 12 : 0)
    onHeightChanged: {
        if (settled)
            grown();
    }
    Component.onCompleted: Qt.callLater(settle) // unlike a function of its own, it ends with the row

    Item {
        width: parent.width
        height: parent.height - (part.ends ? 12 : 0)
        clip: true

        Rectangle {
            y: part.begins ? 0 : -radius
            width: parent.width
            height: parent.height - y + (part.ends ? 0 : radius)
            radius: Theme.radiusLarge
            color: Theme.surfaceColor
            border.width: 1
            border.color: part.highlighted ? Theme.withAlpha(Theme.accentTextColor, 0.6) : Theme.edgeColor
        }
    }
    Loader {
        id: content
        x: 14
        y: part.begins ? 12 : part.row.part === "reply" ? 10 : 0
        width: parent.width - 28
        sourceComponent: ({question: questionPart, earlier: earlierPart, reply: messagePart, end: endPart})[part.row.part]
    }

    Component {
        id: questionPart

        Column {
            spacing: 4

            Row {
                anchors.right: parent.right
                visible: part.question.isClosed || part.question.category !== "" || part.filesQuestion
                spacing: 8

                Badge {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: part.question.isClosed
                    kind: "question"
                    code: part.question.isResolved ? "resolved" : "closed"
                }
                Clickable {
                    id: chip

                    visible: part.filesQuestion || part.question.category !== ""
                    enabled: part.filesQuestion
                    waiting: part.managing
                    opacity: 1
                    size: 11.5
                    implicitHeight: 26
                    horizontalPadding: 10
                    text: part.question.category || qsTr("General")
                    Accessible.description: qsTr("Categoría")
                    onClicked: (categories.createObject(chip, {categories: part.page.forum.categories}) as ForumCategoryMenu).open()

                    background: ClickSurface {
                        radius: height / 2
                        border.width: 1
                        border.color: Theme.borderColor
                    }
                    contentItem: Row {
                        spacing: 6

                        SvgIcon {
                            anchors.verticalCenter: parent.verticalCenter
                            size: 13
                            name: "tag"
                            color: Theme.mutedTextColor
                        }
                        Label {
                            anchors.verticalCenter: parent.verticalCenter
                            width: Math.min(implicitWidth, 200)
                            text: chip.text
                            font: chip.font
                            color: Theme.mutedTextColor
                            elide: Text.ElideRight
                            Accessible.ignored: true
                        }
                        SvgIcon {
                            anchors.verticalCenter: parent.verticalCenter
                            visible: part.filesQuestion
                            size: 13
                            name: "chevron-down"
                            color: Theme.mutedTextColor
                        }
                    }
                }
            }
            Loader {
                width: parent.width
                sourceComponent: messagePart
            }
        }
    }
    Component {
        id: categories

        ForumCategoryMenu {
            categoryId: part.question.categoryId
            creates: part.page.forum.isTeacher
            onChosen: id => part.page.setCategory(part.row.topicId, id)
            onNewCategoryRequested: part.newCategoryRequested()
            onClosed: destroy()
        }
    }
    Component {
        id: messagePart

        ForumBubble {
            readonly property ForumOutbox outbox: !row.isOutgoing ? null
                : ForumOutboxes.at(part.row.topicId ? "topic:" + part.row.topicId : "course:" + part.page.courseId)
            readonly property date now: PastTime.now

            row: part.row.message
            downloads: part.downloads
            fill: Theme.fieldFillColor
            maximumWidth: 680
            failure: outbox?.failure ?? ""
            waiting: part.managing
            editable: !row.isOutgoing && row.post.isMine && now && row.post.isEditable()
            deletable: part.question.canDelete
            moderated: part.page.forum.isTeacher && !row.isOutgoing
            onEditRequested: part.editRequested()
            onDeletionRequested: part.deletionRequested()
            onHidingRequested: hidden => part.page.setHidden(row.post.id, hidden)
            onRetryRequested: outbox.sendAgain()
            Component.onCompleted: {
                if (part.page.isNew(part.row.id))
                    enter();
            }
        }
    }
    Component {
        id: earlierPart

        Item {
            height: button.height + 6

            Button {
                id: button
                y: 6
                kind: Button.Text
                size: 12.5
                text: qsTr("Ver las %n respuestas", "", part.row.replyCount)
                onClicked: part.page.showAllReplies(part.row.topicId)
            }
        }
    }
    Component {
        id: endPart

        Column {
            id: endView

            function giveFocusBack() {
                Qt.callLater(() => {
                    if (answer.visible)
                        answer.forceActiveFocus();
                });
            }

            topPadding: 8
            spacing: 8

            Loader {
                width: parent.width
                active: part.row.isReplying
                visible: active // or it keeps its height
                onActiveChanged: {
                    if (!active && activeFocus)
                        endView.giveFocusBack();
                }
                sourceComponent: ForumReplyComposer {
                    question: part.question
                    courseId: part.page.courseId
                    closed: !part.open
                    libraryVideos: part.page.forum.isTeacher

                    Button {
                        height: 34
                        kind: Button.Text
                        size: 12.5
                        focusPolicy: Qt.TabFocus
                        text: qsTr("Cancelar")
                        onClicked: part.page.cancelReply(part.row.topicId)
                    }
                }
                onLoaded: {
                    if (part.takesFocus && part.settled) // not when it is scrolled into sight again
                        (item as ForumReplyComposer).takeFocus();
                }
            }
            Flow {
                width: parent.width
                spacing: 8

                Label {
                    visible: part.question.isClosed
                    height: 32
                    verticalAlignment: Text.AlignVCenter
                    text: part.question.isResolved ? qsTr("Esta consulta está resuelta.") : qsTr("Esta consulta está cerrada.")
                    size: 12.5
                    color: Theme.mutedTextColor
                }
                Button {
                    id: answer

                    readonly property bool addsDetails: part.question.post.isMine && part.question.replies.every(reply => reply.isMine || reply.isHidden)

                    visible: part.open && part.page.forum.canPost && !part.row.isReplying
                    kind: Button.Tonal
                    size: 12.5
                    icon.name: addsDetails ? "plus" : "reply"
                    text: addsDetails ? qsTr("Agregar información") : qsTr("Responder")
                    Accessible.description: part.question.spokenText
                    onClicked: part.replyRequested()
                    onVisibleChanged: {
                        if (visible && part.awaited)
                            forceActiveFocus(Qt.TabFocusReason);
                    }
                }
                Button {
                    visible: part.open && part.question.canResolve
                    waiting: part.managing
                    kind: Button.Text
                    size: 12.5
                    icon.name: "check-circle-2"
                    text: qsTr("Marcar como resuelta")
                    onClicked: part.page.setResolved(part.row.topicId, true)
                }
                Button {
                    visible: part.question.canReopen
                    waiting: part.managing
                    kind: Button.Text
                    size: 12.5
                    icon.name: "rotate-ccw"
                    text: qsTr("Reabrir")
                    onClicked: part.page.setResolved(part.row.topicId, false)
                }
            }
        }
    }
}
