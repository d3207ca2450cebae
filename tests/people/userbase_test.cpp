/*
 * Runs the screen that lists an institution's people, and the contact, invitation and account
 * states around it, against a TestBackend that is built anew for every test. init() signs in and
 * waits for the current institution, because a screen state works on the institution that is
 * current when it is built. The tests then act on the states, wait with the QTRY macros for
 * answers that come later, and compare the rows with the texts shown or with the database. Calls
 * are disturbed by name through disturb(), which shows what survives a broken connection.
 */
#include "adminorder.h"
#include "contacteditor.h"
#include "contactinvitation.h"
#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "snackbars.h"
#include "studentcredentials.h"
#include "testbackend.h"
#include "userbasescreen.h"
#include "userstores.h"

#include <QSignalSpy>

class UserBaseTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // The order matters: the backend has to exist before anybody signs in, and the stores are
    // started for the user who just did. The last line waits, because a screen built before the
    // institution is known would have nothing to read.
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_COMPARE(shared<InstitutionContextStore>().current().id, institute);
    }
    void cleanup() { m_service.reset(); }

    void offersWhatCanBeDone_data();
    void offersWhatCanBeDone();
    void saysWhenThereIsNoInvitation_data();
    void saysWhenThereIsNoInvitation();
    void aCopiedLinkIsNoSentInvitation();
    void findsPeopleByWhatTheyTake();
    void aContactBecomesAStudent();
    void twoAdministratorsActOnOnePerson();
    void keepsTheAddressThatAColleagueCorrected();
    void anAdministratorOfTwoInstitutions();
    void keepsWhatCouldNotBeReadAnew();

private:
    // Both ids are expected in the data the backend starts with, as no test here inserts them.
    static constexpr char institute[] = "b0000000-0000-4000-8000-000000000001";
    static constexpr char course[] = "c0000000-0000-4000-8000-000000000001";

    // The cast is unchecked, so it holds only while people() really is a ShownRows of RosterRow.
    // The result is a reference into the state's own list; copy a row before doing something that
    // may change the list.
    static const QList<RosterRow> &all(UserBaseScreenState &base)
    {
        return static_cast<ShownRows<RosterRow> *>(base.people())->all();
    }
    // Compares the address exactly, case included, and returns a copy of the first match. A
    // missing person comes back as a default row, so callers test for absence with an empty id or
    // contactId.
    static RosterRow find(UserBaseScreenState &base, const QString &email)
    {
        const auto found = std::ranges::find(all(base), email, &RosterRow::email);
        return found == all(base).end() ? RosterRow() : *found;
    }
    /// Adds a contact as the editor does.
    void add(UserBaseScreenState &base, const QString &email)
    {
        ContactEditorState editor;
        // The saved contact goes straight into the list through take(), so a row can be there
        // before the list is read from the service again.
        connect(&editor, &ContactEditorState::saved, &base, &UserBaseScreenState::take);
        // One answer to create_contact is lost, and the save must still end without a failure.
        // Every test that adds a contact therefore goes through this case too.
        m_service->disturb({{"call", "rpc/create_contact"}, {"times", 1}, {"lose", true}});
        editor.save("Nadia", "Sosa", email, "+5491155550100");
        QTRY_VERIFY(!editor.saving().busy);
        QCOMPARE(editor.saving().failure(), "");
    }

    std::unique_ptr<TestBackend> m_service;
};

void UserBaseTest::offersWhatCanBeDone_data()
{
    QTest::addColumn<RosterRow>("person");
    QTest::addColumn<QString>("actions");
    // Inviting and making an account need a contact who isn't registered; editing and deleting
    // need a contact and canManage. The buyer further down may be managed but has no contactId,
    // and so is offered nothing.
    QTest::newRow("contact") << RosterRow{.contactId = "c", .canManage = true} << "account invite edit delete";
    QTest::newRow("another's contact") << RosterRow{.contactId = "c"} << "account invite";
    QTest::newRow("student") << RosterRow{.userId = "u", .contactId = "c", .registered = true} << "";
    QTest::newRow("student whose data can be changed")
        << RosterRow{.userId = "u", .contactId = "c", .registered = true, .canManage = true} << "edit delete";
    QTest::newRow("buyer") << RosterRow{.userId = "u", .registered = true, .canManage = true} << "";
}

void UserBaseTest::offersWhatCanBeDone()
{
    QFETCH(RosterRow, person);
    // Joining the actions checks their order as well as their presence, and turns an empty list
    // into the empty text of the data rows.
    QTEST(actionsFor(person).join(' '), "actions");
}

void UserBaseTest::saysWhenThereIsNoInvitation_data()
{
    QTest::addColumn<QString>("channel");
    QTest::addColumn<ContactInviteResult>("result");
    QTest::addColumn<QString>("problem");
    QTest::newRow("sent") << "email" << ContactInviteResult{.sent = true} << "";
    // What counts as success depends on the channel. For an e-mail only the sent flag does, so a
    // link that came back without it is still a problem.
    QTest::newRow("not sent") << "email" << ContactInviteResult{.link = "https://tavello.example/x"}
                              << "No se pudo enviar el email.";
    QTest::newRow("no e-mails today")
        << "email" << ContactInviteResult{.reason = "email_quota_exceeded"}
        << "Hoy ya no se pueden mandar más emails desde la plataforma. Usá \"Copiar enlace\" o probá mañana.";
    QTest::newRow("message") << "whatsapp" << ContactInviteResult{.whatsAppUrl = "https://wa.example/1"} << "";
    // The field is filled, yet a file: address is refused: whatever is accepted here would be
    // handed to the computer to open, and that must not start a program.
    QTest::newRow("program to run") << "whatsapp" << ContactInviteResult{.whatsAppUrl = "file:///bin/sh"}
                                    << "No se pudo enviar la invitación.";
    QTest::newRow("no link") << "copy_link" << ContactInviteResult{} << "No se pudo enviar la invitación.";
}

void UserBaseTest::saysWhenThereIsNoInvitation()
{
    QFETCH(QString, channel);
    QFETCH(ContactInviteResult, result);
    QTEST(inviteProblem(channel, result), "problem");
}

void UserBaseTest::aCopiedLinkIsNoSentInvitation()
{
    // Takes some contact who has an address but no account. The address is needed because the
    // invitation goes out by e-mail first.
    const QString contact =
        m_service->database()
            .value("select id from contacts where organization_id = ? and registered_user_id is null and email is not null",
                {institute})
            .toString();
    // Used twice below, and each time it spoils a single call, so the call after it gets through
    // again.
    const QJsonObject lost{{"call", "functions/send-contact-invite"}, {"times", 1}, {"drop", true}};
    m_service->disturb(lost);
    QVERIFY_THROWS_EXCEPTION(Refusal, wait(sendContactInvite("email", contact)));
    // Copying the link after a failed e-mail has to work on its own and mustn't be taken for the
    // e-mail being repeated.
    QVERIFY(!wait(sendContactInvite("copy_link", contact)).link.isEmpty());
    m_service->disturb(lost);
    QVERIFY_THROWS_EXCEPTION(Refusal, wait(sendContactInvite("email", contact)));
    // Two failed e-mails and one copied link lie behind this contact by now. None of them may
    // count as the invitation, so this one must really be reported as sent.
    QVERIFY(wait(sendContactInvite("email", contact)).sent);
}

void UserBaseTest::findsPeopleByWhatTheyTake()
{
    UserBaseScreenState base;
    // The counts below are read without waiting, so the data has to be there first; a list of
    // products that isn't empty is the sign of it.
    QTRY_VERIFY(!base.property("products").toList().isEmpty());
    ShownList &people = *base.people();
    people.filter("product", course);
    const int takers = people.count();
    QVERIFY(takers > 0 && takers < people.total());
    // Filters add up: the product chosen above still applies, so the limit of 90 days has to leave
    // some of the takers but not all of them.
    people.filter("daysLeft", 90);
    QVERIFY(people.count() > 0 && people.count() < takers);
    // Zero is a limit like any other and doesn't switch the filter off; if it did, all the takers
    // would be back.
    people.filter("daysLeft", 0);
    QCOMPARE(people.count(), 0);
}

// Follows one address through its standings: no_account, invited, registered, active, inactive,
// active again, and at last gone from the list. Each part needs what the one before it left in the
// database, so the parts can't be reordered.
void UserBaseTest::aContactBecomesAStudent()
{
    FakeOutside computer;
    const QString email = "nadia@correo.example";
    UserBaseScreenState base;
    QTRY_VERIFY(base.reading().loaded && base.people()->isComplete());
    // Listens before the contact is added, or a signal sent during add() would be missed.
    QSignalSpy revealed(base.people(), &ShownList::revealed);
    add(base, email);
    QCOMPARE(find(base, email).standing(), "no_account"); // before the list has been read anew
    QTRY_COMPARE(revealed.size(), 1);
    QVERIFY(revealed[0][0].toInt() < base.people()->count() - 1); // among the others, not at the end

    // The second call comes while the first is still under way, as from a double click. One
    // recorded action at the end shows that the person was invited once.
    base.invite(find(base, email), "email");
    base.invite(find(base, email), "email");
    QTRY_COMPARE(find(base, email).standing(), "invited");
    QCOMPARE(m_service->database().value("select count(*) from recorded_actions where action = 'contact_invited'").toInt(), 1);
    base.invite(find(base, email), "copy_link");
    QTRY_VERIFY(computer.copied.startsWith("https://"));
    // Clears the messages told so far, so that the one read after the next block can only come
    // from the invitation sent there.
    while (snackBars().showing())
        snackBars().close();
    {
        // This screen is destroyed right after it has asked for the invitation. The failure comes
        // later and must still be told, which is why it is looked for in the snack bars and not in
        // the state.
        UserBaseScreenState left;
        m_service->disturb({{"call", "functions/send-contact-invite"}, {"drop", true}});
        left.invite(find(base, email), "email");
    }
    QTRY_VERIFY(snackBars().current().text.startsWith("Se cortó la conexión"));

    StudentCredentialsState credentials;
    credentials.setProperty("email", email);
    QSignalSpy made(&credentials, &StudentCredentialsState::created);
    // An account whose password never arrives isn't told as one that was there before.
    m_service->disturb({{"call", "functions/create-student-account"}, {"lose", true}});
    // Another address is used here, so that the first one is still without an account when its
    // turn comes below.
    credentials.setProperty("email", "otra@correo.example");
    credentials.create("Olga", "Sosa", "+5491155550101", "", {"DNI", ""});
    QTRY_COMPARE(made.size(), 1);
    // The answer with the password was lost, so the text has to point to the way of setting a new
    // one. takeFirst() also empties the spy, and the next account is counted from zero again.
    QVERIFY(made.takeFirst()[0].value<StudentAccountResult>().text().contains("¿Olvidaste tu contraseña?"));
    QTRY_VERIFY(!credentials.creating().busy);
    credentials.setProperty("email", email);

    // Asked for twice in a row. The first result told must still be the one that carries the
    // password, since that is what the administrator passes on.
    credentials.create("Nadia", "Sosa", "+5491155550100", "Mitre 100", {"DNI", "30111222"});
    credentials.create("Nadia", "Sosa", "+5491155550100", "Mitre 100", {"DNI", "30111222"});
    QTRY_COMPARE(made.size(), 1);
    const auto account = made[0][0].value<StudentAccountResult>();
    QVERIFY(!account.password.isEmpty());
    const QString row = find(base, email).id;
    // takeAccount() has to change the row at once, so the standing is compared without waiting.
    // The user id is allowed to come later.
    base.takeAccount(find(base, email), account);
    QCOMPARE(find(base, email).standing(), "registered");
    QTRY_VERIFY(!find(base, email).userId.isEmpty());
    QCOMPARE(find(base, email).id, row); // or the keyboard would go to another person

    const QString userId = find(base, email).userId;
    // The address and document number were typed only when the account was made, so finding them
    // here shows that they reached the contact's record.
    const InstitutionContact contact = wait(loadStudentContactRecord(userId, institute, email));
    QCOMPARE(contact.address + ' ' + contact.identificationNumber, "Mitre 100 30111222");
    wait(adminCreateOrder({.userId = userId,
        .kind = "course",
        .productId = course,
        .paymentMethod = "courtesy",
        .courtesyReason = "Ganó la beca",
        .accessValue = 1,
        .accessUnit = "months"}));
    // The order was made past the screen, which therefore knows nothing of it until it loads
    // again. The same goes for the restrictions below.
    base.load();
    QTRY_COMPARE(find(base, email).standing(), "active");
    // Blocking leaves the order alone: once the restriction is lifted, the person is active again
    // without a new one.
    wait(backend().call("org_restrict_student",
        {{"p_org", institute}, {"p_user", userId}, {"p_kind", "blocked"}, {"p_reason", "Compartió su cuenta"}}));
    base.load();
    QTRY_COMPARE(find(base, email).standing(), "inactive");
    wait(backend().call(
        "org_lift_student_restriction", {{"p_org", institute}, {"p_user", userId}, {"p_reason", "Lo aclaramos con ella"}}));
    base.load();
    QTRY_COMPARE(find(base, email).standing(), "active");

    // Unlike a blocked person, a removed one leaves the list altogether, and find() gives its
    // default row with an empty id.
    wait(backend().call("org_restrict_student",
        {{"p_org", institute}, {"p_user", userId}, {"p_kind", "removed"}, {"p_reason", "Pidió la baja"}}));
    base.load();
    QTRY_COMPARE(find(base, email).id, "");
    ContactEditorState editor;
    QSignalSpy found(&editor, &ContactEditorState::foundRemoved);
    // The leading space and the capitals mustn't matter, as people paste addresses in both ways.
    editor.lookForRemoved(' ' + email.toUpper());
    // value() gives an empty result while the signal hasn't come yet, so the macro can go on
    // asking without reading past the end of the list.
    QTRY_COMPARE(found.value(0).value(0), userId);
    // Saving looks for the removed person too: the second signal names the same user, even if
    // nobody called lookForRemoved() first.
    editor.save("Nadia", "Sosa", email, "+5491155550100");
    QTRY_COMPARE(found.value(1).value(0), userId);
}

// Two screen states in one session play the two administrators. Neither hears of the other's
// changes until it loads or is refused.
void UserBaseTest::twoAdministratorsActOnOnePerson()
{
    const QString email = "nadia@correo.example";
    UserBaseScreenState mine, theirs;
    QTRY_VERIFY(mine.reading().loaded && mine.people()->isComplete());
    add(mine, email);
    theirs.load();
    QTRY_VERIFY(!find(theirs, email).contactId.isEmpty());
    // A copy, kept on purpose: it still names the contact after the other screen has deleted it,
    // just as an open menu or dialog would.
    const RosterRow person = find(mine, email);
    m_service->disturb({{"call", "rpc/delete_org_contact"}, {"times", 1}, {"lose", true}});
    theirs.remove(find(theirs, email));
    QTRY_VERIFY(find(theirs, email).contactId.isEmpty());

    ContactEditorState editor;
    // With a contactId the editor changes that contact instead of adding one, so a deleted contact
    // is refused and not made again.
    editor.setProperty("contactId", person.contactId);
    editor.save("Nadia", "Sosa", email, "+5491155550100");
    QTRY_COMPARE(editor.saving().failure(), "El contacto no existe.");
    mine.remove(person);
    QTRY_COMPARE(mine.deleting().failure(), "El contacto no existe.");
    // The deletion is refused, but the row has to go all the same, because the contact it shows no
    // longer exists.
    QTRY_VERIFY(find(mine, email).contactId.isEmpty());
}

void UserBaseTest::keepsTheAddressThatAColleagueCorrected()
{
    const QString email = "nadia@correo.example", corrected = "nadia.sosa@correo.example";
    UserBaseScreenState base;
    QTRY_VERIFY(base.reading().loaded && base.people()->isComplete());
    add(base, email);
    const QString contact = find(base, email).contactId;
    ContactEditorState editor;
    editor.setProperty("contactId", contact);
    // begin() tells the editor what the fields held when it was opened. Only by comparing with
    // that can save() know that the address was left alone and only the telephone changed.
    editor.begin("Nadia", "Sosa", email, "+5491155550100");
    m_service->database().run("update contacts set email = ?, status = 'invitado' where id = ?", {corrected, contact});
    QSignalSpy saved(&editor, &ContactEditorState::saved);
    editor.save("Nadia", "Sosa", email, "+5491155550199");
    QTRY_COMPARE(saved.size(), 1);
    // The joined text checks three things at once: the colleague's address and the status stay,
    // while the last digits of the telephone go from 0100 to 0199.
    QCOMPARE(m_service->database().value("select email || status || phone from contacts where id = ?", {contact}).toString(),
        corrected + "invitado+5491155550199"); // the invitation still leads in

    StudentCredentialsState credentials;
    credentials.setProperty("contactId", contact);
    credentials.setProperty("email", email);
    QSignalSpy made(&credentials, &StudentCredentialsState::created);
    credentials.create("Nadia", "Sosa", "+5491155550199", "", {});
    // The form still has the old address, so the first attempt is refused and names the corrected
    // one. The second is sent unchanged and makes the account for the corrected address.
    QTRY_VERIFY(credentials.creating().failure().contains(corrected));
    credentials.create("Nadia", "Sosa", "+5491155550199", "", {});
    QTRY_COMPARE(made.size(), 1);
    QCOMPARE(made[0][0].value<StudentAccountResult>().email, corrected);
    // Still one contact: the old address mustn't have led to a second one for the same person.
    QCOMPARE(m_service->database().value("select count(*) from contacts where first_name = 'Nadia' and last_name = 'Sosa'"), 1);
}

void UserBaseTest::anAdministratorOfTwoInstitutions()
{
    const QString other = "b0000000-0000-4000-8000-000000000002", email = "nadia@correo.example";
    m_service->database().run("insert into organization_members (organization_id, user_id, role) values (?, ?, 'org_admin')",
        {other, backend().currentUserId()});
    wait(shared<InstitutionContextStore>().refresh());
    // Built while the first institution is current, whereas the other screen is built after the
    // change. Each must keep to its own.
    UserBaseScreenState here;
    shared<InstitutionContextStore>().select(other);
    UserBaseScreenState there;
    QTRY_VERIFY(here.reading().loaded && there.reading().loaded);
    add(there, email);
    QTRY_VERIFY(!there.reading().busy);
    // Loads while the other institution is current. If the state asked for the current one instead
    // of its own, the new contact would appear here too.
    here.load();
    QTRY_VERIFY(!here.reading().busy);
    QVERIFY(!find(there, email).contactId.isEmpty());
    QVERIFY(find(here, email).contactId.isEmpty());
    QVERIFY(here.people()->total() > there.people()->total());
}

void UserBaseTest::keepsWhatCouldNotBeReadAnew()
{
    // More than the service answers at once.
    m_service->database().run("insert into contacts (organization_id, email) "
                              "with recursive n(i) as (select 1 union all select i + 1 from n where i < 2100) "
                              "select ?, i || '@correo.example' from n",
        {institute});
    UserBaseScreenState base;
    // isComplete() is awaited as well as loaded, so that the number kept below covers all portions
    // and not just the first.
    QTRY_VERIFY(base.reading().loaded && base.people()->isComplete());
    const int everybody = base.people()->total();
    QVERIFY(everybody > 2100);
    // A failed reading is told, but the rows read before must stay: an empty list would look as if
    // the people were gone.
    m_service->disturb({{"call", "rpc/list_org_users"}, {"times", 1}, {"drop", true}});
    base.load();
    QTRY_VERIFY(!base.reading().failure().isEmpty());
    QCOMPARE(base.people()->total(), everybody);

    UserBaseScreenState unread;
    // The service answers with a bare code, and the state has to turn it into a sentence the
    // administrator can understand.
    m_service->disturb({{"call", "rpc/list_org_users"}, {"times", 1},
        {"fail", QJsonObject{{"status", 400}, {"body", QJsonObject{{"message", "not_authorized"}}}}}});
    unread.load();
    QTRY_COMPARE(unread.reading().failure(), "No tenés permiso sobre esta institución.");
}

QTEST_MAIN(UserBaseTest)
#include "userbase_test.moc"
