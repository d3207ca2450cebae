#include "studentsamples.h"

#include "applocalecontroller.h"
#include "clock.h"
#include "config.h"

QString UpcomingClass::dayText() const
{
    return QLocale(shared<AppLocaleController>().language()).toString(start.date(), "dddd d MMMM");
}

QList<UpcomingClass> StudentSamples::classes() const
{
    if (!config().hasSamples())
        return {};
    const QDateTime now = Clock::now().toLocalTime();
    const auto after = [&now](int days, int hours) { return now.addDays(days).addSecs(hours * 3600); };
    return {
        {"Coordinar la estructura con las instalaciones", "Arq. Martín Acosta", "Modelado de edificios desde cero", after(2, 3), 90},
        {"Planillas que se actualizan solas", "Ing. Paula Giménez", "Cómputo y presupuesto", after(4, 1), 60},
        {"Del modelo a la lámina", "Arq. Martín Acosta", "Documentación de obra", after(7, 0), 120},
        {"Dudas antes de la entrega final", "Ing. Paula Giménez", "Modelado de edificios desde cero", after(10, 0), 90},
    };
}

QList<Article> StudentSamples::articles() const
{
    if (!config().hasSamples())
        return {};
    return {
        {"Cinco choques que el modelo muestra antes que la obra",
            "Caños que atraviesan vigas y puertas que no abren: qué mirar primero cuando se juntan los modelos MEP y estructural.",
            "Arq. Martín Acosta", "Modelado de edificios desde cero", "5 Abr 2026", "8 min lectura", "#1976D2"},
        {"Cómo ponerles nombre a las familias",
            "Un criterio simple para encontrar cada elemento, también cuando el proyecto lo sigue otra persona.",
            "Ing. Paula Giménez", "Documentación de obra", "28 Mar 2026", "6 min lectura", "#43A047"},
        {"El cómputo empieza en el modelo",
            "Qué parámetros cargar desde el primer día para que las cantidades salgan solas al final.",
            "Ing. Paula Giménez", "Cómputo y presupuesto", "14 Mar 2026", "10 min lectura", "#7E57C2"},
    };
}
