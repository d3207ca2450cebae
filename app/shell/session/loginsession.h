#pragma once

#include "authclient.h"
#include "lookup.h"

#include <QQmlEngine>
#include <QTimer>

/// The login session: the backend's record that this installation is in use by somebody. It begins by itself with every
/// sign-in and with a stored session, and is kept alive until the sign-out, which is here too.
class LoginSession : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// The backend ended the session, for instance because the account is in use elsewhere.
    Q_PROPERTY(bool revoked MEMBER m_revoked NOTIFY changed)
    /// It did so because the platform's operator has suspended the account.
    Q_PROPERTY(bool suspended MEMBER m_suspended NOTIFY changed)
    /// What the person was writing then, for them to copy.
    Q_PROPERTY(QString unsent READ unsent NOTIFY unsentChanged)
    Q_PROPERTY(bool signingOut MEMBER m_signingOut NOTIFY changed)
    /// Of whoever is signed in.
    Q_PROPERTY(QString email READ email NOTIFY changed)

public:
    static LoginSession *create(QQmlEngine *, QJSEngine *) { return &shared<LoginSession>(); }

    /// Empty while there is none.
    const QString &id() const { return m_id; }
    bool revoked() const { return m_revoked; }
    bool suspended() const { return m_suspended; }
    static QString email();

    QString unsent() const { return m_unsent.values().join("\n\n"); }
    /// Once the session has ended: what stood where, and can't be sent any more.
    Q_INVOKABLE void keepUnsent(const QString &place, const QString &text);

    /// Waits for one, and asks for it at once when an attempt has failed. Never fails.
    Task<> ensure();
    /// Asks the backend whether it still holds.
    Task<> check();

    /// A playback heartbeat got through: it stands in for this session's own.
    void playbackAnswered();
    void playbackEnded() { m_lastPlayback.reset(); }

    /// The sign-out of the program. It ends at the sign-in screen, also without a connection, unless something could not be
    /// saved: then unsavedFound() comes, also telling whether this computer keeps it, and signOut(true) leaves all the same.
    Q_INVOKABLE void signOut(bool anyway = false);

Q_SIGNALS:
    void unsentChanged(); ///< of its own: it is kept while `revoked` is still being told
    void unsavedFound(const QStringList &names, bool kept);
    void closed();

private:
    friend LoginSession &shared<LoginSession>();
    LoginSession();

    void followSignIn(AuthClient::Event event);
    bool isActive() const { return !m_id.isEmpty() || m_registration.reading().busy; }
    void begin();
    void goOn(const QString &id);
    void set(const QString &id, bool revoked);
    Task<> leave(bool anyway);
    Task<> attachInstall(QString id);
    Task<> closeOnServer(QString id);

    QString m_userId; ///< who uses the program
    QString m_id;
    bool m_revoked = false;
    bool m_suspended = false;
    QMap<QString, QString> m_unsent;
    bool m_signingOut = false;
    LookUp m_registration;
    QTimer m_heartbeat;
    std::optional<std::chrono::milliseconds> m_lastPlayback;
};
