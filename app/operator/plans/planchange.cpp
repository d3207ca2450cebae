/*
 * Moves an institution from its present platform plan to the selected one, or to none, and words
 * what the operator is told beforehand. m_institution holds what was last read and m_selected the
 * choice; while the two plan codes are equal, comparison() is empty and apply() does nothing.
 * Names, prices and limits are looked up in the shared catalogue whenever they are asked for.
 * lookAtPayment() belongs before question(), which mentions a plan paid by card, and write() looks
 * at the payment once more before it changes anything.
 */
#include "planchange.h"

#include "billing.h"
#include "formrow.h"
#include "numbers.h"
#include "ornothing.h"
#include "plancodes.h"
#include "platformplancatalogue.h"

void PlanChangeState::setInstitution(const InstitutionDetail &institution)
{
    // What somebody chose here stays when the page is read again, unless the plan itself has changed.
    if (institution.id != m_institution.id || institution.planCode != m_institution.planCode)
        m_selected = institution.planCode;
    // Replaced only after the comparison above, which needs the institution as it was.
    m_institution = institution;
    Q_EMIT changed();
}

void PlanChangeState::load()
{
    // Nothing is left to do with the result: the catalogue keeps what was loaded, and the getters
    // here read it there.
    read(m_reading, shared<PlatformPlanCatalogue>().loadAll(true), [](bool) {});
}

QString PlanChangeState::nameOf(const QString &code)
{
    if (code.isEmpty())
        return tr("Sin plan");
    const std::optional<PlatformPlan> plan = shared<PlatformPlanCatalogue>().find(code);
    // A code that the catalogue doesn't find is shown bare, rather than as if there were no plan.
    return plan ? QString("%1 (%2)").arg(plan->label, code) : code;
}

QString PlanChangeState::currentText() const
{
    const std::optional<PlatformPlan> plan = shared<PlatformPlanCatalogue>().find(m_institution.planCode);
    return nameOf(m_institution.planCode) + (plan ? " · " + plan->monthlyText() : QString());
}

QString PlanChangeState::capacityOf(const PlatformPlan &plan)
{
    const auto limit = [&plan](const char *key) {
        // -1 stands for a limit that is missing; 0 is a real one and reads as up to 0 students.
        return plan.limits.contains(QLatin1String(key)) ? plan.limits[QLatin1String(key)] : -1;
    };
    const int students = limit("max_students"), video = limit("max_video_storage_gb");
    return (students < 0 ? tr("Alumnos ilimitados") : tr("Hasta %1 alumnos").arg(formatWhole(students))) +
        (video < 0 ? tr(", almacenamiento ilimitado") : tr(", %1 GB video").arg(formatWhole(video)));
}

bool PlanChangeState::isCatalogueEmpty()
{
    return shared<PlatformPlanCatalogue>().plans().isEmpty();
}

QList<PlatformPlan> PlanChangeState::offered() const
{
    QList<PlatformPlan> plans = shared<PlatformPlanCatalogue>().plans();
    // The institution's present plan can be missing from this list, when it is inactive or the
    // operator's own.
    plans.removeIf([](const PlatformPlan &plan) { return !plan.isActive || isOperatorPlanCode(plan.code); });
    return plans;
}

QList<PlanComparisonRow> PlanChangeState::comparison() const
{
    if (!differs())
        return {};
    // QT_TR_NOOP only marks these texts for translation, as the table is built just once;
    // tr(label) below translates them on each call.
    static const std::pair<const char *, const char *> labels[]{
        {"max_admins", QT_TR_NOOP("Administradores")},
        {"max_coordinators", QT_TR_NOOP("Coordinadores")},
        {"max_instructors", QT_TR_NOOP("Instructores")},
        {"max_courses", QT_TR_NOOP("Cursos")},
        {"max_students", QT_TR_NOOP("Alumnos")},
        {"max_video_storage_gb", QT_TR_NOOP("Almacenamiento de video")},
        {"max_files_storage_gb", QT_TR_NOOP("Almacenamiento de archivos")},
    };
    const PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    const std::optional<PlatformPlan> before = catalogue.find(m_institution.planCode), after = catalogue.find(m_selected);
    // A dash says that no plan was found, "Ilimitado" that the plan has no such limit. With a
    // limit of 50, max_students gives "50" and max_video_storage_gb gives "50 GB".
    const auto quota = [](const std::optional<PlatformPlan> &plan, const QString &key) {
        if (!plan)
            return QString("—");
        if (!plan->limits.contains(key))
            return tr("Ilimitado");
        return key.endsWith("_gb") ? tr("%1 GB").arg(formatWhole(plan->limits[key])) : formatWhole(plan->limits[key]);
    };
    const auto features = [](const std::optional<PlatformPlan> &plan) {
        return plan ? QString::number(plan->features.size()) : QString("—");
    };
    QList<PlanComparisonRow> rows;
    for (const auto &[key, label] : labels)
        rows.append({tr(label), quota(before, key), quota(after, key)});
    rows.append({tr("Funciones"), features(before), features(after)});
    return rows;
}

QStringList PlanChangeState::operatorFeatures() const
{
    const PlatformPlanCatalogue &catalogue = shared<PlatformPlanCatalogue>();
    const std::optional<PlatformPlan> plan = catalogue.find(m_institution.planCode);
    return plan && isOperatorPlanCode(plan->code) ? catalogue.featureNames(*plan) : QStringList();
}

// The id is taken by value, so that the coroutine still owns it after it has waited. A
// subscription that isn't live counts as no paid plan.
static Task<QString> loadPaidPlan(QString institutionId)
{
    const BillingStatus billing = co_await orNothing("PLAN", loadBillingStatus(institutionId));
    co_return billing.isLive() ? billing.subscriptionPlan : QString();
}

void PlanChangeState::lookAtPayment()
{
    // Cleared first, so that question() doesn't speak of the previous answer while the new one is
    // on its way.
    m_paidPlan.clear();
    read(m_looking, loadPaidPlan(m_institution.id), [this](const QString &code) { m_paidPlan = code; });
}

QString PlanChangeState::question() const
{
    // The warning is needed only when the card pays for another plan than the selected one. Paying
    // MW2 and choosing no plan brings it up, paying MW2 and choosing MW2 doesn't. The blank line
    // belongs to the warning alone, since + binds more tightly than the conditional.
    const QString payment = m_paidPlan.isEmpty() || m_paidPlan == m_selected
        ? QString()
        : tr("La institución paga %1 con tarjeta: eso no cambia, y lo sigue pagando hasta que cambie o cancele la suscripción en su "
             "Plan de la institución.")
                .arg(nameOf(m_paidPlan)) +
            "\n\n";
    if (m_selected.isEmpty()) {
        return payment +
            tr("Vas a dejar a %1 sin plan (%2 → Sin plan). El admin pierde gestión (secciones bloqueadas), los cursos "
               "dejan de venderse y de poder publicarse, los alumnos inscriptos conservan acceso. Los datos no se "
               "borran; al asignar un plan todo vuelve. ¿Continuar?")
                .arg(m_institution.name, nameOf(m_institution.planCode));
    }
    return payment +
        tr("Vas a cambiar el plan de %1 de %2 a %3. Los contenidos y alumnos se mantienen; los límites y funciones "
           "se ajustan al "
           "nuevo plan. ¿Continuar?")
            .arg(m_institution.name, nameOf(m_institution.planCode), nameOf(m_selected));
}

void PlanChangeState::apply()
{
    // write() takes both by value: a choice made while it waits doesn't alter the change that was
    // agreed to.
    if (differs())
        act(m_changing, [this] { return write(m_institution, m_selected); });
}

Task<> PlanChangeState::write(InstitutionDetail institution, QString planCode)
{
    static const FieldNames names{"PlanChangeState", {{"paid", QT_TR_NOOP("Paga con tarjeta")}}};
    // What the question rested on has to be kept before m_paidPlan is overwritten, or there would
    // be nothing to compare the fresh answer with. As m_paidPlan is renewed before that
    // comparison, the next question() already speaks of the present payment.
    const QString seen = m_paidPlan;
    m_paidPlan = co_await whileShown(loadPaidPlan(institution.id));
    const auto said = [](const QString &paid) { return paid.isEmpty() ? QJsonValue(false) : QJsonValue(nameOf(paid)); };
    requireSeen({{"paid", said(seen)}}, {{"paid", said(m_paidPlan)}}, names);
    // Gets the plan as it was last read along with the new one. When it answers false, the
    // institution has another plan by now: outdated() goes out instead of applied().
    if (!co_await whileShown(changeInstitutionPlan(institution.id, institution.planCode, planCode))) {
        Q_EMIT outdated();
        co_return;
    }
    Q_EMIT applied(planCode.isEmpty() ? tr("Plan quitado — la institución quedó sin plan.")
                                      : tr("Plan actualizado a %1").arg(shared<PlatformPlanCatalogue>().displayName(planCode)));
}

#include "moc_planchange.cpp"
