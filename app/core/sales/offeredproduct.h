#pragma once

#include "productoffer.h"
#include "screenstate.h"

/// What a card, slide or row says of a product that can be bought: whether the signed-in person has it, otherwise what it costs
/// and from when on. Its own page also knows of orders and of more time.
class OfferedProduct : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(StoreProduct product MEMBER m_product WRITE setProduct NOTIFY changed)
    Q_PROPERTY(ProductAccess access READ access NOTIFY changed)
    Q_PROPERTY(ProductOffer offer READ offer NOTIFY changed)
    /// "5 mar 2027"; empty when it is open.
    Q_PROPERTY(QString opensOn READ opensOn NOTIFY changed)

public:
    OfferedProduct();

    void setProduct(const StoreProduct &product);
    ProductAccess access() const;
    ProductOffer offer() const;
    QString opensOn() const;

private:
    Task<> load();

    StoreProduct m_product;
    ReleaseInfo m_release;
    bool m_isKnown = false; ///< until then the price may be one that isn't to be seen yet
    Newest m_newest = 0;
};
