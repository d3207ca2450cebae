// Shows the page in any browser, without the program: node serve.js [port] [folder with playlist.m3u8]
// http://localhost:8090/?step=3&dark&linear&preview opens a step in another look.
import { createReadStream, existsSync, readFileSync } from "node:fs";
import { createServer } from "node:http";
import { extname } from "node:path";
import { packPage } from "../../../app/player/page/pack.js";

const [port = 8090, stream = "/nowhere"] = process.argv.slice(2);
const root = new URL("../../../", import.meta.url).pathname;
const modules = `${root}assets/node_modules`;
const folders = {
    "/player/": `${root}app/player/page/`,
    "/demo/": `${root}tests/page/demo/`,
    "/stream/": `${stream}/`,
    "/quill": `${modules}/quill/dist/quill`,
    "/": `${modules}/hls.js/dist/`,
};
const types = {
    ".js": "text/javascript",
    ".css": "text/css",
    ".m3u8": "application/vnd.apple.mpegurl",
    ".ts": "video/mp2t",
    ".svg": "image/svg+xml",
};
const policy =
    "default-src 'none'; script-src 'self'; style-src 'self'; img-src 'self' data: https:; connect-src 'self'; media-src blob:; worker-src blob:; frame-src https:";
const read = (name) => JSON.parse(readFileSync(`${root}tests/page/${name}`, "utf8"));

function page(query) {
    const data = { ...read("demo/course.json"), texts: read("texts.json") };
    data.is_dark_mode = query.has("dark");
    data.accent_text = data.is_dark_mode ? "#4BA39B" : "#0D655E";
    data.preview = query.has("preview");
    data.text_scale = Number(query.get("scale") ?? 1.07);
    if (query.has("linear")) Object.assign(data, { progression_mode: "linear", seek_locked: true });
    if (query.has("at")) data.chapters[0].steps[1].video_position_seconds = Number(query.get("at"));
    if (query.get("live") < 0) Object.assign(data.chapters[1].steps[3], { live_has_recording: true, manifest: "/stream/playlist.m3u8" });
    if (query.has("step")) data.initial_step = Number(query.get("step"));
    const hour = 3_600_000;
    const steps = data.chapters.flatMap((chapter) => chapter.steps);
    steps.find(({ type }) => type === "live_class").live_class_scheduled_at = new Date(Date.now() + 27 * hour).toISOString();
    steps.find(({ type }) => type === "live").live_start_iso = new Date(Date.now() + Number(query.get("live") ?? 0) * hour).toISOString();
    return packPage(modules)
        .replace('"{{data}}"', () => JSON.stringify(data).replaceAll("<", "\\u003c"))
        .replace("<title>", '<link rel="icon" href="/demo/picture.svg"><script src="/demo/program.js"></script><title>');
}

createServer((request, response) => {
    const { pathname, searchParams } = new URL(request.url, "http://localhost");
    if (pathname === "/") {
        response.writeHead(200, { "Content-Type": "text/html; charset=utf-8", "Content-Security-Policy": policy });
        return response.end(page(searchParams));
    }
    const [prefix, folder] = Object.entries(folders).find(([start]) => pathname.startsWith(start));
    const path = folder + pathname.slice(prefix.length);
    if (pathname.includes("..") || !existsSync(path)) return response.writeHead(404).end();
    response.writeHead(200, { "Content-Type": types[extname(path)] ?? "application/octet-stream" });
    createReadStream(path).pipe(response);
}).listen(port, "127.0.0.1", () => console.info(`http://localhost:${port}/`));
