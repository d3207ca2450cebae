#pragma once

#include "formrow.h"
#include "money.h"
#include "releaseinfo.h"

#include <QDate>

/// From which day on a product is open, and how it is sold until then.
struct ReleaseTerms {
    QDate from; ///< invalid when it is open
    bool presale = false;
    std::optional<double> presalePrice; ///< nothing also when it can't be read
    bool showPrice = true;

    bool operator==(const ReleaseTerms &) const = default;
};

ReleaseTerms termsOf(const ReleaseInfo &info);

/// How the store will show it; empty when it is open.
QString storePreview(const ReleaseTerms &terms, const QString &currency);

/// The form in which an institution sets them. What was typed is still there when the form comes back.
class ReleaseSettingsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind REQUIRED)
    Q_PROPERTY(QString productId MEMBER m_productId REQUIRED)
    Q_PROPERTY(QString currency MEMBER m_currency WRITE setCurrency NOTIFY changed)
    Q_PROPERTY(bool later MEMBER m_later NOTIFY changed)
    Q_PROPERTY(QDate from MEMBER m_from NOTIFY changed)
    Q_PROPERTY(bool presale MEMBER m_presale NOTIFY changed)
    Q_PROPERTY(QString presalePrice MEMBER m_presalePrice NOTIFY changed)
    Q_PROPERTY(QString priceProblem READ priceProblem NOTIFY changed)
    Q_PROPERTY(bool showPrice MEMBER m_showPrice NOTIFY changed)
    Q_PROPERTY(QString currencySymbol READ currencySymbol NOTIFY changed)
    Q_PROPERTY(QString preview READ preview NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(bool valid READ isValid NOTIFY changed)
    Q_PROPERTY(QDate firstDay READ firstDay NOTIFY changed)
    Q_PROPERTY(QDate lastDay READ lastDay CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    ReleaseSettingsState();

    void setCurrency(const QString &currency);
    QString currencySymbol() const { return currencySymbolFor(m_currency); }
    QString preview() const { return storePreview(typed(), m_currency); }
    QString priceProblem() const { return problemOfAmount(m_presalePrice); }
    bool isUnsaved() const { return m_reading.loaded && (m_later != m_stored.from.isValid() || typed() != m_stored); }
    bool isValid() const;
    static QDate firstDay();
    static QDate lastDay();
    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }

    Q_INVOKABLE void load();
    Q_INVOKABLE void cancel();
    Q_INVOKABLE void save(bool mayOpen = false);

Q_SIGNALS:
    /// What isn't open yet opens when it is saved, once the person has agreed to that.
    void opens();

private:
    QString formKey() const { return "release:" + m_kind + ':' + m_productId; }
    void keepTyped();
    ReleaseTerms typed() const;
    void fill(const ReleaseTerms &terms);
    void show(const ReleaseTerms &now);
    void follow(const QString &kind, const QString &productId);
    Task<> write();

    QString m_kind;
    QString m_productId;
    QString m_currency;
    ReleaseTerms m_stored;
    FormRow m_row{{{"presale", "price"}}};
    bool m_later = false;
    QDate m_from;
    bool m_presale = false;
    QString m_presalePrice;
    bool m_showPrice = true;
    Reading m_reading;
    Action m_saving;
};
