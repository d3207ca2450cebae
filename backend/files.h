#pragma once

#include "database.h"
#include "httpserver.h"

namespace server {

/// Uploaded files and the signed links that hand them out.
class Files {
public:
    /// The folder holds the bytes; links are signed with the key.
    Files(Database &database, const QString &folder, const QByteArray &key);

    void setAddress(const QString &address) { m_address = address; }

    /// Keeps the files of a multipart body and gives its fields, with a `file` entry for each file.
    QJsonObject receive(const HttpRequest &request);
    void remove(const QString &id);
    /// Stores a copy of a file of this computer.
    void import(const QString &id, const QString &path, const QString &name);

    /// A link to a path of this server that ends after the given time; 0 for never.
    QString link(const QString &path, qint64 seconds) const;
    /// Refuses a link that was changed or has expired.
    void checkLink(const HttpRequest &request) const;

    /// What only this server can have written beside the text.
    QByteArray sign(const QString &text) const;

    HttpResponse answer(const HttpRequest &request, const QString &id);
    /// A file's bytes, or the part that the request asks for.
    static HttpResponse fileAnswer(const HttpRequest &request, const QString &path, const QByteArray &type);

private:
    QJsonObject store(const QString &id, const QString &name, const QString &type, const QByteArray &bytes);
    qint64 join(const QString &id, const QStringList &parts, const QString &name);
    QString pathOf(const QString &id) const;

    Database &m_database;
    QString m_folder;
    QByteArray m_key;
    QString m_address;
};

} // namespace server
