/*
 * Carries messages between the player's page and the rest of the app. receive() looks an action up
 * in the table that actions() builds once; its handler either acts on a store or window directly,
 * or hands a Task to answer(), whose JSON result send() passes back to the page. m_page ties an
 * answer to the page that asked: once close() has run, the outcome is told in the main window
 * instead. setCourse() has to come before the messages, since progress, course files and the
 * instructor rely on what it stored.
 */
#include "playerbridge.h"

#include "applog.h"
#include "assignment.h"
#include "backendclient.h"
#include "begunwork.h"
#include "courseprogress.h"
#include "coursework.h"
#include "deltahtml.h"
#include "fields.h"
#include "flowuser.h"
#include "homeshell.h"
#include "instructorprofilecache.h"
#include "json.h"
#include "playercourse.h"
#include "playerpreferences.h"
#include "playerwindowchannel.h"
#include "quiz.h"
#include "signedmanifests.h"
#include "snackbars.h"

#include <QScopeGuard>

static PlayerWindowChannel &channel()
{
    return shared<PlayerWindowChannel>();
}

static ForumStore &forums()
{
    return shared<ForumStore>();
}

PlayerBridge::PlayerBridge() : m_actions(actions())
{
    connect(&m_files, &PlayerFiles::folderProgress, &channel(), &PlayerWindowChannel::sendToPlayerWindow);
    // Sent without the page having asked, unlike the addresses that signManifest() gives in answer
    // to a request.
    connect(&shared<SignedManifests>(), &SignedManifests::renewed, this, [](const QString &videoId, const QString &url) {
        channel().sendToPlayerWindow({{"type", "manifest_token_renewed"}, {"video_id", videoId}, {"manifestUrl", url}});
    });
    connect(&m_forum, &PlayerForum::forumChanged, &channel(), [] { channel().sendToPlayerWindow({{"type", "forum_changed"}}); });
    connect(&shared<CourseProgress>(), &CourseProgress::changed, this, &PlayerBridge::tellUnsaved);
}

void PlayerBridge::tellUnsaved()
{
    const auto &progress = shared<CourseProgress>();
    const int steps = progress.unsaved();
    // While nothing is unsaved, saving counts as false, so a save that starts or ends with 0 steps
    // left doesn't change the pair.
    const std::pair now(steps, steps > 0 && progress.isSaving());
    // Stores the new pair and compares the old one, so a repeated signal stays silent: going from
    // 3 steps waiting to 3 steps being saved sends a message, a second report of the latter
    // doesn't.
    if (std::exchange(m_unsaved, now) != now)
        channel().sendToPlayerWindow({{"type", "progress_unsaved"}, {"steps", now.first}, {"saving", now.second}});
}

void PlayerBridge::setCourse(const PlayerCourse &course)
{
    // Comes first so that answers still on their way for the previous course no longer match
    // m_page and can't reach the new page.
    close();
    m_courseId = course.id;
    m_instructorId = course.instructorId;
    // Notes the present user again; quiz_answers keeps a draft only while that user is here.
    m_user = {};
    m_files.setCourse(course);
}

void PlayerBridge::close()
{
    // Counts up and is never set back: a request begun on page 4 finds 5 after closing. m_quizzes
    // is left alone, so a late result can still be shown with its quiz's title.
    ++m_page;
    m_forum.close();
}

bool PlayerBridge::receive(const QJsonObject &message)
{
    // An unknown action gives false. A known one gives true even if its handler then ignores the
    // message, for instance for want of an id.
    const auto action = m_actions.constFind(message["action"].toString());
    if (action == m_actions.constEnd())
        return false;
    (*action)(textOf(message["course_id"]), textOf(message["course_name"]));
    return true;
}

void PlayerBridge::answer(Task<QJsonObject> work)
{
    runDetached(send(std::move(work)));
}

Task<> PlayerBridge::send(Task<QJsonObject> work)
{
    const FlowUser user;
    // Noted before the wait, because close() may raise m_page while the work is running.
    const int page = m_page;
    const QJsonObject message = co_await whileShown(std::move(work));
    // An empty object is how the work says that there is nothing to tell. An answer for a user who
    // has left is dropped as well, in both windows.
    if (message.isEmpty() || !user.isHere())
        co_return;
    // Two ways of failing: quiz_error shows it in its type, while a manifest answer keeps its
    // usual type and has only a filled errorCode. The signal goes out even if the page is gone.
    if (message["type"].toString().endsWith("_error") || !message["errorCode"].toString().isEmpty())
        Q_EMIT refused();
    if (page == m_page)
        channel().sendToPlayerWindow(message);
    else
        tellInMainWindow(message);
}

/// Whoever closes the window right after sending something still learns what came of it.
void PlayerBridge::tellInMainWindow(const QJsonObject &message) const
{
    const QString type = message["type"].toString();
    const QString quiz = m_quizzes.value(message["step_id"].toString()).title;
    const auto say = [](const QString &what, const QString &text, SnackBars::Look look) {
        snackBars().show(what.isEmpty() ? text : what + ": " + text, look);
    };
    // Only a quiz result, a failed hand-in and a message with ok false are worth telling here. The
    // rest, such as a loaded quiz, mattered to the closed page alone and is dropped.
    if (type == "quiz_result") {
        const QJsonValue result = message["result"];
        const bool passed = result["passed"] == true;
        say(quiz, attemptOutcome(result["percent"].toInt(-1), passed), passed ? SnackBars::Success : SnackBars::Neutral);
        if (passed)
            Q_EMIT shared<CompletedSteps>().changed(m_courseId); // it may have been opened again
    } else if (type == "quiz_error" && message["stage"] == "submit") {
        say(quiz, message["message"].toString(), SnackBars::Error);
    } else if (message["ok"] == false) { // a download
        // A message without an ok field doesn't get here, since a missing value isn't equal to
        // false.
        say(message["name"].toString(), message["message"].toString(), SnackBars::Error);
    }
}

/// The student hands in what belongs to a step, in the main window.
Task<> PlayerBridge::openAssignment(QString stepId)
{
    try {
        const QList<Assignment> assignments = co_await whileNewest(m_assignment, loadMyAssignments());
        const auto assignment = std::ranges::find(assignments, stepId, &Assignment::stepId);
        if (assignment == assignments.end())
            snackBars().showNow(tr("Este trabajo práctico no está disponible."));
        else
            shared<HomeShell>().open("assignment_submission", {{"assignment", QVariant::fromValue(*assignment)}});
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "open_assignment step=" + stepId + " falló: " + error.what());
        snackBars().showNow(errorUserText(error), SnackBars::Error);
    }
    // Reached whether the assignment opened, wasn't found or failed to load, since the screen and
    // the messages all appear in the main window.
    Q_EMIT mainWindowWanted();
}

Task<> PlayerBridge::openInstructor()
{
    if (m_instructorId.isEmpty())
        co_return;
    const auto profile = co_await whileNewest(m_instructor, shared<InstructorProfileCache>().get(m_instructorId, true));
    if (profile)
        Q_EMIT instructorWanted(profile->userId);
    else
        snackBars().showNow(tr("No se pudo abrir el perfil del instructor."), SnackBars::Error);
    Q_EMIT mainWindowWanted();
}

static Task<QJsonObject> signManifest(QString answerType, QString videoId)
{
    const SignedManifest manifest = co_await shared<SignedManifests>().get(videoId);
    // retry_video and embed_video share this and differ only in the type the page waits for.
    // Without an address manifestUrl is null rather than an empty text, and the two codes say why.
    co_return QJsonObject{{"type", answerType}, {"video_id", videoId},
        {"manifestUrl", manifest.url.isEmpty() ? QJsonValue() : QJsonValue(manifest.url)}, {"errorCode", manifest.error},
        {"caseCode", manifest.caseCode}};
}

static QJsonObject quizError(const QString &stepId, const QString &stage, const QString &message)
{
    return {{"type", "quiz_error"}, {"step_id", stepId}, {"stage", stage}, {"message", message}};
}

Task<QJsonObject> PlayerBridge::loadQuiz(QString stepId)
{
    try {
        QJsonObject quiz = co_await whileShown(fetchQuiz(stepId));
        // Has to come before the deltas are replaced: m_quizzes keeps what was parsed from the
        // quiz as fetched, and submitQuiz() sends that along, while the page gets the version with
        // HTML.
        m_quizzes[stepId] = parseSeenQuiz(quiz);
        if (quiz.value("questions").isArray())
            quiz["questions"] = replaceTextDeltasWithHtml(quiz.value("questions").toArray());
        // Answers begun earlier for this step travel with the quiz, so the page can fill them in
        // again.
        const QJsonObject answers = shared<BegunWork>().at(quizPlace(stepId));
        co_return QJsonObject{{"type", "quiz_data"}, {"step_id", stepId}, {"data", quiz}, {"answers", answers}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "quiz_load step=" + stepId + " falló: " + error.what());
        // The failure is returned as a message rather than thrown, which lets submitQuiz() await
        // this method without a handler of its own.
        co_return quizError(stepId, "load", backendErrorOrConnectionText(error));
    }
}

Task<QJsonObject> PlayerBridge::submitQuiz(QString stepId, QString encodedAnswers)
{
    // The answers arrive as percent-encoded JSON: %7B%22a%22%3A1%7D becomes {"a":1}. Text that
    // can't be parsed, or that holds a list instead of an object, is refused before anything is
    // sent.
    const auto answers = parseJson(QByteArray::fromPercentEncoding(encodedAnswers.toUtf8()));
    if (!answers || !answers->isObject())
        co_return quizError(stepId, "submit", PlayerBridge::tr("No se pudieron leer tus respuestas. Probá de nuevo."));
    const FlowUser user;
    const QPointer<PlayerBridge> isThere(this); // the answers arrive without it
    // A copy, because the entry may be replaced, or go together with the bridge, while the hand-in
    // is on its way.
    const SeenQuiz before = m_quizzes.value(stepId);
    ++m_handIns;
    // Lowers the count on every way out, exceptions included, but only while the bridge exists.
    // With two hand-ins at once it goes from 2 to 1 to 0, so a plain flag would be cleared too
    // early.
    const auto ended = qScopeGuard([isThere] {
        if (isThere)
            --isThere->m_handIns;
    });
    co_await shared<CourseProgress>().finishWriting();
    // Lives outside the try block because C++ doesn't allow co_await in a handler: the handler
    // fills it in, and the quiz is loaded again after it.
    QJsonObject failure;
    try {
        const QJsonObject result = co_await sendQuizAnswers(stepId, before, answers->toObject());
        // Comes before the result is stored, so that an attempt of a user who has left is neither
        // added to m_quizzes nor clears the begun answers of the next one. send() then drops the
        // failure message this leads to.
        user.check();
        if (isThere)
            m_quizzes[stepId].add(result);
        if (result.contains("percent")) // otherwise it may have been one in another window
            shared<BegunWork>().keep(quizPlace(stepId), {});
        co_return QJsonObject{{"type", "quiz_result"}, {"step_id", stepId}, {"result", result}};
    } catch (const std::exception &error) {
        debugLog("BRIDGE", "quiz_submit step=" + stepId + " falló: " + error.what());
        failure = quizError(stepId, "submit",
            mayBeDone(error) ? tr("Se cortó la conexión. Si el intento ya se registró, al volver a enviar ves su resultado y no "
                                  "gastás otro.")
                             : backendErrorOrConnectionText(error));
        const auto *refusal = dynamic_cast<const BackendError *>(&error);
        // Only a refusal with the code quizChanged goes on to load the quiz again, and only if the
        // bridge is still there, as loadQuiz() writes to m_quizzes. Any other failure is returned
        // as it is.
        if (!isThere || !refusal || refusal->code != quizChanged)
            co_return std::move(failure);
    }
    // Also replaces the entry in m_quizzes, so the next hand-in is sent with the questions the
    // page now shows. If this load fails too, the message of the first failure still stands.
    const QJsonObject now = co_await loadQuiz(stepId);
    failure["data"] = now["data"];
    co_return std::move(failure);
}

/// Where a stream came from, without the signature in its address.
static QString shortened(const QString &address)
{
    const QUrl url(address);
    // A host h with the path a/b/v.m3u8 gives h/…/v.m3u8. The query is left out because fileName()
    // looks at the path alone; an address without a path gives a dash.
    return url.path().isEmpty() ? "-" : url.host() + "/…/" + url.fileName();
}

QHash<QString, PlayerBridge::Action> PlayerBridge::actions()
{
    const auto log = [](const QString &line) { debugLog("WEBVIEW_JS", line); };
    // Wraps a handler so that a message with an empty first field is ignored. Handlers without it,
    // such as those of folder_download and forum_attach_pick, do get the empty text and have to
    // cope with it.
    const auto withId = [](const Action &action) -> Action {
        return [action](const QString &id, const QString &more) {
            if (!id.isEmpty())
                action(id, more);
        };
    };
    const auto openSection = [this](const char *section) {
        return [this, section](const auto &, const auto &) {
            shared<HomeShell>().goToSection(section);
            Q_EMIT mainWindowWanted();
        };
    };
    const Action openForum = [this](const QString &courseId, const QString &courseName) {
        shared<HomeShell>().open("forum", {{"courseId", courseId}, {"courseName", courseName}});
        Q_EMIT mainWindowWanted();
    };
    // Takes the untranslated text, which QT_TR_NOOP only marks for translation; tr() runs at each
    // click and so uses the language of that moment.
    const auto notYet = [this](const char *text) {
        return [this, text](const auto &, const auto &) {
            snackBars().showNow(tr(text));
            Q_EMIT mainWindowWanted();
        };
    };
    const Action askAssistant = notYet(QT_TR_NOOP("El asistente todavía no está disponible."));
    return {
        {"player_booted", [log](const auto &, const auto &) { log("PLAYER_BOOTED"); }},
        {"player_drawn",
            [this](const auto &, const auto &) {
                // A page that has just been drawn knows of nothing unsaved, so the last report is
                // forgotten first. With 2 steps still waiting, tellUnsaved() would otherwise find
                // the same pair as before and stay silent; with none, it sends nothing.
                m_unsaved = {};
                tellUnsaved();
                Q_EMIT started(true);
            }},
        {"webview2_init_failed",
            [this](const QString &stage, const QString &code) {
                debugLog("NATIVE",
                    "WEBVIEW2_INIT_FAILED stage=" + stage + " hr=" + (code.isEmpty() ? "?" : code) + ' ' +
                        describeBrowserStartError(code));
                // The counterpart of the signal in player_drawn: whoever waits for the player to
                // start gets an answer either way.
                Q_EMIT started(false);
            }},
        {"webview2_init_timing",
            [](const QString &step, const QString &time) { debugLog("TIMING", "webview2 " + step + '=' + time + "ms"); }},
        {"js_error", [log](const auto &, const QString &text) { log("ERROR: " + text); }},
        {"hls_manifest_parsed", [log](const auto &, const auto &) { log("HLS_MANIFEST_PARSED"); }},
        {"hls_error",
            [log](const QString &what, const QString &url) { log("HLS_ERROR: details=" + what + " url=" + shortened(url)); }},
        {"video_unavailable",
            [](const QString &videoId, const QString &detail) {
                debugLog("VIDEO_UNAVAILABLE", "video_id=" + videoId + " detail=" + detail);
            }},

        {"step_started",
            withId([this](const QString &stepId, const auto &) { shared<CourseProgress>().stepStarted(m_courseId, stepId); })},
        {"step_completed",
            withId([this](const QString &stepId, const auto &) { shared<CourseProgress>().stepCompleted(m_courseId, stepId); })},
        {"retry_progress", [](const auto &, const auto &) { shared<CourseProgress>().retry(); }},
        {"video_position", withId([this](const QString &stepId, const QString &seconds) {
             // The position travels as text and is stored under the course from setCourse(), not
             // one named by the page.
             shared<CourseProgress>().videoPosition(m_courseId, stepId, seconds.toDouble());
         })},

        {"retry_video",
            withId([this](const QString &videoId, const auto &) { answer(signManifest("manifest_retry_result", videoId)); })},
        {"embed_video",
            withId([this](const QString &videoId, const auto &) { answer(signManifest("embed_manifest_result", videoId)); })},
        {"playback_end", [](const auto &, const auto &) { shared<SignedManifests>().endWatching(); }},

        {"player_volume",
            [](const QString &volume, const auto &) {
                bool isNumber = false;
                if (const double value = volume.toDouble(&isNumber); isNumber)
                    savePlayerVolume(value);
            }},
        {"audio_mode", [](const QString &mode, const auto &) { saveAudioMode(mode); }},
        {"defer_assignment", [](const QString &stepId, const auto &) { deferAssignment(stepId); }},
        {"quiz_load", withId([this](const QString &stepId, const auto &) { answer(loadQuiz(stepId)); })},
        {"quiz_answers", withId([this](const QString &stepId, const QString &answers) {
             // The page may outlast the user it was opened for. Its answers are kept only while
             // the user noted by setCourse() is here, or they would end up among the work of the
             // next one.
             if (m_user.isHere())
                 shared<BegunWork>().keep(quizPlace(stepId), fromPage(answers));
         })},
        {"quiz_submit", withId([this](const QString &stepId, const QString &answers) { answer(submitQuiz(stepId, answers)); })},

        {"files_list", withId([this](const QString &key, const QString &ids) { answer(m_files.listStep(key, ids)); })},
        {"course_files_list", [this](const auto &, const auto &) { answer(m_files.listCourse()); }},
        {"file_download", withId([this](const QString &fileId, const QString &name) { answer(m_files.download(fileId, name)); })},
        {"folder_download", [this](const QString &folderId, const auto &) { answer(m_files.downloadFolder(folderId)); }},
        {"file_reveal", [this](const QString &id, const auto &) { m_files.reveal(id); }},
        {"image_load", withId([this](const QString &fileId, const auto &) { answer(m_files.loadImage(fileId)); })},

        {"forum_feed",
            withId([this](const QString &courseId, const QString &filter) { answer(m_forum.load(courseId, filter)); })},
        {"forum_ask2",
            withId([this](const QString &courseId, const QString &message) { answer(m_forum.ask(courseId, message)); })},
        {"forum_reply2",
            withId([this](const QString &topicId, const QString &message) { answer(m_forum.reply(topicId, message)); })},
        {"forum_edit", withId([this](const QString &postId, const QString &message) { answer(m_forum.edit(postId, message)); })},
        {"forum_delete", withId([this](const QString &topicId, const auto &) {
             answer(m_forum.act("delete", forums().deleteQuestion(topicId)));
         })},
        {"forum_moderate", withId([this](const QString &postId, const QString &hidden) {
             // Yes and no travel as text: "1" hides the post, and anything else, an empty field
             // included, shows it again. forum_resolve reads its field in the same way.
             answer(m_forum.act("mod", forums().setHidden(postId, hidden == "1")));
         })},
        {"forum_resolve", withId([this](const QString &topicId, const QString &resolved) {
             answer(m_forum.act("resolve", forums().setResolved(topicId, resolved == "1")));
         })},
        {"forum_set_cat", withId([this](const QString &topicId, const QString &categoryId) {
             answer(m_forum.act("cat", forums().setCategory(topicId, categoryId)));
         })},
        {"forum_new_cat",
            [this](const QString &topicId, const QString &category) {
                answer(m_forum.act("cat", m_forum.createCategory(topicId, category)));
            }},
        {"forum_drafts",
            withId([this](const QString &courseId, const QString &drafts) { m_forum.keepDrafts(courseId, drafts); })},
        {"forum_attach_pick", [this](const QString &taken, const QString &place) { answer(m_forum.pickFiles(taken, place)); }},
        {"forum_attach_remove", [this](const QString &numbers, const auto &) { m_forum.removeFiles(numbers); }},
        {"forum_image_pick", [this](const QString &taken, const QString &place) { answer(m_forum.pickImage(taken, place)); }},
        // The same topic by topic, which is part of what a page may ask. The present one lives on forum_feed and sends none of them.
        {"forum_attach_clear", [this](const auto &, const auto &) { m_forum.removeAllFiles(); }},
        {"forum_load",
            withId([this](const QString &courseId, const QString &search) { answer(m_forum.loadBoard(courseId, search)); })},
        {"forum_posts", withId([this](const QString &topicId, const auto &) { answer(m_forum.loadPosts(topicId)); })},
        {"forum_ask",
            withId([this](const QString &forumId, const QString &message) { answer(m_forum.askInForum(forumId, message)); })},
        {"forum_reply",
            withId([this](const QString &topicId, const QString &text) { answer(m_forum.replyToShown(topicId, text, false)); })},
        {"forum_reply_rich", withId([this](const QString &topicId, const QString &document) {
             // Differs from forum_reply only in the last argument, which tells replyToShown() that
             // the field holds a document and not plain text.
             answer(m_forum.replyToShown(topicId, document, true));
         })},

        {"open_forum", openForum},
        {"forum_open", openForum},
        {"open_assignment", withId([this](const QString &stepId, const auto &) { runDetached(openAssignment(stepId)); })},
        {"open_quiz", withId([this](const QString &stepId, const QString &courseId) {
             // Here the second field is the course's id, not its name, and it is taken from the
             // message rather than from m_courseId.
             shared<HomeShell>().open("quiz_take", {{"stepId", stepId}, {"courseId", courseId}});
             Q_EMIT mainWindowWanted();
         })},
        {"open_support", openSection("student_support")},
        {"open_live_class",
            [this](const auto &, const auto &) {
                Q_EMIT liveClassWanted();
                Q_EMIT mainWindowWanted();
            }},
        {"open_instructor_profile", [this](const auto &, const auto &) { runDetached(openInstructor()); }},
        {"open_ai_support", askAssistant},
        {"ai_open", askAssistant},
    };
}

QString describeBrowserStartError(const QString &code)
{
    // The keys are written in capitals, the X included, because the code is put in capitals before
    // the lookup: 0x8007139f is found as 0X8007139F. A new key in small letters would never match.
    // An empty or unlisted code gets the text for an unknown cause.
    static const QHash<QString, QString> meanings{
        {"0X80004004", "(E_ABORT — cancelado; probable: le destruimos la ventana al vencer el timeout de arranque)"},
        {"0X80070002", "(ERROR_FILE_NOT_FOUND — runtime de WebView2 ausente)"},
        {"0X8007139F", "(ERROR_INVALID_STATE — carpeta de datos en mal estado)"},
        {"0X80070005", "(E_ACCESSDENIED — permisos sobre la carpeta de datos)"},
        {"0X80070003", "(ERROR_PATH_NOT_FOUND — no se resolvió %LOCALAPPDATA%)"},
        {"0X80070070", "(ERROR_DISK_FULL — no hay espacio para la carpeta de datos)"},
        {"0X8007006F", "(ERROR_BUFFER_OVERFLOW — la ruta excede el límite del sistema)"},
    };
    return meanings.value(code.toUpper(), "(causa desconocida)");
}

#include "moc_playerbridge.cpp"
