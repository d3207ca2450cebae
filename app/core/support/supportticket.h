#pragma once

#include "task.h"

#include <QColor>
#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// A conversation between a student and one of their institutions.
struct SupportTicket {
    Q_GADGET
    QML_VALUE_TYPE(supportTicket)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int number MEMBER number)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString student READ student)
    Q_PROPERTY(QString studentEmail MEMBER studentEmail)
    Q_PROPERTY(QString categoryText READ categoryText)
    Q_PROPERTY(QString subject MEMBER subject)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(bool closed READ isClosed)
    Q_PROPERTY(bool studentUnread MEMBER studentUnread)
    Q_PROPERTY(bool staffUnread MEMBER staffUnread)
    Q_PROPERTY(QDateTime lastMessageAt MEMBER lastMessageAt)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)

public:
    QString id;
    int number = 0; ///< that people are told
    QString institutionId;
    QString institutionName;
    QString studentName;
    QString studentEmail;
    QString category = "consulta";
    QString subject;
    QString status = "open"; ///< open: waits for the staff; answered: for the student; anything else is closed
    bool studentUnread = false;
    bool staffUnread = false;
    QDateTime lastMessageAt;
    QDateTime createdAt;

    bool isClosed() const { return status != "open" && status != "answered"; }
    QString student() const { return studentName.isEmpty() ? studentEmail : studentName; }
    QString categoryText() const;

    bool operator==(const SupportTicket &) const = default;
};

struct SupportMessage {
    Q_GADGET
    QML_VALUE_TYPE(supportMessage)
    Q_PROPERTY(bool mine MEMBER isMine)
    Q_PROPERTY(bool fromStaff MEMBER isFromStaff)
    Q_PROPERTY(QString authorName MEMBER authorName)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QDateTime createdAt MEMBER createdAt)

public:
    QString id;
    bool isMine = false;
    bool isFromStaff = false;
    QString authorName;
    QString body;
    QDateTime createdAt;

    bool operator==(const SupportMessage &) const = default;
};

/// A ticket as the signed-in person sees it.
struct SupportThread {
    bool isStaff = false;
    SupportTicket ticket;
    QList<SupportMessage> messages; ///< the oldest first
};

/// How a student reaches an institution. Absent texts are empty.
struct SupportContact {
    Q_GADGET
    QML_VALUE_TYPE(supportContact)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString lightLogoUrl MEMBER lightLogoUrl)
    Q_PROPERTY(QString darkLogoUrl MEMBER darkLogoUrl)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString whatsapp MEMBER whatsapp)
    Q_PROPERTY(QString address MEMBER address)
    Q_PROPERTY(QString hours MEMBER hours)
    Q_PROPERTY(int openTickets MEMBER openTickets)
    Q_PROPERTY(bool takesTickets MEMBER takesTickets)
    Q_PROPERTY(bool takesWithdrawals MEMBER takesWithdrawals)

public:
    QString institutionId;
    QString name;
    QString lightLogoUrl;
    QString darkLogoUrl;
    QString email;
    QString whatsapp; ///< digits with the country's code
    QString address;
    QString hours;
    int openTickets = 0;
    bool takesTickets = true;
    bool takesWithdrawals = false; ///< where it takes no others

    bool operator==(const SupportContact &) const = default;
};

/// How an institution's students reach it besides tickets. What is empty isn't shown to them.
struct SupportChannels {
    QString email;
    QString whatsapp;
    QString address;
    QString hours;

    bool operator==(const SupportChannels &) const = default;
};

/// The codes of what one can write about, in their order.
QStringList supportCategories();
QString supportCategoryText(const QString &category);

SupportTicket parseSupportTicket(const QJsonObject &row);
Task<QList<SupportTicket>> loadMySupportTickets();
/// Of every status when it is empty.
Task<QList<SupportTicket>> loadInstitutionTickets(QString institutionId, QString status);
Task<SupportChannels> loadSupportChannels(QString institutionId);
Task<QList<SupportContact>> loadMySupportContacts();
Task<SupportThread> loadSupportThread(QString ticketId);

// What is refused is said by the error.
Task<> replyToTicket(QString ticketId, QString body);
Task<> closeTicket(QString ticketId);
Task<> saveSupportChannels(QString institutionId, SupportChannels channels);
/// Both give the new ticket's id.
Task<QString> openTicket(QString institutionId, QString category, QString subject, QString body);
Task<QString> openWithdrawal(QString orderId, QString body);
