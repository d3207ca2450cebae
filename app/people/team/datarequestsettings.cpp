/*
 * Reads which personal data an institution asks its buyers for, and saves changes to it flag by
 * flag. The service stores the flags as one value, so a save loads the present one, lays the
 * changed flags over it and writes the whole back. Toggles go into a shared queue that the running
 * save empties in rounds. After a failed save the page reads the stored flags again.
 */
#include "datarequestsettings.h"

#include "flowuser.h"
#include "institutioncontextstore.h"
#include "snackbars.h"

static const char key[] = "data_request";

QJsonObject parseBuyerDataRequirements(const QJsonObject &configuration)
{
    QJsonObject requirements;
    // A flag that is missing or isn't a boolean becomes false, so the result has all seven keys.
    // save() therefore writes a complete value back, even where few were stored.
    for (const char *flag : {"identification", "selfie", "address", "city", "province", "postal_code", "whatsapp"})
        requirements[QLatin1String(flag)] = configuration[key][QLatin1String(flag)].toBool();
    return requirements;
}

static Task<QJsonObject> loadBuyerDataRequirements()
{
    co_return parseBuyerDataRequirements((co_await backend().call("org_admin_get_security_config")).toObject());
}

static QString loadErrorText(const std::exception &failure)
{
    // The cast gives null for a failure that didn't come from the backend, and the general text is
    // used then.
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    return error && error->code == "PT403" ? DataRequestSettingsState::tr("No tenés permiso sobre la institución.")
                                           : errorUserText(failure);
}

static QString saveErrorText(const std::exception &failure)
{
    const auto *error = dynamic_cast<const BackendError *>(&failure);
    if (error && error->code == "PT403")
        return DataRequestSettingsState::tr("No se pudo guardar (sin permiso sobre la institución).");
    if (error && error->code == "PT400")
        return DataRequestSettingsState::tr("Clave de configuración no permitida: %1").arg(key);
    return DataRequestSettingsState::tr("No se pudo guardar la configuración: %1").arg(backendErrorOrConnectionText(failure));
}

/// Changes what stands there by now: somebody else may have changed the rest.
static Task<> save(std::shared_ptr<QJsonObject> changes)
{
    const FlowUser user;
    try {
        // A flag toggled during a round waits in the queue for the next one. If an earlier save
        // has taken everything, this one ends without a call.
        while (!changes->isEmpty()) {
            QJsonObject requirements = co_await loadBuyerDataRequirements();
            user.check();
            // Taken after the load and emptied before the write: toggles made during the load
            // still go along, and those made during the write survive. If `city` is switched while
            // `selfie` is being written, a second round loads again and writes `city`.
            const QJsonObject now = std::exchange(*changes, {});
            for (auto change = now.begin(); change != now.end(); ++change)
                requirements[change.key()] = change.value();
            co_await backend().call("org_admin_set_security_key", {{"p_key", key}, {"p_value", requirements}});
            user.check();
        }
    } catch (const std::exception &error) {
        *changes = {};
        // The queue has been emptied by now, so a later save doesn't send the refused flags again.
        snackBars().show(saveErrorText(error), SnackBars::Error);
        throw;
    }
}

DataRequestSettingsState::DataRequestSettingsState() : m_ambiguous(shared<InstitutionContextStore>().administered().size() > 1)
{
    reload();
}

void DataRequestSettingsState::reload()
{
    // With several administered institutions nothing is asked, as the answer might belong to
    // another one.
    if (!m_ambiguous)
        read(
            m_reading, loadBuyerDataRequirements(), [this](const QJsonObject &requirements) { m_requirements = requirements; },
            loadErrorText);
}

void DataRequestSettingsState::toggle(const QString &key, bool on)
{
    // The page shows the new value at once, while the queue holds it for saving. Toggling the same
    // flag twice before it is taken leaves the last value.
    m_requirements[key] = on;
    (*m_changes)[key] = on;
    Q_EMIT changed();
    runDetached(saveChanges());
}

Task<> DataRequestSettingsState::saveChanges()
{
    // Noted before the save, because a load already under way may bring the flags from before the
    // change and put them over the toggled one. Reading again afterwards corrects that.
    const bool willShowOldAnswer = m_reading.busy;
    co_await act(m_saving, [this] { return save(m_changes); });
    if (willShowOldAnswer || !m_saving.failure().isEmpty())
        reload();
}

#include "moc_datarequestsettings.cpp"
