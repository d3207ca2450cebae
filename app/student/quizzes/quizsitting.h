#pragma once

#include "quiz.h"
#include "snackbars.h"
#include "studentquiz.h"
#include "userstore.h"

/// A student at a quiz. It outlives the screen: what was answered is still there after a look elsewhere, and answers that
/// are being sent arrive.
class QuizSitting : public FlowOwner {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("QuizSittings has them")
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(StudentQuiz quiz READ quiz NOTIFY changed)
    Q_PROPERTY(View view READ view NOTIFY changed)
    Q_PROPERTY(QuizAttempt result READ result NOTIFY changed)
    Q_PROPERTY(bool sending READ isSending NOTIFY changed)
    /// The answer to an attempt got lost, and it may count yet.
    Q_PROPERTY(bool unsure READ isUnsure NOTIFY changed)
    Q_PROPERTY(QList<QuizQuestion> questions READ questions NOTIFY questionsChanged)
    /// The places of the questions that want an answer and have none.
    Q_PROPERTY(QList<int> unanswered READ unanswered NOTIFY answered)

public:
    enum View { Questions, NoQuestions, PassedAndClosed, NoAttempts, Result };
    Q_ENUM(View)

    QuizSitting(const QString &stepId, const QString &courseId, QObject *parent);

    const Reading &reading() const { return m_reading; }
    const StudentQuiz &quiz() const { return m_quiz; }
    View view() const;
    QuizAttempt result() const { return m_result.value_or(QuizAttempt()); }
    bool isSending() const { return m_sending; }
    bool isUnsure() const { return m_unsure; }
    const QList<QuizQuestion> &questions() const { return m_quiz.questions; }
    QList<int> unanswered() const { return unansweredQuestions(m_quiz.questions, m_answers); }

    Q_INVOKABLE void reload();
    /// The ids of the chosen options, or what was typed.
    Q_INVOKABLE QJsonValue answer(const QString &questionId) const
    {
        return givenAnswers(questions(), m_answers).value(questionId);
    }
    Q_INVOKABLE void setAnswer(const QString &questionId, const QJsonValue &answer);
    Q_INVOKABLE void send(bool mayLackAnswers = false);
    /// Ends the look at a result and begins anew.
    Q_INVOKABLE void startAgain();
    /// A screen that had opened it is gone.
    Q_INVOKABLE void close();

Q_SIGNALS:
    void questionsChanged();
    void answered();
    /// They can be sent once the person has agreed to that.
    void lacksAnswers();

private:
    friend class QuizSittings;

    void open();
    void keep() const;
    void end();
    Task<> sendAnswers();
    void take(const StudentQuiz &quiz, const QJsonObject &row);
    void finish(const QuizAttempt &result);
    /// Names the quiz to who looks at something else by now.
    void tell(const QString &text, SnackBars::Look look) const;
    SeenQuiz standing() const { return {m_quiz.title, m_quiz.attemptsUsed, m_quiz.bestPercent, m_quiz.passed, m_seen}; }

    QString m_stepId;
    QString m_courseId;
    Reading m_reading;
    StudentQuiz m_quiz;
    QJsonArray m_seen; ///< its questions as they came
    QJsonObject m_answers;
    std::optional<QuizAttempt> m_result;
    bool m_sending = false;
    bool m_unsure = false;
    Newest m_flow = 0; ///< moves when the student signs out
    int m_screens = 0;
    bool m_ended = false;
};

/// The quizzes that the signed-in student has open or has begun.
class QuizSittings : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static QuizSittings *create(QQmlEngine *, QJSEngine *) { return &shared<QuizSittings>(); }

    /// The sitting of a step, with the quiz read anew.
    Q_INVOKABLE QuizSitting *open(const QString &stepId, const QString &courseId);

protected:
    void clear() override;

private:
    friend QuizSittings &shared<QuizSittings>();
    QuizSittings();

    QHash<QString, QuizSitting *> m_sittings; ///< by step
};
