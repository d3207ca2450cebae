/*
 * Works out what a calendar shows at three zoom levels, and where the keyboard stands in it.
 * Nearly everything hangs on m_current and m_view: keys, page turns and choices set a new current
 * date through goTo, which holds it within the limits, and show then builds the title, week days
 * and cells anew and emits `changed`. A chosen day isn't stored here but goes out as text with
 * `picked`.
 */
#include "calendarpage.h"

#include "applocalecontroller.h"
#include "clock.h"
#include "dates.h"

#include <QLocale>

namespace {

QDate today()
{
    return Clock::now().date();
}

/// Some cells further on.
QDate moved(const QDate &date, CalendarPage::View view, int cells)
{
    // Where a month is too short Qt takes its last day, so a month after 31 January is the end of
    // February.
    return view == CalendarPage::Days  ? date.addDays(cells)
        : view == CalendarPage::Months ? date.addMonths(cells)
                                       : date.addYears(cells);
}

/// Some pages further on.
QDate turned(const QDate &date, CalendarPage::View view, int pages)
{
    return view == CalendarPage::Days ? date.addMonths(pages) : date.addYears(view == CalendarPage::Months ? pages : 12 * pages);
}

/// The first day of the page that shows a date.
QDate pageStart(const QDate &date, CalendarPage::View view)
{
    // Pages of years are twelve long: for 2024, (2024 + 8) % 12 is 4, so the page begins in 2020.
    return view == CalendarPage::Days  ? QDate(date.year(), date.month(), 1)
        : view == CalendarPage::Months ? QDate(date.year(), 1, 1)
                                       : QDate(date.year() - (date.year() + 8) % 12, 1, 1); // 2020 to 2031
}

/// The first cell of that page: days begin with their week.
QDate firstCell(const QDate &date, CalendarPage::View view)
{
    const QDate start = pageStart(date, view);
    // Goes back to the first day of the week, by 0 to 6 days. For a month that begins on a
    // Saturday (6) in a week from Monday (1), (6 - 1 + 7) % 7 gives 5 days.
    return view == CalendarPage::Days ? start.addDays(-((start.dayOfWeek() - QLocale().firstDayOfWeek() + 7) % 7)) : start;
}

QString capitalized(const QString &text)
{
    return text.left(1).toUpper() + text.mid(1);
}

}

void CalendarPage::componentComplete()
{
    // Month names, day names and the start of the week come from the locale, so the page is built
    // again when that changes.
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &CalendarPage::show);
    goTo(m_date.isValid() ? m_date : m_suggestion.isValid() ? m_suggestion : today());
}

bool CalendarPage::hasEarlier() const
{
    return !m_minimum.isValid() || m_minimum < pageStart(m_current, m_view);
}

bool CalendarPage::hasLater() const
{
    return !m_maximum.isValid() || m_maximum >= turned(pageStart(m_current, m_view), m_view, 1);
}

bool CalendarPage::isTodayPossible() const
{
    return within(today()) == today();
}

bool CalendarPage::move(int key, int modifiers)
{
    const int columns = m_view == Days ? 7 : 3;
    const int column = m_view == Days ? int(firstCell(m_current, Days).daysTo(m_current)) % 7
        : m_view == Months            ? (m_current.month() - 1) % 3
                                      : (m_current.year() - pageStart(m_current, Years).year()) % 3;
    // Home and End stay in the row: from column 2 of 7, Home goes 2 cells back and End 4 on.
    const QHash<int, int> cells{{Qt::Key_Left, -1}, {Qt::Key_Right, 1}, {Qt::Key_Up, -columns}, {Qt::Key_Down, columns},
        {Qt::Key_Home, -column}, {Qt::Key_End, columns - 1 - column}};
    if (key == Qt::Key_PageUp || key == Qt::Key_PageDown) {
        const bool years = m_view == Days && modifiers & (Qt::ShiftModifier | Qt::ControlModifier);
        // Turning by a page of months is a year, which is what Shift or Ctrl makes of the key
        // among days.
        goTo(turned(m_current, years ? Months : m_view, key == Qt::Key_PageUp ? -1 : 1));
        return true;
    }
    if (!cells.contains(key))
        return false;
    // A step past a limit ends at the limit, and the key still counts as used.
    goTo(moved(m_current, m_view, cells[key]));
    return true;
}

void CalendarPage::turn(int pages)
{
    goTo(turned(m_current, m_view, pages));
}

void CalendarPage::choose(int place)
{
    const CalendarCell cell = m_cells.all().at(place);
    if (!cell.possible)
        return;
    if (m_view == Days) {
        Q_EMIT picked(formatDateDayMonthYear(cell.date.startOfDay()));
        return;
    }
    // Relies on the order of View, in which each value is one step closer than the next. Days has
    // returned above, so this never goes below zero.
    m_view = View(m_view - 1);
    // Opening the month or year that has the keyboard keeps the exact day: from 17 March, March
    // stays on the 17th, while April begins on its 1st.
    goTo(cell.current ? m_current : cell.date);
}

void CalendarPage::chooseToday()
{
    Q_EMIT picked(formatDateDayMonthYear(Clock::now()));
}

void CalendarPage::zoomOut()
{
    m_view = View(qMin(m_view + 1, int(Years)));
    show();
}

QDate CalendarPage::within(const QDate &date) const
{
    return m_minimum.isValid() && date < m_minimum ? m_minimum : m_maximum.isValid() && date > m_maximum ? m_maximum : date;
}

void CalendarPage::goTo(const QDate &date)
{
    m_current = within(date);
    show();
}

void CalendarPage::show()
{
    const QLocale locale;
    const QDate start = pageStart(m_current, m_view);
    m_title = m_view == Days ? capitalized(locale.standaloneMonthName(start.month())) + ' ' + QString::number(start.year())
        : m_view == Months   ? QString::number(start.year())
                             : QString("%1 – %2").arg(start.year()).arg(start.year() + 11);
    m_weekDays.clear();
    // Qt numbers the days 1 to 7 from Monday. With Sunday (7) first, day 0 gives 7 and day 1 gives
    // 1.
    for (int day = 0; day < 7; ++day)
        m_weekDays.append(
            locale.standaloneDayName((locale.firstDayOfWeek() + day - 1) % 7 + 1, QLocale::ShortFormat).remove('.'));

    QList<CalendarCell> cells;
    const QDate first = firstCell(m_current, m_view);
    // Six weeks, as 31 days after up to 6 of the month before need 37 cells, more than five weeks
    // have. The number of rows thus stays the same from month to month.
    for (int place = 0; place < (m_view == Days ? 42 : 12); ++place) {
        const QDate from = moved(first, m_view, place);
        const QDate to = moved(from, m_view, 1).addDays(-1);
        // An invalid date sorts before the valid ones, so without a date no cell is chosen.
        const auto holds = [&](const QDate &date) { return date >= from && date <= to; };
        // A month or year is possible if any of its days is: with a minimum of 15 March, March can
        // still be opened.
        cells.append({
            .id = QString::number(place),
            .date = from,
            .text = m_view == Days ? QString::number(from.day())
                : m_view == Months ? capitalized(locale.standaloneMonthName(from.month(), QLocale::ShortFormat).remove('.'))
                                   : QString::number(from.year()),
            .name = m_view == Days ? locale.toString(from)
                : m_view == Months ? locale.standaloneMonthName(from.month()) + ' ' + QString::number(from.year())
                                   : QString::number(from.year()),
            .possible = !(m_minimum.isValid() && to < m_minimum) && !(m_maximum.isValid() && from > m_maximum),
            .outside = m_view == Days && from.month() != start.month(),
            .today = holds(today()),
            .chosen = holds(m_date),
            .current = holds(m_current),
        });
    }
    m_cells.set(cells);
    Q_EMIT changed();
}

#include "moc_calendarpage.cpp"
