#pragma once

#include <QCoreApplication>
#include <QJsonValue>
#include <QString>
#include <exception>

struct RefusalTexts;

/// What the backend answered when it didn't do what was asked, or that it didn't answer. What the program itself refuses is a
/// Refusal.
class BackendError : public std::exception {
public:
    enum class Kind {
        Connection, ///< no answer, or one that nobody can read
        Database, ///< a table or a remote procedure refused; `code` is its SQL state or the REST layer's code
        Function, ///< an edge function refused; `code` is its `error`
        Auth, ///< the sign-in service refused
        State, ///< the answer itself says no, or leaves nothing to go on with; `message` is for the user
    };

    Kind kind = Kind::Connection;
    QString code;
    QString message;
    QString details;
    QString hint;
    int status = 0; ///< the HTTP status, 0 without an answer
    QJsonValue body; ///< the decoded answer
    const RefusalTexts *texts = nullptr; ///< what the call's refusals mean, see RefusalTexts::explain()

    BackendError(Kind kind, const QString &code, const QString &message, int status = 0, const QJsonValue &body = {});

    /// Nothing was decided about the request itself: there was no answer, or the service is in trouble.
    bool isOutage() const { return kind == Kind::Connection || status >= 500; }

    /// The service decided: the same question gets the same answer. Signing in again or waiting may help with the others.
    bool isRefusal() const { return !isOutage() && status >= 400 && status != 401 && status != 408 && status != 429; }

    /// The service doesn't have the table or procedure, or the procedure only with other parameters.
    bool isMissing() const { return code == "PGRST205" || code == "PGRST202" || code == "42883"; }

    const char *what() const noexcept override { return m_what.constData(); }

private:
    QByteArray m_what;
};

/// The backend names this code, or says these words, in whichever part of its refusal.
bool says(const std::exception &error, const QString &words);

/// Nobody knows whether it was done: no answer came, or none that can be read.
bool mayBeDone(const std::exception &error);

/// The fixed text of a code that the backend refuses with, the call's own or what it means everywhere; empty when none is
/// known.
QString backendErrorUserText(const std::exception &error);

struct ErrorTexts {
    Q_DECLARE_TR_FUNCTIONS(ErrorTexts)
};

/// Whether the sign-in service missed the proof that a person is asking.
bool isCaptchaFailure(const std::exception &error);

/// The text of a failed sign-in step.
QString authErrorUserText(const std::exception &error);

/// What the user reads when something failed, a Refusal too: the most telling of the texts above, never empty.
QString errorUserText(const std::exception &error);

/// What the backend says is a sentence for the person, a code or the database's own words. Only the first is given back.
QString textForPeople(const QString &said);

/// What the backend itself said to the person, or that there is no connection.
QString backendErrorOrConnectionText(const std::exception &error);
