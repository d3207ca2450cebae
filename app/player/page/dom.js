/**
 * Makes an element: el("button.filled", { onclick, disabled: true }, icon("play"), "Texto").
 * Texts stay texts, whatever they hold. Children that are null or false are left out.
 */
export function el(selector, properties = {}, ...children) {
    const [tag, ...classes] = selector.split(".");
    const element = document.createElement(tag);
    if (tag === "button") element.type = "button";
    if (classes.length) element.className = classes.join(" ");
    for (const [name, value] of Object.entries(properties)) {
        if (name.startsWith("on")) element.addEventListener(name.slice(2), value);
        else if (value === true) element.setAttribute(name, "");
        else if (value !== false && value != null) element.setAttribute(name, value);
    }
    element.append(...children.flat().filter((child) => child != null && child !== false));
    return element;
}

/** A line drawing of icons.txt. */
export function icon(name) {
    const svg = document.createElementNS("http://www.w3.org/2000/svg", "svg");
    const use = document.createElementNS("http://www.w3.org/2000/svg", "use");
    use.setAttribute("href", `#icon-${name}`);
    svg.setAttribute("class", "icon");
    svg.setAttribute("aria-hidden", "true");
    svg.append(use);
    return svg;
}

export function setIcon(holder, name) {
    holder.querySelector("use").setAttribute("href", `#icon-${name}`);
}

/** For buttons that show only an icon. */
export function setLabel(element, text) {
    element.title = text;
    element.setAttribute("aria-label", text);
}

export function iconButton(name, label, onclick) {
    return el("button.icon-button", { title: label, "aria-label": label, onclick }, icon(name));
}

export function banner(kind, text, ...children) {
    const icons = { info: "info", success: "circle-check", warning: "triangle-alert", error: "circle-alert" };
    return el(`div.banner.${kind}`, {}, icon(icons[kind]), el("div", {}, text, ...children));
}

/** The address when a browser may open it, else nothing. */
export function webUrl(text) {
    return /^https?:\/\//i.test((text ?? "").trim()) ? text.trim() : null;
}

/** The same for what a person may write to as well. */
export function linkUrl(text) {
    return webUrl(text) ?? (/^mailto:/i.test((text ?? "").trim()) ? text.trim() : null);
}

/** A picture that leaves no trace when it can't be loaded. */
export function picture(url, alt) {
    if (!webUrl(url)) return null;
    const image = el("img", { src: url, alt, draggable: "false" });
    image.addEventListener("error", () => image.remove());
    return image;
}

/** Gives `parent` these children. Those that are there stay untouched, with the keyboard and what is being typed in them. */
export function keep(parent, children) {
    const wanted = children.filter(Boolean);
    for (const child of [...parent.childNodes]) if (!wanted.includes(child)) child.remove();
    let next = parent.firstChild;
    for (const child of wanted) {
        if (child === next) next = next.nextSibling;
        else parent.insertBefore(child, next);
    }
}

/** Elements that are made anew only when what they show has changed. */
export class Pieces {
    begin() {
        this.old = this.drawn;
        this.drawn = new Map();
    }

    /** What `make` makes of the facts, which are plain data. */
    get(name, make, facts) {
        const key = JSON.stringify(facts);
        const old = this.old?.get(name);
        const element = old && old.key === key ? old.element : make(facts);
        this.drawn.set(name, { key, element });
        return element;
    }
}
