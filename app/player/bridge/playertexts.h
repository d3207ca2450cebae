#pragma once

#include <QJsonObject>

/// The texts of the player's page by their keys, in the program's language.
QJsonObject buildPlayerTexts();
