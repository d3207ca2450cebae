/*
 * Puts an institution, a product, a student or an account into some state and checks what the
 * backend then allows. States are mostly set with SQL straight on the database, while the checks
 * go through signed-in clients, so rights apply to them as they do to a real request. One backend
 * and three sessions serve the whole class, and what one test changes stays for the next unless a
 * transaction takes it back. That makes the order of the tests matter.
 */
#include "client.h"

using namespace Qt::StringLiterals;

/// What an institution, a person or a product in some state may still do.
class StandingTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Qt Test runs these slots in the order of their declaration, and calls a _data function once
    // before the rows of its test. The last row of institutions() leaves the institution closed,
    // and the next _data function opens it again for the tests that follow.
    void institutions_data();
    void institutions();
    void onlyWhatCanBeSoldIsPublished_data();
    void onlyWhatCanBeSoldIsPublished();
    void aRetiredProductOpensNothing_data();
    void aRetiredProductOpensNothing();
    void aBlockedStudentLosesTheCoursesAndGetsThemBack();
    void aPasswordOpensNobodyElsesAccount();
    void askingTwiceGivesOnce();
    void aSuspendedAccountIsShutOutAtOnce();
    void aPlanIsPaidForAndChanged();

private:
    void run(const QByteArray &sql, const server::Database::Values &values = {}) { m_backend.database().run(sql, values); }
    QString value(const QByteArray &sql) { return m_backend.database().value(sql).toVariant().toString(); }
    static QString said(const Client::Answer &answer)
    {
        // A refusal carries its code under "message" from /rest/v1 and under "error" from
        // /functions/v1. The missing one is an empty string, so joining them gives whichever is
        // there. A plain result such as true becomes the text "true".
        return answer.status >= 400 ? answer["message"] + answer["error"] : answer.json().toVariant().toString();
    }
    static QString call(Client &client, const QString &name, const QJsonObject &arguments)
    {
        return said(client.post(u"/rest/v1/rpc/"_s + name, arguments));
    }
    // Gives "true" or "false" as text. A refusal gives its code instead, so a comparison with
    // "false" can't pass by mistake when the call itself fails.
    QString learns() { return call(m_student, u"has_course_access"_s, {{"p_user_id", student}, {"p_course_id", course}}); }

    static constexpr auto institute = "b0000000-0000-4000-8000-000000000001";
    static constexpr auto student = "a0000000-0000-4000-8000-000000000001";
    static constexpr auto course = "c0000000-0000-4000-8000-000000000001";
    // Must stay above the clients: members are constructed in this order and destroyed in reverse,
    // and each client is built on the backend.
    LocalBackend m_backend{{.needsCaptcha = false}};
    Client m_student{m_backend};
    Client m_staff{m_backend};
    Client m_teacher{m_backend};

public:
    StandingTest()
    {
        m_student.signIn(u"estudiante@demo.test"_s, u"Aprender2027"_s);
        m_staff.signIn(u"administracion@demo.test"_s, u"Aprender2027"_s);
        m_teacher.signIn(u"instructor@demo.test"_s, u"Aprender2027"_s);
    }
};

void StandingTest::institutions_data()
{
    QTest::addColumn<QByteArray>("institution");
    QTest::addColumn<QByteArray>("billing");
    QTest::addColumn<QString>(
        "can"); // be in the store, manage people, edit courses, follow students, teach; and whether students are told
    const auto row = [](const char *name, const char *institution, const char *billing, const char *can) {
        QTest::newRow(name) << QByteArray(institution) << QByteArray(billing) << QString::fromLatin1(can);
    };
    row("paid", "is_active = true", "status = 'active'", "store people courses teachers students");
    // The two rows for past_due enclose the days of grace: six days after the period's end nothing
    // is lost yet, eight days after it the store and the editing of courses are gone.
    row("overdue", "is_active = true", "status = 'past_due', current_period_end = now('-6 days')",
        "store people courses teachers students");
    row("suspended", "is_active = true", "status = 'past_due', current_period_end = now('-8 days')",
        "people teachers students told");
    // Students keep their courses for a while after the institution is suspended. At 8 days they
    // still learn, at 31 they don't, and at 91 nothing more has changed.
    row("long suspended", "is_active = true", "status = 'unpaid', current_period_end = now('-31 days')", "people teachers told");
    row("archived", "is_active = true", "status = 'unpaid', current_period_end = now('-91 days')", "people teachers told");
    // Without a status the date in paid_through decides. The day itself still counts as paid, and
    // nine days later the result is that of the suspended row.
    row("paid by hand until today", "is_active = true", "status = null, paid_through = date(now())",
        "store people courses teachers students");
    row("paid by hand until last week", "is_active = true", "status = null, paid_through = date(now('-9 days'))",
        "people teachers students told");
    // Without a plan only the store is lost. Courses can still be edited, and students who have
    // access keep it.
    row("without a plan", "plan_code = null", "status = 'active'", "people courses teachers students");
    // Here the student loses access too, but isn't told of a suspension, unlike in the rows where
    // billing is the cause.
    row("out of the store", "store_disabled_by_master = true", "status = 'active'", "people courses teachers");
    row("closed", "is_active = false", "status = 'active'", "told");
}

void StandingTest::institutions()
{
    QFETCH(QByteArray, institution);
    QFETCH(QByteArray, billing);
    QFETCH(QString, can);
    // Puts back each column that some row changes, since the rows share one database. Without
    // this, "without a plan" would leave its null plan to the rows after it. The status needs no
    // reset because every row sets it.
    run("update organizations set plan_code = 'MW3', is_active = true, store_disabled_by_master = false where id = ?",
        {institute});
    run("update organizations set " + institution + " where id = ?", {institute});
    run("update organization_billing set paid_through = null, current_period_end = now('+30 days') where organization_id = ?",
        {institute});
    run("update organization_billing set " + billing + " where organization_id = ?", {institute});
    // An answer that isn't a JSON array, such as a refusal, turns into an empty array and so
    // counts as not allowed.
    const auto reads = [](Client &client, const QString &path) {
        return client.call("GET", u"/rest/v1/"_s + path).json().toArray().size() > 0;
    };
    QStringList found;
    // Looks for the institution's id in the raw body, so a card of another institution doesn't
    // count.
    if (m_student.post(u"/rest/v1/rpc/store_course_cards"_s, {}).body.contains(institute))
        found.append(u"store"_s);
    if (reads(m_staff, u"contacts?limit=1"_s))
        found.append(u"people"_s);
    if (reads(m_staff, u"courses?limit=1&organization_id=eq."_s + QLatin1String(institute)))
        found.append(u"courses"_s);
    const auto answers = [](Client &client, const QString &name) {
        return client.post(u"/rest/v1/rpc/"_s + name, {}).json().toArray().size() > 0;
    };
    if (answers(m_teacher, u"get_instructor_students_tree"_s))
        found.append(u"teachers"_s);
    // Goes by has_course_access, and so tests the right itself rather than a list of courses.
    if (learns() == "true"_L1)
        found.append(u"students"_s);
    if (answers(m_student, u"my_suspended_institutions"_s))
        found.append(u"told"_s);
    // The words are compared as one string, so the checks above have to append in the order that
    // the rows use: store, people, courses, teachers, students, told.
    QCOMPARE(found.join(u' '), can);
}

void StandingTest::onlyWhatCanBeSoldIsPublished_data()
{
    // Runs once, outside the transaction that each row opens, so this good standing lasts beyond
    // this test. Later tests such as aBlockedStudentLosesTheCoursesAndGetsThemBack() need it,
    // because a closed institution's student has no access.
    run("update organizations set plan_code = 'MW3', is_active = true where id = ?", {institute});
    run("update organization_billing set status = 'active', interval = 'year' where organization_id = ?", {institute});
    QTest::addColumn<QByteArray>("before");
    QTest::addColumn<QString>("change");
    QTest::addColumn<QString>("answer");
    const auto row = [](const char *name, const char *before, const char *change, const char *answer) {
        QTest::newRow(name) << QByteArray(before) << QString::fromLatin1(change) << QString::fromLatin1(answer);
    };
    constexpr auto publish = R"({"is_published":true})";
    // "select 1" changes nothing: the row tests the starting state as it is. An empty answer means
    // that the change is accepted.
    row("with a plan", "select 1", publish, "");
    row("without a plan", "update courses set pricing_plan_id = null", publish, "pricing_plan_required");
    row("another institution's plan", "update courses set pricing_plan_id = 'd1000000-0000-4000-8000-000000000005'", publish,
        "pricing_plan_required");
    row("not approved", "update courses set approval_status = 'draft'", publish, "not_approved");
    row("for life", "update pricing_plans set access_unit = 'lifetime'", publish, "lifetime_not_allowed");
    row("half a year, paid by the month", "update organization_billing set interval = 'month'", publish, "requires_annual_plan");
    // One day past the end is enough here because the status is unpaid. With past_due,
    // institutions() expects six days to do no harm.
    row("suspended", "update organization_billing set status = 'unpaid', current_period_end = now('-1 days')", publish,
        "org_suspended");
    row("without a platform plan", "update organizations set plan_code = null", publish, "org_cannot_sell");
    row("in the store alone", "select 1", R"({"store_visible":true})", "not_published");
    row("terms not accepted", "update organizations set store_terms_version = '1.0'",
        R"({"is_published":true,"store_visible":true})", "store_terms_required");
    row("plan taken away", "update courses set is_published = true", R"({"pricing_plan_id":null})", "pricing_plan_required");
    // Withdrawing has to work even when publishing would be refused. Otherwise a course that lost
    // its plan could not be taken off sale.
    row("withdrawn though it can't be sold",
        "update courses set is_published = true, store_visible = true, pricing_plan_id = null",
        R"({"is_published":false,"store_visible":false})", "");
}

void StandingTest::onlyWhatCanBeSoldIsPublished()
{
    QFETCH(QByteArray, before);
    QFETCH(QString, change);
    QFETCH(QString, answer);
    // Never committed, so the changes of a row go when it ends. The rows rely on that: "for life"
    // changes every pricing plan, and the next row expects a different refusal.
    const server::Transaction takenBack(m_backend.database());
    // Has to come before the row's own SQL, since some rows publish the courses again to test a
    // change to a published one.
    run("update courses set is_published = false, store_visible = false");
    run(before);
    // A suspended institution's courses can't be reached at all, but its programs can.
    const QString row = answer == "org_suspended"_L1 ? u"programs?id=eq.d3000000-0000-4000-8000-000000000003"_s
                                                     : u"courses?id=eq."_s + QLatin1String(course);
    run("update programs set is_published = false, store_visible = false");
    const auto answered = m_staff.call("PATCH", u"/rest/v1/"_s + row, change.toUtf8());
    // An accepted change has no message, which reads as an empty string and equals the empty
    // answer of its row.
    QCOMPARE(answered["message"], answer);
}

void StandingTest::aRetiredProductOpensNothing_data()
{
    QTest::addColumn<QByteArray>("table");
    for (const char *table : {"bundles", "careers", "programs"})
        QTest::newRow(table) << QByteArray(table);
}

void StandingTest::aRetiredProductOpensNothing()
{
    QFETCH(QByteArray, table);
    // Drops the plural's last letter to get the kind, as "bundles" gives "bundle".
    const QByteArray kind = table.chopped(1);
    const QByteArray opened = "select count(*) from course_access where kind = '" + kind + "'";
    // Makes sure that this kind opens courses at first. If it opened none, the zero below would
    // prove nothing.
    QVERIFY(value(opened).toInt() > 0);
    const auto answer = m_staff.call(
        "PATCH", u"/rest/v1/%1?organization_id=eq.%2"_s.arg(QString::fromLatin1(table), institute), R"({"is_active":false})");
    QCOMPARE(answer.status, 204);
    QCOMPARE(value(opened), u"0"_s);
    // The request named only is_active, so this shows that retiring a product also withdraws it
    // from publication and from the store.
    QCOMPARE(value("select count(*) from products where kind = '" + kind + "' and (is_published or store_visible)"), u"0"_s);
}

void StandingTest::aBlockedStudentLosesTheCoursesAndGetsThemBack()
{
    QJsonObject asked{{"p_org", institute}, {"p_user", student}, {"p_reason", "Compartió su cuenta"}};
    QCOMPARE(learns(), u"true"_s);
    QJsonObject restricting = asked;
    restricting["p_kind"] = "removed";
    // The student's own attempt comes first, while access is still there, and must be refused. The
    // same arguments then succeed for the staff, so it is the caller that makes the difference.
    QCOMPARE(m_student.post(u"/rest/v1/rpc/org_restrict_student"_s, restricting).status, 400);
    QCOMPARE(m_staff.post(u"/rest/v1/rpc/org_restrict_student"_s, restricting).status, 200);
    QCOMPARE(learns(), u"false"_s);
    QCOMPARE(m_staff.post(u"/rest/v1/rpc/org_lift_student_restriction"_s, asked).status, 200);
    QCOMPARE(learns(), u"true"_s);
    // Comparing the whole string also shows that the student's refused attempt left no record, as
    // it would appear here as a further entry.
    QCOMPARE(value(QByteArray("select group_concat(action || ': ' || reason, ', ') from recorded_actions where subject_id = '") +
                 student + "'"),
        u"student_removed: Compartió su cuenta, student_restored: Compartió su cuenta"_s);
}

void StandingTest::aPasswordOpensNobodyElsesAccount()
{
    const auto regenerate = [&](const char *person) {
        return m_staff.post(u"/functions/v1/regenerate-user-password"_s, {{"userId", person}, {"organizationId", institute}})
            .status;
    };
    QCOMPARE(regenerate("a0000000-0000-4000-8000-000000000006"), 200); // an instructor of this institution alone
    QCOMPARE(regenerate(student), 403);
    // The same person now belongs to a second institution as well. The request that gave 200 above
    // gives 403 below, since a new password would open what that person has elsewhere too.
    run("insert into organization_members (organization_id, user_id, role) values "
        "('b0000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000006', 'instructor')");
    QCOMPARE(regenerate("a0000000-0000-4000-8000-000000000006"), 403);
}

void StandingTest::askingTwiceGivesOnce()
{
    QJsonObject gift{{"p_user_id", student}, {"p_course_id", "c0000000-0000-4000-8000-000000000004"},
        {"p_payment_method", "courtesy"}, {"p_courtesy_reason", "Beca"}, {"p_access_value", 2}, {"p_access_unit", "months"}};
    // The patterns stand for the ids in the gift: a0 to 01 is the student, c0 to 04 the course.
    const QByteArray given = "select count(*) from enrollments where user_id like 'a0%01' and product_id like 'c0%04'";
    const int before = value(given).toInt();
    // The repeated request is answered as paid like the first, yet the count below may grow by one
    // only. A caller who asks again after a lost answer thus sees success and gives nothing twice.
    for (int i = 0; i < 2; ++i)
        QCOMPARE(m_staff.post(u"/rest/v1/rpc/admin_create_order"_s, gift)["status"], u"paid"_s);
    QCOMPARE(value(given).toInt(), before + 1);
    gift["p_access_value"] = 12; // another one
    m_staff.post(u"/rest/v1/rpc/admin_create_order"_s, gift);
    // Tells the twelve months from the two: an end more than eleven months away can't come from
    // the first gift, even if both of its requests had counted.
    QVERIFY(value(
        "select max(ends_at) > datetime('now', '+11 months') from enrollments where user_id like 'a0%01' and product_id like 'c0%04'")
            .toInt());
    QCOMPARE(call(m_student, u"admin_create_order"_s, gift), u"not_authorized"_s);
}

void StandingTest::aSuspendedAccountIsShutOutAtOnce()
{
    Client master(m_backend);
    master.signIn(u"operador@demo.test"_s, u"Aprender2027"_s);
    // Returns the refusal's code, which is empty when the change was made.
    const auto suspend = [&](Client &client, bool on) {
        const auto answer = client.post(u"/rest/v1/rpc/master_set_user_suspended"_s,
            {{"p_user", student}, {"p_suspend", on}, {"p_reason", "Vendió el acceso a su cuenta"}});
        return answer["code"];
    };
    // Signs in with a new client each time, so that the answer doesn't depend on the session that
    // m_student already has.
    const auto signsIn = [&] { return Client(m_backend).signIn(u"estudiante@demo.test"_s, u"Aprender2027"_s).status == 200; };
    QCOMPARE(suspend(m_staff, true), u"not_authorized"_s);
    QCOMPARE(suspend(master, true), QString());
    // This session began before the suspension. It must stop working at once, not just when its
    // token runs out.
    QCOMPARE(m_student.call("GET", u"/rest/v1/profiles"_s).status, 401);
    QVERIFY(!signsIn());
    QCOMPARE(suspend(master, true), u"already_suspended"_s);
    QCOMPARE(suspend(master, false), QString());
    QVERIFY(signsIn());
}

void StandingTest::aPlanIsPaidForAndChanged()
{
    // A subscription that ended 60 days ago leaves the institution suspended, which is where the
    // checkout has to start.
    run("update organization_billing set status = 'canceled', current_period_end = now('-60 days') where organization_id = ?",
        {institute});
    const auto ask = [&](const QString &function, const char *plan, const char *interval) {
        return m_staff.post(
            u"/functions/v1/"_s + function, {{"organization_id", institute}, {"plan_code", plan}, {"interval", interval}});
    };
    const auto status = [&] { return m_staff.post(u"/rest/v1/rpc/org_billing_status"_s, {{"p_org", institute}}).json(); };
    QCOMPARE(status()["suspended"], true);
    const auto monthly = ask(u"stripe-checkout"_s, "MW3", "month");
    // Paying by the month is refused with a list of details, and the same plan by the year is then
    // accepted.
    QCOMPARE(monthly["error"], u"requires_annual_plan"_s);
    QVERIFY(monthly.json()["details"].toArray().size() > 0);

    const QString page = ask(u"stripe-checkout"_s, "MW3", "year")["url"];
    // Declining leaves everything as it was, and the same page can still be paid afterwards. The
    // decision is added with "&" because the page's address already has a query.
    m_staff.call("GET", page + u"&decision=decline"_s);
    QCOMPARE(status()["suspended"], true);
    m_staff.call("GET", page + u"&decision=pay"_s);
    QCOMPARE(status()["suspended"], false);
    QCOMPARE(ask(u"stripe-change-plan"_s, "MW3", "year")["error"], u"same_plan"_s);
    QCOMPARE(ask(u"stripe-change-plan"_s, "MW2", "year").status, 200);
    QCOMPARE(status()["subscription_plan"], u"MW2"_s);
}

QTEST_GUILESS_MAIN(StandingTest)
#include "standing_test.moc"
