#include "coursecompletion.h"
#include "coursetree.h"

#include <QJsonDocument>
#include <QtTest>

static QJsonArray json(const QByteArray &text)
{
    const QJsonDocument document = QJsonDocument::fromJson(text);
    if (!document.isArray())
        qFatal("No list: %s", text.constData());
    return document.array();
}

static QStringList names(const QList<CourseStep> &steps)
{
    QStringList names;
    for (const CourseStep &step : steps)
        names.append(step.name);
    return names;
}

class CourseTreeTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void ordersStepsBySectionThenStep()
    {
        const CourseTree tree = buildCourseTree(rows);
        QCOMPARE(names(tree.steps()), (QStringList{"A1", "A2", "B1", "B2", "C1"}));
        QCOMPARE(tree.nextStep()->name, "A2");
    }

    void showsNoAssignmentThatNobodyDefined()
    {
        CourseTreeRows changed = rows;
        changed.assignmentSteps = QSet<QString>();
        QVERIFY(!names(buildCourseTree(changed).steps()).contains("B2"));
        // Not knowing is no reason to hide it.
        changed.assignmentSteps.reset();
        QVERIFY(names(buildCourseTree(changed).steps()).contains("B2"));
    }

    void tellsHowFarAChapterIs()
    {
        const CourseTree tree = buildCourseTree(rows);
        QCOMPARE(tree.completedSteps(), 2);
        const CourseChapter &begun = tree.chapters[0];
        QCOMPARE(begun.status(), "in_progress");
        QCOMPARE(begun.progress(), 0.25);
        QCOMPARE(begun.minutes(), 75);
        QCOMPARE(begun.contents(), (ContentCounts{.lessons = 2, .assignments = 1, .evaluations = 1}));
        QCOMPARE(tree.chapters[1].status(), "completed");
        QCOMPARE(tree.chapters[2].status(), "not_started");
        QCOMPARE(tree.chapters[2].progress(), 0.0);
    }

    void countsTheSameStepsAboveAndBelowTheLine_data()
    {
        QTest::addColumn<QByteArray>("steps");
        QTest::addColumn<QSet<QString>>("completed");
        QTest::addColumn<int>("percent");
        const QByteArray four = R"([{"id":"1","type":"video"},{"id":"2","type":"article"},{"id":"3","type":"quiz"},
            {"id":"4","type":"assignment","config":{"assignment_title":"TP"}}])";
        QTest::newRow("nothing to do") << QByteArray("[]") << QSet<QString>{"1"} << 0;
        QTest::newRow("rounded")
            << QByteArray(R"([{"id":"1","type":"video"},{"id":"2","type":"video"},{"id":"3","type":"video"}])")
            << QSet<QString>{"1", "2"} << 67;
        QTest::newRow("steps of the past don't count") << four << QSet<QString>{"1", "gone", "also gone"} << 25;
        QTest::newRow("hidden steps don't count")
            << QByteArray(R"([{"id":"1","type":"video"},{"id":"2","type":"pdf"},{"id":"3","type":"live"},4,
                {"id":"5","type":"assignment","config":{"assignment_title":"  "}},{"id":"6","type":"assignment"}])")
            << QSet<QString>{"1"} << 100;
    }

    void countsTheSameStepsAboveAndBelowTheLine()
    {
        QFETCH(QByteArray, steps);
        QFETCH(QSet<QString>, completed);
        const QJsonArray chapters = json("[7, {}, {\"steps\": null}, {\"steps\": " + steps + "}]");
        QTEST(progressPercent(chapters, completed), "percent");
        QCOMPARE(countContents(chapters) == ContentCounts(), steps == "[]");
    }

    void readsTheCompletionState_data()
    {
        QTest::addColumn<QByteArray>("answer");
        QTest::addColumn<int>("toHandIn");
        QTest::addColumn<int>("inReview");
        QTest::newRow("not told") << QByteArray(R"({"required_tp_total":3,"required_tp_approved":1})") << 2 << 0;
        QTest::newRow("all handed in")
            << QByteArray(R"({"state":"en_revision","required_tp_total":3,"required_tp_approved":1})") << 0 << 2;
        QTest::newRow("too many") << QByteArray(R"({"required_tp_total":3,"required_tp_pending":7})") << 3 << 0;
        QTest::newRow("negative") << QByteArray(R"({"required_tp_total":3,"required_tp_pending":-1})") << 0 << 3;
        QTest::newRow("nothing") << QByteArray("{}") << 0 << 0;
    }

    void readsTheCompletionState()
    {
        QFETCH(QByteArray, answer);
        const auto completion = parseCourseCompletion(QJsonDocument::fromJson(answer).object());
        QTEST(completion->assignmentsToHandIn, "toHandIn");
        QTEST(completion->assignmentsInReview(), "inReview");
    }

    void refusesAnUnreadableCompletionState()
    {
        QVERIFY(!parseCourseCompletion(QJsonValue()));
        QVERIFY_THROWS_EXCEPTION(std::runtime_error, parseCourseCompletion(QJsonObject{{"required_tp_total", "3"}}));
    }

private:
    // A named section stands before the default one, and the steps' own order runs across the sections.
    const CourseTreeRows rows{
        .modules = json(R"([{"id":"m1","name":"Uno"},{"id":"m2","name":"Dos"},{"id":"m3","name":"Tres"}])"),
        .sections = json(
            R"([{"id":"a","module_id":"m1","name":"A","is_default":false},{"id":"b","module_id":"m1","is_default":true},
            {"id":"c","module_id":"m2","is_default":true}])"),
        .steps = json(
            R"([{"id":"1","section_id":"b","name":"B1","type":"quiz"},{"id":"2","section_id":"a","name":"A1","type":"video","duration_minutes":15},
            {"id":"3","section_id":"c","name":"C1","type":"download"},{"id":"4","section_id":"a","name":"A2","type":"text","duration_minutes":60},
            {"id":"5","section_id":"b","name":"B2","type":"assignment"},{"id":"6","section_id":"b","name":"B3","type":"live"}])"),
        .progress = json(R"([{"step_id":"2","status":"completed"},{"step_id":"3","status":"completed"},
            {"step_id":"4","status":null,"video_position_seconds":8},{"step_id":"gone","status":"completed"}])"),
        .assignmentSteps = QSet<QString>{"5"},
    };
};

QTEST_GUILESS_MAIN(CourseTreeTest)
#include "coursetree_test.moc"
