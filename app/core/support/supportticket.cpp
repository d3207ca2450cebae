/*
 * Fetches support tickets, threads, contacts and channels from the backend as values, and sends
 * there what people write. Each reading function calls a procedure and hands the answer to a
 * parser that fills one of the header's types. The writing functions all go through write(), which
 * looks for a refusal before the caller gets the answer. Nothing is remembered between calls, so
 * after a reply or a closing the caller has to load again to see the result.
 */
#include "supportticket.h"

#include "allrows.h"
#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "legalconsent.h"
#include "names.h"
#include "refusedanswer.h"

// QT_TRANSLATE_NOOP only marks the texts for the translation tools and leaves them as they are,
// since this table is built before a translator can be installed. The limits in the texts are
// words only: no function here measures a subject or a body, so a limit that changes at the
// backend has to be changed here too.
static const RefusalTexts refusals{"Support",
    {
        {"not_student", QT_TRANSLATE_NOOP("Support", "No tenés inscripciones en esta institución.")},
        {"invalid_subject", QT_TRANSLATE_NOOP("Support", "El asunto debe tener entre 3 y 120 caracteres.")},
        {"invalid_body", QT_TRANSLATE_NOOP("Support", "Escribí un mensaje (hasta 4000 caracteres).")},
        {"too_many_open",
            QT_TRANSLATE_NOOP("Support", "Tenés 5 tickets abiertos con esta institución. Cerrá alguno o esperá la respuesta.")},
        {"closed", QT_TRANSLATE_NOOP("Support", "El ticket está cerrado. Si necesitás algo más, abrí uno nuevo.")},
        {"rate_limited", QT_TRANSLATE_NOOP("Support", "Demasiados mensajes seguidos. Probá más tarde.")},
        {"not_authorized", QT_TRANSLATE_NOOP("Support", "No tenés permiso para esta acción.")},
        {"mfa_required", QT_TRANSLATE_NOOP("Support", "Necesitás verificar tu identidad (2FA) para responder.")},
        {"invalid_email", QT_TRANSLATE_NOOP("Support", "El email no es válido.")},
        {"invalid_whatsapp",
            QT_TRANSLATE_NOOP("Support", "El WhatsApp debe tener entre 8 y 15 dígitos, con código de país (ej. 5493624123456).")},
        {"too_long", QT_TRANSLATE_NOOP("Support", "La dirección admite 200 caracteres y el horario 120.")},
        {"out_of_term", QT_TRANSLATE_NOOP("Support", "Ya pasaron los 14 días para arrepentirte de esta compra.")},
        {"not_applicable", QT_TRANSLATE_NOOP("Support", "Esta compra no admite arrepentimiento.")},
    },
    QT_TRANSLATE_NOOP("Support", "No se pudo completar la operación.")};

// A list and not a hash, because supportCategories() gives out the codes in this order.
static const QList<std::pair<QString, const char *>> categories{
    {"consulta", QT_TRANSLATE_NOOP("Support", "Consulta")},
    {"reclamo", QT_TRANSLATE_NOOP("Support", "Reclamo")},
    {"pagos", QT_TRANSLATE_NOOP("Support", "Pagos")},
    {"tecnico", QT_TRANSLATE_NOOP("Support", "Problema técnico")},
    {"certificado", QT_TRANSLATE_NOOP("Support", "Certificado")},
    {"otro", QT_TRANSLATE_NOOP("Support", "Otro")},
    {"arrepentimiento", QT_TRANSLATE_NOOP("Support", "Arrepentimiento de una compra")},
};

QStringList supportCategories()
{
    QStringList codes;
    for (const auto &category : categories)
        codes.append(category.first);
    return codes;
}

QString supportCategoryText(const QString &category)
{
    for (const auto &[code, text] : categories) {
        if (code == category)
            return QCoreApplication::translate("Support", text);
    }
    // A code that the table doesn't have is shown as it is, so a category that is new at the
    // backend still has a label.
    return category;
}

QString SupportTicket::categoryText() const
{
    return supportCategoryText(category);
}

// Only the two ids go through required(). The other fields have fallbacks: a missing or null
// status becomes "open", so such a ticket doesn't count as closed, a missing category becomes
// "consulta", and a missing ref gives the number 0.
SupportTicket parseSupportTicket(const QJsonObject &row)
{
    return {.id = required(row, "id"),
        .number = int(row["ref"].toDouble()),
        .institutionId = required(row, "organization_id"),
        .institutionName = shownName(textOf(row["organization_name"])),
        .studentName = shownName(textOf(row["student_name"])),
        .studentEmail = textOf(row["student_email"]),
        .category = row["category"].toString("consulta"),
        .subject = textOf(row["subject"]),
        .status = row["status"].toString("open"),
        .studentUnread = row["student_unread"].toBool(),
        .staffUnread = row["staff_unread"].toBool(),
        .lastMessageAt = parseTimestampOrNow(row["last_message_at"]),
        .createdAt = parseTimestampOrNow(row["created_at"])};
}

// Takes its parameters by value: the callers return the task without awaiting it, so a reference
// to their temporaries would dangle by the time the coroutine resumes.
static Task<QList<SupportTicket>> loadTickets(QString procedure, QJsonObject parameters)
{
    co_return parseRows(co_await allRows(Pages(procedure, parameters)), parseSupportTicket);
}

Task<QList<SupportTicket>> loadMySupportTickets()
{
    return loadTickets("my_support_tickets", {});
}

Task<QList<SupportTicket>> loadInstitutionTickets(QString institutionId, QString status)
{
    // No filter is sent as a JSON null, which is something else than an empty text.
    return loadTickets("org_support_tickets", {{"p_org", institutionId}, {"p_status", status.isEmpty() ? QJsonValue() : status}});
}

Task<SupportChannels> loadSupportChannels(QString institutionId)
{
    // Null before anything was saved. Anything else that is no object wasn't read, and must not be saved over.
    const QJsonValue stored = co_await backend().call("get_org_support", {{"p_org", institutionId}});
    const QJsonObject answer = stored.isNull() ? QJsonObject() : requireObject(stored);
    co_return {.email = textOf(answer["email"]),
        .whatsapp = textOf(answer["whatsapp"]),
        .address = textOf(answer["address"]),
        .hours = textOf(answer["hours"])};
}

static SupportContact parseSupportContact(const QJsonObject &row)
{
    // Doesn't set takesTickets and takesWithdrawals, which therefore keep their defaults, true and
    // false.
    return {.institutionId = required(row, "organization_id"),
        .name = textOf(row["name"]),
        .lightLogoUrl = textOf(row["logo_light_url"]),
        .darkLogoUrl = textOf(row["logo_dark_url"]),
        .email = textOf(row["email"]),
        .whatsapp = textOf(row["whatsapp"]),
        .address = textOf(row["address"]),
        .hours = textOf(row["hours"]),
        .openTickets = int(row["open_tickets"].toDouble())};
}

Task<QList<SupportContact>> loadMySupportContacts()
{
    const QJsonValue answer = co_await backend().call("my_support_contacts");
    // The answer is the bare list. It is wrapped in an object because parseEach() finds its list
    // by name, so both names here have to be the same.
    co_return parseEach({{"contacts", answer}}, "contacts", parseSupportContact);
}

Task<SupportThread> loadSupportThread(QString ticketId)
{
    const QJsonObject answer = requireObject(co_await backend().call("support_ticket_thread", {{"p_ticket", ticketId}}));
    // Only the exact word "staff" makes the viewer staff; a missing or different value gives the
    // student's view.
    SupportThread thread{.isStaff = answer["viewer"] == "staff", .ticket = parseSupportTicket(requireObject(answer["ticket"]))};
    // Messages stay in the order of the answer; nothing sorts them here, so the backend has to
    // send the oldest first. Entries that are no objects are skipped, and without an array the
    // thread has no messages.
    for (const QJsonValue &row : answer["messages"].toArray()) {
        if (!row.isObject())
            continue;
        thread.messages.append({.id = required(row.toObject(), "id"),
            .isMine = row["mine"].toBool(),
            .isFromStaff = row["side"] == "staff",
            .authorName = textOf(row["author_name"]),
            .body = textOf(row["body"]),
            .createdAt = parseTimestampOrNow(row["created_at"])});
    }
    co_return std::move(thread);
}

/// Every write answers with ok, or with the code of its refusal.
static Task<QJsonObject> write(QString procedure, QJsonObject parameters)
{
    // An answer that is no object becomes an empty one here, and goes through the same check as
    // the others.
    const QJsonObject answer = (co_await backend().call(procedure, parameters)).toObject();
    refusals.check(answer);
    co_return answer;
}

Task<> replyToTicket(QString ticketId, QString body)
{
    co_await write("reply_support_ticket", {{"p_ticket", ticketId}, {"p_body", body}});
}

Task<> closeTicket(QString ticketId)
{
    co_await write("close_support_ticket", {{"p_ticket", ticketId}});
}

Task<> saveSupportChannels(QString institutionId, SupportChannels channels)
{
    // Sends all four channels, the empty ones too. To change one, the caller has to start from the
    // loaded values: with only a new email filled in, the other three would be sent as empty
    // texts.
    co_await write("save_org_support",
        {{"p_org", institutionId},
            {"p_data",
                QJsonObject{{"email", channels.email}, {"whatsapp", channels.whatsapp}, {"address", channels.address},
                    {"hours", channels.hours}}}});
}

Task<QString> openTicket(QString institutionId, QString category, QString subject, QString body)
{
    const QJsonObject answer = co_await write(
        "open_support_ticket", {{"p_org", institutionId}, {"p_category", category}, {"p_subject", subject}, {"p_body", body}});
    co_return textOf(answer["ticket_id"]);
}

Task<QString> openWithdrawal(QString orderId, QString body)
{
    // The order's id stands in for the institution, the category and the subject, none of which is
    // sent as they are in openTicket().
    const QJsonObject answer =
        co_await write("open_withdrawal_ticket", {{"p_order_id", orderId}, {"p_body", body}, {"p_device", clientDeviceLabel()}});
    co_return textOf(answer["ticket_id"]);
}

#include "moc_supportticket.cpp"
