import QtQuick
import Tavello

/// Takes a code of eight digits from a mail.
TextField {
    label: qsTr("Código de 8 dígitos")
    placeholderText: "••••••••"
    inputMethodHints: Qt.ImhDigitsOnly
    horizontalAlignment: TextInput.AlignHCenter
    size: 20
    fieldHeight: 56
    font.weight: Font.Bold
    font.letterSpacing: 8
    // Not a validator: it would refuse a pasted "1234 5678" as a whole.
    onTextChanged: {
        const digits = text.replace(/[^0-9]/g, "").slice(0, 8);
        if (digits !== text)
            text = digits;
    }
}
