/*
 * Keeps one player window at a time and sorts the messages of its page. preparePlayerWindow()
 * makes a window ahead in m_next, openPlayerWindow() moves it to m_window, and closePlayerWindow()
 * lets go of it but deletes it a little later, so that the page can still report. receive()
 * carries out what concerns the window and emits the rest; from a closed window only four kinds of
 * message still get through.
 */
#include "playerwindowchannel.h"

#include "platform.h"
#include "windowplace.h"

#include <QCoroTimer>
#include <QGuiApplication>
#include <QScreen>
#include <QTimer>
#include <malloc.h>

using namespace std::chrono_literals;

/// For as long the page of a closed window still says how far its video got, and what was being written.
constexpr auto lastWords = 300ms;

static QString samplePage()
{
    QFile page(":/pages/sample.html");
    if (!page.open(QIODevice::ReadOnly))
        return {};
    return QString::fromUtf8(page.readAll())
        .arg(PlayerWindowChannel::tr("Minimizar"), PlayerWindowChannel::tr("Maximizar"), PlayerWindowChannel::tr("Cerrar"),
            PlayerWindowChannel::tr("Acá se ven tus clases."));
}

static const QUrl windowFile("qrc:/qt/qml/Tavello/web/PlayerWindow.qml");

void PlayerWindowChannel::expectPlayerWindow()
{
    // Loads the file in the background, once, so that the engine has it ready when
    // preparePlayerWindow() needs it.
    if (!std::exchange(m_expected, true))
        new QQmlComponent(m_engine, windowFile, QQmlComponent::Asynchronous, this);
}

void PlayerWindowChannel::preparePlayerWindow()
{
    if (m_next)
        return;
    QQmlComponent component(m_engine, windowFile);
    if (component.isReady())
        m_next = qobject_cast<QQuickWindow *>(component.createWithInitialProperties({{"composited", Platform::isComposited()}}));
    // Null after a failed load as well as when the file's root is no window.
    if (!m_next) {
        Q_EMIT noted("WINDOW_FAILED: " + component.errorString());
        return;
    }
    // The engine must not go first.
    connect(qApp, &QCoreApplication::aboutToQuit, m_next, [window = m_next.get()] { delete window; });
}

bool PlayerWindowChannel::openPlayerWindow(const QString &html, bool darkMode)
{
    // The old window has to go through its closing before m_window takes the new one.
    closePlayerWindow();
    preparePlayerWindow();
    if (!m_next)
        return false;
    m_window = std::exchange(m_next, nullptr);

    const QWindow *current = QGuiApplication::focusWindow();
    placeWindow(m_window, current ? current->screen() : QGuiApplication::primaryScreen(), {1280, 800}, {640, 640});
    m_window->setProperty("darkMode", darkMode);
    m_window->setProperty("html", html.isEmpty() ? samplePage() : html);
    const auto tellState = [this] {
        sendToPlayerWindow({{"type", "window_state"}, {"maximized", m_window->windowState() == Qt::WindowMaximized}});
    };
    // Also reached when the desktop closes the window, so both ways end in closePlayerWindow().
    connect(m_window, &QWindow::visibleChanged, this, [this, tellState](bool visible) {
        if (visible)
            tellState();
        else
            closePlayerWindow();
    });
    connect(m_window, &QWindow::windowStateChanged, this, tellState);
    return true;
}

bool PlayerWindowChannel::closePlayerWindow()
{
    if (!m_window)
        return false;
    QQuickWindow *window = std::exchange(m_window, nullptr);
    // close() hides the window, and without this its visibleChanged would come back into the
    // handler from openPlayerWindow().
    window->disconnect(this);
    window->close();
    // With the window as its context, the timer does nothing if the window is deleted earlier, as
    // when the program quits.
    QTimer::singleShot(lastWords, window, &QObject::deleteLater);
    // 400 ms, a little more than until the deletion: finishPlayerWindow() called 150 ms after the
    // closing waits for the other 250.
    m_lastWords.setRemainingTime(lastWords + 100ms);
    // What the browser engine frees would otherwise stay with this process.
    connect(window, &QObject::destroyed, qApp, [] { QTimer::singleShot(1s, qApp, [] { malloc_trim(0); }); });
    Q_EMIT playerWindowClosed();
    return true;
}

Task<> PlayerWindowChannel::finishPlayerWindow()
{
    closePlayerWindow();
    if (!m_lastWords.hasExpired())
        co_await QCoro::sleepFor(m_lastWords.remainingTimeAsDuration());
}

void PlayerWindowChannel::receive(QJsonObject message, QQuickWindow *window)
{
    QString action = message.value("action").toString();
    // A message that says "kind" gets the same word as "action", so listeners need to look at only
    // one.
    if (action.isEmpty())
        message.insert("action", action = message.value("kind").toString());
    // One that has closed speaks no more for the program, but what the student did counts.
    if (!m_window || (window && window != m_window)) {
        if (action == "video_position" || action == "step_completed" || action == "forum_drafts" || action == "quiz_answers")
            Q_EMIT playerWindowMessage(message);
        return;
    }

    // The window's functions are called by name, so a rename in the QML file goes unnoticed by the
    // compiler.
    if (action == "player_drag_start")
        QMetaObject::invokeMethod(m_window, "moveWhenDragged");
    else if (action == "player_minimize")
        QMetaObject::invokeMethod(m_window, "minimizeWindow");
    else if (action == "player_maximize_toggle")
        QMetaObject::invokeMethod(m_window, "toggleMaximizeWindow");
    else if (action == "player_close")
        closePlayerWindow();
    else if (action == "csp_violation")
        Q_EMIT noted(
            QString("CSP bloqueo: %1 %2").arg(message.value("course_id").toString(), message.value("course_name").toString()));
    else if (!action.isEmpty())
        Q_EMIT playerWindowMessage(message);
}

#include "moc_playerwindowchannel.cpp"
