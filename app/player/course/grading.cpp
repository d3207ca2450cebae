/*
 * Puts a student's standing in a course into words and into a fraction. Both texts go by the
 * completion's state first and by its counts only when the state isn't one of the four they know.
 * courseAdvance ignores the state and also works without a completion.
 */
#include "grading.h"

QString Grading::title(const CourseCompletion &completion)
{
    if (completion.state == "aprobado")
        return tr("Aprobado");
    if (completion.state == "desaprobado")
        return tr("Desaprobado");
    if (completion.state == "en_revision")
        return tr("En revisión");
    if (completion.state == "no_completado")
        return tr("No completado");
    // For any other state the counts decide, and work to hand in goes before work in review: with
    // 2 to hand in and 1 in review, the title speaks of the 2.
    if (completion.assignmentsToHandIn > 0)
        return tr("Faltan %n trabajos prácticos", "", completion.assignmentsToHandIn);
    return completion.assignmentsInReview() > 0 ? tr("En revisión") : tr("En curso");
}

QString Grading::detail(const CourseCompletion &completion)
{
    const int toHandIn = completion.assignmentsToHandIn;
    if (completion.state == "aprobado")
        return {};
    if (completion.state == "desaprobado")
        return tr("Un trabajo práctico obligatorio quedó desaprobado.");
    if (completion.state == "en_revision")
        return tr("Entregaste todos los trabajos prácticos obligatorios. Falta la corrección del instructor.");
    if (completion.state == "no_completado") {
        return toHandIn < 1 ? tr("Venció tu acceso al curso antes de completarlo.")
                            : tr("Venció tu acceso y quedaron %n trabajos prácticos obligatorios sin entregar.", "", toHandIn);
    }
    // Only counts above zero add a part, so 2 to hand in, 0 in review and 3 steps left give two
    // parts. With no part at all the text is empty.
    QStringList left;
    if (toHandIn > 0)
        left += tr("%n trabajos prácticos obligatorios sin entregar", "", toHandIn);
    if (const int inReview = completion.assignmentsInReview(); inReview > 0)
        left += tr("%n esperando corrección", "", inReview);
    if (const int steps = completion.stepsLeft(); steps > 0)
        left += tr("%n pasos obligatorios sin completar", "", steps);
    return left.isEmpty() ? QString() : tr("Te queda: %1.").arg(left.join(" · "));
}

CourseAdvance courseAdvance(const CourseTree &course, const std::optional<CourseCompletion> &completion)
{
    // With 8 steps and 2 assignments required, 4 done and 1 approved give 5 of 10. A completion
    // that requires nothing would give 0 of 0, so the course's own steps count instead.
    if (completion && completion->steps + completion->assignments > 0) {
        return {completion->stepsDone + completion->assignmentsApproved, completion->steps + completion->assignments, true};
    }
    return {course.completedSteps(), course.countedSteps(), false};
}
