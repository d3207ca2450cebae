#pragma once

#include <QStringList>

/// A table as a CSV file. Its columns' names are the program's own and stand as they are; values are quoted, and one
/// that a spreadsheet would run as a formula has an apostrophe in front.
QByteArray csvText(const QStringList &columns, const QList<QStringList> &rows);
