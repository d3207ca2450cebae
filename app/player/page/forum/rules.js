import { t } from "../texts.js";

/** Whether a reply would only add to one's own question, which nobody has answered yet. */
export const addsToOwn = ({ q, replies }) => !!q.mine && replies.every(({ mine, deleted }) => mine || deleted);

/** The backend has the last word. */
export function isEditable({ can_edit, deleted, edit_until }, now = Date.now()) {
    return !!can_edit && !deleted && !(Date.parse(edit_until) <= now);
}

/** Whether a closed card leaves something of the question out. */
export const isLong = ({ body, html, files }) => (body ?? "").length > 180 || !!html || !!files?.length;

export function initials(name) {
    const words = (name ?? "").trim().split(/\s+/);
    const letters = [words[0], words.length > 1 && words.at(-1)].map((word) => [...(word || "")][0] ?? "");
    return letters.join("").toUpperCase() || "?";
}

/** 31/12/2026 09:05 */
export function momentText(time) {
    const date = new Date(time ?? "");
    if (Number.isNaN(date.getTime())) return "";
    const two = (number) => String(number).padStart(2, "0");
    const day = date.toLocaleDateString(t("dateLocale"), { day: "2-digit", month: "2-digit", year: "numeric" });
    return `${day} ${two(date.getHours())}:${two(date.getMinutes())}`;
}

/** Why there is no question to show: a title, and what can be done about it. */
export function emptyText({ search, filter, me }) {
    if (search) return [t("fcNoMatch", { q: search })];
    if (filter.un) return [t("fcAllAnswered")];
    if (filter.mine) return [t("fcNoMyQuestions"), me.can_post && t("fcNoMyQuestionsHere")];
    if (filter.cat) return [t("fcNoneInFilter")];
    return [t("fcEmptyTitle"), t(me.is_teacher ? "fcEmptyTeacher" : "fcEmptyStudent")];
}

/** Whether a document says nothing. A picture says something. */
export const isEmptyDocument = (operations) =>
    operations.every(({ insert }) => typeof insert === "string") &&
    !operations
        .map(({ insert }) => insert)
        .join("")
        .trim();

/** Of the text's width in percent, as pictures in forums can have it. */
export const pictureWidth = (share) => Math.min(100, Math.max(10, Math.round((share * 100) / 5) * 5));
