/*
 * Fetches how one student does in the quizzes of one course and keeps it as a list for QML. The
 * list is replaced as a whole by each answer, so no row of an earlier student stays.
 */
#include "studentevaluations.h"

#include "backendclient.h"
#include "fields.h"

QuizStanding parseQuizStanding(const QJsonObject &row)
{
    // A best_percent that is no number, such as null, becomes -1 and so differs from a real 0;
    // 79.9 is cut to 79.
    return {
        .id = textOf(row["step_id"]),
        .chapter = textOf(row["module_name"]),
        .title = textOf(row["title"]),
        .attempts = row["attempts"].toInt(),
        .bestPercent = row["best_percent"].isDouble() ? int(row["best_percent"].toDouble()) : -1,
        .passed = row["passed"].toBool(),
    };
}

void StudentEvaluationsState::load(const QString &userId, const QString &courseId)
{
    read(m_reading, backend().call("get_instructor_student_quizzes", {{"p_user", userId}, {"p_course", courseId}}),
        [this](const QJsonValue &answer) {
            QList<QuizStanding> quizzes;
            for (const QJsonValue &row : answer.toArray())
                quizzes.append(parseQuizStanding(row.toObject()));
            m_quizzes.set(quizzes);
        });
}

#include "moc_studentevaluations.cpp"
