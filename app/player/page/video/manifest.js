/** A signed address carries its token in its first folder, which is replaced while the video goes on playing. */
const SIGNED = /^(https?:\/\/[^/]+\/bcdn_token=[^/]*\/)/;

const prefixes = new Map();

export function keepToken(videoId, url) {
    const prefix = url.match(SIGNED)?.[1];
    if (videoId && prefix) prefixes.set(videoId, prefix);
}
export function forgetToken(videoId) {
    prefixes.delete(videoId);
}
export function withNewestToken(videoId, url) {
    return prefixes.has(videoId) ? url.replace(SIGNED, () => prefixes.get(videoId)) : url;
}

const IN_THE_MAKING = ["uploading", "processing", "encrypting", "uploading_to_r2", "pending"];

/** What the area of a video shows when its step is opened. */
export function videoBlock(step) {
    if (step.videoSource === "link") return step.linkEmbedUrl ? "frame" : "unsupported";
    if (IN_THE_MAKING.includes(step.serverStatus)) return "waiting";
    if (["error", "failed"].includes(step.serverStatus)) return "failed";
    if (step.manifestUrl) return "video";
    return step.manifestDeferred && step.videoId ? "ask" : "refused";
}

/** The kind of trouble behind an error code of the program. */
export function troubleOf(code) {
    if (code === "access_expired") return "expired";
    if (["video_not_found", "video_archived", "video_not_ready"].includes(code)) return "unavailable";
    return code === "network" ? "network" : "init";
}

/** What to do about a fatal error of the stream: "recover", "renew", or the kind of trouble to show. */
export function streamTrouble({ type, details, response }) {
    const status = response?.code;
    if (/^manifest/.test(details) && [404, 410].includes(status)) return "unavailable";
    if (["manifestParsingError", "manifestIncompatibleCodecsError", "levelEmptyError"].includes(details)) return "unavailable";
    if (type === "mediaError") return "recover";
    return type === "networkError" || status === 403 ? "renew" : "init";
}
