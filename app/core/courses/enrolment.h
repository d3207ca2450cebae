#pragma once

#include "refusedanswer.h"
#include "task.h"

#include <QDateTime>
#include <QJsonArray>
#include <QJsonObject>
#include <QQmlEngine>

/// What somebody takes: a course, program, career or bundle, and for how long.
struct Enrolment {
    Q_GADGET
    QML_VALUE_TYPE(enrolment)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString productId MEMBER productId)
    Q_PROPERTY(QString productName MEMBER productName)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QString thumbnailUrl MEMBER thumbnailUrl)
    Q_PROPERTY(QString iconUrl MEMBER iconUrl)
    Q_PROPERTY(QString status MEMBER status)

public:
    QString id;
    QString kind; ///< course, program, career or bundle
    QString institutionId;
    QString institutionName;
    QString productId;
    QString productName;
    QString description;
    QString thumbnailUrl;
    QString iconUrl;
    QJsonArray chapters; ///< of a course
    QJsonObject career; ///< of a career, what careerFacts() reads
    QString status; ///< awaiting_proof, in_review, approved, suspended, expired or cancelled
    QDateTime startsAt; ///< invalid: at once
    QDateTime endsAt; ///< invalid: never
    QDateTime enrolledAt;

    bool operator==(const Enrolment &) const = default;
};

Enrolment parseEnrolment(const QString &kind, const QJsonObject &row);

/// Which enrolments of one kind to read. Empty texts and lists leave out no one.
struct EnrolmentQuery {
    QString kind;
    QString userId = {};
    QString institutionId = {};
    QStringList statuses = {};
    QString productColumns = "name, description";
    bool withInstitution = false;
};

/// The newest first.
Task<QList<Enrolment>> queryEnrolments(EnrolmentQuery query);

/// All that a student takes or took at an institution, the newest first.
Task<QList<Enrolment>> loadStudentEnrolmentsInInstitution(QString userId, QString institutionId);

/// Why the institution can't change an enrolment.
extern const RefusalTexts enrolmentAdminErrorTexts;

/// How many students are enrolled in a course, or about to be.
Task<int> countActiveEnrolments(QString courseId);
