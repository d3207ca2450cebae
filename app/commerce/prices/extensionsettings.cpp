/*
 * Converts a plan's extension settings between typed values, the JSON that is stored and the rows
 * of text that a form edits. Stored options become rows, and validateExtensionSettings turns the
 * texts back into typed settings or throws a Refusal at the first thing wrong. The `stored` flag
 * travels with a row and decides whether its option keeps an id on the way back.
 */
#include "extensionsettings.h"

#include "reading.h"

#include <QUuid>

QJsonObject planExtensionSettingsToMap(const PlanExtensionSettings &settings)
{
    QJsonArray options;
    for (const ExtensionOption &option : settings.options) {
        QJsonObject row{{"access_value", option.accessValue}, {"access_unit", option.accessUnit}, {"price", option.price}};
        // An option made from a row that isn't stored has an empty id, and then the key is left
        // out altogether.
        if (!option.id.isEmpty())
            row["id"] = option.id;
        options.append(row);
    }
    return {{"enabled", settings.enabled}, {"free_mode", settings.freeMode}, {"days_before", settings.daysBefore},
        {"days_after", settings.daysAfter}, {"free_limit", settings.freeLimit ? QJsonValue(*settings.freeLimit) : QJsonValue()},
        {"options", options}};
}

ExtensionOptionRow newExtensionOptionRow()
{
    // This id only tells rows apart in the form: `stored` stays false, so validation drops it.
    return {.id = QUuid::createUuid().toString()};
}

ExtensionOptionRow extensionOptionRowFrom(const ExtensionOption &option)
{
    return {.id = option.id,
        .stored = true,
        .accessValue = QString::number(option.accessValue),
        .accessUnit = option.accessUnit,
        .price = typedAmount(option.price)};
}

bool hasFreeOptionRow(const QList<ExtensionOptionRow> &rows)
{
    // A price that doesn't parse is an empty optional, which is unequal to 0, so an unfinished row
    // isn't free.
    return std::ranges::any_of(rows, [](const ExtensionOptionRow &row) { return parseAmount(row.price) == 0; });
}

static QString say(const char *text)
{
    return QCoreApplication::translate("ExtensionSettings", text);
}

[[noreturn]] static void refuse(const char *text)
{
    // Only the pointer is captured and translation waits until the function is called, so `text`
    // must outlive the refusal, as a literal does.
    throw Refusal([text] { return say(text); });
}

PlanExtensionSettings validateExtensionSettings(bool enabled, const QString &freeMode, const QList<ExtensionOptionRow> &rows,
    const QString &daysBefore, const QString &daysAfter, const QString &freeLimit)
{
    PlanExtensionSettings settings{.enabled = enabled, .freeMode = freeMode};
    for (const ExtensionOptionRow &row : rows) {
        const std::optional<int> length = parseWhole(row.accessValue, 1, 1200);
        const std::optional<double> price = parseAmount(row.price);
        if (length && price)
            settings.options.append(
                {.id = row.stored ? row.id : QString(), .accessValue = *length, .accessUnit = row.accessUnit, .price = *price});
        else if (enabled && !length)
            refuse(QT_TRANSLATE_NOOP("ExtensionSettings", "Extensión: la duración de cada opción va de 1 a 1200."));
        else if (enabled)
            refuse(QT_TRANSLATE_NOOP("ExtensionSettings", "Extensión: el precio de cada opción debe ser 0 o más."));
    }
    if (enabled && settings.options.isEmpty())
        refuse(QT_TRANSLATE_NOOP("ExtensionSettings", "Extensión: agregá al menos una opción."));
    // The window is checked even with extension off: an incomplete option is then dropped, but 181
    // days are still refused.
    const std::optional<int> before = parseWhole(daysBefore, 0, 180);
    const std::optional<int> after = parseWhole(daysAfter, 0, 180);
    if (!before || !after)
        refuse(QT_TRANSLATE_NOOP("ExtensionSettings", "Extensión: los días de la ventana van de 0 a 180."));
    settings.daysBefore = *before;
    settings.daysAfter = *after;
    settings.freeLimit = parseWhole(freeLimit, 1, 50);
    // parseWhole gives nothing for blank text and for "51" alike; only the blank one means no
    // limit.
    if (!settings.freeLimit && !freeLimit.trimmed().isEmpty())
        refuse(QT_TRANSLATE_NOOP("ExtensionSettings", "Extensión: el máximo sin costo va de 1 a 50 (vacío = sin límite)."));
    return settings;
}

#include "moc_extensionsettings.cpp"
