import QtQuick
import QtQuick.Templates as T
import Tavello

/// A value that is typed, or chosen from what its button or the Down key opens.
TextField {
    id: field

    required property TypedValue value
    /// A popup, made anew whenever it opens. It destroys itself.
    required property Component picker
    required property string pickerIcon
    required property string pickerText
    /// Whether a form with it can be saved.
    readonly property bool valid: value.valid

    property T.Popup popup: null

    function open() {
        if (popup || readOnly)
            return;
        forceActiveFocus(Qt.PopupFocusReason);
        popup = picker.createObject(field) as T.Popup;
        popup.open(); // what is hidden has no height yet
        const below = height - bottomInset + 4;
        const above = topInset - popup.implicitHeight - 4;
        const fitsBelow = mapToItem(null, 0, below).y + popup.implicitHeight < Window.height;
        popup.y = fitsBelow || mapToItem(null, 0, above).y < 0 ? below : above;
    }

    text: value.text
    rightPadding: 42
    onTextEdited: value.type(text)
    onEditingFinished: value.finish()
    Keys.onDownPressed: open()

    Binding {
        target: field.frame
        property: "active"
        value: field.activeFocus || field.popup !== null
    }
    IconButton {
        anchors.right: parent.right
        anchors.rightMargin: 5
        y: field.topInset + (field.height - field.topInset - field.bottomInset - height) / 2
        size: 32
        focusPolicy: Qt.NoFocus
        enabled: !field.readOnly
        icon.name: field.pickerIcon
        icon.width: 18
        text: field.pickerText
        onClicked: field.open()
    }
}
