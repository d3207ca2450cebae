/*
 * Fetches or reads picture files, checks them and draws them through the decoder. An address given
 * to at() yields one shared Picture that begins as loading; load() fills it and finish() settles
 * its status and signals, while open() does the same for a local file. Inside, an empty file
 * stands for failure, whatever the cause. One cache holds recent files and another finished
 * drawings, and the free functions further down use the same steps to load a picture or check it
 * for the user.
 */
#include "pictures.h"

#include "backendclient.h"
#include "decoder.h"
#include "institutionstorage.h"
#include "nextsignal.h"
#include "pictureformat.h"
#include "shared.h"
#include "storedfile.h"
#include "whenfinished.h"

#include <QCoroFuture>
#include <QFileInfo>
#include <QPainter>

using namespace std::chrono_literals;
using Platform::Decoder;

constexpr qint64 largestFile = 100 << 20;
constexpr qint64 mostPixels = 100'000'000;
constexpr int longestSide = 4096;

static QImage drawWith(Decoder &decoder, const QByteArray &file, const PictureLook &look)
{
    const QImage picture = decoder.drawPicture(file, look.size, look.part);
    if (look.radius <= 0 || picture.isNull())
        return picture;
    QImage result(picture.size(), QImage::Format_ARGB32_Premultiplied);
    result.fill(Qt::transparent);
    QPainter painter(&result);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setPen(Qt::NoPen);
    // The picture serves as the brush, so the antialiased rounded rectangle cuts its corners.
    painter.setBrush(picture);
    painter.drawRoundedRect(result.rect(), look.radius, look.radius);
    return result;
}

QFuture<QImage> Pictures::draw(const Picture &picture, const PictureLook &look, const std::stop_token &stop)
{
    QString key;
    // The number is unique to each Picture, so a reloaded one doesn't meet drawings of its
    // forerunner.
    QDebug(&key) << picture.number << look.size << look.part << look.radius;
    if (const QImage *drawn = m_drawn.object(key))
        return QtFuture::makeReadyFuture(*drawn);
    const auto work = [file = picture.file, look](Decoder &decoder) { return drawWith(decoder, file, look); };
    const QFuture<QImage> drawing = Decoder::run(stop, work);
    // Costs are in KB: 1000 × 1000 pixels of 4 bytes cost 3907 of 8192, so two such drawings fit.
    whenFinished(drawing, this, [this, key, stop](const QImage &drawn) {
        if (!stop.stop_requested())
            m_drawn.insert(key, new QImage(drawn), drawn.sizeInBytes() / 1024 + 1);
    });
    return drawing;
}

/// Says what it is, or why it is none.
static Task<> look(std::shared_ptr<Picture> picture, QByteArray file)
{
    picture->size = co_await Decoder::run({}, [file](Decoder &decoder) { return decoder.pictureSize(file); });
    const bool fits = !picture->size.isEmpty() && qint64(picture->size.width()) * picture->size.height() <= mostPixels;
    picture->file = fits ? file : QByteArray();
}

static void finish(Picture &picture)
{
    picture.status = picture.file.isEmpty() ? Picture::Failed : Picture::Ready;
    Q_EMIT picture.finished();
}

std::shared_ptr<Picture> Pictures::at(const QUrl &source)
{
    QUrl url = source;
    // The fragment only sets the cache key apart; the path, which names the file, stays as it is.
    if (url.scheme() == "stored-file")
        url.setFragment(backend().currentUserId()); // others may not see it
    if (auto picture = m_shown.value(url).lock(); picture && picture->status != Picture::Failed)
        return picture;
    m_shown.removeIf([](const auto &entry) { return entry.value().expired(); });

    const auto picture = std::make_shared<Picture>();
    m_shown.insert(url, picture);
    // The connection lives as long as the picture, so a strong pointer in it would keep the
    // picture alive for ever. The cache is never read: holding the picture is enough for the weak
    // entry to find it.
    connect(picture.get(), &Picture::finished, this, [this, url, weak = std::weak_ptr(picture)] {
        const auto picture = weak.lock();
        if (picture && picture->status == Picture::Ready)
            m_kept.insert(url, new std::shared_ptr<Picture>(picture), picture->file.size() / 1024 + 1);
    });
    runDetached(load(picture, url));
    return picture;
}

Task<> Pictures::load(std::shared_ptr<Picture> picture, QUrl url)
{
    try {
        if (url.scheme() == "stored-file")
            url = co_await getInstitutionFileDownloadUrl(url.path());
        const HttpAnswer answer = co_await shared<HttpClient>().get(QNetworkRequest(url), {.largest = largestFile});
        if (answer.status == 200)
            co_await look(picture, answer.body);
    } catch (const std::exception &) {
        // A picture that can't be fetched looks like one that doesn't exist.
    }
    // Reached after an error or another answer than 200 too, so those who wait get their signal.
    finish(*picture);
}

std::shared_ptr<Picture> Pictures::onThisComputer(const QString &path)
{
    const auto picture = std::make_shared<Picture>();
    runDetached(open(picture, path));
    return picture;
}

static QFuture<QByteArray> readAside(const QString &path)
{
    return QtConcurrent::run([path] {
        QFile file(path);
        // A folder, a missing file, one that is too large or can't be opened: each gives empty
        // bytes.
        const bool fits = QFileInfo(path).isFile() && file.size() <= largestFile;
        return fits && file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
    });
}

Task<> Pictures::open(std::shared_ptr<Picture> picture, QString path)
{
    co_await look(picture, co_await readAside(path));
    finish(*picture);
}

static PictureLook whole(const QSize &size, int longest)
{
    const bool fits = std::max(size.width(), size.height()) <= longest;
    // With a limit of 4096, 8192 × 2048 becomes 4096 × 1024; 10000 × 1 would get height 0 and is
    // kept at 1.
    const QSize shown = fits ? size : size.scaled(longest, longest, Qt::KeepAspectRatio).expandedTo({1, 1});
    return {shown, {{}, shown}};
}

Task<QImage> loadPicture(QUrl source)
{
    const std::shared_ptr<Picture> picture = shared<Pictures>().at(source);
    // A picture that is settled already won't signal again, so only a loading one is awaited, for
    // 20 seconds at most.
    if (picture->status == Picture::Loading)
        co_await nextSignal(picture.get(), &Picture::finished, 20s);
    if (picture->status != Picture::Ready)
        co_return QImage();
    co_return co_await shared<Pictures>().draw(*picture, whole(picture->size, longestSide));
}

Task<> requirePicture(QByteArray file)
{
    const auto picture = std::make_shared<Picture>();
    if (Platform::pictureFormat(file).isEmpty())
        throw Refusal(Pictures::tr("Elegí una imagen PNG, JPG o WEBP."));
    co_await look(picture, file);
    // A known size with the file dropped means too many pixels: 10001 × 10000 is 100,010,000.
    if (picture->file.isEmpty() && !picture->size.isEmpty()) {
        throw Refusal(Pictures::tr("La imagen tiene %1 × %2 píxeles. Achicala a menos de 100 megapíxeles y probá de nuevo.")
                .arg(picture->size.width())
                .arg(picture->size.height()));
    }
    // A size can be known though the pixels don't decode, so a small trial drawing tells.
    if (picture->file.isEmpty() || (co_await shared<Pictures>().draw(*picture, whole(picture->size, 256))).isNull())
        throw Refusal(Pictures::tr("La imagen está dañada. Guardala de nuevo o elegí otra."));
}

Task<QByteArray> requirePicture(QString path)
{
    // Checked before reading, as a file over the limit would come back empty and be refused for
    // its format instead.
    if (QFileInfo(path).size() > largestFile)
        throw Refusal(Pictures::tr("La imagen es demasiado grande. Elegí una más liviana."));
    const QByteArray file = co_await readAside(path);
    co_await requirePicture(file);
    co_return QByteArray(file);
}

// Turns the refusal into a line that begins with the file's name; a file of another kind is not
// checked.
Task<QString> refusedPicture(QString path)
{
    try {
        if (fileKind(path) == "picture")
            co_await requirePicture(path);
    } catch (const std::exception &error) {
        co_return QFileInfo(path).fileName() + ": " + errorUserText(error);
    }
    co_return QString();
}

QString pictureDataUrl(const QByteArray &file)
{
    return "data:image/" + QString::fromLatin1(Platform::pictureFormat(file) + ";base64," + file.toBase64());
}

#include "moc_pictures.cpp"
