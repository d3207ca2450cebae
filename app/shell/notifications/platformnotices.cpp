/*
 * Keeps the platform's notices in memory and feeds them to panels that each show one scope.
 * PlatformNotices owns the list for every scope and the set of wanted types; toggleRead(),
 * markRead() and setWanted() change them in place and then emit changed(). A
 * NotificationsPanelState listens to that signal and fetches its scope's notices anew through
 * of(), so its rows are copies and a mark has to be made in the shared store to last. Icons and
 * colours come from fixed tables with a fallback.
 */
#include "platformnotices.h"

#include "appearancecontroller.h"
#include "config.h"

static QList<PlatformNotice> samples()
{
    return {
        {"ntf_001", "master", "security_alert", "Ingreso desde un equipo nuevo",
            "Alguien entró a la cuenta de operación desde un equipo que no conocíamos.", "2026-04-10 11:34", false},
        {"ntf_002", "master", "new_institution", "Nueva institución", "Centro Aconcagua se sumó con el plan Inicial.",
            "2026-04-09 09:00", false},
        {"ntf_003", "master", "plan_expiring", "Un plan está por vencer",
            "El plan de Instituto Lapacho se renueva en siete días.", "2026-04-10 08:01", false},
        {"ntf_004", "master", "new_message", "Mensaje nuevo", "Instituto Lapacho consulta por la entrega de video.",
            "2026-04-07 16:24", true},
        {"ntf_005", "master", "new_institution", "Nueva institución", "Escuela Costanera se sumó con el plan Inicial.",
            "2026-04-02 14:10", true},
        {"ntf_006", "inst_001", "new_message", "Mensaje de Tavello", "Respondimos tu consulta sobre la entrega de video.",
            "2026-04-08 10:15", false},
        {"ntf_007", "inst_001", "plan_expiring", "Tu plan está por vencer", "Se renueva en siete días.", "2026-04-10 08:01",
            false},
        {"ntf_008", "inst_002", "plan_expiring", "Tu plan está por vencer", "Se renueva en doce días.", "2026-04-06 09:30",
            false},
    };
}

QList<PlatformNotice> PlatformNotices::of(const QString &scope) const
{
    QList<PlatformNotice> notices;
    std::copy_if(m_notices.begin(), m_notices.end(), std::back_inserter(notices),
        [&scope](const PlatformNotice &notice) { return notice.scope == scope; });
    // Sorting the text sorts by time because createdAt is zero-padded and runs from year to
    // minute: "2026-04-10 08:01" comes before "2026-04-09 09:00". A format such as "9/4/2026"
    // would break this. Notices of the same minute have no fixed order among themselves.
    std::sort(notices.begin(), notices.end(),
        [](const PlatformNotice &one, const PlatformNotice &other) { return one.createdAt > other.createdAt; });
    return notices;
}

void PlatformNotices::toggleRead(const QString &id)
{
    // An unknown id changes nothing, yet changed() is still emitted and the panels reload.
    for (PlatformNotice &notice : m_notices) {
        if (notice.id == id)
            notice.read = !notice.read;
    }
    Q_EMIT changed();
}

void PlatformNotices::markRead(const QString &scope)
{
    for (PlatformNotice &notice : m_notices) {
        if (notice.scope == scope)
            notice.read = true;
    }
    Q_EMIT changed();
}

void PlatformNotices::setWanted(const QString &type, bool wanted)
{
    if (wanted)
        m_wanted.insert(type);
    else
        m_wanted.remove(type);
    Q_EMIT changed();
}

// Also sets the initial state, since the constructor calls it. Types outside the set below, such
// as "security_alert", are unwanted until setWanted() adds them; of() returns notices whatever
// this set holds.
void PlatformNotices::clear()
{
    m_notices = config().hasSamples() ? samples() : QList<PlatformNotice>();
    m_wanted = {"new_institution", "plan_expiring", "plan_expired", "new_message"};
}

NotificationsPanelState::NotificationsPanelState()
{
    m_reading.loaded = true; // they are here already
    // Any change in the store reloads the panel, also one made for another scope.
    connect(&shared<PlatformNotices>(), &PlatformNotices::changed, this, &NotificationsPanelState::reload);
}

void NotificationsPanelState::setScope(const QString &scope)
{
    m_scope = scope;
    reload();
}

void NotificationsPanelState::reload()
{
    // The rows go first: unread() and total() count them when changed() makes their bindings read
    // again.
    m_notices.set(shared<PlatformNotices>().of(m_scope));
    Q_EMIT changed();
}

int NotificationsPanelState::unread() const
{
    return int(std::count_if(m_notices.all().begin(), m_notices.all().end(), [](auto &notice) { return !notice.read; }));
}

QString PlatformNotices::iconOf(const QString &type)
{
    static const QHash<QString, QString> icons = {{"new_institution", "building-2"}, {"plan_expiring", "clock"},
        {"plan_expired", "alert-circle"}, {"new_message", "mail"}, {"admin_login", "log-in"}};
    return icons.value(type, "info");
}

QColor PlatformNotices::colorOf(const QString &type)
{
    static const QHash<QString, QColor> colors = {{"new_institution", "#1976D2"}, {"plan_expiring", "#FF9800"},
        {"plan_expired", "#B91C1C"}, {"new_message", "#7E57C2"}, {"admin_login", "#757575"}};
    // The accent is asked for at each call and not kept in the table, so a later call gives the
    // accent of that moment.
    return colors.value(type, shared<AppearanceController>().effectiveAccentColor());
}

#include "moc_platformnotices.cpp"
