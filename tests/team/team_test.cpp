/*
 * Tests how an institution's team is managed: who may get a password or be unlinked, how accounts,
 * invitations and membership requests end, and what buyers are asked for. Each test starts as the
 * administrator on a fresh backend; begin() switches the person and starts their stores, and
 * states created afterwards work for the institution chosen there. Answers arrive later, so the
 * tests wait for loading before they take rows or change the database behind a state's back.
 * Requests are dropped, held or lost on purpose, to check that a state tells what was really
 * stored.
 */
#include "datarequestsettings.h"
#include "institutioncontextstore.h"
#include "newinstructor.h"
#include "plandialogs.h"
#include "staffaccounts.h"
#include "staffscreen.h"
#include "staffsearch.h"
#include "testbackend.h"
#include "userstores.h"

static const QString institution = "b0000000-0000-4000-8000-000000000001";
static const QString me = "a0000000-0000-4000-8000-000000000004"; ///< who administers it
static const QString coordinator = "a0000000-0000-4000-8000-000000000003";
static const QString instructor = "a0000000-0000-4000-8000-000000000006";

class TeamTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service.emplace();
        begin("administracion@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void offersWhatCanBeDone_data();
    void offersWhatCanBeDone();
    void saysWhyThereIsNoAccount_data();
    void saysWhyThereIsNoAccount();
    void makesAccounts();
    void staysWithinThePlan();
    void invitesWhomItKnows();
    void theFirstAnswerHolds();
    void endsMemberships();
    void asksBuyers();
    void knowsOneInstitutionOnly();

private:
    // Stops the previous person's stores before signing in, so that they don't go on under the new
    // one. It then waits for a current institution, which the states created next rely on.
    void begin(const QString &email)
    {
        stopUserStores();
        signIn(email);
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }
    // Runs a statement without anybody's claims, so not as the person signed in, and returns its
    // first value as text: a count is compared with "0", not 0. It also serves for changes, whose
    // result is ignored.
    QString value(const QByteArray &sql, const QList<QJsonValue> &values = {})
    {
        m_service->database().setClaims({});
        return m_service->database().value(sql, values).toVariant().toString();
    }
    // Returns a copy, which stays usable when the list is read again, or nothing if the person
    // isn't listed. Several tests dereference it unchecked, so they must know that the person is
    // there.
    static std::optional<StaffMember> find(StaffScreenState &team, const QString &id)
    {
        for (const StaffMember &member : static_cast<ShownRows<StaffMember> *>(team.staff())->all()) {
            if (member.id == id)
                return member;
        }
        return {};
    }
    // An empty list gives a default request instead of failing, so a test can compare ids even
    // after the last one has gone.
    static MembershipRequest firstRequest(StaffScreenState &team)
    {
        return static_cast<Rows<MembershipRequest> *>(team.requests())->all().value(0);
    }

    std::optional<TestBackend> m_service;
};

void TeamTest::offersWhatCanBeDone_data()
{
    QTest::addColumn<QString>("person");
    QTest::addColumn<QString>("alsoIs"); ///< another role
    QTest::addColumn<bool>("password");
    QTest::addColumn<bool>("unlinking");
    QTest::newRow("an instructor") << instructor << "" << true << true;
    QTest::newRow("a coordinator") << coordinator << "" << true << true;
    // Becoming an administrator takes away the password but not the unlinking, because "me" still
    // administers the institution.
    QTest::newRow("another administrator") << instructor << "org_admin" << false << true;
    // Unlinking the only administrator would leave nobody in charge; the second role doesn't
    // change that.
    QTest::newRow("the only administrator") << me << "instructor" << false << false;
}

void TeamTest::offersWhatCanBeDone()
{
    QFETCH(QString, person);
    QFETCH(QString, alsoIs);
    // Added before the screen is created, so that its first reading already includes the role.
    if (!alsoIs.isEmpty())
        value(
            "insert into organization_members (organization_id, user_id, role) values (?, ?, ?)", {institution, person, alsoIs});
    StaffScreenState team;
    QTRY_VERIFY(team.reading().loaded);
    const auto member = find(team, person);
    QVERIFY(member);
    // An empty hint means that the action is offered; otherwise it holds the reason why not.
    QTEST(member->passwordHint().isEmpty(), "password");
    QTEST(member->unlinkHint().isEmpty(), "unlinking");
}

void TeamTest::saysWhyThereIsNoAccount_data()
{
    QTest::addColumn<QString>("said");
    QTest::addColumn<QString>("text");
    // The rows go through the fallbacks: a known code or a known part of a message gets its own
    // text, an unknown code is shown in brackets, a sentence meant for people is kept as it is,
    // and raw database text gives way to the general message.
    QTest::newRow("nothing") << "" << "No se pudo crear la cuenta.";
    QTest::newRow("a code") << "user_creation_failed" << "No se pudo crear la cuenta (user_creation_failed).";
    QTest::newRow("a known code") << "rate_limited" << "Diste de alta muchas cuentas seguidas. Esperá un rato y seguí.";
    QTest::newRow("a part of it") << "Error: Invalid phone number" << "El teléfono debe tener formato válido.";
    QTest::newRow("a sentence") << "La institución está cerrada." << "La institución está cerrada.";
    QTest::newRow("of the database") << "new row violates check constraint" << "No se pudo crear la cuenta.";
}

void TeamTest::saysWhyThereIsNoAccount()
{
    QFETCH(QString, said);
    QTEST(instructorAccountErrorText(BackendError(BackendError::Kind::Function, said, {}, 400)), "text");
}

void TeamTest::makesAccounts()
{
    StaffScreenState team;
    QTRY_VERIFY(team.reading().loaded);
    const int before = team.staff()->total();
    const QString known = value("select email from profiles where id = ?", {instructor});
    // The address is compared without regard to case. Having the same role is the problem, as the
    // next line shows: as a coordinator the same person may be added.
    QVERIFY(!team.problemWith(known.toUpper(), "instructor").isEmpty());
    QCOMPARE(team.problemWith(known, "coordinator"), "");
    QVERIFY(!team.problemWith("nadia@demo", "instructor").isEmpty());
    NewInstructorState form;
    QSignalSpy created(&form, &NewInstructorState::created);
    // The first attempt doesn't arrive, so the form has to fail and then let the same data be sent
    // again.
    m_service->disturb({{"call", "functions/create-instructor-account"}, {"drop", true}});
    form.create(" nadia@demo.test ", "Nadia", "Sosa", "+5493624123456", "coordinator");
    QTRY_VERIFY(!form.creating().failure().isEmpty());
    form.create(" nadia@demo.test ", "Nadia", "Sosa", "+5493624123456", "coordinator");
    // Pressed twice while the first is still under way: there must be one signal and, below, one
    // more person in the team.
    form.create(" nadia@demo.test ", "Nadia", "Sosa", "+5493624123456", "coordinator");
    QTRY_COMPARE(created.count(), 1);
    QVERIFY(!created[0][1].toString().isEmpty());
    QVERIFY(created[0][2].toString().contains("nadia@demo.test"));
    // Nothing here tells the screen to read again; the new account has to reach its list by
    // itself.
    QTRY_COMPARE(team.staff()->total(), before + 1);

    // Whoever has an account is only asked to join.
    form.create("mariano.beltran@demo.test", "Mariano", "Beltrán", "+5493624123456", "instructor");
    QTRY_COMPARE(created.count(), 2);
    // The second argument is filled for a new account, as checked above, and stays empty for an
    // account that existed.
    QVERIFY(created[1][1].toString().isEmpty());
    QVERIFY(created[1][2].toString().contains("le enviamos una invitación"));

    // That somebody was there before says nothing about what got lost.
    m_service->disturb({{"call", "functions/create-instructor-account"}, {"drop", true}});
    // The address already belongs to the team, so finding it there could be mistaken for success.
    // The request was dropped, and the form must say so.
    form.create(known, "Otro", "Nombre", "+5493624123456", "coordinator");
    QTRY_VERIFY(!form.creating().busy);
    QVERIFY(!form.creating().failure().isEmpty());
    QCOMPARE(created.count(), 2);
}

void TeamTest::staysWithinThePlan()
{
    // Applies to every plan, so it doesn't matter which one the institution has. Its present
    // instructors already use up a limit of 1.
    value("update tvlo_plans set max_instructors = 1");
    QSignalSpy told(&shared<PlanDialogs>(), &PlanDialogs::limitReached);
    NewInstructorState form;
    QSignalSpy created(&form, &NewInstructorState::created);
    form.create("nadia@demo.test", "Nadia", "Sosa", "+5493624123456", "instructor");
    QTRY_COMPARE(told.count(), 1);
    QCOMPARE(told[0][0].toString(), "max_instructors");
    QTRY_VERIFY(!form.creating().failure().isEmpty()); // so the form stays
    QCOMPARE(created.count(), 0);

    StaffScreenState team;
    QTRY_VERIFY(team.reading().loaded);
    // Kept before accepting, since the list may be read again and its first row be another.
    const QString asking = firstRequest(team).id;
    team.accept(firstRequest(team));
    // Accepting a request meets the same limit as creating an account. The request has to stay
    // pending, so that it can still be accepted once there is room.
    QTRY_COMPARE(told.count(), 2);
    QTRY_VERIFY(!team.acting().busy);
    QCOMPARE(value("select status from organization_membership_requests where id = ?", {asking}), "pending");
}

void TeamTest::invitesWhomItKnows()
{
    StaffSearchState search;
    // Reads the result only after loading has ended; a timeout gives an empty candidate, whose id
    // is "" as well.
    const auto find = [&search](const QString &email) {
        search.setProperty("email", email);
        search.search();
        return waitUntil([&] { return search.searching().loaded; }) ? search.property("found").value<StaffCandidate>()
                                                                    : StaffCandidate();
    };
    QCOMPARE(find("nadie@demo.test").id, "");
    // Blanks around the address and capitals must not keep the person from being found.
    QCOMPARE(find(" ESTUDIANTE@demo.test ").email, "estudiante@demo.test");
    search.invite("  ");
    QTRY_VERIFY(!search.searching().loaded); // it begins anew
    // Joins who asked, the role and the message: "institution" + "instructor" + "". A message of
    // blanks therefore leaves no text. Without ifnull, a null message would turn the whole value
    // into null.
    QCOMPARE(
        value(
            "select initiated_by || role || ifnull(message, '') from organization_membership_requests r join profiles p on p.id = user_id "
            "where email = 'estudiante@demo.test' and organization_id = ? and status = 'pending'",
            {institution}),
        "institutioninstructor");
    // A failed search must not look like one that found nobody, so loaded has to stay false.
    m_service->disturb({{"call", "rpc/org_admin_find_user_by_email"}, {"fail", QJsonObject{{"status", 500}}}});
    search.setProperty("email", "nadie@demo.test");
    search.search();
    QTRY_VERIFY(!search.searching().failure().isEmpty());
    QVERIFY(!search.searching().loaded);
}

void TeamTest::theFirstAnswerHolds()
{
    StaffScreenState team;
    QTRY_VERIFY(team.reading().loaded);
    // A copy, because the request leaves the list once it is answered and its id is still needed
    // after that.
    const MembershipRequest request = firstRequest(team);
    const auto reject = [&] {
        value("update organization_membership_requests set status = 'rejected' where id = ?", {request.id});
    };
    // Counts the active memberships of the person who asked, which shows whether the approval left
    // anything behind.
    const auto works = [&] {
        return value(
            "select count(*) from organization_members m join organization_membership_requests r using (organization_id, user_id) "
            "where r.id = ? and m.is_active",
            {request.id});
    };

    // Another administrator rejects while this one's approval is on its way.
    m_service->disturb({{"call", "rest/organization_members"}, {"hold", true}});
    team.accept(request);
    // The rejection is written only when the approval's request is known to be held, so it falls
    // in the middle of the approval and not before it.
    m_service->waitUntilDisturbed();
    reject();
    m_service->calmDown();
    QTRY_VERIFY(!team.acting().busy);
    QCOMPARE(team.acting().failure(), "La solicitud ya había sido rechazada.");
    // The rejection came first, so the membership that the approval was adding must not remain
    // active.
    QCOMPARE(works(), "0");
    QTRY_VERIFY(firstRequest(team).id != request.id);

    // Rejecting what is already rejected is reported too, rather than passed off as this person's
    // own answer.
    team.reject(request.id, "Tarde");
    QTRY_COMPARE(team.acting().failure(), "La solicitud ya había sido rechazada.");
    const int before = team.requests()->rowCount();
    // Approved, though nobody hears of it.
    m_service->disturb({{"call", "rest/organization_membership_requests"}, {"method", "PATCH"}, {"lose", true}, {"times", 1}});
    team.accept(firstRequest(team));
    // The approval was stored and only its answer lost, so the request has to leave the list
    // without any failure shown.
    QTRY_COMPARE(team.requests()->rowCount(), before - 1);
    QTRY_VERIFY(!team.acting().busy);
    QCOMPARE(team.acting().failure(), "");
}

void TeamTest::endsMemberships()
{
    const auto add = [&](const char *role) {
        value("insert into organization_members (organization_id, user_id, role) values (?, ?, ?)",
            {institution, instructor, role});
    };
    // The spy is set up before the question is asked. Waiting for its signal also means that what
    // the person would leave behind has been read by then.
    const auto ask = [](StaffScreenState &team, const StaffMember &member) {
        QSignalSpy asked(&team, &StaffScreenState::unlinkAsked);
        team.askToUnlink(member);
        QTRY_COMPARE(asked.size(), 1);
    };
    add("coordinator");
    begin("coordinacion@demo.test");
    StaffScreenState team;
    QTRY_VERIFY(team.reading().loaded);
    QVERIFY(!find(team, instructor)->unlinkHint().isEmpty() && !find(team, instructor)->passwordHint().isEmpty());
    ask(team, *find(team, instructor));
    // Called although the hint forbids it, as a page that is out of date might do. The
    // instructor's role ends and the coordinator's stays, so the failure has to say that the
    // person is still in the team.
    team.unlink(*find(team, instructor)); // a coordinator can't end the work of another
    QTRY_VERIFY2(team.acting().failure().contains("sigue en el equipo"), qPrintable(team.acting().failure()));
    QTRY_COMPARE(find(team, instructor)->roles, QStringList{"coordinator"});

    begin("administracion@demo.test");
    StaffScreenState again;
    QTRY_VERIFY(again.reading().loaded);
    // Copied before the next role is added, so unlink() gets a member whose roles are out of date.
    const StaffMember member = *find(again, instructor);
    ask(again, member);
    const auto leaving = again.property("leaving").value<StaffWork>();
    QVERIFY(leaving.courses.contains("Comunicación clara en el trabajo"));

    add("org_admin"); // by another administrator: whoever leaves doesn't stay as that
    m_service->disturb({{"call", "rest/organization_members"}, {"method", "PATCH"}, {"lose", true},
        {"times", 1}}); // done, though nobody hears of it
    // Has to end the role that the copy doesn't list as well, and to notice that the change was
    // made although its answer was lost.
    again.unlink(member);
    QTRY_VERIFY(!find(again, instructor));
    QCOMPARE(value("select count(*) from organization_members where is_active and organization_id = ? and user_id = ?",
                 {institution, instructor}),
        "0");
    QTRY_VERIFY(!again.acting().busy);
    again.unlink(member); // another administrator's page still showed them
    QTRY_VERIFY(!again.acting().busy);
    // The person is gone already, which is what was asked for, so no failure is shown.
    QCOMPARE(again.acting().failure(), "");
}

void TeamTest::asksBuyers()
{
    // Only a real true counts: the text "true" and the number 1 give false, and keys that are
    // missing are filled in as false.
    QCOMPARE(parseBuyerDataRequirements({{"data_request", QJsonObject{{"city", true}, {"address", "true"}, {"province", 1}}}}),
        (QJsonObject{{"identification", false}, {"selfie", false}, {"address", false}, {"city", true}, {"province", false},
            {"postal_code", false}, {"whatsapp", false}}));

    // Lists the keys that are switched on, joined by commas; those stored as false drop out.
    const auto stored = [this] {
        return value(
            "select group_concat(key) from organization_data_requests, json_each(wanted) where organization_id = ? and value",
            {institution});
    };
    value("insert or replace into organization_data_requests (organization_id, wanted) values (?, '{\"selfie\":true}')",
        {institution});
    auto settings = std::make_unique<DataRequestSettingsState>();
    QTRY_VERIFY(settings->reading().loaded);
    // Changed after the page was read, so the page doesn't know of the province. Its own changes
    // must be added to what is stored instead of replacing it.
    value("update organization_data_requests set wanted = '{\"selfie\":true,\"province\":true}'"); // by somebody else
    settings->toggle("city", true);
    settings->toggle("address", true);
    settings->toggle("city", false);
    // Destroyed while the changes may still be on their way; they must be saved all the same. City
    // was switched on and off again, address is new, and province and selfie were there.
    settings.reset(); // the page closes
    QTRY_COMPARE(stored(), "address,province,selfie");

    settings = std::make_unique<DataRequestSettingsState>();
    QTRY_VERIFY(settings->reading().loaded);
    m_service->disturb({{"call", "rpc/org_admin_set_security_key"}, {"fail", QJsonObject{{"status", 500}}}});
    settings->toggle("whatsapp", true);
    // The switch shows the new value before the answer comes, and the failure with 500 takes it
    // back, leaving the stored value untouched.
    QVERIFY(settings->property("requirements").toJsonObject()["whatsapp"].toBool());
    QTRY_VERIFY(!settings->property("requirements").toJsonObject()["whatsapp"].toBool());
    QCOMPARE(stored(), "address,province,selfie");
}

void TeamTest::knowsOneInstitutionOnly()
{
    begin("renata.vidal@demo.test"); // she administers two
    DataRequestSettingsState settings;
    QVERIFY(settings.property("ambiguous").toBool());
    // With two institutions and none chosen, nothing may be read, since it could be the wrong
    // one's data.
    QVERIFY(!settings.reading().busy);
    StaffScreenState first;
    QTRY_VERIFY(first.reading().loaded);
    QCOMPARE(first.staff()->total(), 0);
    // Chosen explicitly. The state created after this lists that institution's one person, where
    // the one before had to stay empty.
    shared<InstitutionContextStore>().select("b0000000-0000-4000-8000-000000000004");
    StaffScreenState second;
    QTRY_COMPARE(second.staff()->total(), 1);
}

QTEST_MAIN(TeamTest)
#include "team_test.moc"
