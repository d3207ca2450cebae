import QtQuick
import Tavello.Account

/// After the first sign-in: what brings the person here?
AccountPage {
    maximumWidth: 900

    OnboardingChoicePageState {
        id: state
    }

    PageTitle {
        text: qsTr("¡Te damos la bienvenida!")
        subtitle: qsTr("Contanos qué te trae por acá y preparamos tu inicio.")
        bottomPadding: 36
    }
    RoleChoice {
        studentPill: qsTr("Gratis")
        instructorPill: qsTr("Enseñá a tu ritmo")
        busy: state.action.busy
        onConfirmed: state.goOn(role)
    }
}
