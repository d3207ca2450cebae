#pragma once

#include "forumdraft.h"

/// Has a person pick what goes with a message.
class ForumAttachments : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ForumDraft *draft MEMBER m_draft NOTIFY changed)

public:
    /// Whether the message can take one more. Tells the person when it can't.
    Q_INVOKABLE bool hasRoom() const;
    Q_INVOKABLE void pickImage() { runDetached(askForImage()); }
    Q_INVOKABLE void pickFiles() { runDetached(askForFiles()); }
    Q_INVOKABLE void pickVideo() { runDetached(askForVideo()); }

Q_SIGNALS:
    void imagePicked(int slot);

private:
    Task<> askForImage();
    Task<> askForFiles();
    Task<> askForVideo();
    void add(const QStringList &paths);

    QPointer<ForumDraft> m_draft;
};
