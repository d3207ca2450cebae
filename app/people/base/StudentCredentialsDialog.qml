import QtQuick
import Tavello
import Tavello.People

/// Has an account made for somebody in the institution's list.
Dialog {
    id: dialog

    required property rosterRow person
    /// What is known already isn't asked for.
    property string storedPhone: DiallingCodes.whole(person.phone)
    property bool tried: false

    signal created(account: studentAccountResult)

    maximumWidth: 560
    title: qsTr("Generar credenciales")
    text: qsTr("Se crea la cuenta y se le envía un código de activación por email. La contraseña temporal no funciona hasta que la persona ingrese ese código.")
    acceptText: qsTr("Generar credenciales")
    closeOnAccept: false
    busy: credentials.creating.busy
    failure: credentials.creating.failure
    onAccepted: {
        tried = true;
        const number = storedPhone || phone.number;
        if (names.check() && number !== "")
            credentials.create(names.firstName, names.lastName, number, address.text, [type.currentValue, identification.text]);
    }

    Component.onCompleted: credentials.load()

    StudentCredentialsState {
        id: credentials
        contactId: dialog.person.contactId
        email: dialog.person.email
        onLoaded: contact => {
            if (phone.digits === "")
                dialog.storedPhone = DiallingCodes.whole(contact.phone);
            if (dialog.unsaved || !contact.firstName && !contact.lastName)
                return;
            names.firstName = contact.firstName;
            names.lastName = contact.lastName;
        }
        onCreated: account => {
            dialog.created(account);
            dialog.close();
        }
        onRefusedByPlan: dialog.close()
    }
    Fact {
        iconName: "mail"
        label: qsTr("Email")
        value: credentials.email
    }
    PersonNameFields {
        id: names
        enabled: !dialog.busy
        firstName: dialog.person.names[0]
        lastName: dialog.person.names[1]
    }
    PhoneNumberField {
        id: phone
        visible: dialog.storedPhone === ""
        enabled: !dialog.busy
        errorText: dialog.tried && number === "" ? qsTr("El teléfono es obligatorio.") : ""
    }
    TextField {
        id: address
        width: parent.width
        enabled: !dialog.busy
        label: qsTr("Dirección (opcional)")
    }
    Row {
        width: parent.width
        spacing: 12

        ComboBox {
            id: type
            width: 150
            enabled: !dialog.busy
            label: qsTr("Tipo")
            textRole: "text"
            valueRole: "value"
            model: [{text: "DNI", value: "DNI"}, {text: "ID", value: "ID"}, {text: qsTr("Pasaporte"), value: "Pasaporte"}]
        }
        TextField {
            id: identification
            width: parent.width - type.width - parent.spacing
            enabled: !dialog.busy
            label: qsTr("Identificación (opcional)")
        }
    }
}
