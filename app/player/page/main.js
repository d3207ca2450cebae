import { Accreditations } from "./accreditations.js";
import { Course } from "./course.js";
import { el, icon, picture, setIcon, setLabel, webUrl } from "./dom.js";
import { viewImages } from "./imageviewer.js";
import { Page } from "./page.js";
import { listen, on, sayAlerts, send } from "./program.js";
import { Tabs } from "./tabs.js";
import { t, useTexts } from "./texts.js";
import { showUnsaved } from "./unsaved.js";
import { keepVolume, setAudioMode } from "./video/sound.js";

const data = JSON.parse(document.getElementById("course").textContent);
useTexts(data.texts);
fillTexts();
fillWindowBar();

const course = new Course(data);
document.title = [course.name, "Tavello"].filter(Boolean).join(" – ");
document.getElementById("title").textContent = course.name;
fillInstitution();
fillInstructor(data.instructor ?? {});
keepVolume(data.player_volume);

const page = new Page(course);
setAudioMode(data.audio_mode, page.stage.video);
page.tabs = new Tabs(data, page);
viewImages();
showUnsaved(document.getElementById("unsaved"));
pauseWhileCovered();
listen();
sayAlerts();
page.start(data.initial_step);
send("player_drawn"); // its window waits for that

// A button that the mouse has pressed gives the keys back: the space bar then means the video again. An open menu keeps them.
document.addEventListener("click", ({ detail }) => {
    const { activeElement } = document;
    if (detail && activeElement.matches("button, a, h1, [type=range], [role=slider]") && !activeElement.closest("[role=menu]"))
        activeElement.blur();
});

// A key that is held down presses a button once.
document.addEventListener("keydown", (event) => {
    if (event.key === "Enter" && event.repeat && event.target.closest("button")) event.preventDefault();
});

// The document itself never scrolls: the keys for that move what is open, wherever the keyboard stands.
document.addEventListener("keydown", (event) => {
    const { key, target, shiftKey } = event;
    const lines = { ArrowUp: -1, ArrowDown: 1 }[key];
    const pages = { PageUp: -0.9, PageDown: 0.9, " ": shiftKey ? -0.9 : 0.9, Home: -1000, End: 1000 }[key];
    if (!(lines || pages) || event.defaultPrevented || event.ctrlKey || event.altKey || event.metaKey) return;
    if (target.closest(".pane *, #outline, dialog, [role=menu]") || (key === " " && target.closest("button"))) return;
    event.preventDefault();
    const pane = document.querySelector(".pane:not([hidden])");
    pane.scrollBy(lines ? { top: 40 * lines } : { top: pages * pane.clientHeight, behavior: "smooth" });
});

// A text that is cut short is read in full under the pointer.
document.addEventListener("mouseover", ({ target }) => {
    if (!target.matches("#title, h1, .name > *") || target.parentElement.closest("[title]:not([title=''])")) return;
    const isCut = target.scrollWidth > target.clientWidth || target.scrollHeight > target.clientHeight;
    target.title = isCut ? target.textContent : "";
});

/** Another window of the program has come before this one, and may lead back. */
function pauseWhileCovered() {
    let paused = [];
    on("covered", () => {
        paused = [...document.querySelectorAll("video")].filter((video) => !video.paused);
        for (const video of paused) video.pause();
    });
    on("uncovered", () => {
        for (const video of paused.splice(0)) video.play().catch(() => {});
    });
}

function fillTexts() {
    for (const element of document.querySelectorAll("[data-text]")) element.textContent = t(element.dataset.text);
    for (const element of document.querySelectorAll("button[data-label]")) setLabel(element, t(element.dataset.label));
    for (const element of document.querySelectorAll("[data-name]")) element.setAttribute("aria-label", t(element.dataset.name));
    for (const element of document.querySelectorAll("[data-icon]")) element.append(icon(element.dataset.icon));
    document.documentElement.lang = t("dateLocale");
}

function fillWindowBar() {
    const bar = document.getElementById("bar");
    const isEmpty = ({ target }) => !target.closest("button");
    let isPressed = false;
    bar.addEventListener("mousedown", (event) => {
        isPressed = event.button === 0 && isEmpty(event);
    });
    // Not at the press: a window manager that is told of a move after a short click holds on to the window.
    bar.addEventListener("mousemove", ({ buttons }) => {
        if (isPressed && buttons === 1) send("player_drag_start");
        isPressed = false;
    });
    bar.addEventListener("dblclick", (event) => isEmpty(event) && send("player_maximize_toggle"));
    for (const action of ["player_minimize", "player_maximize_toggle", "player_close"])
        document.getElementById(action).addEventListener("click", () => send(action));
    on("window_state", ({ maximized }) => {
        const button = document.getElementById("player_maximize_toggle");
        setIcon(button, maximized ? "copy" : "square");
        setLabel(button, t(maximized ? "pwWinRestore" : "pwWinMaximize"));
    });
}

function fillInstitution() {
    const place = document.getElementById("institution");
    if (course.preview) return place.append(el("strong", {}, t("pwPreview")));
    const [first, second] = data.is_dark_mode ? [data.logo_dark_url, data.logo_light_url] : [data.logo_light_url, data.logo_dark_url];
    const wordMark = el("strong", {}, "Tavello");
    const logo = picture(webUrl(first) ? first : second, "");
    logo?.addEventListener("error", () => place.prepend(wordMark));
    place.append(logo ?? wordMark);
    if (!data.accreditations?.length) return;
    const dialog = new Accreditations(data.accreditations, course);
    const badge = el("button.badge", { onclick: () => dialog.open() }, icon("badge-check"));
    setLabel(badge, data.accreditations_label || t("stAuthorizedCenter"));
    place.append(badge);
}

function fillInstructor({ name, title, handle, avatar_url, verified }) {
    const initials = [...(name ?? "").trim()].slice(0, 2).join("").toUpperCase() || "?";
    const avatar = (avatar_url ?? "").startsWith("https://") && picture(avatar_url, "");
    const hasProfile = !!(title || handle || avatar_url);
    const button = document.getElementById("instructor");
    const check =
        verified && title && el("span.badge", { title: t("pwVerified"), role: "img", "aria-label": t("pwVerified") }, icon("badge-check"));
    button.append(
        el("span.avatar", { "aria-hidden": "true" }, initials, avatar || null),
        el("span.name", {}, el("span", {}, name, check), title && el("small", {}, title), handle && el("small", {}, handle)),
    );
    button.disabled = !hasProfile;
    button.addEventListener("click", () => send("open_instructor_profile"));
}
