/*
 * Passes a section's key on as a signal while the shell is available, and otherwise logs it.
 */
#include "shellnavigation.h"

#include <QDebug>

void ShellNavigation::requestSection(const QString &key)
{
    if (m_available)
        Q_EMIT sectionRequested(key);
    else
        qDebug().noquote() << "[NAV] sin shell registrado; se ignora go(" + key + ")";
}

#include "moc_shellnavigation.cpp"
