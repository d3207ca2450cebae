/*
 * Keeps what the signed-in person can do with one product current for whoever shows it.
 * setProduct() uses a release that is already cached and has load() fetch it as well. Until the
 * release is known offer() is empty; afterwards it is worked out on each call from product, access
 * and release.
 */
#include "offeredproduct.h"

#include "dates.h"
#include "ownaccess.h"

OfferedProduct::OfferedProduct()
{
    connect(&shared<OwnAccess>(), &FlowOwner::changed, this, &FlowOwner::changed);
    connect(
        &shared<ReleaseInfoCache>(), &ReleaseInfoCache::forgotten, this, [this](const QString &kind, const QString &productId) {
            if (kind == m_product.kind && productId == m_product.id)
                runDetached(load());
        });
}

void OfferedProduct::setProduct(const StoreProduct &product)
{
    if (product == m_product)
        return;
    // The same product with other details keeps its release; only another id starts a new load.
    const bool isAnother = product.id != m_product.id;
    m_product = product;
    if (isAnother) {
        // Marks a load for the previous product as outdated, so its release doesn't end up on this
        // one.
        ++m_newest;
        const std::optional<ReleaseInfo> known = shared<ReleaseInfoCache>().peek(product.kind, product.id);
        m_release = known.value_or(ReleaseInfo());
        m_isKnown = known || product.kind == "career";
        runDetached(load());
    }
    Q_EMIT changed();
}

ProductAccess OfferedProduct::access() const
{
    return shared<OwnAccess>().to(m_product);
}

ProductOffer OfferedProduct::offer() const
{
    return m_isKnown ? offerOf({.product = m_product, .access = access(), .release = m_release}) : ProductOffer();
}

QString OfferedProduct::opensOn() const
{
    const ProductAccess own = access();
    // A reservation shows the person's own first day, access that has begun shows none, and
    // everybody else sees the release day.
    return offer().action == ProductOffer::Reserved ? formatShortDate(own.from)
        : own.hasBegun()                            ? QString()
                                                    : m_release.shortDayText();
}

Task<> OfferedProduct::load()
{
    if (m_product.id.isEmpty())
        co_return;
    try {
        m_release = co_await whileNewest(m_newest, shared<ReleaseInfoCache>().get(m_product.kind, m_product.id));
    } catch (const std::exception &) {
        // What is known of it stays.
    }
    // Set after a failure too, or the offer would stay empty for good.
    m_isKnown = true;
    Q_EMIT changed();
}

#include "moc_offeredproduct.cpp"
