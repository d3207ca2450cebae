import QtQuick
import Tavello
import Tavello.Forums

/// Plays a video that goes with a post. The browser engine starts with the first click.
Rectangle {
    id: player

    required property storedFile file
    property real start: 0
    /// It stands in a page, from where it can be enlarged.
    property bool inPage: true

    function enlarge() {
        const page = web.item as WebPage;
        if (page)
            page.runJavaScript("window.pauseAt ? window.pauseAt() : 0", time => open(Number(time) || 0));
        else
            open(0);
    }
    function open(time: real) {
        Dialogs.showAppDialog(player, Qt.createComponent(Navigator.urlOf("ForumVideoDialog.qml")), {file: file, start: time});
    }

    implicitWidth: 480
    implicitHeight: Math.round(width * 9 / 16)
    radius: Theme.radius
    color: "black"

    ForumVideoState {
        id: state
        onChanged: {
            if (!html)
                web.source = "";
            else if (!web.item)
                web.setSource(Navigator.urlOf("WebPage.qml"), {html: html, backgroundColor: "black"});
        }
        onRenewed: (url, time) => (web.item as WebPage)?.post({action: "renew", url: url.toString(), t: time})
    }
    Clickable {
        anchors.fill: parent
        visible: !state.html
        enabled: !state.loading
        opacity: 1
        text: qsTr("Reproducir %1").arg(player.file.name)
        onClicked: state.load(player.file.id, player.start)

        background: ClickSurface {
            veilColor: "white"
        }
        contentItem: Item {
            Rectangle {
                anchors.centerIn: parent
                width: 56
                height: 56
                radius: 28
                visible: !state.loading
                color: "#3DFFFFFF"

                SvgIcon {
                    anchors.centerIn: parent
                    size: 26
                    name: "play"
                    color: "white"
                }
            }
            BusyIndicator {
                anchors.centerIn: parent
                width: 28
                height: 28
                visible: state.loading
                color: "white"
            }
            SvgIcon {
                x: 12
                anchors.verticalCenter: name.verticalCenter
                size: 16
                name: "video"
                color: "#B3FFFFFF"
            }
            Label {
                id: name
                x: 36
                anchors.bottom: parent.bottom
                anchors.bottomMargin: 10
                width: parent.width - x - 12
                text: state.failed ? qsTr("No se pudo cargar el video. Hacé clic para probar de nuevo.") : player.file.name
                size: 12
                color: state.failed ? "#FCA5A5" : "#B3FFFFFF"
                wrapMode: Text.Wrap
                maximumLineCount: 2
                elide: Text.ElideRight
                Accessible.ignored: !state.failed
            }
        }
    }
    Loader {
        id: web
        anchors.fill: parent
    }
    // The list scrolls also while the pointer is on a video.
    Item {
        id: cover
        anchors.fill: parent

        WheelOver {
            function turn(x: real, y: real, exact: bool): bool {
                return false;
            }
            item: cover
            covers: true
        }
    }
    Connections {
        target: web.item as WebPage
        function onMessageReceived(message: var) {
            const time = Number(message?.t) || 0;
            if (message?.action === "renew")
                state.renew(player.file.id, time);
            else if (message?.action === "fail")
                state.fail(player.file.id + ": " + (message.reason ?? ""));
            else if (message?.action === "expand" && player.inPage)
                player.enlarge();
        }
        function onRenderProcessTerminated() {
            state.fail(player.file.id + ": se cerró el navegador");
        }
    }
    PictureButton {
        anchors.right: parent.right
        anchors.top: parent.top
        anchors.margins: 8
        visible: player.inPage
        size: 32
        icon.name: "maximize-2"
        text: qsTr("Ampliar")
        onClicked: player.enlarge()
    }
    Component.onCompleted: {
        if (!inPage)
            state.load(file.id, start);
    }
}
