#pragma once

#include "shared.h"
#include "userstore.h"

#include <QJsonObject>

/// A company's recognition of an institution, as the institution declares it and the operator reviews it. Absent texts are
/// empty.
struct Accreditation {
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

    bool operator==(const Accreditation &) const = default;
};

Accreditation parseAccreditation(const QJsonObject &row);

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
