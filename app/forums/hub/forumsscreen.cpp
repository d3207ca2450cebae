/*
 * Decides what the forums screen shows: the tab, the search, and the course and question opened
 * there, beside a flat list of courses read for one scope and institution. start() sets the scope,
 * its first tab and the institution and asks for the courses. A change of institution later
 * empties list and place, while a change in the forums only reads the list again. Each loaded list
 * also tells the store which forums to watch for this object.
 */
#include "forumsscreen.h"

#include "backendclient.h"
#include "forumstore.h"
#include "institutioncontextstore.h"
#include "studentlearning.h"
#include "viewinginstitutionstore.h"

QList<ForumCourseEntry> listForumCourses(const QList<ForumCourseGroup> &groups)
{
    QList<ForumCourseEntry> entries;
    for (const ForumCourseGroup &group : groups) {
        // A group without courses adds no entry, and so no heading either.
        for (const ForumCourse &course : group.courses) {
            // A course "x" in the programs "a" and "b" gives the entries "a/x" and "b/x", which
            // keeps the rows distinct.
            entries.append({.id = group.id + '/' + course.id,
                .course = course,
                .beginsGroup = course.id == group.courses.first().id,
                .program = group.name});
        }
    }
    return entries;
}

ForumsScreenState::ForumsScreenState()
{
    m_reading.busy = true;
    connect(&shared<ForumStore>(), &ForumStore::forumsChanged, this, &ForumsScreenState::reload);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &ForumsScreenState::refresh);
    connect(&shared<ViewingInstitutionStore>(), &UserStore::changed, this, &ForumsScreenState::followInstitution);
    connect(&shared<InstitutionContextStore>(), &UserStore::changed, this, &ForumsScreenState::followInstitution);
}

static QString institutionOf(const QString &scope)
{
    return scope == "org" ? shared<InstitutionContextStore>().current().id : shared<ViewingInstitutionStore>().selectedId();
}

void ForumsScreenState::start(const QString &scope)
{
    m_scope = scope;
    m_tab = scope == "student" ? "mine" : "open";
    m_institutionId = institutionOf(scope);
    reload();
}

bool ForumsScreenState::isReady() const
{
    // In the org scope an empty id means that the institution isn't known yet. Elsewhere it stands
    // for all of them and holds nothing up.
    return !backend().currentUserId().isEmpty() && (m_scope != "org" || !m_institutionId.isEmpty());
}

void ForumsScreenState::followInstitution()
{
    const QString now = institutionOf(m_scope);
    // Both stores are followed whatever the scope, and may announce changes that leave this id
    // alone. Without the check those would close the open forum.
    if (m_institutionId == now)
        return;
    m_institutionId = now;
    m_place = {};
    // With no rows left, show() picks the first course of the new list only if nothing counts as
    // opened.
    m_opened = false;
    m_openedFrom.clear();
    m_courses.set({});
    m_reading.forget();
    m_reading.busy = true;
    reload();
    Q_EMIT changed();
}

void ForumsScreenState::reload()
{
    if (isReady())
        read(m_reading, loadForumCourses({m_scope, m_institutionId}), [this](const auto &groups) { show(groups); });
}

void ForumsScreenState::refresh()
{
    Q_EMIT shared<ForumStore>().forumsChanged();
}

void ForumsScreenState::show(const QList<ForumCourseGroup> &groups)
{
    const auto isListed = [this] {
        return std::ranges::any_of(m_courses.all(), [this](const auto &entry) { return entry.course.id == m_place.courseId; });
    };
    // Has to be asked before the rows are replaced, since the lambda looks at the current ones.
    const bool wasListed = isListed();
    m_courses.set(listForumCourses(groups));
    // A notice may lead to the forum of a course that isn't listed. One that was is lost.
    if (!isListed() && (wasListed || !m_opened)) {
        // From an empty list value(0) gives an empty course, and the place becomes empty too.
        const ForumCourse first = m_courses.all().value(0).course;
        m_place = {first.id, first.name};
        m_opened = false;
        m_openedFrom.clear();
    }
    QStringList forums;
    for (const ForumCourseEntry &entry : m_courses.all())
        forums.append(entry.course.forumId);
    shared<ForumStore>().watch(this, forums);
}

void ForumsScreenState::showTab(const QString &tab)
{
    m_tab = tab;
    m_search.clear();
    m_openedFrom.clear();
    Q_EMIT changed();
}

void ForumsScreenState::find(const QString &text)
{
    const QString wanted = text.trimmed();
    if (wanted.isEmpty()) {
        // Clearing the text on another tab changes nothing; only a running search is ended.
        if (m_tab == "search")
            showTab(m_beforeSearch);
        return;
    }
    // Remembered only on the way into the search. A second search would otherwise store "search"
    // itself, and ending it would lead nowhere else. The same text once more changes no property,
    // so it is read anew explicitly.
    if (m_tab != "search")
        m_beforeSearch = m_tab;
    else if (m_search == wanted)
        refresh();
    m_search = wanted;
    m_tab = "search";
    m_openedFrom.clear();
    Q_EMIT changed();
}

void ForumsScreenState::openForum(const QString &courseId, const QString &courseName, const QString &topicId)
{
    m_place = {courseId, courseName, topicId};
    m_opened = true;
    m_tab = "courses";
    m_openedFrom.clear();
    Q_EMIT changed();
}

void ForumsScreenState::openQuestion(const ForumQuestionSummary &question)
{
    // Taken first and stored last, because openForum() sets the tab to "courses" and clears
    // m_openedFrom.
    const QString from = m_tab;
    openForum(question.courseId, question.courseName, question.id);
    m_openedFrom = from;
    Q_EMIT changed();
}

void ForumsScreenState::back()
{
    // After a question opened from "open", the first call returns to that tab and uses up the
    // memory, with m_opened left as it is. A second call then closes the forum.
    if (m_openedFrom.isEmpty())
        m_opened = false;
    else
        m_tab = std::exchange(m_openedFrom, {});
    Q_EMIT changed();
}

#include "moc_forumsscreen.cpp"
