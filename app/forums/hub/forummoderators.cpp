/*
 * Reads who moderates a course's forum and who could, and moves a person across once a change has
 * been saved. Each path ends in reload(), whose answer replaces both lists.
 */
#include "forummoderators.h"

#include "forumstore.h"
#include "snackbars.h"

void ForumModeratorsState::start(const QString &courseId)
{
    m_courseId = courseId;
    reload();
}

void ForumModeratorsState::reload()
{
    read(m_reading, loadForumModerators(m_courseId, m_search), [this](const ForumModerators &people) {
        m_moderators.set(people.moderators);
        m_candidates.set(people.candidates);
    });
}

void ForumModeratorsState::search(const QString &text)
{
    m_search = text;
    reload();
}

Task<> ForumModeratorsState::change(ForumPerson person, bool moderates)
{
    if (m_changing.busy)
        co_return;
    m_changingId = person.id;
    // The reference holds while act() waits, because person is a copy in this coroutine's own
    // frame.
    const auto save = [this, &person, moderates] { return shared<ForumStore>().setModerator(m_courseId, person.id, moderates); };
    co_await act(m_changing, save, forumErrorText);
    if (const QString failure = m_changing.failure(); !failure.isEmpty()) {
        snackBars().show({.text = failure, .look = SnackBar::Error});
        co_return;
    }
    // At once, whatever becomes of the reading.
    QList<ForumPerson> moderators = m_moderators.all();
    QList<ForumPerson> candidates = m_candidates.all();
    const auto isPerson = [&person](const ForumPerson &other) { return other.id == person.id; };
    // Taking the person out of both lists first avoids a double entry. Somebody who no longer
    // moderates is in neither until the reading tells whether they fit the search.
    moderators.removeIf(isPerson);
    candidates.removeIf(isPerson);
    if (moderates)
        moderators.append(person);
    m_moderators.set(moderators);
    m_candidates.set(candidates);
    reload();
}

#include "moc_forummoderators.cpp"
