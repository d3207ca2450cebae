import { post, send } from "../program.js";
import { keepToken, withNewestToken } from "./manifest.js";

const SETTINGS = {
    maxBufferLength: 30,
    maxMaxBufferLength: 60,
    maxBufferSize: 30_000_000,
    startLevel: -1,
    capLevelToPlayerSize: false,
    abrEwmaDefaultEstimate: 5_000_000,
    abrBandWidthFactor: 0.95,
    abrBandWidthUpFactor: 0.7,
    autoStartLoad: false,
    startFragPrefetch: true,
};

/**
 * Plays a signed stream in a video element from `position` on, in the best quality that the connection carries.
 * `ready` is called once it can play, `loaded` with each piece of it, `failed` with each fatal error. Null where streams
 * can't be played.
 */
export function openStream(video, url, { videoId, position = 0, startPosition = () => position, ready, loaded = () => {}, failed }) {
    if (!window.Hls?.isSupported()) return openNatively(video, url, { position, ready });
    if (videoId) keepToken(videoId, url);

    class SignedLoader extends Hls.DefaultConfig.loader {
        load(context, config, callbacks) {
            context.url = withNewestToken(videoId, context.url);
            super.load(context, config, callbacks);
        }
    }
    const hls = new Hls({ ...SETTINGS, loader: SignedLoader });
    hls.on(Hls.Events.MANIFEST_PARSED, (_, { levels }) => {
        // The best one first, without giving up the slower ones for a connection that can't keep up.
        hls.startLevel = levels.reduce((best, level, i) => (level.bitrate > levels[best].bitrate ? i : best), 0);
        hls.startLoad(position);
        post({ action: "hls_manifest_parsed" });
        ready();
    });
    hls.once(Hls.Events.LEVEL_LOADED, (_, { details }) => {
        const wanted = startPosition(details.totalduration);
        if (wanted !== position) hls.startLoad(wanted);
    });
    hls.on(Hls.Events.FRAG_LOADED, loaded);
    hls.on(Hls.Events.ERROR, (_, error) => {
        if (!error.fatal) return;
        const status = error.response?.code ? ` code=${error.response.code}` : "";
        send("hls_error", `${error.details}${status}`.replaceAll('"', ""), (error.url ?? url).replaceAll('"', ""));
        failed(error);
    });
    hls.attachMedia(video);
    hls.loadSource(url);

    return {
        close: () => hls.destroy(),
        recover: () => hls.recoverMediaError(),
        /** Loads again from where the video is, after an error that ended the loading. */
        goOn: () => hls.startLoad(),
        /** The qualities, best first. */
        levels: () =>
            hls.levels
                .map(({ height, bitrate }, id) => ({
                    id,
                    height,
                    bitrate,
                    label: height ? `${height}p` : `${Math.round(bitrate / 1000)} kbps`,
                }))
                .sort((a, b) => (b.height ?? 0) - (a.height ?? 0) || b.bitrate - a.bitrate),
        /** The chosen quality, or -1 while it follows the connection. */
        get chosen() {
            return hls.autoLevelEnabled ? -1 : hls.loadLevel;
        },
        get playing() {
            return hls.currentLevel;
        },
        choose(id) {
            hls.nextLevel = id;
        },
    };
}

function openNatively(video, url, { position, ready }) {
    if (!video.canPlayType("application/vnd.apple.mpegurl")) return null;
    const begin = () => {
        if (position) video.currentTime = position;
        ready();
    };
    video.addEventListener("loadedmetadata", begin, { once: true });
    video.src = url;
    return {
        close() {
            video.removeEventListener("loadedmetadata", begin);
            video.removeAttribute("src");
            video.load();
        },
        recover: () => video.load(),
        levels: () => [],
        choose() {},
        chosen: -1,
        playing: -1,
    };
}
