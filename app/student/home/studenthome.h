#pragma once

#include "rows.h"
#include "screenstate.h"
#include "studentlearning.h"

struct StudentVisits {
    QStringList courseIds; ///< the last visited first
    QList<LearningItem> open; ///< of the last few those that may be opened now
};

/// What a student finds when they open the program: where to go on, how far they are, and what waits for correction.
/// What each block shows is read on its own, so that one failure hides nothing else.
class StudentHomeState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// The course to go on with; one without a productId when there is none.
    Q_PROPERTY(LearningItem next READ next NOTIFY changed)
    /// The newest few.
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    Q_PROPERTY(int courseCount MEMBER m_courseCount NOTIFY changed)
    /// Careers, programs and bundles, the newest few.
    Q_PROPERTY(QAbstractItemModel *products READ products CONSTANT)
    Q_PROPERTY(int productCount MEMBER m_productCount NOTIFY changed)
    Q_PROPERTY(int enrolments READ enrolments NOTIFY changed)

    Q_PROPERTY(Reading visits READ visits NOTIFY changed)
    Q_PROPERTY(Reading hoursReading READ hoursReading NOTIFY changed)
    Q_PROPERTY(QString hours READ hours NOTIFY changed)
    Q_PROPERTY(Reading workReading READ workReading NOTIFY changed)
    Q_PROPERTY(int approved READ approved NOTIFY changed)
    Q_PROPERTY(int inReview READ inReview NOTIFY changed)

public:
    StudentHomeState();

    Q_INVOKABLE void reload();

    LearningItem next() const;
    QAbstractItemModel *courses() { return &m_courses; }
    QAbstractItemModel *products() { return &m_products; }
    int enrolments() const { return int(m_learning.current()->rowCount()); }
    const Reading &visits() const { return m_visitsReading; }
    const Reading &hoursReading() const { return m_hoursReading; }
    QString hours() const;
    const Reading &workReading() const { return m_workReading; }
    int approved() const { return m_approved; }
    int inReview() const { return m_inReview; }

private:
    void readVisits();
    void follow();

    StudentLearning &m_learning = shared<StudentLearning>();
    Rows<LearningItem> m_courses;
    int m_courseCount = 0;
    Rows<LearningItem> m_products;
    int m_productCount = 0;
    StudentVisits m_visits;
    Reading m_visitsReading;
    qint64 m_seconds = 0;
    Reading m_hoursReading;
    int m_approved = 0;
    int m_inReview = 0;
    Reading m_workReading;
};

/// Of the courses that are open: the last visited one that isn't finished, else the last visited, else the newest.
LearningItem courseToContinue(const QList<LearningItem> &courses, const QStringList &visits);
