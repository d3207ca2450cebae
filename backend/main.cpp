/*
 * Runs the backend as a program: it reads the options, builds a LocalBackend, prints its address
 * and stays in the event loop until SIGINT or SIGTERM. Both signals lead to a normal return from
 * main(), so that destructors run and remove the temporary files. A Refusal during the start is
 * printed and gives exit code 1.
 */
#include "localbackend.h"

#include <QCommandLineParser>
#include <QCoreApplication>

#include <csignal>
#include <cstdio>
#include <thread>

using namespace Qt::StringLiterals;

/// The data goes with the program, also when a terminal or a script ends it: uploads are large.
static void quitWhenEnded()
{
    sigset_t ends;
    sigemptyset(&ends);
    sigaddset(&ends, SIGINT);
    sigaddset(&ends, SIGTERM);
    // Threads inherit this mask, so it must be set before any is started; one without it could
    // take the signal and end the process at once.
    pthread_sigmask(SIG_BLOCK, &ends, nullptr);
    std::thread([ends] {
        int end = 0;
        sigwait(&ends, &end);
        // Queued to the application's thread, so a signal that comes before exec() still ends the
        // loop.
        QMetaObject::invokeMethod(qApp, &QCoreApplication::quit);
    }).detach();
}

int main(int argc, char *argv[])
{
    QCoreApplication app(argc, argv);
    quitWhenEnded();
    QCommandLineParser parser;
    parser.setApplicationDescription(u"Answers the client in place of the hosted service, on this computer alone."_s);
    parser.addHelpOption();
    parser.addOptions({
        {u"data"_s, u"Keep the data in this file."_s, u"file"_s},
        {u"memory"_s, u"Keep the data in memory (the default)."_s},
        {u"port"_s, u"First port to try."_s, u"port"_s, u"54321"_s},
        {u"empty"_s, u"Start without the demo data."_s},
        {u"hosted-only"_s, u"Refuse what the hosted service isn't known to have."_s},
        {u"no-captcha"_s, u"Accept sign-ins without a captcha token."_s},
    });
    parser.addPositionalArgument(u"sql"_s, u"SQL files to run after the demo data."_s, u"[sql...]"_s);
    parser.process(app);

    try {
        // `--memory` wins over `--data`, and with neither the name is empty, which means memory
        // too. An unreadable port becomes 0, so any free one is taken.
        const LocalBackend backend({
            .dataFile = parser.isSet(u"memory"_s) ? QString() : parser.value(u"data"_s),
            .port = parser.value(u"port"_s).toUShort(),
            .demoData = !parser.isSet(u"empty"_s),
            .needsCaptcha = !parser.isSet(u"no-captcha"_s),
            .hostedOnly = parser.isSet(u"hosted-only"_s),
            .sqlFiles = parser.positionalArguments(),
        });
        std::printf("Local backend: %s\n", qUtf8Printable(backend.url()));
        // Output to a pipe is buffered, so a script waiting for the address wouldn't see it
        // without this.
        std::fflush(stdout);
        return app.exec();
    } catch (const server::Refusal &refusal) {
        std::fprintf(stderr, "%s\n", qUtf8Printable(refusal.message));
        return 1;
    }
}
