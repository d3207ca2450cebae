import QtQuick
import QtWebEngine
import Tavello.Browser

/// One of the program's own web pages. It speaks through `window.chrome.webview`, with postMessage(value) and the event
/// "message", and never leads elsewhere: its links open in the person's browser.
WebEngineView {
    id: view

    /// The page's document. Its inline scripts need the nonce of pageScriptNonce(); hls.min.js, quill.js and
    /// quill.snow.css stand at "/".
    required property string html
    /// The address that the page is to see as its own, for services that look at it.
    property url address
    /// Others whose scripts the page needs, such as "https://challenges.example".
    property alias scriptHosts: pageProfile.scriptHosts

    signal messageReceived(var message)

    function post(message: var) {
        port.posted(JSON.stringify(message));
    }
    function load() {
        pageProfile.html = html;
        if (address.toString())
            loadHtml(pageProfile.html, address);
        else
            url = "tavello-page://page/";
    }

    profile: PageProfile {
        id: pageProfile
    }
    settings.playbackRequiresUserGesture: false

    Component.onCompleted: {
        channel.registerObject("program", port);
        webChannel = channel;
        userScripts.collection = [{
            name: "bridge",
            sourceCode: pageProfile.bridgeScript,
            injectionPoint: WebEngineScript.DocumentCreation,
            worldId: WebEngineScript.MainWorld
        }];
        load();
    }

    PageChannel {
        id: channel
    }
    QtObject {
        id: port

        signal posted(string json)

        function receive(json: string) {
            view.messageReceived(JSON.parse(json));
        }
    }

    onNavigationRequested: request => {
        // load() counts as typed; all that the page itself asks for is something else.
        if (!request.isMainFrame || request.navigationType === WebEngineNavigationRequest.TypedNavigation)
            return;
        request.reject();
        if (request.navigationType === WebEngineNavigationRequest.LinkClickedNavigation)
            pageProfile.openOutside(request.url);
    }
    onNewWindowRequested: request => {
        if (request.userInitiated)
            pageProfile.openOutside(request.requestedUrl);
    }
    onFeaturePermissionRequested: (origin, feature) => grantFeaturePermission(origin, feature, false)
    // The browser engine's own lines name the signed addresses of videos. Pages report their errors as messages.
    onJavaScriptConsoleMessage: {}
    onContextMenuRequested: request => {
        // Elsewhere the menu offers to reload the page and to show its source.
        request.accepted = !request.isContentEditable && !request.selectedText;
    }
}
