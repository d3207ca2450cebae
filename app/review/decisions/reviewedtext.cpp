/*
 * Keeps a fingerprint of a course's text in BegunWork when its review begins, and compares it with
 * a fresh one when an answer is due. Reading it takes a request, so beginReview() leaves that to a
 * detached task, and endReview() forgets the result.
 */
#include "reviewedtext.h"

#include "begunwork.h"
#include "coursedecisions.h"
#include "coursesstore.h"
#include "flowuser.h"
#include "formrow.h"

#include <QCryptographicHash>
#include <QJsonDocument>

/// Where BegunWork has it.
static QString placeOf(const QString &courseId)
{
    return "review:" + courseId;
}

/// What its instructor has written. The rest stands in the lists, or is the institution's own.
static Task<QJsonObject> loadText(QString courseId)
{
    const auto row =
        co_await backend().from("courses").select("chapters, course_files, course_links").eq("id", courseId).maybeRow();
    // A course without a row hashes as an empty object, so its disappearance counts as a change
    // too.
    const QByteArray text = QJsonDocument(row.value_or(QJsonObject())).toJson(QJsonDocument::Compact);
    co_return QJsonObject{{"text", QString(QCryptographicHash::hash(text, QCryptographicHash::Sha256).toBase64())}};
}

static Task<> remember(QString courseId)
{
    const FlowUser user;
    const QJsonObject text = co_await loadText(courseId);
    if (user.isHere())
        shared<BegunWork>().keep(placeOf(courseId), text);
}

void beginReview(const QString &courseId)
{
    // The old fingerprint goes first, since a writer of the course or a failed read puts no new
    // one in its place.
    endReview(courseId);
    const Course course = shared<CoursesStore>().find(courseId).value_or(Course());
    const QString reader = backend().currentUserId();
    const bool isWriter = course.createdBy == reader || course.assignedInstructorId == reader; // who knows what stands there
    if (CourseDecisions::canApprove(course) && !isWriter)
        runDetached(remember(courseId));
}

Task<> requireReviewedText(QString courseId)
{
    const QJsonObject seen = shared<BegunWork>().at(placeOf(courseId));
    // With no fingerprint kept there is nothing to compare, as for the writer of the course.
    if (seen.isEmpty())
        co_return;
    const FlowUser user;
    const QJsonObject now = co_await loadText(courseId);
    user.check();
    // Kept before the comparison, which may throw: a second answer is then measured against this
    // text.
    shared<BegunWork>().keep(placeOf(courseId), now);
    requireSame(seen, now, [] { return CourseDecisions::tr("Contenido: otro que el que revisaste"); });
}

void endReview(const QString &courseId)
{
    shared<BegunWork>().keep(placeOf(courseId), {});
}
