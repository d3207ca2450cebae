import QtQuick
import Tavello
import Tavello.Player

/// A silent clip over the poster that its owner shows. It fades in and out by itself, and then it is gone.
Item {
    required property string videoUrl
    property string posterUrl

    enabled: false
    Component.onCompleted: page.showBanner(videoUrl, posterUrl)

    VideoPageState {
        id: page

        onChanged: web.setSource(Navigator.urlOf("WebPage.qml"), {html: html, backgroundColor: "transparent"})
    }
    Loader {
        id: web

        anchors.fill: parent
        opacity: 0
    }
    Connections {
        target: web.item as WebPage
        function onMessageReceived(message: var) {
            if (message.type === "ready")
                web.opacity = 1;
            else if (message.type === "done")
                web.source = "";
        }
        function onRenderProcessTerminated() {
            web.source = "";
        }
    }
}
