#pragma once

#include "files.h"
#include "sqlcalls.h"

namespace server {

/// Stands in for the cloud drive: a page on which an instructor connects their account, and the copying of the folder that
/// they choose.
class Drive {
public:
    /// The folder has the samples that the drive's files are.
    Drive(Database &database, Files &files, const SqlCalls &hooks, const QString &folder);

    void setAddress(const QString &address) { m_address = address; }
    HttpResponse answer(const HttpRequest &request) const;

private:
    QString address(const QString &userId) const;
    void copySoon(const QString &userId);

    Database &m_database;
    const Files &m_files;
    const SqlCalls &m_hooks;
    QString m_address;
    QSet<QString> m_copying; ///< the people whose folder is being copied
    QObject m_whileThere;
};

} // namespace server
