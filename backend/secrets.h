#pragma once

#include <QByteArray>
#include <QJsonObject>

#include <optional>

namespace server {

/// Salted and stretched; two equal passwords give different texts. The text names its rounds.
QString hashPassword(const QString &password, int rounds);
bool isPassword(const QString &hash, const QString &password);

QByteArray randomToken(); ///< for links and refresh tokens
QString randomCode(); ///< 8 digits, for mails
QString randomTotpSecret(); ///< base32
/// What is kept of a token or code, which has enough chance in it to need no salt.
QString digest(const QString &token);

QByteArray base64Url(const QByteArray &bytes);
QByteArray signature(const QByteArray &text, const QByteArray &key);
bool sameBytes(const QByteArray &one, const QByteArray &other); ///< in a time that tells nothing

QByteArray signedToken(const QJsonObject &claims, const QByteArray &key);
/// The claims of a JWT with this key's signature.
std::optional<QJsonObject> claimsOf(const QByteArray &token, const QByteArray &key);

/// The 6 digits that an authenticator shows in the given 30 seconds.
QString totpCode(const QString &secret, qint64 step);
/// The picture that an authenticator reads.
QString qrCodeSvg(const QString &text);

} // namespace server
