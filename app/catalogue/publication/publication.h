#pragma once

#include "catalogueproduct.h"
#include "screenstate.h"

/// What a list of products does about their plans and their sale, one change at a time for each: give its page a
/// `ProductPublication`, and its rows `PublicationSwitches`.
class PublicationState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// The ids of the products that are being changed.
    Q_PROPERTY(QStringList busy READ busy NOTIFY changed)
    /// Those products as they will be, by their ids.
    Q_PROPERTY(QVariantMap changing MEMBER m_changing NOTIFY changed)

public:
    QStringList busy() const { return m_changing.keys(); }

    /// With an empty id the plan is withdrawn, and with it the product from sale.
    Q_INVOKABLE void assignPlan(const CatalogueProduct &product, const QString &planId);
    /// Whoever has bought it keeps the access when it is withdrawn.
    Q_INVOKABLE void publish(const CatalogueProduct &product, bool published);
    Q_INVOKABLE void show(const CatalogueProduct &product, bool visible);

    Q_INVOKABLE void copyLink(const CatalogueProduct &product);
    Q_INVOKABLE void sendByWhatsApp(const CatalogueProduct &product);

Q_SIGNALS:
    /// The product as it is now, with its whole row.
    void written(const CatalogueProduct &product, const QJsonObject &row);
    /// Somebody else has changed it: what the page shows is old.
    void outdated();
    /// The product can be shown once the institution has accepted the store's terms.
    void termsAsked(const CatalogueProduct &product, const QString &institutionId);

private:
    using Texts = std::function<QString()>;
    using Start = std::function<Task<QJsonObject>()>;

    Task<> change(CatalogueProduct next, Start start, Texts done, Texts failed);
    Task<> useLink(CatalogueProduct product, std::function<void(const QString &link)> use);

    QVariantMap m_changing;
};
