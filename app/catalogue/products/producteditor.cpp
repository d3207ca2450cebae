#include "producteditor.h"

#include "composition.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "numbers.h"
#include "presale.h"
#include "productcontents.h"
#include "publicationrule.h"

/// Which kinds of career each level has, in the order offered.
static const QList<std::pair<QString, QStringList>> careerTypesByLevel{
    {"grado", {"licenciatura", "ingenieria", "profesorado", "tecnicatura"}},
    {"postgrado", {"especializacion", "maestria", "doctorado"}},
    {"formacion_continua", {"diplomatura", "curso_posgrado"}},
    {"certificacion", {"certificacion_profesional"}},
};

static QVariantMap option(const QString &text, const QString &value)
{
    return {{"text", text}, {"value", value}};
}

void ProductEditorState::start()
{
    if (isNew())
        return;
    m_name = m_edited.name;
    m_description = m_edited.description;
    m_planId = m_edited.pricingPlanId;
    m_contentModel = m_edited.contentModel;
    m_academicLevel = m_edited.academicLevel;
    m_careerType = m_edited.careerType;
    m_duration = QString::number(m_edited.durationValue);
    m_durationUnit = m_edited.durationUnit;
    Q_EMIT changed();
    countStudents();
}

void ProductEditorState::countStudents()
{
    read(m_counting, ::countStudents(m_kind, m_edited.id), [this](int students) { m_students = students; });
}

void ProductEditorState::setAcademicLevel(const QString &level)
{
    if (std::exchange(m_academicLevel, level) != level)
        m_careerType.clear();
    Q_EMIT changed();
}

QString ProductEditorState::nameProblem() const
{
    const qsizetype length = m_name.trimmed().size();
    if (!m_tried || length >= (m_kind == "bundle" ? 1 : 3))
        return {};
    return m_kind == "bundle" ? tr("Poné un nombre.") : tr("El nombre debe tener al menos 3 caracteres.");
}

QString ProductEditorState::durationProblem() const
{
    if (!m_tried || m_kind != "career" || parseWhole(m_duration, 1, 240))
        return {};
    return tr("Ingresá una duración válida (entre 1 y 240).");
}

QVariantList ProductEditorState::levels() const
{
    QVariantList levels;
    for (const auto &[level, types] : careerTypesByLevel)
        levels.append(option(careerTermText(level), level));
    return levels;
}

QVariantList ProductEditorState::careerTypes() const
{
    QVariantList types;
    const auto level = std::ranges::find(careerTypesByLevel, m_academicLevel, &std::pair<QString, QStringList>::first);
    if (level != careerTypesByLevel.end()) {
        for (const QString &type : level->second)
            types.append(option(careerTermText(type), type));
    }
    return types;
}

QVariantList ProductEditorState::durationUnits() const
{
    return {option(tr("Años"), "years"), option(tr("Semestres"), "semesters"), option(tr("Cuatrimestres"), "quarters"),
        option(tr("Meses"), "months")};
}

static QString hasStudentsText(int students)
{
    return ProductEditorState::tr("Tiene %n alumnos: el tipo de contenido ya no se cambia.", nullptr, students);
}

QString ProductEditorState::modelNote() const
{
    if (isNew() || m_students == 0)
        return {};
    if (m_students)
        return hasStudentsText(*m_students);
    return m_counting.busy ? tr("Comprobando si tiene alumnos…")
                           : tr("No se pudo comprobar si tiene alumnos: el tipo de contenido no se cambia por ahora.");
}

QString ProductEditorState::saleEndText() const
{
    return m_edited.isPublished && m_planId.isEmpty() ? ::saleEndText(m_students) : QString();
}

bool ProductEditorState::isChosen() const
{
    return m_planId != m_edited.pricingPlanId || m_contentModel != (isNew() ? "fixed" : m_edited.contentModel);
}

QJsonObject ProductEditorState::changes() const
{
    QJsonObject values;
    const auto put = [&](const char *column, const QJsonValue &now, const QJsonValue &before) {
        if (isNew() || now != before)
            values[QLatin1String(column)] = now;
    };
    put("name", m_name.trimmed(), m_edited.name);
    put("description", orNull(m_description.trimmed()), orNull(m_edited.description));
    put("pricing_plan_id", orNull(m_planId), orNull(m_edited.pricingPlanId));
    put("content_model", m_contentModel, m_edited.contentModel);
    if (m_kind == "career") {
        put("academic_level", m_academicLevel, m_edited.academicLevel);
        put("career_type", m_careerType, m_edited.careerType);
        put("duration_value", *parseWhole(m_duration, 1, 240), m_edited.durationValue);
        put("duration_unit", m_durationUnit, m_edited.durationUnit);
    }
    if (!isNew() && m_planId.isEmpty() && !m_edited.pricingPlanId.isEmpty()) {
        values["is_published"] = false;
        values["store_visible"] = false;
    }
    return values;
}

void ProductEditorState::save(bool presaleMayEnd)
{
    m_tried = true;
    Q_EMIT changed();
    if (!nameProblem().isEmpty() || !durationProblem().isEmpty() || (m_kind == "career" && m_careerType.isEmpty()))
        return;
    act(m_saving, [this, presaleMayEnd]() -> Task<> {
        QJsonObject values = changes();
        if (values.isEmpty())
            co_return void(Q_EMIT saved({}, m_edited));
        if (isNew()) {
            values["id"] = m_newId;
            values["organization_id"] = shared<InstitutionContextStore>().current().id;
        }
        if (!isNew() && values.contains("content_model")) { // somebody may have enrolled while the form was open
            m_students = co_await whileShown(::countStudents(m_kind, m_edited.id));
            if (m_students > 0)
                throw Refusal([students = *m_students] { return hasStudentsText(students); });
        }
        QJsonObject row;
        const auto write = [kind = m_kind, id = m_edited.id, values] {
            return id.isEmpty() ? createProduct(kind, values) : updateProduct(kind, id, values);
        };
        try {
            row = co_await whileShown(
                !isNew() && m_planId != m_edited.pricingPlanId ? changePlan(m_edited, m_planId, presaleMayEnd, write) : write());
        } catch (const PresalesEnd &ending) {
            co_return void(Q_EMIT presaleEnds(ending.text));
        } catch (const BackendError &error) {
            throw Refusal([kind = m_kind, error] { return tr("No se pudo guardar: %1").arg(productErrorText(kind, error)); });
        }
        Q_EMIT saved(row, parseComposedProduct(m_kind, row));
    });
}

#include "moc_producteditor.cpp"
