/*
 * Supplies a fixed list of sample articles in Spanish, or an empty list when the configuration has
 * no samples.
 */
#include "studentsamples.h"

#include "config.h"

QList<Article> StudentSamples::articles() const
{
    if (!config().hasSamples())
        return {};
    // Values are matched by position, so each entry has to keep the order that Article expects.
    // Date and reading time are finished texts that nothing here computes or translates.
    return {
        {"Cinco choques que el modelo muestra antes que la obra",
            "Caños que atraviesan vigas y puertas que no abren: qué mirar primero cuando se juntan los modelos MEP y estructural.",
            "Arq. Martín Acosta", "Modelado de edificios desde cero", "5 Abr 2026", "8 min lectura", "#1976D2"},
        {"Cómo ponerles nombre a las familias",
            "Un criterio simple para encontrar cada elemento, también cuando el proyecto lo sigue otra persona.",
            "Ing. Paula Giménez", "Documentación de obra", "28 Mar 2026", "6 min lectura", "#43A047"},
        {"El cómputo empieza en el modelo",
            "Qué parámetros cargar desde el primer día para que las cantidades salgan solas al final.", "Ing. Paula Giménez",
            "Cómputo y presupuesto", "14 Mar 2026", "10 min lectura", "#7E57C2"},
    };
}

#include "moc_studentsamples.cpp"
