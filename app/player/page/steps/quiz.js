import { send } from "../program.js";
import { t } from "../texts.js";

const ANSWER_LIMIT = 20_000;

const number = (value, missing) => (value === null || value === "" || !Number.isFinite(Number(value)) ? missing : Number(value));

export function readQuiz(data) {
    return {
        passingGrade: number(data.passing_grade, 70),
        maxAttempts: number(data.max_attempts, 0) || null,
        attemptsUsed: number(data.attempts_used, 0),
        best: number(data.best_percent ?? null, null),
        passed: data.passed === true,
        questions: (data.questions ?? []).map((question) => ({
            ...question,
            type: question.type || "single",
            choices: question.choices ?? [],
        })),
    };
}

export const isChoice = ({ type }) => type === "single" || type === "multiple";
export const attemptsLeft = ({ maxAttempts, attemptsUsed }) => (maxAttempts ? Math.max(0, maxAttempts - attemptsUsed) : Infinity);

/** The questions that count and have no answer yet. */
export function unanswered({ questions }, answers) {
    return questions.filter((question) => {
        if (question.scored === false || !(isChoice(question) || question.type === "numeric")) return false;
        const answer = answers[question.id];
        return isChoice(question) ? !answer?.length : !Number.isFinite(decimal(answer));
    });
}

const decimal = (text) => (String(text ?? "").trim() === "" ? NaN : Number(String(text).trim().replace(",", ".")));

/** What was answered in an earlier window, as far as it can still be answered so. */
function stillAsked({ questions }, answers) {
    const fits = (question, answer) =>
        isChoice(question)
            ? Array.isArray(answer) &&
              (question.type === "multiple" || answer.length < 2) &&
              answer.every((id) => question.choices.some((choice) => choice.id === id))
            : typeof answer === "string" && (question.type !== "numeric" || Number.isFinite(decimal(answer)));
    return Object.fromEntries(questions.filter((question) => fits(question, answers[question.id])).map(({ id }) => [id, answers[id]]));
}

/** Grades the copy that an instructor looks at. */
export function gradePreview({ questions, passingGrade }, answers) {
    const detail = [];
    for (const question of questions) {
        if (question.scored === false) continue;
        const answer = answers[question.id];
        const right = question.choices.filter((choice) => choice.correct).map((choice) => choice.id);
        if (isChoice(question) && right.length)
            detail.push({ id: question.id, correct: right.length === answer?.length && right.every((id) => answer.includes(id)) });
        else if (question.type === "numeric" && Number.isFinite(decimal(question.answer)))
            detail.push({ id: question.id, correct: Math.abs(decimal(answer) - decimal(question.answer)) < 0.0001 });
    }
    const score = detail.filter(({ correct }) => correct).length;
    const percent = detail.length ? Math.round((100 * score) / detail.length) : 100;
    return { score, total: detail.length, percent, passed: percent >= passingGrade, passing_grade: passingGrade, detail };
}

/**
 * One student at one quiz. `state` is "loading", "failed", "ready", "sending" or "result".
 *
 * The program finds out whether an attempt was counted whose answer got lost, and says so sooner or later.
 */
export class QuizFlow {
    constructor(step, changed) {
        this.step = step;
        this.changed = changed;
        this.answers = {};
        this.round = 0;
        if (step.quizPreview) {
            this.isPreview = true;
            this.quiz = { ...readQuiz(step.quizPreview), attemptsUsed: 0, best: null, passed: false };
            this.state = "ready";
        } else if (step.stepId) this.load();
        else this.fail(t("pwQuizNotAvailable"));
    }

    set(state, message = "") {
        clearTimeout(this.limit);
        Object.assign(this, { state, message });
        this.changed();
    }
    fail(message) {
        this.set("failed", message || t("pwSomethingWrong"));
    }
    load() {
        this.set("loading");
        this.limit = setTimeout(() => this.onError(t("pwServerNoResponse")), ANSWER_LIMIT);
        send("quiz_load", this.step.stepId);
    }

    answer(id, value) {
        this.answers[id] = value;
        this.isWarned = false;
        this.message = ""; // it counted what was open before
        this.keep(this.answers);
    }

    /** At once: the page may have no time left when its window closes. */
    keep(answers) {
        if (!this.isPreview) send("quiz_answers", this.step.stepId, encodeURIComponent(JSON.stringify(answers)));
    }

    submit() {
        if (this.state !== "ready") return;
        const open = unanswered(this.quiz, this.answers).length;
        if (open && !this.isWarned) {
            this.isWarned = true;
            const missing = open === 1 ? t("pwQuizMissingOne") : t("pwQuizMissingMany", { n: open });
            return this.set("ready", `${missing} ${t("pwQuizSendAnyway")}`);
        }
        if (this.isPreview) return this.show(gradePreview(this.quiz, this.answers));
        this.set("sending");
        send("quiz_submit", this.step.stepId, encodeURIComponent(JSON.stringify(this.answers)));
    }

    retake() {
        this.answers = {};
        this.isWarned = false;
        this.isRetaking = true;
        this.round += 1;
        this.set("ready");
    }

    /** `begun` is what was answered in an earlier window. */
    onData(data, begun = {}) {
        // Also when it comes after the wait was given up.
        if (!["loading", "failed"].includes(this.state)) return;
        this.quiz = readQuiz(data);
        this.answers = { ...stillAsked(this.quiz, begun), ...this.answers };
        this.isRetaking = Object.keys(this.answers).length > 0;
        this.set("ready");
    }

    onResult(result) {
        if (!this.quiz) return;
        const quiz = this.quiz;
        const counted = this.state === "sending" ? quiz.attemptsUsed + 1 : quiz.attemptsUsed;
        quiz.attemptsUsed = number(result.attempts_used ?? null, counted);
        quiz.passed ||= result.passed === true;
        quiz.best = Math.max(quiz.best ?? 0, number(result.percent ?? null, 0));
        this.show(result);
    }

    show(result) {
        this.result = result;
        this.set("result");
    }

    /** `data` is the quiz as it is now, when it was published anew. */
    onError(message, data) {
        if (this.state === "loading") this.fail(message);
        else if (this.state === "sending") {
            if (data) {
                this.quiz = readQuiz(data);
                this.answers = stillAsked(this.quiz, this.answers);
                this.isWarned = false;
                this.round += 1;
            }
            this.set("ready", message || t("pwSomethingWrong"));
        }
    }
}
