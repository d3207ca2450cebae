#pragma once

#include <QQmlEngine>
#include <QQmlParserStatus>
#include <QTimer>
#include <chrono>
#include <optional>

/// When a loading area may show its next state: each one stays long enough to be seen.
struct StateSwitch {
    using Time = std::chrono::milliseconds;

    Time fade{600};
    Time firstStay{650}; ///< of the state that the area starts with, which doesn't fade in
    Time pause{150}; ///< after a fade

    QString shown;
    Time earliest{0};

    void start(const QString &key, Time now);
    void apply(const QString &key, Time now);

    /// How long this key still has to wait. Nothing when what is shown stays.
    std::optional<Time> waitFor(const QString &key, Time now) const;
};

/// The clock of a LoadingStateSwitcher.
class StateSwitchTimer : public QObject, public QQmlParserStatus {
    Q_OBJECT
    QML_ELEMENT
    Q_INTERFACES(QQmlParserStatus)
    Q_PROPERTY(QString key MEMBER m_key WRITE setKey NOTIFY keyChanged)
    Q_PROPERTY(QString shownKey READ shownKey NOTIFY shownKeyChanged)

public:
    explicit StateSwitchTimer(QObject *parent = nullptr);

    QString shownKey() const { return m_switch.shown; }
    void setKey(const QString &key);

    void classBegin() override {}
    void componentComplete() override;

Q_SIGNALS:
    void keyChanged();
    void shownKeyChanged();

private:
    void start();
    void update();

    StateSwitch m_switch;
    QString m_key;
    bool m_started = false;
    bool m_isNew = true; ///< nobody has seen anything yet
    QTimer m_timer;
};
