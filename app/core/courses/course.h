#pragma once

#include <QDateTime>
#include <QJsonArray>
#include <QJsonObject>
#include <QQmlEngine>

/// What a course, program, career or bundle shows of itself in the store. Absent texts are empty.
struct CoursePresentation {
    Q_GADGET
    QML_VALUE_TYPE(coursePresentation)
    Q_PROPERTY(QString category MEMBER category)
    Q_PROPERTY(QString tagline MEMBER tagline)
    Q_PROPERTY(QString level MEMBER level)
    Q_PROPERTY(double durationHours MEMBER durationHours)
    Q_PROPERTY(QStringList learnings MEMBER learnings)
    Q_PROPERTY(QStringList requirements MEMBER requirements)
    Q_PROPERTY(QString copyrightRegistration MEMBER copyrightRegistration)
    Q_PROPERTY(QString trailerVideoId MEMBER trailerVideoId)
    Q_PROPERTY(QString storeTitle MEMBER storeTitle)
    Q_PROPERTY(QString posterLine1 MEMBER posterLine1)
    Q_PROPERTY(QString posterLine2 MEMBER posterLine2)
    Q_PROPERTY(bool customPosterTitle MEMBER customPosterTitle)

public:
    QString category;
    QString tagline;
    QString level; ///< inicial, intermedio or avanzado
    double durationHours = 0; ///< 0 when absent
    QStringList learnings;
    QStringList requirements;
    QString copyrightRegistration;
    QString trailerVideoId;
    QString storeTitle;
    QString posterLine1;
    QString posterLine2;
    bool customPosterTitle = false;

    bool operator==(const CoursePresentation &) const = default;
};

CoursePresentation parseCoursePresentation(const QJsonValue &value);

/// A course, as a row of `courses` has it. Absent ids, texts and addresses are empty.
struct Course {
    Q_GADGET
    QML_VALUE_TYPE(course)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString createdBy MEMBER createdBy)
    Q_PROPERTY(QString assignedInstructorId MEMBER assignedInstructorId)
    Q_PROPERTY(QString origin MEMBER origin)
    Q_PROPERTY(QString approvalFeedback MEMBER approvalFeedback)
    Q_PROPERTY(QString lifecycleState MEMBER lifecycleState)
    Q_PROPERTY(bool isPublished MEMBER isPublished)
    Q_PROPERTY(bool inCatalog MEMBER inCatalog)
    Q_PROPERTY(bool storeVisible MEMBER storeVisible)
    Q_PROPERTY(QString pricingPlanId MEMBER pricingPlanId)
    Q_PROPERTY(QString contentModel MEMBER contentModel)
    Q_PROPERTY(QString modality MEMBER modality)
    Q_PROPERTY(QString iconUrl MEMBER iconUrl)
    Q_PROPERTY(QString thumbnailUrl MEMBER thumbnailUrl)
    Q_PROPERTY(QString posterUrl MEMBER posterUrl)
    Q_PROPERTY(QString titleLogoUrl MEMBER titleLogoUrl)
    Q_PROPERTY(CoursePresentation presentation MEMBER presentation)
    Q_PROPERTY(QJsonArray chapters MEMBER chapters)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)

public:
    QString id;
    QString name;
    QString description;
    QString institutionId; ///< empty for an instructor's own course
    QString institutionName; ///< empty when the user doesn't belong to that institution
    QString createdBy;
    QString assignedInstructorId;
    QString origin; ///< institution, personal_draft, personal_draft_loaned or personal_draft_ceded
    QString approvalStatus; ///< draft, pending_review, changes_requested or approved
    QString approvalFeedback;
    QString lifecycleState; ///< active, archived or trashed
    bool isArchived = false;
    bool isPublished = false;
    bool inCatalog = false;
    bool storeVisible = false;
    QString pricingPlanId;
    QString contentModel; ///< fixed or evolving
    QString modality; ///< asincronico, sincronico or hibrido
    QString iconUrl;
    QString thumbnailUrl;
    QString posterUrl;
    QString titleLogoUrl;
    CoursePresentation presentation;
    QJsonArray chapters; ///< whoever opens a colleague's course reads them
    bool hasContents = true; ///< its chapters and presentation are here
    QDateTime createdAt;
    QDateTime updatedAt;

    /// An institution's course that it could sell.
    bool isApprovedOf(const QString &institution) const
    {
        return institutionId == institution && approvalStatus == "approved" && lifecycleState == "active";
    }

    bool operator==(const Course &) const = default;
};

Course parseCourse(const QJsonObject &row);
