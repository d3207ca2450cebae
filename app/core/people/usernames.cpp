#include "usernames.h"

#include "backendclient.h"

Task<QString> UserNames::fullName(QString userId)
{
    if (m_names.contains(userId))
        co_return m_names.value(userId);
    const Newest user = m_load;
    const auto row = co_await whileShown(backend().from("profiles").select("full_name").eq("id", userId).maybeRow());
    QString name = row ? (*row)["full_name"].toString() : QString();
    if (name.isEmpty())
        name = tr("Usuario desconocido");
    if (user == m_load)
        m_names.insert(userId, name);
    co_return name;
}

#include "moc_usernames.cpp"
