/*
 * Sets up both lists with their table, the column of their owner, the parser of a row and the
 * order.
 */
#include "videolibrary.h"

VideoLibraryStore::VideoLibraryStore()
    : UserList({
          .tag = "[LIB]",
          .table = "videos",
          .owner = "instructor_id",
          .parse = parseLibraryVideo,
          .before = newestFirst(&LibraryVideo::createdAt),
      })
{
}

static bool olderFolder(const VideoFolder &one, const VideoFolder &other)
{
    // The id decides between folders of the same moment, so their order stays fixed.
    return std::tie(one.createdAt, one.id) < std::tie(other.createdAt, other.id);
}

VideoFoldersStore::VideoFoldersStore()
    : UserList({
          .tag = "[FLD]",
          .table = "video_folders",
          .owner = "instructor_id",
          .parse = parseVideoFolder,
          .before = olderFolder,
      })
{
}

#include "moc_videolibrary.cpp"
