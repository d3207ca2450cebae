import QtQuick
import Tavello
import Tavello.People

/// Changes the institution's own copy of a student's personal data.
Dialog {
    id: dialog

    required property StudentDataState student
    property institutionContact edited
    property bool tried: false
    /// And whatever else stands there already.
    readonly property var documents: [...new Set(["DNI", "ID", "Pasaporte", student.contact.identificationType || "DNI"])]

    title: qsTr("Editar datos de la ficha")
    text: qsTr("Estás editando la copia de TU institución. El perfil global de Tavello del alumno no se modifica.")
    maximumWidth: 560
    acceptText: qsTr("Guardar")
    closeOnAccept: false
    busy: student.saving.busy
    failure: tried ? student.saving.failure : ""
    onAccepted: {
        tried = true;
        student.save(edited);
    }
    Component.onCompleted: {
        begin();
        student.reload();
    }

    function begin() {
        edited = student.contact;
        edited.identificationType = edited.identificationType || documents[0];
        student.begin();
    }

    Connections {
        target: dialog.student

        function onChanged() {
            if (!dialog.unsaved && !dialog.busy)
                dialog.begin();
        }
        function onMerged(contact) {
            dialog.edited = contact;
        }
        function onSaved() {
            dialog.close();
        }
    }
    Column {
        width: parent.width
        enabled: !dialog.busy
        spacing: 16

        Row {
            width: parent.width
            spacing: 12

            TextField { width: (parent.width - 12) / 2; label: qsTr("Nombre"); text: dialog.edited.firstName; onTextEdited: dialog.edited.firstName = text }
            TextField { width: (parent.width - 12) / 2; label: qsTr("Apellido"); text: dialog.edited.lastName; onTextEdited: dialog.edited.lastName = text }
        }
        TextField { width: parent.width; label: qsTr("Teléfono de contacto"); text: dialog.edited.phone; onTextEdited: dialog.edited.phone = text }
        TextField { width: parent.width; label: qsTr("WhatsApp de contacto (no verificado)"); text: dialog.edited.whatsappPhone; onTextEdited: dialog.edited.whatsappPhone = text }
        TextField { width: parent.width; label: qsTr("Dirección"); text: dialog.edited.address; onTextEdited: dialog.edited.address = text }
        Row {
            width: parent.width
            spacing: 12

            TextField { width: (parent.width - 12) / 2; label: qsTr("Localidad"); text: dialog.edited.city; onTextEdited: dialog.edited.city = text }
            TextField { width: (parent.width - 12) / 2; label: qsTr("Provincia"); text: dialog.edited.province; onTextEdited: dialog.edited.province = text }
        }
        TextField { width: 160; label: qsTr("Código postal"); text: dialog.edited.postalCode; onTextEdited: dialog.edited.postalCode = text }
        Row {
            width: parent.width
            spacing: 12

            ComboBox {
                width: 160
                label: qsTr("Tipo")
                model: dialog.documents
                currentIndex: dialog.documents.indexOf(dialog.edited.identificationType)
                onActivated: index => dialog.edited.identificationType = dialog.documents[index]
            }
            TextField { width: parent.width - 172; label: qsTr("Nº de identificación"); text: dialog.edited.identificationNumber; refusal: dialog.tried ? dialog.student.saving.problemOf("identification_number") : ""; onTextEdited: dialog.edited.identificationNumber = text }
        }
    }
}
