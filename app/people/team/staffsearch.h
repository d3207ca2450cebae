#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// Somebody with an account who may join the team.
struct StaffCandidate {
    Q_GADGET
    QML_VALUE_TYPE(staffCandidate)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString roleText READ roleText)

public:
    QString id;
    QString name;
    QString email;
    QString role;

    QString roleText() const;
    bool operator==(const StaffCandidate &) const = default;
};

/// Finds somebody by their e-mail address among those whom the institution knows, and invites them.
class StaffSearchState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(Reading searching READ searching NOTIFY changed)
    Q_PROPERTY(Action inviting READ inviting NOTIFY changed)
    /// Without an id when nobody was found.
    Q_PROPERTY(StaffCandidate found MEMBER m_found NOTIFY changed)

public:
    const Reading &searching() const { return m_searching; }
    const Action &inviting() const { return m_inviting; }

    Q_INVOKABLE void search();
    Q_INVOKABLE void invite(const QString &message);
    Q_INVOKABLE void clear();

private:
    QString m_email;
    Reading m_searching;
    Action m_inviting;
    StaffCandidate m_found;
};
