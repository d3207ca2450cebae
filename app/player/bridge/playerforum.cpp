/*
 * Stands between the forum as the page shows it and the store that reads and writes it: messages
 * from the page become forum messages, and posts become JSON. Picked files and pictures wait here
 * under slot numbers until a message that names them is published. The page counter moves when the
 * page closes, and work that resumes after a wait compares it to see whether its answer still has
 * a taker. Drafts are kept per course and per place in it. A message that fails after its page has
 * closed is stored apart and joins the drafts when openDrafts runs next.
 */
#include "playerforum.h"

#include "applog.h"
#include "backendclient.h"
#include "begunwork.h"
#include "clock.h"
#include "deltahtml.h"
#include "fields.h"
#include "forumdraft.h"
#include "forumtext.h"
#include "json.h"
#include "loginsession.h"
#include "outside.h"
#include "pictures.h"
#include "snackbars.h"

static ForumStore &forums()
{
    return shared<ForumStore>();
}

// The page sends percent-encoded JSON. Text that doesn't parse, or isn't an object, gives an empty
// object, so callers see missing fields and need no error path.
QJsonObject fromPage(const QString &text)
{
    return parseJson(QByteArray::fromPercentEncoding(text.toUtf8())).value_or(QJsonValue()).toObject();
}

// UTC with milliseconds, or null for a time that isn't set.
static QJsonValue timeText(const QDateTime &time)
{
    return time.isValid() ? QJsonValue(time.toUTC().toString(Qt::ISODateWithMs)) : QJsonValue();
}

// Carries the plain body in any case; "html" comes along only for a formatted post that isn't
// hidden.
static QJsonObject describe(const ForumPost &post)
{
    QJsonObject entry{{"id", post.id}, {"name", post.author.shownName()}, {"avatar", orNull(post.author.avatarUrl)},
        {"teacher", post.author.isTeacher}, {"mine", post.isMine}, {"deleted", post.isHidden},
        {"created_at", timeText(post.createdAt)}, {"body", post.body}};
    const QJsonArray document = post.document.isEmpty() ? QJsonArray() : sanitiseForumDelta(post.document);
    if (!document.isEmpty() && !post.isHidden)
        entry["html"] = convertDeltaToHtml(document);
    // The page's editor has no videos.
    if (post.isMine && post.isEditable() && collectDeltaVideoIds(document).isEmpty()) {
        entry["can_edit"] = true;
        // By this computer's clock, as the page reads it. In whole minutes, or each reading would draw the message anew.
        const qint64 minutesAhead = Clock::ofService().secsTo(Clock::now()) / 60;
        // If this computer runs 3 minutes 40 seconds ahead of the service, 220 / 60 gives 3, and a
        // limit of 12:15 is sent as 12:18.
        entry["edit_until"] = timeText(post.editableUntil.addSecs(minutesAhead * 60));
        // An editable post without "delta" is plain text, and its body is what there is to edit.
        if (!document.isEmpty())
            entry["delta"] = document;
    }
    QJsonArray files;
    for (const StoredFile &file : post.files)
        files.append(QJsonObject{{"id", file.id}, {"name", file.name}, {"size", file.size}, {"image", file.kind() == "picture"}});
    entry["files"] = files;
    return entry;
}

static QJsonObject describe(const ForumQuestion &question)
{
    QJsonArray replies;
    for (const ForumPost &reply : question.replies)
        replies.append(describe(reply));
    return {{"id", question.id}, {"category_id", orNull(question.categoryId)}, {"category", orNull(question.category)},
        {"closed", question.isClosed}, {"resolved", question.isResolved}, {"can_resolve", question.canResolve},
        {"can_reopen", question.canReopen}, {"can_delete", question.canDelete}, {"q", describe(question.post)},
        {"replies", replies}};
}

// Without an id there is no forum: the page gets null for it.
static QJsonObject describe(const CourseForum &forum)
{
    QJsonArray categories, questions;
    for (const ForumCategory &category : forum.categories)
        categories.append(QJsonObject{{"id", category.id}, {"name", category.name}, {"count", category.questionCount}});
    for (const ForumQuestion &question : forum.questions)
        questions.append(describe(question));
    const QJsonObject itself{{"id", forum.id}, {"is_active", forum.isActive}};
    return {{"forum", forum.id.isEmpty() ? QJsonValue() : itself}, {"reason", orNull(forum.reason)},
        {"course", QJsonObject{{"name", forum.courseName}}},
        {"me", QJsonObject{{"is_teacher", forum.isTeacher}, {"can_post", forum.canPost}, {"can_toggle", forum.canToggle}}},
        {"stats", QJsonObject{{"questions", forum.questionCount}, {"unanswered", forum.unansweredCount}}},
        {"categories", categories}, {"questions", questions}, {"lacks_files", forum.lacksFiles}};
}

PlayerForum::PlayerForum()
{
    shared<BegunWork>(); // outlives this one
    // The store's signal isn't tied to a course, so it is passed on only if a course is open and
    // has changed since the page last read it.
    connect(&forums(), &ForumStore::forumsChanged, this, [this] {
        if (!m_courseId.isEmpty() && forums().hasChangedSince(m_readAt, m_courseId))
            Q_EMIT forumChanged();
    });
}

// Moving m_page makes waiting work drop its answers. m_underWay and the drafts stay, because
// publish and forgetDrafts still need them after the page has gone. Slots can be cleared even
// while a message is being sent, since deliver has copied what it needs.
void PlayerForum::close()
{
    ++m_page;
    m_courseId.clear();
    m_formatted.clear();
    m_images.clear();
    m_files.clear();
    forums().watch(this, {});
}

/// The text of a message, with its formats, and with those pictures that are published already.
static QJsonObject textOnly(const QJsonObject &written)
{
    QJsonArray document;
    // Operations with other contents, such as a picture that so far exists only under a local
    // slot, are dropped: the slot means nothing once the page has closed.
    for (const QJsonValue &operation : written["ops"].toArray()) {
        if (operation["insert"].isString() || operation["insert"]["tvlo_image"].isObject())
            document.append(operation);
    }
    // A plain body becomes one more operation, closed by the line break that a Delta document ends
    // with. So "Hola\n" in the operations and "chau" in the body give "Hola\nchau\n".
    const QString body = textOf(written["body"]);
    if (!body.isEmpty())
        document.append(QJsonObject{{"insert", body + '\n'}});
    // With no text left the result is an empty object, which keepDrafts takes as nothing to keep.
    const QString text = deltaToPlainText(document);
    return text.isEmpty() ? QJsonObject() : QJsonObject{{"ops", document}, {"body", text}};
}

// What is already at the place follows the given document: "A\n" put before a draft "B\n" gives
// "A\nB\n". Reading only "ops" loses nothing, since textOnly has already merged the body into
// them.
static void putBefore(QJsonObject &drafts, const QString &place, QJsonArray document)
{
    for (const QJsonValue &operation : drafts.value(place)["ops"].toArray())
        document.append(operation);
    drafts[place] = textOnly({{"ops", document}});
}

/// What can't be sent any more, since the person's session has ended.
static void keepUnsent(const QString &courseId, const QJsonObject &drafts)
{
    // Handed over as plain text, under the course id and the place joined together.
    for (auto draft = drafts.begin(); draft != drafts.end(); ++draft)
        shared<LoginSession>().keepUnsent(courseId + draft.key(), draft.value().toObject()["body"].toString());
}

static QString draftsPlace(const QString &courseId)
{
    return "player-forum:" + courseId;
}

/// Of what came back after its page had gone.
static QString returnedPlace(const QString &courseId)
{
    // Apart from the drafts, because keepDrafts replaces those as a whole and would wipe out what
    // came back.
    return "player-forum-returned:" + courseId;
}

// The page sends all its drafts at once, by place, and they replace the earlier ones. A draft that
// has become empty therefore disappears.
void PlayerForum::keepDrafts(const QString &courseId, const QString &drafts)
{
    const QJsonObject all = fromPage(drafts);
    QJsonObject kept;
    for (auto draft = all.begin(); draft != all.end(); ++draft) {
        if (const QJsonObject text = textOnly(draft.value().toObject()); !text.isEmpty())
            kept[draft.key()] = text;
    }
    keepUnsent(courseId, kept);
    // Stored only while the person for whom openDrafts ran is still signed in; otherwise the text
    // would land among somebody else's drafts.
    if (!m_author.isEmpty() && m_author == backend().currentUserId())
        keep(courseId, kept);
}

// Writes both copies: BegunWork has the one that openDrafts reads, m_drafts the one that dropDraft
// and forgetDrafts work from.
void PlayerForum::keep(const QString &courseId, const QJsonObject &drafts)
{
    m_drafts[courseId] = drafts;
    shared<BegunWork>().keep(draftsPlace(courseId), drafts);
}

void PlayerForum::dropDraft(const QString &courseId, const QString &place)
{
    QJsonObject drafts = m_drafts.value(courseId);
    if (drafts.contains(place)) {
        drafts.remove(place);
        keep(courseId, drafts);
    }
}

void PlayerForum::keepReturned(const Sent &message)
{
    // Edits are sent without a place. Theirs needs no return, since publish drops the draft of an
    // edit only after it has succeeded.
    if (message.place.isEmpty())
        return;
    QJsonObject returned = shared<BegunWork>().at(returnedPlace(message.courseId));
    putBefore(returned, message.place, textOnly(message.written)["ops"].toArray());
    shared<BegunWork>().keep(returnedPlace(message.courseId), returned);
}

/// Nobody will learn any more whether they arrive.
void PlayerForum::keepUnderWay()
{
    for (const Sent &message : std::as_const(m_underWay))
        keepReturned(message);
    m_underWay.clear();
}

// Has to run before keepDrafts can store anything, since it sets m_author. What came back goes in
// front of the draft at the same place, so neither text replaces the other.
QJsonObject PlayerForum::openDrafts(const QString &courseId)
{
    m_author = backend().currentUserId();
    QJsonObject drafts = shared<BegunWork>().at(draftsPlace(courseId));
    const QJsonObject returned = shared<BegunWork>().at(returnedPlace(courseId));
    for (auto message = returned.begin(); message != returned.end(); ++message)
        putBefore(drafts, message.key(), message.value().toObject()["ops"].toArray());
    // The merged drafts are stored before the returned ones are cleared, so at no point is a text
    // in neither place.
    keep(courseId, drafts);
    shared<BegunWork>().keep(returnedPlace(courseId), {});
    return drafts;
}

// Messages still under way are stored as returned and the drafts handed over as unsent. With
// m_author empty, keepDrafts stores nothing until openDrafts runs again.
void PlayerForum::forgetDrafts()
{
    keepUnderWay();
    for (auto course = m_drafts.cbegin(); course != m_drafts.cend(); ++course)
        keepUnsent(course.key(), course.value());
    m_drafts.clear();
    m_author.clear();
}

// Reads the forum with the page's filter. "load" is echoed in the answer and in the error, so the
// page can tell which of its requests they belong to.
Task<QJsonObject> PlayerForum::load(QString courseId, QString filter)
{
    const QJsonObject wanted = fromPage(filter);
    const int page = m_page;
    // The course is watched only when it changes; loading it again with another filter skips this.
    if (std::exchange(m_courseId, courseId) != courseId) {
        co_await whileShown(forums().watchCourse(this, courseId));
        if (m_courseId.isEmpty())
            forums().watch(this, {}); // the page has gone meanwhile
    }
    // Taken before the reading starts. A change that comes in meanwhile then counts as newer and
    // leads to another forumChanged, where a later time would hide it.
    m_readAt = forums().time();
    try {
        const CourseForum forum = co_await whileShown(loadCourseForum(courseId,
            {.categoryId = textOf(wanted["cat"]),
                .search = textOf(wanted["q"]),
                .unanswered = wanted["un"] == true,
                .mine = wanted["mine"] == true}));
        if (page != m_page)
            co_return {};
        // Notes which posts went to the page with their formats. edit relies on this to tell
        // whether the writer had the pictures in view.
        for (const ForumQuestion &question : forum.questions) {
            for (const ForumPost &post : QList{question.post} + question.replies) {
                if (!post.document.isEmpty())
                    m_formatted.insert(post.id);
            }
        }
        co_return QJsonObject{{"type", "forum_feed"}, {"load", wanted["load"]}, {"data", describe(forum)}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "forum_feed course=" + courseId + " falló: " + error.what());
        co_return QJsonObject{
            {"type", "forum_error"}, {"stage", "load"}, {"load", wanted["load"]}, {"message", tr("No se pudo cargar el foro.")}};
    }
}

/// Sends what somebody has written, with what was picked for it. Only that leaves the lists, and only when it is published.
Task<SentToForum> PlayerForum::deliver(QJsonObject written, Send send)
{
    ForumMessage message;
    // Operations take precedence over a plain body, which is read only when "ops" isn't an array.
    if (written.value("ops").isArray())
        message.document = sanitiseForumDelta(written.value("ops").toArray());
    else if (const QString body = textOf(written.value("body")).trimmed(); !body.isEmpty())
        message.document = {QJsonObject{{"insert", body + '\n'}}};
    // A slot in the text that is no longer in m_images gets no picture here.
    for (const int slot : collectLocalImageSlots(message.document)) {
        if (m_images.contains(slot))
            message.images[slot] = m_images[slot];
    }
    // "files" is either true, for everything picked, or a list of slots. With [3, "x", 9] the text
    // becomes -1, and the filter below then leaves only the slots that m_files has.
    QList<int> files = written.value("files") == true ? m_files.keys() : QList<int>();
    for (const QJsonValue &slot : written.value("files").toArray())
        files.append(slot.toInt(-1));
    files.removeIf([this](int slot) { return !m_files.contains(slot); });
    // The filter has left only slots that exist, so constFind doesn't return the end here.
    for (const int slot : std::as_const(files))
        message.attachments.append(*m_files.constFind(slot));

    // If this throws, the slots stay and the same message can be sent again. Afterwards only those
    // that went along are removed, so a file picked during the wait is still there for the next
    // message.
    const SentToForum sent = co_await whileShown(send(message));
    for (const int slot : message.images.keys())
        m_images.remove(slot);
    for (const int slot : std::as_const(files))
        m_files.remove(slot);
    co_return SentToForum(sent);
}

// Sends a message and sees to it that its outcome reaches somebody: the page if it is still the
// same one, otherwise a snack bar and, after a failure, the returned messages.
Task<QJsonObject> PlayerForum::publish(QString what, QString place, QJsonObject written, Send send)
{
    const int page = m_page, number = ++m_lastSent;
    // Copied before the first wait, since close() empties m_courseId and forgetDrafts empties
    // m_author.
    const QString courseId = m_courseId, author = m_author;
    m_underWay.insert(number, {courseId, place, written});
    QJsonObject answer{{"key", written.value("key")}};
    QString trouble;
    try {
        // The callback may come when this object no longer exists, hence the QPointer. Once it has
        // run, keepUnderWay no longer finds the message and so doesn't give it back as unsent.
        const Send track = [=, self = QPointer(this)](ForumMessage message) {
            // From then on only its files are missing: nobody should send it again.
            message.published = [self, number] {
                if (self)
                    self->m_underWay.remove(number);
            };
            return send(message);
        };
        const SentToForum sent = co_await deliver(written, track);
        // The draft of an edit is known by the post's id. If somebody else has signed in, the
        // drafts at hand aren't the writer's and are left alone.
        if (what == "edit" && author == m_author)
            dropDraft(courseId, "edit-" + sent.id);
        // A notice comes with a message that was published all the same, so the answer remains
        // forum_done.
        trouble = sent.notice;
        answer["type"] = "forum_done";
        answer["what"] = what;
        answer["id"] = sent.id;
        if (!trouble.isEmpty())
            answer["notice"] = trouble;
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "foro " + what + " falló: " + error.what());
        trouble = forumErrorText(error);
        answer["type"] = "forum_error";
        answer["stage"] = what;
        answer["message"] = trouble;
    }
    // Needed for failures and does nothing if the callback has already removed the entry.
    m_underWay.remove(number);
    if (page == m_page)
        co_return std::move(answer);
    // Another person is using the program now, or nobody is: the outcome is neither shown nor
    // stored.
    if (author != m_author)
        co_return {};
    // A reply to topic 42 that fails after closing is stored under "reply-42", and openDrafts puts
    // it in front of the draft there.
    if (answer.value("type") == "forum_error")
        keepReturned({courseId, place, written});
    if (!trouble.isEmpty())
        snackBars().show({.text = tr("Tu mensaje en el foro: %1").arg(trouble), .look = SnackBar::Error});
    co_return {};
}

Task<QJsonObject> PlayerForum::ask(QString courseId, QString message)
{
    const QJsonObject written = fromPage(message);
    return publish("ask", "ask", written,
        [=](const ForumMessage &message) { return forums().ask(courseId, textOf(written["category_id"]), message); });
}

Task<QJsonObject> PlayerForum::reply(QString topicId, QString message)
{
    // The course is copied into the function, which then doesn't depend on m_courseId.
    return publish("reply", "reply-" + topicId, fromPage(message),
        [=, courseId = m_courseId](const ForumMessage &message) { return forums().reply(topicId, courseId, message); });
}

Task<QJsonObject> PlayerForum::edit(QString postId, QString message)
{
    const QJsonObject written = fromPage(message);
    // Whoever writes without having seen the pictures doesn't mean to remove them.
    const bool keepsImages = !written["ops"].isArray() || !m_formatted.contains(postId);
    // This function is itself a coroutine, and its captures live in the function object, not in
    // the coroutine's frame. The Send that deliver holds until the wait is over keeps them alive.
    return publish("edit", {}, written, [=, courseId = m_courseId](ForumMessage message) -> Task<SentToForum> {
        co_return SentToForum{postId, co_await forums().edit(postId, courseId, message, keepsImages)};
    });
}

// Gives work without a result the same pair of answers as a message: forum_done, or forum_error
// with the stage and a text for the user.
Task<QJsonObject> PlayerForum::act(QString what, Task<> work)
{
    try {
        co_await whileShown(std::move(work));
        co_return QJsonObject{{"type", "forum_done"}, {"what", what}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "foro " + what + " falló: " + error.what());
        co_return QJsonObject{{"type", "forum_error"}, {"stage", what}, {"message", forumErrorText(error)}};
    }
}

// Without a topic the category is just created; with one, the topic is given the new category as
// well. Errors go to whoever awaits this.
Task<> PlayerForum::createCategory(QString topicId, QString category)
{
    const QJsonObject wanted = fromPage(category);
    const QString forumId = textOf(wanted["forum_id"]), name = textOf(wanted["name"]);
    if (topicId.isEmpty())
        co_await forums().createCategory(forumId, name);
    else
        co_await forums().setNewCategory(topicId, forumId, name);
}

// `taken` lists what the message already has, so "5,7" counts as two towards the limit. Files that
// are accepted before the limit is reached stay accepted.
Task<QJsonObject> PlayerForum::pickFiles(QString taken, QString place)
{
    const int page = m_page;
    qsizetype count = taken.split(',', Qt::SkipEmptyParts).size();
    const QStringList paths = co_await whileShown(outside().pickFiles(tr("Elegí archivos para adjuntar"), {}));
    if (page != m_page)
        co_return {};
    QString refused;
    QJsonArray files;
    for (const QString &path : paths) {
        if (count >= mostForumItems) {
            refused = tooManyForumItems();
            break;
        }
        QString reason = refusedForumFile(path);
        if (reason.isEmpty())
            reason = co_await whileShown(refusedPicture(path));
        // Checked after each wait: close() has emptied m_files, and a file added now would have no
        // page that could send or remove it.
        if (page != m_page)
            co_return {};
        if (!reason.isEmpty()) {
            refused = reason;
            // One refused file doesn't stop the others. The page gets a single reason, the last
            // one.
            continue;
        }
        ++count;
        const AttachedFile file(path);
        m_files.insert(m_nextSlot, file);
        // The slot is raised only here, after the insertion above has used the same number.
        files.append(QJsonObject{{"slot", m_nextSlot++}, {"name", file.name()}, {"size", QFileInfo(path).size()}});
    }
    co_return QJsonObject{{"type", "forum_attach_list"}, {"place", place}, {"files", files}, {"message", refused}};
}

// Parts that aren't numbers are skipped, and an unknown slot changes nothing.
void PlayerForum::removeFiles(const QString &numbers)
{
    for (const QString &number : numbers.split(',')) {
        bool isNumber = false;
        if (const int slot = number.toInt(&isNumber); isNumber)
            m_files.remove(slot);
    }
}

Task<QJsonObject> PlayerForum::pickImage(QString taken, QString place)
{
    const auto refuse = [place](const QString &message) {
        return QJsonObject{{"type", "forum_image_error"}, {"place", place}, {"message", message}};
    };
    if (taken.split(',', Qt::SkipEmptyParts).size() >= mostForumItems)
        co_return refuse(tooManyForumItems());
    const int page = m_page;
    const QStringList pictures{tr("Imágenes") + " (*.png *.jpg *.jpeg *.webp)"};
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí una imagen"), pictures));
    // An empty path means that nothing was chosen, which isn't an error and gets an empty answer.
    if (path.isEmpty() || page != m_page)
        co_return {};
    QByteArray picture;
    QString refused = refusedForumPicture(path);
    if (!refused.isEmpty())
        co_return refuse(refused);
    try {
        picture = co_await whileShown(requirePicture(path));
    } catch (const std::exception &error) {
        refused = errorUserText(error);
    }
    // A refusal is answered with its reason; a picture that passed after the page had gone gets an
    // empty answer and no slot.
    if (!refused.isEmpty() || page != m_page)
        co_return refused.isEmpty() ? QJsonObject() : refuse(refused);
    // Files and pictures draw on the same counter, so a number is never used for both. The data
    // URL lets the page show the picture before it is published.
    m_images.insert(m_nextSlot, path);
    co_return QJsonObject{
        {"type", "forum_image_added"}, {"place", place}, {"slot", m_nextSlot++}, {"src", pictureDataUrl(picture)}};
}

static QJsonObject failed(const QString &stage, const QString &topicId, const QString &message)
{
    return {{"type", "forum_error"}, {"stage", stage}, {"topic_id", topicId}, {"message", message}};
}

// Remembers the course too, because replyToShown passes m_courseId on with the reply. The board
// goes to the page as the service gives it.
Task<QJsonObject> PlayerForum::loadBoard(QString courseId, QString search)
{
    m_courseId = courseId;
    const QString wanted = QUrl::fromPercentEncoding(search.toUtf8()).trimmed();
    try {
        const QJsonValue board = co_await whileShown(backend().call(
            "get_forum_board", {{"p_forum_id", QJsonValue()}, {"p_course_id", courseId}, {"p_search", orNull(wanted)}}));
        co_return QJsonObject{{"type", "forum_data"}, {"data", board}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "forum_load course=" + courseId + " falló: " + error.what());
        co_return QJsonObject{{"type", "forum_error"}, {"stage", "load"}, {"message", tr("No se pudo cargar el foro.")}};
    }
}

static Task<QJsonValue> describeState(QString topicId)
{
    try {
        const ForumTopicState state = co_await loadForumTopicState(topicId);
        co_return QJsonObject{{"is_locked", state.isClosed}, {"is_resolved", state.isResolved}, {"resolved_by", state.resolvedBy},
            {"resolved_at", timeText(state.resolvedAt)}, {"can_resolve", state.canResolve}, {"can_reopen", state.canReopen}};
    } catch (const std::exception &error) {
        // The failure stops here: assigning Undefined to "state" in loadPosts leaves that key out,
        // and the posts still reach the page.
        debugLog("BRIDGE", "estado del tema " + topicId + " falló: " + error.what());
        co_return QJsonValue::Undefined;
    }
}

Task<QJsonObject> PlayerForum::loadPosts(QString topicId, bool replied, QString notice)
{
    try {
        QJsonArray posts;
        for (const ForumPost &post : co_await whileShown(loadForumTopicPosts(topicId))) {
            QJsonObject entry = describe(post);
            // The post is described as for the feed, but here its name is sent under "author";
            // take removes the old key.
            entry["author"] = entry.take("name");
            posts.append(entry);
        }
        QJsonObject answer{{"type", "forum_posts"}, {"topic_id", topicId}, {"replied", replied}, {"posts", posts}};
        answer["state"] = co_await whileShown(describeState(topicId));
        if (!notice.isEmpty())
            answer["notice"] = notice;
        co_return std::move(answer);
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "forum_posts topic=" + topicId + " falló: " + error.what());
        co_return failed("posts", topicId, tr("No se pudieron cargar los mensajes."));
    }
}

Task<QJsonObject> PlayerForum::askInForum(QString forumId, QString message)
{
    QJsonObject written = fromPage(message);
    // Here the page doesn't name slots: whatever has been picked goes along.
    written["files"] = true;
    const Send send = [=](const ForumMessage &message) {
        return forums().askInForum(forumId, textOf(written.value("title")), textOf(written.value("category_id")), message);
    };
    try {
        // Sent without publish, so a failure is only answered and the text isn't stored as
        // returned.
        const SentToForum sent = co_await deliver(written, send);
        QJsonObject answer{{"type", "forum_asked"}, {"topic_id", sent.id}};
        if (!sent.notice.isEmpty())
            answer["notice"] = sent.notice;
        co_return std::move(answer);
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "forum_ask forum=" + forumId + " falló: " + error.what());
        co_return failed("ask", {}, forumErrorText(error));
    }
}

// The reply is either percent-encoded plain text or, if formatted, JSON with "ops". One of the two
// stays empty, so the larger size is that of the text actually written.
Task<QJsonObject> PlayerForum::replyToShown(QString topicId, QString reply, bool isFormatted)
{
    const QString plain = isFormatted ? QString() : QUrl::fromPercentEncoding(reply.toUtf8()).trimmed();
    const QJsonArray document = isFormatted ? fromPage(reply)["ops"].toArray() : QJsonArray();
    if (std::max(plain.size(), deltaToPlainText(document).size()) > longestForumText)
        co_return failed("reply", topicId, tr("La respuesta es demasiado larga."));
    QJsonObject message{{"body", plain}, {"files", true}};
    if (isFormatted)
        message["ops"] = document;
    QString notice;
    try {
        notice = (co_await deliver(message, [=, courseId = m_courseId](const ForumMessage &message) {
            return forums().reply(topicId, courseId, message);
        })).notice;
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "forum_reply topic=" + topicId + " falló: " + error.what());
        co_return failed("reply", topicId, forumErrorText(error));
    }
    // The reply has been sent by now. If reading the posts fails, the error has the stage "posts"
    // and not "reply", so the two can be told apart.
    co_return co_await loadPosts(topicId, true, notice);
}

#include "moc_playerforum.cpp"
