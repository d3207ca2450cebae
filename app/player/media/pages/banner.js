import { data, element } from "./stream.js";

const FADE = 1300;
const LONGEST = 90_000;

const video = element("video");
const poster = element("poster");
let isDone = false;

const send = (type) => window.chrome?.webview?.postMessage({ type });
function done() {
    if (isDone) return;
    isDone = true;
    send("done");
}
function fadeOut() {
    video.classList.remove("on");
    setTimeout(done, FADE);
}

function begin() {
    send("ready");
    video.addEventListener("error", done);
    video.addEventListener("ended", fadeOut);
    video.addEventListener("playing", () => video.classList.add("on"));
    video.src = data.video;
    setTimeout(() => video.play().catch(done), 1500);
}

setTimeout(fadeOut, LONGEST);
if (data.poster) {
    poster.addEventListener("load", begin);
    poster.addEventListener("error", () => {
        poster.hidden = true;
        begin();
    });
    poster.hidden = false;
    poster.src = data.poster;
} else begin();
