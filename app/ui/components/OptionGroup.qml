pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// One of a few options, each with what it means: `OptionGroup { options: [["free", "Libre", "En cualquier orden."]] }`.
Column {
    id: group

    property string title
    property string value
    /// Each a value, its name and what it means.
    property var options: []

    signal chosen(value: string)

    width: parent?.width ?? 0
    spacing: 6

    Label {
        text: group.title
        size: 13
        weight: Font.DemiBold
    }
    Repeater {
        model: group.options

        RadioButton {
            id: option

            required property var modelData

            width: group.width
            checked: group.value === modelData[0]
            text: modelData[1]
            Accessible.description: modelData[2]
            onClicked: {
                checked = Qt.binding(() => group.value === option.modelData[0]);
                group.chosen(modelData[0]);
            }
        }
    }
    Label {
        x: 34
        width: parent.width - x
        visible: text !== ""
        text: group.options.find(option => option[0] === group.value)?.[2] ?? ""
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
