const SAVE_EVERY = 30_000;
const SAVE_BEYOND = 5;
const RESUME_FROM = 60;
const NEAR_END = 10;

/** How much of a video step was watched, how far forward the student may go, and when to save the place. */
export class Watching {
    constructor(step, isLimited) {
        this.step = step;
        this.isLimited = isLimited;
        this.savedAt = -Infinity;
        this.savedPosition = step.videoPosition;
    }

    /** True once enough of the video was watched. */
    reached(position, duration, seeking) {
        if (!(duration > 0 && Number.isFinite(duration))) return false;
        const step = this.step;
        // Only what plays on from the furthest point counts, not what is jumped to.
        if (!seeking && position <= step.videoMax + 3) step.videoMax = Math.max(step.videoMax, position);
        const watched = this.isLimited() ? step.videoMax : position;
        return (watched / duration) * 100 >= step.completionThreshold;
    }

    /** Where a jump to `position` may lead. */
    allowed(position) {
        return this.isLimited() && position > this.step.videoMax + 1 ? this.step.videoMax : position;
    }

    /** The whole seconds to save now, or null. */
    toSave(position, now, forced = false) {
        if (!(position > 0 && Number.isFinite(position)) || !this.step.stepId) return null;
        const moved = Math.abs(position - this.savedPosition);
        const due = now - this.savedAt >= SAVE_EVERY && moved >= SAVE_BEYOND;
        // Of a video that stood still there is nothing to tell: the student may have gone on with it on another computer.
        if (moved < 1 || !(forced || due)) return null;
        this.savedAt = now;
        this.savedPosition = position;
        this.step.videoPosition = position;
        return Math.floor(position);
    }
}

/** Where a video starts that was left at `position`; its duration may not be known yet. */
export function resumePosition(position, duration = NaN) {
    const nearEnd = Number.isFinite(duration) && position >= duration - NEAR_END;
    return position >= RESUME_FROM && !nearEnd ? position : 0;
}
