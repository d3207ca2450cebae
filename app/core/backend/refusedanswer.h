#pragma once

#include "backenderror.h"

#include <QHash>

/// What a procedure says that answers with `ok` and, when it refuses, with a `code`: the texts by their code, and one for all
/// others. Unlike ErrorTexts they hold for this answer alone, so codes may be everyday words.
struct RefusalTexts {
    const char *context; ///< of the translation
    QHash<QString, const char *> texts;
    const char *otherwise;

    /// Throws when the answer refuses.
    void check(const QJsonValue &answer) const;
};
