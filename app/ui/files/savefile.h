#pragma once

#include "task.h"

#include <functional>

struct FileToSave {
    QString title; ///< of the dialog that asks where to
    QString name; ///< suggested, with its ending
    std::function<Task<QByteArray>()> content; ///< made once it is known where to
    QString saved; ///< what the person reads then; "%1" stands for the path
    QString failed; ///< what the person reads in front of the reason
};

/// Asks where to save a file, writes it there whole or not at all, and tells the person how that went, with the way to
/// the file.
Task<> saveFile(FileToSave file);

/// Tells the person that a file is there, with the way to it.
void tellOfFile(const QString &text, const QString &path);
