#pragma once

#include "task.h"

#include <QQmlEngine>

/// A course, program, career or bundle that the student learns in, and how far they are with one kind of its work.
struct LearningProduct {
    Q_GADGET
    QML_VALUE_TYPE(learningProduct)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QStringList courseIds MEMBER courseIds)
    Q_PROPERTY(int total MEMBER total)
    Q_PROPERTY(int done MEMBER done)

public:
    QString id; ///< such as "program:" and the program's own id
    QString kind = "course";
    QString name;
    QStringList courseIds; ///< in the product's order
    int total = 0;
    int done = 0;

    bool operator==(const LearningProduct &) const = default;
};

/// What one course gives the student to do.
struct CourseWork {
    QString courseId;
    QString courseName;
    int total = 0;
    int done = 0;
};

QList<LearningProduct> parseLearningProducts(const QJsonArray &rows);
Task<QList<LearningProduct>> loadMyLearningProducts();

/// The products that give something to do, each with the courses that do. A course that no product holds is one itself.
QList<LearningProduct> groupWorkByProduct(const QList<CourseWork> &work, const QList<LearningProduct> &products);
