#pragma once

#include <QJsonArray>
#include <QJsonObject>
#include <QString>

/// What each user has left to be done when the program ends, for their next start.
class KeptList {
public:
    explicit KeptList(const char *fileName) : m_fileName(fileName) {}

    QJsonArray read(const QString &userId) const;
    void write(const QString &userId, const QJsonArray &entries) const;

private:
    QString path() const;
    QJsonObject all() const;

    const QString m_fileName;
};
