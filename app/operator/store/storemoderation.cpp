/*
 * Lists the store's courses and institutions and takes one out or puts it back. Both kinds share
 * ModeratedEntry, and its isInstitution picks the list, the loader and the backend call in write.
 * A decision goes from decide to write, which reads the current state before it changes anything.
 * Success and failure both end in a new load, so the lists follow what is stored.
 */
#include "storemoderation.h"

#include "allrows.h"
#include "backendclient.h"
#include "fields.h"
#include "formrow.h"
#include "names.h"
#include "once.h"
#include "snackbars.h"

namespace {
ModeratedEntry parseCourseEntry(const QJsonObject &row)
{
    return {
        .id = required(row, "id"),
        .name = shownName(textOf(row["name"])),
        .institutionName = shownName(textOf(row["organization_name"])),
        .students = row["enrolled_count"].toInt(),
        .disabled = row["master_disabled"].toBool(),
        .reason = textOf(row["master_disabled_reason"]),
    };
}

ModeratedEntry parseInstitutionEntry(const QJsonObject &row)
{
    // The flag has to be set here, since write would treat the entry as a course without it.
    return {
        .id = required(row, "id"),
        .isInstitution = true,
        .name = shownName(textOf(row["name"])),
        .courses = row["published_courses_count"].toInt(),
        .students = row["total_students_count"].toInt(),
        .disabled = row["store_disabled_by_master"].toBool(),
        .reason = textOf(row["store_disabled_reason"]),
    };
}

Task<QList<ModeratedEntry>> loadCourses()
{
    co_return parseRows(co_await allRows(Pages("master_list_store_courses")), parseCourseEntry);
}

Task<QList<ModeratedEntry>> loadInstitutions()
{
    co_return parseRows(co_await allRows(Pages("master_list_store_organizations")), parseInstitutionEntry);
}

struct StoreLists {
    QList<ModeratedEntry> courses;
    QList<ModeratedEntry> institutions;
};

Task<StoreLists> loadStoreLists()
{
    // Created before the courses are awaited and collected after them. If either fails, neither
    // list is shown.
    Task<QList<ModeratedEntry>> institutions = loadInstitutions();
    QList<ModeratedEntry> courses = co_await loadCourses();
    co_return StoreLists{courses, co_await institutions};
}
}

void StoreModerationState::load()
{
    read(m_reading, loadStoreLists(), [this](const StoreLists &lists) {
        m_courses.set(lists.courses);
        m_institutions.set(lists.institutions);
    });
}

void StoreModerationState::decide(const ModeratedEntry &entry, bool disabled, const QString &reason)
{
    // The captures are copies and write takes its parameters by value, since the work outlasts
    // this call and its references.
    act(m_deciding, [=, this] { return write(entry, disabled, reason); });
}

Task<> StoreModerationState::write(ModeratedEntry entry, bool disabled, QString reason)
{
    // Gives the field its label for requireSeen. The macro only marks the text for translation.
    static const FieldNames names{
        .context = "StoreModerationState", .names = {{"reason", QT_TRANSLATE_NOOP("StoreModerationState", "Motivo")}}};
    const QJsonValue why = orNull(reason.trimmed());
    ShownRows<ModeratedEntry> &list = entry.isInstitution ? m_institutions : m_courses;
    // Holds what is stored now, as isDone finds it; until then, what the operator saw.
    ModeratedEntry known = entry;
    const auto isDone = [&]() -> Task<bool> {
        const QList<ModeratedEntry> present = co_await whileShown(entry.isInstitution ? loadInstitutions() : loadCourses());
        const auto now = std::ranges::find(present, entry.id, &ModeratedEntry::id);
        // An entry that is no longer listed counts as not done, and known falls back to what the
        // operator saw, so the call is still made.
        if (now == present.end() || now->disabled != disabled) {
            known = now == present.end() ? entry : *now;
            co_return false;
        }
        if (disabled && now->reason != reason.trimmed()) { // a colleague's reason stays
            // When disabling, the same reason counts as done. If "spam" is stored and the operator
            // wrote "fraude", the row shows "spam" and the refusal quotes it. Reactivating doesn't
            // compare reasons here.
            list.update(*now);
            throw Refusal(
                [why = now->reason] { return tr("Otra persona ya lo desactivó. Motivo: %1").arg(why.isEmpty() ? "—" : why); });
        }
        co_return true;
    };
    const auto send = [&]() -> Task<> {
        if (co_await isDone())
            co_return;
        // Shows the stored state even if the check below or the call fails.
        list.update(known);
        if (!disabled) // it may be out for something else by now
            requireSeen({{"reason", entry.reason}}, {{"reason", known.reason}}, names);
        if (entry.isInstitution) {
            co_await whileShown(backend().call("master_toggle_org_store_disabled",
                {{"p_organization_id", entry.id}, {"p_disabled", disabled}, {"p_reason", why}}));
        } else {
            co_await whileShown(backend().call(
                "master_toggle_course_disabled", {{"p_course_id", entry.id}, {"p_disabled", disabled}, {"p_reason", why}}));
        }
    };
    try {
        co_await decideOnce((disabled ? "disable " : "enable ") + entry.id, send, isDone);
    } catch (const std::exception &error) {
        // The write may have got through despite the error, so the lists are read again. The
        // exception goes on to act, and reactivating also emits a signal because no dialog is
        // there to show it.
        load();
        if (!disabled)
            Q_EMIT notPutBack(errorUserText(error));
        throw;
    }
    // Entry is this coroutine's own copy. Reactivating empties the reason, so the row doesn't keep
    // an outdated one until load has answered.
    entry.disabled = disabled;
    entry.reason = disabled ? reason.trimmed() : QString();
    list.update(entry);
    load();
    snackBars().show(entry.isInstitution
            ? (disabled ? tr("Institución desactivada del Store.") : tr("Institución reactivada en el Store."))
            : (disabled ? tr("Curso desactivado del Store.") : tr("Curso reactivado en el Store.")),
        SnackBars::Success);
}

#include "moc_storemoderation.cpp"
