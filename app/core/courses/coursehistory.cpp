/*
 * Inserts one entry under the signed-in user's id. A std::exception from the insert ends in the
 * log, so a caller that awaits this goes on as if it had worked.
 */
#include "coursehistory.h"

#include "applog.h"
#include "backendclient.h"
#include "fields.h"

Task<> noteInCourseHistory(QString courseId, QString action, QString feedback)
{
    try {
        co_await backend()
            .from("course_approval_history")
            .insert(QJsonObject{{"course_id", courseId}, {"action", action}, {"performed_by", backend().currentUserId()},
                {"feedback", orNull(feedback)}});
    } catch (const std::exception &error) {
        debugLog("CRS", "historial de " + courseId + ": " + error.what());
    }
}
