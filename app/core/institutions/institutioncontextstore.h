#pragma once

#include "shared.h"
#include "userstore.h"

#include <QJsonArray>
#include <QQmlEngine>

/// An institution as its member sees it.
struct UserInstitution {
    Q_GADGET
    QML_VALUE_TYPE(userInstitution)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString plan MEMBER plan)
    Q_PROPERTY(QString planCode MEMBER planCode)
    Q_PROPERTY(QStringList roles MEMBER roles)
    Q_PROPERTY(bool active MEMBER active)
    Q_PROPERTY(bool unpaid MEMBER unpaid)

public:
    QString id;
    QString name;
    QString plan;
    QString planCode; ///< empty without an active plan
    QStringList roles; ///< the user's role codes there
    bool active = true; ///< or the operator has suspended or closed it: nobody gets in
    bool unpaid = false; ///< suspended until it pays: those who work there don't get to its courses

    bool operator==(const UserInstitution &) const = default;
};

/// One entry an institution, in the order of the memberships.
QList<UserInstitution> parseMemberships(const QJsonArray &rows);

/// The institutions of the signed-in user, and the one that the user works in.
class InstitutionContextStore : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(UserInstitution current READ current NOTIFY changed)
    Q_PROPERTY(PlanAccess planAccess READ planAccess NOTIFY changed)
    Q_PROPERTY(QString failure READ failure NOTIFY changed)

public:
    /// Through whom a plan reaches what the person teaches.
    enum PlanAccess { NoPlan, InstitutionsPlan, OwnPlan, UnknownPlan };
    Q_ENUM(PlanAccess)

    static InstitutionContextStore *create(QQmlEngine *, QJSEngine *) { return &shared<InstitutionContextStore>(); }

    /// Ends when the institutions are there or failure() says why not. For the same user again it reads nothing anew.
    Task<> start(QString userId);
    /// Reads everything again and keeps the current institution.
    Task<> refresh();
    /// Reads all of them, and what belongs to them only where something has changed.
    Task<> check();

    const QList<UserInstitution> &all() const { return m_institutions; }
    /// An entry without id when there is none.
    UserInstitution find(const QString &id) const;
    /// The ids of those where the user is staff.
    QStringList administered() const;
    /// Unknown until the institutions have been read.
    PlanAccess planAccess() const { return m_lookUp.reading().loaded ? planAccessOf(all()) : UnknownPlan; }
    /// An institution that the person administers counts as their own; where they only study, its plan isn't theirs.
    static PlanAccess planAccessOf(const QList<UserInstitution> &institutions);

    /// Has no id when no institution is selected.
    const UserInstitution &current() const { return m_current; }
    Q_INVOKABLE void select(const QString &id);

    const QString &intendedRole() const { return m_intendedRole; }
    QString failure() const { return m_lookUp.failure(); }

Q_SIGNALS:
    void institutionsChanged();

protected:
    void clear() override;

private:
    friend InstitutionContextStore &shared<InstitutionContextStore>();
    InstitutionContextStore();

    struct Answer;
    static Task<Answer> ask(QString userId, QList<UserInstitution> known);
    void show(const Answer &answer);

    LookUp m_lookUp;
    QTimer m_paymentCheck; ///< runs while the service is suspended until it is paid
    QString m_userId;
    Task<> m_loading;
    QList<UserInstitution> m_institutions;
    UserInstitution m_current;
    bool m_isOperator = false;
    QString m_intendedRole;
};
