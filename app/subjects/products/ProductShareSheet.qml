import QtQuick
import Tavello

/// Shares a product's link: copies it, or sends it by WhatsApp or e-mail.
Dialog {
    id: sheet

    required property string productName
    property string link
    property bool loading: false
    property bool failed: false
    /// Says why there is no link.
    property string noLinkText
    property bool copied: false

    maximumWidth: 560
    title: qsTr("Compartir")
    onClosed: copied = false

    BusyIndicator {
        anchors.horizontalCenter: parent?.horizontalCenter
        visible: sheet.loading
        size: 22
    }
    Label {
        width: parent?.width
        visible: !sheet.loading && sheet.link === ""
        text: sheet.failed ? qsTr("No se pudo obtener el enlace. Probá de nuevo.") : sheet.noLinkText
        size: 13.5
        lineHeight: 1.4
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent?.width
        visible: !sheet.loading && sheet.link !== ""
        spacing: 14

        Column {
            width: parent.width
            spacing: 6

            Label {
                width: parent.width
                text: sheet.productName
                size: 15
                weight: Font.Bold
                wrapMode: Text.Wrap
            }
            Label {
                width: parent.width
                visible: text !== ""
                text: sheet.message
                size: 12.5
                lineHeight: 1.4
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        Rectangle {
            width: parent.width
            height: address.height + 20
            radius: 8
            color: "transparent"
            border.color: Theme.scaleColorOpacity(Theme.outlineColor, 0.6)

            SelectableText {
                id: address
                x: 12
                y: 10
                width: parent.width - 24
                text: sheet.link
                wrapMode: TextEdit.WrapAnywhere
                size: 12.5
            }
        }
        Flow {
            width: parent.width
            spacing: 8

            ShareActionButton {
                icon.name: sheet.copied ? "check" : "copy"
                text: sheet.copied ? qsTr("Enlace copiado") : qsTr("Copiar enlace")
                onClicked: {
                    Sharing.copy(sheet.link);
                    sheet.copied = true;
                }
            }
            ShareActionButton {
                icon.name: "message-circle"
                text: "WhatsApp"
                onClicked: Sharing.sendByWhatsApp(sheet.link, sheet.productName)
            }
            ShareActionButton {
                icon.name: "mail"
                text: qsTr("Email")
                onClicked: Sharing.sendByEmail(sheet.link, sheet.productName)
            }
        }
    }

    property string message
}
