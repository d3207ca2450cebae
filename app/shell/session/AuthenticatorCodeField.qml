import QtQuick
import Tavello

/// The field for a code that is checked, with what was wrong with the last one.
SixDigitCodeField {
    id: field

    required property AuthenticatorCode check

    errorText: check.errorText
    enabled: !check.busy

    Connections {
        target: field.check
        // The next try begins here, wherever the last one was sent from.
        function onFailed() {
            field.forceActiveFocus();
        }
        function onRefused() {
            field.clear();
        }
    }
}
