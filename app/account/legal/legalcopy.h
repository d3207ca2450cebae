#pragma once

#include "legaldocument.h"
#include "screenstate.h"

/// Saves a copy of a legal document as a PDF file and tells how that went.
class LegalCopy : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool saving MEMBER m_saving NOTIFY changed)

public:
    Q_INVOKABLE void save(const LegalDocument &document);

private:
    Task<> saveAndTell(LegalDocument document);

    bool m_saving = false;
};
