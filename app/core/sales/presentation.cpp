/*
 * Carries a product's store presentation between JSON and ProductPresentation, and words its level
 * and length in Spanish. Reading is lenient: texts are trimmed, an unknown level becomes empty and
 * an unreadable duration 0, so saving what was read doesn't write the odd value back.
 */
#include "presentation.h"

#include "fields.h"

#include <QCoreApplication>

QString ProductPresentation::levelText() const
{
    static const QHash<QString, const char *> texts{
        {"inicial", QT_TRANSLATE_NOOP("ProductPresentation", "Nivel inicial")},
        {"intermedio", QT_TRANSLATE_NOOP("ProductPresentation", "Nivel intermedio")},
        {"avanzado", QT_TRANSLATE_NOOP("ProductPresentation", "Nivel avanzado")},
    };
    // For a level that isn't listed value() gives a null pointer, and the text stays empty.
    const char *text = texts.value(level);
    return text ? QCoreApplication::translate("ProductPresentation", text) : QString();
}

QString ProductPresentation::durationText() const
{
    if (durationHours <= 0)
        return {};
    // 1.5 gives "1,5 h" and 2 gives "2 h", while 1.96 isn't whole and rounds to "2,0 h".
    const bool isWhole = durationHours == std::floor(durationHours);
    return QString::number(durationHours, 'f', isWhole ? 0 : 1).replace('.', ',') + " h";
}

ProductPresentation parsePresentation(const QJsonValue &value)
{
    // Must match the keys in levelText(): a level missing here is dropped on reading, one missing
    // there is shown as nothing.
    static const QStringList levels{"inicial", "intermedio", "avanzado"};
    const auto text = [&value](const char *key) { return textOf(value[QLatin1String(key)]).trimmed(); };
    return {.category = text("category"),
        .tagline = text("tagline"),
        .level = levels.contains(text("level")) ? text("level") : QString(),
        .durationHours = text("duration_hours").toDouble(),
        .learnings = textsOf(value["learnings"]),
        .requirements = textsOf(value["requirements"]),
        .copyrightRegistration = text("copyright_reg"),
        .trailerVideoId = text("trailer_video_id"),
        .storeTitle = text("store_title"),
        .posterLine1 = text("poster_line_1"),
        .posterLine2 = text("poster_line_2"),
        .hasOwnPosterTitle = value["poster_title"] == "custom"};
}

QJsonObject presentationToJson(const ProductPresentation &presentation)
{
    // The two lists are written even when empty, as [], while a duration of 0 becomes null. The
    // poster title is stored as "custom" or null, the only value parsePresentation() takes for an
    // own title being "custom".
    return {{"category", orNull(presentation.category)},
        {"tagline", orNull(presentation.tagline)},
        {"level", orNull(presentation.level)},
        {"duration_hours", presentation.durationHours > 0 ? QJsonValue(presentation.durationHours) : QJsonValue()},
        {"learnings", QJsonArray::fromStringList(presentation.learnings)},
        {"requirements", QJsonArray::fromStringList(presentation.requirements)},
        {"copyright_reg", orNull(presentation.copyrightRegistration)},
        {"trailer_video_id", orNull(presentation.trailerVideoId)},
        {"store_title", orNull(presentation.storeTitle)},
        {"poster_line_1", orNull(presentation.posterLine1)},
        {"poster_line_2", orNull(presentation.posterLine2)},
        {"poster_title", presentation.hasOwnPosterTitle ? QJsonValue("custom") : QJsonValue()}};
}
