#pragma once

#include "learningproduct.h"
#include "lookup.h"
#include "rows.h"

/// Lets the student find work of one kind by the product that it belongs to. A page's state has one, and tells it what
/// there is to do.
class ProductChoice : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Pages get it from their state.")
    /// The products that give something to do.
    Q_PROPERTY(QAbstractItemModel *products READ products CONSTANT)
    Q_PROPERTY(QString chosenId READ chosenId WRITE choose NOTIFY changed)
    /// Its id is empty while there is none.
    Q_PROPERTY(LearningProduct chosen READ chosen NOTIFY changed)
    /// Of the locks. That they can't be read for now holds nothing up: the backend knows them too.
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    ProductChoice();

    /// What a page has read. The locks are read anew, for courses with something left to do.
    void set(const QList<CourseWork> &work, const QList<LearningProduct> &products);
    /// With an empty id all products are shown again.
    void choose(const QString &id);

    /// Whether the order of its course locks a step, and until which other one is completed.
    Q_INVOKABLE bool locks(const QString &stepId) const { return m_locks.contains(stepId); }
    Q_INVOKABLE QString blocker(const QString &stepId) const { return m_locks.value(stepId); }

    QAbstractItemModel *products() { return &m_products; }
    const QList<LearningProduct> &allProducts() const { return m_products.all(); }
    const QString &chosenId() const { return m_chosen; }
    LearningProduct chosen() const;
    Reading reading() const;

private:
    Rows<LearningProduct> m_products;
    QString m_chosen;
    QStringList m_unfinished; ///< courses
    QHash<QString, QString> m_locks;
    LookUp m_lookUp;
};
