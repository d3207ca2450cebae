/*
 * Tests how files, folders and links are attached to courses and their steps, by driving the
 * client classes against a test server that is built anew for each test. The client side is
 * changed through state objects or documents, and the outcome is read back from them, from the
 * server's database or from both. Requests run asynchronously, so a result is awaited with QTRY
 * macros, wait() or settle() before the next step relies on it. Some tests make chosen calls fail
 * through disturb(), and calmDown() ends that before the normal path goes on.
 */
#include "coursematerial.h"
#include "fakeoutside.h"
#include "resourceuploads.h"
#include "stepfiles.h"
#include "testbackend.h"
#include "unfinishedteaching.h"

#include <QTemporaryDir>

static const QString course = "c0000000-0000-4000-8000-000000000001";
static const QString assignment =
    "c0010205-0000-4000-8000-000000000000"; // a step of it, with a file from before there were resources
static const QString ownDraft = "c0000000-0000-4000-8000-000000000009"; // the instructor's, in no institution

class CourseMaterialTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
    }
    void cleanup() { m_server.reset(); }

    // Covers a step's own older files first, then those filed under the key for a whole course.
    void olderUploadsAreShownAndDeleted()
    {
        m_server->disturb({{"call", "rest/org_storage_files"}, {"drop", true}}); // it is tried again
        const auto state = stepFiles(course, assignment);
        QTRY_COMPARE(older(*state), "Rótulo del instituto.pdf");
        state->removeOlder(state->property("older").value<QList<StoredFile>>().first().id);
        QTRY_VERIFY(!state->removing().busy);
        QCOMPARE(state->removing().failure(), "");
        QCOMPARE(older(*state), "");
        // The list on screen could be emptied without the row being deleted, so the table is asked
        // as well.
        QCOMPARE(count("assignment_key = ?", assignment), 0);

        // All courses share the key of what belongs to a whole course.
        m_server->database().run(
            "insert into org_storage_files (instructor_id, course_id, file_type, assignment_key, original_name) "
            "select created_by, id, 'assignment_material', '__course__', name from courses where created_by = ?",
            {backend().currentUserId()});
        // An empty step id stands for the course itself. The insert made a row for each course of
        // this instructor under one key, so a single name here shows that the list is also
        // narrowed by course.
        const auto whole = stepFiles(course, {});
        QTRY_COMPARE(older(*whole), "Modelado de edificios desde cero");
    }

    void onlyAClearRefusalForbidsFolders()
    {
        // An answer with "ok" false says nothing about permission, so it must not count as a
        // refusal. Only "ok" true together with "allowed" false does.
        m_server->disturb({{"call", "rpc/synced_folders_status"}, {"times", 2},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"ok", false}}}}}});
        const auto unknown = stepFiles(course, assignment);
        // The flag is expected to stay false, which a QTRY check would accept at once, before any
        // answer came. Settling first gives the answers time to do harm.
        m_server->settle();
        QVERIFY(!unknown->property("foldersRefused").toBool());
        m_server->calmDown();
        m_server->disturb({{"call", "rpc/synced_folders_status"},
            {"fail", QJsonObject{{"status", 200}, {"body", QJsonObject{{"ok", true}, {"allowed", false}}}}}});
        const auto refused = stepFiles(course, assignment);
        QTRY_VERIFY(refused->property("foldersRefused").toBool());
    }

    void aDraftsFolderIsShownToItsAuthorAlone()
    {
        const QString folder = "f3000000-0000-4000-8000-000000000003";
        const auto listed = [&] { return int(wait(listCourseFolderFiles(course, folder)).files.size()); };
        QCOMPARE(listed(), 0);
        // The chapters are just a JSON string holding the folder's id. That mention in the draft
        // is enough for its author to see the one file.
        m_server->database().run("insert into course_drafts (course_id, chapters) values (?, ?)", {course, '"' + folder + '"'});
        QCOMPARE(listed(), 1);
        signIn("estudiante@demo.test");
        QCOMPARE(listed(), 0);
    }

    void anUploadReachesItsStep_data()
    {
        QTest::addColumn<bool>("closed");
        QTest::newRow("at once") << false;
        QTest::newRow("after the program was closed before the course could be read") << true;
    }
    void anUploadReachesItsStep()
    {
        QFETCH(bool, closed);
        std::make_unique<UnfinishedTeaching>();
        // The high count keeps the course unreadable through repeated tries, so the files get
        // uploaded but cannot yet be entered in the course.
        if (closed)
            m_server->disturb({{"call", "rest/courses"}, {"drop", true}, {"times", 1000}});
        QTemporaryDir folder;
        QFile file(folder.filePath("guía.pdf"));
        QVERIFY(file.open(QFile::WriteOnly) && file.write("12345") == 5);
        file.close();
        FakeOutside outside;
        const QString step =
            m_server->database().value("select chapters ->> '$[0].steps[0].id' from courses where id = ?", {ownDraft}).toString();
        // The first pass uploads to a step, the second, with an empty id, to the course as a
        // whole. Each state is destroyed at the end of its pass, so the upload has to finish
        // without it.
        for (const QString &id : {step, QString()}) {
            outside.answers = {file.fileName()};
            const auto state = stepFiles(ownDraft, id);
            state->upload();
        } // by now another step is open, or none
        if (closed) {
            // Both rows must exist and the uploads be idle before the shared objects go. Otherwise
            // the test would cut off an upload instead of the entry in the course that follows it.
            QTRY_COMPARE(count("original_name = ?", "guía.pdf"), 2);
            QTRY_VERIFY(!shared<ResourceUploads>().isBusy());
            // Deleting the shared objects plays the closing of the program. Signing in and making
            // UnfinishedTeaching again plays the next start, after which the files must still
            // reach the course.
            deleteSharedObjects();
            m_server->calmDown();
            signIn("instructor@demo.test");
            std::make_unique<UnfinishedTeaching>();
        }
        const auto stored = [this](const QByteArray &where) {
            return m_server->database().value("select " + where + " from courses where id = ?", {ownDraft}).toString();
        };
        QTRY_COMPARE(stored("chapters ->> '$[0].steps[0].config.files[0].name'"), "guía.pdf");
        QTRY_COMPARE(stored("course_files ->> '$[0].name'"), "guía.pdf");
        // Two files are expected, one from each pass, and both must lie in folders that belong to
        // this draft.
        QCOMPARE(
            count("original_name = 'guía.pdf' and folder_id in (select id from resource_folders where course_id = ?)", ownDraft),
            2);
    }

    void findsAndRemovesFilesOfSteps()
    {
        CourseDocument document(ownDraft);
        document.reload();
        QTRY_VERIFY(document.reading().loaded);
        const QString id = "f1000000-0000-4000-8000-000000000001";
        // The folder and the first file share one id on purpose, and both steps use the same
        // config, so an id alone does not tell the entries apart. The file with id "?" is in none
        // of the expected results.
        const QJsonObject files{{"files",
                                    QJsonArray{QJsonObject{{"file_id", id}, {"name", "Cámara.pdf"}},
                                        QJsonObject{{"file_id", "?"}, {"name", "Vieja"}}}},
            {"folders", QJsonArray{QJsonObject{{"folder_id", id}, {"name", "Planos"}}}}};
        // The first entry is a chapter, the other two are steps. The last has no title, so it is
        // listed as "Paso 2", counted among the steps and not among the rows.
        document.change(
            {{"a", true, {}}, {"b", false, {{"id", "b"}, {"type", "download"}, {"title", "Medidas"}, {"config", files}}},
                {"c", false, {{"id", "c"}, {"type", "download"}, {"config", files}}}});

        CourseFilesState state;
        state.setDocument(&document);
        // Runs the same search through the state and through the plain function. It gives "?" when
        // their counts differ, which makes the comparison fail.
        const auto found = [&](const QString &text) {
            state.search(text);
            QStringList names;
            for (const CourseFileRow &row : listCourseFiles(document.content(), text))
                names.append(row.step + ": " + row.name);
            return state.count() == names.size() ? names.join(", ") : "?";
        };
        // Spaces around the text, case and accents are ignored, so " CAMARA " finds "Cámara.pdf"
        // in both steps.
        QCOMPARE(found(" CAMARA "), "Medidas: Cámara.pdf, Paso 2: Cámara.pdf");
        // The text may also match the step's title, which brings up everything in that step,
        // folders before files.
        QCOMPARE(found("medidas"), "Medidas: Planos, Medidas: Cámara.pdf");
        // The first row is the folder of "Medidas". The file with the same id there and the same
        // folder in the other step must both survive.
        state.remove(listCourseFiles(document.content(), "medidas").first());
        QCOMPARE(found(""), "Medidas: Cámara.pdf, Paso 2: Planos, Paso 2: Cámara.pdf");
    }

    void linksKeepTheirOrder()
    {
        // Held by pointer so that it can be destroyed below while the links state still exists.
        auto open = std::make_unique<CourseDocument>(ownDraft);
        CourseDocument &document = *open;
        document.reload();
        QTRY_VERIFY(document.reading().loaded);
        document.changeMaterial("course_links", {});
        CourseLinksState links;
        links.setDocument(&document);
        const auto titles = [&] {
            QStringList titles;
            const QJsonArray all = document.material()["course_links"].toArray();
            for (const QJsonValue &link : all)
                titles.append(link["title"].toString());
            return titles.join(' ');
        };
        const auto idAt = [&](int at) { return document.material()["course_links"][at]["id"].toString(); };
        for (const char *title : {"uno", "dos", "tres"}) {
            links.add();
            links.edit(idAt(links.total() - 1), {{"title", title}});
        }
        // The second number is the place after the move: "uno dos tres" becomes "dos tres uno".
        links.move(0, 2);
        QCOMPARE(titles(), "dos tres uno");
        links.search("dos");
        links.edit(idAt(0), {{"title", "otro"}}); // stays while it is being edited
        QCOMPARE(links.count(), 1);
        const QString id = idAt(0);
        links.remove(id);
        QCOMPARE(titles(), "tres uno");
        open.reset(); // at a sign-out the document goes before the screen
        // Nothing is compared after this. The test passes if an edit without a document simply
        // returns.
        links.edit(id, {{"title", "tarde"}});
    }

    void linksWithoutAnIdCanBeChanged()
    {
        CourseDocument document(ownDraft);
        document.reload();
        QTRY_VERIFY(document.reading().loaded);
        document.changeMaterial(
            "course_links", {QJsonObject{{"title", "uno"}}, QJsonObject{{"title", "dos"}, {"url", "https://a.test"}}});
        CourseLinksState links;
        links.setDocument(&document);
        // The ids are read from the rows, since the links were put into the document without any.
        // They must stay the same after another link is edited, or the removal below would miss
        // its link.
        const auto idAt = [&](int row) { return links.rows()->index(row, 0).data(Qt::UserRole).value<CourseLinkRow>().id; };
        const QString first = idAt(0);
        links.edit(idAt(1), {{"title", "tres"}});
        QCOMPARE(idAt(0), first);
        links.remove(first);
        QCOMPARE(document.material()["course_links"].toArray().size(), 1);
        QCOMPARE(document.material()["course_links"][0]["title"], "tres");
        QCOMPARE(document.material()["course_links"][0]["url"], "https://a.test");
    }

    // Two documents of the same draft play two editors. Changes to different fields are merged,
    // while changes to the same field have to be decided.
    void twoPeopleWriteInOneLink()
    {
        CourseDocument one(ownDraft), other(ownDraft);
        // Builds the link from the same starting values each time, so a field that is not named
        // goes back to them. The second editor thus sends the title "Guía" it had loaded, which
        // counts as unchanged, and the first editor's "Guía uno" is kept.
        const auto write = [](CourseDocument &document, const QJsonObject &link) {
            QJsonObject whole{{"id", "a"}, {"title", "Guía"}, {"url", "https://a.test"}};
            for (const QString &key : link.keys())
                whole[key] = link[key];
            document.changeMaterial("course_links", {whole});
            wait(document.save());
        };
        one.reload();
        QTRY_VERIFY(one.reading().loaded);
        write(one, {});
        other.reload();
        QTRY_VERIFY(other.reading().loaded);
        write(one, {{"title", "Guía uno"}});
        write(other, {{"url", "https://b.test"}});
        const QJsonValue both = QJsonArray{QJsonObject{{"id", "a"}, {"title", "Guía uno"}, {"url", "https://b.test"}}};
        QCOMPARE(other.material()["course_links"], both);
        QCOMPARE(other.contestedTitle(), "");

        // The first editor receives the merged link without a reload. Waiting for it gives both
        // the same base, so the next writes differ in the title alone.
        QTRY_COMPARE(one.material()["course_links"], both);
        write(one, {{"title", "De una"}, {"url", "https://b.test"}});
        write(other, {{"title", "De la otra"}, {"url", "https://b.test"}});
        QCOMPARE(other.contestedText(), "De una");
        // Passing false drops the editor's own title and takes the one already saved, "De una".
        other.decide(false);
        QTRY_VERIFY(!other.isUnsaved());
        QCOMPARE(other.material()["course_links"][0]["title"], "De una");
    }

private:
    // The ids are set before start(), so that loading begins with the right course and step.
    static std::unique_ptr<StepFilesState> stepFiles(const QString &courseId, const QString &stepId)
    {
        auto state = std::make_unique<StepFilesState>();
        state->setProperty("courseId", courseId);
        state->setProperty("stepId", stepId);
        state->start(true);
        return state;
    }
    static QString older(const StepFilesState &state)
    {
        QStringList names;
        for (const StoredFile &file : state.property("older").value<QList<StoredFile>>())
            names.append(file.name);
        return names.join(", ");
    }
    // The condition is pasted into the statement and must hold exactly one placeholder, for the
    // given value.
    int count(const QByteArray &where, const QString &value)
    {
        return m_server->database().value("select count(*) from org_storage_files where " + where, {value}).toInt();
    }

    std::optional<TestBackend> m_server;
};

QTEST_GUILESS_MAIN(CourseMaterialTest)
#include "coursematerial_test.moc"
