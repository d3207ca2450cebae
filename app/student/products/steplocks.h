#pragma once

#include "task.h"

#include <QHash>

/// The steps that the order of their course doesn't let the student open yet, each with the name of the one to complete
/// first. Courses without an order lock nothing.
Task<QHash<QString, QString>> loadStepLocks(QStringList courseIds);
