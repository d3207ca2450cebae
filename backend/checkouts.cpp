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
    return HttpResponse::question(u"Pagar"_s, said + buttons);
}

} // namespace server
