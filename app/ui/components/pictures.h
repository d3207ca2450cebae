#pragma once

#include "screenstate.h"

#include <QCache>
#include <QFuture>
#include <QImage>
#include <QUrl>
#include <memory>
#include <stop_token>

/// A picture's file. Everything that shows it shares it.
class Picture : public QObject {
    Q_OBJECT

public:
    enum Status { None, Loading, Ready, Failed };
    Q_ENUM(Status)

    Status status = Loading;
    QByteArray file;
    QSize size; ///< as it stands upright
    const int number = ++last;

Q_SIGNALS:
    void finished();

private:
    inline static int last = 0;
};

/// How a picture is drawn: a part of it at some size, with rounded corners.
struct PictureLook {
    QSize size; ///< of the whole
    QRect part;
    qreal radius = 0;

    bool operator==(const PictureLook &) const = default;
};

/// Fetches the program's pictures, from allowed addresses only, and keeps the newest ones. PNG, JPEG and WebP by their
/// content are all there is: whatever else somebody may have stored is no picture.
class Pictures : public FlowOwner {
    Q_OBJECT

public:
    /// `stored-file:<id>` is a file that an institution stores, by a link of its own for each fetching.
    std::shared_ptr<Picture> at(const QUrl &source);
    /// One that the person has picked. Its path never comes from elsewhere.
    static std::shared_ptr<Picture> onThisComputer(const QString &path);

    /// Draws it aside. It is there at once when it was drawn so before; null when it is broken.
    QFuture<QImage> draw(const Picture &picture, const PictureLook &look, const std::stop_token &stop = {});

private:
    static Task<> load(std::shared_ptr<Picture> picture, QUrl url);
    static Task<> open(std::shared_ptr<Picture> picture, QString path);

    QHash<QUrl, std::weak_ptr<Picture>> m_shown;
    QCache<QUrl, std::shared_ptr<Picture>> m_kept{32 * 1024}; ///< in KB
    QCache<QString, QImage> m_drawn{8 * 1024};
};

/// The whole picture at an address, at most 4096 pixels long. Null when there is none.
Task<QImage> loadPicture(QUrl source);

/// Throws what is wrong with a picture, for the user.
Task<> requirePicture(QByteArray file);
/// The same for one of this computer that is to be sent. Gives what it holds.
Task<QByteArray> requirePicture(QString path);

/// What is wrong with a file that passes for a picture by its name, as nobody could see it; empty for all others.
Task<QString> refusedPicture(QString path);

/// For the program's web pages.
QString pictureDataUrl(const QByteArray &file);
