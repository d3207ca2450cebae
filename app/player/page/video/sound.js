import { send } from "../program.js";

let volume = null;
let mode = "stereo";
let sending;
let context;
const graphs = new WeakMap();

/** Every video of the page takes the student's volume, and each change of it is remembered. */
export function keepVolume(saved) {
    volume = saved;
    document.addEventListener(
        "loadedmetadata",
        ({ target: video }) => {
            video.volume = volume ?? video.volume;
        },
        true,
    );
    document.addEventListener(
        "volumechange",
        ({ target: video }) => {
            const now = Math.round(video.volume * 100) / 100;
            if (video.muted || Math.abs(now - (volume ?? 1)) < 0.005) return;
            volume = now;
            clearTimeout(sending);
            sending = setTimeout(() => send("player_volume", now), 600);
        },
        true,
    );
}

export function audioMode() {
    return mode;
}

/** Mono gives both ears everything, for who hears with one. */
export function setAudioMode(wanted, video) {
    mode = wanted === "mono" ? "mono" : "stereo";
    applyAudioMode(video);
}

export function applyAudioMode(video) {
    // A video that was always stereo plays past the audio graph.
    if (mode === "stereo" && !graphs.has(video)) return;
    context ??= new AudioContext();
    if (!graphs.has(video)) graphs.set(video, makeGraph(video));
    const { source, mono } = graphs.get(video);
    source.disconnect();
    source.connect(mode === "mono" ? mono : context.destination);
    resumeAudio();
}

function resumeAudio() {
    if (context?.state === "suspended") context.resume();
}

function makeGraph(video) {
    video.addEventListener("play", resumeAudio);
    const source = context.createMediaElementSource(video);
    const splitter = context.createChannelSplitter(2);
    const sum = new GainNode(context, { gain: 0.75, channelCount: 1, channelCountMode: "explicit", channelInterpretation: "discrete" });
    const compressor = new DynamicsCompressorNode(context, { threshold: -3, knee: 6, ratio: 8, attack: 0.003, release: 0.15 });
    splitter.connect(sum, 0);
    splitter.connect(sum, 1);
    sum.connect(compressor).connect(context.destination);
    return { source, mono: splitter };
}
