#pragma once

#include "shared.h"
#include "userstore.h"

#include <QDateTime>

/// A product that opens later.
struct ReleaseInfo {
    Q_GADGET
    QML_VALUE_TYPE(releaseInfo)
    Q_PROPERTY(bool isPending READ isPending)
    Q_PROPERTY(bool canReserve READ canReserve)
    Q_PROPERTY(bool watching MEMBER watching)
    Q_PROPERTY(QString dayText READ dayText)
    Q_PROPERTY(QString shortDayText READ shortDayText)
    Q_PROPERTY(QString priceText READ priceText)

public:
    QString productId; ///< empty when it is open or nobody said otherwise
    QDateTime accessFrom;
    bool presaleEnabled = false;
    std::optional<double> presalePrice;
    bool showPrice = true;
    std::optional<double> planPrice;
    QString currency = "USD";
    bool watching = false; ///< the signed-in user wants to be told

    bool isPending() const { return !productId.isEmpty(); }
    /// What its plan gives away isn't sold before either.
    bool canReserve() const { return presaleEnabled && presalePrice && planPrice != 0; }
    /// "5 de marzo de 2027"
    QString dayText() const;
    QString shortDayText() const; ///< "5 mar 2027"
    /// What it costs until then and afterwards; empty when that isn't shown.
    QString priceText() const;
    QString priceTextWith(const QString &note) const;

    bool operator==(const ReleaseInfo &) const = default;
};

ReleaseInfo parseReleaseInfo(const QJsonObject &row);

/// When products open. What is asked for in one moment goes out together, and each answer holds for a minute.
class ReleaseInfoCache : public UserStore {
    Q_OBJECT

public:
    /// An empty one when the product is open. A failure reaches all who asked, and the next one asks again.
    Task<ReleaseInfo> get(QString kind, QString productId);
    /// As it is now.
    Task<ReleaseInfo> getNewest(const QString &kind, const QString &productId);
    /// The next one who asks for it reads it anew.
    void forget(const QString &kind, const QString &productId);
    /// What is known at once.
    std::optional<ReleaseInfo> peek(const QString &kind, const QString &productId) const;
    /// Switches the notice on or off and gives what holds now. Refusals are said by the error.
    Task<ReleaseInfo> watch(QString kind, QString productId, bool on);

Q_SIGNALS:
    void forgotten(const QString &kind, const QString &productId);

protected:
    void clear() override;

private:
    friend ReleaseInfoCache &shared<ReleaseInfoCache>();
    ReleaseInfoCache();

    struct Entry {
        QDateTime readAt;
        ReleaseInfo info;
    };
    struct Batch {
        QStringList ids;
        Task<> reading;
    };

    Task<> read(QString kind, std::weak_ptr<Batch> waiting); ///< weak, since the batch holds the task

    QHash<QString, Entry> m_entries; ///< by kind and id
    QHash<QString, std::shared_ptr<Batch>> m_batches; ///< by kind, before they go out
    int m_user = 0; ///< counts them: what was asked for one isn't kept for the next
};
