/*
 * Turns a backend row into a quiz overview; where fields are missing, the quiz counts as required,
 * not passed and without a best result (-1).
 */
#include "quizoverview.h"

#include "fields.h"

QuizOverview parseQuizOverview(const QJsonObject &row)
{
    return {
        .courseId = textOf(row["course_id"]),
        .courseName = row["course_name"].toString(),
        .id = textOf(row["step_id"]),
        .title = row["title"].toString().trimmed(),
        .isRequired = row["is_required"] != false,
        .attempts = row["attempts"].toInt(),
        .bestPercent = qRound(row["best_percent"].toDouble(-1)),
        .passed = row["passed"] == true,
    };
}

#include "moc_quizoverview.cpp"
