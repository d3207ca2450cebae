#pragma once

#include "screenstate.h"

#include <QJsonValue>
#include <QQmlEngine>
#include <functional>

/// Whether the forums' notices come by e-mail, and to which address. A new address is proved by a mailed code.
class ForumNoticeEmailPanelState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(bool busy READ isBusy NOTIFY changed)
    Q_PROPERTY(bool enabled MEMBER m_enabled NOTIFY changed)
    Q_PROPERTY(QString loginEmail MEMBER m_loginEmail NOTIFY changed)
    Q_PROPERTY(QString address MEMBER m_address NOTIFY changed)
    /// The typed address is another one than the stored one.
    Q_PROPERTY(bool addressChanged READ isAddressChanged NOTIFY changed)
    /// Where a code has been sent to.
    Q_PROPERTY(QString pendingEmail MEMBER m_pendingEmail NOTIFY changed)
    Q_PROPERTY(QString code MEMBER m_code NOTIFY changed)
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    ForumNoticeEmailPanelState();

    bool enabled() const { return m_enabled; }
    const QString &pendingEmail() const { return m_pendingEmail; }
    const QString &address() const { return m_address; }
    bool isAddressChanged() const { return m_pendingEmail.isEmpty() && typedAddress() != m_noticeEmail; }
    const Reading &reading() const { return m_reading; }
    bool isBusy() const { return m_reading.busy || m_saving.busy; }
    const Action &saving() const { return m_saving; }
    QString errorText() const { return m_reading.loaded ? m_saving.generalFailure() : m_reading.failure(); }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void turn(bool on)
    {
        change([this, on] { return save({}, on); });
    }
    /// Sends a code to the typed address. Without one the notices go to the account's own again.
    Q_INVOKABLE void changeAddress();
    Q_INVOKABLE void confirm()
    {
        change([this] { return sendCode(); });
    }
    Q_INVOKABLE void cancel();

private:
    void change(const std::function<Task<>()> &task);
    /// Without an address the stored one stays.
    Task<> save(std::optional<QString> noticeEmail, bool enabled);
    Task<> askForCode();
    Task<> sendCode();
    QString typedAddress() const { return m_address.trimmed().toLower(); }
    void show(const QJsonValue &preferences);

    Reading m_reading;
    Action m_saving;
    bool m_enabled = true;
    QString m_noticeEmail;
    QString m_loginEmail;
    QString m_address;
    QString m_pendingEmail;
    QString m_code;
};
