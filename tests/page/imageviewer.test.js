import assert from "node:assert/strict";
import { test } from "node:test";
import { FITTED, zoomed } from "../../app/player/page/imageviewer.js";

test("Zooming keeps what is under the pointer in its place, between the fitted picture and eight times it", () => {
    const point = { x: 100, y: -40 };
    const view = zoomed(zoomed(FITTED, 2, point), 1.5, point);
    assert.deepEqual(view, { scale: 3, x: -200, y: 80 });
    assert.equal(zoomed(view, 9).scale, 8);
    assert.deepEqual(zoomed({ scale: 1.1, x: 5, y: 5 }, 1 / 1.15), FITTED);
});
