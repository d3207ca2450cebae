import { banner, el, icon } from "../dom.js";
import { on, send } from "../program.js";
import { richText } from "../richtext.js";
import { t } from "../texts.js";

export function article(step) {
    return step.articleHtml ? richText(step.articleHtml) : banner("info", t("pwArticleEmpty"));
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
        isDeferred && banner("warning", text("pwDeferredNote")),
        el(
            "div.card.hand-in",
            {},
            el(
                "button.filled",
                { onclick: () => send("open_assignment", step.stepId, course.name) },
                icon("upload"),
                t("pwSubmitAssignment"),
            ),
            el("p.hint", {}, t("pwSubmitAssignmentSub")),
        ),
        course.canDefer(place) &&
            el(
                "div.card",
                {},
                el("h3", {}, t("pwOptionsAvailable")),
                el("button.tonal", { onclick: () => page.defer(place) }, icon("clock"), t("pwDeferLabel")),
                el("p.hint", {}, text("pwDeferDesc")),
            ),
    );
}

/** File id to its picture; null while it is on its way. */
const images = new Map();

/** Asks for the pictures of a text that aren't there yet. */
export function loadImages(body) {
    for (const place of body.querySelectorAll(".tvlo-img[data-file-id]")) {
        const id = place.dataset.fileId;
        if (images.get(id)) fill(place, images.get(id));
        else if (!images.has(id)) ask(id);
    }
}

function ask(id) {
    images.set(id, null);
    send("image_load", id);
}

const placesOf = (id) => [...document.querySelectorAll(".tvlo-img[data-file-id]")].filter((place) => place.dataset.fileId === id);

function fill(place, source) {
    const name = place.title;
    place.replaceChildren(el("img", { src: source, alt: name, draggable: "false" }));
}

on("image_data", ({ file_id, src }) => {
    if (!src) return;
    images.set(file_id, src);
    for (const place of placesOf(file_id)) fill(place, src);
});

on("image_error", ({ file_id }) => {
    images.delete(file_id);
    for (const place of placesOf(file_id)) {
        const again = () => {
            for (const other of placesOf(file_id)) other.replaceChildren(el("div.tvlo-img-ph", {}, t("pwLoadingImage")));
            ask(file_id);
        };
        place.replaceChildren(el("button.tvlo-img-ph", { onclick: again }, icon("refresh-cw"), t("pwImageLoadError")));
    }
});
