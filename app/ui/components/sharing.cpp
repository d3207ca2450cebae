/*
 * Builds links that carry a ready message and opens them in the mail program or WhatsApp, with an
 * error shown when that fails.
 */
#include "sharing.h"

#include "config.h"
#include "outside.h"
#include "snackbars.h"

static QString encoded(const QString &text)
{
    // Unencoded, an & in a product's name would begin a new field of the address; encoded it is
    // %26.
    return QString::fromLatin1(QUrl::toPercentEncoding(text));
}

QUrl buildShareEmailUrl(const QString &link, const QString &productName)
{
    const QString body = Sharing::tr("Hola, te comparto \"%1\" en Tavello.").arg(productName) + "\n\n" + link;
    // The blank line before the link goes through the encoding too, as %0A%0A.
    return QUrl("mailto:?subject=" + encoded(productName) + "&body=" + encoded(body));
}

QUrl buildWhatsAppShareUrl(const QString &link, const QString &productName)
{
    const QString text = Sharing::tr("Te comparto \"%1\" en Tavello:").arg(productName) + ' ' + link;
    return QUrl(config().messagingUrl + "/?text=" + encoded(text));
}

void Sharing::copy(const QString &link)
{
    outside().copyText(link);
}

static void openWhatsApp(const QUrl &url)
{
    if (!outside().openWebPage(url))
        snackBars().show(Sharing::tr("No se pudo abrir WhatsApp"), SnackBars::Error);
}

void Sharing::sendByWhatsApp(const QString &link, const QString &productName)
{
    openWhatsApp(buildWhatsAppShareUrl(link, productName));
}

void Sharing::openChat(const QString &phone)
{
    QString digits = phone;
    // Only the digits go into the address: +1 (23) 4-5 becomes 12345.
    digits.removeIf([](QChar letter) { return !letter.isDigit(); });
    openWhatsApp(config().messagingUrl + '/' + digits);
}

void Sharing::sendByEmail(const QString &link, const QString &productName)
{
    if (!outside().openMail(buildShareEmailUrl(link, productName)))
        snackBars().show(tr("No se pudo abrir el programa de correo"), SnackBars::Error);
}

#include "moc_sharing.cpp"
