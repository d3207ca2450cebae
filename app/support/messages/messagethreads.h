#pragma once

#include "rows.h"
#include "shared.h"

#include <QDateTime>
#include <QQmlEngine>

/// Something that an institution or the platform's operator wrote to the other.
struct InboxMessage {
    Q_GADGET
    QML_VALUE_TYPE(inboxMessage)
    Q_PROPERTY(bool fromOperator MEMBER fromOperator)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QDateTime time MEMBER time)

public:
    bool fromOperator = false;
    QString author;
    QString body;
    QDateTime time;

    bool operator==(const InboxMessage &) const = default;
};

/// What an institution and the operator wrote each other about one subject.
struct InboxThread {
    Q_GADGET
    QML_VALUE_TYPE(inboxThread)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString institutionCode MEMBER institutionCode)
    Q_PROPERTY(QString subject MEMBER subject)
    Q_PROPERTY(QList<InboxMessage> messages MEMBER messages)
    Q_PROPERTY(QDateTime lastTime READ lastTime)
    Q_PROPERTY(bool unreadByOperator MEMBER unreadByOperator)
    Q_PROPERTY(bool unreadByInstitution MEMBER unreadByInstitution)

public:
    QString id;
    QString institutionId;
    QString institutionName;
    QString institutionCode;
    QString subject;
    QList<InboxMessage> messages; ///< the oldest first
    bool unreadByOperator = false;
    bool unreadByInstitution = false;

    QDateTime lastTime() const { return messages.isEmpty() ? QDateTime() : messages.last().time; }
    bool operator==(const InboxThread &) const = default;
};

/// The messages between institutions and the operator. No backend has any yet: there are samples beside the local one,
/// which last until the program ends, and nothing elsewhere.
class MessageThreads : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool possible READ isPossible CONSTANT)
    /// Whom the operator can write to, as {text, value}.
    Q_PROPERTY(QVariantList institutions READ institutions CONSTANT)

public:
    static MessageThreads *create(QQmlEngine *, QJSEngine *) { return &shared<MessageThreads>(); }

    bool isPossible() const;
    QVariantList institutions() const;
    /// Those of an institution, or all without one. The newest stands first.
    QList<InboxThread> of(const QString &institutionId) const;

    void markRead(const QString &threadId, bool byOperator);
    void reply(const QString &threadId, const QString &text, bool fromOperator);
    /// Gives the id of the thread, which may have been there under the same subject.
    QString write(const QString &institutionId, const QString &subject, const QString &text, bool fromOperator);

Q_SIGNALS:
    void changed();

private:
    friend MessageThreads &shared<MessageThreads>();
    MessageThreads();

    QList<InboxThread> m_threads;
};

/// The threads as one side sees them, and the one that it reads.
class MessageThreadsState : public QObject {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId)
    Q_PROPERTY(bool operatorView MEMBER m_operatorView)
    Q_PROPERTY(QAbstractItemModel *threads READ threads CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(InboxThread selected READ selected NOTIFY changed)

public:
    MessageThreadsState();

    Q_INVOKABLE void select(const QString &threadId);
    Q_INVOKABLE void reply(const QString &text);
    Q_INVOKABLE void write(const QString &institutionId, const QString &subject, const QString &text);

    void setInstitutionId(const QString &id);
    QAbstractItemModel *threads() { return &m_threads; }
    bool isEmpty() const { return m_threads.all().isEmpty(); }
    InboxThread selected() const;

Q_SIGNALS:
    void changed();

private:
    void refresh();

    QString m_institutionId;
    bool m_operatorView = false;
    QString m_selected;
    Rows<InboxThread> m_threads;
};
