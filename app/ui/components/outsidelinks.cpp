/*
 * Tries a link as a web page, then as mail, and shows a message when both fail.
 */
#include "outsidelinks.h"

#include "outside.h"
#include "snackbars.h"

void OutsideLinks::open(const QUrl &link)
{
    if (!outside().openWebPage(link) && !outside().openMail(link))
        snackBars().show(tr("No se pudo abrir el enlace."));
}

#include "moc_outsidelinks.cpp"
