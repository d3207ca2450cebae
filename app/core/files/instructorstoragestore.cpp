/*
 * Reads an instructor's storage use from the backend and keeps it for as long as that role is
 * active. A change of role starts a reading or stops the store, and each answer replaces the
 * overview as a whole. Uploads ask for a new reading through refreshIfLoaded.
 */
#include "instructorstoragestore.h"

#include "backendclient.h"
#include "fields.h"
#include "numbers.h"
#include "rolecontext.h"

static qint64 wholeNumber(const QJsonValue &value, qint64 missing = 0)
{
    // Anything but a number, null included, gives the fallback.
    return value.isDouble() ? qint64(value.toDouble()) : missing;
}

StorageOverview parseStorageOverview(const QJsonObject &answer)
{
    StorageOverview overview{
        .usedBytes = wholeNumber(answer["used_bytes"]),
        .videoBytes = wholeNumber(answer["video_bytes"]),
        .videoCounts = answer["video_enforced"].toBool(),
        .quotaBytes = wholeNumber(answer["quota_bytes"]),
        .overQuota = answer["over_quota"].toBool(),
        .canUpgradeByPublishing = answer["can_upgrade_by_publishing"].toBool(),
        .upgradeBytes = wholeNumber(answer["upgrade_bytes"], -1),
    };
    for (const QJsonValue &entry : answer["institutions"].toArray()) {
        const QString name = textOf(entry["name"]).trimmed();
        // An institution without a name still gets its line, under a general word.
        overview.institutions.append(
            {name.isEmpty() ? InstructorStorageStore::tr("Institución") : name, wholeNumber(entry["bytes_used"])});
    }
    return overview;
}

// Each unit is chosen before rounding: 1536 bytes give "2 KB", and 1048575, one short of a
// megabyte, give "1024 KB".
QString formatQuotaBytes(qint64 bytes)
{
    constexpr double kilo = 1024, mega = kilo * 1024, giga = mega * 1024;
    if (bytes < kilo)
        return QString::number(bytes) + " B";
    if (bytes < mega)
        return QString::number(qRound64(bytes / kilo)) + " KB";
    if (bytes < giga)
        return QString::number(qRound64(bytes / mega)) + " MB";
    return formatOneDecimal(bytes / giga) + " GB";
}

InstructorStorageStore::InstructorStorageStore()
    : m_lookUp(
          this, [] { return backend().call("instructor_storage_overview"); },
          [this](const QJsonValue &answer) {
              // An answer that isn't an object leaves no overview, so loaded() turns false.
              m_overview = answer.isObject() ? std::optional(parseStorageOverview(answer.toObject())) : std::nullopt;
          })
{
    connect(&shared<RoleContext>(), &RoleContext::changed, this, &InstructorStorageStore::followRole);
    // The signal tells only of later changes, so the present role is looked at here.
    followRole();
}

void InstructorStorageStore::followRole()
{
    if (shared<RoleContext>().activeRole() == Roles::Instructor)
        refresh();
    else
        stop();
}

void InstructorStorageStore::refresh()
{
    // A request made while a reading runs is dropped, not queued.
    if (!m_lookUp.reading().busy)
        m_lookUp.run();
}

void InstructorStorageStore::refreshIfLoaded()
{
    if (loaded())
        refresh();
}

#include "moc_instructorstoragestore.cpp"
