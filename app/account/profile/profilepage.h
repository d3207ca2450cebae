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
    Q_PROPERTY(RoleRecords roles READ roles NOTIFY rolesRead)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QString memberSince READ memberSince NOTIFY changed)
    /// The person can do no more than learn so far.
    Q_PROPERTY(bool invitesToTeach READ invitesToTeach NOTIFY changed)
    Q_PROPERTY(Action changingPhoto READ changingPhoto NOTIFY changed)

public:
    ProfilePageState();

    const OwnProfile &profile() const { return m_profile; }
    const Reading &reading() const { return m_reading; }
    const Action &changingPhoto() const { return m_changingPhoto; }
    const RoleRecords &roles() const { return m_profile.roles; }
    QString memberSince() const;
    bool invitesToTeach() const;
    Q_INVOKABLE static QString initials(const QString &name, const QString &email) { return avatarInitials(name, email); }

    Q_INVOKABLE static DayPalette skyNow() { return dayPaletteAt(Clock::now()); }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void choosePhoto();
    Q_INVOKABLE void removePhoto();

Q_SIGNALS:
    void rolesRead();

private:
    Task<> pickPhoto();
    Task<> changePhoto(QString path); ///< without a path it is removed

    OwnProfile m_profile;
    Reading m_reading;
    Action m_changingPhoto;
};
