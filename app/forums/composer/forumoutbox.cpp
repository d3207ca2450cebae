/*
 * Keeps what a person writes in the forum until it has been sent. send moves the draft into
 * m_outgoing and opens an empty one, and sendAll works through that list one post at a time. What
 * fails stays in the list, and takeBack may return the first of it to the composer. unsentChanged
 * tells ForumOutboxes, which has one outbox per place, to store the unsent state, and restore
 * reads it when the outbox is made again.
 */
#include "forumoutbox.h"

#include "begunwork.h"
#include "forumtext.h"
#include "outside.h"
#include "snackbars.h"

#include <QUuid>

using namespace std::chrono_literals;

ForumOutbox::ForumOutbox(QObject *parent) : FlowOwner(parent), m_draft(makeDraft())
{
    connect(this, &ForumOutbox::changed, this, &ForumOutbox::unsentChanged);
}

ForumDraft *ForumOutbox::makeDraft()
{
    auto *draft = new ForumDraft;
    draft->setParent(this);
    // Drafts stay connected while they wait in m_outgoing, so their changes are stored too.
    connect(draft, &ForumDraft::changed, this, &ForumOutbox::unsentChanged);
    return draft;
}

void ForumOutbox::discard()
{
    m_draft->clear();
}

void ForumOutbox::endReply()
{
    const QString notice = tr("La consulta se cerró mientras escribías: tu respuesta no se envió.");
    // Two screens may show the same question.
    if (m_draft->isEmpty() || snackBars().current().text == notice)
        return;
    // The text is taken now, because the draft may change before the button is pressed. A reply of
    // files alone has no text, and then there is no button.
    const QString text = deltaToPlainText(m_draft->document());
    snackBars().show({.text = notice,
        .look = SnackBar::Error,
        .actionText = text.isEmpty() ? QString() : tr("Copiar respuesta"),
        .action = [text] { outside().copyText(text); },
        .duration = 15s});
}

void ForumOutbox::setCategoryId(const QString &id)
{
    m_categoryId = id;
    Q_EMIT changed();
}

// Drops chosen categories that no longer exist, also from waiting posts. An empty choice stays as
// it is and doesn't count as gone.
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

void ForumOutbox::send(const QString &topicId, const QString &courseId)
{
    if (m_draft->isEmpty()) {
        if (!m_sending) // otherwise it was pressed twice
            snackBars().showNow({.text = tr("Escribí algo o agregá un archivo.")});
        return;
    }
    // The post takes over the draft itself, not a copy, so a new one must be made right after. The
    // category is emptied for the next question.
    m_outgoing.append(
        {QUuid::createUuid().toString(QUuid::WithoutBraces), m_draft, std::exchange(m_categoryId, {}), topicId, courseId});
    m_draft = makeDraft();
    Q_EMIT changed();
    // If sendAll is running already, this call ends at once and the running loop reaches the new
    // post, as it reads the list's size each time.
    runDetached(sendAll());
}

static Task<SentToForum> publish(OutgoingPost post, std::function<void()> published)
{
    ForumMessage message = post.draft->message();
    message.published = std::move(published);
    // Without a topic it is a new question, which is the only case that uses the category.
    return post.topicId.isEmpty() ? shared<ForumStore>().ask(post.courseId, post.categoryId, message)
                                  : shared<ForumStore>().reply(post.topicId, post.courseId, message);
}

Task<> ForumOutbox::sendAll()
{
    if (m_sending)
        co_return;
    m_sending = true;
    m_failure.clear();
    Q_EMIT changed();
    QString failure;
    // Refused posts stay at the front, and this is also the index of the next to try. With A, B
    // and C where B is refused, A leaves index 0, B stays there, and C is sent from index 1.
    qsizetype refused = 0; // the first ones
    while (refused < m_outgoing.size()) {
        // A copy, because send may append to the list during the wait and move its elements.
        const OutgoingPost post = m_outgoing[refused];
        // The index stays right while this post is on its way, as others are only added behind it.
        // The mark is stored at once, so that restore won't send the same text again if the
        // program ends before the attachments are through.
        const auto published = [self = QPointer(this), refused] {
            if (!self)
                return;
            self->m_outgoing[refused].isPublished = true;
            Q_EMIT self->unsentChanged();
        };
        try {
            const SentToForum sent = co_await whileShown(publish(post, published));
            m_outgoing.removeAt(refused);
            post.draft->deleteLater();
            // Attachments that didn't get through go to the current draft, so they can be sent
            // again.
            m_draft->addBack(sent.unsent);
            Q_EMIT unsentChanged(); // the next one may take long
            if (!sent.notice.isEmpty())
                snackBars().show({.text = sent.notice, .look = SnackBar::Error});
            Q_EMIT this->sent(post.id, sent.id);
        } catch (const std::exception &error) {
            failure = forumErrorText(error);
            snackBars().show({.text = failure, .look = SnackBar::Error});
            const auto *answer = dynamic_cast<const BackendError *>(&error);
            if (answer && answer->kind == BackendError::Kind::Connection)
                break; // the others would fail as well
            ++refused;
        }
    }
    m_failure = failure;
    // After a lost connection with two posts waiting and none refused, both stay in line. A single
    // one, or the first refused, goes back to the composer.
    if (refused > 0 || m_outgoing.size() == 1)
        takeBack();
    m_sending = false;
    Q_EMIT changed();
}

/// The first one, into the composer, where there is room for it.
void ForumOutbox::takeBack()
{
    if (m_outgoing.isEmpty() || !m_draft->isEmpty())
        return;
    m_draft->deleteLater();
    const OutgoingPost back = m_outgoing.takeFirst();
    m_draft = back.draft;
    m_categoryId = back.categoryId;
    // The message describes waiting posts, and none is left.
    if (m_outgoing.isEmpty())
        m_failure.clear();
}

QJsonObject ForumOutbox::unsent() const
{
    QJsonArray outgoing;
    for (const OutgoingPost &post : m_outgoing) {
        outgoing.append(QJsonObject{{"draft", post.draft->toJson()}, {"category_id", post.categoryId}, {"topic_id", post.topicId},
            {"course_id", post.courseId}, {"published", post.isPublished}});
    }
    // An empty object stands for nothing to keep, which find relies on. A chosen category alone
    // isn't kept.
    if (outgoing.isEmpty() && m_draft->isEmpty())
        return {};
    return {{"draft", m_draft->toJson()}, {"category_id", m_categoryId}, {"outgoing", outgoing}};
}

void ForumOutbox::restore(const QJsonObject &unsent)
{
    // Comes first, because takeBack at the end must know whether the composer is free.
    m_draft->restore(unsent["draft"].toObject());
    m_categoryId = unsent["category_id"].toString();
    for (const QJsonValue &post : unsent["outgoing"].toArray()) {
        ForumDraft *draft = makeDraft();
        draft->restore(post["draft"].toObject());
        // The text is in the forum already, so only attachments and the local pictures of the text
        // go back to the composer, and the post itself isn't queued.
        if (post["published"].toBool()) { // without its pictures and files
            ForumMessage message = draft->message();
            for (const int slot : collectLocalImageSlots(message.document))
                message.attachments.append(message.images[slot]);
            m_draft->addBack(message.attachments);
            delete draft;
            continue;
        }
        m_outgoing.append({QUuid::createUuid().toString(QUuid::WithoutBraces), draft, post["category_id"].toString(),
            post["topic_id"].toString(), post["course_id"].toString()});
        m_failure = tr("No se pudo enviar.");
    }
    if (m_outgoing.size() == 1)
        takeBack();
}

void ForumOutbox::saveRecordings() const
{
    m_draft->saveRecordings();
    for (const OutgoingPost &post : m_outgoing)
        post.draft->saveRecordings();
}

static QString keptPlace(const QString &place)
{
    return "forum:" + place;
}

ForumOutbox *ForumOutboxes::at(const QString &place)
{
    ForumOutbox *&outbox = m_outboxes[place];
    if (!outbox) {
        outbox = new ForumOutbox(this);
        // Restoring happens before the connection below, so a half-restored state never overwrites
        // the stored one.
        outbox->restore(shared<BegunWork>().at(keptPlace(place)));
        connect(outbox, &ForumOutbox::unsentChanged, this,
            [place, outbox] { shared<BegunWork>().keep(keptPlace(place), outbox->unsent()); });
    }
    return outbox;
}

ForumOutbox *ForumOutboxes::find(const QString &place)
{
    // Gives null where nothing is open or stored, instead of making an empty outbox as at does.
    return m_outboxes.contains(place) || !shared<BegunWork>().at(keptPlace(place)).isEmpty() ? at(place) : nullptr;
}

void ForumOutboxes::saveRecordings() const
{
    for (const ForumOutbox *outbox : m_outboxes)
        outbox->saveRecordings();
}

void ForumOutboxes::clear()
{
    // Recordings are saved while the outboxes are still connected. After that they are cut off, so
    // late changes are no longer stored under their place.
    saveRecordings();
    // Screens may still look at them for a moment.
    for (ForumOutbox *outbox : std::as_const(m_outboxes)) {
        outbox->disconnect(this);
        outbox->deleteLater();
    }
    m_outboxes.clear();
}

#include "moc_forumoutbox.cpp"
