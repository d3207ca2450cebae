import QtQuick
import Tavello

/// A certificate, and the way to its document.
Card {
    id: card

    required property certificate row

    width: parent?.width ?? 0
    padding: 16
    opacity: row.revoked ? 0.65 : 1

    OpenedCertificate {
        id: opened
    }
    Item {
        width: parent.width
        height: Math.max(texts.height, open.height)

        SvgIcon {
            y: 2
            size: 22
            name: ({issued: "award", uploaded: "file-text"})[card.row.kind] ?? "external-link"
            color: Theme.mutedTextColor
        }
        Column {
            id: texts
            x: 36
            width: parent.width - x - (open.visible ? open.width + 16 : 0)
            spacing: 4

            Label { width: parent.width; text: card.row.title; size: 15; weight: Font.DemiBold; wrapMode: Text.Wrap; Accessible.role: Accessible.Heading }
            Line { text: [card.row.scopeText, card.row.issuerName, card.row.issuedDay].filter(part => part).join(" · ") }
            Line { text: card.row.note; font.italic: true }
            Line {
                text: !card.row.revoked ? "" : card.row.revokeReason ? qsTr("Revocado: %1").arg(card.row.revokeReason) : qsTr("Revocado")
                weight: Font.DemiBold
                color: Theme.errorTextColor
            }
            Row {
                visible: card.row.kind === "issued" && card.row.code !== ""
                spacing: 4

                Label {
                    anchors.verticalCenter: parent.verticalCenter
                    text: qsTr("Código %1").arg(card.row.code)
                    size: 12.5
                    color: Theme.mutedTextColor
                }
                IconButton {
                    size: 28
                    icon.name: "copy"
                    text: qsTr("Copiar el código")
                    onClicked: {
                        Sharing.copy(card.row.code);
                        SnackBars.showNow(qsTr("Copiamos el código."));
                    }
                }
            }
            ErrorLine { text: opened.opening.failure }
        }
        Button {
            id: open
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            visible: card.row.canOpen
            kind: Button.Outlined
            busy: opened.opening.busy
            icon.name: card.row.kind === "external_link" ? "external-link" : "download"
            text: ({issued: qsTr("Descargar PDF"), uploaded: qsTr("Abrir archivo")})[card.row.kind] ?? qsTr("Ver certificado")
            Accessible.description: card.row.title
            onClicked: opened.open(card.row)
        }
    }

    component Line: Label {
        width: parent.width
        visible: text !== ""
        size: 12.5
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
