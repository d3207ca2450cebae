#pragma once

#include "backenderror.h"

/// What a procedure says that answers with `ok` and, when it refuses, with a `code`: the texts by their code, and one for all
/// others. Unlike ErrorTexts they hold for this answer alone, so codes may be everyday words.
struct RefusalTexts {
    const char *context; ///< of the translation
    QList<std::pair<QString, const char *>> texts;
    const char *otherwise = nullptr;

    /// Throws when the answer refuses.
    void check(const QJsonValue &answer) const;
    /// The same for a call that refuses with an error: the first code that it names decides. Whatever else went wrong is said
    /// as everywhere.
    QString textFor(const std::exception &error) const;
};
