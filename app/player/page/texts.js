let texts = {};

export function useTexts(given) {
    texts = given;
}

/** The text of a key, with its {places} filled. */
export function t(key, values = {}) {
    return (texts[key] ?? key).replace(/\{(\w+)\}/g, (place, name) => values[name] ?? place);
}

/** 75 is 1:15, 3675 is 1:01:15. */
export function clockText(seconds) {
    const whole = Math.max(0, Math.floor(seconds || 0));
    const two = (number) => String(number).padStart(2, "0");
    const minutes = Math.floor(whole / 60);
    return minutes < 60 ? `${minutes}:${two(whole % 60)}` : `${Math.floor(minutes / 60)}:${two(minutes % 60)}:${two(whole % 60)}`;
}

export function sizeText(bytes) {
    if (bytes < 1024) return `${bytes} B`;
    if (bytes < 1024 * 1024) return `${Math.round(bytes / 1024)} KB`;
    return `${(bytes / 1024 / 1024).toFixed(1).replace(".", t("decSep"))} MB`;
}

export function dayText(time) {
    return new Date(time).toLocaleDateString(t("dateLocale"), { weekday: "long", day: "numeric", month: "long" });
}

export function dateText(time) {
    const date = new Date(time);
    const two = (number) => String(number).padStart(2, "0");
    return t("pwDateTimeHs", { date: dayText(time), time: `${two(date.getHours())}:${two(date.getMinutes())}` });
}
