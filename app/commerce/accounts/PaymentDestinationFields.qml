pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// What one has to know to pay into an account. Which of it depends on its country and kind.
Flow {
    id: fields

    required property PaymentDestinationFormState form

    readonly property bool local: form.countryCode === "AR"
    readonly property bool wallet: form.type === "wallet"
    readonly property real half: (width - spacing) / 2

    component Field: TextField {
        required property string key

        width: fields.half
        visible: fields.form.details.includes(key)
        text: fields.form.values[key] ?? ""
        errorText: fields.form.problems[key] ?? ""
        onTextEdited: fields.form.set(key, text)
    }

    spacing: 16

    Field {
        key: "bank_name"
        width: fields.width
        label: fields.local ? qsTr("Banco / Billetera *") : qsTr("Banco *")
        placeholderText: fields.local ? qsTr("p. ej. Banco Galicia, Mercado Pago, Ualá") : ""
    }
    ComboBox {
        width: fields.half
        visible: fields.wallet
        label: qsTr("Plataforma *")
        model: fields.form.providers
        textRole: "text"
        valueRole: "value"
        currentIndex: fields.form.providers.findIndex(provider => provider.value === fields.form.values.provider)
        errorText: fields.form.problems.provider ?? ""
        onActivated: index => fields.form.set("provider", fields.form.providers[index].value)
    }
    Field {
        key: "account_holder"
        visible: true
        label: qsTr("Titular *")
    }
    Field {
        key: "holder_tax_id"
        visible: true
        label: fields.local ? qsTr("CUIT / CUIL") : qsTr("Identificación fiscal del titular")
        placeholderText: fields.local ? qsTr("XX-XXXXXXXX-X (opcional)") : qsTr("Tax ID, CUIT, EIN, NIF, etc.")
    }
    ComboBox {
        width: fields.half
        visible: fields.form.details.includes("account_type")
        label: qsTr("Tipo de cuenta")
        model: ["—", ...fields.form.accountTypes]
        currentIndex: 1 + fields.form.accountTypes.indexOf(fields.form.values.account_type)
        onActivated: index => fields.form.set("account_type", index > 0 ? fields.form.accountTypes[index - 1] : "")
    }
    Field {
        key: "account_number"
        label: qsTr("CBU / CVU *")
        placeholderText: qsTr("22 dígitos sin espacios")
    }
    Field {
        key: "alias"
        label: qsTr("Alias bancario")
    }
    Field {
        key: "identifier"
        label: qsTr("Identificador en la plataforma *")
        placeholderText: qsTr("Email, alias, número de cuenta interno")
    }
    Field {
        key: "iban"
        width: fields.wallet ? fields.width : fields.half
        label: fields.wallet ? qsTr("IBAN destino") : qsTr("IBAN *")
        placeholderText: fields.wallet ? qsTr("Opcional, útil si el alumno transfiere desde Europa") : ""
    }
    Field {
        key: "bic"
        label: fields.wallet ? qsTr("BIC / SWIFT") : qsTr("BIC / SWIFT *")
        placeholderText: fields.wallet ? qsTr("Opcional") : ""
    }
    TextArea {
        width: fields.width
        visible: fields.form.details.includes("bank_address")
        label: qsTr("Dirección del banco")
        placeholderText: qsTr("Útil para wires SWIFT")
        minimumLines: 2
        text: fields.form.values.bank_address ?? ""
        onTextEdited: fields.form.set("bank_address", text)
    }
    ComboBox {
        id: currency

        readonly property var offered: ["ARS", "USD", "EUR", "BRL", "GBP"]

        width: fields.half
        label: qsTr("Moneda *")
        model: offered
        currentIndex: offered.indexOf(fields.form.values.currency)
        onActivated: index => fields.form.set("currency", offered[index])
    }
    Notice {
        width: fields.width
        visible: fields.local && fields.form.looksLikeWallet
        text: qsTr("Parece un CVU (billetera virtual / PSP): escribí el nombre de la billetera en \"Banco / Billetera\" (p. ej. Mercado Pago, Ualá).")
    }
    Row {
        width: fields.width
        visible: fields.local && fields.form.detectedBank !== ""
        spacing: 8

        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Banco detectado: %1").arg(fields.form.detectedBank)
            size: 13
        }
        Button {
            kind: Button.Tonal
            size: 12
            text: qsTr("Usar")
            onClicked: fields.form.set("bank_name", fields.form.detectedBank)
        }
    }
    TextArea {
        width: fields.width
        label: qsTr("Notas")
        text: fields.form.values.notes ?? ""
        onTextEdited: fields.form.set("notes", text)
    }
    SwitchRow {
        title: qsTr("Marcar como medio principal")
        description: qsTr("Solo un medio por institución puede ser principal")
        possible: fields.enabled
        checked: fields.form.isPrimary
        onToggled: on => fields.form.isPrimary = on
    }
}
