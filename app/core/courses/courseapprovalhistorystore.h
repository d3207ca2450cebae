#pragma once

#include "shared.h"
#include "userlist.h"

#include <QDateTime>

/// One step of a course's way to its publication.
struct CourseApprovalEvent {
    Q_GADGET
    QML_VALUE_TYPE(courseApprovalEvent)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString action MEMBER action)
    Q_PROPERTY(QString feedback MEMBER feedback)
    Q_PROPERTY(QString performedBy MEMBER performedBy)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)

public:
    QString id;
    QString courseId;
    QString action; ///< such as published or unpublished
    QString feedback;
    QString performedBy;
    QDateTime createdAt;

    bool operator==(const CourseApprovalEvent &) const = default;
};

CourseApprovalEvent parseCourseApprovalEvent(const QJsonObject &row);

/// What happened to the courses of the signed-in user, newest first.
class CourseApprovalHistoryStore : public USER_LIST(CourseApprovalEvent) {
    Q_OBJECT

public:
    CourseApprovalHistoryStore();

    QList<CourseApprovalEvent> ofCourse(const QString &courseId) const;
};
