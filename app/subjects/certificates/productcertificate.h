#pragma once

#include "formrow.h"
#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// An accreditation of the institution in whose name somebody else certifies.
struct CertificateIssuer {
    Q_GADGET
    QML_VALUE_TYPE(certificateIssuer)
    Q_PROPERTY(QString company MEMBER company)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString lightLogoUrl MEMBER lightLogoUrl)
    Q_PROPERTY(QString darkLogoUrl MEMBER darkLogoUrl)
    Q_PROPERTY(bool verified MEMBER verified)

public:
    QString company;
    QString kind;
    QString lightLogoUrl;
    QString darkLogoUrl;
    bool verified = false;

    bool operator==(const CertificateIssuer &) const = default;
};

/// The form in which an institution decides what students get for completing a product.
class ProductCertificateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind REQUIRED)
    Q_PROPERTY(QString productId MEMBER m_productId REQUIRED)
    /// none, platform or external.
    Q_PROPERTY(QString mode MEMBER m_mode NOTIFY changed)
    /// completion or tps; only a course has one of its own.
    Q_PROPERTY(QString criterion MEMBER m_criterion NOTIFY changed)
    Q_PROPERTY(QString url MEMBER m_url NOTIFY changed)
    Q_PROPERTY(QString instructions MEMBER m_instructions NOTIFY changed)
    Q_PROPERTY(QString issuerText MEMBER m_issuerText NOTIFY changed)
    /// What can be chosen as the issuer.
    Q_PROPERTY(QList<CertificateIssuer> issuers MEMBER m_issuers NOTIFY changed)
    /// The chosen one's place among them, or -1.
    Q_PROPERTY(int issuer READ issuer WRITE setIssuer NOTIFY changed)
    Q_PROPERTY(bool hasIssuers MEMBER m_hasIssuers NOTIFY changed)
    Q_PROPERTY(QString institutionName MEMBER m_institutionName NOTIFY changed)
    Q_PROPERTY(int requiredAssignments MEMBER m_requiredAssignments NOTIFY changed)
    Q_PROPERTY(bool hasTemplate MEMBER m_hasTemplate NOTIFY changed)
    /// It is for the institution to decide, and this person may not.
    Q_PROPERTY(bool closed MEMBER m_closed NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(QString warnings READ warnings NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// What isn't read of the issuer isn't written either.
    Q_PROPERTY(Reading issuerReading READ issuerReading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    int issuer() const;
    void setIssuer(int place);
    bool isUnsaved() const;
    QString warnings() const;
    const Reading &reading() const { return m_reading; }
    const Reading &issuerReading() const { return m_issuerReading; }
    const Action &saving() const { return m_saving; }

    Q_INVOKABLE void load();
    Q_INVOKABLE void loadIssuers();
    Q_INVOKABLE void save();

Q_SIGNALS:
    void saved();

private:
    QJsonObject product() const;
    void show(const std::optional<QJsonObject> &stored);
    void showIssuers(const std::optional<QJsonObject> &issuer);
    QJsonObject typed() const;
    QJsonObject typedIssuer() const;
    Task<> readAgain();
    Task<> write();

    QString m_kind;
    QString m_productId;
    QString m_mode = "none", m_criterion = "completion", m_url, m_instructions, m_issuerCompany, m_issuerKind, m_issuerText;
    FormRow m_row, m_issuerRow;
    QList<CertificateIssuer> m_issuers;
    bool m_hasIssuers = false;
    QString m_institutionName;
    int m_requiredAssignments = 0;
    bool m_hasTemplate = false;
    bool m_closed = false;
    QStringList m_warnings;
    Reading m_reading;
    Reading m_issuerReading;
    Action m_saving;
};
