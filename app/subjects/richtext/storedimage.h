#pragma once

#include "screenstate.h"

#include <QUrl>

/// A link to a stored file. For a few minutes it stays the same, so that what was fetched is fetched once.
Task<QUrl> cachedDownloadUrl(QString fileId);

/// A stored picture that a text shows.
class StoredImageState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QUrl url MEMBER m_url NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    const Reading &reading() const { return m_reading; }

    /// Gets its link, and after a failure gets it again.
    Q_INVOKABLE void load(const QString &fileId);

private:
    QUrl m_url;
    Reading m_reading;
};
