#include "productparts.h"

#include "composition.h"
#include "coverimages.h"
#include "snackbars.h"

void ProductPartsState::load()
{
    read(m_reading, loadParts(m_product.kind, m_product.id), [this](const QList<ProductPart> &parts) { m_parts.set(parts); });
    read(m_counting, countStudents(m_product.kind, m_product.id), [this](int students) { m_students = students; });
}

QString ProductPartsState::studentsText() const
{
    return m_students ? tr("%n inscriptos", nullptr, *m_students) : tr("— inscriptos");
}

void ProductPartsState::add(const QList<ProductPart> &choices)
{
    act(m_adding, [this, choices] { return addAll(choices); });
}

Task<> ProductPartsState::addAll(QList<ProductPart> choices)
{
    int added = 0;
    QString failure;
    for (const ProductPart &choice : choices) {
        try {
            co_await addPart(m_product.kind, m_product.id, choice);
            ++added;
        } catch (const std::exception &error) {
            failure = productErrorText(m_product.kind, error);
        }
    }
    load();
    const QString done = m_product.kind == "program" ? tr("%n cursos agregados al programa.", nullptr, added)
        : m_product.kind == "career"                 ? tr("%n programas agregados a la carrera.", nullptr, added)
                                                     : tr("Agregado al bundle.");
    if (failure.isEmpty())
        snackBars().show(done, SnackBars::Success);
    else if (added > 0)
        snackBars().show(tr("Se agregaron %1. Error: %2").arg(added).arg(failure), SnackBars::Error);
    else
        snackBars().show(tr("No se pudo agregar: %1").arg(failure), SnackBars::Error);
}

void ProductPartsState::remove(const ProductPart &part)
{
    change(
        part,
        [this, part]() -> Task<> {
            co_await whileShown(removePart(m_product.kind, m_product.id, part));
            QStringList freed;
            QList<ProductPart> parts = all();
            parts.removeIf([&part](const ProductPart &row) { return row.id == part.id; });
            for (ProductPart &row : parts) {
                if (!row.prerequisiteId.isEmpty() && row.prerequisiteId == part.productId) {
                    row.prerequisiteId.clear();
                    freed.append(row.name);
                }
            }
            m_parts.set(parts);
            if (!freed.isEmpty())
                snackBars().show(tr("Ya no se requiere \"%1\" para %2.").arg(part.name, freed.join(", ")));
        },
        [](const QString &reason) { return tr("No se pudo quitar: %1").arg(reason); });
}

void ProductPartsState::require(const ProductPart &course, const QString &prerequisiteId)
{
    change(
        course,
        [this, course, prerequisiteId]() -> Task<> {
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

Task<> ProductPartsState::uploadImage(ProductPart course)
{
    const QString path = co_await whileShown(pickCoverImage("program_course"));
    if (path.isEmpty())
        co_return;
    change(
        course,
        [this, course, path]() -> Task<> {
            ProductPart changed = course;
            changed.cardImageUrl =
                co_await whileShown(uploadCoverImage({"program", m_product.id, course.productId}, "program_course", path));
            m_parts.update(changed);
        },
        [](const QString &reason) { return reason; });
}

void ProductPartsState::removeImage(const ProductPart &course)
{
    change(
        course,
        [this, course]() -> Task<> {
            co_await whileShown(removeCoverImage({"program", m_product.id, course.productId}, "program_course"));
            ProductPart changed = course;
            changed.cardImageUrl.clear();
            m_parts.update(changed);
        },
        [](const QString &reason) { return reason; });
}

Task<> ProductPartsState::change(ProductPart part, std::function<Task<>()> start, QString (*failed)(const QString &reason))
{
    if (m_busy.contains(part.id))
        co_return;
    m_busy.append(part.id);
    Q_EMIT changed();
    QString failure;
    try {
        co_await start();
    } catch (const FlowEnded &) {
        throw;
    } catch (const std::exception &error) {
        failure = productErrorText(m_product.kind, error);
    }
    m_busy.removeOne(part.id);
    Q_EMIT changed();
    if (!failure.isEmpty())
        snackBars().show(failed(failure), SnackBars::Error);
}

void ProductPartsState::move(int from, int to)
{
    QList<ProductPart> parts = all();
    if (from == to || !parts.isEmpty() && (from < 0 || to < 0 || from >= parts.size() || to >= parts.size()))
        return;
    parts.move(from, to);
    m_parts.set(parts);
    m_orderWanted = true;
    if (!m_ordering)
        runDetached(saveOrder());
}

Task<> ProductPartsState::saveOrder()
{
    m_ordering = true;
    try {
        while (std::exchange(m_orderWanted, false)) {
            QStringList ids;
            for (const ProductPart &part : all())
                ids.append(part.id);
            co_await whileShown(savePartOrder(m_product.kind, m_product.id, ids));
            if (!m_orderWanted && m_product.kind == "program")
                co_await whileShown(mendPrerequisites());
        }
    } catch (const FlowEnded &) {
        throw;
    } catch (const std::exception &error) {
        snackBars().show(tr("Error al reordenar: %1").arg(productErrorText(m_product.kind, error)), SnackBars::Error);
        m_orderWanted = false;
        load();
    }
    m_ordering = false;
}

Task<> ProductPartsState::mendPrerequisites()
{
    QStringList freed;
    for (const QString &id : misplacedPrerequisites(all())) {
        const auto course = std::ranges::find(all(), id, &ProductPart::productId);
        ProductPart changed = *course;
        co_await setPrerequisite(m_product.id, id, {});
        changed.prerequisiteId.clear();
        m_parts.update(changed);
        freed.append(changed.name);
    }
    if (!freed.isEmpty())
        snackBars().show(tr("Se quitó la correlatividad de %1: su curso requerido quedó después.").arg(freed.join(", ")));
}

QVariantList ProductPartsState::prerequisitesFor(const ProductPart &course) const
{
    QVariantList choices{QVariantMap{{"text", tr("Ninguno")}, {"value", ""}}};
    for (int place = 0; place < all().size() && all()[place].productId != course.productId; ++place) {
        const ProductPart &before = all()[place];
        choices.append(QVariantMap{{"text", QString("%1. %2").arg(place + 1).arg(before.name)}, {"value", before.productId}});
    }
    return choices;
}

QString ProductPartsState::nameOf(const QString &productId) const
{
    const auto part = std::ranges::find(all(), productId, &ProductPart::productId);
    return part == all().end() ? QString() : part->name;
}

QStringList ProductPartsState::productIds() const
{
    QStringList ids;
    for (const ProductPart &part : all())
        ids.append(part.productId);
    return ids;
}

QString ProductPartsState::removalText(const ProductPart &part) const
{
    const QString name = part.name.isEmpty() ? tr("este curso") : part.name;
    QString text = m_product.kind == "program"
        ? tr("¿Quitar \"%1\" del programa? El curso sigue disponible en el catálogo de la institución.").arg(name)
        : m_product.kind == "career" ? tr("¿Quitar \"%1\" de esta carrera? El programa sigue disponible en la institución.").arg(name)
                                     : tr("¿Quitar \"%1\" del bundle?").arg(name);
    if (!m_students)
        return text + "\n\n" + tr("No se pudo comprobar cuántos alumnos dejan de tener acceso.");
    if (*m_students > 0)
        text += "\n\n" + tr("%n alumnos inscriptos dejan de tener acceso a esto (salvo que lo tengan por otra inscripción).", nullptr, *m_students);
    return text;
}

#include "moc_productparts.cpp"
