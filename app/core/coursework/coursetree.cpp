/*
 * Turns a course's rows into a tree of chapters, sections and steps that carries one student's
 * progress, and derives from it what is done, next or locked. loadCourseTree reads the rows,
 * buildCourseTree nests them, and the figures are worked out from the steps at each call, so
 * nothing has to be kept in step. Both quiz flags are false in a freshly built tree.
 * findEmptyQuizzes should run before findSpentQuizzes, because the latter follows nextStep, which
 * passes over empty quizzes.
 */
#include "coursetree.h"

#include "allrows.h"
#include "applog.h"
#include "backendclient.h"
#include "fields.h"
#include "quiz.h"

static int countCompleted(const QList<CourseStep> &steps)
{
    return int(std::ranges::count_if(steps, &CourseStep::isCompleted));
}

// Empty quizzes are left out here as in isCompleted, so a chapter with two completed steps and an
// empty quiz stands at 2 of 2.
static int countAll(const QList<CourseStep> &steps)
{
    return int(std::ranges::count(steps, false, &CourseStep::isEmptyQuiz));
}

QList<CourseSection> CourseChapter::namedSections() const
{
    QList<CourseSection> named = sections;
    named.removeIf([](const CourseSection &section) { return section.isDefault; });
    return named;
}

QList<CourseStep> CourseChapter::steps() const
{
    QList<CourseStep> steps;
    for (const CourseSection &section : sections)
        steps += section.steps;
    return steps;
}

// Derived from the steps each time. Here, "in_progress" means that some step has left
// "not_started", even if none is completed.
QString CourseChapter::status() const
{
    const QList<CourseStep> steps = this->steps();
    const int completed = countCompleted(steps);
    // Without the first condition a chapter with nothing to count would be completed at 0 of 0.
    if (completed > 0 && completed == countAll(steps))
        return "completed";
    const bool started = std::ranges::any_of(steps, [](const CourseStep &step) { return step.status != "not_started"; });
    return started ? "in_progress" : "not_started";
}

double CourseChapter::progress() const
{
    const QList<CourseStep> steps = this->steps();
    // The divisor is at least 1, so a chapter without counted steps gives 0 instead of dividing by
    // zero; 3 of 4 gives 0.75.
    return double(countCompleted(steps)) / std::max(1, countAll(steps));
}

QString CourseChapter::duration() const
{
    int minutes = 0;
    for (const CourseStep &step : steps())
        minutes += step.durationMinutes;
    if (minutes < 1)
        return "—";
    if (minutes < 60)
        return QString("%1 min").arg(minutes);
    // 120 minutes become "2 h" and 135 become "2 h 15 min".
    return minutes % 60 == 0 ? QString("%1 h").arg(minutes / 60) : QString("%1 h %2 min").arg(minutes / 60).arg(minutes % 60);
}

ContentCounts CourseChapter::contents() const
{
    ContentCounts counts;
    for (const CourseStep &step : steps())
        counts.add(step.type);
    return counts;
}

QList<CourseStep> CourseTree::steps() const
{
    QList<CourseStep> steps;
    for (const CourseChapter &chapter : chapters)
        steps += chapter.steps();
    return steps;
}

int CourseTree::countedSteps() const
{
    return countAll(steps());
}

int CourseTree::completedSteps() const
{
    return countCompleted(steps());
}

// A quiz marked as spent is passed over although it is still to do, or the student would be led to
// it again and again.
std::optional<CourseStep> CourseTree::nextStep() const
{
    for (const CourseStep &step : steps()) {
        if (step.isToDo() && !step.isSpentQuiz)
            return step;
    }
    return {};
}

// Finds the first step that holds up the rest, then maps each later step that is still to do to
// it. With a text, a required video and a quiz all to do, only the quiz is locked, by the video.
// The gate itself, the steps before it and completed ones stay open.
QHash<QString, CourseStep> CourseTree::lockedSteps(const QSet<QString> &deferred) const
{
    static const QSet<QString> gates{"video", "quiz", "assignment"};
    QHash<QString, CourseStep> locked;
    std::optional<CourseStep> first;
    for (const CourseStep &step : steps()) {
        if (!step.isToDo())
            continue;
        // Once the gate is found it doesn't change, so all locked steps name the same one, even if
        // further gates lie between.
        if (first)
            locked.insert(step.id, *first);
        else if (step.isRequired && gates.contains(step.type) && !(step.type == "assignment" && deferred.contains(step.id)))
            first = step;
    }
    return locked;
}

static bool isPlayable(const QJsonObject &step, const std::optional<QSet<QString>> &assignmentSteps)
{
    static const QSet<QString> types{"video", "text", "live", "live_class", "assignment", "quiz", "download"};
    const QString type = step["type"].toString();
    // An assignment step needs an assignment behind it. When it isn't known which have one, they
    // are all kept rather than hidden.
    return types.contains(type) && (type != "assignment" || !assignmentSteps || assignmentSteps->contains(textOf(step["id"])));
}

// A step without a progress row gets an empty object here, which gives "not_started" and position
// 0. The other defaults apply where a column is null: such a step is required, and its threshold
// is 90.
static CourseStep parseStep(const QJsonObject &row, const QJsonObject &progress)
{
    const QString type = row["type"].toString();
    return {
        .id = textOf(row["id"]),
        .externalId = textOf(row["external_id"]),
        .name = row["name"].toString(),
        .type = type == "text" ? "article" : type,
        .durationMinutes = row["duration_minutes"].toInt(),
        .isRequired = row["is_required"].toBool(true),
        .completionThresholdPercent = row["completion_threshold_percent"].toInt(90),
        .videoId = row["video_id"].toString(),
        .videoSource = row["video_source"].toString(),
        // A row that only holds a video's position has no status.
        .status = progress["status"].toString("not_started"),
        .videoPositionSeconds = progress["video_position_seconds"].toDouble(),
        .videoMaxSeconds = progress["video_max_seconds"].toDouble(),
    };
}

/// What nobody has named is called by its number, as in the builder.
static void numberUnnamed(CourseTree &tree)
{
    // The text is looked up at run time, so the callers mark it with QT_TRANSLATE_NOOP for the
    // translation tools to find.
    const auto name = [](const char *text, int number) { return QCoreApplication::translate("CourseTree", text).arg(number); };
    int chapters = 0;
    for (CourseChapter &chapter : tree.chapters) {
        ++chapters;
        if (chapter.name.trimmed().isEmpty())
            chapter.name = name(QT_TRANSLATE_NOOP("CourseTree", "Capítulo %1"), chapters);
        // Counts through all sections of the chapter and starts again in the next one. Named steps
        // take a number too: after "Intro", an unnamed second step becomes "Paso 2".
        int steps = 0;
        for (CourseSection &section : chapter.sections) {
            for (CourseStep &step : section.steps) {
                ++steps;
                if (step.name.trimmed().isEmpty())
                    step.name = name(QT_TRANSLATE_NOOP("CourseTree", "Paso %1"), steps);
            }
        }
    }
}

// Works from the inside out: progress by step, steps by section, sections by module. Each list
// keeps the order of its rows, so these must come sorted. A step whose section isn't among the
// rows drops out.
CourseTree buildCourseTree(const CourseTreeRows &rows)
{
    QHash<QString, QJsonObject> progress;
    for (const QJsonValue &row : rows.progress)
        progress.insert(textOf(row["step_id"]), row.toObject());

    QHash<QString, QList<CourseStep>> steps;
    for (const QJsonValue &row : rows.steps) {
        if (isPlayable(row.toObject(), rows.assignmentSteps))
            steps[textOf(row["section_id"])].append(parseStep(row.toObject(), progress.value(textOf(row["id"]))));
    }

    QHash<QString, QList<CourseSection>> sections;
    for (const QJsonValue &row : rows.sections) {
        // A null or absent is_default counts as default, so only an explicit false gives the
        // section a heading.
        sections[textOf(row["module_id"])].append(
            {.name = row["name"].toString(), .isDefault = row["is_default"] != false, .steps = steps[textOf(row["id"])]});
    }

    CourseTree tree;
    for (const QJsonValue &row : rows.modules) {
        const QString id = textOf(row["id"]);
        tree.chapters.append(
            {.id = id, .name = row["name"].toString(), .description = row["description"].toString(), .sections = sections[id]});
    }
    // Comes after the filtering, so steps that aren't shown leave no gaps in the numbers.
    numberUnnamed(tree);
    return tree;
}

void findEmptyQuizzes(CourseTree &tree, const QJsonArray &courseChapters)
{
    QSet<QString> empty;
    for (const QJsonValue &chapter : courseChapters) {
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            if (isEmptyQuiz(step))
                empty.insert(textOf(step["id"]));
        }
    }
    for (CourseChapter &chapter : tree.chapters) {
        for (CourseSection &section : chapter.sections) {
            // Set either way, so running this again with newer chapters also clears a mark that no
            // longer holds.
            for (CourseStep &step : section.steps)
                step.isEmptyQuiz = empty.contains(step.externalId);
        }
    }
}

// Asks about one quiz at a time and only as far as needed: it stops at the first next step that is
// required, isn't a quiz or has attempts left. The tree is held by reference across the requests
// and must outlive the task.
Task<> findSpentQuizzes(CourseTree &tree)
{
    for (auto next = tree.nextStep(); next && next->type == "quiz" && !next->isRequired; next = tree.nextStep()) {
        if (co_await hasAttemptsLeft(next->id))
            co_return;
        for (CourseChapter &chapter : tree.chapters) {
            for (CourseSection &section : chapter.sections) {
                // This mark is what moves nextStep on; without it the loop would ask about the
                // same quiz forever.
                for (CourseStep &step : section.steps)
                    step.isSpentQuiz |= step.id == next->id;
            }
        }
    }
}

static QStringList ids(const QJsonArray &rows)
{
    QStringList ids;
    for (const QJsonValue &row : rows)
        ids.append(textOf(row["id"]));
    return ids;
}

// An empty set and no set differ: the first says that no step has an assignment and hides them
// all, while a failed read gives the second and hides none.
static Task<std::optional<QSet<QString>>> loadAssignmentSteps(QString courseId)
{
    try {
        QSet<QString> steps;
        for (const QJsonValue &row : co_await backend().from("assignments").select("step_id").eq("course_id", courseId).rows())
            steps.insert(textOf(row["step_id"]));
        co_return steps;
    } catch (const std::exception &error) {
        debugLog("VIS", "no se pudieron leer los assignments del curso " + courseId + ": " + error.what());
        co_return {};
    }
}

static Task<QJsonArray> loadProgress(QString courseId)
{
    const QString userId = backend().currentUserId();
    // Without a user there is no progress to ask for, and every step counts as not started.
    if (userId.isEmpty())
        co_return {};
    auto progress = backend().from("step_progress").select("step_id, status, video_position_seconds, video_max_seconds");
    co_return co_await allRows(progress.eq("user_id", userId).eq("course_id", courseId), {"step_id"});
}

Task<CourseTree> loadCourseTree(QString courseId)
{
    // These don't need each other's answers.
    Task<std::optional<QSet<QString>>> assignmentSteps = loadAssignmentSteps(courseId);
    Task<QJsonArray> progress = loadProgress(courseId);

    CourseTreeRows rows;
    rows.modules = co_await backend()
                       .from("modules")
                       .select("id, name, description, sort_order")
                       .eq("course_id", courseId)
                       .eq("is_active", true)
                       .order("sort_order")
                       .rows();
    // Sections are only asked for when there are modules to filter by, and steps likewise when
    // there are sections.
    if (!rows.modules.isEmpty()) {
        rows.sections = co_await backend()
                            .from("sections")
                            .select("id, module_id, name, sort_order, is_default")
                            .in("module_id", ids(rows.modules))
                            .order("sort_order")
                            .rows();
    }
    if (!rows.sections.isEmpty()) {
        auto steps = backend().from("steps").select("id, section_id, external_id, name, type, video_source, video_id, "
                                                    "duration_minutes, is_required, completion_threshold_percent, sort_order");
        // The same sort_order can occur in several sections, so the id settles the order between
        // equals.
        rows.steps = co_await allRows(steps.in("section_id", ids(rows.sections)), {"sort_order", "id"});
    }
    rows.assignmentSteps = co_await assignmentSteps;
    // A failure to read the progress surfaces here and fails the whole load, unlike one with the
    // assignments, which is caught in its own task.
    rows.progress = co_await progress;
    CourseTree tree = buildCourseTree(rows);
    // With 12 step rows and 10 steps in the tree, 2 are logged as hidden.
    if (const qsizetype hidden = rows.steps.size() - tree.steps().size(); hidden > 0)
        debugLog("CSS", QString("%1 steps ocultos para el alumno (tipo sin implementar o TP sin definir)").arg(hidden));
    co_return tree;
}

Task<bool> hasCourseAccess(QString courseId)
{
    const QJsonObject who{{"p_user_id", backend().currentUserId()}, {"p_course_id", courseId}};
    co_return co_await backend().call("has_course_access", who) != false;
}

#include "moc_coursetree.cpp"
