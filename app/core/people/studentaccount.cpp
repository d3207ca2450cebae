#include "studentaccount.h"

#include "backendclient.h"
#include "fields.h"
#include "refusedanswer.h"

static const RefusalTexts refusals{"StudentAccount",
    {
        {"rate_limited", QT_TRANSLATE_NOOP("StudentAccount", "Diste de alta muchos usuarios seguidos. Esperá un rato y seguí.")},
        {"Invalid phone", QT_TRANSLATE_NOOP("StudentAccount", "El teléfono debe tener formato válido.")},
        {"Forbidden", QT_TRANSLATE_NOOP("StudentAccount", "No tenés permiso sobre esta institución.")},
        {"Missing required fields", QT_TRANSLATE_NOOP("StudentAccount", "Completá email, nombre, apellido y teléfono.")},
        {"invalid_answer", QT_TRANSLATE_NOOP("StudentAccount", "Respuesta inválida del servidor.")},
    },
    QT_TRANSLATE_NOOP("StudentAccount", "No se pudo agregar el usuario.")};

Task<StudentAccountResult> createStudentAccount(NewStudent student)
{
    const QString email = student.email.trimmed().toLower();
    QJsonObject body{{"email", email}, {"firstName", student.firstName.trimmed()}, {"lastName", student.lastName.trimmed()},
        {"phone", student.phone.trimmed()}, {"organizationId", student.institutionId}};
    const auto add = [&body](const char *key, const QString &text) {
        if (!text.trimmed().isEmpty())
            body[QLatin1String(key)] = text.trimmed();
    };
    add("address", student.address);
    add("identificationNumber", student.identificationNumber);
    if (body.contains("identificationNumber"))
        add("identificationType", student.identificationType);

    const QJsonObject answer = (co_await backend().invoke("create-student-account", body)).toObject();
    const bool invited = answer["invited"].toBool();
    if (!invited && textOf(answer["userId"]).isEmpty())
        throw BackendError(BackendError::Kind::State, "invalid_answer", {});
    co_return StudentAccountResult{
        .userId = textOf(answer["userId"]),
        .email = answer["email"].toString(email),
        .password = answer["password"].toString(),
        .invited = invited,
        .emailSent = answer["emailSent"].toBool(),
    };
}

QString studentAccountErrorText(const std::exception &error)
{
    return refusals.textFor(error);
}

#include "moc_studentaccount.cpp"
