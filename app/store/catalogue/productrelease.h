#pragma once

#include "releaseinfo.h"
#include "screenstate.h"
#include "storeproduct.h"

/// When a product opens, for a card that shows it. A failure leaves the card without it.
class ProductRelease : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(StoreProduct product MEMBER m_product WRITE setProduct)
    Q_PROPERTY(ReleaseInfo info MEMBER m_info NOTIFY changed)

public:
    void setProduct(const StoreProduct &product);

private:
    Task<> load();

    StoreProduct m_product;
    ReleaseInfo m_info;
    Newest m_newest = 0;
};
