import { banner, el, icon } from "../dom.js";
import { on } from "../program.js";
import { richText } from "../richtext.js";
import { t } from "../texts.js";
import { stopEmbeds } from "../video/embeds.js";
import { attemptsLeft, isChoice, QuizFlow, unanswered } from "./quiz.js";

/** By step: what the student has answered is still there after a look at another one. */
const flows = new Map();
let shown = null;

export function quiz(step, page) {
    const body = el("div.quiz");
    const known = flows.get(step);
    const isPassedElsewhere = page.course.completed.has(page.course.current) && !known?.quiz?.passed;
    const flow = known?.quiz && !isPassedElsewhere ? known : new QuizFlow(step, () => shown?.flow.step === step && draw(shown));
    flows.set(step, flow);
    shown = { body, page, flow, drawn: null };
    page.whenLeft(() => {
        shown = null;
        if (flow.state === "result" && flow.result.passed) flows.delete(step); // it was seen
    });
    draw(shown);
    return body;
}

const flowOf = (stepId) => stepId && [...flows.values()].find(({ step }) => step.stepId === stepId);

on("quiz_data", ({ step_id, data, answers }) => data && flowOf(step_id)?.onData(data, answers));
on("quiz_error", ({ step_id, message, data }) => flowOf(step_id)?.onError(message, data));
on("quiz_result", ({ step_id, result }) => result && flowOf(step_id)?.onResult(result));

/** The form stays as it is while it is sent, so that the student keeps their place in it. */
function draw(view) {
    const { flow, body, page } = view;
    const { quiz, state } = flow;
    const isForm = ["ready", "sending"].includes(state);
    const kind = !isForm
        ? state
        : quiz.passed && !flow.isRetaking
          ? "passed"
          : attemptsLeft(quiz) <= 0
            ? "over"
            : quiz.questions.length
              ? `form ${flow.round}`
              : "empty";
    if (kind !== view.drawn) {
        const focused = document.activeElement;
        const views = {
            loading: () => [el("div.skeleton"), el("div.skeleton"), el("p.hint.late", {}, t("pwQuizLoading"))],
            failed: () => [
                banner("error", flow.message),
                flow.step.stepId && el("button.tonal", { onclick: () => flow.load() }, icon("refresh-cw"), t("pwRetry")),
            ],
            passed: () => [
                facts(flow),
                banner("success", t("pwQuizAlreadyPassed")),
                el("div.row", {}, retakeButton(flow, "pwQuizRetake"), goOnButton(page)),
            ],
            over: () => [facts(flow), banner("warning", t("pwQuizNoAttempts"))],
            empty: () => [facts(flow), banner("info", t("pwQuizNoQuestions"))],
            result: () => result(flow, page),
        };
        stopEmbeds();
        body.replaceChildren(...(views[kind] ?? (() => form(view)))().filter(Boolean));
        view.drawn = kind;
        if (kind === "result") {
            body.querySelector(".result h2").focus({ preventScroll: true });
            page.content.scrollTop = 0;
        } else page.keepFocus(focused);
    }
    if (kind.startsWith("form")) updateForm(view);
}

function facts({ quiz, isPreview }) {
    const used = quiz.maxAttempts ? t("pwQuizAttemptsUsed", { used: quiz.attemptsUsed, max: quiz.maxAttempts }) : t("pwQuizUnlimited");
    const parts = [t("pwQuizPassingGrade", { pct: quiz.passingGrade }), used, quiz.best !== null && t("pwQuizBest", { pct: quiz.best })];
    return el("div", {}, isPreview && banner("info", t("pwQuizPreviewNote")), el("p.facts", {}, parts.filter(Boolean).join(" · ")));
}

const leftText = (n) => (n > 1 ? t("pwQuizManyLeft", { n }) : t(n ? "pwQuizOneLeft" : "pwQuizNoAttempts"));
const retakeButton = (flow, text) =>
    attemptsLeft(flow.quiz) > 0 && el("button.tonal", { onclick: () => flow.retake() }, icon("rotate-ccw"), t(text));
const goOnButton = (page) =>
    !page.course.isLast() && el("button.filled", { onclick: (event) => page.next(event) }, t("pwContinueCourse"), icon("chevron-right"));
const statement = (question) => (question.html ? richText(question.html) : el("p.plain", {}, question.text));

function form(view) {
    const { flow } = view;
    view.message = el("p.message", { role: "alert" });
    view.button = el("button.filled", { onclick: ({ detail }) => detail < 2 && submit(view) });
    view.fields = el("fieldset.questions", {}, ...flow.quiz.questions.map((question, i) => questionCard(flow, question, i)));
    // The second click of a double click on the button that led here.
    view.fields.addEventListener("click", (event) => event.detail > 1 && event.preventDefault(), { once: true });
    view.fields.addEventListener("input", () => {
        if (flow.state === "ready") view.message.textContent = "";
    });
    return [facts(flow), view.fields, el("div.row", {}, view.button, view.message)];
}

function submit({ flow, fields, message }) {
    flow.submit();
    if (!flow.isWarned || flow.state !== "ready") return;
    // Pressed once more, the button would hand in what somebody may not have heard about.
    const [open] = unanswered(flow.quiz, flow.answers);
    const card = fields.children[flow.quiz.questions.indexOf(open)];
    card.lastChild.append(message);
    card.querySelector("input, textarea").focus();
}

function updateForm({ flow, message, button, fields }) {
    const isBusy = flow.state === "sending";
    const wasSent = button.disabled;
    button.after(message);
    message.textContent = flow.message;
    button.disabled = isBusy;
    button.replaceChildren(isBusy ? icon("loader-circle") : "", t(isBusy ? "pwQuizGrading" : "pwQuizSend"));
    fields.disabled = flow.state !== "ready";
    if (wasSent && !isBusy && document.activeElement === document.body) button.focus();
}

function questionCard(flow, question, i) {
    const label = `question-${i}`;
    const field = { "aria-labelledby": label };
    const given = flow.answers[question.id];
    const typed = ({ target }) => flow.answer(question.id, target.value);
    const choose = ({ currentTarget }) =>
        flow.answer(
            question.id,
            [...currentTarget.querySelectorAll("input:checked")].map(({ value }) => value),
        );
    const answer = isChoice(question)
        ? el(
              "div.choices",
              { role: question.type === "single" ? "radiogroup" : "group", onchange: choose, ...field },
              ...question.choices.map((choice) =>
                  el(
                      "label.choice",
                      {},
                      el("input", {
                          type: question.type === "single" ? "radio" : "checkbox",
                          name: label,
                          value: choice.id,
                          checked: given?.includes(choice.id),
                      }),
                      el("span", {}, choice.text),
                  ),
              ),
          )
        : question.type === "numeric"
          ? el("input.field", {
                inputmode: "decimal",
                placeholder: t("pwQuizNumericPh"),
                oninput: typed,
                onbeforeinput: (event) => /[^-+\d.,\s]/.test(event.data ?? "") && event.preventDefault(), // "16 cm" counts as wrong
                autocomplete: "off",
                value: given,
                ...field,
            })
          : el("textarea.field", { rows: 4, placeholder: t("pwQuizTextPh"), oninput: typed, ...field }, given);
    return el(
        "div.card.question",
        {},
        el("span.number", {}, i + 1),
        el(
            "div",
            {},
            question.scored === false && el("small.hint", {}, t("pwQuizNoScore")),
            el("div.statement", { id: label }, statement(question)),
            question.type === "multiple" && el("small.hint", {}, t("pwQuizMultiHint")),
            answer,
            !isChoice(question) && question.type !== "numeric" && el("small.hint", {}, t("pwQuizFreeText")),
        ),
    );
}

function result(flow, page) {
    const { result, quiz, isPreview } = flow;
    const left = attemptsLeft(quiz);
    const passingGrade = result.passing_grade ?? quiz.passingGrade;
    const isUnknown = result.percent == null && quiz.passed && !result.passed; // its answer got lost, and an earlier one was better
    const details = (Array.isArray(result.detail) ? result.detail : []).map(({ id, correct }) => {
        const question = quiz.questions.find((candidate) => candidate.id === id);
        return question && el(`li.${correct ? "right" : "wrong"}`, {}, el("b", {}, correct ? "✓" : "✗"), statement(question));
    });
    return [
        el(
            `div.card.result.${result.passed || isUnknown ? "passed" : "missed"}`,
            {},
            result.percent != null && el("strong", {}, t("pwPercent", { pct: result.percent })),
            el(
                "h2",
                { tabindex: -1 },
                isUnknown
                    ? t("pwQuizAlreadyPassed")
                    : result.passed
                      ? t("pwQuizYouPassed")
                      : t("pwQuizBelowPassing", { pct: passingGrade }),
            ),
            result.total != null &&
                el("p.facts", {}, t(result.total === 1 ? "pwQuizScoreOfOne" : "pwQuizScore", { score: result.score, total: result.total })),
            !isPreview && Number.isFinite(left) && !(result.passed && left <= 0) && el("p.facts", {}, leftText(left)),
        ),
        details.length > 0 ? el("ul.details", {}, ...details) : !result.passed && left > 0 && el("p.hint", {}, t("pwQuizWrongHidden")),
        el("div.row", {}, !result.passed && retakeButton(flow, "pwTryAgain"), result.passed && goOnButton(page)),
    ];
}
