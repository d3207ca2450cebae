/*
 * Follows the current institution: when its id changes, the old reading is stopped and a new one
 * starts, unless nothing is selected.
 */
#include "institutionstore.h"

#include "institutioncontextstore.h"

void InstitutionStore::follow()
{
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &InstitutionStore::institutionChanged);
    // An institution selected before the connection sends no signal, so it is picked up here.
    institutionChanged();
}

void InstitutionStore::institutionChanged()
{
    const QString current = shared<InstitutionContextStore>().current().id;
    if (current == m_institutionId)
        return;
    stop();
    m_institutionId = current;
    if (!current.isEmpty())
        m_lookUp.run();
}

#include "moc_institutionstore.cpp"
