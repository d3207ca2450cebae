/*
 * Suspends a student from an operator's client while that student's program has a course open, and
 * checks that the login is revoked, the player window and the playback session close, and the
 * forum draft is kept until sign-out. The single test is one chain in which every step starts from
 * the state the last one left. Signing in is refused while the suspension lasts and works again,
 * with access to the course, once it is lifted.
 */
#include "backend/tests/client.h"
#include "courseplayer.h"
#include "coursetree.h"
#include "realtimeclient.h"
#include "tests/player/playertest.h"

/// An account is suspended while its owner studies.
class SuspendedStudentTest : public PlayerTest {
    Q_OBJECT

private Q_SLOTS:
    void init() { begin(); }
    void cleanup() { end(); }

    void theProgramSaysSoAtOnceAndLosesNoText()
    {
        wait(shared<LoginSession>().ensure());
        // As the home does, the program hears of its person's changes.
        QObject home;
        RealtimeChannel *notices = backend().realtime().channel("notifications:" + student, &home);
        notices->onChange("*", "notifications", "user_id=eq." + student, [](const RowChange &) {});
        QSignalSpy joined(notices, &RealtimeChannel::subscribed);
        notices->subscribe();
        // The suspension must wait for the join, since a change made earlier could pass unheard
        // and the program would not be told at once.
        QTRY_COMPARE(joined.size(), 1);

        PlayerWindowChannel &window = shared<PlayerWindowChannel>();
        shared<CoursePlayer>().prepareCoursePlayer(course, "Modelado", "c0010101-0000-4000-8000-000000000000");
        QTRY_COMPARE_WITH_TIMEOUT(count("playback_sessions where closed_at is null"), 1, 30000);
        const auto write = [&](const QString &text) {
            const QJsonArray document{QJsonObject{{"insert", text}}};
            const QByteArray drafts = QJsonDocument(QJsonObject{{"ask", QJsonObject{{"ops", document}}}}).toJson();
            // The drafts travel as percent-encoded JSON in course_name, so the accents and quotes
            // of the text cross as plain ASCII.
            Q_EMIT window.playerWindowMessage({{"action", "forum_drafts"}, {"course_id", course},
                {"course_name", QString::fromLatin1(drafts.toPercentEncoding())}});
        };
        write("¿Cómo se une");

        QCOMPARE(suspend(true), "");
        QTRY_VERIFY(shared<LoginSession>().revoked());
        QVERIFY(shared<LoginSession>().suspended());
        QVERIFY(!window.isPlayerWindowOpen());
        QCOMPARE(count("playback_sessions where closed_at is null"), 0);
        QCOMPARE(shared<LoginSession>().unsent(), "¿Cómo se une");
        write("¿Cómo se unen dos caras?"); // the page's last words come later
        QCOMPARE(shared<LoginSession>().unsent(), "¿Cómo se unen dos caras?");

        shared<LoginSession>().signOut();
        QTRY_VERIFY(!shared<LoginSession>().revoked());
        QCOMPARE(shared<LoginSession>().unsent(), "");
        const auto signingIn = [] {
            return backend().auth().signInWithPassword("estudiante@demo.test", "Aprender2027", "captcha");
        };
        QCOMPARE(authErrorUserText(failureOf(signingIn())),
            "Tu cuenta está suspendida: no podés entrar hasta que Tavello la reactive.");

        QCOMPARE(suspend(false), "");
        // Lifting the suspension revives no old session, so the student has to sign in anew below.
        QCOMPARE(count("auth_sessions where user_id = '" + student.toLatin1() + '\''), 0);
        wait(signingIn());
        QVERIFY(wait(hasCourseAccess(course)));
    }

private:
    QString suspend(bool on)
    {
        // A client of its own keeps the operator's login apart from the student's in the shared
        // LoginSession. The callers take an empty code as success.
        Client operatorsProgram(*m_server);
        operatorsProgram.signIn("operador@demo.test", "Aprender2027");
        return operatorsProgram.post("/rest/v1/rpc/master_set_user_suspended",
            {{"p_user", student}, {"p_suspend", on}, {"p_reason", "Compartió su clave con otros"}})["code"];
    }
};

int main(int argc, char *argv[])
{
    return runWithPages<SuspendedStudentTest>(argc, argv);
}
#include "suspendedstudent_test.moc"
