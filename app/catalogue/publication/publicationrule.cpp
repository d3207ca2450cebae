/*
 * Stores a product's plan, sale and store visibility under their rules: publishing needs an active
 * plan, and only what is published can be shown in the store. Where a rule depends on the stored
 * row, that row is read first, and conditions that may change meanwhile are repeated as filters of
 * the update. An update that matches nothing then fails with `no_rows`, and the row is read again
 * to find out why. A `Refusal` carries words for the person, `StoreTermsRequired` has the terms
 * asked for, and other failures go on as `BackendError`.
 */
#include "publicationrule.h"

#include "adminorder.h"
#include "applog.h"
#include "backendclient.h"
#include "config.h"
#include "coursehistory.h"
#include "coursesstore.h"
#include "fields.h"
#include "formrow.h"
#include "names.h"
#include "once.h"
#include "ornothing.h"
#include "presale.h"
#include "pricingplan.h"
#include "reading.h"

#include <QUuid>

namespace {
struct Texts {
    const char *noPlan, *notPublished;
};

/// A refusal in the words for a kind of product.
Refusal refusal(const QString &kind, const char *Texts::*text)
{
    static const QHash<QString, Texts> texts{
        {"course",
            {QT_TRANSLATE_NOOP("Publication", "Asigná un plan de precios antes de publicar el curso."),
                QT_TRANSLATE_NOOP("Publication", "El curso debe estar publicado antes de mostrarlo en el Store.")}},
        {"program",
            {QT_TRANSLATE_NOOP("Publication", "Asigná un plan de precios antes de publicar el programa."),
                QT_TRANSLATE_NOOP("Publication", "El programa debe estar publicado antes de mostrarlo en el Store.")}},
        {"career",
            {QT_TRANSLATE_NOOP("Publication", "Asigná un plan de precios antes de publicar la carrera."),
                QT_TRANSLATE_NOOP("Publication", "La carrera debe estar publicada antes de mostrarla en el Store.")}},
        {"bundle",
            {QT_TRANSLATE_NOOP("Publication", "Asigná un plan de precios antes de publicar el bundle."),
                QT_TRANSLATE_NOOP("Publication", "El bundle debe estar publicado antes de mostrarlo en el Store.")}},
    };
    // Holds a function instead of a finished text, so it is translated when the text is asked for.
    // `said` points to a literal, which outlives the refusal.
    return Refusal([said = texts[kind].*text] { return QCoreApplication::translate("Publication", said); });
}

/// As long as it is among what the institution sells: a colleague may have retired it.
TableQuery rowOf(const CatalogueProduct &product)
{
    auto row = backend().from(tableOf(product.kind)).eq("id", product.id);
    return product.kind == "course" ? row.eq("in_catalog", true).eq("lifecycle_state", "active") : row.eq("is_active", true);
}

Task<QJsonObject> readRow(CatalogueProduct product, QString columns)
{
    const std::optional<QJsonObject> row = co_await rowOf(product).select(columns).maybeRow();
    if (!row)
        throw Refusal([name = product.name] {
            return QCoreApplication::translate("Publication", "\"%1\" ya no está en el catálogo: otra persona lo retiró.")
                .arg(name);
        });
    co_return *row;
}

/// A colleague may have deleted it while it still stood on the page.
void requireActive(const QJsonValue &plan)
{
    // Only an explicit false refuses. A missing value isn't equal to false and passes, so whether
    // there is a plan at all has to be checked separately, as `publish` does.
    if (plan["is_active"] != false)
        return;
    shared<PricingPlansStore>().reload();
    throw Refusal([] {
        return QCoreApplication::translate("PublicationSwitches", "Su plan está inactivo: elegí otro para poder publicar.");
    });
}

/// The same to be written.
TableQuery newRowOf(const CatalogueProduct &product)
{
    // A course's row goes on to `CoursesStore::showWritten`, so it is selected with that store's
    // columns.
    return rowOf(product).select(product.kind == "course" ? CoursesStore::columns : "*");
}

Task<QJsonObject> write(CatalogueProduct product, TableQuery row, QJsonObject values)
{
    // The error is copied out because C++ allows no `co_await` inside a catch handler, and the row
    // has to be read again.
    std::optional<BackendError> failure;
    try {
        co_return co_await changeRow(row, values, QCoreApplication::translate("Publication", "cambiar la publicación"));
    } catch (const BackendError &error) {
        failure = error;
    }
    if (failure->code == "no_rows")
        co_await readRow(product, "id"); // says so when it has gone
    // Reached with `no_rows` when the product still exists but a filter didn't match. `publish`
    // and `setStoreVisible` rely on getting that code.
    throw BackendError(*failure);
}

Task<QJsonObject> publish(CatalogueProduct product)
{
    const bool isCourse = product.kind == "course";
    const bool hasLink = product.kind != "bundle";
    // A colleague may change it between the reading and the writing; then it is looked at once more.
    for (int attempt = 0; attempt < 2; ++attempt) {
        const QJsonObject now = co_await readRow(product,
            QString("pricing_plan_id,pricing_plans:pricing_plan_id(is_active),is_published") + (hasLink ? ",invite_token" : "") +
                (isCourse ? ",approval_status" : ""));
        // These checks give the person the exact reason; the filters on the update below could
        // only tell that nothing matched.
        if (isCourse && now["approval_status"] != "approved")
            throw Refusal(
                [] { return QCoreApplication::translate("Publication", "El curso debe estar aprobado antes de publicarse."); });
        if (textOf(now["pricing_plan_id"]).isEmpty())
            throw refusal(product.kind, &Texts::noPlan);
        requireActive(now["pricing_plans"]);

        // The conditions just read are repeated here. If a colleague takes the plan away in
        // between, nothing matches, the second attempt reads the row anew, and `noPlan` is refused
        // by name instead of as a failed update.
        auto writing = newRowOf(product).notNull("pricing_plan_id");
        QJsonObject values{{"is_published", true}};
        if (isCourse)
            writing.eq("approval_status", "approved");
        // If somebody else makes a token first, the filter matches nothing; the second attempt
        // then finds theirs and writes none of its own.
        if (hasLink && textOf(now["invite_token"]).isEmpty()) {
            const QString token = QUuid::createUuid().toString(QUuid::WithoutBraces);
            writing.anyOf("invite_token.is.null,invite_token.eq." + token); // who has the link keeps it
            values["invite_token"] = token;
        }
        QJsonObject row;
        try {
            row = co_await write(product, writing, values);
        } catch (const BackendError &error) {
            // Only the first `no_rows` leads to another attempt. Other errors, and a second
            // `no_rows`, go to the caller.
            if (error.code != "no_rows" || attempt > 0)
                throw;
            continue;
        }
        // Publishing what was already published makes no second entry in the history.
        if (isCourse && !now["is_published"].toBool())
            co_await noteInCourseHistory(product.id, "published");
        co_return row;
    }
    // Each attempt returns or throws, and `continue` is possible only in the first, so the loop
    // never runs out.
    Q_UNREACHABLE();
}
}

Task<QJsonObject> sellUnder(CatalogueProduct product, QString planId, std::function<Task<QJsonObject>()> write)
{
    // Taking the plan away needs no look at a plan or its currency, so the row is written
    // directly.
    if (planId.isEmpty())
        co_return co_await write();
    const QJsonObject plan = co_await backend().from("pricing_plans").select("currency,is_active").eq("id", planId).row();
    requireActive(plan);
    co_return co_await sellIn({{product.kind, product.id, product.name}}, textOf(plan["currency"]), write);
}

Task<QString> tellPlanLoss(QString kind, QString productId)
{
    auto release = unlessItFails("ORG", "release", shared<ReleaseInfoCache>().getNewest(kind, productId));
    auto orders = tellOpenOrders(kind, productId);
    // A release that can't be read is replaced by a default `ReleaseInfo`, so a failure there
    // doesn't spoil the message about a plan that is already gone.
    const bool hasPresale = (co_await std::move(release)).value_or(ReleaseInfo()).canReserve();
    co_return joined({hasPresale ? QCoreApplication::translate("Publication", "También termina su preventa.") : QString(),
                         co_await std::move(orders)},
        " ");
}

Task<QJsonObject> assignPlan(CatalogueProduct product, QString planId)
{
    QJsonObject values{{"pricing_plan_id", orNull(planId)}};
    if (planId.isEmpty()) {
        values["is_published"] = false;
        values["store_visible"] = false;
    }
    static const FieldNames names{"PlanButton", {{"pricing_plan_id", QT_TRANSLATE_NOOP("PlanButton", "Plan de precios")}},
        [](const QString &, const QJsonValue &plan) { return shared<PricingPlansStore>().find(plan.toString()).name; }};
    const QJsonObject now = co_await readRow(product, "pricing_plan_id");
    // No conflict if the row already has the wanted plan. Say the page shows plan A and a
    // colleague has set B: choosing B goes through, while choosing C has `requireSeen` compare A
    // with B.
    if (now["pricing_plan_id"] != values.value("pricing_plan_id"))
        requireSeen({{"pricing_plan_id", orNull(product.pricingPlanId)}}, now, names);
    co_return co_await sellUnder(product, planId, [=] { return write(product, newRowOf(product), values); });
}

Task<QJsonObject> setPublished(CatalogueProduct product, bool published)
{
    if (published)
        co_return co_await publish(product);
    // Both flags fall in one update, so a withdrawn product can't be left visible in the store.
    const QJsonObject row = co_await write(product, newRowOf(product), {{"is_published", false}, {"store_visible", false}});
    if (product.kind == "course")
        co_await noteInCourseHistory(product.id, "unpublished");
    co_return row;
}

Task<QJsonObject> setStoreVisible(CatalogueProduct product, bool visible)
{
    if (!visible)
        co_return co_await write(product, newRowOf(product), {{"store_visible", false}});
    const QJsonObject now = co_await readRow(product, "organization_id,is_published,pricing_plans:pricing_plan_id(is_active)");
    if (!now["is_published"].toBool())
        throw refusal(product.kind, &Texts::notPublished);
    requireActive(now["pricing_plans"]);
    const QString institutionId = textOf(now["organization_id"]);
    if (institutionId.isEmpty())
        throw Refusal([] { return QCoreApplication::translate("Publication", "El curso no tiene institución asignada."); });
    // A type of its own instead of a `Refusal`, because `PublicationState::change` answers it by
    // asking for the terms, not with an error text.
    if (!co_await hasAcceptedStoreTerms(institutionId))
        throw StoreTermsRequired(institutionId);
    std::optional<BackendError> failure;
    try {
        // The product may have been withdrawn while the terms were looked up, hence the filter.
        co_return co_await write(product, newRowOf(product).eq("is_published", true), {{"store_visible", true}});
    } catch (const BackendError &error) {
        failure = error;
    }
    // `write` has already refused if the product is gone. This second reading tells a withdrawal
    // from sale apart from other causes, which keep their original error.
    if (failure->code == "no_rows" && !(co_await readRow(product, "is_published"))["is_published"].toBool())
        throw refusal(product.kind, &Texts::notPublished);
    throw BackendError(*failure);
}

Task<bool> hasAcceptedStoreTerms(QString institutionId)
{
    try {
        auto terms = backend().from("store_terms").select("version").eq("is_active", true);
        const auto active = co_await terms.order("created_at", TableQuery::Descending).limit(1).maybeRow();
        auto institution = backend().from("organizations").select("store_terms_accepted_at,store_terms_version");
        const auto accepted = co_await institution.eq("id", institutionId).maybeRow();
        // The institution must have accepted exactly the newest active version: with "1" accepted
        // and "2" active the answer is no. It is also no when there are no active terms or no such
        // institution.
        co_return active &&accepted && !textOf(accepted->value("store_terms_accepted_at")).isEmpty() &&
            accepted->value("store_terms_version") == active->value("version");
    } catch (const BackendError &error) {
        debugLog("STT", QString("orgHasAcceptedActiveTerms error: ") + error.what());
        // A failed check counts as not accepted, so the product stays out of the store and the
        // terms are asked for.
        co_return false;
    }
}

Task<> acceptStoreTerms(QString institutionId, QString version)
{
    debugLog("STT", "acceptTerms org=" + institutionId + " version=" + version + " by=" + backend().currentUserId());
    co_await backend().call("store_terms_accept", {{"p_org_id", institutionId}, {"p_version", version}});
}

Task<QString> loadShareLink(CatalogueProduct product)
{
    const QString reference = textOf(co_await backend().call("org_store_link", {{"p_type", product.kind}, {"p_id", product.id}}));
    // An empty reference would make a link that leads to no product. As an error it reaches
    // `useLink`, which tells the person to try again.
    if (reference.isEmpty())
        throw BackendError(BackendError::Kind::Connection, {}, "The answer has no token");
    // For a course with the reference "abc" the path is `/i/course/abc`.
    co_return config().webSiteUrl + "/i/" + product.kind + '/' + reference;
}
