/*
 * Leads the program's file dialogs by keys and mouse through a temporary home folder with a few
 * known files. A test starts a dialog with runDetached(), mostly by way of await(), which puts the
 * answer into m_picked. As the dialog runs on the event loop, the test finds its way by waiting
 * for the text of the focused item, and at last for m_picked. The tests share the window, the
 * files and the folder in which a dialog last ended, so their order matters.
 */
#include "applocalecontroller.h"
#include "authclient.h"
#include "backendclient.h"
#include "outside.h"
#include "savefile.h"
#include "screenstate.h"
#include "shared.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTemporaryDir>
#include <QTest>

/// The program's own file dialogs.
class FileDialogTest : public QObject {
    Q_OBJECT

private:
    // Stands before the engine, so it is destroyed after it and the folder outlives the window.
    QTemporaryDir m_home;
    QQmlApplicationEngine m_engine;
    // Belongs to the engine, which made it from the QML text.
    QQuickWindow *m_window = nullptr;
    QStringList m_picked;

    QString path(const QString &name) const { return m_home.filePath(name); }
    // Opening a file for writing creates it, empty. Its folder has to exist already.
    void make(const QString &name) const { QVERIFY(QFile(path(name)).open(QIODevice::WriteOnly)); }
    /// The text of what the keyboard is on.
    QString focused() const
    {
        // Nothing may have the keyboard while a dialog comes or goes. That gives an empty text, so
        // that waiting can go on.
        QObject *item = m_window->activeFocusItem();
        return item ? item->property("text").toString() : QString();
    }
    void press(Qt::Key key, Qt::KeyboardModifiers modifiers = {}) { QTest::keyClick(m_window, key, modifiers); }
    void type(const char *text)
    {
        while (*text)
            QTest::keyClick(m_window, *text++);
    }
    template <class T> Task<> await(Task<T> dialog)
    {
        // Emptied before the wait, or the answer of the dialog before could pass for this one. A
        // single path and a list of paths can both be appended below.
        m_picked.clear();
        m_picked = QStringList() << co_await dialog;
    }

private Q_SLOTS:
    void initTestCase()
    {
        shared<AppLocaleController>(); // names stand in the order of its language
        // Has to come before the first dialog, so that "~" and the usual folders lead into the
        // temporary home.
        qputenv("HOME", m_home.path().toUtf8());
        qputenv("TAVELLO_BACKEND", "http://127.0.0.1:1"); // nobody answers there
        for (const QString folder : {"Pictures/Viaje 10", "Pictures/Viaje 2", "Documents/Facultad", "Downloads"})
            QVERIFY(QDir(m_home.path()).mkpath(folder));
        // Each name tests one thing: numbers of different length, an accent with a suffix in
        // capitals, a type that the filter leaves out, a hidden file, and a last one.
        for (const QString file : {"foto 10.png", "Álbum.JPG", "foto 2.png", "notas.txt", ".oculta.png", "zoo.png"})
            make("Pictures/" + file);
        make("Pictures/Viaje 2/tesis.pdf");

        m_engine.addImportPath("qrc:/qt/qml");
        m_engine.loadData("import QtQuick\nWindow { visible: true; width: 900; height: 700 }");
        m_window = qobject_cast<QQuickWindow *>(m_engine.rootObjects().value(0));
        QVERIFY(m_window);
        m_window->requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(m_window));
    }

    void picksAPicture()
    {
        runDetached(await(outside().pickFile("Elegí tu foto", {"Imágenes (*.png *.jpg)"})));
        QStringList listed;
        QTRY_COMPARE(focused(), "Viaje 2");
        // Each row is read before the key moves on. The sixth key finds no further row and stays
        // on the last.
        for (int row = 0; row < 6; ++row) {
            listed.append(focused());
            press(Qt::Key_Down);
        }
        // Folders come first, 2 stands before 10, "Á" is sorted as an A, and "*.jpg" also finds
        // "JPG".
        QCOMPARE(listed, QStringList({"Viaje 2", "Viaje 10", "Álbum.JPG", "foto 2.png", "foto 10.png", "zoo.png"}));
        // Typed letters lead to the first name that begins with them, here from the end of the
        // list back up.
        type("foto");
        QCOMPARE(focused(), "foto 2.png");
        press(Qt::Key_Return);
        QTRY_COMPARE(m_picked, QStringList(path("Pictures/foto 2.png")));
    }

    void picksSeveralFiles()
    {
        runDetached(await(outside().pickFiles("Elegí los archivos", {"Imágenes (*.png *.jpg)"})));
        QTRY_COMPARE(focused(), "Viaje 2");
        press(Qt::Key_End);
        // Leads to the folder above, with the keyboard on the folder that was left.
        press(Qt::Key_Backspace);
        QTRY_COMPARE(focused(), "Pictures");
        press(Qt::Key_Up, Qt::ShiftModifier); // from a row that this folder has, not from the last one of "Pictures"
        press(Qt::Key_Down);
        press(Qt::Key_Return);
        QTRY_COMPARE(focused(), "Viaje 2");
        type("foto");
        // Adds the next row, "foto 10.png", to the one that the letters found.
        press(Qt::Key_Down, Qt::ShiftModifier);
        press(Qt::Key_Return);
        QTRY_COMPARE(m_picked, QStringList({path("Pictures/foto 2.png"), path("Pictures/foto 10.png")}));
    }

    void goesWhereATypedPathLeads()
    {
        runDetached(await(outside().pickFolder("Elegí una carpeta")));
        QTRY_COMPARE(focused(), "Facultad");
        // Two steps back from the list lie the path and its full text, which the typed one
        // replaces.
        press(Qt::Key_Backtab);
        press(Qt::Key_Backtab);
        QTRY_COMPARE(focused(), path("Documents"));
        press(Qt::Key_A, Qt::ControlModifier);
        type("~/Pictures");
        press(Qt::Key_Return);
        QTRY_COMPARE(focused(), "Viaje 2");
        // Return on a folder opens it and does not pick it, so Backspace has to lead out again.
        press(Qt::Key_Return);
        press(Qt::Key_Backspace);
        QTRY_COMPARE(focused(), "Viaje 2");
        press(Qt::Key_Down);
        // Leaves the list first, so that Return now takes "Viaje 10" instead of opening it.
        press(Qt::Key_Tab);
        press(Qt::Key_Return);
        QTRY_COMPARE(m_picked, QStringList(path("Pictures/Viaje 10")));
    }

    void asksBeforeItReplacesAFile()
    {
        // The first dialog for saving starts in "Downloads", so this is the file in its way.
        make("Downloads/copia.pdf");
        runDetached(await(outside().pickSavePath("Guardar", "Certificado.pdf")));
        QTRY_COMPARE(focused(), "Certificado.pdf");
        type("copia"); // in place of what stands before the suffix
        QCOMPARE(focused(), "copia.pdf");
        press(Qt::Key_Return);
        // The question starts on its harmless answer: pressing Return twice replaces nothing and
        // leads back to the name.
        QTRY_COMPARE(focused(), "Cancelar");
        press(Qt::Key_Return);
        QTRY_COMPARE(focused(), "copia.pdf");
        press(Qt::Key_A, Qt::ControlModifier);
        // Typed without a suffix, the name gets the one that was proposed: "otra" becomes
        // "otra.pdf".
        type("~/Documents/otra");
        press(Qt::Key_Return);
        QTRY_COMPARE(m_picked, QStringList(path("Documents/otra.pdf")));

        // Starts in "Documents", where the last one ended. No such file is there, so no question
        // comes.
        runDetached(await(outside().pickSavePath("Guardar", "Certificado.pdf")));
        QTRY_COMPARE(focused(), "Certificado.pdf");
        press(Qt::Key_Return);
        QTRY_COMPARE(m_picked, QStringList(path("Documents/Certificado.pdf")));
    }

    void endsWithItsSession()
    {
        backend().auth().adopt({.accessToken = "a", .expiresAt = QDateTime::currentDateTime().addDays(1), .userId = "ana"});
        bool made = false;
        // Notes whether the content was ever asked for, which must not happen once the session is
        // over.
        const auto content = [&made]() -> Task<QByteArray> {
            made = true;
            co_return "of Ana's students";
        };
        runDetached(saveFile({.title = "Guardar", .name = "Alumnos.csv", .content = content}));
        QTRY_COMPARE(focused(), "Alumnos.csv");
        runDetached(backend().auth().signOut());
        QTRY_VERIFY(focused() != "Alumnos.csv");
        press(Qt::Key_Return);
        QVERIFY(!made);
        QVERIFY(!QFile::exists(path("Downloads/Alumnos.csv")));
    }

    void picksByMouse()
    {
        runDetached(await(outside().pickFiles("Elegí los archivos", {"Imágenes (*.png *.jpg)"})));
        QTRY_COMPARE(focused(), "Viaje 2");
        const QQuickItem *first = m_window->activeFocusItem();
        // Works out the places once, from the first row. They serve for the second dialog too,
        // which has its rows in the same place.
        const auto row = [place = first->mapToScene({40, 20}), height = first->height()](
                             int number) { return (place + QPointF(0, number * height)).toPoint(); };
        QTest::mouseClick(m_window, Qt::LeftButton, {}, row(2));
        QTest::mouseClick(m_window, Qt::LeftButton, Qt::ControlModifier, row(5));
        QTest::mouseClick(m_window, Qt::LeftButton, Qt::ControlModifier, row(3));
        // A second click with Ctrl takes "Álbum.JPG" out again. The others come in the order of
        // the clicks, "zoo.png" first, and not in that of the list.
        QTest::mouseClick(m_window, Qt::LeftButton, Qt::ControlModifier, row(2));
        press(Qt::Key_Return);
        QTRY_COMPARE(m_picked, QStringList({path("Pictures/zoo.png"), path("Pictures/foto 2.png")}));

        runDetached(await(outside().pickFile("Elegí un archivo", {})));
        QTRY_COMPARE(focused(), "Viaje 2"); // where the last folder was picked
        // The first row is a folder, so a double click opens it; on the file inside, it picks.
        QTest::mouseDClick(m_window, Qt::LeftButton, {}, row(0));
        QTRY_COMPARE(focused(), "tesis.pdf");
        QTest::mouseDClick(m_window, Qt::LeftButton, {}, row(0));
        QTRY_COMPARE(m_picked, QStringList(path("Pictures/Viaje 2/tesis.pdf")));
    }
};

QTEST_MAIN(FileDialogTest)
#include "filedialog_test.moc"
