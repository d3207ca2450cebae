import { t } from "./texts.js";
import { findExternalVideo } from "./video/externalvideo.js";

const BLOCKING = ["video", "assignment", "quiz"];
/** Completed by what the student hands in, never by the page. */
const HANDED_IN = ["assignment", "quiz"];

/** The steps of a course in their order, and what the student has done of them. Steps are named by their place. */
export class Course {
    constructor(data) {
        this.id = data.course_id ?? "";
        this.name = data.course_name ?? "";
        this.preview = data.preview === true;
        this.linear = data.progression_mode === "linear";
        this.seekLocked = this.linear && data.seek_locked === true;
        this.chapters = (data.chapters ?? []).map((chapter, i) => ({
            title: chapter.title || t("pwChapterN", { n: i + 1 }),
            length: (chapter.steps ?? []).length,
        }));
        this.steps = (data.chapters ?? []).flatMap((chapter, i) =>
            (chapter.steps ?? []).map((step, j) => readStep(step ?? {}, i, j + 1, this.preview)),
        );
        this.current = -1;

        const done = new Set((data.chapters ?? []).flatMap((chapter) => chapter.completed_step_ids ?? []));
        const places = [...this.steps.keys()];
        this.completed = new Set(places.filter((i) => this.steps[i].stepId && done.has(this.steps[i].stepId)));
        this.deferred = new Set(places.filter((i) => this.steps[i].deferred));
        /** Work that the instructor sent back. It was handed in once, so the course goes on. */
        this.returned = new Set(places.filter((i) => this.steps[i].returned));
    }

    get step() {
        return this.steps[this.current];
    }
    get percent() {
        const counted = [...this.steps.keys()].filter((i) => !this.steps[i].isEmpty);
        const done = counted.filter((i) => this.completed.has(i));
        if (!counted.length) return 0;
        return done.length < counted.length ? Math.min(99, Math.round((done.length / counted.length) * 100)) : 100;
    }
    isLast(i = this.current) {
        return i === this.steps.length - 1;
    }

    isBlocking(i) {
        const step = this.steps[i];
        return step.isRequired && !step.isEmpty && BLOCKING.includes(step.type) && !this.deferred.has(i);
    }
    /** The first step before `i` that has to be done for it, or -1. */
    blockerOf(i) {
        const first = this.steps.findIndex((_, j) => !this.completed.has(j) && this.isBlocking(j));
        return first < i ? first : -1;
    }
    isLocked(i) {
        return this.linear && i !== this.current && !this.completed.has(i) && this.blockerOf(i) >= 0;
    }
    /** Why step `i` can't be opened yet. */
    lockedText(i) {
        const j = this.blockerOf(i);
        const key = { assignment: "pwLockedSubmit", quiz: "pwLockedPass" }[this.steps[j]?.type] ?? "pwLockedComplete";
        return t(key, { title: this.steps[j]?.title || t("pwStepN", { n: j + 1 }) });
    }

    /** Where the course opens: at the step asked for, or at what has to be done before it. */
    startAt(wanted) {
        const i = this.steps[wanted] ? wanted : 0;
        const blocker = this.linear && !this.completed.has(i) ? this.blockerOf(i) : -1;
        return blocker >= 0 ? blocker : i;
    }

    canDefer(i) {
        const step = this.steps[i];
        return (
            this.linear &&
            step.type === "assignment" &&
            step.allowDefer &&
            step.isRequired &&
            !this.completed.has(i) &&
            !this.deferred.has(i)
        );
    }
    canComplete(i) {
        return !HANDED_IN.includes(this.steps[i].type) && !this.completed.has(i);
    }
    canGoOn() {
        if (this.isLast()) return this.goingOnCompletes();
        return !this.isLocked(this.current + 1) || this.goingOnDefers();
    }
    goingOnDefers() {
        return !this.isLast() && this.canDefer(this.current) && this.blockerOf(this.current + 1) === this.current;
    }
    goingOnCompletes() {
        return this.canComplete(this.current) && !(this.linear && this.isBlocking(this.current));
    }

    /** Takes over what was completed elsewhere; nothing is ever taken away. True when there was something new. */
    addCompleted(stepIds) {
        const before = this.completed.size;
        const done = new Set(stepIds);
        this.steps.forEach((step, i) => {
            if (step.stepId && done.has(step.stepId)) this.completed.add(i);
        });
        return this.completed.size > before;
    }

    setReturned(stepIds) {
        this.returned = new Set([...this.steps.keys()].filter((i) => this.steps[i].stepId && stepIds.includes(this.steps[i].stepId)));
    }
}

function readStep(source, chapter, number, preview) {
    const text = (key) => String(source[key] ?? "");
    const time = (key) => Date.parse(text(key)) || 0;
    const minutes = (key) => (Number.isInteger(source[key]) ? source[key] : 0);
    const position = Number(source.video_position_seconds) || 0;
    return {
        title: source.title || t("pwStepN", { n: number }),
        type: source.type || "video",
        section: chapter,
        stepId: text("step_id"),
        isRequired: source.is_required !== false,
        isEmpty: source.is_empty === true,
        allowDefer: source.allow_defer === true,
        mandatory: source.certificate_required === true,
        deferred: source.deferred === true,
        returned: source.returned === true,

        videoPosition: position,
        // The furthest point isn't kept everywhere; where the student was last has been reached as well.
        videoMax: Math.max(Number(source.video_max_seconds) || 0, position),
        completionThreshold: Number(source.completion_threshold_percent ?? 90),
        serverStatus: text("server_status"),
        manifestUrl: text("manifest"),
        manifestError: text("manifest_error"),
        manifestDeferred: source.manifest_deferred === true,
        videoId: text("video_id"),
        videoSource: text("video_source"),
        linkEmbedUrl: findExternalVideo(text("link_embed_url"))?.embedUrl ?? "",

        articleHtml: text("article_html"),
        description: text("description"),
        descriptionHtml: text("description_html"),
        quizPreview: preview ? (source.quiz_preview ?? null) : null,
        extId: text("ext_id"),
        fileIds: text("file_ids"),
        folderIds: text("folder_ids"),

        liveUrl: text("live_meeting_url"),
        liveProviderLabel: text("live_provider_label"),
        livePasscode: text("live_passcode"),
        liveDescription: text("live_description"),
        liveNotes: text("live_pre_class_notes"),
        liveStartMs: time("live_start_iso"),
        liveDurationMin: minutes("live_duration_min"),
        liveHasRecording: source.live_has_recording === true,

        liveClassId: text("live_class_id"),
        liveClassTitle: text("live_class_title"),
        liveClassDescription: text("live_class_description"),
        liveClassStatus: text("live_class_status") || "scheduled",
        liveClassScheduledMs: time("live_class_scheduled_at"),
        liveClassDurationMin: minutes("live_class_duration_minutes"),
        liveClassRecordingUrl: text("live_class_recording_url"),
    };
}
