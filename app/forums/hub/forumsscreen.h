#pragma once

#include "forumfeed.h"
#include "rows.h"
#include "screenstate.h"

/// A course in the list of forums. The first of each group has a heading above it.
struct ForumCourseEntry {
    Q_GADGET
    QML_VALUE_TYPE(forumCourseEntry)
    Q_PROPERTY(ForumCourse course MEMBER course)
    Q_PROPERTY(bool beginsGroup MEMBER beginsGroup)
    Q_PROPERTY(QString program MEMBER program)

public:
    QString id; ///< its own, since a course may be in several programs
    ForumCourse course;
    bool beginsGroup = false;
    QString program; ///< empty for courses outside any

    bool operator==(const ForumCourseEntry &) const = default;
};

QList<ForumCourseEntry> listForumCourses(const QList<ForumCourseGroup> &groups);

/// All forums that somebody takes part in: which part of the screen shows, and the course and question chosen there.
class ForumsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// student, teacher or org. Set once.
    Q_PROPERTY(QString scope MEMBER m_scope WRITE start NOTIFY changed)
    /// The institution that the forums are of; empty for all.
    Q_PROPERTY(QString institutionId MEMBER m_institutionId NOTIFY changed)
    /// It is known whose forums to show.
    Q_PROPERTY(bool ready READ isReady NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

    /// The questions of a kind (mine, open, resolved, search), or "courses".
    Q_PROPERTY(QString tab READ tab NOTIFY changed)
    Q_PROPERTY(QString search READ search NOTIFY changed)
    Q_PROPERTY(QString courseId READ courseId NOTIFY changed)
    Q_PROPERTY(QString courseName READ courseName NOTIFY changed)
    Q_PROPERTY(QString topicId READ topicId NOTIFY changed)
    /// The person has chosen it. A narrow screen shows it in place of the courses.
    Q_PROPERTY(bool opened READ isOpened NOTIFY changed)
    /// The list of questions that it was opened from.
    Q_PROPERTY(QString openedFrom READ openedFrom NOTIFY changed)

public:
    ForumsScreenState();

    void start(const QString &scope);
    bool isReady() const;
    QAbstractItemModel *courses() { return &m_courses; }
    const Reading &reading() const { return m_reading; }
    const QString &tab() const { return m_tab; }
    const QString &search() const { return m_search; }
    const QString &courseId() const { return m_place.courseId; }
    const QString &courseName() const { return m_place.courseName; }
    const QString &topicId() const { return m_place.topicId; }
    bool isOpened() const { return m_opened; }
    const QString &openedFrom() const { return m_openedFrom; }

    Q_INVOKABLE void reload();
    /// Reads whatever is shown of forums anew.
    Q_INVOKABLE void refresh();
    Q_INVOKABLE void showTab(const QString &tab);
    /// Without a text it ends the search.
    Q_INVOKABLE void find(const QString &text);
    Q_INVOKABLE void openForum(const QString &courseId, const QString &courseName, const QString &topicId = {});
    Q_INVOKABLE void openQuestion(const ForumQuestionSummary &question);
    /// To the questions that the forum was opened from, or else to the courses.
    Q_INVOKABLE void back();

private:
    struct Place {
        QString courseId = {};
        QString courseName = {};
        QString topicId = {};
    };

    void followInstitution();
    void show(const QList<ForumCourseGroup> &groups);

    QString m_scope;
    QString m_institutionId;
    Rows<ForumCourseEntry> m_courses;
    Reading m_reading;
    QString m_tab;
    QString m_search;
    QString m_beforeSearch;
    Place m_place;
    bool m_opened = false;
    QString m_openedFrom;
};
