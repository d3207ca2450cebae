#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// A small web page with one video.
class VideoPageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Its document, once there is one.
    Q_PROPERTY(QString html MEMBER m_html NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)

public:
    /// A silent clip that fades in over its poster and out again.
    Q_INVOKABLE void showBanner(const QString &videoUrl, const QString &posterUrl);
    /// What a course shows of itself in the store.
    Q_INVOKABLE void loadTrailer(const QString &courseId);
    /// A video of the instructor's own library.
    Q_INVOKABLE void loadPreview(const QString &videoId);

private:
    Task<> load(QString page, QString function, QJsonObject body, QString fallback);

    QString m_html;
    QString m_errorText;
};
