pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// One of the earlier attempts.
Rectangle {
    id: card

    required property submission attempt
    property bool open: false

    signal openRequested(storedFile file)

    implicitHeight: header.height + (open ? details.height + 32 : 0)
    radius: Theme.radius
    color: Theme.surfaceColor
    border.width: 1
    border.color: Theme.borderColor

    Clickable {
        id: header
        width: parent.width
        height: 48
        text: qsTr("Intento %1").arg(card.attempt.attemptNumber)
        Accessible.description: [state.text, facts.text, card.open ? qsTr("Abierto") : qsTr("Cerrado")].join(", ")
        onClicked: card.open = !card.open

        contentItem: Item {
            SvgIcon {
                id: chevron
                x: 14
                anchors.verticalCenter: parent.verticalCenter
                size: 16
                name: card.open ? "chevron-up" : "chevron-down"
                color: Theme.mutedTextColor
            }
            Label {
                id: title
                anchors.left: chevron.right
                anchors.leftMargin: 10
                anchors.verticalCenter: parent.verticalCenter
                text: header.text
                size: 13
                weight: Font.Bold
                Accessible.ignored: true
            }
            Badge {
                id: state
                anchors.left: title.right
                anchors.leftMargin: 10
                anchors.verticalCenter: parent.verticalCenter
                kind: "submission"
                code: card.attempt.status
            }
            Label {
                id: facts
                anchors.left: state.right
                anchors.leftMargin: 12
                anchors.right: parent.right
                anchors.rightMargin: 14
                anchors.verticalCenter: parent.verticalCenter
                horizontalAlignment: Text.AlignRight
                text: [card.attempt.gradeText && qsTr("Nota: %1").arg(card.attempt.gradeText), card.attempt.submittedDay].filter(text => text).join(" · ")
                size: 12
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }
    }
    Divider {
        y: header.height
        width: parent.width
        visible: card.open
    }
    Column {
        id: details
        x: 16
        y: header.height + 16
        width: parent.width - 32
        visible: card.open
        spacing: 8

        Caption { text: qsTr("Devolución") }
        Label {
            width: parent.width
            text: card.attempt.feedback || qsTr("No hay comentarios sobre esta entrega.")
            size: 13
            lineHeight: 1.4
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        Caption { text: qsTr("Archivos entregados") }
        Label {
            visible: card.attempt.files.length === 0
            text: qsTr("No se entregaron archivos.")
            size: 13
            color: Theme.mutedTextColor
        }
        Files { model: card.attempt.files }
        Caption {
            visible: card.attempt.corrections.length > 0
            text: qsTr("Archivos de corrección")
        }
        Files { model: card.attempt.corrections }
    }

    component Caption: Label {
        size: 12
        weight: Font.Bold
    }
    component Files: Repeater {
        SubmissionFile {
            required property storedFile modelData

            width: details.width
            file: modelData
            onOpenRequested: card.openRequested(file)
        }
    }
}
