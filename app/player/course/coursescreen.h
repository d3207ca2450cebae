#pragma once

#include "course.h"
#include "coursetree.h"
#include "grading.h"
#include "rows.h"
#include "screenstate.h"

#include <QTimer>
#include <map>

/// A chapter in the course's list.
struct ChapterRow {
    Q_GADGET
    QML_VALUE_TYPE(chapterRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(double progress MEMBER progress)
    Q_PROPERTY(QString duration MEMBER duration)
    Q_PROPERTY(ContentCounts contents MEMBER contents)
    Q_PROPERTY(bool open MEMBER open)

public:
    QString id;
    QString name;
    QString description;
    QString status; ///< as a step's
    double progress = 0;
    QString duration;
    ContentCounts contents;
    bool open = false; ///< its steps are shown

    bool operator==(const ChapterRow &) const = default;
};

/// A step below its chapter.
struct StepRow {
    Q_GADGET
    QML_VALUE_TYPE(stepRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString heading MEMBER heading)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString type MEMBER type)
    Q_PROPERTY(QString duration MEMBER duration)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(bool next MEMBER next)
    Q_PROPERTY(bool locked MEMBER locked)
    Q_PROPERTY(QString lockedBy MEMBER lockedBy)

public:
    QString id;
    QString heading; ///< the name of the section that begins with it
    QString name;
    QString type;
    QString duration;
    QString status;
    bool next = false; ///< the student goes on here
    bool locked = false;
    QString lockedBy; ///< the name of the step to complete first

    bool operator==(const StepRow &) const = default;
};

/// A course that the signed-in student takes: what it holds, how far they are, and where they go on.
class CourseScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId NOTIFY changed)
    /// Opens the player at this step as soon as the course is there.
    Q_PROPERTY(QString stepId MEMBER m_stepId NOTIFY changed)

    /// loading, content, error or ended: the student may not take the course any more.
    Q_PROPERTY(QString view MEMBER m_view NOTIFY changed)
    Q_PROPERTY(QString failure MEMBER m_failure NOTIFY changed)
    Q_PROPERTY(QString thumbnailUrl MEMBER m_thumbnailUrl NOTIFY changed)
    Q_PROPERTY(QString titleLogoUrl MEMBER m_titleLogoUrl NOTIFY changed)
    Q_PROPERTY(QString bannerVideoUrl MEMBER m_bannerVideoUrl NOTIFY changed)
    Q_PROPERTY(CoursePresentation presentation MEMBER m_presentation NOTIFY changed)
    Q_PROPERTY(QString tagline READ tagline NOTIFY changed)

    Q_PROPERTY(QAbstractItemModel *chapters READ chapters CONSTANT)
    Q_PROPERTY(int chapterCount READ chapterCount NOTIFY changed)
    Q_PROPERTY(ContentCounts contents READ contents NOTIFY changed)
    Q_PROPERTY(int stepCount READ stepCount NOTIFY changed)
    Q_PROPERTY(int completedCount READ completedCount NOTIFY changed)
    Q_PROPERTY(double progress READ progress NOTIFY changed)
    Q_PROPERTY(CourseStep next READ next NOTIFY changed)
    Q_PROPERTY(QString nextChapter READ nextChapter NOTIFY changed)

    /// The grading state, or "" when it isn't known.
    Q_PROPERTY(QString grade READ grade NOTIFY changed)
    Q_PROPERTY(QString gradeTitle READ gradeTitle NOTIFY changed)
    Q_PROPERTY(QString gradeDetail READ gradeDetail NOTIFY changed)
    Q_PROPERTY(bool owesAssignments READ owesAssignments NOTIFY changed)

public:
    CourseScreenState();

    /// Loads the course and follows the student's progress in it.
    Q_INVOKABLE void start();
    Q_INVOKABLE void reload();
    /// Looks again without taking anything off the screen.
    Q_INVOKABLE void refresh() { m_refreshSoon.start(); }
    Q_INVOKABLE void toggleChapter(const QString &id);
    Q_INVOKABLE QAbstractItemModel *stepsOf(const QString &chapterId);

    /// Where to look at what is still to be approved, once every step is done.
    Q_INVOKABLE QString owedAssignment() const;

    QString tagline() const;
    QAbstractItemModel *chapters() { return &m_chapters; }
    int chapterCount() const { return int(m_tree.chapters.size()); }
    ContentCounts contents() const;
    int stepCount() const { return int(m_tree.steps().size()); }
    int completedCount() const { return m_tree.completedSteps(); }
    double progress() const { return courseProgress(m_tree, m_completion); }
    CourseStep next() const { return m_tree.nextStep().value_or(CourseStep()); }
    QString nextChapter() const { return chapterOfNext() ? chapterOfNext()->name : QString(); }
    QString grade() const { return m_completion ? m_completion->state : QString(); }
    QString gradeTitle() const { return m_completion ? Grading::title(*m_completion) : QString(); }
    QString gradeDetail() const { return m_completion ? Grading::detail(*m_completion) : QString(); }
    bool owesAssignments() const { return m_completion && m_completion->assignmentsLeft() > 0; }

Q_SIGNALS:
    void playerWanted(const QString &stepId);

private:
    struct Loaded;
    static Task<Loaded> loadAll(QString courseId);
    Task<> load();
    void show(const Loaded &loaded);
    void showRows();
    void follow();
    const CourseChapter *chapterOfNext() const;

    QString m_courseId;
    QString m_stepId;

    Newest m_load = 0;
    QTimer m_refreshSoon;
    QString m_view = "loading";
    QString m_failure;
    QString m_thumbnailUrl;
    QString m_titleLogoUrl;
    QString m_bannerVideoUrl;
    CoursePresentation m_presentation;
    bool m_linear = false;
    CourseTree m_tree;
    std::optional<CourseCompletion> m_completion;

    QSet<QString> m_open;
    Rows<ChapterRow> m_chapters;
    std::map<QString, Rows<StepRow>> m_steps;
};
