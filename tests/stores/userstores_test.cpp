/*
 * Fills the stores of a signed-in instructor from a test server, then checks that they empty,
 * recover, save and choose as a whole. init() signs in, sets the role and starts the user's own
 * stores before the teaching ones. The list of probes below pairs a label with a condition that is
 * true while a store has something of the user; the tests for emptying and for recovery go through
 * it, so a store without a probe there is covered by neither.
 */
#include "begunwork.h"
#include "coursecards.h"
#include "coursedraftsstore.h"
#include "coursesstore.h"
#include "currentprofilestore.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "instructorstoragestore.h"
#include "notificationsstore.h"
#include "pendinginvitationscounter.h"
#include "platformplancatalogue.h"
#include "preferences.h"
#include "rolecontext.h"
#include "testbackend.h"
#include "userstores.h"
#include "videolibrary.h"
#include "viewinginstitutionstore.h"

/// What tells that a store has something of the user.
static const QList<std::pair<const char *, std::function<bool()>>> holds = {
    {"profile", [] { return !shared<CurrentProfileStore>().profile().fullName.isEmpty(); }},
    {"role", [] { return shared<RoleContext>().activeRole() != Roles::Guest; }},
    {"institutions", [] { return !shared<InstitutionContextStore>().all().isEmpty(); }},
    {"current institution", [] { return !shared<InstitutionContextStore>().current().id.isEmpty(); }},
    {"plan", [] { return shared<InstitutionContextStore>().planAccess() != InstitutionContextStore::UnknownPlan; }},
    {"viewed institutions", [] { return !shared<ViewingInstitutionStore>().all().isEmpty(); }},
    {"usage", [] { return !shared<InstitutionUsageStore>().usage().used.isEmpty(); }},
    {"plans", [] { return shared<PlatformPlanCatalogue>().loaded(); }},
    {"storage", [] { return shared<InstructorStorageStore>().loaded(); }},
    {"notifications", [] { return shared<NotificationsStore>().unreadCount() > 0; }},
    {"invitations", [] { return shared<PendingInvitationsCounter>().count() > 0; }},
    {"courses", [] { return !shared<CoursesStore>().all().isEmpty(); }},
    {"drafts",
        [] {
            // Drafts awaiting review are counted per institution, so the probe asks for two of
            // them.
            const auto waiting = [](const char *id) { return shared<CourseDraftsStore>().pendingReviewCount(id); };
            // The zero for the second shows that drafts aren't credited to the wrong institution.
            // After a stop the first count must drop to 0, which turns the whole condition false.
            return waiting("b0000000-0000-4000-8000-000000000001") > 0 && waiting("b0000000-0000-4000-8000-000000000002") == 0;
        }},
    {"videos", [] { return !shared<VideoLibraryStore>().all().isEmpty(); }},
};

class UserStoresTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("instructor@demo.test");
        shared<RoleContext>().setAvailableRoles({Roles::Instructor});
        startOwnStores(backend().currentUserId());
        startTeachingStores(backend().currentUserId());
    }

    void cleanup() { m_server.reset(); }

    void asksBeforeWhatWasWrittenIsLostToAFullDisk()
    {
        const QString file = dataFolder().filePath("preferences.json");
        // Called before the file is replaced, so that the obstacle gets in the way of writing and
        // not of the first use.
        preferences();
        QFile::remove(file);
        QVERIFY(QDir().mkpath(file)); // nothing can be written there
        shared<BegunWork>().keep("forum", {{"text", "Una consulta"}});
        // Writing that fails still has to let this finish; what couldn't be kept is then reported
        // instead of being dropped.
        wait(finishWritingUserStores());
        QCOMPARE(unkeptOfUserStores().size(), 1);
        QVERIFY(QDir().rmdir(file));
        // Nothing is handed over a second time, so the text must have stayed in memory to be
        // written now that the path is free.
        wait(finishWritingUserStores());
        QVERIFY(unkeptOfUserStores().isEmpty() && QFile::exists(file));
    }

    void emptiesEverythingThatTheUserHad()
    {
        // Every store has to hold something first, otherwise finding it empty afterwards would
        // prove nothing. The label names the culprit when a probe fails.
        for (const auto &[what, isHeld] : holds)
            QVERIFY2(waitUntil(isHeld), what);

        stopUserStores();
        // Lets requests that were under way at the stop come to their end, so that a late answer
        // which fills a store again is caught below.
        m_server->settle();
        for (const auto &[what, isHeld] : holds)
            QVERIFY2(!isHeld(), what);
    }

    void readsAgainWhatFailed()
    {
        // init() has already started the stores on a working server; they must be emptied, or the
        // probes would pass on the old contents.
        stopUserStores();
        // The first 30 calls of whatever kind fail. Nothing below asks for a reload, so the stores
        // themselves have to try again.
        m_server->disturb({{"call", "*"}, {"times", 30}, {"fail", QJsonObject{{"status", 500}}}});
        // Stopping took the role away too, so it is set again before the stores start, in the same
        // order as in init().
        shared<RoleContext>().setAvailableRoles({Roles::Instructor});
        startOwnStores(backend().currentUserId());
        startTeachingStores(backend().currentUserId());
        // Allows ten seconds for each, because the repeated attempts take time.
        for (const auto &[what, isHeld] : holds)
            QVERIFY2(waitUntil(isHeld, 10'000), what);
    }

    void countsTheInvitationsThatCanBeRead()
    {
        signIn("estudiante@demo.test");
        // These requests stay unreadable for the whole test. The count of 1 has to come from the
        // rest, without waiting for them or falling to 0.
        m_server->disturb({{"call", "rest/organization_membership_requests"}, {"times", 100}, {"drop", true}});
        PendingInvitationsCounter &counter = shared<PendingInvitationsCounter>();
        counter.start(backend().currentUserId());
        QTRY_COMPARE(counter.count(), 1);
    }

    void leavesNoCourseWithoutItsNameUnseen()
    {
        m_server->disturb({{"call", "rpc/course_cards"}, {"fail", QJsonObject{{"status", 500}}}});
        // The row has no course data of its own, so the name depends on the failing call. The
        // error must reach the caller instead of a card without a name.
        QCOMPARE(failureOf(withCourseCards({QJsonObject{{"course_id", "c1"}, {"courses", QJsonValue()}}})).status, 500);
    }

    void worksInTheInstitutionThatWasChosen()
    {
        const QString userId = backend().currentUserId();
        const QString lapacho = "b0000000-0000-4000-8000-000000000001";
        const QString aconcagua = "b0000000-0000-4000-8000-000000000002";
        InstitutionContextStore &context = shared<InstitutionContextStore>();
        wait(context.start(userId));
        QCOMPARE(context.current().id, lapacho);

        // Whoever becomes staff of an institution works there from then on, and the administrator's comes first.
        const auto setRole = [&](const QString &institution, const QString &role) {
            m_server->database().run("insert into organization_members (organization_id, user_id, role) values (?, ?, ?)",
                {institution, userId, role});
        };
        setRole(aconcagua, "coordinator");
        wait(context.refresh());
        QCOMPARE(context.current().id, aconcagua);
        // A refresh keeps the institution in use while the user still belongs to its staff, even
        // if a higher role turns up elsewhere. Only the fresh start below chooses anew, and then
        // the administrator's wins.
        setRole(lapacho, "org_admin");
        wait(context.refresh());
        QCOMPARE(context.current().id, aconcagua);
        stopUserStores();
        wait(context.start(userId));
        QCOMPARE(context.current().id, lapacho);

        m_server->database().run(
            "update organization_members set is_active = false where organization_id = ? and user_id = ?", {lapacho, userId});
        // The membership in the current institution is no longer active, so this time a refresh
        // does have to move, to the one that remains.
        wait(context.refresh());
        QCOMPARE(context.current().id, aconcagua);

        m_server->database().run("update organizations set name = 'Instituto Ceibo' where id = ?", {aconcagua});
        // The id stays the same and only the name differs, so comparing ids alone would not reveal
        // this change.
        wait(context.check());
        QCOMPARE(context.current().name, "Instituto Ceibo");
    }

    void takesBackAViewedInstitutionThatWasNotSaved()
    {
        ViewingInstitutionStore &viewing = shared<ViewingInstitutionStore>();
        QTRY_VERIFY(!viewing.all().isEmpty());
        const QString offered = viewing.all().first().id;
        viewing.select(offered);
        // Compared without waiting: a choice shows at once, before the server has answered.
        QCOMPARE(viewing.selectedId(), offered);
        // Not among the institutions offered. It can't be saved, and the selection has to return
        // to the last one that was, not to none.
        viewing.select("d4d4d4d4-0000-4000-8000-000000000004");
        QTRY_COMPARE(viewing.selectedId(), offered);
    }

    void keepsWhatWasChosenDuringARead()
    {
        ViewingInstitutionStore &viewing = shared<ViewingInstitutionStore>();
        QTRY_VERIFY(!viewing.all().isEmpty());
        viewing.select(viewing.all().first().id);
        m_server->settle();
        m_server->disturb({{"call", "rpc/my_view_orgs"}, {"hold", true}});
        viewing.refresh();
        // Makes sure that the reading was asked for while the first institution was still
        // selected.
        m_server->waitUntilDisturbed();
        viewing.select({});
        // The empty choice gets saved while the older answer is still held. That answer is then
        // let go last, and must not bring the earlier selection back.
        m_server->settle();
        m_server->calmDown();
        QCOMPARE(viewing.selectedId(), QString());
    }

private:
    std::optional<TestBackend> m_server;
};

QTEST_GUILESS_MAIN(UserStoresTest)
#include "userstores_test.moc"
