#pragma once

#include "formrow.h"
#include "screenstate.h"

#include <QQmlEngine>
#include <QVariantMap>

/// What an institution says of itself, while somebody edits it. It may be read anew at any time: what is typed stays.
class InstitutionTexts : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Screens have their own")
    /// As they are typed, by column: name, description, website_url, email, phone, address.
    Q_PROPERTY(QVariantMap texts READ texts NOTIFY changed)
    /// What is wrong with them, by column.
    Q_PROPERTY(QVariantMap problems READ problems NOTIFY changed)
    /// What somebody else has written meanwhile into one that is being edited.
    Q_PROPERTY(QVariantMap others READ others NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    Q_INVOKABLE void write(const QString &column, const QString &text);
    /// Only what was changed.
    Q_INVOKABLE void save();

    const QVariantMap &texts() const { return m_typed; }
    QVariantMap problems() const;
    QVariantMap others() const { return m_row.others().toVariantMap(); }
    bool isUnsaved() const { return !m_row.changes(typed()).isEmpty(); }
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    void saved();

protected:
    using Update = Task<> (*)(QString institutionId, QHash<QString, QString> texts);

    explicit InstitutionTexts(Update update) : m_update(update) {}
    void take(const QString &institutionId, const QVariantMap &stored);

private:
    QJsonObject typed() const;
    Task<> send();

    const Update m_update;
    QString m_id;
    QVariantMap m_typed;
    FormRow m_row;
    Action m_saving;
};
