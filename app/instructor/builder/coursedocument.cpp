/*
 * Keeps a course's text here and the stored one in step, while its author writes and others may
 * write too. It holds what is here (m_now), what was last known to be stored (m_saved) and items
 * both sides changed differently (m_contested). A change starts a short timer, which sets m_due
 * and calls start(); a single run of work() then reads, writes and links videos until nothing is
 * due. Each reading passes through take(), which merges it with m_saved as the common base.
 * Unsaved text is also kept on the disk, and a failed run is tried again later.
 */
#include "coursedocument.h"

#include "backendclient.h"
#include "courseagreementsstore.h"
#include "coursesstore.h"
#include "dates.h"
#include "embeds.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "nextsignal.h"
#include "unsavedcourse.h"
#include "videolibrary.h"

using namespace std::chrono_literals;

/// What the course is called, says of itself and is taught like, when it changes.
static const QString cardId = "card";

// A draft in another status isn't read, so the course then counts as having none.
static const QStringList activeDrafts{"draft", "pending_review", "changes_requested"};

CourseDocument::CourseDocument(const QString &courseId, QObject *parent)
    : FlowOwner(parent), m_userId(backend().currentUserId()), m_courseId(courseId)
{
    // Text left on the disk by an earlier session is put back with the base it was written on, so
    // that the first reading can be merged with it. m_kept notes that there is a copy to forget
    // once all is saved.
    if (const auto unsaved = readUnsavedCourse(m_userId, courseId)) {
        m_now = unsaved->now;
        m_saved = unsaved->saved;
        m_contested = unsaved->contested;
        m_sent = m_now; // the program may have ended before the answer came
        m_kept = m_videosDue = true;
    }
    m_keeping.setSingleShot(true);
    connect(&m_keeping, &QTimer::timeout, this, &CourseDocument::keep);
    // Both timers do the same. Until a first reading has succeeded there is nothing to merge with,
    // so they read instead of writing; m_due stays set until then.
    for (QTimer *timer : {&m_pause, &m_retry}) {
        timer->setSingleShot(true);
        connect(timer, &QTimer::timeout, this, [this] {
            m_due = true;
            m_reading.loaded ? start() : reload();
        });
    }
    // A pending offer makes the course read-only. When the agreements change, a save that had to
    // wait for this can go ahead.
    connect(&shared<CourseAgreementsStore>(), &FlowOwner::changed, this, [this] {
        Q_EMIT changed();
        if (m_due && isEditable())
            start();
    });
    follow();
}

CourseDocument::~CourseDocument()
{
    // The timer that would do this ends with the object, so what is still unsaved goes to the disk
    // now.
    keep();
}

void CourseDocument::follow()
{
    RealtimeChannel *channel = backend().realtime().channel("builder:" + m_courseId, this);
    channel->onChange(
        "UPDATE", "courses", "id=eq." + m_courseId, [this](const RowChange &change) { hear(m_heardCourse, change); });
    channel->onChange("*", "course_drafts", "course_id=eq." + m_courseId, [this](const RowChange &change) {
        // What the institution decides leaves the time of the last change as it was.
        m_stale |= m_draft && change.newRow["id"] == m_draft->id && change.newRow["status"] != m_draftStatus;
        hear(m_heardDraft, change);
    });
    // What changed while the connection was down was not heard of, so a renewed subscription reads
    // the course again. Before the first reading is there, that one will bring it anyway.
    connect(channel, &RealtimeChannel::subscribed, this, [this](bool again) {
        if (again && m_reading.loaded)
            reload();
    });
    channel->subscribe();
}

// Remembers the latest time heard of for a row. The times are compared as text, and a row without
// one leaves the known time as it is. If a run is busy, start() does nothing and the loop in
// work() sees the news.
void CourseDocument::hear(QString &newest, const RowChange &change)
{
    newest = std::max(newest, change.newRow["updated_at"].toString());
    if (isBehind())
        start();
}

EditMode CourseDocument::mode() const
{
    return editModeOf(m_course.origin, m_course.approvalStatus, m_draft ? std::optional(m_draft->status) : std::nullopt);
}

bool CourseDocument::isMine() const
{
    return CoursesStore::isMine(m_course);
}

// Writing needs all of these at once. The text may still be changed here while they don't hold, as
// change() asks for less; work() then leaves it unsaved and m_due set.
bool CourseDocument::isEditable() const
{
    return m_reading.loaded && isMine() && (mode() == EditModes::Direct || mode() == EditModes::Draft) && !m_course.isArchived &&
        m_course.lifecycleState == "active" && !isOffered();
}

QString CourseDocument::colleagueId() const
{
    // The assigned instructor comes before the creator. The result is empty when neither is
    // somebody else.
    for (const QString &id : {m_course.assignedInstructorId, m_course.createdBy}) {
        if (id != m_userId && !id.isEmpty())
            return id;
    }
    return {};
}

bool CourseDocument::isOffered() const
{
    return m_course.origin == "personal_draft" && shared<CourseAgreementsStore>().findPending(m_courseId);
}

QString CourseDocument::feedback() const
{
    // While there is a draft its status alone decides: feedback on the course itself isn't shown
    // then, even if the draft has none.
    if (m_draft)
        return m_draft->status == CourseDraft::ChangesRequested ? m_draft->feedback : QString();
    return m_course.approvalStatus == "changes_requested" ? m_course.approvalFeedback : QString();
}

// Each change puts the save off by a second, but not beyond ten seconds after the first one. For
// somebody who writes without a pause, a change 9.6 seconds after the first starts the timer with
// 400 ms instead of 1000.
void CourseDocument::saveSoon()
{
    if (!m_pause.isActive())
        m_latest.setRemainingTime(10s);
    m_pause.start(int(std::min<qint64>(1000, m_latest.remainingTime())));
    keepSoon();
}

/// Most changes are saved by then, and never touch the disk.
void CourseDocument::keepSoon()
{
    // Unlike the pause before a save, this timer isn't started anew by further changes, so steady
    // writing still reaches the disk.
    if (!m_keeping.isActive())
        m_keeping.start(2s);
}

void CourseDocument::keep()
{
    m_keeping.stop();
    if (isUnsaved()) {
        // The base and the contested items are kept with the text: without them, a later session
        // couldn't tell its own changes from those of others. m_kept stays true if this fails, as
        // an older copy may still be there.
        m_refused = !keepUnsavedCourse(m_userId, m_courseId, {m_now, m_saved, m_contested});
        m_kept |= !m_refused;
    } else if (m_kept) {
        forgetUnsavedCourse(m_userId, m_courseId);
        m_kept = false;
    }
}

void CourseDocument::change(const CourseVersion &version)
{
    if (!m_reading.loaded || !isMine() || version == m_now)
        return;
    // When a chapter goes, the whole content from before is remembered, steps included, for take()
    // to compare later readings with.
    const auto isGone = [&](const ContentItem &item) { return item.isChapter && indexOf(version.content, item.id) < 0; };
    if (std::ranges::any_of(m_now.content, isGone))
        m_removed += m_now.content;
    // m_now already holds the new version when followContested() runs, and the argument is the one
    // before it. That function relies on both.
    followContested(std::exchange(m_now, version));
    saveSoon();
    Q_EMIT changed();
}

void CourseDocument::changeMaterial(const QString &key, const QJsonArray &entries)
{
    CourseVersion version = m_now;
    version.material[key] = entries;
    change(version);
}

/// What the person goes on writing beside what is contested belongs to both versions.
void CourseDocument::followContested(const CourseVersion &before)
{
    // The step from the old to the new text is applied to the other version too. If a title is
    // contested and the person adds a description, the description is in both and only the title
    // remains to be decided. An item whose two versions have become equal is dropped.
    for (ContentItem &other : m_contested) {
        if (const auto now = fieldsOf(m_now, other.id))
            other.fields = mergeFields(fieldsOf(before, other.id).value_or(QJsonObject()), *now, other.fields).theirs;
    }
    m_contested.removeIf([this](const ContentItem &other) { return fieldsOf(m_now, other.id) == other.fields; });
}

QString CourseDocument::titleOf(const ContentItem &item)
{
    if (item.id == materialId)
        return tr("Archivos y enlaces del curso");
    if (item.id == cardId)
        return tr("Configuración del curso");
    const QString title = item.fields["title"].toString().trimmed();
    return title.isEmpty() ? tr("Sin título") : title;
}

QString CourseDocument::contestedTitle() const
{
    return m_contested.isEmpty() ? QString() : titleOf(m_contested.first());
}

/// The paragraphs and numbers of one version that the other doesn't have.
static QStringList otherTexts(const QJsonValue &mine, const QJsonValue &theirs)
{
    QStringList texts;
    if (mine == theirs)
        return texts;
    static const QSet<QString> times{"due_date", "scheduled_at", "start_datetime"};
    static const QSet<QString> unread{
        "due_mode", "duration_seconds", "link_embed_url", "link_provider", "provider", "server_status"};
    static const QHash<QString, const char *> types{{"single", QT_TRANSLATE_NOOP("QuizQuestionEditor", "Una correcta")},
        {"multiple", QT_TRANSLATE_NOOP("QuizQuestionEditor", "Varias correctas")},
        {"numeric", QT_TRANSLATE_NOOP("QuizQuestionEditor", "Un número")},
        {"text", QT_TRANSLATE_NOOP("QuizQuestionEditor", "Texto libre, sin nota")}};
    // Goes through the keys of the second version only. What just the first one has is found by
    // calling this the other way round, as ownText() does.
    for (const QString &key : theirs.toObject().keys()) {
        QJsonValue value = theirs[key];
        if (mine[key] == value)
            continue;
        // Values that say little to a reader become words first: for a choice now marked as
        // correct, its own text stands in. The named keys must be tested before the endings, or
        // "recording_video_id" would be skipped as an id.
        if (times.contains(key))
            value = formatLocalDateTime(parseTimestamp(value));
        else if (key == "image_url" && value.isString())
            value = CourseDocument::tr("[imagen]");
        else if (key == "recording_video_id" && value.isString())
            value = CourseDocument::tr("[grabación]");
        else if (key == "type")
            value = QCoreApplication::translate("QuizQuestionEditor", types.value(value.toString()));
        else if (key == "correct") // which answer is right
            value = value == true ? theirs["text"] : QJsonValue();
        else if (key.endsWith("_delta") || key.endsWith("id") || unread.contains(key))
            continue;
        texts += otherTexts(mine[key], value);
    }
    const QJsonArray parts = theirs.toArray();
    for (const QJsonValue &part : parts) {
        const QJsonArray others = mine.toArray();
        // Entries are matched by id and not by place, so one that only moved yields nothing. A new
        // one is compared with nothing, and its whole text is listed.
        const auto other = std::ranges::find_if(others, [&part](const QJsonValue &one) { return one["id"] == part["id"]; });
        texts += otherTexts(other == others.end() ? QJsonValue() : *other, part);
    }
    // A paragraph counts as known wherever it stands in the first version, so changing their order
    // lists none.
    const QStringList here = textOf(mine).split('\n');
    for (const QString &paragraph : textOf(theirs).split('\n')) {
        if (!paragraph.trimmed().isEmpty() && !here.contains(paragraph))
            texts.append(paragraph.simplified());
    }
    return texts;
}

QString CourseDocument::contestedText() const
{
    const ContentItem theirs = m_contested.value(0);
    return otherTexts(fieldsOf(m_now, theirs.id).value_or(QJsonObject()), theirs.fields).join('\n');
}

QString CourseDocument::ownText() const
{
    const ContentItem theirs = m_contested.value(0);
    return otherTexts(theirs.fields, fieldsOf(m_now, theirs.id).value_or(QJsonObject())).join('\n');
}

// Settles the first contested item. Keeping one's own needs no change to the text, since m_now has
// it already. With two items contested, the first answer doesn't save yet: work() writes when none
// is left, and m_due stays set until then.
void CourseDocument::decide(bool keepMine)
{
    if (m_contested.isEmpty())
        return;
    if (!keepMine)
        m_now = otherVersion();
    m_contested.removeFirst();
    keepSoon();
    Q_EMIT changed();
    m_due = true;
    start();
}

Task<CourseDocument::Stored> CourseDocument::readStored(QString courseId)
{
    Task<std::optional<QJsonObject>> draft =
        backend().from("course_drafts").select("*").eq("course_id", courseId).in("status", activeDrafts).maybeRow();
    const auto course = co_await backend().from("courses").select("*").eq("id", courseId).maybeRow();
    Stored rows;
    rows.course = course.value_or(QJsonObject());
    rows.draft = co_await draft;
    if (!course)
        throw Refusal([] { return tr("Este curso ya no existe, o no tenés permiso para verlo."); });
    const QJsonObject &content = rows.draft ? *rows.draft : rows.course;
    // Anything but an array would be read as an empty one, and take() would merge that as a course
    // without chapters or files. Refusing it here keeps the text from being lost.
    if (!content["chapters"].isArray() || !content["course_files"].isArray() || !content["course_links"].isArray())
        throw Refusal([] { return tr("No se pudo leer el contenido del curso."); });
    co_return Stored(rows);
}

QStringList CourseDocument::card() const
{
    return m_draft ? QStringList{m_draft->name, m_draft->description, m_draft->modality}
                   : QStringList{m_course.name, m_course.description, m_course.modality};
}

// Lists new and changed items as they are now, then those that are gone as they were. The material
// is one entry without fields, however many of its lists have changed.
QList<ContentItem> CourseDocument::changedSince(const CourseVersion &before) const
{
    QList<ContentItem> items;
    for (const ContentItem &item : m_now.content) {
        if (const int at = indexOf(before.content, item.id); at < 0 || before.content[at] != item)
            items.append(item);
    }
    for (const ContentItem &item : before.content) {
        if (indexOf(m_now.content, item.id) < 0)
            items.append(item);
    }
    if (before.material != m_now.material)
        items.append({materialId, false, {}});
    return items;
}

// Takes in a reading by a three-way merge. The order matters: m_saved must stay the old base until
// the new text and the contested items are worked out from it, and becomes the stored version
// after that.
void CourseDocument::take(const Stored &rows)
{
    // Comes before m_now is used, so that what a listener passes to change() in answer is part of
    // the merge.
    if (m_reading.loaded)
        Q_EMIT gathering();
    const QString draftBefore = draft().id;
    const bool wasDraft = mode() == EditModes::Draft;
    const QStringList cardBefore = card();
    m_course = parseCourse(rows.course);
    m_course.institutionName = shared<InstitutionContextStore>().find(m_course.institutionId).name;
    m_courseVersion = rows.course["updated_at"].toString();
    m_draft = rows.draft ? std::optional(parseCourseDraft(*rows.draft)) : std::nullopt;
    m_draftVersion = rows.draft ? (*rows.draft)["updated_at"].toString() : QString();
    m_draftStatus = rows.draft ? (*rows.draft)["status"].toString() : QString();
    const QJsonObject &row = rows.draft ? *rows.draft : rows.course;
    CourseVersion theirs{
        readChapters(row["chapters"].toArray()), {{"course_files", row["course_files"]}, {"course_links", row["course_links"]}}};
    // A write whose answer never came may have been stored. With "A" saved, "B" sent, "C" here and
    // "B" read, the base becomes "B", so only "C" is a change. With "A" as the base, one's own "B"
    // would look like somebody else's and be contested.
    const auto sent = std::exchange(m_sent, {});
    theirs.content = recognised(theirs.content, m_saved.content, m_removed + sent.value_or(CourseVersion()).content);
    if (sent) {
        m_saved = withArrived(m_saved, *sent, theirs);
        m_videosDue = true;
    }
    const MergedCourse merged = merge(m_saved, m_now, theirs);
    const CourseVersion before = std::exchange(m_now, merged.version);
    // The merge alone would forget an open question. After "C" here met "B" there, m_saved is "B",
    // and the next reading of "B" looks as if only this side had changed. So earlier contested
    // items are carried over, with what was changed there since, unless one side no longer has the
    // item or both now agree.
    for (const ContentItem &item : std::exchange(m_contested, merged.contested)) {
        const auto here = fieldsOf(m_now, item.id), there = fieldsOf(theirs, item.id);
        if (!here || !there)
            continue;
        const QJsonObject other = mergeFields(fieldsOf(m_saved, item.id).value_or(QJsonObject()), item.fields, *there).theirs;
        m_contested.removeIf([&item](const ContentItem &known) { return known.id == item.id; });
        if (other != *here)
            m_contested.append({item.id, item.isChapter, other});
    }
    m_saved = theirs;
    // The copy on the disk must follow the new base and text, or be forgotten if nothing is
    // unsaved any more.
    if (m_kept || isUnsaved())
        keepSoon();
    // Another draft is another text.
    QList<ContentItem> items = changedSince(before);
    if (card() != cardBefore)
        items.append({cardId, false, {}});
    if (m_reading.loaded && draft().id == draftBefore && !items.isEmpty())
        Q_EMIT changedElsewhere(items, before);
    if (wasDraft && mode() == EditModes::NeedsDraft)
        Q_EMIT draftGone();
}

void CourseDocument::reload()
{
    if (!m_reading.loaded) {
        runDetached(readFirst());
        return;
    }
    // Once the course is loaded, readings are left to work(). If a run is busy it finds the mark
    // in its loop, so no second one is needed.
    m_stale = true;
    start();
}

Task<> CourseDocument::readFirst()
{
    co_await whileShown(read(m_reading, readStored(m_courseId), [this](const Stored &rows) {
        take(rows);
        // Text put back from the disk has started no timer yet, so its save is arranged here.
        if (isUnsaved())
            saveSoon();
    }));
    rest(m_reading.failure());
}

// Allows one run at a time. Set m_due, m_stale or the like before calling this: a run that is
// already busy looks at them again before it ends.
void CourseDocument::start()
{
    if (!m_reading.loaded || m_saving.busy)
        return; // what runs goes on with it
    runDetached(run());
}

Task<> CourseDocument::run()
{
    co_await whileShown(act(m_saving, [this] { return work(); }));
    rest(m_saving.failure());
}

void CourseDocument::rest(const QString &failure)
{
    if (failure.isEmpty()) {
        m_failures = 0;
    } else {
        // Waits 2, 4, 8, 16 and 32 seconds after failures in a row, then 60 each time, as 64 is
        // cut down to that. A success begins again at 2.
        m_retry.start(std::min<std::chrono::milliseconds>(60s, 2s * (1 << std::min(m_failures, 5))));
        ++m_failures;
    }
    Q_EMIT rested();
}

// Reading comes first, so that a write starts from the newest stored version, and videos are
// linked when no write can go ahead. Every step returns to the top, because more may have become
// due while it was waiting.
Task<> CourseDocument::work()
{
    m_retry.stop();
    while (true) {
        if (isBehind()) {
            co_await refresh();
            continue;
        }
        if (m_due && isChanged() && isEditable() && m_contested.isEmpty()) {
            // Cleared before the write and not after it, so that a change made meanwhile can set
            // it again.
            m_due = false;
            m_pause.stop();
            try {
                co_await whileShown(write());
            } catch (const std::exception &) {
                m_due = true;
                m_stale = true; // it may have arrived all the same, or be refused for what has changed since
                throw;
            }
        } else if (m_videosDue) {
            co_await whileShown(linkVideos(m_saved.content));
            // Reached only if linking succeeded. After a failure the mark stays and the next run
            // tries again.
            m_videosDue = false;
            if (m_kept)
                keep();
        } else {
            break;
        }
        Q_EMIT changed();
    }
}

TableQuery CourseDocument::storedRow() const
{
    return m_draft ? backend().from("course_drafts").eq("id", m_draft->id) : backend().from("courses").eq("id", m_courseId);
}

Task<> CourseDocument::write()
{
    // The person can go on writing while the answer is awaited, so what is sent, and later counts
    // as saved, is this copy.
    const CourseVersion now = m_now;
    const QString version = storedVersion();
    QJsonObject values;
    if (now.content != m_saved.content)
        values["chapters"] = writeChapters(now.content);
    for (auto entries = now.material.begin(); entries != now.material.end(); ++entries) {
        const QJsonValue value = entries.value();
        if (value != m_saved.material.value(entries.key()))
            values[entries.key()] = value;
    }
    values["updated_at"] = changeTime(version);
    // Noted before sending: if the answer is lost, take() can still tell whether this arrived.
    m_sent = now;
    // Updates the row only if it still has the time last read, so a version stored by somebody
    // else in between isn't overwritten.
    auto writing = storedRow().eq("updated_at", version).select("updated_at").update(values);
    const QJsonArray rows = co_await whileShown(std::move(writing));
    // No row was changed: either somebody else was faster or this user may not write. Reading
    // again tells which. If the time is still the same, nobody wrote, and it is a refusal;
    // otherwise the text has been merged by now and work() goes on with it.
    if (rows.isEmpty()) {
        co_await refresh();
        m_due = true;
        if (version == storedVersion())
            throw Refusal([] { return tr("No se pudo guardar el contenido: sin permisos para editar este curso."); });
        co_return;
    }
    storedVersion() = rows[0]["updated_at"].toString();
    m_sent.reset();
    // What was sent, not m_now: anything written since then still differs from it and stays
    // unsaved.
    m_saved = now;
    m_videosDue = true;
}

/// Students can only play what is listed as the course's.
Task<> CourseDocument::linkVideos(CourseContent content)
{
    const VideoLibraryStore &library = shared<VideoLibraryStore>();
    QJsonArray rows;
    QSet<QString> videos;
    const auto add = [&](const QString &id) {
        if (id.isEmpty() || m_linkedVideos.contains(id) || videos.contains(id))
            return;
        // Until the library is read, a missing video can't be told from one that isn't in it.
        // Failing leaves m_videosDue set, where skipping the id would leave the video unlisted.
        if (!library.userId().isEmpty() && !library.reading().loaded)
            throw Refusal(
                [] { return tr("Todavía no se pudieron leer tus videos, y los alumnos no pueden ver los que agregaste."); });
        if (!library.find(id))
            return;
        videos.insert(id);
        rows.append(QJsonObject{{"course_id", m_courseId}, {"video_id", id}});
    };
    for (const ContentItem &item : std::as_const(content)) {
        const QJsonObject settings = item.settings();
        add(settings["video_id"].toString());
        add(settings["library_video_id"].toString());
        add(settings["recording_video_id"].toString());
        const QString text = settings["content_delta"].toString();
        // A quick look at the text spares decoding it for steps without such a video. Text that
        // can't be decoded counts as having none.
        if (!text.contains("tvlo_video"))
            continue;
        for (const QJsonValue &operation : decodeJsonList(text).value_or(QJsonArray()))
            add(operation["insert"]["tvlo_video"]["video_id"].toString());
    }
    if (rows.isEmpty())
        co_return;
    co_await whileShown(backend().from("course_videos").insertMissing(rows, "course_id,video_id"));
    // Remembered only once they are stored, so that a failed attempt offers the same videos again.
    m_linkedVideos += videos;
}

// Saves without waiting for the pause and returns when no run is busy. A failure isn't thrown by
// the loop, since it ends the run as well. Before the first reading start() does nothing, so this
// returns at once.
Task<> CourseDocument::save()
{
    Q_EMIT gathering();
    m_pause.stop();
    m_due = true;
    start();
    // Checked again after each signal, because rested() tells that one run has ended and another
    // may have begun.
    while (m_saving.busy)
        co_await whileShown(nextSignal(this, &CourseDocument::rested));
}

Task<> CourseDocument::refresh()
{
    // What is heard of while it is read is read once more.
    m_stale = false;
    m_heardCourse.clear();
    m_heardDraft.clear();
    // If readings 4 and 5 overlap and 5 answers first, m_takenReading is 5 and the late answer of
    // 4 is dropped, so older rows don't replace newer ones.
    const int number = ++m_begunReadings;
    try {
        const Stored rows = co_await whileShown(readStored(m_courseId));
        if (number > m_takenReading) { // one that was begun later knows more
            m_takenReading = number;
            take(rows);
        }
    } catch (const std::exception &) {
        m_stale = true;
        throw;
    }
    Q_EMIT changed();
}

#include "moc_coursedocument.cpp"
