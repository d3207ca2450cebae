/*
 * Follows a quiz from the student's first look to the instructor's review, against a test backend
 * that can delay, refuse or lose single calls. Small tables of cases cover the parsing, the
 * answers that are sent and the verdicts of a review. The longer tests sign in, open a sitting,
 * answer and send, then compare what the sitting shows with the attempts in the database. Much of
 * it guards one rule: an attempt is counted once, whatever happens to the connection, and what was
 * answered stays with its author.
 */
#include "begunwork.h"
#include "coursework.h"
#include "quiz.h"
#include "quizreview.h"
#include "quizsitting.h"
#include "quizzesscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

static const QString student = "a0000000-0000-4000-8000-000000000001";
static const QString data = "c0000000-0000-4000-8000-000000000007";
static const QString charts = "c0070303-0000-4000-8000-000000000000"; // one of two attempts is used
static const QString project = "c0030304-0000-4000-8000-000000000000"; // without a limit, and nobody has tried

// Single quotes save escaping in the test data, so no text in it may contain an apostrophe. Text
// that is no valid JSON gives an empty object.
static QJsonObject json(QByteArray text)
{
    return QJsonDocument::fromJson(text.replace('\'', '"')).object();
}

class QuizzesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Qt calls these two around each test function and each of its data rows, so attempts made in
    // one don't count in the next.
    void init() { m_server.emplace(); }
    void cleanup() { m_server.reset(); }

    void howAStudentStands_data()
    {
        QTest::addColumn<QByteArray>("quiz");
        QTest::addColumn<int>("left"); // -1 without a limit
        QTest::addColumn<int>("view");
        // Each row built here has one question, so the view depends on the attempts alone.
        const auto row = [](const char *name, const QByteArray &facts, int left, QuizSitting::View view) {
            QTest::newRow(name) << "{'questions':[{'id':'q'}]," + facts + "}" << left << int(view);
        };
        row("no limit", "'attempts_used':9,'max_attempts':null", -1, QuizSitting::Questions);
        // A maximum of 0 means the same as null: no limit, and not that nobody may try.
        row("a limit of none", "'attempts_used':9,'max_attempts':0", -1, QuizSitting::Questions);
        row("one left", "'attempts_used':2,'max_attempts':3", 1, QuizSitting::Questions);
        // 3 - 5 would be -2; what is left stops at 0.
        row("more used than allowed", "'attempts_used':5,'max_attempts':3", 0, QuizSitting::NoAttempts);
        // With nothing left, having passed decides between this view and NoAttempts.
        row("passed at last", "'attempts_used':3,'max_attempts':3,'passed':true", 0, QuizSitting::PassedAndClosed);
        // A "passed" of the wrong type is tolerated, while a maximum that is no number, as in the
        // next row, makes the whole quiz unreadable.
        QTest::newRow("empty") << QByteArray("{'passed':'yes'}") << -1 << int(QuizSitting::NoQuestions);
        // The view of -1 marks the row whose reading has to fail; its -2 is never compared.
        QTest::newRow("unreadable") << QByteArray("{'max_attempts':'three'}") << -2 << -1;
    }
    void howAStudentStands()
    {
        QFETCH(QByteArray, quiz);
        QFETCH(int, left);
        QFETCH(int, view);
        signIn("estudiante@demo.test");
        // A "failure" with status 200 puts the row's quiz in place of the backend's own answer, so
        // the step opened next matters only for its id.
        m_server->disturb({{"call", "rpc/get_quiz_for_student"}, {"fail", QJsonObject{{"status", 200}, {"body", json(quiz)}}}});
        const QuizSitting &sitting = open(charts);
        if (view < 0) {
            QVERIFY(!sitting.reading().loaded && !sitting.reading().failure().isEmpty());
            return;
        }
        // No limit is an empty optional, which the table writes as -1.
        QCOMPARE(sitting.quiz().attemptsLeft().value_or(-1), left);
        QCOMPARE(int(sitting.view()), view);
    }

    void answers_data()
    {
        QTest::addColumn<QByteArray>("question");
        QTest::addColumn<QJsonValue>("given");
        QTest::addColumn<QJsonValue>("sent"); // null when it is left out
        QTest::addColumn<bool>("missed");
        const QJsonValue nothing;
        QTest::newRow("an option") << QByteArray("{}") << QJsonValue(QJsonArray{"a"}) << QJsonValue(QJsonArray{"a"}) << false;
        // The question offers a and b, so z is not sent and the question counts as unanswered.
        // Answers kept from an earlier form of the quiz can look like this.
        QTest::newRow("an option that is gone") << QByteArray("{}") << QJsonValue(QJsonArray{"z"}) << nothing << true;
        QTest::newRow("untouched options") << QByteArray("{}") << nothing << nothing << true;
        QTest::newRow("unchecked again") << QByteArray("{'type':'multiple'}") << QJsonValue(QJsonArray()) << nothing << true;
        // Spaces around it go, but the decimal comma is sent as it was typed.
        QTest::newRow("a number") << QByteArray("{'type':'numeric'}") << QJsonValue(" 1,5 ") << QJsonValue("1,5") << false;
        QTest::newRow("words, before a number was asked")
            << QByteArray("{'type':'numeric'}") << QJsonValue("tres") << nothing << true;
        QTest::newRow("several options, before one was asked")
            << QByteArray("{}") << QJsonValue(QJsonArray{"a", "b"}) << nothing << true;
        QTest::newRow("only spaces") << QByteArray("{'type':'numeric'}") << QJsonValue("  ") << nothing << true;
        // A text question may stay empty: nothing is sent, yet it isn't reported as missed.
        QTest::newRow("no words") << QByteArray("{'type':'text'}") << nothing << nothing << false;
        // An unknown type is passed on unchanged, so a kind of question added later isn't lost
        // here.
        QTest::newRow("a new kind") << QByteArray("{'type':'essay'}") << QJsonValue("yes") << QJsonValue("yes") << false;
    }
    void answers()
    {
        QFETCH(QByteArray, question);
        QFETCH(QJsonValue, given);
        QFETCH(QJsonValue, sent);
        QFETCH(bool, missed);
        QJsonObject asked = json(question);
        asked["id"] = "q";
        // Each question gets the same two options, even where its type has no use for them.
        asked["choices"] = QJsonArray{QJsonObject{{"id", "a"}}, QJsonObject{{"id", "b"}}};
        const QList<QuizQuestion> questions = parseStudentQuiz({{"questions", QJsonArray{asked}}}).questions;
        // The answer to "other" belongs to no question of the quiz and must not get in the way of
        // the one to "q".
        QCOMPARE(givenAnswers(questions, {{"q", given}, {"other", "x"}})["q"], sent);
        QCOMPARE(unansweredQuestions(questions, {{"q", given}}).size(), missed ? 1 : 0);
    }

    void whatAnInstructorSees_data()
    {
        QTest::addColumn<bool>("showsKeys");
        QTest::addColumn<bool>("graded");
        QTest::addColumn<bool>("right");
        QTest::addColumn<QList<int>>("verdicts"); // of the question, a marked key, a marked wrong option and an unmarked key
        using State = QuizReviewState;
        // The keys are a and c, and the student marked a and b. With the keys shown, each option
        // is judged by itself: a is right, b is wrong, and c is pointed out as right though it
        // wasn't marked.
        QTest::newRow("with the keys") << true << true << false
                                       << QList<int>{State::Wrong, State::Right, State::Wrong, State::Right};
        // Without the keys, a and b both take the verdict of the whole question, and the unmarked
        // c gets none, since a verdict would give the key away.
        QTest::newRow("without them") << false << true << false
                                      << QList<int>{State::Wrong, State::Wrong, State::Wrong, State::None};
        QTest::newRow("right, without them")
            << false << true << true << QList<int>{State::Right, State::Right, State::Right, State::None};
        // An ungraded question shows no key even when keys are allowed, so c gets no verdict here
        // either.
        QTest::newRow("not graded") << true << false << false
                                    << QList<int>{State::Ungraded, State::Ungraded, State::Ungraded, State::None};
    }
    void whatAnInstructorSees()
    {
        QFETCH(bool, showsKeys);
        QFETCH(bool, graded);
        QFETCH(bool, right);
        QFETCH(QList<int>, verdicts);
        QJsonObject review = json("{'questions':[{'id':'q','correct':['a','c'],'choices':[{'id':'a'},{'id':'b'},{'id':'c'}]}],"
                                  "'attempts':[{'answers':{'q':['a','b']}}]}");
        // toObject() returns a copy, so the changed question has to be put back into the review.
        QJsonObject question = review["questions"][0].toObject();
        question["graded"] = graded;
        review["questions"] = QJsonArray{question};
        review["shows_keys"] = showsKeys;
        QuizReview parsed = parseQuizReview(review);
        // Set on the parsed attempt, so that the row decides whether the question was right,
        // independently of the marked options.
        parsed.attempts[0].right["q"] = right;
        const ReviewedQuestion shown = reviewAttempt(parsed, parsed.attempts[0])[0];
        // The question's own verdict comes first, then a, b and c, in the order of the table.
        QList<int> found{shown.verdict};
        for (const ReviewedChoice &choice : shown.choices)
            found.append(choice.verdict);
        QCOMPARE(found, verdicts);
    }

    void theListOfAll()
    {
        signIn("estudiante@demo.test");
        // The products can't be read at first. The quizzes must still load, grouped by course
        // alone.
        m_server->disturb({{"call", "rpc/my_learning_products"}, {"fail", QJsonObject{{"status", 500}}}});
        QuizzesScreenState page;
        const auto has = [&page](const QString &kind) {
            return std::ranges::any_of(
                page.choice()->allProducts(), [&kind](const LearningProduct &product) { return product.kind == kind; });
        };
        QTRY_VERIFY(page.reading().loaded);
        QVERIFY(has("course") && !has("program"));
        const qsizetype count = page.quizzes().size();
        QVERIFY(count > 0);

        m_server->disturb({{"call", "rpc/my_quiz_overview"}, {"drop", true}});
        page.reload();
        QTRY_VERIFY(!page.reading().failure().isEmpty());
        // A failed reload leaves the list as it was and only adds the failure.
        QCOMPARE(page.quizzes().size(), count);
        page.reload();
        QTRY_VERIFY(has("program"));
        const QList<QuizOverview> quizzes = page.quizzes();
        // Finds the first quiz that can't be started, comparing the result of canStart() with
        // false.
        const auto over = std::ranges::find(quizzes, false, &QuizOverview::canStart);
        QVERIFY(over != quizzes.end());
        QCOMPARE(over->title, "Para pensar: reuniones"); // both attempts are used
    }

    void theLastAttemptAndWhatItsInstructorSees()
    {
        signIn("estudiante@demo.test");
        QSignalSpy completed(&shared<CompletedSteps>(), &CompletedSteps::changed);
        QuizSitting &sitting = open(charts);
        QCOMPARE(sitting.quiz().attemptsUsed, 1);
        sitting.setAnswer("q1", QJsonArray{"a"});
        // q2 has no answer yet, so the first send() asks about it and sends nothing.
        const QSignalSpy asked(&sitting, &QuizSitting::lacksAnswers);
        sitting.send();
        QVERIFY(asked.size() == 1 && !sitting.isSending());
        sitting.setAnswer("q2", "4");
        // The result is there whatever fails afterwards, and only one attempt is counted however often somebody presses.
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"delay_ms", 300}});
        sitting.send();
        sitting.send();
        m_server->waitUntilDisturbed();
        // The quiz is read again after the attempt, and this makes that reading fail. The result
        // below must not depend on it.
        m_server->disturb({{"call", "rpc/get_quiz_for_student"}, {"drop", true}});
        QTRY_COMPARE(sitting.view(), QuizSitting::Result);
        // One of two questions is right: q1 with option a, while the 4 for q2 is wrong, as the
        // review further down shows.
        QCOMPARE(sitting.result().percent, 50);
        QCOMPARE(sitting.result().attemptsLeft, 0);
        QVERIFY(sitting.result().correct.isEmpty());
        QTRY_VERIFY(!sitting.reading().failure().isEmpty());
        sitting.startAgain();
        QCOMPARE(sitting.view(), QuizSitting::NoAttempts);
        // With no attempt left, send() does nothing.
        sitting.send();
        QVERIFY(!sitting.isSending());
        // An attempt that didn't pass doesn't complete the step.
        QVERIFY(completed.isEmpty());

        signIn("paula.gimenez@demo.test");
        QuizReviewState review;
        review.setProperty("userId", student);
        review.setProperty("stepId", charts);
        review.load();
        // Attempts count from 0, so the review opens with the second and latest one.
        QTRY_COMPARE(review.chosen(), 1);
        QCOMPARE(review.review().attempts.size(), 2);
        QCOMPARE(review.allQuestions()[0].verdict, int(QuizReviewState::Right));
        QCOMPARE(review.allQuestions()[0].choices[0],
            (ReviewedChoice{.text = "La tendencia del grupo", .marked = true, .verdict = QuizReviewState::Right}));
        QCOMPARE(review.allQuestions()[1].verdict, int(QuizReviewState::Wrong));
        QCOMPARE(review.allQuestions()[1].typed, "4");
        // The earlier attempt had q1 wrong, so the verdicts must change with the chosen attempt.
        review.choose(0);
        QCOMPARE(review.allQuestions()[0].verdict, int(QuizReviewState::Wrong));

        signIn("valentina.sosa@demo.test");
        review.load();
        // This account may not see the attempts, so loading the same review ends in a failure.
        QTRY_VERIFY(!review.reading().failure().isEmpty());
    }

    void anAttemptWhoseAnswerGotLost()
    {
        signIn("estudiante@demo.test");
        QSignalSpy completed(&shared<CompletedSteps>(), &CompletedSteps::changed);
        QuizSitting *sitting = &open(project);
        sitting->setAnswer("q1", QJsonArray{"b"});

        // It never arrived, or comes later than somebody waits: nothing is sent again before that is known.
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"drop", true}});
        // After a lost answer the quiz is read to see whether the attempt was counted. Two
        // failures cover the check after the first send() and the one the second send() makes
        // before it would submit anything.
        m_server->disturb({{"call", "rpc/get_quiz_for_student"}, {"times", 2}, {"drop", true}});
        sitting->send();
        QTRY_VERIFY(sitting->isUnsure() && !sitting->isSending());
        sitting->send();
        QTRY_VERIFY(!sitting->isSending());
        QVERIFY(sitting->isUnsure());
        sitting = &open(project); // after a look elsewhere
        QCOMPARE(sitting->answer("q1"), QJsonArray{"b"});
        QCOMPARE(attempts(project), 0);
        // Stands for the lost attempt arriving late. The next send() has to find it and show its
        // result; submitting again would make two attempts.
        m_server->database().run("insert into quiz_attempts (step_id, user_id, number, score, total, percent, passed)"
                                 " values (?, ?, 1, 0, 1, 0, false)",
            {project, student});
        sitting->send();
        QTRY_COMPARE(sitting->view(), QuizSitting::Result);
        QCOMPARE(attempts(project), 1);

        // It was counted, and shows as much of its result as can be known.
        QTRY_VERIFY(!sitting->reading().busy);
        sitting->startAgain();
        // Takes the count back to 0, so that the two attempts below are the first and second.
        m_server->database().run("delete from quiz_attempts where step_id = ?", {project});
        sitting = &open(project);
        sitting->setAnswer("q1", QJsonArray{"b"});
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"lose", true}});
        sitting->send();
        QTRY_COMPARE(sitting->view(), QuizSitting::Result);
        // The answer was lost, but with this one attempt counted the quiz itself tells that it
        // scored 0 and didn't pass.
        QCOMPARE(sitting->result().percent, 0);
        QVERIFY(!sitting->result().passed);
        sitting->startAgain();
        sitting->setAnswer("q1", QJsonArray{"a"});
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"lose", true}});
        sitting->send();
        QTRY_COMPARE(sitting->view(), QuizSitting::Result);
        QVERIFY(sitting->result().passed);
        // Only the passing attempt reports the step as completed, and it does so once, even though
        // its answer was lost.
        QCOMPARE(completed.size(), 1);
        QCOMPARE(attempts(project), 2);

        // Nothing tells how a third one went.
        QTRY_VERIFY(!sitting->reading().busy);
        sitting->startAgain();
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"lose", true}});
        // True sends although a question is unanswered; a plain send() would stop and ask first.
        sitting->send(true);
        QTRY_COMPARE(sitting->view(), QuizSitting::Result);
        // -1 stands for a percentage that isn't known.
        QCOMPARE(sitting->result().percent, -1);
    }

    void whatComesOfItIsToldElsewhere()
    {
        signIn("estudiante@demo.test");
        const auto sendAndLeave = [this] {
            // Old messages are closed first, so that the one found afterwards comes from this
            // sending.
            while (snackBars().showing())
                snackBars().close();
            QuizSitting &sitting = open(project);
            sitting.setAnswer("q1", QJsonArray{"a"});
            sitting.send();
            // Closed right after sending, while the outcome is still open. It has to reach the
            // student as a message that begins with the quiz's title.
            sitting.close();
        };
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"drop", true}});
        sendAndLeave();
        QTRY_VERIFY(snackBars().current().text.startsWith("Para pensar: tu próximo proyecto: Se cortó la conexión"));
        // Ends the disturbance, so that the second sending can get through.
        m_server->calmDown();
        sendAndLeave();
        QTRY_COMPARE(snackBars().current().text, "Para pensar: tu próximo proyecto: ¡Aprobaste!");
    }

    void aQuizPublishedAnewCostsNoAttempt()
    {
        signIn("estudiante@demo.test");
        QuizSitting &sitting = open(project);
        sitting.setAnswer("q1", QJsonArray{"a"});
        // Drops the student's claims, so that the change to the course isn't made in the student's
        // name.
        m_server->database().setClaims({});
        // Changes the question's text and leaves its id, which is why the answer kept under q1
        // still fits afterwards.
        m_server->database().run(
            "update courses set chapters = replace(chapters, ?, 'Otra pregunta')", {sitting.questions()[0].text});
        sitting.send();
        QTRY_VERIFY(snackBars().current().text.startsWith("El cuestionario cambió"));
        QTRY_COMPARE(sitting.questions()[0].text, "Otra pregunta");
        // The backend refuses answers to questions that have changed since they were read. Nothing
        // is counted, the new text is loaded, and the student can send again.
        QCOMPARE(attempts(project), 0);
        QCOMPARE(sitting.answer("q1"), QJsonArray{"a"});
        sitting.send();
        QTRY_COMPARE(sitting.view(), QuizSitting::Result);
    }

    void twoWindowsTakeTheSameQuiz()
    {
        signIn("estudiante@demo.test");
        QuizSitting &sitting = open(charts);
        sitting.setAnswer("q2", "5");
        QSignalSpy asked(&sitting, &QuizSitting::questionsChanged);
        // Uses up the second of two attempts past this sitting. The 1 is the number of attempts
        // the sender knows of.
        wait(sendQuizAnswers(charts, {.attempts = 1}, {{"q1", QJsonArray{"b"}}})); // as the player's window does
        QTRY_COMPARE(sitting.view(), QuizSitting::NoAttempts);
        QCOMPARE(sitting.answer("q2"), "5");
        // The sitting takes over the new count without announcing new questions, so what is being
        // typed isn't disturbed.
        QCOMPARE(asked.size(), 0);

        // On another computer nobody hears of it.
        m_server->database().run("delete from quiz_attempts where number = 2");
        open(charts);
        // Written straight into the database, so the sitting still believes that one attempt is
        // left and does send. The refusal has to bring it up to date.
        m_server->database().run("insert into quiz_attempts (step_id, user_id, number, score, total, percent, passed)"
                                 " values (?, ?, 2, 0, 2, 0, false)",
            {charts, student});
        // q1 was left empty, so this has to send without asking.
        sitting.send(true);
        QTRY_VERIFY(snackBars().current().text.startsWith("No te quedan intentos"));
        QTRY_COMPARE(sitting.view(), QuizSitting::NoAttempts);
        QCOMPARE(attempts(charts), 2);
    }

    void answersWaitForTheStepsBefore()
    {
        signIn("estudiante@demo.test");
        QuizSitting &sitting = open(project);
        // A store that notes how many attempts existed when it was asked to finish writing.
        // Nothing hands it to the sitting, so being constructed is enough for it to be asked.
        class Progress : public UserStore {
        public:
            explicit Progress(std::function<int()> attempts) : m_attempts(std::move(attempts)) {}
            Task<> finishWriting() override
            {
                // Waiting a frame gives a sending that doesn't wait for the stores time to get
                // ahead, which would show as 1 below.
                co_await nextFrame();
                attemptsThen = m_attempts();
            }
            // -1 tells "never asked" apart from the 0 that is expected.
            int attemptsThen = -1;

        private:
            void clear() override {}
            std::function<int()> m_attempts;
        } progress([this] { return attempts(project); });
        sitting.setAnswer("q1", QJsonArray{"a"});
        sitting.send();
        QTRY_COMPARE(sitting.view(), QuizSitting::Result);
        QCOMPARE(progress.attemptsThen, 0);
    }

    void onlyItsAuthorFindsWhatWasBegun()
    {
        signIn("estudiante@demo.test");
        QuizSitting *sitting = &open(project);
        sitting->setAnswer("q1", QJsonArray{"a"});

        // What is on its way arrives before somebody leaves.
        m_server->disturb({{"call", "rpc/submit_quiz_attempt"}, {"delay_ms", 200}});
        sitting->send();
        m_server->waitUntilDisturbed();
        // Returns once the delayed attempt is through, so the result is compared at once, without
        // waiting again.
        wait(finishWritingUserStores());
        QCOMPARE(sitting->view(), QuizSitting::Result);
        sitting->startAgain();
        sitting->setAnswer("q1", QJsonArray{"b"});

        // The new answer has to be written before the shared objects go, because the last part of
        // the test reads it back.
        wait(finishWritingUserStores());
        // The sitting opened before isn't used from here on; the next ones are opened anew.
        deleteSharedObjects(); // as the program's end does
        signIn("valentina.sosa@demo.test");
        QVERIFY(open(project).answer("q1").isUndefined());
        // The stores are stopped before each change of user, so that one student's work isn't
        // taken over by the next.
        stopUserStores();
        signIn("estudiante@demo.test");
        QuizSitting &last = open(project);
        QCOMPARE(last.answer("q1"), QJsonArray{"b"});

        stopUserStores();
        signIn("valentina.sosa@demo.test");
        last.setAnswer("q1", QJsonArray{"c"}); // its screen is still there
        // A screen left over from the previous student can still change its answer, but that must
        // not end up in the work of whoever is signed in now.
        QCOMPARE(shared<BegunWork>().at(quizPlace(project)), QJsonObject());
    }

private:
    // Waits until the reading is over, whether it worked or not, so tests of failures can use it
    // as well.
    QuizSitting &open(const QString &stepId)
    {
        QuizSitting *sitting = shared<QuizSittings>().open(stepId, data);
        waitUntil([sitting] { return !sitting->reading().busy; });
        return *sitting;
    }
    // Counts in the database itself, independently of what the sitting believes.
    int attempts(const QString &stepId)
    {
        return m_server->database()
            .value("select count(*) from quiz_attempts where step_id = ? and user_id = ?", {stepId, student})
            .toInt();
    }

    // Optional, so that init() can build a new backend and cleanup() can take it down between
    // tests.
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(QuizzesTest)
#include "quizzes_test.moc"
