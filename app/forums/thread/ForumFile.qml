import QtQuick
import Tavello

/// A file that can be downloaded, and once it is there shown in its folder.
Clickable {
    id: row

    required property storedFile file
    required property FileDownloads downloads
    readonly property bool busy: downloads.busy.includes(file.id)
    readonly property bool downloaded: downloads.downloaded.includes(file.id)

    implicitHeight: 48
    text: file.name
    Accessible.description: action.text
    onClicked: downloads.download(file.id, file.name)

    background: ClickSurface {
        color: Theme.subtleOverlayColor
    }
    contentItem: Item {
        SvgIcon {
            x: 12
            anchors.verticalCenter: parent.verticalCenter
            size: 20
            name: "file-text"
            color: Theme.mutedTextColor
        }
        Column {
            anchors.verticalCenter: parent.verticalCenter
            x: 42
            width: parent.width - x - 44

            Label {
                width: parent.width
                text: row.file.name
                size: 13
                weight: Font.Medium
                elide: Text.ElideMiddle
                Accessible.ignored: true
            }
            Label {
                id: action
                width: parent.width
                text: row.busy ? qsTr("Descargando…") : row.downloaded ? qsTr("Mostrar en la carpeta") : qsTr("Descargar · %1").arg(Qt.locale().formattedDataSize(row.file.size, 1, Locale.DataSizeTraditionalFormat))
                size: 11.5
                color: Theme.mutedTextColor
                elide: Text.ElideRight
                Accessible.ignored: true
            }
        }
        SvgIcon {
            anchors.right: parent.right
            anchors.rightMargin: 14
            anchors.verticalCenter: parent.verticalCenter
            visible: !row.busy
            size: 18
            name: row.downloaded ? "folder" : "download"
            color: Theme.mutedTextColor
        }
        BusyIndicator {
            anchors.right: parent.right
            anchors.rightMargin: 14
            anchors.verticalCenter: parent.verticalCenter
            width: 18
            height: 18
            visible: row.busy
        }
    }
}
