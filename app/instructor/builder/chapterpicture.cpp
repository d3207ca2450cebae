/*
 * Puts an uploaded or a stored picture on a chapter. Both ways end in bring(), which opens the
 * shared course document, waits for the picture's address and writes it into the chapter. It is
 * static and holds the state weakly, so it can finish after the chapter has been left.
 */
#include "chapterpicture.h"

#include "coursedocument.h"
#include "coverimages.h"
#include "snackbars.h"

#include <QScopeGuard>

Task<> ChapterPictureState::pick()
{
    const QString path = co_await whileShown(pickCoverImage("chapter"));
    if (path.isEmpty())
        co_return;
    act(m_changing,
        [this, path] { return bring(this, m_courseId, m_chapterId, uploadCoverImage({"course", m_courseId}, "chapter", path)); });
}

void ChapterPictureState::useStoredFile(const StoredFile &file)
{
    act(m_changing,
        [this, file] { return bring(this, m_courseId, m_chapterId, reuseCoverImage({"course", m_courseId}, "chapter", file)); });
}

Task<> ChapterPictureState::bring(QPointer<ChapterPictureState> state, QString courseId, QString chapterId, Task<QString> picture)
{
    // Keeps the document open while waiting; the guard gives it back on every way out.
    const QPointer<CourseDocument> document = shared<CourseDocuments>().open(courseId);
    const auto closing = qScopeGuard([&] {
        if (document)
            shared<CourseDocuments>().close(courseId);
    });
    QString address;
    try {
        address = co_await picture;
    } catch (const std::exception &error) {
        // The state's action reports the failure while there is one; afterwards only a snack bar
        // can.
        if (state)
            throw;
        if (document) // else they have signed out
            snackBars().show(
                {.text = tr("La imagen del capítulo no se guardó.") + ' ' + errorUserText(error), .look = SnackBar::Error});
        co_return;
    }
    // The content is read after the wait, so edits made meanwhile stay.
    if (document)
        document->change(withFields(document->content(), chapterId, {{"image_url", address}}));
}

#include "moc_chapterpicture.cpp"
