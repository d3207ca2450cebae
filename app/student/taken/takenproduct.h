#pragma once

#include "productaccess.h"
#include "productcontents.h"
#include "rows.h"
#include "screenstate.h"

/// A course within a program, career or bundle that the student takes.
struct TakenCourse {
    Q_GADGET
    QML_VALUE_TYPE(takenCourse)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString courseId MEMBER courseId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString imageUrl MEMBER imageUrl)
    Q_PROPERTY(QString program MEMBER program)
    Q_PROPERTY(int position MEMBER position)
    Q_PROPERTY(QString needs MEMBER needs)
    Q_PROPERTY(ProductAccess access MEMBER access)
    Q_PROPERTY(bool done MEMBER isDone)
    Q_PROPERTY(bool programDone MEMBER isProgramDone)

public:
    QString id; ///< of the row; a course can be in several programs
    QString courseId; ///< empty where a career's program has no courses yet
    QString name;
    QString imageUrl;
    QString program; ///< of a career or bundle, the one that it belongs to; may be empty
    int position = 0; ///< in its program
    QString needs; ///< the course that one should do before, in a bundle
    ProductAccess access; ///< by whatever the student has it
    std::optional<int> progressPercent; ///< nothing for one that the student can't see now
    bool isDone = false;
    bool isProgramDone = false; ///< with all courses of its program

    bool operator==(const TakenCourse &) const = default;
};

/// The courses of a program, career or bundle. Those of a bundle are read when somebody first looks at them.
class TakenProduct : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind)
    Q_PROPERTY(QString productId MEMBER m_productId)
    /// Remembered for each user.
    Q_PROPERTY(bool open READ isOpen WRITE setOpen NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    /// How far the student is in all courses together; -1 when nobody knows.
    Q_PROPERTY(int progressPercent READ progressPercent NOTIFY changed)
    /// The course to go on with.
    Q_PROPERTY(TakenCourse next READ next NOTIFY changed)

public:
    TakenProduct();

    bool isOpen() const { return m_open; }
    void setOpen(bool open);
    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *courses() { return &m_courses; }
    const QList<TakenCourse> &allCourses() const { return m_courses.all(); }
    int progressPercent() const;
    TakenCourse next() const;

    /// Once kind and id are set. It is as open as it was left, or open.
    Q_INVOKABLE void start(bool open = false);
    Q_INVOKABLE void reload();
    /// Now when somebody looks at them, otherwise with the next opening.
    Q_INVOKABLE void refresh();

private:
    QString key() const;
    bool isWanted() const { return m_open || m_kind != "bundle"; }

    QString m_kind;
    QString m_productId;
    bool m_open = false;
    Reading m_reading;
    Rows<TakenCourse> m_courses;
};
