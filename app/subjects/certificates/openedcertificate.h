#pragma once

#include "certificate.h"
#include "screenstate.h"

/// Saves or opens a certificate, once however often somebody presses.
class OpenedCertificate : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action opening READ opening NOTIFY changed)

public:
    const Action &opening() const { return m_opening; }
    Q_INVOKABLE void open(const Certificate &certificate);

private:
    Task<> begin(Certificate certificate);

    Action m_opening;
};
