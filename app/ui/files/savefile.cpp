#include "savefile.h"

#include "applog.h"
#include "backenderror.h"
#include "outside.h"
#include "replacefile.h"
#include "snackbars.h"

#include <QDir>

void tellOfFile(const QString &text, const QString &path)
{
    snackBars().showNow({.text = text,
        .look = SnackBar::Success,
        .actionText = QCoreApplication::translate("Files", "Mostrar"),
        .action = [path] { outside().revealInExplorer(path); }});
}

Task<> saveFile(FileToSave file)
{
    const QString path = co_await outside().pickSavePath(file.title, file.name);
    if (path.isEmpty())
        co_return;
    QString problem;
    try {
        problem = replaceFile(path, co_await file.content());
    } catch (const std::exception &error) {
        debugLog("FILES", error.what());
        problem = errorUserText(error);
    }
    if (problem.isEmpty())
        tellOfFile(file.saved.replace("%1", QDir::toNativeSeparators(path)), path);
    else
        snackBars().show({.text = file.failed + ' ' + problem, .look = SnackBar::Error});
}
