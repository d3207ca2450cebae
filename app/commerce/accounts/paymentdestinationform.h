#pragma once

#include "formrow.h"
#include "paymentdestination.h"
#include "screenstate.h"

#include <QUuid>

/// The form of an account or wallet.
class PaymentDestinationFormState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Without an id a new one is made.
    Q_PROPERTY(PaymentDestination destination MEMBER m_destination REQUIRED)
    Q_PROPERTY(int step MEMBER m_step NOTIFY changed)
    Q_PROPERTY(QString countryCode MEMBER m_countryCode NOTIFY changed)
    Q_PROPERTY(QString type MEMBER m_type NOTIFY changed)
    Q_PROPERTY(bool isPrimary MEMBER m_isPrimary NOTIFY changed)

    /// What stands in the fields, by column or by the key of a detail.
    Q_PROPERTY(QVariantMap values MEMBER m_values NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(bool tried MEMBER m_tried NOTIFY changed)
    /// What is wrong with them, since it was last saved.
    Q_PROPERTY(QVariantMap problems READ problems NOTIFY changed)
    /// The details that such an account has. None when it can't be taken down yet.
    Q_PROPERTY(QStringList details READ details NOTIFY changed)

    /// What the account number says, where that isn't the bank that was typed.
    Q_PROPERTY(QString detectedBank READ detectedBank NOTIFY changed)
    Q_PROPERTY(bool looksLikeWallet READ looksLikeWallet NOTIFY changed)

    /// As {code, name, text}.
    Q_PROPERTY(QVariantList countries READ countries CONSTANT)
    Q_PROPERTY(QVariantList types READ types NOTIFY changed)
    Q_PROPERTY(QStringList accountTypes READ accountTypes CONSTANT)
    /// As {text, value}.
    Q_PROPERTY(QVariantList providers READ providers CONSTANT)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    /// Fills the form, once `destination` is there.
    Q_INVOKABLE void start();
    Q_INVOKABLE void chooseCountry(const QString &code);
    Q_INVOKABLE void chooseType(const QString &type);
    Q_INVOKABLE void set(const QString &key, const QString &text);
    Q_INVOKABLE void save();

    /// Something else stands in it than when it was opened, also in a step that isn't shown.
    bool isUnsaved() const;
    QVariantMap problems() const;
    QStringList details() const;
    QString detectedBank() const;
    bool looksLikeWallet() const;
    QVariantList countries() const;
    QVariantList types() const;
    QStringList accountTypes() const;
    QVariantList providers() const;
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved();

private:
    QString text(const QString &key) const { return m_values[key].toString().trimmed(); }
    /// What stands in the form, by column or by the key of a detail.
    QJsonObject typed() const;
    /// What of an account the form can change, in the same way.
    QJsonObject valuesOf(const PaymentDestination &destination) const;
    void show(const PaymentDestination &now);
    Task<> change();
    Task<> create();
    Task<> write();

    PaymentDestination m_destination;
    const QString m_newId = QUuid::createUuid().toString(QUuid::WithoutBraces); ///< of what is made, also when it is tried again
    int m_step = 0; ///< country, type, details
    QString m_countryCode, m_type;
    bool m_isPrimary = false;
    QVariantMap m_values{{"currency", "ARS"}}, m_opened = m_values; ///< the latter of a new one
    FormRow m_row;
    Reading m_reading;
    Action m_saving;
    bool m_tried = false;
};
