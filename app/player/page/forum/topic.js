import { el, icon, iconButton, keep, Pieces, picture } from "../dom.js";
import { loadImagesInSight } from "../images.js";
import { closeMenu, toggleMenu } from "../menu.js";
import { richText } from "../richtext.js";
import { FileList } from "../steps/files.js";
import { t } from "../texts.js";
import { addsToOwn, initials, isEditable, isLong, momentText } from "./rules.js";

/** A question with its replies. */
export class TopicCard {
    constructor(pane) {
        this.pane = pane;
        this.element = el("article.topic");
        this.pieces = new Pieces();
    }

    draw(topic) {
        const { pane, pieces } = this;
        const { id, q, replies, closed, resolved, can_resolve, can_reopen } = topic;
        const { is_teacher, can_post } = pane.forum.data.me;
        const composer = pane.composers.get(`reply-${id}`);
        const addsInfo = addsToOwn(topic);
        composer?.name(t(addsInfo ? "fcAddInfoHint" : "fcReplyHint"), t(addsInfo ? "fcAddInfo" : "fcReply"));
        const isDeleting = pane.deleting === id;
        const editorOf = (post) => pane.composers.get(`edit-${post.id}`);
        const isOpen = pane.opened.has(id) || isDeleting || [q, ...replies].some(editorOf);
        const draw = (post, about) => {
            const editor = editorOf(post);
            // It stays as it is while it is being edited.
            if (editor) return pieces.get(`edit-${post.id}`, () => this.message({ post, about, isOpen, editor }));
            return pieces.get(post.id, (facts) => this.message(facts), { post, about, isOpen, is_teacher });
        };
        const about = {
            topicId: id,
            resolved,
            isLong: isLong(q),
            category: topic.category,
            category_id: topic.category_id,
            canFile: is_teacher || !!q.mine,
            canDelete: topic.can_delete && !isDeleting,
        };

        pieces.begin();
        keep(this.element, [
            draw(q, about),
            ...(isOpen ? replies.map((post) => draw(post)) : []),
            ...pane.forum.outgoing.filter(({ place }) => place === id).map(({ element }) => element),
            composer?.element,
            isDeleting && pieces.get("confirm", (facts) => this.confirmation(facts), { id, isBusy: pane.forum.requests.has("delete") }),
            pieces.get("actions", (facts) => this.actions(facts), {
                id,
                isOpen,
                canFold: replies.length > 0 || isLong(q),
                count: replies.length,
                note: resolved ? "fcResolvedNote" : closed ? "fcClosed" : "",
                reply: !composer && can_post && !closed && !q.deleted && (addsInfo ? "fcAddInfo" : "fcReply"),
                can_resolve: can_resolve && !q.deleted,
                can_reopen,
            }),
        ]);
    }

    message({ post, isOpen, is_teacher, about, editor }) {
        const { id, name, avatar, teacher, mine, deleted, created_at } = post;
        const author = mine ? t("fcYou") : name || t("pwUserFallback");
        return el(
            `div.post${teacher ? ".by-teacher" : ""}${about && !isOpen ? `.is-folded${about.isLong ? ".is-long" : ""}` : ""}`,
            {},
            el("span.avatar", { "aria-hidden": "true" }, initials(name), picture(avatar, "")),
            el(
                "div",
                {},
                el(
                    "header",
                    {},
                    el("strong", {}, author),
                    teacher && el("span.tag", {}, t("fcInstructor")),
                    el("small", {}, momentText(created_at)),
                    el("span.space"),
                    about?.resolved && el("span.tag.done", {}, icon("check"), t("fcResolved")),
                    about && this.category(about),
                    !editor && this.more(id, this.entries(post, is_teacher, about)),
                ),
                editor ? editor.element : deleted ? this.hidden(post) : this.body(post),
                !editor && !deleted && (isOpen || !about) && this.files(post),
            ),
        );
    }

    hidden({ body }) {
        return el("div", {}, el("em.hint", {}, t("fcHidden")), body && el("p.plain.struck", {}, body));
    }

    body({ html, body }) {
        const text = html ? richText(html, loadImagesInSight) : el("p.plain", {}, body);
        return el(`div.said${text.querySelector(".tvlo-img, .tvlo-video-embed") ? ".has-picture" : ""}`, {}, text);
    }

    files({ files }) {
        if (!files?.length) return null;
        const pictures = files.filter(({ image }) => image);
        const others = files.filter(({ image }) => !image);
        const place = el(
            "div.sent-files",
            {},
            ...pictures.map(({ id, name }) => el("div.tvlo-img", { "data-file-id": id, title: name }, placeholder())),
        );
        if (others.length) place.append(new FileList({ files: others }).element);
        loadImagesInSight(place);
        return place;
    }

    category({ topicId, category, category_id, canFile }) {
        const name = category || t("fcGeneral");
        if (!canFile) return category && el("span.tag", {}, name);
        const open = (event) => toggleMenu(event, t("fcCategory"), this.pane.categoryMenu(topicId, category_id ?? ""));
        return el("button.tag", { title: t("fcCategory"), "aria-haspopup": "menu", onclick: open }, name, icon("chevron-down"));
    }

    /** What can be done with a message: [text, what to do, whether it is grave]. */
    entries(post, isTeacher, about) {
        const { pane } = this;
        const hide = post.deleted ? ["fcUnhide", "0"] : ["fcHide", "1"];
        return [
            isEditable(post) && ["fcEdit", () => pane.edit(post)],
            isTeacher && [hide[0], () => pane.act("mod", "forum_moderate", post.id, hide[1])],
            about?.canDelete && ["fcDeleteQuestion", () => pane.askToDelete(about.topicId), true],
        ].filter(Boolean);
    }

    more(id, entries) {
        if (!entries.length) return null;
        const item = ([label, act, isGrave]) => {
            const onclick = () => {
                closeMenu();
                act();
            };
            return el(`button${isGrave ? ".grave" : ""}`, { role: "menuitem", onclick }, t(label));
        };
        const button = iconButton("ellipsis", t("fcMore"), (event) => toggleMenu(event, t("fcMore"), entries.map(item)));
        button.setAttribute("aria-haspopup", "menu");
        button.dataset.keep = `edit-${id}`;
        return button;
    }

    confirmation({ id, isBusy }) {
        const { pane } = this;
        return el(
            "div.confirm",
            { role: "alertdialog", "aria-label": t("fcDeleteConfirm") },
            el("p", {}, t("fcDeleteConfirm")),
            el("button.quiet", { disabled: isBusy, onclick: () => pane.askToDelete("") }, t("fcCancel")),
            el("button.filled.grave", { disabled: isBusy, onclick: () => pane.deleteQuestion(id) }, t("fcDeleteQuestion")),
        );
    }

    actions({ id, isOpen, canFold, count, note, reply, can_resolve, can_reopen }) {
        const { pane } = this;
        const resolve = (isResolved) => () => pane.act("resolve", "forum_resolve", id, isResolved);
        const more = count === 1 ? t("fcSeeOneReply") : count ? t("fcSeeMoreReplies", { n: count }) : t("fcSeeMore");
        const button = (name, label, onclick, sign) =>
            el("button.quiet", { "data-keep": `${name}-${id}`, onclick }, sign && icon(sign), label);
        return el(
            "footer.row",
            {},
            canFold && button("fold", isOpen ? t("fcSeeLess") : more, () => pane.fold(id, isOpen), isOpen ? "chevron-up" : "chevron-down"),
            reply && button("reply", t(reply), () => pane.reply(id), "reply"),
            can_resolve && button("resolve", t("fcMarkResolved"), resolve("1"), "check"),
            can_reopen && button("resolve", t("fcReopen"), resolve("0"), "rotate-ccw"),
            note && el("span.hint", {}, t(note)),
        );
    }
}

const placeholder = () => el("div.tvlo-img-ph", {}, t("pwLoadingImage"));

/** A message on its way to the forum. */
export function outgoingMessage({ shown, files }) {
    return el(
        "div.post.is-outgoing",
        {},
        el("span.avatar", {}, icon("loader-circle")),
        el(
            "div",
            {},
            el("header", {}, el("strong", {}, t("fcYou")), el("small", {}, t("pwPublishing"))),
            el("div.said", {}, shown),
            ...files.map(({ name }) => el("p.hint", {}, icon("paperclip"), " ", name)),
        ),
    );
}
