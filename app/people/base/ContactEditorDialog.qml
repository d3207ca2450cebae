import QtQuick
import Tavello
import Tavello.People

/// Puts somebody into the institution's list, or corrects what stands there.
Dialog {
    id: dialog

    /// Who is corrected. Without a contact it is somebody new.
    property rosterRow person
    /// Of somebody new, as it was searched for.
    property string email
    readonly property bool isNew: person.contactId === ""
    property bool tried: false

    signal saved(contact: institutionContact)

    maximumWidth: 560
    iconName: isNew ? "user-plus" : "pencil"
    title: isNew ? qsTr("Agregar usuario") : qsTr("Editar usuario")
    text: isNew ? qsTr("Se agenda el contacto: no se crea una cuenta ni se genera contraseña. Para darle acceso, usá \"Generar credenciales\" desde la fila del usuario.")
        : qsTr("Podés corregir los datos mientras la persona no se haya registrado.")
    acceptText: isNew ? qsTr("Agregar usuario") : qsTr("Guardar")
    closeOnAccept: false
    busy: editor.saving.busy
    failure: editor.saving.failure
    onAccepted: {
        tried = true;
        if (names.check() && address.errorText === "" && phone.number !== "")
            editor.save(names.firstName, names.lastName, address.text, phone.number);
    }
    Component.onCompleted: {
        const stored = DiallingCodes.split(person.phone);
        names.firstName = person.names[0];
        names.lastName = person.names[1];
        address.text = isNew ? email : person.email;
        phone.code = stored.code;
        phone.digits = stored.digits;
    }

    ContactEditorState {
        id: editor
        contactId: dialog.person.contactId
        onSaved: contact => {
            dialog.saved(contact);
            dialog.close();
        }
        onFoundRemoved: userId => {
            dialog.close();
            HomeShell.open("org_student_detail", {userId: userId});
            SnackBars.show(qsTr("La institución había quitado a esta persona. Con \"Acciones\" podés volver a sumarla."));
        }
    }
    PersonNameFields {
        id: names
        enabled: !dialog.busy
    }
    TextField {
        id: address
        width: parent.width
        enabled: !dialog.busy
        label: qsTr("Email")
        iconName: "mail"
        placeholderText: "nombre@ejemplo.com"
        errorText: dialog.tried ? editor.emailProblem(text) : ""
    }
    PhoneNumberField {
        id: phone
        enabled: !dialog.busy
        errorText: dialog.tried && number === "" ? qsTr("El teléfono es obligatorio.") : ""
    }
    Notice {
        visible: !dialog.isNew && address.text.trim().toLowerCase() !== dialog.person.email.toLowerCase()
        kind: Notice.Warning
        text: qsTr("Al cambiar el mail, la invitación que se envió al mail anterior deja de funcionar. Después mandá la invitación de nuevo.")
    }
}
