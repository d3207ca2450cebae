/*
 * Turns the flat list of chapters and steps into numbered rows, and judges by a step's type and
 * settings whether something is missing. outlineOf() asks isIncomplete() about each step, which
 * asks isAnswerable() about the questions of a quiz. incompleteStepsText() then builds its message
 * from the rows instead of going through the content again.
 */
#include "courseoutline.h"

QList<OutlineRow> outlineOf(const CourseContent &content, const QSet<QString> &folded)
{
    QList<OutlineRow> rows;
    int chapter = 0, chapterRow = -1;
    for (const ContentItem &item : content) {
        OutlineRow row{.id = item.id, .isChapter = item.isChapter, .title = item.fields["title"].toString().trimmed()};
        if (item.isChapter) {
            row.number = ++chapter;
            row.folded = folded.contains(item.id);
            chapterRow = int(rows.size());
            rows.append(row);
            continue;
        }
        // Counted before folding is looked at, so a folded chapter still knows how many steps it
        // has. This relies on a chapter coming first: with chapterRow at -1 there would be no row
        // to count in.
        row.number = ++rows[chapterRow].stepCount;
        row.type = item.type();
        row.incomplete = isIncomplete(item);
        // A folded chapter takes over the mark of its hidden steps. When it is open, the steps
        // carry their own marks and the chapter's stays false.
        if (!rows[chapterRow].folded)
            rows.append(row);
        else if (row.incomplete)
            rows[chapterRow].incomplete = true;
    }
    return rows;
}

static bool isBlank(const QJsonValue &text)
{
    return text.toString().trimmed().isEmpty();
}

// A question needs a text, plain or as a delta. A missing type counts as "single".
bool isAnswerable(const QJsonValue &question)
{
    const QString type = question["type"].toString("single");
    if (isBlank(question["text"]) && isBlank(question["text_delta"]))
        return false;
    if (type == "text")
        return true;
    if (type == "numeric")
        return question["answer"].isDouble();
    // Choices without a text count neither as choices nor as right ones. With "A" marked correct,
    // "B" and a blank one marked correct, texts is 2 and right is 1, which is enough for "single".
    // Other types may have several right ones.
    int texts = 0, right = 0;
    for (const QJsonValue &choice : question["choices"].toArray()) {
        texts += !isBlank(choice["text"]);
        right += choice["correct"] == true && !isBlank(choice["text"]);
    }
    return texts >= 2 && (type == "single" ? right == 1 : right >= 1);
}

bool isIncomplete(const ContentItem &step)
{
    const QString type = step.type();
    const QJsonObject settings = step.settings();
    if (type == "video") {
        // Without a server_status the video counts as ready. An embed link is enough by itself,
        // whatever the state of the video.
        const bool isMade = settings["server_status"].toString("ready") == "ready";
        return (!isMade || (isBlank(settings["video_id"]) && isBlank(settings["library_video_id"]))) &&
            isBlank(settings["link_embed_url"]);
    }
    // An article without text is still complete when its delta inserts an object, such as a
    // picture, instead of a string. The search expects the delta as compact JSON, without a space
    // after the colon.
    if (type == "article")
        return isBlank(settings["content"]) && !settings["content_delta"].toString().contains("\"insert\":{");
    // Other due modes need no more than the title. A missing number of days reads as 0 and is
    // incomplete.
    if (type == "assignment") {
        const QString due = settings["due_mode"].toString();
        return isBlank(settings["assignment_title"]) || (due == "date" && isBlank(settings["due_date"])) ||
            (due == "access_time" && settings["due_days_after_access"].toInt() < 1);
    }
    if (type == "quiz") {
        const QJsonArray questions = settings["questions"].toArray();
        return questions.isEmpty() || !std::all_of(questions.begin(), questions.end(), isAnswerable);
    }
    if (type == "download")
        return settings["files"].toArray().isEmpty() && settings["folders"].toArray().isEmpty();
    if (type == "live") {
        return (isBlank(settings["meeting_url"]) && isBlank(settings["url"])) ||
            (isBlank(settings["start_datetime"]) && isBlank(settings["date"]));
    }
    // Types that aren't handled here count as complete.
    return type == "live_class" && isBlank(settings["scheduled_at"]);
}

QString incompleteStepsText(const CourseContent &content)
{
    constexpr int most = 8;
    QStringList titles;
    // Nothing is folded here, or the steps of folded chapters would have no rows and go unnamed.
    for (const OutlineRow &row : outlineOf(content, {})) {
        if (row.isChapter || !row.incomplete)
            continue;
        titles.append("• " +
            (!row.title.isEmpty()              ? row.title
                    : row.type == "assignment" ? CourseOutline::tr("Trabajo práctico sin título")
                                               : CourseOutline::tr("Paso %1").arg(row.number)));
    }
    if (titles.isEmpty())
        return {};
    // Of 11 titles the first 8 stay and "…" follows; exactly 8 are shown without it.
    if (titles.size() > most)
        titles = titles.mid(0, most) + QStringList("…");
    return CourseOutline::tr("Estos pasos están incompletos:") + '\n' + titles.join('\n');
}

#include "moc_courseoutline.cpp"
