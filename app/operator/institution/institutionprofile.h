#pragma once

#include "institutionservices.h"
#include "screenstate.h"

#include <QVariantMap>

/// What an institution says about itself, while the operator edits it. It may be read anew at any time: what is typed stays.
class InstitutionProfileState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InstitutionDetail detail READ detail WRITE setDetail NOTIFY changed)
    /// What stands in the fields, by column.
    Q_PROPERTY(QVariantMap texts MEMBER m_typed NOTIFY changed)
    /// What somebody else has written meanwhile into a field that is being edited.
    Q_PROPERTY(QVariantMap others MEMBER m_others NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    const InstitutionDetail &detail() const { return m_detail; }
    void setDetail(const InstitutionDetail &detail);
    Q_INVOKABLE void write(const QString &column, const QString &text);
    /// Only what was changed.
    Q_INVOKABLE void save();

    const QVariantMap &texts() const { return m_typed; }
    const QVariantMap &others() const { return m_others; }
    bool isUnsaved() const { return !changes().isEmpty(); }
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved();

private:
    QHash<QString, QString> changes() const;
    void take(const QVariantMap &stored);
    Task<> send();

    InstitutionDetail m_detail;
    QVariantMap m_stored;
    QVariantMap m_typed;
    QVariantMap m_others;
    Action m_saving;
};
