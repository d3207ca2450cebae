/*
 * Lets an operator's action go on only if the profile of the signed-in user has is_master set,
 * which it reads from the backend at each call.
 */
#include "operatorguard.h"

#include "backendclient.h"
#include "reading.h"

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(OperatorGuard)
};
}

Task<> requireOperator()
{
    const QString userId = backend().currentUserId();
    if (userId.isEmpty())
        throw Refusal([] { return Texts::tr("No hay usuario autenticado."); });
    const auto profile = co_await backend().from("profiles").select("is_master").eq("id", userId).maybeRow();
    // A missing profile is refused just like one without the right.
    if (!profile || !profile->value("is_master").toBool())
        throw Refusal([] { return Texts::tr("Operación solo disponible para operadores."); });
}
