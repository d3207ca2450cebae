// Gives the page the object it speaks through. Runs before the page's own scripts, behind qwebchannel.js.
(() => {
    const listeners = [], unsent = [];
    let program = null;
    const webview = {
        postMessage(message) {
            const json = JSON.stringify(message);
            program ? program.receive(json) : unsent.push(json);
        },
        addEventListener(kind, listener) {
            if (kind === "message") listeners.push(listener);
        },
        removeEventListener(kind, listener) {
            const index = listeners.indexOf(listener);
            if (kind === "message" && index >= 0) listeners.splice(index, 1);
        },
    };
    window.chrome = Object.assign(window.chrome || {}, { webview });

    new QWebChannel(qt.webChannelTransport, channel => {
        program = channel.objects.program;
        program.posted.connect(json => {
            const data = JSON.parse(json);
            listeners.slice().forEach(listener => listener({ data }));
        });
        unsent.splice(0).forEach(json => program.receive(json));
    });

    // Without the address's path and query, which may hold a signature.
    document.addEventListener("securitypolicyviolation", event => webview.postMessage({
        action: "csp_violation",
        course_id: event.effectiveDirective,
        course_name: event.blockedURI.replace(/^(\w[\w+.-]*:\/\/[^/?#]*).*/, "$1").slice(0, 200),
    }));
})();
