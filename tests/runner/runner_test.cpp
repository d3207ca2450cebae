/*
 * Checks what happens around the interface: the log, the hand-over between two starts, the
 * registration of the link scheme and the watchdog. For the hand-over this very binary runs again
 * with --start: main() then leads to startAsProgram(), which reports on its standard output, and
 * OtherStart reads those lines. The tests that write desktop files point the XDG folders at
 * temporary ones first.
 */
#include "datafolder.h"
#include "nativelog.h"
#include "singleinstance.h"
#include "urlscheme.h"
#include "watchdog.h"

#include <QCoreApplication>
#include <QProcess>
#include <QTemporaryDir>
#include <QTest>
#include <csignal>
#include <sys/resource.h>

using Start = SingleInstance::Start;

static QString logPath()
{
    return dataFolder().filePath("logs/native.log");
}

// A file that can't be opened reads as empty.
static QString read(const QString &path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
}

/// Another start of the program. It says how it went, and then which links reach it.
class OtherStart : public QProcess {
public:
    // The child inherits the environment of this moment, including the runtime folder set in
    // main().
    explicit OtherStart(const QString &link = {}) { start(QCoreApplication::applicationFilePath(), {"--start", link}); }

    ~OtherStart() override
    {
        // On Unix this is SIGKILL, which also ends a process halted by SIGSTOP. Waiting then
        // collects it before the QProcess goes.
        kill();
        waitForFinished();
    }

    QString nextLine()
    {
        while (!canReadLine()) {
            // Ten seconds without new output count as silence; the word returned differs from what
            // a start can say about itself.
            if (!waitForReadyRead(10000))
                return "nothing";
        }
        // Trimming also removes the blank before an empty token, so a start without link and token
        // reads as an empty line.
        return QString::fromUtf8(readLine()).trimmed();
    }
};

static int startAsProgram(const QString &link)
{
    SingleInstance instance;
    const auto say = [](const QString &line) {
        std::fputs((line + '\n').toUtf8().constData(), stdout);
        // Standard output is a pipe here and would be buffered, leaving the reader waiting for a
        // line already written.
        std::fflush(stdout);
    };
    const Start start = instance.start(link, 1000);
    // The enum value is the index, so the texts must keep the order of Start.
    say(QStringList{"first", "handed over", "no answer"}[int(start)]);
    QObject::connect(&instance, &SingleInstance::startedAgain,
        [&say](const QString &text) { say(text + ' ' + qEnvironmentVariable("XDG_ACTIVATION_TOKEN")); });
    // Only the first one stays and needs the event loop to hear of later starts; the others end at
    // once.
    return start == Start::First ? QCoreApplication::exec() : 0;
}

class RunnerTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // First: the size counts at the first line of a run only.
    void theLogStartsAnewWhenLarge()
    {
        QVERIFY(dataFolder().mkpath("logs"));
        QFile old(logPath());
        QVERIFY(old.open(QIODevice::WriteOnly));
        // 524289 bytes, one more than 512 KiB.
        old.write(QByteArray(512 * 1024 + 1, 'x'));
        old.close();

        writeNativeLog("---- arranque ----");
        // The pattern spans the whole file, so it fails if any of the old x remain or a second
        // line was written.
        const QRegularExpression line(
            "^\\d{4}-\\d\\d-\\d\\d \\d\\d:\\d\\d:\\d\\d\\.\\d{3} \\[pid \\d+ tid \\d+\\] ---- arranque ----\n$");
        QVERIFY2(line.match(read(logPath())).hasMatch(), qPrintable(read(logPath()).left(200)));
    }

    void aLaterStartHandsItsLinkOver()
    {
        OtherStart first;
        QCOMPARE(first.nextLine(), "first");
        QCOMPARE(OtherStart().nextLine(), "handed over");
        QCOMPARE(first.nextLine(), "");
        // The first start is already running without this token, so if it prints one, the token
        // came with the hand-over. It is removed once the later start has its copy.
        qputenv("XDG_ACTIVATION_TOKEN", "token");
        OtherStart later("tavello://open/i/course/á?x=1 2");
        qunsetenv("XDG_ACTIVATION_TOKEN");
        QCOMPARE(later.nextLine(), "handed over");
        QCOMPARE(first.nextLine(), "tavello://open/i/course/á?x=1 2 token");
    }

    void aHungFirstOneIsNotWaitedForLong()
    {
        OtherStart first;
        QCOMPARE(first.nextLine(), "first");
        ::kill(pid_t(first.processId()), SIGSTOP);
        OtherStart later;
        QCOMPARE(later.nextLine(), "no answer");
        QVERIFY(later.waitForFinished());
    }

    // A killed process can't tidy up after itself, so whatever it leaves behind must not keep the
    // next start from being first and taking links.
    void aKilledFirstOneLeavesTheWayFree()
    {
        {
            OtherStart first;
            QCOMPARE(first.nextLine(), "first");
            first.kill();
            QVERIFY(first.waitForFinished());
        }
        OtherStart next;
        QCOMPARE(next.nextLine(), "first");
        QCOMPARE(OtherStart().nextLine(), "handed over");
    }

    void theSchemeIsRegisteredOnce()
    {
        QTemporaryDir home;
        qputenv("XDG_DATA_HOME", home.path().toUtf8());
        qputenv("XDG_CONFIG_HOME", home.path().toUtf8());
        const QString entry = home.filePath("applications/tavello.desktop");
        const QString defaults = home.filePath("mimeapps.list");
        QFile file(defaults);
        QVERIFY(file.open(QIODevice::WriteOnly));
        // The file already has entries of other programs in two sections, and both must survive.
        file.write("[Added Associations]\ntext/html=a.desktop;\n\n[Default Applications]\ntext/html=a.desktop\n");
        file.close();

        registerUrlScheme("/opt/100% \"mine\"/tavello_app");
        // In an Exec line a single % begins a field code, so it is doubled. The quote ends up
        // behind two backslashes: one level for the quoted argument, one for the text value of the
        // entry.
        QVERIFY(read(entry).contains("\nExec=\"/opt/100%% \\\\\"mine\\\\\"/tavello_app\" %u\n"));
        QCOMPARE(read(defaults),
            "[Added Associations]\ntext/html=a.desktop;\n\n[Default Applications]\n"
            "x-scheme-handler/tavello=tavello.desktop\ntext/html=a.desktop\n");

        // Nothing to write, so nothing that could fail in a folder without write access either.
        const QDateTime written = QFileInfo(entry).lastModified();
        // Lets the clock move on, so that an equal time below means no write and not merely a
        // quick one.
        QTest::qWait(20);
        registerUrlScheme("/opt/100% \"mine\"/tavello_app");
        QCOMPARE(QFileInfo(entry).lastModified(), written);
        registerUrlScheme("/opt/other");
        QVERIFY(read(entry).contains("\nExec=\"/opt/other\" %u\n"));
    }

    void aFullDiskLeavesTheOtherProgramsOfTheDesktop()
    {
        QTemporaryDir home;
        qputenv("XDG_DATA_HOME", home.path().toUtf8());
        qputenv("XDG_CONFIG_HOME", home.path().toUtf8());
        const QByteArray others = "[Default Applications]\ntext/html=a.desktop\n";
        QFile defaults(home.filePath("mimeapps.list"));
        QVERIFY(defaults.open(QIODevice::WriteOnly));
        defaults.write(others);
        defaults.close();

        // Without this, a write beyond the limit would end the process; now it just fails, as on a
        // full disk.
        signal(SIGXFSZ, SIG_IGN);
        rlimit before;
        getrlimit(RLIMIT_FSIZE, &before);
        // The limit is exactly the 43 bytes already there, so the old content fits and one more
        // line doesn't. The hard limit stays, which allows the soft one to be raised again.
        const rlimit full{rlim_t(others.size()), before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &full);
        registerUrlScheme("/opt/tavello_app");
        // Restored before the comparison, because a failing one returns from the test at once.
        setrlimit(RLIMIT_FSIZE, &before);
        QCOMPARE(read(defaults.fileName()), QString(others));
    }

    void aBlockedInterfaceIsNoted()
    {
        using namespace std::chrono_literals;
        const Watchdog watchdog(10ms, 800ms);
        // qWait() keeps the event loop running, so a second passes without a note although the
        // limit is 800 ms. sleep_for() below really blocks the thread for longer than that.
        QTest::qWait(1000);
        QVERIFY(!read(logPath()).contains("no responde"));
        std::this_thread::sleep_for(1200ms);
        QVERIFY(read(logPath()).contains("el hilo de la interfaz no responde"));
        QTRY_VERIFY(read(logPath()).contains("responde de nuevo"));
    }
};

int main(int argc, char *argv[])
{
    QCoreApplication program(argc, argv);
    if (program.arguments().value(1) == "--start")
        return startAsProgram(program.arguments().value(2));
    // Set before a child can start, and declared ahead of the test so that the folder outlives it.
    QTemporaryDir runtime;
    qputenv("XDG_RUNTIME_DIR", runtime.path().toUtf8());
    RunnerTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "runner_test.moc"
