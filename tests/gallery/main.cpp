/*
 * Runs the gallery's QML pages on made-up data, either in a window to browse or as a batch that
 * saves pictures. The sample home folder, test backend, sign-in and look are set up before the
 * engine loads Gallery.qml with the list of pages. When a folder is given, the root window is
 * driven through its page and pageHeight properties, with a PNG for each pair of page and look;
 * otherwise the event loop runs until the window is done.
 */
#include "appearancecontroller.h"
#include "applocalecontroller.h"
#include "fontscalestore.h"
#include "look.h"
#include "sessionstorage.h"
#include "testbackend.h"

#include <QCommandLineParser>
#include <QDir>
#include <QGuiApplication>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

const QString PagesFolder = ":/qt/qml/TavelloGallery/pages/";

/// The person whose files the gallery shows.
class SampleHome {
public:
    SampleHome()
    {
        // main makes this object before QGuiApplication, so whatever looks up HOME later finds the
        // temporary folder and not the real one.
        qputenv("HOME", m_folder.path().toUtf8());
        for (const QString folder : {"Desktop", "Documents/Vacío", "Downloads", "Pictures/Viaje 2", "Pictures/Viaje 10"})
            QDir(m_folder.path()).mkpath(folder);
        // Hues go from 0 to 330 in steps of 30, so the twelve pictures differ in colour and stay
        // within the hue range.
        for (int i = 0; i < 12; ++i) {
            QImage picture(600, 400, QImage::Format_RGB32);
            picture.fill(QColor::fromHsv(i * 30, 140, 200));
            picture.save(m_folder.filePath(QString("Pictures/Foto %1.png").arg(i + 1)));
        }
        QFile(m_folder.filePath("Documents/Tavello_Términos_de_uso_v2.1.pdf")).open(QIODevice::WriteOnly);
    }

private:
    // Deletes the folder when destroyed. As the first local of main, it outlives the application
    // and the backend.
    QTemporaryDir m_folder;
};

void show(const QString &look)
{
    auto &appearance = shared<AppearanceController>();
    if (look == "light" || look == "dark") {
        appearance.setThemeMode(look == "light" ? AppearanceController::Light : AppearanceController::Dark);
    } else {
        appearance.switchToDayPhasePalette();
        // "19:30" gives the palette of today at 19:30.
        appearance.showDayPalette(dayPaletteAt(QDateTime(QDate::currentDate(), QTime::fromString(look, "hh:mm"))));
    }
}

void shoot(QQuickWindow &window, const QStringList &pages, const QStringList &looks, const QDir &folder)
{
    folder.mkpath(".");
    for (const QString &page : pages) {
        window.setProperty("page", page);
        for (const QString &look : looks) {
            show(look);
            // qWait keeps handling events, so the page can load and lay itself out before
            // pageHeight is read. The second wait lets the new height be drawn before the grab.
            QTest::qWait(350);
            window.setHeight(qMax(600, window.property("pageHeight").toInt()));
            QTest::qWait(350);
            // The copy is needed because remove changes the string: "19:30" becomes "1930", which
            // avoids a colon in the file name.
            window.grabWindow().save(folder.filePath(page + "-" + QString(look).remove(':') + ".png"));
        }
    }
}

}

int main(int argc, char *argv[])
{
    const SampleHome home;
    QGuiApplication app(argc, argv);
    const TestBackend service;
    shared<SessionStorage>().setRemembered(false);
    signIn("estudiante@demo.test");
    prepareLook();
    shared<AppLocaleController>();
    QCommandLineParser parser;
    parser.addHelpOption();
    parser.addOption({"shoot", "Saves a picture of every page and ends.", "folder"});
    parser.addOption({"page", "Only this page. May be given several times.", "name"});
    parser.addOption({"look", "light, dark or a time of day such as 19:30. May be given several times.", "look"});
    parser.addOption({"text", "The size of texts, from 0 to 2.", "step"});
    parser.process(app);

    QStringList pages = parser.values("page");
    if (pages.isEmpty()) {
        // Cutting four characters drops ".qml", so "Example.qml" becomes page "Example".
        for (const QString &file : QDir(PagesFolder).entryList({"*.qml"}))
            pages.append(file.chopped(4));
    }
    const QStringList looks = parser.isSet("look") ? parser.values("look") : QStringList{"light", "dark"};

    if (parser.isSet("text"))
        shared<FontScaleStore>().setStep(FontScaleStore::FontScaleStep(parser.value("text").toInt()));

    // Stays 1 when the QML fails to load and there is no root object, so a script can notice.
    int result = 1;
    {
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        // Comes before load, so that the window starts in the first look asked for.
        show(looks.first());
        engine.setInitialProperties({{"pages", pages}, {"page", pages.first()}});
        engine.load("qrc:/qt/qml/TavelloGallery/Gallery.qml");
        if (!engine.rootObjects().isEmpty()) {
            if (parser.isSet("shoot")) {
                shoot(*qobject_cast<QQuickWindow *>(engine.rootObjects().first()), pages, looks, QDir(parser.value("shoot")));
                result = 0;
            } else {
                result = app.exec();
            }
        }
    }
    return result;
}
