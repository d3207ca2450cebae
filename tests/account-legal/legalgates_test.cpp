/*
 * Checks the gates for legal documents and for the birth date against a TestBackend whose calls
 * can be made to fail. The usual path is to sign in, create a gate state, wait until it asks or
 * opens, and then take the steps of a person in front of it. A second state, created afterwards,
 * shows whether the answer was stored on the server or only remembered by the first.
 */
#include "birthdategate.h"
#include "finditem.h"
#include "homeshell.h"
#include "legaldocumentdialog.h"
#include "legaldocumentsgate.h"
#include "testbackend.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

class LegalGatesTest : public QObject {
    Q_OBJECT

private:
    // Either outcome ends the wait, so a test still has to check which of the two it got.
    template <class Gate> static void waitFor(const Gate &gate) { QTRY_VERIFY(gate.asking() || gate.isOpen()); }
    // The order matters: accepting has no effect on a document that isn't marked as read.
    static void readAndAccept(LegalDocumentsGateState &gate)
    {
        gate.markRead();
        gate.setAccepted(true);
    }
    // Makes the named call answer once with this status and a JSON body that holds the code and
    // the message.
    static QJsonObject refusal(const QString &call, const QString &code, const QString &message = {}, int status = 400)
    {
        return {{"call", call}, {"times", 1},
            {"fail", QJsonObject{{"status", status}, {"body", QJsonObject{{"code", code}, {"message", message}}}}}};
    }

private Q_SLOTS:
    void documentsAreAcceptedOneAfterTheOther()
    {
        TestBackend server;
        signIn("federico.luna@demo.test");
        LegalDocumentsGateState gate;
        QVERIFY(!gate.isOpen());
        waitFor(gate);
        QCOMPARE(gate.documents().size(), 3);

        gate.setAccepted(true);
        QVERIFY2(!gate.isAccepted(), "not read yet");
        // Without an acceptance this must not move on, so the index stays at 0.
        gate.proceed();
        QCOMPARE(int(gate.index()), 0);
        readAndAccept(gate);
        gate.proceed();
        QVERIFY2(!gate.isRead() && !gate.isAccepted(), "the next one is another");
        readAndAccept(gate);
        gate.proceed();
        readAndAccept(gate);

        // The third document is accepted by now, so the next proceed() records the acceptances
        // instead of showing another document. The dropped call must leave the acceptance in
        // place, for a simple second try.
        server.disturb({{"call", "rpc/legal_accept"}, {"times", 1}, {"drop", true}});
        gate.proceed();
        QTRY_VERIFY(!gate.recording().failure().isEmpty());
        QVERIFY(gate.isAccepted() && !gate.isOpen());

        // Twice in a row, as with a double click: there must still be three rows, one for each
        // document.
        gate.proceed();
        gate.proceed();
        QTRY_VERIFY(gate.isOpen());
        QCOMPARE(server.database()
                     .value("select count(*) from legal_acceptances where channel = 'app_gate' "
                            "and user_id = (select id from profiles where email = 'federico.luna@demo.test')")
                     .toInt(),
            3);

        LegalDocumentsGateState next;
        waitFor(next);
        QVERIFY(next.isOpen());
    }

    void theKeyboardStaysInFrontOfTheHome()
    {
        TestBackend server;
        signIn("federico.luna@demo.test");
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData("import QtQuick; import QtQuick.Window; import Tavello\n"
                        "Window { width: 1280; height: 720; visible: true; ScreenLoader {"
                        " anchors.fill: parent; focus: true; screen: Navigator.urlOf('HomeShellScreen.qml') } }");
        const auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        QTRY_VERIFY(findItemOf("LegalDocumentPage", window.contentItem()) && !shared<HomeShell>().section().isEmpty());
        // Loads a page into the home behind the document, which is when the focus could move away
        // from it.
        shared<HomeShell>().beginSection("profile");
        QTRY_VERIFY(findItemOf("ProfilePage", window.contentItem()));
        QCOMPARE(window.activeFocusItem(), findItemOf("LegalDocumentPage", window.contentItem()));
    }

    void anOlderBackendIsUnderstood()
    {
        TestBackend server;
        signIn("federico.luna@demo.test");
        // PGRST202 is PostgREST's code for a function it can't find, so this stands for a server
        // without that call. The gate has to ask all the same.
        server.disturb(refusal("rpc/legal_pending", "PGRST202", {}, 404));
        LegalDocumentsGateState gate;
        waitFor(gate);
        QVERIFY(!gate.isOpen());

        // The viewer has to get its document without this call as well.
        server.disturb(refusal("rpc/legal_active", "PGRST202", {}, 404));
        LegalDocumentDialogState viewer;
        viewer.load("privacy_policy");
        QTRY_VERIFY(viewer.reading().loaded);
        QCOMPARE(viewer.document().type, "privacy_policy");
    }

    void whoeverCannotBeCheckedComesIn()
    {
        TestBackend server;
        signIn("federico.luna@demo.test");
        // Leaves the birth date gate something to ask for, once the server can be reached.
        server.database().run("update profiles set birth_date = null where email = 'federico.luna@demo.test'", {});
        // Set before the gates exist, since they ask the server on their own. Two dropped calls
        // let both gates open unchecked, and the later ones get through.
        server.disturb({{"call", "*"}, {"times", 2}, {"drop", true}});
        LegalDocumentsGateState documents;
        BirthDateGateState date;
        waitFor(documents);
        waitFor(date);
        QVERIFY(documents.isOpen() && date.isOpen());
        // Nor does that let anybody off.
        QTRY_VERIFY(!documents.isOpen() && !date.isOpen());
        QCOMPARE(documents.documents().size(), 3);
    }

    void aMissingBirthDateIsAskedForOnce()
    {
        TestBackend server;
        server.addAccount("b0000000-0000-4000-8000-000000000001", "sin.fecha@demo.test");
        signIn("sin.fecha@demo.test");
        BirthDateGateState gate;
        waitFor(gate);
        QVERIFY(!gate.isOpen());
        // Nothing is chosen yet, so the refusal is there at once, without waiting for the server.
        gate.save();
        QCOMPARE(gate.saving().failure(), "Completá tu fecha de nacimiento.");

        gate.choose(9, 3, 2001);
        // The chosen date passes the check on this side, so the refusal comes from the server,
        // whose "underage" has to become a readable text.
        server.disturb(refusal("rpc/set_my_birth_date", "P0001", "underage"));
        gate.save();
        QTRY_COMPARE(gate.saving().failure(), "Tenés que ser mayor de 18 años para usar la app.");
        server.disturb({{"call", "rpc/set_my_birth_date"}, {"times", 1}, {"drop", true}});
        gate.save();
        QTRY_COMPARE(gate.saving().failure(), "No hay conexión con el servidor. Revisá tu internet y probá de nuevo.");

        // The date isn't chosen again: it has to survive both failures.
        gate.save();
        QTRY_VERIFY(gate.isOpen());
        QCOMPARE(server.database().value("select birth_date from profiles where email = 'sin.fecha@demo.test'"), "2001-03-09");
        BirthDateGateState next;
        waitFor(next);
        QVERIFY(next.isOpen());
    }

    void aBirthDateGivenElsewhereOpensTheGate()
    {
        TestBackend server;
        server.addAccount("b0000000-0000-4000-8000-000000000001", "sin.fecha@demo.test");
        signIn("sin.fecha@demo.test");
        BirthDateGateState gate;
        waitFor(gate);
        // Changed after the gate has asked, as from another device. Saving a different date must
        // then open the gate and not leave the person stuck.
        server.database().run("update profiles set birth_date = '1990-05-05' where email = 'sin.fecha@demo.test'", {});
        gate.choose(9, 3, 2001);
        gate.save();
        QTRY_VERIFY(gate.isOpen());
    }
};

QTEST_MAIN(LegalGatesTest)
#include "legalgates_test.moc"
