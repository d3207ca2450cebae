import QtQuick
import Tavello
import Tavello.Account

/// Asks for a new password in place of the one that an institution gave.
StepCard {
    id: screen

    /// The backend still asks for another password after one was saved.
    property bool again: false

    readonly property bool busy: change.action.busy || change.done

    signal passwordChanged

    iconName: "lock"
    title: qsTr("Elegí tu contraseña")
    text: qsTr("Tu cuenta se creó con una contraseña temporal. Para seguir, elegí una que solo sepas vos.")

    TemporaryPasswordChangeScreenState {
        id: change
        onStepUpNeeded: stepUp.open()
        onPasswordChanged: screen.passwordChanged()
    }
    PasswordStepUpDialog {
        id: stepUp
        form: change
    }
    NewPasswordFields {
        form: change
        enabled: !screen.busy && !LoginSession.signingOut
    }
    ErrorLine {
        text: change.action.failure || (screen.again ? qsTr("Guardamos tu contraseña, pero todavía figura como temporal. Elegí otra.") : "")
        horizontalAlignment: Text.AlignHCenter
    }
    Button {
        width: parent.width
        implicitHeight: 44
        text: qsTr("Guardar contraseña")
        enabled: !LoginSession.signingOut
        busy: screen.busy
        onClicked: change.savePassword()
    }
    SignOutButton {
        anchors.horizontalCenter: parent.horizontalCenter
        enabled: !screen.busy
    }
}
