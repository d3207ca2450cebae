/*
 * Lists an institution's programs, careers or bundles and deletes one once a question has told
 * what that does to others. `askToRetire` and `retire` both get their paragraphs from
 * `describeRetirement`, so that what the person has read can be compared with what holds at the
 * moment of deleting. The rows live in `m_products`, which a load replaces, a stored row updates
 * in place, and a deletion shortens without a new load.
 */
#include "productsscreen.h"

#include "adminorder.h"
#include "composition.h"
#include "institutioncontextstore.h"
#include "snackbars.h"

void ProductsScreenState::load()
{
    const QString institution = shared<InstitutionContextStore>().current().id;
    if (institution.isEmpty()) {
        m_reading.loaded = true; // the page says that one has to be chosen
        return void(Q_EMIT changed());
    }
    read(m_reading, loadComposedProducts(m_kind, institution),
        [this](const QList<ComposedProduct> &products) { m_products.set(products); });
}

void ProductsScreenState::take(const QJsonObject &row)
{
    if (row.isEmpty()) // saved without a change
        return;
    const ComposedProduct product = parseComposedProduct(m_kind, row);
    if (std::ranges::find(m_products.all(), product.id, &ComposedProduct::id) == m_products.all().end())
        load(); // the order is the service's
    else
        m_products.update(product);
}

static Task<QString> tellCareers(QString programId)
{
    const QStringList careers = co_await loadCareersOf(programId, false);
    co_return careers.isEmpty()
        ? QString()
        : ProductsScreenState::tr("Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.",
              nullptr, int(careers.size()))
              .arg(careers.join(", "));
}

static Task<QString> tellBundles(QString programId)
{
    const QStringList bundles = co_await loadBundlesOf(programId);
    co_return bundles.isEmpty()
        ? QString()
        : ProductsScreenState::tr("Sale también de los bundles que lo incluyen (%1). Lo conserva quien ya los tiene.")
              .arg(bundles.join(", "));
}

static Task<Consequences> describeRetirement(ComposedProduct product)
{
    Consequences said;
    // The digit in front of each key sets the place of its paragraph: a `QJsonObject` keeps its
    // keys sorted, and `question()` joins them in that order. So "2 loss" is read before "4
    // careers", although it is found out later.
    said["1 act"] = product.kind == "program"
        ? ProductsScreenState::tr("¿Eliminar el programa \"%1\"? Los cursos no se tocan.").arg(product.name)
        : product.kind == "career"
        ? ProductsScreenState::tr("¿Eliminar la carrera \"%1\"? Los programas no se tocan.").arg(product.name)
        : ProductsScreenState::tr("¿Eliminar \"%1\"? Los programas y cursos no se tocan.").arg(product.name);
    auto reading = loadHolders(product.kind, product.id, false);
    auto orders = tellLostOrders(product.kind, product.id);
    if (product.kind == "program") {
        auto bundles = tellBundles(product.id);
        co_await said.find(
            "4 careers", tellCareers(product.id), ProductsScreenState::tr("No se pudo comprobar en qué carreras se usa."));
        co_await said.find(
            "5 bundles", std::move(bundles), ProductsScreenState::tr("No se pudo comprobar qué bundles lo incluyen."));
    }
    // One reading feeds two paragraphs, "2 loss" and "3 paid", so its failure is handled here and
    // not by `find`. When it fails, "2 loss" says that the number is unknown, "3 paid" is left
    // out, and `failure` is kept for `requireSaid`.
    try {
        const Holders holders = co_await std::move(reading);
        if (holders.students > 0) {
            said["2 loss"] = ProductsScreenState::tr(
                "%n alumnos pierden el acceso que les da (no el que tengan por otra compra).", nullptr, holders.students);
        }
        said["3 paid"] = payingText(holders);
    } catch (const std::exception &) {
        said.failure = std::current_exception();
        said["2 loss"] = ProductsScreenState::tr("No se pudo comprobar cuántos alumnos pierden el acceso.");
    }
    said["6 orders"] = co_await std::move(orders);
    co_return std::move(said);
}

void ProductsScreenState::askToRetire(const ComposedProduct &product)
{
    // The product is a parameter and not a capture: a coroutine copies its parameters into its
    // frame, while captures stay in the lambda, which is gone once `askToRetire` returns.
    const auto finding = [](ComposedProduct product) -> Task<Consequences> {
        try {
            co_await requireNoUnconfirmedPayments(product.kind, product.id);
        } catch (const Refusal &refusal) {
            snackBars().show(refusal.text(), SnackBars::Error);
            // Thrown on so that no consequences come out of this, and therefore no question is
            // asked.
            throw;
        } catch (const std::exception &) {
            // It is asked for again before anything is deleted.
        }
        co_return co_await describeRetirement(product);
    };
    consider(finding(product), [this, product] { Q_EMIT retirementAsked(product); });
}

void ProductsScreenState::retire(const ComposedProduct &product)
{
    act(
        m_retiring,
        [this, product]() -> Task<> {
            // The order matters, as each step stops the later ones by throwing: first that the
            // question still tells everything, then that no payment is unconfirmed, and only then
            // the deletion. The row leaves the list after all three.
            co_await requireSaid(describeRetirement(product));
            co_await whileShown(requireNoUnconfirmedPayments(product.kind, product.id));
            co_await whileShown(retireProduct(product.kind, product.id));
            QList<ComposedProduct> left = m_products.all();
            left.removeIf([&product](const ComposedProduct &row) { return row.id == product.id; });
            m_products.set(left);
            snackBars().show(product.kind == "program" ? tr("Programa \"%1\" eliminado.").arg(product.name)
                    : product.kind == "career"         ? tr("Carrera \"%1\" eliminada.").arg(product.name)
                                                       : tr("Bundle \"%1\" eliminado.").arg(product.name));
        },
        [](const std::exception &error) { return tr("No se pudo eliminar: %1").arg(productErrorText({}, error)); });
}

#include "moc_productsscreen.cpp"
