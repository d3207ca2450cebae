import { el, icon, iconButton, setIcon, setLabel } from "../dom.js";
import { clockText, t } from "../texts.js";

const REST = 2500;

/** The bar over the video, and the keys that do the same. */
export class Controls {
    constructor(stage, page) {
        this.stage = stage;
        this.video = stage.video;
        this.played = el("i.played");
        this.buffered = el("i.buffered");
        this.tip = el("span.tip");
        this.track = el(
            "div.track",
            { role: "slider", tabindex: 0, "aria-label": t("pwPosition"), "aria-valuemin": 0 },
            this.buffered,
            this.played,
            this.tip,
        );
        this.playButton = iconButton("play", t("pwPlay"), () => stage.togglePlay());
        this.previous = iconButton("skip-back", t("pwPrevStep"), () => page.previous());
        this.next = iconButton("skip-forward", t("pwNextStep"), (event) => page.next(event));
        this.muteButton = iconButton("volume-2", t("pwMute"), () => this.toggleMute());
        this.volume = el("input", {
            type: "range",
            min: 0,
            max: 1,
            step: 0.01,
            "aria-label": t("pwVolume"),
            oninput: () => this.setVolume(this.volume.valueAsNumber),
        });
        this.time = el("span.time");
        this.qualityButton = iconButton("settings-2", t("pwQuality"), () => this.toggleQualities());
        this.qualityButton.setAttribute("aria-haspopup", "menu");
        this.qualities = el("div.qualities", { role: "menu", "aria-label": t("pwQuality"), hidden: true });
        this.fullscreen = iconButton("maximize", t("pwFullscreen"), () => this.toggleFullscreen());
        this.element = el(
            "div.controls",
            {},
            this.track,
            el(
                "div.buttons",
                {},
                this.previous,
                this.playButton,
                this.next,
                this.muteButton,
                this.volume,
                this.time,
                el("span.space"),
                this.qualityButton,
                this.fullscreen,
            ),
            this.qualities,
        );
        this.listen();
    }

    listen() {
        const { video, stage } = this;
        for (const event of ["play", "pause", "timeupdate", "volumechange", "durationchange", "progress", "emptied"])
            video.addEventListener(event, () => this.refresh());
        for (const event of ["playing", "pause"]) video.addEventListener(event, () => this.wake());
        // A second click means the whole screen, and must not pause on its way there.
        video.addEventListener("click", ({ detail }) => {
            clearTimeout(this.click);
            if (detail === 1) this.click = setTimeout(() => stage.togglePlay(), 220);
        });
        video.addEventListener("dblclick", () => this.toggleFullscreen());

        this.track.addEventListener("pointerdown", (event) => {
            if (event.button !== 0 || !stage.hasPicture) return;
            this.track.setPointerCapture(event.pointerId);
            this.target = this.positionAt(event);
            this.refresh();
        });
        this.track.addEventListener("pointermove", (event) => {
            const position = this.positionAt(event);
            this.tip.textContent = clockText(position);
            this.track.style.setProperty("--hover", this.share(position));
            if (!this.track.hasPointerCapture(event.pointerId)) return;
            this.target = position;
            this.refresh();
        });
        this.track.addEventListener("lostpointercapture", () => this.seekToTarget());

        for (const event of ["focusin", "focusout"]) this.element.addEventListener(event, () => this.wake());
        document.addEventListener("keydown", (event) => this.onKey(event));
        document.addEventListener("keyup", ({ key }) => ["ArrowLeft", "ArrowRight"].includes(key) && this.seekToTarget());
        document.addEventListener("fullscreenchange", () => this.refresh());
        document.addEventListener("click", ({ target }) => {
            if (!this.qualities.contains(target) && !this.qualityButton.contains(target)) this.closeQualities();
        });
    }

    /** In step with the page's own buttons. */
    setNavigation(previous, next) {
        this.previous.disabled = previous.disabled;
        this.next.disabled = next.disabled;
        this.next.title = next.title || t("pwNextStep");
    }

    refresh() {
        const { video } = this;
        const position = this.target ?? video.currentTime;
        const duration = video.duration || 0;
        const silent = video.muted || video.volume === 0;
        const isFull = document.fullscreenElement === this.stage.element;
        this.track.style.setProperty("--played", this.share(position));
        this.track.style.setProperty("--buffered", this.share(loadedUntil(video)));
        this.track.setAttribute("aria-valuemax", Math.floor(duration));
        this.track.setAttribute("aria-valuenow", Math.floor(position));
        this.track.setAttribute("aria-valuetext", clockText(position));
        this.time.textContent = duration ? `${clockText(position)} / ${clockText(duration)}` : "";
        setIcon(this.playButton, video.paused ? "play" : "pause");
        setLabel(this.playButton, t(video.paused ? "pwPlay" : "pwPause"));
        setIcon(this.muteButton, silent ? "volume-x" : video.volume < 0.5 ? "volume-1" : "volume-2");
        setLabel(this.muteButton, t(silent ? "pwUnmute" : "pwMute"));
        this.volume.value = video.muted ? 0 : video.volume;
        this.volume.style.setProperty("--played", this.volume.value);
        setIcon(this.fullscreen, isFull ? "minimize" : "maximize");
        setLabel(this.fullscreen, t(isFull ? "pwExitFullscreen" : "pwFullscreen"));
    }

    share(position) {
        return this.video.duration ? Math.min(1, position / this.video.duration) : 0;
    }
    positionAt({ clientX }) {
        const { left, width } = this.track.getBoundingClientRect();
        return Math.min(1, Math.max(0, (clientX - left) / width)) * (this.video.duration || 0);
    }

    /** Keys and dragging only point; the jump is made once. */
    seekToTarget() {
        clearTimeout(this.seekTimer);
        if (this.target === undefined) return;
        this.stage.seek(this.target);
        this.target = undefined;
        this.refresh();
    }

    setVolume(volume) {
        this.video.volume = Math.min(1, Math.max(0, volume));
        this.video.muted = false;
    }
    toggleMute() {
        if (this.video.muted || this.video.volume === 0) this.setVolume(this.video.volume || 0.5);
        else this.video.muted = true;
    }

    toggleFullscreen() {
        if (document.fullscreenElement) document.exitFullscreen();
        else this.stage.element.requestFullscreen().catch(() => {});
    }

    toggleQualities() {
        if (!this.qualities.hidden) return this.closeQualities();
        const { stream } = this.stage;
        const levels = stream?.levels() ?? [];
        const now = levels.find(({ id }) => id === stream.playing)?.label;
        const option = (id, label) => {
            const choose = () => {
                stream.choose(id);
                this.closeQualities();
            };
            return el(
                "button",
                { role: "menuitemradio", "aria-checked": String(stream.chosen === id), onclick: choose },
                icon("check"),
                label,
            );
        };
        const auto = stream?.chosen === -1 && now ? `${t("pwQualityAuto")} (${now})` : t("pwQualityAuto");
        this.qualities.replaceChildren(
            ...(levels.length
                ? [option(-1, auto), ...levels.map(({ id, label }) => option(id, label))]
                : [el("p", {}, t("pwQualityOnlyOne"))]),
        );
        this.qualities.hidden = false;
        this.qualityButton.setAttribute("aria-expanded", "true");
        this.qualities.querySelector("[aria-checked=true]")?.focus();
        this.wake();
    }
    closeQualities() {
        if (this.qualities.contains(document.activeElement)) this.qualityButton.focus();
        this.qualities.hidden = true;
        this.qualityButton.setAttribute("aria-expanded", "false");
        this.wake();
    }

    /** Shows the bar, and lets it rest after a while of playing. */
    wake() {
        clearTimeout(this.rest);
        this.stage.element.classList.remove("is-resting");
        this.rest = setTimeout(() => {
            const isUsed = !this.qualities.hidden || this.target !== undefined || this.element.querySelector(":focus-visible");
            if (!this.video.paused && this.video.readyState > 2 && !isUsed) this.stage.element.classList.add("is-resting");
        }, REST);
    }

    onKey(event) {
        const { target } = event;
        const isTyping = target.isContentEditable || ["INPUT", "TEXTAREA", "SELECT"].includes(target.tagName);
        if (event.key === "Escape" && document.fullscreenElement) return document.exitFullscreen();
        if (event.key === "Escape" && !this.qualities.hidden) return this.closeQualities();
        const options = [...this.qualities.children];
        const move = { ArrowDown: 1, ArrowUp: -1 }[event.key];
        if (move && options.includes(target)) {
            event.preventDefault();
            return options.at((options.indexOf(target) + move) % options.length).focus();
        }
        if (isTyping || event.defaultPrevented || event.ctrlKey || event.altKey || event.metaKey || !this.stage.isReady) return;
        if (target.closest("dialog, .menu")) return;
        // The space bar belongs to the button that the keyboard stands on.
        if (event.key === " " && target.closest("button, a, summary")) return;

        const { video } = this;
        const wind = (seconds) => {
            if (!this.stage.hasPicture) return;
            this.target = Math.min(video.duration || 0, Math.max(0, (this.target ?? video.currentTime) + seconds));
            clearTimeout(this.seekTimer);
            this.seekTimer = setTimeout(() => this.seekToTarget(), 350);
            this.refresh();
        };
        const actions = {
            " ": () => this.stage.togglePlay(),
            k: () => this.stage.togglePlay(),
            ArrowLeft: () => wind(-5),
            ArrowRight: () => wind(5),
            ArrowUp: () => this.setVolume(video.volume + 0.05),
            ArrowDown: () => (video.volume = Math.max(0, video.volume - 0.05)),
            m: () => this.toggleMute(),
            f: () => this.toggleFullscreen(),
        };
        const action = actions[event.key.length === 1 ? event.key.toLowerCase() : event.key];
        if (!action) return;
        event.preventDefault();
        action();
        this.wake();
    }
}

/** How far the video can play on without the connection. */
function loadedUntil({ buffered, currentTime }) {
    for (let i = 0; i < buffered.length; i++)
        if (buffered.start(i) <= currentTime && currentTime <= buffered.end(i)) return buffered.end(i);
    return 0;
}
