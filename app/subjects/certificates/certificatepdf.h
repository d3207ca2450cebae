#pragma once

#include "certificate.h"

#include <QImage>

/// One page, on the institution's picture or in the plain design.
QByteArray buildCertificatePdf(const Certificate &certificate, const QImage &design);

QString certificateFileName(const Certificate &certificate);
