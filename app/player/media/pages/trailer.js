import { data, element, keepSize, load } from "./stream.js";

const SHAPES = {
    play: "M8 5v14l11-7z",
    pause: "M6 5h4v14H6zM14 5h4v14h-4z",
    loud: "M3 9v6h4l5 5V4L7 9zM16 8a5 5 0 0 1 0 8zM14 3.2v2.1a7 7 0 0 1 0 13.4v2.1a9 9 0 0 0 0-17.6z",
    silent: "M3 9v6h4l5 5V4L7 9zM15 9.4 16.4 8 19 10.6 21.6 8 23 9.4 20.4 12l2.6 2.6-1.4 1.4-2.6-2.6-2.6 2.6-1.4-1.4 2.6-2.6z",
};
const video = element("video");
const [play, mute, volume, hint, replay, bar] = ["play", "mute", "volume", "hint", "replay", "bar"].map(element);
let reached = 0;
let rest;

const isSilent = () => video.muted || video.volume === 0;
const clock = (seconds) => {
    const whole = Math.max(0, Math.floor(seconds || 0));
    return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, "0")}`;
};

function draw() {
    play.querySelector("path").setAttribute("d", video.paused ? SHAPES.play : SHAPES.pause);
    mute.querySelector("path").setAttribute("d", isSilent() ? SHAPES.silent : SHAPES.loud);
    volume.value = video.muted ? 0 : video.volume;
}
function drawTime() {
    element("time").textContent = `${clock(video.currentTime)} / ${clock(video.duration)}`;
    element("played").style.width = `${video.duration ? (100 * video.currentTime) / video.duration : 0}%`;
}

function toggle() {
    if (video.paused) video.play().catch(() => {});
    else video.pause();
}
function unmute() {
    video.muted = false;
    if (video.volume === 0) video.volume = 0.6;
    hint.hidden = true;
}

for (const [button, label] of [
    [play, data.play],
    [mute, data.mute],
    [volume, data.volume],
    [replay.firstElementChild, data.replay],
]) {
    button.title = label;
    button.setAttribute("aria-label", label);
}
hint.textContent = data.sound_hint;
keepSize(video);

video.addEventListener("click", toggle);
play.addEventListener("click", toggle);
hint.addEventListener("click", unmute);
mute.addEventListener("click", () => {
    if (isSilent()) unmute();
    else video.muted = true;
});
volume.addEventListener("input", () => {
    video.volume = volume.valueAsNumber;
    video.muted = video.volume === 0;
    if (!video.muted) hint.hidden = true;
});
for (const event of ["play", "pause", "volumechange"]) video.addEventListener(event, draw);

// It is watched in one go: a jump leads back to where it was.
video.addEventListener("timeupdate", () => {
    if (!video.seeking) reached = video.currentTime;
    drawTime();
});
video.addEventListener("seeking", () => {
    if (!video.ended && Math.abs(video.currentTime - reached) > 1.5) video.currentTime = reached;
});
video.addEventListener("ended", () => {
    replay.hidden = false;
    reached = 0;
});
video.addEventListener("play", () => {
    replay.hidden = true;
});
replay.addEventListener("click", toggle);

document.addEventListener(
    "keydown",
    (event) => {
        event.preventDefault();
        event.stopPropagation();
        if (event.key === " ") toggle();
    },
    true,
);
document.addEventListener("mousemove", () => {
    bar.classList.remove("is-resting");
    clearTimeout(rest);
    rest = setTimeout(() => bar.classList.toggle("is-resting", !video.paused), 2500);
});

draw();
load(video, data.url, { maxBufferLength: 30, maxMaxBufferLength: 40 }, () =>
    video.play().catch(() => {
        // A browser may want a click before there is sound.
        video.muted = true;
        hint.hidden = false;
        video.play().catch(() => {});
        draw();
    }),
);
