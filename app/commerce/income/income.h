#pragma once

#include "order.h"
#include "screenstate.h"
#include "shownrows.h"

#include <QDate>

/// A product with what it brought in.
struct BestSeller {
    Q_GADGET
    QML_VALUE_TYPE(bestSeller)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int sales MEMBER sales)
    Q_PROPERTY(QString amountText MEMBER amountText)

public:
    QString name;
    int sales = 0;
    QString amountText; ///< a part for each currency

    bool operator==(const BestSeller &) const = default;
};

/// "US$ 1.500 · AR$ 42.000": what was paid in a month of the local calendar. A courtesy brings nothing.
QString incomeOf(const QList<Order> &orders, const QDate &month);
/// The five that were sold most often, the newest first among equals.
QList<BestSeller> bestSellers(const QList<Order> &orders);

/// What the institution earns.
class IncomeScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *orders READ orders CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    // "—" when it isn't known.
    Q_PROPERTY(QString monthText READ monthText NOTIFY changed)
    Q_PROPERTY(QString studentsText READ studentsText NOTIFY changed)
    Q_PROPERTY(QString waitingText READ waitingText NOTIFY changed)
    Q_PROPERTY(QList<BestSeller> bestSellers READ best NOTIFY changed)

public:
    IncomeScreenState();

    Q_INVOKABLE void load();

    ShownList *orders() { return &m_orders; }
    const Reading &reading() const { return m_reading; }
    QString monthText() const;
    QString studentsText() const;
    QString waitingText() const;
    const QList<BestSeller> &best() const { return m_best; }

private:
    void followInstitution();

    QString m_institutionId;
    ShownRows<Order> m_orders;
    QList<BestSeller> m_best;
    Reading m_reading;
};
