import { el, icon } from "../dom.js";
import { on, send } from "../program.js";
import { externalFrame } from "../richtext.js";
import { clockText, t } from "../texts.js";
import { Controls } from "./controls.js";
import { forgetToken, keepToken, streamTrouble, troubleOf, videoBlock } from "./manifest.js";
import { applyAudioMode } from "./sound.js";
import { openStream } from "./stream.js";
import { resumePosition, Watching } from "./watching.js";

const START_LIMIT = 15_000;
const ANSWER_LIMIT = 20_000;
const RENEWALS = 2;
const ASK_AGAIN = 4000;

/**
 * The area in which the course's videos play. It stays in the page from step to step, so that nothing blinks;
 * `data-shows` says what is in it: the wait for a video, the video, its end, a card with a text, or another
 * provider's player.
 */
export class Stage {
    constructor(page) {
        this.page = page;
        this.video = el("video", {
            playsinline: true,
            disablepictureinpicture: true,
            controlslist: "nodownload noplaybackrate",
            // Its controls are read instead; by itself it says that it can't be played.
            "aria-hidden": "true",
        });
        this.start = el("button.stage-start", { "aria-label": t("pwPlay"), hidden: true, onclick: () => this.togglePlay() }, icon("play"));
        this.waitText = el("p", { role: "status" });
        this.card = el("div.stage-card", { role: "status" });
        this.onward = el("button.filled", { hidden: true, onclick: (event) => page.next(event) }, t("pwNextStep"), icon("chevron-right"));
        this.frame = el("div.stage-frame");
        this.resume = el("div.stage-resume", { role: "status", hidden: true });
        this.controls = new Controls(this, page);
        this.element = el(
            "div.stage",
            { hidden: true },
            this.video,
            el("div.stage-wait", {}, icon("loader-circle"), this.waitText),
            this.start,
            this.controls.element,
            this.resume,
            this.frame,
            this.card,
        );

        this.element.addEventListener("pointermove", () => this.controls.wake());
        this.video.addEventListener("timeupdate", () => this.onTime());
        this.video.addEventListener("seeking", () => this.onSeeking());
        this.video.addEventListener("pause", () => this.save(true));
        this.video.addEventListener("ended", () => this.onEnded());
        this.video.addEventListener("loadeddata", () => this.element.classList.add("has-picture"));
        this.video.addEventListener("play", () => (this.start.hidden = true));
        this.video.addEventListener("waiting", () => this.element.classList.add("is-waiting"));
        for (const event of ["playing", "pause", "canplay"])
            this.video.addEventListener(event, () => this.element.classList.remove("is-waiting"));

        on("manifest_retry_result", (message) => this.onManifest(message));
        on("manifest_token_renewed", ({ video_id, manifestUrl }) => keepToken(video_id, manifestUrl));
        document.addEventListener("visibilitychange", () => document.hidden && this.save(true));
        window.addEventListener("pagehide", () => {
            this.save(true);
            this.end();
        });
    }

    /** There is a video on screen. */
    get isReady() {
        return this.element.dataset.shows === "video" && this.element.getClientRects().length > 0;
    }

    /** Before that its place isn't known. */
    get hasPicture() {
        return this.element.classList.contains("has-picture");
    }

    open(step) {
        const { course } = this.page;
        const place = course.steps.indexOf(step);
        this.step = step;
        this.watching = new Watching(step, () => course.seekLocked && course.isBlocking(place) && !course.completed.has(place));
        this.isOver = false;
        this.renewals = 0;
        this.lostAt = 0;
        this.video.muted = false;
        this.element.hidden = false;

        const status = { status: step.serverStatus };
        const show = {
            frame: () => this.showFrame(step.linkEmbedUrl),
            unsupported: () => this.showCard("video-off", t(course.preview ? "pwPrevLinkUnsupported" : "pwContentUnavailable")),
            waiting: () => this.showCard("clock", course.preview ? t("pwPrevVideoUploading", status) : t("pwContentNotYet")),
            failed: () => this.showCard("circle-alert", course.preview ? t("pwPrevVideoFailed", status) : t("pwContentUnavailable")),
            video: () => this.play(step.manifestUrl),
            ask: () => this.ask("pwPreparingContent"),
            refused: () => this.showTrouble(troubleOf(step.manifestError)),
        };
        show[videoBlock(step)]();
    }

    close() {
        if (!this.step) return;
        this.save(true);
        this.end();
        this.stop();
        this.step = null;
        this.frame.replaceChildren();
        this.element.hidden = true;
        this.element.dataset.shows = "";
    }

    stop() {
        clearTimeout(this.limit);
        this.stream?.close();
        this.stream = null;
        this.isRenewing = false;
        this.resume.hidden = true;
        this.start.hidden = true;
        this.element.classList.remove("has-picture", "is-waiting");
    }

    /** Tells the program that the student is through with this video: its signed address ends with that. */
    end() {
        if (this.isOver || !this.step) return;
        this.isOver = true;
        this.isRenewing = false;
        clearTimeout(this.limit);
        send("playback_end");
        if (this.step.videoId && this.step.manifestUrl) {
            this.setManifest({ manifestUrl: "", manifestDeferred: true });
            forgetToken(this.step.videoId);
        }
    }

    setManifest(fields) {
        for (const step of this.page.course.steps) if (step.videoId === this.step.videoId) Object.assign(step, fields);
    }

    ask(text) {
        this.stop();
        this.waitText.textContent = t(text);
        this.element.classList.add("is-waiting");
        this.element.dataset.shows = "wait";
        this.requestManifest();
    }

    requestManifest() {
        const { videoId } = this.step;
        clearTimeout(this.limit);
        this.limit = setTimeout(() => this.onManifest({ video_id: videoId, errorCode: "network" }), ANSWER_LIMIT);
        send("retry_video", videoId);
    }

    onManifest({ video_id, manifestUrl, errorCode, caseCode }) {
        const awaited = this.isRenewing || ["wait", "card"].includes(this.element.dataset.shows);
        if (!this.step || !video_id || this.step.videoId !== video_id || !awaited) return;
        clearTimeout(this.limit);
        if (manifestUrl) {
            this.setManifest({ manifestUrl, manifestDeferred: false, manifestError: "" });
            if (this.isRenewing && this.stream.levels().length) {
                // The picture stays: only what is still to come needs the new address.
                this.isRenewing = false;
                keepToken(video_id, manifestUrl);
                return this.stream.goOn();
            }
            this.play(manifestUrl, (this.isRenewing ? this.video.currentTime : this.lostAt) || undefined);
        } else if (errorCode === "network" && this.isRenewing && this.video.readyState > 2) {
            // The connection may be back before the end of what is loaded.
            this.limit = setTimeout(() => this.requestManifest(), ASK_AGAIN);
        } else {
            this.setManifest({ manifestDeferred: false, manifestError: errorCode || "network" });
            this.showTrouble(troubleOf(errorCode || "network"), caseCode);
        }
    }

    /** Without a position the video goes on where the student left it. */
    play(url, position) {
        const saved = resumePosition(this.step.videoPosition);
        this.stop();
        this.lostAt = 0;
        this.hasRecovered = false;
        this.waitText.textContent = "";
        this.element.dataset.shows = "video";
        this.element.classList.add("is-waiting");
        this.limit = setTimeout(() => {
            send("hls_error", "init_watchdog_timeout");
            this.showTrouble("init");
        }, START_LIMIT);
        this.stream = openStream(this.video, url, {
            videoId: this.step.videoId,
            position: position ?? saved,
            startPosition: (duration) => {
                if (position !== undefined) return position;
                const start = resumePosition(saved, duration);
                if (start) this.offerStart(start);
                return start;
            },
            ready: () => {
                clearTimeout(this.limit);
                this.controls.refresh();
                this.video.play().catch(() => (this.start.hidden = false));
            },
            loaded: () => {
                this.renewals = 0;
            },
            failed: (error) => this.onStreamError(error),
        });
        if (this.stream) return applyAudioMode(this.video);
        send("hls_error", "hls_lib_missing");
        this.showTrouble("network");
    }

    onStreamError(error) {
        let trouble = streamTrouble(error);
        if (trouble === "recover") {
            if (!this.hasRecovered) {
                this.hasRecovered = true;
                return this.stream.recover();
            }
            trouble = "init";
        }
        if (trouble === "renew") {
            if (this.step.videoId && this.renewals < RENEWALS) {
                // What is loaded plays on meanwhile.
                this.renewals += 1;
                this.isRenewing = true;
                this.requestManifest();
                return;
            }
            trouble = "network";
        }
        this.showTrouble(trouble);
    }

    showTrouble(kind, caseCode) {
        const { preview } = this.page.course;
        const texts = preview
            ? { unavailable: "pwPrevVideoUnavailable", network: "pwPrevVideoNetwork", expired: "pwAccessExpired" }
            : { network: "pwVideoNetworkError", expired: "pwAccessExpired" };
        const text = t(texts[kind] ?? (preview ? "pwPrevVideoInit" : "pwContentUnavailable"));
        const retry = el("button.tonal", { onclick: () => this.ask("pwRetrying") }, icon("refresh-cw"), t("pwRetry"));
        if (kind === "unavailable") send("video_unavailable", this.step.videoId);
        this.showCard(
            kind === "expired" ? "lock" : "circle-alert",
            text,
            caseCode && el("small", {}, t("pwSupportCode", { code: caseCode })),
            kind !== "expired" && this.step.videoId && retry,
        );
    }

    showCard(name, text, ...more) {
        this.save(true);
        this.lostAt ||= this.video.currentTime;
        this.stop();
        this.card.className = `stage-card ${name}`;
        this.card.replaceChildren(icon(name), el("p", {}, text), ...more.filter(Boolean));
        this.element.dataset.shows = "card";
    }

    showFrame(url) {
        this.frame.replaceChildren(externalFrame(url));
        this.element.dataset.shows = "frame";
    }

    offerStart(position) {
        const hide = () => {
            this.resume.hidden = true;
        };
        const restart = () => {
            hide();
            this.video.currentTime = 0;
            this.video.play();
        };
        this.resume.replaceChildren(
            el("span", { onclick: hide }, t("pwResumeFrom", { time: clockText(position) })),
            el("button", { onclick: restart }, icon("rotate-ccw"), t("pwWatchFromStart")),
        );
        this.resume.hidden = false;
        clearTimeout(this.resumeTimer);
        this.resumeTimer = setTimeout(hide, 8000);
    }

    /** In step with the page's own buttons. */
    setNavigation(previous, next) {
        this.controls.setNavigation(previous, next);
        this.onward.hidden = next.disabled || this.page.course.isLast();
        this.offerNext();
    }

    /** Whoever only watched goes on with Enter. Whoever writes in the forum meanwhile isn't disturbed. */
    offerNext() {
        const { activeElement } = document;
        const isWatching = [document.body, this.page.title].includes(activeElement) || this.controls.element.contains(activeElement);
        if (this.element.dataset.shows === "end" && isWatching) this.onward.focus();
    }

    togglePlay() {
        if (this.video.paused) this.video.play().catch(() => {});
        else this.video.pause();
    }

    watchAgain() {
        this.step.videoPosition = 0;
        this.open(this.step);
    }

    seek(position) {
        const end = this.video.duration || 0;
        this.video.currentTime = Math.min(Math.max(0, position), end);
    }

    onSeeking() {
        const allowed = this.watching?.allowed(this.video.currentTime) ?? this.video.currentTime;
        if (allowed === this.video.currentTime) return;
        this.video.currentTime = allowed;
        if (Date.now() - (this.toldAt ?? 0) < 2500) return;
        this.toldAt = Date.now();
        this.page.notify(t("pwSeekLocked"));
    }

    onTime() {
        const { video, step, page } = this;
        if (step?.type !== "video" || this.element.dataset.shows !== "video") return;
        const place = page.course.steps.indexOf(step);
        const reached = this.watching.reached(video.currentTime, video.duration, video.seeking);
        if (reached && !page.course.completed.has(place)) page.complete(place);
        this.save();
    }

    save(forced = false) {
        if (this.step?.type !== "video" || this.element.dataset.shows !== "video") return;
        const seconds = this.watching.toSave(this.video.currentTime, Date.now(), forced);
        if (seconds !== null) send("video_position", this.step.stepId, seconds);
    }

    onEnded() {
        if (!this.step) return;
        this.save(true);
        this.end();
        const thumb = (name, text) =>
            el(
                "button.quiet",
                {
                    "aria-pressed": "false",
                    onclick: ({ currentTarget }) => {
                        for (const other of currentTarget.parentElement.children)
                            other.setAttribute("aria-pressed", String(other === currentTarget));
                    },
                },
                icon(name),
                t(text),
            );
        this.card.className = "stage-card end";
        this.card.replaceChildren(
            icon("circle-check"),
            el("p", {}, t("pwYouFinished", { title: this.step.title })),
            el("div.row", {}, this.onward, el("button.tonal", { onclick: () => this.watchAgain() }, icon("rotate-ccw"), t("pwWatchAgain"))),
            el("small", {}, t("pwRateQuestion")),
            el("div.row", {}, thumb("thumbs-up", "pwRateUp"), thumb("thumbs-down", "pwRateDown")),
        );
        this.element.dataset.shows = "end";
        this.offerNext();
    }
}
