import QtQuick
import Tavello

/// Shows a picture as large as fits, to zoom and move by wheel, keys, fingers and double click.
FocusScope {
    id: area

    required property url source
    /// What stays free above the picture, and around it.
    property real topSpace: space
    property real space: 24
    property color color: Theme.mutedTextColor
    readonly property alias zoom: imageZoom
    readonly property alias status: picture.status

    signal tapped

    onSourceChanged: imageZoom.reset()
    Keys.onPressed: event => {
        if (event.modifiers & (Qt.ControlModifier | Qt.AltModifier | Qt.MetaModifier))
            return;
        event.accepted = true;
        if (event.key === Qt.Key_Equal || event.key === Qt.Key_Plus)
            imageZoom.zoom(1.4);
        else if (event.key === Qt.Key_Minus)
            imageZoom.zoom(1 / 1.4);
        else if (event.key === Qt.Key_0)
            imageZoom.reset();
        else
            event.accepted = false;
    }

    ImageZoom {
        id: imageZoom
        viewport: Qt.size(area.width, area.height)
    }
    TapHandler {
        onTapped: area.tapped()
    }
    WheelHandler {
        acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad
        onWheel: event => imageZoom.zoomAround(Qt.point(event.x, event.y), Math.pow(1.4, event.angleDelta.y / 240))
    }
    DragHandler {
        property point last

        target: null
        grabPermissions: PointerHandler.CanTakeOverFromAnything
        onActiveChanged: last = Qt.point(0, 0)
        onTranslationChanged: {
            imageZoom.pan(Qt.point(translation.x - last.x, translation.y - last.y));
            last = Qt.point(translation.x, translation.y);
        }
    }
    PinchHandler {
        property real last: 1

        target: null
        onActiveChanged: last = 1
        onActiveScaleChanged: {
            if (active)
                imageZoom.zoomAround(centroid.position, activeScale / last);
            last = activeScale;
        }
    }

    Item {
        id: stage
        width: parent.width
        height: parent.height
        transformOrigin: Item.TopLeft
        x: imageZoom.offset.x
        y: imageZoom.offset.y
        scale: imageZoom.factor

        NetworkImage {
            id: picture

            readonly property real room: stage.height - area.topSpace - area.space
            readonly property real fitting: Math.min(1, (stage.width - 2 * area.space) / implicitWidth, room / implicitHeight)

            x: (stage.width - width) / 2
            y: area.topSpace + (room - height) / 2
            width: implicitWidth * fitting
            height: implicitHeight * fitting
            source: area.source
            fit: NetworkImage.Contain
            detail: 8

            TapHandler {
                gesturePolicy: TapHandler.WithinBounds
                onDoubleTapped: eventPoint => imageZoom.toggle(picture.mapToItem(area, eventPoint.position.x, eventPoint.position.y))
            }
        }
        BusyIndicator {
            anchors.centerIn: parent
            running: picture.status === NetworkImage.Loading
            color: area.color
        }
        SvgIcon {
            anchors.centerIn: parent
            visible: picture.status === NetworkImage.Failed || picture.status === NetworkImage.None
            size: 40
            name: "image"
            color: Theme.withAlpha(area.color, 0.7)
        }
    }
}
