/*
 * Hands saveFile() a file name and a function that builds the PDF from its own copy of the
 * document, so the caller's needn't outlive the call.
 */
#include "legalcopy.h"

#include "legalpdf.h"
#include "savefile.h"
#include "screenstate.h"

void LegalCopy::save(const LegalDocument &document)
{
    const bool spanish = document.language == "es";
    runDetached(saveFile({.title = spanish ? "Guardar copia" : "Save copy",
        .name = legalDocumentFileName(document),
        .content = [document]() -> Task<QByteArray> { co_return buildLegalDocumentPdf(document); },
        .saved = tr("Copia guardada."),
        .failed = tr("No se pudo guardar la copia.")}));
}

#include "moc_legalcopy.cpp"
