pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// A picture in a text: one that an institution stores, or one on this computer that waits to be sent.
EmbedFrame {
    id: frame

    property url localFile

    readonly property bool local: row.type === "forum_local_image"
    readonly property Item picture: local ? file : stored
    readonly property bool ready: picture.implicitWidth > 0 && picture.implicitHeight > 0
    readonly property real ratio: ready ? picture.implicitHeight / picture.implicitWidth : 0
    readonly property bool loading: local ? file.status === NetworkImage.Loading : link.reading.busy || stored.status === NetworkImage.Loading
    readonly property string failure: {
        if (ready || loading)
            return "";
        if (local || !row.image.fileId)
            return qsTr("No se puede mostrar esta imagen.");
        return link.reading.failure ? qsTr("No se pudo encontrar esta imagen.") : qsTr("No se pudo cargar la imagen.");
    }
    /// In percent of the text's width, and while nobody has chosen one 0: then it has its own, within limits.
    readonly property int percent: grip.percent || row.image.width
    readonly property real ownWidth: Math.min(available, local ? 420 : 720, ready ? picture.implicitWidth : Infinity, local && ready ? 260 / ratio : Infinity)

    /// A width in steps of 5 percent.
    function snapped(width: real): int {
        return Math.min(100, Math.max(10, Math.round(width / available * 20) * 5));
    }

    width: Math.floor(percent ? available * percent / 100 : ownWidth)
    height: ready ? Math.round(width * ratio) : 120
    Accessible.name: row.image.name || qsTr("Imagen")
    Component.onCompleted: {
        if (row.image.fileId)
            link.load(row.image.fileId);
    }

    StoredImageState {
        id: link
    }
    Rectangle {
        anchors.fill: parent
        visible: !frame.ready
        radius: Theme.radius
        color: Theme.subtleOverlayColor
        border.width: 1
        border.color: Theme.edgeColor

        BusyIndicator {
            anchors.centerIn: parent
            running: frame.loading
        }
        Column {
            anchors.centerIn: parent
            visible: frame.failure !== ""
            spacing: 8

            SvgIcon {
                anchors.horizontalCenter: parent.horizontalCenter
                size: 22
                name: "image"
                color: Theme.mutedTextColor
            }
            Label {
                text: frame.failure
                size: 12
                color: Theme.mutedTextColor
            }
            Button {
                anchors.horizontalCenter: parent.horizontalCenter
                visible: frame.row.image.fileId !== ""
                kind: Button.Text
                size: 12
                text: qsTr("Reintentar")
                onClicked: link.load(frame.row.image.fileId)
            }
        }
    }
    NetworkImage {
        id: file
        anchors.fill: parent
        localFile: frame.localFile
        radius: Theme.radius
    }
    NetworkImage {
        id: stored
        anchors.fill: parent
        source: link.url
        radius: Theme.radius
        opacity: status === NetworkImage.Ready ? 1 : 0

        Behavior on opacity {
            NumberAnimation { duration: Theme.slow }
        }
    }
    ZoomableImage {
        anchors.fill: parent
        visible: !frame.editable && stored.status === NetworkImage.Ready
        source: link.url
        caption: frame.row.image.name
    }
    Label {
        x: 8
        y: parent.height - height - 8
        visible: grip.pressed
        padding: 3
        leftPadding: 8
        rightPadding: 8
        text: "%1 %".arg(grip.percent)
        size: 11
        weight: Font.DemiBold
        color: "white"

        Rectangle {
            z: -1
            anchors.fill: parent
            radius: height / 2
            color: "#A6000000"
        }
    }
    Rectangle {
        // What screen readers ask a slider for, in per cent.
        readonly property int value: grip.percent || Math.round(100 * frame.width / frame.available)
        readonly property int minimumValue: 0
        readonly property int maximumValue: 100

        anchors.right: parent.right
        anchors.bottom: parent.bottom
        anchors.margins: 4
        width: 16
        height: 16
        visible: (frame.tools || grip.pressed) && (frame.local ? frame.row.slot >= 0 : frame.row.image.fileId !== "")
        radius: 4
        color: "white"
        border.width: 1.5
        border.color: "#8C000000"
        activeFocusOnTab: true
        Accessible.role: Accessible.Slider
        Accessible.name: qsTr("Ancho de la imagen")
        Keys.onLeftPressed: frame.content.setImageWidth(frame.row, frame.snapped(frame.width - frame.available / 20))
        Keys.onRightPressed: frame.content.setImageWidth(frame.row, frame.snapped(frame.width + frame.available / 20))

        MouseArea {
            id: grip

            property int percent ///< the new width while it is held
            property real offset ///< of the edge from the pointer

            anchors.fill: parent
            anchors.margins: -4
            preventStealing: true
            cursorShape: Qt.SizeFDiagCursor
            onPressed: event => offset = frame.width - mapToItem(frame, event.x, 0).x
            onPositionChanged: event => percent = frame.snapped(mapToItem(frame, event.x, 0).x + offset)
            onReleased: {
                if (percent)
                    frame.content.setImageWidth(frame.row, percent);
                percent = 0;
            }
            onCanceled: percent = 0
        }
        ToolTip {
            text: qsTr("Arrastrá para cambiar el tamaño")
            pressed: grip.pressed
        }
    }
}
