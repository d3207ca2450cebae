#include "checkouts.h"

#include "secrets.h"

using namespace Qt::StringLiterals;

namespace server {

Checkouts::Checkouts(Database &database, const Files &files) : m_database(database), m_files(files)
{
    database.addFunction("checkout_url",
        [this](const Database::Values &values) -> QJsonValue { return address(values.value(0).toString()); });
}

QString Checkouts::address(const QString &orderId) const
{
    const QString signature = QString::fromLatin1(m_files.sign(u"checkout "_s + orderId));
    return u"%1/checkout?order=%2&key=%3"_s.arg(m_address, orderId, signature);
}

HttpResponse Checkouts::answer(const HttpRequest &request) const
{
    const QString order = request.parameter(u"order"_s);
    const QString link = address(order);
    if (!sameBytes(request.parameter(u"key"_s).toUtf8(), link.section(u"&key="_s, 1).toUtf8()))
        throw Refusal{404, u"not_found"_s, u"Not found"_s};

    const QString decision = request.parameter(u"decision"_s);
    const QString buyer = m_database.value("SELECT user_id FROM orders WHERE id = ?", {order}).toString();
    m_database.setClaims({{"sub", buyer}});
    if (decision == "pay"_L1)
        m_database.run("UPDATE orders SET status = 'paid', payment_method = 'mercadopago', gateway_status = 'approved', "
                       "confirmed_at = now() WHERE id = ? AND status IN ('pending', 'payment_reported')",
            {order});
    else if (decision == "decline"_L1)
        m_database.run("UPDATE orders SET gateway_status = 'rejected' WHERE id = ? AND status = 'pending'", {order});
    m_database.setClaims({});

    const bool isPaid = m_database.value("SELECT status FROM orders WHERE id = ?", {order}) == "paid"_L1;
    const QString amount =
        m_database.value("SELECT currency || ' ' || amount FROM orders WHERE id = ?", {order}).toString();
    const QString said = isPaid            ? u"<h1>Pago aprobado</h1><p>Ya podés volver a Tavello.</p>"_s
        : decision == "decline"_L1 ? u"<h1>Tarjeta rechazada</h1><p>No se hizo ningún cargo.</p>"_s
                                   : u"<h1>%1</h1><p>Pago de prueba: no se cobra nada.</p>"_s.arg(amount.toHtmlEscaped());
    const QString buttons = isPaid
        ? QString()
        : u"<a href=\"%1&amp;decision=pay\">Pagar</a><a href=\"%1&amp;decision=decline\">Rechazar la tarjeta</a>"_s.arg(
              link.toHtmlEscaped());
    return HttpResponse::page(
        (u"<!doctype html><html lang=\"es\"><meta charset=\"utf-8\"><title>Pagar</title><style>"
         "body{font:17px sans-serif;max-width:24rem;margin:15vh auto;text-align:center}"
         "a{display:inline-block;margin:.5rem;padding:.7rem 1.4rem;border:1px solid;border-radius:.5rem;"
         "text-decoration:none;color:#222}a:first-of-type{background:#222;color:#fff}</style>"_s
            + said + buttons)
            .toUtf8());
}

} // namespace server
