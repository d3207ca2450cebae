#include "coursedocument.h"

#include "backendclient.h"
#include "courseagreementsstore.h"
#include "coursesstore.h"
#include "dates.h"
#include "embeds.h"
#include "institutioncontextstore.h"
#include "nextsignal.h"
#include "once.h"
#include "unsavedcourse.h"
#include "videolibrary.h"

using namespace std::chrono_literals;

/// The columns beside the chapters, and what their entries are known by.
static const QHash<QString, QString> materialKeys{{"course_files", "file_id"}, {"course_links", "id"}};

static const QStringList activeDrafts{"draft", "pending_review", "changes_requested"};

CourseDocument::CourseDocument(const QString &courseId, QObject *parent)
    : FlowOwner(parent), m_userId(backend().currentUserId()), m_courseId(courseId)
{
    if (const auto unsaved = readUnsavedCourse(m_userId, courseId)) {
        m_content = unsaved->content;
        m_saved = unsaved->saved;
        m_material = unsaved->material;
        m_savedMaterial = unsaved->savedMaterial;
        m_contested = unsaved->contested;
        m_kept = m_videosDue = true;
    }
    m_keeping.setSingleShot(true);
    connect(&m_keeping, &QTimer::timeout, this, &CourseDocument::keep);
    for (QTimer *timer : {&m_pause, &m_retry}) {
        timer->setSingleShot(true);
        connect(timer, &QTimer::timeout, this, [this] {
            m_due = true;
            m_reading.loaded ? start() : reload();
        });
    }
    connect(&shared<CourseAgreementsStore>(), &FlowOwner::changed, this, [this] {
        Q_EMIT changed();
        if (m_due && isEditable())
            start();
    });
    follow();
}

CourseDocument::~CourseDocument()
{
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
    connect(channel, &RealtimeChannel::subscribed, this, [this](bool again) {
        if (again && m_reading.loaded)
            reload();
    });
    channel->subscribe();
}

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

bool CourseDocument::isEditable() const
{
    return m_reading.loaded && isMine() && (mode() == EditModes::Direct || mode() == EditModes::Draft) && !m_course.isArchived &&
        m_course.lifecycleState == "active" && !isOffered();
}

bool CourseDocument::isOffered() const
{
    return m_course.origin == "personal_draft" && shared<CourseAgreementsStore>().findPending(m_courseId);
}

QString CourseDocument::feedback() const
{
    if (m_draft)
        return m_draft->status == CourseDraft::ChangesRequested ? m_draft->feedback : QString();
    return m_course.approvalStatus == "changes_requested" ? m_course.approvalFeedback : QString();
}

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
    if (!m_keeping.isActive())
        m_keeping.start(2s);
}

void CourseDocument::keep()
{
    m_keeping.stop();
    if (isUnsaved()) {
        m_refused = !keepUnsavedCourse(m_userId, m_courseId, {m_content, m_saved, m_material, m_savedMaterial, m_contested});
        m_kept |= !m_refused;
    } else if (m_kept) {
        forgetUnsavedCourse(m_userId, m_courseId);
        m_kept = false;
    }
}

void CourseDocument::change(const CourseContent &content)
{
    if (!m_reading.loaded || !isMine() || content == m_content)
        return;
    m_content = content;
    saveSoon();
    Q_EMIT changed();
}

void CourseDocument::changeMaterial(const QString &key, const QJsonArray &entries)
{
    if (!m_reading.loaded || !isMine() || m_material.value(key).toArray() == entries)
        return;
    m_material[key] = entries;
    saveSoon();
    Q_EMIT changed();
}

QString CourseDocument::contestedTitle() const
{
    if (m_contested.isEmpty())
        return {};
    const QString title = m_contested.first().fields["title"].toString().trimmed();
    return title.isEmpty() ? tr("Sin título") : title;
}

void CourseDocument::decide(bool keepMine)
{
    if (m_contested.isEmpty())
        return;
    const ContentItem theirs = m_contested.takeFirst();
    if (const int at = indexOf(m_content, theirs.id); at >= 0 && !keepMine) {
        m_content[at] = theirs;
        Q_EMIT replaced({theirs.id});
    }
    keepSoon();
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
    if (!content["chapters"].isArray() || !content["course_files"].isArray() || !content["course_links"].isArray())
        throw Refusal([] { return tr("No se pudo leer el contenido del curso."); });
    co_return Stored(rows);
}

void CourseDocument::take(const Stored &rows)
{
    m_course = parseCourse(rows.course);
    m_course.institutionName = shared<InstitutionContextStore>().find(m_course.institutionId).name;
    m_courseVersion = rows.course["updated_at"].toString();
    m_draft = rows.draft ? std::optional(parseCourseDraft(*rows.draft)) : std::nullopt;
    m_draftVersion = rows.draft ? (*rows.draft)["updated_at"].toString() : QString();
    m_draftStatus = rows.draft ? (*rows.draft)["status"].toString() : QString();
    m_heardCourse.clear();
    m_heardDraft.clear();

    const QJsonObject &row = rows.draft ? *rows.draft : rows.course;
    for (auto key = materialKeys.begin(); key != materialKeys.end(); ++key) {
        const QJsonArray entries = row[key.key()].toArray();
        m_material[key.key()] =
            mergeEntries(m_savedMaterial.value(key.key()).toArray(), m_material.value(key.key()).toArray(), entries, key.value());
        m_savedMaterial[key.key()] = entries;
    }
    const CourseContent before = m_content;
    if (const auto sent = std::exchange(m_sent, {}); sent && row["chapters"].toArray() == writeChapters(*sent)) {
        m_saved = *sent;
        m_videosDue = true;
    }
    const CourseContent theirs = readChapters(row["chapters"].toArray(), m_saved);
    MergedContent merged = merge(m_saved, m_content, theirs);
    for (const ContentItem &item : std::as_const(m_contested)) {
        const int there = indexOf(theirs, item.id), here = indexOf(merged.content, item.id);
        if (there >= 0 && here >= 0 && theirs[there] != merged.content[here] && indexOf(merged.contested, item.id) < 0)
            merged.contested.append(theirs[there]);
    }
    m_saved = theirs;
    m_content = merged.content;
    m_contested = merged.contested;
    if (m_kept || isUnsaved())
        keepSoon();

    QHash<QString, const ContentItem *> old;
    for (const ContentItem &item : before)
        old.insert(item.id, &item);
    QSet<QString> others;
    for (const ContentItem &item : std::as_const(m_content)) {
        if (const ContentItem *was = old.value(item.id); was && *was != item)
            others.insert(item.id);
    }
    if (!others.isEmpty())
        Q_EMIT replaced(others);
}

void CourseDocument::reload()
{
    if (!m_reading.loaded) {
        runDetached(readFirst());
        return;
    }
    m_stale = true;
    start();
}

Task<> CourseDocument::readFirst()
{
    co_await whileShown(read(m_reading, readStored(m_courseId), [this](const Stored &rows) {
        take(rows);
        if (isUnsaved())
            saveSoon();
    }));
    rest(m_reading.failure());
}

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
        m_retry.start(std::min<std::chrono::milliseconds>(60s, 2s * (1 << std::min(m_failures, 5))));
        ++m_failures;
    }
    Q_EMIT rested();
}

Task<> CourseDocument::work()
{
    m_retry.stop();
    while (true) {
        if (isBehind()) {
            take(co_await whileShown(readStored(m_courseId)));
            m_stale = false;
        } else if (m_due && isChanged() && isEditable() && m_contested.isEmpty()) {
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
            co_await whileShown(linkVideos(m_saved));
            m_videosDue = false;
            if (m_kept)
                keep();
        } else {
            break;
        }
        Q_EMIT changed();
    }
}

Task<> CourseDocument::write()
{
    const CourseContent content = m_content;
    const QString version = m_draft ? m_draftVersion : m_courseVersion;
    auto query = m_draft ? backend().from("course_drafts").eq("id", m_draft->id) : backend().from("courses").eq("id", m_courseId);
    const QJsonObject material = m_material;
    QJsonObject values;
    if (content != m_saved)
        values["chapters"] = writeChapters(content);
    for (auto entries = material.begin(); entries != material.end(); ++entries) {
        const QJsonValue value = entries.value();
        if (value != m_savedMaterial.value(entries.key()))
            values[entries.key()] = value;
    }
    values["updated_at"] = changeTime(version);
    m_sent = content;
    auto writing = query.eq("updated_at", version).select("updated_at").update(values);
    const QJsonArray rows = co_await whileShown(std::move(writing));
    if (rows.isEmpty()) {
        take(co_await whileShown(readStored(m_courseId)));
        m_due = true;
        if (version == (m_draft ? m_draftVersion : m_courseVersion))
            throw Refusal([] { return tr("No se pudo guardar el contenido: sin permisos para editar este curso."); });
        co_return;
    }
    (m_draft ? m_draftVersion : m_courseVersion) = rows[0]["updated_at"].toString();
    m_sent.reset();
    m_saved = content;
    m_savedMaterial = material;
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
        if (!text.contains("tvlo_video"))
            continue;
        for (const QJsonValue &operation : decodeJsonList(text).value_or(QJsonArray()))
            add(operation["insert"]["tvlo_video"]["video_id"].toString());
    }
    if (rows.isEmpty())
        co_return;
    co_await whileShown(backend().from("course_videos").insertMissing(rows, "course_id,video_id"));
    m_linkedVideos += videos;
}

Task<> CourseDocument::save()
{
    Q_EMIT aboutToSave();
    m_pause.stop();
    m_due = true;
    start();
    while (m_saving.busy)
        co_await whileShown(nextSignal(this, &CourseDocument::rested));
}

Task<> CourseDocument::refresh()
{
    take(co_await whileShown(readStored(m_courseId)));
    Q_EMIT changed();
}

/// What was done is done, though it can't be read yet.
Task<> CourseDocument::showDone()
{
    try {
        co_await refresh();
    } catch (const std::exception &) {
        reload();
    }
}

Task<> CourseDocument::startDraft()
{
    const auto isStarted = [this]() -> Task<bool> {
        co_await refresh();
        co_return mode() != EditModes::NeedsDraft;
    };
    if (!co_await isStarted()) {
        QJsonObject draft = m_savedMaterial;
        draft["course_id"] = m_courseId;
        draft["chapters"] = writeChapters(m_saved);
        const auto send = [=, this]() -> Task<> {
            co_await whileShown(backend().from("course_drafts").select("id").insert(draft));
        };
        co_await decideOnce("draft of " + m_courseId, send, isStarted);
        co_await showDone();
    }
    if (isUnsaved())
        saveSoon(); // it takes what came too late for the course
}

Task<> CourseDocument::moveDraft(QJsonObject values, QString action)
{
    values["updated_at"] = changeTime(m_draftVersion);
    auto query = backend().from("course_drafts").select("id").eq("id", draft().id).in("status", {"draft", "changes_requested"});
    requireAffectedRows(co_await whileShown(query.update(values)), action);
}

Task<> CourseDocument::discardDraft()
{
    const auto isDiscarded = [this, id = draft().id]() -> Task<bool> {
        auto discarded = backend().from("course_drafts").select("id").eq("id", id).eq("status", "discarded");
        co_return (co_await whileShown(discarded.maybeRow())).has_value();
    };
    const auto send = [this] { return moveDraft({{"status", "discarded"}}, tr("descartar el borrador")); };
    co_await decideOnce("discard " + draft().id, send, isDiscarded);
    m_saved = m_content; // nothing of it is wanted any more
    m_savedMaterial = m_material;
    m_contested.clear();
    co_await showDone();
}

Task<> CourseDocument::moveCourse(QJsonObject values, QString action)
{
    auto query =
        backend().from("courses").select("id").eq("id", m_courseId).in("approval_status", {"draft", "changes_requested"});
    requireAffectedRows(co_await whileShown(query.update(values)), action);
}

Task<> CourseDocument::sendForReview()
{
    const auto send = [this] {
        const QString action = tr("enviar el curso a revisión");
        return m_draft ? moveDraft({{"status", "pending_review"}, {"submitted_at", changeTime()}}, action)
                       : moveCourse({{"approval_status", "pending_review"}}, action);
    };
    const auto isSent = [this]() -> Task<bool> {
        co_await refresh();
        co_return isUnderReview();
    };
    co_await decideOnce("review " + m_courseId, send, isSent);
    co_await showDone();
}

#include "moc_coursedocument.cpp"
