pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// An account into which one can pay. All of it can be copied at once, or one number alone.
Rectangle {
    id: card

    required property paymentDestination destination

    implicitHeight: column.height + 28
    radius: Theme.radius
    color: Theme.subtleOverlayColor
    border.width: 1
    border.color: Theme.borderColor

    Column {
        id: column
        x: 16
        y: 14
        width: parent.width - 32
        spacing: 6

        Item {
            width: parent.width
            height: Math.max(names.height, copy.height)

            Column {
                id: names
                width: parent.width - copy.width - 12
                spacing: 2

                Flow {
                    width: parent.width
                    spacing: 8

                    Label { width: Math.min(implicitWidth, parent.width); text: card.destination.accountHolder; weight: Font.Bold; wrapMode: Text.Wrap }
                    Badge { visible: card.destination.isPrimary; kind: "destination"; code: "primary" }
                }
                Label { width: parent.width; text: card.destination.title; size: 12; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
            }
            Button {
                id: copy
                anchors.right: parent.right
                kind: Button.Outlined
                size: 12
                icon.name: "copy"
                text: qsTr("Copiar")
                onClicked: {
                    Sharing.copy(card.destination.copyText);
                    SnackBars.showNow(qsTr("Copiamos los datos de la cuenta."));
                }
            }
        }
        Repeater {
            model: card.destination.details

            Row {
                id: detail

                required property var modelData

                width: column.width
                spacing: 8

                Label {
                    id: name
                    anchors.verticalCenter: parent.verticalCenter
                    width: 150
                    text: detail.modelData.label
                    size: 12.5
                    color: Theme.mutedTextColor
                    wrapMode: Text.Wrap
                    lineHeight: 1
                }
                SelectableText {
                    anchors.verticalCenter: parent.verticalCenter
                    width: Math.min(implicitWidth, parent.width - name.width - one.width - 2 * parent.spacing)
                    text: detail.modelData.value
                    size: 12.5
                    font.weight: Font.Medium
                    wrapMode: TextEdit.WrapAnywhere
                }
                IconButton {
                    id: one
                    anchors.verticalCenter: parent.verticalCenter
                    size: 28
                    icon.name: "copy"
                    icon.width: 14
                    text: qsTr("Copiar %1").arg(detail.modelData.label)
                    Accessible.description: detail.modelData.value
                    onClicked: {
                        Sharing.copy(detail.modelData.value);
                        SnackBars.showNow(qsTr("Copiado: %1").arg(detail.modelData.label));
                    }
                }
            }
        }
        Label {
            width: parent.width
            visible: text !== ""
            text: card.destination.notes
            size: 12.5
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
}
