/*
 * Keeps the list of what the signed-in person can study, read anew on reload() and whenever access
 * changes. placeOf() works on the list it is given, and tells where a store product is studied.
 */
#include "ownproducts.h"

#include "studentlearning.h"

LearningProduct OwnProducts::placeOf(const StoreProduct &product, const QList<LearningProduct> &own)
{
    const QString id = product.kind + ':' + product.id;
    for (const LearningProduct &one : own) {
        // A course that came with a bundle still opens as the course itself.
        if (one.id == id || (product.kind == "course" && one.courseIds.contains(product.id)))
            return {.id = product.id, .kind = product.kind};
    }
    // Without courses the test below would hold for any bundle, since all_of is true of an empty
    // list.
    if (product.kind != "program" || product.courseIds.isEmpty())
        return {};
    for (const LearningProduct &one : own) {
        // One product must hold them all: a program of a and b is found in "bundle:7" with a, b
        // and c, giving id "7", but not in two bundles with one each.
        const bool holdsAll =
            std::ranges::all_of(product.courseIds, [&one](const QString &course) { return one.courseIds.contains(course); });
        if ((one.kind == "career" || one.kind == "bundle") && holdsAll)
            return {.id = one.id.section(':', 1), .kind = one.kind};
    }
    return {};
}

OwnProducts::OwnProducts()
{
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &OwnProducts::reload);
}

void OwnProducts::reload()
{
    read(m_reading, loadMyLearningProducts(), [this](const QList<LearningProduct> &products) { m_products = products; });
}

void OwnProducts::clear()
{
    m_reading.forget();
    m_products.clear();
}

#include "moc_ownproducts.cpp"
