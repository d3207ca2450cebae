/*
 * Gets PDF documents from a plug-in beside the program and shares them out with a deleter that
 * destroys them on the application's thread. A missing plug-in and unreadable content both give
 * null.
 */
#include "pdf.h"

#include <QCoreApplication>
#include <QPluginLoader>
#include <QThread>

/// On the thread that it was made on: drawing may have held it last.
static void discard(Platform::PdfDocument *document)
{
    if (QThread::currentThread() == qApp->thread())
        delete document;
    else
        QMetaObject::invokeMethod(qApp, [document] { delete document; }, Qt::QueuedConnection);
}

std::shared_ptr<Platform::PdfDocument> Platform::openPdf(const QByteArray &content)
{
    // The library stays loaded when this loader goes, so the document's code outlives it.
    QPluginLoader library(QCoreApplication::applicationDirPath() + "/libtavello_pdf.so");
    auto *pdf = qobject_cast<Pdf *>(library.instance());
    if (!pdf)
        qWarning("%s", qPrintable(library.errorString()));
    std::unique_ptr<PdfDocument> document = pdf ? pdf->open(content) : nullptr;
    return document ? std::shared_ptr<PdfDocument>(document.release(), discard) : nullptr;
}
