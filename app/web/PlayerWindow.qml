import QtQuick
import QtWebEngine
import Tavello

/// Shows the player's page, which draws the window's bar and buttons itself. The window is hidden until the page stands.
/// Made without a document, its browser engine is ready when the document comes.
FramelessWindow {
    id: window

    property string html
    property bool darkMode

    property int visibilityBefore
    property double opened
    property bool shown

    function showOnce() {
        if (!shown)
            shown = visible = true;
    }

    /// Tells the program how the start goes, in the form of a page's message.
    function report(action: string, what: string, value: string) {
        PlayerWindowChannel.receive({ action: action, course_id: what, course_name: value }, window);
    }
    function reportFailure(stage: string, code: int) {
        report("webview2_init_failed", stage, "0x" + (code >>> 0).toString(16).padStart(8, "0"));
    }

    title: page.title || "Tavello"
    backgroundColor: darkMode ? "#1E1B18" : "#F5F5F5"

    WebPage {
        id: page

        anchors.fill: parent
        // The page hears of it only this way, and then says how far its video got.
        visible: window.visible || !window.shown
        focus: true
        html: window.html
        backgroundColor: window.backgroundColor
        settings.fullScreenSupportEnabled: true

        onHtmlChanged: {
            window.opened = Date.now();
            load();
        }
        onMessageReceived: message => {
            if (message.action === "player_said") {
                spoken.text = message.course_id;
                return;
            }
            if (message.action === "player_drawn")
                window.showOnce();
            PlayerWindowChannel.receive(message, window);
        }
        onLoadingChanged: info => {
            if (!window.html || info.status === WebEngineView.LoadStartedStatus)
                return;
            window.showOnce();
            if (info.status === WebEngineView.LoadSucceededStatus)
                window.report("webview2_init_timing", "page", Date.now() - window.opened);
            else if (info.status === WebEngineView.LoadFailedStatus)
                window.reportFailure("page", info.errorCode);
        }
        onRenderProcessTerminated: (status, code) => {
            window.reportFailure("process", code);
            // The buttons that could close it have gone with the page.
            window.close();
        }
        onFullScreenRequested: request => {
            if (request.toggleOn) {
                window.visibilityBefore = window.visibility;
                window.showFullScreen();
            } else {
                window.visibility = window.visibilityBefore;
            }
            request.accept();
        }
    }
    Spoken {
        id: spoken
        text: ""
    }
    // The page doesn't hear of it while the keyboard is in another provider's player.
    Shortcut {
        sequence: "Escape"
        enabled: page.isFullScreen
        onActivated: page.triggerWebAction(WebEngineView.ExitFullScreen)
    }
    Connections {
        target: PlayerWindowChannel
        function onSent(message: var) {
            page.post(message);
        }
    }
}
