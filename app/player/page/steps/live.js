import { banner, el, icon, setIcon, webUrl } from "../dom.js";
import { send } from "../program.js";
import { richText } from "../richtext.js";
import { dateText, dayText, t } from "../texts.js";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** A meeting on another provider's service: "unscheduled", "upcoming", "live" or "finished". */
export function meetingState(startMs, now) {
    if (!startMs) return "unscheduled";
    if (now < startMs - 15 * MINUTE) return "upcoming";
    return now > startMs + 4 * HOUR ? "finished" : "live";
}

export function countdownText(remaining) {
    if (remaining <= 0) return t("pwLiveAboutToStart");
    if (remaining < MINUTE) return t("pwLiveStartsUnder1Min");
    const minutes = Math.floor(remaining / MINUTE);
    const days = Math.floor(minutes / 60 / 24);
    const part = (n, one, many) => (n ? t(n === 1 ? one : many, { n }) : null);
    const parts = [
        part(days, "pwLiveDay", "pwLiveDays"),
        part(Math.floor(minutes / 60) % 24, "pwLiveHour", "pwLiveHours"),
        days ? null : part(minutes % 60, "pwLiveMinute", "pwLiveMinutes"),
    ];
    return t("pwLiveStartsIn", { time: parts.filter(Boolean).join(", ") });
}

/** Keeps a countdown in step with the clock, and calls `look` each time. */
function countdown(page, until, look = () => {}) {
    const text = el("p.countdown", {}, countdownText(until - Date.now()));
    const timer = setInterval(() => {
        text.textContent = countdownText(until - Date.now());
        look();
    }, 30_000);
    page.whenLeft(() => clearInterval(timer));
    return text;
}

function describe(step, plain) {
    if (step.descriptionHtml) return richText(step.descriptionHtml);
    return plain && el("p.plain", {}, plain);
}

function notes(step, label) {
    return step.liveNotes && el("div.notes", {}, el("h3", {}, t(label)), el("p.plain", {}, step.liveNotes));
}

export function meeting(step, page) {
    const state = meetingState(step.liveStartMs, Date.now());
    const provider = step.liveProviderLabel || t("pwTypeLive");
    const look = () => {
        if (meetingState(step.liveStartMs, Date.now()) !== state) page.redraw();
    };
    const description = describe(step, step.liveDescription);

    if (state === "unscheduled") return banner("info", t("pwLiveNoDate"));
    if (state === "upcoming") {
        const later = (name, text) => el("button.tonal", { disabled: true, title: t("pwComingSoon") }, icon(name), t(text));
        return el(
            "div.card",
            {},
            el("span.tag", {}, t("pwLiveBadgeUpcoming")),
            countdown(page, step.liveStartMs, look),
            el(
                "p.facts",
                {},
                [
                    dateText(step.liveStartMs),
                    step.liveDurationMin > 0 && t("pwLiveDuration", { n: step.liveDurationMin }),
                    t("pwLiveHeldOn", { provider }),
                ]
                    .filter(Boolean)
                    .join(" · "),
            ),
            description,
            el("div.row", {}, later("bell", "pwLiveRemindMe"), later("calendar-plus", "pwLiveAddCalendar")),
            notes(step, "pwLiveNotesBefore"),
        );
    }
    if (state === "live") {
        const timer = setInterval(look, 30_000);
        page.whenLeft(() => clearInterval(timer));
        const url = webUrl(step.liveUrl);
        return el(
            "div.card",
            {},
            el("span.tag.now", {}, t("pwLiveNow")),
            description,
            el("p.facts", {}, t("pwLiveAvailableOn", { provider })),
            url &&
                el(
                    "div",
                    {},
                    el("a.button.filled", { href: url, target: "_blank", rel: "noopener noreferrer" }, icon("video"), t("pwLiveJoin")),
                    el("p.hint", {}, t("pwLiveOpensExternal")),
                ),
            step.livePasscode && passcode(step.livePasscode),
            notes(step, "pwLiveNotes"),
            banner("warning", t("pwLiveExternalWarn")),
        );
    }
    if (hasRecording(step)) return banner("info", t("pwLiveRecordingOf", { date: dayText(step.liveStartMs) }));
    return el(
        "div.card",
        {},
        el("span.tag", {}, t("pwLiveFinished")),
        el("p.facts", {}, dateText(step.liveStartMs)),
        el("p", {}, t("pwLiveNoRecording")),
    );
}

/** A finished meeting whose recording plays like a video. */
export function hasRecording(step) {
    const canPlay = step.liveHasRecording && !!(step.manifestUrl || step.videoId);
    return step.type === "live" && canPlay && meetingState(step.liveStartMs, Date.now()) === "finished";
}

function passcode(code) {
    const place = el("code", {}, code);
    const button = el("button.quiet", { onclick: () => copy().then(() => setIcon(button, "check")) }, icon("copy"), t("pwCopy"));
    const copy = async () => {
        try {
            await navigator.clipboard.writeText(code);
        } catch {
            // Embedded browsers may keep the clipboard to what is selected.
            getSelection().selectAllChildren(place);
            document.execCommand("copy");
        }
    };
    return el("p.passcode", {}, t("pwLivePasscode"), place, button);
}

/** By its time, while nobody says more: "unscheduled", "upcoming", "now" or "ended". */
export function liveClassState({ liveClassScheduledMs, liveClassDurationMin }, now) {
    if (!liveClassScheduledMs) return "unscheduled";
    if (now < liveClassScheduledMs) return "upcoming";
    return now > liveClassScheduledMs + (liveClassDurationMin || 120) * MINUTE ? "ended" : "now";
}

export function liveClass(step, page) {
    const title = step.liveClassTitle || step.title || t("pwTypeLiveClass");
    const isRepeated = title === step.title;
    const facts = [
        step.liveClassScheduledMs && dateText(step.liveClassScheduledMs),
        step.liveClassDurationMin > 0 && t("pwLiveMinutes", { n: step.liveClassDurationMin }),
    ];
    const { preview } = page.course;
    const howToJoin = () => [
        el(
            "button.tonal",
            { disabled: preview, onclick: () => step.liveClassId && send("open_live_class", step.liveClassId) },
            icon("radio"),
            t("pwLiveHowToJoin"),
        ),
        preview && el("p.hint", {}, t("pwPrevForStudents")),
    ];
    const now = () => [el("span.tag.now", {}, t("pwLiveNow")), ...howToJoin()];
    const ended = () => {
        const url = webUrl(step.liveClassRecordingUrl);
        return url
            ? el("a.button.filled", { href: url, target: "_blank", rel: "noopener noreferrer" }, icon("play"), t("pwLiveWatchRecording"))
            : el("p", {}, t("pwLiveEnded"));
    };
    const scheduled = () => {
        const state = liveClassState(step, Date.now());
        if (state === "ended") return ended();
        if (state === "now") return now();
        return [
            state === "unscheduled" ? el("p.countdown", {}, t("pwLiveDateTbd")) : countdown(page, step.liveClassScheduledMs),
            ...howToJoin(),
        ];
    };
    const body = { open: now, in_progress: now, ended, cancelled: () => banner("warning", t("pwLiveCancelled")) };
    return el(
        "div.card",
        {},
        el("span.tag", {}, `${t("pwTypeLiveClass")} · Tavello`),
        !isRepeated && el("h2", {}, title),
        el("p.facts", {}, facts.filter(Boolean).join(" · ")),
        describe(step, step.liveClassDescription),
        (body[step.liveClassStatus] ?? scheduled)(),
    );
}
