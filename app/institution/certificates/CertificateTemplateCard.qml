pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// The picture that the institution's certificates have behind them, and the ways to change it.
Card {
    id: card

    readonly property bool wide: width > 640

    width: parent?.width ?? 0

    function askToRemove() {
        Dialogs.ask(card, {
            title: qsTr("Quitar plantilla"),
            text: qsTr("Los próximos certificados salen con un diseño simple y el nombre de la institución. Los ya emitidos no cambian. Para volver a usar esta plantilla vas a tener que subirla de nuevo."),
            acceptText: qsTr("Quitar"),
            danger: true,
            progress: Qt.binding(() => design.removing)
        }, () => design.remove());
    }

    CertificateTemplateState {
        id: design
    }
    LoadFailureNotice {
        title: qsTr("No se pudo leer la plantilla")
        reading: design.reading
        onRetryRequested: design.reload()
    }
    Grid {
        width: parent.width
        columns: card.wide ? 2 : 1
        spacing: 20

        Rectangle {
            id: preview
            width: 176
            height: width * 210 / 297
            radius: Theme.radius
            color: Theme.fieldFillColor
            border.color: Theme.borderColor

            SizedNetworkImage {
                anchors.fill: parent
                radius: preview.radius
                source: design.url

                Column {
                    anchors.centerIn: parent
                    visible: design.reading.loaded
                    spacing: 8

                    SvgIcon { anchors.horizontalCenter: parent.horizontalCenter; size: 24; name: "image"; color: Theme.mutedTextColor }
                    Label { text: design.url ? qsTr("No se pudo cargar") : qsTr("Sin plantilla"); size: 13; color: Theme.mutedTextColor }
                }
            }
            BusyIndicator {
                anchors.centerIn: parent
                visible: design.reading.busy && !design.reading.loaded
            }
        }
        Column {
            width: card.wide ? parent.width - preview.width - parent.spacing : parent.width
            spacing: 8

            Item {
                width: parent.width
                height: Math.max(name.height, ways.height)

                Label {
                    id: name
                    height: 36
                    verticalAlignment: Text.AlignVCenter
                    text: qsTr("Plantilla")
                    size: 16
                    weight: Font.Bold
                    Accessible.role: Accessible.Heading
                }
                Flow {
                    id: ways
                    x: name.width + 16
                    width: parent.width - x
                    layoutDirection: Qt.RightToLeft
                    spacing: 4

                    Button {
                        kind: Button.Outlined
                        size: 13
                        enabled: design.reading.loaded
                        busy: design.changing.busy
                        icon.name: "upload"
                        text: design.url ? qsTr("Reemplazar") : qsTr("Subir plantilla")
                        onClicked: design.replace()
                    }
                    Button {
                        kind: Button.Text
                        size: 13
                        enabled: design.reading.loaded
                        waiting: design.changing.busy
                        icon.name: "download"
                        text: qsTr("PDF de ejemplo")
                        onClicked: design.saveSample()
                    }
                    Button {
                        visible: design.url !== ""
                        kind: Button.Text
                        size: 13
                        waiting: design.changing.busy
                        icon.name: "trash-2"
                        text: qsTr("Quitar plantilla")
                        onClicked: card.askToRemove()
                    }
                }
            }
            Label {
                width: parent.width
                text: qsTr("Imagen PNG o JPG, A4 horizontal (recomendado 3508 × 2480 px), hasta 5 MB. Con tu logo, firmas y diseño. Dejá libre la franja central: ahí van el nombre del alumno, lo que completó, la fecha y, abajo, el código del certificado.\nCambiarla no modifica los certificados ya emitidos. Sin plantilla salen con un diseño simple y el nombre de la institución.")
                size: 12.5
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            ErrorLine {
                text: design.changing.failure
            }
        }
    }
}
