import QtQuick
import Tavello

/// One line of a dashboard's list: a title, what it belongs to and its state.
ItemDelegate {
    id: control

    /// Its state, as of a Badge.
    property string kind
    property string code

    width: parent?.width ?? 0
    implicitHeight: Math.max(44, title.implicitHeight + 20)
    verticalPadding: 0
    Accessible.name: badge.text ? text + ", " + badge.text : text

    contentItem: Item {
        Rectangle {
            anchors.verticalCenter: parent.verticalCenter
            width: 7
            height: 7
            radius: 4
            color: Theme.mutedTextColor
        }
        Label {
            id: title
            x: 19
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, parent.width - x - (control.subtitle === "" ? 0 : Math.min(subtitle.implicitWidth, parent.width * 0.45) + 32) - state.width)
            text: control.text
            weight: Font.Medium
            elide: Text.ElideRight
            Accessible.ignored: true
        }
        Label {
            id: subtitle
            anchors.right: state.left
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - title.x - title.width - 32 - state.width
            horizontalAlignment: Text.AlignRight
            text: control.subtitle
            size: 13
            color: Theme.mutedTextColor
            elide: Text.ElideMiddle // its end is often a time
            Accessible.ignored: true
        }
        Item {
            id: state
            anchors.right: parent.right
            width: control.kind === "" ? 0 : Theme.textSize(232)
            height: parent.height

            Badge {
                id: badge
                anchors.right: parent.right
                anchors.verticalCenter: parent.verticalCenter
                visible: text !== ""
                kind: control.kind
                code: control.code
            }
        }
    }
    background: ClickSurface {
        radius: Theme.radiusSmall
        ringGap: -2

        Rectangle {
            anchors.bottom: parent.bottom
            width: parent.width
            height: 1
            color: Theme.sky ? Theme.subtleOverlayColor : Theme.borderColor
        }
    }
}
