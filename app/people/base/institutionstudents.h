#pragma once

#include "institutionroster.h"
#include "screenstate.h"
#include "shownrows.h"

/// Who learns or learned at an institution, for whoever may look into its list.
class InstitutionStudentsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(ShownList *students READ students CONSTANT)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    InstitutionStudentsState();

    Q_INVOKABLE void load();
    /// How many take something now (current), or did (former), or either, whatever is searched.
    Q_INVOKABLE int count(const QString &learning) const;

    ShownList *students() { return &m_students; }
    const Reading &reading() const { return m_reading; }

private:
    QString m_institutionId;
    ShownRows<RosterRow> m_students;
    Reading m_reading;
};
