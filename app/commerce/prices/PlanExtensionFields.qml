pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// How the students of a plan can get more time, in its form.
Column {
    id: fields

    required property PricingPlanEditorState form

    component Caption: Label {
        width: parent?.width ?? 0
        size: 13
        weight: Font.DemiBold
    }

    spacing: 16

    LoadFailureNotice {
        title: qsTr("No se pudieron cargar las opciones de extensión")
        reading: fields.form.reading
        onRetryRequested: fields.form.loadOptions()
    }
    SwitchRow {
        title: qsTr("Permitir extender el acceso")
        description: qsTr("El alumno inscripto puede sumar tiempo cerca del vencimiento, con costo o sin costo.")
        checked: fields.form.extensionEnabled
        possible: fields.form.reading.loaded && fields.enabled
        saving: fields.form.reading.busy
        onToggled: on => fields.form.extensionEnabled = on
    }
    Column {
        width: parent.width
        visible: fields.form.extensionEnabled && fields.form.reading.loaded
        spacing: 16

        Repeater {
            model: fields.form.options

            Row {
                id: option

                required property extensionOptionRow row

                width: parent?.width ?? 0
                spacing: 8

                Label {
                    y: unit.topInset
                    height: unit.fieldHeight
                    verticalAlignment: Text.AlignVCenter
                    text: "+"
                    weight: Font.Bold
                    Accessible.ignored: true
                }
                TextField {
                    width: 80
                    label: qsTr("Tiempo")
                    inputMethodHints: Qt.ImhDigitsOnly
                    validator: RegularExpressionValidator { regularExpression: /\d*/ }
                    text: option.row.accessValue
                    onTextEdited: fields.form.changeOption(option.row, {accessValue: text})
                }
                ComboBox {
                    id: unit
                    width: 140
                    label: qsTr("Unidad")
                    model: fields.form.accessUnits
                    textRole: "text"
                    valueRole: "value"
                    currentIndex: fields.form.accessUnits.findIndex(unit => unit.value === option.row.accessUnit)
                    onActivated: index => fields.form.changeOption(option.row, {accessUnit: fields.form.accessUnits[index].value})
                }
                TextField {
                    width: remove.x - x - 8
                    label: qsTr("Precio (%1)").arg(fields.form.currency)
                    placeholderText: qsTr("0 = sin costo")
                    inputMethodHints: Qt.ImhFormattedNumbersOnly
                    validator: RegularExpressionValidator { regularExpression: /[\d.,]*/ }
                    text: option.row.price
                    errorText: fields.form.tried && (text || fields.form.saving.failure) ? fields.form.problemOfPrice(option.row.price) : ""
                    onTextEdited: fields.form.changeOption(option.row, {price: text})
                }
                IconButton {
                    id: remove
                    visible: fields.form.canRemoveOption
                    x: option.width - width
                    y: unit.topInset
                    size: 40
                    icon.name: "x"
                    text: qsTr("Quitar")
                    Accessible.name: [text, option.row.accessValue + " " + unit.displayText].join(", ")
                    onClicked: fields.form.removeOption(option.row.id)
                }
            }
        }
        Button {
            visible: fields.form.canAddOption
            kind: Button.Text
            size: 13
            icon.name: "plus"
            text: qsTr("Agregar opción")
            onClicked: fields.form.addOption()
        }
        Caption {
            text: qsTr("Cuándo se ofrece")
        }
        Row {
            width: parent.width
            spacing: 12

            TextField {
                width: (parent.width - 12) / 2
                label: qsTr("Días antes del vencimiento")
                inputMethodHints: Qt.ImhDigitsOnly
                validator: RegularExpressionValidator { regularExpression: /\d*/ }
                text: fields.form.daysBefore
                onTextEdited: fields.form.daysBefore = text
            }
            TextField {
                width: (parent.width - 12) / 2
                label: qsTr("Días después del vencimiento")
                inputMethodHints: Qt.ImhDigitsOnly
                validator: RegularExpressionValidator { regularExpression: /\d*/ }
                text: fields.form.daysAfter
                onTextEdited: fields.form.daysAfter = text
            }
        }
        Column {
            width: parent.width
            visible: fields.form.hasFreeOption
            spacing: 12

            Caption {
                text: qsTr("Opciones sin costo")
            }
            SegmentedControl {
                width: Math.min(parent.width, implicitWidth)
                options: [qsTr("Con aprobación"), qsTr("Directa")]
                currentIndex: fields.form.freeMode === "approval" ? 0 : 1
                onActivated: index => fields.form.freeMode = ["approval", "direct"][index]
            }
            Label {
                width: parent.width
                text: fields.form.freeMode === "approval" ? qsTr("El alumno la pide y la institución la aprueba en Planes de precios → Solicitudes.")
                    : qsTr("Se aplica en el acto, sin revisión.")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            TextField {
                width: 200
                label: qsTr("Máximo por alumno")
                placeholderText: qsTr("Vacío = sin límite")
                inputMethodHints: Qt.ImhDigitsOnly
                validator: RegularExpressionValidator { regularExpression: /\d*/ }
                text: fields.form.freeLimit
                onTextEdited: fields.form.freeLimit = text
            }
        }
    }
}
