/*
 * Translates a session between the JSON of the sign-in service and the Session struct.
 * sessionToJson() writes the same nested names that parseSession() reads, so one parser serves
 * both fresh grants and stored text. A field added to one has to be added to the other, or it is
 * lost over a restart.
 */
#include "session.h"

#include "clock.h"

#include <QJsonArray>

// Missing fields become empty values rather than errors. With neither expiry field the moment is
// second 0 of 1970, long past. A grant with expires_in 3600, read at 10:00, expires at 11:00.
Session parseSession(const QJsonObject &answer)
{
    const QJsonObject user = answer["user"].toObject();
    Session session{
        .accessToken = answer["access_token"].toString(),
        .refreshToken = answer["refresh_token"].toString(),
        .userId = user["id"].toString(),
        .email = user["email"].toString(),
        .appMetadata = user["app_metadata"].toObject(),
    };
    // A grant tells both; its seconds need no common clock. What is stored has only the moment.
    session.expiresAt = answer.contains("expires_in") ? Clock::now().addSecs(answer["expires_in"].toInt())
                                                      : QDateTime::fromSecsSinceEpoch(answer["expires_at"].toInteger());
    for (const QJsonValue &factor : user["factors"].toArray()) {
        session.factors.append({
            .id = factor["id"].toString(),
            .friendlyName = factor["friendly_name"].toString(),
            .type = factor["factor_type"].toString(),
            .verified = factor["status"] == "verified",
        });
    }
    return session;
}

QJsonObject sessionToJson(const Session &session)
{
    QJsonArray factors;
    for (const Session::Factor &factor : session.factors) {
        factors.append(QJsonObject{
            {"id", factor.id},
            {"friendly_name", factor.friendlyName},
            {"factor_type", factor.type},
            {"status", factor.verified ? "verified" : "unverified"},
        });
    }
    // Without expires_in, so that parsing it later doesn't start the lifetime anew. Whole seconds
    // are kept; milliseconds are dropped.
    return {
        {"access_token", session.accessToken},
        {"refresh_token", session.refreshToken},
        {"expires_at", session.expiresAt.toSecsSinceEpoch()},
        {"user",
            QJsonObject{
                {"id", session.userId}, {"email", session.email}, {"app_metadata", session.appMetadata}, {"factors", factors}}},
    };
}
