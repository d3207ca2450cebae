/*
 * Checks the functions that turn course rows into chapters and steps and derive order, locks,
 * progress and standing from them. No server is involved: the rows are JSON written in the tests,
 * and the results are compared directly. Several tests share the constant rows at the end of the
 * class and copy them before changing anything. The expected texts are Spanish, so the language
 * has to be set before the first test runs.
 */
#include "applocalecontroller.h"
#include "grading.h"

#include <QJsonDocument>
#include <QtTest>

// Stops the whole run when the text isn't a JSON array. A slip in the test data would otherwise
// pass as an empty list and could make a test succeed for the wrong reason.
static QJsonArray json(const QByteArray &text)
{
    const QJsonDocument document = QJsonDocument::fromJson(text);
    if (!document.isArray())
        qFatal("No list: %s", text.constData());
    return document.array();
}

// Reduces steps to their names, so that one comparison covers both which steps there are and their
// order.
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
    // Makes texts such as "Capítulo 1" independent of the language of the machine.
    void initTestCase() { shared<AppLocaleController>().setAppLanguage("es"); }
    // Deletes the shared objects while the application object still exists, and not during the
    // shutdown of the process.
    void cleanupTestCase() { deleteSharedObjects(); }

    // The rows list the steps as B1, A1, C1, A2, B2, B3. Section a stands before b, so its steps
    // come first, each section keeping its own order. A1 is completed, while A2 has only a video
    // position and a null status, which doesn't count as done, so A2 is next.
    void ordersStepsBySectionThenStep()
    {
        const CourseTree tree = buildCourseTree(rows);
        QCOMPARE(names(tree.steps()), (QStringList{"A1", "A2", "B1", "B2", "B3", "C1"}));
        QCOMPARE(tree.nextStep()->name, "A2");
    }

    // An empty name is replaced by the kind and the position, counted from 1.
    void callsWhatHasNoNameByItsNumber()
    {
        const CourseTree tree = buildCourseTree({.modules = json(R"([{"id":"m","name":""}])"),
            .sections = json(R"([{"id":"s","module_id":"m"}])"),
            .steps = json(R"([{"id":"1","section_id":"s","type":"quiz","name":""}])")});
        QCOMPARE(tree.chapters[0].name, "Capítulo 1");
        QCOMPARE(tree.nextStep()->name, "Paso 1");
    }

    // An empty set says that no step has a defined assignment, so B2 is hidden. An unset one says
    // that this isn't known, and B2 stays.
    void showsNoAssignmentThatNobodyDefined()
    {
        CourseTreeRows changed = rows;
        changed.assignmentSteps = QSet<QString>();
        QVERIFY(!names(buildCourseTree(changed).steps()).contains("B2"));
        // Not knowing is no reason to hide it.
        changed.assignmentSteps.reset();
        QVERIFY(names(buildCourseTree(changed).steps()).contains("B2"));
    }

    // The first chapter has five steps with one done, hence 0.2, and 15 + 60 minutes, hence 1 h 15
    // min. The default section isn't among the named ones. Progress for a step that no longer
    // exists adds nothing, which leaves 2 completed in the tree. The third chapter has no sections
    // and must give 0.0 and not a division by zero.
    void tellsHowFarAChapterIs()
    {
        const CourseTree tree = buildCourseTree(rows);
        QCOMPARE(tree.completedSteps(), 2);
        const CourseChapter &begun = tree.chapters[0];
        QCOMPARE(begun.status(), "in_progress");
        QCOMPARE(begun.progress(), 0.2);
        QCOMPARE(begun.duration(), "1 h 15 min");
        QCOMPARE(begun.namedSections().size(), 1);
        QCOMPARE(begun.namedSections().first().stepCount(), 2);
        QCOMPARE(begun.contents(), (ContentCounts{.lessons = 2, .assignments = 1, .liveClasses = 1, .evaluations = 1}));
        QCOMPARE(tree.chapters[1].status(), "completed");
        QCOMPARE(tree.chapters[2].status(), "not_started");
        QCOMPARE(tree.chapters[2].progress(), 0.0);
    }

    // Steps are written as words: "!" marks a required one and "*" a completed one. Their ids are
    // their positions from 0, so "1" and "2" are the second and third step. In "text! download!
    // quiz! video!" the quiz, number 2, is the first that holds up the rest, and so only "3" is
    // locked.
    void locksWhatComesAfterTheFirstStepToComplete_data()
    {
        QTest::addColumn<QByteArray>("steps"); // type, required, completed
        QTest::addColumn<QSet<QString>>("deferred");
        QTest::addColumn<QStringList>("locked");
        const auto row = [](const char *name, const char *steps, const QSet<QString> &deferred, const QStringList &locked) {
            QTest::newRow(name) << QByteArray(steps) << deferred << locked;
        };
        row("nothing is done", "video! text! quiz!", {}, {"1", "2"});
        row("a completed step stays open", "video! video!* text!", {}, {"2"});
        row("all is done", "video!* quiz!*", {}, {});
        row("optional steps hold nothing up", "video quiz text! video!", {}, {});
        row("articles and downloads neither", "text! download! quiz! video!", {}, {"3"});
        row("a deferred assignment neither", "assignment! quiz! video!", {"0"}, {"2"});
        row("an assignment to hand in does", "assignment! quiz! video!", {}, {"1", "2"});
    }

    // Turns the short notation into rows with one module and one section, so the order of the
    // words is the order of the course.
    void locksWhatComesAfterTheFirstStepToComplete()
    {
        QFETCH(QByteArray, steps);
        QFETCH(QSet<QString>, deferred);
        CourseTreeRows rows{.modules = json(R"([{"id":"m"}])"), .sections = json(R"([{"id":"s","module_id":"m"}])")};
        for (const QByteArray &step : steps.split(' ')) {
            // Taken before the step is appended, so the first id is 0.
            const QString id = QString::number(rows.steps.size());
            // The type ends at the first mark. For "video!*" that is position 5, and for a word
            // without marks the search ends at its length, which takes the whole word.
            const qsizetype type = std::ranges::find_if(step, [](char c) { return c == '!' || c == '*'; }) - step.begin();
            rows.steps.append(QJsonObject{
                {"id", id}, {"section_id", "s"}, {"type", QString(step.first(type))}, {"is_required", step.contains('!')}});
            if (step.contains('*'))
                rows.progress.append(QJsonObject{{"step_id", id}, {"status", "completed"}});
        }
        // Sorted so that the comparison doesn't depend on the order in which keys() returns the
        // ids.
        QStringList locked = buildCourseTree(rows).lockedSteps(deferred).keys();
        locked.sort();
        QTEST(locked, "locked");
    }

    // The quizzes are matched by external_id, "a" and "b", and not by the id of the row. Quiz a
    // has no questions, so it is neither next nor counted. Quiz b has one, becomes the next step
    // and locks the third. That leaves 2 counted steps, none of them done.
    void aQuizThatAsksNothingHoldsNobodyUp()
    {
        CourseTree tree = buildCourseTree({.modules = json(R"([{"id":"m"}])"),
            .sections = json(R"([{"id":"s","module_id":"m"}])"),
            .steps = json(R"([{"id":"1","external_id":"a","section_id":"s","type":"quiz"},
                {"id":"2","external_id":"b","section_id":"s","type":"quiz"},{"id":"3","section_id":"s","type":"text"}])")});
        findEmptyQuizzes(tree, json(R"([{"steps":[{"id":"a","type":"quiz","config":{}},
            {"id":"b","type":"quiz","config":{"questions":[{"id":"q"}]}}]}])"));
        QCOMPARE(tree.nextStep()->id, "2");
        QCOMPARE(tree.lockedSteps().keys(), QStringList{"3"});
        QCOMPARE(tree.countedSteps(), 2);
        QCOMPARE(tree.chapters[0].progress(), 0.0);
    }

    // 199 of 200 steps are 99.5 percent, which plain rounding would turn into 100. The result must
    // stay at 99 while a step is missing.
    void aLongCourseIsNotDoneBeforeItsLastStep()
    {
        QJsonArray steps;
        QSet<QString> completed;
        for (int i = 1; i < 200; ++i) {
            steps.append(QJsonObject{{"type", "video"}});
            completed.insert(QString::number(i));
        }
        steps.append(QJsonObject{{"type", "quiz"}});
        QCOMPARE(progressPercent({QJsonObject{{"steps", steps}}}, completed), 99);
    }

    // Two of three steps give 66.7 and round to 67. Completed ids that match no step still count
    // by their number, so three of them against four steps give 75, and five stop at 100. A quiz
    // with an empty question list leaves the sum, so one of the two videos makes 50.
    void countsTheSameStepsAboveAndBelowTheLine_data()
    {
        QTest::addColumn<QByteArray>("steps");
        QTest::addColumn<QSet<QString>>("completed");
        QTest::addColumn<int>("percent");
        const QByteArray four = R"([{"id":"1","type":"video"},{"id":"2","type":"article"},{"id":"3","type":"quiz"},
            {"id":"4","type":"assignment","config":{"assignment_title":"TP"}}])";
        QTest::newRow("nothing to do") << QByteArray("[]") << QSet<QString>{"1"} << 0;
        QTest::newRow("rounded") << QByteArray(
                                        R"([{"id":"1","type":"video"},{"id":"2","type":"video"},{"id":"3","type":"video"}])")
                                 << QSet<QString>{"1", "2"} << 67;
        QTest::newRow("known by other ids") << four << QSet<QString>{"a", "b", "c"} << 75;
        QTest::newRow("more than there are now") << four << QSet<QString>{"a", "b", "c", "d", "e"} << 100;
        QTest::newRow("nothing to do in a quiz")
            << QByteArray(
                   R"([{"id":"1","type":"video"},{"id":"2","type":"quiz","config":{"questions":[]}},{"id":"3","type":"video"}])")
            << QSet<QString>{"1"} << 50;
        QTest::newRow("hidden steps don't count")
            << QByteArray(R"([{"id":"1","type":"video"},{"id":"2","type":"pdf"},{"id":"3","type":"survey"},4,
                {"id":"5","type":"assignment","config":{"assignment_title":"  "}},{"id":"6","type":"assignment"},{"id":"7","type":"quiz"}])")
            << QSet<QString>{"1", "2", "5"} << 50;
    }

    void countsTheSameStepsAboveAndBelowTheLine()
    {
        QFETCH(QByteArray, steps);
        QFETCH(QSet<QString>, completed);
        // Puts entries without usable steps before the real chapter: a number, an empty object and
        // a null list. They must be passed over and not upset the result.
        const QJsonArray chapters = json("[7, {}, {\"steps\": null}, {\"steps\": " + steps + "}]");
        QTEST(progressPercent(chapters, completed), "percent");
        // The contents may be empty exactly when there are no steps, so both functions have to
        // agree on what counts.
        QCOMPARE(countContents(chapters) == ContentCounts(), steps == "[]");
    }

    // Each row gives the server's answer and the title and detail it should lead to. Fields that
    // are left out fall back to defaults, and numbers that contradict each other are brought into
    // range first.
    void readsTheStandingInACourse_data()
    {
        QTest::addColumn<QByteArray>("answer");
        QTest::addColumn<QString>("title");
        QTest::addColumn<QString>("detail");
        const auto row = [](const char *name, const char *answer, const char *title, const char *detail) {
            QTest::newRow(name) << QByteArray(answer) << QString(title) << QString(detail);
        };
        row("nothing told", "{}", "En curso", "");
        // The number still to hand in isn't given, so it is what isn't approved: 3 - 1 = 2.
        row("to hand in, by default what isn't approved", R"({"required_tp_total":3,"required_tp_approved":1})",
            "Faltan 2 trabajos prácticos", "Te queda: 2 trabajos prácticos obligatorios sin entregar.");
        // The same numbers as above, but the state says that the work is under review, so nothing
        // counts as still to hand in.
        row("all handed in", R"({"state":"en_revision","required_tp_total":3,"required_tp_approved":1})", "En revisión",
            "Entregaste todos los trabajos prácticos obligatorios. Falta la corrección del instructor.");
        // 7 is cut down to the total of 3.
        row("more to hand in than there are", R"({"required_tp_total":3,"required_tp_pending":7})", "Faltan 3 trabajos prácticos",
            "Te queda: 3 trabajos prácticos obligatorios sin entregar.");
        // -1 is raised to 0. The one assignment is then neither approved nor missing, so it waits
        // for its grade, and the title follows from that although no state was sent.
        row("fewer than none", R"({"required_tp_total":1,"required_tp_pending":-1})", "En revisión",
            "Te queda: 1 esperando corrección.");
        // Of 3 assignments 1 is approved and 1 is missing, which leaves 1 waiting. Of 4 steps 3
        // are done, which leaves 1.
        row("some of each",
            R"({"required_tp_total":3,"required_tp_approved":1,"required_tp_pending":1,"required_steps_total":4,"required_steps_done":3})",
            "Falta 1 trabajo práctico",
            "Te queda: 1 trabajo práctico obligatorio sin entregar · 1 esperando corrección · 1 paso obligatorio sin "
            "completar.");
        row("too late", R"({"state":"no_completado","required_tp_total":2})", "No completado",
            "Venció tu acceso y quedaron 2 trabajos prácticos obligatorios sin entregar.");
        // A state the program doesn't know is shown like a course in progress instead of failing.
        row("a state of the future", R"({"state":"pausado"})", "En curso", "");
    }

    void readsTheStandingInACourse()
    {
        QFETCH(QByteArray, answer);
        const auto completion = parseCourseCompletion(QJsonDocument::fromJson(answer).object());
        QTEST(Grading::title(*completion), "title");
        QTEST(Grading::detail(*completion), "detail");
    }

    // With nothing required the ratio comes from the tree, 2 of 6 steps. Otherwise assignments and
    // steps are added up on both sides: (1 + 3) / (2 + 4). Both ways happen to have 6 below the
    // line, so the 4 above it shows which one was used. An empty tree gives 0.0.
    void countsProgressByWhatIsRequired()
    {
        const CourseTree tree = buildCourseTree(rows);
        QCOMPARE(courseAdvance({}, {}).ratio(), 0.0);
        QCOMPARE(courseAdvance(tree, {}).ratio(), 2 / 6.0);
        QCOMPARE(courseAdvance(tree, CourseCompletion()).ratio(), 2 / 6.0);
        const CourseCompletion completion{.assignments = 2, .assignmentsApproved = 1, .steps = 4, .stepsDone = 3};
        QCOMPARE(courseAdvance(tree, completion).ratio(), 4 / 6.0);
    }

    // Covers the edges of the format: a dash for no known duration, minutes alone below an hour,
    // and no "0 min" after a full hour.
    void tellsHowLongItTakes()
    {
        const QMap<int, QString> texts{{0, "—"}, {59, "59 min"}, {60, "1 h"}, {75, "1 h 15 min"}};
        for (const int minutes : texts.keys()) {
            const CourseChapter chapter{.sections = {{.steps = {{.durationMinutes = minutes}}}}};
            QCOMPARE(chapter.duration(), texts[minutes]);
        }
    }

    // Null means that there is no answer and gives an empty result. A number sent as text is an
    // error and throws, so it can't pass for zero required assignments.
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

// Runs with a core application and no GUI, which is enough for tests that only compare data.
QTEST_GUILESS_MAIN(CourseTreeTest)
#include "coursetree_test.moc"
