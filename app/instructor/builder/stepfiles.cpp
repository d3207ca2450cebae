/*
 * Holds the state for the files of a step or a course: it looks up older uploads, sends new ones
 * to the course's folder and deletes old ones. Uploads are handed to ResourceUploads with their
 * target, so adding them to the course happens elsewhere.
 */
#include "stepfiles.h"

#include "flowuser.h"
#include "institutionstorage.h"
#include "outside.h"
#include "resourcestorage.h"
#include "resourceuploads.h"
#include "snackbars.h"

/// What older uploads for a whole course were stored under, the same for all courses.
static const QString courseKey = "__course__";

StepFilesState::StepFilesState()
    : m_olderLookUp(
          this, [this] { return loadOlder(); }, [this](const QList<StoredFile> &files) { m_older = files; }),
      m_foldersLookUp(
          this, [this] { return refusesSyncedFolders(m_courseId); }, [this](bool refused) { m_foldersRefused = refused; })
{
}

void StepFilesState::start(bool folders)
{
    m_olderLookUp.run();
    if (folders)
        m_foldersLookUp.run();
}

Task<QList<StoredFile>> StepFilesState::loadOlder() const
{
    // A step's id is enough to find its files. The key for whole courses is shared, so the course
    // has to be given as well.
    const QString key = m_stepId.isEmpty() ? courseKey : m_stepId;
    const QString course = m_stepId.isEmpty() ? m_courseId : QString();
    const auto files = co_await listAssignmentFiles({key}, "assignment_material", course);
    co_return files.value(key);
}

void StepFilesState::upload()
{
    act(m_adding, [this] { return pickAndUpload(); });
}

Task<> StepFilesState::pickAndUpload()
{
    // No paths means that nothing was chosen, and nothing is sent.
    const QStringList paths = co_await choice(m_adding, outside().pickFiles(tr("Subir a Recursos"), {}));
    if (!paths.isEmpty())
        co_await whileShown(send(paths, m_courseId, m_courseName, m_stepId));
}

Task<> StepFilesState::send(QStringList paths, QString courseId, QString courseName, QString stepId)
{
    // Made before the waits and checked after them, right before the files are queued. The ids are
    // parameters by value, so switching to another step meanwhile doesn't change the target.
    const FlowUser user;
    QString folderId = co_await courseFolderOf(courseId);
    if (folderId.isEmpty())
        folderId = co_await folderNamed(courseName);
    user.check();
    shared<ResourceUploads>().add(paths, {folderId, courseId, stepId, tr("Recursos") + " › " + courseName});
}

void StepFilesState::removeOlder(const QString &fileId)
{
    act(m_removing, [=, this] { return deleteOlder(fileId); });
}

Task<> StepFilesState::deleteOlder(QString fileId)
{
    co_await whileShown(deleteInstitutionFile(fileId));
    snackBars().show({.text = tr("Archivo quitado.")});
    // Takes the file off the list at once; the look-up then replaces the list with what is stored.
    m_older.removeIf([&fileId](const StoredFile &file) { return file.id == fileId; });
    m_olderLookUp.run();
}

#include "moc_stepfiles.cpp"
