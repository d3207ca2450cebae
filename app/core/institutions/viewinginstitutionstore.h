#pragma once

#include "shared.h"
#include "userstore.h"

#include <QJsonArray>

/// An institution through which a student or an instructor can look at content.
struct ViewableInstitution {
    QString id;
    QString name;
};

/// The institution whose content a student or an instructor looks at. It follows the active role.
class ViewingInstitutionStore : public UserStore {
    Q_OBJECT

public:
    const QList<ViewableInstitution> &all() const { return m_offered; }
    /// Empty when no institution is selected.
    const QString &selectedId() const { return m_selectedId; }
    /// For when the person has joined or left an institution.
    void refresh();
    void select(const QString &id) { runDetached(save(id)); }

protected:
    void clear() override;

private:
    friend ViewingInstitutionStore &shared<ViewingInstitutionStore>();
    ViewingInstitutionStore();

    void followRole();
    void show(const QJsonArray &rows);
    Task<> save(QString id);

    LookUp m_lookUp;
    QString m_role; ///< as the backend names it: student or teacher
    QList<ViewableInstitution> m_offered;
    QString m_selectedId;
    Newest m_save = 0;
    Newest m_savesBefore = 0; ///< when the newest read began
};
