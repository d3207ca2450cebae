import QtQuick
import Tavello

/// A titled group of samples that wrap side by side.
Column {
    id: group

    property string title
    default property alias samples: flow.data

    width: parent?.width ?? 0
    spacing: 12

    Label {
        text: group.title
        size: 13
        weight: Font.DemiBold
        color: Theme.mutedTextColor
    }
    Flow {
        id: flow
        width: parent.width
        spacing: 16
    }
}
