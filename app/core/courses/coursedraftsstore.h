#pragma once

#include "shared.h"
#include "userlist.h"

#include <QDateTime>

/// An edit of a published course that nobody sees before its institution has approved it.
struct CourseDraft {
    Q_GADGET
    QML_VALUE_TYPE(courseDraft)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(Status status MEMBER status)
    Q_PROPERTY(QString createdBy MEMBER createdBy)
    Q_PROPERTY(QString feedback MEMBER feedback)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QDateTime submittedAt MEMBER submittedAt)

public:
    enum Status { Draft, PendingReview, ChangesRequested, Approved, Discarded };
    Q_ENUM(Status)

    QString id;
    QString courseId;
    Status status = Draft;
    QString createdBy;
    QString feedback;
    QString name; ///< with the two below, the course's card; null when the draft leaves it as it is
    QString description;
    QString modality;
    QJsonArray chapters;
    QDateTime submittedAt;
    QDateTime updatedAt;

    /// Neither approved nor discarded.
    bool isOpen() const { return status < Approved; }
    bool operator==(const CourseDraft &) const = default;
};

/// Throws for an unknown status.
CourseDraft parseCourseDraft(const QJsonObject &row);

/// The drafts of all courses that the signed-in user writes or reviews.
class CourseDraftsStore : public USER_LIST(CourseDraft) {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static CourseDraftsStore *create(QQmlEngine *, QJSEngine *) { return &shared<CourseDraftsStore>(); }

    /// How many wait for an institution. What the person sent to another one is there too.
    int pendingReviewCount(const QString &institutionId) const;

private:
    friend CourseDraftsStore &shared<CourseDraftsStore>();
    CourseDraftsStore();
};
