/*
 * Holds the state of a screen where an institution reads the store's terms and accepts them; one
 * flow fills the text, the other reports the acceptance by a signal.
 */
#pragma once

#include "screenstate.h"

/// The terms that an institution accepts before it shows anything in the store.
class StoreTermsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(QString version MEMBER m_version NOTIFY changed)
    Q_PROPERTY(QString content MEMBER m_content NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action accepting READ accepting NOTIFY changed)

public:
    const Reading &reading() const { return m_reading; }
    const Action &accepting() const { return m_accepting; }

    Q_INVOKABLE void load();
    Q_INVOKABLE void accept();

Q_SIGNALS:
    void accepted();

private:
    QString m_institutionId;
    // Empty until the terms are read; it goes with the acceptance.
    QString m_version;
    QString m_content;
    Reading m_reading;
    Action m_accepting;
};
