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

    TabStop {}
    Label {
        text: group.title
        size: 13
        weight: Font.DemiBold
    }
    Repeater {
        model: group.options

        Column {
            id: option

            required property var modelData

            width: group.width

            RadioButton {
                id: button
                width: parent.width
                checked: group.value === option.modelData[0]
                text: option.modelData[1]
                Accessible.description: option.modelData[2]
                onClicked: {
                    button.checked = Qt.binding(() => group.value === option.modelData[0]);
                    group.chosen(option.modelData[0]);
                }
            }
            Label {
                x: 30
                width: parent.width - x
                visible: text !== ""
                text: option.modelData[2]
                size: 12.5
                color: Theme.mutedTextColor
                opacity: button.opacity
                wrapMode: Text.Wrap
                Accessible.ignored: true
            }
        }
    }
}
