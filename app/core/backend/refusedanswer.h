#pragma once

#include "backenderror.h"
#include "task.h"

/// What the refusals of a call mean to people, by the code that the backend names. They hold for this call alone, so codes may
/// be everyday words: `co_await refusals.explain(backend().call("report_payment", …))`.
struct RefusalTexts {
    const char *context; ///< of the translation
    QList<std::pair<QString, const char *>> texts;
    const char *otherwise = nullptr;

    /// The text of the first code that the backend names; empty when there is none.
    QString find(const std::exception &error) const;

    /// Has errorUserText() and its like say the call's refusals in these words.
    template <class T> Task<T> explain(Task<T> call) const
    {
        try {
            co_return co_await call;
        } catch (BackendError &error) {
            error.texts = this;
            throw;
        }
    }

    /// Throws when an answer with `ok` refuses.
    void check(const QJsonValue &answer) const;
    /// Refuses as the backend would.
    [[noreturn]] void refuse(const QString &code) const;
    /// The text of a failure, also when no code is known. What didn't come to a refusal is said as everywhere.
    QString textFor(const std::exception &error) const;
};
