/*
 * Holds the rows of a student picker: writing institutionId starts the reading, and the list can
 * be searched by name and email.
 */
#pragma once

#include "institutionroster.h"
#include "screenstate.h"
#include "shownrows.h"

/// The registered people of an institution, narrowed down by what somebody types.
class StudentPickerDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE load REQUIRED)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(ShownList *people READ people CONSTANT)

public:
    // Set before any row is loaded, since institutionId can only be written once the object
    // exists.
    StudentPickerDialogState() { m_people.filter("registered", true); }

    Q_INVOKABLE void load(const QString &institutionId);
    const Reading &reading() const { return m_reading; }
    // The list is a member, so the pointer stays the same and is valid only as long as this object
    // lives.
    ShownList *people() { return &m_people; }

private:
    QString m_institutionId;
    Reading m_reading;
    ShownRows<RosterRow> m_people{{.searched = {&RosterRow::name, &RosterRow::email}}};
};
