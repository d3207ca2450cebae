#include "institutiontexts.h"

#include "backendclient.h"
#include "names.h"
#include "snackbars.h"

static const QStringList columns{"name", "description", "website_url", "email", "phone", "address"};

static Task<QVariantMap> readTexts(QString institutionId)
{
    co_return (co_await backend().from("organizations").select(columns.join(',')).eq("id", institutionId).row()).toVariantMap();
}

void InstitutionTexts::take(const QString &institutionId, const QVariantMap &stored)
{
    m_id = institutionId;
    for (const QString &column : columns) {
        const QString now = stored[column].toString();
        if (m_typed[column] == m_stored[column] || m_typed[column] == now) {
            m_typed[column] = now;
            m_others.remove(column);
        } else if (m_stored[column] != now) {
            m_others[column] = now;
        }
        m_stored[column] = now;
    }
    Q_EMIT changed();
}

void InstitutionTexts::write(const QString &column, const QString &text)
{
    m_typed[column] = text;
    m_saving.clearFailure();
    Q_EMIT changed();
}

QVariantMap InstitutionTexts::problems() const
{
    QVariantMap problems;
    if (m_typed["name"].toString().trimmed().isEmpty())
        problems["name"] = tr("El nombre de la institución no puede estar vacío.");
    const QString email = m_typed["email"].toString().trimmed();
    if (!email.isEmpty() && m_typed["email"] != m_stored["email"] && !isEmailAddress(email))
        problems["email"] = tr("El email no tiene un formato válido.");
    return problems;
}

QStringList InstitutionTexts::changes() const
{
    QStringList changes = columns;
    changes.removeIf([this](const QString &column) { return m_typed[column] == m_stored[column]; });
    return changes;
}

void InstitutionTexts::save()
{
    if (isUnsaved() && problems().isEmpty())
        act(m_saving, [this] { return send(); });
}

Task<> InstitutionTexts::send()
{
    const QVariantMap typed = m_typed, others = m_others;
    QHash<QString, QString> sent;
    for (const QString &column : changes())
        sent[column] = typed[column].toString().trimmed();
    take(m_id, co_await whileShown(readTexts(m_id)));
    for (const QString &column : sent.keys()) {
        if (m_others.value(column) != others.value(column))
            throw Refusal(
                [] { return tr("Alguien más cambió estos datos mientras los editabas. Revisalos y volvé a guardar."); });
    }
    co_await whileShown(m_update(m_id, sent));
    for (const auto &[column, text] : sent.asKeyValueRange()) {
        if (m_typed[column] == typed[column]) // otherwise the person has gone on typing
            m_typed[column] = text;
        m_stored[column] = text;
        m_others.remove(column);
    }
    snackBars().show(tr("Cambios guardados correctamente"), SnackBars::Success);
    Q_EMIT saved();
}

#include "moc_institutiontexts.cpp"
