import { banner, el, icon } from "./dom.js";
import { on, send } from "./program.js";
import { t } from "./texts.js";

/** Says that progress couldn't be saved, for as long as that is so. */
export function showUnsaved(place) {
    const text = el("p", { role: "alert" });
    const retry = el("button.tonal", { onclick: () => send("retry_progress") });
    place.append(banner("error", text, retry));
    on("progress_unsaved", ({ steps, saving }) => {
        place.hidden = !steps;
        text.textContent = steps === 1 ? t("pwUnsavedOne") : t("pwUnsavedMany", { n: steps });
        retry.replaceChildren(icon(saving ? "loader-circle" : "refresh-cw"), t("pwRetry"));
    });
}
