import QtQuick
import Tavello
import Tavello.People

/// Makes an account for somebody who is to join the team. It closes once that is done.
Dialog {
    id: dialog

    required property StaffScreenState team
    property alias email: address.text
    property bool tried: false

    signal created(email: string, password: string, note: string)

    title: qsTr("Crear nuevo instructor")
    maximumWidth: 560
    acceptText: qsTr("Crear cuenta")
    closeOnAccept: false
    busy: account.creating.busy
    failure: account.creating.failure
    onAccepted: {
        tried = true;
        if (names.check() && address.errorText === "" && phone.number)
            account.create(address.text, names.firstName, names.lastName, phone.number, role.currentValue);
    }

    NewInstructorState {
        id: account
        onCreated: (email, password, note) => {
            dialog.close();
            dialog.created(email, password, note);
        }
    }
    PersonNameFields {
        id: names
        enabled: !dialog.busy
    }
    TextField {
        id: address
        width: parent.width
        label: qsTr("Email")
        iconName: "mail"
        inputMethodHints: Qt.ImhEmailCharactersOnly
        enabled: !dialog.busy
        errorText: dialog.tried ? dialog.team.problemWith(text, role.currentValue) : ""
    }
    PhoneNumberField {
        id: phone
        enabled: !dialog.busy
        errorText: dialog.tried && !number ? qsTr("Teléfono inválido o incompleto.") : ""
    }
    ComboBox {
        id: role
        width: 220
        label: qsTr("Rol")
        enabled: !dialog.busy
        model: [
            {text: RoleContext.nameOf(Role.Instructor), value: "instructor"},
            {text: RoleContext.nameOf(Role.Coordinator), value: "coordinator"}
        ]
        textRole: "text"
        valueRole: "value"
    }
}
