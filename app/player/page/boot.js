// Runs before anything is drawn: tells the program that the page is there, reports errors, and sets the colours.
(() => {
    const send = (action, text) => {
        try {
            window.chrome.webview.postMessage({ action, course_id: "", course_name: text });
        } catch {}
    };
    send("player_booted", "");

    let reports = 0;
    const report = (text) => {
        reports += 1;
        if (reports <= 20) send("js_error", text.replace(/["\\]/g, "'").replace(/\s+/g, " ").slice(0, 400));
    };
    window.addEventListener("error", ({ message, lineno, colno, error }) => {
        const stack = (error?.stack ?? "").split("\n").slice(0, 3).join(" | ");
        report(`${message} @${lineno}:${colno} ${stack}`);
    });
    window.addEventListener("unhandledrejection", ({ reason }) => report(`promise: ${reason?.stack || reason?.message || reason}`));

    const { is_dark_mode, accent, on_accent, accent_text, text_scale } = JSON.parse(document.getElementById("course").textContent);
    const root = document.documentElement;
    root.dataset.theme = is_dark_mode ? "dark" : "light";
    root.style.fontSize = `${16 * (text_scale ?? 1)}px`;
    root.style.setProperty("--accent", accent);
    root.style.setProperty("--accent-soft", accent + (is_dark_mode ? "3D" : "24"));
    root.style.setProperty("--on-accent", on_accent ?? "#FFFFFF");
    root.style.setProperty("--accent-text", accent_text ?? accent);
})();
