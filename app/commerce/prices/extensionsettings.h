#pragma once

#include "accessextension.h"
#include "money.h"

#include <optional>

/// How a plan's students can get more time.
struct PlanExtensionSettings {
    bool enabled = false;
    QString freeMode = "approval"; ///< or direct
    int daysBefore = 30;
    int daysAfter = 7;
    std::optional<int> freeLimit; ///< nothing: as often as wanted
    QList<ExtensionOption> options;

    bool operator==(const PlanExtensionSettings &) const = default;
};

/// As they are stored.
QJsonObject planExtensionSettingsToMap(const PlanExtensionSettings &settings);

/// An option as it is being typed.
struct ExtensionOptionRow {
    Q_GADGET
    QML_VALUE_TYPE(extensionOptionRow)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString accessValue MEMBER accessValue)
    Q_PROPERTY(QString accessUnit MEMBER accessUnit)
    Q_PROPERTY(QString price MEMBER price)

public:
    QString id;
    bool stored = false; ///< the id is that of the option
    QString accessValue = "3";
    QString accessUnit = "months";
    QString price;

    bool operator==(const ExtensionOptionRow &) const = default;
};

ExtensionOptionRow newExtensionOptionRow();
ExtensionOptionRow extensionOptionRowFrom(const ExtensionOption &option);
bool hasFreeOptionRow(const QList<ExtensionOptionRow> &rows);

/// Refuses with what the person has to mend. Without `enabled`, options that aren't complete are left out.
PlanExtensionSettings validateExtensionSettings(bool enabled, const QString &freeMode, const QList<ExtensionOptionRow> &rows,
    const QString &daysBefore, const QString &daysAfter, const QString &freeLimit);
