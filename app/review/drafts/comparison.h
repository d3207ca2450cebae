#pragma once

#include "course.h"
#include "coursedraftsstore.h"

/// What a draft changes in the card of its course. The empty text stands for none.
struct CardChange {
    Q_GADGET
    QML_VALUE_TYPE(cardChange)
    Q_PROPERTY(QString field MEMBER field)
    Q_PROPERTY(QString before MEMBER before)
    Q_PROPERTY(QString after MEMBER after)

public:
    QString field; ///< name, description or modality
    QString before;
    QString after;

    bool operator==(const CardChange &) const = default;
};

QList<CardChange> cardChanges(const Course &course, const CourseDraft &draft);

/// A file or link of the course as a whole that a draft adds or takes away.
struct MaterialChange {
    Q_GADGET
    QML_VALUE_TYPE(materialChange)
    Q_PROPERTY(bool added MEMBER added)
    Q_PROPERTY(bool isLink MEMBER isLink)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString url MEMBER url)

public:
    bool added = false;
    bool isLink = false;
    QString name;
    QString url;

    bool operator==(const MaterialChange &) const = default;
};

/// Both are rows with `course_files` and `course_links`. A link that says something else is taken away and added.
QList<MaterialChange> materialChanges(const QJsonObject &course, const QJsonObject &draft);

/// What a step holds, in a few lines.
QStringList stepSummary(const QJsonObject &step);
