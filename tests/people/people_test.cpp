/*
 * Checks what the program tells an administrator about an institution's people and what it reads
 * and writes for them: refusals in words, plan limits, standing, storage sizes, enrolments and new
 * accounts. A new TestBackend with a signed-in administrator stands before every test and is
 * destroyed after it, so a test may change the database freely. The table-driven tests feed a
 * made-up error or row to one function, while the others go through the backend and wait for its
 * answers.
 */
#include "adminorder.h"
#include "enrolment.h"
#include "fields.h"
#include "institutioncontact.h"
#include "institutionroster.h"
#include "institutionusagestore.h"
#include "money.h"
#include "plancodes.h"
#include "plandialogs.h"
#include "planlimiterror.h"
#include "studentaccount.h"
#include "testbackend.h"
#include "userstores.h"

#include <QSignalSpy>

class PeopleTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("administracion@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void saysWhyItIsRefused_data();
    void saysWhyItIsRefused();
    void saysThatThePlanIsInTheWay_data();
    void saysThatThePlanIsInTheWay();
    void noticesThatThereIsRoomAgain();
    void showsHowSomebodyStands_data();
    void showsHowSomebodyStands();
    void writesSizes();
    void knowsThePlanOfATier();
    void readsAllThatAStudentTakes();
    void makesAnAccount();

private:
    static constexpr char institute[] = "b0000000-0000-4000-8000-000000000001";

    std::unique_ptr<TestBackend> m_service;
};

void PeopleTest::saysWhyItIsRefused_data()
{
    using Say = QString (*)(const std::exception &);
    using enum BackendError::Kind;
    QTest::addColumn<Say>("say");
    QTest::addColumn<BackendError>("error");
    QTest::addColumn<QString>("text");
    // The typed parameter lets a row give its error as a braced list. A Database error has its
    // SQLSTATE in second place and its name in third; a Function error has its text in second
    // place and leaves the third empty.
    const auto row = [](const char *name, Say say, const BackendError &error, const char *text) {
        QTest::newRow(name) << say << error << text;
    };
    const BackendError offline(Connection, {}, "Connection refused");
    row("contact known", contactErrorText, {Database, "P0001", "contact_exists", 400},
        "Ese email ya es un contacto de esta institución.");
    row("contact needs a second factor", contactErrorText, {Database, "P0001", "mfa_enrollment_required", 400},
        "Para editar o eliminar usuarios tenés que activar la verificación en dos pasos (Perfil → Verificación en dos pasos).");
    row("contact offline", contactErrorText, offline,
        "No se pudo conectar con el servidor. Revisá tu conexión y probá de nuevo.");
    row("account phone", studentAccountErrorText, {Function, "Invalid phone number", {}, 400},
        "El teléfono debe tener formato válido.");
    // A code that nobody has words for falls back to a general sentence, while the readable
    // sentence in the next row is shown unchanged.
    row("account for other reasons", studentAccountErrorText, {Function, "weird_thing", {}, 400},
        "No se pudo agregar el usuario.");
    row("account, in words", studentAccountErrorText, {Function, "La institución está cerrada.", {}, 400},
        "La institución está cerrada.");
    row("account offline", studentAccountErrorText, offline,
        "No se pudo conectar con el servidor. Revisá tu conexión y probá de nuevo.");
    row("order length", adminOrderErrorText, {Database, "P0001", "invalid_access_unit", 400},
        "La duración de la cortesía es inválida.");
    BackendError unreleased(Database, "P0001", "not_released", 400);
    row("order of something to come", adminOrderErrorText, unreleased,
        "Todavía no está a la venta: se habilita en su fecha de acceso.");
    // The same error now has details, and these replace the general sentence because they name the
    // day.
    unreleased.details = "Se habilita el 03/04/2027.";
    row("order of something to come on a day", adminOrderErrorText, unreleased, "Se habilita el 03/04/2027.");
}

void PeopleTest::saysWhyItIsRefused()
{
    using Say = QString (*)(const std::exception &);
    QFETCH(Say, say);
    QFETCH(BackendError, error);
    QTEST(say(error), "text");
}

void PeopleTest::saysThatThePlanIsInTheWay_data()
{
    using enum BackendError::Kind;
    QTest::addColumn<BackendError>("error");
    QTest::addColumn<QString>("shown");
    BackendError full(Database, "PT402", "plan_limit", 402);
    // Without details the limit is still announced, only with an empty key: "limit " followed by
    // nothing.
    QTest::newRow("some limit") << full << "limit ";
    full.details = "max_students";
    QTest::newRow("limit of a table or procedure") << full << "limit max_students";
    // A function names its limit in the JSON body under limitKey, not in details, and both ways
    // must lead to the same signal.
    QTest::newRow("limit of a function") << BackendError(
                                                Function, "quota_exceeded", {}, 403, QJsonObject{{"limitKey", "max_admins"}})
                                         << "limit max_admins";
    // This row and the next share SQLSTATE and status, so only the message can tell them apart:
    // org_suspended offers plans and lifetime_not_allowed does not.
    QTest::newRow("rule") << BackendError(Database, "P0001", "lifetime_not_allowed", 400) << "rule false";
    QTest::newRow("rule that a plan lifts") << BackendError(Database, "P0001", "org_suspended", 400) << "rule true";
    QTest::newRow("something else") << BackendError(Database, "PT403", "not_authorized", 403) << "";
}

void PeopleTest::saysThatThePlanIsInTheWay()
{
    QFETCH(BackendError, error);
    QString shown;
    connect(&shared<PlanDialogs>(), &PlanDialogs::limitReached, this, [&shown](const QString &key) { shown = "limit " + key; });
    connect(&shared<PlanDialogs>(), &PlanDialogs::refusedByRule, this,
        [&shown](const QString &, bool offersPlans) { shown = offersPlans ? "rule true" : "rule false"; });
    QCOMPARE(handlePlanLimitError(error), !shown.isEmpty());
    QTEST(shown, "shown");
}

void PeopleTest::noticesThatThereIsRoomAgain()
{
    m_service->database().run("update tvlo_plans set max_courses = 1");
    startOwnStores(backend().currentUserId());
    QTRY_VERIFY(shared<InstitutionUsageStore>().isReached("max_courses"));
    // The courses are trashed directly in the database, so the usage store may still hold the
    // limit as reached. addWithin has to find out that there is room again instead of refusing on
    // the old figure.
    m_service->database().run("update courses set lifecycle_state = 'trashed' where organization_id = ?", {institute});
    QSignalSpy refused(&shared<PlanDialogs>(), &PlanDialogs::limitReached);
    QJSEngine engine;
    // The script assigns an undeclared name, which JavaScript turns into a global property.
    // Polling that property shows when the callback has run.
    shared<PlanDialogs>().addWithin("max_courses", engine.evaluate("() => begun = true"));
    QTRY_VERIFY(engine.globalObject().property("begun").toBool());
    // Checked only after the callback has run, so that a refusal sent on the way there would have
    // been caught.
    QVERIFY(refused.isEmpty());
}

void PeopleTest::showsHowSomebodyStands_data()
{
    QTest::addColumn<QJsonObject>("row");
    QTest::addColumn<QString>("standing");
    const QJsonObject account{{"user_id", "u"}, {"is_registered", true}};
    const auto with = [](QJsonObject row, const char *key, const char *value) {
        row[QLatin1String(key)] = value;
        return row;
    };
    QTest::newRow("studies") << with(account, "status", "active") << "active";
    QTest::newRow("has studied") << with(account, "status", "inactive") << "inactive";
    // An unknown status does not hide the account: is_registered still makes it "registered".
    QTest::newRow("has an account") << with(account, "status", "unheard of") << "registered";
    QTest::newRow("is invited") << QJsonObject{{"contact_status", "invitado"}} << "invited";
    QTest::newRow("was invited") << QJsonObject{{"contact_status", "expirado"}} << "invitation_expired";
    QTest::newRow("is only known") << QJsonObject{{"email", "ana@demo.test"}} << "no_account";
}

void PeopleTest::showsHowSomebodyStands()
{
    QFETCH(QJsonObject, row);
    QTEST(parseRosterRow(row).standing(), "standing");
}

void PeopleTest::writesSizes()
{
    QStringList texts;
    for (const qint64 bytes : {0LL, 1'234'567'890LL, 12'345'678'901LL, 123'456'789'012LL, 999'500'000'000LL, 1'000'000'000'000LL,
             1'234'500'000'000'000LL})
        texts.append(formatStorageGigabytes(bytes));
    // A gigabyte is 10^9 bytes here, and decimals drop as the figure grows: 1,23, then 12,3, then
    // 123. The unit goes by the bytes and not by the rounded figure, so 999 500 000 000 bytes
    // become 1000 GB, and 1,00 TB begins at 10^12.
    QCOMPARE(texts.join(' '), "0,00 GB 1,23 GB 12,3 GB 123 GB 1000 GB 1,00 TB 1234,5 TB");
}

void PeopleTest::knowsThePlanOfATier()
{
    // A plan code that is already known wins over the tier, and an unknown tier gives an empty
    // code.
    QCOMPARE(planCodeForTier("", "premium"), "MW3");
    QCOMPARE(planCodeForTier("MW1", "premium"), "MW1");
    QCOMPARE(planCodeForTier("", "gold"), "");
}

void PeopleTest::readsAllThatAStudentTakes()
{
    const QList<RosterRow> people = parseRows(wait(allRows(loadInstitutionRoster(institute))), parseRosterRow);
    // The person with the most enrolments is the likeliest to have several kinds of them, which
    // the last check needs. The roster must not be empty, as the iterator is dereferenced at once.
    const RosterRow student = *std::ranges::max_element(people, {}, &RosterRow::totalEnrolments);
    const QList<Enrolment> enrolments = wait(loadStudentEnrolmentsInInstitution(student.userId, institute));
    // The roster's total and the list loaded for this person come from separate calls and have to
    // agree.
    QCOMPARE(enrolments.size(), student.totalEnrolments);
    // Newest first; equal times may stand side by side.
    QVERIFY(std::ranges::is_sorted(enrolments, std::greater(), &Enrolment::enrolledAt));
    QSet<QString> kinds;
    for (const Enrolment &enrolment : enrolments) {
        QVERIFY(!enrolment.productName.isEmpty());
        kinds.insert(enrolment.kind);
    }
    QVERIFY(kinds.size() > 1);
}

void PeopleTest::makesAnAccount()
{
    const NewStudent student{.institutionId = institute,
        .email = " Nueva@Demo.test ",
        .firstName = "Nueva",
        .lastName = "Alumna",
        .phone = "+5491155550100",
        .identificationType = "DNI",
        .identificationNumber = " "};
    const StudentAccountResult made = wait(createStudentAccount(student));
    QCOMPARE(made.email, "nueva@demo.test");
    QVERIFY(!made.password.isEmpty() && !made.invited && made.emailSent);
    // The address was stored trimmed and in lower case, and is found here although it is asked for
    // in capitals.
    const InstitutionContact contact = wait(loadStudentContactRecord(backend().currentUserId(), institute, "NUEVA@demo.test"));
    QCOMPARE(contact.lastName, "Alumna");
    // The number was only a blank, so the type "DNI" is dropped along with it.
    QCOMPARE(contact.identificationType, "");

    // The phone is the one accepted above, which leaves the malformed address as the reason for
    // the refusal.
    const BackendError refused = failureOf(createStudentAccount(
        {.institutionId = institute, .email = "nadie@@x", .firstName = "N", .lastName = "N", .phone = "+5491155550100"}));
    QCOMPARE(studentAccountErrorText(refused), "Email inválido.");
}

QTEST_MAIN(PeopleTest)
#include "people_test.moc"
