import { banner, el, icon, webUrl } from "./dom.js";
import { ForumPane } from "./forum/pane.js";
import { on, send } from "./program.js";
import { FileList, FileRequest } from "./steps/files.js";
import { t } from "./texts.js";

/** The tabs over the content. What is in them is made when they are first opened, and stays. */
export class Tabs {
    constructor(data, page) {
        this.tabs = [...document.querySelectorAll("#tabs [role=tab]")];
        this.makers = {
            forum: (pane) => new ForumPane(pane, page.course, data.forum_drafts ?? {}),
            files: (pane) => courseFiles(pane, page),
            links: (pane) => courseLinks(pane, data.course_links ?? []),
            assistant: (pane) => pane.append(banner("info", t("pwAssistantSoon"))),
        };
        for (const tab of this.tabs) tab.addEventListener("click", () => this.open(tab.dataset.pane));
        document.getElementById("tabs").addEventListener("keydown", (event) => {
            const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
            if (!step) return;
            event.preventDefault();
            const at = this.tabs.indexOf(document.activeElement) + step;
            const tab = this.tabs[(at + this.tabs.length) % this.tabs.length];
            tab.focus();
            this.open(tab.dataset.pane);
        });
        this.open("course");
    }

    open(name) {
        if (this.current === name) return;
        this.current = name;
        document.getElementById("shell").dataset.tab = name;
        for (const tab of this.tabs) {
            const isOpen = tab.dataset.pane === name;
            tab.setAttribute("aria-selected", String(isOpen));
            tab.tabIndex = isOpen ? 0 : -1;
            document.getElementById(`pane-${tab.dataset.pane}`).hidden = !isOpen;
        }
        this.makers[name]?.(document.getElementById(`pane-${name}`));
        delete this.makers[name];
    }
}

function searchField(label, search) {
    const field = el("input", {
        type: "search",
        maxlength: 100,
        placeholder: t(label),
        "aria-label": t(label),
        oninput: () => search(field.value),
    });
    return el("label.search", {}, icon("search"), field);
}

const heading = (title, text) => el("header", {}, el("h1", {}, t(title)), el("p.hint", {}, t(text)));

function courseFiles(pane, page) {
    const place = el("div.files");
    const none = el("p.none", { hidden: true }, t("pwNoFileMatch"));
    let list;
    const search = () => {
        if (list) none.hidden = list.draw(field.control.value);
    };
    const field = searchField("pwSearchFiles", search);
    const show = (data) => {
        list = data.files?.length || data.folders?.length ? new FileList(data, page.openStep) : null;
        field.hidden = !list;
        search();
        return [list?.element ?? banner("info", t("pwCourseNoFiles"))];
    };
    pane.append(heading("pwCourseFilesTitle", "pwCourseFilesDesc"), field, place, none);
    const request = new FileRequest(place, 4, () => send("course_files_list", page.course.id), show);
    on("course_files_data", (data) => request.done(data));
    on("course_files_error", ({ message }) => request.fail(message));
}

function courseLinks(pane, links) {
    const list = el("div.files");
    const none = el("p.none", { hidden: true }, t("pwNoLinkMatch"));
    const draw = (query = "") => {
        const wanted = query.trim().toLowerCase();
        const found = links.filter((link) =>
            [link.title, link.description, link.host].some((text) => (text ?? "").toLowerCase().includes(wanted)),
        );
        list.replaceChildren(...found.map(linkRow));
        none.hidden = found.length > 0;
    };
    pane.append(heading("pwTabLinks", "pwLinksDesc"));
    if (!links.length) return pane.append(banner("info", t("pwCourseNoLinks")));
    pane.append(searchField("pwSearchLinks", draw), list, none);
    draw();
}

function linkRow({ title, description, host, url }) {
    return el(
        "a.file",
        { href: webUrl(url), target: "_blank", rel: "noopener noreferrer" },
        icon("link"),
        el("span.name", {}, el("span", {}, title || host), description && el("small", {}, description), el("small", {}, host)),
        icon("external-link"),
    );
}
