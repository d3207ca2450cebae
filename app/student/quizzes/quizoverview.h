#pragma once

#include <QJsonObject>
#include <QQmlEngine>

/// A quiz of a course that the student takes, and how it went so far.
struct QuizOverview {
    Q_GADGET
    QML_VALUE_TYPE(quizOverview)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(bool isRequired MEMBER isRequired)
    Q_PROPERTY(int attempts MEMBER attempts)
    Q_PROPERTY(int bestPercent MEMBER bestPercent)
    Q_PROPERTY(bool passed MEMBER passed)
    Q_PROPERTY(bool canStart MEMBER canStart)

public:
    QString courseId;
    QString courseName;
    QString id; ///< the step's
    QString title;
    bool isRequired = true;
    int attempts = 0;
    int bestPercent = -1; ///< -1 without one
    bool passed = false;
    bool canStart = true; ///< an attempt is left, as far as anybody knows

    bool operator==(const QuizOverview &) const = default;
};

QuizOverview parseQuizOverview(const QJsonObject &row);
