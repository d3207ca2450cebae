#pragma once

#include "courseagreementsstore.h"
#include "reviewedcourse.h"
#include "rows.h"
#include "screenstate.h"

/// A course on loan, and what was agreed about it.
struct LoanedCourse {
    Q_GADGET
    QML_VALUE_TYPE(loanedCourse)
    Q_PROPERTY(ReviewedCourse reviewed MEMBER reviewed)
    Q_PROPERTY(CourseAgreement agreement MEMBER agreement)

public:
    QString id;
    ReviewedCourse reviewed;
    CourseAgreement agreement; ///< without an id there is none

    bool operator==(const LoanedCourse &) const = default;
};

/// What instructors offer to the current institution, and what they have lent it.
class ExternalContentScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *offers READ offers CONSTANT)
    Q_PROPERTY(QAbstractItemModel *loans READ loans CONSTANT)
    Q_PROPERTY(int offerCount READ offerCount NOTIFY changed)
    Q_PROPERTY(int loanCount READ loanCount NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    ExternalContentScreenState();

    QAbstractItemModel *offers() { return &m_offers; }
    QAbstractItemModel *loans() { return &m_loans; }
    int offerCount() const { return int(m_offers.all().size()); }
    int loanCount() const { return int(m_loans.all().size()); }
    /// Of both lists: what isn't there can't be told before.
    static Reading reading();
    Q_INVOKABLE static void reload();
    Q_INVOKABLE static void open(const QString &courseId);

private:
    void show();

    Rows<CourseAgreement> m_offers;
    Rows<LoanedCourse> m_loans;
};
