/*
 * Turns an institution's JSON into an entry, choosing for each theme the best logo there is.
 */
#include "institutionentry.h"

#include "dates.h"
#include "fields.h"

QString InstitutionEntry::joinedDay() const
{
    return joinedAt.isValid() ? formatLocalDate(joinedAt) : QString();
}

InstitutionEntry parseInstitutionEntry(const QString &id, const QJsonObject &institution)
{
    // Gives the first column that holds text. With only logo_dark_url filled, both themes get that
    // one; with none, both stay empty.
    const auto first = [&institution](std::initializer_list<const char *> columns) {
        for (const char *column : columns) {
            if (const QString url = textOf(institution[QLatin1String(column)]); !url.isEmpty())
                return url;
        }
        return QString();
    };
    return {
        .id = id,
        .name = textOf(institution["name"]),
        .lightLogoUrl = first({"logo_light_url", "logo_url", "logo_dark_url"}),
        .darkLogoUrl = first({"logo_dark_url", "logo_light_url", "logo_url"}),
    };
}

#include "moc_institutionentry.cpp"
