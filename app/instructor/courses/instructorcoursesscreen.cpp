/*
 * Builds the lists of an instructor's courses from four shared stores: courses, agreements, drafts
 * and folders. A change in one of them runs show(), which makes all rows anew, deals them out by
 * lifecycle state, folder and sale format, and emits changed. Student counts and the products that
 * contain courses are read separately and run show() again when they arrive. What the person does
 * to courses and folders is handed on to shared objects, while the groups they open or close are
 * kept in the preferences.
 */
#include "instructorcoursesscreen.h"

#include "allrows.h"
#include "backendclient.h"
#include "config.h"
#include "courseagreementsstore.h"
#include "coursedraftsstore.h"
#include "coursefolders.h"
#include "courselifecycle.h"
#include "coursesstore.h"
#include "createcourse.h"
#include "enrolment.h"
#include "preferences.h"

#include <QUuid>

// The two keys remember opposite things: formats that were opened and folders that were closed. So
// a format not seen before starts closed, and a new folder starts open.
static const QString openFormatsKey = "mis_cursos_formatos_abiertos";
static const QString closedFoldersKey = "mis_cursos_carpetas_cerradas";

static QSet<QString> remembered(const QString &key)
{
    const QStringList ids = preferences().get<QStringList>(key);
    return {ids.begin(), ids.end()};
}

// Asks for the counts of all courses in one call, then counts singly those that the answer left
// out. With three ids and numbers for two of them, one single count is made.
static Task<QHash<QString, int>> loadStudentCounts(QStringList courseIds)
{
    QHash<QString, int> counts;
    if (courseIds.isEmpty())
        co_return counts;
    try {
        Pages told("course_student_counts", {{"p_course_ids", QJsonArray::fromStringList(courseIds)}});
        for (const QJsonValue &row : co_await allRows(std::move(told))) {
            // A row without a number is passed over rather than read as 0, so its course is
            // counted singly below.
            if (row["students"].isDouble())
                counts[row["course_id"].toString()] = row["students"].toInt();
        }
    } catch (const BackendError &error) {
        // An outage ends the load. After another backend error the rows read so far stay, and the
        // rest are counted one by one.
        if (error.isOutage())
            throw;
    }
    // A failure while awaiting one of these leaves the function before co_return, so a partly
    // filled result is never handed over.
    std::vector<std::pair<QString, Task<int>>> untold;
    for (const QString &id : courseIds) {
        if (!counts.contains(id))
            untold.emplace_back(id, countActiveEnrolments(id));
    }
    for (const auto &[id, count] : untold)
        counts[id] = co_await count;
    co_return counts;
}

// The loader reads m_counted when it runs, so show() sets that list before it starts the lookup.
// The result comes back into show(), which finds the list unchanged and doesn't ask again.
InstructorCoursesScreenState::InstructorCoursesScreenState()
    : m_openFormats(remembered(openFormatsKey)), m_closedFolders(remembered(closedFoldersKey)),
      m_students(
          this, [this] { return loadStudentCounts(m_counted); },
          [this](const QHash<QString, int> &counts) {
              m_studentCounts = counts;
              show();
          })
{
    for (FlowOwner *store : std::initializer_list<FlowOwner *>{
             &shared<CoursesStore>(), &shared<CourseAgreementsStore>(), &shared<CourseDraftsStore>(), &shared<CourseFolders>()})
        connect(store, &FlowOwner::changed, this, &InstructorCoursesScreenState::show);
    if (reading().loaded)
        reload(); // nobody is told that a course was given to another teacher
    reloadFolders();
    reloadFormats();
    show();
}

const Reading &InstructorCoursesScreenState::reading() const
{
    return shared<CoursesStore>().reading();
}

void InstructorCoursesScreenState::reload()
{
    shared<CoursesStore>().reload();
}

void InstructorCoursesScreenState::setTab(int tab)
{
    if (tab < Own || tab > Trashed || tab == m_tab)
        return;
    m_tab = tab;
    // Products are read anew each time this tab is entered, unless a read is still under way.
    if (tab == Institutions && !m_formatsReading.busy)
        reloadFormats();
    m_opened.clear();
    Q_EMIT changed();
}

const Reading &InstructorCoursesScreenState::foldersReading() const
{
    return shared<CourseFolders>().reading();
}

void InstructorCoursesScreenState::reloadFolders()
{
    shared<CourseFolders>().reload();
}

void InstructorCoursesScreenState::reloadFormats()
{
    // loaded must be set before show(), because showFormats() looks at it to choose between the
    // real formats and one group with everything.
    read(m_formatsReading, loadContainingProducts(), [this](const QList<ContainingProduct> &products) {
        m_products = products;
        m_formatsReading.loaded = true;
        show();
    });
}

bool InstructorCoursesScreenState::hasFolders()
{
    return !shared<CourseFolders>().data().folders.isEmpty();
}

// Makes a group's model the first time it is asked for and keeps it, owned by this object.
// coursesOf() hands out its address, so later changes must fill the same model and not replace it.
Rows<ListedCourse> &InstructorCoursesScreenState::rowsOf(const QString &group)
{
    Rows<ListedCourse> *&rows = m_rows[group];
    if (!rows)
        rows = new Rows<ListedCourse>(this);
    return *rows;
}

ListedCourse InstructorCoursesScreenState::listed(const Course &course) const
{
    ListedCourse row{.id = course.id,
        .course = course,
        .moduleCount = course.hasContents ? int(course.chapters.size()) : -1,
        .studentCount = m_studentCounts.value(course.id, -1),
        .own = course.origin == "personal_draft"};
    if (const auto offer = shared<CourseAgreementsStore>().findPending(course.id); row.own && offer)
        row.offerId = offer->id;
    // The status serves as index into the three words, so they must stand in the order of the
    // enum, and the comparison keeps later statuses out. If several drafts of a course match, the
    // last one decides.
    for (const CourseDraft &draft : shared<CourseDraftsStore>().all()) {
        if (draft.courseId == course.id && draft.status <= CourseDraft::ChangesRequested)
            row.edit = QStringList{"draft", "pending_review", "changes_requested"}[draft.status];
    }
    return row;
}

// The ids must already be in m_courses, since looking up an unknown one would add an empty row.
// Noting the group in m_filled keeps show() from emptying it at the end.
void InstructorCoursesScreenState::fill(const QString &group, const QStringList &courseIds)
{
    QList<ListedCourse> rows;
    for (const QString &id : courseIds)
        rows.append(m_courses[id]);
    rowsOf(group).set(rows);
    m_filled.insert(group);
}

// Rebuilds everything from the stores. The rows in m_courses have to be complete before the groups
// are filled, because fill() takes them from there.
void InstructorCoursesScreenState::show()
{
    const QString user = shared<CoursesStore>().userId();
    QStringList own, archived, trashed, all;
    QList<Course> ofInstitutions;
    m_courses.clear();
    m_filled.clear();
    for (const Course &course : shared<CoursesStore>().all()) {
        const bool personal = course.origin == "personal_draft";
        // Another person's personal draft is left out of the lists, the tab counts and the student
        // counts.
        if (personal && course.createdBy != user)
            continue;
        // Comes before the look at the state, so archived and trashed courses have their students
        // counted too, as does one whose state puts it in no tab.
        all.append(course.id);
        m_courses[course.id] = listed(course);
        if (course.lifecycleState == "archived")
            archived.append(course.id);
        else if (course.lifecycleState == "trashed")
            trashed.append(course.id);
        else if (course.lifecycleState != "active")
            continue;
        else if (personal)
            own.append(course.id);
        else
            ofInstitutions.append(course);
    }
    showFolders(own);
    showFormats(ofInstitutions);
    fill("archived", archived);
    fill("trashed", trashed);
    // A group that is gone, such as a deleted folder, keeps its model because a view may still
    // hold it; only its rows are removed.
    for (const auto &[group, rows] : m_rows) {
        if (!m_filled.contains(group))
            rows->set({});
    }
    // In the order of the Tab enum, so that a tab's value is also the index of its count.
    m_counts = {int(own.size()), int(ofInstitutions.size()), int(archived.size()), int(trashed.size())};
    // Leaves the trash once it is empty, but only after the courses are loaded; before that an
    // empty list says nothing.
    if (m_tab == Trashed && trashed.isEmpty() && reading().loaded)
        m_tab = Archived;
    Q_EMIT changed();

    // Sorted so that a new order alone doesn't count as a change: "b, a" and "a, b" both give "a,
    // b", and the students aren't asked for again.
    all.sort();
    if (all != m_counted) {
        m_counted = all;
        m_students.run();
    }
}

// Courses in no folder come under the empty id and form the group "main". Of five own courses with
// three in one folder, the folder shows 3 and "main" shows 2.
void InstructorCoursesScreenState::showFolders(const QStringList &own)
{
    const CourseFolderData &data = shared<CourseFolders>().data();
    const QHash<QString, QStringList> sorted = data.sorted(own);
    QList<CourseGroup> groups;
    for (const CourseFolder &folder : data.folders) {
        const QStringList courses = sorted.value(folder.id);
        fill(folder.id, courses);
        groups.append({.id = folder.id,
            .kind = "folder",
            .name = folder.name,
            .open = !m_closedFolders.contains(folder.id),
            .count = int(courses.size())});
    }
    const QStringList others = sorted.value({});
    // Filled even when empty, so that its old rows go; the group itself is listed only when it has
    // courses.
    fill("main", others);
    if (!others.isEmpty())
        groups.append({.id = "main", .kind = "main", .count = int(others.size())});
    m_folders.set(groups);
}

// Groups the courses by institution name first and by sale format within it. The names are kept in
// a list of their own, in the order they first appear, because a QHash has no order to rely on.
void InstructorCoursesScreenState::showFormats(const QList<Course> &courses)
{
    QStringList names;
    QHash<QString, QList<Course>> byInstitution;
    for (const Course &course : courses) {
        if (!names.contains(course.institutionName))
            names.append(course.institutionName);
        byInstitution[course.institutionName].append(course);
    }
    QList<CourseGroup> groups;
    for (const QString &name : std::as_const(names)) {
        const QList<Course> &theirs = byInstitution[name];
        QList<SaleFormat> formats = saleFormats(theirs, m_products);
        // Until the products are read, each institution has one group with all its courses. Its
        // key contains the name, so that two institutions don't share a model.
        if (!m_formatsReading.loaded) {
            SaleFormat everything{.key = "all|" + name, .kind = "all"};
            for (const Course &course : theirs)
                everything.courseIds.append(course.id);
            formats = {everything};
        }
        // Only the first group of an institution carries its name and total, so with two formats
        // the second has neither. This needs at least one format for each institution, or the
        // index would point past the end.
        const qsizetype first = groups.size();
        for (const SaleFormat &format : std::as_const(formats)) {
            fill(format.key, format.courseIds);
            groups.append({.id = format.key,
                .kind = format.kind,
                .name = format.name,
                .iconUrl = format.iconUrl,
                .inStore = format.inStore,
                .open = format.kind == "all" || m_openFormats.contains(format.key),
                .count = int(format.courseIds.size())});
        }
        groups[first].institution = name.isEmpty() ? tr("Sin nombre") : name;
        groups[first].institutionCount = int(theirs.size());
    }
    m_formats.set(groups);
}

void InstructorCoursesScreenState::toggle(const QString &group)
{
    const bool isFolder = shared<CourseFolders>().data().has(group);
    QSet<QString> &groups = isFolder ? m_closedFolders : m_openFormats;
    // Flips the membership: what wasn't in the set is put in. The first toggle therefore closes a
    // folder but opens a format.
    if (!groups.remove(group))
        groups.insert(group);
    preferences().set(isFolder ? closedFoldersKey : openFormatsKey, groups.values());
    m_opened.clear(); // or its row would take the keyboard when it comes to sight
    show();
}

QString InstructorCoursesScreenState::newId()
{
    return QUuid::createUuid().toString(QUuid::WithoutBraces);
}

void InstructorCoursesScreenState::create(
    const QString &id, const QString &name, const QString &description, const QString &contentModel)
{
    const QJsonObject course{{"id", id}, {"name", name.trimmed()}, {"description", description.trimmed()},
        {"origin", "personal_draft"}, {"approval_status", "draft"}, {"created_by", backend().currentUserId()},
        {"chapters", QJsonArray()}, {"content_model", contentModel}};
    // The row is captured by value, since the strings passed by reference may be gone while the
    // task still waits.
    act(m_creating, [this, course]() -> Task<> {
        co_await whileShown(createCourse(course));
        Q_EMIT created(course["id"].toString(), course["name"].toString());
    });
}

// This and the next four calls run detached in the shared CourseLifecycle, so they aren't actions
// of this screen and have no Action here to show their progress.
void InstructorCoursesScreenState::archive(const QString &courseId)
{
    shared<CourseLifecycle>().go(courseId, CourseLifecycle::Archive);
}

void InstructorCoursesScreenState::restore(const QString &courseId)
{
    shared<CourseLifecycle>().go(courseId, CourseLifecycle::Restore);
}

void InstructorCoursesScreenState::trash(const QString &courseId)
{
    shared<CourseLifecycle>().go(courseId, CourseLifecycle::Trash);
}

void InstructorCoursesScreenState::recover(const QString &courseId)
{
    shared<CourseLifecycle>().go(courseId, CourseLifecycle::Recover);
}

void InstructorCoursesScreenState::withdraw(const QString &offerId)
{
    runDetached(shared<CourseLifecycle>().withdraw(offerId));
}

void InstructorCoursesScreenState::nameFolder(const QString &folderId, const QString &name)
{
    act(m_naming, [&] { return saveFolder(folderId, name.trimmed()); });
}

// Takes its strings by value, so that the coroutine has its own copies when nameFolder() has
// returned. Whether to rename or create is decided by the folders known at this moment.
Task<> InstructorCoursesScreenState::saveFolder(QString folderId, QString name)
{
    CourseFolders &folders = shared<CourseFolders>();
    co_await whileShown(folders.data().has(folderId) ? folders.rename(folderId, name) : folders.create(folderId, name));
    Q_EMIT folderNamed();
}

void InstructorCoursesScreenState::deleteFolder(const QString &folderId)
{
    shared<CourseFolders>().remove(folderId);
}

QString InstructorCoursesScreenState::folderOf(const QString &courseId)
{
    return shared<CourseFolders>().data().folderOf(courseId);
}

void InstructorCoursesScreenState::moveToFolder(const QString &courseId, const QString &folderId)
{
    shared<CourseFolders>().move(courseId, folderId);
}

// Both positions refer to the rows as shown and must lie within them. Moving 0 to 2 in "a, b, c"
// gives "b, c, a". The whole new order is passed on, with "main" turned back into the empty id
// that stands for no folder.
void InstructorCoursesScreenState::reorder(const QString &folderId, int from, int to)
{
    QStringList ids;
    for (const ListedCourse &row : rowsOf(folderId).all())
        ids.append(row.id);
    ids.move(from, to);
    shared<CourseFolders>().reorder(folderId == "main" ? QString() : folderId, ids);
}

QString InstructorCoursesScreenState::storeLink(const QString &courseId)
{
    return config().webSiteUrl + "/store/courses/" + courseId;
}

#include "moc_instructorcoursesscreen.cpp"
