#pragma once

#include "task.h"

#include <QDateTime>
#include <QJsonObject>
#include <QQmlEngine>

/// Somebody asks to work for an institution, or is asked to.
struct MembershipRequest {
    Q_GADGET
    QML_VALUE_TYPE(membershipRequest)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString institutionId MEMBER institutionId)
    Q_PROPERTY(QString institutionName MEMBER institutionName)
    Q_PROPERTY(QString role MEMBER role)
    Q_PROPERTY(QString roleText READ roleText)
    Q_PROPERTY(bool invitation READ isInvitation)
    Q_PROPERTY(QString status MEMBER status)
    Q_PROPERTY(bool pending READ isPending)
    Q_PROPERTY(QString message MEMBER message)
    Q_PROPERTY(QString rejectionReason MEMBER rejectionReason)
    Q_PROPERTY(QString requestedDay READ requestedDay)
    Q_PROPERTY(QString userEmail MEMBER userEmail)
    Q_PROPERTY(QString userName MEMBER userName)

public:
    QString id;
    QString institutionId;
    QString institutionName;
    QString role = "instructor";
    QString initiatedBy = "instructor"; ///< or institution
    QString status = "pending"; ///< approved, rejected, cancelled
    QString message;
    QString rejectionReason;
    QDateTime requestedAt;
    QString userEmail; ///< where the institution reads it
    QString userName;

    bool isInvitation() const { return initiatedBy == "institution"; }
    bool isPending() const { return status == "pending"; }
    QString roleText() const;
    QString requestedDay() const;

    bool operator==(const MembershipRequest &) const = default;
};

MembershipRequest parseMembershipRequest(const QJsonObject &row);

/// Of the signed-in person, the newest first.
Task<QList<MembershipRequest>> loadMyMembershipRequests();
/// Of instructors who wait for an institution's answer, the newest first.
Task<QList<MembershipRequest>> loadJoinRequests(QString institutionId);

Task<MembershipRequest> sendMembershipRequest(QString institutionId, QString message);
/// As an instructor.
Task<MembershipRequest> inviteUserToInstitution(QString userId, QString institutionId, QString message);

// Only what is pending can be answered or withdrawn.
Task<> approveMembershipRequest(QString id);
/// The same for the invitation that somebody has just registered as an instructor for.
Task<> acceptAfterRegistration(QString id);
Task<> rejectMembershipRequest(QString id, QString reason = {});
Task<> cancelMembershipRequest(QString id);

/// Ends somebody's work for an institution in these roles. Answers those that the caller could end.
Task<QStringList> deactivateMembership(QString institutionId, QString userId, QStringList roles);
