#pragma once

#include "accountsearch.h"
#include "shownrows.h"

/// Who administers an institution now, and how the operator takes that away from them.
class InstitutionAdminsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InstitutionDetail detail READ detail WRITE setDetail NOTIFY changed)
    Q_PROPERTY(ShownList *admins READ admins CONSTANT)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    const InstitutionDetail &detail() const { return m_detail; }
    void setDetail(const InstitutionDetail &detail);
    ShownList *admins() { return &m_admins; }
    const Action &removing() const { return m_removing; }

    /// The institution loses its last administrator only when that was said to the person.
    Q_INVOKABLE void remove(const InstitutionAdmin &admin, bool evenTheLast);

Q_SIGNALS:
    /// The administrators may have become others, also when it failed.
    void tried();

private:
    Task<> removeAdmin(InstitutionAdmin admin, bool evenTheLast);

    InstitutionDetail m_detail;
    ShownRows<InstitutionAdmin> m_admins;
    Action m_removing;
};

/// Makes somebody with an account an administrator of an institution.
class AssignAdminState : public AccountSearchState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(Action assigning READ assigning NOTIFY changed)

public:
    /// Whoever was found.
    Q_INVOKABLE void assign();

    const Action &assigning() const { return m_assigning; }

Q_SIGNALS:
    /// The administrators may have become others, also when it failed.
    void tried(bool done);

private:
    Task<> assignFound();

    QString m_institutionId;
    Action m_assigning;
};
