#pragma once

#include "composedproduct.h"
#include "consequences.h"
#include "rows.h"
#include "screenstate.h"

/// What a program, career or bundle is made of, while its card is open: read, added to, put in order.
class ProductPartsState : public ConsideredState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(CatalogueProduct product MEMBER m_product NOTIFY changed REQUIRED)
    Q_PROPERTY(QAbstractItemModel *parts READ parts CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int lentCount READ lentCount NOTIFY changed)
    Q_PROPERTY(int courseCount READ courseCount NOTIFY changed)
    /// Nothing is added to a fixed bundle that is on sale, nor taken from it.
    Q_PROPERTY(bool sealed READ isSealed NOTIFY changed)
    /// How many people have access by the product: "12 inscriptos", or "—" when that isn't known.
    Q_PROPERTY(QString studentsText READ studentsText NOTIFY changed)
    /// Which careers a program is part of.
    Q_PROPERTY(QString careersText READ careersText NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action adding READ adding NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)
    /// The ids of parts that are being changed.
    Q_PROPERTY(QStringList busy MEMBER m_busy NOTIFY changed)

public:
    ProductPartsState();

    Q_INVOKABLE void load();
    /// Adds them also when the card closes meanwhile.
    Q_INVOKABLE void add(const QList<ProductPart> &choices);
    /// Finds out who loses it, and what they were promised; `removalAsked` comes then. Out of a bundle that nobody has it is taken
    /// at once.
    Q_INVOKABLE void askToRemove(const ProductPart &part);
    /// Asks anew when more people lose it by now.
    Q_INVOKABLE void remove(const ProductPart &part);
    /// Shows the new order at once. Moves are stored one after the other, also when the card closes or the connection is lost.
    Q_INVOKABLE void move(int from, int to);
    Q_INVOKABLE void require(const ProductPart &course, const QString &prerequisiteId);
    /// Puts a picture of the person's choice on a course within the program, or takes it away.
    Q_INVOKABLE void chooseImage(const ProductPart &course);
    Q_INVOKABLE void removeImage(const ProductPart &course);

    /// The courses that one may require, as {text, value}.
    Q_INVOKABLE QVariantList prerequisitesFor(const ProductPart &course) const;
    Q_INVOKABLE QString nameOf(const QString &productId) const;
    Q_INVOKABLE QStringList productIds() const;

    QAbstractItemModel *parts() { return &m_parts; }
    const QList<ProductPart> &all() const { return m_parts.all(); }
    int count() const { return int(all().size()); }
    int lentCount() const { return int(std::ranges::count_if(all(), &ProductPart::isLent)); }
    int courseCount() const { return countDistinctCourses(all()); }
    bool isSealed() const { return m_product.kind == "bundle" && m_product.contentModel == "fixed" && m_product.isPublished; }
    QString studentsText() const;
    QString careersText() const;
    const Reading &reading() const { return m_reading; }
    const Action &adding() const { return m_adding; }
    const Action &removing() const { return m_removing; }

Q_SIGNALS:
    void removalAsked(const ProductPart &part);

private:
    struct Order;

    void countStudents();
    /// What lists the parts doesn't say where their courses come from.
    void showOrigins();
    Task<> addAll(QList<ProductPart> choices);
    Task<> takeOut(ProductPart part);
    Task<> waitForOrder();
    QStringList requiring(const ProductPart &part) const;
    void showPicture(const QString &partId, const QString &url);
    Task<> uploadImage(ProductPart course);
    Task<> change(ProductPart part, std::function<Task<>()> start, QString (*failed)(const QString &reason));
    static Task<> saveOrder(QPointer<ProductPartsState> card, std::shared_ptr<Order> order);

    CatalogueProduct m_product;
    Rows<ProductPart> m_parts;
    Reading m_reading;
    Reading m_counting;
    Reading m_readingCareers;
    QStringList m_careers;
    std::optional<int> m_students;
    Action m_adding;
    Action m_removing;
    QStringList m_busy;
    std::shared_ptr<Order> m_order; ///< while it is on its way
};
