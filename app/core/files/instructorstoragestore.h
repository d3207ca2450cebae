/*
 * Describes the storage overview and the store that shares it between QML and C++. The two value
 * types are plain copies of what the backend said, compared field by field. The store holds one
 * optional overview, and both properties announce themselves through the same changed signal.
 */
#pragma once

#include "shared.h"
#include "userstore.h"

#include <QJsonObject>
#include <QQmlEngine>
#include <optional>

// One institution's share, as an entry of StorageOverview::institutions.
struct InstitutionStorageUsage {
    Q_GADGET
    QML_VALUE_TYPE(institutionStorageUsage)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(qint64 bytesUsed MEMBER bytesUsed)

public:
    QString name;
    qint64 bytesUsed = 0;

    bool operator==(const InstitutionStorageUsage &) const = default;
};

/// How much room an instructor's files and videos take.
struct StorageOverview {
    Q_GADGET
    QML_VALUE_TYPE(storageOverview)
    Q_PROPERTY(qint64 usedBytes MEMBER usedBytes)
    Q_PROPERTY(qint64 videoBytes MEMBER videoBytes)
    Q_PROPERTY(bool videoCounts MEMBER videoCounts)
    Q_PROPERTY(qint64 quotaBytes MEMBER quotaBytes)
    Q_PROPERTY(bool overQuota MEMBER overQuota)
    Q_PROPERTY(bool canUpgradeByPublishing MEMBER canUpgradeByPublishing)
    Q_PROPERTY(qint64 upgradeBytes MEMBER upgradeBytes)
    Q_PROPERTY(QList<InstitutionStorageUsage> institutions MEMBER institutions)

public:
    qint64 usedBytes = 0;
    qint64 videoBytes = 0;
    bool videoCounts = false; ///< against the quota
    qint64 quotaBytes = 0;
    bool overQuota = false;
    bool canUpgradeByPublishing = false;
    qint64 upgradeBytes = -1; ///< the quota after publishing, -1 when unknown
    QList<InstitutionStorageUsage> institutions;

    bool operator==(const StorageOverview &) const = default;
};

// Fields that are missing or of the wrong type take a default: 0, false, or -1 for upgradeBytes.
StorageOverview parseStorageOverview(const QJsonObject &answer);

/// "1,5 GB", in units of 1024.
QString formatQuotaBytes(qint64 bytes);

/// The signed-in instructor's storage. Other roles have none.
class InstructorStorageStore : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool loaded READ loaded NOTIFY changed)
    Q_PROPERTY(StorageOverview overview READ overview NOTIFY changed)

public:
    // Gives QML the same instance that C++ code reaches through shared(), so an upload's refresh
    // shows on the screen.
    static InstructorStorageStore *create(QQmlEngine *, QJSEngine *) { return &shared<InstructorStorageStore>(); }

    bool loaded() const { return m_overview.has_value(); }
    // Before anything is loaded this gives zeros and an unknown upgrade, which look like empty
    // storage; loaded() tells the two apart.
    StorageOverview overview() const { return m_overview.value_or(StorageOverview()); }
    Q_INVOKABLE void refresh();
    Q_INVOKABLE static QString format(qint64 bytes) { return formatQuotaBytes(bytes); }
    /// After uploads and deletions.
    void refreshIfLoaded();

protected:
    void clear() override { m_overview.reset(); }

private:
    // The constructor is private, so that shared() can create the store and other code can't make
    // a second one.
    friend InstructorStorageStore &shared<InstructorStorageStore>();
    InstructorStorageStore();

    void followRole();

    // Declared, and so constructed, before m_overview, which its answers are written to. It must
    // therefore not run before the constructor's body.
    LookUp m_lookUp;
    std::optional<StorageOverview> m_overview;
};
