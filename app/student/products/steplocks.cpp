/*
 * Gathers the locked steps of those given courses that are linear: one query finds these courses,
 * then each tree is loaded and its locks go into one map.
 */
#include "steplocks.h"

#include "backendclient.h"
#include "coursetree.h"
#include "coursework.h"
#include "fields.h"

#include <list>

Task<QHash<QString, QString>> loadStepLocks(QStringList courseIds)
{
    QHash<QString, QString> locks;
    if (courseIds.isEmpty())
        co_return locks;
    const QJsonArray ordered =
        co_await backend().from("courses").select("id, chapters").in("id", courseIds).eq("progression_mode", "linear").rows();
    std::list<Task<CourseTree>> courses;
    for (const QJsonValue &course : ordered)
        courses.push_back(loadCourseTree(textOf(course["id"])));
    // Trees leave the front in the order in which they were pushed, so each one meets the row that
    // it was loaded for.
    for (const QJsonValue &row : ordered) {
        CourseTree course = co_await courses.front();
        courses.pop_front();
        findEmptyQuizzes(course, row["chapters"].toArray());
        const QHash<QString, CourseStep> locked = course.lockedSteps(loadDeferredSteps());
        for (auto step = locked.begin(); step != locked.end(); ++step)
            locks.insert(step.key(), step->name);
    }
    co_return std::move(locks);
}
