#pragma once

#include "assignableproduct.h"
#include "institutionroster.h"
#include "order.h"
#include "screenstate.h"
#include "studentaccount.h"

/// Records that somebody has paid at the institution's desk. The order then waits for its payment to be confirmed.
class DeskSaleState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(QList<AssignableProduct> products MEMBER m_products NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action selling READ selling NOTIFY changed)

    Q_PROPERTY(bool isNewStudent MEMBER m_isNewStudent NOTIFY changed)
    Q_PROPERTY(RosterRow student MEMBER m_student NOTIFY changed)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString firstName MEMBER m_firstName NOTIFY changed)
    Q_PROPERTY(QString lastName MEMBER m_lastName NOTIFY changed)
    Q_PROPERTY(QString phone MEMBER m_phone NOTIFY changed)
    Q_PROPERTY(AssignableProduct product MEMBER m_product NOTIFY changed)
    Q_PROPERTY(QString reference MEMBER m_reference NOTIFY changed)
    /// The account stands: only the order is missing.
    Q_PROPERTY(bool hasAccount READ hasAccount NOTIFY changed)
    /// How its owner gets in, when the password got lost on its way.
    Q_PROPERTY(QString accountNote MEMBER m_accountNote NOTIFY changed)

public:
    /// With an order the form says what its buyer has paid for.
    Q_INVOKABLE void start(const Order &paid);
    Q_INVOKABLE void load();
    Q_INVOKABLE void sell();

    const Reading &reading() const { return m_reading; }
    const Action &selling() const { return m_selling; }
    bool hasAccount() const { return !m_madeUserId.isEmpty() && m_madeEmail == m_email; }

Q_SIGNALS:
    void accountMade(const StudentAccountResult &account);
    void sold(const QString &email, const QString &productId);
    /// An order of before waits for its payment.
    void alreadyOrdered(const QString &email, const QString &productId);

private:
    Task<> checkPrice();
    Task<QString> student();

    QString m_institutionId;
    QList<AssignableProduct> m_products;
    Reading m_reading;
    Action m_selling;
    bool m_isNewStudent = false;
    RosterRow m_student;
    QString m_email, m_firstName, m_lastName, m_phone;
    AssignableProduct m_product;
    QString m_paidProductId; ///< which is chosen once it is read
    QString m_reference;
    QString m_madeUserId, m_madeEmail; ///< of an account that an attempt has made
    QString m_accountNote;
};
