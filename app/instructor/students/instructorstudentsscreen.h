#pragma once

#include "screenstate.h"
#include "shownrows.h"
#include "studentstree.h"

#include <QQmlEngine>
#include <QSet>

/// A line of the list of students: an enrolment, or something that it holds.
struct StudentRow {
    Q_GADGET
    QML_VALUE_TYPE(studentRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int level MEMBER level)
    Q_PROPERTY(QString studentId MEMBER studentId)
    Q_PROPERTY(QString studentName MEMBER studentName)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString productId MEMBER productId)
    Q_PROPERTY(QString productName MEMBER productName)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(QString startText MEMBER startText)
    Q_PROPERTY(QString endText MEMBER endText)
    Q_PROPERTY(bool endless MEMBER endless)
    Q_PROPERTY(int progress MEMBER progress)
    Q_PROPERTY(int forumPosts MEMBER forumPosts)
    Q_PROPERTY(bool expandable MEMBER expandable)
    Q_PROPERTY(bool expanded MEMBER expanded)
    Q_PROPERTY(QString assignmentsText MEMBER assignmentsText)
    Q_PROPERTY(QString quizzesText MEMBER quizzesText)
    Q_PROPERTY(QString result MEMBER result)
    Q_PROPERTY(QString productKey MEMBER productKey)

public:
    QString id;
    int level = 0; ///< 0 for the enrolment itself
    QString studentId;
    QString studentName;
    QString email; ///< below the name; empty when it is the name
    QString kind;
    QString productId;
    QString productName;
    QString status; ///< of the enrolment; empty in what it holds
    QString startText;
    QString endText; ///< empty without an end
    bool endless = false; ///< the access never ends
    int progress = -1; ///< in percent; -1 when nobody knows
    int forumPosts = 0;
    bool expandable = false;
    bool expanded = false;
    // Of a course; empty where there is nothing to say.
    QString assignmentsText;
    QString quizzesText;
    QString result;
    // Of the enrolment, to narrow the list down.
    QString productKey;
    QStringList courses;

    bool operator==(const StudentRow &) const = default;
};

/// A product to narrow the list down to.
struct StudentsProduct {
    Q_GADGET
    QML_VALUE_TYPE(studentsProduct)
    Q_PROPERTY(QString key MEMBER key)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(int students MEMBER students)

public:
    QString key;
    QString kind;
    QString name;
    int students = 0;

    bool operator==(const StudentsProduct &) const = default;
};

/// Careers first, then programs, bundles and courses, each by name.
QList<StudentsProduct> productsOf(const QList<StudentEnrolment> &enrolments);

/// Everybody who takes a course of the signed-in instructor, alone or as part of something else.
class InstructorStudentsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Of what the students have done in their courses.
    Q_PROPERTY(Reading statesReading READ statesReading NOTIFY changed)
    Q_PROPERTY(ShownList *rows READ rows CONSTANT)
    Q_PROPERTY(int enrolmentCount READ enrolmentCount NOTIFY changed)
    /// Some enrolments hold several courses.
    Q_PROPERTY(bool hasNested READ hasNested NOTIFY changed)
    Q_PROPERTY(QList<StudentsProduct> products MEMBER m_products NOTIFY changed)

public:
    InstructorStudentsScreenState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void toggle(const QString &id);
    Q_INVOKABLE bool hasStudents(const QString &courseId) const;

    const Reading &reading() const { return m_reading; }
    const Reading &statesReading() const { return m_statesReading; }
    ShownRows<StudentRow> *rows() { return &m_rows; }
    int enrolmentCount() const { return int(m_enrolments.size()); }
    bool hasNested() const;

private:
    void show();
    void add(
        QList<StudentRow> &rows, const StudentEnrolment &enrolment, const TakenNode &node, const QString &id, int level) const;

    Reading m_reading;
    Reading m_statesReading;
    QList<StudentEnrolment> m_enrolments;
    StudentCourseStates m_states;
    QList<StudentsProduct> m_products;
    QSet<QString> m_expanded;
    ShownRows<StudentRow> m_rows;
};
