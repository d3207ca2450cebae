/*
 * Reads how strongly a session is signed in and manages the account's authenticator factors at the
 * auth service. The plain functions answer from the session held in memory, while the tasks
 * refresh it or send requests. A code is checked in two requests, a challenge and its answer, and
 * the session that comes back replaces the one in use. Adding a factor first clears away
 * unconfirmed ones, and the new one is confirmed by the same code check.
 */
#include "authfactors.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "json.h"
#include "once.h"

static QList<Session::Factor> verifiedTotp(const Session &session)
{
    QList<Session::Factor> factors;
    for (const Session::Factor &factor : session.factors) {
        if (factor.verified && factor.type == "totp")
            factors.append(factor);
    }
    return factors;
}

/// The `aal` claim of an access token: how strongly its session is signed in. Empty when there is none to read.
static QString readAccessTokenAal(const QString &token)
{
    // A JWT has three parts joined by dots, header, claims and signature; the claims are the
    // middle one.
    const QStringList parts = token.split('.');
    if (parts.size() != 3)
        return {};
    // JWTs use the URL alphabet of Base64. Aborting on errors makes a damaged part yield an empty
    // level instead of half-decoded claims.
    const auto claims = QByteArray::fromBase64Encoding(
        parts[1].toLatin1(), QByteArray::Base64UrlEncoding | QByteArray::AbortOnBase64DecodingErrors);
    return claims ? parseJson(claims.decoded).value_or(QJsonValue())["aal"].toString() : QString();
}

bool isStepUpRequired(const Session &session)
{
    const bool hasFactor =
        std::any_of(session.factors.begin(), session.factors.end(), [](const auto &factor) { return factor.verified; });
    // A level that can't be read is empty and so differs from "aal2": with a verified factor the
    // code is then asked for. An account without a verified factor never owes one, whatever its
    // token says.
    return hasFactor && readAccessTokenAal(session.accessToken) != "aal2";
}

bool isStepUpRequired()
{
    const auto &session = backend().auth().session();
    return session && isStepUpRequired(*session);
}

QList<Session::Factor> currentUserFactors()
{
    const auto &session = backend().auth().session();
    return session ? verifiedTotp(*session) : QList<Session::Factor>();
}

Task<QList<Session::Factor>> listVerifiedTotpFactors()
{
    co_return verifiedTotp(co_await backend().auth().refreshSession());
}

Task<Session::Factor> selectVerificationFactor()
{
    QList<Session::Factor> factors = currentUserFactors();
    // The service is asked only when the session in memory lists no verified factor, which may
    // have been added since.
    if (factors.isEmpty())
        factors = co_await listVerifiedTotpFactors();
    // value(0) gives a default-constructed factor for an empty list, where first() would not be
    // allowed.
    co_return factors.value(0);
}

static Task<> verify(QString code, QString factorId)
{
    AuthClient &auth = backend().auth();
    // Remembered before the first wait, to be compared once both answers are in.
    const QString userId = backend().currentUserId();
    const QString path = "/factors/" + factorId;
    const QJsonObject challenge = co_await auth.request("POST", path + "/challenge");
    const QJsonObject answer =
        co_await auth.request("POST", path + "/verify", {{"challenge_id", challenge["id"]}, {"code", code.trimmed()}});
    const Session session = parseSession(answer);
    // Whoever signed out in the meantime must not be signed in again by a late answer.
    if (session.accessToken.isEmpty() || session.userId != backend().currentUserId() || session.userId != userId)
        throw BackendError(BackendError::Kind::Auth, "session_missing", "Auth session missing!", 400);
    auth.adopt(session);
}

Task<> challengeAndVerifyFactor(QString code, QString factorId)
{
    // Asks whether the code has already counted: a refreshed session whose token says "aal2" has
    // passed the check.
    const auto isVerified = []() -> Task<bool> {
        co_return readAccessTokenAal((co_await backend().auth().refreshSession()).accessToken) == "aal2";
    };
    // The key holds the factor's id, so work on different factors goes by different names.
    co_await detached::once("verify " + factorId, [&] { return verify(code, factorId); }, isVerified);
}

static Task<> removeUnverifiedFactors()
{
    // The try surrounds the refresh as well, so a failed cleanup is logged and enrolTotpFactor()
    // still goes on to its request.
    try {
        // A copy of its own: each removal below may refresh the session in use while this loop is
        // still walking through the factors.
        const Session session = co_await backend().auth().refreshSession();
        for (const Session::Factor &factor : session.factors) {
            if (factor.type == "totp" && !factor.verified)
                co_await unenrollFactorQuietly(factor.id);
        }
    } catch (const std::exception &error) {
        debugLog("MFA", QString("limpieza de factores sin verificar: ") + error.what());
    }
}

Task<TotpEnrolment> enrolTotpFactor()
{
    co_await removeUnverifiedFactors();
    const QJsonObject wanted{{"friendly_name", "App de autenticación"}, {"factor_type", "totp"}, {"issuer", "Tavello"}};
    const QJsonObject answer = co_await backend().auth().request("POST", "/factors", wanted);
    const QJsonObject totp = answer["totp"].toObject();
    co_return TotpEnrolment{answer["id"].toString(), totp["qr_code"].toString(), totp["secret"].toString()};
}

Task<> unenrollFactor(QString factorId)
{
    const auto send = [&]() -> Task<> { co_await backend().auth().request("DELETE", "/factors/" + factorId); };
    const auto isGone = [&]() -> Task<bool> {
        const QList<Session::Factor> factors = (co_await backend().auth().refreshSession()).factors;
        // A factor that a refreshed session no longer lists counts as removed.
        co_return std::ranges::find(factors, factorId, &Session::Factor::id) == factors.end();
    };
    co_await detached::once("remove " + factorId, send, isGone);
}

Task<> unenrollFactorQuietly(QString factorId)
{
    try {
        co_await unenrollFactor(factorId);
    } catch (const std::exception &error) {
        debugLog("MFA", QString("unenroll(%1) falló: %2").arg(factorId, error.what()));
    }
}
