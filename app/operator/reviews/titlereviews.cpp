/*
 * Keeps the instructors' titles for the operator and saves decisions on them, several at a time if
 * they concern different titles. The list in m_titles is the source, and arrange derives the
 * visible rows from it after reload, put or a change of filter. A decision runs from decide
 * through review, which marks the title as busy and reports the outcome, to save, which compares
 * with the backend before it writes. Notes lie apart in m_notes by instructor id, so a new reading
 * leaves them alone.
 */
#include "titlereviews.h"

#include "allrows.h"
#include "backendclient.h"
#include "fields.h"
#include "flowuser.h"
#include "instructorprofilecache.h"
#include "names.h"
#include "once.h"
#include "snackbars.h"
#include "unfinishedact.h"

// Name, email, picture, status and note are left out: a change in those doesn't alter what was
// checked.
bool ReviewedTitle::claimsTheSameAs(const ReviewedTitle &other) const
{
    return title == other.title && credentials == other.credentials && badges == other.badges;
}

ReviewedTitle parseReviewedTitle(const QJsonObject &row)
{
    const auto text = [&row](const char *column) { return textOf(row[QLatin1String(column)]).trimmed(); };
    const QString status = text("status");
    QStringList credentials{text("degree_title"), text("instructor_title"), text("instructor_license")};
    // Empty parts would leave stray separators. A degree "Ingeniera" and a license "MP 1234"
    // without the middle one give "Ingeniera · MP 1234".
    credentials.removeAll({});
    return {
        .id = textOf(row["user_id"]),
        .name = shownName(text("name")),
        .email = text("email"),
        .avatarUrl = text("avatar_url"),
        .title = text("window_title"),
        .status = status.isEmpty() ? "pending" : status,
        .note = text("review_note"),
        .credentials = credentials.join(" · "),
        .badges = parseEach(row, "badges", parseProfileBadge),
    };
}

static Task<QList<ReviewedTitle>> loadTitles()
{
    co_return parseRows(co_await allRows(Pages("master_instructor_titles")), parseReviewedTitle);
}

void TitleReviews::clear()
{
    m_reading.forget();
    m_titles.clear();
    m_notes.clear();
    m_busy.clear();
    m_reviewedShown = false;
    // The visible rows are a separate list and would outlive m_titles without this.
    arrange();
}

void TitleReviews::arrange()
{
    QList<ReviewedTitle> shown, reviewed;
    // Both groups keep the order of m_titles. With A pending, B verified and C pending, the rows
    // are A, C, and then B if the reviewed ones are wanted.
    for (const ReviewedTitle &title : std::as_const(m_titles))
        (title.isPending() ? shown : reviewed).append(title);
    m_rows.set(m_reviewedShown ? shown + reviewed : shown);
}

void TitleReviews::showReviewed(bool shown)
{
    m_reviewedShown = shown;
    arrange();
    Q_EMIT changed();
}

void TitleReviews::reload()
{
    read(m_reading, loadTitles(), [this](const QList<ReviewedTitle> &titles) {
        m_titles = titles;
        arrange();
    });
}

void TitleReviews::put(const QString &id, const std::optional<ReviewedTitle> &now)
{
    // Replaces or removes a known title but adds none: an id that isn't in the list changes
    // nothing.
    const auto known = std::ranges::find(m_titles, id, &ReviewedTitle::id);
    if (known == m_titles.end())
        return;
    if (now)
        *known = *now;
    else
        m_titles.erase(known);
    arrange();
    // What is still on its way was read before.
    if (m_reading.busy)
        reload();
}

void TitleReviews::decide(const ReviewedTitle &seen, const QString &status)
{
    // One decision at a time for a title. The note is taken now, so what is typed later doesn't
    // slip into this one.
    if (!m_busy.contains(seen.id))
        runDetached(review(seen, status, noteFor(seen).trimmed()));
}

Task<> TitleReviews::review(ReviewedTitle seen, QString status, QString note)
{
    const FlowUser user;
    const QString name = seen.name.isEmpty() ? tr("Instructor") : seen.name;
    const UnfinishedAct act(name);
    m_busy.append(seen.id);
    Q_EMIT changed();
    // Kept as text until after the try block, so that success and failure both pass through the
    // same clearing of m_busy.
    QString problem;
    try {
        co_await whileShown(save(seen, status, note));
    } catch (const std::exception &error) {
        problem = errorUserText(error);
    }
    // Stands between the wait and the first change to the shared state.
    user.check();
    m_busy.removeOne(seen.id);
    Q_EMIT changed();
    if (!problem.isEmpty()) {
        snackBars().show(tr("No se pudo guardar la revisión de %1: %2").arg(name, problem), SnackBars::Error);
        co_return;
    }
    const SnackBar outcome{.text = status == "verified" ? tr("Título verificado: %1 ya se ve con la tilde.").arg(name)
            : status == "rejected"                      ? tr("Título marcado como no verificado: no se muestra.")
                                                        : tr("Título devuelto a pendiente."),
        .look = SnackBar::Success};
    // Whoever answers many reads only the newest outcome, but every failure.
    if (snackBars().current().look == SnackBar::Error)
        snackBars().show(outcome);
    else
        snackBars().showNow(outcome);
}

Task<> TitleReviews::save(ReviewedTitle seen, QString status, QString note)
{
    const FlowUser user;
    // The title as last read: isDone fills it, and send and the lines after decideOnce use it.
    ReviewedTitle now;
    const auto isDone = [&]() -> Task<bool> {
        const QList<ReviewedTitle> titles = co_await whileShown(loadTitles());
        user.check();
        const auto known = std::ranges::find(titles, seen.id, &ReviewedTitle::id);
        // With the title gone there is nothing left to decide, so its row goes too and the refusal
        // ends the save.
        if (known == titles.end()) {
            put(seen.id, {});
            throw Refusal([] { return tr("ya no muestra ningún título."); });
        }
        now = *known;
        co_return now.claimsTheSameAs(seen) && now.status == status &&now.note == note;
    };
    const auto send = [&]() -> Task<> {
        // Nothing is sent if title, status and note are already stored as wanted. The call also
        // fills now for the comparison below.
        if (co_await isDone())
            co_return;
        // The instructor may have changed it since it was read, and nobody can vouch for what they haven't seen.
        if (!now.claimsTheSameAs(seen) || now.status != seen.status) {
            // Chooses the message: pending when seen and rejected now, with the same claims, means
            // somebody else decided. A different title text, or a return to pending, counts as a
            // change.
            const bool isDecided = now.claimsTheSameAs(seen) && !now.isPending();
            put(seen.id, now);
            throw Refusal([isDecided] {
                return isDecided ? tr("otra persona ya la decidió. Está entre los revisados.")
                                 : tr("cambió mientras tanto. Fijate cómo está ahora.");
            });
        }
        co_await whileShown(
            backend().call("master_review_instructor_title", {{"p_user", seen.id}, {"p_status", status}, {"p_note", note}}));
        user.check();
    };
    co_await decideOnce("title " + seen.id + ' ' + status, send, isDone);
    shared<InstructorProfileCache>().forget(seen.id);
    // The last reading may be from before the write, so status and note are set here by hand.
    ReviewedTitle reviewed = now;
    reviewed.status = status;
    reviewed.note = note;
    // From here noteFor falls back to the title's own note, which put sets to the one just saved.
    m_notes.remove(seen.id);
    put(seen.id, reviewed);
}

#include "moc_titlereviews.cpp"
