/*
 * Shows the drafts of one institution that wait for review, oldest first. The institution's id is
 * taken once, in the constructor, and each reload asks the backend for that institution's rows
 * again. Opening a draft leaves its id and sending time with the shell, which outlasts this
 * screen. From that note and the present list, next() works out the row to go on with.
 */
#include "pendingdraftsscreen.h"

#include "allrows.h"
#include "backendclient.h"
#include "coursedraftsstore.h"
#include "dates.h"
#include "homeshell.h"
#include "institutioncontextstore.h"

static const QString section = "org_pending_drafts";

PendingDraftsScreenState::PendingDraftsScreenState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    // Others send and decide while this is looked at.
    connect(&shared<CourseDraftsStore>(), &CourseDraftsStore::changed, this, [this] {
        // Before the first list has loaded, a change of the store starts no second reading beside
        // the one begun below.
        if (m_reading.loaded)
            reload();
    });
    reload();
}

Task<QList<PendingDraft>> PendingDraftsScreenState::load(QString institutionId)
{
    // Thrown inside the task, so it reaches m_reading as a failure just as a backend error would.
    if (institutionId.isEmpty())
        throw Refusal([] { return tr("No hay institución activa."); });
    const QJsonArray rows = co_await allRows(backend()
            .from("course_drafts")
            .select("id, course_id, created_by, submitted_at, courses!inner(organization_id, name, icon_url, content_model)")
            .eq("status", "pending_review")
            .eq("courses.organization_id", institutionId));
    QList<PendingDraft> drafts;
    for (const QJsonValue &row : rows) {
        const QJsonValue course = row["courses"];
        drafts.append({
            .id = row["id"].toString(),
            .courseId = row["course_id"].toString(),
            .courseName = course["name"].toString(),
            .iconUrl = course["icon_url"].toString(),
            .contentModel = course["content_model"].toString("fixed"),
            .authorId = row["created_by"].toString(),
            .sentAt = parseTimestamp(row["submitted_at"]),
        });
    }
    // next() looks for the first draft sent later than the opened one, so it depends on this
    // order.
    std::ranges::stable_sort(drafts, {}, &PendingDraft::sentAt);
    co_return drafts;
}

void PendingDraftsScreenState::reload()
{
    read(m_reading, load(m_institutionId), [this](const QList<PendingDraft> &drafts) { m_drafts.set(drafts); });
}

void PendingDraftsScreenState::open(const PendingDraft &draft)
{
    // The note reads "id time", split at the first space by next(). Milliseconds are kept because
    // next() compares the time with those of the other drafts.
    shared<HomeShell>().remember(section, draft.id + ' ' + draft.sentAt.toUTC().toString(Qt::ISODateWithMs));
    shared<HomeShell>().open("org_draft_review", {{"draftId", draft.id}});
}

int PendingDraftsScreenState::next() const
{
    const QString opened = shared<HomeShell>().remembered(section);
    const QList<PendingDraft> &drafts = m_drafts.all();
    if (opened.isEmpty() || drafts.isEmpty())
        return -1;
    const QDateTime sentAt = parseTimestamp(opened.section(' ', 1));
    const auto next = std::ranges::find_if(drafts, [&](const PendingDraft &draft) {
        // With drafts sent at 9, 10 and 11, opening the second and deciding it leaves those of 9
        // and 11, and the search stops at row 1, the one of 11. If the decided draft was the last
        // of three, the search ends at 2 and the line below brings it back to row 1.
        return draft.id == opened.section(' ', 0, 0) || !draft.sentAt.isValid() || draft.sentAt > sentAt;
    });
    return std::min(int(next - drafts.begin()), int(drafts.size()) - 1);
}

#include "moc_pendingdraftsscreen.cpp"
