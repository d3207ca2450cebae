/*
 * Gathers all that the player's page is told into one JSON object and has the page built from it.
 * The course's own facts come first, then its outline as HTML, the stored preferences, the texts
 * and the colours of the current appearance.
 */
#include "playerpage.h"

#include "appearancecontroller.h"
#include "fontscalestore.h"
#include "playercourse.h"
#include "playeroutline.h"
#include "playerpreferences.h"
#include "playertexts.h"
#include "webpages.h"

static QColor tinted(const QColor &background, const QColor &tone, float share)
{
    const auto mixed = [share](float below, float above) { return below + (above - below) * share; };
    return QColor::fromRgbF(mixed(background.redF(), tone.redF()), mixed(background.greenF(), tone.greenF()),
        mixed(background.blueF(), tone.blueF()));
}

static void addColors(QJsonObject &data)
{
    const auto &appearance = shared<AppearanceController>();
    // The accent is adapted first, because the colours below are derived from this one and not
    // from the user's raw choice.
    const QColor accent = appearance.fillUnderText(appearance.effectiveAccentColor());
    const QColor background = appearance.light() ? "#F5F5F5" : "#1E1B18";
    data["is_dark_mode"] = !appearance.light();
    data["accent"] = accent.name();
    data["on_accent"] = appearance.textOn(accent).name();
    // Such texts stand on the page and on buttons tinted with the accent.
    const QColor button = tinted(background, accent, appearance.light() ? 0.14f : 0.24f);
    data["accent_text"] = appearance.readableOn(button, accent).name();
}

QString buildPlayerPage(const PlayerCourse &course, int initialStep)
{
    // Starts from the facts, so a key set below replaces a fact of the same name.
    QJsonObject data = course.facts;
    data["course_id"] = course.id;
    data["course_name"] = course.name;
    data["chapters"] = withPlayerHtml(course.outline);
    data["initial_step"] = initialStep;
    data["preview"] = course.isPreview;
    const std::optional<double> volume = readPlayerVolume();
    // Without a stored volume the page gets a null, which differs from a stored 0.
    data["player_volume"] = volume ? QJsonValue(*volume) : QJsonValue();
    data["audio_mode"] = readAudioMode();
    data["texts"] = buildPlayerTexts();
    data["text_scale"] = shared<FontScaleStore>().factor();
    addColors(data);

    return buildPage("player/player.html", data);
}
