#pragma once

#include <QString>

/// The program's version, such as "1.0.0".
QString appVersion();

/// This installation's id, made once and kept; empty when it can be neither read nor kept.
QString getInstallId();
