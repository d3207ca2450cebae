/*
 * Loads what a course's page shows and decides between its views: loading, content, shut or error.
 * loadAll gathers the parts into a Loaded, show applies them in one go, and load then looks for an
 * owed assignment and may ask for the player. Saved progress, realtime row changes, access news,
 * notifications and a new language lead to refresh. An optional part that fails leaves its earlier
 * value in place, while a failed tree ends the load, which puts up the error view only if the page
 * was still loading.
 */
#include "coursescreen.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "courseprogress.h"
#include "notificationsstore.h"
#include "ornothing.h"
#include "ownaccess.h"
#include "realtimeclient.h"
#include "studentlearning.h"

using namespace std::chrono_literals;

// What one load brings. In completion the outer optional is empty when the read failed, the inner
// one when it worked but there was no completion: show keeps the old value in the first case and
// takes over the empty one in the second.
struct CourseScreenState::Loaded {
    CourseTree tree;
    bool mayTake = true;
    // Nothing when they couldn't be read:
    std::optional<std::optional<CourseCompletion>> completion;
    std::optional<QJsonObject> course;
};

static Task<QJsonObject> loadPresentation(QString courseId)
{
    const auto course = co_await backend()
                            .from("courses")
                            .select("thumbnail_url, title_logo_url, banner_video_url, presentation, chapters")
                            .eq("id", courseId)
                            .maybeRow();
    // A course without a row gives an empty object, which show takes as a known presentation,
    // unlike a failed read.
    co_return course.value_or(QJsonObject());
}

static Task<QString> findOwedAssignment(QString courseId, QList<CourseStep> steps)
{
    // What can be handed in comes before these.
    static const QStringList others{"submitted", "in_review", "failed"};
    const QList<OwedAssignment> owed = co_await loadOwedAssignments({courseId});
    // Statuses outside the list get -1 and so come first; among equals the order of the steps
    // decides. A submitted one at the first step is (0, 0) and loses to one still to be handed in
    // at the fifth, (-1, 4).
    const auto first = std::ranges::min_element(owed, {}, [&steps](const OwedAssignment &assignment) {
        const auto step = std::ranges::find(steps, assignment.stepId, &CourseStep::id);
        return std::pair(others.indexOf(assignment.status), step - steps.begin());
    });
    co_return first == owed.end() ? QString() : first->stepId;
}

Task<CourseScreenState::Loaded> CourseScreenState::loadAll(QString courseId)
{
    // Both are created before the tree is awaited, so that they can run beside it. Their failures
    // become empty optionals, whereas one of the tree goes through to load.
    auto completion = unlessItFails("CCS", "get_course_completion_state falló", loadCourseCompletion(courseId));
    auto course = unlessItFails("COURSE", "presentación no disponible", loadPresentation(courseId));
    Loaded loaded;
    loaded.tree = co_await loadCourseTree(courseId);
    // Chapters are proof enough of access; only a tree without them needs the extra question.
    if (loaded.tree.chapters.isEmpty())
        loaded.mayTake = co_await hasCourseAccess(courseId);
    loaded.completion = co_await completion;
    loaded.course = co_await course;
    if (loaded.course)
        findEmptyQuizzes(loaded.tree, (*loaded.course)["chapters"].toArray());
    co_await findSpentQuizzes(loaded.tree);
    co_return loaded;
}

CourseScreenState::CourseScreenState()
{
    m_refreshSoon.setSingleShot(true);
    // A step that is saved here is told twice: by the answer, and soon after by the channel.
    m_refreshSoon.setInterval(300ms);
    connect(&m_refreshSoon, &QTimer::timeout, this, [this] { runDetached(load()); });
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, [this] {
        Q_EMIT changed();
        refresh(); // for what the tree calls by its number
    });
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &CourseScreenState::refresh);
    connect(&shared<OwnAccess>(), &FlowOwner::changed, this, [this] {
        // Loads again only when the view no longer fits: content whose access turns Locked, for
        // example, or shut once the course opens. A page that is shut by mayTake alone also asks
        // again at each change. While loading, the load under way settles it.
        if (m_view == "error" || (m_view != "loading" && isYetToOpen() != (m_view == "shut")))
            refresh();
        Q_EMIT changed();
    });
    whenNotified({"assignment_graded", "assignment_not_accepted", "certificate_issued"}, this, [this] { refresh(); });
    connect(&shared<CourseProgress>(), &CourseProgress::saved, this, [this](const QString &courseId) {
        if (courseId == m_courseId)
            refresh();
    });
}

void CourseScreenState::start()
{
    follow();
    runDetached(load());
}

void CourseScreenState::reload()
{
    // In this view load asks for access anew, and a failure may replace the page with an error.
    // retry leaves the view as it is.
    m_view = "loading";
    Q_EMIT changed();
    runDetached(load());
}

void CourseScreenState::retry()
{
    m_retrying = true;
    Q_EMIT changed();
    runDetached(load());
}

void CourseScreenState::follow()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        return;
    RealtimeChannel *channel = backend().realtime().channel("step_progress:" + userId + ':' + m_courseId, this);
    const auto take = [this](const RowChange &change) {
        // The filters below name only the user, so rows of other courses arrive too.
        if (change.newRow["course_id"] != m_courseId)
            return;
        // A video's position comes every few seconds and is shown nowhere here.
        for (const CourseStep &step : m_tree.steps()) {
            // A row without a status counts as unchanged, and a step that isn't in the tree leads
            // to a refresh.
            if (step.id == change.newRow["step_id"].toString() && step.status == change.newRow["status"].toString(step.status))
                return;
        }
        refresh();
    };
    channel->onChange("INSERT", "step_progress", "user_id=eq." + userId, take);
    channel->onChange("UPDATE", "step_progress", "user_id=eq." + userId, take);
    connect(channel, &RealtimeChannel::subscribed, this, [this](bool again) {
        // Changes may have been missed while the connection was down. The first subscription needs
        // nothing, as start loads anyway.
        if (again)
            refresh();
    });
    channel->subscribe();
}

Task<> CourseScreenState::load()
{
    runDetached(loadCertificate());
    try {
        std::optional<Task<std::optional<AccessFacts>>> access;
        if (m_view == "loading")
            access = unlessItFails("COURSE", "acceso no disponible", shared<OwnAccess>().get());
        const Loaded loaded = co_await whileNewest(m_load, loadAll(m_courseId));
        // The value isn't used here, but show reads OwnAccess through access(), so the answer has
        // to be in before it runs.
        if (access)
            co_await whileNewest(m_load, *std::move(access));
        show(loaded);
        // The connection is there, which may have been missing.
        if (shared<CourseProgress>().unsaved() > 0)
            shared<CourseProgress>().retry();
        // Needs the tree that show has just set. While a next step remains nothing is asked, and
        // an earlier find is cleared.
        m_owedAssignment = owesAssignments() && !m_tree.nextStep()
            ? co_await whileNewest(m_load, findOwedAssignment(m_courseId, m_tree.steps()))
            : QString();
        // Comes after the search so that the player can open at the owed assignment. The flag is
        // used up by the first load that ends with content.
        if (m_view == "content" && std::exchange(m_autoOpen, false))
            Q_EMIT playerWanted(m_owedAssignment);
    } catch (const std::exception &error) {
        // A failed search for the assignment ends here too; show has left the loading view by
        // then, so the page stays.
        debugLog("CSS", QString("loadStructure error: ") + error.what());
        // What is on screen stays right until a newer answer comes.
        if (m_view == "loading") {
            m_failure = errorUserText(error);
            m_view = "error";
        }
        m_retrying = false;
        Q_EMIT changed();
    }
}

/// Without it the page says a little less.
Task<> CourseScreenState::loadCertificate()
{
    const auto certificate = co_await whileNewest(
        m_certificateLoad, unlessItFails("CERT", "my_certificate_progress falló", loadCourseCertificate(m_courseId)));
    if (!certificate)
        co_return;
    m_certificate = *certificate;
    Q_EMIT changed();
}

void CourseScreenState::show(const Loaded &loaded)
{
    m_tree = loaded.tree;
    m_chapters.set(m_tree.chapters);
    if (loaded.completion) {
        m_completion = *loaded.completion;
        m_gradeKnown = true;
    }
    if (loaded.course) {
        const QJsonObject &course = *loaded.course;
        m_thumbnailUrl = course["thumbnail_url"].toString();
        m_titleLogoUrl = course["title_logo_url"].toString();
        m_bannerVideoUrl = course["banner_video_url"].toString();
        m_presentation = parseCoursePresentation(course["presentation"]);
        m_presentationKnown = true;
    }
    if (m_thumbnailUrl.isEmpty())
        m_thumbnailUrl = shared<StudentLearning>().findCourse(m_courseId).thumbnailUrl;
    if (!loaded.mayTake || isYetToOpen()) {
        // The page was open and OwnAccess still says so, yet the course is refused: others need to
        // hear of it. The signal also refreshes this page, but the view is already shut then, so
        // it isn't sent again.
        const bool isNews = std::exchange(m_view, "shut") == "content" && access().isOpen();
        if (isNews)
            Q_EMIT shared<StudentLearning>().accessChanged();
    } else if (access().isUnsure && m_view != "content") {
        // A doubt about access doesn't open a page, but leaves one that already shows its content.
        m_view = "error";
        m_failure = access().text();
    } else {
        m_view = "content";
    }
    m_retrying = false;
    Q_EMIT changed();
    // The step is used up here, so later refreshes don't open the player again.
    if (m_view == "content" && !m_stepId.isEmpty())
        Q_EMIT playerWanted(std::exchange(m_stepId, {}));
}

QString CourseScreenState::endedDetail() const
{
    return access().state == ProductAccess::Ended ? gradeDetail() : QString();
}

ProductAccess CourseScreenState::access() const
{
    return shared<OwnAccess>().toCourse(m_courseId);
}

bool CourseScreenState::isYetToOpen() const
{
    // A Locked that is unsure doesn't shut the page; show treats it as a doubt.
    const ProductAccess now = access();
    return (now.state == ProductAccess::Locked && !now.isUnsure) || now.state == ProductAccess::Reserved;
}

QString CourseScreenState::tagline() const
{
    if (m_presentation.tagline.isEmpty() && !m_tree.chapters.isEmpty())
        return m_tree.chapters.first().description;
    return m_presentation.tagline;
}

ContentCounts CourseScreenState::contents() const
{
    ContentCounts counts;
    for (const CourseChapter &chapter : m_tree.chapters)
        counts += chapter.contents();
    return counts;
}

QString CourseScreenState::progressText() const
{
    const CourseAdvance advance = courseAdvance(m_tree, m_completion);
    // tr puts all in place of %n and arg puts done in place of %1, so 3 of 8 reads "Completaste 3
    // de 8 pasos".
    if (advance.done < advance.all) {
        return (advance.isRequired ? tr("Completaste %1 de %n pasos obligatorios", nullptr, advance.all)
                                   : tr("Completaste %1 de %n pasos", nullptr, advance.all))
            .arg(advance.done);
    }
    // Optional steps may remain: with 8 of 10 steps completed and all required ones among them,
    // the text speaks of the required ones only.
    return completedCount() < stepCount() ? tr("Completaste todos los pasos obligatorios") : tr("Completaste todos los pasos");
}

QString CourseScreenState::nextChapter() const
{
    for (const CourseChapter &chapter : m_tree.chapters) {
        if (chapter.steps().contains(next()))
            return chapter.name;
    }
    return {};
}

#include "moc_coursescreen.cpp"
