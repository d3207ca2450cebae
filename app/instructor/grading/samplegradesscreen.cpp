/*
 * Filters a fixed set of made-up hand-ins by instructor, institution and course. show() joins the
 * hand-ins with their courses and puts the matches into the row model. The filter options are
 * computed from the course table whenever they are read, so a setter has to store its id, run
 * show() and emit changed() to keep the screen in step.
 */
#include "samplegradesscreen.h"

#include "config.h"
#include "institutioncontextstore.h"

namespace {

struct SampleCourse {
    QString id;
    QString instructor;
    QString name;
    // Empty for a course without an institution, which is then listed only while no institution is
    // chosen.
    QString institutionId;
    QString institutionName;
};

const QList<SampleCourse> &sampleCourses()
{
    static const QList<SampleCourse> courses{
        {"ic_001", "instr_001", "Modelado de viviendas", "inst_001", "Instituto Lapacho"},
        {"ic_002", "instr_001", "Detalles constructivos", "inst_002", "Centro Aconcagua"},
        {"ic_005", "instr_001", "Planillas para obras", {}, {}},
        {"ic_006", "instr_001", "Dibujo a mano alzada", "inst_001", "Instituto Lapacho"},
        {"ic_003", "instr_002", "Cómputo de materiales", "inst_001", "Instituto Lapacho"},
        {"ic_004", "instr_003", "Maquetas de estudio", {}, {}},
        {"ic_007", "instr_003", "Perspectiva", {}, {}},
    };
    return courses;
}

// The last two values of each entry, the names of course and institution, stay empty here and are
// filled in by show().
const QList<SampleHandIn> &sampleHandIns()
{
    static const QList<SampleHandIn> handIns{
        {"tp1", "ic_001", "Julieta Arce", "Capítulo 2", "TP - Planta de una vivienda", "6 Abr 2026", false, {}, {}},
        {"tp2", "ic_001", "Marcos Funes", "Capítulo 2", "TP - Planta de una vivienda", "5 Abr 2026", false, {}, {}},
        {"tp3", "ic_002", "Rocío Lagos", "Capítulo 1", "TP - Encuentro de muro y losa", "5 Abr 2026", true, {}, {}},
        {"tp4", "ic_001", "Simón Vera", "Capítulo 3", "TP - Cortes y vistas", "3 Abr 2026", false, {}, {}},
        {"tp5", "ic_002", "Uma Cáceres", "Capítulo 1", "TP - Encuentro de muro y losa", "2 Abr 2026", false, {}, {}},
    };
    return handIns;
}

QVariantMap option(const QString &text, const QString &value)
{
    return {{"text", text}, {"value", value}};
}

}

SampleGradesScreenState::SampleGradesScreenState()
{
    // Without samples the instructor stays empty and matches no course, so there are no hand-ins
    // and the filters offer just their first entry. With them, instr_001 gets all five hand-ins,
    // while instr_003 has the courses ic_004 and ic_007 but nothing handed in.
    if (config().hasSamples())
        m_instructor = shared<InstitutionContextStore>().intendedRole() == "instructor" ? "instr_003" : "instr_001";
    show();
}

QVariantList SampleGradesScreenState::institutions() const
{
    QVariantList options{option(tr("Todas las instituciones"), {})};
    for (const SampleCourse &course : sampleCourses()) {
        const QVariantMap institution = option(course.institutionName, course.institutionId);
        // Compares text and id together, so an institution with several courses is offered once:
        // instr_001 has ic_001 and ic_006 at inst_001, yet gets a single entry for it.
        if (course.instructor == m_instructor && !course.institutionId.isEmpty() && !options.contains(institution))
            options.append(institution);
    }
    return options;
}

QVariantList SampleGradesScreenState::courses() const
{
    QVariantList options{option(tr("Todos los cursos"), {})};
    for (const SampleCourse &course : sampleCourses()) {
        if (course.instructor == m_instructor && (m_institutionId.isEmpty() || course.institutionId == m_institutionId))
            options.append(option(course.name, course.id));
    }
    return options;
}

void SampleGradesScreenState::setInstitutionId(const QString &id)
{
    m_institutionId = id;
    // The chosen course may belong to another institution, which would leave nothing to show. This
    // call also runs show() and emits changed().
    setCourseId({});
}

void SampleGradesScreenState::setCourseId(const QString &id)
{
    m_courseId = id;
    show();
    Q_EMIT changed();
}

void SampleGradesScreenState::show()
{
    QList<SampleHandIn> shown;
    // Taken by value, because the names are written into it and the table is constant.
    for (SampleHandIn handIn : sampleHandIns()) {
        for (const SampleCourse &course : sampleCourses()) {
            if (course.id != handIn.courseId || course.instructor != m_instructor ||
                (!m_courseId.isEmpty() && course.id != m_courseId) ||
                (!m_institutionId.isEmpty() && course.institutionId != m_institutionId))
                continue;
            handIn.courseName = course.name;
            handIn.institutionName = course.institutionName;
            shown.append(handIn);
        }
    }
    m_handIns.set(shown);
}

#include "moc_samplegradesscreen.cpp"
