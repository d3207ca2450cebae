/*
 * Shows a product's release info at once from a shared cache and then loads it through the same
 * cache, again whenever the cache forgets that product.
 */
#include "productrelease.h"

ProductRelease::ProductRelease()
{
    connect(
        &shared<ReleaseInfoCache>(), &ReleaseInfoCache::forgotten, this, [this](const QString &kind, const QString &productId) {
            if (kind == m_kind && productId == m_productId)
                runDetached(load());
        });
}

void ProductRelease::setKind(const QString &kind)
{
    if (kind == m_kind)
        return;
    m_kind = kind;
    show();
}

void ProductRelease::setProductId(const QString &productId)
{
    if (productId == m_productId)
        return;
    m_productId = productId;
    show();
}

void ProductRelease::show()
{
    // If the id is set before the kind, nothing happens until setKind() calls this again with
    // both.
    if (m_kind.isEmpty())
        return;
    // Raised before load() starts, as load() ties its wait to this number.
    ++m_newest;
    m_info = shared<ReleaseInfoCache>().peek(m_kind, m_productId).value_or(ReleaseInfo());
    Q_EMIT changed();
    runDetached(load());
}

Task<> ProductRelease::load()
{
    if (m_kind.isEmpty() || m_productId.isEmpty())
        co_return;
    try {
        m_info = co_await whileNewest(m_newest, shared<ReleaseInfoCache>().get(m_kind, m_productId));
        Q_EMIT changed();
    } catch (const std::exception &) {
        // What shows it stays as it is.
    }
}

#include "moc_productrelease.cpp"
