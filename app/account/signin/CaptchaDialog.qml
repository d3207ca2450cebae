import QtQuick
import QtQuick.Templates as T
import Tavello
import Tavello.Account

/// Makes sure that a person is asking, before something is sent. `finished` comes once for each opening: with an empty token
/// when the check could not start, undefined when the person closed it.
Dialog {
    id: dialog

    property var token

    signal finished(token: var)

    title: qsTr("Verificación de seguridad")
    text: qsTr("Un segundo: comprobamos que no sos un robot.")
    iconName: "shield"
    rejectText: qsTr("Cancelar")
    closePolicy: T.Popup.CloseOnEscape

    onAboutToShow: token = undefined
    onClosed: finished(token)

    Loader {
        width: parent.width
        active: dialog.visible
        sourceComponent: CaptchaCheck {
            onFinished: token => {
                dialog.token = token;
                dialog.close();
            }
        }
    }
}
