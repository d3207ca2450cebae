/*
 * Shows a forum question and its replies as one list of messages, followed by those that the
 * person is still sending. Setting the topic connects its outbox and loads the thread, and each
 * load or change in the outbox builds the list anew in showMessages(). A sent message keeps the id
 * it had in the outbox, and a copy of it fills in until the loaded thread contains it. Resolving
 * and deleting share manage(), which lets one run at a time.
 */
#include "forumthreadview.h"

#include "snackbars.h"

ThreadMessage showOutgoing(const OutgoingPost &outgoing, bool isTeacher)
{
    const ForumMessage message = outgoing.draft->message();
    ThreadMessage shown{.id = outgoing.id, .isOutgoing = true};
    shown.post.isMine = true;
    shown.post.document = message.document;
    shown.post.author.isTeacher = isTeacher;
    // The keys of a QVariantMap are strings, so the image of slot 2 is found under "2".
    for (auto [slot, path] : message.images.asKeyValueRange())
        shown.localImages.insert(QString::number(slot), QUrl::fromLocalFile(path));
    return shown;
}

std::optional<bool> writesAsTeacher(const QList<ForumQuestion> &questions)
{
    // The first own post decides, a question before its replies. Having none isn't the same as
    // false: showMessages() then goes by the thread's own isTeacher.
    for (const ForumQuestion &question : questions) {
        for (const ForumPost &post : QList{question.post} + question.replies) {
            if (post.isMine)
                return post.author.isTeacher;
        }
    }
    return std::nullopt;
}

ForumThreadState::ForumThreadState()
{
    connect(&shared<ForumStore>(), &ForumStore::forumsChanged, this, &ForumThreadState::reload);
}

void ForumThreadState::setTopicId(const QString &id)
{
    // Setting the same id again would connect the outbox a second time, and each sent message
    // would be handled twice.
    if (m_topicId == id)
        return;
    m_topicId = id;
    m_outbox = shared<ForumOutboxes>().at("topic:" + id);
    connect(m_outbox, &ForumOutbox::changed, this, &ForumThreadState::showMessages);
    connect(m_outbox, &ForumOutbox::sent, this, &ForumThreadState::messageArrived);
    reload();
}

void ForumThreadState::reload()
{
    if (m_topicId.isEmpty())
        return;
    read(m_reading, loadForumThread(m_topicId), [this](const ForumThread &thread) {
        // True for the first answer that names a course. The forum to follow is looked up by that
        // course, so m_following can't run earlier.
        const bool isFirst = m_thread.courseId.isEmpty() && !thread.courseId.isEmpty();
        // Asked before m_thread is replaced, because canReply() judges by the thread held now.
        const bool couldReply = canReply();
        m_thread = thread;
        if (couldReply && !thread.reason.isEmpty())
            m_outbox->endReply();
        if (isFirst)
            m_following.run();
        showMessages();
    });
}

bool ForumThreadState::canReply() const
{
    return m_reading.loaded && m_thread.reason.isEmpty() && m_thread.canPost && m_thread.question.isOpen();
}

void ForumThreadState::showMessages()
{
    if (!m_reading.loaded && m_thread.courseId.isEmpty())
        return;
    QList<ThreadMessage> messages;
    // A thread that comes with a reason shows none of its posts, just what is in the outbox.
    if (m_thread.reason.isEmpty()) {
        // On the first fill m_shown is empty, and the person's older posts would look as if they
        // were still being sent.
        const bool first = m_shown.isEmpty();
        const auto add = [&](const ForumPost &post, bool isQuestion) {
            // One's own message is in the forum before its files are. Until then it is shown as on its way.
            if (!first && m_outbox && m_outbox->isSending() && post.isMine && !m_shown.contains(post.id))
                return;
            m_shown.insert(post.id);
            // The loaded post takes over from the copy made on arrival; otherwise the message
            // would appear twice.
            m_arrived.removeIf([&post](const ThreadMessage &message) { return message.post.id == post.id; });
            // Post "p7" that was sent as "o1" keeps "o1" as its row id, so it remains the same row
            // once it has arrived.
            messages.append({.id = m_ownIds.value(post.id, post.id), .post = post, .isQuestion = isQuestion});
        };
        add(m_thread.question.post, true);
        for (const ForumPost &reply : std::as_const(m_thread.question.replies))
            add(reply, false);
        messages += m_arrived;
    }
    if (m_outbox) {
        for (const OutgoingPost &outgoing : m_outbox->outgoing())
            messages.append(showOutgoing(outgoing, writesAsTeacher({m_thread.question}).value_or(m_thread.isTeacher)));
    }
    m_messages.set(messages);
}

void ForumThreadState::messageArrived(const QString &outgoingId, const QString &postId)
{
    // Both are noted before showMessages(): one keeps the row's id, the other stops the post from
    // being held back while further messages are being sent.
    m_ownIds.insert(postId, outgoingId);
    m_shown.insert(postId);
    const QList<ThreadMessage> &all = m_messages.all();
    // Copied from the present rows before showMessages() replaces them, local images included. If
    // it isn't among them, the reload brings it.
    if (const auto message = std::ranges::find(all, outgoingId, &ThreadMessage::id); message != all.end()) {
        ThreadMessage arrived = *message;
        arrived.isOutgoing = false;
        arrived.post.id = postId;
        arrived.post.createdAt = QDateTime::currentDateTime();
        m_arrived.append(arrived);
    }
    showMessages();
    reload();
    Q_EMIT acted();
}

void ForumThreadState::setResolved(bool resolved)
{
    runDetached(manage([=, this] { return shared<ForumStore>().setResolved(m_topicId, resolved); }, &ForumThreadState::acted));
}

void ForumThreadState::deleteQuestion()
{
    runDetached(manage([this] { return shared<ForumStore>().deleteQuestion(m_topicId); }, &ForumThreadState::deleted));
}

Task<> ForumThreadState::manage(std::function<Task<>()> what, void (ForumThreadState::*then)())
{
    if (m_managing.busy)
        co_return;
    co_await act(m_managing, what, forumErrorText);
    if (const QString failure = m_managing.failure(); !failure.isEmpty()) {
        snackBars().show({.text = failure, .look = SnackBar::Error});
        co_return;
    }
    // A deleted question leaves nothing to read again.
    if (then == &ForumThreadState::acted)
        reload();
    Q_EMIT(this->*then)();
}

#include "moc_forumthreadview.cpp"
