/*
 * Keeps what the support screen of a student shows, and tells QML about it in two ways. The
 * contacts are a plain list, read anew on `changed`, while the tickets are one constant model
 * whose rows are replaced on each load.
 */
#pragma once

#include "rows.h"
#include "screenstate.h"
#include "supportticket.h"

struct SupportOverview {
    QList<SupportContact> contacts;
    QList<SupportTicket> tickets;
};

/// Whom a student can write to, and what they have written.
class StudentSupportState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// Of `supportContact`.
    Q_PROPERTY(QList<SupportContact> contacts MEMBER m_contacts NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *tickets READ tickets CONSTANT)

public:
    StudentSupportState();

    const Reading &reading() const { return m_reading; }
    const QList<SupportContact> &contacts() const { return m_contacts; }
    // The model is a member, so the pointer is valid only as long as this object lives.
    QAbstractItemModel *tickets() { return &m_tickets; }

    Q_INVOKABLE void reload();

private:
    Reading m_reading;
    QList<SupportContact> m_contacts;
    Rows<SupportTicket> m_tickets;
};
