#pragma once

#include "certificate.h"

/// How far a student is on the way to one certificate.
struct CertificateProgress {
    Q_GADGET
    QML_VALUE_TYPE(certificateProgress)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(bool external READ isExternal)
    Q_PROPERTY(double fraction READ fraction)
    Q_PROPERTY(int assignmentsDone MEMBER assignmentsDone)
    Q_PROPERTY(int assignmentsTotal MEMBER assignmentsTotal)
    Q_PROPERTY(int stepsDone MEMBER stepsDone)
    Q_PROPERTY(int stepsTotal MEMBER stepsTotal)
    Q_PROPERTY(int unitsDone MEMBER unitsDone)
    Q_PROPERTY(int unitsTotal MEMBER unitsTotal)
    Q_PROPERTY(bool countsSteps READ countsSteps)
    Q_PROPERTY(QStringList missing MEMBER missing)
    Q_PROPERTY(QStringList handedIn MEMBER handedIn)
    Q_PROPERTY(bool given READ isGiven)
    Q_PROPERTY(bool open READ isOpen)
    Q_PROPERTY(QString issuerText MEMBER issuerText)
    Q_PROPERTY(QString lightLogoUrl MEMBER lightLogoUrl)
    Q_PROPERTY(QString darkLogoUrl MEMBER darkLogoUrl)

public:
    QString kind = QStringLiteral("course"); ///< course, program, career or bundle
    QString id;
    QString name;
    QString institutionName;
    QString mode = QStringLiteral("platform"); ///< "external" when an outside body certifies
    QString criterion; ///< "tps" when a course's assignments alone decide
    bool achieved = false;
    int assignmentsDone = 0;
    int assignmentsTotal = 0;
    int stepsDone = 0;
    int stepsTotal = 0;
    int unitsDone = 0; ///< of what is not a course
    int unitsTotal = 0;
    QStringList missing;
    QStringList handedIn; ///< work that waits for its instructor
    Certificate certificate; ///< without an id until the student has it
    QString issuerText;
    QString lightLogoUrl;
    QString darkLogoUrl;

    bool isExternal() const { return mode == u"external"; }
    bool countsSteps() const { return kind == u"course" && criterion != u"tps"; }
    bool isGiven() const { return !certificate.id.isEmpty() && !certificate.isRevoked; }
    /// There is something left to do for it.
    bool isOpen() const { return !id.isEmpty() && !achieved && !isGiven(); }
    /// From 0 to 1.
    double fraction() const;

    bool operator==(const CertificateProgress &) const = default;
};

/// Those that the signed-in student hasn't earned yet, the nearest first.
Task<QList<CertificateProgress>> loadCertificateProgress();
/// The one of a course, also once it is earned; without an id when the course gives none.
Task<CertificateProgress> loadCourseCertificate(QString courseId);
