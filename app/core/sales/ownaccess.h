#pragma once

#include "productaccess.h"
#include "shared.h"
#include "userstore.h"

#include <QTimer>

/// What the signed-in person may do with products, as it was read last, for all that shows it.
class OwnAccess : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// What an institution has paused or blocked, once for each.
    Q_PROPERTY(QList<ProductAccess> shut READ shut NOTIFY changed)

public:
    static OwnAccess *create(QQmlEngine *, QJSEngine *) { return &shared<OwnAccess>(); }

    ProductAccess to(const StoreProduct &product) const { return accessTo(product, m_facts); }
    ProductAccess toCourse(const QString &id) const { return to({.id = id, .kind = "course"}); }
    const AccessFacts &facts() const { return m_facts; }
    QList<ProductAccess> shut() const;

    Q_INVOKABLE void reload();
    /// As it is now: see loadAccess(). Those who ask in one moment get one reading, and a failure reaches each of them.
    Task<AccessFacts> get(QStringList institutionIds = {});

protected:
    void clear() override;

private:
    friend OwnAccess &shared<OwnAccess>();
    OwnAccess();

    struct Batch {
        QStringList institutionIds;
        AccessFacts facts;
        Task<> reading;
    };
    Task<> read(std::weak_ptr<Batch> waiting); ///< weak, since the batch holds the task
    void waitForNextChange();

    std::shared_ptr<Batch> m_waiting; ///< until it goes out
    AccessFacts m_facts;
    QTimer m_nextChange; ///< something opens or ends today
    int m_newest = 0;
    int m_shown = 0; ///< of which reading the facts are
};
