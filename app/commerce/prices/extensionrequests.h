/*
 * Describes requests for longer access and the state behind the page that answers them. The state
 * reads the list on construction, and `approve` and `reject` both go through `decide`, which
 * ignores a call while another decision is running. Reading and deciding are tracked apart, so a
 * failed answer doesn't hide the list.
 */
#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QDateTime>

/// A student's wish for more time with a product, for free.
struct AccessExtensionRequest {
    Q_GADGET
    QML_VALUE_TYPE(accessExtensionRequest)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(QString productName MEMBER productName)
    Q_PROPERTY(QString studentName READ shownStudent)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString endBeforeDay READ endBeforeDay)
    Q_PROPERTY(QString endAfterDay READ endAfterDay)
    Q_PROPERTY(QString createdDay READ createdDay)
    Q_PROPERTY(QString decisionNote MEMBER decisionNote)

public:
    QString id;
    QString status; ///< pending, approved or rejected
    QString productName;
    QString studentName;
    QString studentEmail;
    QString label; ///< "2 semanas"
    QDateTime endsAtBefore;
    QDateTime endsAtAfter;
    QDateTime createdAt;
    QString decisionNote;

    // Falls back to the address, so that a row without a name can still be told apart.
    const QString &shownStudent() const { return studentName.isEmpty() ? studentEmail : studentName; }
    QString endBeforeDay() const;
    QString endAfterDay() const;
    QString createdDay() const;

    // Compares each field, so a new status or note makes two versions of a request unequal.
    bool operator==(const AccessExtensionRequest &) const = default;
};

Task<QList<AccessExtensionRequest>> loadAccessExtensionRequests(QString institutionId, bool onlyPending);

/// The requests of the institution's students, and what it answers.
class ExtensionRequestsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *requests READ requests CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action deciding READ deciding NOTIFY changed)
    /// Which one that is about.
    Q_PROPERTY(QString decidingId MEMBER m_decidingId NOTIFY changed)

public:
    ExtensionRequestsState() { reload(); }

    Q_INVOKABLE void reload();
    // Sends a null note, as opposed to an empty text.
    Q_INVOKABLE void approve(const QString &id) { decide(id, true, {}); }
    /// The student reads the note.
    Q_INVOKABLE void reject(const QString &id, const QString &note) { decide(id, false, note); }

    // The model belongs to this object and keeps its address; `reload` only replaces the rows.
    QAbstractItemModel *requests() { return &m_requests; }
    const QList<AccessExtensionRequest> &all() const { return m_requests.all(); }
    bool isEmpty() const { return all().isEmpty(); }
    const Reading &reading() const { return m_reading; }
    const Action &deciding() const { return m_deciding; }

private:
    void decide(const QString &id, bool approved, const QJsonValue &note);
    Task<> send(QString id, bool approved, QJsonValue note);

    Rows<AccessExtensionRequest> m_requests;
    Reading m_reading;
    Action m_deciding;
    // Stays set after the decision has ended, so a failure can still be shown at its request.
    QString m_decidingId;
};
