#pragma once

#include "assignableproduct.h"
#include "screenstate.h"

/// Gives somebody a product: as a courtesy, or as an order that they pay later.
class AssignContentState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId REQUIRED)
    Q_PROPERTY(QString studentName MEMBER m_studentName REQUIRED)
    Q_PROPERTY(QList<AssignableProduct> products MEMBER m_products NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action assigning READ assigning NOTIFY changed)

    Q_PROPERTY(AssignableProduct product MEMBER m_product WRITE setProduct NOTIFY changed)
    /// bank_transfer, in_person or courtesy; empty until one is chosen.
    Q_PROPERTY(QString method MEMBER m_method WRITE setMethod NOTIFY changed)
    Q_PROPERTY(QString reason MEMBER m_reason NOTIFY changed)
    Q_PROPERTY(QString duration MEMBER m_duration NOTIFY changed)
    Q_PROPERTY(QString unit MEMBER m_unit NOTIFY changed)
    Q_PROPERTY(bool needsPlan READ needsPlan NOTIFY changed)

    // What is wrong with a field, since the person wanted to assign.
    Q_PROPERTY(QString methodProblem READ methodProblem NOTIFY changed)
    Q_PROPERTY(QString reasonProblem READ reasonProblem NOTIFY changed)
    Q_PROPERTY(QString durationProblem READ durationProblem NOTIFY changed)

public:
    AssignContentState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void assign();

    void setProduct(const AssignableProduct &product);
    void setMethod(const QString &method);
    const Reading &reading() const { return m_reading; }
    const Action &assigning() const { return m_assigning; }
    /// It can't be paid, since it has no price.
    bool needsPlan() const;
    QString methodProblem() const;
    QString reasonProblem() const;
    QString durationProblem() const;

Q_SIGNALS:
    void assigned();

private:
    Task<> give();
    Task<QString> placeOrder();

    QString m_institutionId;
    QString m_userId;
    QString m_studentName;
    QList<AssignableProduct> m_products;
    Reading m_reading;
    Action m_assigning;
    AssignableProduct m_product;
    QString m_method;
    QString m_reason;
    QString m_duration = "1";
    QString m_unit = "months";
    bool m_tried = false;
};
