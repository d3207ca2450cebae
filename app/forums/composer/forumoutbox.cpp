#include "forumoutbox.h"

#include "snackbars.h"

#include <QUuid>

ForumOutbox::ForumOutbox(QObject *parent) : FlowOwner(parent), m_draft(new ForumDraft)
{
    m_draft->setParent(this);
}

void ForumOutbox::reply(const QString &topicId, const QString &courseId)
{
    send([topicId, courseId](
             const OutgoingPost &post) { return shared<ForumStore>().reply(topicId, courseId, post.draft->message()); });
}

void ForumOutbox::ask(const QString &courseId)
{
    send([courseId](
             const OutgoingPost &post) { return shared<ForumStore>().ask(courseId, post.categoryId, post.draft->message()); });
}

void ForumOutbox::discard()
{
    m_draft->clear();
}

void ForumOutbox::setCategoryId(const QString &id)
{
    m_categoryId = id;
    Q_EMIT changed();
}

void ForumOutbox::keepCategories(const QList<ForumCategory> &categories)
{
    const auto keep = [&categories](QString &id) {
        const bool gone = !id.isEmpty() && std::ranges::find(categories, id, &ForumCategory::id) == categories.end();
        if (gone)
            id.clear();
        return !gone;
    };
    for (OutgoingPost &post : m_outgoing)
        keep(post.categoryId);
    if (!keep(m_categoryId))
        Q_EMIT changed();
}

void ForumOutbox::send(std::function<Task<SentToForum>(OutgoingPost post)> send)
{
    if (m_draft->isEmpty()) {
        snackBars().showNow({.text = tr("Escribí algo o agregá un archivo.")});
        return;
    }
    m_outgoing.append(
        {QUuid::createUuid().toString(QUuid::WithoutBraces), m_draft, std::exchange(m_categoryId, {}), std::move(send)});
    m_draft = new ForumDraft;
    m_draft->setParent(this);
    Q_EMIT changed();
    runDetached(sendAll());
}

Task<> ForumOutbox::sendAll()
{
    if (m_sending)
        co_return;
    m_sending = true;
    m_failure.clear();
    Q_EMIT changed();
    while (!m_outgoing.isEmpty() && m_failure.isEmpty()) {
        const OutgoingPost post = m_outgoing.first();
        try {
            const SentToForum sent = co_await whileShown(post.send(post));
            m_outgoing.removeFirst();
            post.draft->deleteLater();
            m_draft->addBack(sent.unsent);
            if (!sent.notice.isEmpty())
                snackBars().show({.text = sent.notice, .look = SnackBar::Error});
            Q_EMIT this->sent(post.id, sent.id);
        } catch (const std::exception &error) {
            m_failure = forumErrorText(error);
            snackBars().show({.text = m_failure, .look = SnackBar::Error});
        }
    }
    if (!m_failure.isEmpty() && m_outgoing.size() == 1 && m_draft->isEmpty()) {
        m_draft->deleteLater();
        const OutgoingPost back = m_outgoing.takeFirst();
        m_draft = back.draft;
        m_categoryId = back.categoryId;
        m_failure.clear();
    }
    m_sending = false;
    Q_EMIT changed();
}

ForumOutbox *ForumOutboxes::at(const QString &place)
{
    ForumOutbox *&outbox = m_outboxes[place];
    if (!outbox)
        outbox = new ForumOutbox(this);
    return outbox;
}

void ForumOutboxes::clear()
{
    // Screens may still look at them for a moment.
    for (ForumOutbox *outbox : std::as_const(m_outboxes))
        outbox->deleteLater();
    m_outboxes.clear();
}

#include "moc_forumoutbox.cpp"
