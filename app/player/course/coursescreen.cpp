#include "coursescreen.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "courseprogress.h"
#include "playerpreferences.h"
#include "realtimeclient.h"
#include "studentlearning.h"

using namespace std::chrono_literals;

struct CourseScreenState::Loaded {
    CourseTree tree;
    std::optional<CourseCompletion> completion; ///< nothing when it couldn't be read
    std::optional<QJsonObject> course; ///< its presentation, likewise
    bool mayTake = true;
};

static Task<std::optional<CourseCompletion>> tryCompletion(QString courseId)
{
    try {
        co_return co_await loadCourseCompletion(courseId);
    } catch (const std::exception &error) {
        debugLog("CCS", QString("get_course_completion_state falló: ") + error.what());
        co_return {};
    }
}

static Task<std::optional<QJsonObject>> tryPresentation(QString courseId)
{
    try {
        co_return co_await backend()
            .from("courses")
            .select("thumbnail_url, title_logo_url, banner_video_url, presentation, progression_mode")
            .eq("id", courseId)
            .maybeRow();
    } catch (const std::exception &error) {
        debugLog("COURSE", QString("presentación no disponible: ") + error.what());
        co_return {};
    }
}

Task<CourseScreenState::Loaded> CourseScreenState::loadAll(QString courseId)
{
    Task<std::optional<CourseCompletion>> completion = tryCompletion(courseId);
    Task<std::optional<QJsonObject>> course = tryPresentation(courseId);
    Loaded loaded;
    loaded.tree = co_await loadCourseTree(courseId);
    if (loaded.tree.chapters.isEmpty())
        loaded.mayTake = co_await hasCourseAccess(courseId);
    loaded.completion = co_await completion;
    loaded.course = co_await course;
    co_return loaded;
}

CourseScreenState::CourseScreenState()
{
    m_refreshSoon.setSingleShot(true);
    // A step that is saved here is told twice: by the answer, and soon after by the channel.
    m_refreshSoon.setInterval(300ms);
    connect(&m_refreshSoon, &QTimer::timeout, this, [this] { runDetached(load()); });
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ScreenState::changed);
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
    m_view = "loading";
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
        if (change.newRow["course_id"] != m_courseId)
            return;
        // A video's position comes every few seconds and is shown nowhere here.
        for (const CourseStep &step : m_tree.steps()) {
            if (step.id == change.newRow["step_id"].toString() &&
                step.status == change.newRow["status"].toString(step.status))
                return;
        }
        refresh();
    };
    channel->onChange("INSERT", "step_progress", "user_id=eq." + userId, take);
    channel->onChange("UPDATE", "step_progress", "user_id=eq." + userId, take);
    connect(channel, &RealtimeChannel::subscribed, this, [this](bool again) {
        if (again)
            refresh();
    });
    channel->subscribe();
}

Task<> CourseScreenState::load()
{
    try {
        show(co_await whileNewest(m_load, loadAll(m_courseId)));
        // The connection is there, which may have been missing.
        if (shared<CourseProgress>().unsaved() > 0)
            shared<CourseProgress>().retry();
    } catch (const std::exception &error) {
        debugLog("CSS", QString("loadStructure error: ") + error.what());
        // What is on screen stays right until a newer answer comes.
        if (m_view != "loading")
            co_return;
        m_failure = errorUserText(error);
        m_view = "error";
        Q_EMIT changed();
    }
}

void CourseScreenState::show(const Loaded &loaded)
{
    const bool first = m_view != "content";
    m_tree = loaded.tree;
    if (first || loaded.completion)
        m_completion = loaded.completion;
    if (loaded.course) {
        const QJsonObject &course = *loaded.course;
        m_thumbnailUrl = course["thumbnail_url"].toString();
        if (m_thumbnailUrl.isEmpty())
            m_thumbnailUrl = shared<StudentLearning>().findCourse(m_courseId).thumbnailUrl;
        m_titleLogoUrl = course["title_logo_url"].toString();
        m_bannerVideoUrl = course["banner_video_url"].toString();
        m_presentation = parseCoursePresentation(course["presentation"]);
        m_linear = course["progression_mode"] == "linear";
    }
    m_view = loaded.mayTake ? "content" : "ended";
    if (first) {
        if (const CourseChapter *chapter = chapterOfNext())
            m_open.insert(chapter->id);
    }
    showRows();
    Q_EMIT changed();
    if (m_view == "content" && !m_stepId.isEmpty())
        Q_EMIT playerWanted(std::exchange(m_stepId, {}));
}

void CourseScreenState::showRows()
{
    const QHash<QString, CourseStep> locked =
        m_linear ? m_tree.lockedSteps(loadDeferredSteps()) : QHash<QString, CourseStep>();
    const QString next = this->next().id;
    QList<ChapterRow> chapters;
    for (const CourseChapter &chapter : std::as_const(m_tree.chapters)) {
        chapters.append({
            .id = chapter.id,
            .name = chapter.name,
            .description = chapter.description,
            .status = chapter.status(),
            .progress = chapter.progress(),
            .duration = formatStudyTime(chapter.minutes()),
            .contents = chapter.contents(),
            .open = m_open.contains(chapter.id),
        });
        QList<StepRow> steps;
        for (const CourseSection &section : chapter.sections) {
            for (const CourseStep &step : section.steps) {
                steps.append({
                    .id = step.id,
                    .heading = &step == &section.steps.first() && !section.isDefault ? section.name : QString(),
                    .name = step.name,
                    .type = step.type,
                    .duration = step.durationMinutes > 0 ? formatStudyTime(step.durationMinutes) : QString(),
                    .status = step.status,
                    .next = step.id == next,
                    .locked = locked.contains(step.id),
                    .lockedBy = locked.value(step.id).name,
                });
            }
        }
        m_steps[chapter.id].set(steps);
    }
    m_chapters.set(chapters);
}

void CourseScreenState::toggleChapter(const QString &id)
{
    if (!m_open.remove(id))
        m_open.insert(id);
    showRows();
}

QAbstractItemModel *CourseScreenState::stepsOf(const QString &chapterId)
{
    QAbstractItemModel *steps = &m_steps[chapterId];
    // QML would delete what a function gives it.
    QJSEngine::setObjectOwnership(steps, QJSEngine::CppOwnership);
    return steps;
}

QString CourseScreenState::owedAssignment() const
{
    const QList<CourseStep> steps = m_tree.steps();
    const auto first = std::ranges::find(steps, "assignment", &CourseStep::type);
    return owesAssignments() && !m_tree.nextStep() && first != steps.end() ? first->id : QString();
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

const CourseChapter *CourseScreenState::chapterOfNext() const
{
    const QString next = this->next().id;
    for (const CourseChapter &chapter : m_tree.chapters) {
        for (const CourseSection &section : chapter.sections) {
            for (const CourseStep &step : section.steps) {
                if (step.id == next)
                    return &chapter;
            }
        }
    }
    return nullptr;
}
