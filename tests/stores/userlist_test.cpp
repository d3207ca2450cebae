/*
 * Runs the stores that hold a user's lists against a server created anew for each test. Rows are
 * written straight into its database with SQL, and the stores have to find out by themselves, by a
 * reload or by being started. Since that happens asynchronously, most checks use the QTRY macros,
 * which keep the event loop turning until the condition holds or time runs out. Ana is signed in
 * before each test; Beto supplies the rows that she must not see, or takes over from her.
 */
#include "anaandbeto.h"
#include "courseagreementsstore.h"
#include "coursesstore.h"
#include "institutioncontextstore.h"
#include "notificationsstore.h"
#include "userstores.h"
#include "videolibrary.h"

class UserListTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // The server comes first, because signing in needs one to talk to. Emplacing also destroys
        // a server that is still there.
        m_server.emplace();
        signIn("ana@example.com");
    }

    void cleanup() { m_server.reset(); }

    void followsWhatChangesElsewhere()
    {
        addFolder(ana, "Primera", "2027-01-01");
        // Names no effect, so it only counts: two readings would use it up. It is still waiting
        // further down because the new folder arrived without the list being read again.
        m_server->disturb({{"call", "rest/video_folders"}, {"times", 2}});
        VideoFoldersStore &folders = startedFolders();
        QCOMPARE(names(folders), QStringList{"Primera"});

        // Its date is a year before the other's, so it has to be sorted in at the front and not
        // appended on arrival. The folder of Beto's written next must stay out.
        addFolder(ana, "Anterior", "2026-01-01");
        addFolder(beto, "Ajena", "2026-01-01");
        QTRY_COMPARE(names(folders), (QStringList{"Anterior", "Primera"}));
        QVERIFY(m_server->control().isWaiting()); // for a second reading
        // Changes the name and the sorting date at once: 2028 comes after 2027, so the row moves
        // from first to last.
        run("update video_folders set name = 'Nueva', created_at = timestamp('2028-01-01') where name = 'Anterior'");
        QTRY_COMPARE(names(folders), (QStringList{"Primera", "Nueva"}));
        run("delete from video_folders where name = 'Primera'");
        QTRY_COMPARE(names(folders), QStringList{"Nueva"});
    }

    void readsWhatItMissedWithoutAConnection()
    {
        VideoFoldersStore &folders = startedFolders();
        // The connection goes before the row is written, so the folder can't be counted on to
        // arrive as a live change and has to be read.
        m_server->disturb({{"close_sockets", true}});
        addFolder(ana, "Perdida", "2027-01-01");
        QTRY_COMPARE(names(folders), QStringList{"Perdida"});
    }

    void readsMoreThanOnePage()
    {
        // Makes the numbers 1 to 2001 and one folder for each. With pages of 1000 that takes
        // three: 1000, 1000 and a last one with a single row.
        run("with recursive n(i) as (select 1 union all select i + 1 from n where i < 2001)"
            " insert into video_folders (instructor_id, name) select ?, i from n",
            {ana});
        QCOMPARE(startedFolders().all().size(), 2001);
        // A plain query stops at 1000 rows, which is what the store has to get past.
        QCOMPARE(wait(backend().from("video_folders").rows()).size(), 1000);
    }

    void showsNothingToTheNextUser()
    {
        addFolder(ana, "De Ana", "2027-01-01");
        addFolder(beto, "De Beto", "2027-01-01");
        VideoFoldersStore &folders = startedFolders();
        QStringList seen;
        // Records what is shown at each change. Comparing only the final list would miss Ana's
        // folder appearing for a moment.
        connect(&folders, &UserStore::changed, this, [&] { seen += names(folders); });

        // Ana's answer is still on its way when Beto starts.
        m_server->disturb({{"call", "rest/video_folders"}, {"hold", true}});
        folders.reload();
        // Without this wait Beto could take over before Ana's request reached the server, and
        // there would be no late answer to test.
        m_server->waitUntilDisturbed();
        signIn("beto@example.com");
        // Ana's own list may rightly have been shown until now; only what follows Beto's start
        // counts.
        seen.clear();
        folders.start(beto);
        QTRY_COMPARE(names(folders), QStringList{"De Beto"});
        m_server->calmDown();
        QVERIFY(!seen.contains("De Ana"));

        // Beto's is when nobody follows.
        m_server->disturb({{"call", "rest/video_folders"}, {"hold", true}});
        folders.reload();
        m_server->waitUntilDisturbed();
        // Stops while the answer is held, so that when it is let go it finds no user: it must
        // neither fill the list nor make the store ready.
        stopUserStores();
        m_server->calmDown();
        QCOMPARE(names(folders), QStringList());
        QVERIFY(!folders.ready());
    }

    void tellsAFailureFromAnEmptyList()
    {
        addFolder(ana, "Primera", "2027-01-01");
        m_server->disturb({{"call", "rest/video_folders"}, {"times", 100}, {"fail", QJsonObject{{"status", 500}}}});
        // startedFolders() waits for ready(), so a failed reading has to make the store ready as
        // well. The list is empty either way, and failure() is what tells the two cases apart.
        VideoFoldersStore &folders = startedFolders();
        QVERIFY(!folders.failure().isEmpty());

        // Drops what remains of the 100 failures, so that the next reading can succeed.
        wait(shared<HttpClient>().send("DELETE", QNetworkRequest(m_server->url() + "/control")));
        folders.reload();
        QTRY_COMPARE(names(folders), QStringList{"Primera"});
        QCOMPARE(folders.failure(), QString());

        m_server->disturb({{"call", "rest/video_folders"}, {"times", 100}, {"fail", QJsonObject{{"status", 500}}}});
        folders.reload();
        QTRY_VERIFY(!folders.failure().isEmpty());
        // A failure after a good reading leaves the rows that were there, now shown together with
        // the failure.
        QCOMPARE(names(folders), QStringList{"Primera"});
    }

    void keepsAKeyWhileItsOperationRuns()
    {
        VideoFoldersStore &folders = startedFolders();
        {
            // The key is taken for as long as this object lives; the inner block exists to end its
            // life before the last check.
            const InFlight first = folders.begin("rename:1");
            QVERIFY(first);
            QVERIFY(!folders.begin("rename:1"));
            // The refused second attempt has already been destroyed here, and that must not have
            // released the key of the first.
            QVERIFY(folders.isInFlight("rename:1"));
        }
        QVERIFY(!folders.isInFlight("rename:1"));
    }

    void holdsTheCoursesThatConcernTheUser()
    {
        const QString institution = "c3c3c3c3-0000-4000-8000-000000000003";
        // Three courses concern Ana for one reason each: she created it, it belongs to her
        // institution, or she is its assigned instructor. The fourth has none of these and must be
        // missing.
        run("insert into organizations (id, name) values (?, 'Instituto')", {institution});
        run("insert into organization_members (organization_id, user_id, role) values (?, ?, 'coordinator')", {institution, ana});
        run("insert into courses (name, created_by) values ('Propio', ?)", {ana});
        run("insert into courses (name, created_by, organization_id) values ('Del instituto', ?, ?)", {beto, institution});
        run("insert into courses (name, created_by, assigned_instructor_id) values ('A cargo', ?, ?)", {beto, ana});
        run("insert into courses (name, created_by) values ('Ajeno', ?)", {beto});

        CoursesStore &courses = shared<CoursesStore>();
        courses.start(ana);
        QTRY_VERIFY(courses.ready());
        QStringList shown = names(courses);
        // Sorted because this test is about which courses are held, not about their order.
        shown.sort();
        QCOMPARE(shown, (QStringList{"A cargo", "Del instituto", "Propio"}));
        for (const Course &course : courses.all())
            QCOMPARE(course.institutionName, course.name == "Del instituto" ? "Instituto" : "");
    }

    void followsTheUserIntoAnotherInstitution()
    {
        const QString institution = "c3c3c3c3-0000-4000-8000-000000000003", course = "c4c4c4c4-0000-4000-8000-000000000004";
        run("insert into organizations (id, name) values (?, 'Instituto')", {institution});
        run("insert into courses (id, name, created_by, origin) values (?, 'Ofrecido', ?, 'personal_draft')", {course, beto});
        run("insert into course_agreements (course_id, organization_id, instructor_id, agreement_type) values (?, ?, ?, 'loan')",
            {course, institution, beto});
        startTeachingStores(ana);
        CourseAgreementsStore &offers = shared<CourseAgreementsStore>();
        // An empty list proves something only once both stores have finished reading.
        QTRY_VERIFY(offers.ready() && shared<CoursesStore>().ready());
        QVERIFY(offers.all().isEmpty());

        run("insert into organization_members (organization_id, user_id, role) values (?, ?, 'coordinator')", {institution, ana});
        // Only the institutions are refreshed. The offers store isn't started again, so it has to
        // follow the new membership by itself.
        wait(shared<InstitutionContextStore>().refresh());
        QTRY_COMPARE(offers.all().size(), 1);
    }

    void keepsTheNewestNotifications()
    {
        // Notification i is i days old and titled i, so "1" is the newest. Only 1 and 2 are
        // unread, since read_at is filled in for i above 2. With 51 rows and room for 50, "51" is
        // the one left out.
        run("with recursive n(i) as (select 1 union all select i + 1 from n where i < 51)"
            " insert into notifications (user_id, type, title, created_at, read_at)"
            " select ?, 'info', i, now('-' || i || ' days'), iif(i > 2, now(), null) from n",
            {ana});
        NotificationsStore &notifications = shared<NotificationsStore>();
        notifications.start(ana);
        QTRY_VERIFY(notifications.ready());
        QCOMPARE(notifications.all().size(), 50);
        QVERIFY(notifications.hasMore());
        QCOMPARE(notifications.unreadCount(), 2);

        run("delete from notifications where title = '1'");
        // The deletion frees a place, which the store fills with the oldest row. Nothing remains
        // beyond it, and of the two unread ones "2" is left.
        QTRY_COMPARE(notifications.all().last().title, "51");
        QVERIFY(!notifications.hasMore());
        QCOMPARE(notifications.unreadCount(), 1);
    }

private:
    void run(const QByteArray &sql, const QList<QJsonValue> &values = {}) { m_server->database().run(sql, values); }

    void addFolder(const QString &instructor, const QString &name, const QString &date)
    {
        run("insert into video_folders (instructor_id, name, created_at) values (?, ?, timestamp(?))", {instructor, name, date});
    }

    VideoFoldersStore &startedFolders()
    {
        VideoFoldersStore &folders = shared<VideoFoldersStore>();
        folders.start(ana);
        // On failure QTRY_VERIFY leaves with a plain return, which a function returning a
        // reference can't contain, hence the lambda. A failure therefore ends only the lambda, and
        // the caller goes on with a store that isn't ready.
        [&] { QTRY_VERIFY(folders.ready()); }();
        return folders;
    }

    template <class Record> static QStringList names(const UserList<Record> &list)
    {
        QStringList names;
        for (const Record &record : list.all())
            names.append(record.name);
        return names;
    }

    std::optional<BackendOfAnaAndBeto> m_server;
};

QTEST_GUILESS_MAIN(UserListTest)
#include "userlist_test.moc"
