import QtQuick
import Tavello
import Tavello.Account

/// Makes an account. Opened from an invitation's link it has no page below it.
AccountPage {
    id: screen

    property SignUpScreenState form: SignUpScreenState {}
    property string invitationToken

    hasBack: invitationToken === ""
    backEnabled: !form.action.busy || form.provider !== ""
    onBack: Navigator.pop()

    Component.onCompleted: {
        Appearance.authScreenActive = true;
        form.findInvitation(invitationToken);
    }
    Component.onDestruction: Appearance.authScreenActive = false

    Connections {
        target: screen.form

        function onCaptchaNeeded() {
            captcha.open();
        }
    }
    CaptchaDialog {
        id: captcha
        onFinished: token => {
            screen.forceActiveFocus(); // the dialog's web page takes the keyboard along
            screen.form.captchaFinished(token);
        }
    }

    component Gap: Item {
        width: 1
        height: 20
    }

    PageTitle {
        text: qsTr("Crear cuenta")
        subtitle: qsTr("Registrate para comenzar")
        bottomPadding: 28
    }
    InvitationNotice {
        status: screen.form.invitationStatus
        institutionName: screen.form.invitation.institutionName
    }
    Column {
        width: parent.width
        spacing: 4
        enabled: !screen.form.action.busy

        ConsentLine {
            focus: true
            text: qsTr("Leí y acepto los %1.")
            linkText: qsTr("Términos de uso")
            document: "platform_terms"
            checked: screen.form.termsAccepted
            onToggled: checked => screen.form.termsAccepted = checked
        }
        ConsentLine {
            text: qsTr("Leí la %1 y entiendo cómo se tratan mis datos.")
            linkText: qsTr("Política de privacidad")
            document: "privacy_policy"
            checked: screen.form.privacyRead
            onToggled: checked => screen.form.privacyRead = checked
        }
    }
    Gap {}
    Column {
        width: parent.width
        spacing: 10

        ProviderButton {
            text: qsTr("Registrarse con Google")
            kind: Button.Outlined
            badge: GoogleBadge {}
            visited: screen.form.provider === "google"
            enabled: !screen.form.action.busy
            onClicked: screen.form.signUpWith("google")
        }
        ProviderButton {
            id: apple
            visible: screen.form.appleOffered
            text: qsTr("Registrarse con Apple")
            accent: Theme.light ? "black" : "white"
            badge: SvgIcon {
                size: 20
                name: "apple"
                color: apple.contentColor
            }
            visited: screen.form.provider === "apple"
            enabled: !screen.form.action.busy
            onClicked: screen.form.signUpWith("apple")
        }
        Notice {
            width: parent.width
            visible: text !== ""
            kind: Notice.Error
            text: screen.form.providerErrorText
        }
        Notice {
            width: parent.width
            visible: screen.form.provider !== ""
            iconName: "external-link"
            text: qsTr("Terminá de registrarte en tu navegador. Te esperamos acá.")
        }
        Label {
            width: parent.width
            visible: screen.form.invitation.email !== ""
            text: qsTr("Para vincular la invitación de %1, registrate con %2.").arg(screen.form.invitation.institutionName).arg(screen.form.invitation.email)
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Gap {}
    LabelledDivider {
        text: qsTr("o")
    }
    Gap {}
    Column {
        width: parent.width
        spacing: 16
        enabled: !screen.form.action.busy

        PersonNameFields {
            firstName: screen.form.firstName
            lastName: screen.form.lastName
            onFirstNameChanged: screen.form.firstName = firstName
            onLastNameChanged: screen.form.lastName = lastName
        }
        Column {
            width: parent.width
            spacing: 6

            Label {
                text: qsTr("Fecha de nacimiento")
                size: 13
                weight: Font.Medium
            }
            BirthDateSelector {
                day: screen.form.birthDay
                month: screen.form.birthMonth
                year: screen.form.birthYear
                onEdited: (day, month, year) => {
                    screen.form.birthDay = day;
                    screen.form.birthMonth = month;
                    screen.form.birthYear = year;
                }
            }
            Label {
                width: parent.width
                text: qsTr("Tenés que ser mayor de 18 años para crear una cuenta.")
                size: 12
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        TextField {
            width: parent.width
            label: qsTr("Email")
            placeholderText: qsTr("nombre@ejemplo.com")
            iconName: readOnly ? "lock" : "mail"
            inputMethodHints: Qt.ImhEmailCharactersOnly
            readOnly: screen.form.invitation.email !== ""
            helpText: readOnly ? qsTr("Email de la invitación — no editable.") : ""
            text: screen.form.email
            refusal: screen.form.action.problemOf("email")
            onTextChanged: screen.form.email = text
        }
        Column {
            width: parent.width
            spacing: 10

            TextField {
                width: parent.width
                label: qsTr("Contraseña")
                placeholderText: "••••••••"
                iconName: "lock"
                password: true
                text: screen.form.password
                refusal: screen.form.action.problemOf("password")
                onTextChanged: screen.form.password = text
            }
            PasswordRuleChecklist {
                password: screen.form.password
            }
        }
        TextField {
            width: parent.width
            label: qsTr("Confirmar contraseña")
            placeholderText: "••••••••"
            iconName: "lock"
            password: true
            text: screen.form.repeated
            refusal: screen.form.action.problemOf("repeated")
            onTextChanged: screen.form.repeated = text
            onAccepted: screen.form.submit()
        }
    }
    Gap {}
    Column {
        width: parent.width
        spacing: 16

        Notice {
            width: parent.width
            visible: text !== ""
            kind: Notice.Error
            text: screen.form.errorText
        }
        Button {
            width: parent.width
            implicitHeight: 44
            text: qsTr("Crear cuenta")
            busy: screen.form.action.busy && screen.form.provider === ""
            waiting: busy || screen.form.action.busy
            onClicked: screen.form.submit()
        }
        SignInLink { email: screen.form.email }
    }
}
