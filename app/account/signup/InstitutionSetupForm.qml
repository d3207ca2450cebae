pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Asks for what a new institution needs.
AccountPage {
    id: screen

    property alias onboarding: form.onboarding
    /// Whether a form that is left for later is offered again at the next sign-in.
    property bool comesAgain: true

    function leave() {
        if (onboarding)
            Navigator.replaceAll("HomeShellScreen.qml");
        else
            Navigator.pop();
    }

    maximumWidth: 560

    InstitutionSetupFormState {
        id: form
    }
    LeaveQuestion {
        id: typed
        unsaved: form.begun && !form.created
    }

    component SetupField: TextField {
        id: setupField

        required property int field

        width: parent?.width ?? 0
        errorText: form.checked ? form.problem(field, text) : ""
        onTextChanged: form.write(field, text)

        Connections {
            target: form

            function onIncomplete(field: int) {
                if (field === setupField.field)
                    setupField.forceActiveFocus();
            }
        }
    }
    component Heading: Label {
        topPadding: 8
        size: 13
        weight: Font.Bold
        color: Theme.mutedTextColor
        Accessible.role: Accessible.Heading
    }
    component Pair: Row {
        readonly property real half: (width - spacing) / 2

        width: parent?.width ?? 0
        spacing: 12
    }

    PageTitle {
        text: qsTr("Datos de tu organización")
        subtitle: qsTr("Con esto creamos tu institución y te dejamos a cargo.")
        bottomPadding: 24
    }
    Card {
        width: parent.width
        padding: 28

        Column {
            width: parent.width
            spacing: 14
            enabled: !form.action.busy && !form.created

            Heading {
                topPadding: 0
                text: qsTr("Identidad")
            }
            SetupField {
                field: InstitutionSetupFormState.Name
                focus: true
                label: qsTr("Nombre comercial")
                placeholderText: qsTr("Ej. Academia del Puerto")
            }
            SetupField {
                field: InstitutionSetupFormState.LegalName
                label: qsTr("Razón social")
                placeholderText: qsTr("Ej. Academia del Puerto S.A.")
                helpText: qsTr("Si trabajás por tu cuenta, poné tu nombre completo.")
            }
            Pair {
                id: place

                SetupField {
                    width: place.half
                    field: InstitutionSetupFormState.TaxId
                    label: qsTr("ID fiscal")
                    placeholderText: "CUIT / RUT / EIN"
                }
                SetupField {
                    width: place.half
                    field: InstitutionSetupFormState.Country
                    label: qsTr("País")
                    placeholderText: qsTr("Ej. Argentina")
                }
            }
            SetupField {
                field: InstitutionSetupFormState.Address
                label: qsTr("Dirección")
                placeholderText: qsTr("Calle, número, ciudad")
            }
            Heading {
                text: qsTr("Responsable")
            }
            Pair {
                id: person

                SetupField {
                    width: person.half
                    field: InstitutionSetupFormState.ResponsibleName
                    label: qsTr("Nombre del responsable")
                    placeholderText: qsTr("Nombre y apellido")
                }
                SetupField {
                    width: person.half
                    field: InstitutionSetupFormState.ResponsibleId
                    label: qsTr("ID del responsable")
                    placeholderText: qsTr("DNI / Pasaporte")
                }
            }
            Heading {
                text: qsTr("Contacto")
            }
            SetupField {
                field: InstitutionSetupFormState.Email
                label: qsTr("Email de contacto")
                placeholderText: qsTr("contacto@ejemplo.com")
                inputMethodHints: Qt.ImhEmailCharactersOnly
            }
            Pair {
                id: contact

                SetupField {
                    width: contact.half
                    field: InstitutionSetupFormState.Phone
                    label: qsTr("Teléfono")
                    placeholderText: "+54 9 11 5555 0100"
                    inputMethodHints: Qt.ImhDialableCharactersOnly
                }
                SetupField {
                    width: contact.half
                    field: InstitutionSetupFormState.Website
                    label: qsTr("Sitio web (opcional)")
                    placeholderText: qsTr("https://ejemplo.com")
                    inputMethodHints: Qt.ImhUrlCharactersOnly
                }
            }
            Divider {}
            ConsentLine {
                text: form.termsText + " %1"
                linkText: qsTr("Leer los Términos de uso")
                document: "platform_terms"
                checked: form.termsAccepted
                onToggled: checked => form.termsAccepted = checked
            }
        }
        Notice {
            visible: text !== ""
            kind: Notice.Error
            text: form.action.failure
        }
        Item {
            width: parent.width
            height: create.height + 8

            Button {
                anchors.right: create.left
                anchors.bottom: parent.bottom
                anchors.rightMargin: 8
                kind: Button.Text
                implicitHeight: 44
                accent: Theme.mutedTextColor
                text: screen.onboarding ? qsTr("Ahora no") : qsTr("Cancelar")
                waiting: form.action.busy
                onClicked: typed.unsaved ? typed.ask(() => screen.leave()) : screen.leave()
            }
            Button {
                id: create
                anchors.right: parent.right
                anchors.bottom: parent.bottom
                implicitHeight: 44
                text: qsTr("Crear organización")
                busy: form.action.busy
                onClicked: form.submit()
            }
        }
        Label {
            width: parent.width
            visible: screen.onboarding && screen.comesAgain
            text: qsTr("Podés completarlo después: tu cuenta queda creada y te lo volvemos a pedir al entrar.")
            size: 12
            color: Theme.mutedTextColor
            horizontalAlignment: Text.AlignRight
            wrapMode: Text.Wrap
        }
    }
}
