/*
 * Reads how a student stands with the institution, and restricts them or lifts the restriction.
 * Both directions go through one change, in which an empty restriction means lifting. The change
 * asks for the present standing first, stops if it is already the wanted one, and refuses if it no
 * longer matches what the page showed. The standing that the service last gave then becomes the
 * page's.
 */
#include "studentstanding.h"

#include "backendclient.h"
#include "dates.h"
#include "fields.h"
#include "formrow.h"
#include "institutioncontextstore.h"
#include "names.h"
#include "once.h"
#include "snackbars.h"
#include "states.h"

QString StudentStanding::sinceText() const
{
    return formatLocalDateTime(since);
}

StudentStanding parseStudentStanding(const QJsonValue &answer)
{
    const QJsonObject status = requireObject(answer);
    // Without a restriction this is an empty object, and its texts come out empty, which stands
    // for a student who may study. A missing can_act reads as false.
    const QJsonObject restriction = status["restriction"].toObject();
    return {
        .restriction = restriction["kind"].toString(),
        .reason = restriction["reason"].toString(),
        .since = parseTimestamp(restriction["created_at"]),
        .byEmail = restriction["created_by_email"].toString(),
        .canAct = status["can_act"].toBool(),
    };
}

StudentStandingState::StudentStandingState() : m_institutionId(shared<InstitutionContextStore>().current().id) {}

Task<StudentStanding> StudentStandingState::ask(QString procedure, QJsonObject parameters)
{
    // Both ids are added to what a procedure needs of its own, so lifting a restriction sends
    // p_reason, p_org and p_user.
    parameters["p_org"] = m_institutionId;
    parameters["p_user"] = m_userId;
    co_return parseStudentStanding(co_await backend().call(procedure, parameters));
}

void StudentStandingState::reload()
{
    read(m_reading, ask("org_student_status"), [this](const StudentStanding &now) { m_now = now; });
}

void StudentStandingState::restrictTo(const QString &restriction, const QString &reason)
{
    act(m_changing, [this, restriction, reason] { return change(restriction, reason); }, backendErrorOrConnectionText);
}

static QJsonObject shownState(const StudentStanding &standing)
{
    // Kind and reason share one key, so a new reason for the same kind also counts as a
    // difference, and both are told as one state.
    return {{"state", QJsonArray{standing.restriction, standing.reason}}};
}

static const FieldNames stateNames{.context = "StudentStandingState",
    .names = {{"state", QT_TRANSLATE_NOOP("StudentStandingState", "Estado")}},
    .say = [](const QString &, const QJsonValue &state) {
        // An empty restriction is looked up as "active". For ["blocked", "Deuda"] the text is that
        // of the blocked state, followed by the reason.
        const QString restriction = state[0].toString();
        return joined({stateOf("student", restriction.isEmpty() ? "active" : restriction).text, state[1].toString()}, ", ");
    }};

Task<> StudentStandingState::change(QString restriction, QString reason)
{
    // Shared by both lambdas: it holds the latest answer, whether from a question or from the
    // change itself, and ends up in m_now.
    StudentStanding now;
    const auto isDone = [&]() -> Task<bool> {
        now = co_await whileShown(ask("org_student_status"));
        co_return now.restriction == restriction;
    };
    const auto send = [&]() -> Task<> {
        // Asking also fills `now`, which the comparison below relies on. If the standing is
        // already the wanted one, nothing is sent and the flow ends as after a change.
        if (co_await isDone()) // by a colleague
            co_return;
        // m_now takes the fresh standing before the comparison, so the page has it even when the
        // change is refused here.
        requireSeen(shownState(std::exchange(m_now, now)), shownState(now), stateNames); // not what a colleague did since
        // Lifting has a procedure of its own, which takes no kind.
        if (restriction.isEmpty())
            now = co_await whileShown(ask("org_lift_student_restriction", {{"p_reason", reason}}));
        else
            now = co_await whileShown(ask("org_restrict_student", {{"p_kind", restriction}, {"p_reason", reason}}));
    };
    co_await decideOnce("restrict " + m_userId + ' ' + restriction, send, isDone);
    m_now = now;
    snackBars().show(restriction == "removed" ? tr("Alumno quitado de la institución.")
            : restriction == "blocked"        ? tr("Acceso a la formación bloqueado.")
                                              : tr("Acceso restaurado."),
        SnackBars::Success);
    // Comes after m_now is set, so that a listener reads the new standing.
    Q_EMIT restricted(restriction);
}

#include "moc_studentstanding.cpp"
