#pragma once

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// An institution, and what links an instructor to it.
struct InstitutionEntry {
    Q_GADGET
    QML_VALUE_TYPE(institutionEntry)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString lightLogoUrl MEMBER lightLogoUrl)
    Q_PROPERTY(QString darkLogoUrl MEMBER darkLogoUrl)
    Q_PROPERTY(bool member MEMBER isMember)
    Q_PROPERTY(QString joinedDay READ joinedDay)
    Q_PROPERTY(int courses MEMBER courses)

public:
    QString id;
    QString name;
    QString lightLogoUrl;
    QString darkLogoUrl;
    bool isMember = false;
    QDateTime joinedAt;
    int courses = 0; ///< that somebody who is no member teaches there

    /// Empty when nobody knows.
    QString joinedDay() const;
    bool operator==(const InstitutionEntry &) const = default;
};

/// Its name and logos.
InstitutionEntry parseInstitutionEntry(const QString &id, const QJsonObject &institution);
