/*
 * Declares the PDF reader as a Qt plug-in, which openPdf() finds through its interface.
 */
#pragma once

#include "../pdf.h"

#include <QtPlugin>

class PdfPlugin : public QObject, public Platform::Pdf {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "tavello.Pdf")
    Q_INTERFACES(Platform::Pdf)

public:
    std::unique_ptr<Platform::PdfDocument> open(const QByteArray &content) override;
};
