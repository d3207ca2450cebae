#pragma once

#include "course.h"

/// A course as the staff of its institution reviews it.
struct ReviewedCourse {
    Q_GADGET
    QML_VALUE_TYPE(reviewedCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(Course course MEMBER course)
    Q_PROPERTY(QString status READ status)
    Q_PROPERTY(bool hasPendingDraft MEMBER hasPendingDraft)

public:
    QString id;
    Course course;
    bool hasPendingDraft = false; ///< changes of the published course wait for their review

    QString status() const { return course.approvalStatus; }
    bool operator==(const ReviewedCourse &) const = default;
};

/// The active courses of the current institution that came to it in one of these ways, the newest first.
QList<ReviewedCourse> reviewedCourses(const QStringList &origins);
