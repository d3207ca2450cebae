#pragma once

#include "screenstate.h"

#include <QQmlEngine>
#include <QUrl>

/// The page that plays a video of a forum. Links to stored files end after a while: the page gets a new one then.
class ForumVideoState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// The page's document, once there is one.
    Q_PROPERTY(QString html MEMBER m_html NOTIFY changed)
    Q_PROPERTY(bool loading MEMBER m_loading NOTIFY changed)
    Q_PROPERTY(bool failed MEMBER m_failed NOTIFY changed)

public:
    Q_INVOKABLE void load(const QString &fileId, qreal start) { runDetached(makePage(fileId, start)); }
    Q_INVOKABLE void renew(const QString &fileId, qreal time) { runDetached(getNewLink(fileId, time)); }
    /// Takes the page away.
    Q_INVOKABLE void fail(const QString &reason);

Q_SIGNALS:
    void renewed(const QUrl &url, qreal time);

private:
    Task<> makePage(QString fileId, qreal start);
    Task<> getNewLink(QString fileId, qreal time);

    QString m_html;
    bool m_loading = false;
    bool m_failed = false;
    Newest m_link = 0;
};
