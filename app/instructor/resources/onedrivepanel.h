#pragma once

#include "lookup.h"
#include "onedrive.h"

/// How the copying from the cloud drive goes, and what can be done about it.
class OneDrivePanelState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool loaded READ loaded NOTIFY changed)
    Q_PROPERTY(QString failure READ failure NOTIFY changed)
    Q_PROPERTY(bool connected READ connected NOTIFY changed)
    Q_PROPERTY(OneDriveConnection connection READ connection NOTIFY changed)
    Q_PROPERTY(bool syncing READ syncing NOTIFY changed)
    Q_PROPERTY(int underWay READ underWay NOTIFY changed)
    Q_PROPERTY(int skippedCount READ skippedCount NOTIFY changed)
    Q_PROPERTY(SignIn signIn MEMBER m_signIn NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    Q_PROPERTY(Action disconnecting READ disconnecting NOTIFY changed)

public:
    enum SignIn { NotSigningIn, Waiting, Expired };
    Q_ENUM(SignIn)

    OneDrivePanelState();

    bool loaded() const { return m_lookUp.reading().loaded; }
    /// Of a first reading. Later ones leave what is known.
    QString failure() const { return loaded() ? QString() : m_lookUp.failure(); }
    bool connected() const { return m_status.connection.has_value(); }
    OneDriveConnection connection() const { return m_status.connection.value_or(OneDriveConnection()); }
    bool syncing() const { return m_status.isSyncing(); }
    int underWay() const { return int(std::ranges::count_if(m_status.items, &OneDriveItem::isUnderWay)); }
    int skippedCount() const { return int(std::ranges::count_if(m_status.items, &OneDriveItem::isSkipped)); }
    const Action &changing() const { return m_changing; }
    const Action &disconnecting() const { return m_disconnecting; }
    /// The files that aren't copied: {state, files: [{name, size}]} for each reason.
    Q_INVOKABLE QVariantList skipped() const;

    Q_INVOKABLE void refresh() { m_lookUp.run(); }
    /// Opens the sign-in page in the person's browser and waits for them to come back.
    Q_INVOKABLE void connectDrive();
    Q_INVOKABLE void stopSignIn();
    Q_INVOKABLE void sync();
    Q_INVOKABLE void disconnectDrive();

Q_SIGNALS:
    /// The page is open in the browser.
    void signInOpened();
    void signedIn();

private:
    void show(const OneDriveStatus &status);
    Task<> openSignIn();
    Task<> lookForSignIn();
    Task<> startSync();
    Task<> endConnection();

    OneDriveStatus m_status;
    LookUp m_lookUp;
    QTimer m_pause; ///< until the status is read again
    SignIn m_signIn = NotSigningIn;
    std::optional<OneDriveConnection> m_before; ///< the sign-in
    std::chrono::milliseconds m_signInEnd{};
    QTimer m_signInPoll;
    Action m_changing;
    Action m_disconnecting;
};
