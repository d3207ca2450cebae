import { el } from "./dom.js";

/** The open one: its element and the button it belongs to. */
let menu;

export function closeMenu() {
    if (!menu) return;
    const { element, button } = menu;
    menu = null;
    if (element.contains(document.activeElement)) button.focus();
    element.remove();
    button.setAttribute("aria-expanded", "false");
}

/** Opens a small window under a button, or closes it. So do Escape and a click elsewhere. */
export function toggleMenu({ currentTarget: button, detail }, label, children) {
    const wasOpen = menu?.button === button;
    closeMenu();
    if (wasOpen) return;
    const element = el("div.menu", { role: "menu", "aria-label": label, tabindex: -1, onkeydown: onKey }, ...children);
    menu = { element, button };
    document.body.append(element);
    const { right, bottom, top } = button.getBoundingClientRect();
    const { offsetWidth, offsetHeight } = element;
    const below = bottom + 4;
    element.style.left = `${Math.max(8, right - offsetWidth)}px`;
    element.style.top = `${below + offsetHeight < innerHeight - 8 ? below : Math.max(8, top - offsetHeight - 4)}px`;
    button.setAttribute("aria-expanded", "true");
    // What the mouse has opened marks nothing yet, but the keys are its own.
    (detail ? element : element.querySelector("button")).focus();
}

function onKey(event) {
    const items = [...menu.element.querySelectorAll("button, input")];
    const place = items.indexOf(event.target);
    const next = { ArrowDown: items[place + 1] ?? items[0], ArrowUp: items[place - 1] ?? items.at(-1) }[event.key];
    if (event.key === "Escape") closeMenu();
    else if (next) next.focus();
    else return;
    event.preventDefault();
    event.stopPropagation();
}

for (const event of ["pointerdown", "wheel"])
    document.addEventListener(event, ({ target }) => {
        if (menu && !menu.element.contains(target) && !menu.button.contains(target)) closeMenu();
    });
