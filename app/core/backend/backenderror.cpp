/*
 * Builds the one-line what() of a BackendError and sorts failures by their dynamic type, so that
 * callers can pass on whatever they caught as a std::exception.
 */
#include "backenderror.h"

#include "refusal.h"

#include <QRegularExpression>

static QByteArray describe(BackendError::Kind kind, const QString &code, const QString &message, int status)
{
    // In the order of BackendError::Kind, whose value is the index: a new kind needs its word at
    // the same place.
    static const char *const kinds[] = {"connection", "database", "function", "sign-in", "state"};
    QStringList words{kinds[int(kind)]};
    if (status)
        words << QString::number(status);
    if (!code.isEmpty())
        words << code;
    return (words.join(' ') + ": " + message).toUtf8();
}

BackendError::BackendError(Kind kind, const QString &code, const QString &message, int status, const QJsonValue &body)
    : kind(kind), code(code), message(message), status(status), body(body), m_what(describe(kind, code, message, status))
{
}

bool says(const std::exception &failure, const QString &words)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    // An underscore belongs to a word, so "found" doesn't match the code "not_found", while
    // "not_found" does.
    const QRegularExpression whole("\\b" + QRegularExpression::escape(words) + "\\b");
    return error && QStringList{error->code, error->message, error->details, error->hint}.join(' ').contains(whole);
}

bool mayBeDone(const std::exception &error)
{
    const auto *answer = dynamic_cast<const BackendError *>(&error);
    // An exception of a type unknown here counts as perhaps done; a Refusal never does.
    return answer ? answer->isOutage() : !dynamic_cast<const Refusal *>(&error);
}
