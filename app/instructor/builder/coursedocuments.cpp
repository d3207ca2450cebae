/*
 * Keeps one document per course id together with the number of screens that hold it. open() raises
 * that number and close() lowers it; at zero, saveAndForget() stays with the document until it has
 * nothing unsaved, and then deletes it. Courses left unsaved by an earlier run go the same way, as
 * goOn() opens and closes them once the course list has loaded.
 */
#include "coursedocument.h"
#include "coursesstore.h"
#include "homeshell.h"
#include "nextsignal.h"
#include "snackbars.h"
#include "unsavedcourse.h"

using namespace std::chrono_literals;

CourseDocuments::CourseDocuments()
{
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &CourseDocuments::goOn);
    // The store may have loaded before this object existed, and then no signal would tell of it.
    goOn();
}

void CourseDocuments::goOn()
{
    const CoursesStore &courses = shared<CoursesStore>();
    // m_userId lets this pass once for a person, until clear() empties it.
    if (!courses.reading().loaded || courses.userId() == m_userId)
        return;
    m_userId = courses.userId();
    const QStringList unsaved = unsavedCoursesOf(m_userId);
    for (const QString &courseId : unsaved) {
        if (!courses.find(courseId))
            continue;
        // Without a screen the count goes from 0 to 1 and back to 0, which starts saveAndForget().
        // If a screen already has the course, it goes 1, 2, 1 and nothing more starts.
        open(courseId);
        close(courseId);
    }
}

CourseDocument *CourseDocuments::open(const QString &courseId)
{
    Entry &entry = m_entries[courseId];
    if (!entry.document)
        entry.document = new CourseDocument(courseId, this);
    ++entry.screens;
    entry.document->reload();
    return entry.document;
}

// Counts as a screen through open(), so whoever gets a document has to close() it. Before
// returning null it has closed it already.
Task<CourseDocument *> CourseDocuments::reach(QString courseId)
{
    const CoursesStore &courses = shared<CoursesStore>();
    const QPointer<CourseDocument> document = open(courseId);
    while (document && !document->reading().loaded) {
        // A reading that failed may just mean there is no connection. The course counts as gone
        // when the loaded list doesn't have it either.
        if (!document->reading().busy && courses.reading().loaded && !courses.find(courseId)) {
            close(courseId);
            co_return nullptr;
        }
        co_await whileShown(nextSignal(document.get(), &CourseDocument::rested, 1min));
    }
    if (!document)
        throw FlowEnded{}; // signed out
    co_return document.get();
}

void CourseDocuments::close(const QString &courseId)
{
    const auto entry = m_entries.find(courseId);
    if (entry != m_entries.end() && --entry->screens == 0)
        runDetached(saveAndForget(courseId));
}

Task<bool> CourseDocuments::save(QString courseId)
{
    const QPointer<CourseDocument> document = m_entries.value(courseId).document;
    if (document)
        co_await whileShown(document->save());
    // A course that isn't open has nothing to save here, which counts as success.
    co_return !document || !document->isUnsaved();
}

static void tellOfContest(const Course &course)
{
    snackBars().show({.text = CourseDocument::tr(
                          "Lo último que cambiaste en «%1» también cambió en otro lugar. Abrilo para elegir qué versión queda.")
                          .arg(course.name),
        .actionText = CourseDocument::tr("Abrir"),
        .action =
            [course] {
                shared<HomeShell>().open("course_builder",
                    {{"courseId", course.id}, {"courseName", course.name}, {"institutionName", course.institutionName}});
            },
        .duration = 15s});
}

Task<> CourseDocuments::saveAndForget(QString courseId)
{
    // The document tries again by itself what can't be saved now.
    co_await whileShown(m_entries[courseId].document->save());
    bool told = false;
    // Looked up again after each wait: open() may have given the document a screen meanwhile, or
    // clear() may have emptied the entries.
    while (m_entries.contains(courseId) && m_entries[courseId].screens == 0) {
        CourseDocument *document = m_entries[courseId].document;
        if (!document->isUnsaved()) {
            // Leaves the entries before it is deleted, so that an open() right after makes a new
            // document.
            m_entries.remove(courseId);
            document->deleteLater();
            co_return;
        }
        if (!told && document->reading().loaded && !document->contestedTitle().isEmpty()) {
            told = true;
            tellOfContest(document->course());
        }
        co_await whileShown(nextSignal(document, &CourseDocument::rested, 1min));
    }
}

Task<> CourseDocuments::finishWriting()
{
    const auto documents = findChildren<CourseDocument *>(Qt::FindDirectChildrenOnly);
    for (CourseDocument *document : documents) {
        document->saveNow();
        document->keep(); // the computer may not wait for the answer
    }
    // Waits for the saves to end, whether or not they succeeded.
    co_await waitShortly(
        [this] { return std::ranges::none_of(m_entries, [](const Entry &entry) { return entry.document->saving().busy; }); });
}

QStringList CourseDocuments::namesOf(bool (CourseDocument::*are)() const) const
{
    QStringList names;
    for (const auto [courseId, entry] : m_entries.asKeyValueRange()) {
        if ((entry.document->*are)())
            names.append(shared<CoursesStore>().find(courseId).value_or(entry.document->course()).name);
    }
    return names;
}

void CourseDocuments::clear()
{
    for (const Entry &entry : std::as_const(m_entries)) {
        // Has to come before the deletion, which would lose what isn't saved yet.
        entry.document->keep();
        entry.document->deleteLater();
    }
    m_entries.clear();
    m_userId.clear();
}
