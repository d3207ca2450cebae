#include "profilepage.h"

#include "applocalecontroller.h"
#include "backenderror.h"
#include "outside.h"
#include "profileimages.h"
#include "rolecontext.h"
#include "snackbars.h"

ProfilePageState::ProfilePageState()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &ProfilePageState::changed);
    connect(&shared<RoleContext>(), &RoleContext::changed, this, &ProfilePageState::changed);
    reload();
}

bool ProfilePageState::invitesToTeach() const
{
    const QList<Role> &roles = shared<RoleContext>().availableRoles();
    return m_loaded && !m_profile.registeredInstructor && !roles.contains(Roles::Master) &&
        !roles.contains(Roles::OrgAdmin) && !roles.contains(Roles::Instructor);
}

QString ProfilePageState::memberSince() const
{
    return formatMemberSince(m_profile.memberSince, shared<AppLocaleController>().language());
}

Task<> ProfilePageState::load()
{
    m_loading = true;
    Q_EMIT changed();
    try {
        m_profile = co_await whileNewest(m_load, readOwnProfile());
        m_loaded = true;
        Q_EMIT rolesRead();
        m_failure.clear();
    } catch (const BackendError &error) {
        m_failure = errorUserText(error);
    }
    m_loading = false;
    Q_EMIT changed();
}

void ProfilePageState::setPhotoBusy(bool busy)
{
    m_photoBusy = busy;
    Q_EMIT changed();
}

Task<> ProfilePageState::pickPhoto()
{
    if (m_photoBusy)
        co_return;
    setPhotoBusy(true);
    const QStringList pictures{tr("Imágenes") + " (*.png *.jpg *.jpeg *.webp)"};
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí tu foto"), pictures));
    setPhotoBusy(false);
    if (!path.isEmpty())
        co_await changePhoto(path);
}

/// The new address, or nothing after a failure, which the person is told of wherever they are by then.
static Task<std::optional<QString>> sendPhoto(QString path)
{
    try {
        if (!path.isEmpty())
            co_return co_await uploadProfileImage("avatar", path);
        co_await removeProfileImage("avatar");
        co_return QString();
    } catch (const BackendError &error) {
        snackBars().show(error.message, SnackBars::Error);
    }
    co_return std::nullopt;
}

Task<> ProfilePageState::changePhoto(QString path)
{
    if (m_photoBusy)
        co_return;
    setPhotoBusy(true);
    const std::optional<QString> url = co_await whileShown(sendPhoto(path));
    if (url)
        m_profile.avatarUrl = *url;
    setPhotoBusy(false);
    if (url)
        reload();
}
