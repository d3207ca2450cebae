#pragma once

#include "lookup.h"

#include <QQmlEngine>

/// Finds out whether a person's date of birth is missing, and asks for it once.
class BirthDateGateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    // Neither, until the backend has answered.
    Q_PROPERTY(bool asking MEMBER m_asking NOTIFY changed)
    Q_PROPERTY(bool open READ isOpen NOTIFY changed)
    // 0 while not chosen.
    Q_PROPERTY(int day MEMBER m_day NOTIFY changed)
    Q_PROPERTY(int month MEMBER m_month NOTIFY changed)
    Q_PROPERTY(int year MEMBER m_year NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    BirthDateGateState();

    bool asking() const { return m_asking; }

    /// Whoever can't be checked comes in, and is asked as soon as that is known.
    bool isOpen() const { return !m_asking && m_lookUp.isAnswered(); }
    const Action &saving() const { return m_saving; }

    Q_INVOKABLE void choose(int day, int month, int year);
    Q_INVOKABLE void save();

private:
    Task<> send();

    LookUp m_lookUp;
    bool m_asking = false;
    int m_day = 0;
    int m_month = 0;
    int m_year = 0;
    Action m_saving;
};
