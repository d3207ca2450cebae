#pragma once

#include "screenstate.h"

#include <QCache>
#include <QImage>
#include <QUrl>
#include <memory>

/// A picture from the network. Everything that shows it shares it.
class Picture : public QObject {
    Q_OBJECT

public:
    enum Status { None, Loading, Ready, Failed };
    Q_ENUM(Status)

    Status status = Loading;
    QImage image;

Q_SIGNALS:
    void finished();
};

/// Fetches the program's pictures, from allowed addresses only, and keeps the newest ones.
class Pictures : public FlowOwner {
    Q_OBJECT

public:
    /// `stored-file:<id>` is a file that an institution stores, by a link of its own for each fetching.
    std::shared_ptr<Picture> at(const QUrl &source);
    /// One that the person has picked. Its path never comes from elsewhere.
    static std::shared_ptr<Picture> onThisComputer(const QString &path);

private:
    static Task<> load(std::shared_ptr<Picture> picture, QUrl url);
    static Task<> open(std::shared_ptr<Picture> picture, QString path);

    QHash<QUrl, std::weak_ptr<Picture>> m_shown;
    QCache<QUrl, std::shared_ptr<Picture>> m_kept{64 * 1024}; ///< in KB
};

/// Reads a picture, upright and at most 4096 pixels long. Null when the data is none.
QImage decodePicture(const QByteArray &data);
