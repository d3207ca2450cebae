import assert from "node:assert/strict";
import { beforeEach, test } from "node:test";
import { gradePreview, QuizFlow, readQuiz } from "../../app/player/page/steps/quiz.js";
import { useTexts } from "../../app/player/page/texts.js";

const questions = [
    { id: "one", type: "single", choices: [{ id: "a", correct: true }, { id: "b" }] },
    { id: "many", type: "multiple", choices: [{ id: "a", correct: true }, { id: "b", correct: true }, { id: "c" }] },
    { id: "number", type: "numeric", answer: 3.5 },
    { id: "essay", type: "text" },
];
const data = { passing_grade: 60, max_attempts: 3, attempts_used: 1, best_percent: 40, questions };
const answered = { one: ["a"], many: ["a"], number: "3,5" };
let sent;

// Time passes only when a test says so.
const timers = new Map();
globalThis.setTimeout = (run, wait) => {
    const timer = Symbol();
    timers.set(timer, { run, wait });
    return timer;
};
globalThis.clearTimeout = (timer) => timers.delete(timer);

function pass(time) {
    for (const [timer, { run, wait }] of [...timers]) {
        if (wait <= time && timers.delete(timer)) run();
    }
}

beforeEach(() => {
    timers.clear();
    sent = [];
    globalThis.window = { chrome: { webview: { postMessage: ({ action }) => sent.push(action) } } };
    useTexts({});
});

function ready() {
    const flow = new QuizFlow({ stepId: "s" }, () => {});
    flow.onData(structuredClone(data));
    flow.answers = { ...answered };
    return flow;
}

test("A quiz that comes after the wait was given up is shown", () => {
    const flow = new QuizFlow({ stepId: "s" }, () => {});
    pass(20_000);
    assert.equal(flow.state, "failed");
    flow.onData(structuredClone(data));
    assert.equal(flow.state, "ready");
});

test("What was answered in an earlier window is there again, as far as it is still asked", () => {
    const flow = new QuizFlow({ stepId: "s" }, () => {});
    flow.onData(structuredClone(data), { one: ["a"], many: ["a", "gone"], number: "3,5", essay: ["a"], other: "x" });
    assert.deepEqual(flow.answers, { one: ["a"], number: "3,5" });
    flow.answer("number", "4");
    assert.equal(sent.at(-1), "quiz_answers");

    // It was passed before, and its questions have other types by now.
    const again = new QuizFlow({ stepId: "s" }, () => {});
    again.onData({ ...structuredClone(data), passed: true }, { one: ["a", "b"], many: ["a", "b"], number: "tres" });
    assert.deepEqual([again.answers, again.isRetaking], [{ many: ["a", "b"] }, true]);
});

test("A quiz that was published anew is shown with what still fits it", () => {
    const flow = ready();
    flow.submit();
    flow.onError("Cambió", { ...data, questions: [questions[0], { id: "new", type: "text" }] });
    assert.deepEqual([flow.state, flow.message, flow.answers], ["ready", "Cambió", { one: ["a"] }]);
    assert.equal(flow.quiz.questions.length, 2);
    flow.submit();
    assert.deepEqual(sent, ["quiz_load", "quiz_submit", "quiz_submit"]);
});

test("Unanswered questions are pointed out once", () => {
    const flow = ready();
    flow.answers = { one: ["a"], number: "3,5 cm" };
    flow.submit();
    assert.match(flow.message, /^pwQuizMissingMany/);
    flow.submit();
    assert.deepEqual(sent, ["quiz_load", "quiz_submit"]);
});

test("An attempt is waited for until the program says what came of it", () => {
    const flow = ready();
    flow.submit();
    pass(60_000);
    assert.equal(flow.state, "sending");
    flow.onError("Sin conexión");
    assert.deepEqual([flow.state, flow.message, flow.answers], ["ready", "Sin conexión", answered]);

    // It was counted, but nobody knows how it went.
    flow.submit();
    flow.onResult({ passed: false, attempts_used: 2 });
    flow.onError("Algo falló después");
    assert.deepEqual([flow.state, flow.quiz.attemptsUsed, flow.quiz.best], ["result", 2, 40]);
});

test("An instructor's copy is graded in the page", () => {
    const quiz = readQuiz(data);
    const percent = (answers) => gradePreview(quiz, answers).percent;
    assert.equal(percent({ one: ["a"], many: ["b", "a"], number: " 3,5 " }), 100);
    assert.equal(percent({ one: ["b"], many: ["a"], number: "" }), 0);
    assert.equal(gradePreview(readQuiz({ questions: [questions[3]] }), {}).passed, true);

    const flow = new QuizFlow({ stepId: "s", quizPreview: data }, () => {});
    Object.assign(flow.answers, answered);
    flow.submit();
    assert.equal(flow.result.percent, 67);
    assert.deepEqual(sent, []);
});

test("A quiz without limits has no last attempt", () => {
    for (const max_attempts of [0, null, "", undefined]) assert.equal(readQuiz({ max_attempts }).maxAttempts, null);
    assert.equal(readQuiz({ passing_grade: "" }).passingGrade, 70);
});
