/*
 * Keeps the signed-in student's enrolments and splits them into the models of current items,
 * courses and products. load() fills two raw lists, one for the bundles and one for the rest, and
 * show() rebuilds all three models from both, adding what OwnAccess says about each item. A new
 * day or certain notifications trigger another load once there is something loaded, while follow()
 * only rebuilds. The same measuring of progress also serves loadOpenCourses(), which works without
 * the store.
 */
#include "studentlearning.h"

#include "allrows.h"
#include "clock.h"
#include "coursecompletion.h"
#include "coursesstore.h"
#include "fields.h"
#include "notificationsstore.h"
#include "ownaccess.h"
#include "productcontents.h"

QStringList LearningItem::facts() const
{
    return careerFacts(career);
}

/// Once it is known what they may do with it.
static Task<QList<Enrolment>> loadKind(QString userId, QString kind, QString columns)
{
    // Its result isn't used here. Waiting for it before returning means that show() has access
    // facts to ask for when these enrolments arrive.
    auto access = shared<OwnAccess>().get();
    QList<Enrolment> enrolments = co_await queryEnrolments({.kind = kind,
        .userId = userId,
        .statuses = {"approved", "suspended", "expired"},
        .productColumns = columns,
        .withInstitution = true});
    co_await std::move(access);
    co_return std::move(enrolments);
}

/// By course; of all courses when none is named.
static Task<QHash<QString, QSet<QString>>> loadCompletedSteps(QString userId, QStringList courseIds = {})
{
    QHash<QString, QSet<QString>> steps;
    TableQuery query =
        backend().from("step_progress").select("step_id, course_id").eq("user_id", userId).eq("status", "completed");
    if (!courseIds.isEmpty())
        query.in("course_id", courseIds);
    const QJsonArray rows = co_await allRows(query, {"step_id"});
    for (const QJsonValue &row : rows)
        steps[row["course_id"].toString()].insert(row["step_id"].toString());
    co_return steps;
}

/// With how far the student is in each.
static Task<QList<LearningItem>> measure(QList<Enrolment> enrolments, QHash<QString, QSet<QString>> completed)
{
    QList<LearningItem> items;
    QStringList finished;
    for (const Enrolment &enrolment : std::as_const(enrolments)) {
        LearningItem item{enrolment};
        item.progressPercent = progressPercent(item.chapters, completed.value(item.productId));
        item.contents = countContents(item.chapters);
        // The chapters are needed only for the two counts above, so this must come after them; the
        // kept items then don't carry the whole course content.
        item.chapters = {};
        items.append(item);
        // Only courses with every step done and at least one assignment are looked up, since
        // owesAssignments is meant for those alone.
        if (item.progressPercent == 100 && item.contents.assignments > 0)
            finished.append(item.productId);
    }
    for (const OwedAssignment &assignment : co_await loadOwedAssignments(finished)) {
        // Several owed assignments may belong to one course, so the flag is accumulated and a
        // later mismatch can't reset it.
        for (LearningItem &item : items)
            item.owesAssignments |= item.productId == assignment.courseId;
    }
    co_return items;
}

/// All but the bundles.
static Task<QList<LearningItem>> loadItems(QString userId)
{
    Task<QList<Enrolment>> programs = loadKind(userId, "program", "name, description, thumbnail_url, icon_url");
    Task<QList<Enrolment>> careers =
        loadKind(userId, "career", "name, description, academic_level, career_type, duration_value, duration_unit");
    Task<QList<Enrolment>> courses = loadKind(userId, "course", "name, description, thumbnail_url, icon_url, chapters");
    Task<QHash<QString, QSet<QString>>> steps = loadCompletedSteps(userId);

    QList<Enrolment> enrolments = co_await programs;
    enrolments += co_await careers;
    enrolments += co_await courses;
    const QHash<QString, QSet<QString>> completed = co_await steps;
    // A course enrolment that came back without a name is left out before measuring. Programs and
    // careers stay even when nameless.
    enrolments.removeIf([](const Enrolment &one) { return one.kind == "course" && one.productName.isEmpty(); });
    co_return co_await measure(enrolments, completed);
}

Task<QList<LearningItem>> loadOpenCourses(QStringList courseIds)
{
    // Must return before loadCompletedSteps(), which takes an empty list to mean all courses.
    if (courseIds.isEmpty())
        co_return {};
    Task<QHash<QString, QSet<QString>>> steps = loadCompletedSteps(backend().currentUserId(), courseIds);
    // Row rules hide the others.
    const QJsonArray rows =
        co_await backend().from("courses").select("id, name, thumbnail_url, icon_url, chapters").in("id", courseIds).rows();
    QList<Enrolment> courses;
    for (const QJsonValue &row : rows) {
        courses.append({.kind = "course",
            .productId = textOf(row["id"]),
            .productName = textOf(row["name"]),
            .thumbnailUrl = textOf(row["thumbnail_url"]),
            .iconUrl = textOf(row["icon_url"]),
            .chapters = row["chapters"].toArray()});
    }
    const QHash<QString, QSet<QString>> completed = co_await steps;
    co_return co_await measure(courses, completed);
}

StudentLearning::StudentLearning()
{
    const auto lookAgain = [this] {
        // Before the first successful load there is nothing to refresh, but listeners of
        // accessChanged are told either way.
        if (m_reading.loaded)
            reload();
        Q_EMIT accessChanged();
    };
    connect(&shared<Today>(), &Today::changed, this, lookAgain); // one has opened or ended
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [=](const Notification &notification) {
        static const QStringList changes{"order_paid", "access_expired", "access_restored", "access_start_changed",
            "access_extension_decided", "withdrawal_resolved"};
        if (changes.contains(notification.type))
            lookAgain();
    });
    connect(&shared<CoursesStore>(), &FlowOwner::changed, this, &StudentLearning::followTaught);
}

void StudentLearning::followTaught()
{
    const CoursesStore &courses = shared<CoursesStore>();
    // Forgetting the set makes the next complete one a new starting point instead of a change.
    if (!courses.ready())
        return m_taught.reset();
    QSet<QString> taught;
    for (const Course &course : courses.all()) {
        if (!course.institutionId.isEmpty() && CoursesStore::isMine(course))
            taught.insert(course.id);
    }
    // The first known set is only remembered. Going from nothing to {A} stays silent; going from
    // {A} to {A, B} emits accessChanged.
    const auto before = std::exchange(m_taught, taught);
    if (before && before != taught)
        Q_EMIT accessChanged();
}

Task<> StudentLearning::load()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        co_return stop();
    // Without the bundles the rest is there all the same.
    Task<> bundles = finished(read(m_bundlesReading, loadKind(userId, "bundle", "name, description, thumbnail_url, icon_url"),
        [this](const QList<Enrolment> &bundles) {
            m_bundles.clear();
            for (const Enrolment &bundle : bundles)
                m_bundles.append({bundle});
            show();
        }));
    // Both readings are under way by now and each calls show() on arrival, so whichever is first
    // appears without the other. Awaiting the bundles last makes load() end only when both have.
    co_await finished(read(m_reading, loadItems(userId), [this](const QList<LearningItem> &items) {
        m_items = items;
        show();
    }));
    co_await bundles;
}

// Fetches no enrolments: show() asks OwnAccess again for each stored item, which may move it in or
// out of the current ones.
void StudentLearning::follow()
{
    show();
    Q_EMIT changed();
}

void StudentLearning::show()
{
    QList<LearningItem> items = m_items + m_bundles;
    // The newest must come first, because the removal below keeps the first item of each product.
    // Enrolled in March and again in June, the student sees only June's entry.
    std::ranges::stable_sort(items, std::ranges::greater(), &LearningItem::enrolledAt);
    QSet<QString> shown;
    items.removeIf([&shown](const LearningItem &item) { // it was bought again
        const bool isSecond = shown.contains(item.productId);
        shown.insert(item.productId);
        return isSecond;
    });
    QList<LearningItem> current;
    QList<LearningItem> courses;
    QList<LearningItem> products;
    for (LearningItem &item : items) {
        item.access = shared<OwnAccess>().to({.id = item.productId, .kind = item.kind});
        // Ended items are left out of the current ones only; they still stand among the courses or
        // products.
        if (item.access.state != ProductAccess::Ended)
            current.append(item);
        (item.kind == "course" ? courses : products).append(item);
    }
    m_current.set(current);
    m_courses.set(courses);
    m_products.set(products);
}

QString StudentLearning::pictureOf(const QString &productId) const
{
    for (const auto &items : {m_courses.all(), m_products.all()}) {
        for (const LearningItem &item : items) {
            // Courses are searched before products, and the icon stands in when there is no
            // thumbnail.
            if (item.productId == productId)
                return item.thumbnailUrl.isEmpty() ? item.iconUrl : item.thumbnailUrl;
        }
    }
    return {};
}

LearningItem StudentLearning::findCourse(const QString &courseId) const
{
    for (const LearningItem &course : m_courses.all()) {
        if (course.productId == courseId)
            return course;
    }
    return {};
}

QString StudentLearning::institutionOf(const QString &courseId) const
{
    // A course held only through a product isn't among the items itself. Then the answer is
    // certain only if everything the student takes names one institution: A and A give A, A and B
    // give an empty string.
    if (const QString known = findCourse(courseId).institutionId; !known.isEmpty())
        return known;
    QSet<QString> institutions;
    for (const LearningItem &item : m_items + m_bundles)
        institutions.insert(item.institutionId);
    institutions.remove({});
    return institutions.size() == 1 ? *institutions.begin() : QString();
}

QVariantMap StudentLearning::counts() const
{
    QVariantMap counts;
    // Bundles are among the current items but get no entry in this map.
    for (const char *kind : {"course", "program", "career"})
        counts[kind] = int(std::ranges::count(m_current.all(), kind, &LearningItem::kind));
    return counts;
}

void StudentLearning::clear()
{
    m_reading.forget();
    m_bundlesReading.forget();
    m_items.clear();
    m_bundles.clear();
    // Rebuilding from the emptied lists empties the three models as well.
    show();
}

QString StudentLearning::sectionOf(const QString &kind)
{
    static const QHash<QString, QString> sections{
        {"program", "mf_programas"}, {"career", "mf_carreras"}, {"bundle", "mf_bundles"}};
    // Any kind without an entry, "course" included, leads to the courses section.
    return sections.value(kind, "mf_cursos");
}

#include "moc_studentlearning.cpp"
