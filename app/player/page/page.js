import { el, icon } from "./dom.js";
import { Outline, typeLabel } from "./outline.js";
import { on, send } from "./program.js";
import { download } from "./steps/files.js";
import { hasRecording, liveClass, meeting } from "./steps/live.js";
import { quiz } from "./steps/quizview.js";
import { article, assignment, handInLabel } from "./steps/reading.js";
import { t } from "./texts.js";
import { stopEmbeds } from "./video/embeds.js";
import { audioMode, setAudioMode } from "./video/sound.js";
import { Stage } from "./video/stage.js";
import { richText } from "./richtext.js";

const BODIES = { assignment, download, quiz, article, resource: download, live: meeting, live_class: liveClass };

/** The course on screen: which step is open, and what changes when the student goes on. */
export class Page {
    constructor(course) {
        this.course = course;
        this.leaving = [];
        this.openStep = (i) => this.open(i);
        this.outline = new Outline(course, this.openStep);
        this.stage = new Stage(this);
        this.content = document.getElementById("pane-course");
        this.heading = document.getElementById("heading");
        this.body = document.getElementById("body");
        this.heading.after(this.stage.element);
        this.title = el("h1", { tabindex: -1 });
        this.facts = el("div.row");
        this.heading.append(this.title, this.facts);
        this.previousButton = document.getElementById("previous");
        this.nextButton = document.getElementById("next");
        this.previousButton.addEventListener("click", () => this.previous());
        this.nextButton.addEventListener("click", (event) => this.next(event));

        on("progress_sync", ({ completed_step_ids, returned_step_ids }) => {
            if (Array.isArray(returned_step_ids)) course.setReturned(returned_step_ids);
            if (Array.isArray(completed_step_ids)) course.addCompleted(completed_step_ids);
            this.refresh();
        });
        on("open_step", ({ place }) => this.open(place));
        // A passed attempt counts for its step, wherever the student has gone meanwhile.
        on("quiz_result", ({ step_id, result }) => result?.passed === true && this.addCompleted([step_id]));
        on("quiz_data", ({ step_id, data }) => data?.passed === true && this.addCompleted([step_id]));
    }

    start(wanted) {
        if (!this.course.steps.length) return this.refresh();
        const i = this.course.startAt(wanted);
        this.open(i);
        if (this.course.steps[wanted] && i !== wanted) setTimeout(() => this.notify(this.course.lockedText(wanted)), 400);
    }

    open(i) {
        const { course } = this;
        if (!course.steps[i]) return;
        if (course.isLocked(i)) return this.notify(course.lockedText(i));
        this.tabs?.open("course");
        if (i === course.current) return;
        course.current = i;
        this.redraw();
        this.outline.reveal(i);
        this.content.scrollTop = 0;
        if (!course.completed.has(i)) this.report("step_started", i);
    }

    /** Handed-in steps are the server's to start and complete; a preview has no ids. */
    report(action, i) {
        const { stepId, type } = this.course.steps[i];
        if (stepId && type !== "assignment" && type !== "quiz") send(action, stepId);
    }

    previous() {
        this.open(this.course.current - 1);
    }

    next({ detail }) {
        const { course } = this;
        // The second click of a double click wasn't meant for a step that nobody has seen yet.
        if (detail > 1 && !course.completed.has(course.current)) return;
        if (course.goingOnDefers()) this.defer(course.current);
        else if (course.goingOnCompletes()) this.complete(course.current);
        if (course.isLast()) this.refresh();
        else this.open(course.current + 1);
    }

    complete(i) {
        if (!this.course.canComplete(i)) return;
        this.course.completed.add(i);
        this.report("step_completed", i);
        this.refresh();
    }

    addCompleted(stepIds) {
        if (this.course.addCompleted(stepIds)) this.refresh();
    }

    defer(i) {
        if (!this.course.canDefer(i)) return;
        this.course.deferred.add(i);
        send("defer_assignment", this.course.steps[i].stepId);
        this.redraw();
    }

    /** Calls `tidy` before the body of another step takes the place of this one. */
    whenLeft(tidy) {
        this.leaving.push(tidy);
    }

    redraw() {
        const { step } = this.course;
        const focused = document.activeElement;
        for (const tidy of this.leaving.splice(0)) tidy();
        stopEmbeds();
        this.drawHeading(step);
        const isPlayed = step.type === "video" || hasRecording(step);
        const body =
            step.type === "video" ? step.descriptionHtml && richText(step.descriptionHtml) : (BODIES[step.type] ?? article)(step, this);
        this.stage.close();
        if (isPlayed) this.stage.open(step);
        // Only the page's own player has a button that leads back.
        if (document.fullscreenElement && (!isPlayed || step.videoSource === "link")) document.exitFullscreen();
        // Each step has its own: a screen reader may go on taking for empty what once was.
        const drawn = el(isPlayed ? "div.under-video" : "div", { id: "body" }, body);
        this.body.replaceWith(drawn);
        this.body = drawn;
        this.title.setAttribute("aria-live", "polite");
        this.refresh();
        this.keepFocus(focused);
    }

    /** The title takes the keyboard from what has gone or can't be pressed any more. */
    keepFocus(focused) {
        if (focused.getClientRects().length && !focused.disabled) return;
        // A screen reader says it for its focus.
        this.title.setAttribute("aria-live", "off");
        this.title.focus();
    }

    drawHeading(step) {
        this.slot = el("div.slot", { role: "status" });
        const mode = el("button.quiet", {
            title: t("pwAudioModeHint"),
            onclick: () => {
                setAudioMode(audioMode() === "mono" ? "stereo" : "mono", this.stage.video);
                send("audio_mode", audioMode());
                showMode();
            },
        });
        const showMode = () => {
            const isMono = audioMode() === "mono";
            mode.replaceChildren(icon("headphones"), t(isMono ? "pwAudioMono" : "pwAudioStereo"));
            mode.setAttribute("aria-pressed", String(isMono));
        };
        showMode();
        if (this.title.textContent !== step.title) this.title.textContent = step.title;
        this.facts.replaceChildren(
            el("span.tag", {}, typeLabel(step.type)),
            ...[
                step.type === "assignment" && step.mandatory && el("span.tag.mandatory", {}, t("pwMandatory")),
                step.type === "video" && mode,
            ].filter(Boolean),
            this.slot,
        );
    }

    /** How the open step is completed, or that it is. */
    refreshSlot() {
        const { course } = this;
        const { step, current } = course;
        const isDone = course.completed.has(current);
        const note = (done, open, values) =>
            el(`span.note${isDone ? ".done" : ""}`, {}, isDone && icon("check"), t(isDone ? done : open, values));
        const slots = {
            assignment: () =>
                course.returned.has(current) ? el("span.note", {}, t("pwReturned")) : note("pwDoneOnSubmit", "pwCompletesOnSubmit"),
            quiz: () => (step.isEmpty ? el("span") : note("pwQuizPassed", "pwCompletesOnPass")),
            // Nobody tells the page how much was watched in another provider's player.
            video: () =>
                course.linear &&
                step.isRequired &&
                step.videoSource !== "link" &&
                note("pwCompleted", "pwCompletesOnWatch", { pct: step.completionThreshold }),
        };
        const button = () =>
            el(
                "button.quiet.complete",
                { disabled: isDone, onclick: () => this.complete(current) },
                icon("check"),
                t(isDone ? "pwCompleted" : "pwMarkCompleted"),
            );
        const state = slots[step.type]?.() || button();
        if (!this.slot.firstChild?.isEqualNode(state)) this.slot.replaceChildren(state);
    }

    refresh() {
        const { course } = this;
        const focused = document.activeElement;
        const next = course.current + 1;
        const bar = document.getElementById("progress");
        bar.style.setProperty("--done", `${course.percent}%`);
        bar.setAttribute("aria-valuenow", course.percent);
        const percent = document.getElementById("percent");
        percent.textContent = t("pwStepsPercent", { pct: course.percent });
        this.outline.refresh();
        if (course.step) this.refreshSlot();
        for (const element of this.body.querySelectorAll(".until-done")) element.hidden = course.completed.has(course.current);
        this.body.querySelector(".hand-in button")?.replaceChildren(...handInLabel(course));

        this.previousButton.disabled = course.current <= 0;
        this.nextButton.disabled = !course.step || !course.canGoOn();
        this.nextButton.title = course.steps[next] && this.nextButton.disabled ? course.lockedText(next) : "";
        this.nextButton.firstElementChild.textContent = t(course.isLast() ? "pwFinish" : "pwNext");
        this.stage.setNavigation(this.previousButton, this.nextButton);
        if (course.step) this.keepFocus(focused);
    }

    /** A line at the bottom that goes by itself; the next one takes its place. */
    notify(text) {
        const notice = document.getElementById("notice");
        // Only what is in the full-screen element can be seen over it.
        (document.fullscreenElement ?? document.body).append(notice);
        notice.textContent = text;
        notice.classList.add("is-shown");
        clearTimeout(this.noticeTimer);
        this.noticeTimer = setTimeout(() => {
            notice.classList.remove("is-shown");
            // Once it has faded, a screen reader shouldn't find it either.
            this.noticeTimer = setTimeout(() => notice.replaceChildren(), 400);
        }, 3600);
    }
}
