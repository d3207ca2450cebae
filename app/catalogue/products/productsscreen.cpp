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

void ProductsScreenState::askToRetire(const ComposedProduct &product)
{
    read(m_asking, describeRetirement(product), [this, product](const Consequences &said) {
        m_said = said;
        m_retiring.clearFailure();
        Q_EMIT changed();
        Q_EMIT retirementAsked(product);
    });
}

Task<Consequences> ProductsScreenState::describeRetirement(ComposedProduct product)
{
    Consequences said;
    said["1 act"] = product.kind == "program" ? tr("¿Eliminar el programa \"%1\"? Los cursos no se tocan.").arg(product.name)
        : product.kind == "career"            ? tr("¿Eliminar la carrera \"%1\"? Los programas no se tocan.").arg(product.name)
                                              : tr("¿Eliminar \"%1\"? Los programas y cursos no se tocan.").arg(product.name);
    try {
        const Holders holders = co_await loadHolders(product.kind, product.id, false);
        if (holders.students > 0)
            said["2 loss"] =
                tr("%n alumnos pierden el acceso que les da (no el que tengan por otra compra).", nullptr, holders.students);
        said["3 paid"] = payingText(holders);
    } catch (const std::exception &) {
        said.unknown = std::current_exception();
        said["2 loss"] = tr("No se pudo comprobar cuántos alumnos pierden el acceso.");
    }
    if (product.kind == "program") {
        try {
            const QStringList careers = co_await loadCareersOf(product.id, false);
            if (!careers.isEmpty())
                said["4 careers"] = tr("Este programa se usa en %n carreras (%1). Si lo eliminás, se desvincula automáticamente.",
                    nullptr, int(careers.size()))
                                        .arg(careers.join(", "));
        } catch (const std::exception &) {
            said.unknown = std::current_exception();
            said["4 careers"] = tr("No se pudo comprobar en qué carreras se usa.");
        }
        try {
            const QStringList bundles = co_await loadBundlesOf(product.id);
            if (!bundles.isEmpty())
                said["5 bundles"] = tr("Sale también de los bundles que lo incluyen (%1). Lo conserva quien ya los tiene.")
                                        .arg(bundles.join(", "));
        } catch (const std::exception &) {
            said.unknown = std::current_exception();
            said["5 bundles"] = tr("No se pudo comprobar qué bundles lo incluyen.");
        }
    }
    co_return std::move(said);
}

void ProductsScreenState::retire(const ComposedProduct &product)
{
    act(
        m_retiring,
        [this, product]() -> Task<> {
            requireSaid(m_said, co_await whileShown(describeRetirement(product)));
            co_await whileShown(requireNoOpenOrders(product.kind, product.id));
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
