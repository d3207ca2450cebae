#pragma once

#include "shared.h"
#include "task.h"

#include <QDeadlineTimer>
#include <QJsonObject>
#include <QPointer>
#include <QQuickWindow>
#include <QtQml>

/// The window of the course player, of which there is at most one, and the messages between its page and the program.
class PlayerWindowChannel : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static PlayerWindowChannel *create(QQmlEngine *, QJSEngine *) { return &shared<PlayerWindowChannel>(); }

    /// The engine that makes the windows.
    void setEngine(QQmlEngine *engine) { m_engine = engine; }

    /// Shows a page in a new window, in place of the one that may be open. Without a document it is a sample page.
    /// False when there can be no window.
    bool openPlayerWindow(const QString &html = {}, bool darkMode = false);
    /// False when there was none.
    bool closePlayerWindow();
    /// Closes it and waits while the page of the last window still says how far the student got.
    Task<> finishPlayerWindow();
    bool isPlayerWindowOpen() const { return m_window; }
    QQuickWindow *playerWindow() const { return m_window; }
    /// Reads what a window needs, the browser engine most of all, so that the first one opens as quickly as the next.
    Q_INVOKABLE void expectPlayerWindow();
    /// Makes the next window, still hidden, while its page is being put together.
    void preparePlayerWindow();
    void dropPreparedWindow() { delete m_next; }
    /// Without a window the message is dropped.
    void sendToPlayerWindow(const QJsonObject &message) { Q_EMIT sent(message); }

    /// Takes a message of the page: the window's own actions are done here, all others are announced.
    Q_INVOKABLE void receive(QJsonObject message, QQuickWindow *window = nullptr);

Q_SIGNALS:
    /// A page's `player_window_message`, with its `action`, `course_id` and `course_name`.
    void playerWindowMessage(const QJsonObject &message);
    void playerWindowClosed();
    void sent(const QJsonObject &message);
    /// Something for the native log.
    void noted(const QString &line);

private:
    friend PlayerWindowChannel &shared<PlayerWindowChannel>();
    PlayerWindowChannel() = default;

    QPointer<QQmlEngine> m_engine;
    bool m_expected = false;
    QPointer<QQuickWindow> m_window;
    QPointer<QQuickWindow> m_next;
    QDeadlineTimer m_lastWords; ///< of a page whose window has closed
};
