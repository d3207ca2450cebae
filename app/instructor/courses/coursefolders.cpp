/*
 * Keeps an instructor's course folders in two versions: m_saved, as the backend has them, and
 * m_shown, with the pending changes applied on top. A change consists of a Show function, which
 * edits the data in memory, and a Save function, which writes to the backend. change() queues them
 * by number, shows the result at once and saves when the earlier ones are through. On success Show
 * is applied to m_saved as well; on failure the change is dropped and m_shown is built again
 * without it.
 */
#include "coursefolders.h"

#include "backendclient.h"
#include "nextsignal.h"
#include "once.h"
#include "snackbars.h"

bool CourseFolderData::has(const QString &folderId) const
{
    return std::ranges::any_of(folders, [&](const CourseFolder &folder) { return folder.id == folderId; });
}

QString CourseFolderData::folderOf(const QString &courseId) const
{
    const QString folder = items.value(courseId).folderId;
    // A folder id that no longer exists counts as the main list, so courses of a deleted folder
    // turn up there.
    return has(folder) ? folder : QString();
}

int CourseFolderData::endOf(const QString &folderId, const QString &courseId) const
{
    // One behind the highest position in use: with 0 and 4 taken the result is 5, and for an empty
    // folder 0. The course itself is left out, so that it doesn't push its own position up.
    int end = 0;
    for (auto item = items.begin(); item != items.end(); ++item) {
        if (item.key() != courseId && folderOf(item.key()) == folderId)
            end = std::max(end, item->sortOrder + 1);
    }
    return end;
}

QHash<QString, QStringList> CourseFolderData::sorted(const QStringList &courseIds) const
{
    QHash<QString, QStringList> sorted;
    for (const QString &id : courseIds)
        sorted[folderOf(id)].append(id);
    const auto before = [this](const QString &one, const QString &other) {
        // Courses without a stored position share INT_MAX, and the stable sort leaves them in the
        // order given.
        const auto position = [this](const QString &id) { return items.contains(id) ? items[id].sortOrder : INT_MAX; };
        return position(one) < position(other);
    };
    for (QStringList &courses : sorted)
        std::stable_sort(courses.begin(), courses.end(), before);
    return sorted;
}

static Task<CourseFolderData> loadCourseFolders()
{
    const QString user = backend().currentUserId();
    const QJsonArray folders = co_await backend()
                                   .from("course_folders")
                                   .select("*")
                                   .eq("instructor_id", user)
                                   .order("sort_order")
                                   .order("created_at")
                                   .rows();
    const QJsonArray items = co_await backend().from("course_folder_items").select("*").eq("instructor_id", user).rows();

    CourseFolderData data;
    for (const QJsonValue &row : folders)
        data.folders.append({row["id"].toString(), row["name"].toString()});
    for (const QJsonValue &row : items)
        data.items[row["course_id"].toString()] = {row["folder_id"].toString(), row["sort_order"].toInt()};
    co_return data;
}

static Task<> renameFolder(QString id, QString name)
{
    co_await changeRow(
        backend().from("course_folders").select("id").eq("id", id), {{"name", name}}, CourseFolders::tr("renombrar la carpeta"));
}

static Task<> insertFolder(CourseFolder folder)
{
    const QString user = backend().currentUserId();
    const QJsonArray last = co_await backend()
                                .from("course_folders")
                                .select("sort_order")
                                .eq("instructor_id", user)
                                .order("sort_order", TableQuery::Descending)
                                .limit(1)
                                .rows();
    // Behind the highest number so far: after 4 comes 5, and the first folder gets 0.
    const int sortOrder = last.isEmpty() ? 0 : last[0]["sort_order"].toInt() + 1;
    const QJsonObject row{{"id", folder.id}, {"instructor_id", user}, {"name", folder.name}, {"sort_order", sortOrder}};
    co_await makeRow(backend().from("course_folders").select("id"), row, CourseFolders::tr("crear la carpeta"));
}

static Task<> deleteFolder(QString id)
{
    co_await removeRow(backend().from("course_folders").select("id").eq("id", id), CourseFolders::tr("eliminar la carpeta"));
}

static Task<> saveItems(QString folderId, QStringList courseIds, int first)
{
    QJsonArray rows;
    for (const QString &id : courseIds) {
        // rows.size() is read before the row is added, so with first 3 two courses get 3 and 4.
        // The main list is stored as null, not as an empty id.
        rows.append(QJsonObject{{"instructor_id", backend().currentUserId()}, {"course_id", id},
            {"folder_id", folderId.isEmpty() ? QJsonValue() : folderId}, {"sort_order", first + int(rows.size())}});
    }
    // The conflict columns allow a course one row per instructor, so moving it again overwrites
    // its place.
    requireAffectedRows(co_await backend().from("course_folder_items").upsert(rows, "instructor_id,course_id"),
        CourseFolders::tr("ordenar los cursos"));
}

void CourseFolders::reload()
{
    read(m_reading, loadCourseFolders(), [this](const CourseFolderData &data) {
        // Pending changes aren't lost by a reload: present() applies them to the new data.
        m_saved = data;
        present();
    });
}

void CourseFolders::present()
{
    m_shown = m_saved;
    // QMap goes through the changes by ascending number, so they are applied in the order in which
    // they were made.
    for (const Show &show : std::as_const(m_changes))
        show(m_shown);
    Q_EMIT changed();
}

Task<> CourseFolders::change(Show show, Save save)
{
    // Numbers go on counting after clear(), so a change left over from before can't take a newer
    // one for itself.
    const int number = m_nextChange++;
    m_changes[number] = show;
    present();
    // The lowest number has its turn. turnEnded wakes all that wait, and those that aren't first
    // wait again.
    while (m_changes.contains(number) && m_changes.firstKey() != number)
        co_await whileShown(nextSignal(this, &CourseFolders::turnEnded));
    if (!m_changes.contains(number))
        throw FlowEnded{}; // the person has signed out

    std::exception_ptr failure;
    try {
        // Save gets the data with the earlier successful changes in it. If two courses are moved
        // to a folder whose end is 2, the first is saved at 2 and the second then finds 3.
        co_await whileShown(save(m_saved));
    } catch (const std::exception &) {
        failure = std::current_exception();
    }
    // clear() may have run during the save, and then this result must not enter the emptied data.
    if (!m_changes.contains(number))
        throw FlowEnded{};
    // Has to happen before turnEnded, or the next change would not find itself first.
    m_changes.remove(number);
    if (!failure)
        show(m_saved);
    present();
    Q_EMIT turnEnded();
    if (m_reading.busy)
        reload(); // it may have been asked before this was saved
    // Thrown last, so that a failure neither holds up the queue nor leaves the undone change on
    // show.
    if (failure)
        std::rethrow_exception(failure);
}

Task<> CourseFolders::tell(Task<> change)
{
    // For changes that nobody awaits: their failure would otherwise reach no one. create() and
    // rename() leave it to their caller.
    try {
        co_await change;
    } catch (const std::exception &error) {
        snackBars().show(
            {.text = tr("No se guardó el cambio en tus carpetas.") + ' ' + errorUserText(error), .look = SnackBar::Error});
    }
}

Task<> CourseFolders::create(QString id, QString name)
{
    const CourseFolder made{id, name};
    const auto show = [made](CourseFolderData &data) {
        // A reload can bring the new folder while its change is still pending; without this check
        // it would be shown twice.
        if (!data.has(made.id))
            data.folders.append(made);
    };
    return change(show, [made](const CourseFolderData &) { return insertFolder(made); });
}

Task<> CourseFolders::rename(QString folderId, QString name)
{
    const auto show = [folderId, name](CourseFolderData &data) {
        for (CourseFolder &folder : data.folders) {
            if (folder.id == folderId)
                folder.name = name;
        }
    };
    return change(show, [folderId, name](const CourseFolderData &) { return renameFolder(folderId, name); });
}

void CourseFolders::remove(const QString &folderId)
{
    // The courses' items are left alone, as folderOf() moves them to the main list once the folder
    // is gone.
    const auto show = [folderId](CourseFolderData &data) {
        data.folders.removeIf([&](const CourseFolder &folder) { return folder.id == folderId; });
    };
    runDetached(tell(change(show, [folderId](const CourseFolderData &) { return deleteFolder(folderId); })));
}

void CourseFolders::move(const QString &courseId, const QString &folderId)
{
    if (m_shown.folderOf(courseId) == folderId)
        return;
    // The position is worked out each time the change is applied, from the data it is applied to,
    // and again from the saved data when it is written.
    const auto show = [courseId, folderId](
                          CourseFolderData &data) { data.items[courseId] = {folderId, data.endOf(folderId, courseId)}; };
    runDetached(tell(change(show, [courseId, folderId](const CourseFolderData &saved) {
        return saveItems(folderId, {courseId}, saved.endOf(folderId, courseId));
    })));
}

void CourseFolders::reorder(const QString &folderId, const QStringList &courseIds)
{
    const auto show = [folderId, courseIds](CourseFolderData &data) {
        // Numbers the given courses from 0, the same as saveItems() does with first 0.
        int position = 0;
        for (const QString &id : courseIds)
            data.items[id] = {folderId, position++};
    };
    runDetached(
        tell(change(show, [folderId, courseIds](const CourseFolderData &) { return saveItems(folderId, courseIds, 0); })));
}

Task<> CourseFolders::finishWriting()
{
    return waitShortly([this] { return m_changes.isEmpty(); });
}

void CourseFolders::clear()
{
    m_changes.clear();
    m_saved = {};
    m_shown = {};
    m_reading.forget();
    // Wakes the changes that wait for their turn; they find their number gone and end.
    Q_EMIT turnEnded();
}

#include "moc_coursefolders.cpp"
