#pragma once

#include "composedproduct.h"
#include "rows.h"
#include "screenstate.h"

/// What a program, career or bundle is made of, while its card is open: read, added to, put in order.
class ProductPartsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CatalogueProduct product MEMBER m_product NOTIFY changed REQUIRED)
    Q_PROPERTY(QAbstractItemModel *parts READ parts CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int courseCount READ courseCount NOTIFY changed)
    /// How many people have access by the product: "12 inscriptos", or "—" when that isn't known.
    Q_PROPERTY(QString studentsText READ studentsText NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action adding READ adding NOTIFY changed)
    /// The ids of parts that are being changed.
    Q_PROPERTY(QStringList busy MEMBER m_busy NOTIFY changed)

public:
    Q_INVOKABLE void load();
    Q_INVOKABLE void add(const QList<ProductPart> &choices);
    Q_INVOKABLE void remove(const ProductPart &part);
    /// Shows the new order at once. Moves are stored one after the other.
    Q_INVOKABLE void move(int from, int to);
    Q_INVOKABLE void require(const ProductPart &course, const QString &prerequisiteId);
    /// Puts a picture of the person's choice on a course within the program, or takes it away.
    Q_INVOKABLE void chooseImage(const ProductPart &course);
    Q_INVOKABLE void removeImage(const ProductPart &course);

    /// The courses that one may require, as {text, value}.
    Q_INVOKABLE QVariantList prerequisitesFor(const ProductPart &course) const;
    Q_INVOKABLE QString nameOf(const QString &productId) const;
    Q_INVOKABLE QStringList productIds() const;
    /// What to ask before a part is taken out, with how many people lose it.
    Q_INVOKABLE QString removalText(const ProductPart &part) const;

    QAbstractItemModel *parts() { return &m_parts; }
    const QList<ProductPart> &all() const { return m_parts.all(); }
    int count() const { return int(all().size()); }
    int courseCount() const { return countDistinctCourses(all()); }
    QString studentsText() const;
    const Reading &reading() const { return m_reading; }
    const Action &adding() const { return m_adding; }

private:
    Task<> addAll(QList<ProductPart> choices);
    Task<> uploadImage(ProductPart course);
    Task<> change(ProductPart part, std::function<Task<>()> start, QString (*failed)(const QString &reason));
    Task<> saveOrder();
    /// Clears requirements that the order no longer allows, and says so.
    Task<> mendPrerequisites();

    CatalogueProduct m_product;
    Rows<ProductPart> m_parts;
    Reading m_reading;
    Reading m_counting;
    std::optional<int> m_students;
    Action m_adding;
    QStringList m_busy;
    bool m_ordering = false;
    bool m_orderWanted = false; ///< it has changed since the last writing began
};
