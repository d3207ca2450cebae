/*
 * Checks the list of files published in a course and the catalogue of courses from which one is
 * chosen. Parsing is tested on rows made by hand; the rest runs a PublishedFilesState against a
 * test backend that holds or fails chosen calls. Each test starts signed in, with the context and
 * the courses already loaded, and reads the state's two models through the helpers at the end of
 * the class.
 */
#include "coursesstore.h"
#include "institutioncontextstore.h"
#include "publishedfiles.h"
#include "testbackend.h"
#include "userstores.h"

static const QString modelling = "c0000000-0000-4000-8000-000000000001";
static const QString building = "c0000000-0000-4000-8000-000000000003";

class PublishedFilesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // The server has to exist before signing in, and the sign-in has to come before the
        // stores, which are started with the id of the current user.
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        startTeachingStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty() && shared<CoursesStore>().reading().loaded);
    }
    void cleanup() { m_server.reset(); }

    void sortsFilesByTheirUse()
    {
        const auto row = [](const char *id, const char *kind, bool used) {
            return QJsonObject{{"file_id", id}, {"kind", kind}, {"name", id}, {"in_use", used}};
        };
        QStringList files;
        for (const PublishedFile &file : parsePublishedFiles(
                 {row("a", "forum", true), row("b", "resource", false), row("c", "resource", true), row("d", "resource", false)}))
            files.append(file.part + ' ' + file.file.id + ' ' + QString::number(file.partCount));
        // A forum file stays under "forum" although "a" is in use. Resources split into used and
        // waiting, and only the first file of a part carries the count: "b" says 2 and "d", in the
        // same part, says 0.
        QCOMPARE(files, QStringList({"used c 1", "waiting b 2", "waiting d 0", "forum a 1"}));
    }

    void showsTheNewestChoiceOnly()
    {
        PublishedFilesState state;
        // Only the first reading is held. The one for the second course passes it and is finished
        // first.
        m_server->disturb({{"call", "rpc/course_resources_overview"}, {"times", 1}, {"hold", true}});
        state.choose(modelling);
        m_server->waitUntilDisturbed();
        state.choose(building);
        QTRY_VERIFY(state.reading().loaded);
        // This is a copy, so it still shows the second course's files if the late answer for the
        // first one were to replace the list.
        const QList<PublishedFile> files = filesOf(state);
        m_server->calmDown();
        QCOMPARE(filesOf(state), files);

        m_server->disturb({{"call", "rpc/course_resources_overview"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        state.choose(modelling);
        QTRY_VERIFY(!state.reading().busy);
        // After a failed choice the list is empty; the files of the course chosen before must not
        // stand under the new one.
        QVERIFY(!state.reading().failure().isEmpty() && state.fileCount() == 0);
        // Choosing the same course again has to read again, since the first attempt brought
        // nothing.
        state.choose(modelling);
        QTRY_COMPARE(state.fileCount(), 3);
        QVERIFY(filesOf(state) != files);
    }

    void listsCoursesWithoutTheirProducts()
    {
        m_server->disturb({{"call", "rest/careers"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        PublishedFilesState state;
        QTRY_VERIFY(!state.products().busy);
        QVERIFY(!state.products().failure().isEmpty());
        // Without products there is one closed line left, which gathers the courses. Opening it
        // adds one line for each course it counts.
        QCOMPARE(linesOf(state).size(), 1);
        // Copied because toggling changes the list that linesOf() refers to.
        const CatalogueLine all = linesOf(state)[0];
        state.toggle(all.id);
        QCOMPARE(linesOf(state).size(), 1 + all.count);

        state.reloadProducts();
        QTRY_VERIFY(linesOf(state).size() > 1 + all.count);
        // A second state finds the line open, so what is open outlives the state in which it was
        // toggled.
        PublishedFilesState reopened;
        QVERIFY(linesOf(reopened)[0].open);
    }

private:
    // The cast isn't checked at run time: the model must really be a Rows of this type. The list
    // is returned by value and stays as it was when the model changes.
    static QList<PublishedFile> filesOf(PublishedFilesState &state)
    {
        return static_cast<Rows<PublishedFile> *>(state.files())->all();
    }
    static const QList<CatalogueLine> &linesOf(PublishedFilesState &state)
    {
        return static_cast<Rows<CatalogueLine> *>(state.lines())->all();
    }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(PublishedFilesTest)
#include "publishedfiles_test.moc"
