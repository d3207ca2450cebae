/*
 * Asks for a path, has the content made, writes it and reports the outcome in a snack bar. The
 * content is made only once a path is chosen, so a cancelled dialog costs nothing and says
 * nothing. After each wait user.check() comes before anything is done with the result, in the
 * catch block too.
 */
#include "savefile.h"

#include "applog.h"
#include "flowuser.h"
#include "outside.h"
#include "replacefile.h"
#include "snackbars.h"

#include <QDir>

void tellOfFile(const QString &text, const QString &path)
{
    const SnackBar saved{
        .text = text, .look = SnackBar::Success, .actionText = QCoreApplication::translate("Files", "Mostrar"), .action = [path] {
            outside().revealInExplorer(path);
        }};
    if (snackBars().current().look == SnackBar::Success) // ten files come faster than anybody reads
        snackBars().showNow(saved);
    else
        snackBars().show(saved);
}

Task<> saveFile(FileToSave file)
{
    const FlowUser user;
    const QString path = co_await outside().pickSavePath(file.title, file.name);
    user.check();
    if (path.isEmpty())
        co_return;
    QString problem;
    try {
        const QByteArray content = co_await file.content();
        user.check();
        // An empty text means success; a returned reason and a caught exception both end up in
        // problem, so one test below decides.
        problem = replaceFile(path, content);
    } catch (const std::exception &error) {
        user.check();
        debugLog("FILES", error.what());
        problem = errorUserText(error);
    }
    if (problem.isEmpty())
        tellOfFile(file.saved.replace("%1", QDir::toNativeSeparators(path)), path);
    else
        snackBars().show({.text = file.failed + ' ' + problem, .look = SnackBar::Error});
}
