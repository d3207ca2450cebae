#pragma once

#include <QHash>
#include <QJsonObject>
#include <QQmlEngine>

/// A recognition that an instructor shows.
struct ProfileBadge {
    Q_GADGET
    QML_VALUE_TYPE(profileBadge)
    Q_PROPERTY(QString url MEMBER url)
    Q_PROPERTY(QString darkUrl MEMBER darkUrl)
    Q_PROPERTY(QString description MEMBER description)

public:
    QString url;
    QString darkUrl; ///< empty when `url` serves both themes
    QString description;

    bool operator==(const ProfileBadge &) const = default;
};

ProfileBadge parseProfileBadge(const QJsonObject &badge);
QJsonObject profileBadgeToJson(const ProfileBadge &badge);

/// A published course or program of an instructor.
struct PublicProfileProduct {
    Q_GADGET
    QML_VALUE_TYPE(publicProfileProduct)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString posterUrl MEMBER posterUrl)
    Q_PROPERTY(bool isProgram MEMBER isProgram)

public:
    QString id;
    QString name;
    QString posterUrl;
    bool isProgram = false;

    bool operator==(const PublicProfileProduct &) const = default;
};

/// What students see of an instructor. Absent texts are empty.
struct InstructorPublicProfile {
    Q_GADGET
    QML_VALUE_TYPE(instructorPublicProfile)
    Q_PROPERTY(QString userId MEMBER userId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString avatarUrl MEMBER avatarUrl)
    Q_PROPERTY(QString degreeTitle MEMBER degreeTitle)
    Q_PROPERTY(QString instructorTitle MEMBER instructorTitle)
    Q_PROPERTY(QString instructorLicense MEMBER instructorLicense)
    Q_PROPERTY(QString experience MEMBER experience)
    Q_PROPERTY(QList<ProfileBadge> badges MEMBER badges)
    Q_PROPERTY(QString windowTitle MEMBER windowTitle)
    Q_PROPERTY(bool windowTitleVerified MEMBER windowTitleVerified)
    Q_PROPERTY(QString windowTitleReviewNote MEMBER windowTitleReviewNote)
    Q_PROPERTY(QString handle MEMBER handle)
    Q_PROPERTY(int publishedVideos MEMBER publishedVideos)
    Q_PROPERTY(QList<PublicProfileProduct> products MEMBER products)

public:
    QString userId;
    QString name;
    QString avatarUrl;
    QString degreeTitle;
    QString instructorTitle;
    QString instructorLicense;
    QString experience;
    QList<ProfileBadge> badges; ///< the first is the featured one
    QString windowTitle;
    bool windowTitleVerified = false;
    QString windowTitleStatus; ///< pending, verified or rejected
    QString windowTitleReviewNote;
    QString handle; ///< without its @
    QHash<QString, QString> socialLinks; ///< by network, such as linkedin
    int publishedVideos = 0;
    QList<PublicProfileProduct> products;

    bool operator==(const InstructorPublicProfile &) const = default;
};

/// Throws when a list or a number has another type.
InstructorPublicProfile parseInstructorPublicProfile(const QJsonObject &answer);
