#include "twostepverificationsection.h"

#include "applog.h"
#include "backenderror.h"
#include "outside.h"
#include "qrcode.h"
#include "snackbars.h"

QString formatSecretInGroups(const QString &secret)
{
    QString grouped = QString(secret).remove(' ');
    for (qsizetype at = (grouped.size() - 1) / 4 * 4; at > 0; at -= 4)
        grouped.insert(at, ' ');
    return grouped;
}

TwoStepVerificationSectionState::TwoStepVerificationSectionState()
    : m_factorId(currentUserFactors().value(0).id)
{
    // What the session knows is shown until the service answers.
    runDetached(reload());
}

QString TwoStepVerificationSectionState::qrCode() const
{
    return qrCodeImage(svgFromDataUrl(m_enrolment.qrCode));
}

QString TwoStepVerificationSectionState::groupedSecret() const
{
    return formatSecretInGroups(m_enrolment.secret);
}

void TwoStepVerificationSectionState::setBusy(bool busy)
{
    m_busy = busy;
    Q_EMIT changed();
}

Task<> TwoStepVerificationSectionState::reload()
{
    try {
        m_factorId = (co_await whileShown(listVerifiedTotpFactors())).value(0).id;
        Q_EMIT changed();
    } catch (const BackendError &error) {
        debugLog("MFA", QString("listFactors falló: ") + error.what());
    }
}

/// An app that nobody will see must not stay behind.
static Task<TotpEnrolment> enrolFor(QPointer<QObject> section)
{
    const TotpEnrolment enrolment = co_await enrolTotpFactor();
    if (!section)
        co_await unenrollFactorQuietly(enrolment.factorId);
    co_return TotpEnrolment(enrolment);
}

Task<> TwoStepVerificationSectionState::enrol()
{
    if (m_busy || active())
        co_return;
    setBusy(true);
    try {
        m_enrolment = co_await whileShown(enrolFor(this));
        if (!qrCode().isEmpty() && !m_enrolment.secret.isEmpty()) {
            Q_EMIT changed();
            Q_EMIT enrolmentStarted();
            co_return;
        }
        co_await whileShown(unenrollFactorQuietly(m_enrolment.factorId));
        snackBars().show(tr("No se pudo generar el código QR. Probá de nuevo."), SnackBars::Error);
    } catch (const BackendError &error) {
        snackBars().show(authErrorUserText(error), SnackBars::Error);
    }
    setBusy(false);
}

Task<> TwoStepVerificationSectionState::finish(bool verified)
{
    const QString factorId = std::exchange(m_enrolment, {}).factorId;
    if (factorId.isEmpty())
        co_return;
    if (verified) {
        m_factorId = factorId;
        snackBars().show(tr("Listo: la verificación en dos pasos quedó activada. La próxima vez que inicies sesión te vamos a pedir el código de tu "
                            "app."),
            SnackBars::Success);
    } else {
        co_await whileShown(unenrollFactorQuietly(factorId));
    }
    setBusy(false);
}

Task<> TwoStepVerificationSectionState::remove()
{
    if (m_busy || !active())
        co_return;
    setBusy(true);
    try {
        co_await whileShown(unenrollFactor(m_factorId));
        m_factorId.clear();
        snackBars().show(tr("La verificación en dos pasos quedó desactivada."), SnackBars::Success);
    } catch (const BackendError &error) {
        snackBars().show(authErrorUserText(error), SnackBars::Error);
    }
    co_await reload();
    setBusy(false);
}

void TwoStepVerificationSectionState::copySecret()
{
    outside().copyText(m_enrolment.secret);
}
