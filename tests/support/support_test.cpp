/*
 * Runs the states behind the support screens against a TestBackend that lives for one test:
 * tickets opened and answered from both sides, withdrawals from a purchase, contact data and the
 * ticket list. A test drives a state, waits for its answer and then compares the state or the
 * database. Disturbances are set on the backend before the call they should hit: "drop" keeps a
 * request from being carried out, "lose" carries it out but loses the answer, "hold" delays it
 * until calmDown(). The signed-in person is global, so signIn() also changes whom states made
 * earlier act for.
 */
#include "clock.h"
#include "finditem.h"
#include "institutioncontextstore.h"
#include "institutionsupport.h"
#include "newticket.h"
#include "notificationsstore.h"
#include "studentsupport.h"
#include "testbackend.h"
#include "ticketconversation.h"
#include "userstores.h"

#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>

class SupportTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // The backend has to stand before anybody signs in. A new one for each test keeps changed
        // orders and tickets out of the next.
        m_service = std::make_unique<TestBackend>();
        signIn("estudiante@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void whoCanWithdraw_data();
    void whoCanWithdraw();
    void aTicketFromBothSides();
    void twoOfTheStaffAnswer();
    void theNewestFilterStands();
    void contactDataIsNeverLost();
    void refusalsKeepTheDialogOpen();
    void opensOneTicketThoughTheAnswerIsLost();
    void withdrawsFromTheChosenPurchase();
    void namesWhoSellsToWhomHasOnlyOrdered();
    void oneWithdrawalIsNotAnother();

private:
    static constexpr auto institute = "b0000000-0000-4000-8000-000000000001";

    // Opens a ticket as whoever is signed in and returns its id, or the failure text if none was
    // sent, so a caller can compare either with what it expects.
    QString write(const QString &category, const QString &subject, const QString &body, const QString &order = {})
    {
        NewTicketState ticket;
        ticket.setProperty("institutionId", institute);
        ticket.setCategory(category);
        QString id;
        connect(&ticket, &NewTicketState::sent, this, [&id](const QString &sent) { id = sent; });
        ticket.send(subject, body, order);
        // QTRY_VERIFY leaves its function with a plain return, which a function returning a
        // QString doesn't allow, hence the lambda. After a timeout only the lambda ends and the
        // lines below still run.
        [&] { QTRY_VERIFY(!ticket.sending().busy); }();
        return id.isEmpty() ? ticket.sending().failure() : id;
    }

    // The oldest order of the signed-in person at the institute that was paid with money. It is an
    // empty string if there is none, which send() takes as no purchase chosen.
    QString paidOrder()
    {
        return m_service->database()
            .value("select id from orders where user_id = ? and organization_id = ? and status = 'paid' and amount > 0"
                   " and payment_method <> 'courtesy' order by created_at limit 1",
                {backend().currentUserId(), institute})
            .toString();
    }

    // Signs in and waits until an institution is current, because the states of the institution's
    // side are created right after this and need one.
    static void workFor(const QString &person)
    {
        signIn(person);
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }

    std::unique_ptr<TestBackend> m_service;
};

void SupportTest::whoCanWithdraw_data()
{
    QTest::addColumn<Order>("order");
    QTest::addColumn<bool>("can");
    const QDateTime now = QDateTime::currentDateTime();
    // The row that may be withdrawn from: ordered 40 days ago but confirmed 13 days ago, so the
    // confirmation must be what counts. Each row below changes one thing in a copy.
    const Order bought{.id = "1",
        .institutionId = institute,
        .status = "paid",
        .amount = 10,
        .createdAt = now.addDays(-40),
        .confirmedAt = now.addDays(-13)};
    const auto row = [&](const char *name, bool can, auto change) {
        Order order = bought;
        change(order);
        QTest::newRow(name) << order << can;
    };
    row("within the term", true, [](auto &) {});
    // 14 × 86400 s is fourteen full days; the 3600 s added back leave one hour of the term.
    row("on the fourteenth day", true, [&](auto &order) { order.confirmedAt = now.addSecs(-14 * 86400 + 3600); });
    // The limit itself is already outside: the test asks with a slightly later time, so at least
    // fourteen full days have passed.
    row("after it", false, [&](auto &order) { order.confirmedAt = now.addDays(-14); });
    // Without a confirmation the term runs from createdAt, and 40 days are too many.
    row("not confirmed yet: since the order", false, [](auto &order) { order.confirmedAt = {}; });
    row("not paid", false, [](auto &order) { order.status = "pending"; });
    row("a present", false, [](auto &order) { order.paymentMethod = "courtesy"; });
    row("another institution's", false, [](auto &order) { order.institutionId = "x"; });
}

void SupportTest::whoCanWithdraw()
{
    QFETCH(Order, order);
    QTEST(isWithdrawable(order, institute, QDateTime::currentDateTime()), "can");
}

void SupportTest::namesWhoSellsToWhomHasOnlyOrdered()
{
    signIn("invitada@demo.test");
    // Inserted directly, as a transfer that was reported but isn't paid. The person needs some
    // order for the institution to appear among their contacts.
    m_service->database().run(
        "insert into orders (user_id, organization_id, course_id, amount, currency, payment_method, status) "
        "select ?, organization_id, id, 10, 'USD', 'bank_transfer', 'payment_reported' from courses where id like 'c0000000%02'",
        {backend().currentUserId()});
    // Twenty days is more than the fourteen of the term, yet the contact must go on taking
    // withdrawals. The clock is set before the state is created, so that its reading already
    // happens under it.
    const StoppedClock fast(QDateTime::currentDateTime().addDays(20));
    StudentSupportState support;
    QTRY_VERIFY(support.reading().loaded);
    QCOMPARE(support.contacts().size(), 1);
    // Somebody who has only ordered can't open a ticket here, so an email address must be there to
    // write to.
    QVERIFY(!support.contacts()[0].takesTickets && !support.contacts()[0].email.isEmpty());
    QVERIFY(support.contacts()[0].takesWithdrawals);
}

void SupportTest::aTicketFromBothSides()
{
    const QString id = write("pagos", "Factura", "¿Me mandan la factura?");
    signIn("coordinacion@demo.test");
    TicketConversationState staff;
    staff.setTicketId(id);
    QTRY_VERIFY(staff.reading().loaded);
    QVERIFY(staff.isStaff());
    // Set after the first reading, which would otherwise use up the one failure. The reply itself
    // is stored, but reading the thread afterwards fails with 400, so the new status and the
    // second row can't depend on that reading.
    m_service->disturb({{"call", "rpc/support_ticket_thread"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
    staff.reply("Sale hoy.");
    QTRY_COMPARE(staff.ticket().status, "answered");
    QCOMPARE(staff.messages()->rowCount(), 2); // though it couldn't be read back

    signIn("estudiante@demo.test");
    TicketConversationState student;
    student.setTicketId(id);
    QTRY_COMPARE(student.messages()->rowCount(), 2);
    QVERIFY(!student.isStaff());

    // What arrives is there at once.
    m_service->database().setClaims({});
    // Written past the reply procedure, so the open state learns of it only through the
    // notification below. The author is the student's own id; the side is what marks the message
    // as the institution's.
    m_service->database().run(
        "insert into support_messages (ticket_id, author_id, side, body) select ?, user_id, 'staff', 'Va adjunta.' from support_tickets where id = ?",
        {id, id});
    Q_EMIT shared<NotificationsStore>().arrived({.type = "support_ticket_reply", .payload = {{"ticket_id", id}}});
    QTRY_COMPARE(student.messages()->rowCount(), 3);

    // The institution closes it while the student writes: what was typed stays, and the ticket shows as closed.
    m_service->database().setClaims({});
    // The state isn't told of this, so it still takes the ticket for open when the reply is sent.
    m_service->database().run("update support_tickets set status = 'closed' where id = ?", {id});
    QSignalSpy replied(&student, &TicketConversationState::replied);
    student.reply("¡Gracias!");
    QTRY_VERIFY(student.ticket().isClosed() && !student.writing().busy);
    QVERIFY(student.writing().failure().contains("cerrado"));
    QVERIFY(replied.isEmpty());
}

void SupportTest::twoOfTheStaffAnswer()
{
    const QString id = write("pagos", "Factura", "¿Me mandan la factura?");
    signIn("administracion@demo.test");
    TicketConversationState staff;
    staff.setTicketId(id);
    // Loaded before the colleague answers, so this state knows one message while the ticket soon
    // has two.
    QTRY_VERIFY(staff.reading().loaded);

    signIn("coordinacion@demo.test");
    TicketConversationState colleague;
    colleague.setTicketId(id);
    QTRY_VERIFY(colleague.reading().loaded);
    colleague.reply("Sale hoy.");
    QTRY_COMPARE(colleague.ticket().status, "answered");

    // Who hasn't seen that answers as well, and the connection is lost before they hear that it arrived.
    signIn("administracion@demo.test");
    QSignalSpy replied(&staff, &TicketConversationState::replied);
    // The reply is stored, but its answer is lost, and the reading that could show it is dropped
    // as well. The state can only report a failure, although the message exists.
    m_service->disturb({{"call", "rpc/reply_support_ticket"}, {"times", 1}, {"lose", true}});
    m_service->disturb({{"call", "rpc/support_ticket_thread"}, {"times", 1}, {"drop", true}});
    staff.reply("Ya te la mandé.");
    QTRY_VERIFY(!staff.writing().busy && !staff.writing().failure().isEmpty());
    // Sending the same text again must find the message already stored: one replied signal in all,
    // and three messages below instead of four.
    staff.reply("Ya te la mandé.");
    QTRY_VERIFY(!staff.writing().busy);
    QCOMPARE(staff.writing().failure(), "");
    QCOMPARE(replied.size(), 1);
    QStringList said;
    // messages() hands out a general model; the cast gives the typed rows, and is valid only as
    // long as the model really is a Rows<SupportMessage>.
    for (const SupportMessage &message : static_cast<Rows<SupportMessage> *>(staff.messages())->all())
        said.append((message.isMine ? "Vos" : message.authorName) + ": " + message.body);
    QCOMPARE(
        said, QStringList({"Lucía Fernández: ¿Me mandan la factura?", "Carolina Benítez: Sale hoy.", "Vos: Ya te la mandé."}));

    // The same again isn't taken for the one before.
    m_service->disturb({{"call", "rpc/reply_support_ticket"}, {"times", 1}, {"drop", true}});
    // This time the request doesn't arrive at all. The equal text stored earlier must not make it
    // pass for sent, so a failure is expected.
    staff.reply("Ya te la mandé.");
    QTRY_VERIFY(!staff.writing().busy && !staff.writing().failure().isEmpty());

    // Nobody closes it on a question that they haven't read.
    m_service->database().setClaims({});
    m_service->database().run("insert into support_messages (ticket_id, author_id, side, body) "
                              "select id, user_id, 'student', '¿Y la de mayo?' from support_tickets where id = ?",
        {id});
    // The number is how many messages the person closing has seen. The ticket holds 4 by now, so
    // closing with 3 is refused and the failure quotes the unread one.
    staff.close(3);
    QTRY_VERIFY(staff.writing().failure().contains("Mensaje nuevo: ¿Y la de mayo?"));
    QVERIFY(!staff.ticket().isClosed());

    // The colleague closes it first.
    m_service->database().run("update support_tickets set status = 'closed' where id = ?", {id});
    // All 4 are counted now. That the ticket is closed already is the result wanted, so it isn't a
    // failure.
    staff.close(4);
    QTRY_VERIFY(staff.ticket().isClosed() && !staff.writing().busy);
    QCOMPARE(staff.writing().failure(), "");
}

void SupportTest::theNewestFilterStands()
{
    const QString id = write("pagos", "Factura", "¿Me mandan la factura?");
    workFor("coordinacion@demo.test");
    InstitutionSupportState support;
    // Looks through the rows as they are at the moment of the call, so it can be asked again after
    // each change of filter.
    const auto isListed = [&] {
        for (int row = 0; row < support.tickets()->rowCount(); ++row) {
            if (support.tickets()->index(row, 0).data(Qt::UserRole).value<SupportTicket>().id == id)
                return true;
        }
        return false;
    };
    QTRY_VERIFY(isListed());

    m_service->disturb({{"call", "rpc/org_support_tickets"}, {"times", 1}, {"hold", true}});
    support.setStatus("");
    // Makes sure that the older request is under way before the filter changes; otherwise the two
    // answers might not arrive in the wrong order.
    m_service->waitUntilDisturbed();
    support.setStatus("closed");
    // The ticket is open, so the answer for "closed" leaves it out. The held answer comes after
    // this one, and would bring the ticket back if it were still accepted.
    QTRY_VERIFY(support.reading().loaded);
    m_service->calmDown(); // the answer to what was chosen before arrives
    QVERIFY(!isListed());
}

void SupportTest::contactDataIsNeverLost()
{
    workFor("coordinacion@demo.test");
    // A success by its status, but with a body that isn't JSON: it has to count as a failed
    // reading, not as empty contact data.
    m_service->disturb({{"call", "rpc/get_org_support"}, {"times", 1}, {"fail", QJsonObject{{"status", 200}, {"body", "?"}}}});
    SupportChannelsState channels;
    QTRY_VERIFY(!channels.reading().failure().isEmpty());
    channels.setProperty("email", "soporte@instituto.example");
    // Saving does nothing while the stored data is unknown, since the form's blank fields could
    // overwrite it.
    channels.save();
    QVERIFY(!channels.isUnsaved() && !channels.saving().busy);

    channels.reload();
    QTRY_VERIFY(channels.reading().loaded);
    const QString address = channels.property("address").toString();
    QSignalSpy saved(&channels, &SupportChannelsState::saved);
    channels.setProperty("whatsapp", "123");
    channels.save();
    // "123" has 3 digits and the limits are 8 and 15. The refusal must leave the form unsaved and
    // send no saved signal.
    QTRY_VERIFY(channels.saving().failure().contains("8 y 15"));
    QVERIFY(saved.isEmpty() && channels.isUnsaved());
    channels.setProperty("whatsapp", " +54 9 362 412-3456 ");
    // Somebody else saves after this form was read. The next save is therefore refused and says
    // what is stored now, here an empty WhatsApp; saving once more after that notice goes through.
    wait(saveSupportChannels(institute, {.email = "mesa@lapacho.example", .whatsapp = {}, .address = address, .hours = {}}));
    channels.save();
    QTRY_VERIFY(channels.saving().failure().contains("WhatsApp: vacío"));
    channels.save();
    QTRY_COMPARE(saved.size(), 1);

    signIn("estudiante@demo.test");
    StudentSupportState student;
    QTRY_VERIFY(student.reading().loaded);
    const auto contact = std::ranges::find(student.contacts(), institute, &SupportContact::institutionId);
    QVERIFY(contact != student.contacts().end());
    // The number comes from this form, reduced to its 13 digits, and the email from the save in
    // between: a field that wasn't edited here must not undo a newer value.
    QCOMPARE(contact->whatsapp + ' ' + contact->email, "5493624123456 mesa@lapacho.example");
    QCOMPARE(contact->address, address);
}

void SupportTest::refusalsKeepTheDialogOpen()
{
    // "Eh" has 2 characters, one below the minimum.
    QCOMPARE(write("consulta", "Eh", "Hola"), "El asunto debe tener entre 3 y 120 caracteres.");
    QCOMPARE(write("arrepentimiento", {}, "No era lo que buscaba"), "Elegí la compra.");
    // The sample order is past its term as it stands, which is why the tests that need a
    // withdrawal set confirmed_at to now() first.
    QCOMPARE(write("arrepentimiento", {}, "No era lo que buscaba", paidOrder()),
        "Ya pasaron los 14 días para arrepentirte de esta compra.");
}

void SupportTest::opensOneTicketThoughTheAnswerIsLost()
{
    m_service->database().run(
        "update orders set confirmed_at = now() where user_id = ? and status = 'paid'", {backend().currentUserId()});
    // The empty string goes through an ordinary ticket, the order through a withdrawal, as each
    // has its own procedure.
    for (const QString &paid : {QString(), paidOrder()}) {
        NewTicketState ticket;
        ticket.setProperty("institutionId", institute);
        ticket.setCategory(paid.isEmpty() ? "consulta" : "arrepentimiento");
        QSignalSpy sent(&ticket, &NewTicketState::sent);
        const QString procedure = paid.isEmpty() ? "rpc/open_support_ticket" : "rpc/open_withdrawal_ticket";
        m_service->disturb({{"call", procedure}, {"times", 1}, {"lose", true}});
        // Looking the ticket up after the lost answer fails too, so the first attempt can't find
        // out that it succeeded.
        m_service->disturb({{"call", "rpc/my_support_tickets"}, {"times", 1}, {"drop", true}});
        for (int attempt : {0, 1}) {
            ticket.send("Factura", "¿Me la mandan?", paid);
            QTRY_VERIFY(!ticket.sending().busy);
            // The attempt's number is also the count expected: 0 signals after the first, 1 after
            // the second.
            QCOMPARE(sent.size(), attempt);
        }
    }
    // Four sends, two for each kind, may leave only two messages; a third would mean that a repeat
    // opened another ticket.
    QCOMPARE(m_service->database().value("select count(*) from support_messages where body = '¿Me la mandan?'").toInt(), 2);
}

void SupportTest::withdrawsFromTheChosenPurchase()
{
    m_service->database().run(
        "update orders set confirmed_at = now() where user_id = ? and status = 'paid'", {backend().currentUserId()});
    QQmlEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    QQuickWindow window;
    window.resize(800, 800);
    window.show();
    QQmlComponent component(&engine);
    component.setData(R"(
        import QtQuick
        import Tavello.Support
        Item {
            property alias dialog: dialog
            NewTicketDialog {
                id: dialog
                institutionId: "b0000000-0000-4000-8000-000000000001"
                contacts: [{name: "A", institutionId: "b0000000-0000-4000-8000-000000000001"}, {name: "B", institutionId: "other"}]
            }
        })",
        QUrl());
    const std::unique_ptr<QQuickItem> page(qobject_cast<QQuickItem *>(component.create()));
    QVERIFY2(page, qPrintable(component.errorString()));
    page->setParentItem(window.contentItem());
    auto *dialog = qvariant_cast<QObject *>(page->property("dialog"));
    QMetaObject::invokeMethod(dialog, "open");
    QTRY_VERIFY(dialog->property("opened").toBool());
    // Finds a control by its label. It throws instead of returning null, because the callers use
    // the pointer at once.
    const auto field = [&window](const QString &label) {
        QQuickItem *item = findItem(window.contentItem(), [&label](const auto *one) { return one->property("label") == label; });
        return item ? item : throw std::runtime_error("No field " + label.toStdString());
    };
    /// By the arrow keys, from the first one on.
    const auto choose = [&](const QString &label, int down) {
        field(label)->forceActiveFocus();
        for (int i = 0; i < down; ++i)
            QTest::keyClick(&window, Qt::Key_Down);
    };
    // The sixth topic below the first is the one that brings up the field for the purchase.
    choose("Tema", 6);
    QQuickItem *orders = field("Compra");
    QTRY_VERIFY(orders->isVisible() && orders->property("count").toInt() > 1);
    // No purchase is chosen in advance. From -1 one press of Down reaches index 0, and two reach
    // index 1.
    QCOMPARE(orders->property("currentIndex"), -1);

    choose("Compra", 1);
    choose("Institución", 1);
    QCOMPARE(orders->property("chosen"), ""); // it was the other institution's
    // Back to the first institution. Taking the second purchase this time shows that the choice is
    // what gets sent, not simply the first in the list.
    field("Institución")->forceActiveFocus();
    QTest::keyClick(&window, Qt::Key_Up);
    choose("Compra", 2);
    const QString chosen = orders->property("chosen").toString();
    // The entry's text ends with the first 8 characters of the order's id in capitals, which ties
    // what is read to what is sent.
    QVERIFY(orders->property("displayText").toString().endsWith(chosen.left(8).toUpper()));
    field("¿Por qué te arrepentiste?")->setProperty("text", "No era lo que buscaba");
    QMetaObject::invokeMethod(dialog, "tryAccept");
    QTRY_VERIFY(!dialog->property("opened").toBool());
    QCOMPARE(m_service->database().value("select order_id from withdrawal_requests order by requested_at desc limit 1"), chosen);

    NewTicketState next;
    next.setProperty("institutionId", institute);
    next.loadOrders();
    QTRY_VERIFY(next.ordersReading().loaded);
    // A purchase already withdrawn from must not be offered again.
    for (const QVariant &order : next.orders())
        QVERIFY(order.toMap()["value"] != chosen);
}

void SupportTest::oneWithdrawalIsNotAnother()
{
    m_service->database().run(
        "update orders set confirmed_at = now() where user_id = ? and status = 'paid'", {backend().currentUserId()});
    // Exactly one request counts as open, so a duplicate fails the test just as a missing one
    // does.
    const auto isOpen = [this](const QString &order) {
        return m_service->database().value("select count(*) from withdrawal_requests where order_id = ?", {order}).toInt() == 1;
    };
    const QString order = paidOrder();
    // This one doesn't arrive. The three tickets share category and reason, so the order alone
    // tells them apart: the second must not pass for a repeat of the first, nor the third for the
    // second.
    m_service->disturb({{"call", "rpc/open_withdrawal_ticket"}, {"times", 1}, {"drop", true}});
    write("arrepentimiento", {}, "No era lo que buscaba", order);
    QVERIFY(!isOpen(order));
    const QString other =
        m_service->database()
            .value("select id from orders where user_id = ? and organization_id = ? and status = 'paid' and amount > 0"
                   " and payment_method <> 'courtesy' and id <> ? limit 1",
                {backend().currentUserId(), institute, order})
            .toString();
    write("arrepentimiento", {}, "No era lo que buscaba", other);
    QVERIFY(isOpen(other));
    write("arrepentimiento", {}, "No era lo que buscaba", order);
    QVERIFY(isOpen(order));
}

QTEST_MAIN(SupportTest)
#include "support_test.moc"
