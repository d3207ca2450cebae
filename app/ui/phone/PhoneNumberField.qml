import QtQuick
import Tavello

/// Asks for a phone number: the country's code and the rest of it.
Row {
    id: field

    property string code: "+54"
    property alias digits: rest.text
    property alias mandatory: rest.mandatory
    /// The full international number, empty while there is no valid one.
    readonly property string number: DiallingCodes.compose(code, digits)
    /// Said by whoever asks, such as that a number is required.
    property string errorText

    readonly property bool valid: digits === "" || number !== ""

    width: parent?.width ?? 0
    spacing: 8

    ComboBox {
        id: codes
        width: 130
        label: qsTr("Código de país")
        model: DiallingCodes.choices(field.code)
        textRole: "label"
        valueRole: "code"
        currentIndex: model.findIndex(choice => choice.code === field.code)
        onActivated: field.code = currentValue
    }
    TextField {
        id: rest
        width: field.width - codes.width - field.spacing
        label: qsTr("Teléfono")
        placeholderText: "9 3624123456"
        inputMethodHints: Qt.ImhDigitsOnly
        errorText: field.errorText || (field.valid || activeFocus ? "" : qsTr("El número no es válido para ese código de país."))
        onTextChanged: {
            // Somebody writes or pastes it with its country's code.
            if (text.trim().startsWith("+") && cursorPosition === length) {
                const whole = DiallingCodes.split(text);
                if (whole.digits === "")
                    return;
                field.code = whole.code;
                text = whole.digits;
            }
            const digits = text.replace(/[^0-9]/g, "").slice(0, 14);
            if (digits === text)
                return;
            const place = text.slice(0, cursorPosition).replace(/[^0-9]/g, "").length;
            text = digits;
            cursorPosition = place;
        }
    }
}
