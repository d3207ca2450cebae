pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Running text with a link in it, whose place is %1: `LinkedText { text: qsTr("Leí los %1."); linkText: qsTr("Términos") }`.
/// It is laid out word by word: Qt 6.4 crashes under a screen reader once a Text with a link of its own is gone.
Flow {
    id: line

    required property string text
    required property string linkText
    property real size: 14

    readonly property var parts: text.split("%1")
    /// What follows the link without a space, such as a full stop, stays beside it.
    readonly property string end: parts[1].match(/^\S*/)[0]

    signal linkClicked

    opacity: enabled ? 1 : 0.45
    Accessible.role: Accessible.StaticText
    Accessible.name: text.replace("%1", linkText)

    component Word: Label {
        required property string modelData

        text: modelData
        size: line.size
        lineHeight: 1.2
        Accessible.ignored: true
    }

    Repeater {
        model: line.parts[0].match(/\S+\s*/g)

        Word {}
    }
    Row {
        Link {
            width: Math.min(implicitWidth, line.width - stop.width)
            text: line.linkText
            size: line.size
            opacity: 1
            onClicked: line.linkClicked()
        }
        Word {
            id: stop
            anchors.bottom: parent.bottom
            modelData: line.end + " "
        }
    }
    Repeater {
        model: line.parts[1].slice(line.end.length).match(/\S+\s*/g)

        Word {}
    }
}
