/*
 * Lists sample classes when the configuration has samples, and none otherwise. Their dates are
 * counted from the present, and a change of language signals the list anew because its day texts
 * depend on it.
 */
#include "upcomingclasses.h"

#include "applocalecontroller.h"
#include "clock.h"
#include "config.h"

UpcomingClasses::UpcomingClasses()
{
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &UpcomingClasses::changed);
}

QString UpcomingClass::dayText() const
{
    // Uses the program's language, which may differ from the system's.
    return QLocale(shared<AppLocaleController>().language()).toString(start.date(), "dddd d MMMM");
}

QList<UpcomingClass> UpcomingClasses::all() const
{
    if (!config().hasSamples())
        return {};
    const QDateTime now = Clock::now().toLocalTime();
    // Whole days are added first, then hours as seconds: after(2, 3) is two days and 10800 seconds
    // from now.
    const auto after = [&now](int days, int hours) { return now.addDays(days).addSecs(hours * 3600); };
    return {
        {"Coordinar la estructura con las instalaciones", "Arq. Martín Acosta", "Modelado de edificios desde cero", after(2, 3),
            90},
        {"Planillas que se actualizan solas", "Ing. Paula Giménez", "Cómputo y presupuesto", after(4, 1), 60},
        {"Del modelo a la lámina", "Arq. Martín Acosta", "Documentación de obra", after(7, 0), 120},
        {"Dudas antes de la entrega final", "Ing. Paula Giménez", "Modelado de edificios desde cero", after(10, 0), 90},
    };
}

#include "moc_upcomingclasses.cpp"
