/*
 * Changes the plan, the sale and the store visibility of products on a list page, and shares their
 * links. `assignPlan`, `publish` and `show` each work out the product as it will be, and hand it
 * to `change` with a task to start and the texts for success and failure. `change` keeps that
 * expected product in `m_changing` while the task runs, then reports by snack bar and signals. The
 * links take a path of their own through `useLink`, which leaves `m_changing` alone.
 */
#include "publication.h"

#include "coursesstore.h"
#include "flowuser.h"
#include "names.h"
#include "ornothing.h"
#include "productcontents.h"
#include "publicationrule.h"
#include "salerefusals.h"
#include "sharing.h"
#include "snackbars.h"
#include "unfinishedact.h"
#include "withdrawnproducts.h"

namespace {
// The texts below are given by position, so the order of these fields must stay the same as
// theirs.
struct Outcomes {
    const char *planAssigned, *planWithdrawn, *published, *withdrawn, *shown, *hidden;
};

// `outcome` points to the member to take, such as `&Outcomes::shown`. The table holds only marked
// source texts, and the translation is made at each call, in the language of that moment. A kind
// that isn't in the table yields null pointers, which `translate` turns into an empty text.
QString say(const QString &kind, const char *Outcomes::*outcome)
{
    static const QHash<QString, Outcomes> texts{
        {"course",
            {QT_TRANSLATE_NOOP("Publication", "Plan asignado al curso."),
                QT_TRANSLATE_NOOP("Publication", "Plan desasignado del curso."),
                QT_TRANSLATE_NOOP("Publication", "Curso publicado en modo privado."),
                QT_TRANSLATE_NOOP("Publication", "Curso retirado de publicación."),
                QT_TRANSLATE_NOOP("Publication", "Curso ahora visible en el Store público."),
                QT_TRANSLATE_NOOP("Publication", "Curso retirado del Store. Los alumnos inscriptos mantienen acceso.")}},
        {"program",
            {QT_TRANSLATE_NOOP("Publication", "Plan asignado al programa."),
                QT_TRANSLATE_NOOP("Publication", "Plan retirado del programa."),
                QT_TRANSLATE_NOOP("Publication", "Programa publicado en modo privado."),
                QT_TRANSLATE_NOOP("Publication", "Programa retirado de publicación."),
                QT_TRANSLATE_NOOP("Publication", "Programa ahora visible en el Store público."),
                QT_TRANSLATE_NOOP("Publication", "Programa retirado del Store. Los alumnos inscriptos mantienen acceso.")}},
        {"career",
            {QT_TRANSLATE_NOOP("Publication", "Plan asignado a la carrera."),
                QT_TRANSLATE_NOOP("Publication", "Plan retirado de la carrera."),
                QT_TRANSLATE_NOOP("Publication", "Carrera publicada en modo privado."),
                QT_TRANSLATE_NOOP("Publication", "Carrera retirada de publicación."),
                QT_TRANSLATE_NOOP("Publication", "Carrera ahora visible en el Store público."),
                QT_TRANSLATE_NOOP("Publication", "Carrera retirada del Store. Los alumnos inscriptos mantienen acceso.")}},
        {"bundle",
            {QT_TRANSLATE_NOOP("Publication", "Plan asignado al bundle."),
                QT_TRANSLATE_NOOP("Publication", "Plan retirado del bundle."),
                QT_TRANSLATE_NOOP("Publication", "Bundle publicado en modo privado."),
                QT_TRANSLATE_NOOP("Publication", "Bundle retirado de publicación."),
                QT_TRANSLATE_NOOP("Publication", "Bundle ahora visible en el Store público."),
                QT_TRANSLATE_NOOP("Publication", "Bundle retirado del Store. Los alumnos inscriptos mantienen acceso.")}},
    };
    return QCoreApplication::translate("Publication", texts[kind].*outcome);
}

/// What putting on sale has come to.
QString sayOnSale(const CatalogueProduct &product, const char *Outcomes::*outcome)
{
    return shared<WithdrawnProducts>().all().holds(product.kind, product.id)
        ? PublicationState::tr("Guardado, pero Tavello lo tiene retirado: nadie lo ve ni lo compra hasta que vuelva.")
        : say(product.kind, outcome);
}
}

void PublicationState::assignPlan(const CatalogueProduct &product, const QString &planId)
{
    if (planId == product.pricingPlanId)
        return;
    CatalogueProduct next = product;
    next.pricingPlanId = planId;
    // Without a plan nothing can be on sale. The free `assignPlan` writes the same two values, so
    // the switches already show what will be stored.
    if (planId.isEmpty())
        next.isPublished = next.storeVisible = false;
    // `start` fills this and `done` reads it. Both lambdas hold copies of the pointer, hence the
    // same string; `done` is called only after `start` has finished.
    const auto lost = std::make_shared<QString>();
    const auto start = [=]() -> Task<QJsonObject> {
        const QJsonObject row = co_await ::assignPlan(product, planId);
        if (planId.isEmpty())
            *lost = co_await tellPlanLoss(product.kind, product.id);
        co_return QJsonObject(row);
    };
    const auto done = [=] {
        return planId.isEmpty() ? joined({say(product.kind, &Outcomes::planWithdrawn), *lost}, " ")
                                : say(product.kind, &Outcomes::planAssigned);
    };
    change(next, start, done, [] { return tr("No se pudo asignar el plan."); });
}

/// Nobody can order what is empty, except to reserve it.
static Task<QString> tellEmpty(CatalogueProduct product)
{
    // When the contents can't be read, it counts as not empty: the person gets no warning rather
    // than a wrong one.
    if (!(co_await unlessItFails("ORG", "contents", holdsNothing(product.kind, product.id))).value_or(false))
        co_return {};
    // A fixed bundle takes no parts while it is published, so it has to be withdrawn first; the
    // others can be filled while they are on sale.
    co_return product.kind == "bundle" && product.contentModel == "fixed"
        ? PublicationState::tr("Está vacío: nadie puede comprarlo. Retiralo de publicación para agregarle contenido.")
        : PublicationState::tr("Todavía no tiene cursos: nadie puede comprarlo hasta que los tenga.");
}

void PublicationState::publish(const CatalogueProduct &product, bool published)
{
    CatalogueProduct next = product;
    next.isPublished = published;
    // Withdrawing also clears the store visibility, while publishing leaves it as it was: with
    // `published` false the result is false, with true it is the old value.
    next.storeVisible &= published;
    const auto empty = std::make_shared<QString>();
    const auto start = [=]() -> Task<QJsonObject> {
        const QJsonObject row = co_await setPublished(product, published);
        if (published)
            *empty = co_await tellEmpty(product);
        co_return QJsonObject(row);
    };
    const auto done = [=] {
        return published ? joined({sayOnSale(product, &Outcomes::published), *empty}, " ")
                         : say(product.kind, &Outcomes::withdrawn);
    };
    change(next, start, done, [] { return tr("No se pudo cambiar la publicación."); });
}

void PublicationState::show(const CatalogueProduct &product, bool visible)
{
    CatalogueProduct next = product;
    next.storeVisible = visible;
    change(
        next, [=] { return setStoreVisible(product, visible); },
        [=] { return visible ? sayOnSale(product, &Outcomes::shown) : say(product.kind, &Outcomes::hidden); },
        [] { return tr("No se pudo cambiar la visibilidad."); });
}

Task<> PublicationState::change(CatalogueProduct next, Start start, Texts done, Texts failed)
{
    // A second change of the same product is dropped, not queued, until the first has ended.
    if (m_changing.contains(next.id))
        co_return;
    m_changing[next.id] = QVariant::fromValue(next);
    Q_EMIT changed();
    // The pointer becomes null when the page is destroyed during the wait. Whatever touches the
    // page's members or signals after the `co_await` has to come after a check of it; the
    // parameters are copies in the coroutine's frame and stay usable.
    const QPointer<PublicationState> page(this); // whoever has left it hears of it all the same
    const FlowUser user;
    const UnfinishedAct act(next.name);
    QString failure;
    // Set while an exception is handled but called at the very end, when the page is known to
    // exist. It may refer to `next`, which lives as long as the coroutine; the institution's id is
    // copied, because the exception is gone by then.
    std::function<void()> goOn; // what the page does about it
    QJsonObject row;
    try {
        row = co_await start();
    } catch (const StoreTermsRequired &required) {
        // Leaves both `row` and `failure` empty, so no snack bar appears and only `termsAsked`
        // goes out.
        goOn = [&, institutionId = required.institutionId] { Q_EMIT termsAsked(next, institutionId); };
    } catch (const Refusal &refusal) {
        failure = refusal.text();
        goOn = [&] { Q_EMIT outdated(); };
    } catch (const std::exception &error) {
        // A sale rule's own text comes first. Failing that, a `State` error speaks for itself, and
        // another one is put after the general sentence: a lost connection while publishing reads
        // "No se pudo cambiar la publicación." followed by the error's text.
        const auto *known = dynamic_cast<const BackendError *>(&error);
        const bool saysWhat = known && known->kind == BackendError::Kind::State;
        failure = saleRuleErrorText(error);
        if (failure.isEmpty())
            failure = saysWhat ? errorUserText(error) : failed() + ' ' + errorUserText(error);
    }
    user.check();
    // A row that isn't empty stands for success. The store and the snack bar are served even when
    // the page has gone; only the signal needs it.
    if (!row.isEmpty()) {
        if (next.kind == "course") // before the change comes back by itself
            shared<CoursesStore>().showWritten(row);
        if (page)
            Q_EMIT written(parseCatalogueProduct(next.kind, row), row);
        snackBars().show(done(), SnackBars::Success);
    } else if (!failure.isEmpty()) {
        snackBars().show(failure, SnackBars::Error);
    }
    if (!page)
        co_return;
    // Removed before `goOn` runs, so that a change of the same product started from one of its
    // signals isn't dropped as already running.
    m_changing.remove(next.id);
    Q_EMIT changed(); // a switch that was pressed for nothing goes back
    if (goOn)
        goOn();
}

void PublicationState::copyLink(const CatalogueProduct &product)
{
    useLink(product, [](const QString &link) {
        shared<Sharing>().copy(link);
        snackBars().show(tr("Enlace copiado al portapapeles"), SnackBars::Success);
    });
}

void PublicationState::sendByWhatsApp(const CatalogueProduct &product)
{
    useLink(product, [name = product.name](const QString &link) { shared<Sharing>().sendByWhatsApp(link, name); });
}

// Asks for the link at each use and passes it to `use`. On failure `use` isn't called, so nothing
// is copied or sent.
Task<> PublicationState::useLink(CatalogueProduct product, std::function<void(const QString &link)> use)
{
    QString link;
    try {
        link = co_await whileShown(loadShareLink(product));
    } catch (const std::exception &) {
        snackBars().show(tr("No se pudo generar el enlace. Probá de nuevo."), SnackBars::Error);
        co_return;
    }
    use(link);
}

#include "moc_publication.cpp"
