/*
 * Keeps what the store offers on four shelves, one per kind, and beside them the products that
 * came through a link or were read alone. A reload reads the shelves independently; each replaces
 * its products when its rows arrive, turns the edition and has missing instructor profiles read.
 * Searching works on folded texts that are built when first needed and dropped with each new
 * edition, so whatever changes products or instructors' names has to call turnEdition. Lookups go
 * through the shelves first and the linked products last.
 */
#include "storecatalogue.h"

#include "allrows.h"
#include "backendclient.h"
#include "clock.h"
#include "config.h"
#include "coursecards.h"
#include "fields.h"
#include "flowuser.h"
#include "instructorprofilecache.h"
#include "refusedanswer.h"

#include <list>

static const RefusalTexts refusals{"StoreCatalogue",
    {
        {"link_not_found", QT_TRANSLATE_NOOP("StoreCatalogue", "Este enlace no es válido o el producto ya no está disponible.")},
    }};

// Changes letters one for one, so the text keeps its length. Both the query and the product texts
// have to pass through here, or they wouldn't match.
QString foldForSearch(const QString &text)
{
    // The two strings are paired by position and must stay equally long: "é" is at 5 in the first,
    // and position 5 of the second is "e".
    static const QString from = "áàäâãéèëêíìïîóòöôõúùüûñç", to = "aaaaaeeeeiiiiooooouuuunc";
    QString folded = text;
    for (QChar &letter : folded) {
        // Plain ASCII needs no lookup: "A" is 65, and adding 32 makes it 97, "a".
        if (letter <= u'~') {
            if (letter >= u'A' && letter <= u'Z')
                letter = QChar(letter.unicode() + ('a' - 'A'));
            continue;
        }
        // Made small before the lookup, because the table holds small letters only: "Á" becomes
        // "á", is found at 0 and ends as "a".
        letter = letter.toLower();
        if (const qsizetype at = from.indexOf(letter); at >= 0)
            letter = to[at];
    }
    return folded;
}

// The order of the shelves is the order in which products() lists the kinds and find() looks
// through them.
StoreCatalogue::StoreCatalogue() : m_shelves{{"career"}, {"bundle"}, {"program"}, {"course"}}
{
    // A catalogue that hasn't been loaded yet isn't read on this signal; expect() or reload() does
    // that when it is wanted.
    connect(&shared<Today>(), &Today::changed, this, [this] {
        if (reading().loaded)
            reload();
    });
}

// The number and the cached texts change together, which also ends any reference that searchText
// has given out. It emits nothing; showInstructor and readInstructors emit changed() themselves
// afterwards.
void StoreCatalogue::turnEdition()
{
    ++m_edition;
    m_searchTexts.clear();
}

void StoreCatalogue::clear()
{
    // The shelves are emptied but stay in the list, since reload and readingOf count on all four
    // being there.
    for (Shelf &shelf : m_shelves) {
        shelf.reading.forget();
        shelf.products.clear();
    }
    m_linked.clear();
    m_instructors.clear();
    m_instructorId.clear();
    m_instructorName.clear();
    turnEdition();
}

/// Of programs, careers or bundles.
static TableQuery productsOf(const QString &kind)
{
    // What each table has beyond the columns that all three share. Courses have no entry, so
    // loadShelf and readOne deal with them before they come here. The alias pc_ids is the name
    // under which parseStoreProduct looks for a program's courses.
    static const QHash<QString, QString> own{
        {"program",
            "content_model, thumbnail_url, poster_url, icon_url, title_logo_url, banner_video_url, presentation, "
            "instructor_ids, pc_ids:program_courses(course_id), duration_value, duration_unit"},
        {"career", "academic_level, career_type, duration_value, duration_unit"}, // that table has no pictures everywhere
        {"bundle", "content_model, thumbnail_url, poster_url, icon_url, title_logo_url, banner_video_url, presentation"},
    };
    // The table is the kind with an "s", as in "programs". With !inner a row without its
    // organization is dropped, while a product without a plan still comes, with null in
    // pricing_plans.
    return backend()
        .from(kind + "s")
        .select("id, updated_at, name, description, organization_id, pricing_plan_id, " + own[kind] +
            ", organizations!inner(name, is_active, store_terms_accepted_at, store_disabled_by_master), "
            "pricing_plans:pricing_plan_id(price, currency, access_value, access_unit, modality, name)");
}

/// The rows of one kind that are for sale. Of courses the backend itself decides.
static Task<QJsonArray> loadShelf(QString kind)
{
    if (kind == "course")
        co_return co_await allRows(Pages("store_course_cards"));
    // These filters concern the product itself; what depends on its institution and its plan is
    // checked row by row below.
    auto listed = productsOf(kind).eq("is_published", true).eq("store_visible", true).eq("is_active", true);
    // The id settles the order between rows with the same updated_at.
    const QJsonArray rows = co_await allRows(listed, {"updated_at.desc", "id"});
    QJsonArray sold;
    for (const QJsonValue &row : rows) {
        const QJsonValue seller = row["organizations"];
        // Who takes a product sees it even after its institution was suspended.
        if (seller["is_active"].toBool(true) && !textOf(seller["store_terms_accepted_at"]).isEmpty() &&
            !seller["store_disabled_by_master"].toBool() && row["pricing_plans"].isObject())
            sold.append(row);
    }
    co_return sold;
}

// Starts one reading per shelf and doesn't wait, so a slow or failed kind holds up none of the
// others.
void StoreCatalogue::reload()
{
    for (Shelf &shelf : m_shelves) {
        // Holds a reference to its shelf until the answer comes, so m_shelves must not grow,
        // shrink or be reordered after the constructor.
        const auto show = [this, &shelf](const QJsonArray &rows) {
            QList<StoreProduct> products;
            for (const QJsonValue &row : rows)
                products.append(parseStoreProduct(shelf.kind, requireObject(row)));
            // The list is put in place whole, once every row is parsed; until then the shelf shows
            // its former products.
            shelf.products = products;
            turnEdition();
            // Called for each shelf that arrives. While one round is running, further calls return
            // at once.
            runDetached(readInstructors());
        };
        runDetached(read(shelf.reading, loadShelf(shelf.kind), show));
    }
}

void StoreCatalogue::expect()
{
    // Does nothing when the catalogue is there or on its way. After a reading in which every shelf
    // failed it is neither, so this tries again.
    if (!reading().loaded && !reading().busy)
        reload();
}

// Sums up the four shelves. With three loaded and one failed it is loaded and carries the failure;
// with all four failed it isn't loaded; while one has neither loaded nor failed it isn't loaded
// yet.
Reading StoreCatalogue::reading() const
{
    Reading all;
    for (const Shelf &shelf : m_shelves) {
        // Copies the state of shelf after shelf until one with a failure has been copied, so the
        // first failure in shelf order is the one reported.
        if (all.failure().isEmpty())
            static_cast<Action &>(all) = shelf.reading;
    }
    // Set after the copying above, so that busy and loaded speak for all shelves and not for the
    // one copied last.
    all.busy = std::ranges::any_of(m_shelves, [](const Shelf &shelf) { return shelf.reading.busy; });
    // One that failed keeps nobody from the others.
    const auto isLoaded = [](const Shelf &shelf) { return shelf.reading.loaded; };
    all.loaded = std::ranges::any_of(m_shelves, isLoaded) &&
        std::ranges::all_of(m_shelves, [&](const Shelf &shelf) { return isLoaded(shelf) || !shelf.reading.failure().isEmpty(); });
    return all;
}

const Reading &StoreCatalogue::readingOf(const QString &kind) const
{
    // The kind has to be one of the four: the result of the search is used without a check for the
    // end.
    return std::ranges::find(m_shelves, kind, &Shelf::kind)->reading;
}

QList<StoreProduct> StoreCatalogue::products(const QString &kind) const
{
    QList<StoreProduct> products;
    for (const Shelf &shelf : m_shelves) {
        if (kind.isEmpty() || shelf.kind == kind)
            products += shelf.products;
    }
    return products;
}

// A product on a shelf wins over a copy of it that a link brought.
StoreProduct StoreCatalogue::find(const QString &id) const
{
    for (const Shelf &shelf : m_shelves) {
        const auto found = std::ranges::find(shelf.products, id, &StoreProduct::id);
        if (found != shelf.products.end())
            return *found;
    }
    return m_linked.value(id);
}

void StoreCatalogue::showInstructor(const QString &userId, const QString &name)
{
    m_instructorId = userId;
    m_instructorName = name;
    // No product has changed, but what the store shows has, so those who follow edition() have to
    // notice it too.
    turnEdition();
    Q_EMIT changed();
}

// Filters by the id, not by the name. An empty id doesn't lift the filter: then only products that
// list an empty id would remain.
QList<StoreProduct> StoreCatalogue::productsOfInstructor() const
{
    QList<StoreProduct> own = products("course") + products("program");
    own.removeIf([this](const StoreProduct &product) { return !product.instructorIds.contains(m_instructorId); });
    return own;
}

const QString &StoreCatalogue::searchText(const StoreProduct &product) const
{
    // Creates an empty entry when there is none, and an empty text means that it is still to be
    // built. The reference points into the hash, so nothing may be added to m_searchTexts until
    // the text is filled in.
    QString &text = m_searchTexts[product.id];
    if (!text.isEmpty())
        return text;
    QStringList words{product.name, product.institutionName, product.description};
    // Walks the presentation to any depth and takes its strings, but not the keys of its objects.
    // Numbers and nulls end in the last branch, where toObject() gives an empty object. It is a
    // std::function because it has to call itself.
    const std::function<void(const QJsonValue &)> collect = [&](const QJsonValue &value) {
        if (value.isString())
            words.append(value.toString());
        else if (value.isArray())
            std::ranges::for_each(value.toArray(), collect);
        else
            std::ranges::for_each(value.toObject(), collect);
    };
    collect(product.row["presentation"]);
    // An instructor whose profile hasn't been read adds nothing yet; readInstructors turns the
    // edition afterwards, and the text is built again with the name. A course that find() doesn't
    // know adds nothing either.
    for (const QString &instructor : product.instructorIds)
        words.append(m_instructors.value(instructor));
    for (const QString &course : product.courseIds)
        words.append(find(course).name);
    text = foldForSearch(words.join(' '));
    return text;
}

QList<StoreProduct> StoreCatalogue::search(const QString &query, const QString &kind) const
{
    return matching(query, products(kind));
}

QList<StoreProduct> StoreCatalogue::matching(const QString &query, QList<StoreProduct> products) const
{
    // "  Música  JAZZ " becomes "musica" and "jazz". Both must occur, in any order and also inside
    // longer words. An empty query leaves no words, so every product stays.
    const QStringList words = foldForSearch(query).simplified().split(' ', Qt::SkipEmptyParts);
    products.removeIf([&](const StoreProduct &product) {
        const QString &text = searchText(product);
        return !std::ranges::all_of(words, [&text](const QString &word) { return text.contains(word); });
    });
    return products;
}

Task<> StoreCatalogue::readInstructors()
{
    // One round at a time is enough, because the loop looks at the products again after each batch
    // and so finds those that arrived meanwhile.
    if (std::exchange(m_readingInstructors, true))
        co_return;
    // Without it, an id whose profile doesn't come would be requested again in each pass and the
    // loop wouldn't end. A later call starts with an empty set and may ask for it once more.
    QSet<QString> asked;
    while (true) {
        std::list<Task<std::optional<InstructorPublicProfile>>> profiles;
        for (const StoreProduct &product : products()) {
            for (const QString &id : product.instructorIds) {
                if (!m_instructors.contains(id) && !asked.contains(id)) {
                    asked.insert(id);
                    profiles.push_back(shared<InstructorProfileCache>().get(id));
                }
            }
        }
        if (profiles.empty())
            break;
        for (auto &reading : profiles) {
            const std::optional<InstructorPublicProfile> profile = co_await whileShown(std::move(reading));
            if (profile)
                m_instructors.insert(profile->userId,
                    QStringList{
                        profile->name, profile->handle, profile->windowTitle, profile->degreeTitle, profile->instructorTitle}
                        .join(' '));
        }
        // The texts built so far lack the names that have just come.
        turnEdition();
        Q_EMIT changed();
        // Another list may have come meanwhile.
    }
    m_readingInstructors = false;
}

Task<StoreProduct> StoreCatalogue::open(StoreLink link)
{
    // Made before the first wait, so that it can tell afterwards whether the answer may still be
    // kept.
    const FlowUser user;
    const QJsonObject answer = requireObject(co_await whileShown(refusals.explain(
        backend().call("store_link_item", {{"p_kind", link.kind}, {"p_type", link.productType}, {"p_ref", link.reference}}))));
    const QString kind = textOf(answer["type"]);
    // Careers are missing here on purpose of the condition: a type outside these three is refused
    // like a link that leads nowhere.
    if (!QStringList{"course", "program", "bundle"}.contains(kind))
        refusals.refuse("link_not_found");
    QJsonObject card = requireObject(answer["card"]);
    // These stand beside the card in the answer. They are copied into it because parseStoreProduct
    // takes the sharing fields from the row it is given, and shareLink needs them later.
    for (const char *key : {"share_kind", "share_ref", "in_store"})
        card[QLatin1String(key)] = answer[QLatin1String(key)];
    const StoreProduct product = parseStoreProduct(kind, card);
    if (user.isHere()) { // an invitation is nobody else's
        m_linked.insert(product.id, product);
        Q_EMIT changed();
    }
    co_return StoreProduct(product);
}

// Courses come through their cards, the other kinds from their tables. The product is kept among
// the linked ones, where find() sees it, even if no shelf has it.
Task<StoreProduct> StoreCatalogue::readOne(QString kind, QString id)
{
    const FlowUser user;
    std::optional<QJsonObject> row;
    if (kind == "course")
        row = (co_await whileShown(loadCourseCards({id}))).value(id);
    else
        row = co_await whileShown(productsOf(kind).eq("id", id).maybeRow());
    // Without the plan, parseStoreProduct sets hasPlan to false and the product shows no price.
    if (row && row->value("organizations")["store_disabled_by_master"].toBool())
        row->remove("pricing_plans"); // it can be looked at, and isn't sold
    // A course that isn't found is an empty object rather than no row, hence both tests.
    if (!row || row->isEmpty() || !user.isHere())
        co_return {};
    const StoreProduct product = parseStoreProduct(kind, *row);
    m_linked.insert(id, product);
    Q_EMIT changed();
    co_return StoreProduct(product);
}

// Tries three sources in order: the invitation that brought the product, the shelves, and last a
// public link that brought it. A course "42" on its shelf gives the site's address with
// "/s/course/42"; an invitation uses its reference in place of the id. A career gets no address
// from its shelf.
QString StoreCatalogue::shareLink(const QString &productId) const
{
    const StoreProduct linked = m_linked.value(productId);
    if (linked.shareKind == "i" && !linked.shareReference.isEmpty())
        return QString("%1/i/%2/%3").arg(config().webSiteUrl, linked.kind, linked.shareReference);
    for (const Shelf &shelf : m_shelves) {
        if (shelf.kind != "career" &&
            std::ranges::any_of(shelf.products, [&](const auto &product) { return product.id == productId; }))
            return QString("%1/s/%2/%3").arg(config().webSiteUrl, shelf.kind, productId);
    }
    return linked.shareKind == "s" ? QString("%1/s/%2/%3").arg(config().webSiteUrl, linked.kind, productId) : QString();
}

#include "moc_storecatalogue.cpp"
