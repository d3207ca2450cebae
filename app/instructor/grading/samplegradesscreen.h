/*
 * Declares a sample hand-in as a QML value and the state that filters such hand-ins. The filters
 * depend on each other: the institution narrows the courses on offer, and setting it clears the
 * chosen course. Setting either one rebuilds the rows behind the unchanging model pointer.
 */
#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QQmlEngine>

/// A made-up hand-in.
struct SampleHandIn {
    Q_GADGET
    QML_VALUE_TYPE(sampleHandIn)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString student MEMBER student)
    Q_PROPERTY(QString module MEMBER module)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString day MEMBER day)
    Q_PROPERTY(bool inReview MEMBER inReview)
    Q_PROPERTY(QString courseName MEMBER courseName)
    Q_PROPERTY(QString institutionName MEMBER institutionName)

public:
    QString id;
    // Links the hand-in to its course in the sample table. It is no property, so QML sees only the
    // course's name.
    QString courseId;
    QString student;
    QString module;
    QString title;
    // Ready-made display text such as "6 Abr 2026", not a date that could be compared or sorted by
    // time.
    QString day;
    bool inReview = false;
    QString courseName;
    QString institutionName;

    bool operator==(const SampleHandIn &) const = default;
};

/// Hand-ins of several institutions, which no backend has yet: there are only samples.
class SampleGradesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// What the filters offer, as {text, value}. An empty value stands for all.
    Q_PROPERTY(QVariantList institutions READ institutions NOTIFY changed)
    Q_PROPERTY(QVariantList courses READ courses NOTIFY changed)
    Q_PROPERTY(QString institutionId READ institutionId WRITE setInstitutionId NOTIFY changed)
    Q_PROPERTY(QString courseId MEMBER m_courseId WRITE setCourseId NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *handIns READ handIns CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)

public:
    SampleGradesScreenState();

    QVariantList institutions() const;
    QVariantList courses() const;
    const QString &institutionId() const { return m_institutionId; }
    void setInstitutionId(const QString &id);
    void setCourseId(const QString &id);
    QAbstractItemModel *handIns() { return &m_handIns; }
    int count() const { return int(m_handIns.all().size()); }

private:
    void show();

    QString m_instructor; ///< without samples there is none
    // Empty stands for every institution, and for courses that have none.
    QString m_institutionId;
    // Empty stands for every course that the institution filter lets through.
    QString m_courseId;
    Rows<SampleHandIn> m_handIns;
};
