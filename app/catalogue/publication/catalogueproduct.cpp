/*
 * Turns a table row into the record that courses, programs, careers and bundles share, and names
 * the table of a kind.
 */
#include "catalogueproduct.h"

#include "fields.h"

CatalogueProduct parseCatalogueProduct(const QString &kind, const QJsonObject &row)
{
    return {
        .id = required(row, "id"),
        .kind = kind,
        .name = textOf(row["name"]),
        .description = textOf(row["description"]).trimmed(),
        .institutionId = textOf(row["organization_id"]),
        .pricingPlanId = textOf(row["pricing_plan_id"]).trimmed(),
        .isPublished = row["is_published"].toBool(),
        .storeVisible = row["store_visible"].toBool(),
        .contentModel = typed(row, "content_model", "fixed").toString(),
    };
}

QString tableOf(const QString &kind)
{
    // Each kind forms its plural with a plain s: "career" gives `careers`.
    return kind + 's';
}

#include "moc_catalogueproduct.cpp"
