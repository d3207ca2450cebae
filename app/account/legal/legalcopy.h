#pragma once

#include "legaldocument.h"

/// Saves a copy of a legal document as a PDF file.
class LegalCopy : public QObject {
    Q_OBJECT
    QML_ELEMENT

public:
    Q_INVOKABLE static void save(const LegalDocument &document);
};
