import { banner, el, icon } from "../dom.js";
import { on, send } from "../program.js";
import { richText } from "../richtext.js";
import { sizeText, t } from "../texts.js";
import { Downloads, findFiles } from "./downloads.js";

const ANSWER_LIMIT = 20_000;

const downloads = new Downloads();
/** The lists on the page: those of the step, of the course and of messages. */
const lists = new Set();

for (const [type, method, key] of [
    ["file_downloaded", "onFile", "file_id"],
    ["folder_progress", "onProgress", "folder_id"],
    ["folder_downloaded", "onFolder", "folder_id"],
])
    on(type, (message) => {
        downloads[method](message);
        showDownload(message[key]);
    });

function showDownload(id) {
    for (const list of lists) {
        if (!list.element.isConnected) lists.delete(list);
        else for (const update of list.rows.get(id) ?? []) update();
    }
}

/** Rows of files and folders that can be saved to the computer. */
export class FileList {
    constructor({ files, folders }, openStep) {
        this.data = { files: files ?? [], folders: (folders ?? []).map((folder) => ({ ...folder, files: folder.files ?? [] })) };
        this.openStep = openStep;
        this.element = el("div.files");
        this.opened = new Set();
        lists.add(this);
        this.draw();
    }

    /** False when nothing matches. */
    draw(query = "") {
        this.rows = new Map();
        const { files, folders } = findFiles(this.data, query);
        this.element.replaceChildren(...folders.map((found) => this.folderRow(found)), ...files.map((file) => this.fileRow(file)));
        return files.length + folders.length > 0;
    }

    /** Calls `update` now and whenever the download changes. */
    follow(id, update) {
        this.rows.set(id, [...(this.rows.get(id) ?? []), update]);
        update();
    }

    fileRow(file, folder) {
        const name = file.name || t("pwFileFallbackName");
        const facts = el("small");
        const button = this.button(file.id, name, t("pwDownload"), () => send("file_download", file.id, encodeURIComponent(name)));
        this.follow(file.id, () => {
            const { state, message } = downloads.stateOf(file.id);
            const notes = [sizeText(file.size ?? 0), state === "done" && t("pwSavedToDownloads"), state === "error" && message];
            facts.replaceChildren(...this.origin(file, folder), notes.filter(Boolean).join(" · "));
        });
        return el(
            "div.file",
            {},
            icon("paperclip"),
            el("div.name", {}, el("span", {}, folder && file.path ? [...file.path.split("/"), name].join(" / ") : name), facts),
            button,
        );
    }

    origin({ origin, step }, folder) {
        if (!origin || folder) return [];
        const text = step >= 0 ? el("button.link", { onclick: () => this.openStep(step) }, origin) : origin;
        return [text, " · "];
    }

    folderRow({ folder, files, open }) {
        const name = folder.name || t("pwFileFallbackName");
        const facts = el("small");
        const body = el("div.folder-files", {}, ...files.map((file) => this.fileRow(file, folder)));
        if (!folder.files.length) body.append(el("p.hint", {}, t("pwFolderEmpty")));
        const toggle = el(
            "button.folder-name",
            { onclick: () => show(body.hidden) },
            icon("chevron-right"),
            icon("folder"),
            el("span.name", {}, el("span", {}, name), facts),
        );
        const show = (isOpen, keep = true) => {
            body.hidden = !isOpen;
            toggle.setAttribute("aria-expanded", String(isOpen));
            if (keep) this.opened[isOpen ? "add" : "delete"](folder.id);
        };
        show(open || this.opened.has(folder.id), false);

        const size = folder.files.reduce((sum, file) => sum + (file.size ?? 0), 0);
        const button = this.button(folder.id, name, t("pwDownloadAll"), () => send("folder_download", folder.id), folder.files.length);
        this.follow(folder.id, () => {
            const { state, message } = downloads.stateOf(folder.id);
            const count = `${folder.files.length} ${t(folder.files.length === 1 ? "pwFileWord" : "pwFilesWord")}`;
            facts.textContent = [folder.origin, count, sizeText(size), state === "done" && t("pwSavedToDownloads"), message]
                .filter(Boolean)
                .join(" · ");
        });
        return el("div.folder", {}, el("div.file", {}, toggle, folder.files.length > 0 && button), body);
    }

    button(id, name, label, download, count = 0) {
        const press = () => {
            if (downloads.stateOf(id).state === "done") return send("file_reveal", id);
            if (!downloads.start(id)) return;
            showDownload(id);
            download();
        };
        const button = el("button.quiet", { onclick: press });
        this.follow(id, () => {
            const { state, done = 0, total = count } = downloads.stateOf(id);
            const progress = count ? ` ${done}/${total}` : "";
            const text = { none: label, busy: t("pwDownloading") + progress, done: t("pwShowInFolder"), error: t("pwRetry") }[state];
            const sign = { none: "download", busy: "loader-circle", done: "folder-open", error: "refresh-cw" }[state];
            button.replaceChildren(icon(sign), text);
            button.setAttribute("aria-label", `${text}: ${name}`);
            button.disabled = state === "busy";
        });
        return button;
    }
}

/** Asks for files and waits for them: placeholders meanwhile, and a retry when they don't come. */
export class FileRequest {
    constructor(place, rows, ask, show) {
        Object.assign(this, { place, rows, ask, show });
        this.start();
    }
    start() {
        this.place.replaceChildren(...Array.from({ length: this.rows }, () => el("div.skeleton", { title: t("pwLoadingFiles") })));
        this.limit = setTimeout(() => this.fail(t("pwServerNoResponse")), ANSWER_LIMIT);
        this.ask();
    }
    done(data) {
        this.stop();
        this.place.replaceChildren(...this.show(data));
    }
    fail(message) {
        this.stop();
        const retry = el("button.tonal", { onclick: () => this.start() }, icon("refresh-cw"), t("pwRetry"));
        this.place.replaceChildren(banner("error", message || t("pwFilesLoadErrorShort")), retry);
    }
    stop() {
        clearTimeout(this.limit);
    }
}

let shown = null;
on("files_data", (data) => data.key === shown?.key && shown.request.done(data));
on("files_error", ({ key, message }) => key === shown?.key && shown.request.fail(message));

/** A step that hands out files. */
export function download(step, page) {
    const place = el("div.files");
    const text = step.descriptionHtml ? richText(step.descriptionHtml) : step.description && el("p.plain", {}, step.description);
    if (!step.extId) return el("div.stack", {}, text, banner("info", t("pwStepNoFiles")));

    const ask = () => send("files_list", step.extId, step.folderIds ? `${step.fileIds};${step.folderIds}` : step.fileIds);
    const show = (data) => {
        const list = new FileList(data);
        return [data.files?.length || data.folders?.length ? list.element : banner("info", t("pwStepNoFiles"))];
    };
    shown = { key: step.extId, request: new FileRequest(place, 3, ask, show) };
    page.whenLeft(() => {
        shown.request.stop();
        shown = null;
    });
    return el("div.stack", {}, text, place);
}
