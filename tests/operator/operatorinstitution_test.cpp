/*
 * Lets two operators work on one institution at the same time, each with a state object that
 * starts from the same detail. One saves, and the other, whose detail is now out of date, has to
 * be told before anything of the first is overwritten. Profile, administrators, plan and
 * paid-through day are checked this way; the other tests cover a failing connection and the list
 * of students. The helpers at the end start an action, wait until it's no longer busy and return
 * its failure, empty if there was none.
 */
#include "institutionadmins.h"
#include "institutionbilling.h"
#include "institutionprofile.h"
#include "institutionscreen.h"
#include "institutionstudents.h"
#include "planchange.h"
#include "testbackend.h"

class OperatorInstitutionTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("operador@demo.test");
    }
    void cleanup() { m_server.reset(); }

    void twoOperatorsCorrectOneProfile()
    {
        // Just website_url is changed by both. The phone is changed here alone and the name there
        // alone, so neither may cause a conflict.
        InstitutionProfileState mine, other;
        mine.setDetail(detailOf(lapacho));
        other.setDetail(detailOf(lapacho));
        mine.write("phone", " +54 11 5550 0199 ");
        mine.write("website_url", "https://mia.example");
        other.write("name", "Instituto Lapacho Rosado");
        other.write("website_url", "");
        QCOMPARE(save(other), "");
        QVERIFY(!other.isUnsaved());

        QVERIFY(!save(mine).isEmpty());
        // Holds what the other operator stored in the fields that both changed.
        QCOMPARE(mine.others(), QVariantMap({{"website_url", ""}}));
        // Not typed here, so the new name is simply taken over.
        QCOMPARE(mine.texts()["name"], "Instituto Lapacho Rosado");
        // The refused save wrote nothing, not even the phone, which nobody else had changed. The
        // emptied website is stored as null, and coalesce keeps that from turning the whole text
        // into null.
        QCOMPARE(stored("coalesce(website_url, 'none') || phone"), "none+54 11 5550 0100");
        // The same save once more: the operator has seen the other's value by now, so this one
        // replaces it.
        QCOMPARE(save(mine), "");
        QCOMPARE(stored("website_url || phone || name"), "https://mia.example+54 11 5550 0199Instituto Lapacho Rosado");
        QVERIFY(!mine.isUnsaved() && mine.others().isEmpty());

        // An address that was already wrong in the database must not keep the phone from being
        // saved.
        m_server->database().run("update organizations set email = 'por teléfono' where id = ?", {lapacho});
        mine.setDetail(detailOf(lapacho));
        mine.write("phone", "+54 11 5550 0200");
        QCOMPARE(save(mine), "");
        QVERIFY(!mine.isUnsaved());
        // Once it's changed here, it has to be valid. Typing the stored text again takes that
        // back.
        mine.write("email", "por mensaje");
        QVERIFY(mine.problems().contains("email"));
        mine.write("email", "por teléfono");

        mine.write("name", "  ");
        // No failure, since nothing was sent: the blank name is reported as a problem of its field
        // and the form stays unsaved.
        QCOMPARE(save(mine), "");
        QVERIFY(mine.isUnsaved() && mine.problems().contains("name"));
    }

    void aFailureCostsNeitherThePageNorWhatIsTyped()
    {
        InstitutionScreenState page;
        page.setProperty("institutionId", lapacho);
        page.reload();
        QTRY_VERIFY(page.reading().loaded);
        InstitutionProfileState form;
        form.setDetail(page.detail());
        form.write("address", "Otra calle 1");
        m_server->disturb({{"call", "rpc/get_organization_admin_view"}, {"drop", true}});
        page.reload();
        QTRY_VERIFY(!page.reading().busy);
        QVERIFY(!page.reading().failure().isEmpty());
        // A failed reload leaves the detail read before in place.
        QCOMPARE(page.detail().name, "Instituto Lapacho");
        m_server->calmDown();
        page.reload();
        QTRY_VERIFY(!page.reading().busy);
        // A form that gets a new detail keeps what is typed and not yet saved.
        form.setDetail(page.detail());
        QCOMPARE(form.texts()["address"], "Otra calle 1");

        m_server->disturb({{"call", "rest/organizations"}, {"drop", true}});
        QVERIFY(!save(form).isEmpty());
        m_server->calmDown();
        QCOMPARE(save(form), "");
        // Only the field that was typed is written; the phone is as before.
        QCOMPARE(stored("address || phone"), "Otra calle 1+54 11 5550 0100");
    }

    void onlyTheOperatorsOwnInstitutionAlwaysKeepsAnAdministrator()
    {
        // Both institutions take the same steps, and just the last removal ends differently.
        for (const QString &institution : {lapacho, operators}) {
            AssignAdminState dialogs[2];
            for (AssignAdminState &dialog : dialogs) {
                dialog.setProperty("institutionId", institution);
                // Spaces around the address and capitals don't keep the person from being found.
                dialog.setEmail(" Coordinacion@DEMO.test ");
                dialog.search();
                QTRY_VERIFY(dialog.searching().loaded);
            }
            // Both requests are sent before either is waited for, so they overlap. Both have to
            // succeed, and the count of 2 below shows that the person was added once.
            for (AssignAdminState &dialog : dialogs)
                dialog.assign();
            for (const AssignAdminState &dialog : dialogs) {
                QTRY_VERIFY(!dialog.assigning().busy);
                QCOMPARE(dialog.assigning().failure(), "");
            }

            QCOMPARE(wait(findProfileByEmail("nacion@demo.test")).id, ""); // only an end of it

            InstitutionAdminsState mine, other;
            // Both hold a detail with two administrators; after the first removal that is true for
            // neither.
            mine.setDetail(detailOf(institution));
            other.setDetail(mine.detail());
            QCOMPARE(mine.admins()->count(), 2);
            const InstitutionAdmin first = mine.detail().admins[0], second = mine.detail().admins[1];
            QCOMPARE(remove(other, first, false), "");
            // By its own detail this leaves one administrator, but the other operator has just
            // removed that one. The current number decides, so it's refused.
            QVERIFY(!remove(mine, second, false).isEmpty());
            QCOMPARE(detailOf(institution).activeAdmins(), 1);
            // Having agreed to remove even the last one is enough for the first institution, but
            // not for the operators' own.
            QCOMPARE(remove(mine, second, true).isEmpty(), institution == lapacho);
            QCOMPARE(detailOf(institution).activeAdmins(), institution == lapacho ? 0 : 1);
        }
        // Written straight to the table, past every screen: the service itself has to refuse it.
        QCOMPARE(failureOf(backend().from("organization_members").eq("organization_id", operators).update({{"is_active", false}}))
                     .message,
            "last_admin");
    }

    void twoOperatorsGiveOneInstitutionAPlan()
    {
        PlanChangeState mine, other;
        for (PlanChangeState *change : {&mine, &other})
            change->setInstitution(detailOf(lapacho));
        // Its card goes on paying the plan of before, and the operator knows that from the question.
        const QString paid = "La institución paga Institucional (MW3) con tarjeta: eso no cambia";
        mine.setProperty("selected", "MW2");
        mine.apply();
        // Applied before the card payment was known: it stops here, and the question names the
        // payment from then on.
        QTRY_VERIFY(mine.changing().failure().contains("Paga con tarjeta: Institucional (MW3)"));
        QVERIFY(mine.question().startsWith(paid));
        // This is the plan paid by card, so there's no difference to point out.
        mine.setProperty("selected", "MW3");
        QVERIFY(!mine.question().contains(paid));
        // Looks at the payment before it applies, as apply would otherwise stop as it did above.
        // It waits for the sentence about the card, so it works just for plans other than MW3.
        const auto give = [&paid](PlanChangeState &change, const QString &code) {
            change.setProperty("selected", code);
            change.lookAtPayment();
            waitUntil([&] { return change.question().startsWith(paid); });
            change.apply();
            waitUntil([&] { return !change.changing().busy; });
            return change.changing().failure();
        };
        QSignalSpy applied(&mine, &PlanChangeState::applied), outdated(&mine, &PlanChangeState::outdated);
        QCOMPARE(give(other, "MW4"), "");
        // Ends without a failure but changes nothing: the plan is no longer the one this operator
        // saw, so outdated is emitted instead of applied.
        QCOMPARE(give(mine, "MW2"), "");
        QCOMPARE(outdated.size(), 1);
        QCOMPARE(stored("plan_code"), "MW4");
        // With the current detail the same choice goes through.
        mine.setInstitution(detailOf(lapacho));
        QCOMPARE(give(mine, "MW2"), "");
        QCOMPARE(applied.size(), 1);
        QCOMPARE(stored("plan_code"), "MW2");

        // The operators' own plan is neither given nor taken.
        QVERIFY(failureOf(changeInstitutionPlan(lapacho, "MW2", "MW_OP")).message.contains("exclusivo"));
        // The second argument is the plan the institution has now, the third the one it should
        // get.
        QVERIFY(failureOf(changeInstitutionPlan(operators, "MW_OP", "MW2")).message.contains("no se puede modificar"));
    }

    void twoOperatorsNoteUntilWhenItHasPaid()
    {
        // Without a row both read nothing. The second to save then meets a row that didn't exist
        // when it read.
        m_server->database().run("delete from organization_billing where organization_id = ?", {lapacho});
        InstitutionBillingState mine, other;
        for (InstitutionBillingState *billing : {&mine, &other}) {
            billing->setProperty("institutionId", lapacho);
            billing->load();
            QTRY_VERIFY(billing->reading().loaded);
        }
        const auto note = [](InstitutionBillingState &billing, const QDate &day) {
            billing.setProperty("paidThrough", day);
            billing.save();
            waitUntil([&] { return !billing.saving().busy; });
            return billing.saving().failure();
        };
        QCOMPARE(note(other, {2027, 9, 30}), "");
        // Refused once, with the day that the other operator has noted.
        QVERIFY(note(mine, {2027, 3, 31}).contains("30/09/2027"));
        QVERIFY(mine.isUnsaved()); // whoever leaves is asked
        // The same day again: having been told of the other's, the operator may replace it.
        QCOMPARE(note(mine, {2027, 3, 31}), "");
        QVERIFY(!mine.isUnsaved());
    }

    void showsAnInstitutionsStudents()
    {
        InstitutionStudentsState panel;
        panel.setProperty("institutionId", lapacho);
        panel.load();
        // The rows may still be arriving once the reading counts as loaded. Counts and filters
        // need all of them.
        QTRY_VERIFY(panel.reading().loaded && panel.students()->isComplete());
        // The cast isn't checked at run time: it relies on the panel's list holding RosterRow.
        const auto &students = *static_cast<ShownRows<RosterRow> *>(panel.students());
        QVERIFY(
            std::ranges::all_of(students.all(), [](const RosterRow &row) { return row.registered && row.totalEnrolments > 0; }));
        panel.students()->filter("learning", "former");
        const QList<RosterRow> former = students.shown();
        QVERIFY(!former.isEmpty() && former.size() < students.total());
        // The number offered for the filter has to match what the filter then shows.
        QCOMPARE(panel.count("former"), former.size());
        QVERIFY(!former[0].pastContent().isEmpty() && former[0].content().isEmpty());
        QVERIFY(std::ranges::all_of(former, [](const RosterRow &row) { return row.activeCount == 0; }));
        // The search looks at the names of products, too, and works within the filter set above.
        panel.students()->setSearch(former[0].products[0].name);
        QVERIFY(students.shown().contains(former[0]));
    }

private:
    static inline const QString lapacho = "b0000000-0000-4000-8000-000000000001";
    static inline const QString operators = "b0000000-0000-4000-8000-000000000003";

    // Reads from the service at each call, so it gives the present state, whatever the state
    // objects still hold.
    static InstitutionDetail detailOf(const QString &institution) { return wait(loadInstitutionDetail(institution)); }
    // An empty result doesn't prove that something was stored: a form with problems returns it,
    // too. Callers check isUnsaved() or the database.
    static QString save(InstitutionProfileState &form)
    {
        form.save();
        waitUntil([&] { return !form.saving().busy; });
        return form.saving().failure();
    }
    static QString remove(InstitutionAdminsState &team, const InstitutionAdmin &admin, bool evenTheLast)
    {
        team.remove(admin, evenTheLast);
        waitUntil([&] { return !team.removing().busy; });
        return team.removing().failure();
    }
    // Takes any SQL expression over the columns, always for the first institution.
    QString stored(const QByteArray &columns)
    {
        return m_server->database().value("select " + columns + " from organizations where id = ?", {lapacho}).toString();
    }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(OperatorInstitutionTest)
#include "operatorinstitution_test.moc"
