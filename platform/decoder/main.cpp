// Reads pictures and PDF files that others made, in a process of its own: what is wrong with them ends it, and neither
// freezes the program nor takes its memory. What takes it over finds no other files and no network.

#include "../pictureformat.h"
#include "messages.h"
#include "sandbox.h"

#include <QBuffer>
#include <QCoreApplication>
#include <QImageReader>
#include <QPainter>
#include <QPdfDocument>
#include <csignal>
#include <optional>
#include <sys/prctl.h>
#include <sys/resource.h>
#include <sys/time.h>

constexpr int program = 0; // standard input is the socket
constexpr rlim_t mostMemory = 1 << 30;
constexpr int longestWork = 10; // seconds
constexpr int mostPages = 20'000;

static void limitWork(int seconds)
{
    const itimerval limit{{}, {seconds, 0}};
    setitimer(ITIMER_PROF, &limit, nullptr); // of the processor's time: another program may keep it busy
}

static void answer(const void *data, qint64 length, DecoderAnswer answer = {})
{
    answer.length = length;
    if (!transferAll<write>(program, reinterpret_cast<const char *>(&answer), sizeof answer) ||
        !transferAll<write>(program, static_cast<const char *>(data), length))
        std::_Exit(0);
}

static void answer(const QImage &image)
{
    answer(image.constBits(), image.sizeInBytes(), {image.size(), image.hasAlphaChannel()});
}

/// Knows a picture by its content, whatever Qt would make of it: other formats read further files.
class PictureReader : public QImageReader {
public:
    explicit PictureReader(QBuffer &file)
    {
        const QByteArray format = Platform::pictureFormat(file.data());
        setAutoDetectImageFormat(false);
        setFormat(format.isEmpty() ? "none" : format);
        setDevice(&file);
        setAutoTransform(true);
    }

    /// As the picture stands when it is upright.
    QSize turned(const QSize &size) const
    {
        return transformation() & QImageIOHandler::TransformationRotate90 ? size.transposed() : size;
    }
};

static QImage drawPicture(QBuffer &file, const DecoderQuestion &question)
{
    PictureReader reader(file);
    const bool scalesItself = reader.format() != "png";
    if (scalesItself && question.size != reader.turned(reader.size()))
        reader.setScaledSize(reader.turned(question.size));
    QImage image = reader.read();
    // A picture of few colours would get a pattern of them.
    image.convertTo(formatOf(image.hasAlphaChannel()));
    if (!image.isNull() && image.size() != question.size)
        image = image.scaled(question.size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    return image.copy(question.part);
}

static QImage drawPage(QPdfDocument &document, const DecoderQuestion &question)
{
    const QImage printed = document.render(question.page, question.size);
    if (printed.isNull())
        return {};
    // Where nothing is printed a page is transparent.
    QImage sheet(question.size, QImage::Format_RGB32);
    sheet.fill(Qt::white);
    QPainter(&sheet).drawImage(0, 0, printed);
    return sheet;
}

/// Has Qt load what it reads pictures and PDFs with.
static void loadReaders()
{
    for (const char *format : {"png", "jpeg", "webp"}) {
        QBuffer nothing;
        nothing.open(QBuffer::ReadOnly);
        QImageReader(&nothing, format).canRead();
    }
    const QPdfDocument starts;
}

int main(int argc, char *argv[])
{
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    const rlimit memory{mostMemory, mostMemory}, noDump{0, 0};
    setrlimit(RLIMIT_DATA, &memory);
    setrlimit(RLIMIT_CORE, &noDump);
    const QCoreApplication application(argc, argv);
    QImageReader::setAllocationLimit(0); // there is a limit for everything
    loadReaders();
    keepToItself();

    QBuffer file;
    std::optional<QPdfDocument> pdf;
    for (DecoderQuestion question; transferAll<read>(program, reinterpret_cast<char *>(&question), sizeof question);) {
        if (question.length > 0) {
            pdf.reset();
            file.close();
            file.setData(QByteArray(question.length, Qt::Uninitialized));
            if (!transferAll<read>(program, file.buffer().data(), question.length))
                break;
        }
        limitWork(longestWork);
        file.open(QBuffer::ReadOnly);
        file.seek(0);
        if (question.kind == DecoderQuestion::PictureSize) {
            PictureReader reader(file);
            answer(nullptr, 0, {reader.turned(reader.size())});
        } else if (question.kind == DecoderQuestion::Picture) {
            answer(drawPicture(file, question));
        } else {
            if (!pdf)
                pdf.emplace().load(&file);
            if (question.kind == DecoderQuestion::PdfPage) {
                answer(drawPage(*pdf, question));
            } else {
                QList<QSizeF> pages;
                for (int i = 0; i < std::min(pdf->pageCount(), mostPages); ++i)
                    pages.append(pdf->pagePointSize(i));
                answer(pages.constData(), pages.size() * qsizetype(sizeof(QSizeF)));
            }
        }
        limitWork(0);
    }
    std::_Exit(0);
}
