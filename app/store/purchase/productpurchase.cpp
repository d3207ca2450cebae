#include "productpurchase.h"

/// All of it, or a failure: half of it could sell somebody what they have.
static Task<PurchaseFacts> loadFacts(StoreProduct product)
{
    auto enrolment = hasAccessTo(product.kind, product.id);
    auto order = findOpenOrder(product.kind, product.id);
    auto release = shared<ReleaseInfoCache>().get(product.kind, product.id);
    auto extension = loadAccessExtension(product.kind, product.id);
    auto inPerson = acceptsInPersonPayment(product.organizationId);
    PurchaseFacts facts{.product = product};
    facts.isEnrolled = co_await std::move(enrolment);
    facts.openOrder = co_await std::move(order);
    facts.release = co_await std::move(release);
    facts.extension = co_await std::move(extension);
    facts.acceptsInPerson = co_await std::move(inPerson);
    co_return std::move(facts);
}

void ProductPurchase::setProduct(const StoreProduct &product)
{
    const bool isAnother = product.id != m_facts.product.id;
    if (isAnother) {
        m_facts = {};
        m_reading.forget();
    }
    m_facts.product = product;
    Q_EMIT changed();
    if (isAnother && !product.id.isEmpty())
        reload();
}

void ProductPurchase::reload()
{
    read(m_reading, loadFacts(m_facts.product), [this](const PurchaseFacts &facts) {
        const bool isBusy = m_facts.isBusy;
        m_facts = facts;
        m_facts.isBusy = isBusy;
    });
}
