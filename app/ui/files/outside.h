#pragma once

#include "task.h"

#include <QStringList>
#include <QUrl>

/// The program's doors to the rest of the computer. Tests put their own in place.
class Outside {
public:
    virtual ~Outside() = default;

    /// Opens a web page in the browser. False when that fails, and for any other kind of address.
    bool openWebPage(const QUrl &url);
    /// Opens a mailto: address in the mail program. False when that fails.
    bool openMail(const QUrl &url);

    /// Shows a file selected in its folder.
    virtual void revealInExplorer(const QString &path) = 0;

    /// These wait for the user and give a path, or nothing when the user thinks better of it.
    /// A name filter is like "Imágenes (*.png *.jpg)".
    virtual Task<QString> pickFile(QString title, QStringList nameFilters) = 0;
    virtual Task<QStringList> pickFiles(QString title, QStringList nameFilters) = 0;
    virtual Task<QString> pickFolder(QString title) = 0;
    /// Where to save: with the suffix of the suggested name, and with the user's consent if the file is there already.
    virtual Task<QString> pickSavePath(QString title, QString suggestedName) = 0;

    virtual void copyText(const QString &text) = 0;
    virtual QString downloadsFolder() = 0;

protected:
    virtual bool open(const QUrl &url) = 0;
};

Outside &outside();

/// Puts another one in place, or with nothing the system's own again. The caller keeps it.
void replaceOutside(Outside *other);
