pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The open folder and those above it, which lead back up. The first name is that of the whole.
Flow {
    id: path

    required property var names

    signal chosen(depth: int)

    width: parent?.width ?? 0
    spacing: 4

    Repeater {
        model: path.names

        Row {
            id: step

            required property string modelData
            required property int index
            readonly property bool last: index === path.names.length - 1

            spacing: 4

            SvgIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: step.index > 0
                size: 14
                name: "chevron-right"
                color: Theme.mutedTextColor
            }
            Button {
                visible: !step.last
                width: Math.min(implicitWidth, path.width - 18)
                height: 28
                horizontalPadding: 6
                kind: Button.Text
                size: 13
                text: step.modelData
                onClicked: path.chosen(step.index)
            }
            Label {
                visible: step.last
                width: Math.min(implicitWidth, path.width - 18)
                height: Math.max(28, implicitHeight)
                leftPadding: 6
                verticalAlignment: Text.AlignVCenter
                text: step.modelData
                size: 13
                weight: Font.Bold
                wrapMode: Text.Wrap
            }
        }
    }
}
