#pragma once

#include "task.h"

#include <QString>

/// How a contact is invited to make an account.
struct ContactInviteResult {
    QString link; ///< for the person to send it themselves
    QString whatsAppUrl; ///< opens the message, ready to send
    bool sent = false; ///< the e-mail went out
    QString reason; ///< why it didn't
};

/// By email, whatsapp or copy_link.
Task<ContactInviteResult> sendContactInvite(QString channel, QString contactId);

QString contactInviteErrorText(const std::exception &error);

/// Why there is no invitation after all; empty when there is one.
QString inviteProblem(const QString &channel, const ContactInviteResult &result);
