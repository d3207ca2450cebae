/*
 * Walks through the folders of the drive and lets one be chosen. m_trail holds the way down
 * without the top itself, and each move changes it and then lists its last folder.
 */
#include "onedrivefolders.h"

QStringList OneDriveFolders::path() const
{
    QStringList names{"OneDrive"};
    for (const OneDriveFolder &folder : m_trail)
        names.append(folder.name);
    return names;
}

void OneDriveFolders::open(const OneDriveFolder &folder)
{
    m_trail.append(folder);
    reload();
}

// The depth is an index into path(): 0 is the top, and 1 keeps the first folder.
void OneDriveFolders::goUpTo(int depth)
{
    m_trail.resize(std::min<qsizetype>(depth, m_trail.size()));
    reload();
}

void OneDriveFolders::reload()
{
    m_reading.forget(); // what was listed is another folder
    m_listing = {};
    m_choosing.clearFailure();
    read(
        m_reading, listOneDriveFolder(m_trail.isEmpty() ? QString() : m_trail.last().id),
        [this](const OneDriveListing &listing) { m_listing = listing; }, oneDriveErrorText);
}

void OneDriveFolders::choose()
{
    // Until then m_listing is blank and names no folder.
    if (m_reading.loaded)
        act(m_choosing, [this] { return setRoot(); }, oneDriveErrorText);
}

Task<> OneDriveFolders::setRoot()
{
    // Copied, since m_listing may be replaced during the wait.
    const OneDriveFolder folder = m_listing.folder;
    co_await whileShown(changeOneDrive("set_root", folder.id));
    Q_EMIT chosen(folder.name);
}

#include "moc_onedrivefolders.cpp"
