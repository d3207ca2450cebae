import QtQuick
import Tavello
import Tavello.Store

/// Who sells a product, and what the buyer has to know before they pay.
Dialog {
    id: dialog

    property storeProduct product
    property string price
    /// What has changed since the person accepted it.
    property string news
    /// The day, where it opens later.
    property string opensOn

    signal answered(var value)

    maximumWidth: 560
    title: qsTr("Antes de comprar")
    dismissible: false
    acceptText: qsTr("Aceptar y continuar")
    acceptEnabled: !seller.reading.busy
    closeOnAccept: false
    busy: seller.recording.busy
    failure: seller.recording.failure
    onAccepted: {
        const boxes = [terms, access, withdrawal];
        seller.accept(boxes.filter(box => box.checked).map(box => box.text), product.kind, product.id, product.name);
        boxes.find(box => !box.checked)?.forceActiveFocus(Qt.TabFocusReason);
    }

    SellerTermsState {
        id: seller
        institutionName: dialog.product.institutionName
        institutionId: dialog.product.institutionId
        onAccepted: {
            dialog.answered(true);
            dialog.close();
        }
    }
    Column {
        width: parent.width
        spacing: 4

        Label { width: parent.width; text: dialog.product.name; weight: Font.Bold; wrapMode: Text.Wrap }
        Label { width: parent.width; text: dialog.price; wrapMode: Text.Wrap }
    }
    Notice {
        width: parent.width
        visible: text !== ""
        kind: Notice.Warning
        text: dialog.news
    }
    Column {
        width: parent.width
        spacing: 6

        Label { text: qsTr("Vende"); size: 12; weight: Font.Bold; color: Theme.mutedTextColor }
        Label { width: parent.width; text: seller.sellerName; size: 14; weight: Font.DemiBold; wrapMode: Text.Wrap }
        Repeater {
            model: seller.details

            Row {
                id: detail

                required property var modelData

                width: parent.width
                spacing: 8

                Label { width: 150; text: detail.modelData.label; size: 12.5; color: Theme.mutedTextColor; wrapMode: Text.Wrap }
                Label { width: parent.width - 158; text: detail.modelData.value; size: 12.5; wrapMode: Text.Wrap }
            }
        }
        Label {
            width: parent.width
            visible: seller.incomplete
            text: qsTr("La institución todavía no completó sus datos legales.")
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Notice {
        width: parent.width
        title: qsTr("Responsable de la venta")
        text: qsTr("%1 es responsable del contenido, el cobro y las devoluciones. Tavello brinda la plataforma.").arg(seller.sellerName)
    }
    Column {
        width: parent.width
        spacing: 4

        CheckBox { id: terms; mandatory: true; width: parent.width; text: qsTr("Acepto las condiciones de venta de %1.").arg(seller.sellerName) }
        Link {
            x: 30
            size: 12.5
            text: qsTr("Leer los términos de la plataforma")
            onClicked: Dialogs.showAppDialog(dialog.contentItem, Qt.createComponent(Navigator.urlOf("LegalDocumentDialog.qml")), {type: "platform_terms"})
        }
        CheckBox { id: access; width: parent.width; text: dialog.opensOn ? qsTr("Quiero que el acceso empiece apenas se abra, el %1.").arg(dialog.opensOn) : qsTr("Quiero que el acceso empiece apenas se confirme el pago.") }
        CheckBox { id: withdrawal; width: parent.width; text: qsTr("Sé que puedo arrepentirme dentro de los 14 días, y acepto perder ese derecho si empiezo el contenido y la ley lo permite.") }
    }
}
