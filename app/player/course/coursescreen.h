#pragma once

#include "certificateprogress.h"
#include "course.h"
#include "coursetree.h"
#include "grading.h"
#include "productaccess.h"
#include "rows.h"
#include "screenstate.h"

#include <QTimer>

/// A course that the signed-in student takes: what it holds, how far they are, and where they go on.
class CourseScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId NOTIFY changed)
    /// Opens the player at this step as soon as the course is there.
    Q_PROPERTY(QString stepId MEMBER m_stepId NOTIFY changed)
    /// Opens it where the student goes on.
    Q_PROPERTY(bool autoOpen MEMBER m_autoOpen NOTIFY changed)

    /// loading, content, error or shut: the student may not take the course now.
    Q_PROPERTY(QString view MEMBER m_view NOTIFY changed)
    Q_PROPERTY(QString failure MEMBER m_failure NOTIFY changed)
    Q_PROPERTY(ProductAccess access READ access NOTIFY changed)
    // What couldn't be read so far is missing on the screen.
    Q_PROPERTY(bool presentationKnown MEMBER m_presentationKnown NOTIFY changed)
    Q_PROPERTY(bool gradeKnown MEMBER m_gradeKnown NOTIFY changed)
    Q_PROPERTY(bool retrying MEMBER m_retrying NOTIFY changed)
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
    Q_PROPERTY(QString progressText READ progressText NOTIFY changed)
    Q_PROPERTY(CourseStep next READ next NOTIFY changed)
    Q_PROPERTY(QString nextChapter READ nextChapter NOTIFY changed)

    /// The grading state, or "" when there is none.
    Q_PROPERTY(QString grade READ grade NOTIFY changed)
    Q_PROPERTY(QString gradeTitle READ gradeTitle NOTIFY changed)
    Q_PROPERTY(QString gradeDetail READ gradeDetail NOTIFY changed)
    /// What the end of the access has cut short.
    Q_PROPERTY(QString endedDetail READ endedDetail NOTIFY changed)
    Q_PROPERTY(bool owesAssignments READ owesAssignments NOTIFY changed)
    /// Without an id when the course gives none.
    Q_PROPERTY(CertificateProgress certificate MEMBER m_certificate NOTIFY changed)

public:
    CourseScreenState();

    const QString &failure() const { return m_failure; }
    bool gradeKnown() const { return m_gradeKnown; }
    bool presentationKnown() const { return m_presentationKnown; }
    bool retrying() const { return m_retrying; }
    const QString &view() const { return m_view; }
    ProductAccess access() const;

    /// Loads the course and follows the student's progress in it.
    Q_INVOKABLE void start();
    Q_INVOKABLE void reload();
    /// Looks again without taking anything off the screen.
    Q_INVOKABLE void refresh() { m_refreshSoon.start(); }
    /// Reads what is missing.
    Q_INVOKABLE void retry();
    /// Once every step is done: the step of the assignment to hand in again, else of one that waits for its grade.
    Q_INVOKABLE QString owedAssignment() const { return m_owedAssignment; }

    QString tagline() const;
    QAbstractItemModel *chapters() { return &m_chapters; }
    int chapterCount() const { return int(m_tree.chapters.size()); }
    ContentCounts contents() const;
    int stepCount() const { return m_tree.countedSteps(); }
    int completedCount() const { return m_tree.completedSteps(); }
    double progress() const { return courseAdvance(m_tree, m_completion).ratio(); }
    QString progressText() const;
    CourseStep next() const { return m_tree.nextStep().value_or(CourseStep()); }
    QString nextChapter() const;
    QString grade() const { return m_completion ? m_completion->state : QString(); }
    QString gradeTitle() const { return m_completion ? Grading::title(*m_completion) : QString(); }
    QString gradeDetail() const { return m_completion ? Grading::detail(*m_completion) : QString(); }
    /// Empty for whoever lost it before its end, as a blocked student does.
    QString endedDetail() const;
    bool owesAssignments() const { return m_completion && m_completion->assignmentsLeft() > 0; }

Q_SIGNALS:
    void playerWanted(const QString &stepId);

private:
    struct Loaded;
    static Task<Loaded> loadAll(QString courseId);
    Task<> load();
    Task<> loadCertificate();
    void show(const Loaded &loaded);
    /// A program or career may open it later, though the service hands out its contents.
    bool isYetToOpen() const;
    void follow();

    QString m_courseId;
    QString m_stepId;
    bool m_autoOpen = false;

    Newest m_load = 0;
    QTimer m_refreshSoon;
    QString m_view = "loading";
    QString m_failure;
    bool m_presentationKnown = false;
    bool m_gradeKnown = false;
    bool m_retrying = false;
    QString m_thumbnailUrl;
    QString m_titleLogoUrl;
    QString m_bannerVideoUrl;
    CoursePresentation m_presentation;
    CourseTree m_tree;
    std::optional<CourseCompletion> m_completion;
    QString m_owedAssignment;
    CertificateProgress m_certificate;
    Newest m_certificateLoad = 0;

    Rows<CourseChapter> m_chapters;
};
