pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// The institution's own copy of a student's personal data, and what the student has consented to.
Column {
    id: tab

    property alias profile: personal.profile
    readonly property institutionContact contact: personal.contact
    /// Until the page knows whose they are, there is nothing to look for.
    readonly property bool wanted: visible && profile.id !== ""

    component Line: Row {
        id: line

        property string label
        default property alias value: place.data

        width: parent?.width ?? 0

        Label {
            id: name
            width: Theme.textSize(170)
            text: line.label
            size: 13
            color: Theme.mutedTextColor
        }
        Item {
            id: place
            width: parent.width - name.width
            height: childrenRect.height
        }
    }
    component Consent: Line {
        id: consent

        property studentConsent given
        property string undecided

        Badge {
            visible: personal.consentsReading.loaded
            kind: "consent"
            code: consent.given.answer
            text: consent.given.answer === "" ? consent.undecided : [look.text, consent.given.timeText].filter(part => part).join(" · ")
        }
        Label {
            visible: !personal.consentsReading.loaded
            text: "—"
        }
    }

    width: parent?.width ?? 0
    spacing: 16
    onWantedChanged: Qt.callLater(read)

    function read() {
        if (wanted && !personal.reading.loaded)
            personal.reload();
    }

    StudentDataState {
        id: personal
    }
    Component {
        id: editor

        StudentDataEditDialog { student: personal }
    }
    LoadFailureNotice {
        reading: personal.reading
        onRetryRequested: personal.reload()
    }
    TabHeading {
        visible: personal.reading.loaded
        title: qsTr("Datos de la institución")

        Button {
            kind: Button.Outlined
            enabled: personal.consentsReading.loaded
            icon.name: "download"
            text: qsTr("Exportar CSV")
            onClicked: personal.exportCsv()
        }
        Button {
            icon.name: "pencil"
            text: qsTr("Editar")
            onClicked: Dialogs.showAppDialog(tab, editor, {})
        }
    }
    Card {
        width: parent.width
        visible: personal.reading.loaded

        Label {
            width: parent.width
            text: qsTr("Copia de tu institución (capturada en la primera compra o cargada por el personal). Editarla no modifica el perfil global de Tavello del alumno. La exportación nunca incluye datos biométricos.")
            size: 13
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }

        Repeater {
            model: [
                [qsTr("Nombre"), tab.contact.firstName],
                [qsTr("Apellido"), tab.contact.lastName],
                [qsTr("Email"), tab.contact.email],
                [qsTr("Teléfono de contacto"), tab.contact.phone],
                [qsTr("WhatsApp de contacto"), tab.contact.whatsappPhone && qsTr("%1  (declarado, no verificado)").arg(tab.contact.whatsappPhone)],
                [qsTr("Dirección"), tab.contact.address],
                [qsTr("Localidad"), tab.contact.city],
                [qsTr("Provincia"), tab.contact.province],
                [qsTr("Código postal"), tab.contact.postalCode],
                [qsTr("Identificación"), tab.contact.identificationNumber && (tab.contact.identificationType + " " + tab.contact.identificationNumber).trim()]
            ]
            delegate: Line {
                id: fact

                required property var modelData

                label: modelData[0]

                Label {
                    width: parent.width
                    text: fact.modelData[1] || qsTr("Sin cargar")
                    size: 13
                    weight: fact.modelData[1] ? Font.DemiBold : Font.Normal
                    font.italic: !fact.modelData[1]
                    color: fact.modelData[1] ? Theme.textColor : Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
            }
        }
    }
    Card {
        width: parent.width
        visible: personal.reading.loaded
        title: qsTr("Consentimientos")

        LoadFailureNotice {
            title: qsTr("No se pudieron leer los consentimientos")
            reading: personal.consentsReading
            onRetryRequested: personal.reloadConsents()
        }
        Consent {
            label: qsTr("Tratamiento de datos")
            given: personal.dataConsent
            undecided: qsTr("Sin registro")
        }
        Consent {
            label: qsTr("Marketing")
            given: personal.marketingConsent
            undecided: qsTr("Sin decisión registrada")
        }
    }
}
