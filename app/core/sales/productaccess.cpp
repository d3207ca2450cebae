/*
 * Works out whether somebody can open a product, until when, and what stands in the way if not.
 * loadAccess() and loadAccessOf() gather AccessFacts from the enrolments and from what these hold;
 * accessTo() then decides without asking the service. It judges each enrolment that holds the
 * product with accessBy() and keeps the best by isBetter(). Keys of the form "kind:id" tie the
 * facts together. The order of loading matters: openings, locks and blocks are looked up for what
 * the enrolments turned out to hold.
 */
#include "productaccess.h"

#include "allrows.h"
#include "backendclient.h"
#include "clock.h"
#include "coursecards.h"
#include "coursecompletion.h"
#include "dates.h"
#include "fields.h"
#include "ornothing.h"
#include "releaseinfo.h"

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(ProductAccess)
};

QString keyOf(const QString &kind, const QString &id)
{
    // Gives "program:7" for the program 7. The courses, the retired products and the ids in
    // facts.open are all looked up by this form.
    return kind + ':' + id;
}

QString keyOf(const Enrolment &way)
{
    return keyOf(way.kind, way.productId);
}

/// By the service's clock, which is known to the second: what has just begun or ended there has so here.
QDateTime now()
{
    // With the clock at 12:00:00, something that began at 12:00:00.400 counts as begun, since this
    // gives 12:00:01.
    return Clock::ofService().addSecs(1);
}

bool isOver(const Enrolment &way)
{
    // An end that equals now() is already over. Without a valid end only the status can end an
    // enrolment.
    return way.status == "expired" || (way.endsAt.isValid() && way.endsAt <= now());
}

QStringList coursesOf(const QString &key, const AccessFacts &facts)
{
    // Joins what the enrolments were read to hold with what the service lists as open. The same id
    // can come twice, so use the result for membership and not for counting.
    QStringList ids;
    for (const AccessFacts::Course &course : facts.courses.value(key))
        ids.append(course.id);
    const auto open = std::ranges::find(facts.open, key, &LearningProduct::id);
    return open == facts.open.end() ? ids : ids + open->courseIds;
}

/// Whether somebody has a product by this enrolment: a course with anything that holds it, a program also with a career or
/// bundle that holds all of it.
bool holds(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    // Within one kind only the same product counts. This is also the only way to have a career or
    // bundle, since the lines below give those nothing.
    if (way.kind == product.kind)
        return way.productId == product.id;
    const QStringList courses = coursesOf(keyOf(way), facts);
    if (product.kind == "course")
        return courses.contains(product.id);
    // With A and B as its own courses, a program is held by a bundle of A, B and C but not by one
    // of A and C. An empty program must be ruled out by hand, because all_of() is true for an
    // empty list and anything would hold it.
    const QStringList own = product.courseIds.isEmpty() ? coursesOf(keyOf(product.kind, product.id), facts) : product.courseIds;
    return product.kind == "program" && way.kind != "course" && !own.isEmpty() &&
        std::ranges::all_of(own, [&courses](const QString &id) { return courses.contains(id); });
}

/// The day on which the course opens, where that is later than its program or bundle.
QDateTime openingOf(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    // Invalid when no later opening is known. The course's own enrolment is left out: there only
    // its startsAt counts.
    return product.kind == "course" && way.kind != "course" ? facts.openings.value(product.id) : QDateTime();
}

/// One of the way's courses that was withdrawn, so that nobody passes it any more.
bool isGone(const QString &courseId, const Enrolment &way, const AccessFacts &facts)
{
    // A course that the enrolment holds but the service doesn't list is either yet to open or
    // withdrawn; facts.openings rules out the first. Without an entry for the enrolment itself
    // nothing can be concluded, so the answer is no.
    const auto open = std::ranges::find(facts.open, keyOf(way), &LearningProduct::id);
    return open != facts.open.end() && !open->courseIds.contains(courseId) && !facts.openings.contains(courseId) &&
        coursesOf(keyOf(way), facts).contains(courseId);
}

/// The course that comes first in a program or career. In a bundle each is open by itself.
std::optional<AccessFacts::Unpassed> lockOf(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    // An empty result means that no earlier course stands in the way.
    if (product.kind != "course" || (way.kind != "program" && way.kind != "career"))
        return {};
    std::optional<AccessFacts::Unpassed> lock;
    // A career can hold the course in several of its programs, and one place without an obstacle
    // is enough. If one program puts B before C and another lists C with no prerequisite, C is
    // free.
    for (const AccessFacts::Course &course : facts.courses.value(keyOf(way))) {
        if (course.id != product.id)
            continue;
        // Covers a course without a prerequisite too, as its empty needsId is never among the
        // unpassed. A withdrawn prerequisite locks nothing, or the course would stay shut for
        // good.
        if (!facts.unpassed.contains(course.needsId) || isGone(course.needsId, way, facts))
            return {};
        lock = facts.unpassed[course.needsId];
    }
    return lock;
}

bool isLetIn(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    const QStringList all = coursesOf(keyOf(way), facts);
    const auto open = std::ranges::find(facts.open, keyOf(way), &LearningProduct::id);
    // An enrolment in the course itself needs only its entry in the list; through anything else
    // the entry must also name the course.
    if (product.kind == "course")
        return open != facts.open.end() && (way.kind == "course" || open->courseIds.contains(product.id));
    // There may be nothing in it yet.
    return open != facts.open.end() ||
        std::ranges::all_of(all, [&facts](const QString &id) { return facts.openings.contains(id); });
}

ProductAccess accessBy(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    // Filled in before the state is known, so that text() can name the institution and the end
    // also where access is refused.
    ProductAccess access{.until = way.endsAt, .kind = way.kind, .productId = way.productId, .institution = way.institutionName};
    const auto suspension = std::ranges::find(facts.suspended, way.institutionId, &SuspendedInstitution::id);
    const bool isSuspended = suspension != facts.suspended.end();
    // Any other status gives the empty access, without a kind or institution.
    if (way.status != "approved" && way.status != "suspended" && way.status != "expired")
        return {};
    // The first match wins, so the order is the rule: an enrolment that is over says so even if
    // its institution blocks the person, and a block outweighs a suspension or pause.
    if (isOver(way)) {
        access.state = ProductAccess::Ended;
    } else if (facts.blocking.contains(way.institutionId)) {
        access.state = ProductAccess::Blocked;
    } else if (isSuspended && suspension->blocked) {
        access.state = ProductAccess::Suspended;
    } else if (way.status == "suspended") {
        access.state = ProductAccess::Paused;
    } else if (facts.retired.contains(keyOf(way))) {
        // The later of the two dates counts: an enrolment from 1 March in a program whose course
        // opens on 10 March is reserved until the 10th. A missing date doesn't delay anything.
        // This comes before isLetIn(), as what is yet to open and not listed would otherwise pass
        // for withdrawn.
        access.state = ProductAccess::Withdrawn;
    } else if (const QDateTime opening = std::max(way.startsAt, openingOf(way, product, facts)); opening > now()) {
        access.state = ProductAccess::Reserved;
        access.from = opening;
    } else if (!isLetIn(way, product, facts)) {
        access.state = ProductAccess::Withdrawn;
    } else if (const std::optional<AccessFacts::Unpassed> lock = lockOf(way, product, facts)) {
        access.state = ProductAccess::Locked;
        access.needs = lock->name;
        access.isUnsure = lock->isUnsure;
    } else {
        access.state = ProductAccess::Open;
        // An open course points to itself, even when a program, career or bundle gives it.
        if (product.kind == "course") {
            access.kind = product.kind;
            access.productId = product.id;
        }
        // An institution can be suspended and still let people in for a while, and the earlier end
        // counts. With access until 30 June, an enrolment to 31 December or without an end is cut
        // to 30 June, while one to 31 May keeps its own.
        if (isSuspended && suspension->accessUntil.isValid() && !(way.endsAt < suspension->accessUntil && way.endsAt.isValid()))
            access.until = suspension->accessUntil;
    }
    return access;
}

bool isBetter(const ProductAccess &one, const ProductAccess &other)
{
    // Relies on the states being declared from worst to best, in the order that stateName() lists
    // them.
    if (one.state != other.state)
        return one.state > other.state;
    if (one.state == ProductAccess::Reserved && one.from != other.from)
        return one.from < other.from;
    // No end beats any end, and a later end beats an earlier one. Equal ones are not better, so
    // accessTo() keeps the enrolment that came first.
    return other.until.isValid() && (!one.until.isValid() || one.until > other.until);
}
}

ProductAccess accessTo(const StoreProduct &product, const AccessFacts &facts)
{
    ProductAccess best;
    bool isOwn = false;
    for (const Enrolment &way : facts.enrolments) {
        if (!holds(way, product, facts))
            continue;
        const ProductAccess access = accessBy(way, product, facts);
        // Noted apart from the best way: somebody with their own enrolment still running, paused
        // or withdrawn keeps isOwn even if a bundle gives them more.
        isOwn |= way.kind == product.kind && access.state > ProductAccess::Ended;
        if (isBetter(access, best))
            best = access;
    }
    best.isOwn = isOwn;
    // Whoever has nothing there yet, or no more, gets nothing either.
    if (best.state <= ProductAccess::Ended) {
        // Here any suspension of the product's institution counts, while accessBy() also asks
        // whether it blocks those already enrolled.
        const bool isBlocked = facts.blocking.contains(product.institutionId);
        if (isBlocked ||
            std::ranges::find(facts.suspended, product.institutionId, &SuspendedInstitution::id) != facts.suspended.end())
            return {
                .state = isBlocked ? ProductAccess::Blocked : ProductAccess::Suspended, .institution = product.institutionName};
    }
    return best;
}

QDateTime endOfOwnAccess(const StoreProduct &product, const AccessFacts &facts)
{
    // The latest end among the product's own enrolments. Those without an end are passed over, so
    // an invalid result can mean no enrolment or only endless ones.
    QDateTime end;
    for (const Enrolment &own : facts.enrolments) {
        if (own.kind == product.kind && own.productId == product.id && !facts.retired.contains(keyOf(own)) &&
            (own.status == "approved" || own.status == "expired") && own.endsAt.isValid() && (!end.isValid() || own.endsAt > end))
            end = own.endsAt;
    }
    return end;
}

QString ProductAccess::stateName() const
{
    // Indexed by the state, so a state added to or moved in the enumeration must be added or moved
    // here too.
    static constexpr const char *names[]{
        "none", "ended", "withdrawn", "blocked", "suspended", "paused", "reserved", "locked", "open"};
    return names[state];
}

QString ProductAccess::text() const
{
    // A dash stands for an unknown name and would read badly in a sentence, so both it and an
    // empty name give way to a general word.
    const QString whom = institution.isEmpty() || institution == "—" ? Texts::tr("La institución") : institution;
    switch (state) {
    case None:
        return {};
    case Ended:
        return until.isValid() ? Texts::tr("Tu acceso terminó el %1").arg(formatLastDay(until)) : Texts::tr("Tu acceso terminó");
    case Withdrawn:
        return Texts::tr("Fue retirado y por ahora no se puede abrir");
    case Blocked:
        return Texts::tr("%1 bloqueó tu acceso: consultale el motivo").arg(whom);
    case Suspended:
        return Texts::tr("%1 tiene el servicio suspendido").arg(whom);
    case Paused:
        return Texts::tr("%1 pausó tu acceso: consultale cuándo lo reactiva").arg(whom);
    case Reserved:
        return Texts::tr("Disponible el %1").arg(formatLocalDate(from));
    case Locked:
        // isUnsure tells a prerequisite that couldn't be read from one that isn't passed; both
        // keep the course locked.
        return (
            isUnsure ? Texts::tr("No se pudo ver si ya aprobaste %1. Probá de nuevo.") : Texts::tr("Se abre cuando apruebes %1"))
            .arg(needs.isEmpty() ? Texts::tr("el curso anterior") : needs);
    case Open:
        return until.isValid() ? Texts::tr("Disponible hasta el %1").arg(formatLastDay(until)) : Texts::tr("Sin fecha de fin");
    }
    return {};
}

// Shared by the nested selects and the direct reading of programs, so that coursesIn() can take
// the rows of either.
static const QString programCourses = "program_courses(course_id, prerequisite_course_id, sort_order)";

/// The enrolments of one kind, each with what it holds: of a bundle's programs only their ids.
static Task<QJsonArray> loadWays(QString kind, QString userId = backend().currentUserId())
{
    static const QHash<QString, QString> contents{{"program", programCourses},
        {"career", "career_programs(program_id, sort_order, programs(" + programCourses + "))"},
        {"bundle", "bundle_items(course_id, program_id, sort_order)"}};
    // For "program" this reads program_enrollments and joins through program_id. The alias
    // "contents" gives what is held the same key for each kind, which take() relies on. A course
    // holds nothing and gets no such column.
    QString columns = "id, organization_id, status, starts_at, ends_at, enrolled_at, organizations(name), " + kind + "_id";
    if (contents.contains(kind))
        columns += ", contents:" + kind + "_id(is_active, " + contents[kind] + ')';
    co_return co_await backend().from(kind + "_enrollments").select(columns).eq("user_id", userId).rows();
}

static QList<QJsonValue> inOrder(const QJsonValue &links)
{
    QList<QJsonValue> sorted;
    for (const QJsonValue &link : links.toArray())
        sorted.append(link);
    // Stable, so links with the same sort_order keep the order of the answer; a link without one
    // counts as 0.
    std::ranges::stable_sort(sorted, {}, [](const QJsonValue &link) { return link["sort_order"].toInt(); });
    return sorted;
}

static QList<AccessFacts::Course> coursesIn(const QJsonValue &program)
{
    QList<AccessFacts::Course> courses;
    for (const QJsonValue &link : inOrder(program["program_courses"]))
        courses.append({textOf(link["course_id"]), textOf(link["prerequisite_course_id"])});
    return courses;
}

static void take(AccessFacts &facts, const QString &kind, const QJsonArray &ways)
{
    for (const QJsonValue &row : ways) {
        const Enrolment way = parseEnrolment(kind, row.toObject());
        facts.enrolments.append(way);
        // Only an explicit false retires a product. Missing contents compare unequal to it, so
        // course enrolments, which are read without any, never end up here.
        if (row["contents"]["is_active"] == false)
            facts.retired.insert(keyOf(way));
        if (kind == "program")
            facts.courses[keyOf(way)] = coursesIn(row["contents"]);
        if (kind != "career")
            continue;
        QList<AccessFacts::Course> all;
        for (const QJsonValue &link : inOrder(row["contents"]["career_programs"])) {
            const QList<AccessFacts::Course> courses = coursesIn(link["programs"]);
            // A career's programs are also kept under their own keys, so that holds() can look up
            // their courses and takeBundles() needn't read them again.
            facts.courses[keyOf("program", textOf(link["program_id"]))] = courses;
            all += courses;
        }
        facts.courses[keyOf(way)] = all;
    }
}

static Task<> takeBundles(AccessFacts &facts, QJsonArray ways)
{
    constexpr int mostAtOnce = 1000; // whoever takes all that an institution has takes more
    take(facts, "bundle", ways);
    QHash<QString, QList<QJsonValue>> bundles;
    QStringList programs;
    for (const QJsonValue &way : std::as_const(ways)) {
        const QString id = textOf(way["bundle_id"]);
        QJsonArray items = way["contents"]["bundle_items"].toArray();
        // A nested list that reaches the limit may have been cut short, so its items are read
        // again in full.
        if (items.size() >= mostAtOnce)
            items = co_await allRows(
                backend().from("bundle_items").select("id, course_id, program_id, sort_order").eq("bundle_id", id));
        bundles[id] = inOrder(items);
        for (const QJsonValue &item : std::as_const(items))
            programs.append(textOf(item["program_id"]));
    }
    // Items that are courses leave an empty program id. Programs already known from an enrolment
    // or career are skipped, which is why those are taken before the bundles.
    programs.removeIf([&facts](const QString &id) { return id.isEmpty() || facts.courses.contains(keyOf("program", id)); });
    programs.removeDuplicates();
    const auto query = backend().from("programs").select("id, " + programCourses);
    for (const QJsonValue &program : co_await allRowsWith(query, "id", programs))
        facts.courses[keyOf("program", textOf(program["id"]))] = coursesIn(program);
    for (auto bundle = bundles.cbegin(); bundle != bundles.cend(); ++bundle) {
        // The reference stays valid in the loop only because value() never inserts; operator[] on
        // facts.courses there could rehash and leave it dangling.
        QList<AccessFacts::Course> &all = facts.courses[keyOf("bundle", bundle.key())];
        for (const QJsonValue &item : *bundle) {
            // Programs are flattened: a bundle of course A and a program with B and C holds A, B
            // and C. Going by bundle id rather than by enrolment keeps two enrolments in one
            // bundle from adding its courses twice.
            const QString course = textOf(item["course_id"]);
            all += course.isEmpty() ? facts.courses.value(keyOf("program", textOf(item["program_id"])))
                                    : QList{AccessFacts::Course{course, {}}};
        }
    }
}

static Task<QHash<QString, QDateTime>> loadOpenings(QHash<QString, QList<AccessFacts::Course>> products)
{
    // A set, since several products can hold the same course and one reading is enough.
    QSet<QString> ids;
    for (const QList<AccessFacts::Course> &courses : std::as_const(products)) {
        for (const AccessFacts::Course &course : courses)
            ids.insert(course.id);
    }
    std::vector<std::pair<QString, Task<ReleaseInfo>>> releases; // they go out together
    for (const QString &id : std::as_const(ids))
        releases.emplace_back(id, orNothing("ACCESS", shared<ReleaseInfoCache>().get("course", id)));
    QHash<QString, QDateTime> openings;
    for (auto &[id, reading] : releases) {
        // Only courses still to open are kept, so being in facts.openings at all means "opens
        // later"; isGone() and isLetIn() depend on that.
        if (const ReleaseInfo release = co_await std::move(reading); release.isPending())
            openings[id] = release.accessFrom;
    }
    co_return std::move(openings);
}

struct Locks {
    QHash<QString, AccessFacts::Unpassed> unpassed;
    std::exception_ptr unreadable;
};

/// The courses that lock others, also those that something else opens: it may end sooner.
static Task<Locks> loadLocks(AccessFacts facts, QString userId = {})
{
    QStringList needed;
    for (const Enrolment &way : std::as_const(facts.enrolments)) {
        // Only programs and careers lock courses, and only while the enrolment is approved and
        // running; elsewhere a prerequisite makes no difference.
        if ((way.kind != "program" && way.kind != "career") || way.status != "approved" || isOver(way))
            continue;
        for (const AccessFacts::Course &course : facts.courses.value(keyOf(way))) {
            if (!course.needsId.isEmpty() && !needed.contains(course.needsId))
                needed.append(course.needsId);
        }
    }
    auto cards = orNothing("ACCESS", loadCourseCards(needed));
    std::vector<Task<std::optional<CourseCompletion>>> completions;
    for (const QString &id : std::as_const(needed))
        completions.push_back(loadCourseCompletion(id, userId));
    Locks found;
    for (qsizetype at = 0; at < needed.size(); ++at) {
        std::optional<CourseCompletion> completion;
        bool isUnsure = false;
        try {
            // Each one is awaited in its own try, so that a failed reading doesn't lose the
            // others.
            completion = co_await std::move(completions[at]);
        } catch (const std::exception &) {
            found.unreadable = std::current_exception();
            isUnsure = true;
        }
        // A failed reading leaves completion empty, so the course lands here as well, marked
        // unsure: in doubt it locks. Only the state "aprobado" unlocks.
        if (!completion || completion->state != "aprobado")
            found.unpassed[needed[at]].isUnsure = isUnsure;
    }
    const QHash<QString, QJsonObject> names = co_await std::move(cards);
    for (auto course = found.unpassed.begin(); course != found.unpassed.end(); ++course)
        course->name = textOf(names.value(course.key())["name"]);
    co_return std::move(found);
}

Task<bool> isBlocked(QString institutionId, QString userId)
{
    const QJsonObject who{{"p_org", institutionId}, {"p_user", userId}};
    // A restriction that is an object means blocked; null or a missing one doesn't.
    co_return (co_await backend().call("org_student_status", who))["restriction"].isObject();
}

static Task<QSet<QString>> loadBlocking(QStringList institutionIds)
{
    // Cleaned up before the calls go out: from here on blocks[at] belongs to institutionIds[at],
    // so the list must not change any more.
    institutionIds.removeAll({});
    institutionIds.removeDuplicates();
    std::vector<Task<bool>> blocks;
    for (const QString &id : std::as_const(institutionIds))
        blocks.push_back(orNothing("ACCESS", isBlocked(id, backend().currentUserId())));
    QSet<QString> blocking;
    for (qsizetype at = 0; at < institutionIds.size(); ++at) {
        if (co_await std::move(blocks[at]))
            blocking.insert(institutionIds[at]);
    }
    co_return std::move(blocking);
}

Task<AccessFacts> loadAccess(QStringList institutionIds)
{
    AccessFacts facts;
    // With nobody signed in there are no enrolments to ask for, and the facts stay empty.
    if (backend().currentUserId().isEmpty())
        co_return std::move(facts);
    auto open = loadMyLearningProducts();
    auto suspended = orNothing("ACCESS", loadMySuspendedInstitutions());
    auto courses = loadWays("course"), programs = loadWays("program"), careers = loadWays("career");
    QJsonArray bundles;
    try {
        bundles = co_await loadWays("bundle");
    } catch (const BackendError &error) {
        // Only a refusal is tolerated and kept in facts.missing; any other failure ends the whole
        // loading.
        if (!error.isRefusal())
            throw;
        facts.missing = std::current_exception(); // the rest is there all the same
    }
    // The order in which enrolments are taken also settles ties in isBetter(), where the first one
    // stays.
    take(facts, "program", co_await std::move(programs));
    take(facts, "career", co_await std::move(careers));
    take(facts, "course", co_await std::move(courses));
    co_await takeBundles(facts, bundles);
    facts.open = co_await std::move(open);
    facts.suspended = co_await std::move(suspended);

    for (const Enrolment &way : std::as_const(facts.enrolments)) {
        // Needs facts.open and facts.suspended, set just above. Blocks aren't known yet, so what
        // looks withdrawn may really be blocked by its institution, which is therefore asked too.
        if (accessBy(way, {.id = way.productId, .kind = way.kind}, facts).state == ProductAccess::Withdrawn)
            institutionIds.append(way.institutionId); // or all of it opens later
    }
    // Each of these gets its own copy of what it reads, so facts can be filled in below while they
    // run.
    auto openings = loadOpenings(facts.courses);
    auto locks = loadLocks(facts);
    auto blocking = loadBlocking(institutionIds);
    facts.openings = co_await std::move(openings);
    const Locks found = co_await std::move(locks);
    facts.unpassed = found.unpassed;
    facts.unreadable = found.unreadable;
    facts.blocking = co_await std::move(blocking);
    co_return std::move(facts);
}

Task<AccessFacts> loadAccessOf(QString userId)
{
    // For somebody else the facts on suspensions and blocks stay empty, so accessTo() never
    // reports those two states from them.
    AccessFacts facts;
    auto courses = loadWays("course", userId), programs = loadWays("program", userId);
    auto careers = loadWays("career", userId), bundles = loadWays("bundle", userId);
    take(facts, "course", co_await std::move(courses));
    take(facts, "program", co_await std::move(programs));
    take(facts, "career", co_await std::move(careers));
    co_await takeBundles(facts, co_await std::move(bundles));
    for (const Enrolment &way : std::as_const(facts.enrolments)) {
        const QString key = keyOf(way);
        // Stands in for the list of what the service opens: each enrolment is entered with all
        // that it holds. So isLetIn() agrees and isGone() finds no course withdrawn, and only
        // retired products count as such.
        facts.open.append({.id = key, .kind = way.kind, .courseIds = coursesOf(key, facts)});
    }
    auto locks = loadLocks(facts, userId);
    facts.openings = co_await loadOpenings(facts.courses);
    // Prerequisites that couldn't be read remain as unsure locks; the error itself isn't passed
    // on.
    facts.unpassed = (co_await std::move(locks)).unpassed;
    co_return std::move(facts);
}

#include "moc_productaccess.cpp"
