/*
 * Keeps a paged list of forum questions for the scope, institution, kind and search that are set,
 * together with the question selected in it. A change to one of these, to the watched flag or in
 * the shared store starts the same zero-length timer, which reloads only while the list is watched
 * and outdated. Reloads, further pages and local deletions all hand their rows to show(), which
 * replaces rows and total and then settles the selection anew.
 */
#include "forumquestions.h"

#include "forumstore.h"
#include "snackbars.h"

constexpr int pageSize = 30;

QStringList questionStates(const ForumQuestionSummary &question, bool amongOpen)
{
    // Resolved is tested before closed, so a question that is both yields just "resolved".
    if (question.isResolved)
        return {"resolved"};
    if (question.isClosed)
        return {"closed"};
    if (amongOpen && question.author.isTeacher && !question.isAnswered)
        return {"open"}; // what staff announce waits for nobody
    // A student's question that nobody answered gives {"open", "urgent"} among open ones and
    // {"unanswered"} elsewhere.
    const QString answer = question.isAnswered ? "answered" : amongOpen ? "urgent" : "unanswered";
    return amongOpen ? QStringList{"open", answer} : QStringList{answer};
}

ForumQuestionsState::ForumQuestionsState()
{
    m_reading.busy = true;
    // What is asked for changes in several steps.
    m_soon.setSingleShot(true);
    // It fires once control is back in the event loop, and a further start before that only
    // restarts it: setting scope, kind and search in a row gives one reload.
    m_soon.start(0);
    connect(&m_soon, &QTimer::timeout, this, [this] {
        if (m_watched && m_outdated)
            reload();
    });
    connect(&shared<ForumStore>(), &ForumStore::forumsChanged, this, &ForumQuestionsState::outdate);
    connect(this, &ForumQuestionsState::watchedChanged, &m_soon, qOverload<>(&QTimer::start));
    connect(this, &ForumQuestionsState::asked, this, [this] {
        // Pages still on their way compare this number with the one they began with, and are
        // dropped when it differs.
        ++m_asked;
        m_total = 0;
        // The id alone survives, so the question can be found again in the new list. Without a
        // course id, selected() falls back to the first row when it isn't there.
        m_selected = {.id = m_selected.id};
        m_reading.forget();
        m_reading.busy = true;
        Q_EMIT changed(); // before the list is empty, or it would say for a moment that nothing was found
        m_questions.set({});
        outdate();
        Q_EMIT changed();
    });
}

void ForumQuestionsState::outdate()
{
    m_outdated = true;
    if (!m_watched)
        m_selected = {.id = m_selected.id}; // whoever comes back may have deleted it elsewhere
    m_soon.start(0);
}

Task<ForumQuestionPage> ForumQuestionsState::page(int limit, int offset) const
{
    return loadForumFeed({m_scope, m_institutionId}, m_kind, m_search, limit, offset);
}

void ForumQuestionsState::reload()
{
    // Cleared before the read begins, so that a change during it marks the list outdated again.
    m_outdated = false;
    // A reload keeps what was paged in: with 75 rows it asks for 75, with 10 for 30.
    const int limit = std::max(pageSize, m_questions.rowCount());
    read(m_reading, page(limit), [this, limit](const ForumQuestionPage &page) {
        // More rows than were asked for mean that a page was appended during the read. This answer
        // would cut them off, so it reads again with the larger limit.
        if (m_questions.rowCount() <= limit)
            return show(page.questions, page.total);
        outdate(); // further ones came meanwhile
    });
}

void ForumQuestionsState::refresh()
{
    Q_EMIT shared<ForumStore>().forumsChanged();
}

Task<> ForumQuestionsState::readMore()
{
    const auto more = [this]() -> Task<> {
        const int asked = m_asked;
        const int offset = m_questions.rowCount();
        const ForumQuestionPage next = co_await whileShown(page(pageSize, offset));
        if (m_asked != asked)
            co_return;
        QList<ForumQuestionSummary> all = m_questions.all();
        for (const ForumQuestionSummary &question : next.questions) {
            // Questions that came in above push others down, so the next page may repeat rows that
            // are here already.
            if (std::ranges::find(all, question.id, &ForumQuestionSummary::id) == all.end())
                all.append(question);
        }
        // If one of 30 rows was deleted here meanwhile, the list ends at 29 while this page began
        // at 30.
        if (m_questions.rowCount() != offset)
            outdate(); // there may be a gap
        show(all, next.total);
    };
    co_await act(m_readingMore, more, forumErrorText);
    if (const QString failure = m_readingMore.failure(); !failure.isEmpty())
        snackBars().show({.text = failure, .look = SnackBar::Error});
}

void ForumQuestionsState::show(const QList<ForumQuestionSummary> &questions, int total)
{
    m_questions.set(questions);
    m_total = total;
    // It stays the same when others come before it.
    m_selected = selected();
}

int ForumQuestionsState::nextUnanswered(const QString &id, int place) const
{
    const auto waits = [](const ForumQuestionSummary &question) {
        return !question.isMine && !question.author.isTeacher && !question.isAnswered && !question.isResolved &&
            !question.isClosed;
    };
    QList<ForumQuestionSummary> others = m_questions.all();
    const auto answered = std::ranges::find(others, id, &ForumQuestionSummary::id);
    // The question itself still waits, so there is no moving on yet. One that has left the list
    // counts as dealt with.
    if (answered != others.end() && waits(*answered))
        return -1;
    // Those below come first, then the list begins anew.
    std::ranges::rotate(others, others.begin() + std::clamp(place, 0, int(others.size())));
    // With place 2 in five rows the order of search is 2, 3, 4, 0, 1. The match is then looked up
    // in the unrotated list, since callers need its place there.
    const auto next = std::ranges::find_if(others, waits);
    return next == others.end() ? -1 : int(m_questions.all().indexOf(*next));
}

ForumQuestionSummary ForumQuestionsState::selected() const
{
    const QList<ForumQuestionSummary> &all = m_questions.all();
    const auto chosen = std::ranges::find(all, m_selected.id, &ForumQuestionSummary::id);
    if (chosen != all.end())
        return *chosen;
    // Whoever answers it stays there when it leaves the list: it may be hidden, or others have come before it.
    return m_selected.courseId.isEmpty() ? all.value(0) : m_selected;
}

void ForumQuestionsState::select(const QString &id)
{
    // Starting from the bare id drops the copy of the previous choice. An id that isn't listed
    // then leads to the first row.
    m_selected = {.id = id};
    m_selected = selected();
    Q_EMIT changed();
}

Task<> ForumQuestionsState::remove(QString id)
{
    if (m_deleting.busy)
        co_return;
    co_await act(m_deleting, [&id] { return shared<ForumStore>().deleteQuestion(id); }, forumErrorText);
    if (m_deleting.failure().isEmpty())
        forget(id);
}

void ForumQuestionsState::forget(const QString &id)
{
    QList<ForumQuestionSummary> rest = m_questions.all();
    const int removed = int(rest.removeIf([&id](const ForumQuestionSummary &question) { return question.id == id; }));
    // Cleared whole, or selected() would go on returning the remembered copy. The first of the
    // remaining rows takes its place.
    if (m_selected.id == id)
        m_selected = {};
    show(rest, m_total - removed);
    Q_EMIT changed();
}

#include "moc_forumquestions.cpp"
