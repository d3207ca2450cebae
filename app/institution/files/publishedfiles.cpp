/*
 * Builds two lists: the institution's products with their published courses, and the files of one
 * chosen course. show() rebuilds the first from the shared course store, the products read here
 * and the set of open lines, and so runs again when one of these changes. choose() sets the
 * course, and reloadFiles() fills the second list through parsePublishedFiles().
 */
#include "publishedfiles.h"

#include "allrows.h"
#include "backendclient.h"
#include "coursesstore.h"
#include "dates.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "preferences.h"

static const QString openKey = "recursos_inst_formatos_abiertos";

static Task<QList<PublishedFile>> loadPublishedFiles(QString courseId)
{
    co_return parsePublishedFiles(co_await allRows(Pages("course_resources_overview", {{"p_course", courseId}})));
}

QList<PublishedFile> parsePublishedFiles(const QJsonArray &rows)
{
    QList<PublishedFile> files;
    // One pass over the rows per part puts the parts in this order, while files within a part keep
    // the order of the rows.
    for (const char *part : {"used", "waiting", "forum"}) {
        const qsizetype first = files.size();
        for (const QJsonValue &row : rows) {
            // The forum is asked first: a row of kind "forum" belongs there even if it is in use.
            if (QLatin1String(part) != (row["kind"] == "forum" ? "forum" : row["in_use"].toBool() ? "used" : "waiting"))
                continue;
            PublishedFile file{.id = textOf(row["file_id"]),
                .file = parseStoredFile(row.toObject()),
                .part = part,
                .date = formatLocalDate(parseTimestamp(row["created_at"])),
                .author = textOf(row["author"]),
                .place = textOf(row["place"])};
            file.file.id = file.id;
            files.append(file);
        }
        // Only the first file of a part carries the count. With two used files, none waiting and
        // one from the forum, the counts are 2, 0, 1. The check also keeps an empty part from
        // reaching past the end.
        if (files.size() > first)
            files[first].partCount = int(files.size() - first);
    }
    return files;
}

PublishedFilesState::PublishedFilesState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    const QStringList open = preferences().get<QStringList>(openKey);
    m_open = {open.begin(), open.end()};
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &PublishedFilesState::show);
    reloadProducts();
    // Shows what the store already holds, without waiting for its next change.
    show();
}

const Reading &PublishedFilesState::courses() const
{
    return shared<CoursesStore>().reading();
}

void PublishedFilesState::reloadCourses()
{
    shared<CoursesStore>().reload();
}

void PublishedFilesState::reloadProducts()
{
    read(m_productsReading, loadContainingProducts(), [this](const QList<ContainingProduct> &products) {
        m_products = products;
        show();
    });
}

void PublishedFilesState::show()
{
    QList<Course> courses = shared<CoursesStore>().catalogOf(m_institutionId);
    // Removed before the products are formed, so m_hasCourses also speaks of published courses
    // alone.
    courses.removeIf([](const Course &course) { return !course.isPublished; });
    QHash<QString, Course> byId;
    for (const Course &course : std::as_const(courses))
        byId[course.id] = course;

    QList<CatalogueLine> lines;
    for (const SaleFormat &format : saleFormats(courses, m_products)) {
        const bool open = m_open.contains(format.key);
        lines.append({.id = format.key,
            .kind = format.kind,
            .name = format.name,
            .pictureUrl = format.iconUrl,
            .count = int(format.courseIds.size()),
            .open = open});
        // A closed product adds just its own line. The product's key goes into the id of a course
        // line, so that a course sold in two products gets two different ids.
        for (const QString &id : open ? format.courseIds : QStringList())
            lines.append({.id = format.key + '|' + id,
                .courseId = id,
                .kind = "course",
                .name = byId[id].name,
                .pictureUrl = byId[id].iconUrl});
    }
    m_lines.set(lines);
    m_hasCourses = !courses.isEmpty();
    Q_EMIT changed();
}

void PublishedFilesState::toggle(const QString &line)
{
    // remove() returns false if the line wasn't open, and then it is opened.
    if (!m_open.remove(line))
        m_open.insert(line);
    preferences().set(openKey, QStringList(m_open.begin(), m_open.end()));
    show();
}

void PublishedFilesState::choose(const QString &courseId)
{
    // Choosing the same course again does nothing, unless its last reading failed; then it is
    // tried once more.
    if (m_course.id == courseId && m_reading.failure().isEmpty())
        return;
    // A course that the store doesn't know keeps at least its id, which is all that reloadFiles()
    // needs.
    m_course = shared<CoursesStore>().find(courseId).value_or(Course{.id = courseId});
    // Emptied before the new reading, so that the former course's files don't stand under this
    // one.
    m_files.set({});
    m_reading.forget();
    reloadFiles();
}

void PublishedFilesState::reloadFiles()
{
    read(m_reading, loadPublishedFiles(m_course.id), [this](const QList<PublishedFile> &files) { m_files.set(files); });
}

QList<StoredFile> PublishedFilesState::neighbours(const PublishedFile &file) const
{
    QList<StoredFile> files;
    for (const PublishedFile &other : m_files.all()) {
        if (other.part == file.part)
            files.append(other.file);
    }
    return files;
}

#include "moc_publishedfiles.cpp"
