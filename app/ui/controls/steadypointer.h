#pragma once

#include "shared.h"

#include <QPointer>
#include <QQuickWindow>

/// Keeps a click from the row that has just moved under a resting pointer: who pressed meant the one that stood there.
class SteadyPointer : public QObject {
    Q_OBJECT

public:
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    friend SteadyPointer &shared<SteadyPointer>();
    SteadyPointer();

    void remember();
    QString rowUnder() const;

    QPointer<QQuickWindow> m_window;
    QPointF m_place;
    QString m_row; ///< the id of the one that stood there
    std::chrono::milliseconds m_until{}; ///< by then the person has seen that it moved
    bool m_swallowing = false;
};
