/*
 * Gives QML the address of the certificate picture and the progress of reading, replacing and
 * removing it. Both kinds of change hand the new address to change() as a task.
 */
#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// The picture on which an institution's certificates are drawn.
class CertificateTemplateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Empty for the plain design.
    Q_PROPERTY(QString url MEMBER m_url NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    CertificateTemplateState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void replace();
    Q_INVOKABLE void remove();
    Q_INVOKABLE void saveSample();

    const Reading &reading() const { return m_reading; }
    const Action &changing() const { return m_changing; }
    const Action &removing() const { return m_removing; }

private:
    Task<> choose();
    // Assigns m_url only once the task has succeeded; after a failure the former address stays
    // until a reload.
    Task<> change(Task<QString> url);

    QString m_institutionId;
    QString m_url;
    Reading m_reading;
    Action m_changing;
    Action m_removing;
};
