#pragma once

#include "task.h"

#include <QCoreApplication>
#include <QTimer>
#include <memory>

/// Waits until an object sends a signal, and gives the first thing that the signal carries. Nothing when it takes
/// longer. QCoro's own way crashes when the signal comes twice at once.
template <class Object, class... Arguments>
auto nextSignal(
    std::type_identity_t<Object> *object, void (Object::*signal)(Arguments...), std::chrono::milliseconds longest = {})
    -> Task<std::optional<std::tuple_element_t<0, std::tuple<std::decay_t<Arguments>..., std::monostate>>>>
{
    using Value = std::tuple_element_t<0, std::tuple<std::decay_t<Arguments>..., std::monostate>>;
    struct Waiting {
        std::optional<Value> value;
        std::coroutine_handle<> flow;

        void end()
        {
            if (flow)
                std::exchange(flow, {}).resume();
        }
    };
    struct Awaiter {
        Waiting &waiting;

        bool await_ready() const { return false; }
        void await_suspend(std::coroutine_handle<> flow) { waiting.flow = flow; }
        void await_resume() const {}
    };

    // Shared, since a signal that was sent twice arrives once more after the flow went on.
    const auto waiting = std::make_shared<Waiting>();
    const auto connection = QObject::connect(
        object, signal, object,
        [waiting](const Arguments &...arguments) {
            if (waiting->flow)
                waiting->value = std::get<0>(std::tuple<std::decay_t<Arguments>..., std::monostate>(arguments..., {}));
            waiting->end();
        },
        Qt::QueuedConnection);
    if (longest.count() > 0)
        QTimer::singleShot(longest, QCoreApplication::instance(), [waiting] { waiting->end(); });
    co_await Awaiter{*waiting};
    QObject::disconnect(connection);
    co_return std::move(waiting->value);
}
