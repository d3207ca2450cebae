import assert from "node:assert/strict";
import { test } from "node:test";
import { Course } from "../../app/player/page/course.js";
import { findExternalVideo } from "../../app/player/page/video/externalvideo.js";
import { keepToken, streamTrouble, videoBlock, withNewestToken } from "../../app/player/page/video/manifest.js";
import { resumePosition, Watching } from "../../app/player/page/video/watching.js";

const stepOf = (fields) => new Course({ chapters: [{ steps: [{ step_id: "s", ...fields }] }] }).steps[0];

test("Where forward jumps are limited, only what was played counts", () => {
    const step = stepOf({ video_position_seconds: 120, video_max_seconds: 90 });
    let isLimited = true;
    const watching = new Watching(step, () => isLimited);
    assert.equal(watching.allowed(121), 121);
    assert.equal(watching.allowed(500), 120);
    assert.equal(watching.allowed(10), 10);

    assert.equal(watching.reached(950, 1000, false), false, "jumped to the end");
    for (let position = 120; position < 900; position += 2) assert.equal(watching.reached(position, 1000, false), false);
    assert.equal(watching.reached(900, 1000, false), true);

    isLimited = false;
    assert.equal(watching.allowed(990), 990);
    assert.equal(watching.reached(10, Infinity, false), false);
});

test("The place is saved now and then, and at once when the student leaves", () => {
    const watching = new Watching(stepOf({ video_position_seconds: 100 }), () => false);
    assert.equal(watching.toSave(102, 0), null);
    assert.equal(watching.toSave(106.7, 0), 106);
    assert.equal(watching.toSave(130, 29_000), null);
    assert.equal(watching.toSave(130, 30_000), 130);
    assert.equal(watching.toSave(131, 30_001, true), 131);
    assert.equal(watching.toSave(131, 90_000, true), null, "nothing new since, here");
    assert.equal(watching.toSave(0, 90_000, true), null);
    assert.equal(watching.step.videoPosition, 131);
});

test("A video goes on where it was left, unless that was at its very start or end", () => {
    const cases = [
        [45, 600, 0],
        [180, 600, 180],
        [595, 600, 0],
        [180, NaN, 180],
    ];
    for (const [position, duration, start] of cases) assert.equal(resumePosition(position, duration), start);
});

test("A renewed token goes into every later address", () => {
    const signed = (token) => `https://cdn.test/bcdn_token=${token}&token_path=%2Fv1%2F/v1/seg-7.ts`;
    keepToken("v1", signed("old"));
    assert.equal(withNewestToken("v1", signed("old")), signed("old"));
    keepToken("v1", signed("$&new"));
    keepToken("v1", "https://cdn.test/unsigned.m3u8");
    assert.equal(withNewestToken("v1", signed("old")), signed("$&new"));
    assert.equal(withNewestToken("v2", signed("old")), signed("old"));
});

test("What a video's area shows", () => {
    const cases = {
        frame: { video_source: "link", link_embed_url: "https://vimeo.com/123" },
        unsupported: { video_source: "link", link_embed_url: "https://example.org/video/123" },
        waiting: { server_status: "processing", manifest: "https://cdn.test/a" },
        failed: { server_status: "error" },
        video: { server_status: "ready", manifest: "https://cdn.test/a", video_id: "v" },
        ask: { manifest_deferred: true, video_id: "v" },
        refused: { manifest_error: "network", video_id: "v" },
    };
    for (const [block, fields] of Object.entries(cases)) assert.equal(videoBlock(stepOf(fields)), block);
});

test("What follows on a fatal error of the stream", () => {
    const cases = [
        ["unavailable", { type: "networkError", details: "manifestLoadError", response: { code: 404 } }],
        ["unavailable", { type: "networkError", details: "manifestParsingError" }],
        ["renew", { type: "networkError", details: "manifestLoadError", response: { code: 403 } }],
        ["renew", { type: "networkError", details: "fragLoadError", response: { code: 404 } }],
        ["recover", { type: "mediaError", details: "bufferAppendError" }],
        ["init", { type: "otherError", details: "internalException" }],
    ];
    for (const [trouble, error] of cases) assert.equal(streamTrouble(error), trouble, error.details);
});

test("Links to other providers' videos", () => {
    const drive = "1aB2cD3eF4gH5iJ6kL7mN8oP9";
    const vimeo = (end) => `https://player.vimeo.com/video/${end}`;
    const options = "?title=0&byline=0&portrait=0&pip=0&dnt=1";
    const cases = {
        [`drive.google.com/file/d/${drive}/view?usp=sharing`]: `https://drive.google.com/file/d/${drive}/preview`,
        [`https://drive.google.com/uc?id=${drive}&export=download`]: `https://drive.google.com/file/d/${drive}/preview`,
        "https://drive.google.com/file/d/1aB2cD3eF4gH5iJ6kL7/view": undefined,
        [`https://docs.google.com/file/d/${drive}/view`]: undefined,
        "https://equipo.wistia.com/medias/ab12cd": "https://fast.wistia.net/embed/iframe/ab12cd?videoFoam=true&chromeless=false",
        "https://fast.wistia.net/embed/medias/ab12cd": undefined,
        "https://notwistia.com/medias/ab12cd": undefined,
        "https://vimeo.com/123/ab9": vimeo(`123${options}&h=ab9`),
        "https://vimeo.com/123/a-b": vimeo(`123${options}`),
        "https://vimeo.com/channels/staff": undefined,
        [`<iframe width="9" src='${vimeo("123?h=a-b")}'></iframe>`]: vimeo(`123${options}`),
        "<iframe></iframe>": undefined,
        "javascript:alert(1)": undefined,
        "no es un enlace": undefined,
        "": undefined,
    };
    for (const [pasted, url] of Object.entries(cases)) assert.equal(findExternalVideo(pasted)?.embedUrl, url, pasted);
});
