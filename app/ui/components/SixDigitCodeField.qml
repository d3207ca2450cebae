import QtQuick
import Tavello

/// Takes a one-time code of six digits. `accepted` comes with Enter, whatever its length.
TextField {
    placeholderText: "000000"
    inputMethodHints: Qt.ImhDigitsOnly
    disposable: true
    horizontalAlignment: TextInput.AlignHCenter
    size: 24
    fieldHeight: 56
    font.weight: Font.Bold
    font.letterSpacing: 8
    Accessible.name: label || qsTr("Código de seis dígitos")
    // Not a validator: it would refuse a pasted "123 456" as a whole.
    onTextChanged: {
        const digits = text.replace(/[^0-9]/g, "").slice(0, 6);
        if (digits !== text)
            text = digits;
    }
}
