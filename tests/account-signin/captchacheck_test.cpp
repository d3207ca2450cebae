/*
 * Checks the captcha at three depths: messages handed straight to its state, the real page in a
 * window, and the password dialog worked by keyboard. The test server can drop the captcha's
 * script, which brings out the error and retry paths. A token ends the check once through finished
 * and can then be used for signing in.
 */
#include "captchacheck.h"
#include "navigator.h"
#include "passwordsignindialog.h"
#include "testbackend.h"
#include "webpages.h"

#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QSignalSpy>

class CaptchaCheckTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void messages()
    {
        CaptchaCheckState check;
        QSignalSpy finished(&check, &CaptchaCheckState::finished);
        // Neither unreadable text nor an empty token may end the check; finished is still at zero
        // further down.
        check.receive("not JSON");
        check.receive(QJsonObject{{"type", "token"}, {"token", ""}});
        check.receive(QJsonObject{{"type", "expired"}});
        QCOMPARE(check.errorText(), "La verificación venció. Intentá de nuevo.");
        check.receive(R"({"type":"error","code":"300010"})");
        QCOMPARE(check.errorText(), "No se pudo verificar. Revisá tu conexión e intentá de nuevo.");
        QCOMPARE(finished.count(), 0);

        check.retry();
        QCOMPARE(check.errorText(), "");
        // The first token settles the check. A second one and a late giveUp change nothing, so the
        // spy holds exactly one signal with first.
        check.receive(R"({"type":"token","token":"first"})");
        check.receive(R"({"type":"token","token":"second"})");
        check.giveUp("too late");
        QCOMPARE(finished, QList<QVariantList>{{"first"}});
    }

    void thePageGetsATokenThatSignsIn()
    {
        TestBackend service({.needsCaptcha = true});
        // The script fails on the first load, so the page must report an error before retry can
        // bring a token.
        service.disturb({{"call", "turnstile/v0/api.js"}, {"drop", true}});

        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQuickWindow window;
        window.resize(400, 200);
        window.show();
        QQmlComponent component(&engine, screenUrl("CaptchaCheck.qml"));
        // An item needs a parent in a window to be shown, so the content item is set before
        // creation completes.
        const std::unique_ptr<QObject> check(
            component.createWithInitialProperties({{"parent", QVariant::fromValue(window.contentItem())}}));
        QVERIFY2(check, qPrintable(component.errorString()));
        auto *state = check->findChild<CaptchaCheckState *>();
        QSignalSpy finished(state, &CaptchaCheckState::finished);

        // A real web page has to start and load here, hence limits far above the usual five
        // seconds.
        QTRY_VERIFY_WITH_TIMEOUT(!state->errorText().isEmpty(), 20000);
        state->retry();
        QTRY_COMPARE_WITH_TIMEOUT(finished.count(), 1, 20000);
        // Proves the token by use: this server demands a captcha for signing in.
        wait(backend().auth().signInWithPassword("estudiante@demo.test", "Aprender2027", finished[0][0].toString()));
    }

    void whoeverCallsItOffTriesAgainByTheKeyboard()
    {
        TestBackend service({.needsCaptcha = true});
        service.disturb({{"call", "turnstile/v0/api.js"}, {"times", 2}, {"drop", true}});
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQuickWindow window;
        window.resize(500, 600);
        window.show();
        window.requestActivate();
        QVERIFY(QTest::qWaitForWindowActive(&window));
        QQmlComponent component(&engine, screenUrl("PasswordSignInDialog.qml"));
        const std::unique_ptr<QObject> dialog(
            component.createWithInitialProperties({{"parent", QVariant::fromValue(window.contentItem())}}));
        QVERIFY2(dialog, qPrintable(component.errorString()));
        QMetaObject::invokeMethod(dialog.get(), "ask", Q_ARG(QString, "estudiante@demo.test"));
        QTRY_VERIFY(dialog->property("opened").toBool());
        const auto *state = dialog->findChild<PasswordSignInDialogState *>();

        QTest::keyClick(&window, Qt::Key_Return);
        QVERIFY(state->captchaShown());
        // Looks at the label of the focused item, so the loop tabs to Cancel without knowing the
        // tab order, for at most nine steps.
        const auto isAtCancel = [&window] { return window.activeFocusItem()->property("text") == "Cancelar"; };
        for (int i = 0; i < 9 && !isAtCancel(); ++i)
            QTest::keyClick(&window, Qt::Key_Tab);
        QTest::keyClick(&window, Qt::Key_Space);
        QVERIFY(!state->captchaShown());
        // Return works again without a click only if the focus went back into the dialog when the
        // captcha closed.
        QTest::keyClick(&window, Qt::Key_Return);
        QVERIFY(state->captchaShown());
    }
};

int main(int argc, char *argv[])
{
    // Comes before the application object, which is why main is written out: QTEST_MAIN would
    // create the application first.
    prepareWebPages();
    QGuiApplication app(argc, argv);
    CaptchaCheckTest test;
    return QTest::qExec(&test, argc, argv);
}

#include "captchacheck_test.moc"
