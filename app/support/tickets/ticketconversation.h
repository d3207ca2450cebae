#pragma once

#include "rows.h"
#include "screenstate.h"
#include "supportticket.h"

/// One ticket, read and answered from either side.
class TicketConversationState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString ticketId MEMBER m_ticketId WRITE setTicketId)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(SupportTicket ticket READ ticket NOTIFY changed)
    Q_PROPERTY(bool staff READ isStaff NOTIFY changed)
    /// The student wants to give back a purchase, which the institution decides with its orders: answering isn't enough.
    Q_PROPERTY(bool undecided MEMBER m_undecided NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *messages READ messages CONSTANT)
    Q_PROPERTY(Action writing READ writing NOTIFY changed)

public:
    TicketConversationState();

    void setTicketId(const QString &id);
    const Reading &reading() const { return m_reading; }
    const SupportTicket &ticket() const { return m_thread.ticket; }
    bool isStaff() const { return m_thread.isStaff; }
    QAbstractItemModel *messages() { return &m_messages; }
    const Action &writing() const { return m_writing; }

    Q_INVOKABLE void reload() { runDetached(load()); }
    Q_INVOKABLE void reply(const QString &body);
    /// After as many messages as stood there when the person was asked.
    Q_INVOKABLE void close(int read);

Q_SIGNALS:
    /// The reply is on its way into the list: what was typed can go.
    void replied();

private:
    Task<> load();
    void show(const SupportThread &thread);
    Task<> findRequest();
    Task<> look();
    Task<> sendReply(QString text);
    Task<> sendClosing(int read);
    /// Reads the ticket anew when that fails.
    Task<> settle(Task<> sending);

    QString m_ticketId;
    Reading m_reading;
    SupportThread m_thread;
    bool m_undecided = false;
    Rows<SupportMessage> m_messages;
    Action m_writing;
};
