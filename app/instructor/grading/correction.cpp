/*
 * Carries an instructor's decision on a hand-in to the backend, sends correction files for it, and
 * keeps what is typed until it is used. Accepting, giving back and grading each hand decide a
 * function that builds a Decision; sendDecision checks it against fresh data where needed, calls
 * the backend and puts the outcome into m_work before announcing it with decided. Uploads run
 * beside this as rows of m_uploads, and a grade is refused while a row without a failure remains.
 * Corrections keeps one Correction per submission id, restores its typed text from BegunWork and
 * stores it again on each changed signal.
 */
#include "correction.h"

#include "backendclient.h"
#include "begunwork.h"
#include "coursesstore.h"
#include "formrow.h"
#include "institutionstorage.h"
#include "names.h"
#include "notificationsstore.h"
#include "numbers.h"
#include "once.h"
#include "outside.h"
#include "refusedanswer.h"
#include "snackbars.h"
#include "states.h"
#include "unfinishedact.h"

#include <QFileInfo>
#include <QUuid>

using namespace std::chrono_literals;

namespace {

// Keyed by the backend's error codes. The texts are only marked for translation here, because a
// global is built before a translator can be installed.
const RefusalTexts refusals{"Correction",
    {
        {"not_authorized", QT_TRANSLATE_NOOP("Correction", "No tenés permiso para corregir este trabajo práctico.")},
        {"invalid_state", QT_TRANSLATE_NOOP("Correction", "El estado de la entrega cambió mientras la corregías.")},
        {"reason_required", QT_TRANSLATE_NOOP("Correction", "Indicá por qué no se acepta la entrega.")},
        {"grade_required", QT_TRANSLATE_NOOP("Correction", "Ingresá la nota.")},
        {"grade_out_of_range", QT_TRANSLATE_NOOP("Correction", "La nota tiene que estar entre 0 y 100.")},
        {"invalid_result", QT_TRANSLATE_NOOP("Correction", "Elegí un resultado válido.")},
        {"submission_not_found", QT_TRANSLATE_NOOP("Correction", "La entrega ya no existe.")},
    }};

// The second argument may lack a status, as a numeric grade does until the backend works it out.
// So a stored submission with grade 85 and status "approved" matches an outcome with grade 85 and
// no status, if notes and reason agree too.
bool sameDecision(const Submission &one, const Submission &other)
{
    const auto decision = [](const Submission &submission) {
        return std::tuple(submission.id, submission.grade, submission.reviewNotes, submission.reasonCode, submission.reasonNotes);
    };
    return decision(one) == decision(other) && (one.status == other.status || other.status.isEmpty());
}

/// Nothing when it can't be read.
Task<std::optional<Submission>> readAgain(Submission submission, QString studentId)
{
    // A failed load and a submission that is absent from the student's attempts both end in
    // nullopt, which sendDecision's isDone takes as not done.
    try {
        const QList<Submission> attempts = co_await loadSubmissions(submission.assignmentId, studentId);
        const auto current = std::ranges::find(attempts, submission.id, &Submission::id);
        if (current != attempts.end())
            co_return Submission(*current);
    } catch (const std::exception &) {
    }
    co_return std::nullopt;
}

}

QString CorrectionUpload::name() const
{
    return QFileInfo(upload.path).fileName();
}

// Read from the disk at each call, so a file that is gone by now counts as 0 bytes.
QString CorrectionUpload::sizeText() const
{
    return fileSizeText(QFileInfo(upload.path).size());
}

// Leaves out upload and looks at started only for its presence, so rows that differ just in those
// details compare equal.
bool CorrectionUpload::operator==(const CorrectionUpload &other) const
{
    return id == other.id && progress == other.progress && failure == other.failure &&
        started.has_value() == other.started.has_value();
}

/// Why the backend refused a decision, for the instructor.
static QString gradingErrorText(const std::exception &error)
{
    const QString known = refusals.find(error);
    return known.isEmpty() ? errorUserText(error) : known;
}

// The value is the code that comes back through the reason property and is sent as p_reason_code;
// the text is only for display.
QVariantList Correction::reasons()
{
    QVariantList reasons;
    for (const auto &[code, label] : returnedReasons)
        reasons.append(QVariantMap{{"value", code}, {"text", returnedReasonLabel(code)}});
    return reasons;
}

Correction::Correction(const QString &courseId, const StudentWork &work) : m_courseId(courseId), m_work(work) {}

void Correction::setWork(const StudentWork &work)
{
    // New work is dropped, not queued, while a decision is on its way: sendDecision still compares
    // with m_work.submission and puts the outcome there itself.
    if (m_deciding.busy || m_work == work)
        return;
    m_work = work;
    Q_EMIT changed();
}

// One flat object of file keys and names, so that requireSame can compare hand-in files and
// corrections in one go.
static QJsonObject filesOf(const Submission &submission)
{
    QJsonObject files = seenFiles("file", submission.files);
    const QJsonObject corrections = seenFiles("correction", submission.corrections);
    for (auto file = corrections.begin(); file != corrections.end(); ++file)
        files[file.key()] = file.value();
    return files;
}

void Correction::setSubmission(const Submission &submission)
{
    // Taken before the lists are emptied below, and also while a decision is on its way, when
    // setWork ignores the rest.
    m_seenFiles = filesOf(submission);
    StudentWork work = m_work;
    work.submission = submission;
    work.submission.files.clear(); // lists of hand-ins have none
    work.submission.corrections.clear();
    setWork(work);
}

void Correction::setShown(bool shown)
{
    m_shown = shown;
    // Runs on showing and on hiding alike, so an old failure doesn't meet the next visit.
    if (!m_deciding.busy)
        m_deciding.clearFailure();
}

// Accepting carries no scale, and its status "in_review" makes sendDecision skip requireSame.
void Correction::accept()
{
    runDetached(decide([this] {
        Submission outcome = m_work.submission;
        outcome.status = "in_review";
        const QJsonObject parameters{
            {"p_submission_id", outcome.id}, {"p_accept", true}, {"p_reason_code", QJsonValue()}, {"p_notes", QJsonValue()}};
        return Decision{"intake_assignment", parameters, outcome};
    }));
}

void Correction::giveBack()
{
    runDetached(decide([this] {
        Submission outcome = m_work.submission;
        outcome.status = "not_accepted";
        outcome.reasonCode = m_reason;
        outcome.reasonNotes = m_reasonNotes.trimmed();
        // Only the reason "other" needs notes. Blanks alone trim to nothing and are refused before
        // the backend is called.
        if (m_reason == "other" && outcome.reasonNotes.isEmpty())
            throw Refusal([] { return tr("Contá por qué no se acepta la entrega."); });
        const QJsonObject parameters{
            {"p_submission_id", outcome.id}, {"p_accept", false}, {"p_reason_code", m_reason}, {"p_notes", outcome.reasonNotes}};
        return Decision{"intake_assignment", parameters, outcome};
    }));
}

void Correction::saveGrade(const GradingScale &scale, bool mayFail)
{
    // Sends nothing on a failing result until the caller comes back with mayFail set. With limits
    // 80 and 40, a typed 35 stops here, while 150 or unreadable text has no result and goes on to
    // the steps below.
    if (!mayFail && (scale.numeric ? scale.resultOfTyped(m_grade) : m_result) == "failed")
        return void(Q_EMIT fails());
    runDetached(decide([this, scale] {
        Submission outcome = m_work.submission;
        outcome.grade = scale.numeric ? parseNumber(m_grade) : std::nullopt;
        // On a numeric scale the status stays empty, because the backend derives it from the
        // grade; sameDecision and sendDecision allow for that.
        outcome.status = scale.numeric ? QString() : m_result;
        outcome.reviewNotes = m_notes.trimmed();
        if (scale.numeric && !outcome.grade)
            throw Refusal([] { return tr("Ingresá la nota."); });
        if (!scale.numeric && m_result.isEmpty())
            throw Refusal([] { return tr("Elegí el resultado."); });
        // A finished upload has left the list through forgetUpload, so a row without a failure is
        // still being sent or taken back. Failed rows don't hold the grade up.
        for (const CorrectionUpload &upload : m_uploads.all()) {
            if (upload.failure.isEmpty()) // nothing can be added to what is passed
                throw Refusal([name = upload.name()] { return tr("Esperá a que termine de subir %1.").arg(name); });
        }
        // One of p_result and p_grade is null, depending on the scale. Dereferencing the grade
        // relies on the refusal above for a missing one.
        const QJsonObject parameters{{"p_submission_id", outcome.id}, {"p_result", scale.numeric ? QJsonValue() : m_result},
            {"p_grade", scale.numeric ? QJsonValue(*outcome.grade) : QJsonValue()}, {"p_notes", outcome.reviewNotes}};
        return Decision{"grade_assignment", parameters, outcome, scale};
    }));
}

Task<> Correction::decide(std::function<Decision()> make)
{
    // make runs inside the function given to act, so a Refusal it throws takes the same way as an
    // error from the backend.
    co_await act(m_deciding, [this, make] { return sendDecision(make()); }, gradingErrorText);
    // m_shown is read after the wait, so it counts where the person is when the failure arrives,
    // not where the decision was started.
    if (!m_shown && !m_deciding.failure().isEmpty()) {
        const QString text = tr("No se pudo guardar la corrección de %1. %2").arg(m_work.name, m_deciding.failure());
        snackBars().show({.text = text, .look = SnackBar::Error});
    }
}

// Builds two objects, what the instructor saw and what holds now, and leaves the verdict to
// requireSeen. Files are entries by key; for a grade, an entry for the scale joins them.
Task<> Correction::requireSame(Decision decision)
{
    const QList<Submission> attempts = co_await whileShown(loadSubmissions(decision.outcome.assignmentId, m_work.id));
    const auto current = std::ranges::find(attempts, decision.outcome.id, &Submission::id);
    if (current == attempts.end())
        co_return; // which the backend refuses
    const GradingScale scale = decision.scale ? co_await whileShown(loadGradingScale(m_courseId)) : GradingScale();
    // The fresh files become the new baseline at once, so a retry after a refusal is measured
    // against them. If no page has shown the files yet, now stands in for seen and no file counts
    // as new.
    QJsonObject now = filesOf(*current), seen = std::exchange(m_seenFiles, now).value_or(now);
    if (seen != now)
        Q_EMIT filesChanged();
    for (const QString &file : now.keys()) { // one's own is no news when it arrives just now
        const auto isThis = [name = now.value(file).toString()](const CorrectionUpload &upload) { return upload.name() == name; };
        // A file can have reached the storage while its row is still in m_uploads, for example
        // marked as failed. Copying the entry to seen makes both sides equal, so it causes no
        // refusal.
        if (!seen.contains(file) && std::ranges::any_of(m_uploads.all(), isThis))
            seen[file] = now.value(file);
    }
    if (decision.scale) {
        // Announced even where this grade keeps its meaning, since others show the scale too.
        if (scale != *decision.scale)
            Q_EMIT shared<Corrections>().scaleChanged(m_courseId, scale);
        // Another scale matters where this grade leads to something else on it.
        const auto meaning = [grade = decision.outcome.grade](const GradingScale &on) {
            return on.numeric ? QJsonValue(grade ? on.resultOf(*grade) : QString()) : QJsonValue();
        };
        // With a pass limit lowered from 80 to 70, a grade of 75 turns from "needs_correction"
        // into "approved" and the sides differ; a 90 is "approved" on both and goes through. A
        // change between numeric and not numeric differs as text against null.
        seen["scale"] = meaning(*decision.scale);
        now["scale"] = meaning(scale);
    }
    const FieldNames names{.context = "Correction",
        .names = {{"file", QT_TRANSLATE_NOOP("Correction", "Archivo de la entrega")},
            {"correction", QT_TRANSLATE_NOOP("Correction", "Archivo de corrección")}},
        .say = [scale](const QString &column, const QJsonValue &) { return column == "scale" ? scale.text() : QString(); }};
    requireSeen(seen, now, names);
}

// send and isDone share outcome by reference: send fills in the status that the backend answers,
// isDone replaces it with the whole stored submission. What follows decideOnce runs only if it
// didn't throw, so a failure leaves the typed text alone.
Task<> Correction::sendDecision(Decision decision)
{
    const UnfinishedAct act(m_work.name);
    Submission outcome = decision.outcome;
    const auto send = [&]() -> Task<> {
        if (outcome.status != "in_review") // which decides nothing yet
            co_await requireSame(decision);
        const QJsonValue status = co_await whileShown(backend().call(decision.procedure, decision.parameters));
        // An answer that isn't text keeps the status that was expected.
        outcome.status = status.toString(outcome.status);
    };
    const auto isDone = [&]() -> Task<bool> {
        const auto now = co_await whileShown(readAgain(m_work.submission, m_work.id));
        if (!now)
            co_return false;
        if (sameDecision(*now, outcome)) {
            outcome = *now;
            co_return true;
        }
        if (now->status != m_work.submission.status) { // somebody else has decided
            // Set directly, because setWork would ignore it while m_deciding is busy.
            m_work.submission = *now;
            Q_EMIT decided(*now);
        }
        co_return false;
    };
    // Accepting and giving back use the same procedure, and so share one key per submission;
    // grading has its own.
    const bool isMine = co_await decideOnce(decision.procedure + outcome.id, send, isDone);
    // Clears only what this decision used up. Accepting clears nothing, so notes for a return that
    // were typed before it remain and turn up in leftOver.
    if (outcome.status == "not_accepted") {
        m_reason = returnedReasons[0].first;
        m_reasonNotes.clear();
    } else if (outcome.status != "in_review") {
        m_grade.clear();
        m_result.clear();
        m_notes.clear();
    }
    // Must come before the signal and tellOutcome: listeners may read work(), and tellOutcome
    // takes the status from m_work.
    m_work.submission = outcome;
    Q_EMIT decided(outcome);
    tellOutcome(isMine);
}

void Correction::tellOutcome(bool isMine) const
{
    const QString &status = m_work.submission.status;
    const QString text = !isMine && status == "in_review"
        ? tr("Otra persona ya había aceptado esta entrega, y puede estar corrigiéndola.")
        : status == "in_review"    ? tr("Entrega aceptada.")
        : status == "not_accepted" ? tr("Entrega devuelta al alumno.")
                                   : tr("Calificado: %1.").arg(stateOf("submission", m_work.submission.status).text);
    snackBars().showNow({.text = text, .look = SnackBar::Success});
}

QString Correction::leftOver() const
{
    // Reason notes belong to "submitted", grade and notes to "in_review". Once a hand-in is
    // accepted, its reason notes are left over; once it is graded or returned, text of both kinds
    // is.
    QStringList texts;
    if (m_work.submission.status != "submitted")
        texts << m_reasonNotes.trimmed();
    if (m_work.submission.status != "in_review")
        texts << m_grade.trimmed() << m_notes.trimmed();
    return joined(texts, "\n");
}

void Correction::copyLeftOver() const
{
    outside().copyText(leftOver());
}

void Correction::discardLeftOver()
{
    // The conditions have to match those in leftOver, or text would stay on offer after being
    // discarded.
    if (m_work.submission.status != "submitted")
        m_reasonNotes.clear();
    if (m_work.submission.status != "in_review") {
        m_grade.clear();
        m_notes.clear();
    }
    m_deciding.clearFailure();
    // Also makes Corrections store the typed text anew, without what was discarded.
    Q_EMIT changed();
}

QJsonObject Correction::typed() const
{
    QJsonObject typed;
    // The preselected reason counts as nothing typed, so an untouched form gives an empty object.
    for (const auto &[name, text] : {std::pair("reason", m_reason == returnedReasons[0].first ? QString() : m_reason),
             std::pair("reason_notes", m_reasonNotes), std::pair("grade", m_grade), std::pair("result", m_result),
             std::pair("notes", m_notes)}) {
        if (!text.isEmpty())
            typed[name] = text;
    }
    return typed;
}

void Correction::restore(const QJsonObject &typed)
{
    // typed leaves out the preselected reason, so a missing one keeps the current value. The other
    // fields become empty when missing. No signal is sent.
    m_reason = typed["reason"].toString(m_reason);
    m_reasonNotes = typed["reason_notes"].toString();
    m_grade = typed["grade"].toString();
    m_result = typed["result"].toString();
    m_notes = typed["notes"].toString();
}

Task<> Correction::pickFile()
{
    const QString path = co_await whileShown(outside().pickFile(tr("Subir corrección"), {}));
    if (path.isEmpty())
        co_return;
    // Names this upload in makeOnce and findMade, so it has to stay the same through retries and
    // removal.
    const QString id = QUuid::createUuid().toString(QUuid::WithoutBraces);
    const QString institution = shared<CoursesStore>().find(m_courseId).value_or(Course()).institutionId;
    const InstitutionUpload upload{.path = path,
        .fileType = "assignment_correction",
        .institutionId = institution,
        .courseId = m_courseId,
        .assignmentKey = m_work.submission.id,
        .folderId = {}};
    // The row has to exist before sendFile, which looks it up by id and does nothing without it.
    m_uploads.set(m_uploads.all() + QList<CorrectionUpload>{{.id = id, .upload = upload}});
    co_await sendFile(id);
}

/// The student's files that look like this one.
static Task<QStringList> findAlike(InstitutionUpload upload)
{
    // Alike means the same submission, file type, name and size in bytes; contents aren't
    // compared. The size is read now, so a file edited since the first try no longer matches.
    const QFileInfo file(upload.path);
    auto alike = backend().from("org_storage_files").select("id").eq("assignment_key", upload.assignmentKey);
    alike.eq("file_type", upload.fileType).eq("original_name", file.fileName()).eq("size_bytes", file.size());
    QStringList ids;
    for (const QJsonValue &row : co_await alike.in("status", {"uploaded", "scanning", "ready"}).rows())
        ids.append(row["id"].toString());
    co_return ids;
}

// The id is taken by value, since the coroutine goes on after the caller's argument is gone.
Task<> Correction::sendFile(QString id)
{
    std::optional<CorrectionUpload> file;
    // Clearing the failure marks the row as being sent again, which holds back saveGrade. The copy
    // in file doesn't follow later changes to the row.
    change(id, [&file](CorrectionUpload &upload) {
        upload.failure.clear();
        file = upload;
    });
    if (!file)
        co_return;
    const UnfinishedAct act(m_work.name);
    // The reports may come when this object is already gone.
    const QPointer<Correction> self(this);
    const InstitutionUploadReport report{
        .progress =
            [self, id](double fraction) {
                if (self)
                    self->change(id, [fraction](CorrectionUpload &upload) { upload.progress = fraction; });
            },
        .started =
            [self, id](const StartedUpload &started) {
                // Kept in the row so that a retry can resume and isOnItsWay can recognize the
                // stored file.
                if (self)
                    self->change(id, [&started](CorrectionUpload &upload) { upload.started = started; });
            }};
    const auto upload = [&] {
        return file->started ? resumeInstitutionUpload(*file->started, report) : uploadInstitutionFile(file->upload, report);
    };
    try {
        const QString stored = co_await whileShown(makeOnce("correction " + id, upload, [&] { return findAlike(file->upload); }));
        // One's own correction joins the baseline, or requireSame would take it for a colleague's.
        if (m_seenFiles)
            m_seenFiles->insert("correction:" + stored, file->name());
    } catch (const std::exception &error) {
        const auto *answer = dynamic_cast<const BackendError *>(&error);
        change(id, [&](CorrectionUpload &upload) {
            upload.failure = backendErrorOrConnectionText(error);
            // Without started, the next retry sends the file from the beginning instead of
            // resuming.
            if (answer && (answer->code == "upload_not_resumable" || answer->code == "file_not_found"))
                upload.started.reset();
        });
        if (!m_shown) {
            const QString text =
                tr("No se pudo subir la corrección para %1. %2").arg(m_work.name, backendErrorOrConnectionText(error));
            snackBars().show({.text = text, .look = SnackBar::Error});
        }
        co_return;
    }
    // The row goes first, so whoever reloads the files on the signal no longer finds this one on
    // its way.
    forgetUpload(id);
    Q_EMIT filesChanged();
    snackBars().show({.text = tr("Archivo de corrección subido."), .look = SnackBar::Success});
}

Task<> Correction::drop(QString id)
{
    const QList<CorrectionUpload> uploads = m_uploads.all();
    const auto dropped = std::ranges::find(uploads, id, &CorrectionUpload::id);
    if (dropped == uploads.end())
        co_return;
    const CorrectionUpload file = *dropped;
    // While it is being taken back, the row has no failure and so holds back saveGrade.
    change(id, [](CorrectionUpload &upload) { upload.failure.clear(); });
    try {
        QString fileId = co_await whileShown(findMade("correction " + id, [&] { return findAlike(file.upload); }));
        // An upload that was begun but not found as made still has a file id to delete. With
        // neither, nothing was stored and only the row goes.
        if (fileId.isEmpty() && file.started)
            fileId = file.started->fileId;
        if (!fileId.isEmpty())
            co_await whileShown(deleteInstitutionFile(fileId));
    } catch (const std::exception &error) {
        const QString reason =
            tr("No se pudo quitar el archivo: puede que ya se haya subido. %1").arg(backendErrorOrConnectionText(error));
        // The row stays, so removing or sending can be tried again.
        change(id, [&reason](CorrectionUpload &upload) { upload.failure = reason; });
        co_return;
    }
    forgetUpload(id);
    Q_EMIT filesChanged();
}

bool Correction::isOnItsWay(const StoredFile &file) const
{
    return std::ranges::any_of(
        m_uploads.all(), [&file](const CorrectionUpload &upload) { return upload.started && upload.started->fileId == file.id; });
}

void Correction::forgetUpload(const QString &id)
{
    QList<CorrectionUpload> uploads = m_uploads.all();
    uploads.removeIf([&id](const CorrectionUpload &upload) { return upload.id == id; });
    m_uploads.set(uploads);
    m_deciding.clearFailure(); // which may have been that it isn't there yet
    Q_EMIT changed();
}

// Works on a copy and sets the rows as a whole. An id that isn't there changes nothing, which is
// how sendFile learns that its row is gone.
void Correction::change(const QString &id, const std::function<void(CorrectionUpload &)> &change)
{
    QList<CorrectionUpload> uploads = m_uploads.all();
    for (CorrectionUpload &upload : uploads) {
        if (upload.id == id)
            change(upload);
    }
    m_uploads.set(uploads);
}

Corrections::Corrections()
{
    m_handingIn.setSingleShot(true);
    m_handingIn.setInterval(1s);
    connect(&m_handingIn, &QTimer::timeout, this, &Corrections::handedIn);
    connect(shared<NotificationsStore>().rows(), &QAbstractItemModel::rowsInserted, this,
        [this](const QModelIndex &, int first, int last) { followNotices(first, last); });
}

void Corrections::followNotices(int first, int last)
{
    // Qt's last row is inclusive: rows 2 to 4 need mid(2, 3).
    const QList<Notification> added = shared<NotificationsStore>().all().mid(first, last - first + 1);
    // A running timer isn't restarted, so a steady stream of notices can't put the signal off
    // beyond a second after the first.
    if (!m_handingIn.isActive() && std::ranges::find(added, "assignment_submitted", &Notification::type) != added.end())
        m_handingIn.start();
}

QSharedPointer<Correction> Corrections::of(const QString &courseId, const StudentWork &work)
{
    // The reference is to the entry in the hash, which is created empty here and filled below.
    QSharedPointer<Correction> &correction = m_corrections[work.submission.id];
    if (correction) {
        correction->setWork(work);
        return correction;
    }
    // Deleting waits for the event loop, so the last holder may let go even during one of the
    // object's own signals.
    correction.reset(new Correction(courseId, work), &QObject::deleteLater);
    const QString place = "correction:" + work.submission.id;
    correction->restore(shared<BegunWork>().at(place));
    connect(correction.get(), &Correction::decided, this, &Corrections::decided);
    // Holds the plain pointer: a shared one inside the object's own connection would keep it alive
    // for good.
    connect(correction.get(), &Correction::changed, this,
        [place, typed = correction.get()] { shared<BegunWork>().keep(place, typed->typed()); });
    return correction;
}

void Corrections::clear()
{
    // A screen may still hold a Correction. Cut off first, it can no longer store text or announce
    // decisions through this store.
    for (const auto &correction : std::as_const(m_corrections))
        correction->disconnect(this);
    m_corrections.clear();
}

#include "moc_correction.cpp"
