#pragma once

#include "screenstate.h"

#include <QDateTime>

/// How a student stands with an institution.
struct StudentStanding {
    Q_GADGET
    QML_VALUE_TYPE(studentStanding)
    Q_PROPERTY(QString restriction MEMBER restriction)
    Q_PROPERTY(QString reason MEMBER reason)
    Q_PROPERTY(QString sinceText READ sinceText)
    Q_PROPERTY(QString byEmail MEMBER byEmail)
    Q_PROPERTY(bool canAct MEMBER canAct)

public:
    QString restriction; ///< blocked or removed; empty for somebody who may study
    QString reason;
    QDateTime since;
    QString byEmail;
    bool canAct = false;

    QString sinceText() const;
    bool operator==(const StudentStanding &) const = default;
};

StudentStanding parseStudentStanding(const QJsonValue &answer);

/// Takes a student's access to everything of the institution away, and gives it back.
class StudentStandingState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId REQUIRED)
    Q_PROPERTY(StudentStanding now MEMBER m_now NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)

public:
    StudentStandingState();

    Q_INVOKABLE void reload();
    /// To blocked or removed, or with an empty text back to studying. `restricted` says that it is done.
    Q_INVOKABLE void restrictTo(const QString &restriction, const QString &reason);

    const Reading &reading() const { return m_reading; }
    const Action &changing() const { return m_changing; }

Q_SIGNALS:
    void restricted(const QString &restriction);

private:
    Task<StudentStanding> ask(QString procedure, QJsonObject parameters = {});
    Task<> change(QString restriction, QString reason);

    QString m_institutionId;
    QString m_userId;
    StudentStanding m_now;
    Reading m_reading;
    Action m_changing;
};
