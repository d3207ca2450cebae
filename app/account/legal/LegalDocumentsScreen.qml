pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Has the person read and accept one legal document after the other.
FocusScope {
    id: screen

    required property LegalDocumentsGateState gate
    readonly property legalDocument document: gate.documents[gate.index]
    readonly property string acceptText: ({
            platform_terms: qsTr("Leí y acepto los Términos de uso."),
            privacy_policy: qsTr("Leí la Política de privacidad y entiendo cómo se tratan mis datos."),
            monitoring_policy: qsTr("Leí y acepto la Política de monitoreo.")
        })[document.type] ?? qsTr("Leí y acepto este documento.")

    Item {
        id: column

        anchors.horizontalCenter: parent.horizontalCenter
        y: 24
        width: Math.min(820, parent.width - 48)
        height: parent.height - 48

        Column {
            id: header

            width: parent.width
            spacing: 6

            Label {
                width: parent.width
                text: qsTr("Antes de continuar")
                size: 24
                weight: Font.Bold
                font.letterSpacing: -0.4
                Accessible.role: Accessible.Heading
            }
            Label {
                width: Math.min(parent.width, Theme.textSize(640))
                text: qsTr("Para usar Tavello tenés que leer y aceptar estos documentos. Podés descargar cada uno en PDF y, al aceptar, te mandamos una copia a tu email.")
                size: 13
                color: Theme.mutedTextColor
                lineHeight: 1.35
                wrapMode: Text.Wrap
            }
        }
        Item {
            id: titleRow

            anchors.top: header.bottom
            anchors.topMargin: 18
            width: parent.width
            height: Math.max(title.height, copy.height)

            Label {
                id: title
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - position.width - copy.width - 24
                text: screen.document.title
                size: 16
                weight: Font.Bold
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            Label {
                id: position
                anchors.right: copy.left
                anchors.rightMargin: 8
                anchors.verticalCenter: parent.verticalCenter
                text: "v" + screen.document.version + " · " + (screen.gate.index + 1) + " / " + screen.gate.documents.length
                size: 12
                color: Theme.mutedTextColor
            }
            LegalCopyButton {
                id: copy
                anchors.right: parent.right
                anchors.rightMargin: -rightPadding
                anchors.verticalCenter: parent.verticalCenter
                document: screen.document
                enabled: !screen.gate.recording.busy
            }
        }
        Label {
            id: languageNote
            anchors.top: titleRow.bottom
            width: parent.width
            height: visible ? implicitHeight : 0
            visible: screen.document.language !== AppLocaleController.language
            text: qsTr("Este documento todavía no está en tu idioma: se muestra en inglés.")
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        // Each has a sheet of its own, so that it begins at its top.
        Repeater {
            model: screen.gate.documents

            LegalDocumentPage {
                id: page

                required property legalDocument modelData
                required property int index

                document: modelData
                anchors.top: languageNote.bottom
                anchors.topMargin: 10
                anchors.bottom: footer.top
                anchors.bottomMargin: 12
                width: column.width
                visible: index === screen.gate.index
                Accessible.ignored: !visible
                Component.onCompleted: focus = index === screen.gate.index
                onVisibleChanged: {
                    if (visible)
                        forceActiveFocus();
                }

                // The text has its place only after the first frames.
                Timer {
                    running: page.visible && page.atEnd && !screen.gate.read
                    interval: 150
                    onTriggered: screen.gate.markRead()
                }
            }
        }
        Column {
            id: footer

            anchors.bottom: parent.bottom
            width: parent.width
            spacing: 8

            CheckBox {
                width: parent.width
                text: screen.acceptText
                checked: screen.gate.accepted
                enabled: screen.gate.read && !screen.gate.recording.busy
                onToggled: screen.gate.setAccepted(checked)
            }
            ErrorLine {
                text: screen.gate.recording.failure
            }
            Item {
                width: parent.width
                height: next.height

                Button {
                    id: next
                    anchors.right: parent.right
                    text: screen.gate.last ? qsTr("Aceptar y continuar") : qsTr("Siguiente")
                    enabled: screen.gate.accepted && !LoginSession.signingOut
                    busy: screen.gate.recording.busy
                    onClicked: screen.gate.proceed()
                }
                SignOutButton {
                    id: signOut
                    x: -leftPadding
                    enabled: !screen.gate.recording.busy
                }
                Label {
                    anchors.left: signOut.right
                    anchors.right: next.left
                    anchors.rightMargin: 16
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !screen.gate.read
                    text: qsTr("Leé el documento hasta el final para poder aceptarlo.")
                    size: 12
                    color: Theme.mutedTextColor
                    horizontalAlignment: Text.AlignRight
                    wrapMode: Text.Wrap
                }
            }
        }
    }
}
