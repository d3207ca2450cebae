#pragma once

#include "files.h"

namespace server {

/// Stands in for the payment provider: a page on which the buyer pays an order or has their card refused.
class Checkouts {
public:
    Checkouts(Database &database, const Files &files);

    void setAddress(const QString &address) { m_address = address; }
    HttpResponse answer(const HttpRequest &request) const;

private:
    QString address(const QString &orderId) const;

    Database &m_database;
    const Files &m_files;
    QString m_address;
};

} // namespace server
