/*
 * Loads what the operator sees of a person, and suspends or reactivates their account. reload()
 * reads the account and the details separately, so either can arrive or fail without the other.
 * setSuspended() runs change(), which checks the operator, compares the account with what was on
 * screen, sends the decision and confirms it by reading the account again. After a success it
 * reloads and emits suspensionChanged().
 */
#include "userdetailstate.h"

#include "backendclient.h"
#include "fields.h"
#include "formrow.h"
#include "once.h"
#include "operatorguard.h"
#include "refusedanswer.h"
#include "snackbars.h"

static Task<UserDetail> loadDetail(QString userId)
{
    co_return parseUserDetail(requireObject(co_await backend().call("master_user_detail", {{"p_user", userId}})));
}

static Task<AccountStanding> loadAccount(QString userId)
{
    co_return parseAccountStanding(requireObject(co_await backend().call("master_user_access_state", {{"p_user", userId}})));
}

static const RefusalTexts refusals{"UserDetailState",
    {
        {"reason_too_short", QT_TRANSLATE_NOOP("UserDetailState", "El motivo tiene que tener al menos 20 caracteres.")},
        {"self", QT_TRANSLATE_NOOP("UserDetailState", "No podés suspender tu propia cuenta.")},
        {"target_master", QT_TRANSLATE_NOOP("UserDetailState", "La cuenta de un operador no se puede suspender.")},
        {"already_suspended", QT_TRANSLATE_NOOP("UserDetailState", "La cuenta ya está suspendida.")},
        {"not_blocked", QT_TRANSLATE_NOOP("UserDetailState", "La cuenta no está suspendida.")},
        {"mfa_required", QT_TRANSLATE_NOOP("UserDetailState", "Hace falta la verificación en dos pasos.")},
        {"not_authorized", QT_TRANSLATE_NOOP("UserDetailState", "Solo un operador puede hacer esto.")},
        {"missing_user", QT_TRANSLATE_NOOP("UserDetailState", "El usuario no existe.")},
        {"missing_action", QT_TRANSLATE_NOOP("UserDetailState", "Falta indicar si se suspende o se reactiva.")},
    },
    QT_TRANSLATE_NOOP("UserDetailState", "No se pudo completar la operación.")};

void UserDetailState::reload()
{
    read(m_accountReading, loadAccount(m_userId), [this](const AccountStanding &account) { m_account = account; });
    read(m_reading, loadDetail(m_userId), [this](const UserDetail &detail) {
        m_detail = detail;
        m_sessions.set(detail.sessions);
    });
}

void UserDetailState::setSuspended(bool suspend, const QString &reason)
{
    // Trimmed because change() compares the reason with the stored one, which is trimmed when it
    // is parsed. A space at the end would make the person's own decision look like a colleague's.
    act(m_changing, [this, suspend, reason] { return change(suspend, reason.trimmed()); });
}

Task<> UserDetailState::change(bool suspend, QString reason)
{
    co_await whileShown(requireOperator());
    const auto send = [&]() -> Task<> {
        static const FieldNames names{
            .context = "UserDetailState", .names = {{"reason", QT_TRANSLATE_NOOP("UserDetailState", "Motivo")}}};
        // Puts the fresh state into m_account and returns the one that was on screen, so that the
        // two can be compared.
        const AccountStanding seen = std::exchange(m_account, co_await whileShown(loadAccount(m_userId)));
        if (seen.suspended && m_account.suspended) // it may be for something else by now
            requireSeen({{"reason", seen.reason}}, {{"reason", m_account.reason}}, names);
        // A refusal may also come as an ordinary answer, so the answer itself is checked for the
        // codes above.
        refusals.check(co_await whileShown(
            backend().call("master_set_user_suspended", {{"p_user", m_userId}, {"p_suspend", suspend}, {"p_reason", reason}})));
    };
    const auto isDone = [&]() -> Task<bool> {
        m_account = co_await whileShown(loadAccount(m_userId));
        // The state alone doesn't tell who decided. If this call's answer is lost and the account
        // is suspended for another reason, this one isn't taken as done.
        co_return m_account.suspended == suspend &&m_account.reason == reason; // otherwise it was a colleague
    };
    // The parentheses keep the id in both keys: without them it would be joined to "reactivate "
    // alone, and suspensions of different people would share a key.
    co_await decideOnce((suspend ? "suspend " : "reactivate ") + m_userId, send, isDone);
    // Reached only when nothing was thrown, so a failure shows no success and emits no signal.
    snackBars().show(suspend ? tr("Cuenta suspendida.") : tr("Cuenta reactivada."), SnackBars::Success);
    reload();
    Q_EMIT suspensionChanged();
}

#include "moc_userdetailstate.cpp"
