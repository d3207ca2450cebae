/*
 * Keeps unsaved texts in memory, one for each form, along with the names by which the person is
 * asked about them.
 */
#include "typedforms.h"

#include "backendclient.h"

void TypedForms::keep(const QString &form, const QString &text, const QString &name)
{
    if (text.isEmpty())
        m_forms.remove(form);
    else if (!backend().currentUserId().isEmpty()) // otherwise its screen has outlived the person's session
        m_forms[form] = {text, name};
}

QStringList TypedForms::unsavedNames() const
{
    QStringList names;
    for (const Form &form : m_forms)
        names.append(form.name);
    // Several forms can belong to the same thing, which the question should name once.
    names.removeDuplicates();
    return names;
}

#include "moc_typedforms.cpp"
