#pragma once

#include "accreditation.h"
#include "rows.h"
#include "screenstate.h"

/// An institution's accreditation under the operator's eyes, with the note that goes with the decision.
struct AccreditationReview {
    Q_GADGET
    QML_VALUE_TYPE(accreditationReview)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(Accreditation entry MEMBER entry)
    Q_PROPERTY(QString note MEMBER note)
    Q_PROPERTY(QString missing READ missing)

public:
    QString id; ///< stays the same when the institution saves its list anew
    Accreditation entry;
    QString note; ///< as it is being written

    /// What it lacks for the seal, for a sentence.
    QString missing() const;
    bool hasOwnNote() const { return note != entry.reviewNote; }

    bool operator==(const AccreditationReview &) const = default;
};

/// The operator's review of what an institution declares.
class AccreditationReviewState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(int pending READ pending NOTIFY changed)
    /// A note is being written that no decision has taken along yet.
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)
    /// What is or was decided last.
    Q_PROPERTY(QString decided MEMBER m_decided NOTIFY changed)

public:
    QAbstractItemModel *rows() { return &m_rows; }
    const QList<AccreditationReview> &all() const { return m_rows.all(); }
    bool isEmpty() const { return all().isEmpty(); }
    int pending() const;
    bool isUnsaved() const;
    const Reading &reading() const { return m_reading; }
    const Action &deciding() const { return m_deciding; }

    Q_INVOKABLE void load();
    Q_INVOKABLE void writeNote(const QString &id, const QString &note);
    /// As verified, rejected or pending.
    Q_INVOKABLE void decide(const QString &id, const QString &status);

private:
    AccreditationReview row(const QString &id) const;
    void show(const QList<Accreditation> &now);
    Task<> send(QString id, QString status);

    QString m_institutionId;
    Rows<AccreditationReview> m_rows;
    Reading m_reading;
    Action m_deciding;
    QString m_decided;
};
