/*
 * Moves courses between active, archived and trashed, and withdraws agreements that are still
 * pending. Both flows claim a key in their store first, so that a second request for the same item
 * ends at once, then write to the backend, update the store and report the outcome in a snack bar.
 * After the waits they check that the same user is still here before they touch the store or show
 * anything.
 */
#include "courselifecycle.h"

#include "backendclient.h"
#include "clock.h"
#include "courseagreementsstore.h"
#include "coursesstore.h"
#include "flowuser.h"
#include "once.h"
#include "snackbars.h"
#include "unfinishedact.h"

// Indexed by Step, so the order of the rows must match that type. Archiving and recovering from
// the trash lead to the same state and differ in their texts. A trashed course counts as archived,
// too.
static const struct {
    const char *state;
    bool archived;
    // The texts are marked for translation here and translated by tr() when used; %1 takes the
    // course's name.
    const char *action;
    const char *done;
    const char *failed;
} steps[]{
    {"archived", true, QT_TRANSLATE_NOOP("CourseLifecycle", "archivar el curso"),
        QT_TRANSLATE_NOOP("CourseLifecycle", "Archivaste \"%1\"."),
        QT_TRANSLATE_NOOP("CourseLifecycle", "No se pudo archivar \"%1\".")},
    {"active", false, QT_TRANSLATE_NOOP("CourseLifecycle", "restaurar el curso"),
        QT_TRANSLATE_NOOP("CourseLifecycle", "Restauraste \"%1\"."),
        QT_TRANSLATE_NOOP("CourseLifecycle", "No se pudo restaurar \"%1\".")},
    {"trashed", true, QT_TRANSLATE_NOOP("CourseLifecycle", "mover el curso a la papelera"),
        QT_TRANSLATE_NOOP("CourseLifecycle", "Moviste \"%1\" a la papelera."),
        QT_TRANSLATE_NOOP("CourseLifecycle", "No se pudo mover \"%1\" a la papelera.")},
    {"archived", true, QT_TRANSLATE_NOOP("CourseLifecycle", "recuperar el curso"),
        QT_TRANSLATE_NOOP("CourseLifecycle", "Recuperaste \"%1\". Está en Archivados."),
        QT_TRANSLATE_NOOP("CourseLifecycle", "No se pudo recuperar \"%1\".")},
};

/// Whoever tidies up many courses reads only the newest success, but every failure.
static void tell(const SnackBar &outcome)
{
    // A success replaces a success that is on show. If a failure is on show, or the new outcome is
    // one, it goes through show() instead.
    if (outcome.look == SnackBar::Success && snackBars().current().look == SnackBar::Success)
        snackBars().showNow(outcome);
    else
        snackBars().show(outcome);
}

Task<> CourseLifecycle::change(QString courseId, Step step)
{
    CoursesStore &courses = shared<CoursesStore>();
    const FlowUser user;
    // A copy from before the wait, which supplies the name for the messages even if the store
    // changes meanwhile. An unknown course gives an empty name.
    const Course course = courses.find(courseId).value_or(Course());
    // All steps share this key, so archiving and trashing the same course can't overlap.
    const InFlight moving = courses.begin("lifecycle:" + courseId);
    if (!moving)
        co_return;
    const UnfinishedAct act(course.name);
    const auto &way = steps[step];
    SnackBar outcome{.text = tr(way.done).arg(course.name), .look = SnackBar::Success};
    try {
        const QJsonObject values{{"is_archived", way.archived}, {"lifecycle_state", way.state}};
        Course changed =
            parseCourse(co_await whileShown(changeRow(backend().from("courses").eq("id", courseId), values, tr(way.action))));
        // The parsed row replaces the whole entry in the store, so the institution's name is
        // carried over from the known course.
        changed.institutionName = course.institutionName;
        if (user.isHere())
            courses.upsert(changed);
    } catch (const std::exception &error) {
        outcome = {.text = tr(way.failed).arg(course.name) + ' ' + errorUserText(error), .look = SnackBar::Error};
    }
    if (user.isHere())
        tell(outcome);
}

Task<> CourseLifecycle::withdraw(QString agreementId)
{
    CourseAgreementsStore &agreements = shared<CourseAgreementsStore>();
    const FlowUser user;
    const InFlight revoking = agreements.begin("cancel:" + agreementId);
    if (!revoking)
        co_return;
    const QString courseId = agreements.find(agreementId).value_or(CourseAgreement()).courseId;
    const UnfinishedAct act(shared<CoursesStore>().find(courseId).value_or(Course()).name);
    SnackBar outcome{.text = tr("Envío cancelado. El curso sigue siendo tuyo."), .look = SnackBar::Success};
    try {
        const QJsonObject values{{"status", "revoked"}, {"ended_at", Clock::now().toUTC().toString(Qt::ISODateWithMs)}};
        QJsonArray rows;
        const auto send = [&]() -> Task<> {
            // The condition on the status lets the backend decide: if the institution has answered
            // in the meantime, no row matches and the empty result becomes a refusal.
            auto pending = backend().from("course_agreements").eq("id", agreementId).eq("status", "pending");
            rows = co_await whileShown(pending.update(values));
            if (rows.isEmpty())
                throw Refusal([] { return tr("La institución ya respondió el envío: no se puede cancelar."); });
        };
        // Tells decideOnce() whether the agreement is revoked already. Like send, it leaves the
        // row in rows, where the upsert below takes it from.
        const auto isWithdrawn = [&]() -> Task<bool> {
            rows = co_await whileShown(backend().from("course_agreements").eq("id", agreementId).eq("status", "revoked").rows());
            co_return !rows.isEmpty();
        };
        co_await decideOnce("withdraw " + agreementId, send, isWithdrawn);
        if (user.isHere())
            agreements.upsert(parseCourseAgreement(rows[0].toObject()));
    } catch (const Refusal &refusal) {
        outcome = {.text = refusal.text(), .look = SnackBar::Error};
        // A refusal shows that the local agreement is out of date, so the list is loaded again.
        // Other failures leave the store as it is.
        runDetached(agreements.load());
    } catch (const std::exception &error) {
        outcome = {.text = tr("No se pudo cancelar el envío.") + ' ' + errorUserText(error), .look = SnackBar::Error};
    }
    if (user.isHere())
        tell(outcome);
}

#include "moc_courselifecycle.cpp"
