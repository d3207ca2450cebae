import { t } from "../texts.js";

/** How far the downloads of files and folders are, by their id: `state` is "none", "busy", "done" or "error". */
export class Downloads {
    constructor() {
        this.states = new Map();
    }

    stateOf(id) {
        return this.states.get(id) ?? { state: "none" };
    }
    /** False when it is under way already. */
    start(id) {
        if (this.stateOf(id).state === "busy") return false;
        this.states.set(id, { state: "busy" });
        return true;
    }

    onFile({ file_id, ok, message }) {
        this.states.set(file_id, ok ? { state: "done" } : { state: "error", message: message || t("pwDownloadErrorShort") });
    }
    onProgress({ folder_id, done, total }) {
        this.states.set(folder_id, { state: "busy", done, total });
    }
    onFolder({ folder_id, ok, any, message }) {
        this.states.set(folder_id, { state: ok || any ? "done" : "error", message: ok ? "" : message || t("pwDownloadErrorShort") });
    }
}

/** What matches a search, with `open` for folders that are shown for what is in them. */
export function findFiles({ files, folders }, query) {
    const wanted = query.trim().toLowerCase();
    const matches = (...texts) => texts.some((text) => (text ?? "").toLowerCase().includes(wanted));
    if (!wanted) return { files, folders: folders.map((folder) => ({ folder, files: folder.files, open: false })) };
    return {
        files: files.filter((file) => matches(file.name, file.origin)),
        folders: folders
            .map((folder) => ({
                folder,
                files: matches(folder.name, folder.origin) ? folder.files : folder.files.filter((file) => matches(file.path, file.name)),
                open: true,
            }))
            .filter(({ folder, files }) => files.length || matches(folder.name, folder.origin)),
    };
}
