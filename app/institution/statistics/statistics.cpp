/*
 * Gathers the data for an institution's statistics and turns it into totals, rows and filter
 * choices. Courses come from a shared store, the rest from separate reads, and each arrival fills
 * its part of m_data and calls count. So the figures grow as answers come in, in whatever order.
 * Choosing a period touches only m_selected; apply copies it to m_applied, the filter that count
 * uses.
 */
#include "statistics.h"

#include "clock.h"
#include "coursesstore.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "names.h"
#include "usernames.h"

static QVariantList sortedChoices(QVariantList choices)
{
    std::ranges::sort(choices, nameComesBefore, [](const QVariant &choice) { return choice.toMap()["text"].toString(); });
    return choices;
}

StatisticsState::StatisticsState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &StatisticsState::followCourses);
    connect(&shared<InstitutionUsageStore>(), &InstitutionUsageStore::changed, this, &StatisticsState::count);
    connect(&shared<Today>(), &Today::changed, this, [this] { // the periods end today
        // Forgotten first, since reload skips what is already loaded.
        for (Reading *reading : {&m_studentsReading, &m_salesReading, &m_handInsReading, &m_questionsReading})
            reading->forget();
        reload();
    });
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
    // Data is captured by reference and written when the answer arrives, so callers must pass a
    // member that lives as long as this object.
    const auto load = [this](Reading &reading, auto start, auto &data) {
        if (reading.loaded || reading.busy)
            return;
        read(reading, start(m_institutionId), [this, &data](const auto &answer) {
            data = answer;
            count();
        });
    };
    load(m_studentsReading, loadStudentsData, m_data.students);
    load(m_salesReading, loadSales, m_data.sales);
    load(m_handInsReading, loadHandIns, m_data.handIns);
    load(m_questionsReading, loadAskedQuestions, m_data.questions);
    // Names have no loader above; a failed read of them is tried again through followCourses.
    if (!m_namesReading.failure().isEmpty())
        followCourses();
}

void StatisticsState::followCourses()
{
    m_data.courses = shared<CoursesStore>().all();
    m_data.courses.removeIf(
        [this](const Course &course) { return course.institutionId != m_institutionId || course.lifecycleState != "active"; });
    QSet<QString> instructors;
    for (const Course &course : std::as_const(m_data.courses))
        instructors.insert(instructorOf(course));
    // Courses without an instructor contribute an empty id, for which there is no name to find.
    instructors.remove({});
    // Read only when a name is missing. The answer replaces the whole map, so all ids are asked
    // for, not just the missing ones.
    if (!std::ranges::all_of(instructors, [this](const QString &id) { return m_data.names.contains(id); })) {
        read(m_namesReading, shared<UserNames>().fullNames(instructors.values()), [this](const QHash<QString, QString> &names) {
            m_data.names = names;
            count();
        });
    }
    // Counts at once with the names at hand; their arrival counts again.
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

void StatisticsState::count()
{
    const StatisticsFigures figures = countStatistics(m_data, m_applied, Clock::now());
    m_totals = figures.totals;
    // Without any filter, the usage store's student count takes precedence. The figure counted
    // here stays when that store has none.
    if (m_applied.isEverything())
        m_totals.activeStudents = shared<InstitutionUsageStore>().studentCount().value_or(m_totals.activeStudents);
    m_courseRows.set(figures.courses);
    m_gradeRows.set(figures.graded);
    m_instructorRows.set(figures.instructors);

    QVariantList courses, programs, instructors;
    QSet<QString> named;
    for (const Course &course : std::as_const(m_data.courses)) {
        courses.append(QVariantMap{{"text", course.name}, {"value", course.id}});
        const QString id = instructorOf(course);
        // An instructor of several courses is offered once, and one whose name isn't loaded yet
        // not at all.
        if (m_data.names.contains(id) && !named.contains(id))
            instructors.append(QVariantMap{{"text", m_data.names[id]}, {"value", id}});
        named.insert(id);
    }
    for (const ContainingProduct &product : std::as_const(m_data.students.products)) {
        if (product.kind == "program" && !product.retired && product.institutionId == m_institutionId)
            programs.append(QVariantMap{{"text", product.name}, {"value", product.id}});
    }
    // Sorted by the shown text, so the order of the courses in the store doesn't matter.
    m_courseChoices = sortedChoices(courses);
    m_programChoices = sortedChoices(programs);
    m_instructorChoices = sortedChoices(instructors);
    Q_EMIT changed();
}

#include "moc_statistics.cpp"
