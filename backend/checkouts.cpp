/*
 * Makes signed links to pages whose content comes from SQL hooks, and answers those links. SQL
 * gets a link through provider_page; answer() builds the same link again from the page and subject
 * it was sent and compares the keys. Then it runs the page's hook under the claims of the user
 * named in the subject and turns the result into HTML. A button leads back to the same link with a
 * decision added, so one hook serves both the first view and the click.
 */
#include "checkouts.h"

#include "schema.h"
#include "secrets.h"

#include <QUrl>

using namespace Qt::StringLiterals;

namespace server {

Checkouts::Checkouts(Database &database, const Files &files, const SqlCalls &hooks)
    : m_database(database), m_files(files), m_hooks(hooks)
{
    // The function reads m_address when it is called, so setAddress() may come after construction
    // but has to come before the first link.
    database.addFunction("provider_page", [this](const Database::Values &values) -> QJsonValue {
        return address(values.value(0).toString(), values.value(1).toString());
    });
}

QString Checkouts::address(const QString &page, const QString &subject) const
{
    // The decision isn't part of the signed text, so a button can add one and keep the key.
    const QString signature = QString::fromLatin1(m_files.sign(u"checkout %1 %2"_s.arg(page, subject)));
    return u"%1/checkout?page=%2&subject=%3&key=%4"_s.arg(
        m_address, page, QString::fromLatin1(QUrl::toPercentEncoding(subject)), signature);
}

HttpResponse Checkouts::answer(const HttpRequest &request) const
{
    const QString page = request.parameter(u"page"_s);
    const QString subject = request.parameter(u"subject"_s);
    const QString link = address(page, subject);
    if (!sameBytes(request.parameter(u"key"_s).toUtf8(), link.section(u"&key="_s, 1).toUtf8()))
        throw Refusal{404, u"not_found"_s, u"Not found"_s};

    // What is done here is done by whoever was sent here.
    const QJsonValue about = parseJson(subject.toUtf8());
    m_database.setClaims({{"sub", about["user"_L1]}});
    const QJsonValue shown =
        m_hooks.call(u"page_"_s + page, {{"subject", about}, {"decision", request.parameter(u"decision"_s)}});
    m_database.setClaims({});

    QString content =
        u"<h1>%1</h1><p>%2</p>"_s.arg(shown["title"_L1].toString().toHtmlEscaped(), shown["text"_L1].toString().toHtmlEscaped());
    const QJsonArray buttons = shown["buttons"_L1].toArray();
    // Each button is a pair: the decision to send, then its label.
    for (const QJsonValue &button : buttons)
        content += u"<a href=\"%1&amp;decision=%2\">%3</a>"_s.arg(
            link.toHtmlEscaped(), button[0].toString(), button[1].toString().toHtmlEscaped());
    return HttpResponse::question(shown["title"_L1].toString().toHtmlEscaped(), content);
}

} // namespace server
