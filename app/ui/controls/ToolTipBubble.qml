import QtQuick
import QtQuick.Templates as T
import Tavello

/// The bubble that ToolTip opens.
T.ToolTip {
    id: control

    x: parent ? Math.round((parent.width - width) / 2) : 0
    y: parent ? parent.height + 6 : 0
    implicitWidth: Math.min(implicitContentWidth, 320) + leftPadding + rightPadding
    implicitHeight: implicitContentHeight + topPadding + bottomPadding
    margins: 8
    horizontalPadding: 10
    verticalPadding: 6
    closePolicy: T.Popup.CloseOnPressOutsideParent

    contentItem: Label {
        text: control.text
        size: 12
        weight: Font.Medium
        color: Theme.light ? "#FFFFFF" : "#221E1C"
        wrapMode: Text.Wrap
    }

    background: Rectangle {
        radius: Theme.radiusSmall
        color: Theme.light ? "#322B28" : "#EFE9E4"
        // The page below it hears the mouse.
        Component.onCompleted: parent.containmentMask = nowhere

        Item {
            id: nowhere
        }
    }

    enter: Transition {
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Theme.quick }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Theme.quick }
    }
}
