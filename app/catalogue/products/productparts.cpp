/*
 * Keeps the parts of a product's card and lets them be added, removed, ordered and given a
 * prerequisite or a picture. Most changes to one part go through `change()`, which marks it busy,
 * waits while an order is being written and reports a failure; a confirmed removal runs in
 * `remove()`. Moves show at once in `m_parts`, while a single `saveOrder()` writes them in the
 * background from an `Order` that it shares with the card. After a failure the parts are read
 * again, as somebody else may have changed them.
 */
#include "productparts.h"

#include "composition.h"
#include "coursesstore.h"
#include "coverimages.h"
#include "evenwhenleft.h"

#include <QCoroTimer>

/// An order of a product's parts on its way to the service.
struct ProductPartsState::Order {
    // A copy, since the order may outlive the card.
    CatalogueProduct product;
    QList<ProductPart> parts;
    bool isNew = true; ///< since the last writing began
    bool isDisturbed = false; ///< what was read meanwhile may have been half written
};

ProductPartsState::ProductPartsState()
{
    connect(&shared<CoursesStore>(), &FlowOwner::changed, this, &ProductPartsState::showOrigins);
}

void ProductPartsState::showOrigins()
{
    // The parts and the courses store can be ready in either order, so this runs after each of
    // them. A part that is no course, or whose course isn't found, keeps its origin.
    QList<ProductPart> parts = all();
    for (ProductPart &part : parts) {
        if (const auto course = part.kind == "course" ? shared<CoursesStore>().find(part.productId) : std::nullopt)
            part.origin = course->origin;
    }
    if (parts == all())
        return;
    m_parts.set(parts);
    Q_EMIT changed();
}

void ProductPartsState::load()
{
    // What is read now may mix old and new places. `saveOrder()` sees the mark when it ends and
    // loads once more.
    if (m_order)
        m_order->isDisturbed = true;
    read(m_reading, loadParts(m_product.kind, m_product.id), [this](const QList<ProductPart> &parts) {
        m_parts.set(parts);
        showOrigins();
    });
    if (m_product.kind == "program")
        read(m_readingCareers, loadCareersOf(m_product.id, true), [this](const QStringList &careers) { m_careers = careers; });
    countStudents();
}

/// Those that a question speaks of.
void ProductPartsState::countStudents()
{
    read(m_counting, loadHolders(m_product.kind, m_product.id, true),
        [this](const Holders &holders) { m_students = holders.students; });
}

QString ProductPartsState::studentsText() const
{
    // The dash stands for a count that isn't known, which is different from 0.
    return m_students ? tr("%n inscriptos", nullptr, *m_students) : tr("— inscriptos");
}

QString ProductPartsState::careersText() const
{
    // Says nothing until the reading has either succeeded or failed, so that "no career" isn't
    // claimed too early.
    if (m_product.kind != "program" || (!m_readingCareers.loaded && m_readingCareers.failure().isEmpty()))
        return {};
    return !m_readingCareers.failure().isEmpty() ? tr("No se pudo leer en qué carreras se usa.")
        : m_careers.isEmpty()                    ? tr("No está asociado a ninguna carrera.")
                                                 : tr("Se usa en: %1").arg(m_careers.join(", "));
}

void ProductPartsState::add(const QList<ProductPart> &choices)
{
    act(m_adding, [this, choices] { return addAll(choices); });
}

Task<> ProductPartsState::addAll(QList<ProductPart> choices)
{
    // The card may be closed while parts are still being added. The work uses copies from here on,
    // and `card` tells at the end whether there is anything to reload.
    const QPointer<ProductPartsState> card(this);
    const CatalogueProduct product = m_product;
    const FlowUser user;
    const UnfinishedAct act(product.name);
    int added = 0;
    QString failure;
    // One after the other, as each goes behind the last part. A failure doesn't stop the rest: of
    // three choices with the second refused, two are added, and the message gives that number with
    // the error. Of several errors the last is told.
    for (const ProductPart &choice : choices) {
        try {
            co_await addPart(product.kind, product.id, choice);
            ++added;
        } catch (const std::exception &error) {
            failure = productErrorText(product.kind, error);
        }
        // Stands outside the `try`, so that an exception from it ends the adding instead of
        // counting as one refused part.
        user.check();
    }
    if (card)
        load();
    const QString done = product.kind == "program" ? tr("%n cursos agregados al programa.", nullptr, added)
        : product.kind == "career"                 ? tr("%n programas agregados a la carrera.", nullptr, added)
                                                   : tr("Agregado al bundle.");
    if (failure.isEmpty())
        snackBars().show(done, SnackBars::Success);
    else if (added > 0)
        snackBars().show(tr("Se agregaron %1. Error: %2").arg(added).arg(failure), SnackBars::Error);
    else
        snackBars().show(tr("No se pudo agregar: %1").arg(failure), SnackBars::Error);
}

/// `requiring` are the courses that one can begin only after it.
static Task<Consequences> describeRemoval(CatalogueProduct product, ProductPart part, QStringList requiring)
{
    const QString name = part.name.isEmpty() ? ProductPartsState::tr("este curso") : part.name;
    // The digit in each key gives the sentence its rank, whatever the order in which they are
    // filled in here.
    Consequences said;
    const QString act = product.kind == "program"
        ? ProductPartsState::tr("¿Quitar \"%1\" del programa? El curso sigue disponible en el catálogo de la institución.")
              .arg(name)
        : product.kind == "career"
        ? ProductPartsState::tr("¿Quitar \"%1\" de esta carrera? El programa sigue disponible en la institución.").arg(name)
        : ProductPartsState::tr("¿Quitar \"%1\" del bundle?").arg(name);
    if (!requiring.isEmpty())
        said["6 requirement"] = ProductPartsState::tr("Deja de ser requisito para %1.").arg(requiring.join(", "));
    Holders holders;
    try {
        holders = co_await loadHolders(product.kind, product.id, true);
    } catch (const std::exception &) {
        // The failure is kept and told instead of thrown. `holders` stays at its zeros, so the
        // sentences that depend on a count are left out below and don't replace this one.
        said.failure = std::current_exception();
        said["2 loss"] = ProductPartsState::tr("No se pudo comprobar cuántos alumnos dejan de tener acceso.");
    }
    if (holders.students > 0) {
        const char *const loss = product.kind == "program"
            ? QT_TRANSLATE_N_NOOP("ProductPartsState",
                  "El programa tiene %n alumnos inscriptos: dejan de tener acceso a este curso (salvo que lo tengan por otra inscripción).")
            : product.kind == "career"
            ? QT_TRANSLATE_N_NOOP("ProductPartsState",
                  "La carrera tiene %n alumnos inscriptos: dejan de tener acceso a este programa (salvo que lo tengan por otra inscripción).")
            : QT_TRANSLATE_N_NOOP("ProductPartsState",
                  "El bundle tiene %n alumnos inscriptos: dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).");
        said["2 loss"] = ProductPartsState::tr(loss, nullptr, holders.students);
    }
    said["3 paid"] = payingText(holders);
    if (holders.waiting > 0)
        said["3 waiting"] =
            ProductPartsState::tr("%n compras esperan que valides su pago, y cuentan con esto.", nullptr, holders.waiting);
    if (holders.isPromised) {
        said["4 promise"] =
            ProductPartsState::tr("Es de contenido fijo: al inscribirse se les prometió que queda como está publicado.");
    }
    if (!holders.promisingBundles.isEmpty()) {
        said["5 bundles"] = ProductPartsState::tr(
            "También lo prometen los bundles fijos que lo incluyen: %n (%1).", nullptr, int(holders.promisingBundles.size()))
                                .arg(holders.promisingBundles.join(", "));
    }
    // What nobody has is put back with a click.
    if (product.kind != "bundle" || holders.students > 0 || holders.waiting > 0 || said.failure)
        said["1 act"] = act;
    co_return std::move(said);
}

QStringList ProductPartsState::requiring(const ProductPart &part) const
{
    QStringList names;
    for (const ProductPart &row : all()) {
        // Prerequisites name the product and not the row of the part. The first test keeps courses
        // without a prerequisite out, even if `part` had no product id.
        if (!row.prerequisiteId.isEmpty() && row.prerequisiteId == part.productId)
            names.append(row.name);
    }
    return names;
}

void ProductPartsState::askToRemove(const ProductPart &part)
{
    const auto start = [this, part]() -> Task<> {
        say(co_await whileShown(describeRemoval(m_product, part, requiring(part))));
        countStudents(); // somebody may have enrolled since the card was opened
        // For programs and careers "1 act" is always there, so they are asked about. A part of a
        // bundle that nobody has or waits for goes at once, provided that this could be checked.
        if (question().isEmpty())
            co_await takeOut(part);
        else
            Q_EMIT removalAsked(part);
    };
    change(part, start, [](const QString &reason) { return reason; });
}

Task<> ProductPartsState::takeOut(ProductPart part)
{
    // `remove()` doesn't pass through `change()`, and even there a part may have been moved while
    // the consequences were being read.
    co_await waitForOrder();
    co_await whileShown(removePart(m_product.kind, m_product.id, part));
    // Taken after the waiting, so that a move made meanwhile isn't undone by an older list.
    QList<ProductPart> parts = all();
    parts.removeIf([&part](const ProductPart &row) { return row.id == part.id; });
    // Removing a course also ends its being required, so the rows shown here have to drop it too.
    for (ProductPart &row : parts) {
        if (row.prerequisiteId == part.productId)
            row.prerequisiteId.clear();
    }
    m_parts.set(parts);
}

void ProductPartsState::remove(const ProductPart &part)
{
    const auto start = [this, part]() -> Task<> {
        try {
            // The consequences are worked out again, because people may have enrolled or paid
            // while the question was open.
            co_await requireSaid(describeRemoval(m_product, part, requiring(part)));
            co_await takeOut(part);
        } catch (const std::exception &) {
            load(); // somebody else may have changed it
            throw;
        }
    };
    act(m_removing, start, [](const std::exception &error) { return productErrorText({}, error); });
}

void ProductPartsState::require(const ProductPart &course, const QString &prerequisiteId)
{
    change(
        course,
        [this, course, prerequisiteId]() -> Task<> {
            // The row shown changes after the service has accepted the prerequisite, so a refusal
            // leaves the old one in place.
            co_await whileShown(setPrerequisite(m_product.id, course.productId, prerequisiteId));
            ProductPart changed = course;
            changed.prerequisiteId = prerequisiteId;
            m_parts.update(changed);
        },
        [](const QString &reason) { return tr("No se pudo guardar la correlatividad: %1").arg(reason); });
}

void ProductPartsState::chooseImage(const ProductPart &course)
{
    runDetached(uploadImage(course));
}

void ProductPartsState::showPicture(const QString &partId, const QString &url)
{
    // Looks the row up anew instead of using the one from before the upload, which could bring
    // back an old prerequisite. If the part has been removed meanwhile, there is nothing to show.
    const auto part = std::ranges::find(all(), partId, &ProductPart::id);
    if (part == all().end())
        return;
    ProductPart changed = *part;
    changed.cardImageUrl = url;
    m_parts.update(changed);
}

Task<> ProductPartsState::uploadImage(ProductPart course)
{
    // The file is picked before `change()` begins, so the part isn't busy while the person is
    // still looking for one. An empty path means that none was picked.
    const QString path = co_await whileShown(pickCoverImage("program_course"));
    if (path.isEmpty())
        co_return;
    change(
        course,
        [this, course, path]() -> Task<> {
            auto uploading = uploadCoverImage({"program", m_product.id, course.productId}, "program_course", path);
            showPicture(course.id, co_await whileShown(evenWhenLeft(this, course.name, std::move(uploading))));
        },
        [](const QString &reason) { return reason; });
}

void ProductPartsState::removeImage(const ProductPart &course)
{
    change(
        course,
        [this, course]() -> Task<> {
            co_await whileShown(removeCoverImage({"program", m_product.id, course.productId}, "program_course"));
            showPicture(course.id, {});
        },
        [](const QString &reason) { return reason; });
}

/// Half an order would refuse what the whole one allows.
Task<> ProductPartsState::waitForOrder()
{
    // Looks again after each pause, as another move may have begun a new order by then.
    // `saveOrder()` clears `m_order` after a failed writing too, so an order that can't be saved
    // doesn't hold this up for good.
    while (m_order)
        co_await whileShown([]() -> Task<> { co_await QCoro::sleepFor(std::chrono::milliseconds(50)); }());
}

Task<> ProductPartsState::change(ProductPart part, std::function<Task<>()> start, QString (*failed)(const QString &reason))
{
    // A second change of the same part is dropped while the first one runs. Different parts don't
    // block each other.
    if (m_busy.contains(part.id))
        co_return;
    m_busy.append(part.id);
    Q_EMIT changed();
    QString failure;
    try {
        co_await waitForOrder();
        co_await start();
    } catch (const FlowEnded &) {
        // Passed on before the general handler can make an error message of it. Nothing below the
        // `try` runs then.
        throw;
    } catch (const std::exception &error) {
        failure = productErrorText(m_product.kind, error);
    }
    m_busy.removeOne(part.id);
    Q_EMIT changed();
    if (!failure.isEmpty()) {
        snackBars().show(failed(failure), SnackBars::Error);
        load(); // somebody else may have changed it
    }
}

void ProductPartsState::move(int from, int to)
{
    QList<ProductPart> parts = all();
    // Dropping a part on its own place or outside the list writes nothing.
    if (from == to || std::min(from, to) < 0 || std::max(from, to) >= parts.size())
        return;
    // From 0 to 2, the list A, B, C becomes B, C, A.
    parts.move(from, to);
    m_parts.set(parts);
    Q_EMIT changed();
    // Two writings at once could mix their numbers. The running one gets the newest list instead,
    // so several moves during one writing lead to one more, with the last order.
    if (m_order) {
        m_order->parts = parts;
        m_order->isNew = true;
    } else {
        m_order = std::make_shared<Order>(Order{m_product, parts});
        runDetached(saveOrder(this, m_order));
    }
}

Task<> ProductPartsState::saveOrder(QPointer<ProductPartsState> card, std::shared_ptr<Order> order)
{
    const FlowUser user;
    QString failure;
    for (std::chrono::seconds pause(1); order->isNew && failure.isEmpty();) {
        // Cleared before the writing starts, so that a move made during it sets the flag again and
        // brings another round.
        order->isNew = false;
        QStringList ids;
        for (const ProductPart &part : std::as_const(order->parts))
            ids.append(part.id);
        bool isLost = false;
        try {
            // Parts taken out by somebody else don't make the order fail, but the card then shows
            // rows that are gone and has to load.
            if (!co_await savePartOrder(order->product.kind, order->product.id, ids))
                order->isDisturbed = true;
        } catch (const std::exception &error) {
            // Half an order is one that nobody has chosen.
            const auto *answer = dynamic_cast<const BackendError *>(&error);
            // Outages are tried again after 1, 2, 4, 8 and 16 seconds, 31 in all. Then `pause` is
            // 32, and the next outage counts as a failure, like any other error does at once. A
            // success in between doesn't shorten the pause.
            isLost = answer && answer->isOutage() && pause < std::chrono::seconds(30);
            if (!isLost)
                failure = productErrorText(order->product.kind, error);
        }
        if (isLost) {
            // The next round builds `ids` afresh, so it also includes moves made during the pause.
            order->isNew = true;
            co_await QCoro::sleepFor(pause);
            pause *= 2;
        }
        user.check();
    }
    if (!failure.isEmpty())
        snackBars().show(tr("No se pudo reordenar: %1").arg(failure), SnackBars::Error);
    if (!card)
        co_return;
    // Lets waiting changes go on and the next move start its own writing. There is no `co_await`
    // since the loop last looked at `isNew`, so no move gets in between. After a failure a newer
    // move is given up too, and loading shows what is stored.
    card->m_order.reset();
    if (!failure.isEmpty() || order->isDisturbed)
        card->load();
}

QVariantList ProductPartsState::prerequisitesFor(const ProductPart &course) const
{
    QVariantList choices{QVariantMap{{"text", tr("Ninguno")}, {"value", ""}}};
    // Without a prerequisite "Ninguno" already stands for the present choice. Otherwise this
    // becomes true when the loop meets it; if it doesn't, an entry is added so that the present
    // value still has a text.
    bool isPresent = course.prerequisiteId.isEmpty();
    // Stops at the course itself, since a prerequisite has to stand before it. The third course is
    // offered the parts numbered 1 and 2, the first one none.
    for (int place = 0; place < all().size() && all()[place].productId != course.productId; ++place) {
        const ProductPart &before = all()[place];
        isPresent = isPresent || before.productId == course.prerequisiteId;
        choices.append(QVariantMap{{"text", QString("%1. %2").arg(place + 1).arg(before.name)}, {"value", before.productId}});
    }
    if (!isPresent) // it was moved behind this one, or archived
        choices.append(QVariantMap{{"text", nameOf(course.prerequisiteId)}, {"value", course.prerequisiteId}});
    return choices;
}

QString ProductPartsState::nameOf(const QString &productId) const
{
    const auto part = std::ranges::find(all(), productId, &ProductPart::productId);
    // Archived courses aren't among the parts, so their names aren't known here.
    return part == all().end() ? tr("un curso archivado") : part->name;
}

QStringList ProductPartsState::productIds() const
{
    // Ids of products and not of rows, the same kind that `PartPickerState` expects in `present`.
    QStringList ids;
    for (const ProductPart &part : all())
        ids.append(part.productId);
    return ids;
}

#include "moc_productparts.cpp"
