import QtQuick
import Tavello
import Tavello.Account

/// Before there is an account: what for? What is then typed into the sign-up stays as long as this page.
AccountPage {
    maximumWidth: 900

    SignUpScreenState {
        id: form
    }

    PageTitle {
        text: qsTr("¿Cómo querés usar Tavello?")
        subtitle: qsTr("Elegí por dónde empezar. Después podés sumar otros roles.")
        bottomPadding: 36
    }
    RoleChoice {
        role: form.intendedRole
        onRoleChanged: form.intendedRole = role
        studentPill: qsTr("Empezá gratis")
        instructorPill: studentPill
        onConfirmed: Navigator.push("SignUpScreen.qml", {form: form})
    }
    Item {
        width: 1
        height: 16
    }
    SignInLink {}
}
