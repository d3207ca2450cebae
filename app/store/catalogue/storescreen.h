#pragma once

#include "flowuser.h"
#include "pictures.h"
#include "rows.h"
#include "screenstate.h"
#include "storecatalogue.h"

/// The store as somebody browses it: the front page, one kind of product, what a search finds, or an instructor's own.
class StoreScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString query MEMBER m_query WRITE setQuery NOTIFY changed)
    /// career, bundle, program or course; empty for all.
    Q_PROPERTY(QString kind MEMBER m_kind WRITE setKind NOTIFY changed)
    /// How far it is scrolled. Who comes back from a product finds the store as they left it.
    Q_PROPERTY(double place MEMBER m_place WRITE setPlace NOTIFY changed)
    Q_PROPERTY(bool isFrontPage READ isFrontPage NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Nothing is sold at all.
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)

    Q_PROPERTY(QAbstractItemModel *featured READ featured CONSTANT)
    Q_PROPERTY(QAbstractItemModel *careers READ careers CONSTANT)
    Q_PROPERTY(QAbstractItemModel *bundles READ bundles CONSTANT)
    Q_PROPERTY(QAbstractItemModel *programs READ programs CONSTANT)
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    /// Of every view but the front page.
    Q_PROPERTY(QAbstractItemModel *found READ found CONSTANT)

public:
    StoreScreenState();

    /// A store link is opened instead, and the field is to be emptied: then it gives true.
    Q_INVOKABLE bool takeLink(const QString &text) { return queueStoreLink(text); }
    void setQuery(const QString &query);
    void setKind(const QString &kind);
    void setPlace(double place);
    bool isFrontPage() const;
    Reading reading() const;
    bool isEmpty() const { return m_catalogue.products().isEmpty() && m_catalogue.reading().failure().isEmpty(); }

    QAbstractItemModel *featured() { return &m_featured; }
    QAbstractItemModel *careers() { return &m_careers; }
    QAbstractItemModel *bundles() { return &m_bundles; }
    QAbstractItemModel *programs() { return &m_programs; }
    QAbstractItemModel *courses() { return &m_courses; }
    QAbstractItemModel *found() { return &m_found; }

private:
    void remember();
    void show();
    void showShelves();
    void showFound();
    /// The front page waits a moment for its first pictures.
    Task<> fetchPictures();

    StoreCatalogue &m_catalogue = shared<StoreCatalogue>();
    const FlowUser m_user;
    QString m_query;
    bool m_lookedAgain = false; ///< for what this search doesn't find
    QString m_kind;
    double m_place = 0;
    int m_edition = -1; ///< of the catalogue, as it is shown
    Rows<StoreProduct> m_featured, m_careers, m_bundles, m_programs, m_courses, m_found;
    QList<std::shared_ptr<Picture>> m_pictures;
    bool m_fetchingPictures = false;
    bool m_picturesReady = false;
};
