pragma ComponentBehavior: Bound

import QtQuick
import Qt5Compat.GraphicalEffects // qmllint disable import

/// Fades a list out towards the edges behind which there is more of it.
Item {
    id: fade

    required property Flickable view
    property int orientation: Qt.Vertical
    property real distance: 6
    property bool trailing: true
    default property alias content: place.data

    readonly property bool vertical: orientation === Qt.Vertical
    readonly property real length: vertical ? height : width
    readonly property real before: vertical ? view.contentY - view.originY : view.contentX - view.originX
    readonly property real beyond: (vertical ? view.contentHeight - view.height : view.contentWidth - view.width) - before
    readonly property real leadingFade: Math.max(0, Math.min(distance, before))
    readonly property real trailingFade: trailing ? Math.max(0, Math.min(distance, beyond)) : 0

    property bool fading: false

    implicitWidth: place.childrenRect.width
    implicitHeight: place.childrenRect.height

    Item {
        id: place
        anchors.fill: parent
        layer.enabled: fade.fading && GraphicsInfo.api !== GraphicsInfo.Software
        layer.effect: OpacityMask {
            maskSource: mask
        }
    }
    Binding on fading {
        value: fade.visible && fade.leadingFade + fade.trailingFade > 0
        delayed: true // Qt 6.4 crashes when a layer goes while its item is being resized
    }
    Rectangle {
        id: mask
        // One pixel thick: the effect stretches it over the whole list.
        width: fade.vertical ? 1 : parent.width
        height: fade.vertical ? parent.height : 1
        visible: false
        layer.enabled: place.layer.enabled
        gradient: Gradient {
            orientation: fade.vertical ? Gradient.Vertical : Gradient.Horizontal
            GradientStop { position: 0; color: fade.leadingFade > 0 ? "transparent" : "black" }
            GradientStop { position: Math.min(0.5, fade.leadingFade / Math.max(1, fade.length)); color: "black" }
            GradientStop { position: 1 - Math.min(0.5, fade.trailingFade / Math.max(1, fade.length)); color: "black" }
            GradientStop { position: 1; color: fade.trailingFade > 0 ? "transparent" : "black" }
        }
    }
}
