/*
 * Exercises how users search for institutions, ask to join them, answer invitations and leave,
 * through state objects on top of a TestBackend. Calls are dropped, held or refused, or their
 * answers lost, and the models and failure texts are then compared with rows read by SQL. init()
 * signs in Bruno on a fresh service, and tests that need somebody else sign in again midway. The
 * states work asynchronously, so their results are awaited with QTRY macros.
 */
#include "contactinvitations.h"
#include "finditem.h"
#include "institutioninvitations.h"
#include "institutionlinks.h"
#include "institutionsearch.h"
#include "membershipchanges.h"
#include "testbackend.h"

#include <QQmlComponent>
#include <QQuickItem>

class InstitutionsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("bruno.castro@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void sortsTheLinks();
    void actsOnce();
    void joinsAfterALostAnswer_data();
    void joinsAfterALostAnswer();
    void comesBackAfterLeaving();
    void onlyWhatIsPendingCanBeAnswered();
    void anInstitutionInvites();
    void findsByLetters_data();
    void findsByLetters();
    void onlyTheNewestSearchStands();
    void eachHalfFailsAlone();
    void whatComesLateIsNobodyElses();
    void isAnsweredInItsCard();

private:
    static QString institution(int number) { return QString("b0000000-0000-4000-8000-00000000000%1").arg(number); }
    // Also runs updates, whose result is ignored. The claims are emptied first, so that a
    // statement doesn't run under those of an earlier caller.
    QString value(const QByteArray &sql, const QList<QJsonValue> &values = {})
    {
        m_service->database().setClaims({});
        return m_service->database().value(sql, values).toVariant().toString();
    }

    // The cast is unchecked, so Record must be the type the model was made with. The list belongs
    // to the model, and a record needed after the rows change has to be copied.
    template <class Record> static const QList<Record> &all(QAbstractItemModel *model)
    {
        return static_cast<Rows<Record> *>(model)->all();
    }
    static QStringList names(QAbstractItemModel *institutions)
    {
        QStringList names;
        for (const InstitutionEntry &one : all<InstitutionEntry>(institutions))
            names.append(one.name);
        return names;
    }

    std::unique_ptr<TestBackend> m_service;
};

void InstitutionsTest::sortsTheLinks()
{
    // He belongs to one that gave him a course as well, and teaches courses in two others.
    value(
        "update courses set organization_id = ?, assigned_instructor_id = 'a0000000-0000-4000-8000-000000000013' where id like '%9'",
        {institution(4)});
    // This course keeps its organization and merely gets him as its instructor, unlike the one
    // above, which moves to institution 4 as well.
    value("update courses set assigned_instructor_id = 'a0000000-0000-4000-8000-000000000013' where id like '%11'");
    InstitutionLinksState links;
    QTRY_VERIFY(links.reading().loaded);
    QCOMPARE(names(links.institutions()), (QStringList{"Escuela Costanera", "Centro Aconcagua", "Instituto Lapacho"}));
    QCOMPARE(all<InstitutionEntry>(links.institutions())[1].courses, 2);
    QCOMPARE(links.memberOf(), QStringList{institution(4)});
    QCOMPARE(links.waitingFor(), (QStringList{institution(2), institution(1)}));
    QCOMPARE(links.past()->rowCount(), 3);
}

void InstitutionsTest::actsOnce()
{
    InstitutionLinksState links;
    QTRY_VERIFY(links.reading().loaded);
    const MembershipRequest sent = all<MembershipRequest>(links.sent()).first();
    links.cancel(sent.id);
    QTRY_COMPARE(links.sent()->rowCount(), 0);

    const QJsonObject lost{{"call", "rest/organization_membership_requests"}, {"method", "POST"}, {"times", 1}, {"lose", true}};
    m_service->disturb(lost);
    // The second call comes while the first is busy and has to be ignored. The empty message of
    // the single row shows which one was sent, and that its two spaces were trimmed.
    links.request(institution(1), "  ");
    links.request(institution(1), "Otra vez");
    QTRY_COMPARE(links.sent()->rowCount(), 1);
    QVERIFY(all<MembershipRequest>(links.sent()).first().message.isEmpty());
    // The row can show before the action is over. Without this wait the next request might be
    // ignored as overlapping, and its refusal would not appear.
    QTRY_VERIFY(!links.acting().busy);
    links.request(institution(1), "Desde otra ventana");
    QTRY_COMPARE(links.acting().failure(), "Ya hay una solicitud o una invitación pendiente.");
    QCOMPARE(
        value(
            "select count(*) from organization_membership_requests where status = 'pending' and user_id like '%013' and organization_id = ?",
            {institution(1)}),
        "1");
}

// With drop nothing was done, so the first try fails and a second is needed. With lose the
// membership exists already, and a single try must end without a failure.
void InstitutionsTest::joinsAfterALostAnswer_data()
{
    QTest::addColumn<QString>("fault");
    QTest::addColumn<int>("tries");
    QTest::newRow("it never arrived") << "drop" << 2;
    QTest::newRow("it was done") << "lose" << 1;
}

void InstitutionsTest::joinsAfterALostAnswer()
{
    QFETCH(QString, fault);
    QFETCH(int, tries);
    InstitutionLinksState links;
    QTRY_VERIFY(links.reading().loaded);
    const MembershipRequest invitation = all<MembershipRequest>(links.invitations()).first();
    m_service->disturb({{"call", "rest/organization_members"}, {"method", "POST"}, {"times", 1}, {fault, true}});
    // With two tries, left is 2 and then 1: the first has to report a failure and keep the
    // invitation, the last has to report none.
    for (int left = tries; left > 0; --left) {
        QCOMPARE(links.invitations()->rowCount(), 1);
        links.accept(invitation);
        QTRY_VERIFY(!links.acting().busy);
        QCOMPARE(links.acting().failure().isEmpty(), left == 1);
    }
    QTRY_COMPARE(links.invitations()->rowCount(), 0);
    QCOMPARE(links.memberOf(), (QStringList{institution(4), institution(2)}));
}

void InstitutionsTest::comesBackAfterLeaving()
{
    InstitutionLinksState links;
    QTRY_VERIFY(links.reading().loaded);
    links.accept(all<MembershipRequest>(links.invitations()).first());
    QTRY_COMPARE(links.memberOf(), (QStringList{institution(4), institution(2)}));
    QTRY_VERIFY(!links.acting().busy);
    // The fault is for PATCH, since leaving changes the membership row instead of deleting it.
    // Coming back has to revive that same row.
    m_service->disturb({{"call", "rest/organization_members"}, {"method", "PATCH"}, {"times", 1}, {"lose", true}});
    links.leave(all<InstitutionEntry>(links.institutions())[1]);
    QTRY_COMPARE(links.memberOf(), QStringList{institution(4)});
    QCOMPARE(links.acting().failure(), "");

    signIn("renata.vidal@demo.test");
    const QString bruno = "a0000000-0000-4000-8000-000000000013";
    const MembershipRequest again = wait(inviteUserToInstitution(bruno, institution(2), "¿Volvés?"));
    QCOMPARE(again.userName, "Bruno Castro");
    signIn("bruno.castro@demo.test");
    value("update organization_members set is_role_active = false where user_id = ? and organization_id = ?",
        {bruno, institution(2)});
    wait(approveMembershipRequest(again.id));
    // A row gives the sum of its two flags, and group_concat joins rows with commas. So 2 means
    // one membership with both flags set again, while a duplicate row would add a comma and
    // another number.
    QCOMPARE(
        value(
            "select group_concat(is_active + is_role_active) from organization_members where user_id = ? and organization_id = ?",
            {bruno, institution(2)}),
        "2");
}

void InstitutionsTest::onlyWhatIsPendingCanBeAnswered()
{
    InstitutionLinksState links;
    QTRY_VERIFY(links.reading().loaded);
    const MembershipRequest invitation = all<MembershipRequest>(links.invitations()).first();
    // The invitation is withdrawn behind the page's back, which still lists it. The rejection must
    // fail without storing its reason, or the SQL below would give cancelledNo puedo.
    value("update organization_membership_requests set status = 'cancelled' where id = ?", {invitation.id});
    links.reject(invitation.id, "No puedo");
    QTRY_COMPARE(links.acting().failure(), "La solicitud ya había sido retirada.");
    QTRY_COMPARE(links.invitations()->rowCount(), 0);
    QVERIFY_THROWS_EXCEPTION(Refusal, wait(cancelMembershipRequest(invitation.id)));
    QVERIFY_THROWS_EXCEPTION(Refusal, wait(approveMembershipRequest(invitation.id)));
    QCOMPARE(value("select status || ifnull(rejection_reason, '') from organization_membership_requests where id = ?",
                 {invitation.id}),
        "cancelled");
    QCOMPARE(
        value("select count(*) from organization_members where user_id = ? and is_active", {backend().currentUserId()}), "1");
}

void InstitutionsTest::anInstitutionInvites()
{
    // An instructor's request is answered by the institution.
    signIn("administracion@demo.test");
    const QString request =
        value("select id from organization_membership_requests where status = 'pending' and initiated_by = 'instructor'");
    wait(approveMembershipRequest(request));
    signIn("bruno.castro@demo.test");
    InstitutionLinksState links;
    QTRY_COMPARE(links.memberOf(), (QStringList{institution(4), institution(1)}));
}

void InstitutionsTest::findsByLetters_data()
{
    QTest::addColumn<QString>("text");
    QTest::addColumn<int>("found");
    QTest::addColumn<bool>("more");
    QTest::newRow("too short") << " a " << 0 << false;
    QTest::newRow("any case") << "ACONC" << 1 << false;
    QTest::newRow("the operator") << "tavello" << 0 << false;
    QTest::newRow("all that fit") << "Sede 1" << 20 << false;
    QTest::newRow("one more") << "Sede" << 20 << true;
    // As LIKE wildcards, 0% would also match the Sede names with a 0, and a_ would match the first
    // a of Lapacho with the letter after it. The expected counts need them to be plain characters.
    QTest::newRow("%") << "0%" << 1 << false;
    QTest::newRow("_") << "a_" << 0 << false;
    QTest::newRow("backslash") << "\\e" << 0 << false;
}

void InstitutionsTest::findsByLetters()
{
    QFETCH(QString, text);
    // Makes Sede 100 to Sede 119 and Sede 200. So "Sede 1" matches 20, which all fit, while "Sede"
    // matches 21, of which 20 are shown and more is set.
    value("insert into organizations (name, plan_code) select 'Sede ' || (100 + value), 'MW1' from json_each(json_array("
          "0,1,2,3,4,5,6,7,8,9,10,11,12,13,14,15,16,17,18,19,100))");
    value("insert into organizations (name, plan_code) values ('100% Oficios', 'MW1')");
    InstitutionSearchState search;
    search.search(text);
    QTRY_VERIFY(!search.reading().busy);
    QCOMPARE(search.reading().failure(), "");
    QTEST(search.found()->rowCount(), "found");
    QTEST(search.property("more").toBool(), "more");
}

void InstitutionsTest::onlyTheNewestSearchStands()
{
    InstitutionSearchState search;
    m_service->disturb({{"call", "rest/organizations"}, {"hold", true}});
    search.search("aconcagua");
    // The first search must be held before the second is sent, or the second might be the one to
    // wait. calmDown() then lets the first go on, and its result must not replace the newer one.
    m_service->waitUntilDisturbed();
    search.search("lapacho");
    QTRY_COMPARE(names(search.found()), QStringList{"Instituto Lapacho"});
    m_service->calmDown();
    QCOMPARE(names(search.found()), QStringList{"Instituto Lapacho"});

    m_service->disturb({{"call", "rest/organizations"}, {"drop", true}, {"times", 9}});
    search.search("costanera");
    QTRY_VERIFY(!search.reading().failure().isEmpty());
    m_service->calmDown();
    // again() takes no text, so the state has to remember the failed search for costanera. The
    // single letter after it empties the rows at once, without a wait.
    search.again();
    QTRY_COMPARE(names(search.found()), QStringList{"Escuela Costanera"});
    search.search("c");
    QVERIFY(names(search.found()).isEmpty());
}

void InstitutionsTest::eachHalfFailsAlone()
{
    signIn("invitada@demo.test");
    // The same user has an invitation of both kinds, read by two separate states. Just the contact
    // invitations are refused, so the other half must load, and reload() repeats the failed one.
    m_service->disturb({{"call", "rpc/my_contact_invitations"}, {"fail", QJsonObject{{"status", 500}}}});
    StudentInvitationsPanelState asStudent;
    InstitutionInvitationsState asStaff;
    QTRY_COMPARE(asStaff.invitations()->rowCount(), 1);
    QTRY_VERIFY(!asStudent.reading().failure().isEmpty());
    QVERIFY(!asStudent.reading().loaded);
    asStudent.reload();
    QTRY_COMPARE(asStudent.invitations()->rowCount(), 1);

    m_service->disturb({{"call", "rest/organization_membership_requests"}, {"fail", QJsonObject{{"status", 500}}}});
    const QString id = all<MembershipRequest>(asStaff.invitations()).first().id;
    asStaff.decline(id);
    QTRY_VERIFY(!asStaff.answering().failure().isEmpty());
    QCOMPARE(asStaff.invitations()->rowCount(), 1);
    asStaff.decline(id);
    QTRY_COMPARE(asStaff.invitations()->rowCount(), 0);
    m_service->disturb({{"call", "rpc/accept_contact_invitation"}, {"lose", true}});
    // Watching starts after the decline above, so the signal counted belongs to the acceptance. It
    // has to come although the answer to that call is lost.
    QSignalSpy joined(&shared<MembershipChanges>(), &MembershipChanges::changed);
    asStudent.answer(all<ContactInvitation>(asStudent.invitations()).first(), true);
    QTRY_COMPARE(joined.size(), 1);
    QTRY_COMPARE(asStudent.invitations()->rowCount(), 0);
}

void InstitutionsTest::whatComesLateIsNobodyElses()
{
    InstitutionLinksState links;
    QTRY_VERIFY(links.reading().loaded);
    const MembershipRequest invitation = all<MembershipRequest>(links.invitations()).first();
    m_service->disturb({{"call", "rest/organization_membership_requests"}, {"hold", true}});
    // The acceptance is held at its call for the request when Renata signs in. Once released it
    // must not go on under her session: the request stays pending and Bruno keeps his one
    // membership.
    links.accept(invitation);
    m_service->waitUntilDisturbed();
    signIn("renata.vidal@demo.test");
    m_service->calmDown();
    QCOMPARE(value("select status from organization_membership_requests where id = ?", {invitation.id}), "pending");
    QCOMPARE(value("select count(*) from organization_members where user_id like '%013'"), "1");
    QCOMPARE(links.memberOf(), QStringList{institution(4)});
}

void InstitutionsTest::isAnsweredInItsCard()
{
    signIn("invitada@demo.test");
    QQmlEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    QQmlComponent component(&engine);
    component.setData("import Tavello.Account\nInstitutionInvitationsScreen { width: 800; height: 600 }", QUrl());
    const std::unique_ptr<QObject> screen(component.create());
    QVERIFY2(screen, qPrintable(component.errorString()));
    // Looked up anew at each use, because the card answered first may be gone. An item without a
    // waiting property doesn't match, since an invalid QVariant isn't equal to false.
    const auto button = [&screen] {
        return findItem(qobject_cast<QQuickItem *>(screen.get()), [](const auto *item) {
            return item->property("text") == "Rechazar" && item->isEnabled() && item->property("waiting") == false;
        });
    };
    const auto left = [this] {
        return value(
            "select (select count(*) from contacts where email like 'invitada%' and status = 'invitado')"
            " + (select count(*) from organization_membership_requests where user_id like '%014' and status = 'pending')")
            .toInt();
    };
    // left() adds up contact invitations and membership requests, two at the start, so it falls to
    // 1 and then to 0 whichever card is answered first.
    for (const int next : {1, 0}) {
        QTRY_VERIFY(button());
        QMetaObject::invokeMethod(button(), "clicked");
        QTRY_COMPARE(left(), next);
    }
}

QTEST_MAIN(InstitutionsTest)
#include "institutions_test.moc"
