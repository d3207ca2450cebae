import QtQuick
import Tavello

/// A fine line between two parts. As wide as what it stands in, unless it is vertical.
Rectangle {
    property bool vertical: false

    implicitWidth: vertical ? 1 : parent?.width ?? 0
    implicitHeight: vertical ? parent?.height ?? 0 : 1
    color: Theme.dividerColor
}
