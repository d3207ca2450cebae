/*
 * Checks how a course draft is compared with the course it would change, and how a single step is
 * put into words. The tests feed JSON straight into the functions, without a backend, and join the
 * results into one string, which QTEST compares with the column of the current data row. Order
 * therefore matters as much as content.
 */
#include "applocalecontroller.h"
#include "comparison.h"

#include <QJsonDocument>
#include <QTest>

// Text that is not valid JSON gives an empty object, so a slip in a data row looks like missing
// fields.
static QJsonObject json(const QByteArray &text)
{
    return QJsonDocument::fromJson(text).object();
}

class ComparisonTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The summaries are compared word for word in Spanish, so the language must be set before the
    // first test.
    void initTestCase() { shared<AppLocaleController>().setAppLanguage("es"); }

    void theCardShowsWhatChanges_data()
    {
        QTest::addColumn<QByteArray>("draft");
        QTest::addColumn<QString>("changes");
        const auto row = [](const char *name, const char *draft, const char *changes) {
            QTest::newRow(name) << QByteArray(draft) << QString(changes);
        };
        // Without a name the draft holds no card, so its other description is not counted as a
        // change.
        row("no card", R"({"description": "Otra"})", "");
        row("the same, with spaces", R"({"name": " Dibujo ", "description": "A mano. "})", "");
        row("another name", R"({"name": "Dibujo técnico ", "description": "A mano."})", "name: Dibujo > Dibujo técnico");
        // Once there is a name, a missing description counts as erased.
        row("no description", R"({"name": "Dibujo"})", "description: A mano. > ");
        // The course in the test gives no modality, and "asincronico" is what it is then taken to
        // have. Drafts without one show no change.
        row("all", R"({"name": "Croquis", "description": "Rápido.", "modality": "hibrido"})",
            "name: Dibujo > Croquis; description: A mano. > Rápido.; modality: asincronico > hibrido");
    }
    void theCardShowsWhatChanges()
    {
        QFETCH(const QByteArray, draft);
        QJsonObject row = json(draft);
        row["status"] = "pending_review";
        QStringList changes;
        for (const CardChange &change :
            cardChanges(parseCourse(json(R"({"name": "Dibujo", "description": "A mano."})")), parseCourseDraft(row)))
            changes.append(change.field + ": " + change.before + " > " + change.after);
        QTEST(changes.join("; "), "changes");
    }

    void filesAndLinksComeAndGo_data()
    {
        QTest::addColumn<QByteArray>("draft");
        QTest::addColumn<QString>("changes");
        const auto row = [](const char *name, const char *draft, const char *changes) {
            QTest::newRow(name) << QByteArray(draft) << QString(changes);
        };
        // Files are matched by id, whatever their name or order. Links are matched by trimmed
        // title and address, not by id.
        row("another order and id",
            R"({"course_files": [{"file_id": "2", "name": "Otro"}, {"file_id": "1"}], "course_links": [{"id": "9", "title": "Guía ", "url": "a.example"}]})",
            "");
        // A link with a new address counts as one added and one removed, the added one first.
        row("another address",
            R"({"course_files": [{"file_id": "1"}, {"file_id": "2"}], "course_links": [{"title": "Guía", "url": "b.example"}]})",
            "+Guía b.example -Guía a.example");
        // Links come before files. File 2 has no name in the draft but is still recognized by its
        // id.
        row("other files", R"({"course_files": [{"file_id": "3", "name": "Tres"}, {"file_id": "2"}], "course_links": []})",
            "-Guía a.example +Tres -Uno");
    }
    void filesAndLinksComeAndGo()
    {
        QFETCH(const QByteArray, draft);
        const QJsonObject course = json(R"({"course_files": [{"file_id": "1", "name": "Uno"}, {"file_id": "2", "name": "Dos"}],
            "course_links": [{"id": "l", "title": "Guía", "url": "a.example", "description": ""}]})");
        QStringList changes;
        for (const MaterialChange &change : materialChanges(course, json(draft)))
            changes.append(((change.added ? "+" : "-") + change.name + ' ' + change.url).trimmed());
        QTEST(changes.join(' '), "changes");
    }

    void aStepIsSummedUp_data()
    {
        QTest::addColumn<QByteArray>("step");
        QTest::addColumn<QString>("summary");
        // The settings are the inside of the config object, without its braces. Their first 40
        // bytes go into the row's name to tell rows of the same type apart.
        const auto row = [](const char *type, const QByteArray &settings, const QString &summary) {
            QTest::addRow("%s %s", type, settings.left(40).constData())
                << "{\"type\": \"" + QByteArray(type) + "\", \"config\": {" + settings + "}}" << summary;
        };
        // An empty video_id does not hide the link, which is enough for a video.
        row("video", R"("video_id": "", "link_url": "v.example")", "Video asociado.");
        row("video", R"("description": " Corto. ")", "Sin video asignado.|Descripción: Corto.");
        row("article", "\"content\": \"" + QByteArray(240, 'a') + '"', QString(240, 'a'));
        // Exactly 240 characters pass whole. From 241 on, the text is cut to 240 and an ellipsis
        // follows.
        row("article", "\"content\": \"" + QByteArray(241, 'a') + '"', QString(240, 'a') + "…");
        // Blank text with a delta still counts as content, and the description is left out.
        row("article", R"("content": " ", "content_delta": "[{}]", "description": "No.")", "Artículo con contenido.");
        row("quiz", R"("questions": [{}])", "1 pregunta.");
        row("survey", "", "0 preguntas.");
        row("download", R"("files": [{}, {}], "folders": [{}])", "2 archivos para descargar.|1 carpeta para descargar.");
        // An empty meeting_url is taken as it stands and does not fall back to url. The next row
        // leaves the key out, and there url is used.
        row("live", R"("meeting_url": "", "url": "sala.example")", "Sin enlace de sala.");
        row("live", R"("url": "sala.example", "start_datetime": "2027-03-05T09:30:00")",
            "Sala configurada.|Inicio: 05/03/2027 09:30");
        row("live_class", "", "Clase en vivo sin fecha programada.");
        // Without a title the assignment counts as not defined, and its due mode is not mentioned.
        row("assignment", R"("due_mode": "date")", "Trabajo práctico sin definir.");
        row("assignment", R"("assignment_title": "Planta", "due_mode": "access_time", "due_days_after_access": 45)",
            "TP: Planta|Fecha límite: 45 días desde que el alumno accede.|Sin enunciado.");
        // The mode asks for a date but none is given, which is told instead of leaving the line
        // out.
        row("assignment", R"("assignment_title": "Planta", "due_mode": "date", "content": "Dibujá.")",
            "TP: Planta|Fecha límite: por fecha, sin fecha cargada.|Enunciado: Dibujá.");
        // A type without a summary of its own is named as it is written in the data.
        row("resource", "", "Paso de tipo \"resource\".");
    }
    void aStepIsSummedUp()
    {
        QFETCH(const QByteArray, step);
        QTEST(stepSummary(json(step)).join('|'), "summary");
    }
};

QTEST_MAIN(ComparisonTest)
#include "comparison_test.moc"
