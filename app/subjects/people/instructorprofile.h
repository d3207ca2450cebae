#pragma once

#include "instructorprofilecache.h"

#include <QQmlEngine>

/// What students see of an instructor, kept up to date while it is shown.
class InstructorProfile : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString userId MEMBER m_userId WRITE setUserId)
    /// There is a profile and it could be read.
    Q_PROPERTY(bool found READ isFound NOTIFY changed)
    Q_PROPERTY(InstructorPublicProfile profile READ profile NOTIFY changed)
    /// "@demo · 3 videos"
    Q_PROPERTY(QString summary READ summary NOTIFY changed)
    /// Their pages elsewhere, as {label, address}.
    Q_PROPERTY(QVariantList links READ links NOTIFY changed)

public:
    InstructorProfile();

    void setUserId(const QString &userId);
    bool isFound() const { return m_profile.has_value(); }
    InstructorPublicProfile profile() const { return m_profile.value_or(InstructorPublicProfile()); }
    QString summary() const;
    QVariantList links() const;

    Q_INVOKABLE void load() { runDetached(read()); }

private:
    Task<> read();

    QString m_userId;
    std::optional<InstructorPublicProfile> m_profile;
    Newest m_newest = 0;
};
