import QtQuick
import Tavello
import Tavello.Account

/// Turns the forums' notices by e-mail on and off, and sends them to another address.
Column {
    id: panel

    /// Whether they may go to another address than the account's.
    property bool addressOffered: false

    width: parent?.width ?? 0
    spacing: 16

    ForumNoticeEmailPanelState {
        id: notices
    }

    SwitchRow {
        title: qsTr("Avisos por email")
        description: qsTr("Te escribimos cuando alguien responde en tus foros.")
        possible: notices.reading.loaded
        checked: notices.enabled
        saving: notices.busy
        onToggled: on => notices.turn(on)
    }
    Column {
        width: parent.width
        visible: panel.addressOffered && notices.reading.loaded
        spacing: 8

        Row {
            width: parent.width
            spacing: 12

            TextField {
                id: address
                width: Math.min(420, parent.width - (send.visible ? send.width + parent.spacing : 0))
                label: qsTr("Recibirlos en otro email")
                placeholderText: notices.loginEmail
                inputMethodHints: Qt.ImhEmailCharactersOnly
                readOnly: notices.busy || notices.pendingEmail !== ""
                text: notices.address
                refusal: notices.saving.problemOf("address")
                onTextEdited: notices.address = text
                onAccepted: {
                    if (notices.addressChanged)
                        notices.changeAddress();
                }
            }
            Button {
                id: send
                y: address.topInset
                visible: notices.addressChanged
                kind: Button.Tonal
                text: notices.address.trim() ? qsTr("Enviar código") : qsTr("Usar el de mi cuenta")
                busy: notices.busy
                onClicked: notices.changeAddress()
            }
        }
        Label {
            width: parent.width
            text: qsTr("Si lo dejás vacío, llegan a %1.").arg(notices.loginEmail)
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
    Column {
        width: parent.width
        visible: notices.pendingEmail !== ""
        spacing: 8

        Label {
            width: parent.width
            text: qsTr("Te mandamos un código de 6 dígitos a %1.").arg(notices.pendingEmail)
            size: 13
            wrapMode: Text.Wrap
        }
        Row {
            spacing: 12

            TextField {
                width: Theme.textSize(220)
                placeholderText: "000000"
                inputMethodHints: Qt.ImhDigitsOnly
                Accessible.name: qsTr("Código")
                readOnly: notices.busy
                text: notices.code
                refusal: notices.saving.problemOf("code")
                onTextEdited: notices.code = text
                onAccepted: notices.confirm()
                onVisibleChanged: {
                    if (visible)
                        forceActiveFocus();
                }
            }
            Button {
                text: qsTr("Confirmar")
                busy: notices.busy
                onClicked: notices.confirm()
            }
            Button {
                kind: Button.Text
                text: qsTr("Cancelar")
                waiting: notices.busy
                onClicked: notices.cancel()
            }
        }
    }
    Row {
        width: parent.width
        visible: notices.errorText !== ""
        spacing: 12

        Label {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - (retry.visible ? retry.width + parent.spacing : 0))
            text: notices.errorText
            size: 12
            color: Theme.errorTextColor
            wrapMode: Text.Wrap

            Spoken {}
        }
        Button {
            id: retry
            visible: !notices.reading.loaded
            kind: Button.Text
            size: 12
            text: qsTr("Reintentar")
            onClicked: notices.reload()
        }
    }
}
