#pragma once

#include "backendclient.h"
#include "platformplan.h"
#include "shared.h"
#include "userstore.h"

/// What the platform sells to institutions, as far as the signed-in user may see it.
class PlatformPlanCatalogue : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The plans' names by code. One that isn't there has none, or isn't known yet.
    Q_PROPERTY(QVariantMap names READ names NOTIFY changed)

public:
    static PlatformPlanCatalogue *create(QQmlEngine *, QJSEngine *) { return &shared<PlatformPlanCatalogue>(); }

    /// Both read once, or again for a refresh. Their failures reach the caller.
    Task<QList<PlatformPlan>> loadPlans(bool refresh = false);
    /// Plans and features, for the questions below.
    Task<bool> loadAll(bool refresh = false);

    /// The same, for nobody in particular.
    void load() { m_lookUp.run(); }
    bool loaded() const { return m_plans.rows && m_features.rows; }

    QList<PlatformPlan> plans() const { return m_plans.rows.value_or(QList<PlatformPlan>()); }
    QList<PlanFeature> features() const { return m_features.rows.value_or(QList<PlanFeature>()); }
    std::optional<PlatformPlan> find(const QString &code) const;
    /// The plan's label, or the code itself while there is none.
    QString displayName(const QString &code) const;
    /// What a plan includes, each by its name, or by its code when nobody has named it.
    Q_INVOKABLE QStringList featureNames(const PlatformPlan &plan) const;

    QVariantMap names() const;

protected:
    void clear() override;

private:
    friend PlatformPlanCatalogue &shared<PlatformPlanCatalogue>();
    PlatformPlanCatalogue();

    template <class Record> struct Table {
        std::optional<QList<Record>> rows;
        int questions = 0;
        int answered = 0; ///< the question that `rows` answer: an older answer may come later
    };

    template <class Record>
    Task<QList<Record>> readTable(Table<Record> &table, TableQuery query, Record (*parse)(const QJsonObject &), bool refresh);

    LookUp m_lookUp;
    Table<PlatformPlan> m_plans;
    Table<PlanFeature> m_features;
};
