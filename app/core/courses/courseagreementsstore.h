#pragma once

#include "shared.h"
#include "userlist.h"

#include <QDateTime>

/// An instructor's course that an institution is offered, on loan or for good.
struct CourseAgreement {
    Q_GADGET
    QML_VALUE_TYPE(courseAgreement)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString instructorId MEMBER instructorId)
    Q_PROPERTY(QString agreementType MEMBER agreementType)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(int maxStudents MEMBER maxStudents)
    Q_PROPERTY(QString notes MEMBER notes)
    Q_PROPERTY(QDateTime expiresAt MEMBER expiresAt)

public:
    QString id;
    QString courseId;
    QString institutionId;
    QString instructorId;
    QString agreementType; ///< loan or cession
    QString status; ///< pending, active, rejected, revoked or ended
    int maxStudents = 0; ///< 0 without a limit
    QString notes;
    QDateTime initiatedAt;
    QDateTime expiresAt;

    bool operator==(const CourseAgreement &) const = default;
};

CourseAgreement parseCourseAgreement(const QJsonObject &row);

/// The agreements of the signed-in user: as the course's instructor or as staff of the institution.
class CourseAgreementsStore : public USER_LIST(CourseAgreement) {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static CourseAgreementsStore *create(QQmlEngine *, QJSEngine *) { return &shared<CourseAgreementsStore>(); }

    std::optional<CourseAgreement> findPending(const QString &courseId) const;

private:
    friend CourseAgreementsStore &shared<CourseAgreementsStore>();
    CourseAgreementsStore();
};
