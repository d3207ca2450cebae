import assert from "node:assert/strict";
import { test } from "node:test";
import { countdownText, liveClassState, meetingState } from "../../app/player/page/steps/live.js";
import { useTexts } from "../../app/player/page/texts.js";

const minute = 60_000;

test("A meeting opens a quarter of an hour before its time and ends four hours after", () => {
    const states = { 16: "upcoming", 15: "live", "-240": "live", "-241": "finished" };
    for (const [minutes, state] of Object.entries(states)) assert.equal(meetingState(1e12 + minutes * minute, 1e12), state, minutes);
    assert.equal(meetingState(0, 1e12), "unscheduled");
});

test("A class that nobody opens is over after its time", () => {
    const step = { liveClassScheduledMs: 1e12, liveClassDurationMin: 45 };
    const states = { "-1": "upcoming", 44: "now", 46: "ended" };
    for (const [minutes, state] of Object.entries(states)) assert.equal(liveClassState(step, 1e12 + minutes * minute), state, minutes);
});

test("A countdown names what matters at its distance", () => {
    const units = {
        pwLiveDay: "{n} día",
        pwLiveDays: "{n} días",
        pwLiveHour: "{n} hora",
        pwLiveHours: "{n} horas",
        pwLiveMinutes: "{n} minutos",
    };
    useTexts({ pwLiveStartsIn: "{time}", ...units });
    const cases = [
        [(27 * 60 + 20) * minute, "1 día, 3 horas"],
        [48 * 60 * minute, "2 días"],
        [65 * minute, "1 hora, 5 minutos"],
        [minute - 1, "pwLiveStartsUnder1Min"],
        [0, "pwLiveAboutToStart"],
    ];
    for (const [remaining, text] of cases) assert.equal(countdownText(remaining), text);
});
