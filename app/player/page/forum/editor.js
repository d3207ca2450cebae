import { el } from "../dom.js";
import { loadImages } from "../images.js";
import { t } from "../texts.js";
import { pictureWidth } from "./rules.js";

const TOOLS = [
    [["bold", "pwFmtBold", "bold"]],
    [["italic", "pwFmtItalic", "italic"]],
    [["underline", "pwFmtUnderline", "underline"]],
    [
        ["header", "pwFmtHeading", "heading-1", "1"],
        ["header", "pwFmtSubheading", "heading-2", "2"],
    ],
    [
        ["list", "pwFmtNumbered", "list-ordered", "ordered"],
        ["list", "pwFmtBullets", "list", "bullet"],
    ],
    [["blockquote", "pwFmtQuote", "text-quote"]],
    [["link", "pwFmtLink", "link"]],
    [["image", "pwFmtImage", "image"]],
];
const FORMATS = ["bold", "italic", "underline", "header", "list", "blockquote", "link", "forum_local_image"];

/** The pictures of this computer that texts show, by their slots. */
const localPictures = new Map();

let loading;

/** The library of the editor, which only the forum needs; null when it can't be had. */
export function loadEditor() {
    loading ??= new Promise((resolve) => {
        // Ahead of the page's own styles, which have the last word.
        document.head.prepend(el("link", { rel: "stylesheet", href: "/quill.snow.css" }));
        document.head.append(
            el("script", { src: "/quill.js", onload: () => resolve(prepare(window.Quill)), onerror: () => resolve(null) }),
        );
    });
    return loading;
}

function prepare(Quill) {
    const Link = Quill.import("formats/link");
    const sanitize = Link.sanitize;
    // "example.org" would otherwise be a file of this page.
    Link.sanitize = (url) => sanitize.call(Link, /^[a-z]+:/i.test(url) ? url : `https://${url}`);

    for (const text of ["Visit", "Enter", "Edit", "Save", "Remove"])
        document.documentElement.style.setProperty(`--link-${text.toLowerCase()}`, JSON.stringify(t(`pwLink${text}`)));

    const icons = Quill.import("ui/icons");
    for (const [format, , name, value] of TOOLS.flat()) {
        const drawing = `<svg class="icon" aria-hidden="true"><use href="#icon-${name}"></use></svg>`;
        if (value) icons[format][value] = drawing;
        else icons[format] = drawing;
    }

    const BlockEmbed = Quill.import("blots/block/embed");
    const block = (blotName, className, fill, value) => {
        const Block = class extends BlockEmbed {};
        const create = (data) => {
            const node = BlockEmbed.create.call(Block);
            node.contentEditable = "false";
            fill(node, data);
            return node;
        };
        return [`formats/${blotName}`, Object.assign(Block, { blotName, className, tagName: "div", create, value })];
    };
    Quill.register(
        Object.fromEntries([
            block("forum_local_image", "local-image", fillLocalPicture, ({ dataset: { slot, width } }) => ({
                slot: Number(slot ?? -1),
                ...(width && { width: Number(width) }),
            })),
            block("tvlo_image", "tvlo-img", fillStoredPicture, ({ dataset }) => JSON.parse(dataset.value ?? "{}")),
        ]),
    );
    return Quill;
}

function fillLocalPicture(node, { slot, width }) {
    node.dataset.slot = slot;
    if (width) setWidth(node, width);
    node.append(el("img", { src: localPictures.get(slot), alt: "", draggable: "false" }));
    node.append(el("span.resize", { title: t("pwImageResizeHint") }));
}

function setWidth(node, width) {
    node.dataset.width = width;
    node.style.width = `${width}%`;
}

/** A picture that is published already comes back as it was. */
function fillStoredPicture(node, value) {
    node.title = value.name ?? "";
    node.dataset.fileId = value.file_id;
    node.dataset.value = JSON.stringify(value);
    node.style.width = value.width ? `${value.width}%` : "";
    node.classList.toggle("tvlo-img-w", !!value.width);
    node.append(el("div.tvlo-img-ph", {}, t("pwLoadingImage")));
}

/** Puts an editor for formatted texts into `place`. `toolbar` gets its buttons. */
export function createEditor(Quill, place, { toolbar, hasStoredImages, pickImage, send }) {
    const button = ([format, label, , value]) =>
        el(`button.ql-${format}`, { value, title: t(label), "aria-label": t(label), tabindex: -1 });
    toolbar.replaceChildren(...TOOLS.flat().map(button));
    // One stop for the Tab key.
    toolbar.firstChild.tabIndex = 0;
    toolbar.addEventListener("keydown", (event) => {
        const { nextSibling, previousSibling } = event.target;
        const next = { ArrowRight: nextSibling, ArrowLeft: previousSibling }[event.key];
        if (!next) return;
        event.preventDefault();
        next.focus();
    });
    /** Asks where the selected text leads to. */
    const link = (isWanted) => {
        const selected = quill.getSelection();
        if (!isWanted) return quill.format("link", false, "user");
        const text = quill.getText(selected);
        if (selected.length) quill.theme.tooltip.edit("link", /^\S+\.\S+$/.test(text) ? text : "");
    };
    const quill = new Quill(place, {
        theme: "snow",
        placeholder: " ", // set later
        bounds: place,
        formats: hasStoredImages ? [...FORMATS, "tvlo_image"] : FORMATS,
        modules: {
            toolbar: { container: toolbar, handlers: { image: pickImage, link } },
            keyboard: { bindings: { send: { key: "Enter", shortKey: true, handler: send } } },
        },
    });
    // The library would write it, and nobody without a mouse got out.
    place.addEventListener("keydown", (event) => event.key === "Tab" && event.stopPropagation(), true);
    quill.root.setAttribute("role", "textbox");
    quill.root.setAttribute("aria-multiline", "true");
    quill.root.addEventListener("pointerdown", (event) => event.target.matches(".resize") && resize(event, quill));
    quill.theme.tooltip.textbox.dataset.link = "https://…";
    return quill;
}

export function insertPicture(quill, slot, source) {
    localPictures.set(slot, source);
    quill.insertEmbed(quill.getSelection(true).index, "forum_local_image", { slot }, "user");
    const picture = window.Quill.find(quill.root.querySelector(`[data-slot="${slot}"]`));
    quill.setSelection(quill.getIndex(picture) + 1, "silent");
}

/** Puts a document in front of what is written. */
export function insertDocument(quill, operations) {
    const Delta = window.Quill.import("delta");
    if (quill.getLength() <= 1) {
        quill.setContents(operations);
        if (quill.hasFocus()) quill.setSelection(quill.getLength(), "silent");
    } else quill.updateContents(new Delta(operations), "user");
    loadImages(quill.root);
}

/** Lets a picture follow the pointer at its corner. */
function resize(event, quill) {
    const picture = event.target.parentElement;
    const style = getComputedStyle(quill.root);
    const room = quill.root.clientWidth - Number.parseFloat(style.paddingLeft) - Number.parseFloat(style.paddingRight);
    if (event.button !== 0 || room <= 0) return;
    event.preventDefault();
    event.target.setPointerCapture(event.pointerId);
    const start = picture.offsetWidth - event.clientX;
    const badge = el("span.size");
    let width;
    const follow = ({ clientX, clientY }) => {
        width = pictureWidth((start + clientX) / room);
        picture.style.width = `${width}%`;
        badge.textContent = `${width} %`;
        badge.style.transform = `translate(${clientX + 14}px, ${clientY + 14}px)`;
        document.body.append(badge);
    };
    const end = () => {
        event.target.removeEventListener("pointermove", follow);
        badge.remove();
        if (!width) return;
        quill.history.cutoff();
        setWidth(picture, width);
        quill.update("user");
    };
    event.target.addEventListener("pointermove", follow);
    event.target.addEventListener("lostpointercapture", end, { once: true });
}
