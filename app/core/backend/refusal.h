#pragma once

#include <QString>
#include <exception>
#include <functional>

/// Why the program itself doesn't do something, for the person: `throw Refusal([] { return tr("Ingresá el nombre."); });`
/// What is wrong with one field names it, and stands there: `TextField { refusal: state.saving.problemOf("hours") }`.
struct Refusal : std::exception {
    explicit Refusal(std::function<QString()> text, const QString &field = {}) : text(std::move(text)), field(field) {}
    /// One that doesn't follow the language.
    explicit Refusal(const QString &said) : text([said] { return said; }) {}
    /// One that the program itself tells from others, such as a file that can't be read.
    Refusal(const char *code, const QString &said) : text([said] { return said; }), code(code) {}
    const char *what() const noexcept override { return code.isEmpty() ? "refused" : code.constData(); }

    std::function<QString()> text; ///< made again when the language changes
    QString field;
    QByteArray code;
};
