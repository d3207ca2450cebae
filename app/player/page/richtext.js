import { el, linkUrl } from "./dom.js";
import { loadImages } from "./images.js";
import { t } from "./texts.js";
import { startEmbeds } from "./video/embeds.js";
import { findExternalVideo } from "./video/externalvideo.js";

/**
 * The elements of a text that the program has made from a formatted document. Its handlers and styles are left behind:
 * the content policy refuses them, and the page has its own.
 */
export function richText(html, load = loadImages) {
    const template = document.createElement("template");
    template.innerHTML = html.replaceAll(' style="', ' data-style="');
    for (const element of template.content.querySelectorAll("*")) {
        for (const name of element.getAttributeNames()) if (name.startsWith("on")) element.removeAttribute(name);
        if (element.classList.contains("tvlo-img-w")) element.style.width = element.dataset.style?.replace("width:", "");
    }
    for (const link of template.content.querySelectorAll("a"))
        if (!linkUrl(link.getAttribute("href"))) link.replaceWith(...link.childNodes);
    for (const frame of template.content.querySelectorAll("iframe")) {
        const url = findExternalVideo(frame.getAttribute("src") ?? "")?.embedUrl;
        frame.replaceWith(url ? externalFrame(url) : el("div.unknown-embed", {}, t("pwContentUnavailable")));
    }
    const text = el("div.rich-text", {}, template.content);
    load(text);
    startEmbeds(text);
    return text;
}

export function externalFrame(url) {
    return el("iframe", {
        src: url,
        sandbox: "allow-scripts allow-same-origin allow-presentation",
        allow: "fullscreen",
        allowfullscreen: true,
        loading: "lazy",
    });
}
