/*
 * Carries out a reviewer's decisions on courses and on offers of courses, and reports how they
 * went. tell() and ask() both lead to run(), which keeps a second decision on the same id from
 * running alongside; tell() shows failures in a snackbar, while ask() passes them through act().
 * The writes in review(), answer() and takeAway() go through detached::decideOnce() with a sender
 * and a check of whether the wish is already fulfilled. Afterwards the shared stores are brought
 * up to date, and only then is success shown.
 */
#include "coursedecisions.h"

#include "adminorder.h"
#include "backendclient.h"
#include "clock.h"
#include "coursecount.h"
#include "coursehistory.h"
#include "coursesstore.h"
#include "fields.h"
#include "flowuser.h"
#include "formrow.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "nextsignal.h"
#include "once.h"
#include "reviewedtext.h"
#include "snackbars.h"
#include "states.h"
#include "unfinishedact.h"

#include <QScopeGuard>

/// Whoever answers many reads only the newest outcome, but every failure.
static void show(const SnackBar &outcome)
{
    // Replaces the visible message at once only if neither it nor the new one is an error.
    if (snackBars().showing() && outcome.look != SnackBar::Error && snackBars().current().look != SnackBar::Error)
        snackBars().showNow(outcome);
    else
        snackBars().show(outcome);
}

static void show(const QString &text, SnackBar::Look look = SnackBar::Success)
{
    show(SnackBar{.text = text, .look = look});
}

static QString nameOf(const QString &courseId)
{
    // A course that the store doesn't know gives an empty name.
    return shared<CoursesStore>().find(courseId).value_or(Course()).name;
}

static bool hasStudents(const BackendError &error)
{
    // The one refusal that giveBack() and removeForGood() explain in words of their own.
    return says(error, "has_active_students");
}

Task<> CourseDecisions::run(QString id, Decision decision)
{
    // A decision on a busy id is dropped without a word; ask() therefore waits before it comes
    // here.
    if (m_busy.contains(id))
        co_return;
    m_busy.append(id);
    Q_EMIT changed();
    // Frees the id however the coroutine ends, by an exception too. The object may be gone by
    // then, hence the QPointer.
    const auto ended = qScopeGuard([self = QPointer(this), id] {
        if (self && self->m_busy.removeOne(id))
            Q_EMIT self->changed();
    });
    // The id may belong to an offer or to a course, and just the course has a name to look up
    // here.
    const bool isOffer = shared<CourseAgreementsStore>().find(id).has_value();
    const UnfinishedAct act(isOffer ? tr("Contenido externo") : nameOf(id));
    co_await decision();
}

// The decision is taken by value: a coroutine lambda reads its captures from its closure, which
// must live in this frame until the decision has ended.
Task<> CourseDecisions::tell(QString id, Decision decision, QString failed)
{
    // Made before the wait, so that afterwards it can tell whether the failure still has somebody
    // to be shown to.
    const FlowUser user;
    QString problem;
    try {
        co_await run(id, decision);
    } catch (const std::exception &error) {
        problem = errorUserText(error);
    }
    if (!problem.isEmpty() && user.isHere())
        show(failed.arg(problem), SnackBar::Error);
}

void CourseDecisions::ask(const QString &id, const Decision &decision, Action::Say say)
{
    act(
        m_asked,
        [this, id, decision]() -> Task<> {
            // changed() is also emitted for other ids, so the list is checked again after each
            // signal. Without the wait, run() would return at once and the dropped decision would
            // look like a success.
            while (m_busy.contains(id)) // with another decision, which ends first
                co_await nextSignal(this, &CourseDecisions::changed);
            co_await run(id, decision);
        },
        say);
}

bool CourseDecisions::isPublished(const QString &courseId)
{
    return shared<CoursesStore>().find(courseId).value_or(Course()).isPublished;
}

static const FieldNames stateNames{.context = "CourseDecisions",
    .names = {{"status", QT_TRANSLATE_NOOP("CourseDecisions", "Estado")},
        {"published", QT_TRANSLATE_NOOP("CourseDecisions", "Publicado")}},
    .say = [](const QString &column, const QJsonValue &value) {
        // Just the status has words for its value; for the others the text is empty.
        return column == "status" ? stateOf("course", value.toString()).text : QString();
    }};

Task<> CourseDecisions::review(QString courseId, QString status, QString feedback)
{
    // The course as the reviewer saw it. The write and the check compare the backend's row with
    // this copy, so it must be taken before the first wait.
    const Course seen = shared<CoursesStore>().find(courseId).value_or(Course());
    QJsonObject values{{"approval_status", status}, {"approval_feedback", orNull(feedback)}};
    if (status == "changes_requested") { // its instructor edits it from now on, and nobody buys what isn't reviewed
        values["is_published"] = false;
        values["store_visible"] = false;
    }
    // Builds a new query at each call, since the write and the check add different things to it.
    const auto row = [courseId] { return backend().from("courses").select(CoursesStore::columns).eq("id", courseId); };
    const auto send = [&]() -> Task<> {
        co_await requireReviewedText(courseId);
        // The update hits the row only while its status and publication are as seen, so a
        // colleague's decision in between isn't overwritten.
        auto same = row().eq("approval_status", seen.approvalStatus);
        if (seen.isPublished)
            same.eq("is_published", true);
        else // it may never have been said
            same.anyOf("is_published.is.null,is_published.eq.false");
        const QJsonArray rows = co_await same.update(values);
        // A filtered update that hits no row isn't an error for the backend, so it is made one
        // here.
        if (rows.isEmpty())
            throw Refusal([] { return tr("No tenés permisos para revisar este curso, o ya no existe."); });
        shared<CoursesStore>().showWritten(rows[0].toObject());
    };
    const auto isDone = [&]() -> Task<bool> {
        const auto now = co_await row().maybeRow();
        if (!now)
            co_return false;
        shared<CoursesStore>().showWritten(*now);
        // The feedback must match as well: a colleague may have sent the course back for other
        // reasons, and that isn't this decision.
        if ((*now)["approval_status"] == status && textOf((*now)["approval_feedback"]) == feedback)
            co_return true;
        // toBool() reads a null as false, so a course that was never published doesn't seem
        // changed because of it.
        requireSeen({{"status", seen.approvalStatus}, {"published", seen.isPublished}},
            {{"status", (*now)["approval_status"]}, {"published", (*now)["is_published"].toBool()}}, stateNames);
        co_return false;
    };
    // The key joins status and course, so approving a course and sending it back are different
    // decisions. On false, neither the end of the review nor a history entry follows.
    if (!co_await detached::decideOnce(status + ' ' + courseId, send, isDone))
        co_return;
    endReview(courseId);
    co_await noteInCourseHistory(courseId, status, feedback);
    // Sending back a published course also took it offline above, which gets an entry of its own.
    if (seen.isPublished && status == "changes_requested")
        co_await noteInCourseHistory(courseId, "unpublished");
}

void CourseDecisions::approve(const QString &courseId)
{
    tell(
        courseId,
        [courseId]() -> Task<> {
            co_await review(courseId, "approved", {});
            // Looked up after review(), which has put the written row into the store, so inCatalog
            // is current.
            const Course course = shared<CoursesStore>().find(courseId).value_or(Course());
            if (course.inCatalog) {
                show(tr("Curso aprobado. Ya podés publicarlo desde el catálogo."));
                co_return;
            }
            // Loaned drafts are imported by the external way, courses of any other origin by the
            // own one.
            const auto import = [way = course.origin == "personal_draft_loaned" ? "external" : "own"] {
                shared<HomeShell>().open("org_courses", {{"importFrom", way}});
            };
            show({.text = tr("Curso aprobado. Ya podés importarlo al catálogo."),
                .look = SnackBar::Success,
                .actionText = tr("Importar"),
                .action = import});
        },
        tr("No se pudo aprobar el curso: %1"));
}

void CourseDecisions::sendBack(const QString &courseId, const QString &feedback)
{
    ask(
        courseId,
        [courseId, feedback]() -> Task<> {
            // Trimmed before it is sent, because review() compares the stored feedback with
            // exactly this text.
            co_await review(courseId, "changes_requested", feedback.trimmed());
            show(tr("Curso devuelto al instructor con feedback."), SnackBar::Neutral);
        },
        [](const std::exception &error) { return tr("No se pudo rechazar el curso: %1").arg(errorUserText(error)); });
}

// Shows the new instructor in the store at once, then compares with the backend and writes. A
// failure puts an instructor back, so what the store shows doesn't outlive a refused change.
Task<> CourseDecisions::setInstructor(QString courseId, QString instructorId)
{
    CoursesStore &courses = shared<CoursesStore>();
    // Changes the instructor alone, on the course as the store has it at that moment, so other
    // changes made during the waits survive an undo.
    const auto put = [&courses, courseId](const QString &instructor) {
        if (auto course = courses.find(courseId)) {
            course->assignedInstructorId = instructor;
            courses.upsert(*course);
        }
    };
    Course before = courses.find(courseId).value_or(Course());
    put(instructorId);
    try {
        const auto now = co_await backend().from("courses").select("assigned_instructor_id").eq("id", courseId).maybeRow();
        // If the backend already has the wanted instructor, there is no conflict, whoever put it
        // there.
        if (const QString other = now ? textOf((*now)["assigned_instructor_id"]) : QString(); other != instructorId) {
            // A colleague may have put somebody else in charge.
            const QString seen = std::exchange(before.assignedInstructorId, other);
            requireSame(seen, other, [isNobody = other.isEmpty()] {
                return isNobody ? tr("Instructor: sin asignar") : tr("Instructor: otra persona");
            });
        }
        courses.showWritten(co_await changeRow(backend().from("courses").select(CoursesStore::columns).eq("id", courseId),
            {{"assigned_instructor_id", orNull(instructorId)}}, {}));
    } catch (const BackendError &error) {
        put(before.assignedInstructorId);
        // The update hit no row; the person reads a plain reason instead of the code.
        if (error.code == "no_rows")
            throw Refusal([] { return tr("No tenés permisos para cambiar este curso, o ya no existe."); });
        throw;
    } catch (...) {
        // The handler above covers backend errors alone; whatever else is thrown must undo the
        // early display too.
        put(before.assignedInstructorId);
        throw;
    }
}

void CourseDecisions::assign(const QString &courseId, const QString &instructorId)
{
    // Choosing the same instructor again sends nothing. A course missing from the store isn't
    // stopped here.
    if (const auto course = shared<CoursesStore>().find(courseId); course && course->assignedInstructorId == instructorId)
        return;
    tell(
        courseId,
        [courseId, instructorId]() -> Task<> {
            co_await setInstructor(courseId, instructorId);
            show(instructorId.isEmpty() ? tr("Instructor desasignado del curso.") : tr("Instructor asignado al curso."));
        },
        tr("No se pudo asignar el instructor: %1"));
}

Task<> CourseDecisions::requireSameFolders(QString offerId, int folders)
{
    const CourseAgreement offer = shared<CourseAgreementsStore>().find(offerId).value_or(CourseAgreement());
    // Counted anew, because the person agreed to the number that was on the screen and the
    // instructor may have synced more folders since.
    const int now = co_await countSyncedFolders(offer.courseId);
    requireSame(folders, now, [now] { return tr("Carpetas sincronizadas que usa: %1").arg(now); });
}

Task<> CourseDecisions::answer(QString offerId, bool accepted, int folders)
{
    const QString wanted = accepted ? "active" : "rejected";
    const auto send = [&]() -> Task<> {
        // Accepting goes through a procedure of the backend, while declining is a plain update of
        // the offer's row.
        if (accepted) {
            co_await requireSameFolders(offerId, folders);
            co_await backend().call("accept_course_agreement", {{"p_agreement_id", offerId}});
            co_return;
        }
        const QString now = Clock::now().toUTC().toString(Qt::ISODateWithMs);
        // The filter on pending keeps an answer given meanwhile, or a withdrawal, from being
        // overwritten.
        const QJsonArray rows = co_await backend()
                                    .from("course_agreements")
                                    .select("id")
                                    .eq("id", offerId)
                                    .eq("status", "pending")
                                    .update({{"status", wanted}, {"responded_at", now}, {"ended_at", now}});
        if (rows.isEmpty())
            throw Refusal([] { return tr("No tenés permisos para responder esta propuesta."); });
    };
    const auto isDone = [&]() -> Task<bool> {
        const auto now = co_await backend().from("course_agreements").select("status").eq("id", offerId).maybeRow();
        // Neither pending nor as wanted means that somebody else settled the offer, so sending
        // again would be pointless.
        if (now && (*now)["status"] != "pending" && (*now)["status"] != wanted)
            throw Refusal(
                [] { return tr("La propuesta ya no está pendiente: la retiró el instructor o la respondió otra persona."); });
        co_return now && (*now)["status"] == wanted;
    };
    CourseAgreementsStore &offers = shared<CourseAgreementsStore>();
    // The failure is kept for later because co_await isn't allowed in a handler, and the offer
    // must be refreshed after a failure too.
    std::exception_ptr failure;
    try {
        co_await detached::decideOnce(wanted + ' ' + offerId, send, isDone);
    } catch (const std::exception &) {
        failure = std::current_exception();
    }
    co_await offers.refresh(offerId);
    if (failure)
        std::rethrow_exception(failure);
    // Comes after the refresh of the offer, from which the id of the course is read. A declined
    // offer leaves the course as it was.
    if (accepted)
        co_await shared<CoursesStore>().refresh(offers.find(offerId).value_or(CourseAgreement()).courseId);
}

void CourseDecisions::accept(const QString &offerId, int folders)
{
    tell(
        offerId,
        [offerId, folders]() -> Task<> {
            co_await answer(offerId, true, folders);
            show(tr("Propuesta aceptada. El curso queda para revisión."));
        },
        tr("No se pudo aceptar la propuesta: %1"));
}

void CourseDecisions::decline(const QString &offerId)
{
    ask(
        offerId,
        [offerId]() -> Task<> {
            // The number of folders matters for accepting alone, so none is passed.
            co_await answer(offerId, false);
            show(tr("Propuesta rechazada."), SnackBar::Neutral);
        },
        [](const std::exception &error) { return tr("No se pudo rechazar la propuesta: %1").arg(errorUserText(error)); });
}

// Shared by giveBack() and removeForGood(), which differ in the procedure and its parameters.
// Gives the name of the course for the message.
Task<QString> CourseDecisions::takeAway(QString courseId, QString procedure, QJsonObject parameters)
{
    // Read before the first wait: the name can't be looked up once the course has left the store,
    // and the check must keep to the institution in which the decision was made.
    const QString institution = shared<InstitutionContextStore>().current().id, name = nameOf(courseId);
    parameters["p_course_id"] = courseId;
    // Gone means no longer in this institution: a course that lives on under another organization
    // counts as gone too.
    const auto isGone = [=]() -> Task<bool> {
        co_return !co_await backend()
            .from("courses")
            .select("id")
            .eq("id", courseId)
            .eq("organization_id", institution)
            .maybeRow();
    };
    const auto send = [=]() -> Task<> {
        // Checked right before the call, as part of sending, so that a refusal here leaves the
        // course untouched.
        co_await requireNobodyWaitsFor(courseId);
        co_await backend().call(procedure, parameters);
    };
    co_await detached::decideOnce(procedure + ' ' + courseId, send, isGone);
    // Reached only when nothing was thrown, so a refused course stays in the store.
    shared<CoursesStore>().remove(courseId);
    co_return QString(name);
}

Task<> CourseDecisions::giveBack(QString courseId)
{
    // Carries the refusal out of the handler, where the students couldn't be counted because
    // co_await isn't allowed there.
    bool taken = false;
    QString name;
    try {
        name = co_await takeAway(courseId, "end_loaned_course", {});
    } catch (const BackendError &error) {
        taken = hasStudents(error);
        if (!taken)
            throw;
    }
    if (!taken) {
        show(tr("Préstamo de \"%1\" terminado.").arg(name));
        co_return;
    }
    // Stays 0 when counting fails, which selects the text without a number below.
    int students = 0;
    try {
        students = co_await countCourseStudents(courseId);
    } catch (const std::exception &) {
        // The text does without their number.
    }
    // The refusal is told by this signal and not thrown, so for ask() the decision ends without a
    // failure.
    Q_EMIT loanKept(students > 0
            ? tr("%n alumnos tienen acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo.",
                  "", students)
            : tr("Hay alumnos con acceso vigente al curso, sea por inscripción directa, por un programa o por una carrera que lo incluye. Devolverlo ahora los dejaría sin acceso. Esperá a que terminen o resolvé esos accesos antes de terminar el préstamo."));
}

void CourseDecisions::consider(const QString &courseId)
{
    // Cleared first, so that the orders of the course considered before don't show while the new
    // ones load.
    m_lostOrders.clear();
    read(m_considering, tellLostOrders("course", courseId), [this](const QString &orders) { m_lostOrders = orders; });
}

void CourseDecisions::endLoan(const QString &courseId)
{
    ask(
        courseId, [this, courseId] { return giveBack(courseId); },
        [](const std::exception &error) { return tr("No se pudo terminar el préstamo: %1").arg(errorUserText(error)); });
}

Task<> CourseDecisions::removeForGood(QString courseId)
{
    QString name;
    try {
        name = co_await takeAway(courseId, "hard_delete_course", {{"p_org_id", shared<InstitutionContextStore>().current().id}});
    } catch (const BackendError &error) {
        if (!hasStudents(error))
            throw;
        // toInt() gives 0 when the details hold no number, and the text then does without one.
        const int students = error.details.toInt();
        // The number is captured by value, because the text is made after this handler has ended.
        throw Refusal([students] {
            return students > 0
                ? tr("No se puede eliminar: %n alumnos tienen acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.",
                      "", students)
                : tr("No se puede eliminar: el curso tiene acceso vigente, sea por inscripción directa, por un programa o por una carrera que lo incluye. Resolvé esos accesos primero.");
        });
    }
    // Good news with the look of an error: show() then doesn't let the next outcome replace it at
    // once.
    show(tr("Curso \"%1\" eliminado definitivamente.").arg(name), SnackBar::Error);
}

void CourseDecisions::remove(const QString &courseId)
{
    ask(
        courseId, [this, courseId] { return removeForGood(courseId); },
        [](const std::exception &error) { return tr("No se pudo eliminar el curso: %1").arg(errorUserText(error)); });
}

#include "moc_coursedecisions.cpp"
