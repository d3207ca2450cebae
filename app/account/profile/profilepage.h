#pragma once

#include "clock.h"
#include "daypalette.h"
#include "ownprofile.h"
#include "screenstate.h"

/// The signed-in person's own account page.
class ProfilePageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Reading it again keeps what is there on screen.
    Q_PROPERTY(OwnProfile profile MEMBER m_profile NOTIFY changed)
    /// Told only once they were read: other news of the page would undo what is being changed in them.
    Q_PROPERTY(OwnRoles roles READ roles NOTIFY rolesRead)
    Q_PROPERTY(bool loaded MEMBER m_loaded NOTIFY changed)
    Q_PROPERTY(bool loading MEMBER m_loading NOTIFY changed)
    Q_PROPERTY(QString failure MEMBER m_failure NOTIFY changed)
    Q_PROPERTY(QString memberSince READ memberSince NOTIFY changed)
    /// The person can do no more than learn so far.
    Q_PROPERTY(bool invitesToTeach READ invitesToTeach NOTIFY changed)
    Q_PROPERTY(bool photoBusy MEMBER m_photoBusy NOTIFY changed)

public:
    ProfilePageState();

    const OwnRoles &roles() const { return m_profile.roles; }
    QString memberSince() const;
    bool invitesToTeach() const;
    Q_INVOKABLE static QString initials(const QString &name, const QString &email)
    {
        return avatarInitials(name, email);
    }

    Q_INVOKABLE static DayPalette skyNow() { return dayPaletteAt(Clock::now()); }

    Q_INVOKABLE void reload() { runDetached(load()); }
    Q_INVOKABLE void choosePhoto() { runDetached(pickPhoto()); }
    Q_INVOKABLE void removePhoto() { runDetached(changePhoto({})); }

Q_SIGNALS:
    void rolesRead();

private:
    Task<> load();
    Task<> pickPhoto();
    Task<> changePhoto(QString path); ///< without a path it is removed
    void setPhotoBusy(bool busy);

    OwnProfile m_profile;
    bool m_loaded = false;
    bool m_loading = false;
    QString m_failure;
    bool m_photoBusy = false;
    Newest m_load = 0;
};
