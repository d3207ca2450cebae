#pragma once

#include <QJsonObject>

/// What a question says that an act does: a paragraph for each thing that it concerns, in the order of their names.
using Consequences = QJsonObject;

QString questionText(const Consequences &said);

/// Before it is done: refuses, and says what is new, when it does something by now that wasn't said.
void requireSaid(const Consequences &said, const Consequences &now);
