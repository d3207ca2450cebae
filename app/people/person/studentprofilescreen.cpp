/*
 * Loads a student's profile, enrolments and access facts together, and splits the enrolments into
 * current and ended ones. The raw list is kept, so the split can be repeated when the day changes
 * without asking the service. A change of access first fetches the enrolments again and compares
 * their dates with those on the page, then sends the action, marks the new status locally and
 * reloads. The same list tells afterwards whether a change has taken effect.
 */
#include "studentprofilescreen.h"

#include "backendclient.h"
#include "clock.h"
#include "fields.h"
#include "formrow.h"
#include "institutioncontextstore.h"
#include "once.h"
#include "ornothing.h"
#include "snackbars.h"

StudentProfileScreenState::StudentProfileScreenState() : m_institutionId(shared<InstitutionContextStore>().current().id)
{
    // An enrolment may end just because time passes, so a new day sorts the known ones again.
    connect(&shared<Today>(), &Today::changed, this, &StudentProfileScreenState::show);
}

void StudentProfileScreenState::reload()
{
    read(m_reading, load(), [this](const Answer &answer) {
        m_profile = answer.profile;
        m_enrolments = answer.enrolments;
        m_access = answer.access;
        show();
    });
}

Task<StudentProfileScreenState::Answer> StudentProfileScreenState::load()
{
    auto enrolments = loadStudentEnrolmentsInInstitution(m_userId, m_institutionId);
    auto access = orNothing("ACCESS", loadAccessOf(m_userId));
    // The parts are gathered in one answer, so reload() replaces profile, enrolments and access in
    // one go and doesn't mix two loads.
    Answer answer{.profile = co_await loadStudentProfile(m_userId)};
    answer.access = co_await std::move(access);
    answer.enrolments = co_await std::move(enrolments);
    co_return std::move(answer);
}

void StudentProfileScreenState::show()
{
    // One moment for the whole list: an approved enrolment is then in exactly one of the two. One
    // that waits for its payment, with no end behind it, appears in neither but stays in
    // m_enrolments.
    const QDateTime now = Clock::ofService();
    QList<AssignedProduct> current, ended;
    for (const Enrolment &enrolment : std::as_const(m_enrolments)) {
        if (isInForce(enrolment, now))
            current.append({enrolment, false});
        else if (hasEnded(enrolment, now))
            ended.append({enrolment, true});
    }
    m_current.set(current);
    m_ended.set(ended);
}

QString StudentProfileScreenState::otherWayTo(const AssignedProduct &product) const
{
    AccessFacts facts = m_access;
    for (const Enrolment &way : m_enrolments) {
        // Each enrolment is tried alone in place of the others, so that the one that opens the
        // product can be named. The product's own enrolment is left out by its id.
        facts.enrolments = {way};
        if (way.id != product.id && accessTo({.id = product.productId, .kind = product.kind}, facts).isOpen())
            return way.productName;
    }
    return {};
}

void StudentProfileScreenState::changeAccess(const AssignedProduct &product, const QString &action, const QString &reason)
{
    // The arguments are copied into the function, since the references may be gone by the time it
    // runs.
    act(
        m_changing, [this, product, action, reason] { return change(product, action, reason); },
        [](const std::exception &error) { return enrolmentAdminErrorTexts.textFor(error); });
}

/// What the page says of the one that is decided on. Its status is the service's to check.
static QJsonObject shownTerms(const QList<Enrolment> &enrolments, const QString &id)
{
    // An id that isn't in the list gives an empty object. Otherwise the formatted texts are
    // compared, so a difference that the page wouldn't show doesn't count.
    const auto found = std::ranges::find(enrolments, id, &Enrolment::id);
    if (found == enrolments.end())
        return {};
    return {{"starts", formatLocalDate(found->startsAt)}, {"ends", formatLastDay(found->endsAt)}};
}

// The parameters are values because the lambdas below refer to them across several awaits. A
// product passed here is reduced to its enrolment.
Task<> StudentProfileScreenState::change(Enrolment enrolment, QString action, QString reason)
{
    // Whatever is neither remove nor suspend leads to approved, as resume does.
    const QString wanted = action == "remove" ? "cancelled" : action == "suspend" ? "suspended" : "approved";
    const auto put = [&](const QList<Enrolment> &enrolments) {
        m_enrolments = enrolments;
        show();
    };
    const auto requireSame = [&]() -> Task<> {
        static const FieldNames names{.context = "StudentProfileScreenState",
            .names = {{"starts", QT_TRANSLATE_NOOP("StudentProfileScreenState", "Acceso desde")},
                {"ends", QT_TRANSLATE_NOOP("StudentProfileScreenState", "Acceso hasta")}},
            .say = [](const QString &column, const QJsonValue &value) {
                // Just a missing date needs words of its own: no end means no expiry, no start
                // means right away.
                return !textOf(value).isEmpty() ? QString() : column == "ends" ? tr("sin vencimiento") : tr("ya mismo");
            }};
        // Must be taken before put() replaces the list, or the new terms would be compared with
        // themselves.
        const QJsonObject seen = shownTerms(m_enrolments, enrolment.id);
        put(co_await whileShown(loadStudentEnrolmentsInInstitution(m_userId, m_institutionId)));
        // An enrolment that has vanished from the list has no terms to compare, and the decision
        // is left to the service.
        if (const QJsonObject now = shownTerms(m_enrolments, enrolment.id); !now.isEmpty())
            requireSeen(seen, now, names); // such as months that were paid since
    };
    const auto send = [&]() -> Task<> {
        co_await requireSame();
        enrolmentAdminErrorTexts.check(co_await whileShown(backend().call("admin_enrollment_access",
            {{"p_type", enrolment.kind}, {"p_enrollment", enrolment.id}, {"p_action", action},
                {"p_reason", orNull(reason.trimmed())}})));
        // The new status is shown at once, before reload() brings the service's own view along
        // with fresh access facts.
        QList<Enrolment> now = m_enrolments;
        for (Enrolment &known : now) {
            if (known.id == enrolment.id)
                known.status = wanted;
        }
        put(now);
        reload();
    };
    const auto isDone = [&]() -> Task<bool> {
        put(co_await whileShown(loadStudentEnrolmentsInInstitution(m_userId, m_institutionId)));
        const auto now = std::ranges::find(std::as_const(m_enrolments), enrolment.id, &Enrolment::id);
        // Suspending counts as done when the fresh list has this id with "suspended". An enrolment
        // missing from the list doesn't count as done, not even after a removal.
        co_return now != m_enrolments.cend() && now->status == wanted;
    };
    // The key joins action and enrolment, such as "suspend 42", so suspending and resuming the
    // same enrolment are separate decisions.
    co_await decideOnce(action + ' ' + enrolment.id, send, isDone);
    snackBars().show(action == "remove" ? tr("Acceso quitado.")
            : action == "suspend"       ? tr("Acceso suspendido.")
                                        : tr("Acceso reactivado."),
        SnackBars::Success);
}

#include "moc_studentprofilescreen.cpp"
