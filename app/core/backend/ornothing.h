#pragma once

#include "applog.h"
#include "backenderror.h"
#include "task.h"

#include <optional>

/// Reads what can also be done without when the service refuses it. Without an answer nothing is known, and that is thrown.
template <class T> Task<T> orNothing(const char *tag, Task<T> reading)
{
    try {
        co_return co_await std::move(reading);
    } catch (const BackendError &error) {
        if (!error.isRefusal())
            throw;
        debugLog(tag, error.what());
    }
    co_return T();
}

/// Reads a mere extra: whatever goes wrong, it is missing then.
template <class T> Task<std::optional<T>> unlessItFails(const char *tag, QString what, Task<T> reading)
{
    try {
        co_return co_await std::move(reading);
    } catch (const std::exception &error) {
        debugLog(tag, what + ": " + error.what());
    }
    co_return std::nullopt;
}
