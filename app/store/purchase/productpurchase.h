#pragma once

#include "checkout.h"
#include "productoffer.h"
#include "screenstate.h"

/// What the signed-in person can do with a product. Until it is known nothing can be bought, and after each purchase it
/// is read again.
class ProductPurchase : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// A course, program or bundle.
    Q_PROPERTY(StoreProduct product READ product WRITE setProduct NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(ProductOffer offer READ offer NOTIFY changed)
    Q_PROPERTY(Order openOrder READ openOrder NOTIFY changed)
    Q_PROPERTY(ReleaseInfo release READ release NOTIFY changed)
    Q_PROPERTY(AccessExtensionOffer extension READ extension NOTIFY changed)
    Q_PROPERTY(bool acceptsInPerson READ acceptsInPerson NOTIFY changed)
    Q_PROPERTY(bool enrolled READ isEnrolled NOTIFY changed)

public:
    const StoreProduct &product() const { return m_facts.product; }
    void setProduct(const StoreProduct &product);
    const Reading &reading() const { return m_reading; }
    ProductOffer offer() const { return offerOf(m_facts); }
    const Order &openOrder() const { return m_facts.openOrder; }
    const ReleaseInfo &release() const { return m_facts.release; }
    const AccessExtensionOffer &extension() const { return m_facts.extension; }
    bool acceptsInPerson() const { return m_facts.acceptsInPerson; }
    bool isEnrolled() const { return m_facts.isEnrolled; }

    Q_INVOKABLE void reload();

private:
    PurchaseFacts m_facts;
    Reading m_reading;
};
