/*
 * Looks up the full names of users and remembers them, so that a known id isn't read again.
 * fullNames() works on a copy of the cache and stores it after each batch, so a later failure
 * keeps the earlier batches.
 */
#include "usernames.h"

#include "flowuser.h"
#include "names.h"

Task<QString> UserNames::fullName(QString userId)
{
    co_return (co_await fullNames({userId})).value(userId);
}

Task<QHash<QString, QString>> UserNames::fullNames(QStringList userIds)
{
    constexpr qsizetype mostAtOnce = 100; // they stand in the address
    QStringList unknown;
    std::ranges::copy_if(userIds, std::back_inserter(unknown), [this](const QString &id) { return !m_names.contains(id); });
    QHash<QString, QString> names = m_names;
    const FlowUser user;
    // 250 unknown ids make three requests, of 100, 100 and 50.
    for (qsizetype first = 0; first < unknown.size(); first += mostAtOnce) {
        const QStringList asked = unknown.mid(first, mostAtOnce);
        // Set before the read, so that ids without a row or a name are remembered too.
        for (const QString &id : asked)
            names[id] = tr("Usuario desconocido");
        for (const QJsonValue &row :
            co_await whileShown(backend().from("profiles").select("id,full_name").in("id", asked).rows())) {
            if (const QString name = shownName(row["full_name"].toString()); !name.isEmpty())
                names[row["id"].toString()] = name;
        }
        if (user.isHere())
            m_names = names;
    }
    co_return names;
}

#include "moc_usernames.cpp"
