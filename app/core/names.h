#pragma once

#include <QCollator>

/// Without the marks that turn a text around: they would show "gpj.exe" as "exe.jpg".
QString withoutTurningMarks(QString text);

/// What somebody else has called a person or an institution, as lists and questions show it: one line, never endless.
QString shownName(const QString &text);

/// As much of a text as anybody reads in one place. Somebody else's may have a million letters, which take minutes to lay out.
constexpr int longestRead = 50'000;
QString readablePart(const QString &text, int longest = longestRead);

/// Without capitals and accents, to compare with what somebody searches for.
QString plainLetters(const QString &text);

/// Those that aren't empty, put together.
QString joined(QStringList texts, const QString &between = " · ");

/// Whether a text, without spaces around it, can be an e-mail address.
bool isEmailAddress(const QString &text);

/// As people put names in order: "Clase 2" before "Clase 10", "Árbol" before "Zeta".
bool nameComesBefore(const QString &one, const QString &other);
/// The same for thousands of names, each compared many times.
QCollatorSortKey nameSortKey(const QString &name);
