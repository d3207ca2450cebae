/*
 * Runs an institution's list of tickets and the form for its contact channels. The list is read by
 * status, and again when a notification about a ticket arrives. The form merges what is read with
 * what is typed through m_row, and save() leads to write(), which reads once more before it sends.
 * Both take the current institution's id once, when they are constructed.
 */
#include "institutionsupport.h"

#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "once.h"

#include <QRegularExpression>

InstitutionSupportState::InstitutionSupportState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    connect(&shared<NotificationsStore>(), &NotificationsStore::arrived, this, [this](const Notification &notification) {
        // Other notifications can't change the list, so they cause no read.
        if (notification.payload.contains("ticket_id"))
            reload();
    });
    reload();
}

void InstitutionSupportState::setStatus(const QString &status)
{
    m_status = status;
    m_reading.forget();
    // Emptied at once, so that tickets of the former status don't stand under the new one while it
    // is read.
    m_tickets.set({});
    reload();
}

void InstitutionSupportState::reload()
{
    if (m_institutionId.isEmpty())
        return;
    read(m_reading, loadInstitutionTickets(m_institutionId, m_status),
        [this](const QList<SupportTicket> &tickets) { m_tickets.set(tickets); });
}

SupportChannelsState::SupportChannelsState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    reload();
}

/// Links to a chat take only digits.
static QString withoutSigns(QString number)
{
    // The hyphen stands last in the brackets to mean itself. "+12 (3) 45-67" becomes "1234567",
    // while signs not named here, such as a dot, stay.
    static const QRegularExpression signs("[\\s+()-]");
    return number.remove(signs);
}

QJsonObject SupportChannelsState::valuesOf(const SupportChannels &channels)
{
    // The number loses its signs on both sides of a comparison, so one that differs only in
    // spacing isn't a change.
    return {{"email", channels.email}, {"whatsapp", withoutSigns(channels.whatsapp)}, {"address", channels.address},
        {"hours", channels.hours}};
}

void SupportChannelsState::reload()
{
    read(m_reading, loadSupportChannels(m_institutionId), [this](const SupportChannels &now) { show(now); });
}

void SupportChannelsState::show(const SupportChannels &now)
{
    const QJsonObject news = m_row.take(valuesOf(now), valuesOf(typed()));
    // A field that the result leaves out keeps what is typed, which is passed as the default.
    m_email = news.value("email").toString(m_email);
    m_whatsapp = news.value("whatsapp").toString(m_whatsapp);
    m_address = news.value("address").toString(m_address);
    m_hours = news.value("hours").toString(m_hours);
}

SupportChannels SupportChannelsState::typed() const
{
    return {.email = m_email.trimmed(),
        .whatsapp = withoutSigns(m_whatsapp),
        .address = m_address.trimmed(),
        .hours = m_hours.trimmed()};
}

void SupportChannelsState::save()
{
    if (m_reading.loaded) // what wasn't read can't be written over
        act(m_saving, [this] { return write(); });
}

Task<> SupportChannelsState::write()
{
    static const FieldNames names{"SupportChannelsDialog",
        {
            {"email", QT_TRANSLATE_NOOP("SupportChannelsDialog", "Email de soporte")},
            {"whatsapp", QT_TRANSLATE_NOOP("SupportChannelsDialog", "WhatsApp")},
            {"address", QT_TRANSLATE_NOOP("SupportChannelsDialog", "Dirección")},
            {"hours", QT_TRANSLATE_NOOP("SupportChannelsDialog", "Horario de atención (opcional)")},
        }};
    // Read again so that the comparison below is with what the backend holds now, not with what it
    // held when the form opened.
    show(co_await whileShown(loadSupportChannels(m_institutionId)));
    if (!m_row.toSave(valuesOf(typed()), names).isEmpty()) {
        // A copy, because the form can be edited during the waits. isSaved has to compare with
        // what was sent, not with what is typed by then.
        const SupportChannels sent = typed();
        const auto send = [&]() -> Task<> { co_await whileShown(saveSupportChannels(m_institutionId, sent)); };
        const auto isSaved = [&]() -> Task<bool> {
            co_return valuesOf(co_await whileShown(loadSupportChannels(m_institutionId))) == valuesOf(sent);
        };
        co_await once("support channels " + m_institutionId, send, isSaved);
    }
    // Reached also when there was nothing to send, but not when a step above throws.
    Q_EMIT saved();
}

#include "moc_institutionsupport.cpp"
