import QtQuick
import Tavello

/// A number: `NumberField { label: qsTr("Minutos"); least: 15; most: 480; value: step.minutes; onEdited: minutes => step.minutes = minutes }`.
TextField {
    id: field

    property alias value: typed.number
    property alias least: typed.least
    property alias most: typed.most
    /// It may have decimals.
    property alias decimals: typed.decimals
    property alias optional: typed.optional
    /// Said when it is left with something else in it.
    property string wrongText
    readonly property bool valid: typed.valid

    /// The person typed another valid number, or with undefined took an optional one away. It comes with each letter that
    /// makes one, so `value` can be stored by it.
    signal edited(value: var)

    text: typed.text
    ownError: typed.problem === TypedValue.None ? "" : wrongText
    inputMethodHints: decimals ? Qt.ImhFormattedNumbersOnly : Qt.ImhDigitsOnly
    onTextEdited: typed.type(text)
    onEditingFinished: typed.finish()

    TypedNumber {
        id: typed
        onEdited: field.edited(number)
    }
}
