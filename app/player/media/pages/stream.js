export const data = JSON.parse(document.getElementById("data").textContent);
document.documentElement.lang = data.language;
export const element = (id) => document.getElementById(id);

/** Loads a stream into a video and calls `ready` once it can play. */
export function load(video, url, settings, ready) {
    if (!window.Hls?.isSupported()) {
        video.src = url;
        return ready();
    }
    const hls = new Hls(settings);
    hls.on(Hls.Events.MANIFEST_PARSED, ready);
    hls.loadSource(url);
    hls.attachMedia(video);
}

/** The program decides how large the video is. */
export function keepSize(video) {
    document.addEventListener("contextmenu", (event) => event.preventDefault());
    video.addEventListener("dblclick", (event) => event.preventDefault());
    document.addEventListener("fullscreenchange", () => document.fullscreenElement && document.exitFullscreen());
}
