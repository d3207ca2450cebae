import QtQuick
import Tavello
import Tavello.Store

/// What an institution has to know of its buyers before it sells.
Dialog {
    id: dialog

    property alias organizationId: buyer.organizationId
    property string organizationName

    signal answered(var value)

    function asks(field: string): bool {
        return buyer.missing.includes(field);
    }

    maximumWidth: 560
    iconName: "clipboard-list"
    title: buyer.onlyMarketing ? qsTr("¿Querés recibir novedades de %1?").arg(organizationName) : qsTr("Tus datos para la compra")
    text: buyer.onlyMarketing ? qsTr("Podés cambiarlo cuando quieras.") : qsTr("%1 los necesita para inscribirte. Te los pedimos una sola vez.").arg(organizationName)
    dismissible: !buyer.onlyMarketing
    acceptText: buyer.onlyMarketing ? qsTr("Guardar") : qsTr("Guardar y continuar")
    acceptEnabled: buyer.reading.loaded
    closeOnAccept: false
    busy: buyer.saving.busy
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
    BusyIndicator {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: buyer.reading.busy && !buyer.reading.loaded
    }
    PhoneNumberField { id: phone; visible: dialog.asks("phone") }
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
        TextField { id: number; width: parent.width - document.width - 8; label: qsTr("Número de documento") }
    }
    TextField { id: address; width: parent.width; visible: dialog.asks("address"); label: qsTr("Domicilio") }
    Row {
        readonly property int count: Number(city.visible) + Number(province.visible)

        width: parent.width
        visible: count > 0
        spacing: 8

        TextField { id: city; width: (parent.width + 8) / Math.max(1, parent.count) - 8; visible: dialog.asks("city"); label: qsTr("Ciudad") }
        TextField { id: province; width: (parent.width + 8) / Math.max(1, parent.count) - 8; visible: dialog.asks("province"); label: qsTr("Provincia") }
    }
    TextField { id: postalCode; width: 160; visible: dialog.asks("postal_code"); label: qsTr("Código postal") }
    Column {
        width: parent.width
        visible: dialog.asks("whatsapp")
        spacing: 6

        Label { text: "WhatsApp"; size: 13; weight: Font.Medium }
        PhoneNumberField { id: whatsapp }
    }
    CheckBox {
        id: consent
        width: parent.width
        visible: buyer.needsConsent
        text: qsTr("Acepto que %1 use estos datos para gestionar mi inscripción.").arg(dialog.organizationName)
    }
    CheckBox {
        id: marketing
        width: parent.width
        visible: buyer.asksMarketing
        text: qsTr("Quiero recibir novedades y ofertas de %1.").arg(dialog.organizationName)
    }
    ErrorLine {
        text: buyer.saving.failure || buyer.reading.failure
    }
}
