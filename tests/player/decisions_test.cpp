/*
 * Checks the player's decisions as plain functions: JSON or small structures go in, and the result
 * is compared at once, without a backend or a window. They cover how a course becomes the outline
 * the page reads, where the student starts, what is shown or left out, when a manifest is renewed
 * and how a refusal is named. Only the test of old recordings writes files, in a temporary folder,
 * and only the test of the texts changes shared state, namely the language.
 */
#include "applocalecontroller.h"
#include "backenderror.h"
#include "embeds.h"
#include "playbacksession.h"
#include "playercourse.h"
#include "playeroutline.h"
#include "playertexts.h"
#include "signedmanifests.h"
#include "staleaudio.h"

#include <QFile>
#include <QJsonDocument>
#include <QTemporaryDir>
#include <QTest>

using namespace std::chrono_literals;

class DecisionsTest : public QObject {
    Q_OBJECT

    /// Of a text with ' for ".
    static QJsonArray json(QByteArray text) { return QJsonDocument::fromJson(text.replace('\'', '"')).array(); }

    // One text serves as id, external id and name, so an expected "l" can also show that the
    // step's name was used for want of a better title.
    static CourseStep step(const QString &id, const QString &type, bool completed = false)
    {
        return {.id = id, .externalId = id, .name = id, .type = type, .status = completed ? "completed" : "not_started"};
    }

private Q_SLOTS:
    // Shared objects are deleted while the application object still exists, rather than after
    // main() has let it go.
    void cleanupTestCase() { deleteSharedObjects(); }

    void outline()
    {
        CourseStep video = step("v", "video", true);
        video.videoId = "v1";
        video.videoPositionSeconds = 90;
        // The second chapter has a section without steps and the third has no name; the first is
        // to be left out, the second to get a null title.
        const CourseTree course{{
            {.id = "m1", .name = "Uno", .sections = {{.steps = {video, step("d", "download")}}}},
            {.id = "m2", .name = "Vacío", .sections = {{}}},
            {.id = "m3", .sections = {{.steps = {step("a", "assignment"), step("l", "live_class")}}}},
        }};
        const QString file = "f1000000-0000-4000-8000-000000000001";
        // The file is listed twice, once in capitals, and the folder twice with different
        // settings. Each must come out once, since the ids are the same.
        PlayerStepDetails details = readPlayerStepDetails(
            json(QString(
                "[{'steps':[{'id':'v','config':{'server_status':'processing'}},"
                "{'id':'d','config':{'files':[{'file_id':'%1'},{'file_id':'%2'}],'folders':[{'folder_id':'%1','mode':'manual'},{'folder_id':'%1'}]}},"
                "{'id':'a','config':{'allow_defer':true,'content':'1 < 2'}}]}]")
                    .arg(file, file.toUpper())
                    .toUtf8()),
            json("[{'step_id':'l','id':'c1','title':'','duration_minutes':60}]"));
        details.deferred = {"a"};
        const QJsonArray outline = withPlayerHtml(buildPlayerOutline(course, details));

        QCOMPARE(outline.size(), 2); // no chapter without steps
        QCOMPARE(outline[0]["completed_step_ids"], json("['v']"));
        const QJsonValue first = outline[0]["steps"][0];
        QCOMPARE(first["manifest_deferred"], false); // it is still being processed
        QCOMPARE(first["video_position_seconds"], 90);
        QCOMPARE(outline[0]["steps"][1]["file_ids"], file);
        QCOMPARE(outline[0]["steps"][1]["folder_ids"], file);
        QVERIFY(outline[1]["title"].isNull());
        // The content is plain text here, so its "<" has to be escaped before it becomes HTML.
        QCOMPARE(outline[1]["steps"][0]["article_html"], "<p>1 &lt; 2</p>");
        QCOMPARE(outline[1]["steps"][0]["deferred"], true);
        // The class has an empty title and no status, so the step's name and "scheduled" take
        // their place.
        QCOMPARE(outline[1]["steps"][1]["live_class_title"], "l");
        QCOMPARE(outline[1]["steps"][1]["live_class_status"], "scheduled");
    }

    void previewRecordsNothingAndKnowsTheAnswers()
    {
        // Five steps go in and three come out: the assignment with a blank title and the PDF
        // without a file have nothing to show.
        const QJsonArray outline = withPlayerHtml(buildPreviewOutline(json(
            "[{'title':'Uno','steps':[{'id':'q','type':'quiz','config':{'questions':[{'type':'numeric','answer':3}]}},"
            "{'id':'t','type':'assignment','config':{'assignment_title':' '}},{'id':'p','type':'pdf'},"
            "{'id':'l','type':'live_class','title':'Clase','config':{'duration_minutes':60}},"
            "{'id':'m','type':'live','config':{'url':'https://zoom.us/j/1','date':'2027-03-05','time':'09:30','recording_video_id':'v'}}]}]")));
        const QJsonArray steps = outline[0]["steps"].toArray();
        QCOMPARE(steps.size(), 3);
        // A preview has no step id, so there is nothing progress could be recorded under. The id
        // from the course is still there as ext_id.
        QCOMPARE(steps[0]["step_id"], "");
        QCOMPARE(steps[0]["ext_id"], "q");
        QCOMPARE(steps[0]["quiz_preview"]["questions"][0]["answer"], 3);
        QCOMPARE(steps[1]["live_class_title"], "Clase");
        QCOMPARE(steps[1]["live_class_duration_minutes"], 60);
        QCOMPARE(steps[2]["live_meeting_url"], "https://zoom.us/j/1");
        // Date and time are joined without a time zone: 2027-03-05 and 09:30 give
        // 2027-03-05T09:30:00.
        QCOMPARE(steps[2]["live_start_iso"], "2027-03-05T09:30:00");
        QCOMPARE(steps[2]["video_id"], "v");
    }

    // Places count from zero across all chapters: a is 0, b is 1, c is 2 and d is 3. Without a
    // wish the first unfinished step is taken, which is b. A known chapter leads to its first
    // step, even if that is done, so m2 gives c.
    void start_data()
    {
        QTest::addColumn<QString>("stepId");
        QTest::addColumn<QString>("chapterId");
        QTest::addColumn<int>("place");
        QTest::newRow("where the student left off") << "" << "" << 1;
        QTest::newRow("step") << "d" << "m1" << 3;
        QTest::newRow("unknown step, chapter") << "x" << "m2" << 2;
        QTest::newRow("all unknown") << "x" << "x" << 1;
    }
    void start()
    {
        QFETCH(QString, stepId);
        QFETCH(QString, chapterId);
        const QJsonArray outline = json("[{'id':'m1','completed_step_ids':['a'],'steps':[{'step_id':'a'},{'step_id':'b'}]},"
                                        "{'id':'m2','completed_step_ids':['c'],'steps':[{'step_id':'c'},{'step_id':'d'}]}]");
        QTEST(findStartStep(outline, stepId, chapterId), "place");
        // With everything done there is no unfinished step, and the place is that of the last one.
        QCOMPARE(findStartStep(json("[{'completed_step_ids':['a','b'],'steps':[{'step_id':'a'},{'step_id':'b'}]}]"), "", ""), 1);
    }

    void onlyLinearCoursesLockTheVideo()
    {
        QCOMPARE(playerProgression({{"progression_mode", "linear"}, {"video_seek_locked", true}})["seek_locked"], true);
        // No mode means free, and a free course never locks the video, even though the lock itself
        // is set.
        const QJsonObject free = playerProgression({{"progression_mode", QJsonValue()}, {"video_seek_locked", true}});
        QCOMPARE(free, QJsonObject({{"progression_mode", "free"}, {"seek_locked", false}}));
    }

    void onlyVerifiedAccreditationsAreShown()
    {
        const Accreditation verified{.kind = "Partner ATC",
            .company = "Acme",
            .code = "1",
            .lightLogoUrl = "light",
            .darkLogoUrl = "dark",
            .verifyUrl = "https://acme.example/1",
            .reviewStatus = "verified"};
        Accreditation pending = verified, incomplete = verified;
        pending.reviewStatus = "pending";
        incomplete.verifyUrl.clear();
        // Three go in and one comes out: it takes both the verified status and an address where
        // that can be checked. The second argument chooses the dark logo.
        const QJsonArray shown = playerAccreditations({pending, verified, incomplete}, true);
        QCOMPARE(shown.size(), 1);
        QCOMPARE(shown[0]["logo"], "dark");
        QCOMPARE(shown[0]["url_label"], "Verificar en acme.example");
        QVERIFY(shown[0]["about"].toString().startsWith("Centro de formación"));
        Accreditation matching = verified;
        // The kind also decides the wording: for a matching partner the title begins with the
        // company.
        matching.kind = "Matching partner";
        QVERIFY(matching.title().startsWith("Acme reconoce"));
    }

    void links()
    {
        const QJsonArray shown = buildPlayerLinkList(json(
            "[{'title':' Guía ','url':'https://www.a.example/x'},{'title':'','url':'https://a.example'},"
            "{'title':'b','url':'javascript://a.example/%0aa(0)'},{'title':'c','url':'file://a.example/x'},{'title':'d','url':'https://'}, 7]"));
        QCOMPARE(shown, json("[{'title':'Guía','description':'','url':'https://www.a.example/x','host':'a.example'}]"));
    }

    void renewals()
    {
        // The first argument is the lifetime in seconds, if known. 1000 gives 600, but the delay
        // stays between 60 and 3600: 10000 would give 6000 and 60 only 36. With a second argument
        // of 1 the next try comes after 20 seconds.
        QCOMPARE(manifestRenewalDelay(std::nullopt, 0), 180s);
        QCOMPARE(manifestRenewalDelay(60, 0), 60s);
        QCOMPARE(manifestRenewalDelay(1000, 0), 600s);
        QCOMPARE(manifestRenewalDelay(10000, 0), 3600s);
        QCOMPARE(manifestRenewalDelay(1000, 1), 20s);
    }

    void refusals()
    {
        using Kind = BackendError::Kind;
        QCOMPARE(playbackErrorCodeOfReply("not_authenticated"), "auth");
        // A code that isn't known must still become one the page has a message for.
        QCOMPARE(playbackErrorCodeOfReply("whatever"), "error");
        QCOMPARE(playbackErrorCode({Kind::Database, "PT410", ""}), "video_archived");
        QCOMPARE(playbackErrorCode({Kind::Connection, "", ""}), "network");
        // The reason comes from the JSON body, not from the status, and the case code is trimmed.
        // A body that is mere text has no reason, so the status is used: 502 becomes http_502.
        const SignedManifest refused =
            refusedManifest({Kind::Function, "", "", 403, QJsonObject{{"error", "not_enrolled"}, {"case_code", " A-1 "}}});
        QCOMPARE(refused.error, "not_enrolled");
        QCOMPARE(refused.caseCode, "A-1");
        QCOMPARE(refusedManifest({Kind::Function, "", "", 502, "Bad gateway"}).error, "http_502");
    }

    void onlyOldRecordingsGo()
    {
        const QTemporaryDir folder;
        const QDateTime now = QDateTime::currentDateTime();
        // The ages lie on both sides of one hour. The name counts as well: "tavello-audio" without
        // the last hyphen and "other" are older than that and still have to stay.
        for (const auto &[name, minutes] : {std::pair("tavello-rec-1.m4a", 61), std::pair("tavello-audio-2", 61),
                 std::pair("tavello-rec-3.m4a", 59), std::pair("tavello-audio", 61), std::pair("other", 61)}) {
            QFile file(folder.filePath(name));
            QVERIFY(file.open(QFile::WriteOnly));
            // Qt can set the time only while the file is open, so this comes before the end of the
            // loop closes it.
            QVERIFY(file.setFileTime(now.addSecs(-60 * minutes), QFile::FileModificationTime));
        }
        removeStaleAudio(QDir(folder.path()));
        QCOMPARE(QDir(folder.path()).entryList(QDir::Files), QStringList({"other", "tavello-audio", "tavello-rec-3.m4a"}));
    }

    void thePageHasAllItsTexts()
    {
        QFile file(PAGE_TEXTS);
        QVERIFY(file.open(QFile::ReadOnly));
        const QJsonObject expected = QJsonDocument::fromJson(file.readAll()).object();
        shared<AppLocaleController>().setAppLanguage("es");
        // Compares the whole object, so a text that is missing fails just like one too many.
        QCOMPARE(buildPlayerTexts(), expected);
        // The language stays Portuguese after this test. One added below it that expects Spanish
        // has to set the language itself.
        shared<AppLocaleController>().setAppLanguage("pt");
        const QJsonObject texts = buildPlayerTexts();
        QCOMPARE(texts["dateLocale"], "pt-BR");
        // The page fills in the score itself, so a translation must keep the placeholder as it is.
        QVERIFY(texts["pwQuizScore"].toString().contains("{score}"));
        QVERIFY(texts["pwQuizScore"] != expected["pwQuizScore"]);
    }
};

// Runs with a QCoreApplication only, so nothing tested here may need a window or fonts.
QTEST_GUILESS_MAIN(DecisionsTest)
#include "decisions_test.moc"
