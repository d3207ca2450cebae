import QtQuick
import Tavello
import Tavello.Account

/// Shows the code that an authenticator app scans, and lets the app prove itself. Ends with verified() or rejected().
Dialog {
    id: dialog

    required property TwoStepVerificationSectionState section

    signal verified

    title: qsTr("Activar verificación en dos pasos")
    iconName: "shield-check"
    acceptText: qsTr("Activar")
    dismissible: false
    closeOnAccept: false
    maximumWidth: 560
    busy: check.busy
    onAccepted: check.verify(code.text)

    component Step: Column {
        id: step

        property string title
        property string text

        width: parent?.width
        spacing: 4

        Label {
            width: parent.width
            visible: text !== ""
            text: step.title
            weight: Font.DemiBold
            wrapMode: Text.Wrap
        }
        Label {
            width: parent.width
            text: step.text
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }

    AuthenticatorCode {
        id: check
        factorId: dialog.section.newFactorId
        onVerified: {
            dialog.close();
            dialog.verified();
        }
    }
    Step {
        title: qsTr("1. Escaneá el código")
        text: qsTr("Escaneá el código con Duo Mobile, Google Authenticator o Microsoft Authenticator.")
    }
    Rectangle {
        anchors.horizontalCenter: parent?.horizontalCenter
        width: 220
        height: 220
        radius: Theme.radius
        color: "white"
        border.color: Theme.outlineColor

        Image {
            anchors.centerIn: parent
            width: 196
            height: 196
            sourceSize: Qt.size(width * Screen.devicePixelRatio, height * Screen.devicePixelRatio)
            source: dialog.section.qrCode
            cache: false
            Accessible.role: Accessible.Graphic
            Accessible.name: qsTr("Código QR para tu app de autenticación")
        }
    }
    Step {
        text: qsTr("¿No podés escanearlo? Ingresá esta clave a mano:")
    }
    Rectangle {
        width: parent?.width
        height: Math.max(secret.implicitHeight + 20, copy.height + 8)
        radius: Theme.radius
        color: Theme.accentFillColor

        FocusRing {
            control: secret
        }
        SelectableText {
            id: secret
            x: 14
            anchors.verticalCenter: parent.verticalCenter
            width: copy.x - x - 8
            text: dialog.section.groupedSecret
            font.family: Theme.monospaceFamily
            font.letterSpacing: 1
            activeFocusOnTab: true
            Accessible.role: Accessible.EditableText
            Accessible.readOnly: true
            Accessible.name: qsTr("Clave")
        }
        IconButton {
            id: copy

            property bool done: false

            anchors.right: parent.right
            anchors.rightMargin: 6
            anchors.verticalCenter: parent.verticalCenter
            icon.name: done ? "check" : "copy"
            text: done ? qsTr("Copiada") : qsTr("Copiar clave")
            color: done ? Theme.successTextColor : Theme.mutedTextColor
            onClicked: {
                dialog.section.copySecret();
                done = true;
            }
        }
    }
    Step {
        title: qsTr("2. Ingresá el código")
        text: qsTr("Escribí el código de 6 dígitos que muestra la app.")
    }
    AuthenticatorCodeField {
        id: code
        width: parent?.width
        check: check
    }
}
