#pragma once

#include "formrow.h"
#include "platformplan.h"
#include "screenstate.h"

/// One limit of a plan, as it is typed.
struct TypedQuota {
    Q_GADGET
    QML_VALUE_TYPE(typedQuota)
    Q_PROPERTY(QString key MEMBER key)
    Q_PROPERTY(QString label READ label)
    Q_PROPERTY(QString text MEMBER text)

public:
    QString key; ///< the plan's column
    QString text; ///< empty for no limit

    QString label() const;
    bool operator==(const TypedQuota &) const = default;
};

/// The form of a platform plan.
class PlanEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString code MEMBER m_code REQUIRED)
    Q_PROPERTY(QList<PlanFeature> features READ features NOTIFY changed)
    Q_PROPERTY(QString currency READ currency NOTIFY changed)
    Q_PROPERTY(QString monthly MEMBER m_monthly NOTIFY changed)
    Q_PROPERTY(QString annual MEMBER m_annual NOTIFY changed)
    Q_PROPERTY(QList<TypedQuota> quotas READ quotas NOTIFY changed)
    Q_PROPERTY(QStringList selected READ selected NOTIFY changed)
    Q_PROPERTY(bool active MEMBER m_active NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(bool tried MEMBER m_tried NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    /// Reads the plan, once `code` is there.
    Q_INVOKABLE void load();
    Q_INVOKABLE void save();

    Q_INVOKABLE void setQuota(const QString &key, const QString &text);
    Q_INVOKABLE void select(const QString &feature, bool on);
    // Why it can't be taken; empty when it can.
    Q_INVOKABLE QString problemOfPrice(const QString &text) const;
    Q_INVOKABLE static QString problemOfQuota(const QString &text);

    QList<PlanFeature> features() const;
    QString currency() const { return m_plan.currency; }
    const QList<TypedQuota> &quotas() const { return m_quotas; }
    const QStringList &selected() const { return m_selected; }
    bool isUnsaved() const { return !m_row.changes(typed()).isEmpty(); }
    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved();

private:
    Task<> write();
    void show(const PlatformPlan &now);
    void choose(const QString &feature, bool on);
    /// What stands in the form. Each feature is a column of its own: two operators may change different ones.
    QJsonObject typed() const;
    /// A twelfth of a year's price has more decimals than anybody types: untouched it stays as it is.
    std::optional<double> readPrice(const QString &text) const;

    QString m_code;
    PlatformPlan m_plan; ///< as it was read
    FormRow m_row;
    QString m_monthly;
    QString m_annual;
    QList<TypedQuota> m_quotas;
    QStringList m_selected;
    bool m_active = true;
    bool m_tried = false;
    Reading m_reading;
    Action m_saving;
};
