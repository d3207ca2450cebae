/*
 * Reads a program, career or bundle from its row, puts its dates into words and counts the courses
 * behind a list of parts.
 */
#include "composedproduct.h"

#include "dates.h"
#include "fields.h"
#include "productcontents.h"

#include <QSet>

ComposedProduct parseComposedProduct(const QString &kind, const QJsonObject &row)
{
    ComposedProduct product{parseCatalogueProduct(kind, row)};
    product.iconUrl = textOf(row["icon_url"]);
    product.academicLevel = textOf(row["academic_level"]);
    product.careerType = textOf(row["career_type"]);
    product.durationValue = row["duration_value"].toInt();
    product.durationUnit = textOf(row["duration_unit"]);
    product.place = row["sort_order"].toInt();
    if (kind == "career") // nobody chooses how long a program lasts
        product.facts = careerFacts(row);
    product.createdAt = parseTimestamp(row["created_at"]);
    product.updatedAt = parseTimestamp(row["updated_at"]);
    return product;
}

QString ComposedProduct::datesText() const
{
    // Without a time of creation there is no text, even if the time of the last change is known.
    if (!createdAt.isValid())
        return {};
    const QString created = QCoreApplication::translate("ComposedProduct", "Creado el %1").arg(formatLocalDate(createdAt));
    // A change within two minutes counts as part of the creation: 119 seconds give one date, 120
    // give both. An invalid updatedAt yields 0 seconds, thus one date too.
    return createdAt.secsTo(updatedAt) < 120
        ? created
        : QCoreApplication::translate("ComposedProduct", "%1, actualizado el %2").arg(created, formatLocalDate(updatedAt));
}

int countDistinctCourses(const QList<ProductPart> &parts)
{
    QSet<QString> courses;
    for (const ProductPart &part : parts) {
        // A program counts through its courses, not as itself. One with courses A and B next to a
        // single course B makes two, not three.
        if (part.kind == "program")
            courses.unite(QSet(part.courseIds.begin(), part.courseIds.end()));
        else
            courses.insert(part.productId);
    }
    return int(courses.size());
}

#include "moc_composedproduct.cpp"
