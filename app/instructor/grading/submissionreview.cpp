/*
 * Shows one hand-in with its earlier attempts and lets correction files be removed. open() has to
 * come first: it fetches the shared Correction, which tells load() whose attempts to read and
 * show() which of them is the current one. When that Correction reports a decision or changed
 * files, the attempts are read again.
 */
#include "submissionreview.h"

#include "institutionstorage.h"
#include "outside.h"
#include "snackbars.h"

SubmissionReviewState::~SubmissionReviewState()
{
    // Null if open() was never called.
    if (m_correction)
        m_correction->setShown(false);
}

void SubmissionReviewState::open(const QString &courseId, const StudentWork &work)
{
    m_correction = shared<Corrections>().of(courseId, work);
    m_correction->setShown(true);
    connect(m_correction.get(), &Correction::decided, this, &SubmissionReviewState::reload);
    connect(m_correction.get(), &Correction::filesChanged, this, &SubmissionReviewState::reload);
    reload();
}

Task<> SubmissionReviewState::load()
{
    const StudentWork &work = m_correction->work();
    return read(m_reading, loadSubmissions(work.submission.assignmentId, work.id),
        [this](const QList<Submission> &attempts) { show(attempts); });
}

void SubmissionReviewState::show(const QList<Submission> &attempts)
{
    const auto current = std::ranges::find(attempts, m_correction->work().submission.id, &Submission::id);
    if (current == attempts.end()) // somebody else may teach the course by now
        throw Refusal([] { return tr("Esta entrega ya no existe, o ya no tenés permiso para verla."); });
    m_current = *current;
    m_earlier.clear();
    for (const Submission &attempt : attempts) {
        // Drafts were not handed in, so they don't count as earlier attempts.
        if (attempt.id != m_current.id && attempt.status != "draft")
            m_earlier.append(attempt);
    }
    // Hands the fresh reading back to the shared Correction, which may still hold an older state
    // of the submission.
    m_correction->setSubmission(m_current);
}

Task<> SubmissionReviewState::openInBrowser(QString fileId)
{
    QString failure;
    try {
        // A browser that doesn't open and a link that can't be fetched both end in the one
        // snackbar below.
        if (!outside().openWebPage(co_await getInstitutionFileDownloadUrl(fileId)))
            failure = tr("No se pudo abrir la descarga.");
    } catch (const std::exception &error) {
        failure = backendErrorOrConnectionText(error);
    }
    if (!failure.isEmpty())
        snackBars().show({.text = failure, .look = SnackBar::Error});
}

QList<StoredFile> SubmissionReviewState::corrections() const
{
    QList<StoredFile> corrections = m_current.corrections;
    corrections.removeIf([this](const StoredFile &file) { return m_correction->isOnItsWay(file); });
    return corrections;
}

void SubmissionReviewState::removeCorrection(const StoredFile &file)
{
    // The removal counts as done only when a new reading no longer lists the file; the end of the
    // delete call alone isn't taken as proof. The id is copied, since the reference to the file
    // may not last as long as the task.
    act(
        m_removing,
        [this, id = file.id]() -> Task<> {
            co_await whileShown(deleteInstitutionFile(id));
            // Turns null when this state is destroyed, which tells the two causes of FlowEnded
            // apart below.
            const QPointer<SubmissionReviewState> self(this);
            try {
                co_await whileShown(load());
            } catch (const FlowEnded &) {
                // With the state gone the flow has to end, and no member may be touched any more.
                if (!self)
                    throw;
                co_return; // a newer reading goes on, and shows what is left
            }
            if (std::ranges::any_of(m_current.corrections, [&id](const StoredFile &one) { return one.id == id; }))
                throw Refusal([] { return tr("El archivo sigue apareciendo. No se pudo confirmar el borrado: reintentá."); });
            snackBars().show({.text = tr("Archivo quitado."), .look = SnackBar::Success});
        },
        backendErrorOrConnectionText);
}

#include "moc_submissionreview.cpp"
