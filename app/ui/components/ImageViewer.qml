pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Shows one picture over the whole window, to zoom and move. `open()` it; it closes by itself.
T.Popup {
    id: viewer

    required property url source
    property string caption
    readonly property color barrierColor: "#E0000000"

    parent: T.Overlay.overlay
    width: parent?.width ?? 0
    height: parent?.height ?? 0
    modal: true
    focus: true
    closePolicy: T.Popup.CloseOnEscape
    onAboutToShow: ModalTint.opened(viewer, barrierColor)
    onAboutToHide: ModalTint.closed(viewer)

    T.Overlay.modal: Rectangle {
        color: viewer.barrierColor

        Behavior on opacity {
            NumberAnimation { duration: 160 }
        }
    }
    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: 160 }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: 160 }
    }

    ImageZoom {
        id: zoom
        viewport: Qt.size(viewer.width, viewer.height)
    }

    FocusScope {
        id: area

        anchors.fill: parent
        focus: true
        Accessible.role: Accessible.Graphic
        Accessible.name: viewer.caption
        Keys.onPressed: event => {
            if (event.modifiers & (Qt.ControlModifier | Qt.AltModifier | Qt.MetaModifier))
                return;
            event.accepted = true;
            if (event.key === Qt.Key_Equal || event.key === Qt.Key_Plus)
                zoom.zoom(1.4);
            else if (event.key === Qt.Key_Minus)
                zoom.zoom(1 / 1.4);
            else if (event.key === Qt.Key_0)
                zoom.reset();
            else
                event.accepted = false;
        }

        TapHandler {
            onTapped: viewer.close()
        }
        WheelHandler {
            acceptedDevices: PointerDevice.Mouse | PointerDevice.TouchPad
            onWheel: event => zoom.zoomAround(Qt.point(event.x, event.y), Math.pow(1.4, event.angleDelta.y / 240))
        }
        DragHandler {
            property point last

            target: null
            grabPermissions: PointerHandler.CanTakeOverFromAnything
            onActiveChanged: last = Qt.point(0, 0)
            onTranslationChanged: {
                zoom.pan(Qt.point(translation.x - last.x, translation.y - last.y));
                last = Qt.point(translation.x, translation.y);
            }
        }
        PinchHandler {
            property real last: 1

            target: null
            onActiveChanged: last = 1
            onActiveScaleChanged: {
                if (active)
                    zoom.zoomAround(centroid.position, activeScale / last);
                last = activeScale;
            }
        }

        Item {
            id: stage
            width: parent.width
            height: parent.height
            transformOrigin: Item.TopLeft
            x: zoom.offset.x
            y: zoom.offset.y
            scale: zoom.factor

            NetworkImage {
                id: picture

                readonly property real fitting: Math.min(1, (stage.width - 48) / implicitWidth, (stage.height - 88) / implicitHeight)

                x: (stage.width - width) / 2
                y: 64 + (stage.height - 88 - height) / 2
                width: implicitWidth * fitting
                height: implicitHeight * fitting
                source: viewer.source
                fit: NetworkImage.Contain

                TapHandler {
                    gesturePolicy: TapHandler.WithinBounds
                    onDoubleTapped: eventPoint => zoom.toggle(picture.mapToItem(area, eventPoint.position.x, eventPoint.position.y))
                }
            }
            BusyIndicator {
                anchors.centerIn: parent
                running: picture.status === NetworkImage.Loading
                color: "white"
            }
            SvgIcon {
                anchors.centerIn: parent
                visible: picture.status === NetworkImage.Failed || picture.status === NetworkImage.None
                size: 40
                name: "image"
                color: "#B3FFFFFF"
            }
        }

        Row {
            id: buttons
            anchors.right: parent.right
            anchors.rightMargin: 16
            y: 12
            spacing: 6

            PictureButton { steps: true; icon.name: "minus"; text: qsTr("Alejar"); onClicked: zoom.zoom(1 / 1.4) }
            PictureButton { steps: true; icon.name: "plus"; text: qsTr("Acercar"); onClicked: zoom.zoom(1.4) }
            PictureButton { icon.name: "zoom-out"; text: qsTr("Tamaño original"); onClicked: zoom.reset() }
            Item { width: 2; height: 1 }
            PictureButton { icon.name: "x"; text: qsTr("Cerrar"); onClicked: viewer.close() }
        }
        Label {
            x: 16
            anchors.verticalCenter: buttons.verticalCenter
            width: buttons.x - 32
            text: viewer.caption
            size: 13
            weight: Font.DemiBold
            color: "white"
            elide: Text.ElideRight
        }
    }
}
