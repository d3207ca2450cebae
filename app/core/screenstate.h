#pragma once

#include "reading.h"
#include "task.h"

#include <QJsonArray>
#include <QJsonObject>
#include <QObject>
#include <QPointer>
#include <optional>

/// Ends a flow whose screen is gone, or whose answer a newer one has overtaken. Not an error: nothing catches it but the
/// flow's start.
struct FlowEnded {};

/// Runs a flow without waiting for it. A failure that the flow did not handle is logged.
void runDetached(Task<> flow);

/// Lets the window draw and answer before a long work goes on.
Task<> nextFrame();

/// Something whose flows end with it: a screen's state, a store.
class FlowOwner : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

Q_SIGNALS:
    void changed();

protected:
    /// Reads something and shows it. Whatever goes wrong is the reading's failure, and what was there stays. When another
    /// start of the same reading has overtaken this one, only that one counts.
    template <class T, class Show> Task<> read(Reading &reading, Task<T> task, Show show, Action::Say say = errorUserText)
    {
        reading.busy = true;
        Q_EMIT changed();
        try {
            show(co_await whileNewest(reading.m_newest, std::move(task)));
            reading.loaded = true;
            reading.succeed();
        } catch (const std::exception &error) {
            reading.fail(error, this, say);
        }
        Q_EMIT changed();
    }

    /// Reads a long list into ShownRows. Its first rows stand there while the others come; a reload keeps the old ones until
    /// all are read.
    template <class Record, template <class> class List, class Pages, class Parse>
    Task<> readPages(Reading &reading, List<Record> &list, Pages pages, Parse parse, Action::Say say = errorUserText)
    {
        const bool isFirst = list.total() == 0;
        QList<Record> all;
        reading.busy = true;
        Q_EMIT changed();
        try {
            while (!pages.ended()) {
                QList<Record> part;
                for (const QJsonValue &row : co_await whileNewest(reading.m_newest, pages.next()))
                    part.append(parse(row.toObject()));
                if (isFirst) {
                    list.add(part, pages.ended());
                    reading.loaded = true;
                    Q_EMIT changed();
                } else {
                    all += part;
                }
                if (!pages.ended())
                    co_await whileNewest(reading.m_newest, nextFrame());
            }
            if (!isFirst)
                list.set(all);
            reading.loaded = true;
            reading.succeed();
        } catch (const std::exception &error) {
            reading.fail(error, this, say);
        }
        Q_EMIT changed();
    }

    /// Does what the person asked for, once however often they press. `start` gives the task; what goes wrong in it is the
    /// action's failure, in the words of `say`.
    template <class Start> Task<> act(Action &action, Start start, Action::Say say = errorUserText)
    {
        if (action.busy)
            co_return;
        action.busy = true;
        action.clearFailure();
        Q_EMIT changed();
        const QPointer<FlowOwner> shown(this);
        try {
            co_await whileShown(start());
            action.succeed();
        } catch (const FlowEnded &) {
            if (shown) { // a newer reading has overtaken one of this action
                action.succeed();
                Q_EMIT changed();
            }
            throw;
        } catch (const std::exception &error) {
            action.fail(error, this, say);
        }
        Q_EMIT changed();
    }

    /// Within an act(): waits for what the person chooses in a dialog. Until then nothing is under way.
    template <class T> Task<T> choice(Action &action, Task<T> question)
    {
        action.busy = false;
        Q_EMIT changed();
        T answer = co_await whileShown(std::move(question));
        action.busy = true;
        Q_EMIT changed();
        co_return answer;
    }

    /// Waits for a task. When this object is gone by then, the flow ends there.
    template <class T> Task<T> whileShown(Task<T> task)
    {
        return unless([owner = QPointer<QObject>(this)] { return owner.isNull(); }, std::move(task));
    }

    /// Waits for a task. When this object is gone or a newer load has started by then, the flow ends there.
    template <class T> Task<T> whileNewest(Newest &count, Task<T> task)
    {
        return unless([owner = QPointer<QObject>(this), &count, mine = ++count] { return owner.isNull() || count != mine; },
            std::move(task));
    }

    // once() and its like (once.h). What they are given ends with this object, and so does the flow that waits for them.

    Task<> once(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);
    Task<> onceSince(QString what, std::function<Task<QJsonValue>()> look, std::function<Task<>()> send,
        std::function<bool(const QJsonValue &before, const QJsonValue &now)> isDone, std::optional<QJsonValue> known = {});
    Task<bool> decideOnce(QString what, std::function<Task<>()> send, std::function<Task<bool>()> isDone);
    Task<QString> makeOnce(QString what, std::function<Task<QString>()> make, std::function<Task<QStringList>()> alike);
    Task<QString> findMade(QString what, std::function<Task<QStringList>()> alike);

private:
    friend class LookUp;

    /// The same question, which isn't asked once this object is gone.
    template <class T> std::function<Task<T>()> whileHere(std::function<Task<T>()> ask)
    {
        return [this, owner = QPointer<QObject>(this), ask = std::move(ask)]() -> Task<T> {
            if (!owner)
                throw FlowEnded{};
            return whileShown(ask());
        };
    }

    template <class Condition, class T> static Task<T> unless(Condition ended, Task<T> task)
    {
        std::exception_ptr failure;
        if constexpr (std::is_void_v<T>) {
            try {
                co_await task;
            } catch (...) {
                failure = std::current_exception();
            }
            if (ended())
                throw FlowEnded{};
            if (failure)
                std::rethrow_exception(failure);
        } else {
            std::optional<T> answer;
            try {
                answer.emplace(co_await task);
            } catch (...) {
                failure = std::current_exception();
            }
            if (ended())
                throw FlowEnded{};
            if (failure)
                std::rethrow_exception(failure);
            co_return *std::move(answer);
        }
    }
};

/// What a screen shows and does. Its fields are MEMBER properties that share the signal changed().
class ScreenState : public FlowOwner {
    Q_OBJECT

public:
    using FlowOwner::FlowOwner;
};
