/*
 * Turns what the backend knows of a course, program, bundle or career into one ProductContents:
 * the items to list and short translated texts that sum them up. loadProductContents is the way in
 * and picks the path by kind. Courses and bundles come from one remote call, whose answer goes
 * through a plain parser; programs and careers are read from their link tables in sort order.
 * holdsNothing runs the same loading and then asks isEmpty. The label tables hold source strings,
 * which say() translates when a text is built.
 */
#include "productcontents.h"

#include "backendclient.h"
#include "coursecards.h"
#include "fields.h"
#include "names.h"

// Holds source strings that are marked for translation but not yet translated: the table below is
// filled before main() runs, when no translator is installed. The plural form, count, is null in
// parseOutline's fallback, so it may be passed to say() only for kinds from the table.
struct StepKind {
    const char *icon;
    const char *label;
    const char *count;
};

/// In the order in which a course's contents are summed up.
static const QList<std::pair<QString, StepKind>> stepKinds{
    {"video",
        {"play-circle", QT_TRANSLATE_NOOP("ProductContents", "Video"), QT_TRANSLATE_N_NOOP("ProductContents", "%n videos")}},
    {"article",
        {"file-text", QT_TRANSLATE_NOOP("ProductContents", "Artículo"), QT_TRANSLATE_N_NOOP("ProductContents", "%n artículos")}},
    {"quiz",
        {"list-checks", QT_TRANSLATE_NOOP("ProductContents", "Cuestionario"),
            QT_TRANSLATE_N_NOOP("ProductContents", "%n cuestionarios")}},
    {"assignment",
        {"clipboard-list", QT_TRANSLATE_NOOP("ProductContents", "Trabajo práctico"),
            QT_TRANSLATE_N_NOOP("ProductContents", "%n trabajos prácticos")}},
    {"download",
        {"download", QT_TRANSLATE_NOOP("ProductContents", "Descarga"), QT_TRANSLATE_N_NOOP("ProductContents", "%n descargas")}},
    {"live_class",
        {"radio", QT_TRANSLATE_NOOP("ProductContents", "Clase en vivo"),
            QT_TRANSLATE_N_NOOP("ProductContents", "%n clases en vivo")}},
};

// The context must stay the same as in the QT_TRANSLATE marks, or the lookup finds nothing and the
// Spanish source is shown. A count replaces %n and picks the plural form; -1 means that the text
// has none.
static QString say(const char *text, int count = -1)
{
    return QCoreApplication::translate("ProductContents", text, nullptr, count);
}

// Numbers chapters and steps as it walks the outline, and makes one flat list in which an item
// knows its chapter only by its caption and id. A missing outline gives contents without items or
// texts.
ProductContents parseOutline(const QJsonObject &courseInfo)
{
    // For step types that the table doesn't know. Such steps are listed and count among the
    // "pasos", but they have no part in the summary, which goes through the table alone.
    static const StepKind other{"circle", QT_TRANSLATE_NOOP("ProductContents", "Paso"), nullptr};
    ProductContents contents;
    QHash<QString, int> counts;
    int chapters = 0;
    for (const QJsonValue &chapter : courseInfo["outline"].toArray()) {
        // Skipped before the counter moves, so that a malformed entry leaves no gap in the
        // numbers. A chapter without steps does count: with three chapters, one of them empty, the
        // text says 3 although items come from two.
        if (!chapter.isObject())
            continue;
        ++chapters;
        const QString title = textOf(chapter["title"]).trimmed();
        // Starts again in each chapter, so the number alone isn't unique; the id joins both, such
        // as "2.3" for the third step of the second chapter.
        int position = 0;
        for (const QJsonValue &step : chapter["steps"].toArray()) {
            if (!step.isObject())
                continue;
            ++position;
            // Two spellings of the same type are made one here, before the lookup and the count,
            // so that they share a label and are added up together.
            const QString type = step["type"] == "live" ? "live_class" : textOf(step["type"]);
            const auto known = std::ranges::find(stepKinds, type, &std::pair<QString, StepKind>::first);
            const StepKind &look = known == stepKinds.end() ? other : known->second;
            const QString name = textOf(step["title"]).trimmed();
            ++counts[type];
            contents.items.append({.id = QString("%1.%2").arg(chapters).arg(position),
                .kind = type,
                .iconName = look.icon,
                .caption = title.isEmpty() ? say(QT_TRANSLATE_NOOP("ProductContents", "Capítulo %1")).arg(chapters) : title,
                .title = name.isEmpty() ? say(QT_TRANSLATE_NOOP("ProductContents", "Paso %1")).arg(position) : name,
                .text = say(look.label),
                .imageUrl = textOf(chapter["image_url"])});
        }
    }
    QStringList summary;
    // Follows the table and not the outline: a course that starts with a quiz still names its
    // videos first. Types without a step are left out.
    for (const auto &[type, look] : stepKinds) {
        if (const int count = counts.value(type))
            summary.append(say(look.count, count));
    }
    contents.summary = summary.join(" · ");
    if (!contents.items.isEmpty())
        contents.counts = say(QT_TRANSLATE_N_NOOP("ProductContents", "%n pasos"), int(contents.items.size()));
    if (chapters > 0)
        contents.counts = joined({contents.counts, say(QT_TRANSLATE_N_NOOP("ProductContents", "%n capítulos"), chapters)});
    if (const QString instructor = textOf(courseInfo["instructor_id"]); !instructor.isEmpty())
        contents.instructorIds = {instructor};
    return contents;
}

// True without items, as all_of is for an empty list. In a bundle, a single course is enough to
// make it false, while programs without courses don't count. A career's programs are loaded
// without their courses, so this would be true of any career: don't ask it there.
bool ProductContents::isEmpty() const
{
    return std::ranges::all_of(items, [](const ProductItem &item) { return item.kind == "program" && item.courses.isEmpty(); });
}

ProductContents parseBundleContents(const QJsonArray &rows)
{
    ProductContents contents;
    // Courses by id, so that one that comes both alone and within a program counts once: a program
    // of A and B next to course B makes 2 courses, not 3.
    QSet<QString> courses;
    int programs = 0;
    for (const QJsonValue &row : rows) {
        const bool isProgram = row["kind"] == "program";
        ProductItem item{.id = textOf(row["item_id"]),
            .productId = textOf(row["id"]),
            .kind = isProgram ? "program" : "course",
            .iconName = isProgram ? "layers" : "book-open",
            .title = textOf(row["name"]),
            .text = textOf(row["description"]).trimmed(),
            .imageUrl = textOf(row["thumbnail_url"]),
            .posterUrl = textOf(row["poster_url"])};
        // All names are gathered before the items are built, because a course may stand in the
        // list ahead of the one it requires.
        QHash<QString, QString> names;
        const QJsonArray included = row["courses"].toArray();
        for (const QJsonValue &course : included)
            names.insert(textOf(course["course_id"]), textOf(course["name"]));
        for (const QJsonValue &course : included) {
            const QString required = textOf(course["prerequisite_course_id"]);
            // A required course outside this program is dropped, so its id and its name are both
            // empty and nothing points to an item that isn't listed.
            const QString before = names.contains(required) ? required : QString();
            item.courses.append({textOf(course["course_id"]), textOf(course["name"]), textOf(course["description"]).trimmed(),
                before, names.value(before), textOf(course["card_image_url"])});
            item.instructorIds.append(textOf(course["instructor_id"]));
            courses.insert(textOf(course["course_id"]));
        }
        if (isProgram) {
            ++programs;
            item.caption = say(QT_TRANSLATE_N_NOOP("ProductContents", "Programa de %n cursos"), int(item.courses.size()));
        } else {
            // The set compares course ids, so what goes in is the row's id, which also becomes
            // productId, and not the item_id.
            courses.insert(textOf(row["id"]));
            item.caption = say(QT_TRANSLATE_NOOP("ProductContents", "Curso"));
            // Replaces the list instead of adding to it: a course has its own instructor, a
            // program those of its courses.
            item.instructorIds = {textOf(row["instructor_id"])};
        }
        // Courses without an instructor leave empty ids behind.
        item.instructorIds.removeAll({});
        item.instructorIds.removeDuplicates();
        contents.instructorIds += item.instructorIds;
        contents.items.append(item);
    }
    // Each item's list is already free of duplicates, but one person may teach in several items.
    contents.instructorIds.removeDuplicates();
    contents.counts = joined({programs > 0 ? say(QT_TRANSLATE_N_NOOP("ProductContents", "%n programas"), programs) : QString(),
        courses.isEmpty() ? QString() : say(QT_TRANSLATE_N_NOOP("ProductContents", "%n cursos"), int(courses.size()))});
    contents.summary =
        contents.counts.isEmpty() ? QString() : say(QT_TRANSLATE_NOOP("ProductContents", "Incluye %1")).arg(contents.counts);
    return contents;
}

// Reads in two steps: first the links, which give the order, then the courses' cards by id. The
// cards come as a hash without an order, so the items are built by going through the links again.
static Task<ProductContents> loadProgramContents(QString programId, ContentsFor reader)
{
    const QJsonArray rows = co_await backend()
                                .from("program_courses")
                                .select("program_id, course_id, sort_order, card_image_url")
                                .eq("program_id", programId)
                                .order("sort_order")
                                .rows();
    QStringList ids;
    for (const QJsonValue &row : rows)
        ids.append(textOf(row["course_id"]));
    const QHash<QString, QJsonObject> cards = co_await loadCourseCards(ids);
    ProductContents contents;
    for (const QJsonValue &row : rows) {
        const QJsonObject card = cards.value(textOf(row["course_id"]));
        // Noted before the skip below, since holdsNothing needs to tell courses that couldn't be
        // read from courses that don't exist. One that is merely inactive, and so left out for
        // buyers, doesn't set it.
        contents.hasHidden |= card.isEmpty();
        if (card.isEmpty() || (reader == ContentsFor::Buyers && card["lifecycle_state"] != "active"))
            continue;
        // Counts the items shown, not the links: if the second of three courses is skipped, the
        // third becomes "Curso 2".
        const int position = int(contents.items.size()) + 1;
        // The link's image goes before the course's own thumbnail, so a course can look different
        // within a program.
        const QString name = textOf(card["name"]), image = textOf(row["card_image_url"]);
        // A card without a status isn't marked as in review.
        const QString approval = textOf(card["approval_status"]);
        contents.items.append({.id = textOf(row["course_id"]),
            .kind = "course",
            .iconName = "book-open",
            .caption = say(QT_TRANSLATE_NOOP("ProductContents", "Curso %1")).arg(position),
            .title = name.isEmpty() ? say(QT_TRANSLATE_NOOP("ProductContents", "Curso %1")).arg(position) : name,
            .text = textOf(card["description"]).trimmed(),
            .imageUrl = image.isEmpty() ? textOf(card["thumbnail_url"]) : image,
            .inReview = !approval.isEmpty() && approval != "approved"});
    }
    if (!contents.items.isEmpty())
        contents.counts = say(QT_TRANSLATE_N_NOOP("ProductContents", "%n cursos"), int(contents.items.size()));
    contents.summary = contents.counts;
    co_return std::move(contents);
}

// A missing length arrives as 0, by toInt(), and gives no text. A unit that isn't in the table is
// shown as it came: 10 and "days" give "10 days".
QString productLengthText(int count, const QString &unit)
{
    if (count == 0)
        return {};
    static const QHash<QString, const char *> units{
        {"years", QT_TRANSLATE_N_NOOP("ProductContents", "%n años")},
        {"semesters", QT_TRANSLATE_N_NOOP("ProductContents", "%n semestres")},
        {"quarters", QT_TRANSLATE_N_NOOP("ProductContents", "%n cuatrimestres")},
        {"months", QT_TRANSLATE_N_NOOP("ProductContents", "%n meses")},
        {"weeks", QT_TRANSLATE_N_NOOP("ProductContents", "%n semanas")},
    };
    const char *text = units.value(unit);
    return text ? say(text, count) : QString("%1 %2").arg(count).arg(unit);
}

QString careerTermText(const QString &code)
{
    static const QHash<QString, const char *> names{
        {"grado", QT_TRANSLATE_NOOP("ProductContents", "Grado")},
        {"postgrado", QT_TRANSLATE_NOOP("ProductContents", "Posgrado")},
        {"formacion_continua", QT_TRANSLATE_NOOP("ProductContents", "Formación continua")},
        {"certificacion", QT_TRANSLATE_NOOP("ProductContents", "Certificación")},
        {"licenciatura", QT_TRANSLATE_NOOP("ProductContents", "Licenciatura")},
        {"ingenieria", QT_TRANSLATE_NOOP("ProductContents", "Ingeniería")},
        {"profesorado", QT_TRANSLATE_NOOP("ProductContents", "Profesorado")},
        {"tecnicatura", QT_TRANSLATE_NOOP("ProductContents", "Tecnicatura")},
        {"especializacion", QT_TRANSLATE_NOOP("ProductContents", "Especialización")},
        {"maestria", QT_TRANSLATE_NOOP("ProductContents", "Maestría")},
        {"doctorado", QT_TRANSLATE_NOOP("ProductContents", "Doctorado")},
        {"diplomatura", QT_TRANSLATE_NOOP("ProductContents", "Diplomatura")},
        {"curso_posgrado", QT_TRANSLATE_NOOP("ProductContents", "Curso de posgrado")},
        {"certificacion_profesional", QT_TRANSLATE_NOOP("ProductContents", "Certificación profesional")},
    };
    // An unknown code is shown as it is. An empty one stays empty, which careerFacts relies on to
    // leave it out.
    return names.contains(code) ? say(names[code]) : code;
}

QStringList careerFacts(const QJsonObject &career)
{
    QStringList facts{careerTermText(textOf(career["academic_level"])), careerTermText(textOf(career["career_type"])),
        productLengthText(career["duration_value"].toInt(), textOf(career["duration_unit"]))};
    facts.removeAll({});
    return facts;
}

// The inner join leaves out links whose program doesn't come back with them. The programs' courses
// aren't read, so item.courses stays empty here.
static Task<ProductContents> loadCareerContents(QString careerId, ContentsFor reader)
{
    const QJsonArray rows = co_await backend()
                                .from("career_programs")
                                .select("sort_order, programs!inner(*)")
                                .eq("career_id", careerId)
                                .order("sort_order")
                                .rows();
    ProductContents contents;
    for (const QJsonValue &row : rows) {
        const QJsonValue program = row["programs"];
        // Only an explicit false hides a program from buyers; a missing or null value keeps it.
        if (reader == ContentsFor::Buyers && program["is_active"] == false)
            continue;
        contents.items.append({.id = textOf(program["id"]),
            .kind = "program",
            .iconName = "layers",
            .caption = productLengthText(program["duration_value"].toInt(), textOf(program["duration_unit"])),
            .title = textOf(program["name"]),
            .text = textOf(program["description"]).trimmed(),
            .imageUrl = textOf(program["thumbnail_url"])});
    }
    if (!contents.items.isEmpty())
        contents.summary = say(QT_TRANSLATE_N_NOOP("ProductContents", "%n programas"), int(contents.items.size()));
    co_return std::move(contents);
}

// A kind that isn't named here is treated as a course. The reader matters for programs and careers
// alone. The strings are taken by value because a coroutine keeps its own copies of such
// parameters, while a reference could dangle after a co_await.
Task<ProductContents> loadProductContents(QString kind, QString id, ContentsFor reader)
{
    if (kind == "program")
        co_return co_await loadProgramContents(id, reader);
    if (kind == "career")
        co_return co_await loadCareerContents(id, reader);
    if (kind == "bundle")
        co_return parseBundleContents(requireList(co_await backend().call("bundle_contents", {{"p_bundle", id}})));
    co_return parseOutline(requireObject(co_await backend().call("store_course_info", {{"p_course", id}})));
}

Task<bool> holdsNothing(QString kind, QString id, bool isOrdered)
{
    // Answered without a request: courses may be sold before they have contents, and isEmpty can't
    // judge a career.
    if (kind != "program" && kind != "bundle")
        co_return false;
    const ProductContents contents = co_await loadProductContents(kind, id, ContentsFor::Buyers);
    // If two courses are linked and neither card can be read, items is empty but hasHidden is
    // true: the answer is true for a buyer and false for somebody with an order.
    co_return contents.isEmpty() && !(isOrdered && contents.hasHidden);
}

#include "moc_productcontents.cpp"
