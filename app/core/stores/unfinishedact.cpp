/*
 * Keeps a register of what is still under way: an act enters its name when constructed and takes
 * it out when destroyed, and finishWriting() waits for the register to empty.
 */
#include "unfinishedact.h"

#include "shared.h"
#include "userstore.h"

class UnfinishedActs : public UserStore {
    Q_OBJECT

public:
    // Keyed by the act's address, so two acts of the same name count separately.
    QHash<const UnfinishedAct *, QString> names;

    Task<> finishWriting() override
    {
        return waitShortly([this] { return names.isEmpty(); });
    }
    QStringList unsavedNames() const override { return names.values(); }
    QStringList unkeptNames() const override { return names.values(); }

protected:
    void clear() override { names.clear(); }
};

UnfinishedAct::UnfinishedAct(const QString &name) : m_all(&shared<UnfinishedActs>())
{
    m_all->names[this] = name;
}

UnfinishedAct::~UnfinishedAct()
{
    // An act can end after the register is gone.
    if (m_all)
        m_all->names.remove(this);
}

#include "unfinishedact.moc"
