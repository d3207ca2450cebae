/*
 * Hands files that are broken, too large or of another kind to the picture checks, the PDF decoder
 * and the JSON parser, and expects a message, an empty image or the readable rest in return. The
 * files are built in memory by the functions at the top, so each defect can be seen in the code.
 * Pictures go through two ways that have to agree, requirePicture and Pictures. The test of the
 * decoder's process looks at it from outside, through /proc, and tries its restrictions in a
 * forked child.
 */
#include "decoder.h"
#include "decoder/sandbox.h"
#include "json.h"
#include "pictures.h"
#include "testbackend.h"

#include <QBuffer>
#include <QTemporaryDir>
#include <QTest>
#include <csignal>
#include <fcntl.h>
#include <sys/resource.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

using Platform::Decoder;

// A well-formed file in the format asked for. The buffer needn't be opened first, since QImage's
// writer does that.
static QByteArray picture(const QSize &size, const char *format)
{
    QImage image(size, QImage::Format_RGB32);
    image.fill(Qt::red);
    QBuffer file;
    image.save(&file, format);
    return file.data();
}

/// As large as it says only in its header.
static QByteArray hugeJpeg()
{
    QByteArray jpeg = picture({16, 16}, "JPEG");
    // The marker that starts the frame header of a baseline JPEG; the dimensions stand at a fixed
    // distance from it.
    const qsizetype frame = jpeg.indexOf("\xff\xc0");
    jpeg[frame + 1] = '\xc2'; // progressive: all of it is in memory before anything is drawn
    // Marker, length and precision take 5 bytes, then height and width follow with 2 bytes each.
    // 0x9c40 is 40,000, while the file stays as small as 16 × 16 pixels made it.
    return jpeg.replace(frame + 5, 4, QByteArray::fromHex("9c409c40"));
}

/// Its second object is the page tree.
static QByteArray pdf(const QByteArray &objects)
{
    // There's no cross-reference table, so a reader has to find the objects by going through the
    // file.
    return "%PDF-1.4\n1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj\n" + objects + "\ntrailer<</Root 1 0 R>>\n";
}

/// What others made, whatever it claims to be.
class ForeignFilesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void picturesAreSaidToBeWrong_data()
    {
        QTest::addColumn<QByteArray>("file");
        // Part of the message expected; empty when the picture has to be accepted.
        QTest::addColumn<QString>("why");

        const QByteArray png = picture({300, 200}, "PNG");
        QTest::newRow("PNG") << png << "";
        QTest::newRow("JPEG") << picture({300, 200}, "JPEG") << "";
        QTest::newRow("WebP") << picture({300, 200}, "WEBP") << "";
        QTest::newRow("a drawing that names a device")
            << QByteArray(
                   "<svg xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink'><image xlink:href='/dev/zero'/></svg>")
            << "PNG, JPG o WEBP";
        QTest::newRow("another format") << picture({300, 200}, "BMP") << "PNG, JPG o WEBP";
        // The message names the dimensions, so they have to be taken from the header.
        QTest::newRow("40,000 pixels wide and high") << hugeJpeg() << "40000 × 40000";
        // 40 bytes hold the signature (8), the header chunk (25) and 7 bytes of the next chunk:
        // the size is known, but no pixel is there.
        QTest::newRow("only its beginning") << png.first(40) << "dañada";
    }
    void picturesAreSaidToBeWrong()
    {
        QFETCH(QByteArray, file);
        QFETCH(QString, why);
        QTemporaryDir folder;
        // The name says PNG for every row, so the format has to be told from the content.
        QFile stored(folder.filePath("foto.png"));
        QVERIFY(stored.open(QFile::WriteOnly) && stored.write(file) == file.size());
        // Writes out what is still buffered before others read the file by its name.
        stored.close();

        QString said;
        try {
            // A good picture comes back byte for byte; a refused one arrives here as an exception
            // out of wait().
            QCOMPARE(wait(requirePicture(stored.fileName())), file);
        } catch (const std::exception &error) {
            said = errorUserText(error);
        }
        QVERIFY2(why.isEmpty() ? said.isEmpty() : said.contains(why), qPrintable(said));

        const std::shared_ptr<Picture> shown = Pictures::onThisComputer(stored.fileName());
        QTRY_VERIFY(shown->status != Picture::Loading);
        // The other way to the same verdict: size or file is missing exactly in the rows that have
        // a message.
        QCOMPARE(shown->size.isEmpty() || shown->file.isEmpty(), why != "");
    }

    void brokenPdfsHarmNobody_data()
    {
        QTest::addColumn<QByteArray>("file");
        QTest::addColumn<int>("pages");

        // Object 4 is both the page's content and its resource A, so drawing the page leads into
        // the form.
        const QByteArray page =
            "3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 100 50]/Contents 4 0 R/Resources<</XObject<</A 4 0 R>>>>>>endobj\n";
        // The form names itself as A and calls A in its stream, so drawing it leads back into it
        // without end.
        const QByteArray form =
            "4 0 obj<</Type/XObject/Subtype/Form/BBox[0 0 9 9]/Resources<</XObject<</A 4 0 R>>>>/Length 9>>stream\n/A Do /A Do\nendstream endobj";
        // The tree holds itself twice and no page at all. The 3 expected is what its Count claims.
        QTest::newRow("a page tree within itself") << pdf("2 0 obj<</Type/Pages/Count 3/Kids[2 0 R 2 0 R]>>endobj") << 3;
        QTest::newRow("a form within itself") << pdf("2 0 obj<</Type/Pages/Count 1/Kids[3 0 R]>>endobj\n" + page + form) << 1;
    }
    void brokenPdfsHarmNobody()
    {
        QFETCH(QByteArray, file);
        QFETCH(int, pages);
        Decoder decoder;
        const auto sizes = decoder.pdfPages(file);
        QCOMPARE(sizes.size(), pages);
        // Page 0 can't be drawn in either file, and that comes back as a null image.
        QVERIFY(decoder.drawPdfPage(file, 0, {100, 50}).isNull());
        rusage used; // however long a busy machine took for it
        // Covers children that have ended and been waited for, of this whole test program, and
        // counts processor time instead of time passed.
        QCOMPARE(getrusage(RUSAGE_CHILDREN, &used), 0);
        QVERIFY2(used.ru_utime.tv_sec < 30, qPrintable(QString::number(used.ru_utime.tv_sec)));
        QCOMPARE(decoder.pictureSize(picture({2, 3}, "PNG")), QSize(2, 3)); // the next file gets a new process
    }

    void whatTakesTheDecoderOverFindsNothing()
    {
        // One that knows how to open files in place of the decoder.
        const pid_t child = fork();
        // keepToItself is called in the child alone, because the test itself has to go on opening
        // files.
        if (child == 0) {
            keepToItself();
            // Just a refused permission counts. A missing file or network fails with another errno
            // and would prove nothing.
            const auto fails = [](long result) { return result < 0 && (errno == EACCES || errno == EPERM); };
            // Signal 0 sends nothing to the parent; kill then only reports whether it would be
            // allowed.
            const bool safe = fails(open("/etc/hostname", O_RDONLY)) && fails(open("/proc/self/maps", O_RDONLY)) &&
                fails(open("/tmp/tavello-sandbox", O_CREAT | O_WRONLY, 0600)) && fails(truncate("/tmp/tavello-sandbox", 0)) &&
                fails(socket(AF_INET, SOCK_STREAM, 0)) && fails(socket(AF_UNIX, SOCK_STREAM, 0)) && fails(kill(getppid(), 0)) &&
                fails(execl("/bin/true", "true", nullptr));
            // The child is a copy of the test program: _exit ends it without running exit handlers
            // or going on with the tests.
            _exit(safe ? 0 : 1);
        }
        int status = -1;
        QCOMPARE(waitpid(child, &status, 0), child);
        // 0 means that the child ended by itself with code 0. Had a signal ended it, the status
        // would differ.
        QCOMPARE(status, 0);

        const int inherited = fcntl(STDERR_FILENO, F_DUPFD, 200); // not closed when another program starts
        // F_DUPFD takes the first free number from 200 on. The path checked below needs it to be
        // exactly 200.
        QCOMPARE(inherited, 200);
        Decoder decoder;
        // Makes sure that the decoder's process has been started before /proc is searched for it.
        QCOMPARE(decoder.pictureSize(picture({2, 3}, "PNG")), QSize(2, 3));
        // Lists the processes started by this thread. The text is used as a single number, so the
        // decoder has to be the only one.
        QFile children(QString("/proc/self/task/%1/children").arg(gettid()));
        QVERIFY(children.open(QFile::ReadOnly));
        const QString process = "/proc/" + children.readAll().trimmed();
        // Descriptor 0 shows that the folder can be read at all; otherwise the absence of 200
        // would mean nothing. isSymLink looks at the entry itself, since a pipe's link leads to no
        // real path.
        QVERIFY(QFileInfo(process + "/fd/0").isSymLink() && !QFileInfo(process + "/fd/200").isSymLink());
        QFile state(process + "/status");
        QVERIFY(state.open(QFile::ReadOnly));
        // Mode 2 is a seccomp filter.
        QVERIFY(state.readAll().contains("\nSeccomp:\t2\n"));
        QFile limits(process + "/limits");
        QVERIFY(limits.open(QFile::ReadOnly));
        // The first value after the name is the soft limit, the one that applies; it has to be a
        // number.
        QVERIFY(!QRegularExpression("Max data size +unlimited").match(limits.readAll()).hasMatch());
        close(inherited);
    }

    void aPostNestedTooDeepHidesNoOther()
    {
        // 1021 objects within each other, plus the post and the list around them. The key contains
        // a bracket and an escaped quote, so counting brackets works only if strings are
        // recognized.
        const QByteArray deep = QByteArray("{\"a]\\\"\":").repeated(1021) + '1' + QByteArray(1021, '}');
        const auto posts = parseJson("[{\"text\": \"Hola\", \"formats\": " + deep + "}, {\"text\": \"Chau\"}]");
        QVERIFY(posts);
        QCOMPARE((*posts)[0]["text"], "Hola");
        QCOMPARE((*posts)[1]["text"], "Chau");
    }
};

QTEST_MAIN(ForeignFilesTest)
#include "foreignfiles_test.moc"
