#pragma once

#include <QPointer>
#include <QQmlParserStatus>
#include <QQuickItem>

/// Written into an item, makes everything in it that can be clicked one Tab stop, as in `Column { TabStop {} Repeater {} }`.
/// The arrow keys, Home and End move within, and Tab comes back to where it left. When what the keyboard is on goes, its
/// neighbour takes it. Of radio buttons the arrow keys choose the one that they reach. Screen readers hear which of how many
/// rows it is.
class TabStop : public QObject, public QQmlParserStatus {
    Q_OBJECT
    QML_ELEMENT
    Q_INTERFACES(QQmlParserStatus)
    Q_PROPERTY(bool enabled MEMBER m_enabled)

public:
    void classBegin() override {}
    void componentComplete() override;
    bool eventFilter(QObject *, QEvent *event) override;

    /// Which row of its list something stands in, such as "2 de 4"; empty outside of lists.
    static QString placeOf(QQuickItem *item);

private:
    void watch(QQuickWindow *window);
    void followFocus();
    void goOnFromWhatIsGone();
    QList<QQuickItem *> stops() const;
    QString place(QQuickItem *item) const;
    const QQuickItem *scrolledBy(const QQuickItem *item) const;
    int viewIndexOf(const QQuickItem *item) const;
    bool isView() const;
    /// Makes the row of a click the view's current one.
    void goOnFrom(QQuickItem *item);

    bool m_enabled = true;
    QQuickItem *m_list = nullptr;
    QPointer<QQuickWindow> m_window;
    QPointer<QQuickItem> m_last;
    bool m_isText = false; ///< that one is written in
    QPointer<QQuickItem> m_neighbours[2]; ///< of that one: behind it and before it
    bool m_within = false;
};
