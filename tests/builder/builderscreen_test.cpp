#include "coursebuilderscreen.h"
#include "finditem.h"
#include "navigator.h"
#include "testbackend.h"
#include "userstores.h"

#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>

/// The builder with its editors, as it is on screen.
class BuilderScreenTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void anotherStepOpensAfterAQuestionWasDeleted()
    {
        TestBackend server;
        signIn("instructor@demo.test");
        startUserStores(backend().currentUserId());
        QQmlEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        QQuickWindow window;
        window.resize(1200, 800);
        window.show();
        QQmlComponent component(&engine, screenUrl("CourseBuilderScreen.qml"));
        const std::unique_ptr<QObject> page(component.createWithInitialProperties(
            {{"courseId", "c0000000-0000-4000-8000-000000000009"}, {"parent", QVariant::fromValue(window.contentItem())}}));
        QVERIFY2(page, qPrintable(component.errorString()));
        const auto open = [&](const QByteArray &type) { return findItemOf(type, window.contentItem()); };
        auto *builder = page->findChild<CourseBuilderScreenState *>();
        QTRY_VERIFY(builder->document()->isEditable() && open("StepEditor"));
        const QString first = builder->selected();

        builder->addStep("quiz");
        QQuickItem *quiz = open("QuizStepEditor");
        QMetaObject::invokeMethod(quiz, "add");
        QMetaObject::invokeMethod(quiz, "add");
        const QJsonArray questions = builder->item()["config"].toObject()["questions"].toArray();
        QCOMPARE(questions.size(), 2);
        QMetaObject::invokeMethod(quiz, "remove", Q_ARG(QString, questions[1]["id"].toString()));
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        builder->select(first);
        QCOMPARE(open("StepEditor")->property("itemId"), first);
        stopUserStores();
    }
};

QTEST_MAIN(BuilderScreenTest)
#include "builderscreen_test.moc"
