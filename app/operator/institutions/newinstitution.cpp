/*
 * Creates an institution from the operator's form, without making a second one when an attempt is
 * repeated after a lost answer. create() starts send(), which checks the operator and the plan,
 * lets createOnce() make the institution, and then assigns the administrator if one was chosen.
 * createOnce() recognises its own earlier attempts by m_sentSlugs, which lasts from one attempt to
 * the next. tried() is emitted at the end, with the new id or an empty one.
 */
#include "newinstitution.h"

#include "backendclient.h"
#include "fields.h"
#include "institutionservices.h"
#include "names.h"
#include "once.h"
#include "operatorguard.h"
#include "plancodes.h"
#include "platformplancatalogue.h"
#include "snackbars.h"

#include <QRegularExpression>

/// The part of an address that an institution's name becomes: a-z, 0-9 and - between them.
static QString institutionSlug(const QString &name)
{
    static const QRegularExpression others("[^a-z0-9]+");
    // Trimmed before the hyphens go in, so that none stands at either end. From the plain letters
    // "escuela no. 12" the run ". " becomes one space, which gives "escuela-no-12". A name that
    // leaves nothing becomes "org", so a second such name finds it taken.
    const QString slug = plainLetters(name).replace(others, " ").trimmed().replace(' ', '-');
    return slug.isEmpty() ? "org" : slug;
}

static QString takenText()
{
    return NewInstitutionState::tr("Ya existe una institución con un nombre similar. Usá un nombre distinto.");
}

static QString creationErrorText(const std::exception &error)
{
    // Another kind of exception gives a null pointer and an empty code, and so ends at the last
    // text. That one may promise that nothing is created twice because createOnce() keeps the
    // slugs of undecided attempts.
    const auto *known = dynamic_cast<const BackendError *>(&error);
    const QString code = known ? known->code : QString();
    if (code == "PT409")
        return takenText();
    if (code == "PT400")
        return NewInstitutionState::tr("No se pudo crear: revisá el nombre y el plan elegido.");
    if (code == "PT403")
        return NewInstitutionState::tr("No se pudo crear: no tenés permiso para esta acción.");
    return NewInstitutionState::tr("No se pudo confirmar el alta. Probá de nuevo: no se crea dos veces.");
}

void NewInstitutionState::loadPlans()
{
    read(m_plansReading, shared<PlatformPlanCatalogue>().loadPlans(), [this](QList<PlatformPlan> plans) {
        plans.removeIf([](const PlatformPlan &plan) { return !plan.isActive || isOperatorPlanCode(plan.code); });
        m_plans = plans;
    });
}

void NewInstitutionState::create(const QVariantMap &texts, const QString &planCode, const QString &adminId)
{
    // A second run at the same time would share m_createdId and m_sentSlugs with the first.
    if (!m_creating.busy)
        send(texts, planCode, adminId);
}

Task<> NewInstitutionState::send(QVariantMap texts, QString planCode, QString adminId)
{
    // Cleared here and set as the last step of the action, so that tried() doesn't carry the id of
    // an earlier institution after a failure.
    m_createdId.clear();
    co_await act(
        m_creating,
        [=, this]() -> Task<> {
            co_await whileShown(requireOperator());
            co_await whileShown(requirePlatformPlan(planCode));
            const Created created = co_await whileShown(createOnce(texts, planCode));
            QString problem;
            if (!adminId.isEmpty()) {
                // The institution exists by now. The error is kept as text instead of ending the
                // action, so that the id is still reported and only the administrator is left to
                // assign.
                try {
                    co_await whileShown(assignInstitutionAdmin(created.id, adminId));
                } catch (const std::exception &error) {
                    problem = errorUserText(error);
                }
            }
            if (problem.isEmpty())
                snackBars().show(
                    tr("Se creó %1 con ID %2.").arg(created.name, created.publicId.isEmpty() ? "—" : created.publicId),
                    SnackBars::Success);
            else
                snackBars().show(
                    tr("Se creó %1, pero no se pudo asignar el admin. %2").arg(created.name, problem), SnackBars::Error);
            m_createdId = created.id;
        },
        creationErrorText);
    Q_EMIT tried(m_createdId);
}

Task<NewInstitutionState::Created> NewInstitutionState::createOnce(QVariantMap texts, QString planCode)
{
    const auto text = [&texts](const char *column) { return texts[column].toString().trimmed(); };
    const auto createdOf = [](const QJsonObject &row, const QString &name) {
        return Created{required(row, "id"), row["public_id"].toString(), row["name"].toString(name)};
    };
    const QString name = text("name");
    const QString slug = institutionSlug(name);
    std::optional<QJsonObject> known;
    const auto find = [&](const QStringList &slugs) -> Task<bool> {
        // One row is enough: with several slugs it matters only whether one of them was made. The
        // row stays in `known` for the end of createOnce().
        auto found = backend().from("organizations").select("id,public_id,name,plan_code").in("slug", slugs).limit(1);
        known = co_await whileShown(found.maybeRow());
        co_return known.has_value();
    };
    // One that was there before is somebody else's.
    const auto isMade = [&]() -> Task<bool> {
        if (m_sentSlugs.isEmpty())
            co_return false;
        co_return co_await find(m_sentSlugs);
    };
    Created created;
    const auto make = [&]() -> Task<> {
        // Going on from here means that nothing was found, so `known` is empty when the
        // institution is made by this call. At the end it has a value only if isMade found one.
        if (co_await find({slug}))
            throw Refusal(takenText, "name");
        // Noted before the call, since its answer may get lost. If "Colegio Sur" was sent that way
        // and the name is then changed to "Colegio Norte", isMade still looks for colegio-sur.
        m_sentSlugs.append(slug);
        try {
            const QJsonValue rows = co_await whileShown(backend().call("master_create_organization",
                {{"p_name", name}, {"p_slug", slug}, {"p_plan_code", planCode}, {"p_description", orNull(text("description"))},
                    {"p_website_url", orNull(text("website_url"))}, {"p_email", orNull(text("email"))},
                    {"p_phone", orNull(text("phone"))}, {"p_address", orNull(text("address"))}}));
            created = createdOf(rows[0].toObject(), name);
        } catch (const std::exception &error) {
            // An attempt that surely failed must not claim a slug that somebody else may take
            // later. removeOne leaves an equal entry from an earlier undecided attempt in place.
            if (!mayBeDone(error))
                m_sentSlugs.removeOne(slug);
            throw;
        }
    };
    co_await once("new institution", make, isMade); // whatever it is called by now
    // Otherwise the next institution entered in this form would be taken for the one just made.
    m_sentSlugs.clear();
    if (known) { // it was made by an attempt before; the person may have corrected something since
        QHash<QString, QString> typed;
        for (const auto &[column, value] : texts.asKeyValueRange())
            typed[column] = value.toString();
        created = createdOf(*known, name);
        created.name = name;
        co_await whileShown(updateInstitution(created.id, typed));
        // The plan to change from is that of the found row, as the earlier attempt may have been
        // sent with another one.
        co_await whileShown(changeInstitutionPlan(created.id, (*known)["plan_code"].toString(), planCode));
    }
    co_return std::move(created);
}

#include "moc_newinstitution.cpp"
