/*
 * Queues a student's progress, step statuses and video positions alike, and sends it to
 * step_progress one write at a time. New entries pass through add, which stamps them with user and
 * time, joins them with an equal one that waits, keeps the steps in BegunWork and starts the
 * writeDue loop. A failed write stays in m_writes with due off until retry, a later saved status
 * or the same entry added again turns it on. takeUp has to run before keepSteps, which replaces
 * what BegunWork holds with what is in m_writes.
 */
#include "courseprogress.h"

#include "applog.h"
#include "backendclient.h"
#include "begunwork.h"
#include "clock.h"
#include "coursetree.h"
#include "dates.h"
#include "studentlearning.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

static constexpr int maxAttempts = 3;
constexpr auto keptPlace = "progress";

/// Whether the same write may succeed a moment later.
static bool isTransientWriteError(const std::exception &failure)
{
    static const QStringList codes{"57014", "40001", "53300"};
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    return error &&
        (error->kind == BackendError::Kind::Connection ||
            (error->kind == BackendError::Kind::Database && (codes.contains(error->code) || error->code.startsWith("08"))));
}

/// What becomes of a write that the service has refused.
static Task<CourseProgress::Outcome> judge(QString refusal, QString courseId, QString stepId)
{
    using enum CourseProgress::Outcome;
    if (refusal == "23503")
        co_return Done; // its step is gone
    // A failure that is no BackendError comes here without a code and ends as Failed, so the write
    // stays in the queue.
    if (refusal != "42501")
        co_return Failed;
    try {
        // Shut differs from Failed in that unsaved() leaves it out and it doesn't set off the
        // 30-second timer.
        if (!co_await hasCourseAccess(courseId))
            co_return Shut;
        // With access intact, a step that can't be found leaves nothing to write, so the entry may
        // go.
        co_return co_await backend().from("steps").select("id").eq("id", stepId).maybeRow() ? Failed : Done;
    } catch (const std::exception &) {
        co_return Failed;
    }
}

static Task<QJsonObject> loadSaved(QJsonObject row)
{
    const auto saved = co_await backend()
                           .from("step_progress")
                           .select("status, last_accessed_at, video_position_seconds")
                           .eq("user_id", row.value("user_id"))
                           .eq("step_id", row.value("step_id"))
                           .maybeRow();
    co_return saved.value_or(QJsonObject());
}

static Task<> savePosition(QJsonObject row, double seconds)
{
    const QDateTime at = parseTimestamp(row.value("last_accessed_at"));
    // Only a position that has waited over a minute costs an extra read. Both conditions must hold
    // to drop it: if 120 s waited here while 300 s was saved later, the 300 stays, but a later 90
    // s is overwritten with 120.
    if (at.secsTo(Clock::now()) > 60) {
        const QJsonObject saved = co_await loadSaved(row);
        if (parseTimestamp(saved["last_accessed_at"]) > at && saved["video_position_seconds"].toDouble() > seconds)
            co_return; // the student has gone on with it on another computer
    }
    row["video_position_seconds"] = seconds;
    co_await backend().from("step_progress").upsert(row, "user_id,step_id");
}

static Task<> saveStatus(QJsonObject row, QString status)
{
    const QString current = (co_await loadSaved(row))["status"].toString();
    const QString step = "markStepStatus step=" + row.value("step_id").toString();
    // It may be late, or come from a step that the student opened again.
    if (current == "completed" && status == "in_progress") {
        debugLog("CSS", step + " status=in_progress IGNORED (already completed)");
        co_return;
    }
    // The read above suspends, and the account may have changed meanwhile, while the row still
    // names the earlier user.
    if (backend().currentUserId() != row.value("user_id").toString())
        throw Refusal("user_left", {});
    debugLog("CSS", step + " currentStatus=" + current + " → newStatus=" + status);
    const QJsonValue now = row.value("last_accessed_at");
    row["status"] = status;
    if (status == "completed") {
        row["completed_at"] = now;
        row["video_completed"] = true;
    } else if (current.isEmpty()) {
        // Only for a step without a saved status, so opening it again keeps its first start.
        row["started_at"] = now;
    }
    requireAffectedRows(
        co_await backend().from("step_progress").upsert(row, "user_id,step_id"), CourseProgress::tr("guardar tu avance"));
}

// Leaves out time and seconds, so a user's step has at most one waiting position and one entry for
// each status.
bool CourseProgress::Write::isSameAs(const Write &other) const
{
    return userId == other.userId && stepId == other.stepId && status == other.status;
}

CourseProgress::CourseProgress()
{
    shared<BegunWork>(); // outlives this one
    m_retryLater.setSingleShot(true);
    m_retryLater.setInterval(30s);
    connect(&m_retryLater, &QTimer::timeout, this, &CourseProgress::retry);
    connect(&shared<StudentLearning>(), &StudentLearning::accessChanged, this, &CourseProgress::retry);
}

void CourseProgress::takeUp()
{
    const QString userId = backend().currentUserId();
    if (std::exchange(m_userId, userId) == userId)
        return;
    const QJsonArray steps = shared<BegunWork>().at(keptPlace)["steps"].toArray();
    for (const QJsonValue &step : steps) {
        const Write write{.userId = userId,
            .courseId = step["course"].toString(),
            .stepId = step["step"].toString(),
            .status = step["status"].toString(),
            .at = parseTimestampOrNow(step["at"])};
        // After a change of user and back, the entries of the first are still in m_writes.
        if (std::ranges::none_of(m_writes, [&write](const Write &other) { return other.isSameAs(write); }))
            m_writes.append(write);
    }
}

/// A video's position isn't worth it: the student may have watched on elsewhere by then.
void CourseProgress::keepSteps()
{
    QJsonArray steps;
    for (const Write &write : std::as_const(m_writes)) {
        if (!write.status.isEmpty() && write.userId == m_userId)
            steps.append(QJsonObject{{"course", write.courseId}, {"step", write.stepId}, {"status", write.status},
                {"at", write.at.toUTC().toString(Qt::ISODateWithMs)}});
    }
    // Between a change of user and the next takeUp, m_userId still names the earlier one, whose
    // steps mustn't be kept as the new one's.
    if (m_userId == backend().currentUserId())
        shared<BegunWork>().keep(keptPlace, steps.isEmpty() ? QJsonObject() : QJsonObject{{"steps", steps}});
}

void CourseProgress::stepStarted(const QString &courseId, const QString &stepId)
{
    add({.courseId = courseId, .stepId = stepId, .status = "in_progress"});
}

void CourseProgress::stepCompleted(const QString &courseId, const QString &stepId)
{
    add({.courseId = courseId, .stepId = stepId, .status = "completed"});
}

void CourseProgress::videoPosition(const QString &courseId, const QString &stepId, double seconds)
{
    // A position of 0 is dropped, so opening a video doesn't overwrite the place reached before.
    if (seconds > 0)
        add({.courseId = courseId, .stepId = stepId, .seconds = seconds});
}

int CourseProgress::unsaved() const
{
    const QString userId = backend().currentUserId();
    QSet<QString> steps;
    for (const Write &write : m_writes) {
        // An entry that hasn't been tried yet has Done as its last outcome and isn't counted. A
        // step whose start and completion both failed counts once.
        if (write.last == Outcome::Failed && !write.status.isEmpty() && write.userId == userId)
            steps.insert(write.stepId);
    }
    return int(steps.size());
}

void CourseProgress::add(Write write)
{
    write.userId = backend().currentUserId();
    write.at = Clock::now();
    if (write.userId.isEmpty())
        return;
    takeUp();
    const auto same = std::ranges::find_if(m_writes, [&write](const Write &other) { return other.isSameAs(write); });
    if (same == m_writes.end()) {
        m_writes.append(write);
    } else {
        same->due = true;
        // A video goes on while its last position still waits. A status keeps the time at which it was reached.
        if (write.status.isEmpty())
            *same = write;
    }
    keepSteps();
    start();
}

void CourseProgress::retry()
{
    takeUp();
    for (Write &write : m_writes)
        write.due = true;
    start();
}

void CourseProgress::start()
{
    // One loop at a time keeps the writes from overtaking each other. A running one finds new
    // entries itself, as it searches the list afresh each round.
    if (!m_saving)
        runDetached(writeDue());
}

Task<> CourseProgress::finishWriting()
{
    retry();
    // Waits for the loop to end, not for success: failed writes may still be in the queue
    // afterwards.
    co_await waitShortly([this] { return !m_saving; });
}

Task<> CourseProgress::writeDue()
{
    m_saving = true;
    Q_EMIT changed();
    while (true) {
        const QString userId = backend().currentUserId();
        const auto next =
            std::ranges::find_if(m_writes, [&userId](const Write &write) { return write.due && write.userId == userId; });
        if (next == m_writes.end())
            break;
        // A copy, as m_writes can grow or change while save is under way. The entry is looked up
        // again afterwards and is still there, since entries are removed only in this loop.
        const Write write = *next;
        const Outcome outcome = co_await whileShown(save(write));

        const auto same = std::ranges::find_if(m_writes, [&write](const Write &other) { return other.isSameAs(write); });
        if (outcome != Outcome::Done) {
            same->due = false;
            same->last = outcome;
        } else if (same->at == write.at) {
            // Equal times mean that nothing newer came. Had 45 s replaced the entry while 40 s was
            // on its way, it would stay due and be sent in a later round.
            m_writes.erase(same);
            keepSteps();
        }
        // This comes to an end, as each saved status takes its own entry out of the queue.
        if (outcome == Outcome::Done && !write.status.isEmpty()) {
            // What failed before may now succeed too.
            for (Write &other : m_writes)
                other.due = true;
            Q_EMIT saved(write.courseId);
        }
        Q_EMIT changed();
    }
    m_saving = false;
    Q_EMIT changed();
    // A video's positions come as often as that, and would put it off for ever.
    const bool mayHelp = std::ranges::any_of(m_writes, [](const Write &write) { return write.last == Outcome::Failed; });
    if (mayHelp && !m_retryLater.isActive())
        m_retryLater.start();
}

Task<CourseProgress::Outcome> CourseProgress::save(Write write)
{
    // The time is when it happened, not when it is sent, so that a late write can be compared with
    // newer ones.
    const QJsonObject row{{"user_id", write.userId}, {"step_id", write.stepId}, {"course_id", write.courseId},
        {"last_accessed_at", write.at.toUTC().toString(Qt::ISODateWithMs)}};
    // A status gets three tries at most, with pauses of 400 and 800 ms between them; after the
    // last failure judge decides.
    for (int attempt = 1;; ++attempt) {
        // C++ allows no co_await in a catch block, so the pause and the code are carried out of
        // it.
        std::chrono::milliseconds pause{};
        QString refusal;
        try {
            if (write.status.isEmpty())
                co_await savePosition(row, write.seconds);
            else
                co_await saveStatus(row, write.status);
            co_return Outcome::Done;
        } catch (const std::exception &error) {
            const QString what = write.status.isEmpty() ? "saveVideoPosition" : "markStepStatus";
            const bool again = !write.status.isEmpty() && attempt < maxAttempts && isTransientWriteError(error);
            debugLog("CSS",
                QString("%1 step=%2 intento %3 falló%4: %5")
                    .arg(
                        what, write.stepId, QString::number(attempt), again ? " (transitorio), reintentando" : "", error.what()));
            if (again)
                pause = attempt * 400ms;
            else if (const auto *refused = dynamic_cast<const BackendError *>(&error))
                refusal = refused->code;
        }
        if (pause == 0ms)
            co_return co_await judge(refusal, write.courseId, write.stepId);
        co_await QCoro::sleepFor(pause);
        // Failed keeps the entry in the queue for the time when its user is back.
        if (write.userId != backend().currentUserId())
            co_return Outcome::Failed;
    }
}

#include "moc_courseprogress.cpp"
