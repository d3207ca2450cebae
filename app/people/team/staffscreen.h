#pragma once

#include "memberships.h"
#include "rows.h"
#include "screenstate.h"
#include "shownrows.h"
#include "staffmember.h"

/// Who works for the institution, and who asks to.
class StaffScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *staff READ staff CONSTANT)
    Q_PROPERTY(QAbstractItemModel *requests READ requests CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// What the person does with one of them.
    Q_PROPERTY(Action acting READ acting NOTIFY changed)
    Q_PROPERTY(QString acceptingId MEMBER m_acceptingId NOTIFY changed)
    /// Of whom it was last asked.
    Q_PROPERTY(StaffWork leaving MEMBER m_leaving NOTIFY changed)

public:
    StaffScreenState();

    ShownList *staff() { return &m_staff; }
    QAbstractItemModel *requests() { return &m_requests; }
    const Reading &reading() const { return m_reading; }
    const Action &acting() const { return m_acting; }

    Q_INVOKABLE void reload();
    /// Why nobody with this address can be asked to join in that role; empty when they can.
    Q_INVOKABLE QString problemWith(const QString &email, const QString &role) const;
    Q_INVOKABLE void accept(const MembershipRequest &request) { runDetached(sendAcceptance(request.id)); }
    Q_INVOKABLE void reject(const QString &requestId, const QString &reason);
    Q_INVOKABLE void regeneratePassword(const StaffMember &member);
    /// Finds out what that ends and what it leaves; `unlinkAsked` comes then.
    Q_INVOKABLE void askToUnlink(const StaffMember &member) { runDetached(lookAtWork(member)); }
    Q_INVOKABLE void unlink(const StaffMember &member);

Q_SIGNALS:
    /// Nobody can see the password again.
    void passwordMade(const QString &email, const QString &password);
    void unlinkAsked(const StaffMember &member);

private:
    Task<> perform(std::function<Task<>()> change, QString done);
    Task<> finish(std::function<Task<>()> change, QString done);
    Task<> sendAcceptance(QString requestId);
    Task<> lookAtWork(StaffMember member);
    Task<> endWork(StaffMember member);

    const QString m_institutionId;
    Reading m_reading;
    Action m_acting;
    StaffWork m_leaving;
    QString m_acceptingId;
    ShownRows<StaffMember> m_staff;
    Rows<MembershipRequest> m_requests;
};
