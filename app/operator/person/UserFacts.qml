pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Facts about somebody under one heading, each as [label, value]. They can be copied.
Column {
    id: facts

    required property string title
    required property var lines

    width: parent?.width ?? 0
    spacing: 8

    Label {
        text: facts.title
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    Repeater {
        model: facts.lines

        Row {
            id: line

            required property var modelData

            width: facts.width
            spacing: 12

            Label {
                id: label
                width: Math.min(Theme.textSize(150), facts.width / 2)
                text: line.modelData[0]
                size: 13
                color: Theme.mutedTextColor
                wrapMode: Text.Wrap
            }
            SelectableText {
                width: line.width - label.width - line.spacing
                text: line.modelData[1] || "—"
                size: 13
            }
        }
    }
}
