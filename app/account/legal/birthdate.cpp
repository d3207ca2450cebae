/*
 * Checks a chosen date in order: complete, existing, old enough; the first problem found is the
 * answer.
 */
#include "birthdate.h"

#include "clock.h"

#include <QCoreApplication>

namespace {

struct BirthDate {
    Q_DECLARE_TR_FUNCTIONS(BirthDate)
};

}

/// Full years; a birthday counts from its first hour.
static int ageInYears(const QDate &birth)
{
    const QDate today = Clock::now().date();
    // Counts as 1 when true. For somebody born on 15 June 2000, 14 June 2018 gives 18 - 1 = 17,
    // and the next day 18.
    const bool birthdayToCome = std::pair(today.month(), today.day()) < std::pair(birth.month(), birth.day());
    return today.year() - birth.year() - birthdayToCome;
}

QString validateBirthDate(int day, int month, int year)
{
    if (day == 0 || month == 0 || year == 0)
        return BirthDate::tr("Completá tu fecha de nacimiento.");
    const QDate date(year, month, day);
    if (!date.isValid())
        return BirthDate::tr("Esa fecha no existe.");
    if (ageInYears(date) < minimumAge)
        return BirthDate::tr("Tenés que ser mayor de %1 años.").arg(minimumAge);
    return {};
}
