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

    FocusScope {
        anchors.fill: parent
        anchors.topMargin: 32 // the window's title bar stays on top
        focus: true
        Accessible.role: Accessible.Graphic
        Accessible.name: viewer.caption
        Keys.forwardTo: [stage]

        PictureStage {
            id: stage
            anchors.fill: parent
            focus: true
            source: viewer.source
            topSpace: 64
            color: "white"
            onTapped: viewer.close()
        }

        Row {
            id: buttons
            anchors.right: parent.right
            anchors.rightMargin: 16
            y: 12
            spacing: 6

            PictureButton { steps: true; icon.name: "minus"; text: qsTr("Alejar"); onClicked: stage.zoom.zoom(1 / 1.4) }
            PictureButton { steps: true; icon.name: "plus"; text: qsTr("Acercar"); onClicked: stage.zoom.zoom(1.4) }
            PictureButton { icon.name: "zoom-out"; text: qsTr("Tamaño original"); onClicked: stage.zoom.reset() }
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
