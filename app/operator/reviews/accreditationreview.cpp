/*
 * Reads an institution's accreditations, merges each reading with the notes still being written,
 * and stores the operator's decisions. Both load and send read through loadForOperator and hand
 * the answer to show, which pairs old rows with new entries. A decision goes from decide to send,
 * which reads again before it writes, so that it applies to a declaration the operator has really
 * seen. The write itself is in storeDecision, apart from the state object, and takes its data by
 * value.
 */
#include "accreditationreview.h"

#include "backendclient.h"
#include "once.h"
#include "operatorguard.h"
#include "snackbars.h"

#include <QScopeGuard>

/// Others are only shown what is verified, and would take that for all.
static Task<QList<Accreditation>> loadForOperator(QString institutionId)
{
    const Task<> allowed = requireOperator();
    const auto accreditations = co_await loadAccreditations(institutionId);
    // The list is returned once the check has been awaited too, so a failure there takes its
    // place.
    co_await allowed;
    co_return accreditations;
}

// A status other than rejected and pending gets a text for verified, and complete matters for that
// case alone.
static QString textFor(const QString &status, bool complete)
{
    if (status == "rejected")
        return AccreditationReviewState::tr("Acreditación marcada como no verificada.");
    if (status == "pending")
        return AccreditationReviewState::tr("Acreditación devuelta a pendiente.");
    return complete
        ? AccreditationReviewState::tr("Acreditación verificada: el sello ya se ve en el Store.")
        : AccreditationReviewState::tr("Acreditación verificada. El sello se va a ver cuando la institución la complete.");
}

// An entry without code and verifyUrl gives "ID, web de verificación"; one that lacks nothing
// gives an empty string.
QString AccreditationReview::missing() const
{
    QStringList parts;
    if (entry.code.isEmpty())
        parts.append("ID");
    if (entry.lightLogoUrl.isEmpty())
        parts.append(AccreditationReviewState::tr("logo claro"));
    if (entry.verifyUrl.isEmpty())
        parts.append(AccreditationReviewState::tr("web de verificación"));
    return parts.join(", ");
}

int AccreditationReviewState::pending() const
{
    return int(std::ranges::count(all(), "pending", [](const AccreditationReview &row) { return row.entry.reviewStatus; }));
}

bool AccreditationReviewState::isUnsaved() const
{
    return std::ranges::any_of(all(), &AccreditationReview::hasOwnNote);
}

AccreditationReview AccreditationReviewState::row(const QString &id) const
{
    // An unknown id gives a default row with an empty id. The result is a copy, so changes to it
    // have to go back through m_rows.update.
    const auto found = std::ranges::find(all(), id, &AccreditationReview::id);
    return found == all().end() ? AccreditationReview() : *found;
}

void AccreditationReviewState::load()
{
    read(m_reading, loadForOperator(m_institutionId), [this](const QList<Accreditation> &now) { show(now); });
}

/// What is being written stays where it is, whatever else has changed.
void AccreditationReviewState::show(const QList<Accreditation> &now)
{
    // A copy that shrinks with each match, so an old row passes its id and note on to one new row
    // at most.
    QList<AccreditationReview> before = all();
    QList<AccreditationReview> rows;
    // The empty id marks a row that has not been matched yet.
    for (const Accreditation &one : now)
        rows.append({.id = {}, .entry = one, .note = one.reviewNote});
    const auto keepNotes = [&](auto isSame) {
        for (AccreditationReview &row : rows) {
            const auto old =
                std::ranges::find_if(before, [&](const AccreditationReview &old) { return isSame(old.entry, row.entry); });
            if (!row.id.isEmpty() || old == before.end())
                continue;
            // The old id goes on even if the entry's own id is new. The note follows only if it
            // differs from the stored one; otherwise a newly stored note would be hidden by the
            // old.
            row.id = old->id;
            if (old->hasOwnNote())
                row.note = old->note;
            before.erase(old);
        }
    };
    // From the strictest likeness to the loosest. If two entries of one company come back in
    // reverse order, their differing declarations pair them rightly here, where the company alone
    // would swap their notes.
    keepNotes([](const Accreditation &a, const Accreditation &b) { return a.declaration() == b.declaration(); });
    keepNotes([](const Accreditation &a, const Accreditation &b) { return a.company == b.company; });
    keepNotes([](const Accreditation &a, const Accreditation &b) { return a.kind == b.kind && a.code == b.code; });
    for (AccreditationReview &row : rows) {
        if (row.id.isEmpty())
            row.id = row.entry.id;
    }
    m_rows.set(rows);
}

void AccreditationReviewState::writeNote(const QString &id, const QString &note)
{
    AccreditationReview written = row(id);
    written.note = note;
    m_rows.update(written);
    // The unsaved property is worked out from the notes, so its bindings need the signal.
    Q_EMIT changed();
}

void AccreditationReviewState::decide(const QString &id, const QString &status)
{
    // Without this, m_decided would move to another row while the earlier decision is still
    // running.
    if (m_deciding.busy)
        return;
    m_decided = id;
    act(m_deciding, [=, this] { return send(id, status); });
}

/// Goes on when the page is closed.
static Task<> storeDecision(QString institutionId, Accreditation decided)
{
    // Runs on failure as well, since the write may have got through before the error.
    const auto forget = qScopeGuard([&] { shared<AccreditationCache>().forget(institutionId); });
    const auto send = [&]() -> Task<> {
        co_await backend().call("master_review_accreditation",
            {{"p_id", decided.id}, {"p_status", decided.reviewStatus}, {"p_note", decided.reviewNote}});
    };
    const auto isDone = [&]() -> Task<bool> { co_return (co_await loadForOperator(institutionId)).contains(decided); };
    co_await detached::decideOnce("accreditation " + decided.id + ' ' + decided.reviewStatus, send, isDone);
}

Task<> AccreditationReviewState::send(QString id, QString status)
{
    const AccreditationReview seen = row(id);
    auto now = co_await whileShown(loadForOperator(m_institutionId));
    // Searched by declaration and not by id, so an edited declaration isn't found and nothing is
    // decided. If the operator saw pending and chooses verified, a stored pending or verified goes
    // on, but a stored rejected stops here.
    const auto one = std::ranges::find(now, seen.entry.declaration(), &Accreditation::declaration);
    // The institution may have changed it, or another operator may have decided.
    if (one == now.end() || (one->reviewStatus != seen.entry.reviewStatus && one->reviewStatus != status)) {
        show(now);
        snackBars().show(tr("Cambió mientras la revisabas. Mirá cómo quedó y volvé a decidir."), SnackBars::Error);
        co_return;
    }
    // These edits are made inside now, so the show(now) below already carries the decision.
    one->reviewStatus = status;
    one->reviewNote = seen.note.trimmed();
    co_await whileShown(storeDecision(m_institutionId, *one));
    // Read again, because the operator may have typed during the save. If " ok " is still there it
    // becomes the stored "ok" and no longer counts as unsaved; if more was written, that stays.
    AccreditationReview decided = row(id);
    decided.entry = *one;
    if (decided.note == seen.note)
        decided.note = one->reviewNote;
    // Must come before show, which would otherwise compare the note with the old stored one and
    // keep it as unsaved.
    m_rows.update(decided);
    show(now); // the institution may have changed others meanwhile
    if (m_reading.busy)
        load(); // what is on its way may be older
    snackBars().show(textFor(status, one->isComplete()), SnackBars::Success);
}

#include "moc_accreditationreview.cpp"
