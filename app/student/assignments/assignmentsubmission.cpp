/*
 * Takes one student's hand-in of an assignment from draft to sent, and tells the screen what can
 * be done next. Most actions pass through start(), which lets one run at a time, and finish(),
 * which awaits it, reads the submissions again, shows the outcome and only then clears m_busy. The
 * phase is computed from the newest attempt and the resubmissions left. setAssignment() has to
 * come first, since the readings, the actions and the lookup of the upload all use m_assignment.
 * Uploads live in the shared SubmissionUploads under the assignment's id, so this object only
 * follows them.
 */
#include "assignmentsubmission.h"

#include "backendclient.h"
#include "clock.h"
#include "coursework.h"
#include "fields.h"
#include "institutionstorage.h"
#include "notificationsstore.h"
#include "once.h"
#include "outside.h"
#include "refusedanswer.h"
#include "snackbars.h"
#include "stepmaterial.h"
#include "unfinishedact.h"
#include "userstores.h"

// Texts for the backend's error codes, which failureText() tries before anything else. They are
// only marked for translation here, under the context named first.
static const RefusalTexts refusals{"AssignmentSubmissionState",
    {
        {"no_course_access", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "No tenés acceso a este curso.")},
        {"submission_in_progress",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Ya entregaste: esperá la devolución del instructor.")},
        {"submission_already_sent",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Ya entregaste: esperá la devolución del instructor.")},
        {"already_approved", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Este trabajo ya está aprobado.")},
        {"already_failed", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Este trabajo ya fue calificado.")},
        {"resubmission_limit_reached",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Se agotaron las reentregas permitidas para este trabajo.")},
        {"no_files_attached", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Subí al menos un archivo antes de entregar.")},
        {"step_not_reached",
            QT_TRANSLATE_NOOP("AssignmentSubmissionState",
                "Todavía no llegaste a este trabajo práctico en el curso. Completá los pasos anteriores para poder "
                "entregarlo.")},
        {"invalid_state", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "El estado de la entrega cambió.")},
        {"assignment_not_found", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "El trabajo práctico ya no existe.")},
        {"submission_not_found", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Esta entrega ya no existe.")},
        {"not_submission_owner", QT_TRANSLATE_NOOP("AssignmentSubmissionState", "Esta entrega no es tuya.")},
    }};

/// Whether the person has acted on what is no longer so.
static bool isOutdated(const std::exception &failure)
{
    // With these codes the screen shows an old state: finish() adds that it was updated, and
    // open() reads again. A code such as no_files_attached is left out, because the state shown is
    // still right then.
    static const QStringList codes{"submission_in_progress", "submission_already_sent", "already_approved", "already_failed",
        "resubmission_limit_reached", "invalid_state", "submission_not_found", "file_not_found"};
    return std::ranges::any_of(codes, [&failure](const QString &code) { return says(failure, code); });
}

AssignmentSubmissionState::Phase classifySubmission(const QString &status, std::optional<int> resubmissionsLeft)
{
    using State = AssignmentSubmissionState;
    // An empty status means that no attempt is stored yet, which counts as a draft.
    if (status.isEmpty() || status == "draft")
        return State::Draft;
    if (status == "submitted" || status == "in_review")
        return State::InReview;
    // Without a limit, one is assumed to be left, so the attempt is Retryable. With
    // needs_correction and 0 left it is Exhausted.
    if (status == "needs_correction" || status == "not_accepted")
        return resubmissionsLeft.value_or(1) > 0 ? State::Retryable : State::Exhausted;
    // Takes in approved and failed work as well as a status that is not known here, so nothing can
    // be changed in those cases.
    return State::Closed;
}

int countResubmissionsLeft(int most, const QList<Submission> &submissions)
{
    // The one that is being prepared counts, also before anything of it is stored.
    const int handIns = std::max(1, int(submissions.size()));
    // The first attempt is no resubmission, hence the + 1. With a limit of 2, no or one submission
    // leaves 2 - 1 + 1 = 2, three leave 0, and a fourth would give -1, which is raised to 0.
    return std::max(0, most - handIns + 1);
}

AssignmentSubmissionState::AssignmentSubmissionState()
{
    // This signal comes for the uploads of other assignments too, so followUpload() compares the
    // state of its own.
    connect(&shared<SubmissionUploads>(), &SubmissionUploads::changed, this, &AssignmentSubmissionState::followUpload);
    connect(&shared<Today>(), &Today::changed, this, &FlowOwner::changed);
    // During an action nothing is loaded, because finish() reads again at its end anyway.
    whenNotified({"assignment_graded", "assignment_not_accepted"}, this, [this] {
        if (!m_busy)
            load();
    });
}

void AssignmentSubmissionState::setAssignment(const Assignment &assignment)
{
    // Has to be set before upload() is called, which looks up the entry by this id.
    m_assignment = assignment;
    // Remembers an upload that is already running, so that followUpload() notices when it ends.
    m_wasSending = upload().sending;
    Q_EMIT changed();
    load();
    loadMaterial();
}

AssignmentSubmissionState::Phase AssignmentSubmissionState::phase() const
{
    const int left = resubmissionsLeft();
    // The -1 for no limit must not get through as a number: it is not above 0 and would turn
    // Retryable into Exhausted.
    return classifySubmission(m_assignment.latest.status, left < 0 ? std::nullopt : std::optional(left));
}

// Also -1 until the setting has been read.
int AssignmentSubmissionState::resubmissionsLeft() const
{
    return m_mostResubmissions ? countResubmissionsLeft(*m_mostResubmissions, m_submissions) : -1;
}

QList<StoredFile> AssignmentSubmissionState::files() const
{
    QList<StoredFile> files = m_assignment.latest.files;
    // The stored list can already hold the file that is being sent, or that broke off. The page
    // gets that one through the upload property and would show it twice.
    files.removeIf([sent = upload().fileId()](const StoredFile &file) { return file.id == sent; });
    return files;
}

QList<Submission> AssignmentSubmissionState::earlier() const
{
    // Relies on the newest being first. With no submission or just one, mid(1) gives an empty
    // list.
    QList<Submission> earlier = m_submissions.mid(1);
    earlier.removeIf([](const Submission &submission) { return submission.status == "draft"; });
    return earlier;
}

static Task<std::optional<int>> loadMostResubmissions(QString courseId)
{
    const auto settings =
        co_await backend().from("course_assignment_settings").select("max_resubmissions").eq("course_id", courseId).maybeRow();
    // A missing row and a value that is no number both mean no limit, while 0 is a real limit that
    // allows no resubmission.
    const QJsonValue most = settings.value_or(QJsonObject())["max_resubmissions"];
    co_return most.isDouble() ? std::optional(most.toInt()) : std::nullopt;
}

Task<AssignmentSubmissionState::Loaded> AssignmentSubmissionState::loadAll(Assignment assignment)
{
    // Asked for before the submissions are awaited, so that both requests can be under way
    // together.
    auto most = loadMostResubmissions(assignment.courseId);
    Loaded loaded;
    loaded.submissions = co_await loadSubmissions(assignment.id, backend().currentUserId());
    loaded.mostResubmissions = co_await std::move(most);
    co_return std::move(loaded);
}

// finish() and remove() await this because they go on with the new submissions; load() only sets
// it going.
Task<> AssignmentSubmissionState::reload()
{
    try {
        co_await read(m_reading, loadAll(m_assignment), [this](const Loaded &loaded) {
            m_submissions = loaded.submissions;
            m_mostResubmissions = loaded.mostResubmissions;
            // With no submission this is an empty one, whose empty status makes the phase Draft.
            m_assignment.latest = m_submissions.value(0);
            // Comes last, since phase() computes from the three members set above.
            m_assignment.isExhausted = phase() == Exhausted;
        });
    } catch (const FlowEnded &) {
        // A newer reading goes on.
    }
}

void AssignmentSubmissionState::loadMaterial()
{
    read(m_materialReading, loadStepMaterial(m_assignment.courseId, m_assignment.stepId),
        [this](const QList<StoredFile> &files) { m_material = files; });
}

void AssignmentSubmissionState::followUpload()
{
    // One that an earlier look at this assignment has begun.
    const bool sending = upload().sending;
    // Loads only when an upload has just ended, from true to false, and no action of this object
    // is running, as finish() would read again itself. The exchange stands first so that
    // m_wasSending is brought up to date on each call.
    if (std::exchange(m_wasSending, sending) && !sending && !m_busy)
        load();
    Q_EMIT changed();
}

// Picks the most exact text there is: a Refusal speaks for itself, a backend error is looked up by
// its code, and whatever remains gets the action's general text.
static QString failureText(const std::exception &failure, const QString &otherwise)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (!error)
        return dynamic_cast<const Refusal *>(&failure) ? errorUserText(failure) : otherwise;
    for (const QString &known : {refusals.find(*error), backendErrorUserText(*error)}) {
        if (!known.isEmpty())
            return known;
    }
    // A state error that neither lookup knows shows its own message, such as the one that
    // openDraft() throws.
    if (error->kind == BackendError::Kind::State && !error->message.isEmpty())
        return error->message;
    // A lost connection is explained after the general text, since it tells the person why the
    // action failed.
    return error->kind == BackendError::Kind::Connection ? otherwise + ' ' + errorUserText(*error) : otherwise;
}

// Does nothing while an action or an upload is running, including an upload begun from an earlier
// look at this assignment. The failure text is used when the error has nothing better to say.
void AssignmentSubmissionState::start(const QString &failure, const std::function<Task<QString>()> &action)
{
    if (isBusy())
        return;
    // Set before action() is called, because attach() clears it again at its beginning.
    m_busy = true;
    Q_EMIT changed();
    runDetached(finish(action(), failure));
}

// Both parameters are taken by value, since the caller has returned long before this ends.
Task<> AssignmentSubmissionState::finish(Task<QString> action, QString failure)
{
    QString said;
    auto look = SnackBars::Neutral;
    try {
        said = co_await whileShown(std::move(action));
    } catch (const std::exception &error) {
        said = failureText(error, failure);
        if (isOutdated(error))
            said = tr("%1 Actualizamos la pantalla.").arg(said);
        look = SnackBars::Error;
    }
    // Also after a failure, and before the message, so that the person reads it next to the new
    // state.
    co_await whileShown(reload());
    // An empty text means there is nothing to tell, as when no file was chosen. If no page shows
    // the hand-in any more, the title goes in front to say which work is meant.
    if (!said.isEmpty())
        snackBars().showNow(m_pages > 0 ? said : m_assignment.title + ": " + said, look);
    // Cleared only after the reading, so that no other action starts from old submissions. The
    // signal below also lets HandIns end this object if its page is gone.
    m_busy = false;
    Q_EMIT changed();
}

Task<QString> AssignmentSubmissionState::openDraft()
{
    // A linear course takes a hand-in only after the steps before, which may still be on their way.
    co_await whileShown(finishWritingUserStores());
    const QString id =
        textOf(co_await whileShown(backend().call("create_submission_draft", {{"p_assignment_id", m_assignment.id}})));
    // Without an id there is no draft to put a file in, so an empty answer counts as a failure and
    // the caller goes no further.
    if (id.isEmpty())
        throw BackendError(BackendError::Kind::State, "no_draft", tr("No se pudo abrir la entrega."));
    co_return QString(id);
}

void AssignmentSubmissionState::startNewAttempt()
{
    start(tr("No se pudo empezar otra entrega."), [this] { return beginAttempt(); });
}

Task<QString> AssignmentSubmissionState::beginAttempt()
{
    // The id is not needed here: finish() reads the submissions again and so brings in the new
    // draft.
    co_await openDraft();
    co_return tr("Ya podés preparar la nueva entrega.");
}

void AssignmentSubmissionState::attachFile()
{
    start(tr("No se pudo subir el archivo."), [this] { return attach(); });
}

Task<QString> AssignmentSubmissionState::attach()
{
    // While the picker is open, a notification may reload the hand-in, and closing its page may
    // end it.
    m_busy = false; // until the student has chosen
    Q_EMIT changed();
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí un archivo para entregar"), {}));
    m_busy = true;
    Q_EMIT changed();
    // Nothing was chosen. The empty text keeps finish() from showing a message.
    if (path.isEmpty())
        co_return {};
    // The draft is opened only now, so that a cancelled choice leaves none behind. Its id becomes
    // the assignmentKey, whereas SubmissionUploads keeps the upload under the id of the
    // assignment.
    const InstitutionUpload file{.path = path,
        .fileType = "assignment",
        .institutionId = m_assignment.institutionId,
        .courseId = m_assignment.courseId,
        .assignmentKey = co_await openDraft(),
        .folderId = {}};
    // Lives until the coroutine ends, also when the upload throws.
    const UnfinishedAct act(m_assignment.title);
    co_await whileShown(shared<SubmissionUploads>().send(m_assignment.id, file));
    co_return tr("Se agregó el archivo.");
}

void AssignmentSubmissionState::resumeUpload()
{
    // Without an id from the storage there is no begun upload to go on with.
    if (!upload().fileId().isEmpty())
        start(tr("No se pudo retomar la subida."), [this] { return resume(); });
}

Task<QString> AssignmentSubmissionState::resume()
{
    const UnfinishedAct act(m_assignment.title);
    co_await whileShown(shared<SubmissionUploads>().resume(m_assignment.id));
    co_return tr("Se completó la subida.");
}

void AssignmentSubmissionState::removeFile(const QString &fileId)
{
    start(tr("No se pudo quitar el archivo."), [this, fileId] { return remove(fileId); });
}

// Takes the id by value, because the string that QML passed is gone once the coroutine has been
// suspended.
Task<QString> AssignmentSubmissionState::remove(QString fileId)
{
    // Judged by the last reading. The text is returned, not thrown, so it appears as a neutral
    // message.
    if (phase() != Draft)
        co_return tr("Esta entrega ya se envió: no se puede cambiar.");
    co_await whileShown(deleteInstitutionFile(fileId));
    // If the file was an upload that broke off, its entry goes too; otherwise the page would still
    // offer to resume it.
    if (upload().fileId() == fileId)
        shared<SubmissionUploads>().forget(m_assignment.id);
    // finish() will read again as well, but the check below needs the list as it is after the
    // deletion.
    co_await whileShown(reload());
    // The call went through and yet the file is still listed, so this is reported as a failure and
    // not as a success.
    if (std::ranges::find(m_assignment.latest.files, fileId, &StoredFile::id) != m_assignment.latest.files.end())
        throw Refusal([] { return tr("No se pudo quitar el archivo."); });
    co_return tr("Se quitó el archivo.");
}

// m_opening is a guard of its own beside m_busy: a second call does nothing until open() has
// ended.
void AssignmentSubmissionState::openFile(const QString &fileId)
{
    // Also while something is sent.
    if (!std::exchange(m_opening, true))
        runDetached(open(fileId));
}

Task<> AssignmentSubmissionState::open(QString fileId)
{
    const QString failure = tr("No se pudo abrir el archivo.");
    try {
        const QUrl link = co_await whileShown(getInstitutionFileDownloadUrl(fileId));
        // A link that can't be opened gives false and no exception, so it needs its own message.
        if (!outside().openWebPage(link))
            snackBars().showNow(failure, SnackBars::Error);
    } catch (const std::exception &error) {
        snackBars().showNow(failureText(error, failure), SnackBars::Error);
        // This doesn't run through finish(), so an outdated screen has to be loaded again here.
        if (isOutdated(error))
            load();
    }
    // Reached after success and after a caught error alike. If it stayed set, no file could be
    // opened any more.
    m_opening = false;
}

// With files missing it only emits lacksFiles and sends nothing; once the person agrees, it is
// called again with true.
void AssignmentSubmissionState::submit(bool mayLackFiles)
{
    // Those that broke off before the program was last closed are only in the storage's list.
    QStringList lacking{upload().name()};
    // files() leaves out the current upload, whose name is already in the list, so no file is
    // named twice.
    for (const StoredFile &file : files()) {
        if (!file.hasArrived)
            lacking.append(file.name);
    }
    // Without an upload the first name is empty. One unfinished a.pdf then gives an empty name and
    // a.pdf, of which only a.pdf remains.
    lacking.removeAll({});
    if (!mayLackFiles && !lacking.isEmpty())
        return void(Q_EMIT lacksFiles(lacking));
    // Without a stored submission there is no id to send, so nothing happens.
    if (!m_submissions.isEmpty())
        start(tr("No se pudo enviar la entrega."), [this] { return handIn(); });
}

Task<QString> AssignmentSubmissionState::handIn()
{
    // The phase may have changed since the button was shown. Nothing is sent then, and the person
    // gets a neutral message.
    if (phase() != Draft)
        co_return tr("Esta entrega ya se había enviado.");
    const UnfinishedAct act(m_assignment.title);
    // send and isDone are named locals for a reason: a lambda coroutine reads its captures from
    // the lambda object, which therefore has to live until once() has been awaited.
    const auto send = [this]() -> Task<> {
        // The ids are collected before the first deletion, because m_assignment can change while a
        // deletion is awaited.
        QStringList unfinished{upload().fileId()};
        for (const StoredFile &file : files()) {
            if (!file.hasArrived)
                unfinished.append(file.id);
        }
        unfinished.removeAll({});
        // Files that never fully arrived are deleted before the hand-in is sent, so that they
        // don't stay in it.
        for (const QString &fileId : std::as_const(unfinished))
            co_await whileShown(deleteInstitutionFile(fileId));
        shared<SubmissionUploads>().forget(m_assignment.id);
        co_await whileShown(backend().call("submit_assignment", {{"p_submission_id", m_assignment.latest.id}}));
    };
    // Asks the backend and not m_submissions, which still holds the state from before sending. The
    // newest attempt counts as sent as soon as it is no draft.
    const auto isDone = [this]() -> Task<bool> {
        const auto now = co_await whileShown(loadSubmissions(m_assignment.id, backend().currentUserId()));
        co_return !now.isEmpty() && now[0].status != "draft";
    };
    // The key holds the id of the attempt, so a later attempt at the same assignment is a
    // different act.
    co_await once("hand in " + m_assignment.latest.id, send, isDone);
    // Makes phase() give InReview at once, which takes the draft's actions away.
    m_assignment.latest.status = "submitted"; // also when it can't be read again
    Q_EMIT shared<CompletedSteps>().changed(m_assignment.courseId);
    co_return tr("Enviaste tu entrega.");
}

#include "moc_assignmentsubmission.cpp"
