#pragma once

#include "institutionstore.h"
#include "shared.h"

#include <QHash>
#include <QQmlEngine>
#include <optional>

/// Whether one more would be refused. Unknown figures and plans without a limit refuse nothing.
bool planLimitReached(std::optional<double> used, std::optional<int> limit);

/// By limit key, such as max_students.
struct InstitutionUsage {
    QHash<QString, double> used;
    QHash<QString, int> limits;
};

/// How much of its plan the current institution uses.
class InstitutionUsageStore : public InstitutionStore {
    Q_OBJECT

public:
    InstitutionUsageStore();

    const InstitutionUsage &usage() const { return m_usage; }
    /// Who takes something now. Only the service knows whom the institution has blocked; nothing while it hasn't said.
    std::optional<int> studentCount() const;
    bool isReached(const QString &key) const;

protected:
    void clear() override;

private:
    InstitutionUsage m_usage;
};

/// Follows one limit of the plan, for the control that adds what it counts.
class PlanLimitGate : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString limit MEMBER m_limit NOTIFY changed REQUIRED)
    Q_PROPERTY(bool reached READ reached NOTIFY changed)

public:
    explicit PlanLimitGate(QObject *parent = nullptr);

    bool reached() const { return shared<InstitutionUsageStore>().isReached(m_limit); }

Q_SIGNALS:
    void changed();

private:
    QString m_limit;
};
