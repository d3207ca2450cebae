import QtQuick
import Tavello

/// Filters a list by one of `items`, each `{text, value}`. A value that is none of theirs shows the first one.
ComboBox {
    id: filter

    property var items: []
    property var value

    signal chosen(value: var)

    model: items
    textRole: "text"
    valueRole: "value"
    size: 13
    fieldHeight: 36
    currentIndex: Math.max(0, items.findIndex(item => item.value === value))
    onActivated: index => chosen(items[index].value)
}
