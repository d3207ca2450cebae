#pragma once

#include "outside.h"

/// Stands in for the rest of the computer while it lives, and keeps what was asked of it.
class FakeOutside : public Outside {
public:
    FakeOutside() { replaceOutside(this); }
    ~FakeOutside() override { replaceOutside(nullptr); }

    QStringList answers; ///< what the user picks, dialog by dialog; of several files all at once
    QString downloads;

    QList<QUrl> opened;
    QStringList revealed;
    QString copied;

    void revealInExplorer(const QString &path) override { revealed.append(path); }
    Task<QString> pickFile(QString, QStringList) override { co_return next(); }
    Task<QStringList> pickFiles(QString, QStringList) override { co_return std::exchange(answers, {}); }
    Task<QString> pickFolder(QString) override { co_return next(); }
    Task<QString> pickSavePath(QString, QString) override { co_return next(); }
    void copyText(const QString &text) override { copied = text; }
    QString downloadsFolder() override { return downloads; }

protected:
    bool open(const QUrl &url) override
    {
        opened.append(url);
        return true;
    }

private:
    QString next() { return answers.isEmpty() ? QString() : answers.takeFirst(); }
};
