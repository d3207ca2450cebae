/*
 * Lets a person pick a picture, files or a video and puts them into the draft, with a snack bar
 * for what is refused. Each pick waits for a dialog, and the draft may be gone by the time it
 * closes, so it is checked again before use.
 */
#include "forumattachments.h"

#include "outside.h"
#include "pictures.h"
#include "snackbars.h"

bool ForumAttachments::hasRoom() const
{
    if (m_draft && m_draft->room() > 0)
        return true;
    snackBars().showNow({.text = tooManyForumItems()});
    return false;
}

Task<> ForumAttachments::askForImage()
{
    if (!hasRoom())
        co_return;
    const QStringList pictures{tr("Imágenes") + " (*.png *.jpg *.jpeg *.webp)"};
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí una imagen"), pictures));
    if (path.isEmpty() || !m_draft)
        co_return;
    if (const QString refused = refusedForumPicture(path); !refused.isEmpty()) {
        snackBars().showNow({.text = refused});
        co_return;
    }
    try {
        co_await whileShown(requirePicture(path));
        // The check of the picture was another wait, so the draft needs another look.
        if (m_draft)
            Q_EMIT imagePicked(m_draft->addImage(path));
    } catch (const std::exception &error) {
        snackBars().showNow({.text = errorUserText(error)});
    }
}

Task<> ForumAttachments::askForFiles()
{
    // There is no check for room beforehand; add shows what the draft refuses.
    const QStringList picked = co_await whileShown(outside().pickFiles(tr("Elegí archivos para adjuntar"), {}));
    QStringList fit;
    QString refused;
    for (const QString &path : picked) {
        // Files are judged one by one, and those that pass are added even if others don't. Of
        // several reasons only the last is shown.
        if (const QString reason = co_await whileShown(refusedPicture(path)); reason.isEmpty())
            fit.append(path);
        else
            refused = reason;
    }
    add(fit);
    if (!refused.isEmpty())
        snackBars().showNow({.text = refused});
}

Task<> ForumAttachments::askForVideo()
{
    if (!hasRoom())
        co_return;
    const QStringList videos{tr("Videos") + " (*.mp4 *.m4v *.webm *.mov)"};
    const QString path = co_await whileShown(outside().pickFile(tr("Elegí un video"), videos));
    if (!path.isEmpty())
        add({path});
}

void ForumAttachments::add(const QStringList &paths)
{
    if (!m_draft || paths.isEmpty())
        return;
    // An empty answer means that there is nothing to tell.
    if (const QString refused = m_draft->addFiles(paths); !refused.isEmpty())
        snackBars().showNow({.text = refused});
}

#include "moc_forumattachments.cpp"
