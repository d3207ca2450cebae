/*
 * Gives QML one number that is the sum of two separately fetched counts. The instance is shared,
 * so C++ code that calls start() and QML that reads the count see the same state.
 */
#pragma once

#include "shared.h"
#include "userstore.h"

#include <QQmlEngine>

/// How many institutions wait for the signed-in user's answer to an invitation.
class PendingInvitationsCounter : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(int count READ count NOTIFY changed)

public:
    static PendingInvitationsCounter *create(QQmlEngine *, QJSEngine *) { return &shared<PendingInvitationsCounter>(); }

    void start(const QString &userId);
    int count() const { return m_asContact + m_asStaff; }

protected:
    void clear() override;

private:
    friend PendingInvitationsCounter &shared<PendingInvitationsCounter>();
    PendingInvitationsCounter();

    void recount();

    LookUp m_contactLookUp;
    LookUp m_staffLookUp;
    // Empty until start() and after clear(); recount() does nothing then.
    QString m_userId;
    int m_asContact = 0;
    int m_asStaff = 0;
};
