#pragma once

#include "coursecontent.h"
#include "userstore.h"
#include "videoarrival.h"

#include <QVariantMap>

/// The files of this computer that are uploaded as the video of a step. Each reaches its step once it can be played, also
/// when the builder is closed by then or the program has been, unless the step has got another. Until then it keeps the one that
/// it had.
class StepVideos : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// VideoArrivals, by the ids of their steps.
    Q_PROPERTY(QVariantMap expected READ expected NOTIFY changed)

public:
    static StepVideos *create(QQmlEngine *, QJSEngine *) { return &shared<StepVideos>(); }

    /// What a step's settings say of its video: nothing any more, or one of the library.
    Q_INVOKABLE static QJsonObject noVideo();
    static QJsonObject settingsOf(const LibraryVideo &video, const QString &courseId);

    QVariantMap expected() const;
    /// Takes the place of what was on its way to that step before.
    void upload(const QString &courseId, const ContentItem &step, const LocalVideo &file);
    /// Takes back what has arrived of it, too.
    Q_INVOKABLE void cancel(const QString &stepId);

protected:
    void clear() override;

private:
    friend StepVideos &shared<StepVideos>();
    StepVideos();

    struct Expected {
        QString courseId;
        QString uploadId;
        QString replaced; ///< the video that the step had
        VideoArrival *arrival = nullptr;
    };

    void followLibrary();
    void restore(const QString &userId);
    void dropEndedUploads();
    void keep();
    void expect(const QString &stepId, Expected expected, const QString &videoId = {});
    void forget(const QString &stepId);
    Task<> deliver(QString stepId);

    QString m_userId;
    bool m_isCompared = false; ///< with the library, once for each user
    QHash<QString, Expected> m_expected;
};
