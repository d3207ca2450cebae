// Puts the line drawings of icons.txt into the page's document: node pack.js <folder with lucide's icons> <file to write>
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";

const read = (name) => readFileSync(new URL(name, import.meta.url), "utf8");

export function packPage(iconFolder) {
    const symbols = read("icons.txt")
        .trim()
        .split("\n")
        .map((name) => {
            const drawing = readFileSync(`${iconFolder}/${name}.svg`, "utf8").match(/<svg[^>]*>([\s\S]*)<\/svg>/)[1];
            return `<symbol id="icon-${name}" viewBox="0 0 24 24">${drawing.replace(/\s+/g, " ").trim()}</symbol>`;
        });
    return read("player.html").replace("{{icons}}", `<svg hidden>${symbols.join("")}</svg>`);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
    const [icons, target] = process.argv.slice(2);
    mkdirSync(dirname(target), { recursive: true });
    writeFileSync(target, packPage(icons));
}
