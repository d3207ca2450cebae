/*
 * Plays the second step of signing in against a simulated server: telling from the session whether
 * a code is owed, reading and cleaning the QR image, and adding, checking and removing an
 * authenticator app. The tests share m_server, which init makes anew and cleanup drops. Codes are
 * computed from the app's key and the server's own clock, so a test can act as the person's phone.
 * Several tests hold back or lose an answer and then count rows in the database, since that is
 * where a half-finished step would show.
 */
#include "anaandbeto.h"
#include "authenticatorcode.h"
#include "authfactors.h"
#include "backend/secrets.h"
#include "loginsession.h"
#include "qrcode.h"
#include "twostepverificationsection.h"

#include <QImage>
#include <QSignalSpy>

// Puts the claims in the middle of three dot-separated parts, in URL-safe base64 without padding,
// as JSON Web Tokens have them. The last part is a mere x, so this suits code that reads claims
// without checking a signature.
static QString tokenWith(const QByteArray &claims)
{
    return "e30." + QString::fromLatin1(claims.toBase64(QByteArray::Base64UrlEncoding | QByteArray::OmitTrailingEquals)) + ".x";
}

class SecondFactorTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { m_server = std::make_unique<BackendOfAnaAndBeto>(); }

    void cleanup() { m_server.reset(); }

    void knowsWhenACodeIsOwed_data()
    {
        QTest::addColumn<QString>("token");
        QTest::addColumn<bool>("verified");
        QTest::addColumn<bool>("owed");
        QTest::newRow("password only") << tokenWith(R"({"aal":"aal1"})") << true << true;
        QTest::newRow("both steps") << tokenWith(R"({"aal":"aal2","name":"ñandú"})") << true << false;
        // Without a verified factor there is nothing to ask a code of, so aal1 alone does not make
        // one owed.
        QTest::newRow("no app") << tokenWith(R"({"aal":"aal1"})") << false << false;
        // Claims that cannot be read count as one step only: with a verified factor the code is
        // asked for rather than skipped.
        QTest::newRow("a token that says nothing") << "x.y" << true << true;
    }

    void knowsWhenACodeIsOwed()
    {
        QFETCH(QString, token);
        QFETCH(bool, verified);
        QTEST(isStepUpRequired(Session{.accessToken = token, .factors = {{.id = "1", .type = "totp", .verified = verified}}}),
            "owed");
    }

    void readsTheCodeToScan_data()
    {
        QTest::addColumn<QString>("text");
        QTest::newRow("data address") << "data:image/svg+xml;utf-8,<svg>é</svg>";
        QTest::newRow("base64") << "data:image/svg+xml;base64," + QString::fromLatin1(QByteArray("<svg>é</svg>").toBase64());
        QTest::newRow("percent") << "data:image/svg+xml,%3Csvg%3E%C3%A9%3C/svg%3E";
        QTest::newRow("declaration") << " <?xml version=\"1.0\"?><svg>é</svg>";
    }

    // Each row wraps the same drawing differently, and what comes out must be the bare svg
    // element, with é intact and without the leading space or XML declaration.
    void readsTheCodeToScan()
    {
        QFETCH(QString, text);
        QCOMPARE(svgFromDataUrl(text), "<svg>é</svg>");
    }

    void drawsOnlyShapes()
    {
        const QString drawn = qrCodeImage("<svg viewBox='0 0 2 2' onload='x'><image href='file:///etc/passwd'/><script>x</script>"
                                          "<rect width='1' height='1' style='fill:black'/><rect fill='url(#x)'/></svg>");
        // The cleaned image comes back as a data address, so the part behind the first comma is
        // decoded to compare the markup itself.
        const QByteArray svg = QByteArray::fromBase64(drawn.section(',', 1).toLatin1());
        // The image, the script and onload are gone. The second rect stays but loses its fill,
        // because that value refers to something by url().
        QCOMPARE(svg,
            "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 2 2\">"
            "<rect width=\"1\" height=\"1\" style=\"fill:black\"/><rect/></svg>");
        // An image with no shape left, like one whose markup breaks off, gives an empty string
        // instead of a blank picture.
        QCOMPARE(qrCodeImage("<svg><script/></svg>"), "");
        QCOMPARE(qrCodeImage("<svg><rect/>"), "");
    }

    void groupsTheKey()
    {
        QCOMPARE(formatSecretInGroups("ABCDEFGHIJKLMNOP"), "ABCD EFGH IJKL MNOP");
        // Spaces already there are dropped before grouping: the ten letters become groups of 4, 4
        // and 2.
        QCOMPARE(formatSecretInGroups("AB CDEF GHIJ"), "ABCD EFGH IJ");
        QCOMPARE(formatSecretInGroups(""), "");
    }

    void addsUsesAndRemovesAnApp()
    {
        signIn("ana@example.com");
        const QString secret = addApp();
        QVERIFY(!isStepUpRequired());

        wait(backend().auth().signOut());
        auto &login = shared<LoginSession>();
        signIn("ana@example.com");
        QVERIFY(isStepUpRequired());
        // Lets the server finish what is under way, so that the empty id below means that no login
        // is registered while the code is still owed, not that the answer is late.
        m_server->settle();
        QCOMPARE(login.id(), "");

        AuthenticatorCode check;
        QCOMPARE(textAfter(check, "12345"), "Ingresá los 6 dígitos del código.");
        QVERIFY(textAfter(check, wrongCode(secret)).startsWith("El código no es correcto."));
        QSignalSpy verified(&check, &AuthenticatorCode::verified);
        // Spaces around a pasted code are tolerated. The second call comes while the first is
        // still running and must not disturb it.
        check.verify(' ' + code(secret) + ' ');
        check.verify(code(secret));
        QTRY_COMPARE(verified.count(), 1);
        QVERIFY(!isStepUpRequired());
        QTRY_VERIFY(!login.id().isEmpty());

        TwoStepVerificationSectionState section;
        for (bool right : {false, true}) { // the code that it takes
            QVERIFY(section.active());
            section.turnOff();
            // The test emits the signal itself in place of the code prompt. A refused code (false)
            // leaves the factor, count 1; the accepted one (true) removes it, count 0.
            Q_EMIT section.codeChecked(right);
            QTRY_VERIFY(!section.action().busy);
            QCOMPARE(factorCount(), right ? 0 : 1);
        }
        QVERIFY(!section.active());
    }

    void leavesNoHalfAddedApp()
    {
        signIn("ana@example.com");
        TwoStepVerificationSectionState section;
        QSignalSpy started(&section, &TwoStepVerificationSectionState::enrolmentStarted);
        section.startEnrolment();
        section.startEnrolment();
        QTRY_COMPARE(started.count(), 1);
        QCOMPARE(factorCount(), 1);
        // Giving up must delete the factor that the server made when enrolment began.
        Q_EMIT section.enrolmentFinished(false);
        QTRY_VERIFY(!section.action().busy);
        QCOMPARE(factorCount(), 0);
        QVERIFY(!section.active());

        // The page is closed before the service answers.
        m_server->disturb({{"call", "auth/factors"}, {"hold", true}});
        // The temporary state dies at the end of this statement, with its request still held. The
        // server has made the factor by then (count 1), so the late answer must still lead to its
        // removal.
        std::make_unique<TwoStepVerificationSectionState>()->startEnrolment();
        m_server->waitUntilDisturbed();
        QCOMPARE(factorCount(), 1);
        m_server->calmDown();
        QTRY_COMPARE(factorCount(), 0);

        addApp();
        failureOf(enrolTotpFactor()); // another takes nothing from the first
        QCOMPARE(wait(listVerifiedTotpFactors()).size(), 1);
    }

    void knowsWhetherItIsOnThoughAnswersAreLost()
    {
        signIn("ana@example.com");
        TwoStepVerificationSectionState section;
        QSignalSpy started(&section, &TwoStepVerificationSectionState::enrolmentStarted);
        // Starts an enrolment and sends the right code, but the answer to it is lost. With
        // isCutOff the next auth/token call is dropped too, and only then does the caller see a
        // failure; otherwise the code is found to have worked.
        const auto enterCode = [&](bool isCutOff) {
            section.startEnrolment();
            // QTRY_VERIFY returns without a value when it fails, which does not compile in a
            // function that returns one, hence the inner lambda. A failure is recorded, but the
            // outer function runs on.
            [&] { QTRY_VERIFY(!section.newFactorId().isEmpty()); }();
            const QString id = section.newFactorId(), secret = QString(section.groupedSecret()).remove(' ');
            m_server->disturb({{"call", "auth/factors/" + id + "/verify"}, {"lose", true}});
            if (isCutOff)
                m_server->disturb({{"call", "auth/token"}, {"times", 1}, {"drop", true}});
            return failureOf(challengeAndVerifyFactor(code(secret), id)).code;
        };

        // Whoever gives up then must not be asked for a code at the next sign-in.
        QVERIFY(enterCode(true) != "none");
        Q_EMIT section.enrolmentFinished(false);
        QTRY_VERIFY(!section.action().busy);
        QCOMPARE(factorCount(), 0);
        QVERIFY(!section.active());

        QCOMPARE(enterCode(false), "none");
        Q_EMIT section.enrolmentFinished(true);
        QTRY_VERIFY(!section.action().busy && section.active());
        QVERIFY(!isStepUpRequired());

        // The factor is deleted but the answer is lost. The section must notice that it is gone
        // and show neither an error nor an active app.
        m_server->disturb({{"call", "auth/factors/" + currentUserFactors()[0].id}, {"method", "DELETE"}, {"lose", true}});
        section.turnOff();
        Q_EMIT section.codeChecked(true);
        QTRY_VERIFY(!section.action().busy);
        QVERIFY(!section.active());
        QCOMPARE(section.action().failure(), "");
    }

    // A code accepted after signing out must not bring the session back: the answer is held until
    // signOut is through, then let go.
    void signsNobodyInAgain()
    {
        signIn("ana@example.com");
        const QString secret = addApp();
        const QString factor = currentUserFactors().value(0).id;
        m_server->disturb({{"call", "auth/factors/" + factor + "/verify"}, {"hold", true}});
        const Task<> late = challengeAndVerifyFactor(code(secret), factor);
        m_server->waitUntilDisturbed();
        wait(backend().auth().signOut());
        m_server->calmDown();
        QTRY_VERIFY(late.isReady());
        QVERIFY(!backend().auth().session());
    }

    void endsTheGuessing()
    {
        signIn("ana@example.com");
        const QString secret = addApp();
        AuthenticatorCode check;
        QString text;
        // The wrong code is computed anew for each try. Only the text of the eleventh counts here,
        // which must be the refusal for too many attempts.
        for (int i = 0; i < 11; ++i)
            text = textAfter(check, wrongCode(secret));
        QCOMPARE(text, "Demasiados intentos. Esperá unos minutos antes de reintentar.");
    }

private:
    QString code(const QString &secret) { return server::totpCode(secret, m_server->database().clock().seconds() / 30); }
    // Keeps to six digits, 100000 to 999999, and differs from the right code: 123456 gives 223457,
    // and 999999 gives 200000.
    QString wrongCode(const QString &secret) { return QString::number((code(secret).toInt() + 1) % 900'000 + 100'000); }
    // Counts verified and unverified factors of all accounts, so an abandoned enrolment shows up
    // as well.
    int factorCount() { return m_server->database().value("select count(*) from auth_factors").toInt(); }

    static QString textAfter(AuthenticatorCode &check, const QString &code)
    {
        check.verify(code);
        [&] { QTRY_VERIFY(!check.busy()); }();
        return check.errorText();
    }

    /// Adds an authenticator app to the account and gives its key.
    QString addApp()
    {
        const TotpEnrolment app = wait(enrolTotpFactor());
        // The new factor stays unverified until a code made from its key is accepted, so the order
        // of these two steps is fixed.
        wait(challengeAndVerifyFactor(code(app.secret), app.factorId));
        return app.secret;
    }

    std::unique_ptr<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(SecondFactorTest)
#include "secondfactor_test.moc"
