/*
 * Fills, checks and stores the form of a program, career or bundle. `start()` shows the product it
 * was given and reads it again, and `show()` merges each newer row into the fields by way of
 * `m_row`. `save()` checks the fields and runs `write()`, which sends a new product whole, but
 * reads an existing one once more and sends what `m_row` finds to save. `valuesOf()` turns stored
 * and typed products into the same columns, so that the two can be compared.
 */
#include "producteditor.h"

#include "backendclient.h"
#include "composition.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "numbers.h"
#include "pricingplan.h"
#include "productcontents.h"
#include "publicationrule.h"
#include "snackbars.h"

/// Which kinds of career each level has, in the order offered.
static const QList<std::pair<QString, QStringList>> careerTypesByLevel{
    {"grado", {"licenciatura", "ingenieria", "profesorado", "tecnicatura"}},
    {"postgrado", {"especializacion", "maestria", "doctorado"}},
    {"formacion_continua", {"diplomatura", "curso_posgrado"}},
    {"certificacion", {"certificacion_profesional"}},
};

static const FieldNames fieldNames{"ProductEditorDialog",
    {
        {"name", QT_TRANSLATE_NOOP("ProductEditorDialog", "Nombre")},
        {"description", QT_TRANSLATE_NOOP("ProductEditorDialog", "Descripción (opcional)")},
        {"pricing_plan_id", QT_TRANSLATE_NOOP("ProductEditorDialog", "Plan de precios")},
        {"academic_level", QT_TRANSLATE_NOOP("ProductEditorDialog", "Nivel académico")},
        {"career_type", QT_TRANSLATE_NOOP("ProductEditorDialog", "Tipo de carrera")},
        {"duration_value", QT_TRANSLATE_NOOP("ProductEditorDialog", "Duración")},
    },
    [](const QString &column, const QJsonValue &value) {
        // A plan is told by its name and not by its id. Columns without a case here give an empty
        // text.
        if (column == "pricing_plan_id")
            return shared<PricingPlansStore>().find(value.toString()).name;
        return column == "academic_level" || column == "career_type" ? careerTermText(value.toString()) : QString();
    }};

static Task<ComposedProduct> loadProduct(QString kind, QString id)
{
    const QJsonArray rows =
        requireAffectedRows(co_await backend().from(tableOf(kind)).eq("id", id).rows(), ProductEditorState::tr("guardar"));
    co_return parseComposedProduct(kind, rows[0].toObject());
}

static QVariantMap option(const QString &text, const QString &value)
{
    return {{"text", text}, {"value", value}};
}

void ProductEditorState::start()
{
    if (isNew())
        return;
    // What was handed over fills the form at once; the row as it is now follows when it has been
    // read.
    show(m_edited);
    Q_EMIT changed();
    read(m_opening, loadProduct(m_kind, m_edited.id), [this](const ComposedProduct &now) { show(now); });
    countStudents();
}

void ProductEditorState::show(const ComposedProduct &now)
{
    // `typed()` has to be taken before any field is set, as it tells `m_row` what the person has
    // in the form. A field whose column isn't in `news` stays as it is.
    const QJsonObject news = m_row.take(valuesOf(now), typed());
    m_edited = now;
    m_name = news.value("name").toString(m_name);
    // The description and the plan can be null, and `toString(m_description)` would then keep the
    // old text. Asking with `contains()` lets a field become empty.
    if (news.contains("description"))
        m_description = now.description;
    if (news.contains("pricing_plan_id"))
        m_planId = now.pricingPlanId;
    m_contentModel = news.value("content_model").toString(m_contentModel);
    m_academicLevel = news.value("academic_level").toString(m_academicLevel);
    m_careerType = news.value("career_type").toString(m_careerType);
    // The column is a number, for which `toString()` would give back its default.
    if (news.contains("duration_value"))
        m_duration = QString::number(now.durationValue);
    m_durationUnit = news.value("duration_unit").toString(m_durationUnit);
}

void ProductEditorState::countStudents()
{
    read(m_counting, ::countStudents(m_kind, m_edited.id), [this](int students) { m_students = students; });
}

void ProductEditorState::setAcademicLevel(const QString &level)
{
    // `std::exchange` gives the former level, so choosing the same one again keeps the type. From
    // "grado" to "postgrado", "licenciatura" is cleared, as the new level doesn't offer it.
    if (std::exchange(m_academicLevel, level) != level)
        m_careerType.clear();
    Q_EMIT changed();
}

QString ProductEditorState::nameProblem() const
{
    // Spaces around the name don't count: " ab " has 2 characters, enough for a bundle but not for
    // a program or career. Nothing is said before the first try to save.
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
    // While no level is chosen none is found, and the list stays empty.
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

static QString hasStudentsText()
{
    return ProductEditorState::tr("Tiene alumnos: el tipo de contenido ya no se cambia.");
}

QString ProductEditorState::modelNote() const
{
    // An empty `m_students` means not counted, which is not equal to 0. Past this line a value
    // therefore means that there are students, and no value that the count is still running or has
    // failed.
    if (isNew() || m_students == 0)
        return {};
    if (m_students)
        return hasStudentsText();
    return m_counting.busy ? tr("Comprobando si tiene alumnos…")
                           : tr("No se pudo comprobar si tiene alumnos: el tipo de contenido no se cambia por ahora.");
}

bool ProductEditorState::isChosen() const
{
    // A new product has no stored model to compare with, so the form's own default stands in for
    // it.
    return m_planId != m_edited.pricingPlanId || m_contentModel != (isNew() ? "fixed" : m_edited.contentModel);
}

QJsonObject ProductEditorState::valuesOf(const ComposedProduct &product) const
{
    QJsonObject values{{"name", product.name.trimmed()}, {"description", orNull(product.description.trimmed())},
        {"pricing_plan_id", orNull(product.pricingPlanId)}, {"content_model", product.contentModel}};
    if (m_kind == "career") {
        values["academic_level"] = product.academicLevel;
        values["career_type"] = product.careerType;
        values["duration_value"] = product.durationValue;
        values["duration_unit"] = product.durationUnit;
    }
    return values;
}

QJsonObject ProductEditorState::typed() const
{
    ComposedProduct product;
    product.name = m_name;
    product.description = m_description;
    product.pricingPlanId = m_planId;
    product.contentModel = m_contentModel;
    product.academicLevel = m_academicLevel;
    product.careerType = m_careerType;
    // `show()` also calls this while the field may hold something unreadable, which counts as 0
    // here. For a career `save()` stops before such a 0 could be written.
    product.durationValue = parseWhole(m_duration, 1, 240).value_or(0);
    product.durationUnit = m_durationUnit;
    return valuesOf(product);
}

void ProductEditorState::save()
{
    // Has to come before the checks, since both problem texts are empty without it.
    m_tried = true;
    Q_EMIT changed();
    if (!nameProblem().isEmpty() || !durationProblem().isEmpty() || (m_kind == "career" && m_careerType.isEmpty()))
        return;
    act(m_saving, [this] { return write(); });
}

Task<> ProductEditorState::write()
{
    QJsonObject values = typed();
    if (isNew()) {
        // The id was made together with the form, so trying again after a lost answer names the
        // same product instead of making a second one.
        values["id"] = m_newId;
        values["organization_id"] = shared<InstitutionContextStore>().current().id;
    } else {
        // Reading the row again first brings in what others have changed meanwhile, so the
        // comparison below is with what is stored now.
        show(co_await whileShown(loadProduct(m_kind, m_edited.id)));
        values = m_row.toSave(typed(), fieldNames);
        if (values.isEmpty())
            co_return void(Q_EMIT saved({}, m_edited));
        // A column that is missing from `values` is undefined, not null, so this holds just when
        // the plan is being taken away. Without one the product is neither published nor in the
        // store.
        if (values.value("pricing_plan_id").isNull()) {
            values["is_published"] = false;
            values["store_visible"] = false;
        }
        if (values.contains("content_model")) { // somebody may have enrolled while the form was open
            m_students = co_await whileShown(::countStudents(m_kind, m_edited.id));
            if (m_students > 0)
                throw Refusal(hasStudentsText);
        }
    }
    QJsonObject row;
    try {
        const auto update = [kind = m_kind, id = m_edited.id, values] { return updateProduct(kind, id, values); };
        row = co_await whileShown(isNew()            ? createProduct(m_kind, values)
                : values.contains("pricing_plan_id") ? sellUnder(m_edited, m_planId, update)
                                                     : update());
    } catch (const BackendError &error) {
        throw Refusal([kind = m_kind, error] { return tr("No se pudo guardar: %1").arg(productErrorText(kind, error)); });
    }
    // Comes after the update, so nothing is told of a plan that could not be taken away. A new
    // product had none to lose.
    if (values.value("pricing_plan_id").isNull() && !isNew()) {
        if (const QString lost = co_await whileShown(tellPlanLoss(m_kind, m_edited.id)); !lost.isEmpty())
            snackBars().show(lost);
    }
    Q_EMIT saved(row, parseComposedProduct(m_kind, row));
}

#include "moc_producteditor.cpp"
