#pragma once

#include "offeredplan.h"
#include "screenstate.h"

/// The institution's own plan: what it has, what else there is, and paying for it.
class PlatformPlanScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId READ institutionId NOTIFY changed)
    Q_PROPERTY(bool isOperatorsOwn READ isOperatorsOwn NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Of how the institution pays. While that isn't known plans are asked for by mail.
    Q_PROPERTY(Reading billingReading READ billingReading NOTIFY changed)
    Q_PROPERTY(Action paying READ paying NOTIFY changed)
    Q_PROPERTY(QList<OfferedPlan> plans READ plans NOTIFY changed)
    Q_PROPERTY(PlanBanner banner READ banner NOTIFY changed)
    /// That another plan holds than is paid for; empty when they are the same.
    Q_PROPERTY(QString assignedText READ assignedText NOTIFY changed)
    Q_PROPERTY(bool soldOnline READ isSoldOnline NOTIFY changed)
    Q_PROPERTY(bool annual MEMBER m_annual NOTIFY changed)
    Q_PROPERTY(int savings READ savings NOTIFY changed)
    Q_PROPERTY(QString billingAddress READ billingAddress CONSTANT)
    /// What the plan costs that is being considered.
    Q_PROPERTY(QString changeText READ changeText NOTIFY changed)

public:
    PlatformPlanScreenState();

    Q_INVOKABLE void load(bool refresh = false);
    Q_INVOKABLE void openBilling();
    /// Opens the provider's page. `paymentBegun` comes then.
    Q_INVOKABLE void checkOut(const PlatformPlan &plan);
    /// However the waiting ended: what the institution has now is read again. `active` is the code of what was paid, if anything
    /// was: another page may have been open than that of `plan`.
    Q_INVOKABLE void finishPayment(const PlatformPlan &plan, const QString &active);
    /// Looks whether the institution can have it; `changeAsked` comes then, or `refused`.
    Q_INVOKABLE void askToChange(const PlatformPlan &plan);
    /// To the plan that was asked about.
    Q_INVOKABLE void change();

    /// Everything that a plan has, each {title, text}.
    Q_INVOKABLE QVariantList featuresOf(const PlatformPlan &plan) const { return ::featuresOf(plan, m_features); }
    Q_INVOKABLE static QList<PlanQuotaLine> quotasOf(const PlatformPlan &plan) { return ::quotasOf(plan); }

    /// Writes to the platform for a plan; false when there is no mail program.
    Q_INVOKABLE bool askByMail(const PlatformPlan &plan) const;
    Q_INVOKABLE QString mailText(const PlatformPlan &plan) const;

    const QString &institutionId() const { return m_institutionId; }
    bool isOperatorsOwn() const;
    const Reading &reading() const { return m_reading; }
    const Reading &billingReading() const { return m_billingReading; }
    const Action &paying() const { return m_paying; }
    QList<OfferedPlan> plans() const;
    PlanBanner banner() const;
    QString assignedText() const;
    bool isSoldOnline() const { return m_billing && !m_billing->managedByContract; }
    int savings() const { return yearlySavings(m_plans); }
    QString billingAddress() const;
    QString changeText() const;

Q_SIGNALS:
    void paymentBegun(const PlatformPlan &plan);
    void changeAsked(const PlatformPlan &plan);
    /// A refusal with what stands in the way, each line in words.
    void refused(const QString &title, const QString &text, const QStringList &lines, bool offersAnnual);

private:
    void followInstitution();
    /// What the card says is what is charged.
    QString intervalOf(const PlatformPlan &plan) const { return isBilledYearly(plan, m_annual) ? "year" : "month"; }
    QJsonObject orderOf(const PlatformPlan &plan) const;
    /// For what no dialog is open that would say why it failed.
    Task<> tellRefusal(std::function<Task<>()> paying);
    Task<> pay(PlatformPlan plan);
    Task<> changePlan();
    /// Refuses when a plan isn't sold any more as it was shown. By then it is shown as it is now.
    Task<PlatformPlan> requireSeenPlan(PlatformPlan seen);
    void refuseMonthly(const QStringList &products);
    void refuseSmaller(const PlatformPlan &plan, const QJsonArray &excess);
    /// True when a dialog tells it.
    bool explain(const BackendError &refusal, const PlatformPlan &plan);
    Task<> refreshAfterPurchase();

    QString m_institutionId;
    QList<PlatformPlan> m_plans;
    QList<PlanFeature> m_features;
    std::optional<BillingStatus> m_billing;
    PlatformPlan m_considered;
    Reading m_reading;
    Reading m_billingReading;
    Action m_paying;
    bool m_annual = true;
    bool m_annualChosen = false; ///< from the subscription, once
    bool m_isBillingOpen = false; ///< in the browser, since they left the window
};
