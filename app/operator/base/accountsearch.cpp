/*
 * Passes the typed address to findProfileByEmail and drops the earlier answer at each edit or new
 * search.
 */
#include "accountsearch.h"

void AccountSearchState::setEmail(const QString &email)
{
    m_email = email;
    m_searching.forget();
    // Otherwise the person found for the old address could still be taken for the new one.
    m_found = {};
    Q_EMIT changed();
}

void AccountSearchState::search()
{
    if (m_email.trimmed().isEmpty())
        return;
    m_searching.forget();
    m_found = {};
    read(m_searching, findProfileByEmail(m_email), [this](const ProfileMatch &found) { m_found = found; });
}

#include "moc_accountsearch.cpp"
