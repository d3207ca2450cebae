#include "statistics.h"

#include "clock.h"
#include "coursesstore.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "usernames.h"

namespace {
struct Grades {
    double sum = 0;
    int count = 0;

    void add(double grade) { sum += grade, ++count; }
    void add(const Grades &others) { sum += others.sum, count += others.count; }
    QVariant average() const { return count > 0 ? QVariant(sum / count) : QVariant(); }
};

struct People {
    QSet<QString> all, active;
};

const QString &instructorOf(const Course &course)
{
    return course.assignedInstructorId.isEmpty() ? course.createdBy : course.assignedInstructorId;
}

QVariantList sortedChoices(QVariantList choices)
{
    std::ranges::sort(choices, nameComesBefore, [](const QVariant &choice) { return choice.toMap()["text"].toString(); });
    return choices;
}
}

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

StatisticsState::StatisticsState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &StatisticsState::followCourses);
    followCourses();
    reload();
}

const Reading &StatisticsState::courses() const
{
    return shared<CoursesStore>().reading();
}

void StatisticsState::reloadCourses()
{
    shared<CoursesStore>().reload();
}

void StatisticsState::reload()
{
    const auto load = [this](Reading &reading, auto start, auto &data) {
        if (reading.loaded || reading.busy)
            return;
        read(reading, start(m_institutionId), [this, &data](const auto &answer) {
            data = answer;
            count();
        });
    };
    load(m_studentsReading, loadStudentsData, m_students);
    load(m_salesReading, loadSales, m_sales);
    load(m_handInsReading, loadHandIns, m_handIns);
    load(m_questionsReading, loadAskedQuestions, m_questions);
    if (!m_namesReading.failure().isEmpty())
        followCourses();
}

void StatisticsState::followCourses()
{
    m_courses = shared<CoursesStore>().all();
    m_courses.removeIf(
        [this](const Course &course) { return course.institutionId != m_institutionId || course.lifecycleState != "active"; });
    QSet<QString> instructors;
    for (const Course &course : std::as_const(m_courses))
        instructors.insert(instructorOf(course));
    instructors.remove({});
    if (!std::ranges::all_of(instructors, [this](const QString &id) { return m_names.contains(id); })) {
        read(m_namesReading, shared<UserNames>().fullNames(instructors.values()), [this](const QHash<QString, QString> &names) {
            m_names = names;
            count();
        });
    }
    count();
}

void StatisticsState::choosePeriod(const QString &period, const QDate &from, const QDate &to)
{
    m_selected.period = period;
    m_selected.from = from;
    m_selected.to = to;
    Q_EMIT changed();
}

void StatisticsState::apply()
{
    m_applied = m_selected;
    count();
}

QList<Course> StatisticsState::wantedCourses() const
{
    const auto program = std::ranges::find(m_students.products, m_applied.content, &ContainingProduct::id);
    QList<Course> courses = m_courses;
    courses.removeIf([&](const Course &course) {
        const bool within = m_applied.content.isEmpty() || course.id == m_applied.content ||
            (program != m_students.products.end() && program->courseIds.contains(course.id));
        return !within || (!m_applied.instructorId.isEmpty() && instructorOf(course) != m_applied.instructorId);
    });
    return courses;
}

void StatisticsState::count()
{
    const TimeSpan span = timeSpanOf(m_applied, Clock::now());
    const QList<Course> courses = wantedCourses();
    QHash<QString, CourseFigures> figures;
    for (const Course &course : courses)
        figures[course.id] = {.id = course.id, .name = course.name};

    QHash<QString, QStringList> contents; // the wanted courses of each product
    for (const Course &course : courses)
        contents["course" + course.id] = {course.id};
    for (const ContainingProduct &product : std::as_const(m_students.products)) {
        for (const QString &course : product.courseIds) {
            if (figures.contains(course))
                contents[product.kind + product.id].append(course);
        }
    }

    QSet<QString> retired;
    for (const ContainingProduct &product : std::as_const(m_students.products)) {
        if (product.retired)
            retired.insert(product.kind + product.id);
    }

    People everybody;
    QHash<QString, People> students;
    for (const TakenAccess &access : std::as_const(m_students.accesses)) {
        for (const QString &course : contents.value(access.product)) {
            for (People *people : {&everybody, &students[course]}) {
                people->all.insert(access.userId);
                if (access.current && !retired.contains(access.product))
                    people->active.insert(access.userId);
            }
        }
    }
    m_activeStudents = int(everybody.active.size());
    m_formerStudents = int(everybody.all.size()) - m_activeStudents;
    m_saleCount = int(std::ranges::count_if(
        m_sales, [&](const SoldProduct &sale) { return contents.contains(sale.product) && span.holds(sale.at); }));

    QHash<QString, Grades> grades;
    m_handInCount = m_approvedCount = m_failedCount = 0;
    for (const HandIn &handIn : std::as_const(m_handIns)) {
        const auto course = figures.find(handIn.courseId);
        if (course == figures.end() || !span.holds(handIn.at))
            continue;
        ++m_handInCount;
        if (handIn.status == "approved")
            ++m_approvedCount, ++course->approved;
        else if (handIn.status == "failed")
            ++m_failedCount, ++course->failed;
        Grades &known = grades[handIn.courseId];
        if (handIn.grade)
            known.add(*handIn.grade);
    }

    QHash<QString, int> resolved;
    m_questionCount = m_resolvedCount = 0;
    for (const AskedQuestion &question : std::as_const(m_questions)) {
        if (!figures.contains(question.courseId) || !span.holds(question.at))
            continue;
        ++m_questionCount;
        if (question.isResolved)
            ++m_resolvedCount, ++resolved[question.courseId];
    }

    QList<CourseFigures> courseRows, gradeRows;
    QMap<QString, InstructorFigures> instructors;
    QHash<QString, QSet<QString>> taught;
    QHash<QString, Grades> given;
    for (const Course &course : courses) {
        CourseFigures &row = figures[course.id];
        row.students = int(students[course.id].all.size());
        row.active = int(students[course.id].active.size());
        row.average = grades.value(course.id).average();
        courseRows.append(row);
        if (grades.contains(course.id))
            gradeRows.append(row);

        const QString id = instructorOf(course);
        if (id.isEmpty())
            continue;
        InstructorFigures &instructor = instructors[id];
        instructor.id = id;
        instructor.name = m_names.value(id);
        ++instructor.courses;
        instructor.resolved += resolved.value(course.id);
        taught[id].unite(students[course.id].active);
        given[id].add(grades.value(course.id));
    }
    for (InstructorFigures &instructor : instructors) {
        instructor.students = int(taught[instructor.id].size());
        instructor.average = given[instructor.id].average();
    }
    const auto byName = [](auto rows) {
        std::ranges::sort(rows, nameComesBefore, [](const auto &row) { return row.name; });
        return rows;
    };
    m_courseRows.set(byName(courseRows));
    m_gradeRows.set(byName(gradeRows));
    m_instructorRows.set(byName(instructors.values()));

    QVariantList courseChoices, programChoices, instructorChoices;
    QSet<QString> named;
    for (const Course &course : std::as_const(m_courses)) {
        courseChoices.append(QVariantMap{{"text", course.name}, {"value", course.id}});
        const QString id = instructorOf(course);
        if (m_names.contains(id) && !named.contains(id))
            instructorChoices.append(QVariantMap{{"text", m_names[id]}, {"value", id}});
        named.insert(id);
    }
    for (const ContainingProduct &product : std::as_const(m_students.products)) {
        if (product.kind == "program" && !product.retired && product.institutionId == m_institutionId)
            programChoices.append(QVariantMap{{"text", product.name}, {"value", product.id}});
    }
    m_courseChoices = sortedChoices(courseChoices);
    m_programChoices = sortedChoices(programChoices);
    m_instructorChoices = sortedChoices(instructorChoices);
    Q_EMIT changed();
}

#include "moc_statistics.cpp"
