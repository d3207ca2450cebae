/*
 * Asks the backend for one number about a course and keeps it for QML. A new course id forgets the
 * old number and queues a count, which picks its procedure by m_counted when it runs.
 */
#include "coursecount.h"

#include "backendclient.h"

static Task<int> count(QString procedure, QString courseId)
{
    const QJsonValue answer = co_await backend().call(procedure, {{"p_course", courseId}});
    // Null passes and becomes 0 through toInt(). A text or an object throws, or it would turn into
    // 0 just as quietly.
    if (!answer.isDouble() && !answer.isNull())
        throw BackendError(BackendError::Kind::Connection, {}, "No number");
    co_return answer.toInt();
}

Task<int> countCourseStudents(QString courseId)
{
    return count("course_active_students", courseId);
}

Task<int> countSyncedFolders(QString courseId)
{
    return count("course_synced_folder_count", courseId);
}

CourseCount::CourseCount()
    : m_counting(
          this, [this] { return m_counted == Students ? countCourseStudents(m_courseId) : countSyncedFolders(m_courseId); },
          [this](int number) { m_number = number; })
{
}

void CourseCount::setCourseId(const QString &courseId)
{
    if (m_courseId == courseId)
        return;
    m_courseId = courseId;
    // Below 0 means unknown, which isFailed() needs to tell a failure from a count of 0.
    m_number = -1;
    // By then it is known what to count.
    QMetaObject::invokeMethod(this, [this] { m_counting.run(); }, Qt::QueuedConnection);
}

#include "moc_coursecount.cpp"
