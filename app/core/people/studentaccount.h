#pragma once

#include "task.h"

#include <QQmlEngine>

/// Somebody for whom an institution makes an account.
struct NewStudent {
    QString institutionId;
    QString email;
    QString firstName;
    QString lastName;
    QString phone;
    QString address = {};
    QString identificationType = {}; ///< DNI, ID or Pasaporte
    QString identificationNumber = {};
};

struct StudentAccountResult {
    Q_GADGET
    QML_VALUE_TYPE(studentAccountResult)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString password MEMBER password)
    Q_PROPERTY(bool emailSent MEMBER emailSent)

public:
    QString userId; ///< of a new account
    QString email;
    QString password; ///< of a new account, shown once; empty for somebody who had one
    bool invited = false; ///< who had an account is asked to join
    bool emailSent = false;
    bool passwordLost = false; ///< a new account's never arrived

    /// What the institution should know of an account without a password.
    QString text() const;
};

/// A limit of the plan is for handlePlanLimitError(), any other refusal for studentAccountErrorText().
Task<StudentAccountResult> createStudentAccount(NewStudent student);

QString studentAccountErrorText(const std::exception &error);
