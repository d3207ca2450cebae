/*
 * Loads legal documents from the backend, records their acceptance and finds their web pages. Both
 * loaders pass their answer through parseLegalDocuments(). Backends that lack the newest
 * procedures are served too: callNewestForm() repeats a call with older parameters, and
 * loadActiveLegalDocuments() reads the table instead. Only an error saying that something is
 * missing leads there; others reach the caller.
 */
#include "legaldocument.h"

#include "applocalecontroller.h"
#include "applog.h"
#include "authclient.h"
#include "backendclient.h"
#include "config.h"
#include "fields.h"
#include "legalconsent.h"
#include "screenstate.h"

static QList<LegalDocument> parseLegalDocuments(const QJsonValue &answer)
{
    if (!answer.isArray())
        throw std::runtime_error("not a list of documents");
    QList<LegalDocument> documents;
    for (const QJsonValue &value : answer.toArray()) {
        const QJsonObject row = value.toObject();
        documents.append({
            .id = required(row, "id"),
            .type = required(row, "document_type"),
            .version = required(row, "version"),
            .title = required(row, "title"),
            .content = required(row, "content"),
            .language = row["language"].toString("en"),
        });
    }
    return documents;
}

static bool isMissing(const std::exception &failure)
{
    // The pointer form of the cast gives null for other kinds of exception, where the reference
    // form would throw.
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    return error && error->isMissing();
}

/// Calls a procedure, and when the backend has it in an older form only, that one.
static Task<QJsonValue> callNewestForm(QString procedure, QJsonObject parameters, QJsonObject olderParameters)
{
    // Carries the outcome out of the handler, because C++ allows no co_await inside a catch block.
    bool older = false;
    try {
        co_return co_await backend().call(procedure, parameters);
    } catch (const std::exception &error) {
        older = isMissing(error);
        if (!older)
            throw;
    }
    co_return co_await backend().call(procedure, olderParameters);
}

Task<QList<LegalDocument>> loadPendingLegalDocuments()
{
    // The older form takes no parameters, hence the empty object.
    co_return parseLegalDocuments(co_await callNewestForm("legal_pending", {{"p_language", currentLanguageEsOrEn()}}, {}));
}

static Task<> requestCopyByMail(QJsonArray ids)
{
    try {
        co_await backend().invoke("legal-copy", {{"document_ids", ids}});
    } catch (const std::exception &error) {
        // Only logged: by now the acceptance is on record, and a mail that fails mustn't undo it.
        debugLog("LEGAL", QString("email copy error: ") + error.what());
    }
}

Task<> recordLegalAcceptance(QList<LegalDocument> documents)
{
    QJsonArray ids;
    for (const LegalDocument &document : documents)
        ids.append(document.id);
    const QJsonObject older{{"p_document_ids", ids}, {"p_device", clientDeviceLabel()}};
    // The newer form takes all of the older parameters and two more, so it starts as a copy of
    // them.
    QJsonObject parameters = older;
    parameters["p_channel"] = "app_gate";
    parameters["p_context"] = QJsonObject();
    // Awaited before the mail is requested, so that no copy goes out for an acceptance that
    // failed.
    co_await callNewestForm("legal_accept", parameters, older);
    runDetached(requestCopyByMail(ids));
}

Task<QList<LegalDocument>> loadActiveLegalDocuments()
{
    try {
        co_return parseLegalDocuments(co_await backend().call("legal_active", {{"p_language", currentLanguageEsOrEn()}}));
    } catch (const std::exception &error) {
        // The table is tried only with a session; without one the missing procedure remains an
        // error.
        if (!isMissing(error) || !backend().auth().session())
            throw;
    }
    co_return parseLegalDocuments(co_await backend()
            .from("legal_documents")
            .select("id,document_type,version,title,content,language")
            .eq("is_active", true)
            .rows());
}

QUrl legalDocumentWebUrl(const QString &type)
{
    const bool spanish = currentLanguageEsOrEn() == "es";
    // The terms are the page for every type not named below, so "platform_terms" in Spanish leads
    // to /es/terminos/.
    const char *page = spanish ? "/es/terminos/" : "/terms/";
    if (type == "privacy_policy")
        page = spanish ? "/es/privacidad/" : "/privacy/";
    else if (type == "monitoring_policy")
        page = spanish ? "/es/monitoreo/" : "/monitoring/";
    return QUrl(config().webSiteUrl + page);
}

#include "moc_legaldocument.cpp"
