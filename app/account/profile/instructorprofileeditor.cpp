/*
 * Lets an instructor edit the public profile: titles, experience, handle, social links and badges
 * with pictures. show() merges a loaded profile into the fields through m_row, which compares the
 * keyed values of valuesOf() and typed(), so edits survive a reload. Badge edits work on a copy of
 * the list that setBadges() puts back, and replaced pictures wait in m_removedPictures. write()
 * loads again, checks for disputes, sends what is needed and then deletes those pictures.
 */
#include "instructorprofileeditor.h"

#include "applog.h"
#include "backendclient.h"
#include "instructorprofilecache.h"
#include "outside.h"
#include "profileimages.h"
#include "socialnetworks.h"

#include <QRegularExpression>
#include <QUuid>

// Empty when no title is typed. Blanks are evened out first, so "  Jefe   de línea " equals a
// stored "Jefe de línea" and takes its status. A stored status other than "verified" or "rejected"
// is given as "pending".
QString windowTitleState(const InstructorPublicProfile &stored, const QString &typed)
{
    const QString title = typed.simplified();
    if (title.isEmpty())
        return {};
    if (title != stored.windowTitle)
        return "unsaved";
    return stored.windowTitleStatus == "verified" || stored.windowTitleStatus == "rejected" ? stored.windowTitleStatus
                                                                                            : "pending";
}

QString InstructorProfileEditorState::savedHandle() const
{
    static const QRegularExpression start("^@+");
    // Trimmed first, because the pattern matches at the very start: " @@Ana " becomes "ana", but
    // with the blank left in place the signs would stay.
    return m_handle.trimmed().remove(start).toLower();
}

QVariantList InstructorProfileEditorState::networks()
{
    static const QRegularExpression scheme("^https://(www\\.)?");
    QVariantList networks;
    for (const SocialNetwork &network : socialNetworks()) {
        networks.append(QVariantMap{{"label", network.label}, {"start", QString(network.baseUrl).remove(scheme)}});
    }
    return networks;
}

static Task<InstructorPublicProfile> loadMyProfile()
{
    const QJsonValue answer = co_await backend().call("instructor_public_profile", {{"p_user", backend().currentUserId()}});
    co_return parseInstructorPublicProfile(answer.toObject());
}

void InstructorProfileEditorState::reload()
{
    read(m_reading, loadMyProfile(), [this](const InstructorPublicProfile &now) { show(now); });
}

static QString shownHandle(const InstructorPublicProfile &profile, const SocialNetwork &network)
{
    return socialHandle(network, profile.socialLinks.value(network.key));
}

// The keys and the shape must match those of typed(), or m_row would compare unlike things. A
// field added to one of them has to be added to the other, and to show().
static QJsonObject valuesOf(const InstructorPublicProfile &profile)
{
    QJsonArray badges;
    for (const ProfileBadge &badge : profile.badges)
        badges.append(profileBadgeToJson({badge.url, badge.darkUrl, badge.description.trimmed()}));
    QJsonObject values{{"degree_title", profile.degreeTitle}, {"instructor_title", profile.instructorTitle},
        {"instructor_license", profile.instructorLicense}, {"experience", profile.experience},
        {"window_title", profile.windowTitle}, {"handle", profile.handle}, {"badges", badges}};
    for (const SocialNetwork &network : socialNetworks())
        values["social:" + network.key] = shownHandle(profile, network);
    return values;
}

void InstructorProfileEditorState::show(const InstructorPublicProfile &now)
{
    if (now.userId.isEmpty() && !m_stored.userId.isEmpty())
        return; // no answer says that there is nothing
    // This has to come before typed(), which walks this list. Entry i belongs to
    // socialNetworks()[i] throughout.
    if (m_socialHandles.isEmpty())
        m_socialHandles.resize(socialNetworks().size());
    // typed() is read before the fields change. `news` holds the values to take over; a key that
    // is not in it leaves its field as it stands, because toString() then gives back the field's
    // own text.
    const QJsonObject news = m_row.take(valuesOf(now), typed());
    m_stored = now;
    m_degreeTitle = news.value("degree_title").toString(m_degreeTitle);
    m_instructorTitle = news.value("instructor_title").toString(m_instructorTitle);
    m_instructorLicense = news.value("instructor_license").toString(m_instructorLicense);
    m_experience = news.value("experience").toString(m_experience);
    m_windowTitle = news.value("window_title").toString(m_windowTitle);
    m_handle = news.value("handle").toString(m_handle);
    for (int i = 0; i < m_socialHandles.size(); ++i)
        m_socialHandles[i] = news.value("social:" + socialNetworks()[i].key).toString(m_socialHandles[i]);
    // Badges without news keep their list and so their ids, which an upload under way may still
    // refer to.
    if (!news.contains("badges"))
        return;
    QList<EditedBadge> badges;
    // The ids are made here and are not saved. They find a badge again after it has been moved,
    // which its place in the list could not do.
    for (const ProfileBadge &badge : now.badges)
        badges.append({badge, QUuid::createUuid().toString()});
    m_badges.set(badges);
}

/// As it was stored, which may be another way of saying the same.
void InstructorProfileEditorState::showChannel()
{
    m_windowTitle = m_stored.windowTitle;
    m_handle = m_stored.handle;
    m_socialHandles.clear();
    for (const SocialNetwork &network : socialNetworks())
        m_socialHandles.append(shownHandle(m_stored, network));
    // The fields already hold the stored values, so both sides are the same and the returned news
    // is not needed.
    m_row.take(typed(), typed());
}

void InstructorProfileEditorState::writeSocialHandle(int network, const QString &text)
{
    // `network` must be a position in the list that networks() returns, which has the same order
    // as m_socialHandles.
    m_socialHandles[network] = text;
    Q_EMIT changed();
}

int InstructorProfileEditorState::placeOf(const QList<EditedBadge> &badges, const QString &id)
{
    const auto found = std::find_if(badges.begin(), badges.end(), [&id](const EditedBadge &badge) { return badge.id == id; });
    return found == badges.end() ? -1 : int(found - badges.begin());
}

void InstructorProfileEditorState::setBadges(const QList<EditedBadge> &badges)
{
    m_badges.set(badges);
    Q_EMIT changed();
}

void InstructorProfileEditorState::describeBadge(const QString &id, const QString &description)
{
    QList<EditedBadge> badges = m_badges.all();
    // Unlike moving and removing, describing is possible during an upload or a save. An unknown id
    // changes nothing.
    if (const int at = placeOf(badges, id); at >= 0) {
        badges[at].description = description;
        setBadges(badges);
    }
}

void InstructorProfileEditorState::moveBadge(const QString &id, int place)
{
    QList<EditedBadge> badges = m_badges.all();
    // The place is the one the badge has afterwards: with A, B, C, moving A to 2 gives B, C, A.
    // With three badges, 3 is out of range and ignored.
    if (const int at = placeOf(badges, id); !isBusy() && at >= 0 && place >= 0 && place < badges.size()) {
        badges.move(at, place);
        setBadges(badges);
    }
}

void InstructorProfileEditorState::removeDarkPicture(const QString &id)
{
    QList<EditedBadge> badges = m_badges.all();
    if (const int at = placeOf(badges, id); !isBusy() && at >= 0) {
        // The picture is not deleted yet, since the stored profile still points to it until
        // write() has saved the new list.
        m_removedPictures.append(std::exchange(badges[at].darkUrl, {}));
        setBadges(badges);
    }
}

void InstructorProfileEditorState::removeBadge(const QString &id)
{
    QList<EditedBadge> badges = m_badges.all();
    if (const int at = placeOf(badges, id); !isBusy() && at >= 0) {
        const EditedBadge badge = badges.takeAt(at);
        // The dark picture may be an empty address; deletePictures() passes over those.
        m_removedPictures += {badge.url, badge.darkUrl};
        setBadges(badges);
    }
}

void InstructorProfileEditorState::changePicture(const QString &badge, bool dark)
{
    // An empty id stands for a new badge, so the limit on their number applies to that case and
    // not to a change of picture.
    if (isBusy() || (badge.isEmpty() && badgeCount() >= mostBadges))
        return;
    m_saving.clearFailure();
    runDetached(pickPicture(badge, dark));
}

Task<> InstructorProfileEditorState::pickPicture(QString badge, bool dark)
{
    const QStringList pictures{tr("Imágenes") + " (*.png *.webp)"};
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí la imagen del badge"), pictures));
    // Choosing the file is not part of m_uploading. If the dialog is called off, the path is empty
    // and no upload starts.
    if (!path.isEmpty())
        co_await act(m_uploading, [this, path, badge, dark] { return uploadPicture(path, badge, dark); });
}

Task<> InstructorProfileEditorState::uploadPicture(QString path, QString id, bool dark)
{
    const QString url = co_await whileShown(uploadProfileImage("badge", path));
    // Read after the upload and not before, or a description typed in the meantime would be lost
    // when the list is put back.
    QList<EditedBadge> badges = m_badges.all();
    // A new badge starts with the light picture, whatever `dark` says. For an existing one, the
    // new address takes the place of the old, which is noted for deletion. If the badge is gone by
    // now, the list stays the same.
    if (id.isEmpty())
        badges.append({ProfileBadge{.url = url}, QUuid::createUuid().toString()});
    else if (const int at = placeOf(badges, id); at >= 0)
        m_removedPictures.append(std::exchange(dark ? badges[at].darkUrl : badges[at].url, url));
    setBadges(badges);
}

QJsonArray InstructorProfileEditorState::badgesToSave() const
{
    QJsonArray badges;
    for (const EditedBadge &badge : m_badges.all())
        badges.append(profileBadgeToJson({badge.url, badge.darkUrl, badge.description.trimmed()}));
    return badges;
}

// Blanks at the ends are cut off, and the handle is brought to its saved form, so that "Ana "
// against a stored "Ana" does not pass for an edit.
QJsonObject InstructorProfileEditorState::typed() const
{
    QJsonObject values{{"degree_title", m_degreeTitle.trimmed()}, {"instructor_title", m_instructorTitle.trimmed()},
        {"instructor_license", m_instructorLicense.trimmed()}, {"experience", m_experience.trimmed()},
        {"window_title", m_windowTitle.simplified()}, {"handle", savedHandle()}, {"badges", badgesToSave()}};
    for (int i = 0; i < m_socialHandles.size(); ++i)
        values["social:" + socialNetworks()[i].key] = m_socialHandles[i].trimmed();
    return values;
}

QHash<QString, QString> InstructorProfileEditorState::socialLinks() const
{
    QHash<QString, QString> links;
    for (qsizetype i = 0; i < m_socialHandles.size(); ++i) {
        const SocialNetwork &network = socialNetworks()[i];
        // A network without an address is left out and not stored as empty. Emptying a field thus
        // makes the links differ from the stored ones, and write() sends them without it.
        if (const QString address = socialAddress(network, m_socialHandles[i]); !address.isEmpty())
            links.insert(network.key, address);
    }
    return links;
}

Task<> InstructorProfileEditorState::send(QString procedure, QJsonObject parameters)
{
    const QJsonValue answer = co_await whileShown(backend().call(procedure, parameters));
    // The cached profile is outdated once the call has succeeded. If it throws, both the cache and
    // m_stored stay as they were.
    shared<InstructorProfileCache>().forget(backend().currentUserId());
    // write() compares with m_stored, so an answer that is no object must not replace it with an
    // empty profile.
    if (answer.isObject())
        m_stored = parseInstructorPublicProfile(answer.toObject());
}

static Task<> deletePictures(QStringList urls)
{
    for (const QString &url : urls) {
        // Caught for one picture at a time, so a failure does not keep the others from being
        // deleted. The profile is already saved by then, and a leftover picture is no reason to
        // report that it was not.
        try {
            if (!url.isEmpty())
                co_await removeProfileImage("badge", url);
        } catch (const BackendError &error) {
            debugLog("INSTRUCTOR", "borrar badge: " + error.message);
        }
    }
}

static QString notSavedText(const std::exception &error)
{
    return InstructorProfileEditorState::tr("No se pudo guardar: %1").arg(backendErrorOrConnectionText(error));
}

void InstructorProfileEditorState::save()
{
    if (isBusy())
        return;
    m_uploading.clearFailure();
    act(m_saving, [this] { return write(); }, notSavedText);
}

Task<> InstructorProfileEditorState::write()
{
    static const FieldNames names{"InstructorPublicProfileEditor",
        {
            {"degree_title", QT_TRANSLATE_NOOP("InstructorPublicProfileEditor", "Título de grado")},
            {"instructor_title", QT_TRANSLATE_NOOP("InstructorPublicProfileEditor", "Título de instructor")},
            {"instructor_license", QT_TRANSLATE_NOOP("InstructorPublicProfileEditor", "Matrícula de instructor")},
            {"experience", QT_TRANSLATE_NOOP("InstructorPublicProfileEditor", "Describí tu experiencia")},
        },
        [](const QString &column, const QJsonValue &value) {
            // Gives a text for values that are not plain strings: two badges become "Piloto,
            // Instructor". For other columns the result is empty.
            QStringList badges;
            for (const QJsonValue &badge : column == "badges" ? value.toArray() : QJsonArray())
                badges.append(badge["description"].toString());
            return badges.join(", ");
        }};
    // Merging the current profile first brings in changes made elsewhere. The check for disputes
    // comes before the first send, so that a dispute stops the saving while nothing has been
    // written.
    show(co_await whileShown(loadMyProfile()));
    m_row.requireUndisputed(typed(), names);
    const QString title = m_windowTitle.simplified();
    // Both comparisons are made before the first send(), which may replace m_stored. The title and
    // the channel have their own procedures, called only when something in them changed.
    const bool newTitle = title != m_stored.windowTitle;
    const QHash<QString, QString> links = socialLinks();
    const bool newChannel = savedHandle() != m_stored.handle || links != m_stored.socialLinks;
    co_await send("update_my_instructor_profile",
        {{"p_degree_title", m_degreeTitle}, {"p_instructor_title", m_instructorTitle},
            {"p_instructor_license", m_instructorLicense}, {"p_experience", m_experience}, {"p_badges", badgesToSave()}});
    // Pictures go after the new badge list is stored. If that call throws, the list of removed
    // pictures is still there for the next try.
    co_await whileShown(deletePictures(std::exchange(m_removedPictures, {})));
    if (newTitle)
        co_await send("set_my_window_title", {{"p_title", title}});
    // Handle and links travel together, so a change in one sends both. `links` is what was
    // compared above, not read again after the waits.
    if (newChannel) {
        QJsonObject social;
        for (auto link = links.begin(); link != links.end(); ++link)
            social[link.key()] = link.value();
        co_await send("set_my_channel", {{"p_handle", savedHandle()}, {"p_social", social}});
    }
    showChannel();
    // True for a new title that is not empty; clearing the title or leaving it as it was gives
    // false.
    Q_EMIT saved(newTitle && !title.isEmpty());
}

void InstructorProfileEditorState::preview()
{
    act(m_previewing, [this] { return readPreview(); });
}

Task<> InstructorProfileEditorState::readPreview()
{
    // This reads the stored profile, so edits that are not saved yet do not appear in the preview.
    const auto profile = co_await whileShown(shared<InstructorProfileCache>().get(backend().currentUserId(), true));
    if (!profile)
        throw Refusal([] { return tr("No se pudo abrir tu perfil. Probá de nuevo."); });
    Q_EMIT previewed(profile->userId);
}

#include "moc_instructorprofileeditor.cpp"
