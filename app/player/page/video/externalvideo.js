const DRIVE = "drive.google.com";
const WISTIA = ["wistia.com", "wistia.net"];
const WISTIA_PLAYER = "fast.wistia.net";
const VIMEO = ["vimeo.com", "www.vimeo.com"];
const VIMEO_PLAYER = "player.vimeo.com";

/** Finds the video in what somebody pasted: a link to it, or the code of its player. Null for any other text. */
export function findExternalVideo(pasted) {
    const text = pasted.trim();
    if (!text) return null;
    const link = iframeSource(text) ?? text;
    return parseVimeoLink(link) ?? parseWistiaLink(link) ?? parseGoogleDriveLink(link);
}

function iframeSource(text) {
    const tag = text.match(/<iframe\b[^>]*>/i)?.[0];
    const source = tag?.match(/\bsrc\s*=\s*(?:"([^"]+)"|'([^']+)')/i);
    return source ? (source[1] ?? source[2]).trim() : null;
}

function parseVimeoLink(input) {
    const url = parse(input);
    let id;
    let hash;
    if (VIMEO.includes(url?.host)) [id, hash] = url.path;
    else if (url?.host === VIMEO_PLAYER && url.path[0] === "video") [id, hash] = [url.path[1], url.query.get("h")];
    if (!/^\d+$/.test(id ?? "")) return null;
    if (!/^[a-zA-Z0-9]+$/.test(hash ?? "")) hash = null;
    const embedUrl = `https://${VIMEO_PLAYER}/video/${id}?title=0&byline=0&portrait=0&pip=0&dnt=1${hash ? `&h=${hash}` : ""}`;
    return { provider: "vimeo", videoId: id, extra: hash, embedUrl, input };
}

function parseWistiaLink(input) {
    const url = parse(input);
    if (!WISTIA.some((domain) => url?.host === domain || url?.host.endsWith(`.${domain}`))) return null;
    const [first, second, third] = url.path;
    const id = first === "medias" ? second : first === "embed" && second === "iframe" ? third : null;
    if (!/^[A-Za-z0-9]+$/.test(id ?? "")) return null;
    const embedUrl = `https://${WISTIA_PLAYER}/embed/iframe/${id}?videoFoam=true&chromeless=false`;
    return { provider: "wistia", videoId: id, extra: null, embedUrl, input };
}

function parseGoogleDriveLink(input) {
    const url = parse(input);
    if (url?.host !== DRIVE) return null;
    const [first, second, third] = url.path;
    const id = first === "file" && second === "d" && third ? third : ["open", "uc"].includes(first) ? url.query.get("id") : null;
    if (!/^[A-Za-z0-9_-]{20,}$/.test(id ?? "")) return null;
    return { provider: "gdrive", videoId: id, extra: null, embedUrl: `https://${DRIVE}/file/d/${id}/preview`, input };
}

function parse(input) {
    const text = input.trim();
    try {
        const url = new URL(/^https?:\/\//i.test(text) ? text : `https://${text}`);
        return { host: url.hostname, path: url.pathname.split("/").filter(Boolean), query: url.searchParams };
    } catch {
        return null;
    }
}
