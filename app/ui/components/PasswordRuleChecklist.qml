import QtQuick
import Tavello

/// What a new password still needs.
Column {
    id: rules

    required property string password
    readonly property bool met: password.length > 9 && /[A-Za-z]/.test(password) && /[0-9]/.test(password)

    spacing: 6

    component Rule: Row {
        id: rule

        required property bool met
        required property string text

        spacing: 8
        Accessible.role: Accessible.CheckBox
        Accessible.name: text
        Accessible.checked: met

        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            size: 15
            name: rule.met ? "check-circle-2" : "circle"
            color: label.color
        }
        Label {
            id: label
            anchors.verticalCenter: parent.verticalCenter
            text: rule.text
            size: 12
            color: rule.met ? Theme.successTextColor : Theme.mutedTextColor
            Accessible.ignored: true
        }
    }

    Rule { met: rules.password.length > 9; text: qsTr("Al menos 10 caracteres") }
    Rule { met: /[A-Za-z]/.test(rules.password); text: qsTr("Al menos una letra") }
    Rule { met: /[0-9]/.test(rules.password); text: qsTr("Al menos un número") }
}
