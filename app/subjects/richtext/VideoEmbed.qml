pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The card of a video in a text, and of what this version can't show.
EmbedFrame {
    id: card

    readonly property pickedLibraryVideo library: row.libraryVideo
    readonly property externalVideoLink external: row.externalVideo
    readonly property string title: {
        if (row.type === "tvlo_video")
            return library.videoId ? library.title : qsTr("Video no disponible");
        if (row.type === "external_video")
            return external.provider ? qsTr("Video de %1").arg(external.providerName) : qsTr("Video externo (referencia incompleta)");
        return qsTr("Contenido no soportado aún en esta versión.");
    }
    readonly property bool known: row.type === "tvlo_video" || row.type === "external_video"

    width: Math.floor(Math.min(640, available))
    height: known ? Math.round(width * 9 / 16) : 80
    Accessible.name: title
    changeText: known ? qsTr("Cambiar video") : ""

    Rectangle {
        anchors.fill: parent
        radius: Theme.radius
        color: Theme.subtleOverlayColor
        border.width: 1
        border.color: Theme.edgeColor
    }
    Column {
        anchors.centerIn: parent
        width: parent.width - 48
        visible: !bar.visible
        spacing: 6

        SvgIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: card.known
            size: 40
            name: card.external.provider === "gdrive" ? "hard-drive" : "video"
            color: Theme.mutedTextColor
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            text: card.title
            weight: card.known ? Font.DemiBold : Font.Normal
            wrapMode: Text.Wrap
        }
        Label {
            width: parent.width
            horizontalAlignment: Text.AlignHCenter
            visible: text !== ""
            text: card.external.originalUrl
            size: 12
            color: Theme.mutedTextColor
            elide: Text.ElideRight
        }
    }
    SizedNetworkImage {
        anchors.fill: parent
        visible: card.library.thumbnailUrl !== ""
        source: card.library.thumbnailUrl
        radius: Theme.radius
    }
    SvgIcon {
        anchors.centerIn: parent
        visible: bar.visible && card.library.thumbnailUrl === ""
        size: 56
        name: "play"
        color: Theme.mutedTextColor
    }
    Rectangle {
        id: bar
        anchors.bottom: parent.bottom
        width: parent.width
        height: name.height + 28
        visible: card.library.videoId !== ""
        radius: Theme.radius
        gradient: Gradient {
            GradientStop { position: 0; color: "transparent" }
            GradientStop { position: 1; color: "#A6000000" }
        }

        Label {
            id: name
            x: 14
            anchors.bottom: parent.bottom
            anchors.bottomMargin: 10
            width: parent.width - duration.width - 36
            text: card.title
            weight: Font.DemiBold
            color: "white"
            elide: Text.ElideRight
        }
        Label {
            id: duration
            anchors.right: parent.right
            anchors.rightMargin: 14
            anchors.baseline: name.baseline
            text: card.library.duration
            size: 12
            weight: Font.Medium
            color: "white"
        }
    }
}
