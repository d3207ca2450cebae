#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// A student at a quiz in the main window.
class QuizAttemptState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString stepId MEMBER m_stepId)
    Q_PROPERTY(QString courseId MEMBER m_courseId)
    Q_PROPERTY(QJsonObject quiz MEMBER m_quiz NOTIFY changed)
    /// By question, as they were set.
    Q_PROPERTY(QJsonObject answers MEMBER m_answers NOTIFY changed)
    /// Of the attempt that was just handed in, or empty.
    Q_PROPERTY(QJsonObject result MEMBER m_result NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)
    Q_PROPERTY(bool submitting MEMBER m_submitting NOTIFY changed)
    /// Questions without an answer: the person is asked before they go.
    Q_PROPERTY(int unanswered READ unanswered NOTIFY changed)

public:
    const QString &errorText() const { return m_errorText; }
    bool submitting() const { return m_submitting; }
    const QJsonObject &result() const { return m_result; }

    Q_INVOKABLE void load() { runDetached(read()); }
    /// The ids of the chosen options, or what was typed.
    Q_INVOKABLE void setAnswer(const QString &questionId, const QJsonValue &answer);
    Q_INVOKABLE void submit();
    int unanswered() const;

private:
    Task<> read();
    Task<> send();

    QString m_stepId;
    QString m_courseId;
    QJsonObject m_quiz;
    QJsonObject m_answers;
    QJsonObject m_result;
    QString m_errorText;
    bool m_submitting = false;
};

/// The questions that must be answered and aren't.
int countUnansweredQuestions(const QJsonObject &quiz, const QJsonObject &answers);
/// The answers as the backend takes them: those that say something.
QJsonObject givenAnswers(const QJsonObject &quiz, const QJsonObject &answers);
