#pragma once

#include <QJsonArray>
#include <QQmlEngine>
#include <QSet>

/// How much of each kind a course holds.
struct ContentCounts {
    Q_GADGET
    QML_VALUE_TYPE(contentCounts)
    Q_PROPERTY(int lessons MEMBER lessons)
    Q_PROPERTY(int assignments MEMBER assignments)
    Q_PROPERTY(int liveClasses MEMBER liveClasses)
    Q_PROPERTY(int evaluations MEMBER evaluations)
    Q_PROPERTY(int materials MEMBER materials)

public:
    int lessons = 0;
    int assignments = 0;
    int liveClasses = 0;
    int evaluations = 0;
    int materials = 0;

    /// Counts a step by its type in courses.chapters. Types that students don't get to see count nowhere.
    void add(const QString &stepType);

    ContentCounts &operator+=(const ContentCounts &other);
    friend ContentCounts operator+(ContentCounts one, const ContentCounts &other) { return one += other; }
    bool operator==(const ContentCounts &) const = default;
};

// Both read courses.chapters, and of it the steps that students get to see: the same ones that the course view shows.
ContentCounts countContents(const QJsonArray &chapters);
/// Whether a step of courses.chapters is a quiz that asks nothing: there is nothing to do in it.
bool isEmptyQuiz(const QJsonValue &step);
/// 0 to 100, given the ids of the steps that the student has completed in the course.
int progressPercent(const QJsonArray &chapters, QSet<QString> completed);
