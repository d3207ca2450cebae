import QtQuick
import Tavello

/// One choice of a SegmentedControl.
Choice {
    id: segment

    required property int index
    required property string modelData

    size: 13
    text: modelData

    contentItem: Label {
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        text: segment.text
        size: segment.size
        weight: segment.checked ? Font.DemiBold : Font.Medium
        color: segment.checked || segment.hovered ? Theme.textColor : Theme.mutedTextColor
        elide: Text.ElideRight
        Accessible.ignored: true
    }

    background: Item {
        FocusRing {
            control: segment
            gap: -2
            radius: 7
        }
    }
}
