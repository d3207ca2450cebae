#pragma once

#include "session.h"
#include "task.h"

/// Whether a session still owes the code of its account's authenticator app.
bool isStepUpRequired(const Session &session);
/// The same for the session in use; false when nobody is signed in.
bool isStepUpRequired();

/// An authenticator app that is being added. It counts only once it has proved itself with a code.
struct TotpEnrolment {
    QString factorId;
    QString qrCode; ///< SVG, as the service drew it
    QString secret;
};

/// The account's authenticator apps that have proved themselves, as the session in use knows them.
QList<Session::Factor> currentUserFactors();
/// The same as the service knows them now.
Task<QList<Session::Factor>> listVerifiedTotpFactors();
/// The app whose code is asked for; without an id when the account has none.
Task<Session::Factor> selectVerificationFactor();

/// Checks a code. The session in use is a stronger one afterwards.
Task<> challengeAndVerifyFactor(QString code, QString factorId);

/// Starts to add an authenticator app, in place of any that was never confirmed.
Task<TotpEnrolment> enrolTotpFactor();
Task<> unenrollFactor(QString factorId);
/// A failure is only logged.
Task<> unenrollFactorQuietly(QString factorId);
