/*
 * Turns the code of a refused call into words for people: find() looks it up in the call's own
 * table, check() and refuse() throw with that text, and textFor() falls back on the general texts.
 */
#include "refusedanswer.h"

QString RefusalTexts::find(const std::exception &failure) const
{
    const auto known = std::ranges::find_if(texts, [&](const auto &known) { return says(failure, known.first); });
    return known == texts.end() ? QString() : QCoreApplication::translate(context, known->second);
}

void RefusalTexts::check(const QJsonValue &answer) const
{
    // An answer without `ok` counts as refused too, and one without a code gets "error".
    if (!answer["ok"].toBool())
        refuse(answer["code"].toString("error"));
}

void RefusalTexts::refuse(const QString &code) const
{
    const QString text = find(BackendError(BackendError::Kind::State, code, {}));
    throw BackendError(BackendError::Kind::State, code, text.isEmpty() ? QCoreApplication::translate(context, otherwise) : text);
}

QString RefusalTexts::textFor(const std::exception &failure) const
{
    if (const QString text = find(failure); !text.isEmpty())
        return text;
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // The catch-all speaks only for a refusal that has no general text either; other failures keep
    // their usual wording.
    return otherwise && error && error->isRefusal() && backendErrorUserText(failure).isEmpty()
        ? QCoreApplication::translate(context, otherwise)
        : backendErrorOrConnectionText(failure);
}
