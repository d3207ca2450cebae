/*
 * Tests the log and the preferences, both kept in the data folder. After deleteSharedObjects the
 * next call of preferences() has to read its file again, which serves as a restart. cleanup also
 * removes the whole folder, so no test finds the files of another.
 */
#include "applog.h"
#include "datafolder.h"
#include "preferences.h"
#include "shared.h"

#include <QRegularExpression>
#include <QTest>

class PreferencesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void cleanup()
    {
        deleteSharedObjects();
        dataFolder().removeRecursively();
    }

    void aRunBeginsWithoutALogThatIsTooLong()
    {
        const QString path = dataFolder().filePath("logs/app.log");
        dataFolder().mkpath("logs");
        QFile old(path);
        // One byte more than 512 KiB.
        QVERIFY(old.open(QIODevice::WriteOnly) && old.resize(512 * 1024 + 1));
        writeAppLog("uno");
        writeAppLog("dos");

        QFile log(path);
        QVERIFY(log.open(QIODevice::ReadOnly));
        // The pattern begins at the start of the file, so nothing of the old log may be left, and
        // the second line has to follow the first instead of starting the log anew.
        const QRegularExpression lines("^\\d{4}-\\d\\d-\\d\\dT[\\d:.]+ \\[\\+\\d+ms\\] uno\n\\S+ \\S+ dos\n$");
        QVERIFY(lines.match(log.readAll()).hasMatch());
    }

    void keepsEachTypeOverARestart()
    {
        preferences().set("remember_session", false);
        preferences().set("pref_font_scale", 1.2);
        preferences().set("audio_mode", "mono");
        preferences().set("open_folders", QStringList{"a", "b"});
        preferences().set("gone", "x");
        preferences().remove("gone");
        // Neither the group nor others may read the file.
        QCOMPARE(QFile::permissions(dataFolder().filePath("preferences.json")) & (QFile::ReadGroup | QFile::ReadOther),
            QFile::Permissions());
        deleteSharedObjects();

        // The fallback is the opposite of what was stored, so a lost value would show.
        QCOMPARE(preferences().get("remember_session", true), false);
        QCOMPARE(preferences().get<double>("pref_font_scale"), 1.2);
        QCOMPARE(preferences().get<QString>("audio_mode"), "mono");
        QCOMPARE(preferences().get<QStringList>("open_folders"), QStringList({"a", "b"}));
        QCOMPARE(preferences().get<QString>("gone", "none"), "none");
        // The stored value is a text; asked for as a bool, it gives the fallback.
        QCOMPARE(preferences().get("audio_mode", true), true);
    }

    void anUnreadableFileIsKeptAside()
    {
        dataFolder().mkpath(".");
        QFile file(dataFolder().filePath("preferences.json"));
        QVERIFY(file.open(QIODevice::WriteOnly));
        // Breaks off in the middle of a value, like a write that was interrupted.
        file.write("{\"audio_mode\": \"mo");
        file.close();

        QCOMPARE(preferences().get<QString>("audio_mode", "stereo"), "stereo");
        // This writes a new file, and the unreadable one must still be there afterwards, under its
        // other name.
        preferences().set("audio_mode", "mono");
        QFile aside(dataFolder().filePath("preferences.json.broken"));
        QVERIFY(aside.open(QIODevice::ReadOnly));
        QCOMPARE(aside.readAll(), "{\"audio_mode\": \"mo");
        QFile log(dataFolder().filePath("logs/app.log"));
        QVERIFY(log.open(QIODevice::ReadOnly));
        QVERIFY(log.readAll().contains("preferences.json.broken"));
    }

    void worksWithoutAFolder()
    {
        QFile inTheWay(dataFolder().path());
        // A plain file where the folder should be keeps the folder from being created, so the
        // value can last only in memory.
        QVERIFY(inTheWay.open(QIODevice::WriteOnly));
        preferences().set("audio_mode", "mono");
        QCOMPARE(preferences().get<QString>("audio_mode"), "mono");
        // Removed here because removeRecursively in cleanup is meant for a folder.
        inTheWay.remove();
    }
};

QTEST_GUILESS_MAIN(PreferencesTest)
#include "preferences_test.moc"
