import { banner, el, icon } from "../dom.js";
import { send } from "../program.js";
import { richText } from "../richtext.js";
import { t } from "../texts.js";

export function article(step) {
    return step.articleHtml ? richText(step.articleHtml) : banner("info", t("pwArticleEmpty"));
}

/** The button of the open assignment says what it leads to. */
export function handInLabel({ completed, returned, current }) {
    const isWithInstructor = completed.has(current) && !returned.has(current);
    return isWithInstructor ? [icon("clipboard-list"), t("pwSeeSubmission")] : [icon("upload"), t("pwSubmitAssignment")];
}

/** The brief, and the ways to hand in: that happens in the program's main window. */
export function assignment(step, page) {
    const { course } = page;
    const place = course.steps.indexOf(step);
    const isDeferred = course.deferred.has(place) && !course.completed.has(place);
    const text = (key) => t(step.mandatory ? key : `${key}Free`);
    return el(
        "div.stack",
        {},
        step.articleHtml ? richText(step.articleHtml) : banner("info", t("pwAssignmentNoBrief")),
        isDeferred && el("div.until-done", {}, banner("warning", text("pwDeferredNote"))),
        el(
            "div.card.hand-in",
            {},
            el(
                "button.filled",
                { disabled: course.preview, onclick: () => send("open_assignment", step.stepId, course.name) },
                ...handInLabel(course),
            ),
            el("p.hint", {}, t(course.preview ? "pwPrevForStudents" : "pwSubmitAssignmentSub")),
        ),
        course.canDefer(place) &&
            el(
                "div.card.until-done",
                {},
                el("h3", {}, t("pwOptionsAvailable")),
                el(
                    "div.row",
                    {},
                    el("button.tonal", { onclick: () => page.defer(place) }, icon("clock"), t("pwDeferLabel")),
                    el("p.hint", {}, text("pwDeferDesc")),
                ),
            ),
    );
}
