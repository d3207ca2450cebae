/*
 * Keeps mails as rows in the mails table in place of delivering them, and lists them, newest
 * first, as a page or as JSON. C++ code calls send() directly, while SQL reaches it through
 * send_mail, which the constructor registers.
 */
#include "mails.h"

using namespace Qt::StringLiterals;

namespace server {

Mails::Mails(Database &database) : m_database(database)
{
    database.addFunction("send_mail", [this](const Database::Values &values) -> QJsonValue {
        // Missing arguments read as empty text. The code goes through QVariant so that a number
        // such as 123456 becomes text too; toString() on the JSON value alone would give an empty
        // string.
        send(values.value(0).toString(), values.value(1).toString(), values.value(2).toString(),
            values.value(3).toVariant().toString());
        return {};
    });
}

void Mails::send(const QString &to, const QString &subject, const QString &text, const QString &code)
{
    // An empty code is stored as NULL, which the JSON answer then shows as null.
    m_database.run("INSERT INTO mails (recipient, subject, text, code) VALUES (?, ?, ?, ?)",
        {to, subject, text, code.isEmpty() ? QJsonValue() : QJsonValue(code)});
}

HttpResponse Mails::answer(const HttpRequest &request)
{
    QJsonArray mails;
    auto rows = m_database.prepare("SELECT recipient, subject, text, code, sent_at FROM mails ORDER BY id DESC");
    while (rows.step())
        mails.append(QJsonObject{{"to", rows.value(0)}, {"subject", rows.value(1)}, {"text", rows.value(2)},
            {"code", rows.value(3)}, {"sent_at", rows.value(4)}});
    if (request.path.endsWith(".json"_L1) || request.header("accept").contains("application/json"))
        return HttpResponse::json(mails);

    QString page = u"<!doctype html><html lang=\"es\"><meta charset=\"utf-8\"><title>Correos</title><style>"
                   "body{font:15px sans-serif;max-width:44rem;margin:2rem auto;padding:0 1rem}"
                   "article{border-top:1px solid #ccc;padding:1rem 0}p{white-space:pre-wrap}"
                   "small{color:#666}</style><h1>Correos</h1>"_s;
    if (mails.isEmpty())
        page += u"<p>Todavía no salió ningún correo."_s;
    // The texts are escaped, so markup in a mail shows as text. Passing them to one arg() call
    // fills all places at once, so a `%1` inside a mail stays as it is.
    for (const QJsonValue &mail : mails)
        page += u"<article><small>%1 · %2</small><h2>%3</h2><p>%4</p></article>"_s.arg(
            mail["sent_at"].toString().left(19).replace(u'T', u' '), mail["to"].toString().toHtmlEscaped(),
            mail["subject"].toString().toHtmlEscaped(), mail["text"].toString().toHtmlEscaped());
    return HttpResponse::page(page.toUtf8());
}

} // namespace server
