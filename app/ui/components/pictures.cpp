#include "pictures.h"

#include "backendclient.h"
#include "config.h"
#include "institutionstorage.h"
#include "shared.h"

#include <QBuffer>
#include <QCoroFuture>
#include <QFile>
#include <QImageReader>
#include <QPromise>
#include <QThreadPool>

QImage decodePicture(const QByteArray &data)
{
    QBuffer buffer;
    buffer.setData(data);
    QImageReader reader(&buffer);
    reader.setAutoTransform(true);
    const QSize size = reader.size();
    if (std::max(size.width(), size.height()) > 4096)
        reader.setScaledSize(size.scaled(4096, 4096, Qt::KeepAspectRatio));
    QImage image = reader.read();
    if (image.colorCount() > 0) // made smaller, it would get a pattern of its few colours
        image.convertTo(QImage::Format_ARGB32_Premultiplied);
    return image;
}

static QFuture<QImage> decodeAside(std::function<QByteArray()> read)
{
    const auto promise = std::make_shared<QPromise<QImage>>();
    promise->start();
    QThreadPool::globalInstance()->start([promise, read] {
        promise->addResult(decodePicture(read()));
        promise->finish();
    });
    return promise->future();
}

static void finish(Picture &picture)
{
    picture.status = picture.image.isNull() ? Picture::Failed : Picture::Ready;
    Q_EMIT picture.finished();
}

std::shared_ptr<Picture> Pictures::at(const QUrl &source)
{
    QUrl url = source;
    if (url.scheme() == "stored-file")
        url.setFragment(backend().currentUserId()); // others may not see it
    if (auto picture = m_shown.value(url).lock(); picture && picture->status != Picture::Failed)
        return picture;
    m_shown.removeIf([](const auto &entry) { return entry.value().expired(); });

    const auto picture = std::make_shared<Picture>();
    m_shown.insert(url, picture);
    connect(picture.get(), &Picture::finished, this, [this, url, weak = std::weak_ptr(picture)] {
        const auto picture = weak.lock();
        if (picture && picture->status == Picture::Ready)
            m_kept.insert(url, new std::shared_ptr<Picture>(picture), picture->image.sizeInBytes() / 1024 + 1);
    });
    runDetached(load(picture, url));
    return picture;
}

Task<> Pictures::load(std::shared_ptr<Picture> picture, QUrl url)
{
    try {
        if (url.scheme() == "stored-file")
            url = co_await getInstitutionFileDownloadUrl(url.path());
        const HttpAnswer answer = co_await shared<HttpClient>().get(QNetworkRequest(url));
        if (answer.status == 200)
            picture->image = co_await decodeAside([data = answer.body] { return data; });
    } catch (const std::exception &) {
        // A picture that can't be fetched looks like one that doesn't exist.
    }
    finish(*picture);
}

std::shared_ptr<Picture> Pictures::onThisComputer(const QString &path)
{
    const auto picture = std::make_shared<Picture>();
    runDetached(open(picture, path));
    return picture;
}

Task<> Pictures::open(std::shared_ptr<Picture> picture, QString path)
{
    picture->image = co_await decodeAside([path] {
        QFile file(path);
        return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
    });
    finish(*picture);
}

#include "moc_pictures.cpp"
