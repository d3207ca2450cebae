import QtQuick
import Tavello
import Tavello.Account

/// Asks for the person's name and phone.
Dialog {
    id: dialog

    required property PersonalDataDialogState form

    title: qsTr("Editar datos personales")
    iconName: "pencil"
    maximumWidth: 560
    acceptText: qsTr("Guardar")
    busy: form.action.busy
    closeOnAccept: false
    onAccepted: form.save()

    Connections {
        target: dialog.form
        function onSaved() {
            dialog.close();
        }
    }

    TextField {
        width: parent.width
        label: qsTr("Nombre")
        mandatory: true
        text: dialog.form.firstName
        onTextEdited: dialog.form.firstName = text
    }
    TextField {
        width: parent.width
        label: qsTr("Apellido")
        mandatory: true
        text: dialog.form.lastName
        onTextEdited: dialog.form.lastName = text
    }
    TextField {
        width: parent.width
        label: qsTr("Teléfono")
        placeholderText: "+54 9 11 ..."
        inputMethodHints: Qt.ImhDialableCharactersOnly
        text: dialog.form.phone
        onTextEdited: dialog.form.phone = text
    }
    TextField {
        width: parent.width
        label: qsTr("Email")
        text: dialog.form.email
        enabled: false
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: dialog.form.action.failure
        size: 12
        color: Theme.errorTextColor
        wrapMode: Text.Wrap

        Spoken {}
    }
}
