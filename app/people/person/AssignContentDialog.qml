pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// Gives a student one of the institution's products, free of charge or to be paid.
Dialog {
    id: dialog

    required property string userId
    required property string studentName

    readonly property bool courtesy: form.method === "courtesy"

    title: qsTr("Asignar contenido")
    iconName: "graduation-cap"
    maximumWidth: 560
    acceptText: form.reading.loaded && form.products.length > 0 ? qsTr("Asignar") : ""
    acceptEnabled: !form.needsPlan && (courtesy || form.product.onSale)
    closeOnAccept: false
    busy: form.assigning.busy
    unsaved: form.product.id !== "" || form.method !== ""
    failure: form.assigning.failure
    onAccepted: form.assign()
    Component.onCompleted: form.reload()

    AssignContentState {
        id: form
        userId: dialog.userId
        studentName: dialog.studentName
        onAssigned: dialog.close()
    }
    BusyIndicator {
        visible: form.reading.busy && !form.reading.loaded
    }
    LoadFailureNotice {
        reading: form.reading
        onRetryRequested: form.reload()
    }
    Notice {
        visible: form.reading.loaded && form.products.length === 0
        kind: Notice.Warning
        text: qsTr("La institución no tiene cursos ni programas publicados para asignar.")
    }
    Column {
        width: parent.width
        visible: form.products.length > 0
        enabled: !dialog.busy
        spacing: 16

        Label {
            width: parent.width
            text: qsTr("Contenido a asignar a %1:").arg(dialog.studentName)
            wrapMode: Text.Wrap
        }
        ComboBox {
            width: parent.width
            label: qsTr("Curso o programa")
            mandatory: true
            model: Array.from(form.products).map(product => ProductKinds.label(product.kind) + " · " + product.name)
            currentIndex: Array.from(form.products).findIndex(product => product.id === form.product.id)
            onActivated: index => form.product = form.products[index]
        }
        Column {
            width: parent.width
            spacing: 4

            TabStop {}
            Label {
                text: qsTr("Medio de pago")
                size: 13
                weight: Font.Medium
            }
            Repeater {
                model: [
                    {text: qsTr("Transferencia bancaria"), value: "bank_transfer"},
                    {text: qsTr("Pago presencial / en sucursal"), value: "in_person"},
                    {text: qsTr("Cortesía / Sin cargo"), value: "courtesy"}
                ]
                delegate: RadioButton {
                    required property var modelData

                    text: modelData.text
                    checked: form.method === modelData.value
                    onClicked: form.method = modelData.value
                }
            }
            ErrorLine {
                text: form.methodProblem
            }
        }
        Notice {
            visible: form.needsPlan
            kind: Notice.Warning
            text: qsTr("\"%1\" no tiene plan de precios: sin precio no se puede cobrar. Asignalo como cortesía o asignale un plan al producto.").arg(form.product.name)
        }
        Notice {
            visible: form.product.id !== "" && form.method !== "" && !dialog.courtesy && !form.needsPlan
            text: !form.product.onSale ? form.product.planText : form.product.planText + "\n" + qsTr("La orden nace pendiente: el acceso se otorga al validar el pago en Órdenes.")
        }
        Column {
            width: parent.width
            visible: dialog.courtesy
            spacing: 16

            Label {
                width: parent.width
                text: qsTr("Sin cargo (monto $0). Elegí la vigencia del acceso:")
                wrapMode: Text.Wrap
            }
            Row {
                width: parent.width
                spacing: 12

                TextField {
                    width: (parent.width - parent.spacing) / 2 // for what may be wrong with it
                    label: qsTr("Duración")
                    text: form.duration
                    errorText: form.durationProblem
                    validator: RegularExpressionValidator { regularExpression: /[0-9]{0,4}/ }
                    inputMethodHints: Qt.ImhDigitsOnly
                    onTextEdited: form.duration = text
                }
                ComboBox {
                    readonly property var units: ["days", "weeks", "months", "years"]

                    width: (parent.width - parent.spacing) / 2
                    label: qsTr("Unidad")
                    model: [qsTr("días"), qsTr("semanas"), qsTr("meses"), qsTr("años")]
                    currentIndex: units.indexOf(form.unit)
                    onActivated: index => form.unit = units[index]
                }
            }
            TextField {
                width: parent.width
                label: qsTr("Motivo (obligatorio)")
                placeholderText: qsTr("Beca, convenio, compensación...")
                text: form.reason
                errorText: form.reasonProblem
                onTextEdited: form.reason = text
            }
        }
    }
}
