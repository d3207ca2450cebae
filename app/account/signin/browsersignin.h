#pragma once

#include "shared.h"
#include "task.h"

#include <QJsonObject>
#include <optional>

class BackendError;

/// Which identity providers the sign-in service offers. Once it has told, that holds until the program ends.
class SignInProviders : public QObject {
    Q_OBJECT

public:
    /// Nothing while that is unknown.
    std::optional<bool> offered(const QString &provider) const;
    /// Asks when need be.
    Task<bool> offers(QString provider);

private:
    std::optional<QJsonObject> m_external;
};

/// Signs in with "google" or "apple" in the person's own browser. Gives whether there is a session afterwards.
Task<bool> signInWithBrowser(QString provider);

/// What the person reads when that failed.
QString browserSignInErrorText(const BackendError &error);
