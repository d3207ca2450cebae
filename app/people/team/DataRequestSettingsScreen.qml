pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// What the institution's buyers are asked for.
Page {
    id: page

    readonly property var fields: [
        {key: "identification", title: qsTr("Identificación"), help: qsTr("DNI, pasaporte o documento de identidad del país, tipo y número.")},
        {key: "address", title: qsTr("Dirección"), help: qsTr("Calle y número.")},
        {key: "city", title: qsTr("Localidad"), help: ""},
        {key: "province", title: qsTr("Provincia"), help: ""},
        {key: "postal_code", title: qsTr("Código postal"), help: ""},
        {key: "whatsapp", title: qsTr("WhatsApp de contacto"), help: qsTr("Se guarda como dato de contacto declarado. NO se verifica (eso requiere la API de WhatsApp Business).")}
    ]

    title: qsTr("Solicitud de datos")
    subtitle: qsTr("Qué datos exige tu institución al alumno. Se piden una sola vez, en su primera compra; quien ya compró antes no queda bloqueado.")
    maximumWidth: 720
    reading: settings.reading
    failureTitle: qsTr("No se pudo cargar la configuración.")
    onRetryRequested: settings.reload()
    above: Notice {
        kind: Notice.Warning
        text: qsTr("Cada campo obligatorio agrega fricción al checkout y reduce la conversión. Pedí solo lo que tu institución realmente necesita.")
    }

    DataRequestSettingsState {
        id: settings
    }
    Card {
        width: parent.width
        title: qsTr("Siempre obligatorios")
        subtitle: qsTr("Estos datos se piden siempre y no se pueden desactivar. Nombre, apellido y email salen de la cuenta del alumno; el teléfono de contacto (el real, donde se comunica la persona) se pide si falta.")

        Repeater {
            model: [["user", qsTr("Nombre")], ["user", qsTr("Apellido")], ["mail", qsTr("Email")], ["phone", qsTr("Teléfono de contacto")]]

            Item {
                id: fixed

                required property var modelData

                width: parent?.width ?? 0
                height: Math.max(28, name.height)

                SvgIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    size: 18
                    name: fixed.modelData[0]
                    color: Theme.mutedTextColor
                }
                Label {
                    id: name
                    x: 30
                    anchors.verticalCenter: parent.verticalCenter
                    text: fixed.modelData[1]
                }
                MetaItem {
                    anchors.right: parent.right
                    anchors.verticalCenter: parent.verticalCenter
                    iconName: "lock"
                    text: qsTr("Obligatorio")
                }
            }
        }
    }
    Notice {
        visible: settings.ambiguous
        title: qsTr("Los demás datos no se pueden cambiar desde tu cuenta")
        text: qsTr("Trabajás en la administración de varias instituciones, y este ajuste solo se puede cambiar con una cuenta que administre únicamente %1.").arg(InstitutionContextStore.current.name)
    }
    Card {
        width: parent.width
        visible: !settings.ambiguous
        title: qsTr("Configurables")
        subtitle: qsTr("Se piden en la primera compra junto con el consentimiento de tratamiento de datos. Los datos quedan en la base de TU institución — no modifican el perfil global de Tavello del alumno.")
        spacing: 16

        Repeater {
            model: page.fields

            SwitchRow {
                required property var modelData

                title: modelData.title
                description: modelData.help
                checked: settings.requirements[modelData.key] === true
                onToggled: on => settings.toggle(modelData.key, on)
            }
        }
        Divider {}
        SwitchRow {
            title: qsTr("Selfie (foto de rostro)")
            badge: qsTr("Pronto")
            description: qsTr("Dato BIOMÉTRICO: se guardaría en el almacenamiento de tu institución, consumiendo tu cuota, visible para los admins del panel y conservada hasta que la institución la borre. No disponible todavía: requiere almacenamiento de archivos por institución, infraestructura que Tavello aún no tiene. Su creación es una decisión aparte.")
            possible: false
        }
    }
}
