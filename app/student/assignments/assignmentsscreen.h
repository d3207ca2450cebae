#pragma once

#include "assignment.h"
#include "productchoice.h"
#include "screenstate.h"

/// The assignments of all courses that the signed-in student takes.
class AssignmentsScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ProductChoice *choice READ choice CONSTANT)
    Q_PROPERTY(QList<Assignment> assignments MEMBER m_assignments NOTIFY changed)
    /// What the student hands in next.
    Q_PROPERTY(QList<Assignment> next READ next NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    AssignmentsScreenState();

    ProductChoice *choice() { return &m_choice; }
    QList<Assignment> next() const;
    const Reading &reading() const { return m_reading; }
    Q_INVOKABLE void reload();

private:
    struct Loaded {
        QList<Assignment> assignments;
        std::optional<QList<LearningProduct>> products; ///< nothing when they couldn't be read
    };
    static Task<Loaded> loadAll();

    Reading m_reading;
    QList<Assignment> m_assignments;
    QList<LearningProduct> m_products;
    ProductChoice m_choice;
};

/// Those that wait for the student: by their date, then what came back, then what has no date.
QList<Assignment> findNextAssignments(QList<Assignment> assignments, int most);
