import { el, icon } from "./dom.js";
import { on, send } from "./program.js";
import { t } from "./texts.js";

/** File id to its picture; null while it is on its way. */
const pictures = new Map();

/** How many pictures are kept of the texts that the student has left: each takes much memory. */
const MOST_KEPT = 30;
const PLACES = ".tvlo-img[data-file-id]";
const placesOf = (id) => [...document.querySelectorAll(PLACES)].filter((place) => place.dataset.fileId === id);

/** Puts the stored pictures into a text, which only names them. */
export function loadImages(text) {
    for (const place of text.querySelectorAll(PLACES)) load(place);
}

function load(place) {
    const id = place.dataset.fileId;
    if (pictures.get(id)) fill(place, pictures.get(id));
    else if (!pictures.has(id)) ask(id);
}

let nearby;

/** Those of a long list, which are fetched when they come near. */
export function loadImagesInSight(text) {
    const arrive = (places) => {
        for (const { target, isIntersecting } of places) {
            if (!isIntersecting) continue;
            nearby.unobserve(target);
            load(target);
        }
    };
    nearby ??= new IntersectionObserver(arrive, { rootMargin: "400px" });
    for (const place of text.querySelectorAll(PLACES)) nearby.observe(place);
}

function ask(id) {
    pictures.set(id, null);
    send("image_load", id);
}

function fill(place, picture) {
    const image = picture.cloneNode();
    image.alt = place.title || t("pwFileFallbackName");
    place.replaceChildren(el("button.picture", {}, image));
}

on("image_data", async ({ file_id, src }) => {
    if (!src) return;
    const picture = el("img", { src, draggable: "false" });
    // Its place is kept until there is something to see, and from then on its size is known.
    try {
        await picture.decode();
    } catch {
        return offerRetry(file_id);
    }
    picture.width = picture.naturalWidth;
    picture.height = picture.naturalHeight;
    pictures.set(file_id, picture);
    for (const place of placesOf(file_id)) fill(place, picture);
    const left = [...pictures.keys()].filter((id) => !placesOf(id).length);
    for (const id of left.slice(0, -MOST_KEPT)) pictures.delete(id);
});

on("image_error", ({ file_id }) => offerRetry(file_id));

function offerRetry(id) {
    pictures.delete(id);
    const again = () => {
        for (const place of placesOf(id)) place.replaceChildren(el("div.tvlo-img-ph", {}, t("pwLoadingImage")));
        ask(id);
    };
    for (const place of placesOf(id))
        place.replaceChildren(el("button.tvlo-img-ph", { onclick: again }, icon("refresh-cw"), t("pwImageLoadError")));
}
