#pragma once

#include "course.h"
#include "task.h"

/// A program, career or bundle with the courses that it gives access to.
struct ContainingProduct {
    QString kind; ///< program, career or bundle
    QString id;
    QString institutionId;
    QString name;
    QString iconUrl;
    bool inStore = false;
    int sortOrder = 0;
    QStringList courseIds;
    bool retired = false; ///< it gives access to nothing any more
};

enum class ProductsOf { Today, AllTimes };
Task<QList<ContainingProduct>> loadContainingProducts(ProductsOf which = ProductsOf::Today);

/// A way in which an institution sells some of its courses: in a product, alone, or not at all.
struct SaleFormat {
    QString key; ///< stays the same as long as the product exists
    QString kind; ///< program, career, bundle, course or none
    QString name; ///< of the product
    QString iconUrl;
    bool inStore = true;
    QStringList courseIds;
};

/// Of the courses of one institution. A published course that a product contains stands in both.
QList<SaleFormat> saleFormats(const QList<Course> &courses, QList<ContainingProduct> products);
