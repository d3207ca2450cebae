#include "newticket.h"
#include "studentsupport.h"
#include "testbackend.h"
#include "ticketconversation.h"

class SupportTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("estudiante@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void whoCanWithdraw_data();
    void whoCanWithdraw();
    void aTicketFromBothSides();
    void refusalsKeepTheDialogOpen();

private:
    static constexpr auto institute = "b0000000-0000-4000-8000-000000000001";

    QString write(const QString &category, const QString &subject, const QString &body, const QString &order = {})
    {
        NewTicketState ticket;
        ticket.setProperty("organizationId", institute);
        ticket.setCategory(category);
        QString id;
        connect(&ticket, &NewTicketState::sent, this, [&id](const QString &sent) { id = sent; });
        ticket.send(subject, body, order);
        [&] { QTRY_VERIFY(!ticket.sending().busy); }();
        return id.isEmpty() ? ticket.sending().failure() : id;
    }

    std::unique_ptr<TestBackend> m_service;
};

void SupportTest::whoCanWithdraw_data()
{
    QTest::addColumn<Order>("order");
    QTest::addColumn<bool>("can");
    const QDateTime now = QDateTime::currentDateTime();
    const Order bought{.id = "1", .organizationId = institute, .status = "paid", .amount = 10, .createdAt = now.addDays(-40), .confirmedAt = now.addDays(-13)};
    const auto row = [&](const char *name, bool can, auto change) {
        Order order = bought;
        change(order);
        QTest::newRow(name) << order << can;
    };
    row("within the term", true, [](auto &) {});
    row("on the fourteenth day", true, [&](auto &order) { order.confirmedAt = now.addSecs(-14 * 86400 + 3600); });
    row("after it", false, [&](auto &order) { order.confirmedAt = now.addDays(-14); });
    row("not confirmed yet: since the order", false, [](auto &order) { order.confirmedAt = {}; });
    row("not paid", false, [](auto &order) { order.status = "pending"; });
    row("a present", false, [](auto &order) { order.paymentMethod = "courtesy"; });
    row("another institution's", false, [](auto &order) { order.organizationId = "x"; });
}

void SupportTest::whoCanWithdraw()
{
    QFETCH(Order, order);
    QTEST(isWithdrawable(order, institute, QDateTime::currentDateTime()), "can");
}

void SupportTest::aTicketFromBothSides()
{
    const QString id = write("pagos", "Factura", "¿Me mandan la factura?");
    signIn("coordinacion@demo.test");
    TicketConversationState staff;
    staff.setTicketId(id);
    QTRY_VERIFY(staff.reading().loaded);
    QVERIFY(staff.isStaff());
    staff.reply("Sale hoy.");
    QTRY_COMPARE(staff.ticket().status, "answered");

    signIn("estudiante@demo.test");
    TicketConversationState student;
    student.setTicketId(id);
    QTRY_COMPARE(student.messages()->rowCount(), 2);
    QVERIFY(!student.isStaff());

    // The institution closes it while the student writes: what was typed stays, and the ticket shows as closed.
    m_service->database().setClaims({});
    m_service->database().run("update support_tickets set status = 'closed' where id = ?", {id});
    QSignalSpy replied(&student, &TicketConversationState::replied);
    student.reply("¡Gracias!");
    QTRY_VERIFY(student.ticket().isClosed() && !student.writing().busy);
    QVERIFY(student.writing().failure().contains("cerrado"));
    QVERIFY(replied.isEmpty());
}

void SupportTest::refusalsKeepTheDialogOpen()
{
    QCOMPARE(write("consulta", "Eh", "Hola"), "El asunto debe tener entre 3 y 120 caracteres.");
    QCOMPARE(write("arrepentimiento", {}, "No era lo que buscaba"), "Elegí la compra.");
    const QString order = m_service->database().value("select id from orders where user_id = ? and status = 'paid' order by created_at limit 1",
        {backend().currentUserId()}).toString();
    QCOMPARE(write("arrepentimiento", {}, "No era lo que buscaba", order), "Ya pasaron los 14 días para arrepentirte de esta compra.");
}

QTEST_MAIN(SupportTest)
#include "support_test.moc"
