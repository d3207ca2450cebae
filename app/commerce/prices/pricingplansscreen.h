#pragma once

#include "pricingplan.h"
#include "rows.h"
#include "screenstate.h"

/// An institution's pricing plans, and what it does with them.
class PricingPlansScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *plans READ plans CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(bool offersExtensions READ offersExtensions NOTIFY changed)
    /// How many students wait for an answer to their wish for more time.
    Q_PROPERTY(int pendingRequests MEMBER m_pendingRequests NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)
    /// What becomes of the products that are sold under the plan to be deleted; empty without any, and until that is known.
    Q_PROPERTY(QString removalText READ removalText NOTIFY changed)

public:
    PricingPlansScreenState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void countRequests();
    /// Finds out what the question before remove() has to say.
    Q_INVOKABLE void considerRemoval(const PricingPlan &plan);
    /// It can't be given to products any more. Those that have it keep it, and so does whoever has bought.
    Q_INVOKABLE void remove();

    QAbstractItemModel *plans() { return &m_plans; }
    bool isEmpty() const { return m_plans.all().isEmpty(); }
    const Reading &reading() const { return shared<PricingPlansStore>().reading(); }
    bool offersExtensions() const;
    const Action &removing() const { return m_removing; }
    QString removalText() const;

private:
    void show();

    Rows<PricingPlan> m_plans;
    int m_pendingRequests = 0;
    Reading m_counting;
    PricingPlan m_removed;
    int m_productCount = 0; ///< sold under it
    Reading m_countingProducts;
    Action m_removing;
};
