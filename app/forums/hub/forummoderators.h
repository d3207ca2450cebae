/*
 * Offers two lists of people for one course and the calls that move somebody from one to the
 * other. Setting courseId runs start(), which does the first reading; search() keeps its text, so
 * later readings are narrowed by it too. add() and remove() share change(), which drops a call
 * while another is running, so there is one changingId at most.
 */
#pragma once

#include "courseforum.h"
#include "rows.h"
#include "screenstate.h"

/// Who moderates a course's forum besides those who teach it, and who could.
class ForumModeratorsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId WRITE start REQUIRED)
    Q_PROPERTY(QAbstractItemModel *moderators READ moderators CONSTANT)
    Q_PROPERTY(QAbstractItemModel *candidates READ candidates CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Whose role is being changed; empty when nobody's is.
    Q_PROPERTY(QString changingId READ changingId NOTIFY changed)

public:
    void start(const QString &courseId);
    QAbstractItemModel *moderators() { return &m_moderators; }
    QAbstractItemModel *candidates() { return &m_candidates; }
    const Reading &reading() const { return m_reading; }
    // The id is left in place after a change; whether it counts depends on busy alone.
    QString changingId() const { return m_changing.busy ? m_changingId : QString(); }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void search(const QString &text);
    Q_INVOKABLE void add(const ForumPerson &person) { runDetached(change(person, true)); }
    Q_INVOKABLE void remove(const ForumPerson &person) { runDetached(change(person, false)); }

private:
    Task<> change(ForumPerson person, bool moderates);

    QString m_courseId;
    QString m_search;
    Rows<ForumPerson> m_moderators;
    Rows<ForumPerson> m_candidates;
    Reading m_reading;
    Action m_changing;
    QString m_changingId;
};
