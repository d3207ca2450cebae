import { el, iconButton } from "./dom.js";
import { t } from "./texts.js";

const STEP = 1.4;
export const FITTED = { scale: 1, x: 0, y: 0 };

/** The view after zooming by `factor`, with what lies at `point` (from the middle) staying where it is. */
export function zoomed(view, factor, point = { x: 0, y: 0 }) {
    const scale = Math.min(8, view.scale * factor);
    if (scale <= 1) return FITTED;
    const moved = (axis) => point[axis] - ((point[axis] - view[axis]) * scale) / view.scale;
    return { scale, x: moved("x"), y: moved("y") };
}

const isZoomed = ({ scale }) => scale > 1.01;

/** Shows a picture large. */
class ImageViewer {
    constructor() {
        this.image = el("img", { draggable: "false" });
        this.name = el("span");
        const zoom = (factor) => () => this.show(zoomed(this.view, factor));
        this.element = el(
            "dialog.viewer",
            {},
            el(
                "header",
                {},
                this.name,
                iconButton("minus", t("ivZoomOut"), zoom(1 / STEP)),
                iconButton("plus", t("ivZoomIn"), zoom(STEP)),
                iconButton("maximize-2", t("ivFit"), () => this.show(FITTED)),
                iconButton("x", t("ivClose"), () => this.element.close()),
            ),
            this.image,
        );
        document.body.append(this.element);
        this.listen();
    }

    open(source, name) {
        this.image.src = source;
        this.image.alt = name;
        this.name.textContent = name;
        this.element.setAttribute("aria-label", name);
        this.show(FITTED);
        this.element.showModal();
    }

    show(view) {
        this.view = view;
        this.image.style.transform = `translate(${view.x}px, ${view.y}px) scale(${view.scale})`;
        this.element.classList.toggle("is-zoomed", isZoomed(view));
    }

    listen() {
        const { element, image } = this;
        const pointOf = ({ clientX, clientY }) => ({ x: clientX - innerWidth / 2, y: clientY - innerHeight / 2 });
        element.addEventListener("click", ({ target }) => target === element && element.close());
        element.addEventListener("close", () => {
            this.drag = null;
            image.removeAttribute("src");
        });
        element.addEventListener(
            "wheel",
            (event) => {
                event.preventDefault();
                if (event.deltaY) this.show(zoomed(this.view, event.deltaY < 0 ? 1.15 : 1 / 1.15, pointOf(event)));
            },
            { passive: false },
        );
        image.addEventListener("dblclick", (event) => this.show(isZoomed(this.view) ? FITTED : zoomed(this.view, 2.5, pointOf(event))));
        image.addEventListener("pointerdown", (event) => {
            if (event.button !== 0 || !isZoomed(this.view)) return;
            image.setPointerCapture(event.pointerId);
            this.drag = { x: event.clientX - this.view.x, y: event.clientY - this.view.y };
        });
        image.addEventListener("pointermove", ({ clientX, clientY }) => {
            if (this.drag) this.show({ scale: this.view.scale, x: clientX - this.drag.x, y: clientY - this.drag.y });
        });
        image.addEventListener("lostpointercapture", () => {
            this.drag = null;
        });
        // Before the video's keys see them.
        window.addEventListener(
            "keydown",
            (event) => {
                if (!element.open) return;
                const actions = {
                    Escape: () => element.close(),
                    "+": () => this.show(zoomed(this.view, STEP)),
                    "=": () => this.show(zoomed(this.view, STEP)),
                    "-": () => this.show(zoomed(this.view, 1 / STEP)),
                    0: () => this.show(FITTED),
                };
                if (!actions[event.key]) return;
                event.preventDefault();
                event.stopPropagation();
                actions[event.key]();
            },
            true,
        );
    }
}

let viewer;

/** Opens the pictures of texts that have arrived; not those in editors. */
export function viewImages() {
    document.addEventListener("click", (event) => {
        const image = event.target.closest(".picture:not([contenteditable] *)")?.querySelector("img");
        if (!image) return;
        event.preventDefault();
        viewer ??= new ImageViewer();
        viewer.open(image.src, image.alt);
    });
}
