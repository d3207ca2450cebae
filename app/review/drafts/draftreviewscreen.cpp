/*
 * Loads a draft together with its course and the number of active enrolments, shows the proposed
 * or the published version step by step, and carries out the approval or rejection. open() leads
 * through reload() and load() to take(), which fills the state that the getters read. Before a
 * decision is sent, decide() reads the draft again; if its content has changed while it still
 * waits for review, the new content is shown instead and the reviewer has to decide anew.
 */
#include "draftreviewscreen.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "draftrefusal.h"
#include "enrolment.h"
#include "once.h"
#include "ornothing.h"

static QString fixedStructureText()
{
    return DraftReviewScreenState::tr(
        "El borrador modifica la estructura de un curso fijo con alumnos activos. No se puede aprobar.");
}

/// What a reviewer reads about a draft that can't be decided; empty for what has nothing to do with it.
static QString refusalText(const std::exception &error)
{
    switch (draftRefusalOf(error)) {
    case DraftRefusal::FixedStructure:
        return fixedStructureText();
    case DraftRefusal::NotFound:
        return DraftReviewScreenState::tr("El borrador ya no está disponible.");
    case DraftRefusal::WrongStatus:
        return DraftReviewScreenState::tr("El borrador ya no está en revisión.");
    case DraftRefusal::FeedbackTooShort:
        return DraftReviewScreenState::tr("El feedback debe tener al menos 10 caracteres.");
    case DraftRefusal::NotAuthorized:
        return DraftReviewScreenState::tr("No tenés permisos para revisar este borrador.");
    case DraftRefusal::NotApproved:
        return DraftReviewScreenState::tr("El curso todavía no está aprobado.");
    // These have no text of their own here. The empty result makes approve() and reject() fall
    // back to their general message.
    case DraftRefusal::AlreadyHasDraft:
    case DraftRefusal::None:
        break;
    }
    return {};
}

/// What the reviewer sees of a draft.
static QJsonObject reviewed(const QJsonObject &draft)
{
    // decide() compares just these fields, so a change in another column of the row doesn't make
    // the reviewer look again.
    QJsonObject content;
    for (const char *key : {"chapters", "course_files", "course_links", "name", "description", "modality"})
        content[QLatin1String(key)] = draft[QLatin1String(key)];
    return content;
}

DraftReviewScreenState::DraftReviewScreenState()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &DraftReviewScreenState::shownChanged);
}

void DraftReviewScreenState::open(const QString &draftId)
{
    m_draftId = draftId;
    reload();
}

Task<QJsonObject> DraftReviewScreenState::readDraft(QString draftId)
{
    std::optional<QJsonObject> row;
    // An empty id asks for nothing and ends in the same error as a row that isn't there.
    if (!draftId.isEmpty())
        row = co_await backend().from("course_drafts").select("*").eq("id", draftId).maybeRow();
    if (!row)
        throw BackendError(BackendError::Kind::State, "not_found", {});
    co_return QJsonObject(*row);
}

Task<DraftReviewScreenState::Stored> DraftReviewScreenState::load(QString draftId)
{
    const QJsonObject draft = co_await readDraft(draftId);
    // Awaited at the end, after the course. If the count fails it becomes 0, so the draft still
    // shows and obstacle() reports nothing.
    auto students = unlessItFails("DRAFT", "students", countActiveEnrolments(draft["course_id"].toString()));
    std::optional<QJsonObject> course;
    // A failed read and a missing row both leave an empty object here, from which take() makes a
    // Course without an id.
    try {
        course = co_await backend()
                     .from("courses")
                     .select("id, name, description, modality, content_model, chapters, course_files, course_links")
                     .eq("id", draft["course_id"])
                     .maybeRow();
    } catch (const std::exception &) {
        // The reviewer is told that there is nothing to compare with.
    }
    co_return Stored{draft, course.value_or(QJsonObject()), (co_await std::move(students)).value_or(0)};
}

void DraftReviewScreenState::reload()
{
    read(
        m_reading, load(m_draftId), [this](const Stored &stored) { take(stored); },
        [](const std::exception &error) {
            return draftRefusalOf(error) == DraftRefusal::NotFound ? tr("El borrador no existe o ya no está disponible.")
                                                                   : errorUserText(error);
        });
}

void DraftReviewScreenState::take(const Stored &stored)
{
    m_draft = parseCourseDraft(stored.draft);
    m_course = stored.course.isEmpty() ? Course() : parseCourse(stored.course);
    // All of the state has to be in place before showVersion(), since its signal makes listeners
    // read it.
    m_stored = stored;
    m_proposedContent = readChapters(m_draft.chapters);
    m_publishedContent = readChapters(m_course.chapters);
    showVersion();
}

QList<CardChange> DraftReviewScreenState::cardChanges() const
{
    // Compared with an empty course, every filled field of the draft would look like a change.
    return m_course.id.isEmpty() ? QList<CardChange>() : ::cardChanges(m_course, m_draft);
}

QList<MaterialChange> DraftReviewScreenState::materialChanges() const
{
    return isMaterialKnown() ? ::materialChanges(m_stored.course, m_stored.draft) : QList<MaterialChange>();
}

bool DraftReviewScreenState::isMaterialKnown() const
{
    for (const QJsonObject &row : {m_stored.draft, m_stored.course}) {
        for (const char *list : {"course_files", "course_links"}) {
            // Null counts as an empty list. A key that is absent or holds something else makes the
            // materials unknown, as happens when the course couldn't be read.
            if (const QJsonValue material = row[QLatin1String(list)]; !material.isArray() && !material.isNull())
                return false;
        }
    }
    return true;
}

bool DraftReviewScreenState::removesSteps() const
{
    // Steps are matched by id, so one that has moved to another chapter isn't removed. Chapters
    // themselves don't count.
    return std::ranges::any_of(m_publishedContent,
        [this](const ContentItem &item) { return !item.isChapter && indexOf(m_proposedContent, item.id) < 0; });
}

QString DraftReviewScreenState::obstacle() const
{
    // All three must hold: with 3 active students a changed structure stops a fixed course, with
    // none it doesn't, and changes that leave the structure alone pass in any case.
    return m_stored.students > 0 && m_course.contentModel == "fixed" &&
            structureOf(m_draft.chapters) != structureOf(m_course.chapters)
        ? fixedStructureText()
        : QString();
}

void DraftReviewScreenState::showProposed(bool proposed)
{
    if (m_proposed == proposed)
        return;
    m_proposed = proposed;
    showVersion();
}

void DraftReviewScreenState::showVersion()
{
    m_outline.set(outlineOf(shown()));
    // The selected step survives a change of version when the other one has it too. Otherwise the
    // first step takes its place, or the empty id if there is none.
    if (indexOf(shown(), m_selected) < 0) {
        const auto first = std::ranges::find(shown(), false, &ContentItem::isChapter);
        m_selected = first == shown().end() ? QString() : first->id;
    }
    Q_EMIT shownChanged();
}

void DraftReviewScreenState::select(const QString &id)
{
    // Of a chapter it is the first step.
    const int at = indexOf(shown(), id), step = at >= 0 && shown()[at].isChapter ? at + 1 : at;
    // A chapter in row 2 selects row 3. If row 3 is another chapter or lies past the end, the
    // chapter has no steps and the selection stays; an unknown id changes nothing either.
    if (step < 0 || step >= shown().size() || shown()[step].isChapter || shown()[step].id == m_selected)
        return;
    m_selected = shown()[step].id;
    Q_EMIT shownChanged();
}

int DraftReviewScreenState::selectedRow() const
{
    return indexOf(shown(), m_selected);
}

QJsonObject DraftReviewScreenState::step() const
{
    const int at = selectedRow();
    return at < 0 ? QJsonObject() : shown()[at].fields;
}

void DraftReviewScreenState::approve()
{
    // Holds the procedure, its parameters, the status that proves it done and the message for
    // success. The lambda copies it, as this local is gone once approve() returns.
    const Decision decision{"approve_draft", {{"p_draft_id", m_draftId}}, "approved",
        {.text = tr("Borrador aprobado. El curso ya tiene los cambios."), .look = SnackBar::Success}};
    act(
        m_deciding, [this, decision] { return decide(decision); },
        [](const std::exception &error) {
            const QString refusal = refusalText(error);
            return refusal.isEmpty() ? tr("No se pudo aprobar el borrador: %1").arg(errorUserText(error)) : refusal;
        });
}

void DraftReviewScreenState::reject(const QString &feedback)
{
    const Decision decision{"reject_draft", {{"p_draft_id", m_draftId}, {"p_feedback", feedback.trimmed()}}, "changes_requested",
        {.text = tr("Borrador rechazado. El instructor recibió tu feedback.")}};
    act(
        m_deciding, [this, decision] { return decide(decision); },
        [](const std::exception &error) {
            // A known refusal speaks for itself; any other error gets the general sentence around
            // it.
            const QString refusal = refusalText(error);
            return refusal.isEmpty() ? tr("No se pudo rechazar el borrador: %1").arg(errorUserText(error)) : refusal;
        });
}

Task<> DraftReviewScreenState::decide(Decision decision)
{
    // Left over from an earlier attempt, the flag would swallow the outcome of this one at the
    // end.
    m_renewed = false;
    const auto send = [&]() -> Task<> {
        // The copy keeps the course and the student count, as only the draft is read again.
        Stored now = m_stored;
        now.draft = co_await whileShown(readDraft(m_draftId));
        // Sent back and submitted again with other chapters, a draft is pending but differs from
        // the one shown, so take() displays it and the procedure isn't called. A draft that isn't
        // pending goes on to the call.
        m_renewed = now.draft["status"] == "pending_review" && reviewed(now.draft) != reviewed(m_stored.draft);
        if (m_renewed)
            take(now);
        else
            co_await whileShown(backend().call(decision.procedure, decision.parameters));
    };
    const auto isDone = [&]() -> Task<bool> {
        // The stored status tells whether the decision has taken effect: approved for one,
        // changes_requested for the other.
        co_return (co_await whileShown(readDraft(m_draftId)))["status"] == decision.status;
    };
    try {
        if (!co_await decideOnce(decision.procedure + ' ' + m_draftId, send, isDone))
            decision.told = {.text = tr("El borrador ya no está en revisión."), .look = SnackBar::Error};
    } catch (const BackendError &error) {
        const DraftRefusal refusal = draftRefusalOf(error);
        // In these two cases the draft is no longer there to decide, so the reviewer is told and
        // decided() follows. Other errors go on to the handler in approve() or reject(), and
        // decided() isn't emitted.
        if (refusal != DraftRefusal::NotFound && refusal != DraftRefusal::WrongStatus)
            throw;
        decision.told = {.text = refusalText(error), .look = SnackBar::Error};
    }
    // Nothing was decided: without this return the success or error message would show and
    // decided() would end the review of a text just renewed.
    if (m_renewed)
        co_return;
    snackBars().show(decision.told);
    Q_EMIT decided();
}

#include "moc_draftreviewscreen.cpp"
