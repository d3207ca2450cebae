import { send } from "../program.js";
import { t } from "../texts.js";

const ANSWER_LIMIT = 20_000;
const encode = (value) => encodeURIComponent(JSON.stringify(value));

/** The course's forum as the page knows it: what was read last, and what the program is doing for the person. */
export class Forum {
    /** Calls `changed` when there is something else to show, and `returned` with messages that could not be sent. */
    constructor(courseId, { changed, returned, sent }) {
        Object.assign(this, { courseId, changed, returned, sent });
        /** What the program has read; null before that. */
        this.data = null;
        this.filter = { cat: "", un: false, mine: false };
        this.search = "";
        this.isLoading = false;
        /** Why the last reading failed. */
        this.failure = "";
        /** Messages that `data` doesn't have yet: {place, content} and what the view adds. */
        this.outgoing = [];
        this.requests = new Map();
        this.known = new Set();
        this.lastNumber = 0;
    }

    load() {
        this.isLoading = true;
        this.isStale = false;
        this.lastLoad = ++this.lastNumber;
        clearTimeout(this.limit);
        this.limit = setTimeout(() => this.endLoad(t("pwServerNoResponse")), ANSWER_LIMIT);
        send("forum_feed", this.courseId, encode({ ...this.filter, q: this.search, load: this.lastLoad }));
        this.changed();
    }

    endLoad(failure = "") {
        clearTimeout(this.limit);
        this.isLoading = false;
        this.failure = failure;
        this.changed();
        if (this.isStale) this.load();
    }

    /** Somebody has written or changed something. */
    onChanged() {
        if (this.isLoading) this.isStale = true;
        else this.load();
    }

    onFeed({ data, load }) {
        if (load !== this.lastLoad) return;
        // One's own message is in the forum before its pictures and files are. Until then it is shown as on its way.
        const isArriving = ({ id, mine }, place) =>
            this.data && mine && !this.known.has(id) && this.outgoing.some((message) => message.place === place && !message.isThere);
        const questions = (data.questions ?? [])
            .filter(({ q }) => !isArriving(q, ""))
            .map((topic) => ({ ...topic, replies: topic.replies.filter((reply) => !isArriving(reply, topic.id)) }));
        for (const { q, replies } of questions) for (const { id } of [q, ...replies]) this.known.add(id);
        this.outgoing = this.outgoing.filter(({ isThere }) => !isThere);
        this.data = { ...data, questions };
        this.endLoad();
    }

    onDone(message) {
        this.requests.get(message.key ?? message.what)?.resolve(message);
    }
    onError({ stage, key, load, message }) {
        if (stage !== "load") this.requests.get(key ?? stage)?.reject(new Error(message || t("pwSomethingWrong")));
        else if (load === this.lastLoad) this.endLoad(message || t("fcLoadError"));
    }

    async request(key, action, id, more) {
        try {
            return await new Promise((resolve, reject) => {
                this.requests.set(key, { resolve, reject });
                send(action, id, more);
                this.changed();
            });
        } finally {
            this.requests.delete(key);
        }
    }

    /** Does one of the small things, such as marking a question as resolved. False when another one of its kind is being done. */
    async act(what, action, id, more = "") {
        if (this.requests.has(what)) return false;
        const limit = setTimeout(() => this.onError({ stage: what, message: t("pwServerNoResponse") }), ANSWER_LIMIT);
        try {
            await this.request(what, action, id, typeof more === "string" ? more : encode(more));
            this.load();
            return true;
        } finally {
            clearTimeout(limit);
        }
    }

    /**
     * Publishes a text. Gives the `id` of what it has become, and in `notice` what is missing of it. An upload takes as long as
     * it takes: whoever was told that it failed would send it twice.
     */
    async publish(action, id, content) {
        const key = ++this.lastNumber;
        const done = await this.request(key, action, id, encode({ ...content, key }));
        this.load();
        return done;
    }

    /** Sends a message to the question `place`, or without one as a new question. Those to one place go one after the other. */
    post(place, content, view) {
        this.outgoing.push({ place, content, ...view });
        this.changed();
        this.sendNext(place);
    }

    async sendNext(place) {
        const waiting = () => this.outgoing.filter((message) => message.place === place && !message.isThere);
        const [next] = waiting();
        if (!next || next.isSent) return;
        next.isSent = true;
        try {
            const done = await this.publish(place ? "forum_reply2" : "forum_ask2", place || this.courseId, next.content);
            next.isThere = true;
            this.sent(done);
        } catch (error) {
            // What follows it would make no sense alone.
            const back = waiting();
            this.outgoing = this.outgoing.filter((message) => !back.includes(message));
            this.returned(place, back, error.message);
            this.changed();
        }
        this.sendNext(place);
    }
}
