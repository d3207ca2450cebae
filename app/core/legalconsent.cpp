/*
 * Sends an accepted text to the backend together with its type, a fixed version, the device and
 * the language, and turns the outcome into yes or no.
 */
#include "legalconsent.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "backendclient.h"

QString clientDeviceLabel()
{
    const QString system = QSysInfo::prettyProductName();
    // Without a known system name, nothing follows the bar.
    return "Tavello desktop | " + (system.isEmpty() ? QString() : "windows " + system);
}

Task<bool> recordLegalConsent(QJsonObject context, QString text, QString type, QString institutionId)
{
    try {
        co_await backend().call("legal_record_consent",
            {
                {"p_type", type},
                {"p_version", "v1"},
                {"p_org", institutionId.isEmpty() ? QJsonValue() : institutionId},
                {"p_text", text},
                {"p_accepted", true},
                {"p_device", clientDeviceLabel()},
                {"p_language", currentLanguageEsOrEn()},
                {"p_context", context},
            });
        co_return true;
    } catch (const BackendError &error) {
        // Only a BackendError becomes an answer here; another exception goes on to the caller.
        debugLog("LEGAL", QString("consent error (%1): %2").arg(type, error.what()));
        co_return error.isMissing();
    }
}
