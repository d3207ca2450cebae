#pragma once

#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "rows.h"
#include "screenstate.h"
#include "videolibrary.h"

/// When somebody last worked on a course, and where it stands on its way to the students.
struct CourseActivity {
    Q_GADGET
    QML_VALUE_TYPE(courseActivity)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString timeText READ timeText)
    Q_PROPERTY(QString stage MEMBER stage)

public:
    QString id;
    QString name;
    QString institutionName;
    QDateTime time;
    /// draft, offered, pending_review, changes_requested or published; of a published course's changes: changes_unsent,
    /// changes_in_review or changes_requested.
    QString stage;

    QString timeText() const;
    bool operator==(const CourseActivity &) const = default;
};

CourseActivity activityOf(const Course &course, const QList<CourseDraft> &drafts);

/// A question in a forum that nobody has answered yet.
struct OpenQuestion {
    Q_GADGET
    QML_VALUE_TYPE(openQuestion)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QString authorName MEMBER authorName)
    Q_PROPERTY(QDateTime time MEMBER time)

public:
    QString id;
    QString forumId;
    QString title;
    QString courseName;
    QString authorName;
    QDateTime time;

    bool operator==(const OpenQuestion &) const = default;
};

OpenQuestion parseOpenQuestion(const QJsonObject &row);

/// What an instructor finds when they open the program: their courses, their students and who waits for an answer.
/// Each figure is read on its own, so that one failure hides nothing else.
class InstructorDashboardState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading coursesReading READ coursesReading NOTIFY changed)
    Q_PROPERTY(int published READ published NOTIFY changed)
    Q_PROPERTY(int inReview READ inReview NOTIFY changed)
    Q_PROPERTY(int videoCount READ videoCount NOTIFY changed)
    Q_PROPERTY(int courseCount READ courseCount NOTIFY changed)
    /// The last three courses that somebody worked on.
    Q_PROPERTY(QAbstractItemModel *activity READ activity CONSTANT)

    Q_PROPERTY(Reading studentsReading READ studentsReading NOTIFY changed)
    Q_PROPERTY(int activeStudents READ activeStudents NOTIFY changed)

    Q_PROPERTY(Reading questionsReading READ questionsReading NOTIFY changed)
    Q_PROPERTY(int questionCount READ questionCount NOTIFY changed)
    /// The newest three.
    Q_PROPERTY(QAbstractItemModel *questions READ questions CONSTANT)

public:
    InstructorDashboardState();

    Q_INVOKABLE void reload();
    void reloadQuestions();
    /// Opens the question in its course's forum.
    Q_INVOKABLE void open(const OpenQuestion &question);

    const Reading &coursesReading() const { return m_store.reading(); }
    int published() const;
    int inReview() const;
    int videoCount() const { return int(shared<VideoLibraryStore>().all().size()); }
    int courseCount() const { return int(m_courses.size()); }
    QAbstractItemModel *activity() { return &m_activity; }
    const Reading &studentsReading() const { return m_studentsReading; }
    int activeStudents() const { return m_activeStudents; }
    const Reading &questionsReading() const { return m_questionsReading; }
    int questionCount() const { return m_questionCount; }
    QAbstractItemModel *questions() { return &m_questions; }

private:
    void followCourses();
    void followInstitution();

    CoursesStore &m_store = shared<CoursesStore>();
    QList<Course> m_courses; ///< the instructor's own
    Rows<CourseActivity> m_activity;
    Reading m_studentsReading;
    int m_activeStudents = 0;
    QString m_institution;
    Reading m_questionsReading;
    int m_questionCount = 0;
    Rows<OpenQuestion> m_questions;
    Action m_opening;
};
