/*
 * Turns the second sign-in step on and off by adding or removing a TOTP factor. Each change is a
 * coroutine that emits a signal to ask the screen for a code, then waits for the signal that
 * answers it. m_factorId, the factor in use, decides active(), while m_enrolment holds the new one
 * only until it is answered. actAndTell runs both changes through the shared m_action.
 */
#include "twostepverificationsection.h"

#include "authclient.h"
#include "backendclient.h"
#include "nextsignal.h"
#include "outside.h"
#include "qrcode.h"
#include "snackbars.h"

QString formatSecretInGroups(const QString &secret)
{
    // Spaces go in from the end, so the positions still to come stay right. Ten characters start
    // at 9 / 4 * 4 = 8, then 4, giving "ABCD EFGH IJ"; eight start at 7 / 4 * 4 = 4, so no space
    // trails.
    QString grouped = QString(secret).remove(' ');
    for (qsizetype at = (grouped.size() - 1) / 4 * 4; at > 0; at -= 4)
        grouped.insert(at, ' ');
    return grouped;
}

// With no factors, value(0) gives a default one, whose empty id means inactive. The look-up starts
// in the body, when m_factorId already exists for its callback to write to.
TwoStepVerificationSectionState::TwoStepVerificationSectionState()
    : m_lookUp(
          this, listVerifiedTotpFactors, [this](const QList<Session::Factor> &factors) { m_factorId = factors.value(0).id; }),
      m_factorId(currentUserFactors().value(0).id)
{
    // What the session knows is shown until the service answers.
    m_lookUp.run();
}

QString TwoStepVerificationSectionState::qrCode() const
{
    return qrCodeImage(svgFromDataUrl(m_enrolment.qrCode));
}

QString TwoStepVerificationSectionState::groupedSecret() const
{
    return formatSecretInGroups(m_enrolment.secret);
}

// The failure stays in m_action for the screen and is also shown in a snack bar.
Task<> TwoStepVerificationSectionState::actAndTell(Task<> (TwoStepVerificationSectionState::*task)())
{
    co_await act(m_action, [this, task] { return (this->*task)(); }, authErrorUserText);
    if (const QString failure = m_action.failure(); !failure.isEmpty())
        snackBars().show(failure, SnackBars::Error);
}

void TwoStepVerificationSectionState::startEnrolment()
{
    if (!active())
        runDetached(actAndTell(&TwoStepVerificationSectionState::enrol));
}

void TwoStepVerificationSectionState::turnOff()
{
    if (active())
        runDetached(actAndTell(&TwoStepVerificationSectionState::remove));
}

/// An app that nobody will see must not stay behind.
static Task<TotpEnrolment> enrolFor(QPointer<QObject> section)
{
    const TotpEnrolment enrolment = co_await enrolTotpFactor();
    // The QPointer turns null when the section is destroyed during the request. This function is
    // free of the section, so it can still clean up then.
    if (!section)
        co_await unenrollFactorQuietly(enrolment.factorId);
    co_return TotpEnrolment(enrolment);
}

/// Its code may have been accepted without an answer: then only a renewed session may take it away.
static Task<> removeUnwanted(QString factorId)
{
    try {
        co_await backend().auth().refreshSession();
    } catch (const std::exception &) { // the look-up goes on until it knows
    }
    co_await unenrollFactorQuietly(factorId);
}

Task<> TwoStepVerificationSectionState::enrol()
{
    m_enrolment = co_await whileShown(enrolFor(this));
    // Without a drawable code or a secret nobody could add the app, so the new factor is removed
    // before the refusal.
    if (qrCode().isEmpty() || m_enrolment.secret.isEmpty()) {
        co_await whileShown(unenrollFactorQuietly(m_enrolment.factorId));
        throw Refusal([] { return tr("No se pudo generar el código QR. Probá de nuevo."); });
    }
    // The wait is prepared before the signals go out, because a handler may answer at once.
    auto answer = nextSignal(this, &TwoStepVerificationSectionState::enrolmentFinished);
    Q_EMIT changed();
    Q_EMIT enrolmentStarted();
    const bool verified = (co_await whileShown(std::move(answer))).value_or(false);
    // Empties the enrolment, so that the secret and the code leave the properties, and keeps just
    // the id for the steps below.
    const QString factorId = std::exchange(m_enrolment, {}).factorId;
    if (!verified) {
        co_await whileShown(removeUnwanted(factorId));
        // The removal is quiet and may have failed, so the service is asked which factors there
        // are now.
        m_lookUp.run();
        co_return;
    }
    m_factorId = factorId;
    snackBars().show(
        tr("Listo: la verificación en dos pasos quedó activada. La próxima vez que inicies sesión te vamos a pedir el código de tu "
           "app."),
        SnackBars::Success);
}

Task<> TwoStepVerificationSectionState::remove()
{
    auto answer = nextSignal(this, &TwoStepVerificationSectionState::codeChecked);
    Q_EMIT codeAsked();
    // A missing answer counts as a wrong code, and the factor stays.
    if (!(co_await whileShown(std::move(answer))).value_or(false))
        co_return;
    co_await whileShown(unenrollFactor(m_factorId));
    // Reached only when the removal did not throw; otherwise active() stays true.
    m_factorId.clear();
    snackBars().show(tr("La verificación en dos pasos quedó desactivada."), SnackBars::Success);
}

void TwoStepVerificationSectionState::copySecret()
{
    outside().copyText(m_enrolment.secret);
}

#include "moc_twostepverificationsection.cpp"
