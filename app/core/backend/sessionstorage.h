#pragma once

#include "screenstate.h"

/// Keeps the session over a restart: in the secret storage of the desktop, never in a plain file. Without one, or when
/// the user doesn't want to be remembered, the session ends with the program.
class SessionStorage : public FlowOwner {
    Q_OBJECT

public:
    SessionStorage();

    /// What was kept, empty when there is nothing. The secret storage may take its time, or never answer.
    Task<QString> read();

    /// Keeps a session; an empty text removes it. Failures are only logged.
    void write(const QString &session);

    /// Whether the session outlives the program, from now on and at the next start.
    void setRemembered(bool remembered);

private:
    Task<> save();

    const QString m_key;
    QString m_session;
    std::optional<QString> m_saved; ///< nothing while that is unknown
    bool m_remembered;
    bool m_saving = false;
};
