pragma ComponentBehavior: Bound

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Two to five choices side by side:
///
///     SegmentedControl { options: [qsTr("Mes"), qsTr("Año")]; currentIndex: state.yearly ? 1 : 0; onActivated: index => state.yearly = index === 1 }
///
/// It shows what is chosen and never chooses by itself: a binding of `currentIndex` holds.
T.Control {
    id: control

    property var options: []
    property int currentIndex: 0
    property real size: 13

    signal activated(index: int)

    readonly property real segmentWidth: availableWidth / Math.max(1, options.length)

    implicitWidth: Math.max(1, options.length) * (Math.ceil(widest.width) + 32) + leftPadding + rightPadding
    implicitHeight: 36 + topPadding + bottomPadding
    padding: 3
    opacity: enabled ? 1 : 0.45

    background: Rectangle {
        radius: Theme.radius
        color: Theme.subtleOverlayColor

        Rectangle {
            x: control.padding + control.currentIndex * control.segmentWidth
            y: control.padding
            width: control.segmentWidth
            height: control.availableHeight
            visible: control.currentIndex >= 0
            radius: Theme.radius - control.padding
            color: Theme.light ? Theme.opaqueSurfaceColor : Theme.raisedColor
            border.width: 1
            border.color: Theme.edgeColor

            Behavior on x {
                NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic }
            }
        }
    }

    contentItem: Row {
        Repeater {
            model: control.options

            Segment {
                width: control.segmentWidth
                height: control.availableHeight
                size: control.size
                autoExclusive: false
                checked: control.currentIndex === index
                onClicked: {
                    control.activated(index);
                    checked = Qt.binding(() => control.currentIndex === index); // the click has checked it
                }
            }
        }
    }

    TabStop {}
    TextMetrics {
        id: widest
        font.family: Theme.fontFamily
        font.pixelSize: Theme.textSize(control.size)
        font.weight: Font.DemiBold
        text: control.options.reduce((longest, text) => text.length > longest.length ? text : longest, "")
    }
}
