import { data, element, keepSize } from "/media/stream.js";

const networkError = 2;
const mostRenewals = 2; // in a row

const video = element("video");
let start = data.start > 0 && Number.isFinite(data.start) ? data.start : 0;
let last = 0;
let renewing = false;
let renewals = 0;

const tell = (message) => window.chrome?.webview?.postMessage(message);

const resume = () => video.play().catch(() => {});

function play(url) {
    video.src = url;
    if (start === 0) resume();
}

keepSize(video);
video.addEventListener("loadedmetadata", () => {
    if (start === 0) return;
    // A video that is playing already can't always be decoded from where it is sent to.
    video.addEventListener("seeked", resume, { once: true });
    video.currentTime = start;
    start = 0;
});
video.addEventListener("timeupdate", () => {
    last = video.currentTime;
});
video.addEventListener("loadeddata", () => {
    renewals = 0;
});
video.addEventListener("error", () => {
    if (renewing) return;
    // The link has ended, or the connection was away.
    if ((video.error?.code === networkError || last > 0) && renewals < mostRenewals) {
        renewals += 1;
        renewing = true;
        tell({ action: "renew", t: last });
    } else {
        tell({ action: "fail", reason: video.error?.message });
    }
});
video.addEventListener("dblclick", () => tell({ action: "expand", t: video.currentTime }));
window.chrome?.webview?.addEventListener("message", ({ data: message }) => {
    if (message?.action !== "renew") return;
    renewing = false;
    start = message.t || last;
    play(message.url);
});
window.pauseAt = () => {
    video.pause();
    return video.currentTime || 0;
};
play(data.url);
