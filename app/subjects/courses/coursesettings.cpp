/*
 * Edits a course's details, how students go through it, its content model and its grading, which
 * has a row and a save of its own. take() works out whether the details belong to the course, to
 * its draft or nowhere, while navigation and content model go to the course in either case. Both
 * saves refuse while the course is on offer to an institution, read again what is stored, compare
 * it with what is typed through a FormRow and only then write. open() sets the course that the
 * other calls work on, so it has to come first.
 */
#include "coursesettings.h"

#include "backendclient.h"
#include "courseagreementsstore.h"
#include "dates.h"
#include "editmode.h"
#include "enrolment.h"
#include "fields.h"
#include "numbers.h"
#include "once.h"
#include "refusedanswer.h"
#include "snackbars.h"

#include <QCoreApplication>

namespace {
// Gives the free functions and lambdas here a tr() in the CourseSettings context; the field names
// use that of the dialog.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CourseSettings)
};

const FieldNames fieldNames{"CourseSettingsDialog",
    {
        {"name", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Nombre")},
        {"description", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Descripción")},
        {"modality", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Modalidad")},
        {"navigation", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Cómo se recorre")},
    },
    [](const QString &, const QJsonValue &value) {
        static const QHash<QString, const char *> choices{
            {"asincronico", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Asincrónica")},
            {"sincronico", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Sincrónica")},
            {"hibrido", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Híbrida")},
            {"free", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Libre")},
            {"linear", QT_TRANSLATE_NOOP("CourseSettingsDialog", "En orden")},
            {"linear_fixed", QT_TRANSLATE_NOOP("CourseSettingsDialog", "En orden, sin adelantar videos")},
        };
        const char *choice = choices.value(value.toString());
        return choice ? QCoreApplication::translate("CourseSettingsDialog", choice) : QString();
    }};

const FieldNames gradingNames{"CourseSettingsDialog",
    {
        {"grading_type", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Con nota")},
        {"pass_min", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Nota para aprobar")},
        {"correction_min", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Nota mínima para \"a corrección\"")},
        {"max_resubmissions", QT_TRANSLATE_NOOP("CourseSettingsDialog", "Cantidad de reentregas")},
    }};

const RefusalTexts refusals{"CourseSettings",
    {{"course_assignment_settings_scale_check",
        QT_TRANSLATE_NOOP("CourseSettings",
            "La escala quedó incoherente: la nota para aprobar tiene que ser mayor que la de \"a corrección\".")}}};
}

static std::optional<int> countOf(const QString &text)
{
    return parseWhole(text, 0, std::numeric_limits<int>::max());
}

// Without a stored row the course has no numeric marks, the scale 80 and 40, and unlimited
// resubmissions. A limit of 0 is a number and so means none at all, whereas null means no limit.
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

// Turns the form back into columns and refuses what doesn't fit before anything is sent. Without
// numeric marks the typed scale is neither checked nor kept: 80 and 40 go out.
QJsonObject gradingRow(const GradingChoice &choice)
{
    int pass = 80, correction = 40;
    if (choice.numeric) {
        const auto typedPass = countOf(choice.passMinimum), typedCorrection = countOf(choice.correctionMinimum);
        if (!typedPass || !typedCorrection)
            throw Refusal([] { return Texts::tr("Las notas tienen que ser números."); });
        pass = *typedPass;
        correction = *typedCorrection;
        // countOf() already keeps both marks from going under 0; the pass mark starts at 1 because
        // the correction mark has to be lower.
        if (pass < 1 || pass > 100 || correction > 100)
            throw Refusal([] { return Texts::tr("Las notas van de 0 a 100."); });
        // Equal marks are refused too: 60 and 60 leave nothing between them, while 60 and 59 pass.
        if (correction >= pass)
            throw Refusal([pass, correction] {
                return Texts::tr(
                    "La nota para aprobar tiene que ser mayor que la de \"a corrección\": con %1 y %2 no queda ningún rango para corregir.")
                    .arg(pass)
                    .arg(correction);
            });
    }
    // Stays null for unlimited, which parseGradingChoice() reads back as such.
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
    // Whether the course is on offer lives in the shared store, so its changes have to reach this
    // screen as well.
    connect(&shared<CourseAgreementsStore>(), &FlowOwner::changed, this, &FlowOwner::changed);
}

void CourseSettingsState::open(const QString &courseId)
{
    // First, as both the count and the reading use it.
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
    // A course may have no grading row yet, hence maybeRow(); parseGradingChoice() then supplies
    // the defaults.
    auto grading = backend().from("course_assignment_settings").select("*").eq("course_id", courseId).maybeRow();
    // A draft that waits for review is read as well, though writeDetails() doesn't write to it.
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
        takeGrading(stored);
    });
}

void CourseSettingsState::take(const Stored &stored)
{
    m_draftId = stored.draft ? textOf((*stored.draft)["id"]) : QString();
    std::optional<CourseDraft::Status> draft;
    if (stored.draft)
        draft = parseCourseDraft(*stored.draft).status;
    const auto mode = editModeOf(textOf(stored.course["origin"]), textOf(stored.course["approval_status"]), draft);
    // An archived or inactive course gets the target Nowhere, whatever its edit mode.
    const bool inUse = stored.course["lifecycle_state"] == "active" && !stored.course["is_archived"].toBool();
    m_target = inUse && mode == EditModes::Direct ? Course : inUse && mode == EditModes::Draft ? Draft : Nowhere;
    // A draft without a name leaves the course's card as it is.
    m_draftHasCard = stored.draft && (*stored.draft)["name"].isString();
    const QJsonObject &card = m_draftHasCard ? *stored.draft : stored.course;
    // Navigation folds two columns into one choice: linear with seeking locked is linear_fixed,
    // and without linear the lock doesn't count. It and the content model come from the course
    // even when the card comes from the draft.
    const QJsonObject news =
        m_row.take({{"name", textOf(card["name"]).trimmed()}, {"description", textOf(card["description"]).trimmed()},
                       {"modality", card["modality"].toString(stored.course["modality"].toString("asincronico"))},
                       {"navigation",
                           stored.course["progression_mode"] != "linear"     ? "free"
                               : stored.course["video_seek_locked"].toBool() ? "linear_fixed"
                                                                             : "linear"},
                       {"content_model", textOf(stored.course["content_model"])}},
            typed());
    m_name = news.value("name").toString(m_name);
    m_description = news.value("description").toString(m_description);
    m_modality = news.value("modality").toString(m_modality);
    m_navigation = news.value("navigation").toString(m_navigation);
    m_contentModel = news.value("content_model").toString(m_contentModel);
}

void CourseSettingsState::takeGrading(const Stored &stored)
{
    const GradingChoice now = parseGradingChoice(stored.grading.value_or(QJsonObject()));
    const QJsonObject news = m_gradingRow.take(valuesOf(now), valuesOf(m_grading));
    if (news.contains("grading_type"))
        m_grading.numeric = now.numeric;
    if (news.contains("pass_min"))
        m_grading.passMinimum = now.passMinimum;
    if (news.contains("correction_min"))
        m_grading.correctionMinimum = now.correctionMinimum;
    if (news.contains("max_resubmissions")) {
        m_grading.unlimited = now.unlimited;
        m_grading.resubmissions = now.resubmissions;
    }
}

QJsonObject CourseSettingsState::typed() const
{
    return {{"name", m_name.trimmed()}, {"description", m_description.trimmed()}, {"modality", m_modality},
        {"navigation", m_navigation}, {"content_model", m_contentModel}};
}

QJsonObject CourseSettingsState::valuesOf(const GradingChoice &grading)
{
    // The defaults stand in then, so marks typed before switching grades off count neither as a
    // change nor as a conflict.
    const GradingChoice &scale = grading.numeric ? grading : GradingChoice(); // without grades nobody sees it
    return {{"grading_type", grading.numeric}, {"pass_min", scale.passMinimum.trimmed()},
        {"correction_min", scale.correctionMinimum.trimmed()},
        {"max_resubmissions", grading.unlimited ? QJsonValue() : grading.resubmissions.trimmed()}};
}

// Tells from the count of changes what waits for approval. With a draft, name and navigation are 2
// changes of which 1 is left, so part is already in force; name alone stays 1 of 1 and waits as a
// whole; navigation alone leaves none and is plainly saved.
static QString savedText(QJsonObject changes, bool hasDraft)
{
    const qsizetype all = changes.size();
    for (const char *column : {"navigation", "content_model"}) // how students go through it is no part of a draft
        changes.remove(QLatin1String(column));
    if (!hasDraft || changes.isEmpty())
        return Texts::tr("Configuración guardada.");
    return changes.size() < all
        ? Texts::tr(
              "Guardado. El nombre, la descripción y la modalidad esperan a que se apruebe el borrador; lo demás ya cambió.")
        : Texts::tr("Guardado en el borrador. Lo aplica el administrador al aprobarlo.");
}

void CourseSettingsState::save()
{
    act(m_saving, [this]() -> Task<> {
        if (m_name.trimmed().isEmpty())
            throw Refusal([] { return Texts::tr("El nombre del curso no puede quedar vacío."); }, "name");
        requireNoOffer();
        // Kept because take() may change it: somebody who was editing the course itself must not
        // have their changes end up in a draft that appeared meanwhile.
        const Target before = m_target;
        take(co_await whileShown(readStored(m_courseId)));
        if (before == Course && !m_draftId.isEmpty())
            throw Refusal([] {
                return Texts::tr(
                    "Este curso tiene cambios en revisión: la ficha se edita en el borrador (o descartalo o aprobalo primero).");
            });
        const QJsonObject sent = typed(), changes = m_row.toSave(sent, fieldNames);
        const QString done = savedText(changes, m_target == Draft);
        // co_await isn't allowed inside a catch block, so the error is kept until the reading
        // after it is done.
        std::exception_ptr failure;
        try {
            co_await whileShown(write(changes));
        } catch (const std::exception &) {
            failure = std::current_exception();
        }
        if (failure) {
            // What was written before the failure stays. What somebody typed does too.
            try {
                take(co_await whileShown(readStored(m_courseId)));
            } catch (const std::exception &) { // it is read again before the next try
            }
            // These two go back to the last stored values; name, description and modality keep
            // what take() leaves in them.
            m_navigation = m_row.stored()["navigation"].toString();
            m_contentModel = m_row.stored()["content_model"].toString();
            std::rethrow_exception(failure);
        }
        // What was sent now counts as stored; what somebody typed during the write remains a
        // change.
        m_row.take(sent, typed());
        shared<SnackBars>().show(done, SnackBars::Success);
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

Task<> CourseSettingsState::write(QJsonObject changes)
{
    // Taken out first, because they are columns of the course even when the details go to a draft.
    // The writes run one after another, so a failure leaves the earlier ones in place and the
    // later ones undone.
    const QJsonValue navigation = changes.take("navigation"), model = changes.take("content_model");
    if (!changes.isEmpty())
        co_await whileShown(writeDetails(changes));
    if (navigation.isString()) {
        // From free to linear the mode itself changes; from linear to linear_fixed only the lock
        // does, and the refusal says which.
        const bool otherMode = (navigation == "free") != (m_row.stored()["navigation"] == "free");
        co_await whileShown(writeCourse(
            {{"progression_mode", navigation == "free" ? "free" : "linear"}, {"video_seek_locked", navigation == "linear_fixed"}},
            otherMode ? Texts::tr("No se pudo guardar el modo de progresión: sin permisos para editar este curso.")
                      : Texts::tr("No se pudo guardar el modo obligatorio: sin permisos para editar este curso.")));
    }
    if (model.isString()) {
        m_students = co_await whileShown(countActiveEnrolments(m_courseId)); // somebody may have enrolled meanwhile
        if (m_students > 0)
            throw Refusal([] { return Texts::tr("Ya hay alumnos inscriptos: el modelo de contenido no se puede cambiar."); });
        co_await whileShown(writeCourse({{"content_model", model}},
            Texts::tr("No se pudo guardar el tipo de contenido: sin permisos para editar este curso.")));
    }
}

Task<> CourseSettingsState::writeDetails(QJsonObject values)
{
    // take() uses a draft's card only if it has a name. Were just a changed description written,
    // the draft would still count as one without a card and the description would go unseen, so
    // all three go in.
    if (m_target == Draft && !m_draftHasCard) {
        for (const char *column : {"name", "description", "modality"})
            values[QLatin1String(column)] = typed().value(QLatin1String(column));
    }
    if (values.contains("description"))
        values["description"] = orNull(values.value("description").toString());
    if (m_draftId.isEmpty()) {
        const QString refusal = Texts::tr("No se pudo guardar la ficha: sin permisos para editar este curso.");
        if (m_target == Nowhere)
            throw Refusal(refusal);
        co_return co_await writeCourse(values, refusal);
    }
    values["updated_at"] = changeTime();
    // The status is asked for again in the query, so a draft that went to review in the meantime
    // isn't changed.
    auto draft = backend().from("course_drafts").select("id").eq("id", m_draftId).in("status", {"draft", "changes_requested"});
    co_await changeRow(draft, values, Texts::tr("guardar la ficha en el borrador"));
}

Task<> CourseSettingsState::writeCourse(QJsonObject values, QString refusal)
{
    try {
        co_await changeRow(backend().from("courses").select("id").eq("id", m_courseId), values, refusal);
    } catch (const BackendError &error) {
        // Here no_rows means that nothing was changed, which is put to the person as lacking
        // permission; other errors go on as they are.
        if (error.code != "no_rows")
            throw;
        throw Refusal(refusal);
    }
}

void CourseSettingsState::setGrading(const GradingChoice &grading)
{
    m_grading = grading;
    // A failure shown for the earlier values says nothing about the new ones.
    m_savingGrading.clearFailure();
    Q_EMIT changed();
}

void CourseSettingsState::saveGrading()
{
    act(m_savingGrading, [this]() -> Task<> {
        requireNoOffer();
        // Read first, so that fields nobody touched go out with their latest stored values, since
        // the upsert sends the whole scale.
        takeGrading(co_await whileShown(readStored(m_courseId)));
        QJsonObject row = gradingRow(m_grading);
        m_grading = parseGradingChoice(row); // "070" is 70
        // From the normalised choice, or "070" would be compared as another text than the stored
        // "70".
        const QJsonObject sent = valuesOf(m_grading);
        m_gradingRow.requireUndisputed(sent, gradingNames);
        row["course_id"] = m_courseId;
        row["updated_at"] = changeTime();
        // Keyed by course_id, so the first save creates the row and later ones replace its values.
        requireAffectedRows(
            co_await whileShown(refusals.explain(backend().from("course_assignment_settings").upsert(row, "course_id"))),
            Texts::tr("guardar la configuración de calificaciones"));
        m_gradingRow.take(sent, valuesOf(m_grading));
        shared<SnackBars>().show(Texts::tr("Calificaciones guardadas."), SnackBars::Success);
    });
}

#include "moc_coursesettings.cpp"
