/*
 * Turns a course's tree and the backend's raw rows into the JSON chapters that the page reads, and
 * finds the step to start at. The rows are first gathered into lookups, which buildPlayerOutline
 * joins with the tree, step by step. A preview has no tree, so one is made up from the chapters,
 * sent through the same builder and then patched. The builders leave formatted texts as they came;
 * withPlayerHtml replaces them in a finished outline.
 */
#include "playeroutline.h"

#include "deltahtml.h"
#include "embeds.h"
#include "fields.h"
#include "stepmaterial.h"

// Steps are looked up by two different ids: configs by the external id, live classes by the step's
// own. Where a key repeats, the later row replaces the earlier one. The deferred and returned
// steps stay empty here.
PlayerStepDetails readPlayerStepDetails(const QJsonArray &chapters, const QJsonArray &liveClasses)
{
    PlayerStepDetails details;
    for (const QJsonValue &chapter : chapters) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            // Rows without an external id would find one that has no id either.
            if (const QString id = textOf(step["id"]); !id.isEmpty())
                details.configs.insert(id, step["config"].toObject());
        }
    }
    for (const QJsonValue &row : liveClasses)
        details.liveClasses.insert(textOf(row["step_id"]), row.toObject());
    return details;
}

static void addVideo(QJsonObject &entry, const CourseStep &step, const QJsonObject &config)
{
    // The config wins over the tree, but only with a text that isn't empty: a missing key, a null
    // and "" all fall back to the step's own value.
    const auto either = [&config](const char *key, const QString &otherwise) {
        const QString own = config[QLatin1String(key)].toString();
        return own.isEmpty() ? otherwise : own;
    };
    const QString videoId = either("video_id", step.videoId);
    // Only a missing or non-text status becomes "ready". One stored as "" stays "", which is why
    // the test for manifest_deferred accepts both.
    const QString status = config["server_status"].toString("ready");
    entry["video_id"] = videoId;
    entry["video_source"] = either("video_source", step.videoSource);
    entry["link_embed_url"] = config["link_embed_url"].toString();
    entry["server_status"] = status;
    // Needs a video as well as a ready status: with an id and "ready" this is true, with an id and
    // "processing" false, and without an id false whatever the status.
    entry["manifest_deferred"] = !videoId.isEmpty() && (status.isEmpty() || status == "ready");
    // Zero isn't sent: the key is then absent, and the same goes for the furthest point below.
    if (step.videoPositionSeconds > 0)
        entry["video_position_seconds"] = step.videoPositionSeconds;
    if (step.videoMaxSeconds > 0)
        entry["video_max_seconds"] = step.videoMaxSeconds;
}

// Also called when the step has no row. The row is then an empty object, and the entry gets the
// step's name as title, "scheduled" as status and empty texts.
static void addLiveClass(QJsonObject &entry, const CourseStep &step, const QJsonObject &row)
{
    entry["live_class_id"] = textOf(row["id"]);
    entry["live_class_title"] = row["title"].toString().isEmpty() ? step.name : row["title"].toString();
    entry["live_class_description"] = row["description"].toString();
    entry["live_class_status"] = row["status"].toString("scheduled");
    entry["live_class_scheduled_at"] = row["scheduled_at"].toString();
    // A row with 45 gives 45, a row without a duration 120, and no row at all 0.
    entry["live_class_duration_minutes"] = row["duration_minutes"].toInt(row.isEmpty() ? 0 : 120); // as its editor shows it
    // Only a JSON true counts. A missing key, a null, 1 or "true" all give false.
    entry["live_class_recording_allowed"] = row["recording_allowed"] == true;
    entry["live_class_recording_url"] = row["recording_url"].toString();
    entry["live_class_room_name"] = row["livekit_room_name"].toString();
}

/// A meeting on another provider's service.
static void addMeeting(QJsonObject &entry, const QJsonObject &config)
{
    const QString day = config["date"].toString(), recording = config["recording_video_id"].toString();
    // Configs without start_datetime may hold a day and a time apart. Time 18:30 gives the day
    // followed by T18:30:00, a missing time gives midnight, and no day gives an empty text.
    const QString oldStart = day.isEmpty() ? QString() : day + 'T' + config["time"].toString("00:00") + ":00";
    entry["live_meeting_url"] = config["meeting_url"].toString(config["url"].toString());
    entry["live_provider"] = config["provider"].toString();
    entry["live_provider_label"] = config["provider_label"].toString();
    entry["live_meeting_id"] = config["meeting_id"].toString();
    entry["live_passcode"] = config["passcode"].toString();
    entry["live_description"] = config["description"].toString();
    entry["live_pre_class_notes"] = config["pre_class_notes"].toString();
    entry["live_start_iso"] = config["start_datetime"].toString(oldStart);
    entry["live_duration_min"] = config["duration_minutes"].toInt(60);
    entry["live_has_recording"] = !recording.isEmpty();
    // The recording goes under the same keys that addVideo fills. Here no status is asked: having
    // a recording is enough to defer its manifest.
    entry["video_id"] = recording;
    entry["manifest_deferred"] = !recording.isEmpty();
}

// The keys depend on the step's type, and withHtml later picks the texts by the same types, so a
// new type has to be considered in both.
static QJsonObject buildStep(const CourseStep &step, const PlayerStepDetails &details)
{
    // A step without a config gets an empty object, so the reads below yield empty texts and false
    // instead of failing.
    const QJsonObject config = details.configs.value(step.externalId);
    QJsonObject entry{{"step_id", step.id}, {"title", step.name}, {"type", step.type},
        {"completion_threshold_percent", step.completionThresholdPercent}, {"is_required", step.isRequired}};
    // Written only when true. findStartStep compares with true, so an absent key counts as false
    // there.
    if (step.isEmptyQuiz)
        entry["is_empty"] = true;
    if (step.isSpentQuiz)
        entry["is_spent"] = true;
    if (step.type == "video")
        addVideo(entry, step, config);
    if (step.type == "live_class")
        addLiveClass(entry, step, details.liveClasses.value(step.id));
    if (step.type == "live")
        addMeeting(entry, config);
    if (step.type == "article" || step.type == "assignment") {
        entry["content"] = config["content"].toString();
        entry["content_delta"] = config["content_delta"].toString();
    } else {
        entry["description"] = config["description"].toString();
        entry["description_delta"] = config["description_delta"].toString();
    }
    if (step.type == "assignment" || step.type == "download") {
        entry["ext_id"] = step.externalId;
        // The ids travel as one text with commas between them: 4 and 9 become "4,9", and no files
        // give "".
        entry["file_ids"] = linkedIds(config["files"], "file_id").join(',');
        entry["folder_ids"] = linkedIds(config["folders"], "folder_id").join(',');
    }
    if (step.type == "assignment") {
        entry["allow_defer"] = config["allow_defer"] == true;
        entry["certificate_required"] = config["certificate_required"] == true;
        // Both lookups go by the step's own id, not by the external id that found the config.
        entry["deferred"] = details.deferred.contains(step.id);
        entry["returned"] = details.returned.contains(step.id);
    }
    return entry;
}

QJsonArray buildPlayerOutline(const CourseTree &course, const PlayerStepDetails &details)
{
    QJsonArray outline;
    for (const CourseChapter &chapter : course.chapters) {
        QJsonArray steps, completed;
        for (const CourseStep &step : chapter.steps()) {
            steps.append(buildStep(step, details));
            if (step.isCompleted())
                completed.append(step.id);
        }
        if (!steps.isEmpty()) {
            // A null name becomes a JSON null, while an empty one would stay "". The preview
            // relies on this difference to have its chapters numbered.
            const QJsonValue title = chapter.name.isNull() ? QJsonValue() : QJsonValue(chapter.name);
            outline.append(
                QJsonObject{{"id", chapter.id}, {"title", title}, {"completed_step_ids", completed}, {"steps", steps}});
        }
    }
    return outline;
}

// An unset passing grade becomes 70 and unset attempts 0. The questions are passed on whole.
static QJsonObject quizPreview(const QJsonObject &config)
{
    return {{"passing_grade", config["passing_grade"].toInt(70)}, {"max_attempts", config["max_attempts"].toInt()},
        {"questions", config["questions"].toArray()}};
}

// Builds a throwaway tree, has it turned into an outline as for a real course, then blanks the ids
// that the page would record under.
QJsonArray buildPreviewOutline(const QJsonArray &chapters)
{
    static const QStringList shown{"video", "article", "assignment", "quiz", "download", "live_class", "live"};
    PlayerStepDetails details = readPlayerStepDetails(chapters, {});
    CourseTree course;
    for (const QJsonValue &value : chapters) {
        // The id is the chapter's position, taken before it is appended: "0", "1", "2". If the
        // second ends up without steps it is left out later, and the others keep "0" and "2".
        CourseChapter chapter{.id = QString::number(course.chapters.size()), .name = textOf(value["title"])};
        if (chapter.name.isEmpty())
            chapter.name = QString(); // the page numbers it
        CourseSection section;
        for (const QJsonValue &item : value["steps"].toArray()) {
            // Both ids are the same here, because readPlayerStepDetails files the configs under
            // this id and buildStep looks them up by the external one.
            CourseStep step{.id = textOf(item["id"]),
                .externalId = textOf(item["id"]),
                .name = textOf(item["title"]),
                .type = textOf(item["type"])};
            const QJsonObject config = item["config"].toObject();
            // Skips types that aren't in the list, and assignments whose title is missing or only
            // spaces.
            if (!shown.contains(step.type) ||
                (step.type == "assignment" && textOf(config["assignment_title"]).trimmed().isEmpty()))
                continue;
            // No live class rows were passed in, so the step's own config stands in for its row.
            // It must be in the lookup before the outline is built.
            if (step.type == "live_class")
                details.liveClasses.insert(step.id, config);
            section.steps.append(step);
        }
        chapter.sections = {section};
        course.chapters.append(chapter);
    }

    // Has to come before buildPlayerOutline, which copies the quiz flags from the tree into the
    // entries.
    findEmptyQuizzes(course, chapters);

    QJsonArray outline;
    for (const QJsonValue &value : buildPlayerOutline(course, details)) {
        QJsonObject chapter = value.toObject();
        QJsonArray steps;
        for (const QJsonValue &item : chapter.value("steps").toArray()) {
            QJsonObject step = item.toObject();
            // Read before step_id is blanked: the id moves to ext_id and still has to find the
            // quiz's config below.
            const QString id = step.value("step_id").toString();
            step["ext_id"] = id;
            step["step_id"] = "";
            if (step.value("type") == "live_class")
                step["live_class_id"] = "";
            if (step.value("type") == "quiz")
                step["quiz_preview"] = quizPreview(details.configs[id]);
            steps.append(step);
        }
        chapter["steps"] = steps;
        outline.append(chapter);
    }
    return outline;
}

// Takes the raw texts out of the step as it converts them, so it is meant to run once on an
// outline. Quizzes without a preview pass through unchanged.
static QJsonObject withHtml(QJsonObject step)
{
    const QString type = step.value("type").toString();
    if (type == "quiz") {
        QJsonObject preview = step.value("quiz_preview").toObject();
        if (!preview.isEmpty()) {
            preview["questions"] = replaceTextDeltasWithHtml(preview.value("questions").toArray());
            step["quiz_preview"] = preview;
        }
    } else if (type == "article" || type == "assignment") {
        const auto document = decodeJsonList(step.take("content_delta"));
        const QString plain = step.take("content").toString();
        // A delta that can be decoded wins. Otherwise the plain text is escaped and put in one
        // paragraph, so "Hola" gives "<p>Hola</p>", and a blank text gives none.
        step["article_html"] = document ? convertDeltaToHtml(*document)
            : plain.trimmed().isEmpty() ? QString()
                                        : "<p>" + escapeHtml(plain) + "</p>";
    } else {
        // Only the delta is converted and removed. The plain description stays in the step beside
        // the HTML.
        const auto document = decodeJsonList(step.take("description_delta"));
        step["description_html"] = document ? convertDeltaToHtml(*document) : QString();
    }
    return step;
}

QJsonArray withPlayerHtml(const QJsonArray &outline)
{
    QJsonArray chapters;
    for (const QJsonValue &value : outline) {
        QJsonObject chapter = value.toObject();
        QJsonArray steps;
        for (const QJsonValue &step : chapter.value("steps").toArray())
            steps.append(withHtml(step.toObject()));
        chapter["steps"] = steps;
        chapters.append(chapter);
    }
    return chapters;
}

// With chapters of 3 and 2 steps, asking for the second chapter gives 3. If neither id is found
// and all is completed, the last step is taken, 4. An empty outline gives 0.
int findStartStep(const QJsonArray &outline, const QString &stepId, const QString &chapterId)
{
    int place = 0;
    std::optional<int> inChapter, next;
    for (const QJsonValue &chapter : outline) {
        // Noted before the chapter's steps are counted, so it is the place of its first step. The
        // search goes on, since a matching step takes precedence over the chapter.
        if (chapter["id"] == chapterId)
            inChapter = place;
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            if (step["step_id"] == stepId)
                return place;
            // Keeps the first open step only. Empty and spent quizzes are passed over, but they
            // still count as places.
            if (!next && step["is_empty"] != true && step["is_spent"] != true &&
                !chapter["completed_step_ids"].toArray().contains(step["step_id"]))
                next = place;
            ++place;
        }
    }
    return inChapter.value_or(next.value_or(std::max(0, place - 1)));
}
