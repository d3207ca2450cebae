import QtQuick
import Tavello
import Tavello.Account

/// A new password, typed twice, with the rules that it must meet.
Column {
    id: fields

    required property NewPasswordState form

    width: parent?.width ?? 0
    spacing: 16
    enabled: !form.action.busy
    Component.onCompleted: password.forceActiveFocus()

    TextField {
        id: password
        width: parent.width
        label: qsTr("Nueva contraseña")
        placeholderText: "••••••••"
        iconName: "lock"
        password: true
        refusal: fields.form.action.problemOf("password")
        onTextChanged: fields.form.password = text
        onAccepted: repeated.forceActiveFocus()
    }
    PasswordRuleChecklist {
        password: password.text
    }
    TextField {
        id: repeated
        width: parent.width
        label: qsTr("Repetir contraseña")
        placeholderText: "••••••••"
        iconName: "lock"
        password: true
        refusal: text === password.text ? "" : fields.form.action.problemOf("repeated")
        onTextChanged: fields.form.repeated = text
        onAccepted: fields.form.savePassword()
    }
}
