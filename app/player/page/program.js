const handlers = new Map();

/** Without the program around it, or when it refuses, the page goes on with what it has. */
export function post(message) {
    try {
        window.chrome.webview.postMessage(message);
    } catch {}
}

/** Every action carries two texts, whose meaning is the action's own. Free text goes through encodeURIComponent(). */
export function send(action, first = "", second = "") {
    post({ action, course_id: String(first), course_name: String(second) });
}

/** Calls `handler` with each message of that type. */
export function on(type, handler) {
    handlers.set(type, [...(handlers.get(type) ?? []), handler]);
}

export function listen() {
    window.chrome?.webview?.addEventListener("message", ({ data }) => {
        for (const handler of handlers.get(data?.type) ?? []) {
            try {
                handler(data);
            } catch (error) {
                reportError(error);
            }
        }
    });
}

/** Screen readers say none of a page's own alerts: the window has to. */
export function sayAlerts() {
    const alerts = "[role=alert], #notice";
    new MutationObserver((changes) => {
        for (const { target, addedNodes } of changes) {
            const alert = target.closest(alerts) ?? [...addedNodes].find((node) => node.matches?.(alerts));
            if (alert) send("player_said", alert.textContent);
        }
    }).observe(document.body, { childList: true, subtree: true });
}
