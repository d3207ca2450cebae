/*
 * Makes an account for a student on behalf of an institution and puts the outcome into words.
 * createStudentAccount() checks the e-mail address, builds the request and hands onceSince() three
 * lambdas that work on one shared result: `look` reads the institution's contact, `send` makes the
 * request, and `isMade` compares two readings of the contact to tell whether an account has
 * appeared. text() and studentAccountErrorText() then explain the result or the refusal.
 */
#include "studentaccount.h"

#include "backendclient.h"
#include "fields.h"
#include "names.h"
#include "once.h"
#include "refusedanswer.h"

// "invalid_email" and "invalid_answer" are also thrown by createStudentAccount() itself, so these
// keys must match the codes there.
static const RefusalTexts refusals{"StudentAccount",
    {
        {"rate_limited", QT_TRANSLATE_NOOP("StudentAccount", "Diste de alta muchos usuarios seguidos. Esperá un rato y seguí.")},
        {"invalid_email", QT_TRANSLATE_NOOP("StudentAccount", "Email inválido.")},
        {"Invalid phone", QT_TRANSLATE_NOOP("StudentAccount", "El teléfono debe tener formato válido.")},
        {"Forbidden", QT_TRANSLATE_NOOP("StudentAccount", "No tenés permiso sobre esta institución.")},
        {"Missing required fields", QT_TRANSLATE_NOOP("StudentAccount", "Completá email, nombre, apellido y teléfono.")},
        {"invalid_answer", QT_TRANSLATE_NOOP("StudentAccount", "Respuesta inválida del servidor.")},
    },
    QT_TRANSLATE_NOOP("StudentAccount", "No se pudo agregar el usuario.")};

Task<StudentAccountResult> createStudentAccount(NewStudent student)
{
    const QString email = student.email.trimmed().toLower();
    if (!isEmailAddress(email)) // the service would speak of missing fields
        throw BackendError(BackendError::Kind::State, "invalid_email", {});
    QJsonObject body{{"email", email}, {"firstName", student.firstName.trimmed()}, {"lastName", student.lastName.trimmed()},
        {"phone", student.phone.trimmed()}, {"organizationId", student.institutionId}};
    // A blank optional text leaves its key out of the request altogether.
    const auto add = [&body](const char *key, const QString &text) {
        if (!text.trimmed().isEmpty())
            body[QLatin1String(key)] = text.trimmed();
    };
    add("address", student.address);
    add("identificationNumber", student.identificationNumber);
    // A type is sent only along with a number, so this must come after the number was added.
    if (body.contains("identificationNumber"))
        add("identificationType", student.identificationType);

    StudentAccountResult account{.email = email};
    const auto send = [&]() -> Task<> {
        const QJsonObject answer = (co_await backend().invoke("create-student-account", body)).toObject();
        account.userId = textOf(answer["userId"]);
        // An answer without an address keeps the one that was sent.
        account.email = answer["email"].toString(email);
        account.password = answer["password"].toString();
        account.invited = answer["invited"].toBool();
        account.emailSent = answer["emailSent"].toBool();
        // An answer that is no object became an empty one above, so it ends here too: it has
        // neither an invitation nor a user id.
        if (!account.invited && account.userId.isEmpty())
            throw BackendError(BackendError::Kind::State, "invalid_answer", {});
    };
    const auto look = [&]() -> Task<QJsonValue> {
        // Looks for the trimmed, lower-case address, the same that the request carries. Without a
        // row the result is an empty object, so `isMade` can compare fields all the same.
        auto contact = backend().from("contacts").eq("organization_id", student.institutionId).eq("email", email);
        co_return (co_await contact.maybeRow()).value_or(QJsonObject());
    };
    const auto isMade = [&](const QJsonValue &before, const QJsonValue &now) {
        // An invitation may be a colleague's, or of before there was an account: it is sent again.
        account.userId = textOf(now["registered_user_id"]);
        // Only an id that the earlier reading lacked counts: nothing before and "u1" now means
        // that the account was made, though its password went with the answer. "u1" in both means
        // that it was there already.
        account.passwordLost = !account.userId.isEmpty() && before["registered_user_id"] != now["registered_user_id"];
        return account.passwordLost;
    };
    // The key holds the institution as well as the address, so the same person in two institutions
    // gives two keys.
    co_await detached::onceSince("account " + student.institutionId + ' ' + email, look, send, isMade);
    co_return std::move(account);
}

QString StudentAccountResult::text() const
{
    const auto say = [](const char *text) { return QCoreApplication::translate("StudentAccount", text); };
    // This case goes first: `invited` is false here as well, and the next text would claim that
    // the person had an account before.
    if (passwordLost) {
        return say(QT_TRANSLATE_NOOP("StudentAccount",
                       "La cuenta de %1 quedó creada, pero su contraseña temporal no llegó porque se cortó la conexión. Para "
                       "entrar por primera vez, que toque \"¿Olvidaste tu contraseña?\" al iniciar sesión."))
            .arg(email);
    }
    if (!invited)
        return say(QT_TRANSLATE_NOOP(
            "StudentAccount", "Ese email ya tenía cuenta en Tavello y ya había aceptado a tu institución: quedó como alumno."));
    return emailSent ? say(QT_TRANSLATE_NOOP("StudentAccount",
                           "Ese email ya tenía cuenta en Tavello: le enviamos una invitación. Va a quedar como alumno cuando la "
                           "acepte."))
                     : say(QT_TRANSLATE_NOOP("StudentAccount",
                           "Ese email ya tenía cuenta en Tavello: quedó invitado, pero el mail no salió. Puede aceptar la "
                           "invitación desde la app, en Vínculos."));
}

QString studentAccountErrorText(const std::exception &error)
{
    const auto *refusal = dynamic_cast<const BackendError *>(&error);
    const QString reason = refusal ? textForPeople(refusal->code) : QString(); // it may come in words
    // A refusal from the table has its own text. Otherwise the words that came with the error are
    // shown, and without any the table's textFor() decides.
    return reason.isEmpty() || !refusals.find(error).isEmpty() ? refusals.textFor(error) : reason;
}

#include "moc_studentaccount.cpp"
