#pragma once

#include "clock.h"
#include "dates.h"
#include "enrolment.h"

/// Somebody who studies at an institution.
struct StudentProfile {
    Q_GADGET
    QML_VALUE_TYPE(studentProfile)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString phone MEMBER phone)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl)

public:
    QString id;
    QString name; ///< or the e-mail address
    QString firstName;
    QString lastName;
    QString email;
    QString phone;
    QString avatarUrl;

    bool operator==(const StudentProfile &) const = default;
};

StudentProfile parseStudentProfile(const QJsonObject &row);
/// Refuses when there is nobody of that id.
Task<StudentProfile> loadStudentProfile(QString userId);

/// What an institution has given a student.
struct AssignedProduct : Enrolment {
    Q_GADGET
    QML_VALUE_TYPE(assignedProduct)
    Q_PROPERTY(QString enrolledDay READ enrolledDay)
    Q_PROPERTY(QString endDay READ endDay)
    Q_PROPERTY(bool ended MEMBER ended)
    Q_PROPERTY(bool cutShort READ wasCutShort)

public:
    bool ended = false;

    QString enrolledDay() const { return formatLocalDate(enrolledAt); }
    /// Where it was to last longer, nobody knows when it ended.
    bool wasCutShort() const { return ended && endsAt > Clock::ofService(); }
    QString endDay() const { return formatLastDay(endsAt); }

    bool operator==(const AssignedProduct &) const = default;
};

/// Whether somebody may study it, or could if it weren't suspended. What waits for its payment is neither this nor ended.
bool isInForce(const Enrolment &enrolment, const QDateTime &now);
bool hasEnded(const Enrolment &enrolment, const QDateTime &now);
