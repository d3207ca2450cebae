/*
 * Checks what the instructor filled in and offers one of their courses to an institution as a
 * pending agreement row. send() runs propose() as an action; each check there throws a Refusal,
 * some naming the field at fault, so nothing reaches the backend until they have passed. The
 * course's unsaved changes are saved before the row is made. The new row then goes into the shared
 * agreements store, and sent() tells the dialog.
 */
#include "coursetransferdialog.h"

#include "backendclient.h"
#include "clock.h"
#include "courseagreementsstore.h"
#include "coursedocument.h"
#include "courseoutline.h"
#include "coursesstore.h"
#include "flowuser.h"
#include "institutioncontextstore.h"
#include "numbers.h"
#include "once.h"
#include "refusedanswer.h"

// The texts are only marked for translation here, because a static object is built before a
// translator can be installed.
static const RefusalTexts refusals{"CourseTransferDialogState",
    {{"agreement_already_sent",
         QT_TRANSLATE_NOOP(
             "CourseTransferDialogState", "Ya enviaste este curso. Está esperando la respuesta de la institución.")},
        {"agreement_already_active", QT_TRANSLATE_NOOP("CourseTransferDialogState", "Este curso ya está en una institución.")}}};

// Counts from the first of the month, which each month has, and adds the days afterwards.
// QDate::addMonths on the day itself would stop at the last of a shorter month.
QDate monthsFrom(const QDate &day, int months)
{
    return QDate(day.year(), day.month(), 1).addMonths(months).addDays(day.day() - 1);
}

QVariantList CourseTransferDialogState::institutions()
{
    QVariantList institutions;
    for (const UserInstitution &institution : shared<InstitutionContextStore>().all()) {
        // Only a role list of exactly "student" is left out; someone who is a student and
        // something else there still sees the institution.
        if (institution.roles != QStringList{"student"})
            institutions.append(QVariantMap{{"text", institution.name}, {"value", institution.id}});
    }
    return institutions;
}

CourseTransferDialogState::CourseTransferDialogState()
{
    // incompleteText is worked out from the stored course, so it has to be read again when the
    // store changes.
    connect(&shared<CoursesStore>(), &CoursesStore::changed, this, &FlowOwner::changed);
}

QString CourseTransferDialogState::incompleteText() const
{
    const std::optional<Course> course = shared<CoursesStore>().find(m_courseId);
    return course ? incompleteStepsText(readChapters(course->chapters)) : QString();
}

void CourseTransferDialogState::send()
{
    act(m_sending, [this] { return propose(); });
}

Task<> CourseTransferDialogState::propose()
{
    // The key holds course and institution, so each pair has its own. The check below passes over
    // an offer with this same id, which lets a repeated try through.
    const QString id = idOfNew("offer " + m_courseId + ' ' + m_institutionId);
    const auto isWaiting = [&](const CourseAgreement &offer) {
        return offer.courseId == m_courseId && offer.status == "pending" && offer.id != id; // no answer came to that one
    };
    if (std::ranges::any_of(shared<CourseAgreementsStore>().all(), isWaiting))
        throw Refusal([] {
            return tr(
                "Ya enviaste este curso. Está esperando la respuesta de la institución; podés cancelar el envío desde la tarjeta.");
        });
    if (m_institutionId.isEmpty())
        throw Refusal([] { return tr("Elegí una institución destino."); });
    // Stays invalid when the duration is neither "date" nor "months", and the row then gets a null
    // expires_at.
    QDate until;
    if (m_duration == "date") {
        if (!m_until.isValid())
            throw Refusal([] { return tr("Elegí una fecha de vencimiento."); }, "until");
        until = m_until;
    } else if (m_duration == "months") {
        const std::optional<int> months = parseWhole(m_months, 1, 1200);
        if (!months)
            throw Refusal([] { return tr("Ingresá una cantidad de meses válida."); }, "months");
        // Three months from 30 November 2025 go from 1 November to 1 February, and 29 days more
        // make it 2 March 2026.
        until = monthsFrom(Clock::now().date(), *months);
    }
    // Blank text means no limit and is let through; other text that gives no number from 1 up is
    // refused.
    const std::optional<int> maxStudents = parseWhole(m_maxStudents, 1, std::numeric_limits<int>::max());
    if (!m_maxStudents.trimmed().isEmpty() && !maxStudents)
        throw Refusal([] { return tr("Máximo de alumnos inválido (dejá vacío si no hay límite)."); }, "maxStudents");

    // The institution gets the course as it is now, and until it answers nothing more is saved.
    if (!co_await whileShown(shared<CourseDocuments>().save(m_courseId)))
        throw Refusal([] { return tr("Todavía hay cambios sin guardar en el curso. Guardalos y volvé a enviarlo."); });

    // Taken before the request, so that isHere() can tell afterwards whether the store still
    // belongs to the same person.
    const FlowUser user;
    const QString notes = m_notes.trimmed();
    // The end is the start of that day in local time, written in UTC: 2 March at three hours
    // behind UTC becomes 2026-03-02T03:00:00Z.
    const QJsonObject row{{"id", id}, {"course_id", m_courseId}, {"organization_id", m_institutionId}, {"instructor_id", user.id},
        {"initiated_by", user.id}, {"agreement_type", m_agreementType}, {"status", "pending"},
        {"max_students", maxStudents ? QJsonValue(*maxStudents) : QJsonValue()},
        {"expires_at", until.isValid() ? QJsonValue(until.startOfDay().toUTC().toString(Qt::ISODate)) : QJsonValue()},
        {"notes", notes.isEmpty() ? QJsonValue() : notes}};
    const QJsonObject offer =
        co_await whileShown(refusals.explain(makeRow(backend().from("course_agreements"), row, tr("enviar el curso"))));
    if (user.isHere())
        shared<CourseAgreementsStore>().upsert(parseCourseAgreement(offer));
    Q_EMIT sent();
}

#include "moc_coursetransferdialog.cpp"
