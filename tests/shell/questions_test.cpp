/*
 * Runs the QML screens against a TestBackend and checks that a question is on screen before
 * anything irreversible happens. Some tests load one screen, a small window or the whole program,
 * call or close something, and search the object tree for a visible dialog through find() and
 * isQuestion(). Another reads the QML sources as text and checks where the calls stand, which
 * covers acts that no test carries out. The tests share the program's own HomeShell, so each signs
 * in first, and where a section matters it starts the shell or waits for one.
 */
#include "appstart.h"
#include "begunwork.h"
#include "cataloguecourse.h"
#include "certificate.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "institutionroster.h"
#include "look.h"
#include "order.h"
#include "paymentdestination.h"
#include "pricingplan.h"
#include "resourcesscreen.h"
#include "staffmember.h"
#include "testbackend.h"
#include "unfinishedact.h"

#include <QDirIterator>
#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

/// What can't be taken back isn't done before the person has been asked.
class QuestionsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void initTestCase() { prepareLook(); }

    // Each row names who signs in, which screen is loaded, which of its functions is called, and
    // with which arguments. The list is spread over the parameters: {"1", "Lapacho", "ORG-1", 1}
    // becomes close("1", "Lapacho", "ORG-1", 1), and {} becomes discardDraft().
    void asksFirst_data()
    {
        QTest::addColumn<QString>("person");
        QTest::addColumn<QString>("screen");
        QTest::addColumn<QString>("act");
        QTest::addColumn<QVariantList>("about");
        const auto row = [](const char *name, const char *person, const char *screen, const char *act,
                             const QVariantList &about) { QTest::newRow(name) << person << screen << act << about; };
        // Wraps one record of whatever type as the single argument of the act. Most records are
        // left at their defaults, since the row is about the question and not about what the
        // record says.
        const auto some = []<class Record>(const Record &record) { return QVariantList{QVariant::fromValue(record)}; };
        row("a payment is confirmed", "administracion", "OrdersScreen", "confirm", some(Order()));
        row("an order is cancelled", "administracion", "OrdersScreen", "cancel", some(Order()));
        row("an account for payments goes", "administracion", "PaymentDestinationsScreen", "remove", some(PaymentDestination()));
        row("a price goes", "administracion", "PricingPlansScreen", "remove", some(PricingPlan()));
        row("a course leaves the catalogue", "administracion", "CatalogueCoursesScreen", "remove", some(CatalogueCourse()));
        row("a course is deleted for good", "administracion", "OwnContentScreen", "askToDelete", {"1", "Excel"});
        row("a loan ends", "administracion", "ExternalContentScreen", "endLoan", {"1", "Excel"});
        row("a certificate is revoked", "administracion", "GivenCertificatesScreen", "revoke", some(Certificate()));
        row("somebody leaves the team", "administracion", "StaffScreen", "askToUnlink",
            some(StaffMember{.id = "a0000000-0000-4000-8000-000000000006"}));
        row("a password is replaced", "administracion", "StaffScreen", "askForPassword", some(StaffMember()));
        row("a contact goes", "administracion", "UserBaseScreen", "askToDelete", some(RosterRow()));
        row("a course goes into the bin", "instructor", "InstructorCoursesScreen", "trash", {"1", "Excel"});
        row("a draft goes", "instructor", "CourseBuilderScreen", "discardDraft", {});
        row("a file goes", "instructor", "ResourcesScreen", "remove", some(ResourceRow{.kind = "file"}));
        row("an institution closes", "operador", "InstitutionsScreen", "close", {"1", "Lapacho", "ORG-1", 1});
    }
    void asksFirst()
    {
        QFETCH(QString, person);
        QFETCH(QString, screen);
        QFETCH(QString, act);
        QFETCH(QVariantList, about);
        // Declared before the engine, so it is destroyed after it: the screen's objects are gone
        // before the service they talk to.
        TestBackend service;
        signIn(person + "@demo.test");
        wait(shared<HomeShell>().startForUser());
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        // The window brings its own run(), because the acts take different numbers of arguments:
        // on[act](...about) looks the function up by name and spreads the list, which a fixed
        // invokeMethod call couldn't do. The Loader isn't asynchronous, so the screen can be
        // searched for as soon as loadData() returns.
        engine.loadData("import QtQuick\nimport Tavello\n"
                        "Window { width: 1280; height: 720; visible: true\n"
                        "function run(on: var, act: string, about: var) { on[act](...about) }\n"
                        "Loader { anchors.fill: parent; source: Navigator.urlOf('" +
            screen.toUtf8() + ".qml') } }");
        QObject &window = *engine.rootObjects().first();
        // Picks the object to call the act on. A state object may have a method of the same name,
        // such as remove, and calling that one would go around the question.
        const auto can = [&act](const QObject *object) { // as a function of its QML, not of the state behind it
            const QMetaObject &type = *object->metaObject();
            // Starting at methodOffset() leaves out inherited methods, so the type that declares
            // the function itself is wanted. The name test sits in the loop's condition: for a
            // class without "_QML" in its name the body doesn't run once, and the result is false.
            for (int i = type.methodOffset(); i < type.methodCount() && QByteArray(type.className()).contains("_QML"); ++i) {
                if (type.method(i).name() == act.toUtf8())
                    return true;
            }
            return false;
        };
        QObject *page = find(window, can);
        QVERIFY(page);
        // A question that was already there would make the last check pass without the act having
        // asked anything.
        QVERIFY(!find(window, isQuestion));
        // The argument types have to match those that run() declares: var is a QVariant and string
        // a QString. Otherwise the call isn't made.
        QMetaObject::invokeMethod(
            &window, "run", Q_ARG(QVariant, QVariant::fromValue(page)), Q_ARG(QString, act), Q_ARG(QVariant, about));
        // The question needn't be open when the call returns, so it gets up to ten seconds.
        QVERIFY(waitUntil([&] { return find(window, isQuestion); }, 10'000));
    }

    /// What would cost somebody money, access or work stands in the answer to a question, `Dialogs.ask(owner, {…}, () => act)`,
    /// and in no other place.
    void isDoneOnlyInTheAnswer_data()
    {
        QTest::addColumn<QString>("act");
        // Each entry is the beginning of a call as it is written in QML, left open so that the
        // arguments may vary. Where an argument decides, it is part of the entry:
        // "billing.save(true" has to be asked about, while a save(false) may stand anywhere. A new
        // act that can't be taken back needs its own line here.
        for (const char *act : {
                 "CourseDecisions.decline(",
                 "CourseDecisions.endLoan(",
                 "CourseDecisions.remove(",
                 "CourseDecisions.sendBack(",
                 "LoginSession.signOut(true",
                 "Qt.callLater(chooseFolder",
                 "VideoUploadQueue.cancel(",
                 "accounts.remove(",
                 "base.remove(",
                 "billing.save(true",
                 "builder.discardDraft(",
                 "builder.removeAsked(",
                 "builder.sendForReview(",
                 "catalogue.remove(",
                 "catalogue.retire(",
                 "contents.remove(",
                 "contents.removeImage(",
                 "conversation.deleteQuestion(",
                 "conversation.close(",
                 "correction.saveGrade(form.scale, true",
                 "courses.deleteFolder(",
                 "courses.trash(",
                 "design.remove(",
                 "discussion.deleteCategory(",
                 "edited({folders: [...known, entry]",
                 "editor.remove(",
                 "editor.removeMedia(",
                 "feed.deleteQuestion(",
                 "given.revoke(",
                 "handIn.removeFile(",
                 "handIn.submit(true",
                 "library.deleteFolder(",
                 "library.deleteVideos(",
                 "links.cancel(",
                 "links.leave(",
                 "links.reject(",
                 "mayLose = true",
                 "person.setSuspended(",
                 "plans.apply(",
                 "prices.remove(",
                 "provider.disconnectAccount(",
                 "purchases.cancel(",
                 "purchases.hide(",
                 "registration.cancel(",
                 "release.save(true",
                 "requests.reject(",
                 "review.approve(",
                 "review.reject(",
                 "review.removeCorrection(",
                 "sales.cancel(",
                 "sales.confirm(",
                 "shop.change(",
                 "sitting.send(true",
                 "standing.restrictTo(",
                 "state.disconnectDrive(",
                 "state.removeFile(",
                 "state.removeFolder(",
                 "state.removeOlder(",
                 "status.change(change",
                 "stepFiles.remove(",
                 "store.decide(entry, true",
                 "student.changeAccess(",
                 "team.regeneratePassword(",
                 "team.reject(",
                 "team.remove(",
                 "team.unlink(",
                 "twoStep.turnOff(",
             })
            QTest::newRow(act) << act;
    }
    void isDoneOnlyInTheAnswer()
    {
        QFETCH(QString, act);
        // Splits the text of all screens into what stands in answers and what doesn't. It is
        // static, so the files are read for the first row and the other rows reuse the result.
        static const std::pair<QString, QString> screens = [] {
            // The group "in" calls itself to keep parentheses balanced, so an answer ends at the
            // parenthesis that closes ask(. From `Dialogs.ask(page, {text: t("x")}, () =>
            // team.remove(id))` it takes `team.remove(id)` as the answer. The pattern counts on
            // this spelling, with one space after the comma and around the arrow.
            static const QRegularExpression question(
                "\\bask\\((?<in>(?:[^()]|\\((?&in)\\))*), (?:\\w+|\\(\\)) => (?<answer>(?&in))\\)");
            // Takes the remainder of the line only, as a dot doesn't match a line break. What
            // follows on further lines counts as done without a question.
            static const QRegularExpression ownFile("\\b(?:run|remove): (?:\\w+|\\(\\)) => (?<answer>.*)"); // of a Question
            QString answers, rest;
            for (QDirIterator files(":/qt/qml", {"*.qml"}, QDir::Files, QDirIterator::Subdirectories); files.hasNext();) {
                QFile file(files.next());
                QString text = file.open(QFile::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
                // The order matters: whole ask(…) calls are taken out first, so a `run:` inside
                // one isn't collected a second time.
                for (const QRegularExpression &asked : {question, ownFile}) {
                    // The line break keeps the end of one answer from joining the beginning of the
                    // next into a call that nobody wrote.
                    for (const QRegularExpressionMatch &match : asked.globalMatch(text))
                        answers += match.captured("answer") + '\n';
                    // Takes away what has been matched, so that the remainder holds just the code
                    // outside of questions.
                    text.remove(asked);
                }
                rest += text;
            }
            return std::pair(answers, rest);
        }();
        // The word boundary keeps "base.remove(" from being found within a longer name such as
        // "database.remove(". The escape makes the dots and parentheses stand for themselves.
        const QRegularExpression done("\\b" + QRegularExpression::escape(act));
        // Also fails for an entry whose call was renamed or dropped. Without this, such a line
        // would pass the second check for ever and watch over nothing.
        QVERIFY2(screens.first.contains(done), "Nobody is asked");
        QVERIFY2(!screens.second.contains(done), "It is also done without a question");
    }

    // With something unsaved, both ways out are held back: going to another section returns false
    // and leaves the section as it was, and closing leaves the window visible.
    void asksBeforeWhatWasTypedIsLost()
    {
        const TestBackend service;
        signIn("instructor@demo.test");
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData("import QtQuick\nimport Tavello\n"
                        "Window { width: 1280; height: 720; visible: true; LeaveQuestion { unsaved: true } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        const QString section = home.section();
        QVERIFY(!home.open("profile"));
        QCOMPARE(home.section(), section);
        QVERIFY(find(window, isQuestion));
        window.close();
        QVERIFY(window.isVisible());
    }

    void asksBeforeTheProgramEndsWithSomethingUndone()
    {
        const TestBackend service;
        signIn("instructor@demo.test");
        QQmlApplicationEngine engine;
        QWindow &window = *startApp(engine, {});
        QTRY_VERIFY(!shared<HomeShell>().section().isEmpty());
        // The act counts as unfinished while this object lives, so it has to stay in scope until
        // the window has been asked to close.
        const UnfinishedAct act("Excel");
        window.close();
        QVERIFY(waitUntil([&] { return find(window, isQuestion); }, 10'000));
        QVERIFY(window.isVisible());
    }

    void asksBeforeATextIsLostThatCantBeKept()
    {
        const TestBackend service;
        signIn("instructor@demo.test");
        QQmlApplicationEngine engine;
        QWindow &window = *startApp(engine, {});
        QTRY_VERIFY(!shared<HomeShell>().section().isEmpty());
        const QString file = dataFolder().filePath("preferences.json");
        QFile::remove(file);
        // A folder with something in it now has the file's name, so the preferences can't be
        // written there. The file had to go first, because mkpath() can't make a folder where a
        // file is.
        QVERIFY(QDir().mkpath(file + "/in the way"));
        shared<BegunWork>().keep("answer", {{"text", "Sí, en A3."}});
        window.close();
        QTRY_VERIFY(find(window, isQuestion));
        QVERIFY(window.handle()); // it is on screen, whatever it says of itself
        // Frees the name again, so that preferences can be written there afterwards.
        QDir(file).removeRecursively();
    }

    // Leaving during a save is put off, not refused. What follows depends on `unsaved` at the
    // moment `saving` ends: still true, the question comes; false, the shell goes on to the
    // section asked for without another call.
    void whoeverLeavesWhileItIsSavedGoesOnOnceItIs()
    {
        const TestBackend service;
        signIn("instructor@demo.test");
        HomeShell &home = shared<HomeShell>();
        wait(home.startForUser());
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData(
            "import QtQuick\nimport Tavello\nWindow { width: 1280; height: 720; visible: true; property alias guard: guard\n"
            "LeaveQuestion { id: guard; unsaved: true; saving: true } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        QObject &guard = *window.property("guard").value<QObject *>();
        QVERIFY(!home.open("profile"));
        QVERIFY(!find(window, isQuestion));
        guard.setProperty("saving", false); // it failed
        QTRY_VERIFY(find(window, isQuestion));

        // Turning the question down has to forget the first wish to leave, so the second half
        // begins anew with its own open().
        QMetaObject::invokeMethod(find(window, isQuestion), "reject");
        QTRY_VERIFY(!find(window, isQuestion));
        guard.setProperty("saving", true);
        QVERIFY(!home.open("profile"));
        // `unsaved` falls before `saving`, as in a save that succeeds. The other way round would
        // look like the failure above and bring up the question.
        guard.setProperty("unsaved", false);
        guard.setProperty("saving", false);
        QTRY_COMPARE(home.section(), "profile");
    }

private:
    // A dialog may stay in the object tree while it is closed, so being there isn't enough and it
    // must be visible too. The class is compared by name, which needs no header of it.
    static bool isQuestion(const QObject *object)
    {
        return object->inherits("QQuickDialog") && object->property("visible").toBool();
    }
    // Searches all descendants, not the window itself, and returns the first that fits or null.
    // The result is a plain pointer into the tree, so it is looked up anew after each change.
    static QObject *find(const QObject &window, const auto &is)
    {
        const QObjectList all = window.findChildren<QObject *>();
        const auto found = std::ranges::find_if(all, is);
        return found == all.end() ? nullptr : *found;
    }
};

QTEST_MAIN(QuestionsTest)
#include "questions_test.moc"
