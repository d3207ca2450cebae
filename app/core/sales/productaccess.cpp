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
    return kind + ':' + id;
}

QString keyOf(const Enrolment &way)
{
    return keyOf(way.kind, way.productId);
}

bool isOver(const Enrolment &way)
{
    return way.status == "expired" || (way.endsAt.isValid() && way.endsAt <= Clock::now());
}

QStringList coursesOf(const QString &key, const AccessFacts &facts)
{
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
    if (way.kind == product.kind)
        return way.productId == product.id;
    const QStringList courses = coursesOf(keyOf(way), facts);
    if (product.kind == "course")
        return courses.contains(product.id);
    const QStringList own = product.courseIds.isEmpty() ? coursesOf(keyOf(product.kind, product.id), facts) : product.courseIds;
    return product.kind == "program" && way.kind != "course" && !own.isEmpty() &&
        std::ranges::all_of(own, [&courses](const QString &id) { return courses.contains(id); });
}

/// The day on which the course opens, where that is later than its program or bundle.
QDateTime openingOf(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    return product.kind == "course" && way.kind != "course" ? facts.openings.value(product.id) : QDateTime();
}

/// One of the way's courses that was withdrawn, so that nobody passes it any more.
bool isGone(const QString &courseId, const Enrolment &way, const AccessFacts &facts)
{
    const auto open = std::ranges::find(facts.open, keyOf(way), &LearningProduct::id);
    return open != facts.open.end() && !open->courseIds.contains(courseId) && !facts.openings.contains(courseId) &&
        coursesOf(keyOf(way), facts).contains(courseId);
}

/// The course that comes first in a program or career. In a bundle each is open by itself.
std::optional<AccessFacts::Unpassed> lockOf(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    if (product.kind != "course" || (way.kind != "program" && way.kind != "career"))
        return {};
    std::optional<AccessFacts::Unpassed> lock;
    for (const AccessFacts::Course &course : facts.courses.value(keyOf(way))) {
        if (course.id != product.id)
            continue;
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
    if (product.kind == "course")
        return open != facts.open.end() && (way.kind == "course" || open->courseIds.contains(product.id));
    // There may be nothing in it yet.
    return open != facts.open.end() ||
        std::ranges::all_of(all, [&facts](const QString &id) { return facts.openings.contains(id); });
}

ProductAccess accessBy(const Enrolment &way, const StoreProduct &product, const AccessFacts &facts)
{
    ProductAccess access{.until = way.endsAt, .kind = way.kind, .productId = way.productId, .institution = way.institutionName};
    const auto suspension = std::ranges::find(facts.suspended, way.institutionId, &SuspendedInstitution::id);
    const bool isSuspended = suspension != facts.suspended.end();
    if (way.status != "approved" && way.status != "suspended" && way.status != "expired")
        return {};
    if (isOver(way)) {
        access.state = ProductAccess::Ended;
    } else if (facts.blocking.contains(way.institutionId)) {
        access.state = ProductAccess::Blocked;
    } else if (isSuspended && suspension->blocked) {
        access.state = ProductAccess::Suspended;
    } else if (way.status == "suspended") {
        access.state = ProductAccess::Paused;
    } else if (const QDateTime opening = std::max(way.startsAt, openingOf(way, product, facts)); opening > Clock::now()) {
        access.state = ProductAccess::Reserved;
        access.from = opening;
    } else if (const std::optional<AccessFacts::Unpassed> lock = lockOf(way, product, facts)) {
        access.state = ProductAccess::Locked;
        access.needs = lock->name;
        access.isUnsure = lock->isUnsure;
    } else if (!isLetIn(way, product, facts)) {
        access.state = ProductAccess::Withdrawn;
    } else {
        access.state = ProductAccess::Open;
        if (product.kind == "course") {
            access.kind = product.kind;
            access.productId = product.id;
        }
        if (isSuspended && suspension->accessUntil.isValid() && !(way.endsAt < suspension->accessUntil && way.endsAt.isValid()))
            access.until = suspension->lastMoment();
    }
    return access;
}

bool isBetter(const ProductAccess &one, const ProductAccess &other)
{
    if (one.state != other.state)
        return one.state > other.state;
    if (one.state == ProductAccess::Reserved)
        return one.from < other.from;
    return other.until.isValid() && (!one.until.isValid() || one.until > other.until);
}
}

ProductAccess accessTo(const StoreProduct &product, const AccessFacts &facts)
{
    ProductAccess best;
    for (const Enrolment &way : facts.enrolments) {
        if (!holds(way, product, facts))
            continue;
        const ProductAccess access = accessBy(way, product, facts);
        if (isBetter(access, best))
            best = access;
    }
    // Whoever has nothing there yet, or no more, gets nothing either.
    if (best.state <= ProductAccess::Ended) {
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
    QDateTime end;
    for (const Enrolment &own : facts.enrolments) {
        if (own.kind == product.kind && own.productId == product.id && (own.status == "approved" || own.status == "expired") &&
            own.endsAt.isValid() && (!end.isValid() || own.endsAt > end))
            end = own.endsAt;
    }
    return end;
}

QString ProductAccess::stateName() const
{
    static constexpr const char *names[]{
        "none", "ended", "withdrawn", "blocked", "suspended", "paused", "reserved", "locked", "open"};
    return names[state];
}

QString ProductAccess::text() const
{
    const QString whom = institution.isEmpty() || institution == "—" ? Texts::tr("La institución") : institution;
    switch (state) {
    case None:
        return {};
    case Ended:
        return until.isValid() ? Texts::tr("Tu acceso terminó el %1").arg(formatLocalDate(until))
                               : Texts::tr("Tu acceso terminó");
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
        return (
            isUnsure ? Texts::tr("No se pudo ver si ya aprobaste %1. Probá de nuevo.") : Texts::tr("Se abre cuando apruebes %1"))
            .arg(needs.isEmpty() ? Texts::tr("el curso anterior") : needs);
    case Open:
        return until.isValid() ? Texts::tr("Disponible hasta el %1").arg(formatLocalDate(until)) : Texts::tr("Sin fecha de fin");
    }
    return {};
}

static Task<QList<Enrolment>> loadEnrolments(QString kind, QString userId = backend().currentUserId())
{
    const QString columns = "id, organization_id, status, starts_at, ends_at, enrolled_at, organizations(name), " + kind + "_id";
    auto own = backend().from(kind + "_enrollments").select(columns).eq("user_id", userId);
    QList<Enrolment> enrolments;
    for (const QJsonValue &row : co_await own.rows())
        enrolments.append(parseEnrolment(kind, row.toObject()));
    co_return std::move(enrolments);
}

/// In their order. Whoever takes all that an institution has takes thousands.
static Task<QList<QJsonValue>> loadLinks(QString table, QString owner, QStringList ids, QString columns, QStringList key)
{
    QList<QJsonValue> links;
    const auto query = backend().from(table).select(owner + ", sort_order, " + columns);
    for (const QJsonValue &link : co_await allRowsWith(query, owner, ids, key))
        links.append(link);
    std::ranges::stable_sort(links, {}, [](const QJsonValue &link) { return link["sort_order"].toInt(); });
    co_return std::move(links);
}

/// The courses of what they take.
static Task<> loadCourses(AccessFacts &facts)
{
    QHash<QString, QStringList> taken;
    for (const Enrolment &way : std::as_const(facts.enrolments))
        taken[way.kind].append(way.productId);
    auto careers = loadLinks("career_programs", "career_id", taken["career"], "program_id", {"career_id", "program_id"});
    const auto items = co_await loadLinks("bundle_items", "bundle_id", taken["bundle"], "id, course_id, program_id", {"id"});
    const auto careerPrograms = co_await std::move(careers);
    QStringList programs = taken["program"];
    for (const QList<QJsonValue> &links : {items, careerPrograms}) {
        for (const QJsonValue &link : links)
            programs.append(textOf(link["program_id"]));
    }
    programs.removeAll({});
    programs.removeDuplicates();
    const auto rows = co_await loadLinks(
        "program_courses", "program_id", programs, "course_id, prerequisite_course_id", {"program_id", "course_id"});
    for (const QJsonValue &row : rows)
        facts.courses[keyOf("program", textOf(row["program_id"]))].append(
            {textOf(row["course_id"]), textOf(row["prerequisite_course_id"])});
    for (const QJsonValue &link : careerPrograms)
        facts.courses[keyOf("career", textOf(link["career_id"]))] +=
            facts.courses.value(keyOf("program", textOf(link["program_id"])));
    for (const QJsonValue &item : items) {
        const QString course = textOf(item["course_id"]);
        facts.courses[keyOf("bundle", textOf(item["bundle_id"]))] += course.isEmpty()
            ? facts.courses.value(keyOf("program", textOf(item["program_id"])))
            : QList{AccessFacts::Course{course, {}}};
    }
}

static Task<> loadOpenings(AccessFacts &facts)
{
    QSet<QString> ids;
    for (const QList<AccessFacts::Course> &courses : std::as_const(facts.courses)) {
        for (const AccessFacts::Course &course : courses)
            ids.insert(course.id);
    }
    std::vector<std::pair<QString, Task<ReleaseInfo>>> releases; // they go out together
    for (const QString &id : std::as_const(ids))
        releases.emplace_back(id, orNothing("ACCESS", shared<ReleaseInfoCache>().get("course", id)));
    for (auto &[id, reading] : releases) {
        if (const ReleaseInfo release = co_await std::move(reading); release.isPending())
            facts.openings[id] = release.accessFrom;
    }
}

/// The courses that lock others, where nothing else opens these.
static Task<> loadLocks(AccessFacts &facts)
{
    const auto locks = [](const Enrolment &way) { return way.kind == "program" || way.kind == "career"; };
    AccessFacts others = facts;
    others.enrolments.removeIf(locks);
    QStringList needed;
    for (const Enrolment &way : std::as_const(facts.enrolments)) {
        if (!locks(way) || way.status != "approved" || isOver(way))
            continue;
        for (const AccessFacts::Course &course : facts.courses.value(keyOf(way))) {
            if (!course.needsId.isEmpty() && !needed.contains(course.needsId) &&
                !accessTo({.id = course.id, .kind = "course"}, others).isOpen())
                needed.append(course.needsId);
        }
    }
    std::vector<Task<std::optional<CourseCompletion>>> completions;
    for (const QString &id : std::as_const(needed))
        completions.push_back(loadCourseCompletion(id));
    for (qsizetype at = 0; at < needed.size(); ++at) {
        std::optional<CourseCompletion> completion;
        bool isUnsure = false;
        try {
            completion = co_await std::move(completions[at]);
        } catch (const std::exception &) {
            facts.unreadable = std::current_exception();
            isUnsure = true;
        }
        if (!completion || completion->state != "aprobado")
            facts.unpassed[needed[at]].isUnsure = isUnsure;
    }
    if (facts.unpassed.isEmpty())
        co_return;
    const QHash<QString, QJsonObject> cards = co_await orNothing("ACCESS", loadCourseCards(facts.unpassed.keys()));
    for (auto course = facts.unpassed.begin(); course != facts.unpassed.end(); ++course)
        course->name = textOf(cards.value(course.key())["name"]);
}

Task<bool> isBlocked(QString institutionId, QString userId)
{
    const QJsonObject who{{"p_org", institutionId}, {"p_user", userId}};
    co_return (co_await backend().call("org_student_status", who))["restriction"].isObject();
}

Task<AccessFacts> loadAccess(QStringList institutionIds)
{
    AccessFacts facts;
    if (backend().currentUserId().isEmpty())
        co_return std::move(facts);
    auto open = loadMyLearningProducts();
    auto suspended = orNothing("ACCESS", loadMySuspendedInstitutions());
    auto courses = loadEnrolments("course"), programs = loadEnrolments("program"), careers = loadEnrolments("career");
    try {
        facts.enrolments = co_await loadEnrolments("bundle");
    } catch (const BackendError &error) {
        if (!error.isRefusal())
            throw;
        facts.missing = std::current_exception(); // the rest is there all the same
    }
    facts.enrolments += co_await std::move(programs);
    facts.enrolments += co_await std::move(careers);
    facts.enrolments += co_await std::move(courses);
    facts.open = co_await std::move(open);
    facts.suspended = co_await std::move(suspended);
    co_await loadCourses(facts);
    co_await loadOpenings(facts);
    co_await loadLocks(facts);

    for (const Enrolment &way : std::as_const(facts.enrolments)) {
        if (accessBy(way, {.id = way.productId, .kind = way.kind}, facts).state == ProductAccess::Withdrawn)
            institutionIds.append(way.institutionId);
    }
    institutionIds.removeAll({});
    institutionIds.removeDuplicates();
    std::vector<Task<bool>> blocks;
    for (const QString &id : std::as_const(institutionIds))
        blocks.push_back(orNothing("ACCESS", isBlocked(id, backend().currentUserId())));
    for (qsizetype at = 0; at < institutionIds.size(); ++at) {
        if (co_await std::move(blocks[at]))
            facts.blocking.insert(institutionIds[at]);
    }
    co_return std::move(facts);
}

Task<AccessFacts> loadAccessOf(QString userId)
{
    AccessFacts facts;
    auto courses = loadEnrolments("course", userId), programs = loadEnrolments("program", userId);
    auto careers = loadEnrolments("career", userId), bundles = loadEnrolments("bundle", userId);
    for (auto *reading : {&courses, &programs, &careers, &bundles})
        facts.enrolments += co_await std::move(*reading);
    co_await loadCourses(facts);
    co_await loadOpenings(facts);
    for (const Enrolment &way : std::as_const(facts.enrolments)) {
        const QString key = keyOf(way);
        facts.open.append({.id = key, .kind = way.kind, .courseIds = coursesOf(key, facts)});
    }
    co_return std::move(facts);
}

#include "moc_productaccess.cpp"
