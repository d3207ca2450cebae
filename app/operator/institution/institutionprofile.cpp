#include "institutionprofile.h"

#include "backendclient.h"
#include "snackbars.h"

static const QStringList columns{"name", "description", "website_url", "email", "phone", "address"};

static Task<QVariantMap> readTexts(QString institutionId)
{
    const QJsonObject row = co_await backend().from("organizations").select(columns.join(',')).eq("id", institutionId).row();
    QVariantMap texts;
    for (const QString &column : columns)
        texts[column] = row[column].toString();
    co_return texts;
}

void InstitutionProfileState::setDetail(const InstitutionDetail &detail)
{
    if (detail.id.isEmpty())
        return;
    m_detail = detail;
    take({{"name", detail.name}, {"description", detail.description}, {"website_url", detail.website}, {"email", detail.email},
        {"phone", detail.phone}, {"address", detail.address}});
    Q_EMIT changed();
}

void InstitutionProfileState::take(const QVariantMap &stored)
{
    for (const QString &column : columns) {
        const QVariant &now = stored[column];
        if (m_typed[column] == m_stored[column] || m_typed[column] == now) {
            m_typed[column] = now;
            m_others.remove(column);
        } else if (m_stored[column] != now) {
            m_others[column] = now;
        }
    }
    m_stored = stored;
}

void InstitutionProfileState::write(const QString &column, const QString &text)
{
    m_typed[column] = text;
    m_saving.clearFailure();
    Q_EMIT changed();
}

QHash<QString, QString> InstitutionProfileState::changes() const
{
    QHash<QString, QString> changes;
    for (const QString &column : columns) {
        const QString text = m_typed[column].toString().trimmed();
        if (text != m_stored[column].toString().trimmed())
            changes[column] = text;
    }
    return changes;
}

void InstitutionProfileState::save()
{
    if (isUnsaved())
        act(m_saving, [this] { return send(); });
}

Task<> InstitutionProfileState::send()
{
    if (m_typed["name"].toString().trimmed().isEmpty())
        throw Refusal([] { return tr("El nombre no puede estar vacío."); });
    const QVariantMap known = m_others;
    take(co_await whileShown(readTexts(m_detail.id)));
    for (const auto &[column, text] : m_others.asKeyValueRange()) {
        if (known[column] != text)
            throw Refusal([] { return tr("Alguien más cambió estos datos mientras los editabas. Revisalos y volvé a guardar."); });
    }
    co_await whileShown(updateInstitution(m_detail.id, changes()));
    for (QVariant &text : m_typed)
        text = text.toString().trimmed();
    m_stored = m_typed;
    m_others.clear();
    snackBars().show(tr("Cambios guardados correctamente"), SnackBars::Success);
    Q_EMIT saved();
}

#include "moc_institutionprofile.cpp"
