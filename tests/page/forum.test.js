import assert from "node:assert/strict";
import { after, test } from "node:test";
import { Forum } from "../../app/player/page/forum/forum.js";
import {
    addsToOwn,
    emptyText,
    initials,
    isEditable,
    isEmptyDocument,
    isLong,
    momentText,
    pictureWidth,
} from "../../app/player/page/forum/rules.js";
import { useTexts } from "../../app/player/page/texts.js";
import { openPage } from "./openpage.js";

const own = { mine: true };
const other = { mine: false };
const hidden = { mine: false, deleted: true };

test("What the forum decides by itself", () => {
    useTexts({ dateLocale: "es-AR", fcNoMatch: "{q}" });
    const now = Date.parse("2026-05-04T12:00:00Z");
    const me = { can_post: true };
    const filter = { cat: "", un: false, mine: false };
    const cases = [
        [addsToOwn, [{ q: own, replies: [] }], true],
        [addsToOwn, [{ q: own, replies: [own, hidden] }], true],
        [addsToOwn, [{ q: own, replies: [own, other] }], false],
        [addsToOwn, [{ q: other, replies: [own] }], false],

        [isEditable, [{}, now], false],
        [isEditable, [{ can_edit: true }, now], true],
        [isEditable, [{ can_edit: true, edit_until: "soon" }, now], true],
        [isEditable, [{ can_edit: true, edit_until: "2026-05-04T12:00:01Z" }, now], true],
        [isEditable, [{ can_edit: true, edit_until: "2026-05-04T11:59:59Z" }, now], false],
        [isEditable, [{ can_edit: true, deleted: true }, now], false],

        [isLong, [{ body: "x".repeat(180), files: [] }], false],
        [isLong, [{ body: "x".repeat(181) }], true],
        [isLong, [{ body: "x", html: "<p>x</p>" }], true],
        [isLong, [{ body: "x", files: [{}] }], true],

        [initials, [" ana  maría ruiz "], "AR"],
        [initials, ["élida"], "É"],
        [initials, [""], "?"],
        [momentText, ["2026-05-04T09:05:00"], "04/05/2026 09:05"],
        [momentText, [null], ""],
        [momentText, ["soon"], ""],

        [isEmptyDocument, [[{ insert: " \n" }]], true],
        [isEmptyDocument, [[{ insert: { forum_local_image: { slot: 1 } } }, { insert: "\n" }]], false],
        [pictureWidth, [0.93], 95],
        [pictureWidth, [0.02], 10],
        [pictureWidth, [1.4], 100],

        [emptyText, [{ me, filter: { ...filter, un: true }, search: "techo" }], ["techo"]],
        [emptyText, [{ me, filter: { ...filter, mine: true } }], ["fcNoMyQuestions", "fcNoMyQuestionsHere"]],
        [emptyText, [{ me: {}, filter: { ...filter, mine: true } }], ["fcNoMyQuestions", undefined]],
        [emptyText, [{ me: { is_teacher: true }, filter }], ["fcEmptyTitle", "fcEmptyTeacher"]],
    ];
    for (const [decide, given, expected] of cases) assert.deepEqual(decide(...given), expected, `${decide.name} ${JSON.stringify(given)}`);
});

/** A forum without a page, which has read the given questions. */
function openForum(questions = []) {
    const sent = [];
    const returned = [];
    globalThis.window = { chrome: { webview: { postMessage: (message) => sent.push(message) } } };
    useTexts({});
    const forum = new Forum("c", { changed() {}, sent() {}, returned: (_, messages, why) => returned.push(why, ...messages) });
    const last = () => JSON.parse(decodeURIComponent(sent.at(-1).course_name));
    const settle = () => new Promise((resolve) => setImmediate(resolve));
    const show = (all) => forum.onFeed({ load: forum.lastLoad, data: { questions: structuredClone(all) } });
    after(() => clearTimeout(forum.limit));
    forum.load();
    show(questions);
    const actions = () => sent.splice(0).map(({ action }) => action);
    actions();
    return { forum, returned, last, settle, show, actions };
}
const topic = (id, q, ...replies) => ({ id, q: { id: `${id}q`, ...q }, replies });

test("Messages to one place go one after the other, and come back together", async () => {
    const { forum, returned, last, settle, actions } = openForum([topic("t")]);
    forum.post("", { body: "uno" });
    forum.post("", { body: "dos" });
    forum.post("t", { body: "aparte" });
    assert.deepEqual(actions(), ["forum_ask2", "forum_reply2"]);
    forum.onDone({ what: "ask", key: forum.lastNumber - 1 });
    await settle();
    assert.equal(last().body, "dos");
    forum.post("", { body: "tres" });
    forum.onError({ stage: "ask", key: last().key, message: "Sin conexión" });
    await settle();
    assert.deepEqual(
        returned.map((each) => each.content?.body ?? each),
        ["Sin conexión", "dos", "tres"],
    );
    assert.deepEqual(
        forum.outgoing.map(({ content }) => content.body),
        ["uno", "aparte"],
        "the first one is there, but not yet in what was read",
    );
});

test("One's own message is shown once while its files are on their way", async () => {
    const { forum, last, settle, show } = openForum([topic("t", { mine: true })]);
    const ids = () => forum.data.questions.flatMap(({ id, replies }) => [id, ...replies.map((reply) => reply.id)]);
    forum.post("t", { body: "mío" });
    const { key } = last();
    const now = [topic("t", { mine: true }, { id: "r1", mine: true }, { id: "r2" }), topic("u", { mine: true })];
    show(now);
    assert.deepEqual(ids(), ["t", "r2", "u"]);
    forum.onDone({ what: "reply", key });
    await settle();
    show(now);
    assert.deepEqual(ids(), ["t", "r1", "r2", "u"]);
    assert.deepEqual(forum.outgoing, []);
});

test("Only the last reading counts, and nothing that changes meanwhile is missed", () => {
    const { forum, actions } = openForum();
    forum.load();
    forum.load();
    forum.onFeed({ load: forum.lastLoad - 1, data: { questions: [topic("old")] } });
    forum.onError({ stage: "load", load: forum.lastLoad - 1 });
    assert.equal(forum.isLoading, true);
    forum.onChanged();
    forum.onChanged();
    assert.equal(actions().length, 2);
    forum.onFeed({ load: forum.lastLoad, data: { questions: [] } });
    assert.equal(actions().length, 1);
    forum.endLoad();
});

test("An upload takes as long as it takes, the small things don't", async (context) => {
    const { forum, returned, settle } = openForum();
    context.mock.timers.enable({ apis: ["setTimeout"] });
    forum.post("", { body: "con un video" });
    const resolving = forum.act("resolve", "forum_resolve", "t", "1");
    assert.equal(await forum.act("resolve", "forum_resolve", "t", "1"), false);
    context.mock.timers.tick(180_000);
    await assert.rejects(resolving, { message: "pwServerNoResponse" });
    await settle();
    assert.equal(forum.outgoing.length, 1);
    assert.deepEqual(returned, []);
});

test("What others write in the forum stays a text", async () => {
    const page = await openPage();
    page.press("[data-pane=forum]");
    const { load } = JSON.parse(decodeURIComponent(page.sent().at(-1).split(" ").at(-1)));
    const nasty = '<img src=x onerror="alert(1)">';
    const html = '<p onclick="alert(1)"><a href="javascript:alert(1)">x</a></p><iframe src="https://example.org"></iframe>';
    const post = { name: nasty, avatar: "javascript:alert(1)", body: nasty, files: [{ id: "f", name: nasty, size: 1 }] };
    page.receive("forum_feed", {
        load,
        data: {
            forum: { id: "f" },
            me: { can_post: true, is_teacher: true },
            stats: {},
            categories: [{ id: "c", name: nasty, count: 1 }],
            questions: [{ ...topic("t", post, { id: "r", ...post, html }), category: nasty }],
        },
    });
    page.press("[data-keep=fold-t]");
    assert.equal(page.text("#pane-forum .said"), nasty);
    assert.equal(page.document.querySelectorAll("#pane-forum :is(img, iframe, [onclick], [onerror], a)").length, 0);
});

test("An empty place to write grows for its text, not away from a button that is being pressed", async () => {
    const page = await openPage();
    page.press("[data-pane=forum]");
    const composer = page.document.querySelector("#pane-forum > .composer");
    composer.querySelector(".icon-button").focus();
    assert.equal(composer.classList.contains("is-open"), false);
    composer.querySelector("textarea").focus();
    assert.equal(composer.classList.contains("is-open"), true);
    composer.querySelector(".icon-button").focus();
    assert.equal(composer.classList.contains("is-open"), true);
});

const feed = (page, questions, me = {}, categories = []) => {
    const { load } = JSON.parse(decodeURIComponent(page.sent().at(-1).split(" ").at(-1)));
    const data = { forum: { id: "f" }, me: { can_post: true, ...me }, stats: {}, categories, questions };
    page.receive("forum_feed", { load, data });
};

test("A menu keeps the keys to itself, also when the mouse has opened it", async () => {
    const page = await openPage();
    const { document } = page;
    const { KeyboardEvent, MouseEvent } = document.defaultView;
    const press = (key) => {
        const event = new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true });
        document.activeElement.dispatchEvent(event);
        return event;
    };
    page.press("[data-pane=forum]");
    feed(page, [topic("t", { id: "q", body: "¿?" })], { is_teacher: true });
    document.querySelector("#pane-forum button.tag").dispatchEvent(new MouseEvent("click", { detail: 1, bubbles: true }));
    press("ArrowDown");
    assert.equal(document.activeElement, document.querySelector(".menu button"));
    document.querySelector(".menu input").focus();
    assert.equal(press(" ").defaultPrevented, false, "a space in a new category's name");
});

test("A question goes under the category that was chosen for it, and the next one doesn't", async () => {
    const page = await openPage();
    page.press("[data-pane=forum]");
    feed(page, [], {}, [{ id: "c", name: "Obra" }]);
    page.press("#pane-forum .tools .tag");
    page.press(".menu button:nth-child(2)");
    assert.equal(page.document.querySelector(".menu"), null);
    page.document.querySelector("#pane-forum textarea").value = "¿?";
    page.press("#pane-forum .tools .filled");
    assert.equal(JSON.parse(decodeURIComponent(page.sent().at(-1).split(" ").at(-1))).category_id, "c");
    assert.equal(page.document.querySelector("#pane-forum .tools .tag").textContent, "General");
});

test("A change that wasn't saved is there again in the next window", async () => {
    const page = await openPage({ forum_drafts: { "edit-q": { body: "Cambiado" }, "edit-gone": { body: "x" } } });
    page.press("[data-pane=forum]");
    feed(page, [topic("t", { id: "q", body: "Antes", mine: true, can_edit: true })]);
    assert.equal(page.document.querySelector(".topic textarea").value, "Cambiado");
    Object.defineProperty(page.document, "hidden", { value: true });
    page.document.dispatchEvent(new page.document.defaultView.Event("visibilitychange"));
    const kept = JSON.parse(decodeURIComponent(page.sent().at(-1).split(" ").at(-1)));
    assert.deepEqual(kept, { ask: null, "edit-q": { body: "Cambiado" } });
});

for (const [what, questions] of [
    ["deleted", [topic("t", { id: "q", body: "¿?", deleted: true })]],
    ["gone", []],
]) {
    test(`Whoever answers a question learns that it is ${what}`, async () => {
        const page = await openPage();
        page.press("[data-pane=forum]");
        feed(page, [topic("t", { id: "q", body: "¿?" })]);
        page.press("[data-keep=reply-t]");
        const writing = page.document.querySelector(".topic textarea");
        writing.value = "Una respuesta";
        writing.dispatchEvent(new page.document.defaultView.Event("input", { bubbles: true }));
        page.receive("forum_changed", {});
        feed(page, questions);
        const composer = page.document.querySelector("#pane-forum .composer");
        assert.match(composer.querySelector("[role=alert]").textContent, /cerró/);
        assert.equal(composer.querySelector("textarea").value, "Una respuesta");
        assert.ok(composer.querySelector(".filled").hidden);
    });
}
