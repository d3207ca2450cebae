/*
 * Loads an institution's settings and saves its texts, its counter payment rule and its synced
 * folder rule. The constructor waits for the context store to name an institution; from then on
 * the id stays fixed and reload reads the general row and the folder rule separately. Switches go
 * through change, which alters the member only after the write succeeded. A save that finishes
 * during a read starts that read again, since its answer could still hold the old value.
 */
#include "institutionsettings.h"

#include "backendclient.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "plancodes.h"
#include "pricingplan.h"
#include "refusedanswer.h"

// QT_TRANSLATE_NOOP only marks the texts for translation, since this table is built during static
// initialisation, before a translator can be installed.
static const RefusalTexts folderRefusals{"InstitutionSettingsState",
    {
        {"mfa_required",
            QT_TRANSLATE_NOOP(
                "InstitutionSettingsState", "Esta acción pide la verificación en dos pasos. Activala en tu perfil.")},
        {"not_authorized",
            QT_TRANSLATE_NOOP("InstitutionSettingsState", "Solo un administrador de la institución puede cambiarlo.")},
    },
    QT_TRANSLATE_NOOP("InstitutionSettingsState", "No se pudo guardar.")};

/// Empty when there is no such institution any more, or none that is active.
static Task<QJsonObject> loadInstitution(QString id)
{
    const QJsonValue rows = co_await backend().call("get_organization_admin_view", {{"p_org_id", id}});
    const QJsonObject row = rows[0].toObject();
    // A row without is_active counts as active. With no rows at all, rows[0] is undefined and the
    // result is an empty object as well.
    co_return row["is_active"].toBool(true) ? row : QJsonObject();
}

static Task<bool> loadFolderRule(QString institutionId)
{
    const QJsonObject row = co_await backend().from("organizations").select("allow_synced_folders").eq("id", institutionId).row();
    // A missing or null value is an error rather than "false", so the page never shows a rule that
    // wasn't read.
    if (!row["allow_synced_folders"].isBool())
        throw BackendError(BackendError::Kind::Database, {}, "allow_synced_folders is unknown");
    co_return row["allow_synced_folders"].toBool();
}

static Task<> writeTexts(QString id, QHash<QString, QString> texts)
{
    QJsonObject values;
    for (const auto &[column, text] : texts.asKeyValueRange())
        values[column] = orNull(text);
    co_await changeRow(backend().from("organizations").select("id").eq("id", id), values,
        InstitutionSettingsState::tr("guardar la información de la institución"));
}

InstitutionSettingsState::InstitutionSettingsState() : InstitutionTexts(writeTexts)
{
    connect(this, &InstitutionTexts::saved, this, &InstitutionSettingsState::afterSave);
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, &InstitutionSettingsState::begin);
    // Called directly too, because the context may already have its institution and then need not
    // signal again.
    begin();
}

/// When the person turns to another institution, the home makes the screen anew.
void InstitutionSettingsState::begin()
{
    // Context changes after the first id are ignored.
    if (!m_institutionId.isEmpty())
        return;
    const InstitutionContextStore &context = shared<InstitutionContextStore>();
    m_institutionId = context.current().id;
    if (!m_institutionId.isEmpty())
        return reload();
    // Without an institution, the page stays busy while the plan access is unknown. Once it is
    // known, the reading counts as loaded and m_found stays false.
    m_reading.busy = context.planAccess() == InstitutionContextStore::UnknownPlan;
    m_reading.loaded = !m_reading.busy;
    Q_EMIT changed();
}

void InstitutionSettingsState::reload()
{
    read(m_reading, loadInstitution(m_institutionId), [this](const QJsonObject &row) { show(row); });
    readFolderRule();
}

void InstitutionSettingsState::readFolderRule()
{
    read(m_folderReading, loadFolderRule(m_institutionId), [this](bool allowed) { m_syncedFolders = allowed; });
}

void InstitutionSettingsState::show(const QJsonObject &row)
{
    m_found = !row.isEmpty();
    // With no row, the values shown before stay as they are and only m_found tells.
    if (!m_found)
        return;
    m_publicId = textOf(row["public_id"]);
    m_planCode = planCodeForTier(textOf(row["plan_code"]), textOf(row["plan"]));
    for (const char *variant : {"light", "dark"})
        m_logos[variant] = textOf(row[QString("logo_%1_url").arg(variant)]);
    m_generalLogo = textOf(row["logo_url"]);
    m_paidAtCounter = row["accepts_in_person_payment"].toBool();
    take(m_institutionId, row.toVariantMap());
}

void InstitutionSettingsState::afterSave()
{
    if (m_reading.busy)
        reload(); // what is on its way may be older
    // The context store has its own copy of the name, so it is refreshed only when that differs.
    if (texts()["name"] != shared<InstitutionContextStore>().current().name)
        shared<InstitutionContextStore>().refresh();
}

// If the write throws, value keeps its old state. It is a reference used after a suspension, so it
// must be a member, not a caller's local.
Task<> InstitutionSettingsState::change(bool &value, bool to, Task<> write)
{
    co_await whileShown(std::move(write));
    value = to;
    if (m_reading.busy || m_folderReading.busy)
        reload();
}

static Task<> writeCounterRule(QString institutionId, bool on)
{
    co_await changeRow(backend().from("organizations").select("id").eq("id", institutionId), {{"accepts_in_person_payment", on}},
        InstitutionSettingsState::tr("guardar la configuración de cobros"));
    shared<PricingPlansStore>().reload(); // which plans can be paid
}

void InstitutionSettingsState::payAtCounter(bool on)
{
    act(m_savingCounter, [=, this] { return change(m_paidAtCounter, on, writeCounterRule(m_institutionId, on)); });
}

static Task<> writeFolderRule(QString institutionId, bool on)
{
    const auto send = [&]() -> Task<> {
        folderRefusals.check(co_await backend().call("set_allow_synced_folders", {{"p_org", institutionId}, {"p_allow", on}}));
    };
    // Success can be confirmed by reading the rule back and comparing it with the wanted value.
    const auto isSet = [&]() -> Task<bool> { co_return co_await loadFolderRule(institutionId) == on; };
    co_await detached::once("synced folders " + institutionId, send, isSet);
}

void InstitutionSettingsState::allowSyncedFolders(bool on)
{
    // Until the rule has been read, m_syncedFolders is only its default, so a change is ignored.
    if (m_folderReading.loaded)
        act(m_savingFolders, [this, on] { return change(m_syncedFolders, on, writeFolderRule(m_institutionId, on)); });
}

void InstitutionSettingsState::takeLogo(const QString &variant, const QString &url)
{
    m_logos[variant] = url;
    // The answer on its way may still carry the previous address and would undo the line above.
    if (m_reading.busy)
        reload();
    Q_EMIT changed();
}

#include "moc_institutionsettings.cpp"
