/*
 * Reads the newest active terms for the form and records that an institution accepted them.
 * accept() sends the version that load() stored, so load() has to finish first.
 */
#include "storeterms.h"

#include "backendclient.h"
#include "fields.h"
#include "publicationrule.h"

static Task<QJsonObject> readActiveTerms()
{
    // Several rows may be active at once, so the one created last counts.
    auto terms = backend().from("store_terms").select("version,content").eq("is_active", true);
    const auto active = co_await terms.order("created_at", TableQuery::Descending).limit(1).maybeRow();
    if (!active)
        throw Refusal([] { return StoreTermsState::tr("No hay términos disponibles."); });
    co_return *active;
}

void StoreTermsState::load()
{
    read(
        m_reading, readActiveTerms(),
        [this](const QJsonObject &terms) {
            m_version = textOf(terms["version"]);
            m_content = textOf(terms["content"]);
        },
        [](const std::exception &) { return tr("No se pudieron cargar los términos. Intentá nuevamente."); });
}

void StoreTermsState::accept()
{
    act(
        m_accepting,
        [this]() -> Task<> {
            // The version is the one that was read for the screen, even when newer terms became
            // active since.
            co_await whileShown(acceptStoreTerms(m_institutionId, m_version));
            Q_EMIT accepted();
        },
        [](const std::exception &error) { return tr("No se pudo registrar la aceptación: %1").arg(errorUserText(error)); });
}

#include "moc_storeterms.cpp"
