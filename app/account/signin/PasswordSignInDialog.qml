import QtQuick
import Tavello
import Tavello.Account

/// Takes the password of an address, then signs in.
Dialog {
    id: dialog

    signal passwordForgotten(email: string)
    signal confirmationNeeded(email: string)

    function ask(email: string) {
        form.start(email);
        open();
    }

    title: qsTr("Iniciar sesión")
    text: form.email
    rejectText: ""
    bottomPadding: 0
    barrierColor: "#33000000"
    onAboutToShow: ModalTint.opened(dialog, barrierColor)
    onAboutToHide: ModalTint.closed(dialog)
    onClosed: form.stop()

    PasswordSignInDialogState {
        id: form
        onSignedIn: dialog.close()
        onConfirmationNeeded: {
            const email = form.email;
            dialog.close();
            dialog.confirmationNeeded(email);
        }
    }

    TextField {
        width: parent.width
        label: qsTr("Contraseña")
        placeholderText: "••••••••"
        iconName: "lock"
        password: true
        readOnly: form.captchaShown
        // Whatever button of the check was pressed last is gone with it.
        onReadOnlyChanged: {
            if (!readOnly && dialog.opened)
                forceActiveFocus();
        }
        text: form.password
        onTextChanged: form.password = text
        onAccepted: form.submit()
    }
    Item {
        width: parent.width
        height: Math.max(remember.height, forgotten.height)

        CheckBox {
            id: remember
            anchors.verticalCenter: parent.verticalCenter
            text: qsTr("Recordarme")
            size: 13
            checked: form.remember
            onToggled: form.remember = checked
        }
        Button {
            id: forgotten
            anchors.right: parent.right
            anchors.rightMargin: -horizontalPadding
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - remember.width + horizontalPadding)
            horizontalPadding: 4
            kind: Button.Text
            size: 13
            text: qsTr("¿Olvidaste tu contraseña?")
            onClicked: {
                const email = form.email;
                dialog.close();
                dialog.passwordForgotten(email);
            }
        }
    }
    Item {
        width: parent.width
        height: form.captchaShown ? proof.height : 0
        visible: form.captchaShown || height > 0
        clip: true

        Behavior on height {
            NumberAnimation { duration: Theme.slow; easing.type: Easing.OutCubic }
        }
        Rectangle {
            id: proof
            width: parent.width
            height: proofColumn.height + 22
            radius: Theme.radius
            color: Theme.mutedSurfaceColor
            border.width: 1
            border.color: Theme.outlineColor
            opacity: form.captchaShown ? 1 : 0

            Behavior on opacity {
                NumberAnimation { duration: 220 }
            }
            Column {
                id: proofColumn
                x: 12
                y: 10
                width: parent.width - 24
                spacing: 8

                Item {
                    width: parent.width
                    height: Math.max(reason.height, cancel.height)

                    SvgIcon {
                        anchors.verticalCenter: parent.verticalCenter
                        size: 16
                        name: "shield"
                        color: Theme.mutedTextColor
                    }
                    Label {
                        id: reason
                        x: 24
                        anchors.verticalCenter: parent.verticalCenter
                        width: parent.width - x - cancel.width
                        text: qsTr("Un segundo: comprobamos que no sos un robot.")
                        size: 12
                        weight: Font.Medium
                        color: Theme.mutedTextColor
                        wrapMode: Text.Wrap
                    }
                    Button {
                        id: cancel
                        anchors.right: parent.right
                        anchors.rightMargin: -8
                        anchors.verticalCenter: parent.verticalCenter
                        kind: Button.Text
                        size: 12
                        text: qsTr("Cancelar")
                        waiting: form.reading.busy
                        onClicked: form.cancelCaptcha()
                    }
                }
                Loader {
                    width: parent.width
                    active: form.captchaShown
                    sourceComponent: CaptchaCheck {
                        onFinished: token => form.signIn(token)
                    }
                }
            }
        }
    }
    Notice {
        width: parent.width
        visible: text !== ""
        kind: Notice.Error
        text: form.reading.failure
    }
    Button {
        width: parent.width
        implicitHeight: 44
        text: qsTr("Iniciar sesión")
        busy: form.captchaShown
        onClicked: form.submit()
    }
}
