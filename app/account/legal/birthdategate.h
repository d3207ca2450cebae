#pragma once

#include "lookup.h"

#include <QQmlEngine>

/// Finds out whether a person's date of birth is missing, and asks for it once.
class BirthDateGateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    // Neither, until the backend has answered.
    Q_PROPERTY(bool asking MEMBER m_asking NOTIFY changed)
    Q_PROPERTY(bool open MEMBER m_open NOTIFY changed)
    // 0 while not chosen.
    Q_PROPERTY(int day MEMBER m_day NOTIFY changed)
    Q_PROPERTY(int month MEMBER m_month NOTIFY changed)
    Q_PROPERTY(int year MEMBER m_year NOTIFY changed)
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)

public:
    BirthDateGateState();

    bool isOpen() const { return m_open; }

    Q_INVOKABLE void choose(int day, int month, int year);
    Q_INVOKABLE void save();

private:
    Task<> load();
    Task<> send();
    void open(bool open);

    LookUp m_lookUp;
    bool m_asking = false;
    bool m_open = false;
    int m_day = 0;
    int m_month = 0;
    int m_year = 0;
    bool m_busy = false;
    QString m_errorText;
};
