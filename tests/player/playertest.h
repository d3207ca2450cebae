/*
 * Puts a signed-in student, a test backend and a QML engine at a test's disposal, and lets it
 * follow both sides of the player's talk: answer() looks through the messages a signal spy has
 * recorded on the channel, and inPage() runs JavaScript in the web view of the visible window.
 * begin() makes the objects the other helpers use, so it comes first; end() closes the window
 * while the engine and backend are still there.
 */
#pragma once

#include "loginsession.h"
#include "playerwindowchannel.h"
#include "testbackend.h"
#include "webpages.h"

#include <QGuiApplication>
#include <QQuickItem>
#include <QQuickWindow>

static const QString student = "a0000000-0000-4000-8000-000000000001";
static const QString course = "c0000000-0000-4000-8000-000000000001";

/// What the player's tests share: a student who is signed in, and what the program and its page say to each other.
class PlayerTest : public QObject {
protected:
    std::unique_ptr<TestBackend> m_server;
    std::unique_ptr<QQmlEngine> m_engine;
    std::unique_ptr<QSignalSpy> m_sent;

    // The text continues after "from", so a condition can follow the table's name. It is joined in
    // as it stands, with no bound values.
    int count(const QByteArray &sql) { return m_server->database().value("select count(*) from " + sql).toInt(); }

    /// What the program answers to the page.
    const QJsonObject answer(const QString &type)
    {
        // The search doesn't stop at a match, so the latest message of that type wins.
        QJsonObject found;
        const bool came = waitUntil([&] {
            for (const QList<QVariant> &sent : std::as_const(*m_sent)) {
                if (sent.first().toJsonObject()["type"] == type)
                    found = sent.first().toJsonObject();
            }
            return !found.isEmpty();
        });
        // Running out of time only warns and returns an empty object; the test notices when it
        // compares.
        if (!came)
            qWarning() << "No answer" << type;
        // Messages of other types go too, so a later call sees just what is sent from here on.
        m_sent->clear();
        return found;
    }

    static QQuickWindow *visibleWindow()
    {
        QQuickWindow *window = nullptr;
        // The last visible window wins; one that is no QQuickWindow turns the result back to null.
        for (QWindow *candidate : QGuiApplication::topLevelWindows())
            window = candidate->isVisible() ? qobject_cast<QQuickWindow *>(candidate) : window;
        return window;
    }

    /// What the open page answers.
    QVariant inPage(const QString &script)
    {
        const QQuickWindow *window = visibleWindow();
        QQuickItem *page = nullptr;
        for (QQuickItem *item : window ? window->findChildren<QQuickItem *>() : QList<QQuickItem *>())
            page = item->inherits("QQuickWebEngineView") ? item : page;
        if (!page)
            return {};
        QJSValue answer = m_engine->newObject();
        // The script's result comes later, through a callback. It writes into an object shared
        // with C++, where the mere presence of "value" means that it has come, even if it is
        // undefined.
        const QJSValue keep = m_engine->evaluate("(answer => value => answer.value = value)").call({answer});
        const QJSValue view = m_engine->newQObject(page);
        view.property("runJavaScript").callWithInstance(view, {script, keep});
        return waitUntil([&] { return answer.hasProperty("value"); }) ? answer.property("value").toVariant() : QVariant();
    }

    void begin()
    {
        m_server = std::make_unique<TestBackend>();
        m_engine = std::make_unique<QQmlEngine>();
        m_engine->addImportPath("qrc:/qt/qml");
        shared<PlayerWindowChannel>().setEngine(m_engine.get());
        // Listening starts before the sign-in, so what is sent during it is recorded as well.
        m_sent = std::make_unique<QSignalSpy>(&shared<PlayerWindowChannel>(), &PlayerWindowChannel::sent);
        shared<LoginSession>(); // begins with the sign-in
        signIn("estudiante@demo.test");
    }
    void end()
    {
        shared<PlayerWindowChannel>().closePlayerWindow();
        // The window may close with a delay, and its QML needs the engine until then.
        QTRY_VERIFY(QGuiApplication::topLevelWindows().isEmpty());
        m_server.reset();
        m_engine.reset();
    }
};

/// Runs a test in which pages can be opened.
template <class Test> int runWithPages(int argc, char *argv[])
{
    // Comes before the application object, as the set-up of Qt WebEngine must.
    prepareWebPages();
    QGuiApplication app(argc, argv);
    Test test;
    return runTests(&test, argc, argv);
}
