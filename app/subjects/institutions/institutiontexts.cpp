/*
 * Lets somebody edit an institution's texts while the stored ones may change underneath. m_typed
 * holds what is in the form and m_row what was last read; take() brings a new reading into both. A
 * save reads the row once more, sends only what differs through the function given to the
 * constructor, and then makes what was sent the new stored state. Texts are compared and sent
 * trimmed, though write() keeps them as typed.
 */
#include "institutiontexts.h"

#include "backendclient.h"
#include "names.h"
#include "snackbars.h"

// The same list makes the select, the comparisons and the saving, so a column that is not in it is
// neither read nor sent.
static const QStringList columns{"name", "description", "website_url", "email", "phone", "address"};

static Task<QVariantMap> readTexts(QString institutionId)
{
    co_return (co_await backend().from("organizations").select(columns.join(',')).eq("id", institutionId).row()).toVariantMap();
}

QJsonObject InstitutionTexts::typed() const
{
    QJsonObject texts;
    for (const QString &column : columns)
        texts[column] = m_typed[column].toString().trimmed();
    return texts;
}

void InstitutionTexts::take(const QString &institutionId, const QVariantMap &stored)
{
    m_id = institutionId;
    QJsonObject now;
    for (const QString &column : columns)
        now[column] = stored[column].toString().trimmed();
    // insert() overwrites only the columns that the form row hands back; other keys in m_typed
    // stay.
    m_typed.insert(m_row.take(now, typed()).toVariantMap());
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
    // An address equal to the stored one passes even if it is malformed, so that it doesn't keep
    // the other texts from being saved.
    if (!email.isEmpty() && email != m_row.stored()["email"].toString() && !isEmailAddress(email))
        problems["email"] = tr("El email no tiene un formato válido.");
    return problems;
}

void InstitutionTexts::save()
{
    if (isUnsaved() && problems().isEmpty())
        act(m_saving, [this] { return send(); });
}

Task<> InstitutionTexts::send()
{
    static const FieldNames names{"InstitutionTextsForm",
        {
            {"name", QT_TRANSLATE_NOOP("InstitutionTextsForm", "Nombre de la institución *")},
            {"description", QT_TRANSLATE_NOOP("InstitutionTextsForm", "Descripción")},
            {"website_url", QT_TRANSLATE_NOOP("InstitutionTextsForm", "Sitio web")},
            {"email", QT_TRANSLATE_NOOP("InstitutionTextsForm", "Email")},
            {"phone", QT_TRANSLATE_NOOP("InstitutionTextsForm", "Teléfono")},
            {"address", QT_TRANSLATE_NOOP("InstitutionTextsForm", "Dirección")},
        }};
    // The form as it was at the click, kept because both the person and the new reading may alter
    // it during the wait.
    const QJsonObject clicked = typed();
    take(m_id, co_await whileShown(readTexts(m_id)));
    QJsonObject sent = typed();
    for (const QString &column : columns) {
        // Such a column takes its stored value and so counts as no change. If the phone was "11"
        // at the click and is "112" now, it is left out and waits for the next save.
        if (sent.value(column) != clicked[column]) // the person has gone on typing, or somebody else has written it
            sent[column] = m_row.stored()[column];
    }
    QHash<QString, QString> texts;
    const QJsonObject changes = m_row.toSave(sent, names);
    for (const QString &column : changes.keys())
        texts[column] = changes[column].toString();
    if (!texts.isEmpty())
        co_await whileShown(m_update(m_id, texts));
    m_row.take(sent, typed());
    for (const QString &column : columns) {
        // Where nothing was typed during the write, the field takes the trimmed text: " Ana "
        // becomes "Ana". Otherwise the newer typing stays.
        if (typed()[column] == sent.value(column))
            m_typed[column] = sent.value(column).toString();
    }
    snackBars().show(tr("Cambios guardados correctamente"), SnackBars::Success);
    Q_EMIT saved();
}

#include "moc_institutiontexts.cpp"
