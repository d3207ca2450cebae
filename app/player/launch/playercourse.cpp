/*
 * Gathers what the player page needs to know of a course into one PlayerCourse. loadPlayerCourse
 * starts independent reads side by side, waits for the tree before the reads that depend on it,
 * then builds the outline and the facts. The instructor's name and the returned steps may fail
 * without stopping the course, while errors from the other reads it waits for reach the caller.
 * The small builders turn rows into JSON for the page and leave out entries that it can't show.
 */
#include "playercourse.h"

#include "appearancecontroller.h"
#include "applog.h"
#include "backendclient.h"
#include "coursecompletion.h"
#include "coursetree.h"
#include "coursework.h"
#include "fields.h"
#include "instructorprofilecache.h"
#include "playeroutline.h"

#include <QUrl>

namespace {
// Gives the free functions below a tr() with the context PlayerCourse, as they have no class of
// their own.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(PlayerCourse)
};
}

// Whatever isn't "linear", a missing value included, counts as "free". The seek lock holds only in
// a linear course: "free" with video_seek_locked true gives seek_locked false.
QJsonObject playerProgression(const QJsonObject &course)
{
    const bool isLinear = course["progression_mode"] == "linear";
    return {{"progression_mode", isLinear ? "linear" : "free"}, {"seek_locked", isLinear && course["video_seek_locked"] == true}};
}

QJsonArray playerAccreditations(const QList<Accreditation> &accreditations, bool dark)
{
    QJsonArray entries;
    for (const Accreditation &accreditation : accreditations) {
        if (!accreditation.isVerified())
            continue;
        // The dark logo is used only if there is one; otherwise the light one serves on a dark
        // page too.
        const bool hasDarkLogo = dark && !accreditation.darkLogoUrl.isEmpty();
        const QString host = QUrl(accreditation.verifyUrl).host();
        entries.append(QJsonObject{{"kind", accreditation.kind}, {"company", accreditation.company}, {"code", accreditation.code},
            {"about", accreditation.title()}, {"url", accreditation.verifyUrl},
            {"logo", hasDarkLogo ? accreditation.darkLogoUrl : accreditation.lightLogoUrl},
            {"url_label", Texts::tr("Verificar en %1").arg(host.isEmpty() ? Texts::tr("la web") : host)}});
    }
    return entries;
}

// Names each company once, in the order of its first entry: entries of A, B and A give "A, B".
// Without entries the label is empty.
static QString accreditationsLabel(const QJsonArray &accreditations)
{
    QStringList companies;
    for (const QJsonValue &accreditation : accreditations)
        companies.append(accreditation["company"].toString());
    companies.removeDuplicates();
    return companies.isEmpty() ? QString() : Texts::tr("Con acreditación de %1").arg(companies.join(", "));
}

// Without a profile the object holds nothing but the name, so the page finds no title, handle,
// avatar or verified key. An empty handle stays empty instead of becoming a lone "@".
QJsonObject playerInstructor(const QString &name, const std::optional<InstructorPublicProfile> &profile)
{
    QJsonObject instructor{{"name", name.isEmpty() ? Texts::tr("Instructor") : name}};
    if (profile) {
        instructor["title"] = profile->windowTitle;
        instructor["handle"] = profile->handle.isEmpty() ? QString() : '@' + profile->handle;
        instructor["avatar_url"] = profile->avatarUrl;
        instructor["verified"] = profile->windowTitleVerified;
    }
    return instructor;
}

QJsonArray buildPlayerLinkList(const QJsonArray &links)
{
    QJsonArray shown;
    for (const QJsonValue &link : links) {
        const QString title = textOf(link["title"]).trimmed();
        const QUrl url(textOf(link["url"]).trimmed());
        if (title.isEmpty() || url.host().isEmpty() || (url.scheme() != "https" && url.scheme() != "http"))
            continue;
        const QString host = url.host();
        shown.append(QJsonObject{{"title", title}, {"description", textOf(link["description"]).trimmed()},
            {"url", url.toString(QUrl::FullyEncoded)}, {"host", host.startsWith("www.") ? host.mid(4) : host}});
    }
    return shown;
}

// An empty name stands for a failed read as well as for no name; loadPlayerCourse then turns to
// the profile.
static Task<QString> loadInstructorName(QString courseId)
{
    try {
        co_return textOf(co_await backend().call("course_instructor_name", {{"p_course", courseId}})).trimmed();
    } catch (const std::exception &error) {
        debugLog("CRS", "course_instructor_name(" + courseId + ") falló: " + error.what());
        co_return {};
    }
}

static Task<QJsonArray> loadLiveClasses(CourseTree course)
{
    QStringList steps;
    for (const CourseStep &step : course.steps()) {
        if (step.type == "live_class")
            steps.append(step.id);
    }
    // A course without live classes needs no request.
    if (steps.isEmpty())
        co_return {};
    co_return co_await backend()
        .from("live_classes")
        .select("id, step_id, title, description, scheduled_at, duration_minutes, status, recording_allowed, "
                "recording_url, livekit_room_name")
        .in("step_id", steps)
        .rows();
}

// A failure counts as nothing returned, so that the course still opens.
static Task<QStringList> tryLoadReturnedSteps(QString courseId)
{
    try {
        co_return co_await loadReturnedSteps(courseId);
    } catch (const std::exception &error) {
        debugLog("CRS", "assignment_submissions(" + courseId + ") falló: " + error.what());
        co_return {};
    }
}

// Replaces the files and links that the course had, which lets a preview put its own over the
// stored ones. Ids are trimmed and lowercased so that the same id always has the same spelling;
// empty ones are dropped.
void takeMaterial(PlayerCourse &course, const QJsonObject &content)
{
    course.fileIds.clear();
    for (const QJsonValue &file : content["course_files"].toArray()) {
        if (const QString id = textOf(file["file_id"]).trimmed().toLower(); !id.isEmpty())
            course.fileIds.append(id);
    }
    course.facts["course_links"] = buildPlayerLinkList(content["course_links"].toArray());
}

Task<PlayerCourse> loadPlayerCourse(QString courseId, QString courseName)
{
    // What doesn't need another's answer is asked for at once.
    Task<CourseTree> treeLoad = loadCourseTree(courseId);
    Task<QString> nameLoad = loadInstructorName(courseId);
    Task<QStringList> returnedLoad = tryLoadReturnedSteps(courseId);
    const std::optional<QJsonObject> found =
        co_await backend()
            .from("courses")
            .select("chapters, course_files, course_links, organization_id, progression_mode, video_seek_locked, "
                    "assigned_instructor_id, created_by, organizations(logo_light_url, logo_dark_url)")
            .eq("id", courseId)
            .maybeRow();
    // The outline stays empty here, which makes CoursePlayer::prepare ask whether the student has
    // access.
    if (!found)
        co_return PlayerCourse{.id = courseId, .name = courseName};
    const QJsonObject &row = *found;
    const QString institutionId = textOf(row["organization_id"]);
    const QString assigned = textOf(row["assigned_instructor_id"]);
    // Whoever created the course stands in when no instructor is assigned.
    const QString instructorId = assigned.isEmpty() ? textOf(row["created_by"]) : assigned;
    auto accreditationsLoad = shared<AccreditationCache>().get(institutionId);
    auto profileLoad = shared<InstructorProfileCache>().get(instructorId, true);

    CourseTree tree = co_await treeLoad;
    // Both quiz passes come before buildPlayerOutline, which reads the tree. The live classes wait
    // for the tree too, because their query needs its step ids.
    findEmptyQuizzes(tree, row["chapters"].toArray());
    co_await findSpentQuizzes(tree);
    PlayerStepDetails details = readPlayerStepDetails(row["chapters"].toArray(), co_await loadLiveClasses(tree));
    details.deferred = loadDeferredSteps();
    details.returned = co_await returnedLoad;

    const bool dark = !shared<AppearanceController>().light();
    const QJsonArray accreditations = playerAccreditations(co_await accreditationsLoad, dark);
    const std::optional<InstructorPublicProfile> profile = co_await profileLoad;
    QString instructorName = co_await nameLoad;
    // The name comes from the course's own read, else from the profile, and if both are empty
    // playerInstructor writes "Instructor".
    if (instructorName.isEmpty() && profile)
        instructorName = profile->name;

    PlayerCourse course{.id = courseId, .name = courseName, .outline = buildPlayerOutline(tree, details)};
    course.instructorId = profile ? profile->userId : QString();
    // Assigns the whole object, so it has to come before the facts that are added one by one
    // below.
    course.facts = playerProgression(row);
    course.facts["logo_light_url"] = row["organizations"]["logo_light_url"];
    course.facts["logo_dark_url"] = row["organizations"]["logo_dark_url"];
    course.facts["accreditations"] = accreditations;
    course.facts["accreditations_label"] = accreditationsLabel(accreditations);
    course.facts["instructor"] = playerInstructor(instructorName, profile);
    takeMaterial(course, row);
    co_return PlayerCourse(course);
}
