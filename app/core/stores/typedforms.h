#pragma once

#include "shared.h"
#include "userstore.h"

#include <QQmlEngine>

/// What was typed into a form and isn't saved. It stands there again when the person comes back to it, and before it would be
/// lost they are asked, by the name of what it belongs to.
class TypedForms : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static TypedForms *create(QQmlEngine *, QJSEngine *) { return &shared<TypedForms>(); }

    /// An empty text forgets it.
    void keep(const QString &form, const QString &text, const QString &name);
    QString find(const QString &form) const { return m_forms.value(form).text; }

    Q_INVOKABLE QStringList unsavedNames() const override;
    QStringList unkeptNames() const override { return unsavedNames(); }

protected:
    void clear() override { m_forms.clear(); }

private:
    friend TypedForms &shared<TypedForms>();
    TypedForms() = default;

    struct Form {
        QString text;
        QString name;
    };
    QMap<QString, Form> m_forms;
};
