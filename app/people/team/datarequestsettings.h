#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// What an institution asks its buyers for, as seven flags by the service's names. Only a stored `true` asks for
/// something.
QJsonObject parseBuyerDataRequirements(const QJsonObject &configuration);

/// What buyers are asked at their first purchase. Each change is saved at once, one save after the other.
class DataRequestSettingsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QJsonObject requirements MEMBER m_requirements NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// The service knows the institution by its administrator alone, so that must be one of this institution only.
    Q_PROPERTY(bool ambiguous MEMBER m_ambiguous CONSTANT)

public:
    DataRequestSettingsState();

    const Reading &reading() const { return m_reading; }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void toggle(const QString &key, bool on);

private:
    Task<> saveChanges();

    const bool m_ambiguous;
    QJsonObject m_requirements;
    Reading m_reading;
    Action m_saving;
    /// Not yet on their way. They are saved also when the page has closed.
    const std::shared_ptr<QJsonObject> m_changes = std::make_shared<QJsonObject>();
};
