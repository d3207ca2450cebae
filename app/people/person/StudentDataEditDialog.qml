import QtQuick
import Tavello
import Tavello.People

/// Changes the institution's own copy of a student's personal data.
Dialog {
    id: dialog

    required property StudentDataState student
    property institutionContact edited: student.contact
    /// What the form offers, and whatever else stands there already.
    readonly property var documents: [...new Set(["DNI", "ID", "Pasaporte", student.contact.identificationType || "DNI"])]

    title: qsTr("Editar datos de la ficha")
    text: qsTr("Estás editando la copia de TU institución. El perfil global de Tavello del alumno no se modifica.")
    maximumWidth: 560
    acceptText: qsTr("Guardar")
    closeOnAccept: false
    busy: student.saving.busy
    failure: student.saving.failure
    onAccepted: {
        edited.firstName = firstName.text;
        edited.lastName = lastName.text;
        edited.phone = phone.text;
        edited.whatsappPhone = whatsapp.text;
        edited.address = address.text;
        edited.city = city.text;
        edited.province = province.text;
        edited.postalCode = postalCode.text;
        edited.identificationType = document.currentText;
        edited.identificationNumber = number.text;
        student.save(edited);
    }

    Connections {
        target: dialog.student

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

            TextField { id: firstName; width: (parent.width - 12) / 2; label: qsTr("Nombre"); text: dialog.student.contact.firstName }
            TextField { id: lastName; width: (parent.width - 12) / 2; label: qsTr("Apellido"); text: dialog.student.contact.lastName }
        }
        TextField { id: phone; width: parent.width; label: qsTr("Teléfono de contacto"); text: dialog.student.contact.phone }
        TextField { id: whatsapp; width: parent.width; label: qsTr("WhatsApp de contacto (no verificado)"); text: dialog.student.contact.whatsappPhone }
        TextField { id: address; width: parent.width; label: qsTr("Dirección"); text: dialog.student.contact.address }
        Row {
            width: parent.width
            spacing: 12

            TextField { id: city; width: (parent.width - 12) / 2; label: qsTr("Localidad"); text: dialog.student.contact.city }
            TextField { id: province; width: (parent.width - 12) / 2; label: qsTr("Provincia"); text: dialog.student.contact.province }
        }
        TextField { id: postalCode; width: 160; label: qsTr("Código Postal"); text: dialog.student.contact.postalCode }
        Row {
            width: parent.width
            spacing: 12

            ComboBox {
                id: document
                width: 160
                label: qsTr("Tipo")
                model: dialog.documents
                Component.onCompleted: currentIndex = Math.max(0, model.indexOf(dialog.student.contact.identificationType))
            }
            TextField { id: number; width: parent.width - 172; label: qsTr("Nº de identificación"); text: dialog.student.contact.identificationNumber }
        }
    }
}
