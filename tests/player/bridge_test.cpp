/*
 * Plays the part of the player's page: it hands messages to PlayerBridge::receive() and checks
 * what is sent back, what is stored and what is told outside the window. A message has few fields,
 * so course_id often holds the id of a quiz, step, file or folder, and course_name holds a value
 * that may be percent-encoded. answer() takes an answer out of m_sent, so an empty m_sent at the
 * end of a test means that nothing further was said. Several tests change the course or the person
 * while a call is under way, because late answers must not reach the wrong one.
 */
#include "begunwork.h"
#include "courseplayer.h"
#include "courseprogress.h"
#include "coursework.h"
#include "fakeoutside.h"
#include "playerpreferences.h"
#include "playertest.h"
#include "quiz.h"
#include "snackbars.h"
#include "videopage.h"

static const QString firstVideo = "e0010101-0000-4000-8000-000000000000";

class BridgeTest : public PlayerTest {
    Q_OBJECT

private Q_SLOTS:
    void init() { begin(); }
    void cleanup() { end(); }

    void quizzes()
    {
        PlayerBridge bridge;
        const QString quiz = "c0060103-0000-4000-8000-000000000000";
        // Attempts and progress are cleared, because the counts below start from nothing.
        m_server->database().run("delete from quiz_attempts");
        m_server->database().run("delete from step_progress where step_id = ?", {quiz});
        // Answers travel as percent-encoded JSON in course_name: %7B%22q1%22%3A%5B%22b%22%5D%7D is
        // {"q1":["b"]}.
        const auto submit = [&](const QString &answers) {
            bridge.receive({{"action", "quiz_submit"}, {"course_id", quiz}, {"course_name", answers}});
        };
        bridge.setCourse({.id = course});
        bridge.receive({{"action", "quiz_answers"}, {"course_id", quiz}, {"course_name", "%7B%22q1%22:%5B%22a%22%5D%7D"}});
        // receive() returns whether it knows the action, not whether the action succeeded; the
        // last line of this test shows the other case.
        QVERIFY(bridge.receive({{"action", "quiz_load"}, {"course_id", quiz}}));
        const QJsonObject loaded = answer("quiz_data"), data = loaded["data"].toObject();
        QCOMPARE(loaded["answers"]["q1"], QJsonArray{"a"}); // begun in an earlier window
        QCOMPARE(data["title"], "Repaso: correos");
        QCOMPARE(data["questions"].toArray().size(), 1);
        // Searches the whole text and not single fields, so the solution can't slip through to the
        // page at some deeper level.
        QVERIFY(!QJsonDocument(data).toJson().contains("correct"));

        m_server->database().setClaims({});
        // Changes the question after the page has loaded it, so that the next answers belong to a
        // question the student never saw.
        m_server->database().run(
            "update courses set chapters = replace(chapters, ?, 'Otra pregunta')", {data["questions"][0]["text"]});
        submit("%7B%22q1%22%3A%5B%22b%22%5D%7D");
        // The refusal brings the new questions along, and no attempt is used up. The same answers
        // are then accepted below, since the page has now been given the current text.
        QCOMPARE(answer("quiz_error")["data"]["questions"][0]["text"], "Otra pregunta");
        QCOMPARE(count("quiz_attempts"), 0);

        submit("%7B%22q1%22%3A%5B%22b%22%5D%7D");
        QCOMPARE(answer("quiz_result")["result"]["passed"], false);
        // A failed attempt is recorded as an attempt but must not complete the step; only the
        // passed one after it does.
        QCOMPARE(count("step_progress where status = 'completed' and step_id = '" + quiz.toUtf8() + "'"), 0);
        submit("%7B%22q1%22%3A%5B%22a%22%5D%7D");
        QCOMPARE(answer("quiz_result")["result"]["passed"], true);
        QCOMPARE(count("step_progress where status = 'completed' and step_id = '" + quiz.toUtf8() + "'"), 1);

        // This is an empty JSON list, whereas answers have to be an object, so it is refused
        // without using up an attempt.
        submit("%5B%5D");
        QVERIFY(answer("quiz_error")["message"].toString().contains("respuestas"));
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"drop", true}});
        submit("%7B%7D");
        QVERIFY(answer("quiz_error")["message"].toString().contains("al volver a enviar"));
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"lose", true}});
        submit("%7B%7D");
        // The attempts are b, a and the empty answers. Those were sent twice, once with the call
        // dropped and once with its answer lost, and must still count as one.
        QCOMPARE(answer("quiz_result")["result"]["attempts_used"], 3);

        m_server->database().run("update courses set progression_mode = 'linear'");
        // In a linear course the steps before the quiz have to be done. Without progress the quiz
        // is out of reach, even for somebody who passed it earlier.
        m_server->database().run("delete from step_progress");
        submit("%7B%7D");
        QVERIFY(answer("quiz_error")["message"].toString().startsWith("Todavía no llegaste a este cuestionario"));
        QVERIFY(!bridge.receive({{"action", "unknown"}}));
    }

    void whoClosesTheWindowLearnsWhatCameOfIt()
    {
        PlayerBridge bridge;
        // Closes the window before the answer can arrive, so the outcome has to be told in a snack
        // bar. If none appears the text is empty and the comparison fails; the bar is closed so
        // that the next call doesn't read the old one.
        const auto closeAfter = [&](const QJsonObject &message) {
            bridge.receive(message);
            bridge.close();
            const bool said = waitUntil([] { return snackBars().showing(); });
            const QString text = said ? snackBars().current().text : QString();
            snackBars().close();
            return text;
        };
        const QString quiz = "c0060103-0000-4000-8000-000000000000";
        m_server->database().run("delete from quiz_attempts");
        // The quiz is loaded first, since the messages below begin with its title.
        bridge.receive({{"action", "quiz_load"}, {"course_id", quiz}});
        answer("quiz_data");
        const QJsonObject submit{
            {"action", "quiz_submit"}, {"course_id", quiz}, {"course_name", "%7B%22q1%22%3A%5B%22a%22%5D%7D"}};
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"drop", true}});
        QVERIFY(closeAfter(submit).startsWith("Repaso: correos: Se cortó la conexión."));
        // The same bridge and the same message again: neither close() nor the failure before it
        // may keep the second attempt from being told.
        QCOMPARE(closeAfter(submit), "Repaso: correos: ¡Aprobaste!");

        m_server->disturb({{"call", "functions/org-storage-download"}, {"drop", true}});
        // The name arrives percent-encoded and has to be readable in the message: Gu%C3%ADa.pdf
        // becomes Guía.pdf.
        QCOMPARE(closeAfter({{"action", "file_download"}, {"course_id", "f1"}, {"course_name", "Gu%C3%ADa.pdf"}}),
            "Guía.pdf: No se pudo descargar.");
    }

    void videoPages()
    {
        VideoPageState page;
        // Properties are read by name, and a misspelt one gives an empty text instead of an error.
        const auto shown = [&](const char *property) { return page.property(property).toString(); };
        page.showBanner("https://a.example/</script>", {});
        QVERIFY(shown("html").contains("https://a.example/\\u003c/script>"));

        page.loadTrailer(course);
        QTRY_VERIFY(shown("html").contains("/playlist.m3u8"));
        page.loadTrailer("c0000000-0000-4000-8000-000000000099");
        QTRY_COMPARE(shown("errorText"), "Este curso no tiene un video de presentación.");
        // The call succeeds with status 200 but brings an empty address, which has to be treated
        // like a refusal.
        m_server->disturb({{"call", "functions/bunny-preview-url"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"url", ""}}}}}});
        page.loadPreview(firstVideo);
        QTRY_COMPARE(shown("errorText"), "Vista previa no disponible.");
    }

    void onlyTheCourseThatAskedIsAnswered()
    {
        PlayerBridge bridge;
        bridge.setCourse({.id = course, .fileIds = {"f1000000-0000-4000-8000-000000000001"}});
        // The answer for the first course is held back until the second course has been opened and
        // answered.
        m_server->disturb({{"call", "rpc/get_resource_files"}, {"hold", true}});
        bridge.receive({{"action", "course_files_list"}});
        // Without this wait the course could change before the first request is out, and nothing
        // would be tested.
        m_server->waitUntilDisturbed();
        bridge.setCourse({.id = "c0000000-0000-4000-8000-000000000006"});
        bridge.receive({{"action", "course_files_list"}});
        // The second course names no files, so an empty list is its own answer and can't be
        // confused with that of the first.
        QCOMPARE(answer("course_files_data")["files"], QJsonArray());
        // Lets the held call go on. Its answer belongs to a course that is no longer open and has
        // to be dropped without a word.
        m_server->calmDown();
        QVERIFY(m_sent->isEmpty());
    }

    void showsTheInstructorInTheMainWindow()
    {
        PlayerBridge bridge;
        const QSignalSpy wanted(&bridge, &PlayerBridge::instructorWanted), window(&bridge, &PlayerBridge::mainWindowWanted);
        bridge.setCourse({.id = course, .instructorId = "a0000000-0000-4000-8000-000000000002"});
        m_server->disturb({{"call", "rpc/instructor_public_profile"}, {"drop", true}});
        // In the first round the profile can't be read: the main window is still asked for, but no
        // instructor. In the second both are, so the counts are 1 and 0, then 2 and 1.
        for (const int shown : {0, 1}) {
            bridge.receive({{"action", "open_instructor_profile"}});
            QTRY_COMPARE(window.size(), shown + 1);
            QCOMPARE(wanted.size(), shown);
        }
    }

    void messagesWithoutTheirIdDoNothing()
    {
        PlayerBridge bridge;
        bridge.setCourse({.id = course});
        // The actions are known, so receive() accepts them, but without course_id there is nothing
        // they could apply to. The 5 would be a valid position for a video, so only the missing id
        // can hold it back.
        for (const char *action : {"step_started", "step_completed", "video_position", "retry_video", "embed_video", "quiz_load",
                 "quiz_submit", "files_list", "file_download", "folder_download", "image_load"})
            QVERIFY(bridge.receive({{"action", action}, {"course_name", "5"}}));
        // Waits for calls that may be under way; otherwise an answer that came a moment later
        // would go unnoticed.
        m_server->settle();
        QVERIFY(m_sent->isEmpty());
        QCOMPARE(shared<CourseProgress>().unsaved(), 0);
    }

    void whatThePlayerRemembersIsThePersonsOwn()
    {
        PlayerBridge bridge;
        const auto say = [&](const QString &action, const QString &value) {
            bridge.receive({{"action", action}, {"course_id", value}});
        };
        QCOMPARE(readPlayerVolume(), std::nullopt);
        // 1.7 is above the range and is kept as 1.0. The text after it is no number and must leave
        // that value as it is.
        say("player_volume", "1.7");
        say("player_volume", "abc");
        say("audio_mode", "mono");
        say("defer_assignment", "s1");
        say("defer_assignment", "s2");
        QCOMPARE(readPlayerVolume(), 1.0);
        QCOMPARE(readAudioMode(), "mono");
        QCOMPARE(loadDeferredSteps(), QSet<QString>({"s1", "s2"}));
        // The course is opened by the first person and the other one signs in afterwards, so the
        // bridge still belongs to the one before.
        bridge.setCourse({.id = course});
        signIn("instructor@demo.test");
        bridge.receive({{"action", "quiz_answers"}, {"course_id", "s1"}, {"course_name", "%7B%22q1%22:1%7D"}}); // its last words
        QCOMPARE(shared<BegunWork>().at(quizPlace("s1")), QJsonObject());
        // The second person starts with the defaults: stereo and no deferred steps, whatever the
        // first one chose.
        QCOMPARE(readAudioMode(), "stereo");
        QVERIFY(loadDeferredSteps().isEmpty());
    }

    void files()
    {
        // Declared first and so destroyed last, after the bridge that writes into it.
        QTemporaryDir downloads;
        FakeOutside outside;
        outside.downloads = downloads.path();
        PlayerBridge bridge;
        const QString folder = "f3000000-0000-4000-8000-000000000003";
        const QString plans = "f1000000-0000-4000-8000-000000000001";
        const QString frame = "f1000000-0000-4000-8000-000000000002";
        m_server->database().run(
            "update courses set course_files = json_array(json_object('folder_id', ?)) where id = ?", {folder, course});
        // Both files get the same name, and one that Windows reserves for a device, so saving them
        // has to change the name and then tell the two apart.
        m_server->database().run(
            "update org_storage_files set folder_id = ?, original_name = 'CON.pdf' where id in (?, ?)", {folder, plans, frame});
        m_server->database().run("update resource_folders set name = '1. Planos' where id = ?", {folder});
        PlayerCourse open{.id = course};
        open.outline = {QJsonObject{{"steps",
            QJsonArray{QJsonObject{{"ext_id", "s1"}, {"title", "Planos"}, {"file_ids", plans}, {"folder_ids", folder}}}}}};
        bridge.setCourse(open);

        // Here course_name is a list of files and a list of folders with a semicolon between them.
        // A text that begins with the semicolon, as further down, names folders only.
        bridge.receive({{"action", "files_list"}, {"course_id", "s1"}, {"course_name", plans + ";" + folder}});
        const QJsonObject step = answer("files_data");
        QCOMPARE(step["files"][0]["id"], plans);
        QCOMPARE(step["folders"][0]["files"].toArray().size(), 2);
        bridge.receive({{"action", "course_files_list"}});
        // The origin is the title of the step that uses the file, not the name of the folder,
        // which is "1. Planos".
        QCOMPARE(answer("course_files_data")["files"][0]["origin"], "Planos");
        // Each of the two lists has a refusal of its own, because the page has to know which one
        // to show it in.
        for (const auto &[action, refusal] :
            {std::pair("files_list", "files_error"), {"course_files_list", "course_files_error"}}) {
            m_server->disturb({{"call", "rpc/get_course_folder_files"}, {"drop", true}});
            bridge.receive({{"action", action}, {"course_id", "s1"}, {"course_name", ";" + folder}});
            QVERIFY(!answer(refusal).isEmpty());
        }

        // The encoded name is Guía?.pdf. Windows allows no question mark in a file name, so it is
        // saved as Guía_.pdf.
        bridge.receive({{"action", "file_download"}, {"course_id", plans}, {"course_name", "Gu%C3%ADa%3F.pdf"}});
        QCOMPARE(answer("file_downloaded")["ok"], true);
        // Names only the id; the bridge has to remember where it saved that file.
        bridge.receive({{"action", "file_reveal"}, {"course_id", plans}});
        QCOMPARE(outside.revealed, QStringList(downloads.filePath("Guía_.pdf")));

        // Two files of one name, and one of them can't be had at first.
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        QCOMPARE(answer("folder_downloaded")["ok"], true);
        // CON becomes _CON, and the second file of that name gets a number. The same rule gives
        // the folder its number when it is downloaded again below.
        QCOMPARE(QDir(downloads.filePath("1. Planos")).entryList(QDir::Files), QStringList({"_CON (2).pdf", "_CON.pdf"}));
        m_server->disturb({{"call", "functions/org-storage-download"}, {"drop", true}});
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        const QJsonObject partly = answer("folder_downloaded");
        // One file is missing, so ok is false, while any tells that something was saved
        // nevertheless. The page needs both to word its message.
        QCOMPARE(partly["ok"], false);
        QCOMPARE(partly["any"], true);
        QCOMPARE(QDir(downloads.filePath("1. Planos (2)")).entryList(QDir::Files), QStringList("_CON.pdf"));

        // This file is a PDF and can't be shown as an image. The refusal carries the file's id, so
        // that the page knows which picture it concerns.
        bridge.receive({{"action", "image_load"}, {"course_id", plans}});
        QCOMPARE(answer("image_error")["file_id"], plans);
        bridge.receive({{"action", "image_load"}, {"course_id", "f1000000-0000-4000-8000-000000000021"}});
        QVERIFY(answer("image_data")["src"].toString().startsWith("data:image/png;base64,iVBOR"));

        // The next person hears nothing of it.
        m_server->disturb({{"call", "functions/org-storage-download"}, {"times", 2}, {"hold", true}});
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        // The person may change only once the download has really begun. Until it is whole, the
        // folder has a name of its own, so nobody takes it for a finished one.
        m_server->waitUntilDisturbed();
        QVERIFY(QDir(downloads.filePath("1. Planos.descargando")).exists()); // not whole yet
        signIn("instructor@demo.test");
        m_server->calmDown();
        QVERIFY(m_sent->isEmpty());
    }

    void aFolderIsSavedWithinItself()
    {
        QTemporaryDir downloads;
        FakeOutside outside;
        outside.downloads = downloads.path();
        const QString folder = "f3000000-0000-4000-8000-000000000003";
        m_server->database().run(
            "update courses set course_files = json_array(json_object('folder_id', ?)) where id = ?", {folder, course});
        m_server->database().run("update resource_folders set name = 'Planos' where id = ?", {folder});
        // A folder may be called "..", which in a path means the one above. Joined as it stands,
        // Planos/.. would put the file outside the folder being saved.
        m_server->database().run(
            "insert into resource_folders (instructor_id, parent_id, name) select instructor_id, id, '..' from resource_folders where id = ?",
            {folder});
        m_server->database().run("update org_storage_files set original_name = 'a.pdf', folder_id = (select id from "
                                 "resource_folders where name = '..') where id = 'f1000000-0000-4000-8000-000000000001'");
        PlayerBridge bridge;
        PlayerCourse open{.id = course};
        open.outline = {QJsonObject{{"steps", QJsonArray{QJsonObject{{"ext_id", "s1"}, {"folder_ids", folder}}}}}};
        bridge.setCourse(open);
        bridge.receive({{"action", "files_list"}, {"course_id", "s1"}, {"course_name", ";" + folder}});
        QVERIFY(!answer("files_data").isEmpty());
        bridge.receive({{"action", "folder_download"}, {"course_id", folder}});
        QCOMPARE(answer("folder_downloaded")["ok"], true);
        // The name is replaced by an underscore, so the file stays below Planos.
        QCOMPARE(QDir(downloads.filePath("Planos/_")).entryList(QDir::Files), QStringList("a.pdf"));
    }

    void theNextPersonGetsNoAnswersThatWereBegun()
    {
        const QString quiz = "c0060103-0000-4000-8000-000000000000";
        PlayerBridge bridge;
        bridge.setCourse({.id = course});
        // The course was opened by the person before, and the bridge still holds it. The same
        // message is kept in quizzes(), where nobody else signs in; here it must not become the
        // new person's work.
        signIn("instructor@demo.test");
        bridge.receive({{"action", "quiz_answers"}, {"course_id", quiz}, {"course_name", "%7B%22q1%22:%5B%22a%22%5D%7D"}});
        QVERIFY(shared<BegunWork>().at(quizPlace(quiz)).isEmpty());
    }
};

int main(int argc, char *argv[])
{
    // Takes the place of QTEST_MAIN; its result is the exit code that tells the test runner of
    // failures.
    return runWithPages<BridgeTest>(argc, argv);
}

#include "bridge_test.moc"
