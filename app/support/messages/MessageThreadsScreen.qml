pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Support

/// What institutions and the platform's operator write each other: the subjects at the left, what was said at the right.
ListPage {
    id: page

    property alias institutionId: inbox.institutionId
    property alias operatorView: inbox.operatorView
    readonly property inboxThread thread: inbox.selected

    title: operatorView ? qsTr("Mensajes") : qsTr("Mensajes con Tavello")
    subtitle: MessageThreads.possible ? qsTr("Esto es un ejemplo: lo que escribas no le llega a nadie.") : ""
    actions: Button {
        visible: MessageThreads.possible
        icon.name: "plus"
        text: qsTr("Nuevo mensaje")
        onClicked: Dialogs.showAppDialog(page, writing, {institutionId: page.institutionId})
    }
    empty: inbox.empty
    emptyView: EmptyState {
        iconName: "message-square"
        title: MessageThreads.possible ? qsTr("Todavía no hay mensajes") : qsTr("Esta sección va a estar disponible pronto.")
    }

    MessageThreadsState {
        id: inbox
    }
    Component {
        id: writing

        NewThreadDialog {
            onWritten: (institutionId, subject, text) => inbox.write(institutionId, subject, text)
        }
    }
    Component {
        id: answering

        Dialog {
            title: qsTr("Responder")
            text: qsTr("Sobre \"%1\"").arg(page.thread.subject)
            maximumWidth: 560
            acceptText: qsTr("Enviar")
            onAccepted: inbox.reply(answer.text)

            TextArea {
                id: answer
                width: parent.width
                label: qsTr("Mensaje")
                minimumLines: 4
                mandatory: true
            }
        }
    }

    Rectangle {
        id: list
        width: 340
        height: parent.height - 24
        radius: Theme.radiusLarge
        color: Theme.surfaceColor
        border.color: Theme.borderColor

        ListView {
            anchors.fill: parent
            anchors.margins: 6
            clip: true
            spacing: 2
            model: inbox.threads
            delegate: Clickable {
                id: entry

                required property inboxThread row
                readonly property bool unread: page.operatorView ? row.unreadByOperator : row.unreadByInstitution
                readonly property inboxMessage last: row.messages[row.messages.length - 1]

                width: ListView.view.width
                height: texts.height + 24
                text: (unread ? qsTr("Sin leer: %1") : "%1").arg(page.operatorView ? row.institutionName + ", " + row.subject : row.subject)
                onClicked: inbox.select(row.id)

                background: Rectangle {
                    radius: Theme.radius
                    color: page.thread.id === entry.row.id ? Theme.withAlpha(Theme.accentColor, 0.12) : entry.hovered ? Theme.subtleOverlayColor : "transparent"
                }
                contentItem: Item {
                    UserAvatar {
                        visible: page.operatorView
                        x: 10
                        y: 12
                        diameter: 36
                        name: entry.row.institutionName
                    }
                    Column {
                        id: texts
                        x: page.operatorView ? 58 : 12
                        y: 12
                        width: entry.width - x - 10
                        spacing: 3

                        Item {
                            width: parent.width
                            height: name.height

                            Label {
                                id: name
                                width: parent.width - time.width - 8
                                text: page.operatorView ? entry.row.institutionName : entry.row.subject
                                size: 13
                                weight: entry.unread ? Font.Bold : Font.Medium
                                elide: Text.ElideRight
                            }
                            Label {
                                id: time
                                anchors.right: parent.right
                                anchors.baseline: name.baseline
                                text: PastTime.ago(entry.row.lastTime)
                                size: 11.5
                                color: entry.unread ? Theme.accentTextColor : Theme.mutedTextColor
                            }
                        }
                        Label {
                            width: parent.width
                            visible: page.operatorView
                            text: entry.row.subject
                            size: 13
                            weight: entry.unread ? Font.DemiBold : Font.Normal
                            elide: Text.ElideRight
                        }
                        Label {
                            width: parent.width
                            text: entry.last.author + ": " + entry.last.body
                            size: 12
                            color: Theme.mutedTextColor
                            maximumLineCount: 2
                            wrapMode: Text.Wrap
                            elide: Text.ElideRight
                        }
                    }
                }
            }
        }
    }
    Rectangle {
        x: list.width + 16
        width: parent.width - x
        height: list.height
        radius: Theme.radiusLarge
        color: Theme.surfaceColor
        border.color: Theme.borderColor

        EmptyState {
            visible: page.thread.id === ""
            iconName: "message-square"
            title: qsTr("Elegí una conversación")
        }
        Item {
            anchors.fill: parent
            anchors.margins: 20
            visible: page.thread.id !== ""

            Column {
                id: heading
                width: parent.width - answer.width - 16
                spacing: 2

                Label {
                    width: parent.width
                    text: page.thread.subject
                    size: 16
                    weight: Font.Bold
                    elide: Text.ElideRight
                    Accessible.role: Accessible.Heading
                }
                Label {
                    width: parent.width
                    text: page.operatorView ? [page.thread.institutionName, page.thread.institutionCode].filter(part => part).join(" · ") : qsTr("Con el equipo de Tavello")
                    size: 13
                    color: Theme.mutedTextColor
                    elide: Text.ElideRight
                }
            }
            Button {
                id: answer
                anchors.right: parent.right
                kind: Button.Outlined
                icon.name: "reply"
                text: qsTr("Responder")
                onClicked: Dialogs.showAppDialog(page, answering, {})
            }
            Conversation {
                y: Math.max(heading.height, answer.height) + 16
                width: parent.width
                height: parent.height - y
                model: page.thread.messages
                delegate: SpeechBubble {
                    required property inboxMessage modelData

                    mine: modelData.fromOperator === page.operatorView
                    by: modelData.author + " · " + PastTime.ago(modelData.time)
                    text: modelData.body
                }
            }
        }
    }
}
