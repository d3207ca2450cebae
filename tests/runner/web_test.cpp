/*
 * Opens real player windows with small pages and follows the messages between page and program.
 * Signals of the shared PlayerWindowChannel are gathered in lists, which the tests poll because
 * the browser engine answers later, through the event loop. Tests wait for the page to report
 * before they send to it or judge it. The engine is prepared in main() before the application
 * object exists, and channel and QML engine are made anew for each test.
 */
#include "fakeoutside.h"
#include "playerwindowchannel.h"
#include "webpages.h"

#include <QSignalSpy>
#include <QTest>

class WebTest : public QObject {
    Q_OBJECT

private:
    std::unique_ptr<QQmlEngine> m_engine;
    // Filled together with m_messages, so one index serves both lists.
    QStringList m_actions;
    QList<QJsonObject> m_messages;
    QStringList m_noted;

    static PlayerWindowChannel &player() { return shared<PlayerWindowChannel>(); }

    // The nonce is what allows this script to run; scripts in body come without it. The body
    // stands first, so its elements exist when the script looks for them.
    static QString page(const QString &script, const QString &body = {})
    {
        return "<!doctype html><meta charset=utf-8>" + body + "<script nonce=" + pageScriptNonce() +
            ">const program = window.chrome.webview;" + script + "</script>";
    }

private Q_SLOTS:
    void init()
    {
        m_engine = std::make_unique<QQmlEngine>();
        m_engine->addImportPath("qrc:/qt/qml");
        m_actions.clear();
        m_messages.clear();
        m_noted.clear();
        // The channel gets a bare pointer while the test keeps ownership, so cleanup() deletes the
        // channel before the engine.
        player().setEngine(m_engine.get());
        // Connected again for each test, since cleanup() deletes the channel and its connections
        // with it.
        connect(&player(), &PlayerWindowChannel::playerWindowMessage, this, [this](const QJsonObject &message) {
            m_actions.append(message["action"].toString());
            m_messages.append(message);
        });
        connect(&player(), &PlayerWindowChannel::noted, this, [this](const QString &line) { m_noted.append(line); });
    }

    void cleanup()
    {
        player().closePlayerWindow();
        QTRY_VERIFY(QGuiApplication::topLevelWindows().isEmpty()); // it still listens to its page for a moment
        deleteSharedObjects();
        m_engine.reset();
    }

    // main() sets this variable on purpose, so its absence here shows that prepareWebPages()
    // removed it.
    void nobodyElseTellsTheBrowserEngineWhatToDo() { QVERIFY(!qEnvironmentVariableIsSet("QTWEBENGINE_CHROMIUM_FLAGS")); }

    void messagesKeepTheirTextBothWays()
    {
        // Holds what a careless way of passing text would change: quotes, a backslash, a line end,
        // a percent code, a closing script tag and a character outside the basic plane.
        const QString text = "Álgebra \"lineal\"\\\n %C3%A1 </script> 🎓";
        // The listener is added before the page reports itself, so nothing sent after that report
        // is missed. The report uses kind, yet it arrives under action like the others.
        QVERIFY(
            player().openPlayerWindow(page("program.addEventListener('message', ({ data }) => program.postMessage("
                                           "{ action: 'echo', course_id: data.text, course_name: String(data.text.length) }));"
                                           "program.postMessage({ kind: 'player_booted' });")));
        // The first page also waits for the browser engine to start, hence the longer time.
        QTRY_VERIFY_WITH_TIMEOUT(m_actions.contains("player_booted"), 20000);
        player().sendToPlayerWindow({{"text", text}});
        QTRY_VERIFY(m_actions.contains("echo"));
        const QJsonObject echo = m_messages[m_actions.indexOf("echo")];
        QCOMPARE(echo["course_id"].toString(), text);
        // Both sides count UTF-16 units, so the emoji adds two in each.
        QCOMPARE(echo["course_name"].toString(), QString::number(text.size()));
    }

    void thePageCommandsItsWindow()
    {
        QVERIFY(player().openPlayerWindow()); // the sample page
        QTRY_VERIFY_WITH_TIMEOUT(m_actions.contains("player_booted"), 20000);
        // Becomes null when the window is deleted, which is how its replacement is noticed below.
        const QPointer<QWindow> window = QGuiApplication::topLevelWindows().first();
        QVERIFY(window->screen()->availableGeometry().contains(window->geometry()));

        QSignalSpy sent(&player(), &PlayerWindowChannel::sent);
        // Given straight to the channel, as if the page had posted it.
        player().receive({{"action", "player_maximize_toggle"}});
        QTRY_COMPARE(window->windowState(), Qt::WindowMaximized);
        QCOMPARE(sent.last().first().toJsonObject(), QJsonObject({{"type", "window_state"}, {"maximized", true}}));
        player().receive({{"action", "player_minimize"}});
        // Minimizing keeps the maximized flag, so the window can return to its former size;
        // windowStates() shows both flags.
        QCOMPARE(window->windowStates(), Qt::WindowMinimized | Qt::WindowMaximized);
        window->setWindowStates(Qt::WindowMaximized);
        player().receive({{"action", "player_maximize_toggle"}});
        QTRY_COMPARE(sent.last().first().toJsonObject(), QJsonObject({{"type", "window_state"}, {"maximized", false}}));

        // Another one takes its place.
        QVERIFY(player().openPlayerWindow());
        QTRY_VERIFY(!window);
        QVERIFY(player().isPlayerWindowOpen());

        player().receive({{"action", "player_close"}});
        // The channel counts as closed at once, while the window itself goes later, and closing
        // again reports that there was nothing to close.
        QVERIFY(!player().isPlayerWindowOpen());
        QVERIFY(!player().closePlayerWindow());
        QTRY_VERIFY(QGuiApplication::topLevelWindows().isEmpty());
        // Commands for the window are used up by the channel and not passed on as messages.
        QVERIFY(!m_actions.contains("player_close"));
    }

    void aPageStaysWhereItIs()
    {
        FakeOutside outside;
        // The page tries to leave by a link, asks for the location, and carries an inline handler,
        // a script without nonce and a foreign script.
        QVERIFY(player().openPlayerWindow(page(
            "program.postMessage({ action: 'player_booted' });"
            "document.querySelector('a').click();"
            "navigator.geolocation.getCurrentPosition(() => {}, error => program.postMessage({ action: 'refused' }));",
            "<a href='https://elsewhere.example/x'>x</a><img src='x:' onerror='program.postMessage({ action: \"injected\" })'>"
            "<script>window.chrome.webview.postMessage({ action: 'injected' })</script>"
            "<script src='https://elsewhere.example/a.js?signature=1'></script>")));
        // The refusal comes from the last statement of the page's own script, so by now that
        // script has run.
        QTRY_VERIFY_WITH_TIMEOUT(m_actions.contains("refused"), 20000);
        // The link is handed to the system instead of replacing the page.
        QTRY_COMPARE(outside.opened, QList<QUrl>({QUrl("https://elsewhere.example/x")}));
        QVERIFY(!m_actions.contains("injected"));
        // The note names the origin only, without the path and the signature in the query.
        QTRY_VERIFY(m_noted.contains("CSP bloqueo: script-src-elem https://elsewhere.example"));
    }
};

int main(int argc, char *argv[])
{
    // Must precede prepareWebPages(), or the test of this variable would prove nothing.
    qputenv("QTWEBENGINE_CHROMIUM_FLAGS", "--disable-web-security");
    prepareWebPages();
    QGuiApplication app(argc, argv);
    WebTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "web_test.moc"
