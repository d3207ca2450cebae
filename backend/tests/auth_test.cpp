/*
 * Tests sign-in over the backend's own HTTP paths: mailed codes, refresh tokens, a second factor,
 * the sign-in through a provider's page and the captcha. Each test plays the part of a client that
 * keeps its session token and sends it along. All but the captcha test share one backend, so
 * accounts, passwords and the clock carry over from one test to the next, and a test has to undo
 * what would disturb those after it.
 */
#include "client.h"

#include "backend/secrets.h"

#include <QCryptographicHash>
#include <QRegularExpression>
#include <QUrlQuery>

using namespace Qt::StringLiterals;

// Qt runs the slots in the order of their declaration, on one object and thus one m_backend.
// Beto's password stays changed after newPasswordByCode(), so a later test cannot sign him in with
// the old one.
class AuthTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void signUpNeedsTheCodeFromTheMail();
    void refreshTokensRotate();
    void newPasswordByCode();
    void secondFactor();
    void browserSignIn();
    void captcha();

private:
    LocalBackend m_backend{{.demoData = false, .needsCaptcha = false, .sqlFiles = {backendFolder() + u"/tests/library.sql"_s}}};
    // The capital in the address is on purpose: the test signs in and verifies with caro in small
    // letters, so both must mean the same account.
    const QJsonObject m_new{{"email", "Caro@library.test"}, {"password", "secreta1"},
        {"data", QJsonObject{{"first_name", "Caro"}, {"last_name", "Paz"}, {"birth_date", "1990-01-02"}}}};
};

void AuthTest::signUpNeedsTheCodeFromTheMail()
{
    Client caro(m_backend);
    QCOMPARE(caro.post(u"/auth/v1/signup"_s, m_new).status, 200);
    const QString code = caro.lastCode();
    QCOMPARE(code.size(), 8);
    // The password is right, but the account cannot be used before its address is proven.
    QCOMPARE(caro.signIn(u"caro@library.test"_s)["code"], u"email_not_confirmed"_s);

    // The wrong code must differ from the real one, even in the rare case that this is 00000000.
    QJsonObject proof{{"email", "caro@library.test"}, {"type", "signup"}, {"token", code == "00000000"_L1 ? "1" : "00000000"}};
    QCOMPARE(caro.post(u"/auth/v1/verify"_s, proof).status, 403);
    proof["token"] = code;
    const auto session = caro.post(u"/auth/v1/verify"_s, proof);
    QCOMPARE(session.status, 200);
    QCOMPARE(caro.post(u"/auth/v1/verify"_s, proof).status, 403); // once only

    // The session comes from the verification and not from signIn(), so its token is set by hand.
    caro.token = session["access_token"];
    // Shows that the data sent at sign-up reached the profile, read with the new user's own token.
    QCOMPARE(caro.call("GET", u"/rest/v1/profiles?select=first_name,birth_date"_s).json(),
        server::parseJson(R"([{"first_name":"Caro","birth_date":"1990-01-02"}])"));
    QCOMPARE(caro.post(u"/auth/v1/signup"_s, m_new)["code"], u"user_already_exists"_s);
}

void AuthTest::refreshTokensRotate()
{
    Client ana(m_backend);
    const QString first = ana.signIn(u"ana@library.test"_s)["refresh_token"];
    // Returns the whole answer, so that callers can look at the status, the new token or the error
    // code.
    const auto refresh = [&](const QString &token) {
        return ana.post(u"/auth/v1/token?grant_type=refresh_token"_s, {{"refresh_token", token}});
    };
    const auto second = refresh(first);
    QCOMPARE(second.status, 200);
    QVERIFY(second["refresh_token"] != first);

    // A token that turns up again later was stolen: the whole session ends.
    ana.call("POST", u"/control"_s, R"({"clock_offset_s":60})");
    // The clock stands 60 seconds ahead, so the first token counts as used again and not as a
    // repeated request.
    QCOMPARE(refresh(first)["code"], u"refresh_token_already_used"_s);
    // The second token was never used, yet it is gone too, because the reuse ended its session.
    QCOMPARE(refresh(second["refresh_token"])["code"], u"refresh_token_not_found"_s);
    // The next tests share this backend, and secondFactor() reckons its codes from the real time.
    ana.call("DELETE", u"/control"_s);

    ana.signIn(u"ana@library.test"_s);
    QCOMPARE(ana.call("POST", u"/auth/v1/logout?scope=local"_s).status, 204);
    // The token is still correctly signed; it is refused because its session has ended.
    QCOMPARE(ana.call("GET", u"/auth/v1/user"_s).status, 403);
    // Changes one letter of the signature, and picks B if it was A already, so that it differs for
    // certain. The last letter would be a poorer choice: of its 6 bits only 4 belong to the 32
    // signed bytes.
    ana.token[ana.token.size() - 2] = ana.token[ana.token.size() - 2] == u'A' ? u'B' : u'A';
    // A broken signature gives 401, unlike the 403 for an ended session above.
    QCOMPARE(ana.call("GET", u"/rest/v1/books"_s).status, 401);
}

void AuthTest::newPasswordByCode()
{
    Client beto(m_backend);
    // An unknown address gets the same answer as a known one, so the answer does not tell who has
    // an account.
    QCOMPARE(beto.post(u"/auth/v1/recover"_s, {{"email", "nadie@library.test"}}).status, 200);
    QCOMPARE(beto.post(u"/auth/v1/recover"_s, {{"email", "beto@library.test"}}).status, 200);
    // The code from the mail gives a full session, which then allows the change without the old
    // password.
    const auto session =
        beto.post(u"/auth/v1/verify"_s, {{"email", "beto@library.test"}, {"type", "recovery"}, {"token", beto.lastCode()}});
    beto.token = session["access_token"];
    // Gives either "changed" or the error code, so that one comparison covers both outcomes.
    const auto change = [&](const char *password) {
        const auto answer = beto.call("PUT", u"/auth/v1/user"_s, server::toJson(QJsonObject{{"password", password}}));
        return answer.status == 200 ? u"changed"_s : answer["code"];
    };
    // Too short, then the same as now, then a new one. The order counts: after the last change
    // secreta1 would no longer be the same password.
    QCOMPARE(change("corta"), u"weak_password"_s);
    QCOMPARE(change("secreta1"), u"same_password"_s);
    QCOMPARE(change("secreta2"), u"changed"_s);
    // Signing in without naming a password uses the old one, which must have stopped working.
    QCOMPARE(beto.signIn(u"beto@library.test"_s)["code"], u"invalid_credentials"_s);
    QCOMPARE(beto.signIn(u"beto@library.test"_s, u"secreta2"_s).status, 200);
}

// Begins with totpCode() alone: 59 / 30 is 1 in whole numbers, so second 59 lies in step 1. Then a
// factor is added, proven, required and removed. The removal at the end leaves Ana as the other
// tests expect her.
void AuthTest::secondFactor()
{
    // The published example of the algorithm.
    QCOMPARE(server::totpCode(u"GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ"_s, 59 / 30), u"287082"_s);

    Client ana(m_backend);
    ana.signIn(u"ana@library.test"_s);
    const auto factor =
        ana.post(u"/auth/v1/factors"_s, {{"friendly_name", "App"}, {"factor_type", "totp"}, {"issuer", "Tavello"}});
    const QString path = u"/auth/v1/factors/"_s + factor["id"];
    const QString secret = factor.json()["totp"]["secret"].toString();
    QVERIFY(factor.json()["totp"]["qr_code"].toString().startsWith(u"<svg"));

    // Asks for a new challenge each time, so a failed try does not affect the next.
    const auto verify = [&](const QString &code) {
        const auto challenge = ana.call("POST", path + u"/challenge"_s);
        return ana.post(path + u"/verify"_s, {{"challenge_id", challenge["id"]}, {"code", code}});
    };
    // Computed at the moment of use, because a code belongs to its 30 seconds.
    const auto code = [&] { return server::totpCode(secret, QDateTime::currentSecsSinceEpoch() / 30); };
    // Reads the level from the token the client holds just now, so it follows each change of
    // ana.token.
    const auto level = [&] {
        return server::parseJson(QByteArray::fromBase64(ana.token.toLatin1().split('.')[1]))["aal"].toString();
    };
    // Letters can never match, as totpCode() gives digits only.
    QCOMPARE(verify(u"abcdef"_s)["code"], u"mfa_verification_failed"_s);
    // The first right code also confirms the factor, which the next sign-in shows as verified.
    QCOMPARE(verify(code()).status, 200);

    const auto session = ana.signIn(u"ana@library.test"_s);
    QCOMPARE(session.json()["user"]["factors"][0]["status"].toString(), u"verified"_s);
    // With a confirmed factor, the password alone gives the lower level. Removing the factor and
    // changing the password are both refused there, or a known password would be enough to get
    // round the second step.
    QCOMPARE(level(), u"aal1"_s);
    QCOMPARE(ana.call("DELETE", path)["code"], u"insufficient_aal"_s);
    QCOMPARE(ana.call("PUT", u"/auth/v1/user"_s, R"({"password":"secreta9"})")["code"], u"insufficient_aal"_s);
    // The answer to a right code brings a new token of the higher level; the old one would keep
    // its aal1.
    ana.token = verify(code())["access_token"];
    QCOMPARE(level(), u"aal2"_s);
    QCOMPARE(ana.call("DELETE", path).status, 200);
}

void AuthTest::browserSignIn()
{
    // The client keeps the verifier and sends only its hash at the start. Whoever redeems the code
    // must show the verifier itself.
    const QByteArray verifier = "a-long-enough-verifier-of-the-client-0123456789";
    const QString challenge =
        QString::fromLatin1(server::base64Url(QCryptographicHash::hash(verifier, QCryptographicHash::Sha256)));
    const QString address = u"/auth/v1/authorize?provider=google&flow_type=pkce&code_challenge_method=s256&code_challenge="_s +
        challenge + u"&redirect_to="_s;
    Client client(m_backend);
    const QString callback = u"http%3A%2F%2Flocalhost%3A4000%2Fauth%2Fcallback"_s;
    // Another site is refused, and so is the known callback with a query added to it.
    QCOMPARE(client.call("GET", address + u"https%3A%2F%2Felsewhere.test"_s).status, 400);
    QCOMPARE(client.call("GET", address + callback + u"%3Fvisit%3D1"_s).status, 400);
    // Follows a link of the provider's page.
    const auto choose = [&](const QString &label) {
        const QString page = QString::fromUtf8(client.call("GET", address + callback).body);
        // Finds the link by its visible label, so the page may order its links freely.
        const QString link = QRegularExpression(u"href=\"([^\"]+)\">%1<"_s.arg(label)).match(page).captured(1);
        // In the page's HTML an & is written as &amp; and must be turned back before the link is
        // called. The answer sits in the query of the address that the client is sent to.
        return QUrlQuery(client.call("GET", u"/auth/v1/"_s + QString(link).replace(u"&amp;"_s, u"&"_s)).redirect);
    };
    QCOMPARE(choose(u"Rechazar"_s).queryItemValue(u"error"_s), u"access_denied"_s);

    // Goes through the provider's page anew for each call, so the try with a wrong verifier does
    // not use up the code of the next one.
    const auto redeem = [&](const QByteArray &verifier) {
        const QString code = choose(u"Permitir"_s).queryItemValue(u"code"_s);
        return client.post(
            u"/auth/v1/token?grant_type=pkce"_s, {{"auth_code", code}, {"code_verifier", QString::fromLatin1(verifier)}});
    };
    QCOMPARE(redeem("another")["code"], u"bad_code_verifier"_s);
    QCOMPARE(redeem(verifier).json()["user"]["email"].toString(), u"google@demo.test"_s);
}

void AuthTest::captcha()
{
    // A backend of its own, since the captcha is chosen when it is built. The clock moved below
    // therefore needs no resetting.
    LocalBackend strict({.demoData = false, .needsCaptcha = true, .sqlFiles = {backendFolder() + u"/tests/library.sql"_s}});
    Client ana(strict);
    // Takes the token out of the script, as a browser would get it by running that script.
    const auto newToken = [&] {
        const QString script = QString::fromUtf8(ana.call("GET", u"/turnstile/v0/api.js"_s).body);
        return QRegularExpression(u"token = \"([^\"]+)\""_s).match(script).captured(1);
    };
    // Posts by itself because the captcha token has to go along with the password.
    const auto signIn = [&](const QString &token) {
        return ana
            .post(u"/auth/v1/token?grant_type=password"_s,
                {{"email", "ana@library.test"}, {"password", "secreta1"},
                    {"gotrue_meta_security", QJsonObject{{"captcha_token", token}}}})
            .status;
    };
    // The same sign-in works on the other backend; here it fails as it brings no captcha token.
    QCOMPARE(ana.signIn(u"ana@library.test"_s)["code"], u"captcha_failed"_s);
    QCOMPARE(signIn(u"invented"_s), 400);
    const QString token = newToken();
    QCOMPARE(signIn(token), 200);
    QCOMPARE(signIn(token), 400); // once only
    // Fetched before the clock moves and never used, so only its age of ten minutes can be the
    // reason for the refusal.
    const QString old = newToken();
    ana.call("POST", u"/control"_s, R"({"clock_offset_s":600})");
    QCOMPARE(signIn(old), 400);
}

// Runs without a GUI. The moc file is included below because the Q_OBJECT class is declared in
// this source and not in a header.
QTEST_GUILESS_MAIN(AuthTest)
#include "auth_test.moc"
