import QtQuick
import Tavello
import Tavello.Account

/// Asks for the date of birth, once.
StepCard {
    id: screen

    required property BirthDateGateState gate

    iconName: "calendar"
    title: qsTr("Tu fecha de nacimiento")
    text: qsTr("Para usar Tavello tenés que ser mayor de %1 años. Se carga una sola vez.").arg(18)

    BirthDateSelector {
        day: screen.gate.day
        month: screen.gate.month
        year: screen.gate.year
        enabled: !screen.gate.saving.busy
        focus: true
        onEdited: (day, month, year) => screen.gate.choose(day, month, year)
    }
    ErrorLine {
        text: screen.gate.saving.failure
    }
    Button {
        width: parent.width
        implicitHeight: 44
        text: qsTr("Continuar")
        busy: screen.gate.saving.busy
        enabled: !LoginSession.signingOut
        onClicked: screen.gate.save()
    }
    SignOutButton {
        anchors.horizontalCenter: parent.horizontalCenter
        enabled: !screen.gate.saving.busy
    }
}
