/*
 * Shows one course's forum as a flat list of rows, which showRows() builds from three sources: the
 * questions last read, own messages that have arrived since, and those still in an outbox. A
 * filter or search goes into m_asked first; load() reads it and show() copies it to m_shown, so
 * the two differ while the rows are outdated. Signals of the outboxes and the store lead to new
 * rows, another reading or both. What the person changes in the forum goes through manage(), one
 * change at a time.
 */
#include "courseforumscreen.h"

#include "formrow.h"
#include "snackbars.h"

using namespace std::chrono_literals;

// The gap between the two numbers means that folding hides at least two replies: 3 are all shown,
// of 4 the first 2 are hidden.
constexpr int mostReplies = 3; ///< of a card that isn't expanded
constexpr int shownReplies = 2; ///< when there are more

CourseForumState::CourseForumState()
{
    // Each new row starts the 700 ms again, so the marks go together once nothing new has come for
    // that long.
    m_newEnds.setSingleShot(true);
    m_newEnds.setInterval(700ms);
    connect(&m_newEnds, &QTimer::timeout, this, [this] { m_new.clear(); });
    connect(&shared<ForumStore>(), &ForumStore::forumsChanged, this, &CourseForumState::forumsChanged);
}

void CourseForumState::setCourseId(const QString &id)
{
    if (m_courseId == id)
        return;
    m_courseId = id;
    m_forum = {};
    m_questions.clear();
    m_categories.set({});
    m_asked = m_shown = {};
    m_reading.forget();
    m_replying.clear();
    m_expanded.clear();
    m_known.clear();
    m_new.clear();
    m_arrived.clear();
    if (m_asking)
        m_asking->disconnect(this);
    m_asking = shared<ForumOutboxes>().at("course:" + id);
    // Starts from what waits already, so that only a further question counts as just sent: with 2
    // waiting, the next makes 3.
    m_onTheirWay = m_asking->outgoing().size();
    follow(m_asking, {});
    // Empties the list at once; without a forum id even questions on their way are left out.
    showRows();
    runDetached(open());
}

Task<> CourseForumState::open()
{
    // Until the watch is set up, reload() does nothing, and narrow() merely leaves its query in
    // m_asked for the reload() at the end. Reading only after that keeps a change from slipping in
    // between the reading and the watch.
    m_followed = false;
    m_reading.busy = true;
    Q_EMIT changed();
    co_await whileNewest(m_opening, shared<ForumStore>().watchCourse(this, m_courseId));
    m_followed = true;
    reload();
}

void CourseForumState::reload()
{
    if (m_followed)
        runDetached(load());
}

void CourseForumState::narrow(const Query &query)
{
    if (m_asked == query)
        return;
    m_asked = query;
    Q_EMIT changed();
    reload();
}

void CourseForumState::forumsChanged()
{
    if (m_followed && shared<ForumStore>().hasChangedSince(m_readAt, m_courseId))
        reload();
}

static bool isAmong(const QList<ForumQuestion> &questions, const QString &id)
{
    return std::ranges::find(questions, id, &ForumQuestion::id) != questions.end();
}

/// What is being answered stays, such as among the questions without an answer when somebody else was quicker.
Task<CourseForum> CourseForumState::loadQuestions(QString courseId, Query query)
{
    ForumFilter filter{.search = query.search, .unanswered = query.filter == "unanswered", .mine = query.filter == "mine"};
    // Any other word is taken for the id of a category; an empty one leaves all questions in.
    if (!filter.unanswered && !filter.mine)
        filter.categoryId = query.filter;
    // The course and the query are copies, since the members they came from may change while this
    // waits.
    CourseForum forum = co_await whileShown(loadCourseForum(courseId, filter));
    const auto isMissing = [&](const QString &id) { return isAmong(m_questions, id) && !isAmong(forum.questions, id); };
    // Only under an unchanged query is a question kept for its answer; another filter or search
    // may take it away.
    if (query != m_shown || std::ranges::none_of(m_replying, isMissing))
        co_return std::move(forum);
    // Reading without a filter tells a question that merely stopped matching from a deleted one:
    // the first is found here and put back, the second isn't.
    const CourseForum all = co_await whileShown(loadCourseForum(courseId, {}));
    for (const ForumQuestion &question : all.questions) {
        const auto isLater = [&](const ForumQuestion &other) { return other.post.createdAt > question.post.createdAt; };
        // Goes before the first later one, which keeps the oldest first: a question of 10:00 lands
        // between those of 9:00 and 11:00.
        if (m_replying.contains(question.id) && isMissing(question.id))
            forum.questions.insert(std::ranges::find_if(forum.questions, isLater), question);
    }
    co_return std::move(forum);
}

Task<> CourseForumState::load()
{
    // Noted before the reading and not after it, so that a change made meanwhile counts as later
    // in forumsChanged() and brings another reading.
    m_readAt = shared<ForumStore>().time();
    // Travels with the answer, since m_asked may be another one by the time it comes.
    const Query query = m_asked;
    co_await read(m_reading, loadQuestions(m_courseId, query), [&](const CourseForum &forum) { show(forum, query); });
    // After a failure under the same query the old questions stay.
    if (m_reading.failure().isEmpty() || query == m_shown)
        co_return;
    // Nobody takes the questions of another filter for those of this one.
    m_questions.clear();
    m_shown = query;
    m_reading.loaded = false;
    showRows();
    Q_EMIT changed();
}

void CourseForumState::show(const CourseForum &forum, const Query &query)
{
    // This and isFirst have to be worked out before m_shown and m_forum are overwritten. Questions
    // that another filter uncovers are no news and aren't marked.
    const bool isNews = m_reading.loaded && query == m_shown;
    const bool isFirst = m_forum.id.isEmpty();
    m_shown = query;
    m_forum = forum;
    // The inner exchange takes the questions out of m_forum, the outer one puts them into
    // m_questions and hands back the former ones, which the check for deleted questions needs.
    const QList<ForumQuestion> before = std::exchange(m_questions, std::exchange(m_forum.questions, {}));
    m_categories.set(forum.categories);
    if (!forum.id.isEmpty())
        shared<ForumStore>().watch(this, {forum.id});
    // The reading takes their place; a question that is in both would get two cards.
    m_arrived.clear();
    if (m_asking)
        m_asking->keepCategories(forum.categories);
    // Has to come before showRows(), which leaves out whatever isn't in m_known.
    for (const ForumQuestion &question : std::as_const(m_questions))
        meet(question, isFirst, isNews);
    // That a question is absent proves its deletion only if it would be shown otherwise: without
    // filter and search this goes for each, else for those that the same query brought before.
    // Those that merely stopped matching were put back by loadQuestions().
    endRepliesToDeleted([&](const QString &id) { return query == Query() || (isNews && isAmong(before, id)); });
    // A category that somebody has deleted leaves nothing to look at.
    const bool isGone = !m_shown.filter.isEmpty() && m_shown.filter != "mine" && m_shown.filter != "unanswered" &&
        std::ranges::find(forum.categories, m_shown.filter, &ForumCategory::id) == forum.categories.end();
    showRows();
    // Queued, because setFilter() starts another load() while this one is still being handled. If
    // the person has chosen something else meanwhile, that choice stands.
    if (isGone && m_asked == m_shown)
        QMetaObject::invokeMethod(this, [this] { setFilter({}); }, Qt::QueuedConnection);
}

/// Takes notice of a question and its replies.
void CourseForumState::meet(const ForumQuestion &question, bool isFirst, bool isNews)
{
    ForumOutbox *replies = shared<ForumOutboxes>().find("topic:" + question.id);
    if (replies)
        follow(replies, question.id);
    // Unsent text opens its reply again, also on a screen that was built anew. An empty reply is
    // closed only when the question is no longer open.
    if (replies && !replies->draft()->isEmpty())
        m_replying.insert(question.id);
    else if (!question.isOpen())
        m_replying.remove(question.id);

    // An own post that is held back here stays out of m_known and so out of the rows, until
    // messageArrived() or a later reading lets it in. The first reading takes in all own posts, or
    // older ones would be hidden too while something is being sent.
    const auto see = [&](const QString &id, const ForumPost &post, const ForumOutbox *outbox) {
        // One's own message is in the forum before its files are. Until then it is shown as on its way.
        if (m_known.contains(id) || (!isFirst && post.isMine && outbox && outbox->isSending()))
            return;
        m_known.insert(id);
        if (isNews)
            markNew(rowId(id));
    };
    see(question.id, question.post, m_asking);
    for (const ForumPost &reply : question.replies)
        see(reply.id, reply, replies);
}

/// `isAwaited` tells which questions would be shown if they were still there.
void CourseForumState::endRepliesToDeleted(const std::function<bool(const QString &)> &isAwaited)
{
    // A topic stays if its question is there or if its absence proves nothing. Otherwise its
    // outbox is told before the topic goes.
    m_replying.removeIf([&](const QString &topic) {
        if (!isAwaited(topic) || isAmong(m_questions, topic))
            return false;
        if (ForumOutbox *replies = shared<ForumOutboxes>().find("topic:" + topic))
            replies->endReply();
        return true;
    });
}

void CourseForumState::markNew(const QString &rowId)
{
    m_new.insert(rowId);
    m_newEnds.start();
}

void CourseForumState::follow(ForumOutbox *outbox, const QString &topicId)
{
    // meet() comes here with every reading; without this, each signal would be handled once more
    // after each of them.
    outbox->disconnect(this);
    connect(outbox, &ForumOutbox::changed, this, [=, this] { outboxChanged(outbox, topicId); });
    connect(outbox, &ForumOutbox::sent, this,
        [=, this](const QString &outgoingId, const QString &postId) { messageArrived(topicId, outgoingId, postId); });
}

void CourseForumState::outboxChanged(ForumOutbox *outbox, const QString &topicId)
{
    // For questions this stores the new count and yields the old one. For replies it is 0, so the
    // last one is marked whenever any are on their way.
    const qsizetype before = topicId.isEmpty() ? std::exchange(m_onTheirWay, outbox->outgoing().size()) : 0;
    if (outbox->outgoing().size() > before)
        markNew(outbox->outgoing().last().id);
    if (topicId.isEmpty()) {
        // One more question than before was sent. The filter for one's own may stay, as it
        // includes the new question; any other filter and the search are dropped.
        if (m_onTheirWay > before) {
            // What was asked must be seen.
            narrow({m_asked.filter == "mine" ? "mine" : "", {}});
            // narrow() doesn't build the rows before its reading is done, and does nothing at all
            // when the query fits already.
            showRows();
            Q_EMIT asked();
            return;
        }
    } else if (!outbox->draft()->isEmpty()) {
        m_replying.insert(topicId); // it came back
    } else if (!outbox->outgoing().isEmpty()) {
        // An empty draft with something on its way means that the reply was sent. The card is
        // expanded with it, or earlier replies would fold away as their number goes from 3 to 4.
        m_replying.remove(topicId);
        m_expanded.insert(topicId);
    }
    showRows();
}

void CourseForumState::messageArrived(const QString &topicId, const QString &outgoingId, const QString &postId)
{
    // The row keeps the id it had on its way: rowId() turns the post's id back into it, so the
    // same row goes on when a reading brings the post.
    m_ownIds.insert(postId, outgoingId);
    // Known from now on, the post gets a row but isn't marked as new a second time.
    m_known.insert(postId);
    const QList<CourseForumRow> &rows = m_rows.all();
    if (const auto row = std::ranges::find(rows, outgoingId, &CourseForumRow::id); row != rows.end()) {
        // Only the id of the post changes in this copy; the message keeps the outgoing one, which
        // becomes the id of its row.
        ThreadMessage arrived = row->message;
        arrived.isOutgoing = false;
        arrived.post.id = postId;
        // This computer's time serves until the reading brings the post.
        arrived.post.createdAt = QDateTime::currentDateTime();
        m_arrived.append({topicId, arrived});
        // What was read meanwhile may have it already, without its files.
        m_questions.removeIf([&postId](const ForumQuestion &question) { return question.id == postId; });
        for (ForumQuestion &question : m_questions)
            question.replies.removeIf([&postId](const ForumPost &reply) { return reply.id == postId; });
    }
    showRows();
    reload();
    Q_EMIT acted();
}

void CourseForumState::showRows()
{
    QList<CourseForumRow> rows;
    for (const ForumQuestion &question : std::as_const(m_questions)) {
        if (m_known.contains(question.id))
            addCard(rows, question, {.id = rowId(question.id), .post = question.post, .isQuestion = true});
    }
    for (const Arrived &arrived : std::as_const(m_arrived)) {
        if (arrived.topicId.isEmpty())
            addCard(rows, {}, arrived.message);
    }
    if (m_asking && !m_forum.id.isEmpty()) {
        for (const OutgoingPost &outgoing : m_asking->outgoing())
            addCard(rows, {}, showOutgoing(outgoing, isTeacher()));
    }
    // Turns the whole list round: the newest question comes first, but each card runs backwards as
    // well. A question with one reply becomes end, reply, question.
    std::ranges::reverse(rows);
    Q_EMIT rowsAboutToChange();
    m_rows.set(rows);
    Q_EMIT rowsChanged();
}

void CourseForumState::addCard(QList<CourseForumRow> &rows, const ForumQuestion &question, const ThreadMessage &message) const
{
    const CourseForumRow part{.topicId = question.id};
    const auto add = [&](const QString &id, const QString &kind) -> CourseForumRow & {
        rows.append(part);
        rows.last().id = id;
        rows.last().part = kind;
        return rows.last();
    };
    // The reference holds only until the next row is appended, which may move the list's memory,
    // so the head is completed first.
    CourseForumRow &head = add(message.id, "question");
    head.message = message;
    head.question = question;
    // With the replies in it, this row would change whenever one of them does.
    head.question.replies.clear();

    QList<ThreadMessage> replies;
    for (const ForumPost &reply : question.replies) {
        if (m_known.contains(reply.id))
            replies.append({.id = rowId(reply.id), .post = reply});
    }
    for (const Arrived &arrived : m_arrived) {
        // Cards of questions that have just arrived or are on their way have no topic id, and an
        // arrived question has none either; without the first check they would match.
        if (!question.id.isEmpty() && arrived.topicId == question.id)
            replies.append(arrived.message);
    }
    // Replies on their way are added after this, so they are neither folded nor counted. The count
    // is of all others, hidden or not: with 5 it is 5, and the last 2 follow.
    if (replies.size() > mostReplies && !m_expanded.contains(question.id)) {
        add(message.id + "/earlier", "earlier").replyCount = int(replies.size());
        replies = replies.last(shownReplies);
    }
    if (const ForumOutbox *outbox = shared<ForumOutboxes>().find("topic:" + question.id)) {
        for (const OutgoingPost &outgoing : outbox->outgoing())
            replies.append(showOutgoing(outgoing, isTeacher()));
    }
    for (const ThreadMessage &reply : std::as_const(replies))
        add(reply.id, "reply").message = reply;

    CourseForumRow &end = add(message.id + "/end", "end");
    end.question = question;
    end.isReplying = m_replying.contains(question.id);
}

bool CourseForumState::isTeacher() const
{
    // The forum's two flags decide only where the questions give no answer, and then both have to
    // be set.
    return writesAsTeacher(m_questions).value_or(m_forum.isTeacher && m_forum.canManageModerators);
}

int CourseForumState::rowOf(const QString &topicId) const
{
    const QList<CourseForumRow> &rows = m_rows.all();
    // The head has the row id of its question. As showRows() turns the list round, it has the
    // highest index of its card.
    const auto row = std::ranges::find(rows, rowId(topicId), &CourseForumRow::id);
    return row == rows.end() ? -1 : int(row - rows.begin());
}

void CourseForumState::showAllReplies(const QString &topicId)
{
    m_expanded.insert(topicId);
    showRows();
}

void CourseForumState::startReply(const QString &topicId)
{
    // Others stay open only where something was written.
    m_replying.removeIf([](const QString &topic) {
        const ForumOutbox *outbox = shared<ForumOutboxes>().find("topic:" + topic);
        return !outbox || outbox->draft()->isEmpty();
    });
    m_replying.insert(topicId);
    // Followed right away, since an outbox made just now would otherwise go unheard until meet()
    // finds it at the next reading.
    follow(shared<ForumOutboxes>().at("topic:" + topicId), topicId);
    showRows();
}

void CourseForumState::cancelReply(const QString &topicId)
{
    m_replying.remove(topicId);
    shared<ForumOutboxes>().at("topic:" + topicId)->discard();
    showRows();
    if (m_shown != Query())
        reload(); // the question may have stayed only for this answer
}

void CourseForumState::setResolved(const QString &topicId, bool resolved)
{
    runDetached(manage([=] { return shared<ForumStore>().setResolved(topicId, resolved); }));
}

void CourseForumState::setHidden(const QString &postId, bool hidden)
{
    runDetached(manage([=] { return shared<ForumStore>().setHidden(postId, hidden); }));
}

void CourseForumState::deleteQuestion(const QString &topicId)
{
    runDetached(manage([=, this]() -> Task<> {
        co_await whileShown(shared<ForumStore>().deleteQuestion(topicId));
        // Only after the deletion, so that a failed one doesn't cost the person the answer they
        // were writing.
        if (m_replying.contains(topicId))
            cancelReply(topicId);
    }));
}

void CourseForumState::setCategory(const QString &topicId, const QString &categoryId)
{
    runDetached(manage([=] { return shared<ForumStore>().setCategory(topicId, categoryId); }));
}

void CourseForumState::createCategory(const QString &name, const QString &use)
{
    runDetached(manage([=, this]() -> Task<> {
        // A question in the forum gets its new category from the store; one still being written
        // isn't there yet, so its outbox is given the category further down.
        if (!use.isEmpty() && use != "ask") {
            co_await shared<ForumStore>().setNewCategory(use, m_forum.id, name);
            co_return;
        }
        const ForumCategory category = co_await whileShown(shared<ForumStore>().createCategory(m_forum.id, name));
        m_forum.categories.append(category);
        if (use == "ask" && m_asking)
            m_asking->setCategoryId(category.id);
    }));
}

void CourseForumState::renameCategory(const QString &id, const QString &name)
{
    runDetached(manage([=, this]() -> Task<> {
        static const FieldNames names{
            "ForumCategoryNameDialog", {{"name", QT_TRANSLATE_NOOP("ForumCategoryNameDialog", "Nombre de la categoría")}}};
        const QString now = co_await whileShown(shared<ForumStore>().loadCategoryName(id));
        const auto shown = std::ranges::find(m_forum.categories, id, &ForumCategory::id);
        // Compares the name that was shown with the current one, so that somebody else's renaming
        // isn't overwritten unnoticed. The exchange also puts the current name into m_forum, and a
        // second try is compared with that.
        if (shown != m_forum.categories.end())
            FormRow::requireUnchanged({{"name", std::exchange(shown->name, now)}}, {{"name", now}}, {{"name", name}}, names);
        co_await shared<ForumStore>().renameCategory(id, name);
    }));
}

void CourseForumState::deleteCategory(const QString &id)
{
    runDetached(manage([=, this]() -> Task<> {
        co_await whileShown(shared<ForumStore>().deleteCategory(id));
        // Set directly and not through narrow(), since manage() reloads afterwards anyway.
        if (m_asked.filter == id)
            m_asked.filter.clear();
    }));
}

void CourseForumState::setActive(bool active)
{
    runDetached(manage([=, this] { return shared<ForumStore>().setActive(m_courseId, active); }));
}

// Takes the function by value: a coroutine made from a lambda goes on using its captures, which
// therefore have to live in this frame until act() is done.
Task<> CourseForumState::manage(std::function<Task<>()> what)
{
    // A change asked for while another is running is dropped, not queued.
    if (m_managing.busy)
        co_return;
    co_await act(m_managing, what, forumErrorText);
    if (const QString failure = m_managing.failure(); !failure.isEmpty()) {
        snackBars().show({.text = failure, .look = SnackBar::Error});
        co_return;
    }
    reload();
    Q_EMIT acted();
}

#include "moc_courseforumscreen.cpp"
