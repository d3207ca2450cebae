#include "legalcopy.h"

#include "applog.h"
#include "legalpdf.h"
#include "snackbars.h"

void LegalCopy::save(const LegalDocument &document)
{
    if (!m_saving)
        runDetached(saveAndTell(document));
}

Task<> LegalCopy::saveAndTell(LegalDocument document)
{
    m_saving = true;
    Q_EMIT changed();
    try {
        if (co_await whileShown(saveLegalDocumentPdf(document)))
            snackBars().show(tr("Copia guardada."));
    } catch (const std::exception &error) {
        debugLog("LEGAL-PDF", error.what());
        snackBars().show(tr("No se pudo guardar la copia."));
    }
    m_saving = false;
    Q_EMIT changed();
}
