#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QJsonObject>
#include <QQmlEngine>

/// A quiz of a course and how one student does in it.
struct QuizStanding {
    Q_GADGET
    QML_VALUE_TYPE(quizStanding)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString chapter MEMBER chapter)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int attempts MEMBER attempts)
    Q_PROPERTY(int bestPercent MEMBER bestPercent)
    Q_PROPERTY(bool passed MEMBER passed)

public:
    QString id; ///< of its step
    QString chapter;
    QString title;
    int attempts = 0;
    int bestPercent = -1; ///< -1 without one
    bool passed = false;

    bool operator==(const QuizStanding &) const = default;
};

QuizStanding parseQuizStanding(const QJsonObject &row);

/// A student's quizzes in a course, for who teaches it.
class StudentEvaluationsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *quizzes READ quizzes CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)

public:
    Q_INVOKABLE void load(const QString &userId, const QString &courseId);

    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *quizzes() { return &m_quizzes; }
    int count() const { return int(m_quizzes.all().size()); }

private:
    Reading m_reading;
    Rows<QuizStanding> m_quizzes;
};
