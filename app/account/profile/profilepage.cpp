/*
 * Keeps the state of the account page: it reads the person's profile, derives texts and the
 * invitation to teach from it, and changes the photo. A new photo goes from choosePhoto() through
 * pickPhoto() to changePhoto(), while removePhoto() enters at changePhoto() with an empty path.
 * After a successful change the profile is read again.
 */
#include "profilepage.h"

#include "applocalecontroller.h"
#include "backenderror.h"
#include "membershipchanges.h"
#include "outside.h"
#include "profileimages.h"
#include "rolecontext.h"
#include "snackbars.h"

ProfilePageState::ProfilePageState()
{
    // Language and roles only affect what is derived on demand, so telling of a change is enough;
    // changed memberships need a new reading.
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ProfilePageState::changed);
    connect(&shared<RoleContext>(), &RoleContext::changed, this, &ProfilePageState::changed);
    connect(&shared<MembershipChanges>(), &MembershipChanges::changed, this, &ProfilePageState::reload);
    reload();
}

bool ProfilePageState::invitesToTeach() const
{
    const QList<Role> &roles = shared<RoleContext>().availableRoles();
    // Without the check for `loaded`, an unread profile would pass for that of somebody who isn't
    // registered, as that is the default.
    return m_reading.loaded && !m_profile.registeredInstructor && !roles.contains(Roles::Master) &&
        !roles.contains(Roles::InstitutionAdmin) && !roles.contains(Roles::Instructor);
}

QString ProfilePageState::memberSince() const
{
    return formatMemberSince(m_profile.memberSince, shared<AppLocaleController>().language());
}

void ProfilePageState::reload()
{
    read(m_reading, readOwnProfile(), [this](const OwnProfile &profile) {
        m_profile = profile;
        // Comes after the assignment, because roles() hands out what is in m_profile.
        Q_EMIT rolesRead();
    });
}

void ProfilePageState::choosePhoto()
{
    if (!m_changingPhoto.busy)
        runDetached(pickPhoto());
}

void ProfilePageState::removePhoto()
{
    act(m_changingPhoto, [this] { return changePhoto({}); });
}

Task<> ProfilePageState::pickPhoto()
{
    const QStringList pictures{tr("Imágenes") + " (*.png *.jpg *.jpeg *.webp)"};
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí tu foto"), pictures));
    // An empty path must stop here, since changePhoto() would take it as a wish to remove the
    // photo.
    if (!path.isEmpty())
        co_await act(m_changingPhoto, [this, path] { return changePhoto(path); });
}

/// The new address, or nothing after a failure, which the person is told of wherever they are by then.
static Task<std::optional<QString>> sendPhoto(QString path)
{
    try {
        if (!path.isEmpty())
            co_return co_await uploadProfileImage("avatar", path);
        co_await removeProfileImage("avatar");
        // An empty address is a successful removal, unlike nullopt, which stands for a failure.
        co_return QString();
    } catch (const std::exception &error) {
        snackBars().show(errorUserText(error), SnackBars::Error);
    }
    co_return std::nullopt;
}

Task<> ProfilePageState::changePhoto(QString path)
{
    // sendPhoto() doesn't use the page, so it can finish and report a failure after the page is
    // gone.
    const std::optional<QString> url = co_await whileShown(sendPhoto(path));
    if (!url)
        co_return;
    // The new address stands at once; reload() replaces the profile only when its reading
    // succeeds.
    m_profile.avatarUrl = *url;
    reload();
}

#include "moc_profilepage.cpp"
