import QtQuick
import Tavello

/// A picture that goes with a post. A click shows it over the whole window.
Item {
    id: frame

    required property storedFile file
    readonly property bool ready: picture.status === NetworkImage.Ready
    readonly property real factor: ready ? Math.min(1, width / picture.implicitWidth, 320 / picture.implicitHeight) : 1

    implicitWidth: 420
    height: ready ? Math.round(picture.implicitHeight * factor) : 80

    NetworkImage {
        id: picture
        width: frame.ready ? Math.round(implicitWidth * frame.factor) : 160
        height: parent.height
        radius: Theme.radius
        source: frame.file.pictureSource
    }
    Rectangle {
        width: 160
        height: 80
        visible: !frame.ready
        radius: Theme.radius
        color: Theme.subtleOverlayColor

        BusyIndicator {
            anchors.centerIn: parent
            width: 16
            height: 16
            visible: picture.status === NetworkImage.Loading
        }
        Label {
            anchors.centerIn: parent
            width: parent.width - 16
            visible: picture.status === NetworkImage.Failed
            horizontalAlignment: Text.AlignHCenter
            text: qsTr("No se pudo cargar %1.").arg(frame.file.name)
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
            elide: Text.ElideRight
            maximumLineCount: 4
        }
    }
    ZoomableImage {
        anchors.fill: picture
        visible: frame.ready
        source: frame.file.pictureSource
        caption: frame.file.name

        ToolTip {
            text: qsTr("Ampliar")
        }
    }
}
