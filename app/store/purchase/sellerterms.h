#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// Tells a buyer who sells, and records what they acknowledge.
class SellerTermsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId)
    Q_PROPERTY(QString institutionName MEMBER m_institutionName NOTIFY changed)
    Q_PROPERTY(QString sellerName READ sellerName NOTIFY changed)
    Q_PROPERTY(QString email READ email NOTIFY changed)
    /// Where they can be asked; empty when nobody knows.
    Q_PROPERTY(QString contact READ contact NOTIFY changed)
    /// What is known of the seller, as {label, value}.
    Q_PROPERTY(QVariantList details READ details NOTIFY changed)
    /// The seller's name or tax number isn't known.
    Q_PROPERTY(bool incomplete READ isIncomplete NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action recording READ recording NOTIFY changed)

public:
    void setInstitutionId(const QString &id);
    QString sellerName() const;
    QString email() const;
    QString contact() const;
    QVariantList details() const;
    bool isIncomplete() const;
    const Reading &reading() const { return m_reading; }
    const Action &recording() const { return m_recording; }

    /// The acknowledgements as they were shown: terms, immediate access, withdrawal. It takes all three.
    Q_INVOKABLE void accept(const QStringList &texts, const QString &kind, const QString &productId, const QString &productName);

Q_SIGNALS:
    void accepted();

private:
    Task<> record(QStringList texts, QJsonObject context);

    QString m_institutionId;
    QString m_institutionName;
    QJsonObject m_seller; ///< empty when it can't be read: the purchase goes on
    Reading m_reading;
    Action m_recording;
};
