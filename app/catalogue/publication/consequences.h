#pragma once

#include <QJsonObject>

#include <exception>

/// What a question says that an act does: a paragraph for each thing that it concerns, in the order of their names.
struct Consequences : QJsonObject {
    std::exception_ptr unknown; ///< why some of it couldn't be found out, which its paragraph says
};

QString questionText(const Consequences &said);

/// Before it is done: refuses, and says what is new, when it does something by now that wasn't said. The question says it then.
/// What can't be found out any more fails, and leaves the question as it is.
void requireSaid(Consequences &said, const Consequences &now);
