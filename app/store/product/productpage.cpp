/*
 * Puts a product's page together from two readings: the product, which comes from the shared
 * catalogue, and its contents, which are loaded for this page. Both setters lead to reload(),
 * which starts the readings; follow() takes over the product whenever the catalogue changes. The
 * texts and facts are worked out from these two on each call, so they need no updating of their
 * own.
 */
#include "productpage.h"

#include "dates.h"
#include "fields.h"
#include "names.h"
#include "ownaccess.h"

static QString say(const char *text)
{
    return QCoreApplication::translate("ProductPage", text);
}

ProductPageState::ProductPageState()
{
    connect(&shared<StoreCatalogue>(), &FlowOwner::changed, this, &ProductPageState::follow);
}

void ProductPageState::setProductId(const QString &id)
{
    m_productId = id;
    reload();
}

void ProductPageState::setKind(const QString &kind)
{
    m_kind = kind;
    reload();
}

void ProductPageState::reload()
{
    // The two properties are set one after the other. The first setter ends here, and the second
    // one starts the readings.
    if (m_productId.isEmpty() || m_kind.isEmpty())
        return;
    if (StoreCatalogue &store = shared<StoreCatalogue>(); store.find(m_productId).id.isEmpty()) {
        // It may not have been read yet, or not list it.
        store.expect();
        // The callback drops the answer, since m_product is set in follow() alone, from the
        // catalogue.
        read(m_finding, store.readOne(m_kind, m_productId), [](const StoreProduct &) {});
    }
    follow();
    if (m_kind == "career")
        shared<OwnAccess>().reload(); // the others are asked for by their purchase
    read(m_reading, loadProductContents(m_kind, m_productId, ContentsFor::Buyers), [this](const ProductContents &contents) {
        m_contents = contents;
        m_items.set(contents.items);
    });
}

void ProductPageState::follow()
{
    // If the catalogue doesn't know the id, the product shown so far stays.
    if (const StoreProduct product = shared<StoreCatalogue>().find(m_productId); !product.id.isEmpty())
        m_product = product;
    Q_EMIT changed();
}

Reading ProductPageState::reading() const
{
    Reading reading = m_finding;
    // For a product that the catalogue knew from the start, m_finding was never used and would say
    // that nothing is loaded.
    reading.loaded |= !m_product.id.isEmpty();
    return reading;
}

bool ProductPageState::isMissing() const
{
    const Reading now = reading();
    // While the search runs, or after it has failed, nobody can say that the product is missing.
    return m_product.id.isEmpty() && now.loaded && !now.busy && now.failure().isEmpty();
}

QStringList ProductPageState::instructorIds() const
{
    return m_kind == "program" ? m_product.instructorIds : m_contents.instructorIds;
}

QString ProductPageState::metaLine() const
{
    static const QHash<QString, const char *> levels{
        {"inicial", QT_TRANSLATE_NOOP("ProductPage", "Nivel inicial")},
        {"intermedio", QT_TRANSLATE_NOOP("ProductPage", "Nivel intermedio")},
        {"avanzado", QT_TRANSLATE_NOOP("ProductPage", "Nivel avanzado")},
    };
    // An unknown level gives a null pointer here, and so no text below.
    const char *level = levels.value(m_product.presentation.level);
    // A career has it among its facts.
    const QString modality = m_product.kind == "career" ? QString() : m_product.modalityText();
    return joined({m_product.kindText(), m_product.presentation.category, level ? say(level) : QString(), modality});
}

QString ProductPageState::factsLine() const
{
    const double hours = m_product.presentation.durationHours;
    const QString length =
        hours > 0 ? QString::number(hours, 'f', hours == std::floor(hours) ? 0 : 1).replace('.', ',') + " h" : QString();
    const QDateTime updated = parseTimestamp(m_product.row["updated_at"]);
    // The date of the last update is only told of a course whose content model is "evolving", and
    // only if the timestamp can be read.
    const bool grows = m_product.kind == "course" && m_product.contentModel == "evolving" && updated.isValid();
    return joined({length, m_contents.counts,
        grows ? say(QT_TRANSLATE_NOOP("ProductPage", "Actualizado el %1")).arg(formatLocalDate(updated)) : QString()});
}

StoreProduct ProductPageState::program() const
{
    const QList<StoreProduct> programs = shared<StoreCatalogue>().products("program");
    // The first in the catalogue's order wins if several contain the course; without any, an empty
    // product is returned.
    const auto program =
        std::ranges::find_if(programs, [this](const StoreProduct &one) { return one.courseIds.contains(m_productId); });
    return program == programs.end() ? StoreProduct() : *program;
}

QStringList ProductPageState::careerFacts() const
{
    // The colons are needed: the method has the same name and would otherwise hide the free
    // function.
    QStringList facts = ::careerFacts(m_product.row);
    facts.append(m_product.modalityText());
    facts.removeAll({});
    return facts;
}

#include "moc_productpage.cpp"
