/*
 * Finds out which courses use which videos, and which of those uses lock a video. loadVideoUse()
 * reads the links and the sold courses from the backend, readContents() then corrects the links
 * with the contents and drafts at hand, and videoLocks() turns the result into at most one lock
 * per video. That order matters, since readContents() removes links before it adds its own.
 * placesOf() names the steps for the person to read.
 */
#include "videouse.h"

#include "allrows.h"
#include "backendclient.h"
#include "json.h"
#include "videochanges.h"

#include <QRegularExpression>

namespace {

// Gives the free functions here a tr() with VideoUse as its context.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(VideoUse)
};

Task<QJsonArray> linksOf(QStringList videoIds)
{
    auto links = backend().from("course_videos").select("video_id,course_id").in("video_id", videoIds);
    co_return co_await allRows(links, {"video_id", "course_id"});
}

// A course counts through a published program or through a published career that contains its
// program. Both ways need the program to be active.
Task<QHash<QString, VideoLock::Cause>> coursesSoldInOthers()
{
    auto careers = backend().from("career_programs").select("career_id,program_id,careers!inner(id)");
    careers.eq("careers.is_published", true).eq("careers.is_active", true);
    const QJsonArray inCareers = co_await allRows(careers, {"career_id", "program_id"});
    QSet<QString> careerPrograms;
    for (const QJsonValue &row : inCareers)
        careerPrograms.insert(row["program_id"].toString());
    // is_published is selected and not filtered by, as an unpublished program still counts when a
    // published career has it.
    auto programs = backend().from("program_courses").select("course_id,program_id,programs!inner(is_published)");
    const QJsonArray inPrograms = co_await allRows(programs.eq("programs.is_active", true), {"program_id", "course_id"});
    QHash<QString, VideoLock::Cause> sold;
    for (const QJsonValue &row : inPrograms) {
        const QString course = row["course_id"].toString();
        // A published program wins whatever the order of rows: it overwrites InCareer, while
        // InCareer is set only where nothing is yet.
        if (row["programs"]["is_published"].toBool())
            sold[course] = VideoLock::InProgram;
        else if (careerPrograms.contains(row["program_id"].toString()) && !sold.contains(course))
            sold[course] = VideoLock::InCareer;
    }
    co_return sold;
}

VideoLock lockOf(const Course &course, const VideoUse &use)
{
    // The institution comes first, so its course locks a video even when it is unpublished and
    // sold nowhere.
    if (!course.institutionId.isEmpty())
        return {VideoLock::Institution, course.name, course.institutionName};
    return {course.isPublished ? VideoLock::Published : use.soldIn.value(course.id), course.name, {}};
}

}

QString VideoLock::reason() const
{
    switch (cause) {
    case Published:
        return Texts::tr("publicado");
    case InProgram:
        return Texts::tr("en programa publicado");
    case InCareer:
        return Texts::tr("en carrera publicada");
    case Institution:
        return institution.isEmpty() ? Texts::tr("curso de una institución") : Texts::tr("curso de %1").arg(institution);
    case None:
        break;
    }
    return {};
}

QString VideoLock::where() const
{
    return Texts::tr("«%1» (%2)").arg(courseName, reason());
}

Task<VideoUse> loadVideoUse(QStringList videoIds)
{
    // The most ids in one query: 250 videos make batches of 100, 100 and 50. Without videos there
    // is no batch, but soldIn is read all the same.
    constexpr int most = 100;
    std::vector<Task<QJsonArray>> batches;
    for (qsizetype first = 0; first < videoIds.size(); first += most)
        batches.push_back(linksOf(videoIds.mid(first, most)));
    VideoUse use;
    use.soldIn = co_await coursesSoldInOthers();
    for (Task<QJsonArray> &batch : batches) {
        const QJsonArray links = co_await batch;
        for (const QJsonValue &link : links)
            use.courses[link["video_id"].toString()].insert(link["course_id"].toString());
    }
    co_return use;
}

void readContents(VideoUse &use, const QList<Course> &courses, const QList<CourseDraft> &drafts, const QSet<QString> &videoIds)
{
    static const QRegularExpression ids("[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}");
    const auto add = [&](const QString &courseId, const QString &contents) {
        for (auto id = ids.globalMatch(contents); id.hasNext();) {
            const QString found = id.next().captured();
            // The pattern matches any id of this form in the JSON, such as those of other things;
            // only known videos count.
            if (videoIds.contains(found))
                use.courses[found].insert(courseId);
        }
    };
    // For courses whose contents are at hand, the backend's links are dropped and found anew in
    // the contents, so a video just taken out of a course is free at once. Other courses keep
    // their links. A set may end up empty, which locks nothing.
    QSet<QString> seen;
    for (const Course &course : courses) {
        if (course.hasContents)
            seen.insert(course.id);
    }
    for (QSet<QString> &linked : use.courses)
        linked -= seen;
    // The trailer is no part of the chapters, so its id is appended to the text that is searched.
    for (const Course &course : courses)
        add(course.id, QString::fromUtf8(writeJson(course.chapters)) + course.presentation.trailerVideoId);
    // An open draft adds to its course's uses and never removes one: a video in either version
    // stays in use.
    for (const CourseDraft &draft : drafts) {
        if (draft.isOpen())
            add(draft.courseId, QString::fromUtf8(writeJson(draft.chapters)));
    }
}

QStringList placesOf(const QString &videoId, const Course &course)
{
    const auto titleOf = [](const QJsonValue &part, const QString &otherwise) {
        const QString title = part["title"].toString();
        return title.isEmpty() ? otherwise : title;
    };
    QStringList places;
    for (qsizetype i = 0; i < course.chapters.size(); ++i) {
        // Parts without a title are numbered from 1, so the first step of the second chapter reads
        // "Capítulo 2", "Paso 1".
        const QString chapter = titleOf(course.chapters[i], Texts::tr("Capítulo %1").arg(i + 1));
        const QJsonArray steps = course.chapters[i]["steps"].toArray();
        for (qsizetype k = 0; k < steps.size(); ++k) {
            if (videoOfStep(steps[k]) == videoId)
                places.append(QStringList{course.name, chapter, titleOf(steps[k], Texts::tr("Paso %1").arg(k + 1))}.join(" › "));
        }
    }
    // A course can use the video outside its steps, as its trailer for one; then its name alone is
    // the place.
    return places.isEmpty() ? QStringList(course.name) : places;
}

QHash<QString, VideoLock> videoLocks(const VideoUse &use, const QList<Course> &courses)
{
    QHash<QString, VideoLock> ofCourses;
    for (const Course &course : courses)
        ofCourses[course.id] = lockOf(course, use);
    // Holds locked videos only, so callers may take contains() as the answer to whether a video is
    // locked.
    QHash<QString, VideoLock> locks;
    for (auto video = use.courses.begin(); video != use.courses.end(); ++video) {
        QStringList used = video.value().values();
        // A QSet has no fixed order. Sorted by id, the first course with a lock gives the video's
        // reason, and the text doesn't change between updates.
        std::ranges::sort(used); // the same course each time
        for (const QString &course : std::as_const(used)) {
            if (const VideoLock lock = ofCourses.value(course); lock && !locks.contains(video.key()))
                locks[video.key()] = lock;
        }
    }
    return locks;
}

#include "moc_videouse.cpp"
