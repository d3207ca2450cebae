#pragma once

#include "institutionservices.h"
#include "institutiontexts.h"

/// What an institution says of itself, as the operator corrects it.
class InstitutionProfileState : public InstitutionTexts {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InstitutionDetail detail MEMBER m_detail WRITE setDetail)

public:
    InstitutionProfileState() : InstitutionTexts(updateInstitution) {}

    void setDetail(const InstitutionDetail &detail);

private:
    InstitutionDetail m_detail;
};
