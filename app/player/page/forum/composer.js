import { el, icon, iconButton } from "../dom.js";
import { on, send } from "../program.js";
import { richText } from "../richtext.js";
import { sizeText, t } from "../texts.js";
import { createEditor, insertDocument, insertPicture, loadEditor } from "./editor.js";
import { isEmptyDocument } from "./rules.js";

const SHORTEST = 52;

/** By the names of their places: what the program answers to one carries it. */
const composers = new Map();
let lastFile = -1;
/** The editor's library, once it is there. */
let library;

on("forum_attach_list", ({ place, files, message }) => {
    const picked = files.filter(({ slot }) => slot > lastFile);
    lastFile = Math.max(lastFile, ...picked.map(({ slot }) => slot));
    composers.get(place)?.addFiles(picked, message);
});
on("forum_image_added", ({ place, slot, src }) => composers.get(place)?.addPicture(slot, src));
on("forum_image_error", ({ place, message }) => composers.get(place)?.say(message || t("pwImageAddError")));

/** A place to write: a plain text field at once, and an editor for formatted texts as soon as its library is there. */
export class Composer {
    /** `start` is the text to begin with, as {ops, body}. */
    constructor({ place, submit, cancel, changed, start, takesFiles = true, growsUp = false, head, extra }) {
        Object.assign(this, { place, submit, changed, start, takesFiles });
        this.files = [];
        this.field = el("textarea", { rows: 1, maxlength: 20_000 });
        this.field.value = start?.body ?? "";
        this.writing = el("div.writing", {}, this.field);
        this.attached = el("div.row.attached");
        this.message = el("p.message", { role: "alert" });
        this.toolbar = el("div.format", { role: "toolbar" });
        this.sendButton = el("button.filled", { title: t("fcSendHint"), onclick: ({ detail }) => detail < 2 && this.send() });
        this.cancelButton = cancel && el("button.quiet", { onclick: cancel }, t("fcCancel"));
        const grip = el("div.grip", { title: t("fcResizeTip") });
        this.element = el(
            "div.composer",
            {},
            growsUp && grip,
            head,
            this.writing,
            !growsUp && grip,
            this.attached,
            this.message,
            el(
                "div.tools",
                {},
                takesFiles && iconButton("paperclip", t("pwAttachFile"), () => this.pick("forum_attach_pick")),
                this.toolbar,
                el("span.space"),
                extra,
                this.cancelButton,
                this.sendButton,
            ),
        );
        this.listen(grip, growsUp ? -1 : 1);
        this.refresh();
        composers.set(place, this);
        // At once where it can be: a formatted text that comes back has no other place.
        if (library) this.mount(library);
        else
            loadEditor().then((Quill) => {
                library = Quill;
                if (Quill && composers.get(place) === this) this.mount(Quill);
            });
    }

    mount(Quill) {
        const { field, start } = this;
        const hadFocus = document.activeElement === field;
        const editor = el("div");
        field.replaceWith(editor);
        this.quill = createEditor(Quill, editor, {
            toolbar: this.toolbar,
            hasStoredImages: !this.takesFiles,
            pickImage: () => this.pick("forum_image_pick"),
            send: () => this.send(),
        });
        this.name(this.hint, this.sendLabel);
        const isUntouched = field.value === (start?.body ?? "");
        if (isUntouched && start?.ops) insertDocument(this.quill, start.ops);
        else if (field.value) this.quill.setText(field.value);
        this.quill.history.clear();
        this.quill.on("text-change", this.changed);
        if (hadFocus) this.quill.setSelection(isUntouched ? this.quill.getLength() : field.selectionStart, "silent");
    }

    /** What the empty field says, and the button that sends. */
    name(hint, sendLabel) {
        Object.assign(this, { hint, sendLabel });
        const field = this.quill?.root ?? this.field;
        field.setAttribute("aria-label", hint);
        if (this.quill) field.dataset.placeholder = hint;
        else field.placeholder = hint;
        this.setBusy(this.isBusy);
    }

    close() {
        this.forget(this.files);
        composers.delete(this.place);
        this.element.remove();
    }

    /** Tells the program that these files go with no message. */
    forget(files) {
        if (files.length) send("forum_attach_remove", files.map(({ slot }) => slot).join(","));
    }

    listen(grip, direction) {
        const { element, field, writing } = this;
        grip.addEventListener("pointerdown", (event) => {
            if (event.button !== 0) return;
            event.preventDefault();
            grip.setPointerCapture(event.pointerId);
            const start = writing.offsetHeight - direction * event.clientY;
            const follow = ({ clientY }) => {
                const height = Math.min(Math.max(140, innerHeight * 0.6), Math.max(SHORTEST, start + direction * clientY));
                element.style.setProperty("--height", `${Math.round(height)}px`);
            };
            grip.addEventListener("pointermove", follow);
            grip.addEventListener("lostpointercapture", () => grip.removeEventListener("pointermove", follow), { once: true });
        });
        grip.addEventListener("dblclick", () => element.style.removeProperty("--height"));
        field.addEventListener("keydown", ({ key, ctrlKey, metaKey }) => key === "Enter" && (ctrlKey || metaKey) && this.send());
        field.addEventListener("input", this.changed);
        element.addEventListener("input", () => this.message.textContent === t("fcWriteFirst") && this.say(""));
        element.addEventListener("focusin", () => this.refresh());
        element.addEventListener("focusout", () => setTimeout(() => this.refresh(), 150));
    }

    /** An empty one that nobody writes in takes little room. It grows for the text alone: a button would leave the pointer. */
    refresh() {
        const { element, writing } = this;
        const wasOpen = element.classList.contains("is-open");
        const hasMenu = element.querySelector("[aria-expanded=true]"); // with the keyboard in it
        const isOpen = (wasOpen ? element : writing).contains(document.activeElement) || !this.isEmpty() || Boolean(hasMenu);
        element.classList.toggle("is-open", isOpen);
        if (wasOpen && !isOpen) this.say("");
    }
    isEmpty() {
        return !this.text() && !this.files.length;
    }

    focus() {
        if (this.quill) this.quill.setSelection(this.quill.getLength(), "silent");
        else this.field.focus();
    }

    say(message) {
        this.message.textContent = message ?? "";
    }

    /** Nobody can be answered here any more. What is written can be copied, and sent should that change. */
    setClosed(isClosed) {
        if (isClosed === !!this.isClosed) return;
        this.isClosed = isClosed;
        this.sendButton.hidden = isClosed;
        this.say(isClosed ? t("fcClosedMeanwhile") : "");
    }

    setBusy(isBusy) {
        this.isBusy = !!isBusy;
        this.sendButton.disabled = this.isBusy;
        if (this.cancelButton) this.cancelButton.disabled = this.isBusy; // nothing takes back what is on its way
        this.sendButton.textContent = isBusy ? t("pwPublishing") : this.sendLabel;
        this.field.disabled = this.isBusy;
        this.quill?.enable(!this.isBusy);
    }

    /** What is written; null when that is nothing. */
    text() {
        if (!this.quill) return this.field.value.trim() ? { body: this.field.value.trim() } : null;
        const { ops } = this.quill.getContents();
        return isEmptyDocument(ops) ? null : { ops };
    }

    send() {
        if (this.isBusy || this.isClosed) return;
        const text = this.text();
        this.say(text ? "" : t("fcWriteFirst"));
        if (text) this.submit(text);
        else this.focus();
    }

    /** Gives what is written, with how it will be read, and begins anew. */
    take() {
        const text = this.text();
        const shown = this.quill ? richText(this.quill.getSemanticHTML().replaceAll("&nbsp;", " ")) : el("p.plain", {}, text.body);
        for (const picture of shown.querySelectorAll("[data-width]")) picture.style.width = `${picture.dataset.width}%`;
        const taken = { text, files: this.files, shown };
        this.field.value = "";
        this.quill?.setContents([]);
        this.quill?.history.clear();
        this.files = [];
        this.showFiles();
        return taken;
    }

    /** Takes back what could not be sent, in front of what has been written since. */
    takeBack({ text, files }) {
        if (this.quill) insertDocument(this.quill, text.ops ?? [{ insert: `${text.body}\n` }]);
        else this.field.value = [text.body, this.field.value].filter(Boolean).join("\n");
        this.files = [...files, ...this.files];
        this.showFiles();
    }

    /** Has the program ask for a picture or for files. It knows them by their slots. */
    pick(action) {
        this.say("");
        const pictures = (this.text()?.ops ?? []).map(({ insert }) => insert.forum_local_image?.slot).filter((slot) => slot !== undefined);
        send(action, [...pictures, ...this.files.map(({ slot }) => slot)].join(","), this.place);
    }

    addPicture(slot, source) {
        if (this.quill) insertPicture(this.quill, slot, source);
        this.refresh();
    }

    addFiles(files, message) {
        this.files.push(...files);
        this.showFiles();
        this.say(message);
    }

    showFiles() {
        const chip = (file) => {
            const remove = () => {
                this.forget([file]);
                this.files = this.files.filter((other) => other !== file);
                this.showFiles();
            };
            const name = file.name || t("pwFileFallbackName");
            return el(
                "span.tag",
                {},
                icon("paperclip"),
                el("span", {}, name),
                ` · ${sizeText(file.size)}`,
                iconButton("x", t("fcRemoveFile", { name }), remove),
            );
        };
        this.attached.replaceChildren(...this.files.map(chip));
        this.refresh();
    }
}
