#pragma once

#include "forumfeed.h"
#include "rows.h"
#include "screenstate.h"

/// How a question stands, the most important first: resolved, closed, open, answered or unanswered. Among questions
/// that wait for an answer they say more.
QStringList questionStates(const ForumQuestionSummary &question, bool amongOpen);

/// The questions of many forums, page by page.
class ForumQuestionsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// student, teacher or org.
    Q_PROPERTY(QString scope MEMBER m_scope NOTIFY asked)
    Q_PROPERTY(QString institutionId MEMBER m_institutionId NOTIFY asked)
    /// mine, open, resolved or search.
    Q_PROPERTY(QString kind MEMBER m_kind NOTIFY asked)
    Q_PROPERTY(QString search MEMBER m_search NOTIFY asked)
    /// Nothing is read while nobody looks.
    Q_PROPERTY(bool watched MEMBER m_watched NOTIFY watchedChanged)
    Q_PROPERTY(QAbstractItemModel *questions READ questions CONSTANT)
    Q_PROPERTY(int total MEMBER m_total NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action readingMore READ readingMore NOTIFY changed)
    Q_PROPERTY(Action deleting READ deleting NOTIFY changed)
    /// The questions are there as they stand now.
    Q_PROPERTY(bool current READ isCurrent NOTIFY changed)
    /// The question that was chosen, or else the first.
    Q_PROPERTY(ForumQuestionSummary selected READ selected NOTIFY changed)

public:
    ForumQuestionsState();

    QAbstractItemModel *questions() { return &m_questions; }
    const Reading &reading() const { return m_reading; }
    const Action &readingMore() const { return m_readingMore; }
    const Action &deleting() const { return m_deleting; }
    ForumQuestionSummary selected() const;
    Q_INVOKABLE QStringList statesOf(const ForumQuestionSummary &question) const
    {
        return questionStates(question, m_kind == "open");
    }

    bool isCurrent() const { return !m_outdated && !m_reading.busy; }
    /// The place of the next question without an answer, once this one, which stood at `place`, has its own; otherwise -1.
    Q_INVOKABLE int nextUnanswered(const QString &id, int place) const;

    void reload();
    /// Reads whatever is shown of forums anew: what failed here failed elsewhere as well.
    Q_INVOKABLE void refresh();
    Q_INVOKABLE void loadMore() { runDetached(readMore()); }
    Q_INVOKABLE void select(const QString &id);
    Q_INVOKABLE void deleteQuestion(const QString &id) { runDetached(remove(id)); }
    /// It is gone already.
    Q_INVOKABLE void forget(const QString &id);

Q_SIGNALS:
    void asked();
    void watchedChanged();

private:
    void outdate();
    Task<ForumQuestionPage> page(int limit, int offset = 0) const;
    Task<> readMore();
    void show(const QList<ForumQuestionSummary> &questions, int total);
    Task<> remove(QString id);

    QString m_scope = "student";
    QString m_institutionId;
    QString m_kind = "mine";
    QString m_search;
    bool m_watched = true;
    bool m_outdated = true;
    int m_asked = 0; ///< how often something else was asked for
    Rows<ForumQuestionSummary> m_questions;
    int m_total = 0;
    ForumQuestionSummary m_selected;
    Reading m_reading;
    Action m_readingMore;
    Action m_deleting;
    QTimer m_soon;
};
