pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The form in which an institution decides what students get for completing a product. The dialog around it saves.
Column {
    id: form

    property alias kind: certificate.kind
    property alias productId: certificate.productId
    readonly property bool editable: certificate.reading.loaded && !certificate.closed
    readonly property bool unsaved: certificate.unsaved
    readonly property action saving: certificate.saving
    readonly property string what: kind === "course" ? qsTr("este curso") : kind === "program" ? qsTr("este programa") : qsTr("este bundle")
    readonly property certificateIssuer chosen: certificate.issuers[certificate.issuer] ?? nobody
    property certificateIssuer nobody
    readonly property string usualText: qsTr("Certificado oficial emitido por %1 a través de %2, %3.").arg(chosen.company).arg(certificate.institutionName).arg(chosen.kind)

    function save() {
        certificate.save();
    }

    width: parent?.width ?? 0
    spacing: 16
    Component.onCompleted: certificate.load()

    ProductCertificateState {
        id: certificate
    }
    LoadFailureNotice {
        width: parent.width
        title: qsTr("No se pudo cargar el certificado.")
        reading: certificate.reading
        onRetryRequested: certificate.load()
    }
    SkeletonListRows {
        visible: !certificate.reading.loaded && certificate.reading.busy
        count: 3
        rowHeight: 48
    }
    Label {
        width: parent.width
        visible: certificate.closed
        text: qsTr("El certificado de %1 lo configura la institución (administración o coordinación).").arg(form.what)
        wrapMode: Text.Wrap
    }
    Column {
        width: parent.width
        visible: form.editable
        enabled: !certificate.saving.busy
        spacing: 16

        Label {
            width: parent.width
            text: qsTr("Qué recibe el alumno al completar %1. Mientras cursa, lo ve en gris en Certificados con lo que le falta.").arg(form.what)
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        OptionGroup {
            title: qsTr("Certificado")
            value: certificate.mode
            options: [
                ["none", qsTr("Sin certificado"), ""],
                ["platform", qsTr("Lo emite la plataforma"), qsTr("Con la plantilla de la institución y código de verificación.")],
                ["external", qsTr("Lo emite otra entidad"), qsTr("Al cumplir, el alumno recibe las instrucciones o la web donde sacarlo.")]
            ]
            onChosen: value => certificate.mode = value
        }
        Notice {
            width: parent.width
            visible: certificate.mode === "platform" && !certificate.hasTemplate && !warnings.visible
            text: qsTr("La institución no cargó su plantilla de certificado (Certificados › Plantilla).")
        }
        Column {
            width: parent.width
            visible: certificate.mode === "external"
            spacing: 16

            TextField {
                width: parent.width
                label: qsTr("Web donde se descarga (opcional)")
                placeholderText: "https://…"
                inputMethodHints: Qt.ImhUrlCharactersOnly
                text: certificate.url
                onTextEdited: certificate.url = text
            }
            TextArea {
                width: parent.width
                label: qsTr("Instrucciones (opcional, hasta 500 caracteres)")
                placeholderText: qsTr("Ej.: ingresá a la web con tu email y descargalo desde Mis certificados.")
                maximumLines: 4
                maximumLength: 500
                text: certificate.instructions
                onTextEdited: certificate.instructions = text
            }
            LoadFailureNotice {
                width: parent.width
                title: qsTr("No se pudieron leer los entes certificadores")
                reading: certificate.issuerReading
                onRetryRequested: certificate.loadIssuers()
            }
            Notice {
                width: parent.width
                visible: certificate.hasIssuers && certificate.issuers.length === 0
                text: qsTr("La institución no cargó acreditaciones. Se cargan en Configuración › Acreditaciones (por ejemplo, Autodesk · Authorized Training Center).")
            }
            ComboBox {
                width: parent.width
                visible: certificate.issuers.length > 0
                label: qsTr("Ente certificador (opcional)")
                model: [qsTr("Sin ente certificador")].concat(certificate.issuers.map(issuer =>
                    issuer.verified ? issuer.company + " · " + issuer.kind : qsTr("%1 · %2 (sin verificar)").arg(issuer.company).arg(issuer.kind)))
                currentIndex: certificate.issuer + 1
                onActivated: index => certificate.issuer = index - 1
            }
            Column {
                width: parent.width
                visible: certificate.issuer >= 0
                spacing: 12

                TextField {
                    width: parent.width
                    label: qsTr("Texto que ve el alumno (opcional)")
                    placeholderText: form.usualText
                    maximumLength: 200
                    text: certificate.issuerText
                    onTextEdited: certificate.issuerText = text
                }
                Notice {
                    width: parent.width
                    visible: !form.chosen.verified
                    text: qsTr("Esta acreditación todavía no está verificada: el alumno ve el texto, sin el logo.")
                }
                Card {
                    width: parent.width

                    Row {
                        width: parent.width
                        spacing: 16

                        Label {
                            width: parent.width - (logo.visible ? logo.width + 16 : 0)
                            anchors.verticalCenter: parent.verticalCenter
                            text: certificate.issuerText.trim() || form.usualText
                            wrapMode: Text.Wrap
                        }
                        NetworkImage {
                            id: logo
                            width: 96
                            height: 30
                            anchors.verticalCenter: parent.verticalCenter
                            visible: form.chosen.verified && source.toString() !== ""
                            fit: NetworkImage.Contain
                            source: !Theme.light && form.chosen.darkLogoUrl || form.chosen.lightLogoUrl
                        }
                    }
                }
            }
        }
        OptionGroup {
            visible: certificate.mode !== "none" && form.kind === "course"
            title: qsTr("Cuándo se otorga")
            value: certificate.criterion
            options: [
                ["tps", qsTr("Al aprobar todos los TP obligatorios"), certificate.requiredAssignments > 0
                    ? qsTr("Este curso tiene %n TP obligatorios.", "", certificate.requiredAssignments)
                    : qsTr("Este curso no tiene TP obligatorios. Marcalos en el constructor (cada TP › Obligatorio).")],
                ["completion", qsTr("Al terminar el curso"), qsTr("Todos los pasos requeridos (los videos con visionado real) y los TP obligatorios aprobados.")]
            ]
            onChosen: value => certificate.criterion = value
        }
        Column {
            width: parent.width
            visible: certificate.mode !== "none" && form.kind !== "course"
            spacing: 6

            Label {
                text: qsTr("Cuándo se otorga")
                size: 13
                weight: Font.DemiBold
            }
            Label {
                width: parent.width
                text: form.kind === "program" ? qsTr("Cuando el alumno cumple el criterio de cada curso del programa. Un curso sin certificado propio cuenta al terminarlo.")
                    : qsTr("Cuando el alumno completa cada curso y cada programa del bundle. Un curso sin certificado propio cuenta al terminarlo.")
                wrapMode: Text.Wrap
            }
        }
        Notice {
            id: warnings
            width: parent.width
            visible: text !== "" && !certificate.unsaved
            kind: Notice.Warning
            text: certificate.warnings
        }
    }
}
