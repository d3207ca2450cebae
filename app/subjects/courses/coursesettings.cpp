#include "coursesettings.h"

#include "backendclient.h"
#include "courseagreementsstore.h"
#include "dates.h"
#include "editmode.h"
#include "enrolment.h"
#include "fields.h"
#include "numbers.h"
#include "once.h"
#include "snackbars.h"

#include <QCoreApplication>

namespace {
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CourseSettings)
};

const ErrorTexts refusals("CourseSettings",
    {{"course_assignment_settings_scale_check",
        QT_TRANSLATE_NOOP("CourseSettings",
            "La escala quedó incoherente: la nota para aprobar tiene que ser mayor que la de \"a corrección\".")}});
}

static std::optional<int> countOf(const QString &text)
{
    return parseWhole(text, 0, std::numeric_limits<int>::max());
}

GradingChoice parseGradingChoice(const QJsonObject &row)
{
    const QJsonValue limit = row["max_resubmissions"];
    return {
        .numeric = row["grading_type"] == "numeric",
        .passMinimum = QString::number(row["pass_min"].toInt(80)),
        .correctionMinimum = QString::number(row["correction_min"].toInt(40)),
        .unlimited = !limit.isDouble(),
        .resubmissions = limit.isDouble() ? QString::number(limit.toInt()) : QString(),
    };
}

QJsonObject gradingRow(const GradingChoice &choice)
{
    int pass = 80, correction = 40;
    if (choice.numeric) {
        const auto typedPass = countOf(choice.passMinimum), typedCorrection = countOf(choice.correctionMinimum);
        if (!typedPass || !typedCorrection)
            throw Refusal([] { return Texts::tr("Las notas tienen que ser números."); });
        pass = *typedPass;
        correction = *typedCorrection;
        if (pass < 1 || pass > 100 || correction > 100)
            throw Refusal([] { return Texts::tr("Las notas van de 0 a 100."); });
        if (correction >= pass)
            throw Refusal([pass, correction] {
                return Texts::tr(
                    "La nota para aprobar tiene que ser mayor que la de \"a corrección\": con %1 y %2 no queda ningún rango para corregir.")
                    .arg(pass)
                    .arg(correction);
            });
    }
    QJsonValue limit;
    if (!choice.unlimited) {
        const auto typed = countOf(choice.resubmissions);
        if (!typed)
            throw Refusal([] { return Texts::tr("La cantidad de reentregas tiene que ser un número de 0 en adelante."); });
        limit = *typed;
    }
    return {{"grading_type", choice.numeric ? "numeric" : "states"}, {"pass_min", pass}, {"correction_min", correction},
        {"max_resubmissions", limit}};
}

CourseSettingsState::CourseSettingsState()
    : m_counting(this, [this] { return countActiveEnrolments(m_courseId); }, [this](int students) { m_students = students; })
{
    connect(&shared<CourseAgreementsStore>(), &FlowOwner::changed, this, &FlowOwner::changed);
}

void CourseSettingsState::open(const QString &courseId)
{
    m_courseId = courseId;
    m_counting.run();
    reload();
}

Task<CourseSettingsState::Stored> CourseSettingsState::readStored(QString courseId)
{
    auto course =
        backend()
            .from("courses")
            .select(
                "name, description, modality, origin, approval_status, lifecycle_state, is_archived, progression_mode, video_seek_locked, content_model")
            .eq("id", courseId)
            .row();
    auto grading = backend().from("course_assignment_settings").select("*").eq("course_id", courseId).maybeRow();
    const auto draft = co_await backend()
                           .from("course_drafts")
                           .select("id, status, name, description, modality")
                           .eq("course_id", courseId)
                           .in("status", {"draft", "pending_review", "changes_requested"})
                           .limit(1)
                           .maybeRow();
    const QJsonObject row = co_await std::move(course);
    co_return Stored{row, draft, co_await std::move(grading)};
}

void CourseSettingsState::reload()
{
    read(m_reading, readStored(m_courseId), [this](const Stored &stored) {
        take(stored);
        m_name = textOf(m_savedDetails.value("name"));
        m_description = textOf(m_savedDetails.value("description"));
        m_modality = textOf(m_savedDetails.value("modality"));
        m_grading = m_savedGrading = parseGradingChoice(stored.grading.value_or(QJsonObject()));
    });
}

void CourseSettingsState::take(const Stored &stored)
{
    m_draftId = stored.draft ? textOf((*stored.draft)["id"]) : QString();
    std::optional<CourseDraft::Status> draft;
    if (stored.draft)
        draft = parseCourseDraft(*stored.draft).status;
    const auto mode = editModeOf(textOf(stored.course["origin"]), textOf(stored.course["approval_status"]), draft);
    const bool inUse = stored.course["lifecycle_state"] == "active" && !stored.course["is_archived"].toBool();
    m_target = inUse && mode == EditModes::Direct ? Course : inUse && mode == EditModes::Draft ? Draft : Nowhere;
    // A draft without a name leaves the course's card as it is.
    const QJsonObject &card = stored.draft && (*stored.draft)["name"].isString() ? *stored.draft : stored.course;
    m_savedDetails = {{"name", card["name"]}, {"description", orNull(textOf(card["description"]).trimmed())},
        {"modality", card["modality"].toString(stored.course["modality"].toString("asincronico"))}};
    m_navigation = m_savedNavigation = stored.course["progression_mode"] != "linear" ? "free"
        : stored.course["video_seek_locked"].toBool()                                ? "linear_fixed"
                                                                                     : "linear";
    m_contentModel = m_savedContentModel = textOf(stored.course["content_model"]);
}

QJsonObject CourseSettingsState::details() const
{
    return {{"name", m_name.trimmed()}, {"description", orNull(m_description.trimmed())}, {"modality", m_modality}};
}

void CourseSettingsState::save()
{
    act(m_saving, [this]() -> Task<> {
        if (m_name.trimmed().isEmpty())
            throw Refusal([] { return Texts::tr("El nombre del curso no puede quedar vacío."); });
        requireNoOffer();
        // How students go through it is no part of a draft.
        const bool waits = m_target == Draft && details() != m_savedDetails;
        const bool applies = m_navigation != m_savedNavigation || m_contentModel != m_savedContentModel;
        std::exception_ptr failure;
        try {
            co_await whileShown(write());
        } catch (const std::exception &) {
            failure = std::current_exception();
        }
        if (failure) {
            // What was written before the failure stays. What somebody typed does too.
            try {
                take(co_await whileShown(readStored(m_courseId)));
            } catch (const std::exception &) {
                m_navigation = m_savedNavigation;
                m_contentModel = m_savedContentModel;
            }
            std::rethrow_exception(failure);
        }
        shared<SnackBars>().show(!waits ? Texts::tr("Configuración guardada.")
                : applies ? Texts::tr("Guardado. La ficha espera en el borrador a que se apruebe; lo demás ya cambió.")
                          : Texts::tr("Guardado en el borrador. Lo aplica el administrador al aprobarlo."),
            SnackBars::Success);
    });
}

bool CourseSettingsState::isOffered() const
{
    return shared<CourseAgreementsStore>().findPending(m_courseId).has_value();
}

void CourseSettingsState::requireNoOffer() const
{
    if (isOffered())
        throw Refusal([] {
            return Texts::tr("Ofreciste este curso a una institución: hasta que responda, o canceles el envío, no cambia nada.");
        });
}

Task<> CourseSettingsState::write()
{
    if (m_target == Course)
        co_await whileShown(refuseWithDraft());
    if (const QJsonObject written = details(); written != m_savedDetails) {
        co_await whileShown(writeDetails(written));
        m_savedDetails = written;
    }
    if (const QString navigation = m_navigation; navigation != m_savedNavigation) {
        const bool otherMode = (navigation == "free") != (m_savedNavigation == "free");
        co_await whileShown(writeCourse(
            {{"progression_mode", navigation == "free" ? "free" : "linear"}, {"video_seek_locked", navigation == "linear_fixed"}},
            otherMode ? Texts::tr("No se pudo guardar el modo de progresión: sin permisos para editar este curso.")
                      : Texts::tr("No se pudo guardar el modo obligatorio: sin permisos para editar este curso.")));
        m_savedNavigation = navigation;
    }
    if (const QString model = m_contentModel; model != m_savedContentModel) {
        m_students = co_await whileShown(countActiveEnrolments(m_courseId)); // somebody may have enrolled meanwhile
        if (m_students > 0)
            throw Refusal([] { return Texts::tr("Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar."); });
        co_await whileShown(writeCourse({{"content_model", model}},
            Texts::tr("No se pudo guardar el tipo de contenido: sin permisos para editar este curso.")));
        m_savedContentModel = model;
    }
}

Task<> CourseSettingsState::refuseWithDraft()
{
    const int drafts = co_await backend()
                           .from("course_drafts")
                           .eq("course_id", m_courseId)
                           .in("status", {"draft", "pending_review", "changes_requested"})
                           .count();
    if (drafts > 0)
        throw Refusal([] {
            return Texts::tr(
                "Este curso tiene cambios en revisión: la ficha se edita en el borrador (o descartalo o aprobalo primero).");
        });
}

Task<> CourseSettingsState::writeDetails(QJsonObject values)
{
    if (m_target == Course) {
        co_await writeCourse(values, Texts::tr("No se pudo guardar la ficha: sin permisos para editar este curso."));
        co_return;
    }
    values["updated_at"] = changeTime();
    auto draft = backend().from("course_drafts").select("id").eq("id", m_draftId).in("status", {"draft", "changes_requested"});
    co_await changeRow(draft, values, Texts::tr("guardar la ficha en el borrador"));
}

Task<> CourseSettingsState::writeCourse(QJsonObject values, QString refusal)
{
    try {
        co_await changeRow(backend().from("courses").select("id").eq("id", m_courseId), values, refusal);
    } catch (const BackendError &error) {
        if (error.code != "no_rows")
            throw;
        throw Refusal(refusal);
    }
}

void CourseSettingsState::saveGrading()
{
    act(m_savingGrading, [this]() -> Task<> {
        requireNoOffer();
        QJsonObject row = gradingRow(m_grading);
        row["course_id"] = m_courseId;
        row["updated_at"] = changeTime();
        const QJsonArray stored =
            requireAffectedRows(co_await whileShown(backend().from("course_assignment_settings").upsert(row, "course_id")),
                Texts::tr("guardar la configuración de calificaciones"));
        m_grading = m_savedGrading = parseGradingChoice(stored.first().toObject());
        shared<SnackBars>().show(Texts::tr("Calificaciones guardadas."), SnackBars::Success);
    });
}

#include "moc_coursesettings.cpp"
