/*
 * Keeps the institutions offered for the active role and the one selected among them. A new role
 * or refresh() starts a read that ends in show(), while save() shows a choice at once and puts the
 * old one back if the backend call fails. Both share m_save, which tells a read whether the
 * selection it brings is out of date.
 */
#include "viewinginstitutionstore.h"

#include "backendclient.h"
#include "rolecontext.h"

ViewingInstitutionStore::ViewingInstitutionStore()
    : m_lookUp(
          this,
          [this] {
              m_savesBefore = m_save;
              return backend().call("my_view_orgs", {{"p_role", m_role}});
          },
          [this](const QJsonValue &answer) { show(answer.toArray()); })
{
    connect(&shared<RoleContext>(), &RoleContext::changed, this, &ViewingInstitutionStore::followRole);
    followRole();
}

void ViewingInstitutionStore::followRole()
{
    const Role active = shared<RoleContext>().activeRole();
    // For other roles the name is empty, and no read starts.
    const QString role = active == Roles::Student ? "student" : active == Roles::Instructor ? "teacher" : QString();
    if (role == m_role)
        return;
    stop();
    m_role = role;
    if (!role.isEmpty())
        m_lookUp.run();
}

void ViewingInstitutionStore::refresh()
{
    if (!m_role.isEmpty())
        m_lookUp.run();
}

void ViewingInstitutionStore::show(const QJsonArray &rows)
{
    QList<ViewableInstitution> offered;
    for (const QJsonValue &row : rows) {
        offered.append({.id = row["id"].toString(), .name = row["name"].toString()});
        if (row["selected"].toBool() && m_savesBefore == m_save) // else the person has chosen since
            m_selectedId = offered.last().id;
    }
    const auto hasSelected = [this](const QList<ViewableInstitution> &list) {
        return std::ranges::find(list, m_selectedId, &ViewableInstitution::id) != list.end();
    };
    // With A and B offered before and only B now, a selected A is cleared. A selection that was in
    // neither list stays.
    if (hasSelected(m_offered) && !hasSelected(offered)) // the person has left it
        m_selectedId.clear();
    m_offered = offered;
}

Task<> ViewingInstitutionStore::save(QString id)
{
    const QString previous = std::exchange(m_selectedId, id);
    Q_EMIT changed();
    try {
        // No selection travels as a JSON null, not as an empty text.
        co_await whileNewest(
            m_save, backend().call("set_my_view_org", {{"p_role", m_role}, {"p_org", id.isEmpty() ? QJsonValue() : id}}));
    } catch (const std::exception &error) {
        qWarning().noquote() << "[VIEW_ORG] no se pudo guardar:" << error.what();
        m_selectedId = previous;
        Q_EMIT changed();
    }
}

void ViewingInstitutionStore::clear()
{
    // A save still under way stops being the newest.
    ++m_save;
    m_role.clear();
    m_offered.clear();
    m_selectedId.clear();
}

#include "moc_viewinginstitutionstore.cpp"
