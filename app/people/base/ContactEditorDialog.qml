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

    function fill(firstName: string, lastName: string, mail: string, number: string) {
        const stored = DiallingCodes.split(number);
        names.firstName = firstName;
        names.lastName = lastName;
        address.text = mail;
        phone.code = stored.code;
        phone.digits = stored.digits;
    }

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
        fill(person.names[0], person.names[1], isNew ? email : person.email, person.phone);
        if (isNew)
            return editor.lookForRemoved(email);
        editor.begin(names.firstName, names.lastName, address.text, phone.number);
        editor.load();
    }

    ContactEditorState {
        id: editor
        contactId: dialog.person.contactId
        onLoaded: contact => {
            if (dialog.unsaved)
                return;
            const named = contact.firstName || contact.lastName;
            dialog.fill(named ? contact.firstName : names.firstName, named ? contact.lastName : names.lastName, contact.email, contact.phone);
            begin(contact.firstName, contact.lastName, address.text, phone.number);
        }
        onMerged: contact => dialog.fill(contact.firstName, contact.lastName, contact.email, contact.phone)
        onSaved: contact => {
            dialog.saved(contact);
            dialog.close();
        }
        onFoundRemoved: (userId, email) => {
            if (!Dialogs.shown.includes(dialog) || address.text.trim().toLowerCase() !== email)
                return; // it has been cancelled or corrected since
            dialog.close();
            HomeShell.open("org_student_detail", {userId: userId, restores: true});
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
        placeholderText: qsTr("nombre@ejemplo.com")
        errorText: dialog.tried ? editor.emailProblem(text) : ""
        refusal: editor.saving.problemOf("email")
        onEditingFinished: {
            if (dialog.isNew)
                editor.lookForRemoved(text);
        }
    }
    PhoneNumberField {
        id: phone
        enabled: !dialog.busy
        errorText: dialog.tried && number === "" ? qsTr("El teléfono es obligatorio.") : ""
    }
    Notice {
        visible: !dialog.isNew && address.text.trim().toLowerCase() !== editor.storedEmail
        kind: Notice.Warning
        text: qsTr("Al cambiar el mail, la invitación que se envió al mail anterior deja de funcionar. Después mandá la invitación de nuevo.")
    }
}
