#pragma once

#include "shared.h"

#include <QJSValue>
#include <QQmlEngine>
#include <QTimer>
#include <chrono>
#include <functional>

/// A short message at the bottom of the window, with at most one action.
struct SnackBar {
    Q_GADGET
    QML_VALUE_TYPE(snackBar)
    Q_PROPERTY(QString text MEMBER text CONSTANT)
    Q_PROPERTY(int look READ lookNumber CONSTANT)
    Q_PROPERTY(QString actionText MEMBER actionText CONSTANT)

public:
    enum Look { Neutral, Success, Error };
    Q_ENUM(Look)

    QString text;
    Look look = Neutral;
    QString actionText;
    std::function<void()> action;
    std::chrono::milliseconds duration = std::chrono::seconds(4);

    int lookNumber() const { return look; }
};

/// The program's snack bars. A message outlives the screen that it comes from.
class SnackBars : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool showing READ showing NOTIFY changed)
    Q_PROPERTY(SnackBar current READ current NOTIFY changed)

public:
    enum Look { Neutral = SnackBar::Neutral, Success = SnackBar::Success, Error = SnackBar::Error };
    Q_ENUM(Look)

    static SnackBars *create(QQmlEngine *, QJSEngine *) { return &shared<SnackBars>(); }

    bool showing() const { return !m_queue.isEmpty(); }
    SnackBar current() const { return m_queue.value(0); }

    /// In place of what was said before, but for errors and what offers something: those are shown one after the other.
    void show(const SnackBar &bar);
    /// In place of the one on screen.
    void showNow(const SnackBar &bar);

    Q_INVOKABLE void show(const QString &text, SnackBars::Look look = Neutral);
    Q_INVOKABLE void showNow(const QString &text, SnackBars::Look look = Neutral);
    Q_INVOKABLE void offer(const QString &text, const QString &actionText, const QJSValue &action);

    Q_INVOKABLE void runAction();
    Q_INVOKABLE void close();

Q_SIGNALS:
    void changed();

private:
    friend SnackBars &shared<SnackBars>();
    SnackBars();

    void startCurrent();

    QList<SnackBar> m_queue; ///< the first one is on screen
    QTimer m_timer;
};

inline SnackBars &snackBars()
{
    return shared<SnackBars>();
}
