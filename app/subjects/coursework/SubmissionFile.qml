import QtQuick
import Tavello

/// A file of a hand-in, with what can be done with it.
Rectangle {
    id: row

    required property storedFile file
    property bool removable: false
    property bool waiting: false ///< it can't be removed yet

    signal openRequested
    signal removeRequested

    implicitHeight: Math.max(52, lines.height + 16)
    radius: Theme.radius
    color: Theme.subtleOverlayColor
    border.width: 1
    border.color: Theme.borderColor
    Accessible.role: Accessible.ListItem
    Accessible.name: [file.name, details.text].join(", ")

    SvgIcon {
        id: sign
        x: 14
        anchors.verticalCenter: parent.verticalCenter
        size: 20
        name: ({picture: "image", video: "video", sound: "music"})[row.file.kind] ?? "file-text"
        color: Theme.mutedTextColor
    }
    Column {
        id: lines
        anchors.verticalCenter: parent.verticalCenter
        x: sign.x + sign.width + 12
        width: buttons.x - x - 12
        spacing: 2

        Label {
            width: parent.width
            text: row.file.name
            size: 13
            weight: Font.DemiBold
            elide: Text.ElideMiddle
            Accessible.ignored: true
        }
        Label {
            id: details
            width: parent.width
            text: row.file.isReady ? row.file.sizeText : (row.file.hasArrived ? qsTr("%1 · procesándose") : qsTr("%1 · no terminó de subir")).arg(row.file.sizeText)
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
            Accessible.ignored: true
        }
    }
    Row {
        id: buttons
        anchors.right: parent.right
        anchors.rightMargin: 8
        anchors.verticalCenter: parent.verticalCenter
        spacing: 4

        IconButton {
            visible: row.file.isReady
            size: 32
            icon.name: "download"
            text: qsTr("Abrir")
            Accessible.name: qsTr("Abrir %1").arg(row.file.name)
            onClicked: row.openRequested()
        }
        IconButton {
            visible: row.removable
            waiting: row.waiting
            size: 32
            icon.name: "trash-2"
            icon.color: Theme.errorTextColor
            text: qsTr("Quitar")
            Accessible.name: qsTr("Quitar %1").arg(row.file.name)
            onClicked: row.removeRequested()
        }
    }
}
