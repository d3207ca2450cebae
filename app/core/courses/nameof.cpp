/*
 * Turns a user id or a course id into a display name for one row. A new id drops the old name and
 * starts a lookup, which tries the loaded courses before asking the backend; an empty id only
 * announces the emptied name.
 */
#include "nameof.h"

#include "backendclient.h"
#include "coursesstore.h"
#include "usernames.h"

static Task<QString> courseName(QString id)
{
    if (const auto known = shared<CoursesStore>().find(id))
        co_return QString(known->name);
    const auto row = co_await backend().from("courses").select("name").eq("id", id).maybeRow();
    const QString name = row ? (*row)["name"].toString() : QString();
    co_return name.isEmpty() ? NameOf::tr("(curso desconocido)") : name;
}

NameOf::NameOf()
    : m_lookUp(
          this, [this] { return m_userId.isEmpty() ? courseName(m_courseId) : shared<UserNames>().fullName(m_userId); },
          [this](const QString &name) { m_name = name; })
{
}

void NameOf::ask(QString &known, const QString &id)
{
    if (known == id)
        return;
    known = id;
    m_name.clear();
    if (id.isEmpty())
        Q_EMIT changed();
    else
        m_lookUp.run();
}

#include "moc_nameof.cpp"
