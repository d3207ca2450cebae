#pragma once

#include "role.h"

#include <QUrl>
#include <QVariantMap>

/// The screen of a section, as the file sections.json beside each feature's files.cmake names it.
struct Section {
    QUrl screen;
    QVariantMap properties;
};

/// A key such as "stats:org_admin" is that section in one role. A section that nobody lists has a screen that says so.
Section findSection(const QString &key, Role role);
