/*
 * Runs a student's hand-in of an assignment as a series of actions that exclude one another. A
 * public method takes the busy flag with begin() and hands a coroutine to finish(), which awaits
 * it, turns its text or its failure into a message, reads the state again and frees the flag.
 * read() loads the attempts and the files of the newest, and classifySubmission() derives from
 * them the phase that remove() and handIn() check. An upload that breaks off stays in m_upload
 * until it is resumed or another one replaces it.
 */
#include "assignmentsubmission.h"

#include "backendclient.h"
#include "courseplayer.h"
#include "courseprogress.h"
#include "fields.h"
#include "orgstorage.h"
#include "outside.h"
#include "snackbars.h"

// QT_TRANSLATE_NOOP leaves the literals as they are and just marks them for extraction: this
// object is built during static initialisation, before main() can install a translator.
static const ErrorTexts refusals("AssignmentSubmissionState",
    {
        {"no_course_access", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "No tenés acceso a este curso.")},
        {"submission_in_progress",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Ya entregaste: esperá la devolución del instructor.")},
        {"submission_already_sent",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Ya entregaste: esperá la devolución del instructor.")},
        {"already_approved", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Este trabajo ya está aprobado.")},
        {"already_failed", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Este trabajo ya fue calificado.")},
        {"resubmission_limit_reached",
            QT_TRANSLATE_NOOP(
                "AssignmentSubmissionState", "Se agotaron las reentregas permitidas para este trabajo.")},
        {"no_files_attached",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Subí al menos un archivo antes de entregar.")},
        {"step_not_reached",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState",
                "Todavía no llegaste a este trabajo práctico en el curso. Completá los pasos anteriores para poder "
                "entregarlo.")},
        {"invalid_state", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "El estado de la entrega cambió.")},
        {"assignment_not_found",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "El trabajo práctico ya no existe.")},
        {"submission_not_found", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Esta entrega ya no existe.")},
        {"not_submission_owner", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Esta entrega no es tuya.")},
    });

/// Whether the person has acted on what is no longer so.
static bool isOutdated(const BackendError &error)
{
    // Refusals that show the screen to be behind the backend; finish() adds to their text that the
    // screen was updated. A code such as no_course_access isn't among them, since reading again
    // changes nothing about it.
    static const QStringList codes{"submission_in_progress", "submission_already_sent", "already_approved", "already_failed",
        "resubmission_limit_reached", "invalid_state", "submission_not_found", "file_not_found"};
    // The code may also stand inside a longer message, so both places are searched.
    return std::ranges::any_of(
        codes, [&error](const QString &code) { return error.code == code || error.message.contains(code); });
}

AssignmentSubmissionState::Phase classifySubmission(const QString &status, std::optional<int> resubmissionsLeft)
{
    using State = AssignmentSubmissionState;
    // An empty status means that there is no attempt yet, which is treated like a draft.
    if (status.isEmpty() || status == "draft")
        return State::Draft;
    if (status == "submitted" || status == "in_review")
        return State::InReview;
    // An unknown number left counts as 1, so without a limit the attempt stays retryable.
    if (status == "needs_correction" || status == "not_accepted")
        return resubmissionsLeft.value_or(1) > 0 ? State::Retryable : State::Exhausted;
    // A status that isn't named above ends here too, so a new one from the backend allows no
    // action until it is added.
    return State::Closed;
}

Task<> AssignmentSubmissionState::read()
{
    m_loading = true;
    Q_EMIT changed();
    try {
        auto settingsLoad = backend()
                                .from("course_assignment_settings")
                                .select("max_resubmissions")
                                .eq("course_id", m_courseId)
                                .maybeRow();
        // Sorted by falling attempt number, because attempts[0] is taken as the newest below.
        const QJsonArray attempts =
            co_await whileShown(backend()
                    .from("assignment_submissions")
                    .select("id, attempt_number, status, submitted_at, result_at, not_accepted_reason_code, "
                            "not_accepted_notes, review_notes, grade")
                    .eq("assignment_id", m_assignmentId)
                    .eq("user_id", backend().currentUserId())
                    .order("attempt_number", TableQuery::Descending)
                    .rows());
        // A course without a settings row, or with a null limit, gives no number here and so has
        // no limit.
        const QJsonValue most = (co_await whileShown(std::move(settingsLoad))).value_or(QJsonObject())["max_resubmissions"];
        // Drafts haven't been handed in and don't use up an attempt.
        const int sent = int(std::ranges::count_if(
            attempts, [](const QJsonValue &attempt) { return attempt["status"] != "draft"; }));
        const QJsonObject newest = attempts.isEmpty() ? QJsonObject() : attempts[0].toObject();
        QList<StoredFile> files;
        if (const QString id = textOf(newest["id"]); !id.isEmpty())
            files = (co_await whileShown(listAssignmentFiles({id}, "assignment"))).value(id);
        // The members change only after the last wait, so a failed request leaves the earlier
        // submission, files and phase together on the screen.
        m_submission = newest;
        m_files = files;
        // The first hand-in is no resubmission, hence the + 1: with a limit of 2, one sent attempt
        // leaves 2 - 1 + 1 = 2, and three leave 0. max() keeps the number from going negative when
        // the limit was lowered later.
        m_phase = classifySubmission(newest["status"].toString(),
            most.isDouble() ? std::optional(std::max(0, most.toInt() - sent + 1)) : std::nullopt);
        m_errorText.clear();
    } catch (const BackendError &error) {
        m_errorText = errorUserText(error);
    }
    m_loading = false;
    Q_EMIT changed();
}

// Whoever gets true must start finish(), which is what clears m_busy again.
bool AssignmentSubmissionState::begin()
{
    if (m_busy)
        return false;
    m_busy = true;
    Q_EMIT changed();
    return true;
}

Task<> AssignmentSubmissionState::finish(Task<QString> action, QString failure)
{
    QString said;
    auto look = SnackBars::Neutral;
    try {
        said = co_await whileShown(std::move(action));
    } catch (const BackendError &error) {
        // The text is chosen in this order: a known one for the code, the message of a State
        // error, which is written for people, and last the caller's general text. The State errors
        // with an empty message in remove() and open() count on that last step.
        const QString known = backendErrorUserText(error);
        const bool isForPeople = error.kind == BackendError::Kind::State && !error.message.isEmpty();
        said = !known.isEmpty() ? known : isForPeople ? error.message : failure;
        if (isOutdated(error))
            said = tr("%1 Actualizamos la pantalla.").arg(said);
        look = SnackBars::Error;
    }
    // Read again after success and failure alike, and before m_busy is cleared, so that the next
    // action checks a fresh phase.
    co_await whileShown(read());
    m_busy = false;
    m_progress = -1;
    Q_EMIT changed();
    // An empty text means that there is nothing to tell, as when the file dialog was cancelled.
    if (!said.isEmpty())
        snackBars().show(said, look);
}

void AssignmentSubmissionState::showProgress(double fraction)
{
    m_progress = fraction;
    Q_EMIT changed();
}

Task<QString> AssignmentSubmissionState::openDraft()
{
    // Progress that is still being written goes first, since the backend can refuse a hand-in with
    // step_not_reached.
    co_await whileShown(shared<CourseProgress>().finishWriting());
    const QString id =
        textOf(co_await whileShown(backend().call("create_submission_draft", {{"p_assignment_id", m_assignmentId}})));
    // As a State error with a message, this text reaches the person through finish().
    if (id.isEmpty())
        throw BackendError(BackendError::Kind::State, "no_draft", tr("No se pudo abrir la entrega."));
    co_return QString(id);
}

void AssignmentSubmissionState::startNewAttempt()
{
    // The object is passed as a parameter instead of being captured: a coroutine keeps its
    // parameters, but a lambda's captures die with the closure when this method returns.
    const auto start = [](AssignmentSubmissionState *self) -> Task<QString> {
        co_await self->openDraft();
        co_return tr("Ya podés preparar la nueva entrega.");
    };
    if (begin())
        runDetached(finish(start(this), tr("No se pudo empezar otra entrega.")));
}

void AssignmentSubmissionState::attachFile()
{
    if (begin())
        runDetached(finish(upload(), tr("No se pudo subir el archivo.")));
}

Task<QString> AssignmentSubmissionState::upload()
{
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí un archivo para entregar"), {}));
    if (path.isEmpty())
        co_return {};
    // Forgotten only once a file has been chosen, so cancelling the dialog leaves an interrupted
    // upload resumable. The draft is opened after that too, so a cancelled dialog creates none.
    m_upload.reset();
    showProgress(0);
    const QString draft = co_await openDraft();
    co_await whileShown(uploadOrgFile({.path = path,
                                          .fileType = "assignment",
                                          .organizationId = m_organizationId,
                                          .courseId = m_courseId,
                                          .assignmentKey = draft},
        report()));
    // Skipped when the upload throws; what started() stored then stays, and canResume() turns true
    // once the action is over.
    m_upload.reset();
    co_return tr("Se agregó el archivo.");
}

OrgUploadReport AssignmentSubmissionState::report()
{
    // The callbacks are handed to the upload and may be called after this object is gone; the
    // QPointer is null by then.
    const QPointer<AssignmentSubmissionState> shown(this);
    return {.progress =
                [shown](double fraction) {
                    if (shown)
                        shown->showProgress(fraction);
                },
        .started =
            [shown](const StartedUpload &upload) {
                if (shown)
                    shown->m_upload = upload;
            }};
}

void AssignmentSubmissionState::resumeUpload()
{
    // m_upload is checked before begin(), which would otherwise set m_busy with no finish() to
    // clear it.
    if (m_upload && begin())
        runDetached(finish(resume(), tr("No se pudo retomar la subida.")));
}

Task<QString> AssignmentSubmissionState::resume()
{
    co_await whileShown(resumeOrgUpload(*m_upload, report()));
    m_upload.reset();
    co_return tr("Se completó la subida.");
}

void AssignmentSubmissionState::removeFile(const QString &fileId)
{
    if (begin())
        runDetached(finish(remove(fileId), tr("No se pudo quitar el archivo.")));
}

// Takes the id by value, because the coroutine goes on after the caller's reference may have
// ended.
Task<QString> AssignmentSubmissionState::remove(QString fileId)
{
    if (m_phase != Draft)
        co_return tr("Esta entrega ya se envió: no se puede cambiar.");
    co_await whileShown(callOrgStorageFunction("org-storage-delete-file", {{"file_id", fileId}}));
    // The deletion counts as done only when the file is missing from a fresh list.
    co_await whileShown(read());
    if (std::ranges::any_of(m_files, [&fileId](const StoredFile &file) { return file.id == fileId; }))
        throw BackendError(BackendError::Kind::State, "not_removed", {});
    co_return tr("Se quitó el archivo.");
}

void AssignmentSubmissionState::openFile(const QString &fileId)
{
    if (begin())
        runDetached(finish(open(fileId), tr("No se pudo abrir el archivo.")));
}

Task<QString> AssignmentSubmissionState::open(QString fileId)
{
    const QUrl link = co_await whileShown(getOrgFileDownloadUrl(fileId));
    if (!outside().openWebPage(link))
        throw BackendError(BackendError::Kind::State, "not_opened", {});
    // The opened page speaks for itself, so finish() gets no text.
    co_return {};
}

void AssignmentSubmissionState::submit()
{
    if (!m_submission.isEmpty() && begin())
        runDetached(finish(handIn(), tr("No se pudo enviar la entrega.")));
}

Task<QString> AssignmentSubmissionState::handIn()
{
    if (m_phase != Draft)
        co_return tr("Esta entrega ya se había enviado.");
    co_await whileShown(backend().call("submit_assignment", {{"p_submission_id", m_submission["id"]}}));
    // Runs detached, so the confirmation doesn't wait for the course to catch up.
    runDetached(shared<CoursePlayer>().syncCompletedSteps(m_courseId));
    co_return tr("Enviaste tu entrega.");
}
