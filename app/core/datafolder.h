#pragma once

#include <QDir>

/// Where the program keeps its own files. TAVELLO_DATA names another place. It may not exist yet.
QDir dataFolder();
