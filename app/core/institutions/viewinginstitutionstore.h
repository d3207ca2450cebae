#pragma once

#include "rows.h"
#include "shared.h"
#include "userstore.h"

#include <QJsonArray>
#include <QQmlEngine>

/// An institution through which a student or an instructor can look at content.
struct ViewableInstitution {
    Q_GADGET
    QML_VALUE_TYPE(viewableInstitution)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString logoLightUrl MEMBER logoLightUrl)
    Q_PROPERTY(QString logoDarkUrl MEMBER logoDarkUrl)

public:
    QString id;
    QString name;
    QString logoLightUrl;
    QString logoDarkUrl;

    bool operator==(const ViewableInstitution &) const = default;
};

/// The institution whose content a student or an instructor looks at. It follows the active role.
class ViewingInstitutionStore : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QAbstractItemModel *offered READ offered CONSTANT)
    Q_PROPERTY(QString selectedId READ selectedId NOTIFY changed)

public:
    static ViewingInstitutionStore *create(QQmlEngine *, QJSEngine *) { return &shared<ViewingInstitutionStore>(); }

    QAbstractItemModel *offered() { return &m_offered; }
    const QList<ViewableInstitution> &all() const { return m_offered.all(); }
    /// Empty when no institution is selected.
    const QString &selectedId() const { return m_selectedId; }
    /// For when the person has joined or left an institution.
    void refresh();
    Q_INVOKABLE void select(const QString &id) { runDetached(save(id)); }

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
    Rows<ViewableInstitution> m_offered;
    QString m_selectedId;
    Newest m_save = 0;
    Newest m_savesBefore = 0; ///< when the newest read began
};
