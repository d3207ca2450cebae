#pragma once

#include "permissions.h"
#include "role.h"

#include <QVariantMap>
#include <optional>

/// The screen of a section, as the file sections.json beside each feature's files.cmake names it.
struct Section {
    QString screen; ///< its file
    bool ofInstitution = true; ///< its staff are kept out while the institution is suspended
    bool needsPayment = false; ///< also until it pays: it is about courses, which are out of reach then
    QStringList permissions; ///< what the institution's plan must have for its staff; none when every plan will do
    QString parent; ///< of a section that another one opens: where its way back leads
    bool toOpener = false; ///< unless it is known what opened it
    QVariantMap properties;
};

const QHash<QString, Section> &listedSections();

/// A key such as "stats:org_admin" is that section in one role. Nothing when nobody lists it.
std::optional<Section> findListedSection(const QString &key, Role role);

/// The same, but a section that nobody lists has a screen that says so.
Section findSection(const QString &key, Role role);

/// Whether the plan of the current institution has it.
PermissionDecision sectionPermissionDecision(const QString &key, Role role);
