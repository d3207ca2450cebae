/*
 * Holds what a screen of quizzes shows: reload() fills the list and the product choice from one
 * reading, so both change together. The choice is a member of the state, so its pointer is valid
 * only as long as the state lives.
 */
#pragma once

#include "productchoice.h"
#include "quizoverview.h"
#include "screenstate.h"

/// The quizzes of all that the student takes.
class QuizzesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QList<QuizOverview> quizzes READ quizzes NOTIFY changed)
    Q_PROPERTY(ProductChoice *choice READ choice CONSTANT)

public:
    QuizzesScreenState();

    const Reading &reading() const { return m_reading; }
    const QList<QuizOverview> &quizzes() const { return m_quizzes; }
    ProductChoice *choice() { return &m_choice; }

    Q_INVOKABLE void reload();

private:
    Reading m_reading;
    QList<QuizOverview> m_quizzes;
    ProductChoice m_choice;
};
