/*
 * Declares the state behind a screen of an instructor's institutions, with one reading and one
 * action for the whole of it. A single load fills all four row models, so they change together.
 * The models are constant properties whose contents change, while memberOf and waitingFor are
 * worked out from the rows at each call and announced by changed().
 */
#pragma once

#include "institutionentry.h"
#include "memberships.h"
#include "rows.h"
#include "screenstate.h"

// What one load brings back: the institutions already in display order, the requests still
// unsorted by kind.
struct InstitutionLinks {
    QList<InstitutionEntry> institutions;
    QList<MembershipRequest> requests;
};

/// Where an instructor works, and what they and other institutions have asked each other.
class InstitutionLinksState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Those that the instructor belongs to come first, then those that only gave them courses.
    Q_PROPERTY(QAbstractItemModel *institutions READ institutions CONSTANT)
    Q_PROPERTY(QAbstractItemModel *invitations READ invitations CONSTANT)
    Q_PROPERTY(QAbstractItemModel *sent READ sent CONSTANT)
    Q_PROPERTY(QAbstractItemModel *past READ past CONSTANT)
    Q_PROPERTY(QStringList memberOf READ memberOf NOTIFY changed)
    Q_PROPERTY(QStringList waitingFor READ waitingFor NOTIFY changed)
    /// What the person does with one of them.
    Q_PROPERTY(Action acting READ acting NOTIFY changed)
    Q_PROPERTY(QString acceptingId MEMBER m_acceptingId NOTIFY changed)

public:
    InstitutionLinksState();

    const Reading &reading() const { return m_reading; }
    const Action &acting() const { return m_acting; }
    QAbstractItemModel *institutions() { return &m_institutions; }
    QAbstractItemModel *invitations() { return &m_invitations; }
    QAbstractItemModel *sent() { return &m_sent; }
    QAbstractItemModel *past() { return &m_past; }
    QStringList memberOf() const;
    QStringList waitingFor() const;

    Q_INVOKABLE void reload();
    Q_INVOKABLE void request(const QString &institutionId, const QString &message);
    Q_INVOKABLE void cancel(const QString &requestId);
    // The coroutine takes the invitation by value, so the caller's object may go as soon as this
    // returns.
    Q_INVOKABLE void accept(const MembershipRequest &invitation) { runDetached(sendAcceptance(invitation)); }
    Q_INVOKABLE void reject(const QString &requestId, const QString &reason);
    Q_INVOKABLE void leave(const InstitutionEntry &institution);

private:
    // Runs a change under m_acting; done is the message for its success.
    Task<> perform(std::function<Task<>()> change, QString done);
    Task<> finish(std::function<Task<>()> change, QString done);
    Task<> sendAcceptance(MembershipRequest invitation);

    Reading m_reading;
    // Shared by every change, acceptance included, so its failure is that of whichever was run
    // last.
    Action m_acting;
    // Set when an acceptance starts and not cleared when it ends, so it says something only
    // together with acting.
    QString m_acceptingId;
    Rows<InstitutionEntry> m_institutions;
    Rows<MembershipRequest> m_invitations;
    Rows<MembershipRequest> m_sent;
    Rows<MembershipRequest> m_past;
};
