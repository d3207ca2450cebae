import QtQuick
import Tavello

/// Filters a list by one of `items`, each `{text, value}`. A value that is none of theirs shows the first one.
ComboBox {
    id: filter

    property var items: []
    property var value
    readonly property bool disposable: true

    signal chosen(value: var)

    implicitWidth: {
        const widest = items.reduce((most, item) => Math.max(most, letters.advanceWidth(item.text)), 0);
        return Math.max(160, Math.min(Math.ceil(widest) + 66, Theme.textSize(280)));
    }
    model: items
    textRole: "text"
    valueRole: "value"
    size: 13
    fieldHeight: 36
    currentIndex: Math.max(0, items.findIndex(item => item.value === value))
    onActivated: index => chosen(items[index].value)

    FontMetrics {
        id: letters
        font.family: Theme.fontFamily
        font.pixelSize: Theme.textSize(filter.size)
        font.weight: Font.DemiBold // as the chosen one stands in the list, beside its tick
    }
}
