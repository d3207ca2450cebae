/*
 * Loads and stores programs, careers and bundles, the links to their parts, and who holds them.
 * The same functions serve the three kinds: the kind chooses the tables, the columns and the
 * wording. Parts are read from the links, and changes go to the links one at a time, after a look
 * at what is stored wherever a place, a duplicate or a circle matters. Failures come as
 * exceptions, which productErrorText() puts into words.
 */
#include "composition.h"

#include "adminorder.h"
#include "allrows.h"
#include "applog.h"
#include "clock.h"
#include "coursecards.h"
#include "fields.h"
#include "names.h"
#include "once.h"
#include "productcontents.h"
#include "reading.h"
#include "refusedanswer.h"
#include "salerefusals.h"

namespace {
/// Where the parts of a kind are linked.
struct Links {
    QString table, owner, part;
};

const Links &linksOf(const QString &kind)
{
    static const Links program{"program_courses", "program_id", "course_id"};
    static const Links career{"career_programs", "career_id", "program_id"};
    // A bundle's item may be a course or a program, each in its own column, so the link is found
    // by its own id. This matches ProductPart::id, which holds the link's id for a bundle and the
    // product's id otherwise.
    static const Links bundle{"bundle_items", "bundle_id", "id"};
    // Whatever is neither a program nor a career is taken for a bundle, here and in the functions
    // below.
    return kind == "program" ? program : kind == "career" ? career : bundle;
}

QString say(const char *text)
{
    // The text is only known at run time, so callers mark their literals with QT_TRANSLATE_NOOP
    // for the translation tools to find.
    return QCoreApplication::translate("Composition", text);
}

ProductPart coursePart(const QJsonObject &course)
{
    return {
        .id = textOf(course["id"]),
        .productId = textOf(course["id"]),
        .kind = "course",
        .name = textOf(course["name"]),
        .description = textOf(course["description"]).trimmed(),
        .pictureUrl = textOf(course["icon_url"]),
        .origin = textOf(course["origin"]),
        .inCatalog = course["in_catalog"].toBool(),
    };
}

ProductPart programPart(const QJsonObject &program)
{
    return {
        .id = textOf(program["id"]),
        .productId = textOf(program["id"]),
        .kind = "program",
        .name = textOf(program["name"]),
        .description = textOf(program["description"]).trimmed(),
        .pictureUrl = textOf(program["icon_url"]),
        .lengthText = productLengthText(program["duration_value"].toInt(), textOf(program["duration_unit"])),
    };
}

ProductPart parseBundleItem(const QJsonObject &item)
{
    // An item has the fields of a course, whichever its kind; `id` in it is the product's and
    // becomes productId. What differs is overwritten below, above all the id, which has to be the
    // link's for removing and ordering.
    ProductPart part = coursePart(item);
    part.id = textOf(item["item_id"]);
    part.kind = typed(item, "kind", "course").toString();
    part.pictureUrl = textOf(item["thumbnail_url"]);
    for (const QJsonValue &course : item["courses"].toArray()) {
        if (course.isObject())
            part.courseIds.append(textOf(course["course_id"]));
    }
    return part;
}

Task<QList<ProductPart>> loadCoursesOf(QString programId)
{
    auto links = backend().from("program_courses").select("course_id,sort_order,prerequisite_course_id,card_image_url");
    // The course id settles the order between equal places.
    const QJsonArray rows = co_await allRows(links.eq("program_id", programId), {"sort_order", "course_id"});
    QStringList ids;
    for (const QJsonValue &row : rows)
        ids.append(textOf(row["course_id"]));
    const QHash<QString, QJsonObject> cards = co_await loadCourseCards(ids);
    QList<ProductPart> parts;
    for (const QJsonValue &row : rows) {
        const QString id = textOf(row["course_id"]);
        const QJsonObject card = cards.value(id);
        // A course without a card gives an empty object here and is left out like an archived one.
        // The link itself stays, and savePartOrder() works around its place.
        if (card["lifecycle_state"] != "active")
            continue;
        ProductPart part = coursePart(card);
        part.id = part.productId = id;
        part.cardImageUrl = textOf(row["card_image_url"]);
        // A requirement can outlive the link of the course it names, since removePart() lets the
        // clearing fail. Such a leftover is dropped here.
        if (const QString required = textOf(row["prerequisite_course_id"]); ids.contains(required))
            part.prerequisiteId = required;
        parts.append(part);
    }
    co_return parts;
}

Task<QList<ProductPart>> loadProgramsOf(QString careerId)
{
    auto links = backend().from("career_programs").select("program_id,sort_order,programs!inner(*)").eq("career_id", careerId);
    QList<ProductPart> parts;
    for (const QJsonValue &row : co_await allRows(links, {"sort_order", "program_id"})) {
        // Only an explicit false hides a program: a null or missing value counts as active.
        if (row["programs"]["is_active"] != false)
            parts.append(programPart(row["programs"].toObject()));
    }
    co_return parts;
}
}

Task<QList<ComposedProduct>> loadComposedProducts(QString kind, QString institutionId)
{
    auto products = backend().from(tableOf(kind)).select("*").eq("organization_id", institutionId).eq("is_active", true);
    QList<ComposedProduct> parsed;
    for (const QJsonValue &row : co_await allRows(products))
        parsed.append(parseComposedProduct(kind, row.toObject()));
    // Not by the service: where no order was given, it couldn't read on behind it.
    std::ranges::sort(parsed, [&](const ComposedProduct &one, const ComposedProduct &other) {
        // The name decides only between products that share a place.
        if (one.place != other.place)
            return one.place < other.place;
        return nameComesBefore(one.name, other.name);
    });
    // Reverses places and names alike: A and B at 0 and C at 1 come out as C, B, A.
    if (kind == "bundle") // they stand the other way round
        std::ranges::reverse(parsed);
    co_return parsed;
}

Task<QJsonObject> createProduct(QString kind, QJsonObject values)
{
    values["created_by"] = orNull(backend().currentUserId());
    return makeRow(backend().from(tableOf(kind)), values, say(QT_TRANSLATE_NOOP("Composition", "guardar")));
}

Task<QJsonObject> updateProduct(QString kind, QString id, QJsonObject values)
{
    // A colleague may have retired it.
    const auto row = backend().from(tableOf(kind)).eq("id", id).eq("is_active", true);
    return changeRow(row, values, say(QT_TRANSLATE_NOOP("Composition", "guardar")));
}

Task<> retireProduct(QString kind, QString id)
{
    // The row is kept, and with it the links and enrolments that refer to it.
    // loadComposedProducts() no longer finds it, as it reads active rows only.
    const QJsonObject retired{{"is_active", false}, {"is_published", false}, {"store_visible", false}};
    co_await changeRow(backend().from(tableOf(kind)).eq("id", id), retired,
        kind == "program"      ? say(QT_TRANSLATE_NOOP("Composition", "eliminar el programa"))
            : kind == "career" ? say(QT_TRANSLATE_NOOP("Composition", "eliminar la carrera"))
                               : say(QT_TRANSLATE_NOOP("Composition", "eliminar el bundle")));
}

static const QStringList holding{"awaiting_proof", "in_review", "approved"};

// Counts enrolments, whether or not their time has ended, and leaves out suspended ones.
// studentsOf() differs in both and counts people, so the two numbers needn't agree.
Task<int> countStudents(QString kind, QString id)
{
    return backend().from(kind + "_enrollments").select("id").eq(kind + "_id", id).in("status", holding).count();
}

/// Whoever is paused has paid for the time that runs on.
static Task<QSet<QString>> studentsOf(QString kind, QString id)
{
    auto enrolled = backend().from(kind + "_enrollments").select("id,user_id").eq(kind + "_id", id);
    enrolled.in("status", holding + QStringList{"suspended"});
    // An enrolment without an end runs on and counts. The time is given in UTC, so the local time
    // zone doesn't shift the limit.
    enrolled.anyOf("ends_at.is.null,ends_at.gt." + Clock::ofService().toUTC().toString(Qt::ISODate));
    QSet<QString> students;
    for (const QJsonValue &row : co_await allRows(enrolled))
        students.insert(textOf(row["user_id"]));
    co_return students;
}

static Task<QSet<QString>> buyersOf(QString kind, QString id)
{
    QSet<QString> buyers;
    if (kind == "career") // nobody buys one
        co_return buyers;
    // Orders over nothing are left out: whoever got the product for free isn't among its buyers.
    auto orders = backend().from("orders").select("id,user_id").eq(kind + "_id", id).eq("status", "paid").gt("amount", 0);
    for (const QJsonValue &row : co_await allRows(orders))
        buyers.insert(textOf(row["user_id"]));
    co_return buyers;
}

namespace {
/// Who has one product by itself.
struct Takers {
    QSet<QString> students, buyers;
    int waiting = 0; ///< orders whose payment isn't confirmed yet
    QString promise; ///< its name, when its contents are fixed and somebody counts on them
};
}

static Task<Takers> loadTakers(QString kind, QString id)
{
    auto reading = backend().from(tableOf(kind)).select("name,content_model").eq("id", id).maybeRow();
    auto buyers = buyersOf(kind, id);
    auto waiting = countOpenOrders(kind, {id});
    Takers takers{.students = co_await studentsOf(kind, id)};
    takers.buyers = co_await std::move(buyers);
    takers.waiting = co_await std::move(waiting);
    const auto product = co_await std::move(reading);
    // A content model that is missing counts as fixed, because only "evolving" is exempt. Without
    // a student or an open order there is nobody to keep a promise to, and a product that wasn't
    // found has none.
    if (product && (!takers.students.isEmpty() || takers.waiting > 0) && (*product)["content_model"] != "evolving")
        takers.promise = textOf((*product)["name"]);
    co_return std::move(takers);
}

static Task<QList<Takers>> loadTakersThrough(QString kind, QString programId)
{
    const QString links = kind == "career" ? "career_programs" : "bundle_items";
    // The inner join makes the filter on the link also choose the products. Without it, every
    // active product would come back, just with an empty list of links.
    auto products = backend().from(tableOf(kind)).select("id," + links + "!inner(program_id)").eq("is_active", true);
    std::vector<Task<Takers>> readings;
    for (const QJsonValue &product : co_await allRows(products.eq(links + ".program_id", programId)))
        readings.push_back(loadTakers(kind, textOf(product["id"])));
    QList<Takers> all;
    for (Task<Takers> &reading : readings)
        all.append(co_await std::move(reading));
    co_return std::move(all);
}

// Adds up who has a product by itself and, for a program, who has it through active careers and,
// if wanted, bundles. People are joined as sets, so a student of both the program and a bundle
// counts once; waiting orders are summed. The product's own promise becomes a flag, those of
// bundles are listed by name, and those of careers aren't reported.
Task<Holders> loadHolders(QString kind, QString id, bool withBundles)
{
    auto own = loadTakers(kind, id);
    QList<Takers> careers, bundles;
    if (kind == "program") {
        auto reading = loadTakersThrough("career", id);
        if (withBundles)
            bundles = co_await loadTakersThrough("bundle", id);
        careers = co_await std::move(reading);
    }
    Takers all = co_await std::move(own);
    Holders holders{.isPromised = !all.promise.isEmpty()};
    for (const Takers &bundle : std::as_const(bundles)) {
        if (!bundle.promise.isEmpty())
            holders.promisingBundles.append('"' + bundle.promise + '"');
    }
    for (const Takers &takers : careers + bundles) {
        all.students += takers.students;
        all.buyers += takers.buyers;
        all.waiting += takers.waiting;
    }
    holders.waiting = all.waiting;
    // Must be read before the next line, as intersect() shrinks the set itself. With students A,
    // B, C and buyers B, D this gives three students, of whom one has paid.
    holders.students = int(all.students.size());
    holders.paying = int(all.students.intersect(all.buyers).size());
    co_return std::move(holders);
}

QString payingText(const Holders &holders)
{
    return holders.paying == 0 ? QString()
                               : QCoreApplication::translate("Composition", "%n de ellos lo pagaron.", nullptr, holders.paying);
}

Task<QStringList> loadBundlesOf(QString programId)
{
    auto bundles = backend().from("bundles").select("id,name,bundle_items!inner(program_id)").eq("is_active", true);
    QStringList names;
    for (const QJsonValue &bundle : co_await allRows(bundles.eq("bundle_items.program_id", programId)))
        names.append('"' + textOf(bundle["name"]) + '"');
    co_return names;
}

Task<QStringList> loadCareersOf(QString programId, bool withFacts)
{
    auto links = backend().from("career_programs").select("career_id,program_id,careers!inner(*)").eq("program_id", programId);
    QStringList careers;
    for (const QJsonValue &row : co_await allRows(links, {"career_id", "program_id"})) {
        const QJsonObject career = row["careers"].toObject();
        // Unlike in loadProgramsOf(), a missing is_active hides the career. With facts, the name
        // is followed by the first two of them in brackets.
        if (career["is_active"] == true)
            careers.append(
                textOf(career["name"]) + (withFacts ? " (" + careerFacts(career).mid(0, 2).join(" · ") + ')' : QString()));
    }
    co_return careers;
}

Task<QList<ProductPart>> loadParts(QString kind, QString id)
{
    if (kind == "program")
        co_return co_await loadCoursesOf(id);
    if (kind == "career")
        co_return co_await loadProgramsOf(id);
    co_return parseRows(requireList(co_await backend().call("bundle_contents", {{"p_bundle", id}})), parseBundleItem);
}

Task<QList<ProductPart>> loadPartChoices(QString kind, QString institutionId, QStringList without)
{
    QList<ProductPart> choices;
    // A program takes courses, a career takes programs and a bundle takes both, so a bundle passes
    // through both branches and lists its programs first.
    if (kind != "program") {
        auto programs = backend().from("programs").select("id,name,description,icon_url,duration_value,duration_unit");
        programs.eq("organization_id", institutionId).eq("is_active", true);
        choices += parseRows(co_await allRows(programs, {"name", "id"}), programPart);
    }
    if (kind != "career") {
        auto courses = backend().from("courses").select("id,name,description,icon_url,in_catalog,origin");
        courses.eq("organization_id", institutionId).eq("approval_status", "approved").eq("lifecycle_state", "active");
        choices += parseRows(co_await allRows(courses, {"name", "id"}), coursePart);
    }
    // `without` has to hold product ids. In a bundle, the ids of the parts are those of links and
    // would match nothing here.
    choices.removeIf([&without](const ProductPart &choice) { return without.contains(choice.productId); });
    co_return choices;
}

// Links a part behind the others, unless it is linked already. The check for an existing link
// serves twice: before the insert, and for decideOnce() to find out whether an attempt has reached
// the service.
Task<> addPart(QString kind, QString id, ProductPart part)
{
    const Links &links = linksOf(kind);
    // Goes by the kind of the part, not of the owner: in a bundle, a course is stored in course_id
    // and a program in program_id. linksOf() can't tell them apart.
    const QString column = part.kind + "_id";
    const auto linked = [&] { return backend().from(links.table).eq(links.owner, id); };
    const auto isThere = [&]() -> Task<bool> {
        co_return (co_await linked().select(column).eq(column, part.productId).maybeRow()).has_value();
    };
    const auto send = [&]() -> Task<> {
        if (co_await isThere())
            co_return;
        auto stored = backend().from(tableOf(part.kind)).select("id").eq("id", part.productId);
        // Programs and courses say in different columns whether they are still in use.
        if (part.kind == "program")
            stored.eq("is_active", true);
        else
            stored.eq("lifecycle_state", "active");
        if (!co_await stored.maybeRow()) // a colleague has deleted it since it was listed
            throw Refusal(
                [name = part.name] { return say(QT_TRANSLATE_NOOP("Composition", "\"%1\" ya no está disponible.")).arg(name); });
        // The new place follows the highest one, not the number of links: after 0, 1 and 5 comes
        // 6. The first part gets 0.
        const auto last = co_await linked().select("sort_order").order("sort_order", TableQuery::Descending).limit(1).maybeRow();
        co_await backend()
            .from(links.table)
            .insert(QJsonObject{{links.owner, id}, {column, part.productId},
                {"sort_order", last ? last->value("sort_order").toInt() + 1 : 0},
                {"created_by", orNull(backend().currentUserId())}});
    };
    co_await detached::decideOnce("add " + id + ' ' + part.productId, send, isThere);
}

Task<> removePart(QString kind, QString id, ProductPart part)
{
    const Links &links = linksOf(kind);
    const auto linked = [&] { return backend().from(links.table).eq(links.owner, id); };
    // Uses part.id, not productId: for a bundle these differ, and links.part names the column of
    // the link's own id.
    co_await removeRow(linked().eq(links.part, part.id),
        kind == "program"      ? say(QT_TRANSLATE_NOOP("Composition", "desvincular el curso"))
            : kind == "career" ? say(QT_TRANSLATE_NOOP("Composition", "desvincular el programa"))
                               : say(QT_TRANSLATE_NOOP("Composition", "quitar el contenido")));
    // Only the courses of a program can require one another.
    if (kind != "program")
        co_return;
    try {
        // Comes after the removal, so that one that fails leaves the requirements as they were.
        // The link is gone by now, which is why a failure here is only logged and the removal
        // still counts as done.
        co_await linked().eq("prerequisite_course_id", part.productId).update({{"prerequisite_course_id", QJsonValue::Null}});
    } catch (const std::exception &error) { // what a program no longer has is required of nobody
        debugLog("PROGRAM", "correlativas de " + part.productId + ": " + error.what());
    }
}

// Numbers the parts in the given order, one write for each. Ids that are no longer linked are
// dropped and the others are still saved; the result is then false, which tells the caller that
// its list was out of date.
Task<bool> savePartOrder(QString kind, QString id, QStringList partIds)
{
    const Links &links = linksOf(kind);
    auto linked = backend().from(links.table).select(links.part + ",sort_order").eq(links.owner, id);
    QStringList stored;
    QSet<int> taken; // by what isn't listed, such as an archived course
    for (const QJsonValue &row : co_await allRows(linked, {links.part})) {
        stored.append(textOf(row[links.part]));
        if (!partIds.contains(stored.last()))
            taken.insert(row["sort_order"].toInt());
    }
    // removeIf() both drops the unknown ids and gives their number, so the list has to be pruned
    // here before the places are handed out.
    const bool complete = partIds.removeIf([&stored](const QString &part) { return !stored.contains(part); }) == 0;
    // No two may have the same place, not even for a moment. A bundle's may.
    for (const int base : kind == "bundle" ? QList<int>{0} : QList<int>{100'000, 0}) {
        // The first pass parks the parts from 100,000 up, the second brings them down from 0. Say
        // A is at 0, an unlisted X at 1 and B at 2, and B is to come first: B and A go to 100,000
        // and 100,001, then B gets 0 and A, skipping X's 1, gets 2. Written at once, B would meet
        // A at 0. Bundles need only the second pass.
        int place = base;
        for (const QString &part : std::as_const(partIds)) {
            while (taken.contains(place))
                ++place;
            auto link = backend().from(links.table).eq(links.owner, id).eq(links.part, part);
            co_await changeRow(link, {{"sort_order", place++}},
                kind == "program"      ? say(QT_TRANSLATE_NOOP("Composition", "reordenar los cursos"))
                    : kind == "career" ? say(QT_TRANSLATE_NOOP("Composition", "reordenar los programas"))
                                       : say(QT_TRANSLATE_NOOP("Composition", "reordenar el contenido")));
        }
    }
    co_return complete;
}

Task<> setPrerequisite(QString programId, QString courseId, QString prerequisiteId)
{
    // An empty id takes the requirement away, which can't break any of the rules below.
    if (!prerequisiteId.isEmpty()) {
        auto linked = backend().from("program_courses").select("course_id,sort_order,prerequisite_course_id");
        QHash<QString, int> places;
        QHash<QString, QString> required;
        // One reading gives both the places and the requirements, so all the checks look at the
        // same state.
        for (const QJsonValue &row : co_await allRows(linked.eq("program_id", programId), {"course_id"})) {
            places[textOf(row["course_id"])] = row["sort_order"].toInt();
            required[textOf(row["course_id"])] = textOf(row["prerequisite_course_id"]);
        }
        if (!places.contains(prerequisiteId))
            throw Refusal([] {
                return say(QT_TRANSLATE_NOOP("Composition", "El curso de prerequisito debe estar vinculado al mismo programa."));
            });
        // Equal places are refused as well, and with them a course that is to require itself.
        if (places[prerequisiteId] >= places.value(courseId))
            throw Refusal([] {
                return say(QT_TRANSLATE_NOOP("Composition", "El curso de prerequisito debe estar antes en el programa."));
            });
        // Courses keep what they require when they are moved: two that require each other could never be begun.
        for (QString id = prerequisiteId; !id.isEmpty(); id = required.take(id)) {
            // Follows the chain from the new prerequisite. If C requires B and B requires A, then
            // letting A require C visits C, B and A, and is refused. take() removes each step as
            // it is read, so the walk ends even when the stored requirements already form a
            // circle.
            if (id == courseId)
                throw Refusal([] {
                    return say(
                        QT_TRANSLATE_NOOP("Composition", "Ese curso ya requiere este: ninguno de los dos se podría empezar."));
                });
        }
    }
    auto link = backend().from("program_courses").eq("program_id", programId).eq("course_id", courseId);
    co_await changeRow(link, {{"prerequisite_course_id", orNull(prerequisiteId)}},
        say(QT_TRANSLATE_NOOP("Composition", "guardar el prerequisito")));
}

// Pairs a name or phrase from the service's error with the text for the user. The phrases have to
// stay as the service writes them, and a rule without an entry falls through to the more general
// texts in productErrorText().
static const RefusalTexts refusals{"Composition",
    {
        {"idx_programs_org_name_unique", QT_TRANSLATE_NOOP("Composition", "Ya existe un programa con ese nombre.")},
        {"idx_careers_org_name_unique", QT_TRANSLATE_NOOP("Composition", "Ya existe una carrera con ese nombre.")},
        {"valid_program_duration_value", QT_TRANSLATE_NOOP("Composition", "La duración debe estar entre 1 y 240.")},
        {"valid_duration_value", QT_TRANSLATE_NOOP("Composition", "La duración debe estar entre 1 y 240.")},
        {"valid_level_type_combo", QT_TRANSLATE_NOOP("Composition", "El tipo no corresponde al nivel académico elegido.")},
        {"bundle_item_other_org", QT_TRANSLATE_NOOP("Composition", "Solo se agregan programas y cursos de la institución.")},
        {"bundle_content_model_locked",
            QT_TRANSLATE_NOOP("Composition", "El bundle tiene alumnos: el tipo de contenido ya no se cambia.")},
        {"es Fijo",
            QT_TRANSLATE_NOOP(
                "Composition", "Bundle fijo y publicado: no se agregan ni se quitan contenidos. El orden sí se puede cambiar.")},
    }};

QString productErrorText(const QString &kind, const std::exception &error)
{
    // The specific texts come first: a broken name rule is also a duplicate key, and the check
    // below would word it only by the kind of product.
    for (const QString &known : {saleRuleErrorText(error), refusals.find(error)}) {
        if (!known.isEmpty())
            return known;
    }
    // 23505 is PostgreSQL's code for a broken unique rule. The two name texts are marked for
    // translation in the table above, so say() finds them without a mark here.
    if (says(error, "duplicate key") || says(error, "23505"))
        return kind == "program" ? say("Ya existe un programa con ese nombre.")
            : kind == "career"   ? say("Ya existe una carrera con ese nombre.")
                                 : say(QT_TRANSLATE_NOOP("Composition", "Ya está en el bundle."));
    return errorUserText(error);
}
