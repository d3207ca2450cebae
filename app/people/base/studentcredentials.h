#pragma once

#include "screenstate.h"
#include "studentaccount.h"

/// Makes an account for somebody in the institution's list.
class StudentCredentialsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email REQUIRED)
    Q_PROPERTY(Action creating READ creating NOTIFY changed)

public:
    StudentCredentialsState();

    /// The document is {type, number}.
    Q_INVOKABLE void create(const QString &firstName, const QString &lastName, const QString &phone, const QString &address,
        const QStringList &document);

    const Action &creating() const { return m_creating; }

Q_SIGNALS:
    void created(const StudentAccountResult &account);
    /// The institution's plan doesn't allow it, which another dialog says.
    void refusedByPlan();

private:
    const QString m_institutionId;
    QString m_email;
    Action m_creating;
};
