/*
 * Counts the figures of an institution from rows that are already loaded, without asking the
 * backend or the clock. The filter first gives a time span and a list of courses; products are
 * then mapped to those of their courses that were chosen, and accesses to people through that map.
 * One pass over the courses fills the rows, the totals and the sums by instructor together, so the
 * three agree. The time span limits sales, hand-ins and questions, but not students, who are
 * counted as they stand now.
 */
#include "statisticsfigures.h"

#include "names.h"

namespace {
// Sets, because one student may reach a course through several products and still counts once.
// Whoever is in `active` is in `all` too.
struct People {
    QSet<QString> all, active;
};

/// What an instructor's courses have together.
struct Taught {
    int courses = 0, resolved = 0;
    QSet<QString> students;
    QList<HandIn> handIns;
};

QList<Course> chosenCourses(const StatisticsData &data, const StatisticsFilter &filter)
{
    // The filter doesn't say whether its id is a course's or a product's, so both are tried. For a
    // product the courses in it are kept.
    const auto program = std::ranges::find(data.students.products, filter.content, &ContainingProduct::id);
    QList<Course> courses = data.courses;
    courses.removeIf([&](const Course &course) {
        const bool within = filter.content.isEmpty() || course.id == filter.content ||
            (program != data.students.products.end() && program->courseIds.contains(course.id));
        return !within || (!filter.instructorId.isEmpty() && instructorOf(course) != filter.instructorId);
    });
    return courses;
}

/// The courses of each product, as far as they are among these.
QHash<QString, QStringList> contentsOf(const QList<ContainingProduct> &products, const QList<Course> &courses)
{
    QHash<QString, QStringList> contents;
    // These keys also tell the loop below which courses were chosen. With only A chosen, a bundle
    // X of A and B gives "courseA" and "bundleX", both with A alone. A product without a chosen
    // course gets no key, which later keeps its sales out.
    for (const Course &course : courses)
        contents["course" + course.id] = {course.id};
    for (const ContainingProduct &product : products) {
        for (const QString &course : product.courseIds) {
            if (contents.contains("course" + course))
                contents[product.kind + product.id].append(course);
        }
    }
    return contents;
}

/// By course, and all of them under an empty id: with `everybody` also who only took what isn't taught any more.
QHash<QString, People> peopleOf(const StudentsData &students, const QHash<QString, QStringList> &contents, bool everybody)
{
    // An access to a retired product still counts its owner among a course's students, but not
    // among the active ones.
    QSet<QString> retired;
    for (const ContainingProduct &product : students.products) {
        if (product.retired)
            retired.insert(product.kind + product.id);
    }
    QHash<QString, People> people;
    for (const TakenAccess &access : students.accesses) {
        if (everybody) {
            people[{}].all.insert(access.userId);
            if (access.current)
                people[{}].active.insert(access.userId);
        }
        for (const QString &course : contents.value(access.product)) {
            // The empty id gathers the students of all chosen courses, where somebody with three
            // of them is still one person.
            for (const QString &group : {course, QString()}) {
                people[group].all.insert(access.userId);
                if (access.current && !retired.contains(access.product))
                    people[group].active.insert(access.userId);
            }
        }
    }
    return people;
}

// Entries without a valid time are kept in every span, because TimeSpan::holds() lets them pass.
template <class T> QHash<QString, QList<T>> byCourse(const QList<T> &all, const TimeSpan &span)
{
    QHash<QString, QList<T>> sorted;
    for (const T &one : all) {
        if (span.holds(one.at))
            sorted[one.courseId].append(one);
    }
    return sorted;
}

// Hand-ins without a grade are left out of both sum and count: 8, none and 6 give 14 / 2 = 7.
// Without any grade the result is a null QVariant, not 0.
QVariant averageGrade(const QList<HandIn> &handIns)
{
    double sum = 0;
    int count = 0;
    for (const HandIn &handIn : handIns) {
        if (handIn.grade)
            sum += *handIn.grade, ++count;
    }
    return count > 0 ? QVariant(sum / count) : QVariant();
}

template <class T> void sortByName(QList<T> &rows)
{
    std::ranges::sort(rows, nameComesBefore, &T::name);
}
}

// The reference points into the course, which has to live as long as it is used.
const QString &instructorOf(const Course &course)
{
    return course.assignedInstructorId.isEmpty() ? course.createdBy : course.assignedInstructorId;
}

// "week" goes back seven days to the same time of day, while "month" and "year" start at midnight:
// on 15 March at 10:00 they begin on 8 March at 10:00, on 15 February at 0:00 and on 15 March of
// the year before at 0:00. Any other period is read as custom: without dates it is the last 30
// days, and with only an end it has no beginning.
TimeSpan timeSpanOf(const StatisticsFilter &filter, const QDateTime &now)
{
    const QDate today = now.date();
    if (filter.period == "today")
        return {today.startOfDay(), now};
    if (filter.period == "week")
        return {now.addDays(-7), now};
    if (filter.period == "month")
        return {today.addMonths(-1).startOfDay(), now};
    if (filter.period == "year")
        return {today.addYears(-1).startOfDay(), now};
    if (!filter.from.isValid() && !filter.to.isValid())
        return {now.addDays(-30), now};
    return {filter.from.isValid() ? filter.from.startOfDay() : QDateTime(), filter.to.isValid() ? filter.to.endOfDay() : now};
}

StatisticsFigures countStatistics(const StatisticsData &data, const StatisticsFilter &filter, const QDateTime &now)
{
    const TimeSpan span = timeSpanOf(filter, now);
    const QList<Course> courses = chosenCourses(data, filter);
    const auto contents = contentsOf(data.students.products, courses);
    const auto people = peopleOf(data.students, contents, filter.isEverything());
    const auto handIns = byCourse(data.handIns, span);
    const auto questions = byCourse(data.questions, span);

    StatisticsFigures figures;
    StatisticsTotals &totals = figures.totals;
    totals.activeStudents = int(people[{}].active.size());
    // Can't fall below 0, since each active student was also put among all.
    totals.formerStudents = int(people[{}].all.size()) - totals.activeStudents;
    totals.sales = int(std::ranges::count_if(
        data.sales, [&](const SoldProduct &sale) { return contents.contains(sale.product) && span.holds(sale.at); }));

    QMap<QString, Taught> taught; // by instructor
    for (const Course &course : courses) {
        // The hashes are const, so a course without entries gives an empty value here and no new
        // key.
        const People students = people[course.id];
        const QList<HandIn> handedIn = handIns[course.id];
        const QList<AskedQuestion> asked = questions[course.id];
        const CourseFigures row{.id = course.id,
            .name = course.name,
            .students = int(students.all.size()),
            .active = int(students.active.size()),
            .average = averageGrade(handedIn),
            .approved = int(std::ranges::count(handedIn, "approved", &HandIn::status)),
            .failed = int(std::ranges::count(handedIn, "failed", &HandIn::status))};
        const int resolved = int(std::ranges::count(asked, true, &AskedQuestion::isResolved));
        figures.courses.append(row);
        // A hand-in is enough to be listed here, even when it has no grade yet and the average is
        // null.
        if (!handedIn.isEmpty())
            figures.graded.append(row);
        totals.handIns += int(handedIn.size());
        totals.approved += row.approved;
        totals.failed += row.failed;
        totals.questions += int(asked.size());
        totals.resolved += resolved;

        Taught &theirs = taught[instructorOf(course)];
        ++theirs.courses;
        theirs.resolved += resolved;
        theirs.students.unite(students.active);
        // The hand-ins are pooled rather than the courses' averages: 10 and 10 in one course and 4
        // in another make 24 / 3 = 8, not the 7 between 10 and 4.
        theirs.handIns += handedIn;
    }
    // Courses without an instructor or a creator were gathered under the empty id. They stay in
    // the totals but are nobody's row.
    taught.remove({});
    for (const auto &[id, theirs] : taught.asKeyValueRange()) {
        figures.instructors.append({.id = id,
            .name = data.names.value(id),
            .courses = theirs.courses,
            .students = int(theirs.students.size()),
            .average = averageGrade(theirs.handIns),
            .resolved = theirs.resolved});
    }
    sortByName(figures.courses);
    sortByName(figures.graded);
    sortByName(figures.instructors);
    return figures;
}

#include "moc_statisticsfigures.cpp"
