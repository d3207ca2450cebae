/*
 * Runs the screen on which a course's chapters and steps are arranged and edited. Nothing works
 * until setCourseId() has opened the shared document. Edits go into that document, and its change
 * signal leads back to show(), which rebuilds the outline and mends the selection. Edits of the
 * structure are kept as pairs of versions before and after, which undo() and redo() move between
 * two lists. What others change arrives through hear() and waits in m_news, until requireSeen()
 * either refuses a removal, a discard or a sending because of it, or finds nothing that matters.
 */
#include "coursebuilderscreen.h"

#include "courseagreementsstore.h"
#include "courselifecycle.h"
#include "coursepreview.h"
#include "draftrefusal.h"
#include "enrolment.h"
#include "folderimport.h"
#include "formrow.h"
#include "homeshell.h"
#include "libraryvideodialog.h"
#include "names.h"
#include "outside.h"
#include "snackbars.h"
#include "stepvideos.h"
#include "videolibrary.h"

#include <QUuid>

CourseBuilderScreenState::CourseBuilderScreenState()
    : m_counting(this, [this] { return countActiveEnrolments(m_courseId); }, [this](int students) { m_students = students; })
{
}

CourseBuilderScreenState::~CourseBuilderScreenState()
{
    // Without a document there is nothing to give back, as setCourseId() never opened one.
    if (!m_document)
        return;
    shared<HomeShell>().remember("course_builder", m_courseId + ' ' + m_selected);
    shared<CourseDocuments>().close(m_courseId);
}

void CourseBuilderScreenState::setCourseId(const QString &courseId)
{
    // Only the first id that isn't empty counts; the document and its connections stay for the
    // life of the screen.
    if (m_document || courseId.isEmpty())
        return;
    m_courseId = courseId;
    // The destructor left "course selected", so "c1 s9" opens s9 again in course c1. The space in
    // the comparison keeps c1 from matching what was left for c12.
    if (const QString left = shared<HomeShell>().remembered("course_builder"); left.startsWith(courseId + ' '))
        m_left = left.section(' ', 1);
    m_document = shared<CourseDocuments>().open(courseId);
    connect(m_document, &CourseDocument::changed, this, &CourseBuilderScreenState::show);
    connect(m_document, &CourseDocument::changedElsewhere, this, &CourseBuilderScreenState::hear);
    connect(m_document, &CourseDocument::draftGone, this, [this] {
        // While a decision of this screen is running, the draft may be going because of it, which
        // is no news to the person.
        if (!m_deciding.busy)
            snackBars().show({.text = tr("El borrador ya no está: se descartó o se publicó en otro lugar."),
                .duration = std::chrono::seconds(15)});
    });
    // The document is shared and may have been read already, in which case no signal has to come.
    show();
}

// These two are selected like a chapter or step but aren't in the content, so missing there
// doesn't make them invalid.
static bool standsBeside(const QString &selected)
{
    return selected == "material" || selected == "store";
}

const CourseContent &CourseBuilderScreenState::content() const
{
    // Callers get a reference, so there has to be something lasting to refer to before the course
    // is read.
    static const CourseContent nothing;
    return m_document && m_document->reading().loaded ? m_document->content() : nothing;
}

void CourseBuilderScreenState::show()
{
    Q_EMIT changed();
    countStudents();
    // The document also signals when its content is the same, and then the outline is left alone.
    // Empty content goes on, since it may be the first that was read.
    if (content() == m_shown && !m_shown.isEmpty())
        return;
    // The place has to be looked up in the old content, before the next line replaces it.
    const int place = indexOf(m_shown, m_selected);
    m_shown = content();

    const QList<OutlineRow> rows = outlineOf(m_shown, m_folded);
    m_outline.set(rows);
    // Used once: later changes must not jump back to where the person was last time.
    if (m_document && m_document->reading().loaded && !m_left.isEmpty())
        select(std::exchange(m_left, {}));
    // If the selected item is gone, the one now at its place is taken, or the last one: with four
    // items and the last removed, min(3, 2) gives place 2. If nothing valid was selected before,
    // the first step is opened when it is visible, else the first chapter.
    if (place >= 0 && !m_shown.isEmpty() && indexOf(m_shown, m_selected) < 0)
        select(m_shown[std::min(place, int(m_shown.size()) - 1)].id); // what stands there now
    else if (!standsBeside(m_selected) && indexOf(m_shown, m_selected) < 0)
        select(rows.size() > 1 && !rows[1].isChapter ? rows[1].id : rows.isEmpty() ? QString() : rows[0].id);
    Q_EMIT outlineChanged();
}

void CourseBuilderScreenState::select(const QString &id)
{
    if (m_selected == id)
        return;
    m_selected = id;
    Q_EMIT outlineChanged();
    Q_EMIT selectedChanged();
}

// -1 also when the selected step is hidden in a folded chapter, because this counts the rows of
// the outline and not the content.
int CourseBuilderScreenState::selectedRow() const
{
    const auto row = std::ranges::find(m_outline.all(), m_selected, &OutlineRow::id);
    return row == m_outline.all().end() ? -1 : int(row - m_outline.all().begin());
}

QJsonObject CourseBuilderScreenState::item() const
{
    // Without a selected chapter or step, value() gives an empty item, so this returns no fields.
    return m_shown.value(indexOf(m_shown, m_selected)).fields;
}

bool CourseBuilderScreenState::isChapterSelected() const
{
    return m_shown.value(indexOf(m_shown, m_selected)).isChapter;
}

int CourseBuilderScreenState::stepCount() const
{
    return int(std::ranges::count(m_shown, false, &ContentItem::isChapter));
}

QVariantMap CourseBuilderScreenState::stepCounts() const
{
    QVariantMap counts;
    // Goes from chapter to chapter: one at 0 with the next at 4 has 4 - 0 - 1 = 3 steps.
    for (int at = 0; at < m_shown.size(); at = endOfChapter(m_shown, at))
        counts[m_shown[at].id] = endOfChapter(m_shown, at) - at - 1;
    return counts;
}

QString CourseBuilderScreenState::incompleteText() const
{
    QStringList texts{incompleteStepsText(m_shown)};
    const QVariantMap expected = shared<StepVideos>().expected();
    // Steps that are incomplete anyway are left out, as the first text is about those.
    const auto waits = [&](const ContentItem &step) { return expected.contains(step.id) && !isIncomplete(step); };
    if (std::ranges::any_of(m_shown, waits))
        texts.append(tr("Un video nuevo todavía se está subiendo: por ahora queda el anterior."));
    return joined(texts, "\n\n");
}

void CourseBuilderScreenState::addChapter()
{
    if (!isEditable())
        return;
    const ContentItem chapter{newId(), true, {{"title", ""}}};
    m_document->change(content() + CourseContent{chapter});
    select(chapter.id);
}

void CourseBuilderScreenState::addStep(const QString &type)
{
    if (!isEditable())
        return;
    CourseContent next = content();
    // A step has to stand in a chapter, so an empty course gets one first.
    if (next.isEmpty())
        next.append({newId(), true, {{"title", ""}}});
    const QString id = newId();
    const int open = indexOf(next, m_selected);
    // Without a selected item the step goes to the end, with a chapter to that chapter's end, with
    // a step right behind it. With chapters at 0 and 3, selecting the first gives place 3, and
    // selecting the step at 1 gives place 2.
    const int place = open < 0 ? int(next.size()) : next[open].isChapter ? endOfChapter(next, open) : open + 1;
    // What its editor shows from the start, its students get.
    static const QHash<QString, QJsonObject> settings{
        {"live_class", {{"duration_minutes", 120}}}, {"live", {{"duration_minutes", 60}}}};
    next.insert(place,
        {id, false, {{"id", id}, {"type", type}, {"title", ""}, {"status", "published"}, {"config", settings.value(type)}}});
    unfoldAround(next, place);
    m_document->change(next);
    select(id);
}

// Walks back to the chapter that the step is in, which is why there must be one before it in the
// content.
void CourseBuilderScreenState::unfoldAround(const CourseContent &content, int step)
{
    while (!content[step].isChapter)
        --step;
    m_folded.remove(content[step].id);
}

void CourseBuilderScreenState::fold(const QString &id)
{
    if (!m_folded.remove(id))
        m_folded.insert(id);
    // Folding doesn't change the content, so show() would return early if it still knew it. The
    // selection stays, even on a step that is now hidden.
    m_shown.clear();
    show();
}

/// A step with its questions and their choices, or the course's links.
static CourseContent partsOf(const CourseVersion &version, const QString &id)
{
    const auto fields = fieldsOf(version, id);
    if (!fields)
        return {};
    // The item itself comes first, so a search through the parts meets it before its questions or
    // links.
    CourseContent parts{{id, false, *fields}};
    const auto add = [&parts](const QJsonValue &part, const QString &name = "text") {
        const QString text = part[name].toString().simplified();
        parts.append({part["id"].toString(), false, {{"title", text.size() > 60 ? text.left(60) + "…" : text}}});
        return part;
    };
    for (const QJsonValue &link : fields->value("course_links").toArray())
        add(link, "title");
    for (const QJsonValue &question : parts[0].settings()["questions"].toArray()) {
        for (const QJsonValue &choice : add(question)["choices"].toArray())
            add(choice);
    }
    return parts;
}

/// Whoever removed something without knowing that it was being changed, or has open what somebody removes, has to be told.
void CourseBuilderScreenState::hear(const QList<ContentItem> &items, const CourseVersion &shown)
{
    ContentItem back;
    for (const ContentItem &item : items) {
        // One entry for each item, with its latest title, however often it changes.
        m_news.removeIf([&item](const ContentItem &known) { return known.id == item.id; });
        m_news.append(item);
        const auto has = [&item](const CourseVersion &version, const ContentItem &part) {
            return indexOf(partsOf(version, item.id), part.id) >= 0;
        };
        // Back is what an edit in m_done had removed and this screen no longer showed, but which
        // the document has again.
        const auto isBack = [&](const ContentItem &part) {
            const auto removed = [&](const Change &change) { return has(change.before, part) && !has(change.after, part); };
            return !has(shown, part) && std::ranges::any_of(m_done, removed);
        };
        const CourseContent before = partsOf(shown, item.id), now = partsOf(m_document->version(), item.id);
        if (const auto part = std::ranges::find_if(now, isBack); part != now.end())
            back = *part; // a chapter comes before the steps that it is there for
        const auto gone = std::ranges::find_if(before, [&](const ContentItem &part) { return indexOf(now, part.id) < 0; });
        // Only losses in the item that is open are told; others don't take anything from under the
        // person's hands.
        if (gone != before.end() && item.id == m_selected)
            snackBars().show({.text = tr("«%1» se eliminó en otro lugar.").arg(CourseDocument::titleOf(*gone))});
    }
    if (!back.id.isEmpty()) // in place of saying that it is removed
        snackBars().showNow({.text = tr("«%1» sigue en el curso: cambió en otro lugar mientras lo eliminabas.")
                                 .arg(CourseDocument::titleOf(back))});
}

void CourseBuilderScreenState::endQuestion()
{
    // Both questions share this, so that neither opens again with the refusal of last time.
    m_deciding.clearFailure();
    m_removing.clearFailure();
    Q_EMIT changed();
}

void CourseBuilderScreenState::removeAsked(const QString &id)
{
    act(m_removing, [=, this] { return removeSeen(id); });
}

Task<> CourseBuilderScreenState::removeSeen(QString id)
{
    // Reading comes first, so that changes made elsewhere can still reach m_news. requireSeen()
    // then throws if there are any in this chapter, and nothing is removed.
    co_await whileShown(readAgain());
    requireSeen(id);
    remove(id);
}

Task<> CourseBuilderScreenState::readAgain()
{
    try {
        co_await whileShown(m_document->refresh());
    } catch (const BackendError &) { // nothing is written over what wasn't read
    }
}

/// Refuses when somebody else has changed what the person was asked about: the course, or a chapter with its steps.
void CourseBuilderScreenState::requireSeen(const QString &chapterId)
{
    static const FieldNames names{"CourseBuilderScreenState",
        {{"changed", QT_TRANSLATE_NOOP("CourseBuilderScreenState", "Cambios de otra persona, o de otra ventana")}}};
    QStringList changed;
    // Taking the news empties it: after a refusal the person has been told, and a second try
    // passes unless something new has come.
    for (const ContentItem &item : std::exchange(m_news, {})) {
        int chapter = indexOf(content(), item.id);
        // Goes back from a step to its chapter. An item that is no longer in the content has none,
        // and counts only when the whole course is asked about.
        while (chapter >= 0 && !content()[chapter].isChapter)
            --chapter;
        if (chapterId.isEmpty() || (chapter >= 0 && content()[chapter].id == chapterId))
            changed.append(CourseDocument::titleOf(item));
    }
    changed.removeDuplicates();
    if (!changed.isEmpty())
        ::requireSeen({}, {{"changed", changed.join(", ")}}, names);
}

void CourseBuilderScreenState::remove(const QString &id)
{
    if (!isEditable())
        return;
    Q_EMIT m_document->gathering(); // to be there again when this is undone
    // Has to follow the signal above, else what it gathers would be missing from the version that
    // undoing brings back.
    const CourseVersion before = m_document->version();
    CourseContent next = before.content;
    const int at = indexOf(next, id);
    if (at < 0)
        return;
    const bool chapter = next[at].isChapter;
    // A chapter takes its steps along: one at 2 with the next at 6 removes four items.
    next.remove(at, chapter ? endOfChapter(next, at) - at : 1);
    // Chosen before the document changes, so that show() finds a valid selection. It is what moves
    // up to this place, or the last item, or nothing when the course is empty.
    if (!standsBeside(m_selected) && indexOf(next, m_selected) < 0)
        m_selected = next.value(std::min(at, int(next.size()) - 1)).id;
    m_document->change(next);
    keepChange(before, m_document->version());
    Q_EMIT selectedChanged();
    offerUndo(chapter ? tr("Capítulo eliminado") : tr("Paso eliminado"), id);
}

void CourseBuilderScreenState::takeOut(const QString &text, const QJSValue &run)
{
    if (arrange(run))
        offerUndo(text, m_selected);
}

// However many edits the callback makes, they become one step to undo. Returns whether it changed
// anything.
bool CourseBuilderScreenState::arrange(const QJSValue &run)
{
    if (!isEditable())
        return false;
    Q_EMIT m_document->gathering();
    const CourseVersion before = m_document->version();
    run.call();
    return keepChange(before, m_document->version());
}

bool CourseBuilderScreenState::keepChange(const CourseVersion &before, const CourseVersion &after)
{
    // An edit without effect leaves no step to undo and keeps what can be redone; a real one makes
    // the undone changes obsolete.
    if (after == before)
        return false;
    m_done.append({before, after});
    m_undone.clear();
    Q_EMIT outlineChanged();
    return true;
}

void CourseBuilderScreenState::offerUndo(const QString &text, const QString &opened)
{
    // The change has to be the last in m_done, so keepChange() comes before this. It is copied, so
    // the button takes back this very change even when others have followed. The screen is held
    // weakly, as the snack bar can outlast it.
    const auto undo = [state = QPointer(this), change = m_done.last(), opened] {
        if (!state)
            return;
        state->takeBack(change);
        if (standsBeside(opened) || indexOf(state->content(), opened) >= 0)
            state->select(opened);
    };
    snackBars().showNow({.text = text, .actionText = tr("Deshacer"), .action = undo, .duration = std::chrono::seconds(8)});
}

void CourseBuilderScreenState::decide(bool keepMine)
{
    if (!m_document)
        return;
    Q_EMIT m_document->gathering();
    // Both versions are read before the decision, because afterwards the document holds only the
    // outcome.
    const CourseVersion mine = m_document->version(), theirs = m_document->otherVersion();
    m_document->decide(keepMine);
    // The version that was turned down counts as the one before, so undoing brings it back.
    if (keepChange(keepMine ? theirs : mine, keepMine ? mine : theirs))
        offerUndo(keepMine ? tr("Quedó tu versión") : tr("Quedó la otra versión"), m_selected);
}

void CourseBuilderScreenState::move(int from, int to)
{
    const QList<OutlineRow> &rows = m_outline.all();
    if (from < 0 || from >= rows.size() || !isEditable())
        return;
    // Rows and content differ as soon as a chapter is folded, so the target row is translated by
    // its id. A row past the end means the end of the course, a negative one the first row.
    const int place = to < rows.size() ? indexOf(content(), rows[std::max(0, to)].id) : int(content().size());
    const QString id = rows[from].id;
    const bool opens = std::exchange(m_selected, id) != id; // the list stays where it went
    const CourseVersion before = m_document->version();
    const CourseContent next = moved(content(), indexOf(content(), id), place);
    // A step that lands in a folded chapter would otherwise vanish from the list.
    if (!rows[from].isChapter)
        unfoldAround(next, indexOf(next, id));
    m_document->change(next);
    keepChange(before, m_document->version());
    if (opens)
        Q_EMIT selectedChanged();
}

void CourseBuilderScreenState::undo()
{
    if (canUndo())
        takeBack(m_done.last());
}

// Takes a copy, because undo() passes an element of the list that the first line removes it from.
// A change that was already taken back is no longer there, and nothing happens.
void CourseBuilderScreenState::takeBack(Change change)
{
    if (!m_done.removeOne(change))
        return;
    m_undone.append(change);
    this->change(change.after, change.before);
}

/// What was written since stays.
void CourseBuilderScreenState::change(const CourseVersion &from, const CourseVersion &to)
{
    // Compared by its button, so that snack bars about other things stay open.
    if (snackBars().current().actionText == tr("Deshacer"))
        snackBars().close(); // there is nothing left to undo with it
    Q_EMIT m_document->gathering();
    m_document->change(takenBack(to, from, m_document->version()));
    Q_EMIT outlineChanged();
}

void CourseBuilderScreenState::redo()
{
    if (!canRedo())
        return;
    const Change change = m_undone.takeLast();
    // Not through keepChange(), which would clear the other changes that can still be redone.
    m_done.append(change);
    this->change(change.before, change.after);
}

// Leaves no entry in m_done: editing a field is a step for undo() only when it happens inside
// arrange().
void CourseBuilderScreenState::setFields(const QString &id, const QJsonObject &changes)
{
    if (m_document)
        m_document->change(withFields(content(), id, changes));
}

void CourseBuilderScreenState::setSettings(const QString &id, const QJsonObject &changes)
{
    if (m_document)
        m_document->change(withSettings(content(), id, changes));
}

QString CourseBuilderScreenState::newId()
{
    return QUuid::createUuid().toString(QUuid::WithoutBraces);
}

void CourseBuilderScreenState::takeVideo(const QString &id, const QString &videoId)
{
    // A video that the library doesn't have leaves the step as it is.
    if (const auto video = shared<VideoLibraryStore>().find(videoId))
        setSettings(id, StepVideos::settingsOf(*video, courseId()));
}

Task<> CourseBuilderScreenState::uploadVideo(QString id)
{
    co_await whileShown(act(m_choosingVideo, [this, id] { return chooseVideo(id); }));
    if (const QString why = m_choosingVideo.failure(); !why.isEmpty())
        snackBars().show({.text = why, .look = SnackBar::Error});
}

Task<> CourseBuilderScreenState::chooseVideo(QString id)
{
    const QString path =
        co_await choice(m_choosingVideo, outside().pickFile(tr("Elegí un video"), {tr("Videos (%1)").arg("*.mp4 *.mov *.webm")}));
    if (path.isEmpty())
        co_return;
    // Looked up only now, since the step may have been removed while the person was choosing; then
    // nothing is uploaded.
    if (const ContentItem step = content().value(indexOf(content(), id)); !step.id.isEmpty())
        shared<StepVideos>().upload(courseId(), step, localVideo(path));
}

LibraryVideo CourseBuilderScreenState::libraryVideo(const QString &videoId)
{
    return shared<VideoLibraryStore>().find(videoId).value_or(LibraryVideo());
}

QList<LibraryVideo> CourseBuilderScreenState::offeredVideos()
{
    return readyVideos(shared<VideoLibraryStore>().all());
}

void CourseBuilderScreenState::preview()
{
    QJsonObject shown = m_document->material();
    // The chapters as they are on screen, including what isn't saved yet.
    shown["chapters"] = writeChapters(content());
    Q_EMIT shared<CoursePreview>().wanted(courseId(), m_document->course().name, shown, m_selected);
}

void CourseBuilderScreenState::countStudents()
{
    // show() calls this at every change, so it asks only for a draft, and not again while a count
    // is running or once it is answered.
    if (!m_document || m_document->mode() != EditModes::Draft || m_counting.reading().busy || m_counting.isAnswered())
        return;
    m_counting.run();
}

bool CourseBuilderScreenState::isStructureFixed() const
{
    // It takes all three: a draft, a course of fixed content, and at least one active student.
    return m_document && m_document->mode() == EditModes::Draft && m_document->course().contentModel == "fixed" && m_students > 0;
}

bool CourseBuilderScreenState::isStructureBroken() const
{
    if (!isStructureFixed())
        return false;
    const QJsonArray &published = m_document->course().chapters;
    // The published chapters have to survive being read and written again. If their structure
    // changes by that alone, a difference from the draft proves nothing.
    const auto hasIds = [&] { return structureOf(writeChapters(readChapters(published))) == structureOf(published); };
    return structureOf(writeChapters(content())) != structureOf(published) && hasIds(); // or a step can't be told from others
}

void CourseBuilderScreenState::restoreStructure()
{
    if (!isEditable())
        return;
    Q_EMIT m_document->gathering();
    const CourseVersion before = m_document->version();
    CourseContent next = recognised(readChapters(m_document->course().chapters), before.content);
    // The set and order of items come from the published course, but their fields from the draft
    // wherever it has the same id, so rewritten texts aren't lost. An item that the draft had
    // dropped keeps its published fields.
    for (ContentItem &item : next)
        item.fields = fieldsOf(before, item.id).value_or(item.fields);
    m_document->change(next);
    if (keepChange(before, m_document->version()))
        offerUndo(tr("El borrador tiene los capítulos y pasos publicados"), m_selected);
}

// Needs an institution to review it, and an origin that is one of these three.
bool CourseBuilderScreenState::canBeReviewed() const
{
    static const QStringList origins{"institution", "personal_draft_loaned", "personal_draft_ceded"};
    return m_document && !m_document->course().institutionId.isEmpty() && origins.contains(m_document->course().origin);
}

void CourseBuilderScreenState::startDraft()
{
    act(m_deciding, [this] { return m_document->startDraft(); }, draftRefusalText);
}

void CourseBuilderScreenState::discardDraft()
{
    act(m_deciding, [this] { return discard(); }, draftRefusalText);
}

Task<> CourseBuilderScreenState::discard()
{
    // Taken before any waiting, so that the draft discarded is the one the person was asked about
    // and not one begun meanwhile.
    const QString draftId = m_document->draft().id;
    co_await whileShown(m_document->save()); // what is on its way would look like somebody else's
    co_await whileShown(readAgain());
    // Without a chapter id, a change anywhere in the course is reason enough to refuse.
    requireSeen();
    co_await whileShown(m_document->discardDraft(draftId));
}

void CourseBuilderScreenState::withdrawOffer()
{
    // Nothing happens when no offer is pending.
    if (const auto offer = shared<CourseAgreementsStore>().findPending(m_courseId))
        act(m_deciding, [id = offer->id] { return shared<CourseLifecycle>().withdraw(id); });
}

void CourseBuilderScreenState::sendForReview()
{
    act(m_deciding, [this] { return send(); }, draftRefusalText);
}

Task<> CourseBuilderScreenState::send()
{
    co_await whileShown(readAgain());
    // The author may still be typing.
    do {
        // Typing during a save leaves something unsaved, so it saves again until nothing is left.
        // It gives up when saving fails, when two versions wait for a decision or when the course
        // can't be edited any more; otherwise it would go round forever.
        co_await whileShown(m_document->save());
    } while (m_document->isUnsaved() && m_document->isEditable() && m_document->saving().failure().isEmpty() &&
        m_document->contestedTitle().isEmpty());
    requireSeen();
    // An earlier attempt may have arrived although its answer was lost. Then it isn't sent twice,
    // and the person still reads that it was sent.
    const bool wasSent = m_document->isUnderReview() && !m_document->isUnsaved(); // though no answer came
    if (!m_document->isEditable() && !wasSent)
        throw Refusal([] { return tr("El curso cambió de estado mientras tanto. No se envió nada."); });
    if (m_document->isUnsaved())
        throw Refusal([] { return tr("Todavía hay cambios sin guardar. Guardalos y volvé a enviarlo."); });
    if (!wasSent)
        co_await whileShown(m_document->sendForReview());
    // In place of the offer to undo what was sent.
    snackBars().showNow({.text = tr("Enviado a revisión"), .look = SnackBar::Success});
}

// Puts the known refusals about drafts into words for the person; whatever else went wrong gets
// the general text.
QString draftRefusalText(const std::exception &error)
{
    switch (draftRefusalOf(error)) {
    case DraftRefusal::NotApproved:
        return CourseBuilderScreenState::tr("El curso todavía no está aprobado: se edita sin borrador.");
    case DraftRefusal::AlreadyHasDraft:
        return CourseBuilderScreenState::tr("Este curso ya tiene un borrador. Volvé a abrirlo para verlo.");
    case DraftRefusal::FixedStructure:
        return CourseBuilderScreenState::tr(
            "Este curso es de contenido fijo y tiene alumnos: no se pueden agregar, quitar ni mover capítulos o pasos.");
    case DraftRefusal::NotFound:
        return CourseBuilderScreenState::tr("Este borrador ya no existe.");
    case DraftRefusal::WrongStatus:
        return CourseBuilderScreenState::tr("El borrador cambió de estado. Volvé a abrir el curso.");
    case DraftRefusal::NotAuthorized:
        return CourseBuilderScreenState::tr("No tenés permiso para hacer esto en este curso.");
    case DraftRefusal::FeedbackTooShort:
    case DraftRefusal::None:
        break;
    }
    return errorUserText(error);
}

#include "moc_coursebuilderscreen.cpp"
