import QtQuick
import Tavello
import Tavello.Store

/// What an institution has to know of its buyers before it sells.
Dialog {
    id: dialog

    property alias institutionId: buyer.institutionId
    property alias status: buyer.status
    property string institutionName

    signal answered(var value)

    function asks(field: string): bool {
        return buyer.missing.includes(field);
    }
    function problem(field, value) {
        return value.trim() ? "" : buyer.problems[field] ?? "";
    }

    maximumWidth: 560
    iconName: "clipboard-list"
    title: buyer.onlyMarketing ? qsTr("¿Querés recibir novedades de %1?").arg(institutionName) : qsTr("Tus datos para la compra")
    text: buyer.onlyMarketing ? qsTr("Te lo preguntamos una sola vez. Tu compra sigue igual con cualquier respuesta.") : qsTr("%1 los necesita para inscribirte. Te los pedimos una sola vez.").arg(institutionName)
    // Either answer goes on with the purchase.
    dismissible: !buyer.onlyMarketing
    rejectText: buyer.onlyMarketing ? "" : cancelText
    acceptText: buyer.onlyMarketing ? qsTr("Guardar") : qsTr("Guardar y continuar")
    closeOnAccept: false
    busy: buyer.saving.busy
    failure: buyer.saving.failure
    onAccepted: {
        const fields = {};
        const put = (key, value) => {
            if (asks(key))
                fields[key] = value.trim();
        };
        put("phone", phone.number);
        put("whatsapp", whatsapp.number);
        put("address", address.text);
        put("city", city.text);
        put("province", province.text);
        put("postal_code", postalCode.text);
        if (asks("identification")) {
            fields.identification_type = document.currentValue;
            fields.identification_number = number.text.trim();
        }
        const texts = {};
        if (buyer.needsConsent)
            texts.data_consent = consent.text;
        if (buyer.asksMarketing)
            texts.marketing = marketing.text;
        buyer.save(fields, consent.checked, marketing.checked, texts);
    }

    BuyerDataState {
        id: buyer
        onSaved: {
            dialog.answered(true);
            dialog.close();
        }
    }
    PhoneNumberField { id: phone; visible: dialog.asks("phone"); errorText: dialog.problem("phone", phone.number) }
    Row {
        width: parent.width
        visible: dialog.asks("identification")
        spacing: 8

        ComboBox {
            id: document
            width: 150
            label: qsTr("Documento")
            textRole: "text"
            valueRole: "value"
            model: [{text: "DNI", value: "DNI"}, {text: "ID", value: "ID"}, {text: qsTr("Pasaporte"), value: "Pasaporte"}]
        }
        TextField { id: number; width: parent.width - document.width - 8; label: qsTr("Número de documento"); errorText: dialog.problem("identification", text) }
    }
    TextField { id: address; width: parent.width; visible: dialog.asks("address"); label: qsTr("Domicilio"); errorText: dialog.problem("address", text) }
    Row {
        readonly property real fieldWidth: dialog.asks("city") && dialog.asks("province") ? (width - spacing) / 2 : width

        width: parent.width
        visible: dialog.asks("city") || dialog.asks("province")
        spacing: 8

        TextField { id: city; width: parent.fieldWidth; visible: dialog.asks("city"); label: qsTr("Ciudad"); errorText: dialog.problem("city", text) }
        TextField { id: province; width: parent.fieldWidth; visible: dialog.asks("province"); label: qsTr("Provincia"); errorText: dialog.problem("province", text) }
    }
    TextField { id: postalCode; width: 160; visible: dialog.asks("postal_code"); label: qsTr("Código postal"); errorText: dialog.problem("postal_code", text) }
    Column {
        width: parent.width
        visible: dialog.asks("whatsapp")
        spacing: 6

        Label { text: "WhatsApp"; size: 13; weight: Font.Medium }
        PhoneNumberField { id: whatsapp; errorText: dialog.problem("whatsapp", whatsapp.number) }
    }
    CheckBox {
        id: consent
        width: parent.width
        visible: buyer.needsConsent
        text: qsTr("Acepto que %1 use estos datos para gestionar mi inscripción.").arg(dialog.institutionName)
    }
    ErrorLine {
        text: consent.checked ? "" : buyer.problems.data_consent ?? ""
    }
    CheckBox {
        id: marketing
        width: parent.width
        visible: buyer.asksMarketing
        text: qsTr("Quiero recibir novedades y ofertas de %1.").arg(dialog.institutionName)
    }
}
