/*
 * Turns a course, its draft and the JSON of a step into what a reviewer can read: changed card
 * fields, materials added or taken away, and a few lines about a step. Nothing is kept between
 * calls. Materials pass through without() once in each direction, with a key that decides when two
 * entries are the same, while stepSummary() picks its lines by the type of the step.
 */
#include "comparison.h"

#include "dates.h"
#include "fields.h"

#include <QCoreApplication>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(StepSummary)
};

// Files are the same when their ids are, so a new name alone is no change.
QString fileKey(const QJsonValue &file)
{
    return textOf(file["file_id"]);
}

QString linkKey(const QJsonValue &link)
{
    return textOf(link["title"]).trimmed() + '|' + textOf(link["url"]).trimmed() + '|' + textOf(link["description"]).trimmed();
}

/// The entries of one list whose key isn't in the other.
QJsonArray without(const QJsonValue &entries, const QJsonValue &others, QString (*key)(const QJsonValue &))
{
    // A set ignores repetition: a file that stands twice in one list and once in the other gives
    // no difference.
    QSet<QString> known;
    for (const QJsonValue &entry : others.toArray())
        known.insert(key(entry));
    QJsonArray left;
    for (const QJsonValue &entry : entries.toArray()) {
        if (entry.isObject() && !known.contains(key(entry)))
            left.append(entry);
    }
    return left;
}

QString shortened(const QString &text)
{
    // A text of 240 characters stays whole; one of 241 loses its last and gets the ellipsis.
    constexpr int most = 240;
    return text.size() > most ? text.left(most) + "…" : text;
}

/// The times of a step are UTC texts; older ones may be anything.
QString localTime(const QString &text)
{
    const QDateTime time = parseTimestamp(text);
    return time.isValid() ? formatLocalDateTime(time) : text;
}
}

QList<CardChange> cardChanges(const Course &course, const CourseDraft &draft)
{
    // A null name stands for a draft without card data, so description and modality aren't
    // compared either. A name that is empty but not null is compared.
    if (draft.name.isNull())
        return {};
    QList<CardChange> changes;
    // Both sides are trimmed, or spaces around a text would show as a change.
    if (draft.name.trimmed() != course.name.trimmed())
        changes.append({"name", course.name, draft.name.trimmed()});
    if (draft.description.trimmed() != course.description.trimmed())
        changes.append({"description", course.description.trimmed(), draft.description.trimmed()});
    // An empty modality in the draft leaves that of the course alone, whereas an empty description
    // above counts as taking the text away.
    if (!draft.modality.isEmpty() && draft.modality != course.modality)
        changes.append({"modality", course.modality, draft.modality});
    return changes;
}

QList<MaterialChange> materialChanges(const QJsonObject &course, const QJsonObject &draft)
{
    QList<MaterialChange> changes;
    // The order is fixed: links before files, and within each what is added before what goes.
    for (const bool isLink : {true, false}) {
        const QLatin1String list(isLink ? "course_links" : "course_files");
        const auto key = isLink ? linkKey : fileKey;
        for (const bool added : {true, false}) {
            // Swapping the two lists turns additions into removals. With files a and b in the
            // course and b and c in the draft, c is added and a is taken away.
            for (const QJsonValue &entry :
                added ? without(draft[list], course[list], key) : without(course[list], draft[list], key))
                changes.append(
                    {added, isLink, textOf(entry[isLink ? "title" : "name"]), isLink ? textOf(entry["url"]) : QString()});
        }
    }
    return changes;
}

QStringList stepSummary(const QJsonObject &step)
{
    // A step whose type is missing or isn't a string counts as a video.
    const QString type = step["type"].toString("video");
    const QJsonObject settings = step["config"].toObject();
    const auto text = [&settings](const char *key) { return textOf(settings[QLatin1String(key)]).trimmed(); };
    const auto count = [&settings](const char *key) { return int(settings[QLatin1String(key)].toArray().size()); };

    QStringList lines;
    // Both returns leave at once, so an article never gets the description line at the end.
    if (type == "article") {
        if (!text("content").isEmpty())
            return {shortened(text("content"))};
        return {text("content_delta").isEmpty() ? Texts::tr("Artículo vacío.") : Texts::tr("Artículo con contenido.")};
    }
    if (type == "video") {
        // Joined just to see whether one of them is filled; any single one is enough.
        const QString video = text("video_id") + text("library_video_id") + text("link_url") + text("link_embed_url");
        lines = {video.isEmpty() ? Texts::tr("Sin video asignado.") : Texts::tr("Video asociado.")};
    } else if (type == "pdf") {
        lines = {text("fileName").isEmpty() ? Texts::tr("Sin PDF cargado.") : Texts::tr("PDF: %1").arg(text("fileName"))};
    } else if (type == "quiz" || type == "survey") {
        lines = {Texts::tr("%n preguntas.", "", count("questions"))};
    } else if (type == "download") {
        lines = {Texts::tr("%n archivos para descargar.", "", count("files"))};
        if (const int folders = count("folders"); folders > 0)
            lines.append(Texts::tr("%n carpetas para descargar.", "", folders));
    } else if (type == "live") {
        // The presence of the key decides, not its content: url is read where meeting_url is
        // absent.
        const QString room = text(settings.contains("meeting_url") ? "meeting_url" : "url");
        lines = {room.isEmpty() ? Texts::tr("Sin enlace de sala.") : Texts::tr("Sala configurada.")};
        if (!text("start_datetime").isEmpty())
            lines.append(Texts::tr("Inicio: %1").arg(localTime(text("start_datetime"))));
    } else if (type == "live_class") {
        lines = {text("scheduled_at").isEmpty() ? Texts::tr("Clase en vivo sin fecha programada.")
                                                : Texts::tr("Programada: %1").arg(localTime(text("scheduled_at")))};
    } else if (type == "assignment") {
        // Without a title neither deadline nor instructions are listed, but the description below
        // still is.
        if (text("assignment_title").isEmpty()) {
            lines = {Texts::tr("Trabajo práctico sin definir.")};
        } else {
            lines = {Texts::tr("TP: %1").arg(text("assignment_title"))};
            if (text("due_mode") == "date") {
                lines.append(text("due_date").isEmpty() ? Texts::tr("Fecha límite: por fecha, sin fecha cargada.")
                                                        : Texts::tr("Fecha límite: %1").arg(localTime(text("due_date"))));
            } else if (text("due_mode") == "access_time") {
                lines.append(Texts::tr(
                    "Fecha límite: %n días desde que el alumno accede.", "", settings["due_days_after_access"].toInt()));
            } else {
                // Reached by every other due_mode, a missing one included.
                lines.append(Texts::tr("Fecha límite: sin límite."));
            }
            lines.append(text("content").isEmpty() ? Texts::tr("Sin enunciado.")
                                                   : Texts::tr("Enunciado: %1").arg(shortened(text("content"))));
        }
    } else {
        // A type that has no branch above is named as it stands, so that the step doesn't look
        // empty.
        lines = {Texts::tr("Paso de tipo \"%1\".").arg(type)};
    }
    if (!text("description").isEmpty())
        lines.append(Texts::tr("Descripción: %1").arg(text("description")));
    return lines;
}

#include "moc_comparison.cpp"
