import QtQuick
import Qt5Compat.GraphicalEffects // qmllint disable import

/// Cuts off the corners of a window.
OpacityMask {
    id: mask

    maskSource: Rectangle {
        width: mask.width
        height: mask.height
        radius: 8
    }
}
