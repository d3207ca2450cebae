/*
 * Makes and checks the secrets of sign-in: password hashes, random tokens and codes, signed JWTs
 * and authenticator codes with their QR picture. What is made here is checked here too:
 * isPassword() reads the text of hashPassword(), and claimsOf() the text of signedToken(). Both
 * checks compute the expected bytes anew and compare them with sameBytes(). Nothing is kept
 * between calls.
 */
#include "secrets.h"

#include <QJsonDocument>
#include <QMessageAuthenticationCode>
#include <QPasswordDigestor>
#include <QRandomGenerator>
#include <QtEndian>

#include <qrencode.h>

#include <memory>

using namespace Qt::StringLiterals;

namespace server {

namespace {

constexpr char base32[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZ234567";

// system() draws from the operating system's generator, which suits secrets. The buffer starts
// uninitialized, but the loop writes each byte.
QByteArray randomBytes(qsizetype count)
{
    QByteArray bytes(count, Qt::Uninitialized);
    for (char &byte : bytes)
        byte = char(QRandomGenerator::system()->bounded(256));
    return bytes;
}

QByteArray stretched(const QString &password, const QByteArray &salt, int rounds)
{
    return QPasswordDigestor::deriveKeyPbkdf2(QCryptographicHash::Sha256, password.toUtf8(), salt, rounds, 32);
}

} // namespace

QString hashPassword(const QString &password, int rounds)
{
    const QByteArray salt = randomBytes(16);
    // Base64 has no $, so isPassword() can split the text at that sign into exactly four parts.
    return u"pbkdf2-sha256$%1$%2$%3"_s.arg(QString::number(rounds), QString::fromLatin1(salt.toBase64()),
        QString::fromLatin1(stretched(password, salt, rounds).toBase64()));
}

// Rounds and salt come from the stored text, so hashes made with another number of rounds still
// match. A text without four parts matches no password.
bool isPassword(const QString &hash, const QString &password)
{
    const QStringList parts = hash.split(u'$');
    return parts.size() == 4 &&
        sameBytes(QByteArray::fromBase64(parts[3].toLatin1()),
            stretched(password, QByteArray::fromBase64(parts[2].toLatin1()), parts[1].toInt()));
}

QByteArray randomToken()
{
    // 24 bytes give 32 characters, with no padding.
    return base64Url(randomBytes(24));
}

QString randomCode()
{
    // Filled with zeros on the left: 1234 becomes 00001234. It must stay a text to keep them.
    return u"%1"_s.arg(QRandomGenerator::system()->bounded(100000000), 8, 10, QChar(u'0'));
}

QString randomTotpSecret()
{
    QString secret;
    // 32 letters of 5 bits make 160 bits, a key of 20 bytes.
    for (int i = 0; i < 32; ++i)
        secret += QLatin1Char(base32[QRandomGenerator::system()->bounded(32)]);
    return secret;
}

QString digest(const QString &token)
{
    return QString::fromLatin1(QCryptographicHash::hash(token.toUtf8(), QCryptographicHash::Sha256).toHex());
}

QByteArray base64Url(const QByteArray &bytes)
{
    return bytes.toBase64(QByteArray::Base64UrlEncoding | QByteArray::OmitTrailingEquals);
}

QByteArray signature(const QByteArray &text, const QByteArray &key)
{
    return base64Url(QMessageAuthenticationCode::hash(text, key, QCryptographicHash::Sha256));
}

bool sameBytes(const QByteArray &one, const QByteArray &other)
{
    if (one.size() != other.size())
        return false;
    // Collects the differing bits of all bytes instead of stopping at the first, so the time does
    // not show where the texts part.
    int difference = 0;
    for (qsizetype i = 0; i < one.size(); ++i)
        difference |= one[i] ^ other[i];
    return difference == 0;
}

QByteArray signedToken(const QJsonObject &claims, const QByteArray &key)
{
    const QByteArray text =
        base64Url(R"({"alg":"HS256","typ":"JWT"})") + '.' + base64Url(QJsonDocument(claims).toJson(QJsonDocument::Compact));
    return text + '.' + signature(text, key);
}

std::optional<QJsonObject> claimsOf(const QByteArray &token, const QByteArray &key)
{
    const QByteArrayList parts = token.split('.');
    // The signature is checked before the claims are decoded. The header's algorithm is not read:
    // HMAC with SHA-256 is used whatever it says. Times among the claims are left to the caller.
    if (parts.size() != 3 || !sameBytes(parts[2], signature(parts[0] + '.' + parts[1], key)))
        return {};
    return QJsonDocument::fromJson(QByteArray::fromBase64(parts[1], QByteArray::Base64UrlEncoding)).object();
}

QString totpCode(const QString &secret, qint64 step)
{
    QByteArray key;
    quint64 bits = 0;
    int count = 0;
    // Decodes base32. After two letters 10 bits are waiting: the upper 8 become a byte and 2 stay
    // for the next one. Older bits still in the number fall away in the cast to char.
    for (const QChar letter : secret) {
        bits = bits << 5 | quint64(QByteArrayView(base32).indexOf(letter.toLatin1()));
        if ((count += 5) >= 8)
            key.append(char(bits >> (count -= 8)));
    }
    // The algorithm hashes the step as 8 bytes, highest first, on any machine.
    const quint64 counter = qToBigEndian(quint64(step));
    const QByteArray hash = QMessageAuthenticationCode::hash(
        QByteArray(reinterpret_cast<const char *>(&counter), sizeof counter), key, QCryptographicHash::Sha1);
    // The low 4 bits of the last byte choose a start from 0 to 15, so the 4 bytes read end within
    // the 20 of SHA-1. The mask clears the sign bit.
    const quint32 number = qFromBigEndian<quint32>(hash.constData() + (hash.back() & 15)) & 0x7fffffff;
    return u"%1"_s.arg(number % 1000000, 6, 10, QChar(u'0'));
}

QString qrCodeSvg(const QString &text)
{
    const std::unique_ptr<QRcode, decltype(&QRcode_free)> code(
        QRcode_encodeString(text.toUtf8().constData(), 0, QR_ECLEVEL_M, QR_MODE_8, 1), &QRcode_free);
    // The library gives null when it cannot encode the text; the caller then gets an empty
    // picture.
    if (!code)
        return {};
    // The empty border that readers need around the code, in modules.
    constexpr int margin = 4;
    QString path;
    // The lowest bit of a module's byte says whether it is dark; each dark one becomes a square of
    // side 1.
    for (int y = 0; y < code->width; ++y)
        for (int x = 0; x < code->width; ++x)
            if (code->data[y * code->width + x] & 1)
                path += u"M%1 %2h1v1h-1z"_s.arg(x + margin).arg(y + margin);
    // A code 25 modules wide gets a view of 33 by 33.
    return u"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 %1 %1\" shape-rendering=\"crispEdges\">"
           "<path fill=\"#fff\" d=\"M0 0h%1v%1H0z\"/><path d=\"%2\"/></svg>"_s.arg(code->width + 2 * margin)
               .arg(path);
}

} // namespace server
