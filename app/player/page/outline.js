import { el, icon } from "./dom.js";
import { t } from "./texts.js";

const TYPES = {
    video: ["pwTypeVideo", "circle-play"],
    article: ["pwTypeArticle", "file-text"],
    resource: ["pwTypeResource", "download"],
    download: ["pwTypeDownload", "download"],
    quiz: ["pwTypeQuiz", "list-checks"],
    live: ["pwTypeLive", "presentation"],
    live_class: ["pwTypeLiveClass", "radio"],
    assignment: ["pwTypeAssignment", "clipboard-list"],
};

/** By the state of a step. */
const SIGNS = {
    completed: ["check", "pwCompleted"],
    returned: ["refresh-cw", "pwReturned"],
    deferred: ["clock", "pwPendingSubmission"],
    locked: ["lock", "pwLocked"],
};

export function typeLabel(type) {
    return TYPES[type] ? t(TYPES[type][0]) : type;
}

/** The chapters and steps at the side, with what the student has done of them. */
export class Outline {
    constructor(course, open) {
        this.course = course;
        this.rows = course.steps.map((step, i) => {
            const dot = el("span.dot");
            const label = el("small");
            const row = el(
                "button.step",
                { id: `step-${i}`, onclick: () => open(i) },
                dot,
                el("span.name", {}, el("span", {}, step.title), label),
            );
            return { row, dot, label };
        });
        this.chapters = course.chapters.map((chapter, i) => {
            const body = el("div.steps", {}, ...this.rows.filter((_, j) => course.steps[j].section === i).map(({ row }) => row));
            const header = el(
                "button.chapter",
                { "aria-expanded": "true", onclick: () => this.fold(i, !body.hidden) },
                icon("chevron-down"),
                el("span", {}, chapter.title),
                el("small", { "aria-hidden": "true" }, chapter.length),
            );
            return { header, body };
        });
        this.element = document.getElementById("outline");
        this.element.append(...this.chapters.flatMap(({ header, body }) => [header, body]));
    }

    fold(i, isFolded) {
        this.chapters[i].body.hidden = isFolded;
        this.chapters[i].header.setAttribute("aria-expanded", String(!isFolded));
    }

    /** Long courses have hundreds of rows: only those that differ are touched. */
    refresh() {
        const { course } = this;
        this.rows.forEach(({ row, dot, label }, i) => {
            const state = this.stateOf(i);
            if (row.dataset.state !== state) {
                row.dataset.state = state;
                const [drawing, text] = SIGNS[state] ?? [];
                dot.replaceChildren(drawing ? icon(drawing) : String(i + 1));
                dot.title = text ? t(text) : "";
                const type = typeLabel(course.steps[i].type);
                label.textContent = ["deferred", "returned"].includes(state) ? `${type} · ${t(text)}` : type;
                row.setAttribute("aria-disabled", String(state === "locked"));
            }
            const why = state === "locked" ? course.lockedText(i) : "";
            if (row.title !== why) row.title = why;
        });
        this.current?.removeAttribute("aria-current");
        this.current = this.rows[course.current]?.row;
        this.current?.setAttribute("aria-current", "step");
    }

    stateOf(i) {
        const { course } = this;
        if (course.returned.has(i)) return "returned";
        if (course.completed.has(i)) return "completed";
        if (course.deferred.has(i)) return "deferred";
        return course.isLocked(i) ? "locked" : "open";
    }

    reveal(i) {
        // The page may be drawn before its window has a size.
        if (!innerHeight) return addEventListener("resize", () => this.reveal(this.course.current), { once: true });
        this.fold(this.course.steps[i].section, false);
        const row = this.rows[i].row.getBoundingClientRect();
        const box = this.element.getBoundingClientRect();
        if (row.top >= box.top + 48 && row.bottom <= box.bottom - 48) return;
        const top = this.element.scrollTop + row.top - box.top - (box.height - row.height) / 2;
        this.element.scrollTo({ top, behavior: this.hasRevealed ? "smooth" : "auto" });
        this.hasRevealed = true;
    }
}
