// Makes one document of the page, which then opens with a single request: node pack.js <folder of node modules> <file to write>
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, resolve } from "node:path";
import { fileURLToPath } from "node:url";

const file = (name) => fileURLToPath(new URL(name, import.meta.url));

/** The page with the line drawings of icons.txt, its scripts and styles still in files of their own. */
export function packPage(modules) {
    const symbols = readFileSync(file("icons.txt"), "utf8")
        .trim()
        .split("\n")
        .map((name) => {
            const drawing = readFileSync(`${modules}/lucide-static/icons/${name}.svg`, "utf8").match(/<svg[^>]*>([\s\S]*)<\/svg>/)[1];
            return `<symbol id="icon-${name}" viewBox="0 0 24 24">${drawing.replace(/\s+/g, " ").trim()}</symbol>`;
        });
    return readFileSync(file("player.html"), "utf8").replace("{{icons}}", `<svg hidden>${symbols.join("")}</svg>`);
}

function withFilesInside(page, modules) {
    const { buildSync } = createRequire(`${resolve(modules)}/`)("esbuild");
    const read = (address) => {
        if (!address.startsWith("/player/")) return readFileSync(`${modules}/hls.js/dist${address}`, "utf8");
        const entryPoints = [file(address.replace("/player/", ""))];
        return buildSync({ entryPoints, bundle: true, charset: "utf8", target: "chrome102", write: false }).outputFiles[0].text;
    };
    return page
        .replace(/<link rel="stylesheet" href="(.*?)">/g, (_, address) => `<style>${read(address)}</style>`)
        .replace(/<script(.*?) src="(.*?)"(.*?)>/g, (_, type, address, later) => {
            return `<script${later ? ' type="module"' : type} nonce="{{nonce}}">${read(address)}`;
        });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
    const [modules, target] = process.argv.slice(2);
    mkdirSync(dirname(target), { recursive: true });
    writeFileSync(target, withFilesInside(packPage(modules), modules));
}
