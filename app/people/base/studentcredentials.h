#pragma once

#include "institutioncontact.h"
#include "screenstate.h"
#include "studentaccount.h"

/// Makes an account for somebody in the institution's list.
class StudentCredentialsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Of whom the account is for, when they are in the list.
    Q_PROPERTY(QString contactId MEMBER m_contactId)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed REQUIRED)
    Q_PROPERTY(Action creating READ creating NOTIFY changed)

public:
    StudentCredentialsState();

    /// Reads them again, who may have been corrected since the list was read.
    Q_INVOKABLE void load();
    /// The document is {type, number}.
    Q_INVOKABLE void create(const QString &firstName, const QString &lastName, const QString &phone, const QString &address,
        const QStringList &document);

    const Action &creating() const { return m_creating; }

Q_SIGNALS:
    void loaded(const InstitutionContact &contact);
    void created(const StudentAccountResult &account);
    /// The institution's plan doesn't allow it, which another dialog says.
    void refusedByPlan();

private:
    Task<> requireSameAddress();

    const QString m_institutionId;
    QString m_contactId;
    QString m_email;
    Reading m_reading;
    Action m_creating;
};
