import QtQuick
import Tavello
import Tavello.Account

/// The first screen: the ways into the program.
FocusScope {
    id: screen

    property alias email: state.email

    focus: true

    Component.onCompleted: Appearance.authScreenActive = true
    Component.onDestruction: Appearance.authScreenActive = false

    SignInScreenState {
        id: state
        onPasswordNeeded: email => password.ask(email)
    }
    PasswordSignInDialog {
        id: password
        onClosed: {
            if (screen.visible)
                address.forceActiveFocus();
        }
        onPasswordForgotten: email => state.recoverPassword(email)
        onConfirmationNeeded: email => state.verifyEmail(email)
    }

    /// The parts come in one after the other.
    component Part: Column {
        id: part

        property int order
        property real arrived

        width: parent?.width ?? 0
        opacity: arrived
        transform: Translate {
            y: 18 * (1 - part.arrived)
        }

        SequentialAnimation on arrived {
            PauseAnimation { duration: part.order * 90 }
            NumberAnimation { to: 1; duration: Theme.fadeIn; easing.type: Easing.OutCubic }
        }
    }

    SunPath {
        anchors.fill: parent
    }
    ScrollView {
        id: view

        anchors.fill: parent
        anchors.topMargin: bar.y + bar.height + 4
        maximumWidth: 360

        Item {
            width: parent.width
            height: Math.max(view.height, ways.height + 40)

            Column {
                id: ways

                y: Math.max(8, (parent.height - height) / 2 - 12)
                width: parent.width

                Part {
                    bottomPadding: 24

                    Label {
                        width: parent.width
                        text: qsTr("Continuar")
                        size: 38
                        weight: Font.Bold
                        font.letterSpacing: -1
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                        Accessible.role: Accessible.Heading
                    }
                }
                Part {
                    order: 1

                    ProviderButton {
                        text: qsTr("Continuar con Google")
                        kind: Button.Outlined
                        badge: GoogleBadge {}
                        visited: state.provider === "google"
                        enabled: state.provider === ""
                        onClicked: state.signInWith("google")
                    }
                    Item {
                        width: parent.width
                        height: state.apple === SignInScreenState.NotOffered ? 0 : apple.height + 10
                        clip: height < apple.height + 10

                        Behavior on height {
                            NumberAnimation { duration: 250; easing.type: Easing.OutCubic }
                        }
                        ProviderButton {
                            id: apple
                            y: 10
                            text: qsTr("Continuar con Apple")
                            accent: Theme.light ? "black" : "white"
                            badge: SvgIcon {
                                size: 20
                                name: "apple"
                                color: apple.contentColor
                            }
                            visited: state.provider === "apple"
                            enabled: state.provider === "" && state.apple === SignInScreenState.Offered
                            onClicked: state.signInWith("apple")
                            opacity: state.apple === SignInScreenState.Offered ? (state.provider === "" ? 1 : 0.45) : 0
                            visible: opacity > 0

                            Behavior on opacity {
                                NumberAnimation { duration: 250; easing.type: Easing.OutCubic }
                            }
                        }
                    }
                }
                Part {
                    order: 2
                    topPadding: 20
                    bottomPadding: 20

                    Item {
                        width: parent.width
                        height: or.height

                        Divider {
                            anchors.verticalCenter: parent.verticalCenter
                            width: or.x - 12
                        }
                        Label {
                            id: or
                            anchors.horizontalCenter: parent.horizontalCenter
                            text: qsTr("o")
                            size: 13
                            weight: Font.Medium
                            color: Theme.mutedTextColor
                        }
                        Divider {
                            x: or.x + or.width + 12
                            anchors.verticalCenter: parent.verticalCenter
                            width: parent.width - x
                        }
                    }
                }
                Part {
                    order: 2
                    spacing: 16

                    TextField {
                        id: address
                        width: parent.width
                        label: qsTr("Email")
                        placeholderText: qsTr("nombre@ejemplo.com")
                        iconName: "mail"
                        fieldHeight: 44
                        inputMethodHints: Qt.ImhEmailCharactersOnly
                        focus: true
                        text: state.email
                        refusal: state.action.problemOf("email")
                        onTextChanged: state.email = text
                        onAccepted: state.continueWithEmail()
                    }
                    Notice {
                        width: parent.width
                        visible: text !== ""
                        kind: Notice.Error
                        text: state.errorText
                    }
                    Notice {
                        width: parent.width
                        visible: state.provider !== ""
                        iconName: "external-link"
                        text: qsTr("Terminá de ingresar en tu navegador. Te esperamos acá.")
                    }
                    Button {
                        width: parent.width
                        implicitHeight: 44
                        text: qsTr("Iniciar sesión")
                        enabled: state.provider === ""
                        onClicked: state.continueWithEmail()
                    }
                }
                Part {
                    order: 3
                    topPadding: 16
                    spacing: 16

                    Label {
                        width: parent.width
                        text: qsTr("Al continuar, aceptás los Términos de uso y la Política de monitoreo y protección de contenido de Tavello.")
                        size: 12
                        weight: Font.Medium
                        color: Theme.mutedTextColor
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                    }
                    Button {
                        anchors.horizontalCenter: parent.horizontalCenter
                        kind: Button.Text
                        text: qsTr("Crear cuenta")
                        font.weight: Font.Bold
                        onClicked: state.createAccount()
                    }
                }
            }
        }
    }
    AccountBar {
        id: bar
    }
}
