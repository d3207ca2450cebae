/*
 * Hands out a script with a fresh token in it and later tells whether a token that comes back
 * still counts. script() notes each token with its time of issue in m_issued, and redeem() takes
 * it out again, so the two share that one map. The page's part is to wait 900 ms and then pass the
 * token to its callback.
 */
#include "captcha.h"

#include "secrets.h"

namespace server {

// A token issued at second 1000 passes at 1299 and is refused at 1300; script() and redeem() both
// count the end itself as expired.
constexpr int tokenSeconds = 300;

// QString::arg() fills in %1. The percent sign of the border radius stays as it is, because no
// digit follows it.
static const char scriptText[] = R"((() => {
    const token = "%1";
    const texts = {
        es: ["Comprobando…", "Listo"],
        en: ["Checking…", "Done"],
        pt: ["Verificando…", "Pronto"],
    };
    window.turnstile = {
        render(place, options) {
            const [wait, done] = texts[options.language] || texts.en;
            const box = document.querySelector(place);
            box.style.cssText = "font: 14px Inter, system-ui, sans-serif; display: flex; gap: 10px; align-items: center;"
                + "color: " + (options.theme === "dark" ? "#F1EDEA" : "#221E1C");
            const ring = document.createElement("span");
            ring.style.cssText = "width: 16px; height: 16px; box-sizing: border-box; border-radius: 50%;"
                + "border: 2px solid #8885; border-top-color: currentColor";
            ring.animate({ rotate: ["0deg", "360deg"] }, { duration: 900, iterations: Infinity });
            const label = document.createElement("span");
            label.textContent = wait;
            box.replaceChildren(ring, label);
            setTimeout(() => {
                ring.getAnimations().forEach(animation => animation.cancel());
                ring.style.borderColor = "#16A34A";
                label.textContent = done;
                options.callback(token);
            }, 900);
        },
    };
    const onload = new URL(document.currentScript.src).searchParams.get("onload");
    if (onload)
        window[onload]();
})();
)";

HttpResponse Captcha::script()
{
    const qint64 now = m_clock.seconds();
    // Tokens that nobody redeems would otherwise stay in the map.
    m_issued.removeIf([now](QHash<QString, qint64>::iterator issued) { return issued.value() + tokenSeconds <= now; });
    const QString token = QString::fromLatin1(randomToken());
    m_issued[token] = now;
    // A cached copy would bring the same token twice, and redeem() accepts it once.
    return {200, QString::fromUtf8(scriptText).arg(token).toUtf8(),
        {{"Content-Type", "text/javascript; charset=utf-8"}, {"Cache-Control", "no-store"}}};
}

bool Captcha::redeem(const QString &token)
{
    const auto issued = m_issued.find(token);
    if (issued == m_issued.end())
        return false;
    const bool isFresh = issued.value() + tokenSeconds > m_clock.seconds();
    // Expired tokens go as well. The time has to be read first, because erasing invalidates the
    // iterator.
    m_issued.erase(issued);
    return isFresh;
}

} // namespace server
