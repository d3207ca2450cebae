#pragma once

#include "legaldocument.h"

/// The document as a PDF file of A4 pages, with what proves which text it is and when it was handed out.
QByteArray buildLegalDocumentPdf(const LegalDocument &document);

/// "Tavello_Términos_de_uso_v2.1.pdf"
QString legalDocumentFileName(const LegalDocument &document);
