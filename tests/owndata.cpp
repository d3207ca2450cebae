#include <QTemporaryDir>

// Every test program starts with an empty data folder of its own.
static const struct OwnData {
    QTemporaryDir folder;

    OwnData() { qputenv("TAVELLO_DATA", folder.filePath("data").toUtf8()); }
} ownData;
