#pragma once

#include "allrows.h"
#include "order.h"

#include <deque>

/// An institution's orders: those that wait for its staff first, the newest first among those that stand alike.
class OrderPages {
public:
    explicit OrderPages(QString institutionId) : m_institutionId(std::move(institutionId)) {}

    bool ended() const { return m_begun && m_pages.empty(); }
    Task<QJsonArray> next();

private:
    QString m_institutionId;
    std::deque<Pages> m_pages; ///< of one status each
    bool m_begun = false;
};
Task<Order> loadOrder(QString id);
/// Those that are there.
Task<QList<Order>> loadOrders(QStringList ids);
/// Whether what was bought is still sold under a plan, which says how long the access lasts.
Task<bool> hasPricingPlan(Order order);
/// Whether the institution has deleted what was bought.
Task<bool> isDeleted(Order order);
