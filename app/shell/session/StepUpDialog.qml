import Tavello

/// Asks for a code of the authenticator app before something sensitive. Ends with verified() or rejected().
Dialog {
    id: dialog

    signal verified

    iconName: "shield-check"
    dismissible: false
    closeOnAccept: false
    busy: check.busy
    onAccepted: check.verify(code.text)
    onAboutToShow: {
        check.reset();
        code.clear();
    }

    AuthenticatorCode {
        id: check
        onVerified: {
            dialog.close();
            dialog.verified();
        }
        onMissingApp: errorText = qsTr("Tu cuenta no tiene una app de autenticación activa.")
    }
    AuthenticatorCodeField {
        id: code
        width: parent?.width
        check: check
        focus: true
    }
}
