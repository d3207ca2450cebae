import assert from "node:assert/strict";
import { test } from "node:test";
import { openPage, read } from "./openpage.js";

const chapters = (steps, done = []) => [
    { title: "M", steps: steps.map((step, i) => ({ step_id: `s${i}`, title: `Paso ${i}`, ...step })), completed_step_ids: done },
];
const video = (id) => ({ type: "video", video_id: id, server_status: "ready", manifest_deferred: true });
const url = (token) => `https://cdn.test/bcdn_token=${token}/v/playlist.m3u8`;

test("Every text and every drawing of the page exists", async () => {
    const page = await openPage();
    const icons = read("../../app/player/page/icons.txt").trim().split("\n");
    const check = (place) => {
        assert.doesNotMatch(page.document.body.innerHTML, /(>|title="|aria-label="|placeholder=")(pw|iv|fc|st)[A-Z]\w+/, place);
        for (const use of page.document.querySelectorAll("use"))
            assert.ok(icons.includes(use.getAttribute("href").slice(6)), use.getAttribute("href"));
    };
    for (const step of page.document.querySelectorAll(".step")) {
        step.click();
        check(step.textContent);
    }
    for (const tab of page.document.querySelectorAll("[role=tab]")) {
        tab.click();
        check(tab.textContent);
    }
    assert.deepEqual(
        page.sent().filter((message) => message.startsWith("js_error")),
        [],
    );
});

test("What people have written stays a text", async () => {
    const nasty = '</script><img src=x onerror="alert(1)">';
    const page = await openPage({
        course_name: nasty,
        initial_step: 0,
        instructor: { name: nasty, title: nasty, avatar_url: "http://example.org/a.png" },
        course_links: [{ title: nasty, url: "javascript:alert(1)" }],
        accreditations: [{ kind: nasty, company: nasty, url: "file:///etc/passwd" }],
        chapters: chapters([
            {
                type: "article",
                title: nasty,
                article_html: '<p onclick="alert(1)"><a href="mailto:a@b.c">x</a></p><iframe src="https://example.org"></iframe>',
            },
        ]),
    });
    page.press("[data-pane=links]");
    page.press("#institution .badge");
    assert.equal(page.text("#heading h1"), nasty);
    assert.equal(page.text(".accreditations strong"), nasty);
    assert.equal(page.document.querySelectorAll("img, iframe, [onclick], [onerror], a[href]:not([href^='mailto:'])").length, 0);
    assert.equal(page.document.querySelector(".rich-text a").getAttribute("href"), "mailto:a@b.c");
});

test("A linear course opens step by step", async () => {
    const steps = [video("v0"), { type: "article" }, { type: "assignment", allow_defer: true }, { type: "quiz" }, { type: "article" }];
    const page = await openPage({ progression_mode: "linear", initial_step: 4, chapters: chapters(steps) });
    assert.deepEqual(page.states(), ["open", "locked", "locked", "locked", "locked"]);
    assert.deepEqual(page.sent(), ["player_booted", "retry_video v0", "step_started s0"]);
    page.press("#step-3");
    assert.equal(page.text("#notice"), "Primero completá «Paso 0».");
    assert.equal(page.document.getElementById("next").disabled, true);

    page.receive("progress_sync", { completed_step_ids: ["s0"] });
    page.press("#next");
    page.press("#next");
    assert.deepEqual(page.sent(), ["playback_end", "step_started s1", "step_completed s1"]);
    page.press("#next");
    assert.deepEqual(page.sent(), ["defer_assignment s2", "quiz_load s3"]);
    assert.deepEqual(page.states(), ["completed", "completed", "deferred", "open", "locked"]);

    page.receive("progress_sync", { completed_step_ids: ["s3"] });
    assert.equal(page.text("#heading .note"), "Aprobado");
    assert.equal(page.text("#percent"), "60 % de los pasos");
});

test("A double click does what one click does", async () => {
    const question = { id: "q", type: "single", choices: [{ id: "a", text: "A" }] };
    const page = await openPage({ initial_step: 0, chapters: chapters([{}, {}, { type: "quiz" }, {}]) });
    const { MouseEvent } = page.document.defaultView;
    const press = (selector, detail) =>
        page.document.querySelector(selector).dispatchEvent(new MouseEvent("click", { detail, bubbles: true, cancelable: true }));
    press("#next", 1);
    press("#next", 2);
    assert.deepEqual(page.states(), ["completed", "open", "open", "open"]);

    page.press("#step-2");
    page.receive("quiz_data", { step_id: "s2", data: { passed: true, questions: [question] } });
    press(".quiz .tonal", 1);
    press(".quiz input", 2);
    assert.equal(page.document.querySelector(".quiz input").checked, false, "it has come under the pointer");
    press(".quiz .filled", 1);
    press(".quiz .filled", 2);
    assert.ok(!page.sent().some((message) => message.startsWith("quiz_submit")), "nobody has read the warning");
});

test("Work that came back isn't called handed in", async () => {
    const steps = [{ type: "assignment", returned: true }, {}];
    const page = await openPage({ initial_step: 0, chapters: chapters(steps, ["s0"]) });
    assert.equal(page.text("#heading .note"), "Volvió para corregir");
    assert.equal(page.text(".hand-in button"), "Entregar trabajo");
    assert.deepEqual(page.states(), ["returned", "open"]);
    page.receive("progress_sync", { completed_step_ids: ["s0"], returned_step_ids: [] });
    assert.equal(page.text("#heading .note"), "Entregado");
    assert.equal(page.text(".hand-in button"), "Ver tu entrega");
    assert.deepEqual(page.states(), ["completed", "open"]);
});

test("A video that has ended leads to the next step, where that may be opened", async () => {
    const steps = [video("v0"), { type: "article" }];
    const page = await openPage({ progression_mode: "linear", initial_step: 0, chapters: chapters(steps) });
    page.document.querySelector("video").dispatchEvent(new page.document.defaultView.Event("ended"));
    const onward = page.document.querySelector(".stage-card .filled");
    assert.equal(onward.hidden, true);
    page.receive("progress_sync", { completed_step_ids: ["s0"] });
    assert.equal(onward.hidden, false);
    assert.equal(page.document.activeElement, onward);
    onward.click();
    assert.equal(page.text("#heading h1"), "Paso 1");
});

test("A chapter and a step without a name are numbered", async () => {
    const page = await openPage({ initial_step: 0, chapters: [{ title: "", steps: [{ title: "", type: "article" }] }] });
    assert.equal(page.text(".chapter span"), "Capítulo 1");
    assert.equal(page.text("#heading h1"), "Paso 1");
});

test("The title takes the keyboard from a button that can't be pressed any more", async () => {
    const steps = [{ type: "article" }, { type: "article" }, { type: "quiz" }, {}];
    const page = await openPage({ progression_mode: "linear", initial_step: 0, chapters: chapters(steps) });
    const next = page.document.getElementById("next");
    next.focus();
    next.click();
    assert.equal(page.document.activeElement, next);
    next.click();
    assert.equal(page.document.activeElement.textContent, "Paso 2");
});

test("A passed quiz counts although the student has gone on", async () => {
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "quiz" }, { type: "article" }]) });
    page.receive("quiz_data", { step_id: "s0", data: { questions: [{ id: "q", type: "text", text: "¿?" }] } });
    page.press(".quiz .filled");
    page.press("#next");
    page.receive("quiz_result", { step_id: "s0", result: { percent: 100, passed: true } });
    assert.deepEqual(page.states(), ["completed", "open"]);
    assert.equal(page.text("#heading h1"), "Paso 1");
    assert.deepEqual(page.sent(), ["player_booted", "quiz_load s0", "quiz_submit s0 %7B%7D", "step_started s1"]);
});

test("Who hands in an unfinished quiz is brought to what is open", async () => {
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "quiz" }]) });
    const questions = ["one", "two"].map((id) => ({ id, choices: [{ id: "a" }, { id: "b" }] }));
    page.receive("quiz_data", { step_id: "s0", data: { questions } });
    const [first, , second] = page.document.querySelectorAll(".quiz input");
    first.click();
    page.sent();
    page.press(".quiz .filled");
    assert.equal(page.document.activeElement, second);
    const warning = page.text(".question:last-child .message");
    assert.match(warning, /^Te falta responder una pregunta/);
    await new Promise((resolve) => setTimeout(resolve, 10));
    assert.deepEqual(new Set(page.sent()), new Set([`player_said ${warning}`])); // for screen readers
    page.press(".quiz .filled");
    assert.match(page.sent().join(), /^quiz_submit s0/);
});

test("Answers outlive a look at another step", async () => {
    const choices = [{ id: "a" }, { id: "b" }];
    const questions = [
        { id: "one", choices },
        { id: "many", type: "multiple", choices },
        { id: "number", type: "numeric" },
        { id: "essay", type: "text" },
    ];
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "quiz" }, { type: "quiz" }, { type: "article" }]) });
    const { Event } = page.document.defaultView;
    const fields = () => [...page.document.querySelectorAll(".quiz input, .quiz textarea")];
    const given = () => fields().map((field) => (field.type === "text" || field.type === "textarea" ? field.value : field.checked));
    page.receive("quiz_data", { step_id: "s0", data: { questions } });
    for (const i of [1, 2, 3]) fields()[i].click();
    for (const i of [4, 5]) {
        fields()[i].value = "<3,5>";
        fields()[i].dispatchEvent(new Event("input", { bubbles: true }));
    }
    const answers = given();
    assert.deepEqual(answers, [false, true, true, true, "<3,5>", "<3,5>"]);

    page.press("#next");
    page.receive("quiz_data", { step_id: "s1", data: { questions } });
    assert.notDeepEqual(given(), answers);
    page.press("#previous");
    assert.deepEqual(given(), answers);

    // The result comes while another step is open.
    page.press(".quiz .filled");
    page.press("#step-2");
    page.receive("quiz_result", { step_id: "s0", result: { percent: 25, passed: false } });
    page.press("#step-0");
    assert.equal(page.text(".quiz .result strong"), "25 %");

    // Passed in the main window meanwhile.
    page.press("#step-1");
    page.press("#step-2");
    page.receive("progress_sync", { completed_step_ids: ["s1"] });
    page.sent();
    page.press("#step-1");
    assert.deepEqual(page.sent(), ["quiz_load s1"]);
});

test("Unsaved progress is told until it is saved", async () => {
    const page = await openPage();
    const place = page.document.getElementById("unsaved");
    assert.equal(place.hidden, true);
    page.receive("progress_unsaved", { steps: 2, saving: false });
    assert.match(page.text("#unsaved p"), /los últimos 2 pasos/);
    page.press("#unsaved button");
    assert.equal(page.sent().at(-1), "retry_progress");
    page.receive("progress_unsaved", { steps: 0, saving: false });
    assert.equal(place.hidden, true);
});

test("A video is asked for each time it is opened, and renewed twice when it fails", async () => {
    const page = await openPage({ initial_step: 0, chapters: chapters([video("v0"), { type: "article" }]) });
    const answer = (token, id = "v0") => page.receive("manifest_retry_result", { video_id: id, manifestUrl: url(token), errorCode: "" });
    const refuse = () =>
        page.streams.at(-1).happen("error", { fatal: true, type: "networkError", details: "fragLoadError", response: { code: 403 } });
    answer("other", "v9");
    assert.equal(page.streams.length, 0);
    answer("a");
    page.streams[0].happen("parsed", { levels: page.streams[0].levels });
    page.sent();

    for (const [i, token] of ["b", "c"].entries()) {
        refuse();
        assert.equal(page.sent().at(-1), "retry_video v0");
        answer(token);
        assert.equal(page.streams[0].loads, i + 2);
        assert.equal(page.streams[0].isClosed, undefined, "plays on meanwhile");
    }
    // It plays on from what is loaded, which says nothing about the address.
    page.document.querySelector(".stage video").dispatchEvent(new page.document.defaultView.Event("timeupdate"));
    refuse();
    assert.match(page.text(".stage-card"), /^No se pudo cargar el video/);

    page.press("#next");
    page.press("#previous");
    assert.deepEqual(page.sent().slice(-4), ["step_completed s0", "playback_end", "step_started s1", "retry_video v0"]);
    page.receive("manifest_retry_result", { video_id: "v0", manifestUrl: null, errorCode: "access_expired", caseCode: "K7" });
    assert.equal(page.text(".stage-card"), "Tu acceso a este curso venció.Código para soporte: K7");
});

test("A meeting's recording has its address renewed like any video", async () => {
    const meeting = { type: "live", live_start_iso: "2020-01-01T10:00:00Z", live_has_recording: true, ...video("v0") };
    const steps = [{ ...meeting, type: "live" }, { type: "article" }];
    const page = await openPage({ initial_step: 0, chapters: chapters(steps) });
    page.receive("manifest_retry_result", { video_id: "v0", manifestUrl: url("a"), errorCode: "" });
    page.streams[0].happen("parsed", { levels: page.streams[0].levels });
    page.sent();
    page.streams[0].happen("error", { fatal: true, type: "networkError", details: "fragLoadError", response: { code: 403 } });
    assert.equal(page.sent().at(-1), "retry_video v0");
    page.press("#next");
    page.press("#previous");
    assert.deepEqual(page.sent(), ["step_completed s0", "playback_end", "step_started s1", "retry_video v0"]);
});

test("The mouse and the keyboard bring back the controls of a playing video", async () => {
    const page = await openPage({ initial_step: 0, chapters: chapters([video("v0")]) });
    const stage = page.document.querySelector(".stage");
    const { Event } = page.document.defaultView;
    for (const wake of [() => stage.dispatchEvent(new Event("pointermove")), () => stage.querySelector(".track").focus()]) {
        stage.classList.add("is-resting");
        wake();
        assert.equal(stage.classList.contains("is-resting"), false);
    }
});

test("A lost connection doesn't stop what is loaded", async () => {
    const page = await openPage({ initial_step: 0, chapters: chapters([video("v0")]) });
    const loaded = (state) =>
        Object.defineProperty(page.document.querySelector(".stage video"), "readyState", { value: state, configurable: true });
    const refuse = () => page.receive("manifest_retry_result", { video_id: "v0", manifestUrl: null, errorCode: "network" });
    page.receive("manifest_retry_result", { video_id: "v0", manifestUrl: url("a"), errorCode: "" });
    page.streams[0].happen("parsed", { levels: page.streams[0].levels });
    page.streams[0].happen("error", { fatal: true, type: "networkError", details: "fragLoadError", response: { code: 0 } });
    loaded(4);
    refuse();
    assert.equal(page.document.querySelector(".stage").dataset.shows, "video");
    loaded(2);
    refuse();
    assert.match(page.text(".stage-card"), /^No se pudo cargar el video/);
});

test("A video inside an article can be tried again", async () => {
    const article_html = '<div class="tvlo-video-embed" data-video-id="v1" data-manifest-url="" data-title="T"><video></video></div>';
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "article", article_html }, {}]) });
    page.press(".cover button");
    page.receive("embed_manifest_result", { video_id: "v1", manifestUrl: url("a"), errorCode: "" });
    page.streams[0].happen("error", { fatal: true, details: "fragLoadError" });
    page.press(".cover button");
    assert.deepEqual(
        page.sent().filter((message) => message.startsWith("embed")),
        ["embed_video v1", "embed_video v1"],
    );
    page.press("#next");
    assert.ok(page.sent().includes("playback_end"));
});

test("A video in a question ends with the form", async () => {
    const html = '<div class="tvlo-video-embed" data-video-id="v1" data-manifest-url=""><video></video></div>';
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "quiz" }]) });
    page.receive("quiz_data", { step_id: "s0", data: { questions: [{ id: "q", type: "text", html }] } });
    page.press(".cover button");
    page.receive("embed_manifest_result", { video_id: "v1", manifestUrl: url("a"), errorCode: "" });
    page.press(".quiz .filled");
    page.receive("quiz_result", { step_id: "s0", result: { percent: 100, passed: true } });
    assert.equal(page.streams[0].isClosed, true);
    assert.equal(page.sent().at(-1), "playback_end");
});

test("Files are saved once at a time and shown when they are there", async () => {
    const step = { type: "download", ext_id: "e", file_ids: "f1", folder_ids: "d1" };
    const page = await openPage({ initial_step: 0, chapters: chapters([step]) });
    const folder = { id: "d1", name: "Guías", files: [{ id: "f2", name: "a.pdf", size: 10 }] };
    page.receive("files_data", { key: "another", files: [] });
    page.receive("files_data", { key: "e", files: [{ id: "f1", name: "Guía ñ.pdf", size: 1_536_000 }], folders: [folder] });
    const button = ".files > .files > .file .quiet";
    page.press(button);
    page.press(button);
    page.receive("file_downloaded", { file_id: "f1", ok: false, message: "Disco lleno" });
    assert.equal(page.text(".files > .files > .file small"), "1,5 MB · Disco lleno");
    page.press(button);
    page.receive("file_downloaded", { file_id: "f1", ok: true });
    page.press(button);
    page.press(".folder .quiet");
    page.receive("folder_progress", { folder_id: "d1", done: 1, total: 1 });
    assert.equal(page.text(".folder .quiet"), "Descargando 1/1");
    const names = [...page.document.querySelectorAll(".files .quiet")].map((each) => each.getAttribute("aria-label"));
    assert.deepEqual(names, ["Descargando 1/1: Guías", "Descargar: a.pdf", "Mostrar en la carpeta: Guía ñ.pdf"]);
    const name = encodeURIComponent("Guía ñ.pdf");
    assert.deepEqual(page.sent().slice(1), [
        "files_list e f1;d1",
        "step_started s0",
        `file_download f1 ${name}`,
        `file_download f1 ${name}`,
        "file_reveal f1",
        "folder_download d1",
    ]);
});

test("A download ends although a search hides its row", async () => {
    const page = await openPage();
    const search = (text) => {
        const field = page.document.querySelector("#pane-files input");
        field.value = text;
        field.dispatchEvent(new page.document.defaultView.Event("input"));
    };
    page.press("[data-pane=files]");
    search("otra cosa");
    page.receive("course_files_data", { files: [{ id: "f1", name: "Guía.pdf", size: 10 }], folders: [] });
    assert.equal(page.document.querySelector("#pane-files .file"), null, "typed before the files came");
    search("");
    page.press("#pane-files .file .quiet");
    search("otra cosa");
    assert.equal(page.document.querySelector("#pane-files .none").hidden, false);
    page.receive("file_downloaded", { file_id: "f1", ok: true });
    search("");
    assert.equal(page.text("#pane-files .file .quiet"), "Mostrar en la carpeta");
});

test("A required video of another provider is completed by hand, for nobody else can tell", async () => {
    const link = { type: "video", video_source: "link", link_embed_url: "https://vimeo.com/123" };
    const page = await openPage({ progression_mode: "linear", initial_step: 0, chapters: chapters([link, { type: "article" }]) });
    assert.equal(page.document.getElementById("next").disabled, true);
    page.press("#heading .complete");
    page.press("#next");
    assert.deepEqual(page.sent().slice(1), ["step_started s0", "step_completed s0", "playback_end", "step_started s1"]);
});

test("A screen reader doesn't find a notice that has gone", async () => {
    const page = await openPage({ progression_mode: "linear", chapters: chapters([video("v0"), video("v1")]) });
    const waiting = [];
    page.document.defaultView.setTimeout = (run) => waiting.push(run);
    page.press("#step-1");
    assert.notEqual(page.text("#notice"), "");
    while (waiting.length) waiting.shift()();
    assert.equal(page.text("#notice"), "");
});

test("The bar moves and commands the window", async () => {
    const page = await openPage();
    const { MouseEvent } = page.document.defaultView;
    const mouse = (type, more) => page.document.getElementById("title").dispatchEvent(new MouseEvent(type, { bubbles: true, ...more }));
    page.sent();
    mouse("mousedown");
    mouse("mousemove", { buttons: 0 });
    mouse("mousedown");
    mouse("mousemove", { buttons: 1 });
    mouse("mousemove", { buttons: 1 });
    mouse("dblclick");
    for (const button of ["minimize", "maximize_toggle", "close"]) page.press(`#player_${button}`);
    assert.deepEqual(page.sent(), [
        "player_drag_start",
        "player_maximize_toggle",
        "player_minimize",
        "player_maximize_toggle",
        "player_close",
    ]);
    page.receive("window_state", { maximized: true });
    assert.equal(page.document.getElementById("player_maximize_toggle").title, "Restaurar");
});

test("A text's pictures come in the quiz too, can be asked for again, and open large", async () => {
    const html = '<div class="tvlo-img" data-file-id="f1" title="Corte"></div>';
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "quiz" }, { type: "article", article_html: html }]) });
    const shown = () => new Promise((resolve) => setTimeout(resolve));
    page.receive("quiz_data", { step_id: "s0", data: { questions: [{ id: "q", type: "text", html }] } });
    page.receive("image_error", { file_id: "f1" });
    page.press(".tvlo-img button");
    assert.deepEqual(page.sent().slice(1), ["quiz_load s0", "image_load f1", "image_load f1"]);
    page.receive("image_data", { file_id: "f1", src: "data:image/png;base64,AA==" });
    await shown();
    page.press("#next");
    page.press(".picture");
    assert.equal(page.text(".viewer[open] span"), "Corte");
    assert.deepEqual(page.sent(), ["step_started s1"]);
});

test("A download is known wherever its file is listed", async () => {
    const file = { id: "f1", name: "Guía.pdf", size: 10 };
    const page = await openPage({ initial_step: 0, chapters: chapters([{ type: "download", ext_id: "e", file_ids: "f1" }, {}]) });
    page.receive("files_data", { key: "e", files: [file] });
    page.press("#body .file .quiet");
    page.press("#next");
    page.receive("file_downloaded", { file_id: "f1", ok: true });
    page.press("#previous");
    page.receive("files_data", { key: "e", files: [file] });
    assert.equal(page.text("#body .file .quiet"), "Mostrar en la carpeta");
});

test("What was handed in can't be put off any more", async () => {
    const steps = [{ type: "assignment", allow_defer: true }, {}];
    const page = await openPage({ progression_mode: "linear", initial_step: 0, chapters: chapters(steps) });
    assert.equal(page.document.querySelector(".until-done").hidden, false);
    page.receive("progress_sync", { completed_step_ids: ["s0"] });
    assert.equal(page.document.querySelector(".until-done").hidden, true);
});
