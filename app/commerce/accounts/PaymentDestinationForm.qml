pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// Takes down an account or wallet into which students pay, or changes one: its country, its kind, its details.
Dialog {
    id: dialog

    property paymentDestination destination
    readonly property bool tried: form.tried
    readonly property bool isNew: destination.id === ""
    readonly property int step: form.step

    /// Choosing takes away what the keyboard was on.
    function goToStep() {
        const first = step < 2 ? choices.itemAt(0) : fields.first(body);
        first?.forceActiveFocus(Qt.TabFocusReason);
    }

    title: isNew ? qsTr("Nuevo medio de pago") : qsTr("Editar medio de pago")
    maximumWidth: 720
    acceptText: form.step < 2 ? "" : isNew ? qsTr("Crear medio de pago") : qsTr("Guardar")
    acceptEnabled: form.details.length > 0
    rejectText: cancelText
    closeOnAccept: false
    unsaved: form.unsaved
    busy: form.saving.busy
    failure: form.saving.failure
    onAccepted: form.save()
    Component.onCompleted: form.start()
    onOpened: goToStep()
    onStepChanged: {
        if (opened)
            Qt.callLater(goToStep);
    }

    PaymentDestinationFormState {
        id: form
        destination: dialog.destination
        onSaved: dialog.close()
    }
    Item {
        width: parent.width
        height: steps.height
        visible: dialog.isNew

        StepIndicator {
            id: steps
            names: [qsTr("País"), qsTr("Tipo"), qsTr("Datos")]
            step: form.step
            count: 3
        }
        Button {
            anchors.right: parent.right
            anchors.verticalCenter: parent.verticalCenter
            visible: form.step > 0
            waiting: dialog.busy
            kind: Button.Text
            size: 12
            icon.name: "arrow-left"
            text: qsTr("Anterior")
            onClicked: --form.step
        }
    }
    Label {
        width: parent.width
        visible: form.step < 2
        text: form.step === 0 ? qsTr("¿En qué país está la cuenta donde recibís los pagos?")
            : qsTr("Elegí el tipo de medio para %1.").arg(form.countries.find(country => country.code === form.countryCode)?.name ?? "")
        wrapMode: Text.Wrap
    }
    Flow {
        width: parent.width
        visible: form.step < 2
        spacing: 12

        Repeater {
            id: choices
            model: form.step === 0 ? form.countries : form.step === 1 ? form.types : []

            OptionChoiceCard {
                required property var modelData

                width: form.step === 0 ? (parent.width - 12) / 2 : parent.width
                code: form.step === 0 ? modelData.code : ""
                text: modelData.name
                note: modelData.text ?? ""
                onClicked: form.step === 0 ? form.chooseCountry(modelData.code) : form.chooseType(modelData.code)
            }
        }
    }
    Notice {
        visible: form.step === 2 && form.details.length === 0
        title: qsTr("Disponible próximamente")
        text: qsTr("El formulario para \"%1\" en %2 se habilita en la próxima etapa.\n\nPor ahora podés cargar cuentas bancarias locales de Argentina.")
            .arg(form.types.find(type => type.code === form.type)?.name ?? qsTr("este tipo"))
            .arg(form.countries.find(country => country.code === form.countryCode)?.name ?? qsTr("este país"))
    }
    PaymentDestinationFields {
        width: parent.width
        visible: form.step === 2 && form.details.length > 0
        enabled: !dialog.busy
        form: form
    }
}
