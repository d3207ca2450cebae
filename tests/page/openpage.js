import { readFileSync } from "node:fs";
import { after } from "node:test";
import { Browser } from "happy-dom";

const source = new URL("../../app/player/page", import.meta.url).pathname;
export const read = (name) => readFileSync(new URL(name, import.meta.url), "utf8");

/** Stands in for the streaming library: a test says what happens to the stream. */
class Hls {
    static Events = { MANIFEST_PARSED: "parsed", LEVEL_LOADED: "loaded", FRAG_LOADED: "piece", ERROR: "error" };
    static DefaultConfig = { loader: class {} };
    static isSupported = () => true;
    static opened = [];

    handlers = {};
    levels = [{ height: 360, bitrate: 500 }];
    autoLevelEnabled = true;
    constructor() {
        Hls.opened.push(this);
    }
    on(event, handler) {
        this.handlers[event] = handler;
    }
    once = this.on;
    loadSource(url) {
        this.url = url;
    }
    attachMedia() {}
    startLoad(position) {
        this.position = position;
        this.loads = (this.loads ?? 0) + 1;
    }
    destroy() {
        this.isClosed = true;
    }
    happen(event, details) {
        this.handlers[event](event, details);
    }
}

/** Opens the page with the demo course, changed by `fields`, in a small browser. */
export async function openPage(fields) {
    const settings = {
        enableJavaScriptEvaluation: true,
        suppressInsecureJavaScriptEnvironmentWarning: true,
        handleDisabledFileLoadingAsSuccess: true,
        fetch: { virtualServers: [{ url: "https://page.test/player", directory: source }] },
    };
    const browser = new Browser({ settings });
    after(() => browser.close());
    const page = browser.newPage();
    const { window } = page.mainFrame;
    const sent = [];
    const listeners = [];
    Hls.opened = [];
    window.Hls = Hls;
    window.chrome = {
        webview: {
            postMessage: ({ action, course_id, course_name }) => sent.push([action, course_id, course_name].filter(Boolean).join(" ")),
            addEventListener: (_, listener) => listeners.push(listener),
        },
    };
    const data = { ...JSON.parse(read("demo/course.json")), texts: JSON.parse(read("texts.json")), ...fields };
    page.url = "https://page.test/";
    page.content = read(`${source}/player.html`)
        .replace('"{{data}}"', () => JSON.stringify(data).replaceAll("<", "\\u003c"))
        .replace('<script src="/hls.min.js" defer></script>', "");
    const { document } = window;
    while (!sent.includes("player_drawn")) await new Promise((resolve) => setTimeout(resolve, 5));
    sent.splice(sent.indexOf("player_drawn"), 1);

    return {
        document,
        streams: Hls.opened,
        /** What the page has sent since the last look. */
        sent: () => sent.splice(0),
        receive(type, message) {
            for (const listener of listeners) listener({ data: { type, ...message } });
        },
        text: (selector) => document.querySelector(selector)?.textContent.trim(),
        press: (selector) => document.querySelector(selector).click(),
        states: () => [...document.querySelectorAll(".step")].map(({ dataset }) => dataset.state),
    };
}
