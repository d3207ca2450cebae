#pragma once

#include "organisationstore.h"
#include "shared.h"

#include <QHash>
#include <QQmlEngine>
#include <optional>

/// Whether one more would be refused. Unknown figures and plans without a limit refuse nothing.
bool planLimitReached(std::optional<double> used, std::optional<int> limit);

/// How much of its plan the current institution uses. Its keys are the limit keys, such as max_students.
class OrgUsageStore : public OrganisationStore {
    Q_OBJECT

public:
    OrgUsageStore();

    const QHash<QString, double> &used() const { return m_used; }
    bool isReached(const QString &key) const;

    /// A limit of the current institution's plan; nothing when it is unlimited. A failed read reaches the caller.
    Task<std::optional<int>> limit(const QString &key);

protected:
    Task<> load() override;
    void clear() override;

private:
    QHash<QString, double> m_used;
    QHash<QString, int> m_limits;
};

/// Follows one limit of the plan, for the control that adds what it counts.
class PlanLimitGate : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString limit MEMBER m_limit NOTIFY changed REQUIRED)
    Q_PROPERTY(bool reached READ reached NOTIFY changed)

public:
    explicit PlanLimitGate(QObject *parent = nullptr);

    bool reached() const { return shared<OrgUsageStore>().isReached(m_limit); }

Q_SIGNALS:
    void changed();

private:
    QString m_limit;
};
