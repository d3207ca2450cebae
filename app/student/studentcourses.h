#pragma once

#include "studentlearning.h"

/// The courses that the student takes, by name and institution.
class StudentCoursesState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString query MEMBER m_query WRITE setQuery NOTIFY changed)
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId NOTIFY changed)
    /// To choose from, as {text, value}; the first one stands for all.
    Q_PROPERTY(QVariantList institutions READ institutions NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)

public:
    StudentCoursesState();

    void setQuery(const QString &query);
    void setInstitutionId(const QString &id);
    QVariantList institutions() const;
    QAbstractItemModel *courses() { return &m_courses; }
    int count() const { return int(m_courses.all().size()); }

private:
    void show();

    StudentLearning &m_learning = shared<StudentLearning>();
    QString m_query;
    QString m_institutionId;
    Rows<LearningItem> m_courses;
};
