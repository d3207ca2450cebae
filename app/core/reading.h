#pragma once

#include "backenderror.h"
#include "refusal.h"

#include <QQmlEngine>
#include <functional>

/// Counts the starts of one kind of load, so that only the newest may finish.
using Newest = int;

/// How something goes that the person asked for, such as saving.
struct Action {
    Q_GADGET
    QML_VALUE_TYPE(action)
    Q_PROPERTY(bool busy MEMBER busy)
    Q_PROPERTY(QString failure READ generalFailure)

public:
    using Say = QString (*)(const std::exception &error);

    bool busy = false;

    /// Why it failed the last time, in the language of now; empty when it didn't.
    QString failure() const { return m_failure ? m_failure() : QString(); }
    /// The same, unless it stands at a field.
    QString generalFailure() const { return m_field.isEmpty() ? failure() : QString(); }
    Q_INVOKABLE QString problemOf(const QString &field) const { return m_field == field ? failure() : QString(); }
    void clearFailure() { m_failure = {}; }
    /// The backend refused, and would again.
    bool isRefused() const { return m_refused && m_failure; }

private:
    friend class FlowOwner;
    void succeed();
    void fail(const std::exception &error, const QObject *owner, Say say = errorUserText);

    std::function<QString()> m_failure;
    QString m_field;
    bool m_refused = false;
};

/// How the reading of something goes.
struct Reading : Action {
    Q_GADGET
    QML_VALUE_TYPE(reading)
    Q_PROPERTY(bool loaded MEMBER loaded)

public:
    /// It has been read, now or before.
    bool loaded = false;

    /// Begins anew. An answer that is still on its way is dropped.
    void forget();

private:
    friend class FlowOwner;
    Newest m_newest = 0;
};
