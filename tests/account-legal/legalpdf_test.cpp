/*
 * Checks the PDF copy of a legal document: its text, its file name and what the person is told
 * after saving. The PDF is built in memory and read back with QPdfDocument, so the checks see the
 * text that a reader gets. For saving, a FakeOutside gives the chosen paths, and the outcome is
 * read from the snack bars.
 */
#include "clock.h"
#include "fakeoutside.h"
#include "legalcopy.h"
#include "legalpdf.h"
#include "look.h"
#include "shared.h"
#include "snackbars.h"

#include <QBuffer>
#include <QPdfDocument>
#include <QPdfSelection>
#include <QTemporaryDir>
#include <QtTest>

#include <csignal>
#include <sys/resource.h>

static LegalDocument sample(const QString &content = "Un párrafo.")
{
    return {
        .id = "1", .type = "platform_terms", .version = "2.1", .title = "Términos de uso", .content = content, .language = "es"};
}

class LegalPdfTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void initTestCase() { prepareLook(); }
    void cleanup() { deleteSharedObjects(); }

    void hasItsPages()
    {
        // The time of issue is printed on each page, so it has to stand still.
        const StoppedClock clock(QDateTime(QDate(2026, 3, 5), QTime(9, 7)));
        QString content = "# Alcance\n\n**Importante**: esto *rige* para todos.\n\n- Uno\nperdido\n- Dos\n\n> Una cita.";
        // Sixty sections fill more than two pages, which the checks of page numbers and page
        // breaks need.
        for (int i = 1; i <= 60; ++i)
            content +=
                QString("\n\n## Punto %1\n\nUn párrafo que llena la página, línea a línea, hasta que hace falta otra.").arg(i);

        QByteArray bytes = buildLegalDocumentPdf(sample(content));
        QBuffer file(&bytes);
        file.open(QIODevice::ReadOnly);
        QPdfDocument pdf;
        pdf.load(&file);
        QCOMPARE(pdf.status(), QPdfDocument::Status::Ready);
        QCOMPARE(pdf.metaData(QPdfDocument::MetaDataField::Title), "Términos de uso");
        QCOMPARE(pdf.metaData(QPdfDocument::MetaDataField::Author), "Tavello");

        const int pages = pdf.pageCount();
        QVERIFY(pages > 2);
        // The first 16 of its 64 digits belong on each page, and all of them on the last.
        const QString fingerprint = QCryptographicHash::hash(content.toUtf8(), QCryptographicHash::Sha256).toHex();
        QStringList texts;
        for (int page = 0; page < pages; ++page) {
            texts.append(pdf.getAllText(page).text().simplified());
            QVERIFY(texts[page].contains(
                "Términos de uso · v2.1 · huella " + fingerprint.left(16) + " · copia emitida el 05/03/2026 09:07"));
            QVERIFY(texts[page].contains(QString("%1 / %2").arg(page + 1).arg(pages)));
            QCOMPARE(texts[page].contains("Versión 2.1 · Español"), page == 0);
        }
        // Marks for headings, bold text and quotes are gone and the items have letters, but single
        // asterisks stay, and the loose line after the first item is left out.
        QVERIFY(texts.first().contains("Alcance Importante: esto *rige* para todos. a) Uno b) Dos Una cita. Punto 1 "));
        QVERIFY(texts.last().contains("Huella completa del texto (SHA-256): " + fingerprint));
        const QString all = texts.join(' ');
        // A page break must neither lose nor repeat a section. The words after the number keep
        // "Punto 1" from also matching "Punto 10".
        for (int i = 1; i <= 60; ++i)
            QCOMPARE(all.count(QString("Punto %1 Un párrafo").arg(i)), 1);
    }

    void isNamedAfterTheDocument_data()
    {
        QTest::addColumn<QString>("title");
        QTest::addColumn<QString>("name");
        QTest::newRow("punctuation") << "Términos y Condiciones (2026)"
                                     << "Tavello_Términos_y_Condiciones_2026_v2.1.pdf";
        QTest::newRow("a dash") << "Política de Privacidad — Versión 2"
                                << "Tavello_Política_de_Privacidad_Versión_2_v2.1.pdf";
        // No letter or digit is left of this title, so the document's type takes its place.
        QTest::newRow("nothing else") << "¿…?" << "Tavello_platform_terms_v2.1.pdf";
    }
    void isNamedAfterTheDocument()
    {
        QFETCH(QString, title);
        LegalDocument document = sample();
        document.title = title;
        QTEST(legalDocumentFileName(document), "name");
    }

    void tellsWhetherItWasSaved()
    {
        const QTemporaryDir folder;
        const QString path = folder.filePath("copia.pdf");
        FakeOutside outside;
        // Used in this order: the empty path is a cancelled choice, and the other two name the
        // same file, so the last save goes over an existing copy.
        outside.answers = {QString(), path, path};

        LegalCopy::save(sample());
        QVERIFY2(!snackBars().showing(), "thought better of it");

        LegalCopy::save(sample());
        QTRY_COMPARE(snackBars().current().text, "Copia guardada.");
        snackBars().runAction();
        QCOMPARE(outside.revealed, {path});
        QFile file(path);
        QVERIFY(file.open(QIODevice::ReadOnly) && file.read(5) == "%PDF-");
        const qint64 size = file.size();
        // More than the limit set below, so that the same document can't be written whole there.
        QVERIFY(size > 4096);

        // No more room than this: as on a full disk, a part is written.
        signal(SIGXFSZ, SIG_IGN);
        // Past this limit the system sends SIGXFSZ, which would end the process. With the signal
        // ignored, the write fails instead.
        rlimit limit;
        getrlimit(RLIMIT_FSIZE, &limit);
        // A failed check returns early, and the limit would then hold for the rest of the process.
        const auto reset = qScopeGuard([limit] { setrlimit(RLIMIT_FSIZE, &limit); });
        // Only the soft limit is lowered, because an ordinary process can't raise the hard one
        // again.
        const rlimit little{4096, limit.rlim_max};
        setrlimit(RLIMIT_FSIZE, &little);
        snackBars().close();
        LegalCopy::save(sample());
        QTRY_COMPARE(snackBars().current().text, "No se pudo guardar la copia. No hay lugar en el disco.");
        // The failed save must leave the earlier copy whole.
        QCOMPARE(QFileInfo(path).size(), size);

        snackBars().close();
        setrlimit(RLIMIT_FSIZE, &limit);
        // The folder "gone" doesn't exist, so this failure has another reason and needs another
        // message.
        outside.answers = {folder.filePath("gone/copia.pdf")};
        LegalCopy::save(sample());
        QVERIFY2(snackBars().current().text.contains("No se puede escribir en"), qPrintable(snackBars().current().text));
    }
};

QTEST_MAIN(LegalPdfTest)
#include "legalpdf_test.moc"
