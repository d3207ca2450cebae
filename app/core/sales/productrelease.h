#pragma once

#include "releaseinfo.h"
#include "screenstate.h"

/// When a product opens, for a card or row that shows it. A failure leaves it without that.
class ProductRelease : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind WRITE setKind)
    Q_PROPERTY(QString productId MEMBER m_productId WRITE setProductId)
    Q_PROPERTY(ReleaseInfo info MEMBER m_info NOTIFY changed)

public:
    ProductRelease();

    void setKind(const QString &kind);
    void setProductId(const QString &productId);

private:
    void show();
    Task<> load();

    QString m_kind;
    QString m_productId; ///< empty for none
    ReleaseInfo m_info;
    Newest m_newest = 0;
};
