#pragma once

#include "database.h"
#include "httpserver.h"

namespace server {

/// The mails that the hosted service would have sent, and the page that shows them.
class Mails {
public:
    explicit Mails(Database &database);

    void send(const QString &to, const QString &subject, const QString &text, const QString &code = {});
    HttpResponse answer(const HttpRequest &request);

private:
    Database &m_database;
};

} // namespace server
