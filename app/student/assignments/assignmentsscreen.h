/*
 * Gives QML a list of assignments, the state of reading it and a product choice. The list and the
 * reading announce themselves through the one changed signal.
 */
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
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    AssignmentsScreenState();

    // Points to a member, so it stays the same object and ends with this state.
    ProductChoice *choice() { return &m_choice; }
    const QList<Assignment> &assignments() const { return m_assignments; }
    const Reading &reading() const { return m_reading; }
    Q_INVOKABLE void reload();

private:
    Reading m_reading;
    QList<Assignment> m_assignments;
    ProductChoice m_choice;
};
