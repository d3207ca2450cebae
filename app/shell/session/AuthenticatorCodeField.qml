import QtQuick
import Tavello

/// The field for a code that is checked, with what was wrong with the last one.
SixDigitCodeField {
    id: field

    required property AuthenticatorCode check

    errorText: check.errorText
    enabled: !check.busy
    // A disabled field loses the keyboard; the next try begins where the last one ended.
    onEnabledChanged: {
        if (enabled)
            forceActiveFocus();
    }

    Connections {
        target: field.check
        function onRefused() {
            field.clear();
        }
    }
}
