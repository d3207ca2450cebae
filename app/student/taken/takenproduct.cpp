/*
 * Loads the courses of a program, career or bundle as one flat list of rows and adds access and
 * progress to each. loadCourses() builds the rows by kind, then sets the access, then lets
 * measure() fill in how far the student is. TakenProduct decides when that happens: programs and
 * careers load at the start, a bundle only while it is open. Whether it is open is kept in the
 * preferences under key().
 */
#include "takenproduct.h"

#include "backendclient.h"
#include "ownaccess.h"
#include "preferences.h"
#include "studentlearning.h"

#include <list>

static TakenCourse takenCourse(const ProductItem &item, const QString &program, int position)
{
    // The program's name in front keeps the row ids apart when a career has the same course in two
    // programs.
    return {.id = program + item.id,
        .courseId = item.id,
        .name = item.title,
        .imageUrl = item.imageUrl,
        .program = program,
        .position = position};
}

static QList<TakenCourse> coursesOf(const ProductContents &program, const QString &name)
{
    QList<TakenCourse> courses;
    for (const ProductItem &item : program.items)
        courses.append(takenCourse(item, name, int(courses.size()) + 1));
    return courses;
}

/// Adds how far the student is in each course.
static Task<> measure(QList<TakenCourse> &courses)
{
    // Rows that stand for an empty program have no course id and aren't asked for, and a course in
    // two programs is asked for once.
    QStringList ids;
    for (const TakenCourse &course : std::as_const(courses))
        ids.append(course.courseId);
    ids.removeAll({});
    ids.removeDuplicates();
    const QList<LearningItem> measured = co_await loadOpenCourses(ids);
    QSet<QString> unfinished;
    for (TakenCourse &course : courses) {
        const auto known = std::ranges::find(measured, course.courseId, &LearningItem::productId);
        if (known != measured.end()) {
            course.progressPercent = known->progressPercent;
            // A course at 100 percent that still owes assignments isn't done.
            course.isDone = known->progressPercent == 100 && !known->owesAssignments;
            if (course.imageUrl.isEmpty()) // of a bundle's program
                course.imageUrl = known->thumbnailUrl;
        }
        // A course without a measurement stays undone and so keeps its whole program unfinished.
        if (!course.isDone)
            unfinished.insert(course.program);
    }
    // Needs a second pass, as the last course of a program can still make it unfinished.
    for (TakenCourse &course : courses)
        course.isProgramDone = !unfinished.contains(course.program);
}

struct TakenCourses {
    QList<TakenCourse> courses;
    std::exception_ptr failure; ///< of what comes before some of them, which are locked then
};

// Kind and id are taken by value, because the coroutine uses them after it was suspended, when a
// caller's strings could be gone.
static Task<TakenCourses> loadCourses(QString kind, QString id)
{
    auto access = shared<OwnAccess>().get();
    const ProductContents contents = co_await loadProductContents(kind, id, ContentsFor::Students);
    QList<TakenCourse> courses;
    if (kind == "program") {
        courses = coursesOf(contents, {});
    } else if (kind == "career") {
        // Holds one task for each program. Both loops go through the items in the same order, so
        // the front is the task of the program at hand.
        std::list<Task<ProductContents>> programs;
        for (const ProductItem &program : contents.items)
            programs.push_back(loadProductContents("program", program.id, ContentsFor::Students));
        for (const ProductItem &program : contents.items) {
            const QList<TakenCourse> its = coursesOf(co_await std::move(programs.front()), program.title);
            // A program without courses still gets one row, with an empty courseId, so that it
            // stays visible.
            courses += its.isEmpty() ? QList<TakenCourse>{{.id = program.id, .program = program.title, .position = 1}} : its;
            programs.pop_front();
        }
    } else {
        for (const ProductItem &item : contents.items) {
            if (item.kind == "course") {
                // Here the course is productId, while id only names the row. It belongs to no
                // program and keeps position 0.
                courses.append({.id = item.id, .courseId = item.productId, .name = item.title, .imageUrl = item.imageUrl});
                continue;
            }
            if (item.courses.isEmpty())
                courses.append({.id = item.id, .program = item.title, .position = 1});
            for (int i = 0; i < item.courses.size(); ++i) {
                const IncludedCourse &course = item.courses[i];
                courses.append({.id = item.id + course.id,
                    .courseId = course.id,
                    .name = course.name,
                    .imageUrl = course.imageUrl,
                    .program = item.title,
                    .position = i + 1,
                    .needs = course.prerequisite});
            }
        }
    }

    const AccessFacts facts = co_await std::move(access);
    for (TakenCourse &course : courses)
        course.access = accessTo({.id = course.courseId, .kind = "course"}, facts);
    co_await measure(courses);
    // The failure travels beside the courses instead of being thrown here, which would lose them.
    co_return TakenCourses{courses, facts.unreadable};
}

TakenProduct::TakenProduct()
{
    // Before the first load there is nothing outdated to replace.
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, [this] {
        if (m_reading.loaded)
            refresh();
    });
}

QString TakenProduct::key() const
{
    const QString user = backend().currentUserId();
    // For a bundle 7 with nobody signed in this gives "mf_bundle_open:-:7".
    return QString("mf_%1_open:%2:%3").arg(m_kind, user.isEmpty() ? "-" : user, m_productId);
}

void TakenProduct::start(bool open)
{
    // The argument can only open it; false leaves the choice to the stored preference. Nothing is
    // stored here.
    m_open = open || preferences().get<bool>(key());
    if (isWanted())
        reload();
    Q_EMIT changed();
}

void TakenProduct::setOpen(bool open)
{
    m_open = open;
    preferences().set(key(), open);
    // Opening again neither repeats a finished load nor starts a second one beside a running one.
    if (open && !m_reading.loaded && !m_reading.busy)
        reload();
    Q_EMIT changed();
}

void TakenProduct::reload()
{
    // The rethrow comes last, so the courses are in the model and marked as loaded before read()
    // gets the failure.
    read(m_reading, loadCourses(m_kind, m_productId), [this](const TakenCourses &taken) {
        m_courses.set(taken.courses);
        m_reading.loaded = true;
        if (taken.failure)
            std::rethrow_exception(taken.failure);
    });
}

void TakenProduct::refresh()
{
    if (isWanted())
        return reload();
    // A closed bundle isn't read now; forgetting the reading lets setOpen() load it later.
    m_reading.forget();
    Q_EMIT changed();
}

int TakenProduct::progressPercent() const
{
    int sum = 0;
    int count = 0;
    for (const TakenCourse &course : m_courses.all()) {
        if (course.courseId.isEmpty())
            continue;
        // One course of unknown progress makes the whole unknown, except a reserved one, which
        // counts as 0. So 100, 50 and a reserved course give 150 / 3 = 50.
        if (!course.progressPercent && course.access.state != ProductAccess::Reserved)
            return -1;
        sum += course.progressPercent.value_or(0);
        ++count;
    }
    return count == 0 ? -1 : sum / count;
}

TakenCourse TakenProduct::next() const
{
    const QList<TakenCourse> &courses = m_courses.all();
    const auto next = std::ranges::find_if(courses,
        [](const TakenCourse &course) { return !course.courseId.isEmpty() && course.access.isOpen() && !course.isDone; });
    // With nothing left to go on with it is the first row, or an empty TakenCourse when there are
    // no rows.
    return next == courses.end() ? courses.value(0) : *next;
}

#include "moc_takenproduct.cpp"
