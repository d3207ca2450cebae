import QtQuick
import Tavello

/// What students get for completing a product: `Dialogs.showAppDialog(page, certificate, {kind: "bundle", productId: id, name: name})`.
Dialog {
    id: dialog

    required property string kind
    required property string productId
    property string name

    maximumWidth: 720
    title: name ? qsTr("Certificado · %1").arg(name) : qsTr("Certificado")
    acceptText: settings.editable ? qsTr("Guardar certificado") : ""
    acceptEnabled: settings.unsaved
    rejectText: qsTr("Cerrar")
    closeOnAccept: false
    unsaved: settings.unsaved
    busy: settings.saving.busy
    failure: settings.saving.failure
    onAccepted: settings.save()

    ProductCertificateSettings {
        id: settings
        kind: dialog.kind
        productId: dialog.productId
    }
}
