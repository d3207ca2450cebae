#pragma once

#include "database.h"

namespace server {

/// Remote procedures or edge functions, each an SQL file of a folder.
class SqlCalls {
public:
    SqlCalls(Database &database, const QString &folder) : m_database(database), m_folder(folder) {}

    static Refusal missing(const QString &name, const QJsonObject &arguments);

    bool has(const QString &name) const;
    /// Refuses a call with an argument that the file never mentions: callers then try an older form.
    void check(const QString &name, const QJsonObject &arguments) const;
    /// Runs the file in one transaction. Of rows it gives only a part.
    QJsonValue call(const QString &name, const QJsonObject &arguments, qint64 offset = 0, qint64 limit = -1) const;

private:
    QByteArray source(const QString &name, const QJsonObject &arguments) const;

    Database &m_database;
    QString m_folder;
};

} // namespace server
