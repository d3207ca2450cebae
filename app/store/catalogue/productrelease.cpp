/*
 * Gives a product's card its release info: what the cache already holds at once, then the answer
 * that load() waits for.
 */
#include "productrelease.h"

void ProductRelease::setProduct(const StoreProduct &product)
{
    // The same id again starts no second reading.
    if (product.id == m_product.id)
        return;
    m_product = product;
    m_info = shared<ReleaseInfoCache>().peek(product.kind, product.id).value_or(ReleaseInfo());
    Q_EMIT changed();
    runDetached(load());
}

Task<> ProductRelease::load()
{
    try {
        m_info = co_await whileNewest(m_newest, shared<ReleaseInfoCache>().get(m_product.kind, m_product.id));
        Q_EMIT changed();
    } catch (const std::exception &) {
        // The card shows the plain price.
    }
}

#include "moc_productrelease.cpp"
