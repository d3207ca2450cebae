#pragma once

#include "shared.h"

#include <QPointer>
#include <QQuickWindow>

/// Keeps a click from the row that has just moved under a resting pointer: who pressed meant the one that stood there. So
/// with the second click of a double click: it is meant for what the first one has pressed, and not for what that has brought
/// there or opened.
class SteadyPointer : public QObject {
    Q_OBJECT

public:
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    friend SteadyPointer &shared<SteadyPointer>();
    SteadyPointer();

    void remember();
    QString rowUnder() const;
    bool isForAnother(const QPointF &place);

    QPointer<QQuickWindow> m_window;
    QPointF m_place;
    QString m_row; ///< the id of the one that stood there
    std::chrono::milliseconds m_until{}; ///< by then the person has seen that it moved
    QPointer<QQuickItem> m_pressed; ///< by the last click
    const QQuickItem *m_popup = nullptr; ///< where that was, which may be gone
    QPointF m_pressedAt;
    std::chrono::milliseconds m_pressedUntil{}; ///< by then another click is no double click
    bool m_isLate = false;
    bool m_swallowing = false;
};
