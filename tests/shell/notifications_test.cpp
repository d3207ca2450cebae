/*
 * Checks what notifications say and where they lead. The wording is tested by itself, with a type
 * and a payload, and needs no backend; the other tests sign in to a server of their own and go
 * through the inbox, the shell and the stores. Opening a notification can change the section and
 * the institution, and the institution in turn decides which unread ones are counted.
 */
#include "clock.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "notificationinbox.h"
#include "notificationkinds.h"
#include "snackbars.h"
#include "testbackend.h"

#include <QQmlComponent>
#include <QQmlEngine>

// The saved title and body are the same for every notification, so a test can tell them from
// wording made out of the payload.
static Notification about(const QString &type, const QJsonObject &payload)
{
    return {.type = type, .title = "Guardado", .body = "Texto guardado", .payload = payload};
}

class NotificationsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void saysWhatItKnows_data()
    {
        QTest::addColumn<QString>("type");
        QTest::addColumn<QJsonObject>("payload");
        QTest::addColumn<QString>("title");
        QTest::addColumn<QString>("inBody");

        const auto row = [](const char *name, const char *type, const QJsonObject &payload, const char *title,
                             const char *inBody) { QTest::newRow(name) << type << payload << title << inBody; };
        // Without a product name there is nothing to build a sentence from, so the saved texts
        // stay.
        row("nothing to say it with", "order_paid", {{"extension", true}}, "Guardado", "Texto guardado");
        // Both rules fit this payload. The extension wins over the courtesy payment.
        row("an extension before a gift", "order_paid",
            {{"product_name", "Yoga"}, {"extension", true}, {"payment_method", "courtesy"}}, "Extendiste tu acceso", "Yoga");
        // A courtesy without the name of a giver falls back to the saved texts, although the
        // product is known.
        row("a gift from nobody", "order_paid", {{"product_name", "Yoga"}, {"payment_method", "courtesy"}}, "Guardado",
            "Texto guardado");
        // A grade of blanks only counts as none; the sentence names the course instead.
        row("a blank grade", "assignment_graded", {{"course_name", "Yoga"}, {"status", "approved"}, {"grade", "  "}},
            "Aprobaste un trabajo", "Trabajo práctico, de Yoga.");
        // The number is written with a decimal comma: 85.5 becomes 85,5.
        row("a grade with decimals", "assignment_graded", {{"course_name", "Yoga"}, {"status", "approved"}, {"grade", 85.5}},
            "Aprobaste un trabajo", "Nota: 85,5.");
        // A date that cannot be read leaves its place in the sentence empty and does not bring
        // back the saved texts.
        row("an unreadable date", "access_expiring", {{"product_name", "Yoga"}, {"ends_at", "pronto"}},
            "Tu acceso está por vencer", "hasta el .");
        // An end at midnight on 10 March is told as the day before, 9/3/2027.
        row("a date", "access_expired", {{"product_name", "Yoga"}, {"ends_at", "2027-03-10T00:00:00"}}, "Tu acceso venció",
            "9/3/2027");
        row("several messages", "forum_message", {{"course_name", "Yoga"}, {"count", 3}}, "3 mensajes nuevos en Yoga",
            "Texto guardado");
        // A count that is not a number is treated like a single message.
        row("an unreadable count", "forum_message", {{"course_name", "Yoga"}, {"count", "x"}}, "Mensaje nuevo en Yoga",
            "Texto guardado");
        row("another kind", "order_sale", {{"product_name", "Yoga"}}, "Guardado", "Texto guardado");
    }

    void saysWhatItKnows()
    {
        QFETCH(QString, type);
        QFETCH(QJsonObject, payload);
        QFETCH(QString, inBody);
        const NotificationTexts texts = NotificationWording::of(about(type, payload));
        // The title has to match as a whole, the body only has to contain the given part.
        QTEST(texts.title, "title");
        QVERIFY2(texts.body.contains(inBody), qPrintable(texts.body));
    }

    void leadsToWhatItIsAbout()
    {
        const TestBackend server;
        signIn("estudiante@demo.test");
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        const struct {
            const char *type;
            QJsonObject payload;
            const char *section;
        } targets[] = {
            {"order_paid", {{"product_type", "program"}}, "mf_programas"},
            {"order_paid", {}, "mf_cursos"},
            {"access_expired", {{"product_type", "bundle"}, {"product_id", "b1"}}, "store_detail"},
            {"access_expired", {{"product_id", "c1"}}, "store_detail"},
            {"support_ticket_reply", {{"ticket_id", "t1"}}, "student_support"},
            {"forum_reply", {{"course_id", "c1"}}, "forum"},
            {"draft_rejected", {{"course_id", "c1"}}, "course_builder"},
            {"assignment_graded", {}, "my_assignments"},
            {"access_restored", {}, "my_assignments"},
        };
        for (const auto &[type, payload, section] : targets) {
            Notification notification = about(type, payload);
            // Already read, so the loop is only about where the notification leads.
            notification.readAt = Clock::now();
            wait(shared<NotificationInbox>().openTarget(notification));
            QCOMPARE(home.section(), section);
            if (home.section() == "store_detail")
                QCOMPARE(home.screenProperties()["kind"], payload["product_type"].toString("course"));
        }
        // Only whoever is to teach has to register first.
        shared<NotificationInbox>().openMembership("Norte", "r1", "coordinator");
        QTRY_COMPARE(home.section(), QString("guest_vinculos"));
    }

    void leadsToTheInstitutionThatItIsAbout()
    {
        TestBackend server;
        // This person administers two institutions, so there is another one to be led to.
        const QString email =
            server.database().value("select email from profiles where id = 'a0000000-0000-4000-8000-000000000012'").toString();
        signIn(email);
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        QStringList institutions = shared<InstitutionContextStore>().administered();
        QCOMPARE(institutions.size(), 2);
        // What remains first in the list is the institution that is not the current one.
        institutions.removeOne(home.institutionId());
        home.goToSection("org_orders");
        // Remembered under the current institution. It must be gone after the change, as a filter
        // of one institution has no meaning in the other.
        home.remember("org_orders", "a filter");
        QSignalSpy opened(&home, &HomeShell::sectionOpened);

        Notification notification = about("order_payment_reported", {{"organization_id", institutions.first()}});
        notification.readAt = Clock::now();
        // The first round changes the institution, the second finds it and the page already open.
        // The signal must come both times, so the spy counts 1 and then 2.
        for (int time = 1; time <= 2; ++time) {
            wait(shared<NotificationInbox>().openTarget(notification));
            QCOMPARE(home.institutionId(), institutions.first());
            QCOMPARE(home.section(), QString("org_orders"));
            QVERIFY(home.remembered("org_orders").isEmpty());
            QCOMPARE(opened.size(), time); // also when the page is open already
        }
    }

    void marksAsReadWhatTheInstitutionShows()
    {
        const TestBackend server;
        signIn("instructor@demo.test");
        wait(shared<HomeShell>().startForUser());
        NotificationsStore &store = shared<NotificationsStore>();
        // Three are unread while no institution is chosen. Choosing one narrows the count to its
        // two, marking those leaves zero, and going back to no choice shows the one that was left:
        // 3 - 2 = 1.
        QTRY_COMPARE(store.unreadCount(), 3);
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQmlComponent component(&engine);
        // A binding in QML, to see that the count also announces its change when only the
        // institution was chosen and no notification was altered.
        component.setData("import QtQml; import Tavello; QtObject { property int count: NotificationsStore.unreadCount }", {});
        const std::unique_ptr<QObject> badge(component.create());
        QVERIFY2(badge, qPrintable(component.errorString()));
        shared<HomeShell>().chooseInstitution("b0000000-0000-4000-8000-000000000001");
        QTRY_COMPARE(store.unreadCount(), 2);
        QCOMPARE(badge->property("count"), 2);
        wait(shared<NotificationInbox>().markShownRead());
        QTRY_COMPARE(store.unreadCount(), 0);
        shared<HomeShell>().chooseInstitution({});
        QTRY_COMPARE(store.unreadCount(), 1);
        wait(shared<NotificationInbox>().openTarget(store.all().value(0)));
        wait(shared<NotificationInbox>().markShownRead());
        QTRY_COMPARE(store.unreadCount(), 0);
    }

    void answersAnInvitation()
    {
        const TestBackend server;
        signIn("estudiante@demo.test");
        wait(shared<HomeShell>().startForUser());
        const QList<ContactInvitation> invitations = wait(loadMyContactInvitations());
        QCOMPARE(invitations.size(), 1);
        QCOMPARE(invitations.first().institutionName, QString("Centro Aconcagua"));
        const Notification notification = about("contact_invitation", {{"contact_id", invitations.first().id}});
        QSignalSpy opened(&shared<NotificationInbox>(), &NotificationInbox::invitationOpened);
        shared<NotificationInbox>().open(notification);
        QTRY_COMPARE(opened.size(), 1);
        // The same query serves twice, for the update here and for reading the row after the
        // answer.
        auto profile = backend().from("profiles").select("student_role_enabled").eq("id", backend().currentUserId());
        // With the student role switched off, accepting has to switch it on again, or the new
        // student would not get the student's menu.
        wait(profile.update({{"student_role_enabled", false}}));
        QVERIFY(wait(answerContactInvitation(invitations.first(), true)));
        QCOMPARE(wait(profile.row())["student_role_enabled"], true);
        QTRY_VERIFY(snackBars().current().text.startsWith("Ya sos alumno de Centro Aconcagua."));
        // Clears the first message away so that current() can show the next one.
        snackBars().close();
        shared<NotificationInbox>().open(notification);
        QTRY_COMPARE(snackBars().current().text, "Esta invitación ya no espera respuesta.");
        // The second opening ended in the message alone: an invitation that has been answered is
        // not put before the person again.
        QCOMPARE(opened.size(), 1);
        // Answering twice is refused with false, and the answered invitation is no longer in the
        // list.
        QVERIFY(!wait(answerContactInvitation(invitations.first(), true)));
        QVERIFY(wait(loadMyContactInvitations()).isEmpty());
    }
};

QTEST_MAIN(NotificationsTest)
#include "notifications_test.moc"
