/*
 * Turns a row of the orders table into an Order and words it for people: what was bought, how it
 * is paid and on which days. parseOrder() fills the fields once; the other methods work out their
 * answer from them at each call, so their texts follow the language of the moment and isOverdue()
 * follows the service's clock. The literals here are only marked for translation, and looked up
 * when a text is asked for.
 */
#include "order.h"

#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "money.h"
#include "names.h"
#include "storeproduct.h"

#include <QCoreApplication>

QString Order::kindText() const
{
    // A kind that is neither program nor bundle, an empty one included, is called a course.
    const char *kind = productKind == "program" ? QT_TRANSLATE_NOOP("Order", "Programa")
        : productKind == "bundle"               ? QT_TRANSLATE_NOOP("Order", "Bundle")
                                                : QT_TRANSLATE_NOOP("Order", "Curso");
    const QString text = QCoreApplication::translate("Order", kind);
    return isExtension() ? QCoreApplication::translate("Order", "%1 · Extensión de acceso").arg(text) : text;
}

QString Order::amountText() const
{
    return formatMoneyAmount(currency, amount);
}

QString Order::periodText() const
{
    const QString period = accessPeriodText(accessUnit, accessValue);
    // An empty period stays empty, or more time would show a lone "+ ".
    return isExtension() && !period.isEmpty() ? "+ " + period : period;
}

// The last two count although the provider hasn't decided yet, which keeps isUnpaid() false and
// isInProcess() true for a pending order that has them.
const QStringList paidOnlineStates{"approved", "authorized", "in_process"};

bool Order::isPaidOnline() const
{
    return paidOnlineStates.contains(gatewayStatus);
}

/// How far an online payment is that hasn't arrived; empty for any other.
static QString progressText(const QString &gatewayStatus)
{
    // "approved" needs its empty entry: a status without one is shown in the provider's own word.
    // So an unknown "on_hold" becomes "on hold", while an empty status stays empty.
    static const QHash<QString, const char *> texts{
        {"approved", ""},
        {"pending", QT_TRANSLATE_NOOP("Order", "sin pagar")},
        {"authorized", QT_TRANSLATE_NOOP("Order", "en proceso")},
        {"in_process", QT_TRANSLATE_NOOP("Order", "en proceso")},
        {"in_mediation", QT_TRANSLATE_NOOP("Order", "en disputa")},
        {"rejected", QT_TRANSLATE_NOOP("Order", "rechazado")},
        {"cancelled", QT_TRANSLATE_NOOP("Order", "cancelado")},
        {"refunded", QT_TRANSLATE_NOOP("Order", "devuelto")},
        {"charged_back", QT_TRANSLATE_NOOP("Order", "contracargo")},
    };
    const char *text = texts.value(gatewayStatus);
    return text ? QCoreApplication::translate("Order", text) : QString(gatewayStatus).replace('_', ' ');
}

const char *spanishMethodText(const QString &method)
{
    // "Mercado Pago" isn't marked for translation, being a name. The others are returned in
    // Spanish too, and methodText() translates them.
    static const QHash<QString, const char *> texts{
        {"bank_transfer", QT_TRANSLATE_NOOP("Order", "Transferencia bancaria")},
        {"in_person", QT_TRANSLATE_NOOP("Order", "Pago en mostrador")},
        {"mercadopago", "Mercado Pago"},
        {"stripe", QT_TRANSLATE_NOOP("Order", "Tarjeta")},
        {"courtesy", QT_TRANSLATE_NOOP("Order", "Cortesía")},
        {"manual", QT_TRANSLATE_NOOP("Order", "Manual")},
    };
    return texts.value(method);
}

QString Order::methodText() const
{
    const char *text = spanishMethodText(paymentMethod);
    const QString method = text ? QCoreApplication::translate("Order", text) : paymentMethod;
    // A gateway status is told for Mercado Pago alone: a rejected one reads "Mercado Pago ·
    // rechazado", a rejected card payment by stripe just "Tarjeta".
    const QString progress = paymentMethod == "mercadopago" ? progressText(gatewayStatus) : QString();
    return progress.isEmpty() ? method : method + " · " + progress;
}

QString Order::createdDay() const
{
    return formatLocalDate(createdAt);
}

QString Order::paidDay() const
{
    return formatLocalDate(confirmedAt.isValid() ? confirmedAt : createdAt);
}

bool Order::isOverdue() const
{
    // An order without an end is never overdue, nor is one whose payment has been reported.
    // Validity is asked first because Qt sorts an invalid time before the valid ones.
    return status == "pending" && expiresAt.isValid() && expiresAt < Clock::ofService();
}

QString Order::expiresText() const
{
    return expiresAt.isValid() ? formatLocalDateTime(expiresAt) : QString();
}

QString Order::expiresDay() const
{
    return expiresAt.isValid() ? formatLocalDate(expiresAt) : QString();
}

Order parseOrder(const QJsonObject &row)
{
    // C++ wants these in the order in which Order declares them. The product's fields are left out
    // and stay empty, which the loop below relies on.
    Order order{.id = required(row, "id"),
        .institutionId = required(row, "organization_id"),
        .extensionId = textOf(row["extension_id"]),
        .accessValue = row["access_value"].toInt(),
        .accessUnit = textOf(row["access_unit"]),
        .status = typed(row, "status", "pending").toString(),
        .amount = typed(row, "amount", 0).toDouble(),
        .currency = typed(row, "currency", "USD").toString(),
        .paymentMethod = typed(row, "payment_method", "bank_transfer").toString(),
        .paymentReference = textOf(row["payment_reference"]),
        .gatewayStatus = textOf(row["gateway_status"]),
        .gatewayIssue = textOf(row["gateway_issue"]),
        .createdAt = parseTimestamp(row["created_at"]),
        .expiresAt = parseTimestamp(row["expires_at"]),
        .confirmedAt = parseTimestamp(row["confirmed_at"]),
        .studentId = textOf(row["user_id"]),
        .studentName = shownName(textOf(row["student"]["full_name"])),
        .studentEmail = textOf(row["student"]["email"])};
    // The first kind with an id wins. With only bundle_id set, "program" is tried and replaced by
    // "bundle", and "course" then changes nothing. Without any id the kind ends as "course".
    for (const char *kind : {"program", "bundle", "course"}) {
        const QJsonValue product = row[kind + QLatin1String("s")];
        if (order.productId.isEmpty()) {
            order.productKind = kind;
            order.productId = textOf(row[kind + QLatin1String("_id")]);
        }
        // Name and icon are looked for apart from the id, so each comes from the first product in
        // the row that has one.
        if (order.productName.isEmpty())
            order.productName = textOf(product["name"]);
        if (order.productIconUrl.isEmpty())
            order.productIconUrl = textOf(product["icon_url"]);
    }
    return order;
}

#include "moc_order.cpp"
