import QtQuick
import QtQuick.Templates as T
import Tavello
import Tavello.Account

/// Makes sure that a person is asking, before something is sent. `finished` comes once for each opening, without a token
/// when the person closed it or the check could not start.
Dialog {
    id: dialog

    property string token

    signal finished(token: string)

    title: qsTr("Verificación de seguridad")
    text: qsTr("Un segundo: comprobamos que no sos un robot.")
    iconName: "shield"
    rejectText: qsTr("Cancelar")
    closePolicy: T.Popup.CloseOnEscape

    onAboutToShow: token = ""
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
