/*
 * Takes a course through the steps around its review: starting a draft, discarding it and sending
 * the course in. Each action hands decideOnce() a way to send and a way to find out from the
 * stored data whether it is done, and then showDone() reads the course again. Discarding and
 * sending in both write through handOver(), which refuses to write over a newer version.
 */
#include "backendclient.h"
#include "coursedocument.h"
#include "dates.h"
#include "once.h"

/// What was done is done, though it can't be read yet.
Task<> CourseDocument::showDone()
{
    try {
        co_await refresh();
    } catch (const std::exception &) {
        // A failed reading must not look like a failure of the action before it, so the exception
        // ends here.
        reload();
    }
}

Task<> CourseDocument::startDraft()
{
    const auto isStarted = [this]() -> Task<bool> {
        co_await refresh();
        co_return mode() != EditModes::NeedsDraft;
    };
    if (!co_await isStarted()) {
        // Copied from what is saved, just after isStarted() has refreshed it. Changes that are
        // still unsaved are left to saveSoon() at the end.
        QJsonObject draft = m_saved.material;
        draft["course_id"] = m_courseId;
        draft["chapters"] = writeChapters(m_saved.content);
        const auto send = [=, this]() -> Task<> {
            co_await whileShown(backend().from("course_drafts").select("id").insert(draft));
        };
        co_await decideOnce("draft of " + m_courseId, send, isStarted);
        co_await showDone();
    }
    if (isUnsaved())
        saveSoon(); // it takes what came too late for the course
}

/// Somebody else may have written between the last reading and this.
static Refusal justChanged()
{
    return Refusal([] { return CourseDocument::tr("El curso cambió en este momento. Revisalo y volvé a intentarlo."); });
}

Task<> CourseDocument::handOver(QJsonObject values, QString action)
{
    // Both are noted before the first wait, as refresh() may replace them. The version is also a
    // condition of the update: if somebody wrote in between, no row matches and nothing is
    // overwritten.
    const QString draftId = draft().id, version = storedVersion();
    values["updated_at"] = changeTime(version);
    TableQuery row = storedRow();
    row.select("id").eq("updated_at", version).in(m_draft ? "status" : "approval_status", {"draft", "changes_requested"});
    const QJsonArray rows = co_await whileShown(row.update(values));
    if (rows.isEmpty())
        co_await refresh();
    // The same draft with another version means that somebody else wrote. An empty result for
    // another reason, such as a status that no longer allows this, is left to
    // requireAffectedRows().
    if (rows.isEmpty() && draft().id == draftId && storedVersion() != version)
        throw justChanged();
    requireAffectedRows(rows, action);
}

Task<> CourseDocument::discardDraft(QString draftId)
{
    const auto isDiscarded = [this, draftId]() -> Task<bool> {
        auto discarded = backend().from("course_drafts").select("id").eq("id", draftId).eq("status", "discarded");
        co_return (co_await whileShown(discarded.maybeRow())).has_value();
    };
    const auto send = [this, draftId] {
        // Another draft may have taken its place by now, and handOver() would write to whichever
        // is current.
        if (draft().id != draftId)
            throw justChanged();
        return handOver({{"status", "discarded"}}, tr("descartar el borrador"));
    };
    co_await decideOnce("discard " + draftId, send, isDiscarded);
    m_saved = m_now; // nothing of it is wanted any more
    m_contested.clear();
    co_await showDone();
}

Task<> CourseDocument::sendForReview()
{
    const auto send = [this] {
        // Chosen when it is sent, because a draft and a course without one keep their status under
        // different names.
        const QJsonObject sent = m_draft ? QJsonObject{{"status", "pending_review"}, {"submitted_at", changeTime()}}
                                         : QJsonObject{{"approval_status", "pending_review"}};
        return handOver(sent, tr("enviar el curso a revisión"));
    };
    const auto isSent = [this]() -> Task<bool> {
        co_await refresh();
        co_return isUnderReview();
    };
    co_await decideOnce("review " + m_courseId, send, isSent);
    co_await showDone();
}
