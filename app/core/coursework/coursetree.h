#pragma once

#include "contentcounts.h"
#include "task.h"

#include <QHash>
#include <QJsonObject>
#include <QQmlEngine>
#include <optional>

/// A step of a course with how far the student is in it.
struct CourseStep {
    Q_GADGET
    QML_VALUE_TYPE(courseStep)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString type MEMBER type)

public:
    QString id;
    QString externalId; ///< the step's id in courses.chapters
    QString name;
    QString type; ///< as in courses.chapters: video, article, live, live_class, assignment, quiz or download
    int durationMinutes = 0;
    bool isRequired = true;
    bool isEmptyQuiz = false; ///< there is nothing to do in it: it is neither done nor owed, and counts nowhere
    bool isSpentQuiz = false; ///< optional, and without attempts left: nobody goes on with it
    int completionThresholdPercent = 90;
    QString videoId;
    QString videoSource;

    QString status = "not_started"; ///< or in_progress, completed
    double videoPositionSeconds = 0;
    double videoMaxSeconds = 0;

    bool isCompleted() const { return !isEmptyQuiz && status == "completed"; }
    bool isToDo() const { return !isEmptyQuiz && status != "completed"; }
    bool operator==(const CourseStep &) const = default;
};

/// A named part of a chapter, or a default one without a heading.
struct CourseSection {
    Q_GADGET
    QML_VALUE_TYPE(courseSection)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int stepCount READ stepCount)

public:
    QString name;
    bool isDefault = true;
    QList<CourseStep> steps;

    int stepCount() const { return int(steps.size()); }
    bool operator==(const CourseSection &) const = default;
};

struct CourseChapter {
    Q_GADGET
    QML_VALUE_TYPE(courseChapter)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QList<CourseSection> namedSections READ namedSections)
    Q_PROPERTY(QString status READ status)
    Q_PROPERTY(double progress READ progress)
    Q_PROPERTY(QString duration READ duration)
    Q_PROPERTY(ContentCounts contents READ contents)

public:
    QString id;
    QString name;
    QString description;
    QList<CourseSection> sections;

    QList<CourseSection> namedSections() const;
    /// In the order in which they are studied.
    QList<CourseStep> steps() const;
    QString status() const; ///< as a step's
    double progress() const; ///< 0 to 1
    QString duration() const; ///< such as "1h 15min"; "—" for none
    ContentCounts contents() const;

    bool operator==(const CourseChapter &) const = default;
};

/// A course as one student sees it: its active chapters with the steps that can be played.
struct CourseTree {
    QList<CourseChapter> chapters;

    QList<CourseStep> steps() const;
    int countedSteps() const;
    int completedSteps() const;
    /// The first one that isn't completed and still can be.
    std::optional<CourseStep> nextStep() const;
    /// For a course that is studied in order: the steps that can't be opened yet, each with the one to complete first.
    /// Assignments that the student hands in later hold nothing up.
    QHash<QString, CourseStep> lockedSteps(const QSet<QString> &deferred = {}) const;

    bool operator==(const CourseTree &) const = default;
};

/// The rows that a course's tree is made from, each list in the order of its `sort_order`.
struct CourseTreeRows {
    QJsonArray modules;
    QJsonArray sections;
    QJsonArray steps;
    QJsonArray progress; ///< the student's, of any steps
    std::optional<QSet<QString>> assignmentSteps; ///< those with an assignment; nothing when that isn't known
};

CourseTree buildCourseTree(const CourseTreeRows &rows);

/// Finds the quizzes that ask nothing. What they ask stands in courses.chapters alone.
void findEmptyQuizzes(CourseTree &tree, const QJsonArray &courseChapters);

/// Looks whether the quizzes that come next can still be taken.
Task<> findSpentQuizzes(CourseTree &tree);

/// Reads the course with the signed-in user's progress. Failures are thrown: a course without chapters has none.
Task<CourseTree> loadCourseTree(QString courseId);

/// Whether the signed-in user may take the course. Who may not sees nothing of it, which looks like an empty one.
Task<bool> hasCourseAccess(QString courseId);
