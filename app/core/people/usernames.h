#pragma once

#include "shared.h"
#include "userstore.h"

#include <QHash>

/// The names of other users, each read once.
class UserNames : public UserStore {
    Q_OBJECT

public:
    /// "Usuario desconocido" for somebody without a name. A failed read reaches the caller.
    Task<QString> fullName(QString userId);
    /// The same of many, by their ids.
    Task<QHash<QString, QString>> fullNames(QStringList userIds);

protected:
    void clear() override { m_names.clear(); }

private:
    QHash<QString, QString> m_names;
};
