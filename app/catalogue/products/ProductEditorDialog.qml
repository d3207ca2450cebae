pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// Makes a program, career or bundle, or changes one. It closes once that is stored.
Dialog {
    id: dialog

    required property string kind
    property composedProduct product
    readonly property bool isNew: form.isNew
    readonly property pricingPlan plan: PricingPlansStore.plans.length > 0 ? PricingPlansStore.find(form.planId) : PricingPlansStore.find("")

    signal saved(row: var, product: composedProduct)

    title: isNew ? ({program: qsTr("Nuevo programa"), career: qsTr("Nueva carrera")})[kind] ?? qsTr("Nuevo bundle")
        : ({program: qsTr("Editar programa"), career: qsTr("Editar carrera")})[kind] ?? qsTr("Editar bundle")
    maximumWidth: 560
    acceptText: !isNew ? qsTr("Guardar") : kind === "career" ? qsTr("Crear") : qsTr("Crear y configurar")
    closeOnAccept: false
    unsaved: fields.typed || form.chosen
    busy: form.saving.busy
    failure: form.saving.failure
    onAccepted: form.save()
    Component.onCompleted: form.start()

    ProductEditorState {
        id: form
        kind: dialog.kind
        edited: dialog.product
        onSaved: (row, product) => {
            if (product.id)
                dialog.saved(row, product);
            dialog.close();
        }
    }
    TextField {
        width: parent.width
        label: qsTr("Nombre")
        placeholderText: ({program: qsTr("Ej: Programa Básico de BIM"), career: qsTr("Ej: Maestría en BIM")})[dialog.kind] ?? ""
        mandatory: true
        enabled: !dialog.busy
        text: form.name
        errorText: form.nameProblem
        onTextEdited: form.name = text
    }
    Row {
        width: parent.width
        visible: dialog.kind === "career"
        spacing: 12

        ComboBox {
            width: (parent.width - 12) / 2
            label: qsTr("Nivel académico")
            mandatory: visible
            enabled: !dialog.busy
            model: form.levels
            textRole: "text"
            valueRole: "value"
            currentIndex: form.levels.findIndex(level => level.value === form.academicLevel)
            onActivated: index => form.academicLevel = form.levels[index].value
        }
        ComboBox {
            width: (parent.width - 12) / 2
            label: qsTr("Tipo de carrera")
            mandatory: visible
            enabled: !dialog.busy && form.academicLevel !== ""
            placeholderText: form.academicLevel === "" ? qsTr("Elegí un nivel primero") : ""
            model: form.careerTypes
            textRole: "text"
            valueRole: "value"
            currentIndex: form.careerTypes.findIndex(type => type.value === form.careerType)
            onActivated: index => form.careerType = form.careerTypes[index].value
        }
    }
    Row {
        width: parent.width
        visible: dialog.kind === "career"
        spacing: 12

        TextField {
            width: 110
            label: qsTr("Duración")
            enabled: !dialog.busy
            text: form.duration
            errorText: form.durationProblem
            inputMethodHints: Qt.ImhDigitsOnly
            onTextEdited: form.duration = text
        }
        ComboBox {
            width: 180
            label: qsTr("Unidad")
            enabled: !dialog.busy
            model: form.durationUnits
            textRole: "text"
            valueRole: "value"
            currentIndex: form.durationUnits.findIndex(unit => unit.value === form.durationUnit)
            onActivated: index => form.durationUnit = form.durationUnits[index].value
        }
    }
    TextArea {
        width: parent.width
        label: qsTr("Descripción (opcional)")
        helpText: dialog.kind === "program" ? qsTr("El nombre y la descripción se ven en el Store y en la ficha del programa.") : ""
        enabled: !dialog.busy
        text: form.description
        onTextChanged: {
            if (activeFocus)
                form.description = text;
        }
    }
    ContentModelSelector {
        productKind: dialog.kind
        contentModel: form.contentModel
        enabled: !dialog.busy && !form.modelLocked
        onChosen: model => form.contentModel = model
    }
    Label {
        width: parent.width
        visible: text !== ""
        wrapMode: Text.Wrap
        size: 13
        color: Theme.mutedTextColor
        text: form.modelNote
    }
    PlanChooser {
        width: parent.width
        label: qsTr("Plan de precios")
        helpText: dialog.plan.id ? [dialog.plan.modalityText, qsTr("Acceso: %1").arg(dialog.plan.durationText), qsTr("Precio: %1").arg(dialog.plan.priceText)].join(" · ")
            : dialog.product.isPublished ? ({
                program: qsTr("Si retirás el plan, el programa baja a no-publicado y deja de aparecer en el Store."),
                career: qsTr("Si retirás el plan, la carrera baja a no-publicada y deja de aparecer en el Store.")
            })[dialog.kind] ?? qsTr("Si retirás el plan, el bundle baja a no-publicado y deja de aparecer en el Store.")
            : ({
                program: qsTr("Asigná un plan para poder publicar el programa. El plan define el precio y el tiempo de acceso del alumno."),
                career: qsTr("Asigná un plan para poder publicar la carrera. El plan define el precio y el tiempo de acceso del alumno.")
            })[dialog.kind] ?? qsTr("Asigná un plan para poder publicar el bundle. El plan define el precio y el tiempo de acceso del alumno.")
        planId: form.planId
        sold: dialog.product.isPublished
        withoutText: dialog.kind === "bundle" ? qsTr("Sin plan (no se puede vender)") : qsTr("Sin plan asignado")
        enabled: known && !dialog.busy
        onChosen: id => form.planId = id
    }
}
