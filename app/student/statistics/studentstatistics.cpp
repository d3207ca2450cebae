/*
 * Turns a map of study minutes by day and the loaded assignments into the figures and chart series
 * that QML reads. The study days are filled in the constructor and stay as they are, so reload()
 * only replaces the assignments.
 */
#include "studentstatistics.h"

#include "applocalecontroller.h"
#include "clock.h"
#include "config.h"

StudentStatisticsState::StudentStatisticsState() : m_today(Clock::now().toLocalTime().date())
{
    if (config().hasSamples()) {
        // The list runs back from today: 35 is today, 80 yesterday. The 0 four days back ends the
        // streak at 4.
        int back = 0;
        for (const int minutes : {35, 80, 45, 120, 0, 60, 95, 40, 0, 75, 50, 0, 30, 90})
            m_days[m_today.addDays(-back++)] = minutes;
    }
    // days() is worded in the app's language, so a change of language has to reach its bindings.
    connect(&shared<AppLocaleController>(), &AppLocaleController::changed, this, &FlowOwner::changed);
    reload();
}

void StudentStatisticsState::reload()
{
    read(m_reading, loadMyAssignments(), [this](const QList<Assignment> &assignments) { m_assignments.set(assignments); });
}

QString StudentStatisticsState::weeklyChangeText() const
{
    const std::optional<int> change = weeklyChange(m_days, m_today);
    return change ? (*change < 0 ? "−" : "+") + QString::number(std::abs(*change)) : QString();
}

QStringList StudentStatisticsState::days() const
{
    const QLocale locale(shared<AppLocaleController>().language());
    QStringList names;
    for (int back = 6; back >= 0; --back)
        names.append(locale.dayName(m_today.addDays(-back).dayOfWeek(), QLocale::ShortFormat));
    return names;
}

QList<double> StudentStatisticsState::hours() const
{
    QList<double> hours;
    for (int back = 6; back >= 0; --back)
        hours.append(m_days.value(m_today.addDays(-back)) / 60.0);
    return hours;
}

int StudentStatisticsState::count(const QStringList &statuses) const
{
    // An assignment whose latest has no id isn't counted, whatever its status.
    return int(std::ranges::count_if(m_assignments.all(), [&](const Assignment &assignment) {
        return statuses.contains(assignment.latest.status) && !assignment.latest.id.isEmpty();
    }));
}

#include "moc_studentstatistics.cpp"
