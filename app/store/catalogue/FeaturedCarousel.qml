pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The dearest products, one after the other. It stands still while somebody points at it or is in it by keyboard.
FocusScope {
    id: carousel

    property alias model: slides.model
    property int index: 0

    function turnTo(next: int) {
        if (slides.count > 0)
            index = (next + slides.count) % slides.count;
    }

    implicitWidth: parent?.width ?? 0
    implicitHeight: 280 + (slides.count > 1 ? 24 : 0)
    activeFocusOnTab: false
    Accessible.role: Accessible.List
    Accessible.name: qsTr("Destacados")
    Keys.onLeftPressed: turnTo(index - 1)
    Keys.onRightPressed: turnTo(index + 1)

    ScrolledIn {
        id: place
        item: carousel
    }
    Timer {
        running: Theme.isSeen(carousel) && place.top < carousel.height && slides.count > 1 && !pointer.hovered && !carousel.activeFocus
        repeat: true
        interval: 5000
        onTriggered: carousel.turnTo(carousel.index + 1)
    }
    HoverHandler {
        id: pointer
    }
    Item {
        width: parent.width
        height: 280
        clip: true

        Repeater {
            id: slides
            onCountChanged: carousel.index = Math.max(0, Math.min(carousel.index, count - 1))

            FeaturedSlide {
                required property storeProduct row
                required property int index
                readonly property bool current: index === carousel.index

                width: carousel.width
                height: 280
                product: row
                opacity: current ? 1 : 0
                visible: opacity > 0
                z: current ? 1 : 0
                enabled: current

                Behavior on opacity {
                    NumberAnimation { duration: 800; easing.type: Easing.BezierSpline; easing.bezierCurve: Theme.easeInOut }
                }
            }
        }
        CarouselArrowButton {
            z: 2
            x: 12
            anchors.verticalCenter: parent.verticalCenter
            visible: slides.count > 1
            icon.name: "chevron-left"
            text: qsTr("Anterior")
            onClicked: carousel.turnTo(carousel.index - 1)
        }
        CarouselArrowButton {
            z: 2
            anchors.right: parent.right
            anchors.rightMargin: 12
            anchors.verticalCenter: parent.verticalCenter
            visible: slides.count > 1
            icon.name: "chevron-right"
            text: qsTr("Siguiente")
            onClicked: carousel.turnTo(carousel.index + 1)
        }
    }
    Row {
        y: 294
        anchors.horizontalCenter: parent.horizontalCenter
        visible: slides.count > 1
        spacing: 8

        Repeater {
            model: slides.count

            Clickable {
                required property int index

                width: index === carousel.index ? 28 : 10
                height: 10
                focusPolicy: Qt.NoFocus
                text: qsTr("Destacado %1").arg(index + 1)
                onClicked: carousel.turnTo(index)
                background: Rectangle {
                    radius: 5
                    color: Theme.withAlpha(Theme.accentColor, parent.width > 10 ? 1 : 0.3)
                }

                Behavior on width {
                    NumberAnimation { duration: 250 }
                }
            }
        }
    }
}
