#pragma once

#include "shared.h"
#include "storelink.h"
#include "storeproduct.h"
#include "userstore.h"

/// Everything that the store sells. It is read anew whenever the store opens; what was there stays until then.
class StoreCatalogue : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Whose products alone the store shows; empty for all.
    Q_PROPERTY(QString instructorName READ instructorName NOTIFY changed)

public:
    static StoreCatalogue *create(QQmlEngine *, QJSEngine *) { return &shared<StoreCatalogue>(); }

    Q_INVOKABLE void reload();
    /// The person is about to open the store: what it shows first is on its way by then.
    Q_INVOKABLE void expect();
    /// Busy while any kind is read, and failed when one couldn't be; the others are loaded all the same.
    Reading reading() const;
    const Reading &readingOf(const QString &kind) const;

    /// Moves when products or what they are found by have changed, and not while they are only being read.
    int edition() const { return m_edition; }
    /// Of one kind, or of all kinds: careers, bundles, programs, courses.
    QList<StoreProduct> products(const QString &kind = {}) const;
    /// Also one that a link brought; an empty one when there is none.
    Q_INVOKABLE StoreProduct find(const QString &id) const;
    /// Those that hold every word of the query in their texts, their instructors' or their courses' names.
    QList<StoreProduct> search(const QString &query, const QString &kind = {}) const;
    QList<StoreProduct> matching(const QString &query, QList<StoreProduct> products) const;

    QString instructorName() const { return m_instructorName; }
    /// Shows an instructor's courses and programs alone, until it is called without one.
    Q_INVOKABLE void showInstructor(const QString &userId, const QString &name);
    QList<StoreProduct> productsOfInstructor() const;

    /// What a link leads to, also when the store doesn't list it.
    Task<StoreProduct> open(StoreLink link);
    /// Reads one product alone, also where the store doesn't list it but the person knows it, such as by having it. Gives an empty one when it isn't there.
    Task<StoreProduct> readOne(QString kind, QString id);
    /// The address under which others find a product; empty when it can't be shared.
    QString shareLink(const QString &productId) const;

protected:
    void clear() override;

private:
    friend StoreCatalogue &shared<StoreCatalogue>();
    StoreCatalogue();

    struct Shelf {
        QString kind;
        Reading reading;
        QList<StoreProduct> products;
    };

    Task<> readInstructors();
    void turnEdition();
    /// Folded: all that a product can be found by.
    const QString &searchText(const StoreProduct &product) const;

    QList<Shelf> m_shelves;
    QHash<QString, StoreProduct> m_linked;
    QHash<QString, QString> m_instructors; ///< what each can be found by
    QString m_instructorId;
    QString m_instructorName;
    bool m_readingInstructors = false;
    int m_edition = 0;
    mutable QHash<QString, QString> m_searchTexts; ///< by product, of this edition
};

/// Without capitals and accents.
QString foldForSearch(const QString &text);
