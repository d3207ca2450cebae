#pragma once

#include "formrow.h"
#include "screenstate.h"

#include <QQmlEngine>

/// Changes the signed-in person's name and phone.
class PersonalDataDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString firstName MEMBER m_firstName NOTIFY changed)
    Q_PROPERTY(QString lastName MEMBER m_lastName NOTIFY changed)
    Q_PROPERTY(QString phone MEMBER m_phone NOTIFY changed)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    const QString &lastName() const { return m_lastName; }
    const QString &email() const { return m_email; }
    const Action &action() const { return m_action; }

    /// Reads what is stored; only then there is something to change.
    Q_INVOKABLE void open();
    Q_INVOKABLE void save();

Q_SIGNALS:
    void ready();
    void saved();

private:
    Task<> load();
    Task<> readAgain();
    QJsonObject typed() const;
    Task<> write();

    QString m_userId; ///< whose data this is
    QString m_firstName;
    QString m_lastName;
    QString m_phone;
    QString m_email;
    FormRow m_row;
    Action m_action;
};
