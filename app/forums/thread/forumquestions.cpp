/*
 * Holds a paged list of forum questions for one scope, organization, kind and search, and
 * remembers the selected one by its id alone. A change of what is asked for empties the list and
 * starts a timer that reads it; a change in the forum store reloads at once. Reloads, further
 * pages and deletions all hand their rows to show().
 */
#include "forumquestions.h"

#include "forumstore.h"
#include "snackbars.h"

constexpr int pageSize = 30;

ForumQuestionsState::ForumQuestionsState()
{
    connect(&shared<ForumStore>(), &ForumStore::forumsChanged, this, &ForumQuestionsState::reload);
    // What is asked for changes in several steps.
    m_start.setSingleShot(true);
    // The first read waits for the event loop, by which time the properties can be set. Starting
    // it again before it fires still gives one read.
    m_start.start(0);
    connect(&m_start, &QTimer::timeout, this, &ForumQuestionsState::reload);
    connect(this, &ForumQuestionsState::asked, this, [this] {
        // With the rows gone, the next reload asks for one page again instead of as many as the
        // old list had.
        m_questions.set({});
        m_reading.forget();
        m_start.start(0);
    });
}

Task<ForumQuestionPage> ForumQuestionsState::page(int limit, int offset) const
{
    return loadForumFeed({m_scope, m_organizationId}, m_kind, m_search, limit, offset);
}

void ForumQuestionsState::reload()
{
    // After two pages of 30 it asks for 60 at once, so a reload doesn't undo the paging.
    read(m_reading, page(std::max(pageSize, m_questions.rowCount())), [this](const ForumQuestionPage &page) {
        show(page.questions, page.total);
    });
}

Task<> ForumQuestionsState::readMore()
{
    const auto more = [this]() -> Task<> {
        const int offset = m_questions.rowCount();
        const ForumQuestionPage next = co_await whileShown(page(pageSize, offset));
        // The page was asked for from the old end of the list. When the length has changed it may
        // no longer fit there, so it is dropped.
        if (m_questions.rowCount() != offset) // it was read anew meanwhile
            co_return;
        QList<ForumQuestionSummary> all = m_questions.all();
        for (const ForumQuestionSummary &question : next.questions) {
            // Newer questions push others down on the server, and the page may begin with rows
            // that are here already.
            if (std::ranges::find(all, question.id, &ForumQuestionSummary::id) == all.end())
                all.append(question);
        }
        show(all, next.total);
    };
    co_await act(m_readingMore, more, forumErrorText);
    if (const QString failure = m_readingMore.failure(); !failure.isEmpty())
        snackBars().show({.text = failure, .look = SnackBar::Error});
}

void ForumQuestionsState::show(const QList<ForumQuestionSummary> &questions, int total)
{
    // The rows must be in place first, as selected() searches them for the id.
    m_questions.set(questions);
    m_total = total;
    // It stays the same when others come before it.
    m_selected = selected().id;
}

ForumQuestionSummary ForumQuestionsState::selected() const
{
    const QList<ForumQuestionSummary> &all = m_questions.all();
    const auto chosen = std::ranges::find(all, m_selected, &ForumQuestionSummary::id);
    // An id that isn't listed leads to the first row, and an empty list to an empty question.
    return chosen == all.end() ? all.value(0) : *chosen;
}

void ForumQuestionsState::select(const QString &id)
{
    m_selected = id;
    Q_EMIT changed();
}

Task<> ForumQuestionsState::remove(QString id)
{
    if (m_deleting.busy)
        co_return;
    co_await act(m_deleting, [&id] { return shared<ForumStore>().deleteQuestion(id); }, forumErrorText);
    if (const QString failure = m_deleting.failure(); !failure.isEmpty())
        snackBars().show({.text = failure, .look = SnackBar::Error});
    else
        forget(id);
}

void ForumQuestionsState::forget(const QString &id)
{
    QList<ForumQuestionSummary> rest = m_questions.all();
    // The total goes down by what was really removed: by 0 for an id that wasn't loaded.
    const int removed = int(rest.removeIf([&id](const ForumQuestionSummary &question) { return question.id == id; }));
    show(rest, m_total - removed);
    Q_EMIT changed();
}
