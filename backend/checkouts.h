#pragma once

#include "files.h"
#include "sqlcalls.h"

namespace server {

/// Stands in for the pages of the payment provider: `hooks/page_<name>.sql` says what stands on each and what its buttons do.
class Checkouts {
public:
    Checkouts(Database &database, const Files &files, const SqlCalls &hooks);

    void setAddress(const QString &address) { m_address = address; }
    HttpResponse answer(const HttpRequest &request) const;

private:
    QString address(const QString &page, const QString &subject) const;

    Database &m_database;
    const Files &m_files;
    const SqlCalls &m_hooks;
    QString m_address;
};

} // namespace server
