/*
 * Draws a one-page PDF receipt for an order. makeReceipt() looks up the institution's and the
 * buyer's names and passes them to buildReceipt(), which does the drawing and asks the backend for
 * nothing. The page is laid out from top to bottom with y as the running position, so the order of
 * the drawing calls is the order on paper; only the closing note is placed from the bottom.
 */
#include "receipt.h"

#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "money.h"
#include "pdfpages.h"

using Lines = QList<std::pair<QString, QString>>;

static QString dayAndTime(const QDateTime &time)
{
    return time.isValid() ? formatLocalDateTime(time) : QString("-");
}

static QString productText(const Order &order)
{
    // A kind other than program and bundle is printed as a course.
    const QString kind = order.productKind == "program" ? "Programa" : order.productKind == "bundle" ? "Bundle" : "Curso";
    return order.isExtension() ? kind + " · Extensión de acceso" : kind;
}

QByteArray buildReceipt(const Order &order, const ReceiptNames &names)
{
    // A status that isn't listed here is printed as it is, and so is a payment method without a
    // Spanish text.
    static const QHash<QString, QString> statuses{{"paid", "Pagada"}, {"payment_reported", "Pago reportado"},
        {"pending", "Pendiente de pago"}, {"expired", "Vencida"}, {"cancelled", "Cancelada"}};
    const char *method = spanishMethodText(order.paymentMethod);

    PdfPages pages({.title = "Comprobante de compra", .margins = QMarginsF(40, 40, 40, 40)});
    const qreal width = pages.room().width();
    const PdfLetters muted{.size = 10, .color = PdfPages::grey}, smallPrint{.size = 8, .color = PdfPages::grey};

    pages.drawText({0, 0}, width, "Tavello", {14, true}, Qt::AlignRight);
    qreal y = pages.drawText({0, 0}, width, "Comprobante de compra", {18, true}) + 4;
    y += pages.drawText({0, y}, width, "Orden " + order.shortId(), muted);

    // Moves y on by what it has drawn, so each section starts below the last.
    const auto section = [&](const QString &title, const Lines &lines) {
        y += 18;
        y += pages.drawText({0, y}, width, title, {11, true}) + 4;
        pages.painter().fillRect(QRectF(0, y, width, 0.6), PdfPages::lineGrey);
        y += 4.6;
        for (const auto &[label, value] : lines) {
            const qreal labelHeight = pages.drawText({0, y + 5}, 150, label, muted);
            // The taller of label and value sets the row's height, so a long value that wraps
            // doesn't run into the next row. With a label 12 high and a value 24 high, y moves on
            // by 24 + 10 = 34.
            y += std::max(labelHeight, pages.drawText({150, y + 5}, width - 150, value.isEmpty() ? "-" : value)) + 10;
        }
    };
    Lines operation{{"Número de orden", order.id}, {"Estado", statuses.value(order.status, order.status)},
        {"Fecha de la orden", dayAndTime(order.createdAt)}, {"Pago confirmado", dayAndTime(order.confirmedAt)},
        {"Medio de pago", method ? QString(method) : order.paymentMethod}};
    if (!order.paymentReference.isEmpty())
        operation.append({"Referencia del pago", order.paymentReference});
    const QString kind = productText(order);
    section("Operación", operation);
    section("Detalle", {{kind, order.productName.isEmpty() ? kind : order.productName}, {"Institución", names.institution}});
    section("Alumno", {{"Nombre", names.buyer}, {"Email", names.buyerEmail}});

    y += 18;
    // The amount is drawn before its frame because its height decides the frame's: 12 above and 12
    // below, so 17 high gives a frame of 41.
    const qreal total = pages.drawText(
        {12, y + 12}, width - 24, formatMoneyAmount(order.currency, order.amount, true), {14, true}, Qt::AlignRight);
    pages.drawText({12, y + 14}, width - 24, "Total", {.bold = true});
    pages.painter().setPen(PdfPages::lineGrey);
    pages.painter().drawRoundedRect(QRectF(0, y, width, total + 24), 6, 6);

    // Leaves the running position for a fixed place 36 above the bottom: in a room 700 high the
    // note starts at 664, however long the sections are.
    y = pages.room().height() - 36;
    y +=
        pages.drawText({0, y}, width,
            "Este comprobante deja constancia de la operación registrada en Tavello. No es una factura: si corresponde, la factura "
            "la emite la institución que dicta el curso.",
            smallPrint) +
        4;
    pages.drawText({0, y}, width, "Emitido el " + formatLocalDateTime(Clock::now()), smallPrint);
    return pages.finish();
}

static Task<QString> findName(QString table, QString column, QString id, QString what)
{
    try {
        const auto row = co_await backend().from(table).select(column).eq("id", id).maybeRow();
        co_return row ? textOf(row->value(column)) : QString();
    } catch (const std::exception &error) {
        // A failed lookup is only logged. The empty name is then printed as "-", and the receipt
        // is still made.
        debugLog("RECEIPT", what + ": " + error.what());
    }
    co_return QString();
}

Task<QByteArray> makeReceipt(Order order)
{
    // The session and the user id are both read before the first wait, so the email and the name
    // belong to the same person even if the sign-in changes meanwhile.
    const std::optional<Session> session = backend().auth().session();
    auto institution = findName("organizations", "name", order.institutionId, "organización");
    auto buyer = findName("profiles", "full_name", backend().currentUserId(), "perfil");
    const ReceiptNames names{co_await std::move(institution), co_await std::move(buyer), session ? session->email : QString()};
    co_return buildReceipt(order, names);
}
