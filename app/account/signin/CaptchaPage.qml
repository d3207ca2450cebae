import QtQuick
import QtWebEngine
import Tavello
import Tavello.Account

/// The page that asks. Loaded by its file: whoever names the type brings in the browser engine's module.
WebPage {
    id: page

    required property CaptchaCheckState captcha

    html: captcha.page(!Theme.light)
    address: captcha.address
    scriptHosts: [captcha.scriptHost]
    opacity: 0
    onMessageReceived: message => captcha.receive(message)
    onLoadingChanged: info => {
        if (info.status === WebEngineView.LoadSucceededStatus)
            opacity = 1;
        else if (info.status === WebEngineView.LoadFailedStatus)
            captcha.giveUp(info.errorString);
    }
    onRenderProcessTerminated: captcha.giveUp("process")

    Behavior on opacity {
        NumberAnimation { duration: 240 }
    }
    Connections {
        target: page.captcha
        function onReloadNeeded() {
            page.load();
        }
    }
}
