import QtQuick
import Tavello

/// A file on its way to the service, and what became of it. Written into it: what else can be done with the file.
Item {
    id: upload

    enum Stage { Waiting, Sending, Checking, Done, Failed }

    property string name
    /// As a text, such as "12,4 MB".
    property string size
    property int stage: UploadRow.Waiting
    /// How much of the file has been sent, from 0 to 1.
    property real progress: 0
    /// Says more than the stage does. Of a failure it is the reason.
    property string message
    property bool retryable: true
    property bool removable: true
    /// Whether it can be stopped on its way.
    property bool cancellable: true
    default property alias actions: more.data

    signal retryRequested
    signal cancelRequested
    signal removeRequested

    readonly property bool underWay: stage < UploadRow.Done
    readonly property string kind: name.slice(name.lastIndexOf(".") + 1).toLowerCase()
    readonly property string stageText: message || [qsTr("En cola"), qsTr("Subiendo %1 %").arg(Math.floor(progress * 100)), qsTr("Procesando…"), qsTr("Listo"), qsTr("No se pudo subir")][stage]

    implicitWidth: parent?.width ?? 0
    implicitHeight: Math.max(56, lines.height + 20)
    Accessible.role: Accessible.ListItem
    Accessible.name: [name, size, stageText].filter(text => text).join(", ")

    Rectangle {
        id: tile
        anchors.verticalCenter: parent.verticalCenter
        width: 36
        height: 36
        radius: 8
        color: Theme.withAlpha(tone, 0.12)

        readonly property color tone: upload.stage === UploadRow.Failed ? Theme.errorColor : upload.stage === UploadRow.Done ? Theme.successColor : Theme.accentColor

        SvgIcon {
            anchors.centerIn: parent
            size: 18
            color: Theme.readable(tile.tone)
            name: upload.stage === UploadRow.Failed ? "alert-circle"
                : /^(png|jpe?g|webp|gif|svg|bmp)$/.test(upload.kind) ? "image"
                : /^(mp4|mov|webm|mkv|avi)$/.test(upload.kind) ? "video"
                : /^(mp3|wav|ogg|m4a|opus)$/.test(upload.kind) ? "music"
                : /^(zip|rar|7z|gz)$/.test(upload.kind) ? "archive"
                : /^(pdf|docx?|odt|txt|rtf|md)$/.test(upload.kind) ? "file-text" : "file"
        }
    }
    Column {
        id: lines
        anchors.verticalCenter: parent.verticalCenter
        x: tile.width + 12
        width: buttons.x - x - 12
        spacing: 2

        Label {
            width: parent.width
            text: upload.name
            size: 13
            weight: Font.Medium
            elide: Text.ElideMiddle
            Accessible.ignored: true
        }
        Label {
            width: parent.width
            text: Theme.evenDigits([upload.size, upload.stageText].filter(text => text).join(" · "))
            size: 12
            color: upload.stage === UploadRow.Failed ? Theme.errorTextColor : Theme.mutedTextColor
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        ProgressBar {
            width: parent.width
            visible: upload.stage === UploadRow.Sending || upload.stage === UploadRow.Checking
            thickness: 4
            value: upload.progress
            indeterminate: upload.stage === UploadRow.Checking
            Accessible.ignored: true
        }
    }
    Row {
        id: buttons
        anchors.right: parent.right
        anchors.verticalCenter: parent.verticalCenter
        spacing: 4

        Row {
            id: more
            spacing: 4
        }
        IconButton {
            visible: upload.stage === UploadRow.Failed && upload.retryable
            size: 32
            icon.name: "refresh-cw"
            text: qsTr("Reintentar")
            Accessible.name: text + ": " + upload.name
            onClicked: upload.retryRequested()
        }
        IconButton {
            visible: upload.underWay ? upload.cancellable : upload.removable
            size: 32
            icon.name: "x"
            text: upload.underWay ? qsTr("Cancelar") : qsTr("Quitar")
            Accessible.name: text + ": " + upload.name
            onClicked: upload.underWay ? upload.cancelRequested() : upload.removeRequested()
        }
    }
}
