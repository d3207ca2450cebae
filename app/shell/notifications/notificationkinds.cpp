/*
 * Turns a notification's type and payload into an icon, a colour and a text in the person's
 * language. The texts stored with the notification are the fallback: NotificationWording::of
 * replaces them where it knows the type and finds the payload fields that its sentence needs. The
 * types are plain strings, repeated in the style table, in the wording and in
 * NotificationInbox::act, so a new one has to be considered in all three. Dates go through
 * shortDate.
 */
#include "notificationkinds.h"

#include "applocalecontroller.h"
#include "dates.h"
#include "fields.h"
#include "numbers.h"

#include <QLocale>

NotificationStyle notificationStyle(const QString &kind)
{
    static constexpr char amber[] = "#E8B85E", blue[] = "#5B8DEE", green[] = "#4CAF50", red[] = "#E57373", orange[] = "#E8A13A",
                          grey[] = "#9E9E9E";
    static const QHash<QString, NotificationStyle> styles = {
        {"membership_invitation", {"building-2", amber}},
        {"contact_invitation", {"graduation-cap", amber}},
        {"membership_request_received", {"user-plus", blue}},
        {"membership_request_approved", {"check-circle-2", green}},
        {"membership_request_rejected", {"x-circle", red}},
        {"access_expiring", {"clock", amber}},
        {"access_extension_request", {"calendar", blue}},
        {"access_extension_decided", {"calendar", green}},
        {"support_ticket_new", {"help-circle", orange}},
        {"support_ticket_message", {"help-circle", orange}},
        {"support_ticket_reply", {"help-circle", blue}},
        {"support_ticket_closed", {"help-circle", blue}},
        {"forum_question", {"message-circle", blue}},
        {"forum_message", {"message-circle", blue}},
        {"forum_reply", {"messages-square", green}},
        {"order_paid", {"check-circle-2", green}},
        {"withdrawal_requested", {"undo-2", orange}},
        {"withdrawal_resolved", {"undo-2", orange}},
        {"order_cancelled", {"receipt", red}},
        {"order_expired", {"receipt", red}},
        {"order_payment_reported", {"banknote", orange}},
        {"order_sale", {"shopping-bag", green}},
        {"assignment_submitted", {"clipboard-list", blue}},
        {"assignment_not_accepted", {"clipboard-list", red}},
        {"assignment_graded", {"clipboard-check", blue}},
        {"access_expired", {"clock", red}},
        {"access_restored", {"unlock", green}},
        {"certificate_issued", {"award", green}},
        {"draft_approved", {"check-circle-2", green}},
        {"draft_rejected", {"x-circle", red}},
        {"video_unavailable", {"video-off", red}},
        {"video_delivery_threshold", {"alert-triangle", orange}},
    };
    // A type without a row still gets a grey bell, so it can be listed before it has a style of
    // its own.
    return styles.value(kind, {"bell", grey});
}

/// Day, month and whole year, in the order of the person's language.
static QString shortDate(const QDateTime &time)
{
    const QLocale locale = localeOf(shared<AppLocaleController>().language());
    // Qt's short format has a two-digit year in many languages. There d/M/yy becomes d/M/yyyy; a
    // format that has yyyy already must be left alone, since replacing each yy in it would double
    // the year to eight letters.
    QString format = locale.dateFormat(QLocale::ShortFormat);
    if (!format.contains("yyyy"))
        format.replace("yy", "yyyy");
    // Converted before the date is taken, as the day can differ: 01:00 UTC on the 5th is still the
    // 4th at three hours behind.
    return locale.toString(time.toLocalTime().date(), format);
}

// Tries the types in turn and returns at the first sentence whose fields are there. A block that
// finds its type but no fitting case falls through, and ends at the stored texts.
NotificationTexts NotificationWording::of(const Notification &notification)
{
    const QJsonObject &payload = notification.payload;
    // Trimmed, so a field of blanks alone counts as missing in the tests below.
    const auto text = [&payload](const char *key) { return textOf(payload[QLatin1String(key)]).trimmed(); };
    // Holds just for a JSON true; the string "true", the number 1 and a missing key all give
    // false.
    const auto isTrue = [&payload](const char *key) { return payload[QLatin1String(key)] == QJsonValue(true); };

    const NotificationTexts stored{notification.title, notification.body};
    const QString &kind = notification.type;
    const QString product = text("product_name");
    const QString institution = text("organization_name");
    const QString course = text("course_name");
    const QString endsAt = text("ends_at");

    if (kind == "order_paid" && !product.isEmpty()) {
        // Comes before the start date is looked at, because an extension concerns access that the
        // person already has.
        if (isTrue("extension"))
            return {tr("Extendiste tu acceso"), tr("Tu acceso a %1 se extendió.").arg(product)};
        const QDateTime start = parseTimestamp(text("starts_at"));
        // Compared with the moment of the notification, not with now, so the text stays the same
        // whenever it is read. Created on the 3rd for a start on the 10th, it still speaks of a
        // reservation on the 12th.
        const bool opensLater = start > notification.createdAt;
        const QString opening = opensLater ? tr("%1 se abre el %2.").arg(product, shortDate(start)) : QString();
        // A gift has to name its giver, so without an institution the stored texts are used. With
        // no later opening the joined sentence would end in a space, which trimmed() removes.
        if (text("payment_method") == "courtesy")
            return institution.isEmpty()
                ? stored
                : NotificationTexts{tr("Recibiste un regalo"),
                      (tr("%1 te dio acceso a %2.").arg(institution, product) + ' ' + opening).trimmed()};
        if (opensLater)
            return {tr("Tu reserva está confirmada"), opening};
        return {tr("Tu compra está confirmada"), tr("Ya podés empezar %1.").arg(product)};
    }
    // Both names go into a single call of arg, which fills the places in one pass. Chained calls
    // would also replace a %2 that happened to stand in the first name.
    if (kind == "order_cancelled" && !product.isEmpty() && !institution.isEmpty())
        return {tr("Se canceló tu orden"), tr("%1 canceló tu orden de %2.").arg(institution, product)};
    if (kind == "order_expired" && !product.isEmpty())
        return {tr("Tu orden venció"), tr("Venció el plazo para pagar %1.").arg(product)};

    if (!course.isEmpty() && (kind == "assignment_not_accepted" || kind == "assignment_graded")) {
        const QString title = text("assignment_title");
        const QString assignment = title.isEmpty() ? tr("Trabajo práctico") : title;
        const QString status = text("status");
        bool isNumber = false;
        const double points = text("grade").toDouble(&isNumber);
        const QString grade = isNumber ? typedNumber(points) : text("grade");
        // Decided by the type alone; the status matters just for graded work.
        if (kind == "assignment_not_accepted")
            return {tr("No se aceptó tu entrega"),
                (text("detail").isEmpty() ? tr("%1, de %2: volvé a entregarlo.")
                                          : tr("%1, de %2: mirá el detalle y volvé a entregarlo."))
                    .arg(assignment, course)};
        // A status other than these three returns nothing here, and the stored texts are used in
        // the end.
        if (status == "approved")
            return {tr("Aprobaste un trabajo"),
                grade.isEmpty() ? tr("%1, de %2.").arg(assignment, course)
                                : tr("%1, de %2. Nota: %3.").arg(assignment, course, grade)};
        if (status == "needs_correction")
            return {tr("Tenés un trabajo para corregir"), tr("%1, de %2, tiene observaciones.").arg(assignment, course)};
        if (status == "failed")
            return {tr("No aprobaste un trabajo"), tr("%1, de %2.").arg(assignment, course)};
    }

    if (!product.isEmpty() && !endsAt.isEmpty()) {
        // The end is the first moment without access, so the day shown is that of the moment
        // before. An end at local midnight, as the 11th begins, reads as the 10th.
        const QString date = shortDate(lastMomentBefore(parseTimestamp(endsAt)));
        if (kind == "access_expiring")
            return {tr("Tu acceso está por vencer"),
                (isTrue("can_extend") ? tr("Tenés acceso a %1 hasta el %2. Podés extenderlo.")
                                      : tr("Tenés acceso a %1 hasta el %2."))
                    .arg(product, date)};
        if (kind == "access_expired")
            return {tr("Tu acceso venció"), tr("Tu acceso a %1 terminó el %2.").arg(product, date)};
        // An approval without an end date gets no sentence from here, and the refusal below
        // excludes it, so it keeps its stored texts.
        if (kind == "access_extension_decided" && isTrue("approved"))
            return {tr("Aprobaron tu extensión"), tr("Tenés acceso a %1 hasta el %2.").arg(product, date)};
    }
    // Outside the block above because a refusal needs no date. A missing approved counts as a
    // refusal, since isTrue is false for it.
    if (kind == "access_extension_decided" && !product.isEmpty() && !isTrue("approved")) {
        const QString note = text("note");
        return {tr("No aprobaron tu extensión"),
            note.isEmpty() ? tr("Tu acceso a %1 no se extendió.").arg(product)
                           : tr("Tu acceso a %1 no se extendió: %2").arg(product, note)};
    }
    // Needs no payload field: without an institution the sentence speaks of the courses in
    // general.
    if (kind == "access_restored")
        return {tr("Recuperaste tu acceso"),
            institution.isEmpty() ? tr("Ya podés volver a entrar a tus cursos.")
                                  : tr("Ya podés volver a entrar a los cursos de %1.").arg(institution)};
    if (kind == "certificate_issued" && !text("certificate_title").isEmpty())
        return {tr("Tenés un certificado nuevo"), tr("Ya está listo el de %1.").arg(text("certificate_title"))};

    const QString ticket = text("ticket_ref");
    // Just the title is replaced, to carry the ticket's number; the stored body stays.
    if (kind == "support_ticket_reply" && !ticket.isEmpty())
        return {tr("Respondieron tu ticket n.º %1").arg(ticket), stored.body};
    if (kind == "support_ticket_closed" && !ticket.isEmpty())
        return {tr("Se cerró tu ticket n.º %1").arg(ticket), stored.body};

    if (!course.isEmpty()) {
        bool isNumber = false;
        // A count that is missing or not a whole number becomes 1, which gives the singular title.
        // "3" gives the plural with 3 in it, while "0" stays 0 and also takes the singular, as it
        // is below 2.
        const int number = text("count").toInt(&isNumber);
        const int count = isNumber ? number : 1;
        if (kind == "forum_question")
            return {tr("Consulta nueva en %1").arg(course), stored.body};
        if (kind == "forum_message")
            return {count < 2 ? tr("Mensaje nuevo en %1").arg(course)
                              : tr("%1 mensajes nuevos en %2").arg(QString::number(count), course),
                stored.body};
        if (kind == "forum_reply")
            return {count < 2 ? tr("Te respondieron en %1").arg(course)
                              : tr("%1 respuestas nuevas en %2").arg(QString::number(count), course),
                stored.body};
    }
    if (kind == "contact_invitation")
        return {tr("Te invitaron a una institución"),
            institution.isEmpty() ? tr("Una institución quiere sumarte como alumno.")
                                  : tr("%1 quiere sumarte como alumno.").arg(institution)};
    // Reached by types that have no wording above, such as order_sale, and by known ones whose
    // payload lacks a needed field.
    return stored;
}
