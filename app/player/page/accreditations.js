import { el, icon, iconButton, picture, webUrl } from "./dom.js";
import { send } from "./program.js";
import { t } from "./texts.js";

/** The verified accreditations of the institution, behind the badge at its logo. */
export class Accreditations {
    constructor(list, course) {
        this.list = list;
        this.course = course;
        this.element = el("dialog.accreditations", { "aria-label": t("stAuthorizedCenter") });
        this.element.addEventListener("click", ({ target }) => target === this.element && this.close());
        this.element.addEventListener("cancel", (event) => {
            event.preventDefault();
            this.close();
        });
        document.body.append(this.element);
    }

    open() {
        clearTimeout(this.leaving);
        this.element.classList.remove("is-leaving");
        const opened = el("p.opened", { role: "status" });
        const support = () => {
            send("open_support", this.course.id, this.course.name);
            opened.textContent = t("pwSupportOpened");
        };
        this.element.replaceChildren(
            el(
                "div",
                {},
                el(
                    "header",
                    {},
                    icon("badge-check"),
                    el("h2", {}, t("stAuthorizedCenter")),
                    iconButton("x", t("fcClose"), () => this.close()),
                ),
                el("ul", {}, ...this.list.map(row)),
                el("p.hint", {}, t("stAccreditationVerified")),
                el("footer", {}, el("button.filled", { onclick: support }, icon("life-buoy"), t("pwOpenSupportTicket")), opened),
            ),
        );
        if (!this.element.open) this.element.showModal();
    }

    close() {
        this.element.classList.add("is-leaving");
        this.leaving = setTimeout(() => this.element.close(), 230);
    }
}

function row({ kind, company, code, logo, about, url, url_label }) {
    const link = webUrl(url);
    return el(
        "li",
        {},
        el("div.logo", {}, picture(logo, "")),
        el(
            "div",
            {},
            el("strong", {}, kind),
            el("span", {}, company),
            code && el("span.code", {}, `ID ${code}`),
            about && el("small", {}, about),
            link && el("a", { href: link, target: "_blank", rel: "noopener noreferrer" }, url_label || link, icon("external-link")),
        ),
    );
}
