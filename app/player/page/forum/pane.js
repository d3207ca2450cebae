import { banner, el, icon, iconButton, keep, Pieces } from "../dom.js";
import { closeMenu, toggleMenu } from "../menu.js";
import { on, send } from "../program.js";
import { t } from "../texts.js";
import { Composer } from "./composer.js";
import { Forum } from "./forum.js";
import { emptyText } from "./rules.js";
import { outgoingMessage, TopicCard } from "./topic.js";

const TYPING = 400;
const KEEPING = 500;

const alert = (kind, text, button) => el("div", { role: "alert" }, banner(kind, text, button));

/** The forum's tab: the questions of the course as a conversation, and a place to ask. */
export class ForumPane {
    /** `drafts` is what was being written when the last window closed, by the places. */
    constructor(element, course, drafts) {
        this.element = element;
        this.forum = new Forum(course.id, {
            changed: () => this.draw(),
            sent: ({ what, id, notice }) => {
                if (what === "ask") this.opened.add(id);
                this.say(notice); // also in place of why it failed before
            },
            returned: (place, messages, reason) => this.takeBack(place, messages, reason),
        });
        this.pieces = new Pieces();
        this.cards = new Map();
        /** The places to write, by name: "ask", "reply-" and a question, "edit-" and a message. */
        this.composers = new Map();
        this.opened = new Set();
        this.deleting = "";
        this.makeTop(course.name);
        this.list = el("div.topics");
        this.scroller = el("div.conversation", {}, this.list);
        this.stayInPlace();
        /** What the next question is filed under. */
        this.category = "";
        const choose = (id) => {
            this.setCategory(id);
            closeMenu();
        };
        const offer = (event) => toggleMenu(event, t("fcCategory"), this.categoryItems(this.category, choose));
        this.categoryButton = el("button.tag", { title: t("fcCategory"), "aria-haspopup": "menu", onclick: offer });
        this.guide = el("p.hint.guide");
        this.write("ask", {
            start: drafts.ask,
            growsUp: true,
            head: this.guide,
            extra: this.categoryButton,
            submit: () => this.ask(),
        }).name(t("fcAskHint"), t("fcSend"));

        for (const [place, start] of Object.entries(drafts)) if (place.startsWith("reply-")) this.writeReply(place.slice(6), start);
        /** Changed messages that weren't saved, until the forum is there. */
        this.begunEdits = Object.entries(drafts).filter(([place]) => place.startsWith("edit-"));
        // What changed since, also when the window closes.
        document.addEventListener("visibilitychange", () => document.hidden && this.keepDrafts());

        on("forum_feed", (message) => this.forum.onFeed(message));
        on("forum_done", (message) => this.forum.onDone(message));
        on("forum_error", (message) => this.forum.onError(message));
        on("forum_changed", () => this.forum.onChanged());
        this.forum.load();
    }

    makeTop(name) {
        this.counts = el("small");
        this.chips = el("div.row.chips");
        this.field = el("input", {
            type: "search",
            maxlength: 100,
            placeholder: t("fcSearchHint"),
            "aria-label": t("fcSearchHint"),
            oninput: () => {
                clearTimeout(this.typing);
                this.typing = setTimeout(() => this.find(), TYPING);
            },
            onkeydown: ({ key }) => {
                if (key === "Enter") this.find();
                if (key === "Escape") this.toggleSearch();
            },
        });
        this.searchRow = el("label.search", { hidden: true }, icon("search"), this.field);
        this.searchButton = iconButton("search", t("pwSearch"), () => this.toggleSearch());
        this.refreshButton = iconButton("refresh-cw", t("fcRefresh"), () => this.forum.load());
        const title = el("div.name", {}, el("h1", {}, name), this.counts);
        this.top = el("header", {}, title, this.searchButton, this.refreshButton, this.searchRow, this.chips);
    }

    toggleSearch(isOpen = this.searchRow.hidden) {
        this.searchRow.hidden = !isOpen;
        this.searchButton.setAttribute("aria-pressed", String(isOpen));
        if (isOpen) return this.field.focus();
        this.field.value = "";
        this.find();
    }

    /** Shows what matches the search and the filter. */
    find(filter = this.forum.filter) {
        const { forum, field } = this;
        clearTimeout(this.typing);
        const search = field.value.trim();
        if (search === forum.search && filter === forum.filter) return;
        Object.assign(forum, { filter, search });
        this.isAtEnd = true;
        this.isOtherView = true;
        forum.load();
    }

    /** Keeps the newest in sight while the list grows, or what is being written, until the student looks at something else. */
    stayInPlace() {
        const { scroller, list } = this;
        this.isAtEnd = true;
        let before = 0;
        scroller.addEventListener("scroll", () => {
            const end = scroller.scrollHeight - scroller.clientHeight;
            // While the list itself changes, such as by a picture that has come, nobody has left its end.
            this.isAtEnd = end - scroller.scrollTop < 8 || (this.isAtEnd && end !== before);
            before = end;
        });
        scroller.addEventListener("wheel", () => {
            this.written = null;
        });
        const observer = new ResizeObserver(() => {
            if (this.written?.contains(document.activeElement)) this.written.scrollIntoView({ block: "nearest" });
            else if (this.isAtEnd) scroller.scrollTop = scroller.scrollHeight;
        });
        observer.observe(list);
        observer.observe(scroller);
    }

    draw() {
        const { forum, pieces } = this;
        const { data } = forum;
        if (data) this.endReplies(data.questions);
        const trouble = forum.failure || (data?.lacks_files && t("pwFilesLoadErrorShort"));
        const focused = document.activeElement;
        pieces.begin();
        if (data && !data.forum) {
            const reason = data.reason === "no_access" ? "fcNoAccess" : "fcDisabled";
            return keep(this.element, [pieces.get("off", () => banner("info", t(reason)), reason)]);
        }
        this.refreshButton.setAttribute("aria-busy", String(forum.isLoading));
        keep(this.element, [
            this.top,
            trouble && pieces.get("trouble", (text) => alert("error", text, this.retryButton()), trouble),
            this.said && pieces.get("said", (text) => alert("warning", text, this.closeButton()), this.said),
            this.scroller,
            data?.me.can_post === false ? pieces.get("mute", () => banner("info", t("fcDisabled")), 0) : this.composers.get("ask").element,
        ]);
        if (data) this.goOnEditing(data);
        if (data) this.drawFeed(data);
        else keep(this.list, trouble ? [] : [0, 1, 2].map((i) => pieces.get(`waiting${i}`, () => el("div.skeleton"), i)));
        // What had the keyboard has been drawn anew.
        if (!focused.isConnected && focused.dataset.keep) document.querySelector(`[data-keep="${focused.dataset.keep}"]`)?.focus();
    }

    retryButton() {
        return el("button.tonal", { onclick: () => this.forum.load() }, icon("refresh-cw"), t("fcRetry"));
    }
    closeButton() {
        return iconButton("x", t("fcClose"), () => this.say(""));
    }

    drawFeed({ me, stats, categories, questions }) {
        const { forum, pieces } = this;
        const unanswered = me.is_teacher && stats.unanswered > 0 && t("fcNUnanswered", { n: stats.unanswered });
        this.counts.textContent = [t("fcNQuestions", { n: stats.questions ?? 0 }), unanswered].filter(Boolean).join(" · ");
        this.drawChips(me, stats, categories);
        this.setCategory(this.category);
        this.composers.get("ask").name(t(me.is_teacher ? "fcPostHint" : "fcAskHint"), t("fcSend"));
        const [kind, tip] = me.is_teacher ? ["fcNewPost", "fcReplyTip"] : ["fcNewQuestion", "fcFollowUpTip"];
        this.guide.replaceChildren(el("strong", {}, t(kind)), ` · ${t(tip)}`);

        const cards = questions.map((topic) => {
            let card = this.cards.get(topic.id);
            if (!card) {
                card = new TopicCard(this);
                card.element.classList.toggle("is-new", this.wasDrawn && !this.isOtherView && !this.opened.has(topic.id));
                this.cards.set(topic.id, card);
            }
            card.draw(topic);
            return card.element;
        });
        this.wasDrawn = true;
        if (!forum.isLoading) this.isOtherView = false;
        const outgoing = forum.outgoing.filter(({ place }) => !place).map(({ element }) => element);
        const withoutCard = [...this.composers.values()].filter(
            ({ isClosed, element }) => isClosed && !cards.some((card) => card.contains(element)),
        );
        const empty = !cards.length && !outgoing.length && emptyText({ search: forum.search, filter: forum.filter, me });
        keep(this.list, [
            ...cards,
            ...withoutCard.map(({ element }) => element),
            ...outgoing,
            empty && pieces.get("empty", ([title, more]) => el("div.none", {}, el("h2", {}, title), more && el("p", {}, more)), empty),
        ]);
    }

    drawChips(me, stats, categories) {
        const { filter } = this.forum;
        const all = { cat: "", un: false, mine: false };
        const chip = (name, label, count, wanted) => {
            const isOn = JSON.stringify(wanted) === JSON.stringify(filter);
            const make = () =>
                el(
                    "button.chip",
                    { "aria-pressed": String(isOn), "data-keep": `chip-${name}`, onclick: () => this.find(wanted) },
                    label,
                    count > 0 && el("small", {}, count),
                );
            return this.pieces.get(`chip-${name}`, make, [label, count, isOn]);
        };
        keep(this.chips, [
            chip("mine", t("fcMyQuestions"), 0, { ...all, mine: true }),
            chip("all", t("pwForumAllCats"), 0, all),
            ...categories.map(({ id, name, count }) => chip(id, name, count, { ...all, cat: id })),
            me.is_teacher && chip("unanswered", t("fcUnanswered"), stats.unanswered, { ...all, un: true }),
        ]);
    }

    setCategory(id) {
        const categories = this.forum.data?.categories ?? [];
        const chosen = categories.find((category) => category.id === id);
        this.category = chosen?.id ?? "";
        this.categoryButton.hidden = !categories.length;
        this.categoryButton.replaceChildren(el("span", {}, chosen?.name ?? t("fcGeneral")), icon("chevron-down"));
    }

    categoryItems(current, choose) {
        const item = ({ id, name }) => {
            const onclick = () => choose(id);
            return el("button", { role: "menuitemradio", "aria-checked": String(id === current), onclick }, icon("check"), name);
        };
        return [{ id: "", name: t("fcGeneral") }, ...this.forum.data.categories].map(item);
    }

    say(text) {
        this.said = text;
        this.draw();
    }

    async act(what, action, id, more) {
        this.said = "";
        try {
            await this.forum.act(what, action, id, more);
        } catch (error) {
            this.say(error.message);
        }
    }

    fold(id, isOpen) {
        this.isAtEnd = false;
        if (isOpen) this.opened.delete(id);
        else this.opened.add(id);
        this.closeEmptyReplies();
        this.draw();
    }

    askToDelete(id) {
        this.deleting = id;
        this.draw();
        this.list.querySelector(".confirm button")?.focus();
    }

    async deleteQuestion(id) {
        await this.act("delete", "forum_delete", id);
        this.askToDelete("");
    }

    /** What a menu offers for the category of a question. */
    categoryMenu(topicId, current) {
        const { forum } = this;
        const {
            me,
            forum: { id: forumId },
        } = forum.data;
        const message = el("p.message", { role: "alert" });
        const file = async (action, more) => {
            try {
                if (await forum.act("cat", action, topicId, more)) closeMenu();
            } catch (error) {
                message.textContent = error.message;
            }
        };
        const name = el("input.field", { maxlength: 40, placeholder: t("fcCategoryNameHint"), "aria-label": t("fcNewCategory") });
        const create = (event) => {
            event.preventDefault();
            if (name.value.trim().length >= 2) file("forum_new_cat", { forum_id: forumId, name: name.value.trim() });
        };
        return [
            ...this.categoryItems(current, (id) => file("forum_set_cat", id)),
            me.is_teacher && el("form.row", { onsubmit: create }, name, el("button.tonal", { onclick: create }, t("fcCreate"))),
            message,
        ].filter(Boolean);
    }

    write(name, options) {
        const composer = new Composer({ place: name, changed: () => this.keepSoon(), ...options });
        this.composers.set(name, composer);
        return composer;
    }

    stopWriting(name) {
        this.composers.get(name)?.close();
        this.composers.delete(name);
        this.keepSoon();
    }

    /** Gives the keyboard back to the button that began it. */
    leave(name) {
        const hadFocus = this.composers.get(name).element.contains(document.activeElement);
        this.stopWriting(name);
        this.draw();
        if (hadFocus) document.querySelector(`[data-keep="${name}"]`)?.focus();
    }

    closeEmptyReplies() {
        for (const [name, composer] of this.composers) if (name.startsWith("reply-") && composer.isEmpty()) this.stopWriting(name);
    }

    ask() {
        this.post("", { category_id: this.category });
        this.setCategory("");
        this.composers.get("ask").focus();
        // The new question is shown whatever was looked for before.
        const { cat, un, mine } = this.forum.filter;
        if (cat || un) this.find({ cat: "", un: false, mine });
        this.toggleSearch(false);
    }

    /** While somebody writes, not only behind it: the page may have no time left when its window closes. */
    keepSoon() {
        this.keeping ??= setTimeout(() => this.keepDrafts(), KEEPING);
    }

    keepDrafts() {
        clearTimeout(this.keeping);
        this.keeping = null;
        const written = [...this.composers].filter(([name, { isChanged }]) => isChanged || !name.startsWith("edit-"));
        const drafts = [...this.begunEdits, ...written.map(([name, composer]) => [name, composer.text()])];
        send("forum_drafts", this.forum.courseId, encodeURIComponent(JSON.stringify(Object.fromEntries(drafts))));
    }

    writeReply(id, start) {
        const name = `reply-${id}`;
        const submit = () => {
            this.post(id, {});
            this.leave(name);
        };
        this.opened.add(id);
        return this.write(name, { start, cancel: () => this.leave(name), submit });
    }

    reply(id) {
        this.isAtEnd = false;
        this.opened.add(id);
        this.closeEmptyReplies();
        const composer = this.composers.get(`reply-${id}`) ?? this.writeReply(id);
        this.show(composer);
        return composer;
    }

    /** To questions that were closed or deleted meanwhile. What was written for them stays. */
    endReplies(questions) {
        const { filter, search } = this.forum;
        const showsAll = !search && !filter.cat && !filter.un && !filter.mine && !this.isOtherView;
        for (const [name, composer] of this.composers) {
            if (!name.startsWith("reply-")) continue;
            const topic = questions.find(({ id }) => name === `reply-${id}`);
            const isClosed = topic ? topic.closed || topic.q.deleted : showsAll;
            if (isClosed && composer.isEmpty()) this.stopWriting(name);
            else composer.setClosed(!!isClosed);
        }
    }

    post(place, more) {
        const draft = this.composers.get(place ? `reply-${place}` : "ask").take();
        this.keepDrafts(); // or it would be there again, although it was sent
        const message = outgoingMessage(draft);
        const content = { ...draft.text, ...more, files: draft.files.map(({ slot }) => slot) };
        this.isAtEnd ||= !place;
        this.forum.post(place, content, { draft, element: place ? message : el("article.topic", {}, message) });
    }

    /** What could not be sent goes back to where it was written. */
    takeBack(place, messages, reason) {
        const composer = this.composers.get(place ? `reply-${place}` : "ask") ?? this.writeReply(place);
        for (const { draft } of [...messages].reverse()) composer.takeBack(draft);
        if (!place) this.setCategory(this.category || messages[0].content.category_id);
        // Whoever writes something else by now keeps the keyboard.
        else if (!document.activeElement.matches("input, textarea, .ql-editor")) this.reply(place);
        composer.say(reason);
        if (!composer.element.isConnected) this.say(reason);
    }

    /** Opens what was being changed when the last window closed, where the message is still there. */
    goOnEditing({ questions }) {
        const posts = questions.flatMap(({ q, replies }) => [q, ...replies]);
        for (const [name, start] of this.begunEdits.splice(0)) {
            const post = posts.find(({ id }) => name === `edit-${id}`);
            if (post) this.writeEdit(post, start).isChanged = true;
        }
    }

    edit(post) {
        this.show(this.writeEdit(post, { ops: post.delta, body: post.body }));
    }

    writeEdit(post, start) {
        const name = `edit-${post.id}`;
        const submit = async (text) => {
            composer.setBusy(true);
            try {
                const { notice } = await this.forum.publish("forum_edit", post.id, text);
                this.leave(name);
                this.say(notice);
            } catch (error) {
                composer.setBusy(false);
                composer.say(error.message);
            }
        };
        const changed = () => {
            composer.isChanged = true;
            this.keepSoon();
        };
        const composer = this.write(name, { start, changed, takesFiles: false, cancel: () => this.leave(name), submit });
        composer.name(t("fcEdit"), t("fcSave"));
        return composer;
    }

    show(composer) {
        this.draw();
        composer.focus();
        this.written = composer.element;
        this.written.scrollIntoView({ block: "nearest" });
    }
}
