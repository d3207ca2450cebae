#pragma once

#include "libraryvideo.h"
#include "rows.h"
#include "screenstate.h"

/// A video as LibraryVideoList shows it.
struct ListedVideo {
    Q_GADGET
    QML_VALUE_TYPE(listedVideo)
    Q_PROPERTY(LibraryVideo video MEMBER video)
    Q_PROPERTY(QString folder MEMBER folder)
    Q_PROPERTY(QString duration READ duration)

public:
    QString id;
    LibraryVideo video;
    QString folder; ///< empty at the top of the library

    QString duration() const;
    bool operator==(const ListedVideo &) const = default;
};

/// Those in which every word of the query occurs, in the name or the folder's. The chosen one leads, then they go by folder.
QList<ListedVideo> listVideos(
    const QList<LibraryVideo> &videos, const QList<VideoFolder> &folders, const QString &query, const QString &chosenId);

class LibraryVideoListState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QList<LibraryVideo> offered MEMBER m_offered NOTIFY filterChanged)
    Q_PROPERTY(int offeredCount READ offeredCount NOTIFY filterChanged)
    Q_PROPERTY(QString chosenId MEMBER m_chosenId NOTIFY filterChanged)
    Q_PROPERTY(QString query MEMBER m_query NOTIFY filterChanged)
    Q_PROPERTY(QAbstractItemModel *videos READ videos CONSTANT)

public:
    LibraryVideoListState();

    int offeredCount() const { return int(m_offered.size()); }
    QAbstractItemModel *videos() { return &m_videos; }

Q_SIGNALS:
    void filterChanged();

private:
    void filter();

    QList<LibraryVideo> m_offered;
    QString m_chosenId;
    QString m_query;
    Rows<ListedVideo> m_videos;
};
