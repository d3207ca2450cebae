#pragma once

#include "coursecontent.h"
#include "rows.h"

#include <QSet>

/// A chapter or step as a list shows it.
struct OutlineRow {
    Q_GADGET
    QML_VALUE_TYPE(outlineRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(bool isChapter MEMBER isChapter)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(QString type MEMBER type)
    Q_PROPERTY(int stepCount MEMBER stepCount)
    Q_PROPERTY(bool folded MEMBER folded)
    Q_PROPERTY(bool incomplete MEMBER incomplete)

public:
    QString id;
    bool isChapter = false;
    QString title; ///< empty when it has none
    int number = 0; ///< from 1, of a chapter in the course, of a step in its chapter
    QString type;
    int stepCount = 0; ///< of a chapter
    bool folded = false; ///< its steps aren't shown
    bool incomplete = false; ///< students don't see it as it is

    bool operator==(const OutlineRow &) const = default;
};

/// Without the steps of folded chapters.
QList<OutlineRow> outlineOf(const CourseContent &content, const QSet<QString> &folded = {});

/// Whether something is missing without which a step can't be studied.
bool isIncomplete(const ContentItem &step);

/// Names the steps that aren't complete, a few of many. Empty when all are.
QString incompleteStepsText(const CourseContent &content);

/// The same for a question of a quiz.
bool isAnswerable(const QJsonValue &question);

class CourseOutline : public Rows<OutlineRow> {
    Q_OBJECT
};
