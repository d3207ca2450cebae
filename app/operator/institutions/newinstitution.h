#pragma once

#include "platformplan.h"
#include "screenstate.h"

#include <QVariantMap>

/// The form of a new institution.
class NewInstitutionState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Those that it can be given.
    Q_PROPERTY(QList<PlatformPlan> plans MEMBER m_plans NOTIFY changed)
    Q_PROPERTY(Reading plansReading READ plansReading NOTIFY changed)
    Q_PROPERTY(Action creating READ creating NOTIFY changed)

public:
    NewInstitutionState() { loadPlans(); }

    const Reading &plansReading() const { return m_plansReading; }
    const Action &creating() const { return m_creating; }

    Q_INVOKABLE void loadPlans();
    /// The texts by column: name, description, website_url, email, phone, address. It may begin without an administrator.
    Q_INVOKABLE void create(const QVariantMap &texts, const QString &planCode, const QString &adminId);

Q_SIGNALS:
    /// There may be a new institution, also when it failed: then without an id.
    void tried(const QString &institutionId);

private:
    struct Created {
        QString id;
        QString publicId;
        QString name;
    };

    Task<> send(QVariantMap texts, QString planCode, QString adminId);
    Task<Created> createOnce(QVariantMap texts, QString planCode);

    QList<PlatformPlan> m_plans;
    Reading m_plansReading;
    Action m_creating;
    QString m_createdId;
    QStringList m_sentSlugs; ///< they were free when an institution was sent with them
};
