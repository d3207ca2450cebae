#pragma once

#include "screenstate.h"

#include <QHash>
#include <QQmlEngine>

/// The downloads of one list of stored files. A file that is there already is shown instead of fetched again.
class FileDownloads : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList busy READ busy NOTIFY changed)
    Q_PROPERTY(QStringList downloaded READ downloaded NOTIFY changed)

public:
    using QObject::QObject;

    QStringList busy() const { return m_paths.keys(QString()); }
    QStringList downloaded() const;

    /// Saves the file in the downloads folder and tells the person, even when the list is gone by then.
    Q_INVOKABLE void download(const QString &fileId, const QString &fileName);

Q_SIGNALS:
    void changed();

private:
    static Task<> run(QPointer<FileDownloads> list, QString fileId, QString fileName);
    void set(const QString &fileId, const std::optional<QString> &path);

    QHash<QString, QString> m_paths; ///< by file id; empty while it is on its way
};
