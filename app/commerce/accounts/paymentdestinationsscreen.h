/*
 * Offers a screen the list of payment destinations together with the state of reading, toggling
 * and removing, which run independently of each other. Views use the model, while checks such as
 * isOnlyOne() go through the same rows as a plain list.
 */
#pragma once

#include "paymentdestination.h"
#include "rows.h"
#include "screenstate.h"

/// The accounts and wallets into which an institution is paid.
class PaymentDestinationsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *destinations READ destinations CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action toggling READ toggling NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    // Reading starts right away, so the list is empty until the answer arrives.
    PaymentDestinationsScreenState() { reload(); }

    Q_INVOKABLE void reload();
    /// Shows it to students, or no longer.
    Q_INVOKABLE void toggle(const PaymentDestination &destination);
    // Fails while other rows refer to the account; toggle() can still hide it then.
    Q_INVOKABLE void remove(const PaymentDestination &destination);
    /// No other one takes its currency.
    Q_INVOKABLE bool isOnlyOne(const PaymentDestination &destination) const;

    QAbstractItemModel *destinations() { return &m_destinations; }
    const QList<PaymentDestination> &all() const { return m_destinations.all(); }
    // Also true before the first answer, so it takes `reading` to tell an empty list from one that
    // isn't there yet.
    bool isEmpty() const { return all().isEmpty(); }
    const Reading &reading() const { return m_reading; }
    const Action &toggling() const { return m_toggling; }
    const Action &removing() const { return m_removing; }

private:
    Rows<PaymentDestination> m_destinations;
    Reading m_reading;
    Action m_toggling;
    Action m_removing;
};
