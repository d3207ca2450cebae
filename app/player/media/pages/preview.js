import { data, element, keepSize, load } from "./stream.js";

const video = element("video");
const start = element("start");
const settings = { maxBufferLength: 20, maxMaxBufferLength: 30, maxBufferSize: 10_000_000 };

keepSize(video);
start.querySelector("button").setAttribute("aria-label", data.play);
start.addEventListener(
    "click",
    () => {
        start.hidden = true;
        video.removeAttribute("aria-hidden"); // until then it would say that it can't be played
        video.controls = true;
        load(video, data.url, settings, () => video.play().catch(() => {}));
    },
    { once: true },
);
