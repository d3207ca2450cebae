pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// Makes a pricing plan, or changes one. It closes once that is stored.
Dialog {
    id: dialog

    property pricingPlan plan
    readonly property bool tried: form.tried
    readonly property bool isNew: plan.id === ""

    title: isNew ? qsTr("Nuevo plan") : qsTr("Editar plan")
    maximumWidth: 560
    acceptText: isNew ? qsTr("Crear") : qsTr("Guardar")
    closeOnAccept: false
    unsaved: form.unsaved
    busy: form.saving.busy
    failure: form.saving.failure
    onAccepted: form.save()
    Component.onCompleted: form.start()

    PricingPlanEditorState {
        id: form
        plan: dialog.plan
        onSaved: {
            dialog.close();
            SnackBars.show(qsTr("Plan \"%1\" guardado.").arg(name), SnackBars.Success);
        }
    }
    PlanOrdersState {
        id: orders
        planId: dialog.plan.id
    }
    TextField {
        width: parent.width
        label: qsTr("Nombre")
        placeholderText: qsTr("Ej: Matrícula Anual Postgrado BIM")
        enabled: !dialog.busy
        text: form.name
        errorText: form.nameProblem
        onTextEdited: form.name = text
    }
    TextArea {
        width: parent.width
        label: qsTr("Descripción (opcional)")
        minimumLines: 2
        enabled: !dialog.busy
        text: form.description
        onTextEdited: form.description = text
    }
    ComboBox {
        width: parent.width
        label: qsTr("Modalidad")
        enabled: !dialog.busy
        model: form.modalities
        textRole: "text"
        valueRole: "value"
        currentIndex: form.modalities.findIndex(modality => modality.value === form.modality)
        onActivated: index => form.modality = form.modalities[index].value
    }
    Row {
        width: parent.width
        spacing: 12

        TextField {
            width: (parent.width - 12) / 2
            label: qsTr("Tiempo de acceso")
            placeholderText: "—"
            enabled: !dialog.busy && form.accessUnit !== "lifetime"
            inputMethodHints: Qt.ImhDigitsOnly
            validator: RegularExpressionValidator { regularExpression: /\d*/ }
            text: form.accessUnit === "lifetime" ? "" : form.accessValue
            errorText: form.accessProblem
            onTextEdited: form.accessValue = text
        }
        ComboBox {
            width: (parent.width - 12) / 2
            label: qsTr("Unidad")
            enabled: !dialog.busy
            placeholderText: dialog.plan.durationText // nobody can choose a plan for life any more
            model: form.accessUnits
            textRole: "text"
            valueRole: "value"
            currentIndex: form.accessUnits.findIndex(unit => unit.value === form.accessUnit)
            onActivated: index => form.accessUnit = form.accessUnits[index].value
        }
    }
    Row {
        width: parent.width
        spacing: 12

        TextField {
            width: (parent.width - 12) / 2
            label: qsTr("Precio")
            placeholderText: "0"
            enabled: !dialog.busy
            inputMethodHints: Qt.ImhFormattedNumbersOnly
            validator: RegularExpressionValidator { regularExpression: /[\d.,]*/ }
            text: form.price
            errorText: form.priceProblem
            onTextEdited: form.price = text
        }
        ComboBox {
            width: (parent.width - 12) / 2
            label: qsTr("Moneda")
            helpText: form.currencyNote
            enabled: !dialog.busy
            model: form.currencies
            textRole: "text"
            valueRole: "value"
            currentIndex: form.currencies.findIndex(currency => currency.value === form.currency)
            onActivated: index => form.currency = form.currencies[index].value
        }
    }
    Notice {
        visible: orders.open > 0
        text: qsTr("%n compras de este plan esperan su pago: conservan el precio y el tiempo con que se hicieron.", "", orders.open)
    }
    Divider {
        width: parent.width
    }
    PlanExtensionFields {
        width: parent.width
        form: form
        enabled: !dialog.busy
    }
}
