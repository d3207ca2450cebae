/*
 * Sends what people write in course forums to the backend and tells screens, through one delayed
 * signal, when to read again. A message goes in two steps: its plain text is published first, then
 * complete() uploads pictures and files and stores the formatting, so that a failure there costs
 * only the extras. Writes hold the guard of writing(); its release ends in noteChange(), where
 * realtime broadcasts arrive too. That moves the clock m_time at once and starts m_pause. Readers
 * note time() before they read and ask hasChangedSince() afterwards.
 */
#include "forumstore.h"

#include "applog.h"
#include "backendclient.h"
#include "deltahtml.h"
#include "fields.h"
#include "flowuser.h"
#include "forumfeed.h"
#include "forumtext.h"
#include "institutionupload.h"
#include "nextsignal.h"
#include "once.h"
#include "realtimeclient.h"
#include "refusedanswer.h"
#include "unfinishedact.h"

#include <QDir>

using namespace std::chrono_literals;

// Each change starts this wait again: changes at 0, 200 and 400 ms are told once, at 700 ms.
constexpr auto closely = 300ms;
// The most that watchCourse() holds up a reader. A join that comes later still counts as a change,
// so what was read meanwhile is then out of date.
constexpr auto longestJoin = 500ms;
constexpr int mostChannels = 80;

// The texts are only marked for translation here, because a static is built before main() can
// install a translator.
static const RefusalTexts refusals{"ForumStore",
    {
        {"forbidden", QT_TRANSLATE_NOOP("ForumStore", "No tenés permisos para hacer esto.")},
        {"not_candidate", QT_TRANSLATE_NOOP("ForumStore", "Esta persona no puede moderar el foro.")},
        {"no_forum", QT_TRANSLATE_NOOP("ForumStore", "Este curso no tiene foro.")},
        {"edit_window_closed", QT_TRANSLATE_NOOP("ForumStore", "Ya pasó el tiempo para editar este mensaje.")},
        {"has_replies", QT_TRANSLATE_NOOP("ForumStore", "Esta consulta ya tiene respuestas: no se puede eliminar.")},
        {"question_closed", QT_TRANSLATE_NOOP("ForumStore", "Esta consulta está cerrada.")},
        {"post_not_found", QT_TRANSLATE_NOOP("ForumStore", "No encontramos el mensaje: puede que ya no exista.")},
        {"deleted_by_author", QT_TRANSLATE_NOOP("ForumStore", "Lo eliminó quien lo escribió.")},
    }};

QString forumErrorText(const std::exception &error)
{
    return refusals.textFor(error);
}

// Name and folder must both match: AttachedFile deletes what this accepts, and a person's own file
// of such a name in another folder has to stay.
static bool isRecorded(const QFileInfo &file)
{
    return file.fileName().startsWith("tavello-rec-") && file.absoluteDir() == QDir::temp();
}

// Copies share one path, and the deleter runs when the last of them goes. A recording therefore
// outlives its message while SentToForum::unsent holds a copy.
AttachedFile::AttachedFile(const QString &path)
    : m_path(new QString(path), [](const QString *path) {
          if (isRecorded(QFileInfo(*path)))
              QFile::remove(*path);
          delete path;
      })
{
}

bool AttachedFile::isRecording() const
{
    return isRecorded(QFileInfo(path()));
}

ForumStore::ForumStore()
{
    m_pause.setSingleShot(true);
    m_pause.setInterval(closely);
    connect(&m_pause, &QTimer::timeout, this, [this] {
        // Set only while this signal goes out, so that the handler below can tell it from one that
        // somebody else sends.
        m_telling = true;
        Q_EMIT forumsChanged();
        m_telling = false;
    });
    // Whoever else sends it wants everything read anew.
    connect(this, &ForumStore::forumsChanged, this, [this] {
        if (!m_telling)
            m_changes[{}] = ++m_time;
    });
}

void ForumStore::watch(const QObject *viewer, const QStringList &forumIds)
{
    // A viewer has one entry however often it calls, and `destroyed` is connected only with the
    // first. Later calls replace its forums but keep its place in the order.
    auto known = std::ranges::find(m_viewers, viewer, &Viewer::object);
    if (known == m_viewers.end()) {
        known = m_viewers.insert(m_viewers.end(), {viewer, {}});
        connect(viewer, &QObject::destroyed, this, [this, viewer] {
            m_viewers.removeIf([viewer](const Viewer &one) { return one.object == viewer; });
            listen();
        });
    }
    known->forumIds = forumIds;
    listen();
}

Task<QString> ForumStore::findForum(QString courseId)
{
    if (!m_forums.contains(courseId)) {
        const QJsonArray rows = co_await whileShown(backend().from("forums").select("id").eq("course_id", courseId).rows());
        if (rows.isEmpty())
            co_await whileShown(loadForumCourses({"student"})); // notes also those that are switched off
        else
            m_forums[courseId] = rows[0]["id"].toString();
    }
    // If neither query found a forum, value() gives an empty string, which callers take as "none".
    co_return m_forums.value(courseId);
}

Task<> ForumStore::watchCourse(const QObject *viewer, QString courseId)
{
    // The viewer may be destroyed during the lookup, so the bare pointer must not be used again
    // before this one is checked.
    const QPointer<const QObject> waiting(viewer);
    QString forumId;
    try {
        forumId = co_await findForum(courseId);
    } catch (const std::exception &error) {
        // A failed lookup costs only the live updates; whoever waits can go on and read.
        debugLog("FORO-VIVO", "buscar el foro del curso " + courseId + ": " + error.what());
    }
    if (!waiting || forumId.isEmpty())
        co_return;
    watch(viewer, {forumId});
    // An entry in m_changes means that the channel has joined already. A forum beyond mostChannels
    // has no channel, so there is nothing to wait for. The handler from listen() was connected
    // earlier and has moved the clock by the time the reader goes on.
    if (RealtimeChannel *channel = m_channels.value(forumId); channel && !m_changes.contains(forumId))
        co_await nextSignal(channel, &RealtimeChannel::subscribed, longestJoin);
}

void ForumStore::noteChange(const QString &forumId)
{
    // The clock moves before the signal is sent: a reading noted at time 7 is out of date as soon
    // as this writes 8, even while m_pause still runs.
    m_changes[forumId] = ++m_time;
    m_pause.start();
}

bool ForumStore::hasChangedSince(int time, const QString &courseId) const
{
    const QString forumId = m_forums.value(courseId);
    // An unknown forum counts as changed. Otherwise the later of its own change and the last
    // general one decides: read at 5, own 4, general 6 gives true. Equal times give false, so the
    // time has to be noted before the reading starts.
    return forumId.isEmpty() || std::max(m_changes.value(forumId), m_changes.value({})) > time;
}

// Brings the channels into line with what m_viewers want now, so it has to follow each change of
// that list. Channels that are still wanted stay as they are and needn't join again.
void ForumStore::listen()
{
    QStringList wanted;
    // Only so many can be followed. Whoever shows a single forum needs it more than a list of all.
    QList<Viewer> viewers = m_viewers;
    // Sorts a copy, so m_viewers keeps its order, which decides between lists of equal length.
    // With one viewer of 1 forum and another of 100 different ones, the single forum and the first
    // 79 of the list are followed.
    std::ranges::stable_sort(viewers, {}, [](const Viewer &viewer) { return viewer.forumIds.size(); });
    for (const Viewer &viewer : std::as_const(viewers))
        wanted += viewer.forumIds;
    wanted.removeAll({});
    wanted.removeDuplicates();
    // Cut only after empty and repeated ids are gone, so that a forum shown by two viewers takes
    // one place.
    wanted = wanted.mid(0, mostChannels);

    m_channels.removeIf([&wanted, this](const auto &channel) {
        if (wanted.contains(channel.key()))
            return false;
        // Without this, watchCourse() would take the forum for joined when it is followed again,
        // and wouldn't wait for the new channel.
        m_changes.remove(channel.key());
        delete channel.value();
        return true;
    });
    for (const QString &forumId : std::as_const(wanted)) {
        // A reference into the hash: a new forum gets a null entry here, which the assignment
        // below fills. Nothing may be inserted into m_channels in between, as that could move the
        // entry.
        RealtimeChannel *&channel = m_channels[forumId];
        if (channel)
            continue;
        channel = backend().realtime().channel("forum:" + forumId, this);
        channel->onBroadcast("changed", [this, forumId](const QJsonObject &) { noteChange(forumId); });
        // What happened while nobody listened isn't told again.
        connect(channel, &RealtimeChannel::subscribed, this, [this, forumId] { noteChange(forumId); });
        connect(channel, &RealtimeChannel::failed, this,
            [forumId](const QString &reason) { debugLog("FORO-VIVO", forumId + ": " + reason); });
        // Comes last, when all handlers are connected, so that even an immediate answer is heard.
        channel->subscribe();
    }
}

Task<> ForumStore::finishWriting()
{
    // m_writing counts the guards that are still held. publish(), reply() and edit() keep theirs
    // until complete() is through, so uploads are waited for as well.
    return waitShortly([this] { return m_writing == 0; });
}

void ForumStore::clear()
{
    // The viewers themselves stay, since they may still exist and call watch() again. With their
    // lists empty, listen() closes every channel. m_time goes on, so times noted earlier remain
    // comparable.
    for (Viewer &viewer : m_viewers)
        viewer.forumIds.clear();
    listen();
    m_forums.clear();
    m_pause.stop();
}

static QString requireText(const ForumMessage &message, const char *whenEmpty)
{
    // The trimmed text is also what gets sent as the body. A lone picture becomes "[imagen]" and
    // so isn't empty.
    const QString text = deltaToPlainText(message.document);
    // The refusal keeps this pointer and translates later, so `whenEmpty` has to be a string
    // literal.
    if (text.isEmpty())
        throw Refusal([whenEmpty] { return ForumStore::tr(whenEmpty); });
    // Exactly 20,000 UTF-16 units still pass; 20,001 are refused before anything is sent.
    if (text.size() > longestForumText) {
        throw Refusal([length = text.size()] {
            return ForumStore::tr("Tu mensaje tiene %L1 caracteres y entran %L2. Acortalo, o envialo en partes.")
                .arg(length)
                .arg(longestForumText);
        });
    }
    return text;
}

static Task<QString> lookUpFirstPost(QString topicId)
{
    // The oldest post of a topic is the question itself. Because `rows` is const, reading index 0
    // of an empty array gives an undefined value, and thus an empty id.
    const QJsonArray rows =
        co_await backend().from("forum_posts").select("id").eq("topic_id", topicId).order("created_at").limit(1).rows();
    co_return rows[0]["id"].toString();
}

static Task<QString> lookUpForumCourse(QString forumId)
{
    const auto forum = co_await backend().from("forums").select("course_id").eq("id", forumId).maybeRow();
    co_return forum ? textOf((*forum)["course_id"]) : QString();
}

static Task<QString> lookUpCourse(QString topicId)
{
    // One query goes from the topic through its category and forum to the course; the nested names
    // in the answer follow the same path.
    const QJsonArray rows =
        co_await backend().from("forum_topics").select("forum_categories(forums(course_id))").eq("id", topicId).rows();
    co_return rows[0]["forum_categories"]["forums"]["course_id"].toString();
}

/// The questions that the person has asked with this text.
static Task<QStringList> findAsked(QString text, QString courseId)
{
    QStringList ids;
    const CourseForum forum = co_await loadCourseForum(courseId, {.mine = true});
    for (const ForumQuestion &question : forum.questions) {
        // The text has to be the very one that was sent as the body. Several ids come out if the
        // same words were asked more than once.
        if (question.post.isMine && question.post.body == text)
            ids.append(question.id);
    }
    co_return ids;
}

/// Stores a file of a post and gives its id. Without one, `missing` says why.
static Task<QString> storeFile(QString path, QString courseId, QString postId, QStringList &missing)
{
    // Stays unless the failure is a refusal or a State error, which bring their own text. Nothing
    // is thrown on, so one bad file doesn't keep the others from being tried.
    QString reason = ForumStore::tr("no se pudo subir.");
    try {
        // The upload is filed under the post's id, so the post has to exist before its files go
        // up.
        InstitutionUpload upload{.path = path, .fileType = "forum_attachment", .courseId = courseId, .assignmentKey = postId};
        co_return co_await uploadInstitutionFile(upload);
    } catch (const std::exception &failure) {
        const auto *error = dynamic_cast<const BackendError *>(&failure);
        if (dynamic_cast<const Refusal *>(&failure) || (error && error->kind == BackendError::Kind::State))
            reason = errorUserText(failure);
    }
    missing.append(QFileInfo(path).fileName() + ": " + reason);
    co_return {};
}

namespace {

/// A post that is being published, as far as it is known.
struct Place {
    QString courseId = {};
    QString topicId = {};
    QString postId = {};
    // Taken when the Place is made, before the writing waits for anything; complete() checks it
    // again between its steps.
    FlowUser author = {};
};

}

/// Adds to a published post what its plain text lacks. `id` is what the message has become.
static Task<SentToForum> complete(Place place, ForumMessage message, QString id)
{
    SentToForum sent{id};
    QList<int> pictures = collectLocalImageSlots(message.document);
    // A slot without a file can't be uploaded. replaceLocalImageSlots() later drops its embed, as
    // it does for failed uploads.
    pictures.removeIf([&message](int slot) { return !message.images.contains(slot); });
    const bool hasFiles = !pictures.isEmpty() || !message.attachments.isEmpty();
    // Plain text is complete once it is published: `published` isn't called then and there is no
    // notice.
    if (!hasFiles && !deltaHasRichContent(message.document))
        co_return sent;
    place.author.check();
    const UnfinishedAct act(ForumStore::tr("Mensaje en el foro"));
    if (message.published)
        message.published();
    try {
        // publish() learns the post's id only if its send() ran and was answered. Otherwise only
        // the topic is known.
        if (place.postId.isEmpty())
            place.postId = co_await lookUpFirstPost(place.topicId);
        // Only uploads need the course; formatting can be stored without it.
        if (place.courseId.isEmpty() && hasFiles)
            place.courseId = co_await lookUpCourse(place.topicId);
    } catch (const std::exception &error) {
        // Not thrown on, because the message already stands in the forum. The ids that stay empty
        // are dealt with below.
        debugLog("FORO", "completar " + place.topicId + ": " + error.what());
    }
    const auto giveUp = [&sent](const AttachedFile &file) {
        // Other files are still where the user chose them. A recording would be deleted with its
        // last copy, so it is handed back.
        if (file.isRecording())
            sent.unsent.append(file);
    };
    if (place.postId.isEmpty() || (place.courseId.isEmpty() && hasFiles)) {
        std::ranges::for_each(message.attachments, giveUp);
        sent.notice =
            ForumStore::tr("Tu mensaje se publicó como texto simple: no se pudieron agregar las imágenes ni los adjuntos.");
        co_return sent;
    }

    QStringList missing;
    QMap<int, StoredImage> images;
    for (const int slot : pictures) {
        place.author.check();
        const QString path = message.images[slot];
        const QString fileId = co_await storeFile(path, place.courseId, place.postId, missing);
        if (!fileId.isEmpty())
            images[slot] = {fileId, QFileInfo(path).fileName()};
    }
    for (const AttachedFile &file : message.attachments) {
        place.author.check();
        const QString fileId = co_await storeFile(file.path(), place.courseId, place.postId, missing);
        if (fileId.isEmpty())
            giveUp(file);
    }

    place.author.check();
    // Checked again after the replacement: "Hola" with one picture whose upload failed has become
    // plain "Hola" and a line break, so there is no formatting left to store.
    if (const QJsonArray document = replaceLocalImageSlots(message.document, images); deltaHasRichContent(document)) {
        try {
            co_await backend().call("set_forum_post_delta", {{"p_post_id", place.postId}, {"p_delta", document}});
        } catch (const std::exception &error) {
            debugLog("FORO", QString("set_forum_post_delta: ") + error.what());
            missing.append(ForumStore::tr("el formato del texto no se pudo guardar (quedó como texto simple)"));
        }
    }
    if (!missing.isEmpty())
        sent.notice = ForumStore::tr("Tu mensaje se publicó, pero: %1").arg(missing.join(" · "));
    co_return sent;
}

Task<SentToForum> ForumStore::ask(QString courseId, QString categoryId, ForumMessage message)
{
    const QString text = requireText(message, QT_TR_NOOP("Escribí tu consulta."));
    co_return co_await publish(
        "forum_ask", {{"p_course_id", courseId}, {"p_body", text}, {"p_category_id", orNull(categoryId)}}, message);
}

Task<SentToForum> ForumStore::askInForum(QString forumId, QString title, QString categoryId, ForumMessage message)
{
    const QString text = requireText(message, QT_TR_NOOP("Escribí tu consulta."));
    co_return co_await publish("open_forum_question",
        {{"p_forum_id", forumId}, {"p_title", title.trimmed()}, {"p_body", text}, {"p_category_id", orNull(categoryId)}},
        message);
}

Task<SentToForum> ForumStore::publish(QString procedure, QJsonObject question, ForumMessage message)
{
    // Held in a named variable until the coroutine ends, by an exception too; a temporary would
    // report the change before anything was sent.
    const auto told = writing();
    // These keys must match those of ask(), which gives a course and no forum, and askInForum(),
    // which gives a forum and no course.
    const QString text = question.value("p_body").toString(), forumId = question.value("p_forum_id").toString();
    Place place{.courseId = question.value("p_course_id").toString()};
    // Both lambdas are coroutines that use their captures after waiting, so they are locals that
    // outlive the call of makeOnce().
    const auto send = [&]() -> Task<QString> {
        const QJsonValue asked = co_await backend().call(procedure, question);
        place.postId = textOf(asked["post_id"]);
        co_return textOf(asked["topic_id"]);
    };
    const auto alike = [&]() -> Task<QStringList> {
        // The course is looked up only when earlier questions have to be compared; it then spares
        // complete() the same search.
        if (place.courseId.isEmpty())
            place.courseId = co_await lookUpForumCourse(forumId);
        co_return co_await findAsked(text, place.courseId);
    };
    place.topicId = co_await makeOnce("ask " + place.courseId + forumId + ' ' + text, send, alike);
    co_return co_await complete(place, message, place.topicId);
}

Task<SentToForum> ForumStore::reply(QString topicId, QString courseId, ForumMessage message)
{
    const auto told = writing();
    const QString text = requireText(message, QT_TR_NOOP("Escribí algo antes de responder."));
    Place place{.courseId = courseId, .topicId = topicId};
    if (place.author.id.isEmpty())
        throw Refusal([] { return tr("No hay sesión activa."); });
    // The row brings its own id, obtained under a key of topic and text, instead of leaving it to
    // the database.
    const QJsonObject post{
        {"id", idOfNew("reply " + topicId + ' ' + text)}, {"topic_id", topicId}, {"author_id", place.author.id}, {"body", text}};
    place.postId =
        textOf((co_await makeRow(backend().from("forum_posts").select("id"), post, tr("publicar la respuesta")))["id"]);
    // Gives the new post's id, where publish() gives the topic's.
    co_return co_await complete(place, message, place.postId);
}

Task<QString> ForumStore::edit(QString postId, QString courseId, ForumMessage message, bool keepImages)
{
    const auto told = writing();
    const QString text = requireText(message, QT_TR_NOOP("Escribí algo antes de guardar."));
    const Place place{.courseId = courseId, .postId = postId};
    const QStringList images = collectDeltaImageFileIds(message.document);
    // Null and an empty list differ: null leaves the stored pictures alone, while an empty list
    // keeps none of them. A document that still shows files a and b sends just these two.
    co_await backend().call("edit_forum_post",
        {{"p_post_id", postId}, {"p_body", text},
            {"p_keep_images", keepImages ? QJsonValue() : QJsonArray::fromStringList(images)}});
    co_return (co_await complete(place, message, postId)).notice;
}

Task<QJsonValue> ForumStore::write(QString procedure, QJsonObject parameters)
{
    // Gives the short writes below the same guard, so that finishWriting() waits for them and a
    // failed one also makes screens read again.
    const auto told = writing();
    co_return co_await backend().call(procedure, parameters);
}

Task<> ForumStore::deleteQuestion(QString topicId)
{
    // A refusal can come as an ordinary answer, so the answer is checked and doesn't pass for
    // success.
    const auto send = [&]() -> Task<> { refusals.check(co_await write("delete_my_forum_question", {{"p_topic_id", topicId}})); };
    const auto isGone = [&]() -> Task<bool> {
        auto posts = backend().from("forum_posts").select("is_deleted").eq("topic_id", topicId).order("created_at").limit(1);
        const QJsonArray rows = co_await posts.rows();
        // No rows means that this person can't see the topic any more; otherwise the flag of its
        // first post, the question, decides.
        co_return rows.isEmpty() || rows[0]["is_deleted"] == true; // who moderates still sees it
    };
    co_await once("delete question " + topicId, send, isGone);
}

Task<> ForumStore::setHidden(QString postId, bool hidden)
{
    co_await write("moderate_forum_post", {{"p_post_id", postId}, {"p_deleted", hidden}});
}

Task<> ForumStore::setResolved(QString topicId, bool resolved)
{
    co_await write("set_forum_topic_resolved", {{"p_topic", topicId}, {"p_resolved", resolved}});
}

Task<> ForumStore::setCategory(QString topicId, QString categoryId)
{
    co_await write("forum_set_question_category", {{"p_topic_id", topicId}, {"p_category_id", orNull(categoryId)}});
}

/// Empty when the forum has none of this name.
static Task<QString> findCategory(QString forumId, QString name)
{
    auto named = backend().from("forum_categories").select("id").eq("forum_id", forumId).eq("name", name);
    const QJsonArray rows = co_await named.rows();
    co_return textOf(rows[0]["id"]);
}

Task<ForumCategory> ForumStore::createCategory(QString forumId, QString name)
{
    // Both lambdas fill in the id, so it is known whether the category was made now or was found
    // to exist.
    ForumCategory category{.name = name};
    const auto send = [&]() -> Task<> {
        category.id = textOf((co_await write("forum_create_category", {{"p_forum_id", forumId}, {"p_name", name}}))["id"]);
    };
    const auto isThere = [&]() -> Task<bool> {
        category.id = co_await findCategory(forumId, name);
        co_return !category.id.isEmpty();
    };
    co_await once("category " + forumId + ' ' + name, send, isThere);
    co_return std::move(category);
}

Task<> ForumStore::setNewCategory(QString topicId, QString forumId, QString name)
{
    QString id = co_await whileShown(findCategory(forumId, name)); // an attempt may have got only so far
    if (id.isEmpty())
        id = (co_await whileShown(createCategory(forumId, name))).id;
    // Last, as it needs the id. If it fails, a new attempt finds the category above and makes no
    // second one.
    co_await whileShown(setCategory(topicId, id));
}

Task<QString> ForumStore::loadCategoryName(QString categoryId)
{
    co_return textOf((co_await backend().from("forum_categories").select("name").eq("id", categoryId).row())["name"]);
}

Task<> ForumStore::renameCategory(QString categoryId, QString name)
{
    co_await write("forum_rename_category", {{"p_category_id", categoryId}, {"p_name", name}});
}

Task<> ForumStore::deleteCategory(QString categoryId)
{
    co_await write("forum_delete_category", {{"p_category_id", categoryId}});
}

Task<> ForumStore::setActive(QString courseId, bool active)
{
    co_await write("forum_set_active", {{"p_course_id", courseId}, {"p_active", active}});
}

Task<> ForumStore::setModerator(QString courseId, QString userId, bool moderates)
{
    const QString procedure = moderates ? "forum_add_moderator" : "forum_remove_moderator";
    const auto send = [&]() -> Task<> { co_await write(procedure, {{"p_course_id", courseId}, {"p_user", userId}}); };
    const auto isDone = [&]() -> Task<bool> {
        const QList<ForumPerson> moderators = (co_await loadForumModerators(courseId)).moderators;
        // Compares what is wanted with what is so: for a removal, `moderates` is false and a
        // person not found gives false, hence done.
        co_return moderates == (std::ranges::find(moderators, userId, &ForumPerson::id) != moderators.end());
    };
    co_await decideOnce(procedure + courseId + userId, send, isDone);
}

#include "moc_forumstore.cpp"
