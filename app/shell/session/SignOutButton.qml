import Tavello

/// The way out of a step that can't be passed by.
Button {
    kind: Button.Text
    text: qsTr("Cerrar sesión")
    icon.name: "log-out"
    accent: Theme.mutedTextColor
    busy: LoginSession.signingOut
    onClicked: LoginSession.signOut()
}
