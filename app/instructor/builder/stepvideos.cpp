/*
 * Holds a VideoArrival for each step that waits for a video and writes the video's settings into
 * the course once it has arrived. New uploads and restored entries both enter through expect(),
 * whose signal handlers lead on to deliver(), keep() or forget(). The list is stored in the
 * preferences under the user's id, and followLibrary() restores it as soon as the library names a
 * user.
 */
#include "stepvideos.h"

#include "coursedocument.h"
#include "courseoutline.h"
#include "embeds.h"
#include "json.h"
#include "nextsignal.h"
#include "preferences.h"
#include "snackbars.h"
#include "videochanges.h"
#include "videolibrary.h"
#include "videoprocessing.h"

using namespace std::chrono_literals;

StepVideos::StepVideos()
{
    connect(&shared<VideoLibraryStore>(), &VideoLibraryStore::changed, this, &StepVideos::followLibrary);
    // The library may know its user already, in which case no signal would come to start the
    // restoring.
    followLibrary();
}

static QString keptKey(const QString &userId)
{
    return "step_videos:" + userId;
}

void StepVideos::followLibrary()
{
    const VideoLibraryStore &library = shared<VideoLibraryStore>();
    if (!library.userId().isEmpty() && library.userId() != m_userId)
        restore(library.userId());
    // Statuses can be judged once the library is loaded. The flag keeps later library signals from
    // repeating this for the same user.
    if (!m_isCompared && !m_userId.isEmpty() && library.reading().loaded) {
        m_isCompared = true;
        dropEndedUploads();
    }
}

void StepVideos::restore(const QString &userId)
{
    // Set before expect(), because keep() stores the list under this id.
    m_userId = userId;
    m_isCompared = false;
    // Missing or unreadable text counts as an empty list.
    const QJsonArray kept = decodeJsonList(preferences().get<QString>(keptKey(userId))).value_or(QJsonArray());
    for (const QJsonValue &entry : kept)
        expect(entry["step"].toString(), {entry["course"].toString(), entry["upload"].toString(), entry["replaced"].toString()},
            entry["video"].toString());
    if (!kept.isEmpty())
        runDetached(reconcileVideos()); // one may have been processed while nobody followed it
}

/// A sign-out has ended what was being sent. In the library that still looks as if it went on.
void StepVideos::dropEndedUploads()
{
    // keys() returns a copy, so forget() can take entries out of m_expected during the loop.
    const QStringList steps = m_expected.keys();
    for (const QString &stepId : steps) {
        const VideoArrival &arrival = *m_expected[stepId].arrival;
        const QString status = arrival.video().status;
        // Without an upload in the queue nothing here is sending the file. A video with another
        // status stays expected.
        if (arrival.upload().id.isEmpty() && (status == "pending_upload" || status == "uploading"))
            forget(stepId);
    }
}

void StepVideos::keep()
{
    QJsonArray entries;
    for (const auto &[stepId, expected] : m_expected.asKeyValueRange()) {
        entries.append(QJsonObject{{"course", expected.courseId}, {"step", stepId}, {"upload", expected.uploadId},
            {"replaced", expected.replaced}, {"video", expected.arrival->videoId()}});
    }
    // An arrival's changed signal leads here even when its ids are the same, so equal text isn't
    // written again. An empty list removes the key instead of storing empty brackets.
    const QString text = entries.isEmpty() ? QString() : QString::fromUtf8(writeJson(entries));
    if (text == preferences().get<QString>(keptKey(m_userId)))
        return;
    if (text.isEmpty())
        preferences().remove(keptKey(m_userId));
    else
        preferences().set(keptKey(m_userId), text);
}

void StepVideos::clear()
{
    // Doesn't go through forget(), whose keep() would shrink the stored list: the entries must
    // remain for this person's next sign-in. With the id empty, followLibrary() restores them even
    // if the same person comes back.
    m_userId.clear();
    for (const Expected &expected : std::as_const(m_expected)) {
        expected.arrival->disconnect(this);
        expected.arrival->deleteLater();
    }
    m_expected.clear();
}

QJsonObject StepVideos::noVideo()
{
    QJsonObject nothing;
    // The keys are present with null, not left out.
    for (const QString &key : stepVideoKeys())
        nothing[key] = QJsonValue();
    return nothing;
}

QJsonObject StepVideos::settingsOf(const LibraryVideo &video, const QString &courseId)
{
    // Keys of noVideo() that aren't set below stay null, so they can't describe a former video
    // beside the new one. A negative duration such as -1 becomes 0.
    QJsonObject settings = noVideo();
    settings["video_id"] = video.id;
    settings["original_filename"] = video.fileName;
    settings["duration_seconds"] = std::max(0, video.durationSeconds);
    settings["instructor_id"] = video.instructorId;
    settings["course_id"] = courseId;
    settings["server_status"] = "ready";
    return settings;
}

QVariantMap StepVideos::expected() const
{
    QVariantMap arrivals;
    for (const auto &[stepId, expected] : m_expected.asKeyValueRange())
        arrivals.insert(stepId, QVariant::fromValue(expected.arrival));
    return arrivals;
}

/// Tells one video of a step from another.
static QString sourceOf(const ContentItem &step)
{
    // Absent or null settings read as empty text, so a step without a video has an empty source.
    // With nothing but video_id "v1" the source is "v1".
    const QJsonObject settings = step.settings();
    return settings["link_embed_url"].toString() + settings["video_id"].toString() + settings["library_video_id"].toString();
}

void StepVideos::upload(const QString &courseId, const ContentItem &step, const LocalVideo &file)
{
    // If the queue returns no id, value(0) makes it an empty one. The present source is noted so
    // that deliver() can tell whether the step has got another video since.
    expect(step.id, {courseId, shared<VideoUploadQueue>().enqueue({file}, {}, courseId).value(0), sourceOf(step)});
    keep();
}

void StepVideos::expect(const QString &stepId, Expected expected, const QString &videoId)
{
    forget(stepId);
    auto *arrival = new VideoArrival;
    arrival->setParent(this);
    expected.arrival = arrival;
    m_expected.insert(stepId, expected);
    connect(arrival, &VideoArrival::arrived, this, [this, stepId] { runDetached(deliver(stepId)); });
    connect(arrival, &VideoArrival::changed, this, [this, stepId, arrival] {
        if (arrival->uploadId().isEmpty() && arrival->video().id.isEmpty())
            forget(stepId); // cancelled elsewhere
        else
            keep();
    });
    // Comes after the connections, so that a signal sent during follow() is heard.
    arrival->follow(expected.uploadId, videoId);
    Q_EMIT changed();
}

void StepVideos::forget(const QString &stepId)
{
    const Expected expected = m_expected.take(stepId);
    // take() returns a null arrival for an unknown step, so forgetting twice does nothing.
    if (!expected.arrival)
        return;
    expected.arrival->disconnect(this);
    // Deferred, because the arrival's own changed signal can be what led here.
    expected.arrival->deleteLater();
    keep();
    Q_EMIT changed();
}

void StepVideos::cancel(const QString &stepId)
{
    const VideoArrival *arrival = m_expected.value(stepId).arrival;
    if (!arrival)
        return;
    // Both ids are read before forget() gives up the arrival. An upload that still exists is
    // cancelled in the queue; otherwise the video is deleted from the library.
    const QString uploadId = arrival->upload().id, videoId = arrival->video().id;
    forget(stepId);
    if (!uploadId.isEmpty())
        shared<VideoUploadQueue>().cancel(uploadId);
    else if (!videoId.isEmpty())
        runDetached(deleteLibraryVideo(videoId));
}

Task<> StepVideos::deliver(QString stepId)
{
    // These are copies, since the entry can be removed or replaced during the waits below. A newer
    // upload for the step has another id, which makes isExpected() false and ends this delivery
    // without touching the newer entry.
    const auto [courseId, uploadId, replaced, arrival] = m_expected.value(stepId);
    const auto isExpected = [&] { return m_expected.value(stepId).uploadId == uploadId; };
    const QPointer<CourseDocument> document = co_await whileShown(shared<CourseDocuments>().reach(courseId));
    bool given = false;
    // The course may be under review.
    while (document && isExpected()) {
        const LibraryVideo video = arrival->video();
        const ContentItem step = document->content().value(indexOf(document->content(), stepId));
        const bool hasIt = step.settings()["video_id"] == video.id;
        const bool isWaiting = isIncomplete(step) || (!replaced.isEmpty() && sourceOf(step) == replaced);
        // Until the video is given, the loop ends when there is no video or the step no longer
        // waits. With replaced "v1", a step that still shows "v1" gets the new video, while a
        // complete one showing "v2" keeps it and the person is told. Once given, it ends when the
        // step shows something else or the document has nothing unsaved.
        if (given ? !hasIt || !document->isUnsaved() : video.id.isEmpty() || !isWaiting) {
            if (!given && !hasIt && !video.id.isEmpty())
                snackBars().show({.text = tr("El paso de «%1» ya tiene otro video, o se eliminó. El tuyo quedó en «Mis videos».")
                                      .arg(video.title())});
            break;
        }
        if (!given && document->isEditable()) {
            given = true;
            document->change(withSettings(document->content(), stepId, settingsOf(video, courseId)));
        }
        // Keeps the document open until the change is saved. Step and video are read anew after
        // the wait, as both may have changed.
        co_await whileShown(nextSignal(document.get(), &CourseDocument::changed, 1min));
    }
    if (document)
        shared<CourseDocuments>().close(courseId);
    if (isExpected())
        forget(stepId);
}

#include "moc_stepvideos.cpp"
