#pragma once

#include "task.h"

#include <QString>

/// Somebody whom an institution wants on its team.
struct NewInstructor {
    QString email;
    QString firstName;
    QString lastName;
    QString phone;
    QString role = "instructor"; ///< or coordinator
};

/// What became of it. Who has an account isn't given another one.
struct InstructorAccount {
    QString email;
    QString password = {}; ///< of a new account
    bool alreadyMember = false;
    bool requestPending = false; ///< the person has asked to join
    bool invited = false;
    bool emailSent = false;
    bool answerLost = false; ///< nobody knows whether the e-mail went out
    bool passwordLost = false; ///< a new account's never arrived

    /// What the institution should know about it.
    QString text() const;
};

Task<InstructorAccount> createInstructorAccount(QString institutionId, NewInstructor person);
/// Gives the new one; that of before is void.
Task<QString> regeneratePassword(QString institutionId, QString userId);

// Why they were refused; a limit of the plan is for handlePlanLimitError().
QString instructorAccountErrorText(const std::exception &error);
QString passwordErrorText(const std::exception &error);
