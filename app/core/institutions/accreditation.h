#pragma once

#include "shared.h"
#include "userstore.h"

#include <QJsonObject>
#include <QQmlEngine>

/// A company's recognition of an institution, as the institution declares it and the operator reviews it. Absent texts are
/// empty.
struct Accreditation {
    Q_GADGET
    QML_VALUE_TYPE(accreditation)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString company MEMBER company)
    Q_PROPERTY(QString code MEMBER code)
    Q_PROPERTY(QString lightLogoUrl MEMBER lightLogoUrl)
    Q_PROPERTY(QString darkLogoUrl MEMBER darkLogoUrl)
    Q_PROPERTY(QString verifyUrl MEMBER verifyUrl)
    Q_PROPERTY(QString reviewStatus MEMBER reviewStatus)
    Q_PROPERTY(QString reviewNote MEMBER reviewNote)
    Q_PROPERTY(bool complete READ isComplete)

public:
    QString id;
    QString kind;
    QString company;
    QString code;
    QString lightLogoUrl;
    QString darkLogoUrl; ///< empty when the light one serves in both themes
    QString verifyUrl;
    QString reviewStatus; ///< pending, verified or rejected
    QString reviewNote;

    bool isComplete() const;
    bool isVerified() const { return isComplete() && reviewStatus == "verified"; }
    /// The sentence that presents it.
    QString title() const;
    /// What the institution says of it, as it is sent. The operator reviews it anew when that changes.
    QJsonObject declaration() const;

    bool operator==(const Accreditation &) const = default;
};

Accreditation parseAccreditation(const QJsonObject &row);

/// In the institution's order.
Task<QList<Accreditation>> loadAccreditations(QString institutionId);

/// The accreditations of institutions, each list read once however many ask.
class AccreditationCache : public UserStore {
    Q_OBJECT

public:
    /// Empty when they can't be read; then the next call tries again.
    Task<QList<Accreditation>> get(QString institutionId);
    void forget(const QString &institutionId) { m_entries.remove(institutionId); }

protected:
    void clear() override { m_entries.clear(); }

private:
    struct Entry {
        Task<> reading;
        QList<Accreditation> accreditations;
    };

    Task<> read(QString institutionId, std::weak_ptr<Entry> entry);

    QHash<QString, std::shared_ptr<Entry>> m_entries;
};
