#pragma once

#include "userstore.h"

#include <QJsonArray>
#include <QTimer>

/// What the signed-in user sends from this computer, one file after the other. Without a connection all of them wait and then
/// go on. What is left when the program ends goes on at its next start; a sign-out drops it.
class UploadQueue : public UserStore {
    Q_OBJECT

public:
    void start(const QString &userId);

    std::chrono::milliseconds firstPause{5000}; ///< after a failure; the next ones grow

protected:
    /// `fileName` ends the name under which each user's is kept in the data folder.
    explicit UploadQueue(const QString &fileName);

    /// Sends what is waiting, unless something is on its way already.
    virtual void next() = 0;
    virtual void restore(const QJsonArray &uploads) = 0;
    virtual QJsonArray kept() const = 0;
    void clear() override;

    /// Once for all changes that follow each other at once. Destructors end with what is still due.
    void save();
    void finishSaving();

    /// Pauses the queue after a failure that the next file would run into as well, and that goes away by itself.
    /// Says why; empty when the failure is this one file's.
    QString pauseAfter(const std::exception &error);
    bool isPaused() const { return m_pause.isActive(); }
    void gotThrough() { m_pauses = 0; }
    /// Doesn't wait any longer.
    void goOn();

private:
    QString path() const;
    QJsonArray read(const QString &path) const;
    void write() const;

    const QString m_fileName;
    QString m_userId;
    QTimer m_saving;
    QTimer m_pause;
    int m_pauses = 0; ///< since something got through
};
