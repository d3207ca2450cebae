#pragma once

#include "embeds.h"
#include "libraryvideo.h"
#include "rows.h"
#include "screenstate.h"

/// What LibraryVideoDialog offers: the ready videos of the person's library that the filters leave.
class LibraryVideoDialogState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariant folder MEMBER m_folder NOTIFY filterChanged)
    Q_PROPERTY(QString query MEMBER m_query NOTIFY filterChanged)
    Q_PROPERTY(QVariantList folders READ folders NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *videos READ videos CONSTANT)
    Q_PROPERTY(bool libraryEmpty READ libraryEmpty NOTIFY changed)
    Q_PROPERTY(QString chosenId MEMBER m_chosenId NOTIFY changed)
    Q_PROPERTY(PickedLibraryVideo chosen READ chosen NOTIFY changed)

public:
    LibraryVideoDialogState();

    /// Each {text, value}.
    QVariantList folders() const;
    QAbstractItemModel *videos() { return &m_videos; }
    bool libraryEmpty() const;
    /// Empty once the video has left the library.
    PickedLibraryVideo chosen() const;
    Q_INVOKABLE static PickedLibraryVideo picked(const LibraryVideo &video);

Q_SIGNALS:
    void filterChanged();

private:
    void filter();

    QVariant m_folder; ///< none for all of them, empty for the videos outside every folder
    QString m_query;
    QString m_chosenId;
    Rows<LibraryVideo> m_videos;
};

/// The videos that can be put into a text.
QList<LibraryVideo> readyVideos(const QList<LibraryVideo> &videos);
