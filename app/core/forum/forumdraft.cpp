/*
 * Keeps what somebody writes for a forum until it is sent or saved. The text names local pictures
 * by slot number and a map leads from slots to paths, so the two must travel together, as they do
 * in message() and toJson(). Size limits are checked by free functions, the number of items by
 * room(). Voice notes lie outside the saved JSON: saveRecordings() copies them to the data folder,
 * and restore() moves them back if the originals are gone.
 */
#include "forumdraft.h"

#include "datafolder.h"
#include "forumtext.h"
#include "staleaudio.h"

#include <QDir>

// In bytes: 150 << 20 is 157286400. The checks below refuse only what is larger, so a file of
// exactly the limit passes.
constexpr qint64 largestVideo = 150 << 20;
constexpr qint64 largestFile = 25 << 20;
constexpr qint64 largestPicture = 10 << 20;

QString refusedForumFile(const QString &path)
{
    // A file that doesn't exist has size 0 and so isn't refused here.
    const QFileInfo file(path);
    if (fileKind(path) == "video" && file.size() > largestVideo)
        return ForumDraft::tr("%1 es demasiado grande: un video puede tener hasta 150 MB.").arg(file.fileName());
    if (fileKind(path) != "video" && file.size() > largestFile)
        return ForumDraft::tr("%1 es demasiado grande: un archivo puede tener hasta 25 MB.").arg(file.fileName());
    return {};
}

QString refusedForumPicture(const QString &path)
{
    const QFileInfo file(path);
    return file.size() <= largestPicture
        ? QString()
        : ForumDraft::tr("%1 es demasiado grande: una imagen puede tener hasta 10 MB.").arg(file.fileName());
}

QString tooManyForumItems()
{
    return ForumDraft::tr("Podés agregar hasta %1 imágenes y archivos.").arg(mostForumItems);
}

ForumDraft::ForumDraft()
{
    static bool cleaned = false;
    // std::exchange gives the old value and sets the flag at once, so only the first draft of a
    // run cleans up.
    if (!std::exchange(cleaned, true))
        removeStaleAudio(QDir::temp());
}

void ForumDraft::setDocument(const QJsonArray &document)
{
    // Setting the same text again emits nothing, which keeps a composer bound to this property
    // from going round in circles.
    if (m_document == document)
        return;
    m_document = document;
    Q_EMIT changed();
}

QStringList ForumDraft::fileNames() const
{
    QStringList names;
    for (const AttachedFile &file : m_files)
        names.append(file.name());
    return names;
}

bool ForumDraft::isEmpty() const
{
    return m_files.isEmpty() && deltaToPlainText(m_document).isEmpty();
}

int ForumDraft::room() const
{
    // Counts the pictures that the text still shows, not those in m_images, so deleting one from
    // the text frees its place. Three files and two pictures leave mostForumItems - 5. addBack()
    // may go beyond the limit, hence the floor of 0.
    return std::max(0, mostForumItems - int(m_files.size() + collectLocalImageSlots(m_document).size()));
}

int ForumDraft::addImage(const QString &path)
{
    // The slot takes up no room until the document names it.
    m_images[m_nextSlot] = path;
    return m_nextSlot++;
}

QString ForumDraft::addFiles(const QStringList &paths)
{
    QString refused;
    for (const QString &path : paths) {
        // A full draft ends the loop, while a file that is too large is only skipped. The last
        // reason wins: with room for one, a huge file, a small one and another small one give the
        // message about too many items.
        if (room() == 0) {
            refused = tooManyForumItems();
            break;
        }
        if (const QString reason = refusedForumFile(path); !reason.isEmpty())
            refused = reason;
        else
            m_files.append(path);
    }
    Q_EMIT changed();
    return refused;
}

void ForumDraft::removeFile(int index)
{
    // The index must be a valid position in fileNames(); it isn't checked.
    m_files.removeAt(index);
    Q_EMIT changed();
}

void ForumDraft::addBack(const QList<AttachedFile> &files)
{
    if (files.isEmpty())
        return;
    m_files += files;
    Q_EMIT changed();
}

void ForumDraft::load(const ForumPost &post)
{
    clear();
    // A post without a formatted text starts from its plain body, with the line break that ends a
    // Delta document.
    setDocument(post.document.isEmpty() ? QJsonArray{QJsonObject{{"insert", post.body + '\n'}}} : post.document);
}

void ForumDraft::clear()
{
    m_document = {};
    m_images.clear();
    m_files.clear();
    Q_EMIT changed();
}

/// A post needs a text. This stands for what it has instead.
static QString label(const QStringList &fileNames)
{
    const auto any = [&fileNames](const char *kind) {
        return std::ranges::any_of(fileNames, [kind](const QString &name) { return fileKind(name) == kind; });
    };
    // The first match decides: a voice note sent with a PDF is labelled as a voice note.
    return any("sound") ? ForumDraft::tr("Nota de voz") : any("video") ? ForumDraft::tr("Video") : ForumDraft::tr("Archivo");
}

ForumMessage ForumDraft::message() const
{
    // Sanitising comes first, so a text of which nothing remains also gets the label when there
    // are files.
    QJsonArray document = sanitiseForumDelta(m_document);
    if (deltaToPlainText(document).isEmpty() && !m_files.isEmpty())
        document = {QJsonObject{{"insert", label(fileNames()) + '\n'}}};
    return {document, m_images, m_files};
}

QJsonObject ForumDraft::toJson() const
{
    if (isEmpty())
        return {};
    QJsonObject images;
    // JSON keys are strings, so slot 7 is written as "7" and restore() turns it back into a
    // number.
    for (auto [slot, path] : m_images.asKeyValueRange())
        images[QString::number(slot)] = path;
    QJsonArray files;
    for (const AttachedFile &file : m_files)
        files.append(file.path());
    return {{"document", m_document}, {"images", images}, {"files", files}};
}

static QString savedRecording(const QString &path)
{
    return dataFolder().filePath("voice-notes/" + QFileInfo(path).fileName());
}

void ForumDraft::saveRecordings() const
{
    for (const AttachedFile &file : m_files) {
        const QString saved = savedRecording(file.path());
        // QFile::copy doesn't overwrite, so saving again keeps the copy that is already there.
        if (file.isRecording() && QDir().mkpath(QFileInfo(saved).path()))
            QFile::copy(file.path(), saved);
    }
}

/// Others of this computer may put files where recordings lie.
static bool isOwnRecording(const QString &path)
{
    return QFile::exists(path) && QFileInfo(path).ownerId() == QFileInfo(dataFolder().path()).ownerId();
}

void ForumDraft::restore(const QJsonObject &draft)
{
    m_document = draft["document"].toArray();
    const QJsonObject images = draft["images"].toObject();
    for (auto image = images.begin(); image != images.end(); ++image) {
        m_images[image.key().toInt()] = image.value().toString();
        // Keeps new slots clear of restored ones: after 3 and 8 the next is at least 9. The
        // maximum is needed because string keys sort "10" before "9".
        m_nextSlot = std::max(m_nextSlot, image.key().toInt() + 1);
    }
    for (const QJsonValue &file : draft["files"].toArray()) {
        const AttachedFile attached(file.toString());
        // If the move fails, the recording doesn't exist and the check below drops it from the
        // draft.
        if (attached.isRecording() && !QFile::exists(attached.path()))
            QFile::rename(savedRecording(attached.path()), attached.path());
        if (!attached.isRecording() || isOwnRecording(attached.path())) // others may still come back
            m_files.append(attached);
    }
    Q_EMIT changed();
}

#include "moc_forumdraft.cpp"
