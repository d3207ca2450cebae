/*
 * Deletes videos of the library and takes them out of the course steps that show them.
 * deleteVideoWithItsSteps() first collects the courses and refuses while one is under review, then
 * deletes the video and finally rewrites each course through changeCourseChapters(). Both of these
 * run inside patiently(), which repeats them after an outage, so each has to bear being run twice.
 * stepVideoKeys() and videoOfStep() define which settings of a step belong to its video.
 */
#include "videochanges.h"

#include "applog.h"
#include "backendclient.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "dates.h"
#include "flowuser.h"
#include "instructorstoragestore.h"
#include "videolibrary.h"
#include "videouploadqueue.h"

#include <QCoroTimer>

namespace {

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(VideoChanges)
};

bool showsVideo(const QJsonArray &chapters, const QString &videoId)
{
    for (const QJsonValue &chapter : chapters) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            if (videoOfStep(step) == videoId)
                return true;
        }
    }
    return false;
}

// JSON values are copies, so each changed level is put back into the one above: settings into the
// step, the step into the chapter's steps, those into the chapter.
QJsonArray withoutVideo(QJsonArray chapters, const QString &videoId)
{
    for (QJsonValueRef chapterValue : chapters) {
        QJsonObject chapter = chapterValue.toObject();
        QJsonArray steps = chapter.value("steps").toArray();
        for (QJsonValueRef stepValue : steps) {
            if (videoOfStep(stepValue) != videoId)
                continue;
            QJsonObject step = stepValue.toObject();
            QJsonObject settings = step.value("config").toObject();
            for (const QString &key : stepVideoKeys())
                settings.remove(key);
            step["config"] = settings;
            stepValue = step;
        }
        // A chapter without steps gets no empty list, or changeCourseChapters() would take it for
        // a change and write.
        if (chapter.contains("steps"))
            chapter["steps"] = steps;
        chapterValue = chapter;
    }
    return chapters;
}

void requireNoDraft(const QString &courseId)
{
    for (const CourseDraft &draft : shared<CourseDraftsStore>().all()) {
        if (draft.courseId == courseId && draft.isOpen()) {
            throw Refusal(Texts::tr("Este curso tiene cambios en revisión: el contenido se edita en el borrador (o "
                                    "descartalo o aprobalo primero)."));
        }
    }
}

}

// withoutVideo() removes exactly these, so a new setting about the video has to be added here or
// it stays behind in emptied steps.
const QStringList &stepVideoKeys()
{
    static const QStringList keys{"video_id", "library_video_id", "original_filename", "duration_seconds", "duration_minutes",
        "instructor_id", "course_id", "server_status", "server_progress", "server_error", "upload_progress", "video_source",
        "link_url", "link_embed_url", "link_provider"};
    return keys;
}

QString videoOfStep(const QJsonValue &step)
{
    if (step["type"].toString() != "video")
        return {};
    const QJsonValue config = step["config"];
    const QJsonValue id = config["video_id"];
    // library_video_id counts only when video_id is missing or null; an empty video_id is taken as
    // it is and means no video.
    return (id.isNull() || id.isUndefined() ? config["library_video_id"] : id).toString();
}

Task<> patiently(std::function<Task<>()> attempt)
{
    constexpr int longest = 16; // times the first pause
    const FlowUser user;
    const std::chrono::milliseconds first = shared<VideoUploadQueue>().pace.pause;
    // With a first pause p the waits are p, 2p, 4p, 8p and 16p; the sixth outage finds 32p above
    // the limit and is thrown on.
    for (std::chrono::milliseconds pause = first;; pause *= 2) {
        try {
            co_await attempt();
            user.check();
            co_return;
        } catch (const BackendError &error) {
            user.check();
            if (!error.isOutage() || pause > first * longest)
                throw;
        }
        co_await QCoro::sleepFor(pause);
        user.check();
    }
}

Task<> deleteLibraryVideo(QString videoId)
{
    VideoLibraryStore &library = shared<VideoLibraryStore>();
    // Held until the coroutine ends, also by an exception, so a second call for the same video
    // returns at once meanwhile.
    const InFlight deleting = library.begin("delete:" + videoId);
    if (!deleting)
        co_return;
    const QJsonValue answer = co_await backend().invoke("bunny-delete-video", {{"video_id", videoId}});
    // An answer can arrive and still carry an error; the local list loses the video only after
    // this test.
    if (!answer.isObject() || !(answer["error"].isUndefined() || answer["error"].isNull()))
        throw Refusal(Texts::tr("No se pudo eliminar el video."));
    library.remove(videoId);
    shared<InstructorStorageStore>().refreshIfLoaded();
}

Task<> deleteVideoWithItsSteps(QString videoId)
{
    QStringList courses;
    QStringList colleagues;
    for (const Course &course : shared<CoursesStore>().all()) {
        if (showsVideo(course.chapters, videoId))
            courses.append(course.id);
        else if (!course.hasContents)
            colleagues.append(course.id);
    }
    // The chapters of these courses aren't at hand, so the backend's links tell which of them show
    // the video.
    if (!colleagues.isEmpty()) {
        for (const QJsonValue &link :
            co_await backend().from("course_videos").select("course_id").eq("video_id", videoId).rows()) {
            if (const QString course = link["course_id"].toString(); colleagues.contains(course))
                courses.append(course);
        }
    }
    // All courses are checked before anything is deleted, so a refusal leaves video and steps as
    // they were.
    for (const QString &course : courses)
        requireNoDraft(course);
    // In this order a step is never emptied while its video is still there. It may be gone although no answer came.
    co_await patiently([&videoId] { return deleteLibraryVideo(videoId); });
    const auto without = [videoId](const QJsonArray &chapters) { return withoutVideo(chapters, videoId); };
    for (const QString &course : courses) {
        try {
            co_await patiently([&] { return changeCourseChapters(course, without); });
        } catch (const std::exception &error) {
            debugLog("CRS", "clearVideoFromStep course=" + course + ": " + error.what());
            throw Refusal(Texts::tr("El video se eliminó, pero el curso «%1» todavía lo nombra en un paso.")
                    .arg(shared<CoursesStore>().find(course).value_or(Course()).name));
        }
    }
}

Task<> changeCourseChapters(QString courseId, std::function<QJsonArray(QJsonArray)> change)
{
    constexpr int mostAttempts = 3;
    for (int attempt = 0; attempt < mostAttempts; ++attempt) {
        const QJsonObject row = co_await backend().from("courses").select("chapters,updated_at").eq("id", courseId).row();
        const QJsonArray chapters = row["chapters"].toArray();
        const QJsonArray changed = change(chapters);
        // Nothing to write, also when an earlier attempt got through without its answer.
        if (changed == chapters)
            co_return;
        // The filter on updated_at makes this write miss when somebody saved after the read: no
        // row comes back, and the next round applies the change to the newer chapters.
        const QJsonArray written = co_await backend()
                                       .from("courses")
                                       .eq("id", courseId)
                                       .eq("updated_at", row["updated_at"])
                                       .update({{"chapters", changed}, {"updated_at", changeTime(row["updated_at"])}});
        if (!written.isEmpty()) {
            shared<CoursesStore>().refresh(courseId);
            co_return;
        }
    }
    throw Refusal(Texts::tr("No se pudo guardar el contenido: sin permisos para editar este curso."));
}
