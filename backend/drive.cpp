/*
 * Plays the part of a cloud drive through SQL functions and one web page. SQL gets a signed page
 * address, and accepting on that page writes the user's connection row. Copying is a chain of
 * timer steps, each calling the SQL hook `copy_drive` and ending when it gives zero. The page
 * trusts no session: answer() builds the user's address again and compares the keys.
 */
#include "drive.h"

#include "secrets.h"

#include <QTimer>

using namespace Qt::StringLiterals;

namespace server {

constexpr int stepTime = 250; // in ms

Drive::Drive(Database &database, Files &files, const SqlCalls &hooks, const QString &folder)
    : m_database(database), m_files(files), m_hooks(hooks)
{
    database.addFunction("drive_sign_in_url",
        [this](const Database::Values &values) -> QJsonValue { return address(values.value(0).toString()); });
    database.addFunction("copy_drive", [this](const Database::Values &values) -> QJsonValue {
        // Copying begins after the commit, so its steps find what this transaction wrote. A user
        // already waiting in m_copying gets no second chain of timers.
        m_database.afterCommit([this, userId = values.value(0).toString()] {
            if (!m_copying.contains(userId))
                copySoon(userId);
        });
        return {};
    });
    database.addFunction("store_drive_file", [&files, folder](const Database::Values &values) -> QJsonValue {
        files.import(values.value(0).toString(), folder + u'/' + values.value(1).toString(), values.value(2).toString());
        return {};
    });
}

QString Drive::address(const QString &userId) const
{
    // File links are signed with the same key over a text that begins with their path, so the word
    // in front keeps the two kinds of signature apart.
    const QString signature = QString::fromLatin1(m_files.sign(u"drive "_s + userId));
    return u"%1/drive?user=%2&key=%3"_s.arg(m_address, userId, signature);
}

void Drive::copySoon(const QString &userId)
{
    m_copying.insert(userId);
    // m_whileThere is the timer's context: when the drive is destroyed, a pending step is dropped
    // instead of running with a dangling `this`.
    QTimer::singleShot(stepTime, &m_whileThere, [this, userId] {
        // The user leaves the set before the hook runs; copySoon() adds them again only when the
        // hook gives a number other than zero.
        m_copying.remove(userId);
        m_database.setClaims({});
        if (m_hooks.call(u"copy_drive"_s, {{"user_id", userId}}).toInt())
            copySoon(userId);
    });
}

HttpResponse Drive::answer(const HttpRequest &request) const
{
    const QString userId = request.parameter(u"user"_s);
    const QString link = address(userId);
    if (!sameBytes(request.parameter(u"key"_s).toUtf8(), link.section(u"&key="_s, 1).toUtf8()))
        throw Refusal{404, u"not_found"_s, u"Not found"_s};

    const QString decision = request.parameter(u"decision"_s);
    // Accepting twice only refreshes the row. An id without a profile inserts nothing, since the
    // SELECT finds no row.
    if (decision == "accept"_L1)
        m_database.run("INSERT INTO onedrive_connections (user_id, account_name, account_kind) "
                       "SELECT id, full_name, 'personal' FROM profiles WHERE id = ? ON CONFLICT (user_id) "
                       "DO UPDATE SET status = 'connected', connected_at = now()",
            {userId});
    const QString name = m_database.value("SELECT full_name FROM profiles WHERE id = ?", {userId}).toString();
    const QString said = decision == "accept"_L1 ? u"<h1>Cuenta conectada</h1><p>Ya podés volver a Tavello.</p>"_s
        : decision == "decline"_L1
        ? u"<h1>No se conectó nada</h1><p>Tavello no puede leer tus archivos.</p>"_s
        : u"<h1>%1</h1><p>Tavello quiere leer la carpeta que elijas de tu OneDrive de prueba.</p>"_s.arg(name.toHtmlEscaped());
    // The links repeat user and key, so the decision passes the same check as the first visit.
    const QString buttons = decision.isEmpty()
        ? u"<a href=\"%1&amp;decision=accept\">Aceptar</a><a href=\"%1&amp;decision=decline\">Rechazar</a>"_s.arg(
              link.toHtmlEscaped())
        : QString();
    return HttpResponse::question(u"Conectar OneDrive"_s, said + buttons);
}

} // namespace server
