#pragma once

#include "legaldocument.h"

/// The document as a PDF file of A4 pages, with what proves which text it is and when it was handed out.
QByteArray buildLegalDocumentPdf(const LegalDocument &document);

/// "Tavello_Términos_de_uso_v2.1.pdf"
QString legalDocumentFileName(const LegalDocument &document);

/// Asks where to, and writes the PDF there. False when the person thinks better of it; throws when it can't be written.
Task<bool> saveLegalDocumentPdf(LegalDocument document);
