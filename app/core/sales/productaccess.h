#pragma once

#include "enrolment.h"
#include "learningproduct.h"
#include "storeproduct.h"
#include "suspendedinstitution.h"

/// What somebody may do with a product now. Of all the ways in which they came by it, the best one counts.
struct ProductAccess {
    Q_GADGET
    QML_VALUE_TYPE(productAccess)
    Q_PROPERTY(QString state READ stateName)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString productId MEMBER productId)
    Q_PROPERTY(QString text READ text)
    Q_PROPERTY(bool begun READ hasBegun)

public:
    /// The better, the later.
    enum State {
        None, ///< never had, or taken back
        Ended,
        Withdrawn, ///< by the platform's operator, or the product was retired
        Blocked, ///< the institution doesn't let them in
        Suspended, ///< the institution's service
        Paused, ///< by the institution
        Reserved, ///< it opens later
        Locked, ///< until they pass another course
        Open,
    };

    State state = None;
    QDateTime from; ///< reserved: when it opens
    QDateTime until; ///< invalid: without an end
    // Where they study it: in itself, or in what it came with.
    QString kind;
    QString productId;
    QString needs; ///< the course to pass first
    bool isUnsure = false; ///< locked: whether they passed it couldn't be read
    bool isOwn = false; ///< they came by the product itself, whatever else holds it
    QString institution; ///< whom to ask

    /// none, ended, withdrawn, blocked, suspended, paused, reserved, locked or open.
    QString stateName() const;
    /// Until when they may enter, from when, or why they may not.
    QString text() const;
    bool isOpen() const { return state == Open; }
    /// They have it, though they may have to wait.
    bool isHeld() const { return state >= Reserved; }
    /// They have it, and its day has come.
    bool hasBegun() const { return state >= Locked; }
    /// They have it for longer than that.
    bool outlasts(const QDateTime &end) const { return isOpen() && (!until.isValid() || until > end); }

    bool operator==(const ProductAccess &) const = default;
};

/// Everything that decides it, in one reading.
struct AccessFacts {
    struct Course {
        QString id;
        QString needsId; ///< of the course to pass first; may be empty
    };
    struct Unpassed {
        QString name;
        bool isUnsure = false; ///< it couldn't be read

        bool operator==(const Unpassed &) const = default;
    };

    QList<Enrolment> enrolments; ///< of every kind and status
    QList<LearningProduct> open; ///< what the service lets them study now
    QHash<QString, QList<Course>> courses; ///< of the programs, careers and bundles that they take, by kind and id
    QSet<QString> retired; ///< those of them that the institution has deleted, which open to nobody any more
    QHash<QString, QDateTime> openings; ///< of courses that open on a day of their own
    QHash<QString, Unpassed> unpassed; ///< the courses to pass first
    QList<SuspendedInstitution> suspended;
    QSet<QString> blocking; ///< institutions
    std::exception_ptr unreadable; ///< why it isn't known whether some were passed
    std::exception_ptr missing; ///< why some enrolments aren't here: they may have more than it says
};

ProductAccess accessTo(const StoreProduct &product, const AccessFacts &facts);
/// When the access ends that more time would lengthen; invalid without one.
QDateTime endOfOwnAccess(const StoreProduct &product, const AccessFacts &facts);

/// Whether an institution keeps somebody from all that they have there.
Task<bool> isBlocked(QString institutionId, QString userId);

/// Of the signed-in person. Whether an institution blocks them is asked where something is shut, and for those named here.
Task<AccessFacts> loadAccess(QStringList institutionIds = {});

/// Of somebody else, for staff: what they came by at the institution, as if the operator had withdrawn none of it.
Task<AccessFacts> loadAccessOf(QString userId);
