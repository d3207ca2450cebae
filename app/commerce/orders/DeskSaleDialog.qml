pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Commerce

/// Records what somebody has paid at the institution's desk.
Dialog {
    id: dialog

    required property string institutionId
    /// It was paid online when it had ended: the student gets another one for it.
    property order paidOrder

    property bool tried: false

    /// Its payment can be confirmed next, unless there is a notice to read first: the question would cover it.
    signal sold(email: string, productId: string, noted: bool)
    signal alreadyOrdered(email: string, productId: string)
    /// Its password can't be seen again, and this dialog may close any moment.
    signal accountMade(account: studentAccountResult)

    title: paidOrder.id ? qsTr("Inscribir al alumno") : qsTr("Registrar inscripción presencial")
    text: paidOrder.id ? qsTr("El alumno ya pagó en línea. Se crea una orden PENDIENTE; validala para inscribirlo con la vigencia del plan del producto.")
        : qsTr("El alumno pagó en la sucursal. Se crea una orden PENDIENTE; validala abajo (Validar pago) para inscribirlo con la vigencia del plan del producto.")
    maximumWidth: 560
    acceptText: qsTr("Registrar")
    acceptEnabled: form.reading.loaded
    closeOnAccept: false
    busy: form.selling.busy
    failure: form.selling.failure
    unsaved: fields.typed || paidOrder.id === "" && (form.student.userId !== "" || form.product.id !== "")
    onAccepted: {
        tried = true;
        if (!form.isNewStudent || form.hasAccount || phone.valid)
            form.sell();
    }
    Component.onCompleted: form.start(paidOrder)

    DeskSaleState {
        id: form
        institutionId: dialog.institutionId
        onSold: (email, productId) => {
            dialog.close();
            dialog.sold(email, productId, form.accountNote !== "");
        }
        onAlreadyOrdered: (email, productId) => {
            dialog.close();
            dialog.alreadyOrdered(email, productId);
        }
        onAccountMade: account => dialog.accountMade(account)
    }
    Component {
        id: people

        StudentPickerDialog {
            institutionId: dialog.institutionId
            onPicked: person => form.student = person
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron cargar los productos")
        reading: form.reading
        onRetryRequested: form.load()
    }
    SegmentedControl {
        enabled: !dialog.busy && !form.hasAccount
        options: [qsTr("Alumno existente"), qsTr("Alumno nuevo")]
        currentIndex: form.isNewStudent ? 1 : 0
        onActivated: index => form.isNewStudent = index === 1
    }
    Button {
        id: student

        // As a field that must be filled in.
        readonly property bool mandatory: true
        readonly property bool empty: form.student.userId === ""
        property bool missed: false

        visible: !form.isNewStudent
        waiting: dialog.busy
        kind: Button.Outlined
        icon.name: "user"
        text: form.student.userId ? form.student.name : qsTr("Elegir alumno…")
        onClicked: Dialogs.showAppDialog(dialog.contentItem, people, {})
    }
    Label {
        visible: student.visible && student.missed && student.empty
        text: qsTr("Elegí un alumno o creá uno nuevo.")
        size: 13
        color: Theme.errorTextColor
    }
    Column {
        width: parent?.width ?? 0
        visible: form.isNewStudent
        enabled: !dialog.busy && !form.hasAccount
        spacing: 16

        TextField { width: parent.width; label: qsTr("Email"); mandatory: visible; text: form.email; onTextEdited: form.email = text }
        Row {
            width: parent.width
            spacing: 12

            TextField { width: (parent.width - 12) / 2; label: qsTr("Nombre"); mandatory: visible; text: form.firstName; onTextEdited: form.firstName = text }
            TextField { width: (parent.width - 12) / 2; label: qsTr("Apellido"); mandatory: visible; text: form.lastName; onTextEdited: form.lastName = text }
        }
        PhoneNumberField {
            id: phone
            errorText: dialog.tried && !valid ? qsTr("Teléfono inválido o incompleto.") : ""
            onNumberChanged: form.phone = number
        }
    }
    Notice {
        visible: text !== ""
        text: form.accountNote
    }
    ComboBox {
        width: parent?.width ?? 0
        label: qsTr("Producto")
        mandatory: true
        enabled: !dialog.busy
        placeholderText: form.reading.loaded && form.products.length === 0 ? qsTr("No hay productos publicados para inscribir") : qsTr("Elegir curso o programa")
        helpText: form.reading.loaded && form.products.length === 0 ? qsTr("Publicá un curso o programa primero.") : form.product.planText
        model: Array.from(form.products).map(product => ProductKinds.label(product.kind) + " · " + product.name)
        currentIndex: Array.from(form.products).findIndex(product => product.id === form.product.id)
        onActivated: index => form.product = form.products[index]
    }
    TextField {
        width: parent?.width ?? 0
        label: qsTr("Referencia / nota (opcional)")
        placeholderText: qsTr("Nro. de recibo, caja, aclaración...")
        enabled: !dialog.busy
        text: form.reference
        onTextEdited: form.reference = text
    }
}
