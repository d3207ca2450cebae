#pragma once

#include "paymentdestination.h"
#include "rows.h"
#include "screenstate.h"
#include "unpayable.h"

/// The accounts and wallets into which an institution is paid.
class PaymentDestinationsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *destinations READ destinations CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action toggling READ toggling NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)
    /// What can't be paid as before without the account that the person wants to switch off or delete; empty when all can.
    Q_PROPERTY(QString loss READ loss NOTIFY changed)

public:
    PaymentDestinationsScreenState() { reload(); }

    Q_INVOKABLE void reload();
    /// Shows it to students, or no longer. Where that takes the last account from somebody, `lossFound` comes first, and who
    /// has `read` of it does it again.
    Q_INVOKABLE void toggle(const PaymentDestination &destination, bool read = false);
    /// Finds out what the question before remove() has to say.
    Q_INVOKABLE void lookForLoss(const PaymentDestination &destination);
    Q_INVOKABLE void remove(const PaymentDestination &destination);

    QAbstractItemModel *destinations() { return &m_destinations; }
    const QList<PaymentDestination> &all() const { return m_destinations.all(); }
    bool isEmpty() const { return all().isEmpty(); }
    const Reading &reading() const { return m_reading; }
    const Action &toggling() const { return m_toggling; }
    const Action &removing() const { return m_removing; }
    QString loss() const { return m_loss.text(); }

Q_SIGNALS:
    void lossFound(const PaymentDestination &destination);

private:
    /// Refuses when that is more than the person has read.
    Task<> requireSeenLoss(PaymentDestination destination);
    Task<> switchOver(PaymentDestination destination, bool read);

    Rows<PaymentDestination> m_destinations;
    Reading m_reading;
    Action m_toggling;
    Action m_removing;
    Reading m_looking;
    Unpayable m_loss;
};
