import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { test } from "node:test";

const source = readFileSync(new URL("../../app/forums/thread/pages/video.js", import.meta.url), "utf8");

/** Runs the page's script around a video that does what the test says. */
function openVideo(start) {
    const video = new EventTarget();
    const page = { video, sent: [], plays: 0 };
    video.play = async () => {
        page.plays += 1;
    };
    page.happen = (event, fields) => {
        Object.assign(video, fields);
        video.dispatchEvent(new Event(event));
    };
    const webview = {
        postMessage: ({ action, t }) => page.sent.push([action, t].filter((value) => value !== undefined).join(" ")),
        addEventListener: (_, listener) => {
            page.receive = (data) => listener({ data });
        },
    };
    new Function("data", "element", "keepSize", "window", source.replace(/^import .*/, ""))(
        { url: "first", start },
        () => video,
        () => {},
        { chrome: { webview } },
    );
    return page;
}

test("A forum's video goes on from its place with a new link, unless two in a row don't help", () => {
    const page = openVideo(0);
    assert.equal(page.plays, 1);
    page.happen("loadeddata");
    page.happen("timeupdate", { currentTime: 12 });
    page.happen("error", { error: { code: 2 } });
    page.happen("error");
    assert.deepEqual(page.sent, ["renew 12"]);

    page.receive({ action: "renew", url: "second", t: 12 });
    page.happen("loadedmetadata", { currentTime: 0 });
    assert.deepEqual([page.video.src, page.video.currentTime, page.plays], ["second", 12, 1]);
    page.happen("seeked");
    assert.equal(page.plays, 2);

    page.happen("error");
    page.receive({ action: "renew", url: "third", t: 12 });
    page.happen("error");
    assert.deepEqual(page.sent, ["renew 12", "renew 12", "fail"]);
});

test("What can't be played at all is not tried again", () => {
    const page = openVideo(30);
    page.happen("error", { error: { code: 4 } });
    assert.deepEqual([page.sent, page.plays], [["fail"], 0]);
});
