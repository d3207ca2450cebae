pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Shows stored files without leaving the program: pictures, PDFs and texts. `files` is what can be stepped through.
/// Their size has a limit, and so has what a text may hold.
Dialog {
    id: dialog

    required property storedFile file
    property var files: [file]

    readonly property bool several: preview.count > 1

    function retry() {
        picture.source = "";
        picture.source = Qt.binding(() => picture.visible ? preview.file.pictureSource : "");
        preview.load();
    }

    maximumWidth: Math.max(420, Math.min(960, (parent?.width ?? 0) * 0.8))
    title: preview.file.name
    text: several ? qsTr("%1 · %2 de %3").arg(preview.file.sizeText).arg(preview.index + 1).arg(preview.count) : preview.file.sizeText
    actions: [
        Button {
            kind: Button.Text
            text: qsTr("Cerrar")
            onClicked: dialog.reject()
        },
        Button {
            kind: Button.Outlined
            text: qsTr("Descargar")
            icon.name: "download"
            busy: downloads.busy.includes(preview.file.id)
            onClicked: downloads.download(preview.file.id, preview.file.name)
        }
    ]
    Component.onCompleted: preview.show(files, file)

    FilePreviewState {
        id: preview
    }
    FileDownloads {
        id: downloads
    }
    FocusScope {
        id: area

        readonly property Item shown: picture.visible ? picture : pages.visible ? pages : text

        width: parent?.width ?? 0
        height: Math.max(200, Math.min(620, dialog.maximumHeight - 160 - Theme.textSize(56) - (strip.visible ? strip.height + 16 : 0)))
        activeFocusOnTab: true
        Keys.forwardTo: [shown]
        Keys.onLeftPressed: preview.step(-1)
        Keys.onRightPressed: preview.step(1)

        Rectangle {
            anchors.fill: parent
            radius: Theme.radius
            color: Theme.subtleOverlayColor
        }
        PictureStage {
            id: picture
            anchors.fill: parent
            clip: true
            visible: preview.view === FilePreviewState.Picture
            opacity: status === NetworkImage.Failed ? 0 : 1
            space: 16
            source: visible ? preview.file.pictureSource : ""
        }
        PdfView {
            id: pages
            anchors.fill: parent
            visible: preview.pages.count > 0
            pages: preview.pages
        }
        ScrollView {
            id: text
            anchors.fill: parent
            visible: preview.view === FilePreviewState.Text && preview.reading.loaded
            padding: 16
            spacing: 16
            maximumWidth: width - (dialog.several ? 112 : 32) // beside the buttons

            SelectableText {
                width: parent.width
                longest: 1e9 // it is cut already
                text: preview.text
                size: 13
            }
            Label {
                width: parent.width
                visible: preview.isTextCut
                text: qsTr("El texto sigue. Descargalo para verlo entero.")
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
        }
        BusyIndicator {
            anchors.centerIn: parent
            running: preview.reading.busy
        }
        Column {
            anchors.centerIn: parent
            width: parent.width - 120
            visible: message.text !== ""
            spacing: 12

            SvgIcon {
                anchors.horizontalCenter: parent.horizontalCenter
                size: 40
                name: "file"
                color: Theme.mutedTextColor
            }
            Label {
                id: message
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
                text: {
                    switch (preview.view) {
                    case FilePreviewState.Unfinished:
                        return qsTr("El archivo todavía se está procesando.");
                    case FilePreviewState.Unknown:
                        return qsTr("Este tipo de archivo (.%1) no tiene vista previa.\nDescargalo para abrirlo con su programa.").arg(preview.ending);
                    case FilePreviewState.TooLarge:
                        return qsTr("El archivo es muy grande para la vista previa (%1).\nDescargalo para abrirlo.").arg(preview.file.sizeText);
                    case FilePreviewState.Picture:
                        return picture.status === NetworkImage.Failed ? qsTr("No se pudo abrir la imagen.") : "";
                    default:
                        return preview.reading.failure;
                    }
                }
            }
            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                visible: preview.reading.failure !== "" || picture.status === NetworkImage.Failed
                kind: Button.Tonal
                text: qsTr("Reintentar")
                onClicked: dialog.retry()
            }
        }
        Row {
            anchors.right: parent.right
            anchors.bottom: parent.bottom
            anchors.margins: 12
            visible: picture.status === NetworkImage.Ready || pages.visible
            spacing: 6

            PictureButton {
                steps: true
                icon.name: "minus"
                text: qsTr("Alejar")
                onClicked: pages.visible ? pages.zoomBy(1 / 1.4) : picture.zoom.zoom(1 / 1.4)
            }
            PictureButton {
                steps: true
                icon.name: "plus"
                text: qsTr("Acercar")
                onClicked: pages.visible ? pages.zoomBy(1.4) : picture.zoom.zoom(1.4)
            }
        }
        PictureButton {
            x: 12
            anchors.verticalCenter: parent.verticalCenter
            visible: dialog.several
            steps: true
            icon.name: "chevron-left"
            text: qsTr("Anterior")
            onClicked: preview.step(-1)
        }
        PictureButton {
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            visible: dialog.several
            steps: true
            icon.name: "chevron-right"
            text: qsTr("Siguiente")
            onClicked: preview.step(1)
        }
    }
    ListView {
        id: strip
        width: parent?.width ?? 0
        height: 56
        visible: dialog.several
        orientation: ListView.Horizontal
        spacing: 8
        keyNavigationEnabled: false
        model: preview.files
        currentIndex: preview.index
        highlightRangeMode: ListView.ApplyRange
        preferredHighlightBegin: width / 2 - 70
        preferredHighlightEnd: width / 2 + 70

        delegate: Choice {
            id: thumbnail

            required property storedFile modelData
            required property int index

            width: 132
            height: 56
            size: 12
            checked: preview.index === index
            focusPolicy: Qt.NoFocus
            text: modelData.name
            onClicked: {
                preview.index = index;
                area.forceActiveFocus();
            }

            background: ClickSurface {
                color: thumbnail.checked ? Theme.withAlpha(Theme.accentColor, 0.1) : "transparent"
                border.width: 1
                border.color: thumbnail.checked ? Theme.accentTextColor : Theme.edgeColor
            }
            contentItem: Item {
                SvgIcon {
                    anchors.horizontalCenter: parent.horizontalCenter
                    y: 8
                    size: 18
                    name: thumbnail.modelData.kind === "picture" ? "image" : "file"
                    color: thumbnail.checked ? Theme.accentTextColor : Theme.mutedTextColor
                }
                Label {
                    x: 8
                    y: 32
                    width: parent.width - 16
                    horizontalAlignment: Text.AlignHCenter
                    text: thumbnail.text
                    size: 11
                    weight: thumbnail.checked ? Font.Bold : Font.Normal
                    elide: Text.ElideMiddle
                    Accessible.ignored: true
                }
            }
            ToolTip {
                text: thumbnail.text
            }
        }
    }
}
