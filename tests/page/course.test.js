import assert from "node:assert/strict";
import { test } from "node:test";
import { Course } from "../../app/player/page/course.js";

const course = (steps, more = {}) =>
    new Course({
        progression_mode: "linear",
        chapters: [
            { steps: steps.map((step, i) => ({ step_id: `s${i}`, title: `Paso ${i}`, ...step })), completed_step_ids: more.done ?? [] },
        ],
        ...more,
    });
const video = { type: "video" };
const article = { type: "article" };
const assignment = { type: "assignment", allow_defer: true };

test("A step is locked by the first required video, assignment or quiz before it", () => {
    const cases = [
        { steps: [video, article, video], locked: [false, true, true], blocker: 0 },
        { steps: [article, video], locked: [false, false], blocker: -1 },
        { steps: [{ ...video, is_required: false }, video], locked: [false, false], blocker: -1 },
        { steps: [{ type: "quiz" }, article], done: ["s0"], locked: [false, false], blocker: -1 },
        { steps: [{ type: "quiz", is_empty: true }, video], locked: [false, false], blocker: -1 },
        { steps: [{ ...assignment, deferred: true }, video], locked: [false, false], blocker: -1 },
        { steps: [video, video], progression_mode: "free", locked: [false, false], blocker: 0 },
        { steps: [video, video], done: ["s1"], locked: [false, false], blocker: 0 },
    ];
    for (const { steps, locked, blocker, ...more } of cases) {
        const it = course(steps, more);
        assert.deepEqual(
            steps.map((_, i) => it.isLocked(i)),
            locked,
            JSON.stringify(steps),
        );
        assert.equal(it.blockerOf(steps.length - 1), blocker);
    }
});

test("A quiz that asks nothing is neither done nor to do", () => {
    const steps = [video, { type: "quiz", is_empty: true }, video];
    assert.equal(course(steps).percent, 0);
    assert.equal(course(steps, { done: ["s0", "s1"] }).percent, 50);
});

test("A long course is not done before its last step", () => {
    const steps = Array(200).fill(video);
    assert.equal(course(steps, { done: steps.slice(1).map((_, i) => `s${i}`) }).percent, 99);
});

test("The course opens at what has to be done first, and never outside its steps", () => {
    assert.equal(course([video, article, video]).startAt(2), 0);
    assert.equal(course([video, article, video], { done: ["s0"] }).startAt(2), 2);
    assert.equal(course([video, video], { progression_mode: "free" }).startAt(1), 1);
    for (const place of [-1, 2, undefined]) assert.equal(course([article, video]).startAt(place), 0);
});

test("Going on completes what was only to be read or seen, never what has to be handed in", () => {
    const goingOn = (step, more) => {
        const it = course([step, article], more);
        it.current = 0;
        return { completes: it.goingOnCompletes(), defers: it.goingOnDefers(), can: it.canGoOn() };
    };
    const free = { progression_mode: "free" };
    assert.deepEqual(goingOn(article), { completes: true, defers: false, can: true });
    assert.deepEqual(goingOn(video, free), { completes: true, defers: false, can: true });
    assert.deepEqual(goingOn(video), { completes: false, defers: false, can: false });
    assert.deepEqual(goingOn(assignment), { completes: false, defers: true, can: true });
    assert.deepEqual(goingOn({ ...assignment, allow_defer: false }), { completes: false, defers: false, can: false });
    assert.deepEqual(goingOn(assignment, free), { completes: false, defers: false, can: true });
    assert.deepEqual(goingOn({ type: "quiz" }, free), { completes: false, defers: false, can: true });
});

test("What was completed elsewhere is added, and nothing is taken away", () => {
    const it = course([video, video, { ...video, step_id: "" }], { done: ["s0"] });
    assert.equal(it.addCompleted(["s1", "", "unknown"]), true);
    assert.deepEqual([...it.completed], [0, 1]);
    assert.equal(it.addCompleted(["s1"]), false);
    assert.equal(it.percent, 67);
});
