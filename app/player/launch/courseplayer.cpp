/*
 * Takes a course from a wish to a running page in the player window, then looks after it until the
 * window closes. prepare and preview read the course, openCoursePlayerWindow builds and opens its
 * page, and pageStarts waits for the bridge to report that it runs. m_page and m_courseId tell
 * what the window holds; windowClosed resets both, so code that resumes after a wait has to
 * compare them again. m_newest numbers the openings: one that is no longer the newest ends without
 * clearing m_opening or reporting a failure.
 */
#include "courseplayer.h"

#include "allrows.h"
#include "appearancecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "coursecompletion.h"
#include "coursepreview.h"
#include "coursework.h"
#include "fields.h"
#include "flowuser.h"
#include "loginsession.h"
#include "navigator.h"
#include "nextsignal.h"
#include "notificationsstore.h"
#include "ornothing.h"
#include "ownaccess.h"
#include "playeroutline.h"
#include "playerpage.h"
#include "playerwindowchannel.h"
#include "ratelimit.h"
#include "signedmanifests.h"
#include "snackbars.h"
#include "studentlearning.h"

#include <QElapsedTimer>

using namespace std::chrono_literals;

constexpr auto startLimit = 12s;

static PlayerWindowChannel &channel()
{
    return shared<PlayerWindowChannel>();
}

// Numbers the steps through all chapters and gives a chapter the place of its first step, because
// place only moves on after a step. Chapter A with steps a1 and a2 and chapter B with b1 give A 0,
// a1 0, a2 1, B 2, b1 2.
static QHash<QString, int> placesIn(const QJsonArray &outline)
{
    QHash<QString, int> places;
    int place = 0;
    for (const QJsonValue &chapter : outline) {
        places.insert(textOf(chapter["id"]), place);
        for (const QJsonValue &step : chapter["steps"].toArray())
            places.insert(textOf(step["step_id"]), place++);
    }
    return places;
}

CoursePlayer::CoursePlayer()
{
    // The timer also serves as a flag: it runs only while a course that is no preview is open, and
    // checkNow does nothing when it is stopped.
    m_accessCheck.setInterval(60s);
    connect(&m_accessCheck, &QTimer::timeout, this, [this] { runDetached(checkAccess()); });
    const auto checkNow = [this] {
        if (m_accessCheck.isActive())
            runDetached(checkAccess());
    };
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, checkNow);
    connect(&m_bridge, &PlayerBridge::refused, this, checkNow);
    connect(&channel(), &PlayerWindowChannel::playerWindowMessage, &m_bridge, &PlayerBridge::receive);
    connect(&channel(), &PlayerWindowChannel::playerWindowClosed, this, &CoursePlayer::windowClosed);
    connect(&m_bridge, &PlayerBridge::started, this, &CoursePlayer::pageStarted);
    connect(&shared<LoginSession>(), &LoginSession::changed, this, [this] {
        // The main window has to say so, and this one would cover it.
        if (shared<LoginSession>().revoked() && channel().closePlayerWindow())
            Q_EMIT mainWindowWanted();
    });
    connect(&shared<CompletedSteps>(), &CompletedSteps::changed, this,
        [this](const QString &courseId) { runDetached(syncCompletedSteps(courseId)); });
    // A grade or a refusal can change which steps count as returned, so the open page gets both
    // lists anew.
    whenNotified({"assignment_graded", "assignment_not_accepted"}, this, [this] { runDetached(syncCompletedSteps(m_courseId)); });
    connect(&shared<CoursePreview>(), &CoursePreview::wanted, this,
        [this](const QString &courseId, const QString &courseName, const QJsonObject &content, const QString &stepId) {
            runDetached(preview(courseId, courseName, content, stepId));
        });
    connect(&m_bridge, &PlayerBridge::mainWindowWanted, this, [this] {
        channel().sendToPlayerWindow({{"type", "covered"}});
        Q_EMIT mainWindowWanted();
    });
    connect(&m_bridge, &PlayerBridge::instructorWanted, this, &CoursePlayer::instructorWanted);
    connect(&m_bridge, &PlayerBridge::liveClassWanted, this, &CoursePlayer::liveClassWanted);
}

void CoursePlayer::prepareCoursePlayer(
    const QString &courseId, const QString &courseName, const QString &stepId, const QString &chapterId)
{
    // A second wish for the course that is already opening is dropped, even if it names another
    // step.
    if (m_opening == courseId)
        return;
    const QString place = stepId.isEmpty() ? chapterId : stepId;
    // The open page is kept only if it runs, is no preview and knows the place. A step that isn't
    // in m_places, such as one added since the page was built, makes the course load afresh.
    if (m_courseId == courseId && m_page == Page::Running && !m_isPreview && (place.isEmpty() || m_places.contains(place))) {
        endOpening();
        comeBack();
        if (!place.isEmpty())
            channel().sendToPlayerWindow({{"type", "open_step"}, {"place", m_places[place]}});
        return;
    }
    // The wish stays here for retry. prepare gets a copy of its own, since a later wish may
    // overwrite this one while it waits.
    m_wish = {courseId, courseName, stepId, chapterId};
    m_opening = courseId;
    Q_EMIT changed();
    runDetached(prepare(m_wish, ++m_newest));
}

void CoursePlayer::comeBack()
{
    if (!channel().isPlayerWindowOpen())
        return;
    Navigator::comeToFront(channel().playerWindow());
    channel().sendToPlayerWindow({{"type", "uncovered"}});
    runDetached(syncCompletedSteps(m_courseId)); // what was done on another computer
}

void CoursePlayer::retry()
{
    // The chapter is kept, so a wish for a step in a chapter begins at that chapter, and one
    // without a chapter where the student left off.
    prepareCoursePlayer(m_wish.courseId, m_wish.courseName, {}, m_wish.chapterId);
}

// Serves both to give up an opening and to finish one. Moving m_newest makes a prepare or preview
// that is still waiting see a number other than its own and leave quietly.
void CoursePlayer::endOpening()
{
    ++m_load;
    ++m_newest;
    channel().dropPreparedWindow();
    m_opening.clear();
    Q_EMIT changed();
}

Task<> CoursePlayer::prepare(Wish wish, int number)
{
    QString failure;
    try {
        Task<PlayerCourse> reading = loadPlayerCourse(wish.courseId, wish.courseName);
        // The browser engine gets ready while the course is read.
        channel().preparePlayerWindow();
        const PlayerCourse course = co_await whileNewest(m_load, std::move(reading));
        // An empty outline has two meanings: the course has no content yet, or the student may not
        // read it. Only asking for the access tells them apart.
        if (!course.outline.isEmpty()) {
            const int step = findStartStep(course.outline, wish.stepId, wish.chapterId);
            if (!co_await whileShown(openCoursePlayerWindow(course, step)))
                failure = tr("La ventana del curso no respondió.");
        } else if (co_await whileNewest(m_load, hasCourseAccess(wish.courseId))) {
            snackBars().show(tr("Este curso todavía no tiene contenido."));
        } else {
            co_await whileNewest(m_load, endAccess(wish.courseId, wish.courseName));
        }
    } catch (const std::exception &error) {
        debugLog("SMS", "loadCourseSections error: " + QString(error.what()));
        failure = errorUserText(error);
    }
    // Meanwhile the student may have turned to something else.
    if (number != m_newest)
        co_return;
    // Only the newest opening gets this far, so a later wish keeps its m_opening. The failure is
    // reported afterwards, when m_opening is already empty and a retry isn't taken for a repeat.
    endOpening();
    if (!failure.isEmpty())
        Q_EMIT openingFailed(failure);
}

Task<> CoursePlayer::preview(QString courseId, QString courseName, QJsonObject content, QString stepId)
{
    // A preview never displaces a course that is being opened. It doesn't touch m_wish either, so
    // retry still goes back to the last course that was wished for.
    if (!m_opening.isEmpty())
        co_return;
    const QJsonArray outline = buildPreviewOutline(content.value("chapters").toArray());
    // Counts places as placesIn does, through all chapters. A step id that isn't found leaves
    // start at 0, the first step, and a final place of 0 means that there are no steps.
    int place = 0, start = 0;
    for (const QJsonValue &chapter : outline) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            if (step["ext_id"] == stepId)
                start = place;
            ++place;
        }
    }
    if (place == 0) {
        snackBars().show(tr("Este curso todavía no tiene contenido."));
        co_return;
    }
    m_opening = courseId;
    const int number = ++m_newest;
    Q_EMIT changed();
    QString failure;
    try {
        Task<PlayerCourse> reading = loadPlayerCourse(courseId, courseName);
        channel().preparePlayerWindow();
        PlayerCourse course = co_await whileNewest(m_load, std::move(reading));
        // The stored course supplies the instructor, logos and accreditations; its outline, files
        // and links give way to those of the content being written.
        course.outline = outline;
        // Keeps the access check from starting and keeps prepareCoursePlayer from taking this
        // window for the real course.
        course.isPreview = true;
        takeMaterial(course, content);
        course.facts.insert("progression_mode", "free"); // or only the first step would open
        if (!co_await whileShown(openCoursePlayerWindow(course, start)))
            failure = tr("La ventana del curso no respondió.");
    } catch (const std::exception &error) {
        failure = errorUserText(error);
    }
    if (number != m_newest)
        co_return;
    endOpening();
    if (!failure.isEmpty())
        snackBars().show({.text = failure, .look = SnackBar::Error});
}

Task<bool> CoursePlayer::openCoursePlayerWindow(PlayerCourse course, int initialStep)
{
    co_await whileNewest(m_load, channel().finishPlayerWindow());
    // The bridge has to know the course before its forum is asked for drafts, and the drafts have
    // to be in the facts before buildPlayerPage reads them.
    m_bridge.setCourse(course);
    course.facts["forum_drafts"] = m_bridge.forum().openDrafts(course.id);
    shared<SignedManifests>().setCourse(course.id);
    const bool dark = !shared<AppearanceController>().light();
    QElapsedTimer timer;
    timer.start();
    if (!channel().openPlayerWindow(buildPlayerPage(course, initialStep), dark))
        co_return false;
    // Set only once the window is open. m_places must match the outline that the page was built
    // from, as open_step sends these numbers to it.
    m_courseId = course.id;
    m_courseName = course.name;
    m_isPreview = course.isPreview;
    m_places = placesIn(course.outline);
    const bool running = co_await whileShown(pageStarts());
    debugLog("TIMING",
        QString("webview2 boot_total=%1ms %2 (deadline %3s)")
            .arg(timer.elapsed())
            .arg(running ? "OK" : "TIMEOUT/FALLÓ")
            .arg(startLimit.count()));
    if (!running) {
        debugLog("BRIDGE", QString("la página del curso %1 no arrancó en el paso %2").arg(course.id).arg(initialStep));
        close();
        co_return false;
    }
    // running is also true when the student closed the window during the start. m_page is None
    // then, and no check may begin for a course that is gone.
    if (m_page == Page::Running && !course.isPreview)
        m_accessCheck.start();
    co_return true;
}

Task<bool> CoursePlayer::pageStarts()
{
    // Has to come before the wait, because pageStarted ignores reports while m_page is None. For
    // the same reason a start that runs out of time goes back to None: a late report then changes
    // nothing.
    m_page = Page::Starting;
    const std::optional<bool> running = co_await nextSignal(this, &CoursePlayer::startEnded, startLimit);
    if (!running)
        m_page = Page::None;
    co_return running.value_or(false);
}

void CoursePlayer::pageStarted(bool running)
{
    const Page before = m_page;
    if (before == Page::None)
        return;
    m_page = running ? Page::Running : Page::None;
    // During the start the report only ends the wait in pageStarts, and openCoursePlayerWindow
    // deals with a failure. Later there is nobody waiting, so a failure closes the window and is
    // announced here.
    if (before == Page::Starting) {
        Q_EMIT startEnded(running);
    } else if (!running) { // its process has crashed
        close();
        Q_EMIT openingFailed(tr("La ventana del curso no respondió."));
    }
}

void CoursePlayer::close()
{
    channel().closePlayerWindow();
}

void CoursePlayer::windowClosed()
{
    // A checkAccess that is still waiting finds the timer stopped and the id cleared, and ends
    // without announcing anything.
    m_accessCheck.stop();
    m_courseId.clear();
    m_bridge.close();
    shared<SignedManifests>().endWatching();
    // Who closes it before it has started doesn't want it tried again.
    if (std::exchange(m_page, Page::None) == Page::Starting)
        Q_EMIT startEnded(true);
}

Task<> CoursePlayer::finishWriting()
{
    return waitShortly([this] { return !m_bridge.isHandingIn(); });
}

void CoursePlayer::clear()
{
    close();
    endOpening();
    // Drafts outlast a window, since each opening asks the forum for them; without this the next
    // user's page could receive them.
    m_bridge.forum().forgetDrafts();
}

Task<> CoursePlayer::checkAccess()
{
    // Keeps the id, as the window may hold another course when the answer comes. The course is
    // ended only if access is denied, it is still the open one and the timer still runs.
    const QString courseId = m_courseId;
    try {
        if (co_await whileShown(hasCourseAccess(courseId)) || m_courseId != courseId || !m_accessCheck.isActive())
            co_return;
    } catch (const std::exception &) {
        co_return; // the next check may know
    }
    debugLog("BRIDGE", "el acceso terminó con el curso abierto: " + courseId);
    // Must come before endAccess, whose accessChanged signal reaches checkNow and would start a
    // second check of the same course.
    m_accessCheck.stop();
    co_await whileShown(endAccess(courseId, m_courseName));
}

/// All that shows what the student may do looks again as well.
Task<> CoursePlayer::endAccess(QString courseId, QString courseName)
{
    const FlowUser user;
    Q_EMIT shared<StudentLearning>().accessChanged();
    // Reads the reason that accessEnded passes on. A failed read doesn't stop the rest: the window
    // still closes and the student is still told.
    co_await unlessItFails("BRIDGE", "motivo desconocido", shared<OwnAccess>().get());
    user.check();
    // prepare also comes here for a course that never opened, and then a different course in the
    // window stays open.
    if (m_courseId == courseId)
        close();
    Q_EMIT accessEnded(courseName, shared<OwnAccess>().toCourse(courseId));
    Q_EMIT mainWindowWanted();
}

void CoursePlayer::joinLiveClass()
{
    if (!tryConsumeRateLimit("live_class", 5, 10min)) {
        snackBars().show(tr("Esperá unos minutos antes de volver a entrar."));
        return;
    }
    // Gives up a course that is still being read, so that its window doesn't follow that of the
    // class.
    endOpening();
    if (channel().openPlayerWindow({}, !shared<AppearanceController>().light()))
        snackBars().show(tr("Se abrió la clase en vivo."), SnackBars::Success);
    else
        snackBars().show(tr("No se pudo abrir la clase en vivo."), SnackBars::Error);
}

Task<> CoursePlayer::syncCompletedSteps(QString courseId)
{
    if (courseId.isEmpty() || m_courseId != courseId)
        co_return;
    try {
        auto completed = backend().from("step_progress").select("step_id").eq("user_id", backend().currentUserId());
        completed.eq("course_id", courseId).eq("status", "completed");
        const QJsonArray rows = co_await whileShown(allRows(completed, {"step_id"}));
        // An undefined value leaves its key out of the message. The page can thus tell a failed
        // read from an empty list, which says that nothing was returned.
        QJsonValue returned = QJsonValue::Undefined;
        try {
            returned = QJsonArray::fromStringList(co_await whileShown(loadReturnedSteps(courseId)));
        } catch (const std::exception &error) { // what is completed counts without it
            debugLog("BRIDGE", "returned_steps course=" + courseId + " falló: " + error.what());
        }
        QJsonArray steps;
        for (const QJsonValue &row : rows)
            steps.append(textOf(row["step_id"]));
        // The window may have closed or changed course during the reads, and these ids belong to
        // the old one. With no completed steps nothing is sent.
        if (m_courseId != courseId || steps.isEmpty())
            co_return;
        channel().sendToPlayerWindow({{"type", "progress_sync"}, {"completed_step_ids", steps}, {"returned_step_ids", returned}});
        debugLog("BRIDGE", "progress_sync course=" + courseId + " → " + QString::number(steps.size()) + " steps completados");
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "progress_sync course=" + courseId + " falló: " + error.what());
    }
}

#include "moc_courseplayer.cpp"
