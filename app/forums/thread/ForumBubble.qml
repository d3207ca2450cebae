pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Forums

/// A message of a conversation: those of teachers stand at the left, all others at the right.
Item {
    id: message

    required property threadMessage row
    required property FileDownloads downloads
    /// What can be done with it.
    property bool editable: false
    property bool deletable: false
    /// The person may hide it and show it again.
    property bool moderated: false
    /// Something is being done in the forum: the next thing comes behind it.
    property bool waiting: false
    /// Why it waits to be sent.
    property string failure

    readonly property forumPost post: row.post
    readonly property bool atLeft: post.author.isTeacher
    readonly property bool mine: post.isMine
    /// Under the messages of others.
    property color fill: Theme.surfaceColor
    property real maximumWidth: 620
    readonly property real largest: Math.max(220, Math.min(maximumWidth, width * 0.78))
    readonly property bool full: post.files.length > 0 || post.document.some(operation => typeof operation.insert !== "string")

    signal editRequested
    signal deletionRequested
    signal hidingRequested(hidden: bool)
    signal retryRequested

    function enter() {
        entry.start();
    }

    height: bubble.height

    ParallelAnimation {
        id: entry
        NumberAnimation { target: bubble; property: "opacity"; from: 0; to: 1; duration: Theme.slow }
        NumberAnimation { target: shift; property: "y"; from: 18; to: 0; duration: 340; easing.type: Easing.OutCubic }
    }
    Label {
        id: measure
        visible: false
        text: message.post.isHidden && !message.moderated ? "" : message.post.body || message.post.document.map(operation => operation.insert).join("")
        size: 13.5
        weight: message.post.document.length > 0 ? Font.DemiBold : Font.Normal
    }
    ForumAvatar {
        x: message.atLeft ? 2 : parent.width - width - 2
        anchors.bottom: bubble.bottom
        anchors.bottomMargin: 2
        visible: !message.mine
        person: message.post.author
    }
    Rectangle {
        id: bubble

        readonly property real needed: Math.max(measure.implicitWidth + (message.post.document.length > 0 ? 36 : 4), footer.implicitWidth, author.visible ? author.implicitWidth : 0,
            message.post.isHidden ? 170 : 0) + 28

        x: message.atLeft ? (message.mine ? 0 : 42) : parent.width - width - (message.mine ? 0 : 42)
        width: message.full ? message.largest : Math.min(message.largest, Math.ceil(needed))
        height: column.height + 18
        radius: 16
        color: message.mine ? Theme.withAlpha(Theme.accentColor, 0.16) : message.fill
        border.width: message.mine ? 0 : 1
        border.color: Theme.edgeColor
        transform: Translate {
            id: shift
        }
        Accessible.role: Accessible.Grouping
        Accessible.name: message.mine ? qsTr("Vos") : message.post.author.name

        Column {
            id: column
            x: 14
            y: 9
            width: parent.width - 28
            spacing: 4

            Row {
                id: author
                visible: !message.row.isOutgoing
                spacing: 8

                Label {
                    width: Math.min(implicitWidth, message.largest - 28 - (teacher.visible ? teacher.width + 8 : 0))
                    text: bubble.Accessible.name
                    size: 12.5
                    weight: Font.Bold
                    elide: Text.ElideRight
                }
                Badge {
                    id: teacher
                    visible: message.post.author.isTeacher
                    size: 10
                    text: qsTr("Instructor")
                }
            }
            ForumPostContent {
                width: parent.width
                opacity: message.row.isOutgoing ? 0.85 : 1
                post: message.post
                localImages: message.row.localImages
                downloads: message.downloads
                showsHidden: message.moderated
            }
            Row {
                id: footer
                spacing: 6

                BusyIndicator {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: message.row.isOutgoing && !message.failure
                    width: 12
                    height: 12
                }
                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    text: message.failure ? qsTr("No se envió") : message.row.isOutgoing ? qsTr("Enviando…") : PastTime.ago(message.post.createdAt)
                    size: 11
                    color: message.failure ? Theme.errorTextColor : Theme.mutedTextColor
                }
                Link {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: message.failure !== ""
                    size: 11
                    text: qsTr("Reintentar")
                    onClicked: message.retryRequested()
                }
                IconButton {
                    id: more
                    visible: message.editable || message.deletable || message.moderated
                    waiting: message.waiting
                    size: 22
                    icon.name: "more-horizontal"
                    text: qsTr("Más opciones")
                    onClicked: (menu.createObject(more) as Menu).open()
                }
            }
        }
    }
    Component {
        id: menu

        Menu {
            onClosed: destroy()

            MenuItem {
                visible: message.editable
                icon.name: "edit-2"
                text: qsTr("Editar")
                onTriggered: message.editRequested()
            }
            MenuItem {
                visible: message.deletable
                danger: true
                icon.name: "trash-2"
                text: qsTr("Eliminar consulta")
                onTriggered: message.deletionRequested()
            }
            MenuItem {
                visible: message.moderated
                icon.name: message.post.isHidden ? "eye" : "eye-off"
                text: message.post.isHidden ? qsTr("Volver a mostrar") : qsTr("Ocultar")
                onTriggered: message.hidingRequested(!message.post.isHidden)
            }
        }
    }
}
