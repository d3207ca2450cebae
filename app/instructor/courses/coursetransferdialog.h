#pragma once

#include "screenstate.h"

#include <QDate>

/// A day that the last month doesn't have is one of the next: a month from 31 January is 3 March.
QDate monthsFrom(const QDate &day, int months);

/// Offers an instructor's own course to an institution.
class CourseTransferDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId NOTIFY changed)
    Q_PROPERTY(QString institutionId MEMBER m_institutionId)
    Q_PROPERTY(QString agreementType MEMBER m_agreementType NOTIFY changed)
    Q_PROPERTY(QString duration MEMBER m_duration NOTIFY changed)
    Q_PROPERTY(QDate until MEMBER m_until)
    Q_PROPERTY(QString months MEMBER m_months)
    Q_PROPERTY(QString maxStudents MEMBER m_maxStudents)
    Q_PROPERTY(QString notes MEMBER m_notes)
    Q_PROPERTY(QVariantList institutions READ institutions CONSTANT)
    Q_PROPERTY(QString incompleteText READ incompleteText NOTIFY changed)
    Q_PROPERTY(Action sending READ sending NOTIFY changed)

public:
    CourseTransferDialogState();

    /// The steps that students wouldn't see as they are; empty when there are none.
    QString incompleteText() const;
    const Action &sending() const { return m_sending; }
    /// Those where the person does more than study.
    static QVariantList institutions();

    Q_INVOKABLE void send();

Q_SIGNALS:
    void sent();

private:
    Task<> propose();

    QString m_courseId;
    QString m_institutionId;
    QString m_agreementType = "loan"; ///< or cession
    QString m_duration = "none"; ///< date or months
    QDate m_until;
    QString m_months;
    QString m_maxStudents;
    QString m_notes;
    Action m_sending;
};
