import { el, icon } from "../dom.js";
import { on, send } from "../program.js";
import { t } from "../texts.js";
import { applyAudioMode } from "./sound.js";
import { openStream } from "./stream.js";

let embeds = [];

/** Brings the library videos inside a text to life; they load when the student asks for them. */
export function startEmbeds(text) {
    for (const element of text.querySelectorAll(".tvlo-video-embed")) embeds.push(new Embed(element));
}

/** Ends those of the step. */
export function stopEmbeds() {
    const step = document.getElementById("pane-course");
    const ending = embeds.filter(({ element }) => step.contains(element) || !element.isConnected);
    if (ending.some(({ wasAsked }) => wasAsked)) send("playback_end");
    for (const embed of ending) embed.stop();
    embeds = embeds.filter((embed) => !ending.includes(embed));
}

on("embed_manifest_result", ({ video_id, manifestUrl, errorCode }) => {
    for (const embed of embeds) if (embed.isAsking && embed.videoId === video_id) embed.onManifest(manifestUrl, errorCode);
});

class Embed {
    constructor(element) {
        this.element = element;
        this.videoId = element.dataset.videoId;
        this.video = el("video", {
            playsinline: true,
            controlslist: "nodownload noplaybackrate",
            disablepictureinpicture: true,
            "aria-hidden": "true", // until it plays it would say that it can't be played
        });
        const poster = element.querySelector("video")?.getAttribute("poster");
        if (poster) this.video.poster = poster;
        this.cover = el("div.cover");
        element.replaceChildren(this.video, this.cover);
        if (!this.videoId) this.showTrouble();
        else if (element.dataset.manifestUrl) this.play(element.dataset.manifestUrl);
        else this.showCover();
    }

    showCover() {
        const { title, duration } = this.element.dataset;
        const label = [t("pwPlay"), title].filter(Boolean).join(": ");
        this.cover.hidden = false;
        this.cover.replaceChildren(
            el("button.stage-start", { "aria-label": label, onclick: () => this.ask("pwPreparingContent") }, icon("play")),
            el("p", {}, title, duration && el("span", {}, duration)),
        );
    }

    ask(text) {
        this.isAsking = true;
        this.wasAsked = true;
        this.limit = setTimeout(() => this.showTrouble(), 20_000);
        this.cover.hidden = false;
        this.cover.replaceChildren(icon("loader-circle"), el("p", {}, t(text)));
        send("embed_video", this.videoId);
    }

    onManifest(url, errorCode) {
        this.isAsking = false;
        clearTimeout(this.limit);
        if (url) return this.play(url);
        console.warn("embed_video", this.videoId, errorCode);
        this.showTrouble();
    }

    play(url) {
        this.stream?.close();
        this.stream = openStream(this.video, url, {
            videoId: this.videoId,
            position: this.lostAt,
            ready: () => {
                this.cover.hidden = true;
                this.video.removeAttribute("aria-hidden");
                this.video.controls = true;
                this.video.play().catch(() => {});
            },
            failed: () => this.showTrouble(),
        });
        if (this.stream) applyAudioMode(this.video);
        else this.showTrouble();
    }

    showTrouble() {
        this.lostAt = this.video.currentTime;
        this.stop();
        this.cover.hidden = false;
        this.cover.replaceChildren(
            icon("circle-alert"),
            el("p", {}, t("pwContentUnavailable")),
            this.videoId ? el("button.tonal", { onclick: () => this.ask("pwRetrying") }, icon("refresh-cw"), t("pwRetry")) : "",
        );
    }

    stop() {
        clearTimeout(this.limit);
        this.stream?.close();
        this.stream = null;
    }
}
