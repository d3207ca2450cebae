/*
 * Plays a buyer and a member of an institute's staff against one local backend, from placing an
 * order to gaining or losing access. Requests go through the same REST, procedure and checkout
 * addresses that a client uses, while the database is read and changed directly to set up a case
 * or check its outcome. All tests share that backend and run in the order of their declaration, so
 * orders, enrolments and plans left by one are seen by the next. Tests that would disturb the
 * others hold a transaction that is never committed.
 */
#include "client.h"

using namespace Qt::StringLiterals;

/// From an order to an access, in each way that people pay.
class SalesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void aTransferIsReportedAndConfirmed();
    void aRefusedCardIsNoPayment();
    void aPaymentInProcessIsLeftAlone();
    void noOrderIsPaidForWhatTheyHave();
    void reservedUntilItOpens();
    void moreTime();
    void noOrderIsPaidForWhatWasTakenAway();
    void whatIsDeletedWhileItIsPaid();
    void notPaidInTime();
    void free();
    void buyerData();
    void aWithdrawalLeavesWhatElseWasPaidFor();
    void aNewReleaseMovesWhoReserved();
    void anOrderKeepsWhatWasBought();
    void nobodyPaysForNothing_data();
    void nobodyPaysForNothing();

private:
    // The organization that sells everything ordered here and that the staff member acts for.
    static constexpr auto institute = "b0000000-0000-4000-8000-000000000001";

    // Pads the number to twelve digits, so course(2) ends in 000000000002.
    static QString course(int number) { return u"c0000000-0000-4000-8000-%1"_s.arg(number, 12, 10, QChar(u'0')); }
    // Returns the body alone. The status is not checked, so a call whose result is ignored shows
    // its failure in a later comparison.
    QJsonValue call(Client &client, const QString &name, const QJsonObject &arguments)
    {
        return client.post(u"/rest/v1/rpc/"_s + name, arguments).json();
    }
    // Places an order as the buyer and asks for the new row as a single object, so that its fields
    // can be read by name. The amount is sent as 0 on purpose: the price has to come from the
    // plan.
    Client::Answer order(const QString &courseId, const QString &extensionId = {})
    {
        QJsonObject row{{"user_id", m_buyerId}, {"organization_id", institute}, {"course_id", courseId}, {"amount", 0}};
        if (!extensionId.isEmpty())
            row["extension_id"] = extensionId;
        return m_buyer.call("POST", u"/rest/v1/orders"_s, server::toJson(row),
            {{"Prefer", "return=representation"}, {"Accept", "application/vnd.pgrst.object+json"}});
    }
    // Gives the first value of the result as text, so counts are compared with "0" or "1", and a
    // null becomes an empty string. Tests use that to read a null refusal as permission.
    QString value(const QByteArray &sql, const server::Database::Values &values = {})
    {
        return m_backend.database().value(sql, values).toVariant().toString();
    }
    // Asks the backend's own rule for a course that this buyer may still purchase, so the test
    // does not depend on what earlier ones have bought. Which one comes back is not fixed, and the
    // result is empty when none is left.
    QString findForSale()
    {
        return value(
            "select id from products where kind = 'course' and organization_id = ? and refused_purchase(?, id, null) is null",
            {institute, m_buyerId});
    }
    // Counts the enrolments that are active now, by whatever way they were obtained. One that is
    // reserved for later does not count.
    QString accessTo(const QString &productId)
    {
        return value("select count(*) from active_enrollments where user_id = ? and product_id = ?", {m_buyerId, productId});
    }

    // Declared before the clients because both are constructed with it, and members are
    // initialized in this order.
    LocalBackend m_backend;
    const QString m_buyerId = u"a0000000-0000-4000-8000-000000000011"_s;
    Client m_buyer{m_backend};
    Client m_staff{m_backend};

public:
    // Runs once before all tests, not before each. The buyer's earlier orders are removed so that
    // an open one cannot block a new order for the same course.
    SalesTest()
    {
        m_backend.database().run("delete from orders where user_id = ?", {m_buyerId});
        m_buyer.signIn(u"federico.luna@demo.test"_s, u"Aprender2027"_s);
        m_staff.signIn(u"administracion@demo.test"_s, u"Aprender2027"_s);
    }
};

void SalesTest::aTransferIsReportedAndConfirmed()
{
    const auto ordered = order(course(2));
    QCOMPARE(ordered.status, 201);
    QVERIFY(ordered.json()["amount"].toDouble() > 0); // the plan's, whatever the client said
    // While an order is open, a second one for the same course breaks a unique key.
    QCOMPARE(order(course(2))["code"], u"23505"_s);

    const QJsonObject id{{"p_order_id", ordered["id"]}};
    call(m_buyer, u"report_payment"_s, {{"p_order_id", ordered["id"]}, {"p_reference", "TR-1"}});
    // Reporting a transfer is just the buyer's word. Access begins when staff confirm it, and the
    // buyer may not confirm their own order.
    QCOMPARE(accessTo(course(2)), u"0"_s);
    QCOMPARE(m_buyer.post(u"/rest/v1/rpc/confirm_order"_s, id)["code"], u"42501"_s);
    call(m_staff, u"confirm_order"_s, id);
    QCOMPARE(accessTo(course(2)), u"1"_s);
    // A second confirmation is refused, so one order cannot give its time twice.
    QCOMPARE(m_staff.post(u"/rest/v1/rpc/confirm_order"_s, id)["message"], u"invalid_order_status"_s);
    QCOMPARE(order(course(2))["message"], u"already_enrolled"_s);
}

void SalesTest::aRefusedCardIsNoPayment()
{
    const auto ordered = order(course(3));
    const auto checkout = [&](const char *action) {
        return m_buyer.post(u"/functions/v1/mp-checkout"_s, {{"action", action}, {"order_id", ordered["id"]}});
    };
    const QString page = checkout("create")["url"];
    // This client never signs in, as a payment page opens in a separate browser. The address alone
    // identifies the payment, so one extra letter in it gives 404.
    Client browser(m_backend);
    QCOMPARE(browser.call("GET", page + u"x&decision=pay"_s).status, 404);
    // A declined card leaves the order pending, which is why the same page can still be used to
    // pay below.
    browser.call("GET", page + u"&decision=decline"_s);
    QCOMPARE(checkout("check")["status"], u"pending"_s);
    // Whoever pays while it leaves the catalogue gets what they ordered.
    m_backend.database().run(
        "update courses set in_catalog = false, is_published = false, store_visible = false, pricing_plan_id = null where id = ?",
        {course(3)});
    browser.call("GET", page + u"&decision=pay"_s);
    QCOMPARE(checkout("check")["status"], u"paid"_s);
    QCOMPARE(accessTo(course(3)), u"1"_s);
    // A paid order gets no second payment page. The staff member's check is refused as well, since
    // the checkout answers just the buyer of the order.
    QCOMPARE(checkout("create")["error"], u"invalid_order_status"_s);
    QCOMPARE(m_staff.post(u"/functions/v1/mp-checkout"_s, {{"action", "check"}, {"order_id", ordered["id"]}})["error"],
        u"not_your_order"_s);
}

void SalesTest::aPaymentInProcessIsLeftAlone()
{
    const QString course = findForSale(), id = order(course)["id"];
    const QString page = m_buyer.post(u"/functions/v1/mp-checkout"_s, {{"action", "create"}, {"order_id", id}})["url"];
    Client browser(m_backend);
    // The payment is neither accepted nor refused yet, so the money may still arrive. Until then
    // the buyer can neither start another payment, report a transfer nor cancel.
    browser.call("GET", page + u"&decision=wait"_s);
    QCOMPARE(m_buyer.post(u"/functions/v1/mp-checkout"_s, {{"action", "create"}, {"order_id", id}})["error"],
        u"invalid_order_status"_s);
    QCOMPARE(m_buyer.post(u"/rest/v1/rpc/report_payment"_s, {{"p_order_id", id}})["message"], u"invalid_order_status"_s);
    // This refusal comes as ok being false in the answer, unlike the two above, which carry a
    // message.
    QCOMPARE(call(m_buyer, u"cancel_my_order"_s, {{"p_order_id", id}})["ok"], false);

    // Staff may cancel it. What is paid then has to be given back.
    call(m_staff, u"cancel_order"_s, {{"p_order_id", id}});
    browser.call("GET", page + u"&decision=pay"_s);
    // The order stays cancelled and the issue is noted beside it. Joining the two columns checks
    // both at once, as a null in either would make the whole text null.
    QCOMPARE(value("select status || ' ' || gateway_issue from orders where id = ?", {id}), u"cancelled order_cancelled"_s);
    QCOMPARE(accessTo(course), u"0"_s);
}

void SalesTest::noOrderIsPaidForWhatTheyHave()
{
    // The order is placed before access is given, because ordering what one already has would be
    // refused.
    const QString course = findForSale(), id = order(course)["id"];
    // Replaces the buyer's enrolment in the course with an approved one that ends at the given
    // distance from now.
    const auto give = [&](const char *until) {
        m_backend.database().run("delete from course_enrollments where user_id = ? and course_id = ?", {m_buyerId, course});
        m_backend.database().run("insert into course_enrollments (user_id, organization_id, course_id, status, ends_at) "
                                 "values (?, ?, ?, 'approved', now(?))",
            {m_buyerId, institute, course, until});
    };
    // Two years outlast what the order would give, so confirming it would take money for nothing.
    // With ten days left, the same order adds time and may be confirmed.
    give("+2 years");
    const QJsonObject asked{{"p_order_id", id}};
    QCOMPARE(m_buyer.post(u"/rest/v1/rpc/report_payment"_s, asked).status, 200); // who has paid it all the same gets it back
    QCOMPARE(m_staff.post(u"/rest/v1/rpc/confirm_order"_s, asked)["message"], u"already_enrolled"_s);
    give("+10 days"); // what they would pay for lasts longer
    QCOMPARE(m_staff.post(u"/rest/v1/rpc/confirm_order"_s, asked).status, 200);
}

void SalesTest::reservedUntilItOpens()
{
    const auto ordered = order(course(5));
    // The price while the course can just be reserved.
    QCOMPARE(ordered["amount"], u"36"_s);
    call(m_staff, u"confirm_order"_s, {{"p_order_id", ordered["id"]}});
    QCOMPARE(accessTo(course(5)), u"0"_s);
    // 2592000 seconds are 30 days, enough to pass the opening date. The check that follows reads
    // the database directly, so it does not matter that a session would have expired by then.
    m_buyer.call("POST", u"/control"_s, R"({"clock_offset_s":2592000})");
    QCOMPARE(accessTo(course(5)), u"1"_s);
    m_buyer.call("DELETE", u"/control"_s);
    const auto watch = [&](const QString &kind, const QString &id) {
        return call(m_buyer, u"release_watch"_s, {{"p_type", kind}, {"p_id", id}, {"p_on", true}})["code"];
    };
    // The program has not opened yet, so the watch is accepted and the code is null. Course 1 has
    // no opening to wait for.
    QCOMPARE(watch(u"program"_s, u"d3000000-0000-4000-8000-000000000003"_s), QJsonValue());
    QCOMPARE(watch(u"course"_s, course(1)), u"not_pending"_s);
}

// Asks for more time in each way: too early, for a paid option without an order, by a paid order,
// and for the free option once and then again. The end of the enrolment is set by hand before each
// step, so that just one reason for refusal can apply.
void SalesTest::moreTime()
{
    const QString free = u"e1000000-0000-4000-8000-000000000001"_s, paid = u"e1000000-0000-4000-8000-000000000002"_s;
    const QString plan = value("select pricing_plan_id from courses where id = ?", {course(6)});
    m_backend.database().run(
        "update pricing_plans set extension_enabled = true, extension_free_mode = 'direct' where id = ?", {plan});
    m_backend.database().run("delete from pricing_plan_extensions where plan_id = ?", {plan});
    // Two options for the same plan: one month for nothing and two months for 10. The plan is
    // bound once and used in both rows through ?1.
    m_backend.database().run(
        "insert into pricing_plan_extensions (id, plan_id, access_value, price) values "
        "('e1000000-0000-4000-8000-000000000001', ?1, 1, 0), ('e1000000-0000-4000-8000-000000000002', ?1, 2, 10)",
        {plan});
    m_backend.database().run(
        "update course_enrollments set ends_at = now('+40 days') where user_id = ? and course_id = ?", {m_buyerId, course(6)});
    const auto ask = [&](const QString &option) {
        return call(
            m_buyer, u"request_access_extension"_s, {{"p_type", "course"}, {"p_id", course(6)}, {"p_extension_id", option}});
    };
    // With 40 days left the request comes too early; with two days left it may be made.
    QCOMPARE(ask(free)["code"], u"too_early"_s);
    m_backend.database().run(
        "update course_enrollments set ends_at = now('+2 days') where user_id = ? and course_id = ?", {m_buyerId, course(6)});
    // The option is within its time now, but it has a price and must go through an order.
    QCOMPARE(ask(paid)["code"], u"paid_option"_s);

    const auto ordered = order(course(6), paid);
    QVERIFY2(ordered["amount"] == u"10"_s, ordered.body.constData());
    const auto sellUnder = [&](const QJsonValue &id) {
        m_backend.database().run("update courses set pricing_plan_id = ? where id = ?", {id, course(6)});
    };
    // Without a plan the course cannot be sold to anyone new, yet the order already placed for
    // more time must still be honoured. The plan returns right after, before the free option is
    // asked for.
    sellUnder(QJsonValue()); // it has left the catalogue, and stays with them
    call(m_staff, u"confirm_order"_s, {{"p_order_id", ordered["id"]}});
    sellUnder(plan);
    const auto asked = m_staff.post(u"/rest/v1/rpc/org_access_extension_requests"_s, {{"p_org", institute}});
    QVERIFY(asked.status == 200 && !asked.body.contains("federico.luna")); // it was bought
    const QByteArray days =
        "select cast(julianday(ends_at) - julianday(now()) as integer) from enrollments where user_id = ? and product_id = ?";
    // Two days were left and two months are added, so about 61 to 64 days are expected. The bound
    // of 55 leaves room for short months and for the cast, which cuts off part of a day.
    QVERIFY(value(days, {m_buyerId, course(6)}).toInt() > 55);

    m_backend.database().run(
        "update course_enrollments set ends_at = now('-2 days') where user_id = ? and course_id = ?", {m_buyerId, course(6)});
    // The access ended two days ago and can still be extended. A month has at least 28 days, so 25
    // holds at any time of the year.
    QCOMPARE(ask(free)["status"], u"applied"_s);
    QVERIFY(value(days, {m_buyerId, course(6)}).toInt() > 25);
    // Brings the end near again, so that the next refusal is due to the free option being used up
    // and not to asking too early.
    m_backend.database().run(
        "update course_enrollments set ends_at = now('+2 days') where user_id = ? and course_id = ?", {m_buyerId, course(6)});
    QCOMPARE(ask(free)["code"], u"free_limit_reached"_s);
}

// Checks the rule that decides whether an order may still be paid, after what it depends on has
// been taken away. Each step removes one more thing and reads the reason anew.
void SalesTest::noOrderIsPaidForWhatWasTakenAway()
{
    // Never committed, so everything below is undone at the end of the test, including the
    // cancelled enrolments, the course without an organization and the emptied program.
    const server::Transaction takenBack(m_backend.database());
    // Empty text means that the order may be paid.
    const auto refusal = [&](const QString &id) { return value("select refused_payment(?)", {id}); };
    const QString plan = value("select pricing_plan_id from courses where id = ?", {course(6)});
    m_backend.database().run("update pricing_plans set extension_enabled = true where id = ?", {plan});
    m_backend.database().run("delete from pricing_plan_extensions where plan_id = ?", {plan});
    m_backend.database().run("insert into pricing_plan_extensions (id, plan_id, access_value, price) "
                             "values ('e1000000-0000-4000-8000-000000000003', ?1, 2, 10)",
        {plan});
    m_backend.database().run(
        "update course_enrollments set ends_at = now('+2 days') where user_id = ? and course_id = ?", {m_buyerId, course(6)});
    const QString more = order(course(6), u"e1000000-0000-4000-8000-000000000003"_s)["id"];
    QVERIFY(!more.isEmpty());
    QCOMPARE(refusal(more), u""_s);
    // An order for more time needs an enrolment to extend.
    m_backend.database().run("update course_enrollments set status = 'cancelled' where user_id = ?", {m_buyerId});
    QCOMPARE(refusal(more), u"not_enrolled"_s);
    m_backend.database().run("update courses set organization_id = null where id = ?", {course(6)}); // its loan has ended
    // The enrolment is still cancelled here, so the missing product takes precedence over
    // not_enrolled.
    QCOMPARE(refusal(more), u"product_not_found"_s);

    const QString program = u"d3000000-0000-4000-8000-000000000001"_s;
    // Written directly because order() handles courses and not programs. The order carries its own
    // price and length of access, as one placed by a client would.
    m_backend.database().run("insert into orders (id, user_id, organization_id, program_id, amount, access_value, access_unit) "
                             "values ('f9000000-0000-4000-8000-000000000001', ?, ?, ?, 95, 6, 'months')",
        {m_buyerId, institute, program});
    QCOMPARE(refusal(u"f9000000-0000-4000-8000-000000000001"_s), u""_s);
    m_backend.database().run("update organizations set plan_code = null where id = ?", {institute});
    QCOMPARE(refusal(u"f9000000-0000-4000-8000-000000000001"_s), u"org_cannot_sell"_s);
    // Put back, so that the refusal after it can come just from the program having no courses.
    m_backend.database().run("update organizations set plan_code = 'MW2' where id = ?", {institute});
    m_backend.database().run("delete from program_courses where program_id = ?", {program});
    QCOMPARE(refusal(u"f9000000-0000-4000-8000-000000000001"_s), u"product_empty"_s);
}

void SalesTest::whatIsDeletedWhileItIsPaid()
{
    const QString id = order(findForSale())["id"];
    const QString page = m_buyer.post(u"/functions/v1/mp-checkout"_s, {{"action", "create"}, {"order_id", id}})["url"];
    m_backend.database().run("update orders set course_id = null where id = ?", {id}); // as its deletion does
    Client browser(m_backend);
    const auto paid = browser.call("GET", page + u"&decision=pay"_s);
    // The page must say that nothing was charged, and the order must stay pending, since there is
    // nothing left to give for the money.
    QVERIFY2(paid.body.contains("No se hizo ningún cargo"), paid.body.constData());
    QCOMPARE(value("select status from orders where id = ?", {id}), u"pending"_s);

    // Whoever has transferred is heard, and can ask for the money.
    const QByteArray told = "select count(*) from notifications where type = 'order_payment_reported'";
    // Counted before and after, because earlier tests leave notifications of the same type. The
    // comparison asks for more and not for one more, as several people may be told.
    const int before = value(told).toInt();
    call(m_buyer, u"report_payment"_s, {{"p_order_id", id}, {"p_reference", "TR-3"}});
    QVERIFY(value(told).toInt() > before);
    QCOMPARE(call(m_buyer, u"open_withdrawal_ticket"_s,
                 {{"p_order_id", id}, {"p_body", "Ya no existe el curso"}, {"p_device", "app"}})["ok"],
        true);
}

void SalesTest::notPaidInTime()
{
    const QString late = order(course(4))["id"];
    QVERIFY(!late.isEmpty());
    // Moves the deadline into the past instead of waiting for it.
    m_backend.database().run("update orders set expires_at = now('-1 minutes') where id = ?", {late});
    QCOMPARE(m_buyer.post(u"/rest/v1/rpc/report_payment"_s, {{"p_order_id", late}, {"p_reference", "TR-2"}})["message"],
        u"order_expired"_s);
    // An expired order still occupies the course: a new one is refused with 409 until the buyer
    // cancels the old one. The order placed last stays open after this test.
    QCOMPARE(order(course(4)).status, 409);
    QCOMPARE(call(m_buyer, u"cancel_my_order"_s, {{"p_order_id", late}})["ok"], true);
    QCOMPARE(order(course(4)).status, 201);
}

void SalesTest::free()
{
    // Enrolling directly must not become a way around paying for a course that has a price.
    QCOMPARE(m_buyer.post(u"/rest/v1/rpc/enroll_in_course"_s, {{"p_course_id", course(1)}})["message"], u"payment_required"_s);
    const QString gratis =
        value("select c.id from courses c join pricing_plans p on p.id = c.pricing_plan_id where p.price = 0 and c.is_published");
    // Any enrolment from the demo data is removed, so that the first call creates one and the
    // second finds it. Repeating the call is no error; it just says so.
    m_backend.database().run("delete from course_enrollments where user_id = ? and course_id = ?", {m_buyerId, gratis});
    for (const bool had : {false, true})
        QCOMPARE(call(m_buyer, u"enroll_in_course"_s, {{"p_course_id", gratis}})["already_enrolled"], had);
}

void SalesTest::buyerData()
{
    // Forgets what the buyer has told this institute before, so that all the fields it requires
    // are missing at the start.
    m_backend.database().run("delete from legal_acceptances where organization_id is not null and user_id = ?", {m_buyerId});
    m_backend.database().run("delete from contacts where registered_user_id = ?", {m_buyerId});
    const auto status = [&] { return call(m_buyer, u"get_org_data_request_status"_s, {{"p_org", institute}}); };
    QCOMPARE(status()["missing"], (QJsonArray{"phone", "identification", "city"}));
    // The null for marketing means that no choice has been made yet, which is different from
    // false.
    QJsonObject answer{{"p_org", institute},
        {"p_fields", QJsonObject{{"phone", "+54 387 1"}, {"city", "Salta"}, {"identification_number", "1"}}},
        {"p_data_consent", false}, {"p_marketing_accepted", QJsonValue()}, {"p_device", "test"},
        {"p_texts", QJsonObject{{"data_consent", "Acepto"}}}};
    // All the fields are filled in, but without consent nothing may be kept.
    QCOMPARE(m_buyer.post(u"/rest/v1/rpc/submit_org_required_data"_s, answer)["message"], u"consent_required"_s);
    answer["p_data_consent"] = true;
    call(m_buyer, u"submit_org_required_data"_s, answer);
    // Only the choice about marketing: no consent is taken back.
    answer["p_data_consent"] = false;
    answer["p_fields"] = QJsonObject();
    // A refusal counts as a decision. It is stored as a row with accepted set to false, which the
    // staff read below.
    answer["p_marketing_accepted"] = false;
    call(m_buyer, u"submit_org_required_data"_s, answer);
    QCOMPARE(status()["missing"].toArray().size(), 0);
    QCOMPARE(status()["data_consent"], true);
    QCOMPARE(status()["marketing_decided"], true);
    // Its staff read what the buyer has answered.
    const auto read = [&](const QString &rows) { return m_staff.call("GET", u"/rest/v1/"_s + rows + m_buyerId).json(); };
    QCOMPARE(read(u"contacts?select=city&registered_user_id=eq."_s), (QJsonArray{QJsonObject{{"city", "Salta"}}}));
    QCOMPARE(read(u"legal_acceptances?select=accepted&document_type=eq.org_marketing&user_id=eq."_s),
        (QJsonArray{QJsonObject{{"accepted", false}}}));
}

// Two paid orders can stand behind the same access. Giving one back must not end what the other
// still pays for.
void SalesTest::aWithdrawalLeavesWhatElseWasPaidFor()
{
    m_backend.database().run("delete from course_enrollments where user_id = ? and course_id = ?", {m_buyerId, course(7)});
    const QString paid = order(course(7))["id"];
    call(m_staff, u"confirm_order"_s, {{"p_order_id", paid}});
    // Writes a new request for the paid order and lets staff resolve it. An empty note accepts the
    // request, while any other text rejects it with that text trimmed.
    const auto withdraw = [&](const QString &note) {
        const QString request = value("insert into withdrawal_requests (code, order_id, organization_id, user_id) "
                                      "select new_id(), id, organization_id, user_id from orders where id = ? returning id",
            {paid});
        return m_staff.post(u"/rest/v1/rpc/org_resolve_withdrawal"_s,
            {{"p_request_id", request}, {"p_accept", note.isEmpty()}, {"p_note", note.trimmed()}, {"p_revoke_access", true}});
    };
    // A single space therefore rejects with an empty note, and a rejection needs a reason.
    QCOMPARE(withdraw(u" "_s)["message"], u"note_required"_s);
    m_backend.database().run("insert into orders (user_id, organization_id, course_id, status) values (?, ?, ?, 'paid')",
        {m_buyerId, institute, course(7)});
    // The second paid order keeps the access alive. The answer itself gives its fields as text,
    // hence the word true, while call() gives JSON values.
    QCOMPARE(withdraw({})["access_shared"], u"true"_s);
    QCOMPARE(accessTo(course(7)), u"1"_s);
    m_backend.database().run("delete from orders where user_id = ? and id <> ?", {m_buyerId, paid});
    QCOMPARE(withdraw({})["access_shared"], u"false"_s);
    QCOMPARE(accessTo(course(7)), u"0"_s);
    QCOMPARE(value("select status from orders where id = ?", {paid}), u"refunded"_s);
}

void SalesTest::aNewReleaseMovesWhoReserved()
{
    // An earlier test has already reserved this course, and a second order for it would be
    // refused.
    m_backend.database().run("delete from course_enrollments where user_id = ? and course_id = ?", {m_buyerId, course(5)});
    call(m_staff, u"confirm_order"_s, {{"p_order_id", order(course(5))["id"]}});
    // Sets an opening date with presale switched on, so the price has to be more than nothing.
    const auto release = [&](const char *kind, const QString &id, const QString &from, double price) {
        return call(m_staff, u"set_product_release"_s,
            {{"p_type", kind}, {"p_id", id}, {"p_access_from", from}, {"p_presale_enabled", true}, {"p_presale_price", price},
                {"p_show_price", true}});
    };
    // Taken from the database so that it has the form in which starts_at is stored, since the two
    // are compared as text at the end.
    const QString later = value("select now('+60 days')");
    QCOMPARE(release("course", course(5), later, 0)["code"], u"presale_price_required"_s);
    // Course 1 is already in use, and a later opening would lock out those who study it.
    QCOMPARE(release("course", course(1), later, 30)["code"], u"has_active_students"_s);
    // Course 5 has just reservations, so it may move, and the reservations move with it.
    QVERIFY(release("course", course(5), later, 30)["moved"].toInt() >= 1);
    QCOMPARE(
        value("select starts_at from course_enrollments where user_id = ? and course_id = ?", {m_buyerId, course(5)}), later);
}

// The length of access and the option for more time belong to the order from the moment it is
// placed. The plan is changed between ordering and confirming, and the result must follow the old
// terms.
void SalesTest::anOrderKeepsWhatWasBought()
{
    const QString option = u"e1000000-0000-4000-8000-000000000003"_s;
    const auto run = [&](const QByteArray &sql, const server::Database::Values &values = {}) {
        m_backend.database().run(sql, values);
    };
    // An earlier test leaves an open order for course 4, which would block the one placed here.
    run("delete from orders where user_id = ?", {m_buyerId});
    run("delete from course_enrollments where user_id = ? and course_id = ?", {m_buyerId, course(4)});
    run("update course_enrollments set ends_at = now('+2 days') where user_id = ? and course_id = ?", {m_buyerId, course(6)});
    // There is no condition, so this changes every plan, and it is not undone afterwards.
    run("update pricing_plans set access_value = 6, access_unit = 'months', extension_enabled = true");
    // The same option id is used in another test, whose transaction has been taken back, so it is
    // free here.
    run("insert into pricing_plan_extensions (id, plan_id, access_value, price) select ?, pricing_plan_id, 2, 10 from courses where id = ?",
        {option, course(6)});
    const QString bought = order(course(4))["id"], extension = order(course(6), option)["id"];

    // From here on the plan offers one month and the option is gone. Both orders are confirmed
    // after that.
    run("update pricing_plans set access_value = 1");
    run("delete from pricing_plan_extensions where id = ?", {option});
    for (const QString &id : {bought, extension})
        call(m_staff, u"confirm_order"_s, {{"p_order_id", id}});
    // Takes the latest end, since the view may hold more than one enrolment for a product.
    const auto days = [&](const QString &product) {
        return value(
            "select cast(julianday(max(ends_at)) - julianday(now()) as integer) from enrollments where user_id = ? and product_id = ?",
            {m_buyerId, product})
            .toInt();
    };
    // Six months are at least 181 days, while the plan's new single month would give 31 at most,
    // so 150 tells them apart.
    QVERIFY(days(course(4)) > 150);
    // Two days left and two months more make 61 to 64 days. The upper bound catches an extension
    // that is added twice.
    QVERIFY2(days(course(6)) > 55 && days(course(6)) < 70, "two months more");
}

// Each row gives a statement that prepares the buyer's situation, and the reason for which a
// purchase is then refused. An empty reason means that they may buy.
void SalesTest::nobodyPaysForNothing_data()
{
    QTest::addColumn<QByteArray>("before");
    QTest::addColumn<QString>("refused");
    const auto row = [](const char *name, const QByteArray &before, const char *refused) {
        QTest::newRow(name) << before << QString::fromLatin1(refused);
    };
    // Builds the insert for one of the enrolment tables. The kind names both the table and its id
    // column, the product is an SQL expression, and the last part fills status, start and end.
    const auto enrolled = [](const QByteArray &kind, const QByteArray &product, const QByteArray &how) {
        return "insert into " + kind + "_enrollments (user_id, organization_id, " + kind +
            "_id, status, starts_at, ends_at) select ?1, ?2, " + product + ", " + how;
    };
    // Changes nothing; it merely uses the three bound values: buyer, institute and course.
    row("new", "select ?1, ?2, ?3", "");
    row("ended", enrolled("course", "?3", "'approved', now('-9 days'), now('-1 days')"), "");
    row("theirs", enrolled("course", "?3", "'approved', now('-9 days'), now('+1 days')"), "already_enrolled");
    // Access that has yet to begin counts as already theirs.
    row("reserved", enrolled("course", "?3", "'approved', now('+9 days'), now('+99 days')"), "already_enrolled");
    const QByteArray bundle = "'d5000000-0000-4000-8000-000000000001'";
    row("theirs by a bundle", enrolled("bundle", bundle, "'approved', null, null"), "already_enrolled");
    // The course bought on its own would last longer than the ten days left in the bundle, so the
    // purchase gives them something.
    row("theirs by a bundle that ends soon", enrolled("bundle", bundle, "'approved', null, now('+10 days')"), "");
    // The bundle ends two hours before the purchase would. This shows that the ends are compared
    // to the time and not rounded to days.
    row("theirs by a bundle that ends some hours sooner",
        enrolled("bundle", bundle,
            "'approved', null, (select timestamp(access_end(now(), access_value, access_unit), '-2 hours') "
            "from pricing_plans where id = (select pricing_plan_id from courses where id = ?3))"),
        "");
    // Having the program is not the same as having the course open, so buying it separately is
    // allowed.
    row("locked in their program",
        enrolled("program", "(select program_id from program_courses where course_id = ?3 limit 1)", "'approved', null, null"),
        "");
    row("paused", enrolled("course", "?3", "'suspended', now('-9 days'), now('+1 days')"), "access_paused");
    row("blocked",
        "insert into student_restrictions (organization_id, user_id, kind, reason) select ?2, ?1, 'blocked', 'Compartió su clave' where ?3 is not null",
        "access_blocked");
    // The condition compares the ids of buyer and institute, which always differ, so it gives 1
    // and sets the flag. Other rows use the same comparison as a condition that always holds.
    row("withdrawn", "update courses set master_disabled = (?1 <> ?2) where id = ?3", "product_not_found");
    row("not paid for",
        "update organization_billing set status = 'unpaid', current_period_end = now('-91 days') where organization_id = ?2 and ?1 <> ?3",
        "org_suspended");
    // An empty course may be sold; being announced for a later date without a presale, as in the
    // next row, is what prevents it.
    row("without contents yet", "update courses set chapters = '[]' where id = ?3 and ?1 <> ?2", "");
    row("announced",
        "insert into product_releases (product_type, product_id, access_from) select 'course', ?3, now('+9 days') where ?1 <> ?2",
        "not_released");
}

void SalesTest::nobodyPaysForNothing()
{
    QFETCH(QByteArray, before);
    QFETCH(QString, refused);
    // Undone after each row, so that no situation reaches the next one.
    const server::Transaction takenBack(m_backend.database());
    // Starts from a buyer without any access, since a course could also be theirs through a
    // program, career or bundle.
    for (const char *kind : {"course", "program", "career", "bundle"})
        m_backend.database().run(QByteArray("delete from ") + kind + "_enrollments where user_id = ?", {m_buyerId});
    // Puts the course into the bundle for all rows. It matters just for those that enrol the buyer
    // in that bundle.
    m_backend.database().run(
        "insert into bundle_items (bundle_id, course_id) values ('d5000000-0000-4000-8000-000000000001', ?)", {course(2)});
    m_backend.database().run(before, {m_buyerId, institute, course(2)});
    // The rule returns null when the purchase is allowed, which value() turns into the empty text
    // of the rows.
    QCOMPARE(value("select refused_purchase(?, ?, null)", {m_buyerId, course(2)}), refused);
}

QTEST_GUILESS_MAIN(SalesTest)
#include "sales_test.moc"
