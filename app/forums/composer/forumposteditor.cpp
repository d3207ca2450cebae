/*
 * Loads a post into a draft, remembers the document that comes of it, and sends an edit only if
 * the draft's document has come to differ.
 */
#include "forumposteditor.h"

#include "snackbars.h"

void ForumPostEditorState::start(const ForumPost &post, const QString &courseId)
{
    m_post = post;
    m_courseId = courseId;
    m_draft.load(post);
    // Taken from the draft and not from the post, so that whatever load() makes of the text
    // doesn't count as a change.
    m_before = m_draft.document();
}

Task<> ForumPostEditorState::saveChanges()
{
    if (m_saving.busy)
        co_return;
    if (m_draft.document() == m_before) {
        Q_EMIT saved();
        co_return;
    }
    const auto edit = [this]() -> Task<> {
        // Whoever writes without having seen the pictures doesn't mean to remove them.
        const bool keepsImages = m_post.document.isEmpty();
        const QString notice = co_await shared<ForumStore>().edit(m_post.id, m_courseId, m_draft.message(), keepsImages);
        if (!notice.isEmpty())
            snackBars().show({.text = notice, .look = SnackBar::Error});
    };
    co_await act(m_saving, edit, forumErrorText);
    if (m_saving.failure().isEmpty())
        Q_EMIT saved();
}

#include "moc_forumposteditor.cpp"
