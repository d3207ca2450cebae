import QtQuick
import Tavello
import Tavello.Commerce

/// A student's wish for more time, with the answer or the ways to give one.
Card {
    id: card

    required property accessExtensionRequest row
    required property ExtensionRequestsState requests

    readonly property bool pending: row.status === "pending"
    readonly property bool deciding: requests.deciding.busy && requests.decidingId === row.id

    function reject(id: string) {
        Dialogs.ask(card, {
            title: qsTr("Rechazar extensión"),
            hint: qsTr("Motivo para el alumno (opcional)"),
            most: 300,
            acceptText: qsTr("Rechazar"),
            danger: true,
            progress: Qt.binding(() => requests.deciding)
        }, note => requests.reject(id, note));
    }

    width: parent?.width ?? 0
    padding: 14
    spacing: 8

    Item {
        width: parent.width
        height: Math.max(texts.height, end.height)

        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            width: (end.width > 0 ? end.x - 12 : parent.width)
            spacing: 3

            Label {
                width: parent.width
                text: card.row.studentName
                weight: Font.DemiBold
                elide: Text.ElideRight
            }
            Label {
                width: parent.width
                text: qsTr("%1 · +%2 sin costo").arg(card.row.productName).arg(card.row.label)
                size: 13
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                text: card.pending ? [qsTr("Pedida el %1").arg(card.row.createdDay), card.row.endBeforeDay ? qsTr("vence el %1").arg(card.row.endBeforeDay) : ""].filter(part => part).join(" · ")
                    : card.row.status === "approved" ? [qsTr("Aprobada"), card.row.endAfterDay ? qsTr("nuevo vencimiento %1").arg(card.row.endAfterDay) : ""].filter(part => part).join(" · ")
                    : [qsTr("Rechazada"), card.row.decisionNote].filter(part => part).join(" · ")
                size: 12.5
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        Row {
            id: end
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            spacing: 4

            Button {
                visible: card.pending
                waiting: card.requests.deciding.busy
                kind: Button.Outlined
                size: 12
                text: qsTr("Rechazar")
                Accessible.name: [text, card.row.studentName].join(", ")
                onClicked: card.reject(card.row.id)
            }
            Button {
                visible: card.pending
                waiting: busy || card.requests.deciding.busy
                busy: card.deciding
                kind: Button.Accept
                size: 12
                text: qsTr("Aprobar")
                Accessible.name: [text, card.row.studentName].join(", ")
                onClicked: card.requests.approve(card.row.id)
            }
        }
    }
    ErrorLine {
        text: card.requests.decidingId === card.row.id ? card.requests.deciding.failure : ""
    }
}
